// Loplas's notes on the foes, and what she has made of them.
import { pct } from '../../../battle/formats.ts'
import { gauge } from '../../../battle/screen/details/status-row.ts'
import { onScreen } from '../../../battle/screen/on-screen.ts'
import { TUNING } from '../../../core/tuning.ts'

onScreen('loplas', {
  tags: ({ flags: { loplasInsp, loplasAnswer } }) => [loplasInsp && `Вдх ${loplasInsp}`, loplasAnswer && `Отв ${loplasAnswer}`],
  foeTags: ({ flags: { interpreted } }) => [interpreted && `Инт. ${interpreted}`],
  states: ({ flags: { loplasInsp, loplasAnswer } }) => [
    gauge('Вдохновение', loplasInsp, TUNING.loplasInsp, 'Каждое усиливает один навык: после волн идёт вывод по всем врагам.'),
    loplasAnswer &&
      gauge(
        'Ответ',
        loplasAnswer,
        TUNING.loplasAnswer,
        `Множитель абсолютной техники +${pct(loplasAnswer * TUNING.loplasAnswerM)}.`,
      ),
  ],
  anyStates: ({ flags: { interpreted } }) => [
    interpreted && {
      ...gauge('Интерпретация', interpreted, TUNING.loplasCap, 'Усиливает вывод Лоплас. Когда враг падает, переходит к другому.'),
      group: 'debuff',
    },
  ],
  marks: {
    mind: () => 'Конус усиливает и урон навыка.',
  },
})
