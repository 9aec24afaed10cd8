// The English of Pugrigre's entrance.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Билет сам упал. Чисто случайно. Камера тоже. А где у вас тут спят?':
    'The ticket just fell on me. Pure accident. So did the camera. Now, where does one sleep?',
  'Ваш билет, пассажир?': 'Your ticket, passenger?',
  'Это не билет, пассажир!': 'That is no ticket, passenger!',
  'Это моя камера!': "That's my camera!",
  'Удача!': 'Lucky!',
})
