// The English of ultimate.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Девять — и все последние!': 'Nine, and each my very last!',
})
