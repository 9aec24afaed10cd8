// The English of Pugrigre's films.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Оно само! Чисто случайно!': 'It fell in! Pure chance!',
})
