// Quavrol opens a golden seal under an ally.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { arc, backdrop, eased, ell, FLOOR, helpedAlly, hx, lighter, line, rgba, addGlow, standing, star5, vignette, waning } = Kit

const GOLD = '#ffe080'

/** Two rings that lie on the floor, and eight ticks that turn between them. */
function seal(g: Context, T: number, x: number, k: number, a: number): void {
  const ink = rgba(GOLD, a)
  // Heights are 0.27 of the widths, so the rings look laid on the floor. The outer one, 30 wide,
  // reaches 8.1 down from its centre and ends just above FLOOR.
  for (const r of [30, 22]) arc(g, ink, 1, x, FLOOR - 9, r * k, 0.27 * r * k)
  for (let i = 0; i < 8; i++) {
    const angle = T + (i * Math.PI) / 4
    // The same squash as the rings; without it the ticks would miss them as they turn.
    const at = (r: number): [number, number] => [x + r * k * Math.cos(angle), FLOOR - 9 + 0.27 * r * k * Math.sin(angle)]
    line(g, ink, 1, ...at(22), ...at(30))
  }
}

function openTheSeal(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  // The seal opens from 0.32 to 0.55 of `t`, holds, then fades from 0.78 to 0.95.
  const open = eased(t, 0.32, 0.55)
  const left = waning(t, 0.78, 0.95)

  backdrop(S, P, 0.5, '#141008')
  // The ally's x is kept, as the seal, the sparks and the glow all centre on it.
  const { x } = helpedAlly(S, P)
  const hand = standing(S, P, 84, 0.78)
  addGlow(g, hand.x, hand.y, 14 * eased(t, 0.02, 0.3), GOLD, 1)
  if (open > 0) {
    lighter(g, () => {
      seal(g, T, x, open, left)
      for (let i = 0; i < 8; i++) {
        // Each spark climbs 90 and fades as it goes, so its return to the floor is unseen. `i -
        // 3.5` centres the eight, from -28 to 28 when fully open.
        const climbed = (1.4 * T + hx(i, 2, 5)) % 1
        ell(g, rgba(GOLD, open * left * (1 - climbed)), x + 8 * (i - 3.5) * open, FLOOR - 90 * climbed, 1.5, 1.5)
      }
    })
    addGlow(g, x, FLOOR - 60, 30 * open, GOLD, 0.5 * left)
  }
  if (t > 0.7) star5(g, 62, 84, 4 + 2 * Math.sin(8 * T), 0, '#ffffff')
  vignette(g, 0.35)
}

Kit.addFilms('quavrol', {
  skill: {
    line: 'Не разбейте.',
    d: 0.95,
    sfx: [
      [0.02, 'glint'],
      [0.44, 'heal'],
    ],
    act: openTheSeal,
  },
})
