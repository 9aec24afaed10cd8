// The English of Plagyl's picture.
import { addEnDict } from '../../../core/english/record.ts'

// Adds the English for the picture's title, its six captioned fragments and the live sign.
// Together the fragments tell one story in order, from her fear of fire to the viewer she calls
// her eighth, so a line should be reworded with its neighbours in view. The count quoted in the
// fourth fragment is part of the sentence and does not change.
addEnDict({
  'Эфир на грузовом причале': 'Live from the Quay',
  'Огненный обруч': 'The Ring of Fire',
  'Огня она боится с детства. Плиту ей до сих пор зажигает соседка.':
    'She has always been afraid of fire. A neighbour still lights her stove.',
  'Красная точка': 'The Red Dot',
  'Страх проходит, только когда кто-нибудь смотрит. Хватает и одного.':
    'The fear only goes when somebody is watching. One viewer will do.',
  'Ночной фонарь': 'Night Lantern',
  'Когда горел причал, все семеро спали. А на складе остался сторож.':
    'The night the quay burned, all seven were asleep. The watchman was inside.',
  'Экран эфира': 'The Live Screen',
  'Она стояла у двери и не могла войти. Тут пискнуло: «Зрителей: 1».':
    'She stood at the door and could not go in. Then a beep: "Viewers: 1."',
  'Пустой ящик': 'The Empty Crate',
  'Сторожа она вынесла. Запись вышла чёрная: палец закрывал камеру.':
    'She carried him out. The footage is all black: her thumb was on the lens.',
  'Золотые вывески': 'Golden Signs',
  'Кто-то два часа смотрел в темноту и не ушёл. Его она и зовёт восьмым.':
    'Somebody watched the dark for two hours and stayed. That is her eighth.',
  '• ЭФИР': '• LIVE',
})
