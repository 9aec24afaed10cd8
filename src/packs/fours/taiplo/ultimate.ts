// Taiplo's ultimate: one flick of the fan settles the deal, and the sky pays in coin.
import type { Context } from '../../../art/canvas.ts'
import { poseOf } from '../../../art/people/figure/pose.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { cloud } from '../../../cine/kit/elements.ts'
import { bgLayer } from '../../../cine/kit/pictures.ts'
import * as Fours from '../scenes/kit.ts'

const { ell, eOut, hx, lerp, poly, rect, seg, shine, stageEdges } = Kit

const FLICKS = 0.6
const PAYS = 0.8

const GREY = ['#4c3c64', '#74608c', '#a08cb0', '#ccb8cc'] as const
const GOLDEN = ['#b05c20', '#e89a30', '#ffd060', '#fff4c0'] as const

/** Tiled roofs under an evening sky, and a terrace above them. */
function terrace(g: Context): void {
  const [left, right] = stageEdges(g)
  Kit.skyOf(g, '#2c2458', '#ffc080', [0.45, '#8c4c80'], [0.7, '#e08070'])
  for (const [i, [x, y, w]] of [
    [20, 78, 90],
    [120, 60, 60],
    [-40, 110, 70],
    [330, 118, 90],
  ].entries())
    cloud(g, x!, y!, w!, ['#a8587c', '#d0787c', '#f0a080', '#ffd0a0'], i + 1)
  for (const [row, [wall, tile, edge]] of [
    ['#7c4860', '#a85468', '#d88070'],
    ['#5c2c48', '#84304c', '#b85458'],
  ].entries())
    for (let x = left - 30 + 20 * row, i = 0; x < right + 60; x += 62, i++) {
      const y = 150 + 16 * row - 18 * hx(i, row, 4)
      rect(g, wall!, x - 22, y, 44, 60)
      for (const pane of [-14, 2]) rect(g, hx(i, pane + 20, 5) > 0.4 ? '#ffd070' : wall!, x + pane, y + 8, 8, 9)
      poly(g, tile!, [x - 36, y + 3, x - 28, y - 3, x - 10, y - 14, x + 10, y - 14, x + 28, y - 3, x + 36, y + 3])
      for (let at = -24; at < 26; at += 6) rect(g, edge!, x + at, y - 5, 1, 6)
      rect(g, edge!, x - 11, y - 15, 22, 2)
    }
  Kit.vgrad(g, 188, Kit.LH, [
    [0, '#c88850'],
    [1, '#6c3828'],
  ])
  rect(g, '#f0b870', 0, 187, Kit.LW, 2)
  for (let x = left; x < right; x += 30)
    poly(g, '#a06038', [x, 190, x + 1, 190, 160 + 1.5 * (x - 160) + 2, 240, 160 + 1.5 * (x - 160), 240])
}

/** It turns as it falls: `thin` is the share of its width that is seen. */
function coin({ g }: Kit.CineStage, x: number, y: number, s: number, thin: number): void {
  const half = s * (1.6 + 4.6 * thin)
  ell(g, '#6c3c10', x, y, half + 1, 6 * s + 1)
  ell(g, '#f0b830', x, y, half, 6 * s)
  ell(g, '#ffec98', x - 0.12 * half, y - 0.6 * s, 0.66 * half, 4.2 * s)
  if (thin > 0.6) rect(g, '#b87818', x - 1.4 * s, y - 1.4 * s, 2.8 * s, 2.8 * s)
}

const FANS = poseOf([-6, 8, [-44, 50], [52, 132], [-16, -4], [16, 2]], 'fans herself')
const REAPS = poseOf([-8, -8, [-60, -120], [62, 118], [-14, -4], [14, 2]], 'holds the arms out')

/** Whoever stands under it holds out the arms, and a heap grows at the feet. */
const PLACES = [
  [170, 204, 0.54],
  [226, 222, 0.72],
  [288, 206, 0.56],
] as const

