// The English of this folder.
import { addEnDict } from '../../core/english/record.ts'

addEnDict({
  Уровень: 'Level',
  Набор: 'Set',
  'до +5': 'up to +5',
  Все: 'All',
  'Все слоты': 'All slots',
  'Шаблон 1': 'Template 1',
})
