// The English of Taiplo's turn.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  '5 000 кр.': '5,000 cr.',
  '3 000 кр.': '3,000 cr.',
  '1 500 кр.': '1,500 cr.',
  '800 кр.': '800 cr.',
  'Сойдёмся на середине. Двигаю её.': 'Let us meet in the middle. I am moving it.',
  'Хвост даром. Улыбка по прейскуранту.': 'The tail is free. The smile is on the price list.',
  'Половину оваций вперёд, пожалуйста.': 'Half of the applause in advance, please.',
  'Вы хотели меня даром. Я хотела всё. Сошлись посередине: у меня.':
    'You wanted me for nothing. I wanted everything. We met in the middle: my pocket.',
})
