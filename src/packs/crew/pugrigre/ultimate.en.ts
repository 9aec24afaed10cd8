// The English of ultimate.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Оно само! Чисто случайно!': 'It fell in! Pure chance!',
})
