// The English of Lithux's picture.
import { addEnDict } from '../../../core/english/record.ts'

// Gives English for each Russian string of the `scar` scene in picture.ts: its title, then the
// name and text of its six fragments. The Russian text itself is the key, so the pairing holds
// only while both files spell it identically, down to the punctuation. Whoever rewords a line in
// picture.ts has to change the key here as well.
addEnDict({
  'Сказка о чёрном ягнёнке': 'Tale of the Black Lamb',
  'Три чёрных ножа': 'Three Black Knives',
  'Выйдя из книжки, он нанялся в деревню сторожем. Ножи воткнул за околицей.':
    'Out of the book, he became a village watchman. The knives he left in a field.',
  'Серьга-лилия': 'Lily Earring',
  'Дети повесили ему лилию вместо бирки. Вверх ногами: значит, не продаётся.':
    'The children tagged his ear with a lily. Upside down means not for sale.',
  'Сказка перед сном': 'A Tale at Bedtime',
  'Он укладывал всю деревню. А однажды заслушался сам и уснул.':
    'He used to put the whole village to bed. One night he nodded off himself.',
  'Огонь на всю деревню': 'A Fire for the Village',
  'Ему приснилась зима, и она встала. Девять ночей он грел всех собой.':
    'He dreamed of winter, and it got up. For nine nights he was their bonfire.',
  'Соты для снов': 'Honeycomb of Dreams',
  'С тех пор он запирает сны в ячейки, по одному. А из деревни ушёл.':
    'Since then he seals his dreams in cells, one to each. And he left the village.',
  'Козлиная голова': "The Goat's Head",
  'Самый страшный сон он не запер. Тот остался вместо него и стережёт ягнят.':
    'The worst dream he left loose. It stayed in his place, and guards the lambs.',
})
