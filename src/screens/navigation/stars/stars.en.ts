// The English of the star map.
import { addEnDict } from '../../../core/english/record.ts'

// Registers English wording under the exact Russian text, so rewording a source string means
// changing its key too.
addEnDict({
  мир: 'world',
  назад: 'back',
  'карта мира': 'world map',
  недоступно: 'unavailable',
  'Вы здесь': 'You are here',
  'Здесь стоит Rudazara': 'Rudazara stands here',
  'Путь сюда ещё не проложен.': 'No track leads here yet.',
})
