// The English of overlay.ts and dust-cloud.ts.
import { addEnPhrases } from '../../core/english/phrases.ts'
import { addEnDict } from '../../core/english/record.ts'

addEnDict({
  'Рагефлет можно сменить в начале хода.': 'Change the ragefleth at the start of the turn.',
  'ФИНИШ!': 'FINISH!',
  'Ещё раз!': 'Once more!',
  'ЕЩЁ РАЗ!': 'ONCE MORE!',
  'ещё раз': 'act again',
  'Пробитие дало ещё одно действие. Новое пробитие третьего не даст.':
    'A break has earned one more action. Another break will not earn a third.',
  'Навык не потратит очко.': 'The Skill will cost no point.',
  'Атака всем отрядом!': 'All-Out Attack!',
  'АТАКА ВСЕМ ОТРЯДОМ': 'ALL-OUT ATTACK',
  'весь отряд': 'whole party',
  'Нет, обычный ход': 'No, a normal turn',
  'Навык 0': 'Skill 0',
})

addEnPhrases({ '{a} ходит снова': '{a} acts again' })
