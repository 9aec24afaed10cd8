// The English of Pugrigre's films.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Оно само! Чисто случайно!': 'It fell in! Pure chance!',
  'Ой, это ваше?': 'Oh, was this yours?',
  'Само завязалось!': 'It tied itself!',
  'Держи, не моё.': "Here, it's not mine.",
})
