// The English of Greplek's films.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Детайн, взыскать!': 'Dethain, collect!',
})
