// The English of Bredipal's films.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'СИДЕТЬ! Простите.': 'SIT! So sorry.',
})
