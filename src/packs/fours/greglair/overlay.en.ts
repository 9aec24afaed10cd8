// The English of overlay.ts.
import { addEnDict } from '../../../core/english/record.ts'

// Two names that overlay.ts shows, 'Само сыгралось' and the one in KONG, have their English in
// row.en.ts. The strings given to `t` there carry theirs beside them.
addEnDict({
  'ЗАКРЫТЫЙ КОНГ': 'CONCEALED KONG',
  Конг: 'Kong',
  Фишки: 'Tiles',
  'Игра пошла': 'On a Roll',
  'Урон +28% до конца хода.': 'DMG +28% until the turn ends.',
  'Следующая обычная или усиленная атака повторится.': 'The next basic or enhanced attack is repeated.',
  'до атаки': 'until she attacks',
  'Обычная атака усилена, навык недоступен.': 'The basic attack is enhanced, the skill is locked.',
})
