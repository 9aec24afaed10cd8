// The English of what battles show of this hero.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Патроны в кейсе': 'Shots in the Case',
  'Пока они есть, обычная атака задевает соседей и продлевает поле.':
    'While they last, the Basic Attack hits adjacent targets and extends the field.',
  'Защита −20%. Все враги считаются соседями цели.': 'DEF −20%. All enemies count as adjacent to the target.',
  'Первому клиенту': 'First Customer',
  'Поле · 3': 'Field · 3',
  'Защ −20%': 'DEF −20%',
  'Союзник, который ходит следующим, получит 20 энергии.': 'The next ally to act gains 20 Energy.',
})
