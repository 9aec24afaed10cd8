// The English of Fogor's turn.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  СУВЕНИРЫ: 'SOUVENIRS',
  ПРОДАНО: 'SOLD OUT',
  'Простите, витрина. Я беру всё.': 'Excuse me, dear stall. I shall take everything.',
  'Простите, что так мало!': 'So sorry it is so little!',
  'Простите, звёзды. Чек у меня.': 'Excuse me, stars. I have the receipt.',
  'Простите, ценник, я вас не заметила. Мне ещё раз то же самое.':
    'Excuse me, price tag, I did not notice you. The same again, please.',
})
