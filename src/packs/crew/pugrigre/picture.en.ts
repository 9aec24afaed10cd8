// The English of Pugrigre's picture.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Гильдия приключенцев': "The Adventurers' Guild",
  'Кружка шипучки': 'Mug of Fizz',
  'Он весь день дремлет в гильдии над одной кружкой. Лицом к доске заказов.':
    'All day he dozes in the guild over a single mug. Facing the quest board.',
  'Ничейный лук': "Nobody's Bow",
  'Лук остался от новичка, который взял заказ с пометкой «лёгкий».':
    'The bow was left by a novice who took a quest marked “easy”.',
  'Пропавшие листки': 'The Missing Notices',
  'С тех пор такие листки к вечеру пропадают с доски. Чисто случайно.':
    'Since then such notices vanish from the board by evening. Purely by chance.',
  'Герб гильдии': 'The Guild Crest',
  'Гильдия гордится: два года без потерь. Места, говорят, у нас тихие.':
    'The guild is proud of two years without a loss. A quiet district, they say.',
  'Сточенный меч': 'The Worn Sword',
  'Меч, которым он «сроду не махал», сточен уже на два пальца.':
    'The sword that he has “never once swung” is ground down by two fingers.',
  'Карточка новичка': "A Novice's Card",
  'В карточке всё тот же низший ранг. А вы думали, почему он не высыпается?':
    'His card still shows the lowest rank. Why did you think he is always sleepy?',
})
