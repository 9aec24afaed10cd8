// Vaglol's ultimate: seven kites form up, and her arrow overtakes them all.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Fours from '../scenes/kit.ts'

const { arc, eased, eIn, flare, hump, lerp, path, placed, poly, rect, seg, shine } = Kit

function bow(g: Context, { x, y }: Kit.Point, drawn: number): void {
  placed(g, x + 8, y, -0.1, 1, () => {
    arc(g, '#7a4420', 4, -44, 0, 52, 56, -0.95, 0.95)
    path(g, '#fff8e8', 1, [-14, -45, -14 - 22 * drawn, 0, -14, 45])
    if (drawn === 0) return
    rect(g, '#ffc838', -14 - 22 * drawn, -1, 56, 2)
    poly(g, '#fff0a0', [52 - 22 * drawn, 0, 41 - 22 * drawn, -4, 41 - 22 * drawn, 4])
  })
}

/** When the arrow lands. */
const HITS = 1.2

function throughTheRed(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const risen = eased(t, 0.1, 0.7)
  const shot = eIn(seg(t, 0.95, HITS))

  Fours.kiteSky(g, T, 6)
  Kit.hStreaks(g, T, 10, 3, 300, '#ffffff', 0.4, 40, 200)
  for (let i = 0; i < 7; i++) {
    const rank = Math.abs(i - 3)
    Fours.kite(g, 150 + 25 * i, lerp(250, 54 + 17 * rank, risen) - 14 * hump(shot), 1.2, i % 2 ? '#e04028' : '#ffc838', T, i)
  }
  const aim = Kit.chestOf(Kit.victims(S, P, 262, 206, HITS))
  const pose = t < 0.14 ? 'stand' : 'aim'
  const GRIP = Kit.whole(S, P, 84, { pose, v: { ...Kit.without(P, 'longbow'), ...(shot > 0 && { mouth: 'open' }) } })
  bow(g, GRIP, t < 0.95 ? seg(t, 0.2, 0.85) : 0)
  if (shot > 0) {
    // From kite to kite, and down into the foe.
    const flown = Array.from({ length: 13 }, (_, i) => {
      const k = (shot * i) / 12
      return [lerp(lerp(GRIP.x + 28, 236, k), lerp(236, aim.x, k), k), lerp(lerp(GRIP.y, -30, k), lerp(-30, aim.y, k), k)]
    })
    path(g, '#ffb820', 4, flown.flat())
    path(g, '#fffce8', 1.5, flown.flat())
    const [x, y] = flown.at(-1)!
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
      [HITS, 'crit'],
    ],
    act: throughTheRed,
  },
} satisfies Partial<Kit.HeroFilms>
