// The link on the cards and in the details.
import { oval } from '../../art/canvas.ts'
import { onScreen } from '../../battle/screen/on-screen.ts'
import { SQUAD_YELLOW } from './colours.ts'
import { vrofethaLink } from './link.ts'

onScreen('vrofetha', {
  anyCard(ui, c, u, x, y) {
    const battle = ui.game?.battle
    if (!battle || !vrofethaLink(battle, u)) return
    const [left, top] = ui.wide() ? [x + 94, y + 93] : [x + 46, y + 9]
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
  },
  anyStates: (u, battle) => [
    vrofethaLink(battle, u) && {
      name: 'Связка «Врофета»',
      text: 'Рядом коллега или герой той же стихии: у агентов действует первая бонусная способность.',
    },
  ],
})
