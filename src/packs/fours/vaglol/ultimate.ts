// Vaglol's ultimate: seven kites form up, and her arrow overtakes them all.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { bgLayer } from '../../../cine/kit/pictures.ts'
import { inRow, strewn } from '../../../cine/kit/span.ts'
import * as Fours from '../scenes/kit.ts'

const { arc, eased, eIn, flare, hump, lerp, path, poly, rect, seg, shine } = Kit

const bow = Kit.prop((g, { drawn }: { drawn: number }) => {
  const [wood, light, gold] = ['#8a4c24', '#c88a4c', '#ffc838']
  arc(g, wood, 5, -44, 0, 52, 56, -0.95, 0.95)
  arc(g, light, 1.6, -44, 0, 52, 56, -0.86, 0.86)
  for (const side of [-1, 1]) {
    poly(g, gold, [-15, 43 * side, -8, 40 * side, -13, 50 * side, -18, 48 * side])
    poly(g, '#e04028', [2, 22 * side, 7, 20 * side, 5, 27 * side, 0, 28 * side])
  }
  rect(g, '#4a2818', 4, -7, 7, 14)
  path(g, '#fff8e8', 1, [-14, -45, -14 - 22 * drawn, 0, -14, 45])
  if (drawn === 0) return
  rect(g, gold, -14 - 22 * drawn, -1, 56, 2.4)
  poly(g, '#fff0a0', [54 - 22 * drawn, 0, 41 - 22 * drawn, -5, 41 - 22 * drawn, 5])
  for (const side of [-1, 1]) poly(g, '#e04028', [-14 - 22 * drawn, side, -8 - 22 * drawn, 5 * side, -2 - 22 * drawn, side])
})

/** The hill over the village, from which kites are flown. */
function hill(g: Context): void {
  Kit.vgrad(g, 150, 190, [
    [0, 'rgba(150, 190, 190, 0)'],
    [1, '#a8c8a0'],
  ])
  inRow(g, 10, 34, (x, i) => {
    const high = 12 + 12 * Kit.hx(i + 40, 1, 67)
    rect(g, '#e8d4b0', x, 186 - high, 18, high + 8)
    poly(g, i % 2 ? '#b85a40' : '#8a6a70', [x - 4, 187 - high, x + 9, 176 - high, x + 22, 187 - high])
    rect(g, '#6a7a90', x + 4, 191 - high, 3, 4)
    rect(g, '#6a7a90', x + 11, 191 - high, 3, 4)
  })
  inRow(g, 0, 40, (x, i) => Kit.ell(g, i % 2 ? '#6a9a58' : '#7aaa60', x, 198, 34, 9 + 5 * Kit.hx(i + 40, 2, 67)))
  Kit.vgrad(g, 194, Kit.LH, [
    [0, '#8cc060'],
    [1, '#4a7a3c'],
  ])
  strewn(g, 70, 68, (x, near, i) => {
    const y = 196 + 16 * near
    path(g, i % 3 ? '#5a8a40' : '#a8d870', 1, [x, y, x + 1.5, y - 3 - 3 * near])
    if (i % 7 === 0) Kit.ell(g, i % 2 ? '#ffffff' : '#ffd850', x + 1.5, y - 4 - 3 * near, 1.4, 1.4)
  })
}

/** When the arrow lands. */
const HITS = 1.2

function throughTheRed(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const risen = eased(t, 0.1, 0.7)
  const shot = eIn(seg(t, 0.95, HITS))

  Fours.kiteSky(g, T, 6)
  Kit.hStreaks(g, T, 10, 3, 300, '#ffffff', 0.4, 40, 170)
  bgLayer(g, 'kite hill', hill)
  for (let i = 0; i < 7; i++) {
    const rank = Math.abs(i - 3)
    Fours.kite(g, 150 + 25 * i, lerp(250, 54 + 17 * rank, risen) - 14 * hump(shot), 1.2, i % 2 ? '#e04028' : '#ffc838', T, i)
  }
  const aim = Kit.chestOf(Kit.victims(S, P, 262, 206, HITS))
  const pose = t < 0.14 ? 'stand' : 'aim'
  const GRIP = Kit.whole(S, P, 84, { pose, v: { ...Kit.without(P, 'longbow'), ...(shot > 0 && { mouth: 'open' }) } })
  bow(S, GRIP.x + 8, GRIP.y, { rot: -0.1, drawn: t < 0.95 ? seg(t, 0.2, 0.85) : 0 })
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
