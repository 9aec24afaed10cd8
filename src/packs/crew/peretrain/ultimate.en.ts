// The English of ultimate.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Дальше — никому.': 'Nobody gets past.',
})
