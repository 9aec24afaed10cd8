// The English of Blipefor's picture.
import { addEnDict } from '../../../core/english/record.ts'

// Gives the English of the roof picture: its title first, then the heading and the sentence of
// each of its six fragments, in the order of picture.ts. Together the sentences tell one story,
// from the lost-property office to the arrival of the ranger, so a change to one has to fit its
// neighbours. Keys must equal the strings of the scene exactly.
addEnDict({
  'Крыша над Тромито': 'A Roof above Tromito',
  'Огни в окнах': 'Lights in the Windows',
  'Она росла в бюро находок и знала, в каком окне что потеряли.':
    'She grew up in a lost-property office, and knew what each window had lost.',
  'Розовая вывеска': 'The Pink Sign',
  'Вывеску бюро никто не замечал, и находки она разносила по домам сама.':
    'Nobody noticed the sign of the office, so she took things home herself.',
  'Ничьи звёзды': "Nobody's Stars",
  'Звёзд тоже никто не ищет. Бабушка сшила ей уши из такой же ничьей шляпы.':
    'Nobody claims stars either. Her gran sewed the ears from an unclaimed hat.',
  'Небо над крышей': 'The Sky above',
  'Днём возвращённому не радовались. Тогда она пришла ночью и сначала украла.':
    'By day nobody was glad of a thing brought back. So by night she stole it first.',
  'Край крыши': 'The Edge of the Roof',
  'За краденым зонтом хозяин бежал три квартала. С крыши было хорошо видно.':
    'For a stolen umbrella its owner ran three blocks. The roof had a fine view.',
  'Четыре лампочки': 'Four Little Lamps',
  'Прибор мигал возле всего, что не ищут, и возле неё. Потом явилась рейнджер.':
    'It blinked near all that nobody sought, herself included. Then came the ranger.',
})
