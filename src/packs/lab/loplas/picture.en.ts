// The English of Loplas's picture.
import { addEnDict } from '../../../core/english/record.ts'

// Gives the English for the title, the six captions and the six lines under them in picture.ts,
// whose Russian wording the keys repeat. The lines tell one story and lean on each other: the wish
// made on a satellite in the third is the one that fails in the fourth and is made again in the
// sixth, so reword them together.
addEnDict({
  'Башня с точным временем': 'Tower of Exact Time',
  'Шесть первых слушателей': 'Her First Six Students',
  'В детстве она читала лекции куклам. Те ни разу не ответили неверно.':
    'As a child she lectured her dolls. They never once gave a wrong answer.',
  'Зеркало без трещин': 'The Unbroken Mirror',
  'Самая толстая тетрадь не про других. Её она читает вслух только зеркалу.':
    'The thickest notebook is not about others. Only the mirror hears that one.',
  'Падающая звезда': 'The Falling Star',
  'Запись первая: загадала желание на спутник. Приняла его за звезду.':
    'Entry one: made a wish on a satellite. Mistook it for a star.',
  'Часы на башне': 'The Tower Clock',
  'Желание не сбылось, и она стала проверять всё. Начала с этих часов.':
    'The wish failed, so she took to checking everything. This clock came first.',
  'Круг без ошибки': 'The Flawless Circle',
  'Однажды у неё вышел безупречный круг. Показать его оказалось некому.':
    'Once she drew a flawless circle. There turned out to be no one to show.',
  'Башня без окон': 'The Windowless Tower',
  'В полночь над башней идёт спутник. Она загадывает то же, для статистики.':
    'At midnight the satellite passes over. Same wish again, for statistics.',
})
