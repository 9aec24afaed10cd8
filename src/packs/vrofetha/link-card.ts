// The link on the cards and in the details.
import { oval } from '../../art/canvas.ts'
import { onScreen } from '../../battle/screen/on-screen.ts'
import { wrap } from '../../core/extend.ts'
import { UI } from '../../shell/ui.ts'
import { SQUAD_YELLOW } from './colours.ts'

wrap(
  UI,
  'vrofethaCard',
  (previous) =>
    function (c, u, x, y, tags, tx) {
      if (this.game?.battle?.vrofethaLink(u)) {
        const [left, top] = this.wide() ? [x + 94, y + 93] : [x + 46, y + 9]
        for (const [col, width] of [
          ['#0a1020', 3.5],
          [SQUAD_YELLOW, 1.5],
        ] as const) {
          c.strokeStyle = col
          c.lineWidth = width
          for (const ring of [left, left + 5]) {
            oval(c, ring, top, 3.5, 2.5)
            c.stroke()
          }
        }
      }
      return previous.call(this, c, u, x, y, tags, tx)
    },
)

onScreen('vrofetha', {
  anyStates: (u, battle) => [
    battle.vrofethaLink(u) && {
      name: 'Связка «Врофета»',
      text: 'Рядом коллега или герой той же стихии: у агентов действует первая бонусная способность.',
    },
  ],
})
