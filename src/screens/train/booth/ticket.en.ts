// The English of ticket.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  Погашен: 'Punched',
  'УР.': 'LV.',
})
