// The English of Nefeth's films.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Позвольте розу?': 'A rose, if I may?',
})