function dealOfTheCentury(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  bgLayer(g, 'taiplo terrace', terrace)
  S.lamp({ at: [240, 60], colour: '#ffdc90', reach: 150, shadow: '#2c1438', depth: 0.5 })
  const v = Kit.without(P, 'fan')
  const fan = ({ x, y }: Kit.Point, r: number, open: number, aim: number): void =>
    Fours.fan(g, x, y, r, aim - 1.15 * open, aim + 1.15 * open, '#f0dcb0', '#c83c30')
  if (t < 0.44) {
    // What she thinks of it stays behind the fan.
    cloud(g, 260, 82, 120, GREY, 3)
    const open = eOut(seg(t, 0.1, 0.24))
    Kit.wielding(S, P, Kit.closeUp(112, { pose: FANS, v: { ...v, mood: 'sly', closed: t > 0.32 } }), (hand) =>
      fan(hand!, 46, Math.max(0.06, open), -1.1),
    )
    return
  }
  const paid = t - PAYS
  const heap = seg(paid, 0.05, 0.66)
  const swung = t > FLICKS
  const gold = paid > 0
  cloud(g, 234, 92, 168, gold ? GOLDEN : GREY, 3)
  cloud(g, 176, 76, 84, gold ? GOLDEN : GREY, 5)
  if (gold) shine(g, 230, 80, 130, '#ffd860', 0.5)
  const her = [
    62,
    213,
    {
      k: 2,
      s: 0.86,
      pose: swung ? (paid > 0.3 ? FANS : 'lift') : 'reach',
      v: { ...v, mood: 'sly', mouth: swung && paid < 0.3 ? 'open' : undefined },
    },
  ] as const
  Kit.jolted(S, PAYS, 4, () => {
    Kit.friends(S, P, PLACES, (i) => ({
      pose: paid < 0.1 + 0.06 * i ? 'stand' : REAPS,
      flip: i > 0,
      v: paid < 0.1 + 0.06 * i ? undefined : { mood: 'smile', mouth: 'open' },
    }))
    Kit.shadow(g, 62, 212, 50)
    const hand = Kit.wielding(S, P, her, (at) => fan(at!, 36, 1, swung ? -0.9 : -0.4))
    if (swung && paid < 0.12) Kit.bolt(g, hand.x + 22, hand.y - 18, 196, 84, Math.floor(12 * t), P.col, 5)
    Kit.impact(g, 200, 82, 64, seg(paid, -0.04, 0.32), '#ffe080', 3)
    // They fall past everybody's face, and hop once on the floor.
    for (let i = 0; i < 45 && gold; i++) {
      const fallen = paid * 2.3 - 0.9 * hx(i, 5, 104)
      if (fallen < 0) continue
      const lane = PLACES[i % 3]!
      const side = (i % 2 ? 1 : -1) * lerp(22, 34, hx(i, 6, 104)) * lane[2] * 1.5
      const floor = lane[1] - 1
      const y =
        fallen < 1 ? lerp(88, floor, fallen ** 1.8) : floor - 16 * Math.abs(Math.sin(Math.PI * Math.min(1, 2.4 * (fallen - 1))))
      coin(
        S,
        lane[0] + side + (fallen > 1 ? 5 * Math.min(1, fallen - 1) * Math.sign(side) : 0),
        y,
        0.6 + 0.5 * lane[2],
        Math.abs(Math.cos(8 * fallen + i)),
      )
    }
    for (const [n, [x, y, s]] of PLACES.entries())
      for (let i = 0; i < Math.floor(13 * heap); i++) {
        const [row, at] = i < 6 ? [0, i - 2.5] : i < 10 ? [1, i - 7.5] : [2, i - 11]
        coin(S, x + 11 * s * at + n, y + 4 - 6 * row * s, s + 0.25, 1)
      }
  })
  // Her share finds the way by itself.
  if (paid > 0.3) {
    const k = seg(paid, 0.3, 0.52)
    const at = Kit.thrown({ x: 170, y: 170 }, { x: 40, y: 132 }, k, 60)
    coin(S, at.x, at.y, 1.7, Math.abs(Math.cos(9 * k)))
    if (k === 1) shine(g, at.x, at.y, 26 + 4 * Math.sin(12 * T), '#ffe080', 0.9)
  }
  Kit.flare(S, '#fff4c8', 0.4, PAYS, 0.92)
}

export const taiploUlt = {
  ult: {
    line: 'По рукам! Удача ваша, проценты мои.',
    side: 'r',
    v: { mood: 'sly' },
    team: 'buff',
    d: 1.5,
    sfx: [
      [0.2, 'whoosh'],
      [0.6, 'glint'],
      [0.8, 'buff'],
      [1, 'coin'],
    ],
    act: dealOfTheCentury,
  },
} satisfies Partial<Kit.HeroFilms>
