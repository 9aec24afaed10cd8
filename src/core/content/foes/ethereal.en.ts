// The English of ethereal.ts.
import { addEnDict } from '../../english/record.ts'

// Covers names, moves and descriptions of the three foes in ethereal.ts, and the `text` of the
// parcel's `lock`. The effects there, such as the `delay` of «Чужая тень», carry no `name`, so
// they have no entries. A new effect name or warning in the rows would need its own pair here.
addEnDict({
  'Каверный ходок': 'Cavern Walker',
  'Рука из щели': 'Hand from the Crack',
  'Чужая тень': 'Borrowed Shadow',
  'Прошёл сквозь стену по делу. Дело забыл, стена болит.':
    'Came through the wall on business. Forgot the business; the wall still hurts.',
  'Каверная гончая': 'Cavern Hound',
  'Укус без пасти': 'Bite Without a Mouth',
  'Круг по комнате': 'Lap of the Room',
  'Приносит брошенное. Бросали другие люди в другом мире.':
    'Fetches what was thrown. It was thrown by other people, in another world.',
  'Каверная посылка': 'Cavern Parcel',
  Распишитесь: 'Sign Here',
  'Наложенный платёж': 'Cash on Delivery',
  'Посылка нашла адресата!': 'The parcel has found its addressee!',
  'Вручить лично': 'Deliver in Person',
  Хрупкое: 'Fragile',
  'Притворилась посылкой и поверила. Теперь просит отправить её домой.':
    'Pretended to be a parcel and believed it. Now it asks to be posted home.',
})
