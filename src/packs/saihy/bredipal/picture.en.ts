// The English of Bredipal's picture.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Ателье на тихой улице': 'Shop on a Quiet Street',
  'Стул с оборкой': 'Frilled Chair',
  'По средам он запирает ателье и уходит со стулом. Все думают: драться.':
    'On Wednesdays he locks up and leaves with the chair. To fight, they think.',
  'Мерная лента': 'Tape Measure',
  'Он ходит в школу для глухих детей. Снимает мерки к утреннику.':
    'He goes to the school for deaf children, to measure them for their play.',
  'Ненужный звонок': 'The Needless Bell',
  'Там никто не вздрагивает. Дети кладут ладони ему на грудь и просят ещё.':
    'Nobody flinches there. They put their palms on his chest and ask for more.',
  'Книга сказок': 'Book of Tales',
  'Его голос они слышат руками. Поэтому он читает им сказки. ВСЛУХ.':
    'His is a voice they can hear with their hands. So he reads to them. ALOUD.',
  'Портрет с ушами': 'Portrait with Ears',
  'На рисунке он с заячьими ушами. Подписано: «Дядя, который мурлычет».':
    'They drew him with rabbit ears. It is signed: “The man who purrs.”',
  'Лишний костюм': 'One More Costume',
  'Заказали двадцать заячьих костюмов. И ещё один, очень большого размера.':
    'They ordered twenty rabbit costumes. And one more, in a very large size.',
})
