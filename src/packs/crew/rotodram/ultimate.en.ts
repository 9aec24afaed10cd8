// The English of ultimate.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Щепотку весны — и подавать.': 'A pinch of spring, and serve.',
})
