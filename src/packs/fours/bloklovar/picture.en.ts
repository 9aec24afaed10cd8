// The English of Bloklovar's picture.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Ринг за кузницей': 'The Ring Behind the Forge',
  'Пол ринга': 'The Floor of the Ring',
  'В финале он вёл по очкам. Оставался один удар, и рука уже шипела.':
    'In the final he led on points. One punch to go, and the arm was hissing.',
  'Двенадцать зрителей': 'Twelve Spectators',
  'Тут он узнал девочку из младшей группы. Она держала папино полотенце.':
    "Then he saw one of his own under-sevens, holding her dad's towel.",
  'Механическая перчатка': 'The Mechanical Glove',
  'Раз — повернул кулак. Два — нашёл свою челюсть. Дальше считали без него.':
    'One, he turned the fist. Two, it found his own jaw. Others counted the rest.',
  'Золотой стяг': 'The Golden Banner',
  'Медаль он перековал в свисток. Золото, говорит, всё равно не свистит.':
    'He forged the medal into a whistle. Gold, he says, has no tone anyway.',
  'Канаты ринга': 'The Ropes of the Ring',
  'В понедельник она пришла раньше всех. Сказала: «Вы нарочно. Я видела».':
    'On Monday she came early. "You did it on purpose," she said. "I saw."',
  'Надпись на стяге': 'The Word on the Banner',
  'За молчание она берёт страшную цену: морковка в день. И он ест.':
    'Her silence comes at a terrible price: one carrot a day. And he eats it.',
})
