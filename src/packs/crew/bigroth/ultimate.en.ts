// The English of ultimate.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Тресодрун просит отойти.': 'Tresodrun says to stand back.',
})
