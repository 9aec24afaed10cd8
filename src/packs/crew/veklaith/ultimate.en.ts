// The English of ultimate.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Один выпад — записано.': 'One thrust: noted.',
})
