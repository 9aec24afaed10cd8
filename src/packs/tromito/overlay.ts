// What the three share on the battle screen: the clocks of their overlays, and the hall that rises to applaud.
import { type Context, oval } from '../../art/canvas.ts'
import { floatAt } from '../../battle/screen/apply-event.ts'
import { hasFallen } from '../../battle/screen/hud/ally-cards.ts'
import { TEXT_EDGE } from '../../battle/screen/notices.ts'
import { onEveryScreen } from '../../battle/screen/on-screen.ts'
import type { UI } from '../../shell/ui.ts'
import { ease, faded, fill, unit } from './paint.ts'
import { aged, CUT_LEN, stageOf } from './stage.ts'

const CLAP_LEN = 1.2
const CROWD = ['#1a1030', '#24163e']
const CHEER = '#ffe890'

function drawClap(ui: UI, c: Context, { t, text }: { t: number; text: string }): void {
  const up = ease(4 * t) * unit(4 * (CLAP_LEN - t))
  // From behind the cards; the wide layout has none, and the hall stands behind the turn order.
  const [foot, height] = ui.wide() ? [452, 70] : [376, 40]
  const top = foot - 44 * up
  faded(c, 1.3 * up, () => {
    for (let i = 0; 25 * i <= ui.vw; i++) {
      const x = ui.left + 25 * i + (i % 2 ? 12 : 6)
      const y = top + 4 * (i % 3) - 3 * Math.abs(Math.sin(18 * t + 1.7 * i))
      const apart = Math.sin(22 * t + i) > 0 ? 6 : 3
      oval(c, x, y + 8, 7, 7)
      fill(c, CROWD[i % 2])
      c.fillRect(x - 11, y + 15, 22, height)
      for (const side of [-1, 1]) c.fillRect(x + side * apart - 1.5, y - 6, 3, 9)
    }
    ui.text(text, 320, top - 22, { size: 14, serif: true, bold: true, align: 'center', col: CHEER, edge: TEXT_EDGE })
  })
}

onEveryScreen({
  events: {
    applause(ui, { text, v }, bt) {
      stageOf(bt).clap = { text, t: 0 }
      for (const u of (ui.game?.battle ?? ui.lastBattle)?.allies ?? []) {
        if (!hasFallen(ui, u) && !u.dAway) floatAt(ui, u, `+${v} энергии`, CHEER, 10)
      }
      ui.sfx('buff')
    },
  },

  holds: { applause: 0.25 },

  update({ tromito }, dt) {
    if (!tromito) return
    tromito.cut &&= aged(tromito.cut, dt, CUT_LEN[tromito.cut.kind])
    tromito.clap = aged(tromito.clap, dt, CLAP_LEN)
  },

  over(ui, c, { tromito }) {
    if (tromito?.clap) drawClap(ui, c, tromito.clap)
  },
})
