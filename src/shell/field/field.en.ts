// The English of this folder.
import { addEnDict } from '../../core/english/record.ts'

addEnDict({
  'цель рядом!': 'right here!',
  горячо: 'hot',
  тепло: 'warm',
  холодно: 'cold',
  удар: 'attack',
  Говорить: 'Talk',
  Осмотреть: 'Inspect',
  Рубильник: 'Switch',
  'Разбить (F)': 'Break (F)',
  Переборка: 'Bulkhead',
  'Капсула восстановления': 'Recovery pod',
  'Очко техники': 'Technique point',
  'ноты в бою': 'notes in battle',
})
