// The English of Loplas's picture.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Башня с точным временем': 'Tower of Exact Time',
  'Шесть первых слушателей': 'Her First Six Students',
  'В детстве она читала лекции куклам. Те ни разу не ответили неверно.':
    'As a child she lectured her dolls. They never once gave a wrong answer.',
  'Тетрадь номер ноль': 'Notebook Number Zero',
  'Самая толстая тетрадь не про других. Её она читает вслух только зеркалу.':
    'The thickest notebook is not about others. Only the mirror hears that one.',
  'Ненастоящая звезда': 'Not a Real Star',
  'Запись первая: загадала желание на спутник. Приняла его за звезду.':
    'Entry one: made a wish on a satellite. Mistook it for a star.',
  'Ключ от часов': 'Key to the Clock',
  'Желание не сбылось, и она стала проверять всё. Даже часы на башне.':
    'The wish failed, so she took to checking everything. Even the tower clock.',
  'Круг без ошибки': 'The Flawless Circle',
  'Однажды у неё вышел безупречный круг. Показать его оказалось некому.':
    'Once she drew a flawless circle. There turned out to be no one to show.',
  'Подзорная труба': 'The Little Telescope',
  'Спутник проходит в полночь. Она загадывает то же самое, для статистики.':
    'The satellite passes at midnight. She makes the same wish, for statistics.',
})
