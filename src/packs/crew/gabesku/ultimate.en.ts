// The English of ultimate.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Многоуважаемые, огонь!': 'Most esteemed friends, fire!',
})
