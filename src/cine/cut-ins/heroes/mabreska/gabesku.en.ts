// The English of Gabesku's films.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Многоуважаемые, огонь!': 'Most esteemed friends, fire!',
  'Извольте: вперёд!': 'If you please: go!',
})
