// The English of overlay.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'ЗАКРЫТЫЙ КОНГ': 'CONCEALED KONG',
  'четыре одной масти': 'four of a suit',
  Конг: 'Kong',
  Фишки: 'Tiles',
  'Четыре одной масти в её ход дают Закрытый конг.': 'Four of a suit on her turn make a Concealed Kong.',
  'Игра пошла': 'On a Roll',
  'Урон +28% до конца хода.': 'DMG +28% until the turn ends.',
  'Следующая обычная или усиленная атака повторится.': 'The next basic or enhanced attack is repeated.',
  'до атаки': 'until she attacks',
  'Обычная атака усилена, навык недоступен.': 'The basic attack is enhanced, the skill is locked.',
})
