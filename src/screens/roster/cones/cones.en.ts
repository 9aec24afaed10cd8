// The English of this folder.
import { addEnPhrases } from '../../../core/english/phrases.ts'
import { addEnDict } from '../../../core/english/record.ts'

// The numbers in these keys are samples: the page also shows «в наличии S4». Both languages name
// them in the same order.
addEnDict({
  Сведения: 'Details',
  Наложение: 'Superimposition',
  Арт: 'Art',
  'Tab: весь арт': 'Tab: full art',
  'Улучшить · U': 'Enhance · U',
  'у вас S1': 'yours is S1',
  'в наличии S1': 'owned at S1',
  'нет в наличии': 'not owned',
  'другой Путь, пассивка не действует': 'another Path, passive inactive',
  'Не надет': 'Not equipped',
  'Ур. 1/20 · фаза 0': 'Lv. 1/20 · phase 0',
  'На ур. 1. На ур. 80: HP +2, атака +3, защита +4': 'At Lv. 1. At Lv. 80: HP +2, ATK +3, DEF +4',
  Надеть: 'Equip',
})

// For lines that contain names. Each slot on the left has to appear on the right too.
addEnPhrases({
  'Надет: {a} · {b}': 'Worn by: {a} · {b}',
  'Надет: {a}': 'Worn by: {a}',
  'Конус надет: {a}': 'Cone equipped: {a}',
  'Надеть: {a}': 'Equip: {a}',
})
