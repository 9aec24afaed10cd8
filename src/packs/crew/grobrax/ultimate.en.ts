// The English of ultimate.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Загадывайте, отбиваю!': "Make a wish, I'm batting!",
})
