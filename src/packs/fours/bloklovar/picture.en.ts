// The English of Bloklovar's picture.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Ринг за кузницей': 'The Ring Behind the Forge',
  'Табурет в углу': 'Corner Stool',
  'В финале он вёл по очкам. Оставался один удар, и рука уже шипела.':
    'In the final he led on points. One punch to go, and the arm was hissing.',
  'Чужое полотенце': "The Other Man's Towel",
  'Тут он увидел в углу соперника девочку. Она держала папино полотенце.':
    "Then he saw a little girl in the other corner, holding her dad's towel.",
  'Последний гонг': 'The Last Gong',
  'Раз — опустил руку. Два — подставил нос. До десяти досчитали без него.':
    'One, he dropped his guard. Two, he offered his nose. Others counted the rest.',
  'Серебряный свисток': 'Silver Whistle',
  'Медаль он перековал в свисток. Золото, говорит, всё равно не свистит.':
    'He forged the medal into a whistle. Gold, he says, has no tone anyway.',
  'Детские перчатки': "A Child's Gloves",
  'Через год девочка пришла в секцию. Сказала: «Вы поддались. Учите».':
    'A year later the girl came to his class. "You threw it," she said. "Teach."',
  'Плата за молчание': 'Hush Money',
  'За молчание она берёт страшную цену: морковка в день. И он ест.':
    'Her silence comes at a terrible price: one carrot a day. And he eats it.',
  ЧЕМПИОН: 'CHAMPION',
})
