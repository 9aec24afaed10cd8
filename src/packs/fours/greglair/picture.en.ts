// The English of Greglair's picture.
import { addEnDict } from '../../../core/english/record.ts'

// The room's title first, then the six fragments in the order of `frags` in picture.ts, each as
// its name and its text. The fragments tell one story in sequence, so a change of fact in one,
// such as the eleven keepers or the cards in her sleeves, has to agree with the rest.
addEnDict({
  'Зал для игры в Куварн': 'The Kuvarn Parlour',
  'Первый шкаф': 'The First Bookcase',
  'Однажды ей не спалось. К утру каталогу не хватало одной карточки.':
    'One night she could not sleep. By dawn the catalogue lacked only one card.',
  'Второй шкаф': 'The Second Bookcase',
  'Утром поняла: с каталогом архиву не нужны одиннадцать стариков-хранителей.':
    'By morning she saw it: with a catalogue, who needs eleven old keepers?',
  'Зелёный стол': 'The Green Table',
  'Карточки она вынесла в рукавах. Ими до сих пор подпирают столы.':
    'She smuggled the cards out in her sleeves. They still prop up the tables.',
  'Третий шкаф': 'The Third Bookcase',
  'Где что лежит, пришлось запомнить. Оттого и спит: голова тяжёлая.':
    'She had to memorise where it all is. Hence the naps: her head is heavy.',
  'Правила турнира': 'Tournament Rules',
  'Старики ищут бумаги неделями и счастливы. Подсказки она им проигрывает.':
    'The old men search for weeks and are happy. She loses hints to them at tiles.',
  'Не та фишка': 'The Wrong Tile',
  'Поддаться так, чтобы не заметили, — вот это работа. И без выходных.':
    'To lose so that nobody notices: now that is work. And with no days off.',
})
