// The English of Pugrigre's turn.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Пассажир без бейджа. Хидрескан без жалости.': 'The passenger has no badge. Hidreskan has no mercy.',
  'О, бейдж. В кармане. Чисто случайно.': 'Oh, a badge. In my pocket. Pure accident.',
  'Мой бейдж. Моя школа. Мяу, коллега.': 'My badge. My methods. Meow, colleague.',
  'Меня обокрали. Впервые. Чисто нарочно.': 'I got robbed. A first. Purely on purpose.',
  'Билет сам упал в карман. Чисто случайно. Поезд следом.': 'The ticket fell into my pocket. Pure accident. Then the train did.',
})
