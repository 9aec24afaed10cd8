// The English of this folder.
import { addEnDict } from '../../core/english/record.ts'

addEnDict({
  Уровень: 'Level',
  Набор: 'Set',
  '2★ и ниже': '2★ and below',
  Все: 'All',
  'Все слоты': 'All slots',
  'Шаблон 1': 'Template 1',
})
