// The English of Pazhaglyn's picture.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Мастерская на пятом этаже': 'Fifth-Floor Workshop',
  'Набор отвёрток': 'Set of Screwdrivers',
  'В каждом городе ему дарили на прощание отвёртку. Набор вышел полный.':
    'Each town gave him a screwdriver as a parting gift. He has the full set.',
  'Неисправный экран': 'The Faulty Set',
  'Один телевизор он не чинит. Тот показывает мост, который строит мама.':
    'One set he never mends. It shows the bridge that his mother is building.',
  'Антенна из вешалки': 'Coat-Hanger Aerial',
  'Мост далеко, и ловит плохо. Он по часу стоит с вешалкой в руке.':
    'The bridge is far and the signal poor. He holds the hanger up for hours.',
  'Часы над верстаком': 'Workshop Clock',
  'В полночь мама обходит заклёпки. Он говорит экрану: «Надень каску».':
    'At midnight she checks the rivets. He tells the screen: “Wear your helmet.”',
  'Открытка с мостом': 'Bridge Postcard',
  'Пришла открытка: «Надела, не ворчи. А ты поешь. У нас тоже ловит».':
    "A card came: “It's on, stop nagging. And eat. We get that channel too.”",
  'Вторая чашка': 'The Second Cup',
  'Теперь в полночь он наливает две чашки. Вариантов не предлагает.':
    'Now he pours two cups at midnight. He offers no other options.',
})
