// The English of Peretrain's picture.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Складская зона': 'Storage Zone',
  Бинты: 'Bandages',
  'Бинтуется он сам, одной рукой. Узел всегда выходит бантиком.':
    'He bandages himself, one-handed. The knot always comes out as a bow.',
  Аптечка: 'First Aid Kit',
  'Бантик ему показали в пять лет. Мама уходила на смену и торопилась.':
    'He was shown the bow at five. His mother was hurrying off to her shift.',
  'Тревожная лампа': 'Alarm Lamp',
  'Потом замигала эта лампа. Мама сказала: «Жди, я быстро».': 'Then this lamp began to flash. She said: "Wait, back soon."',
  'Банки с образцами': 'Specimen Jars',
  'Он ждал под этой полкой двое суток. Банки светились, было не страшно.':
    "He waited under this shelf for two days. The jars glowed, so it wasn't scary.",
  'Пульт охраны': 'Security Desk',
  'Три слова. Длиннее он с тех пор не обещает, зато возвращается.':
    'Three words. He has never promised anything longer, but he does come back.',
  Видеозвонок: 'Video Call',
  'Теперь после тревоги ждут его. Он звонит первым: «Я быстро».':
    'Now he is the one who is waited for. He always calls first: "Back soon."',
})
