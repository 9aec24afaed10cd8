// The English of Quainyk's picture.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Кабина машиниста': "The Driver's Cab",
  Чемодан: 'Suitcase',
  'Под пилой и снарядами лежит платье. На случай, если мы всё-таки приедем.':
    'Under the saw and the shells lies a dress. In case we ever do arrive.',
  Кофейник: 'Coffee Pot',
  'Однажды до конечной оставалась одна чашка. Я пила её четыре дня.':
    'Once the terminus was a single cup away. I made that cup last four days.',
  'Карта перегонов': 'Route Chart',
  'Уже были видны огни. А в вагонах как раз затеяли пирог.':
    'We could see the lights. And back in the cars they had just started a pie.',
  'Эмблема поезда': "The Train's Emblem",
  'По уставу на конечной все выходят. Все, уважаемые пассажиры.':
    'By the rules, everyone gets off at the terminus. Everyone, dear passengers.',
  'Гаечный ключ': 'Wrench',
  'Стрелку вдруг заклинило, и мы ушли в объезд. Ключ я потом протёрла.':
    'The points suddenly jammed and we took a detour. I wiped the wrench after.',
  'Пульт орудия': 'Cannon Control',
  'Указатель тоже не уцелел, приносим извинения. Пирог удался.':
    'The signpost did not survive either, and we apologise. The pie was excellent.',
})
