// The English of Klehogyth's films.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Ваш ход был лишним.': 'One move too many.',
})
