// The English of Kusaith's ultimate.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Зверь или демон, я всех сокрушу!': "Beast or demon, I'll crush them all!",
})
