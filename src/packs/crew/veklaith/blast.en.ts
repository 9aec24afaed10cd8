// The English of Veklaith in the blast's film.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  копейщик: 'spearman',
  Хладнокровие: 'Composure',
  'О ПРОШЛОМ МОЛЧИТ': 'PAST: NO COMMENT',
  'Пугригре: кражи': 'Pugrigre: thefts',
  'Гроракс: взрывы': 'Grorax: blasts',
  'Рагепло: …': 'Rageplo: …',
  'Зибек: долги': 'Zibek: debts',
  'Долги Зибек. Ящиков: один. Мало. Записано.': "Zibek's debts. Drawers: one. Too few. Noted.",
  'Прилив. В помещении. Записано.': 'High tide. Indoors. Noted.',
  'Новая гильдия. Три протечки. Одна моя. Записано.': 'New guild. Three leaks. One of them mine. Noted.',
})
