// The English of the record tables and of the history.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'ТАБЛИЦА РЕКОРДОВ': 'HALL OF RECORDS',
  'Один игрок': 'One player',
  Экипаж: 'Crew',
  Ник: 'Name',
  'Оболочка и сборка': 'Shell and build',
  Таблица: 'Table',
  удержан: 'held',
  оставлен: 'left',
  'Партий ещё не было': 'No games yet',
})
