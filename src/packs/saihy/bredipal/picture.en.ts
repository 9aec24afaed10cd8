// The English of Bredipal's picture.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Ателье на тихой улице': 'Shop on a Quiet Street',
  'Красный рулон': 'The Red Cloth',
  'По средам он запирает ателье и уходит с рулоном. Все думают: драться.':
    'On Wednesdays he locks up and leaves with a bolt of it. To fight, they think.',
  'Жёлтая подкладка': 'The Yellow Lining',
  'Он ходит в школу для глухих детей. Шьёт к утреннику костюмы, на подкладке.':
    'He goes to the school for deaf children. Their play needs costumes, lined.',
  'Синий рулон': 'The Blue Cloth',
  'Там никто не вздрагивает. Дети кладут ладони ему на грудь и просят ещё.':
    'Nobody flinches there. They put their palms on his chest and ask for more.',
  'Дощатый пол': 'The Wooden Floor',
  'Через пол его голос слышно пятками. Поэтому он читает им сказки. ВСЛУХ.':
    'Bare feet can hear him through the boards. So he reads them tales. ALOUD.',
  'Вязаный заяц': 'The Knitted Rabbit',
  'Одного зайца назвали в его честь. На бирке: «Дядя, который мурлычет».':
    'One rabbit is named after him. The tag says: “The man who purrs.”',
  'Белый плюш': 'The White Plush',
  'Заказали двадцать заячьих костюмов. И ещё один, очень большого размера.':
    'They ordered twenty rabbit costumes. And one more, in a very large size.',
})
