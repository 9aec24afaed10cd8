// The English of the store's sign.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  СКУПОГЛАР: 'SKUPOGLAR',
})
