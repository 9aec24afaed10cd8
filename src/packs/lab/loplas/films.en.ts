// The English of Loplas's films.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Смотрите и учитесь.': 'Watch and learn.',
  'Идея? Ответ: есть!': 'An idea? Answer: I have one!',
})
