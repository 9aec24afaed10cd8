// Grobrax with the lance: a wall of plates rises, and the burning lance is thrown over it.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { eIn, embers, eOut, FLOOR, hx, lerp, line, LW, poly, rgba, seg } = Kit
export const FLAME = '#ff8a20'
export const AMBER = '#ffb040'

/** An arm held out to the side, with a pole upright in the hand. */
export const GUARDS = Kit.poseOf([0, 0, [0, 0], [52, 118], [0, 0], [0, 0]], 'guards')

/** Five rows of nine six-sided plates. */
function wall(g: Context, rise: number): void {
  for (let row = 0; row < 5; row++) {
    for (let column = 0; column < 9; column++) {
      const plate = rgba(hx(column, row, 3) > 0.5 ? '#ffd070' : '#c88a30', 0.4 * rise)
      poly(g, plate, Kit.hexCorners(38 * column + (row % 2 ? 19 : 0), 58 + 33 * row + 40 * (1 - rise), 20))
    }
  }
}

/** With its tip at the point. */
export function lance(g: Context, x: number, y: number, rot: number): void {
  Kit.placed(g, x, y, rot, 1, () => {
    line(g, '#3a2a20', 4, -200, 0, -22, 0)
    line(g, '#c88a30', 1, -200, -1, -22, -1)
    poly(g, AMBER, [0, 0, -22, 6, -30, 0, -22, -6])
    poly(g, '#fff0c0', [0, 0, -28, 0, -22, -5])
  })
}

function throwTheLance(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const rise = eOut(seg(t, 0, 0.5))
  const sunk = 34 * (1 - rise)
  const held = { x: 204, y: 46 }

  Kit.backdrop(S, P, 0.62, '#140600')
  Kit.addGlow(g, 160, 150, 170, FLAME, 0.35)
  wall(g, rise)
  Kit.hero(S, P, 150, 262 + sunk, { v: Kit.unarmed(P), pose: t < 0.9 ? GUARDS : 'thrust' })
  if (t < 0.9) {
    lance(g, held.x, held.y + sunk, -Math.PI / 2)
    Kit.addGlow(g, held.x, held.y + sunk + 12, 26 + 5 * Math.sin(14 * T), FLAME, 0.85)
    embers(g, T, 14, 3, held.x - 14, held.x + 14, 130)
  } else if (t < 1.15) {
    const flight = eIn(seg(t, 0.9, 1.15))
    const [x, y] = [lerp(held.x, 360, flight), lerp(held.y, 230, flight)]
    const heading = Math.atan2(230 - held.y, 360 - held.x)
    lance(g, x, y, heading)
    Kit.fireTail(g, x, y, heading, 150, 9, FLAME)
  }
  embers(g, T, 40, 5, 0, LW, FLOOR)
  Kit.flare(S, '#ffa040', 0.6, 1.12, 1.45)
}

Kit.addFilms('grobrax_p', {
  ult: {
    line: 'Все за меня, будет жарко!',
    side: 'l',
    v: { mouth: 'open' },
    d: 1.45,
    sfx: [
      [0.1, 'shield'],
      [0.45, 'rumble'],
      [0.95, 'whoosh'],
      [1.12, 'crit'],
    ],
    act: throwTheLance,
  },
})
