// Loplas's notes on the foes, and what she has made of them.
import { pct } from '../../../battle/formats.ts'
import { gauge } from '../../../battle/screen/details/status-row.ts'
import { onScreen } from '../../../battle/screen/on-screen.ts'
import { TUNING } from '../../../core/tuning.ts'

// Turns the counters that the rules keep in unit flags into short tags and fuller gauges, for
// Loplas and for the foes she has noted. It only reads the flags.
onScreen('loplas', {
  firstTags: ({ flags: { lpInsp } }) => [lpInsp && `Вдх ${lpInsp}`],
  lastTags: ({ flags: { lpAnswer } }) => [lpAnswer && `Отв ${lpAnswer}`],
  foeTags: ({ flags: { interpreted } }) => [interpreted && `Инт. ${interpreted}`],
  // Inspiration has its gauge even at 0, while a count of 0 Answers leaves a falsy entry instead
  // of one.
  states: ({ flags: { lpInsp, lpAnswer } }) => [
    gauge('Вдохновение', lpInsp, TUNING.lpInsp, 'Каждое усиливает один навык: после волн идёт вывод по всем врагам.'),
    lpAnswer && gauge('Ответ', lpAnswer, TUNING.lpAnswer, `Множитель абсолютной техники +${pct(lpAnswer * TUNING.lpAnswerM)}.`),
  ],
  // The group comes after the spread, so it wins over one that gauge may set.
  anyStates: ({ flags: { interpreted } }) => [
    interpreted && {
      ...gauge('Интерпретация', interpreted, TUNING.lpCap, 'Усиливает вывод Лоплас. Когда враг падает, переходит к другому.'),
      group: 'debuff',
    },
  ],
  marks: {
    mind: () => 'Конус усиливает и урон навыка.',
  },
})
