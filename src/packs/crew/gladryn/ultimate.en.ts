// The English of ultimate.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Шутка. Гром через три секунды.': 'A joke. Thunder in three seconds.',
})
