// The English of Quadyk's ultimate.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Стойте смирно, я вас спасаю!': 'Hold still, I am rescuing you!',
})
