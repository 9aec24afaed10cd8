// The English of Taiplo's picture.
import { addEnDict } from '../../../core/english/record.ts'

// Pairs the Russian of Taiplo's picture with its English: the title, then six fragments, each a
// name and a short text. Names and texts are separate keys, matching the pairs in `frags` in
// picture.ts, so either can be reworded alone as long as its key here follows. The texts tell one
// story in order, from the five coins to the pupil, and later ones lean on earlier ones.
addEnDict({
  'Лавка на полпути': 'The Halfway Stall',
  'Пять монет': 'Five Coins',
  'Самые большие обороты на ярмарке, а в кассе всегда пять монет. Почему?':
    'The biggest turnover at the fair, and never more than five coins in the till.',
  'Верхний ряд банок': 'The Top Row of Jars',
  'Весы у неё врут. Проверяли трижды: всегда в пользу того, кто хуже одет.':
    'Her scales lie. Tested three times: always in favour of the worse dressed.',
  'Красный навес': 'The Red Awning',
  'Она скупила долги целого квартала и потеряла расписки. По алфавиту.':
    "She bought up a whole street's debts and lost the notes. Alphabetically.",
  'Тёплый фонарь': 'The Warm Lantern',
  'Узнают, что она добрая, — перестанут торговаться. Это конец.':
    'If word gets round that she is kind, nobody will haggle. That would be ruin.',
  'Цветные банки': 'Coloured Jars',
  'Один мальчик догадался. Она дала за молчание леденец. Он запросил два.':
    'One boy worked it out. She offered a lollipop for his silence. He asked two.',
  'Веер на прилавке': 'The Fan on the Counter',
  'Сошлись на полутора. Теперь он её ученик, и весы у него уже врут.':
    'They met at one and a half. He is her pupil now, and his scales already lie.',
})
