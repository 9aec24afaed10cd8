// The English of ultimate.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Всем по укольчику!': 'A teeny jab for everyone!',
})
