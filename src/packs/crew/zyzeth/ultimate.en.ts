// The English of ultimate.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Это займёт мгновение. Следующая.': 'This will take but a moment. Next.',
})
