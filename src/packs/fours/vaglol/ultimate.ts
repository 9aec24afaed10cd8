// Vaglol's ultimate: seven kites form up, and her arrow overtakes them all.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Fours from '../scenes/kit.ts'

const { arc, eased, eIn, flare, hero, hump, lerp, path, placed, poly, rect, seg, shine } = Kit
const GRIP = { x: 121, y: 162 }

function bow(g: Context, drawn: number): void {
  placed(g, GRIP.x, GRIP.y, -0.22, 1, () => {
    arc(g, '#7a4420', 4, -44, 0, 52, 56, -0.95, 0.95)
    path(g, '#fff8e8', 1, [-14, -45, -14 - 22 * drawn, 0, -14, 45])
    if (drawn === 0) return
    rect(g, '#ffc838', -14 - 22 * drawn, -1, 56, 2)
    poly(g, '#fff0a0', [52 - 22 * drawn, 0, 41 - 22 * drawn, -4, 41 - 22 * drawn, 4])
  })
}

function throughTheRed(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const risen = eased(t, 0.1, 0.7)
  const shot = eIn(seg(t, 0.95, 1.4))

  Fours.kiteSky(g, T, 6)
  Kit.hStreaks(g, T, 10, 3, 300, '#ffffff', 0.4, 40, 200)
  for (let i = 0; i < 7; i++) {
    const rank = Math.abs(i - 3)
    Fours.kite(g, 150 + 25 * i, lerp(250, 54 + 17 * rank, risen) - 14 * hump(shot), 1.2, i % 2 ? '#e04028' : '#ffc838', T, i)
  }
  hero(S, P, 84, Fours.FEET, { v: { ...Kit.without(P, 'longbow'), ...(shot > 0 && { mouth: 'open' }) } })
  bow(g, t < 0.95 ? seg(t, 0.2, 0.85) : 0)
  if (shot > 0) {
    const [x, y] = [lerp(GRIP.x + 28, Kit.stageEdges(g)[1] + 30, shot), GRIP.y - 6 - 60 * shot]
    path(g, '#ffb820', 4, [GRIP.x, GRIP.y, x, y])
    path(g, '#fffce8', 1.5, [GRIP.x, GRIP.y, x, y])
    shine(g, x, y, 28, '#fff0a0', 1)
  }
  flare(S, '#fff8e0', 0.5, 0.95, 1.04)
}

export const vaglolUlt = {
  ult: {
    line: 'Красный? Не вижу, слишком быстро!',
    side: 'l',
    v: { mouth: 'open' },
    d: 1.45,
    sfx: [
      [0.1, 'whoosh'],
      [0.6, 'glint'],
      [0.95, 'swing'],
      [1.25, 'crit'],
    ],
    act: throughTheRed,
  },
} satisfies Partial<Kit.HeroFilms>
