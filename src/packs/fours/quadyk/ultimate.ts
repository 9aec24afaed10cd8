// Quadyk's ultimate: her firebird opens its wings behind her, and comes down together with the sword.
import { poseOf } from '../../../art/people/figure/pose.ts'
import { ridge } from '../../../cine/cut-ins/art/combo-strokes.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { eIn, ell, eOut, hx, lerp, path, placed, poly, rect, seg, shine } = Kit

const blade = Kit.thing((g) => {
  const [steel, light, deep, gold] = ['#a8aebe', '#dfe4f0', '#6c7284', '#e8b848']
  rect(g, '#5c3822', -12, -2.4, 20, 4.8)
  for (const turn of [-10, -6, -2, 2]) rect(g, '#a0683c', turn, -2.4, 1.6, 4.8)
  ell(g, gold, -13, 0, 3.4, 3.8)
  poly(g, steel, [10, -8, 106, -8, 121, 0, 106, 8, 10, 8])
  poly(g, light, [10, -8, 106, -8, 121, 0, 104, -4, 10, -4])
  rect(g, deep, 14, -2.4, 88, 4.8)
  for (let i = 0; i < 7; i++) rect(g, '#ff8a2a', 18 + 12 * i, -1.2, 8, 2.4)
  for (const [x, y] of [
    [42, -8],
    [78, 6],
  ] as const)
    poly(g, deep, [x, y, x + 5, y, x + 2, y + 2.4])
  poly(g, gold, [5, -14, 10, -15, 13, -9, 12, 9, 10, 15, 5, 14])
  ell(g, '#d83a3a', 9, 0, 2.4, 2.4)
})

/** Three rows of feathers, the longest behind: how many, how long, and their colours. */
const ROWS = [
  [9, 92, '#a82810', '#e0501c'],
  [8, 66, '#e0601c', '#ff9a30'],
  [6, 42, '#ffb838', '#fff0a8'],
] as const

/** Seen from above, its head upward: the wings open as `open` runs from 0 to 1. */
const firebird = Kit.prop((g, { open }: { open: number }) => {
  for (const [i, turn] of [-0.34, 0.34, 0].entries())
    placed(g, 0, 24, turn, 1, () => {
      poly(g, i === 2 ? '#ff9a30' : '#d84818', [-4, 0, 4, 0, 7, 50, 0, 74, -7, 50])
      path(g, '#ffe080', 1.4, [0, 4, 0, 62])
      ell(g, '#ffe080', 0, 56, 4.4, 6)
      ell(g, '#c82c18', 0, 57, 2, 3)
    })
  for (const side of [-1, 1])
    for (const [n, long, shade, lit] of ROWS)
      for (let i = n - 1; i >= 0; i--) {
        // From the tail's side up to the leading edge.
        const share = i / (n - 1)
        const angle = side * lerp(2.7, lerp(2.2, 0.5, open), share)
        placed(g, 9 * side, -4 - 6 * share, angle, 1, () => {
          const reach = long * (0.62 + 0.42 * share)
          poly(g, shade, [-6, 0, -7, -0.6 * reach, 0, -reach, 7, -0.6 * reach, 5, 0])
          poly(g, lit, [-4, 0, -5, -0.58 * reach, 0, -0.94 * reach, 0, 0])
        })
      }
  ell(g, '#e8641c', 0, 4, 13, 26)
  ell(g, '#ffb838', -2, 0, 9, 20)
  for (let i = 0; i < 5; i++) path(g, '#d84818', 1.2, [-6, -10 + 7 * i, 0, -6 + 7 * i, 6, -10 + 7 * i])
  path(g, '#ff9a30', 10, [0, -14, 3, -30, 1, -40])
  for (const crest of [-0.7, -0.3, 0.1]) placed(g, 0, -44, crest, 1, () => poly(g, '#ffe080', [-2, 0, 0, -20, 2, 0]))
  ell(g, '#ffb838', 1, -43, 8, 7)
  poly(g, '#7c2c18', [7, -47, 19, -43, 7, -40])
  rect(g, '#3c1010', 3, -46, 3, 3)
})

const SHOULDERS = poseOf([-8, 4, [-40, 46], [-120, -196], [-22, -8], [26, 2]], 'shoulders the sword')
const DIVES = 0.78
const LANDS = 1.05

function goodDeed(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const v = { ...Kit.unarmed(P), mouth: 'open' } as const
  Kit.skyOf(g, '#2c0a1c', '#ffb050', [0.55, '#a83420'])
  ridge(g, '#8c3020', 196, 40, 3)
  ridge(g, '#4c1414', 212, 22, 8)
  S.lamp({ at: [160, 60], colour: '#ffc070', reach: 150, shadow: '#380c18', depth: 0.55 })
  if (t < 0.46) {
    // They are her wings for a moment.
    const risen = eOut(seg(t, 0.04, 0.4))
    shine(g, 150, 110, 150, '#ff8a20', 0.6 * risen)
    firebird(S, 150, lerp(210, 116, risen), { s: 1.5, open: seg(t, 0.12, 0.42) })
    const shot = Kit.closeUp(150, { pose: SHOULDERS, v })
    const hand = Kit.handOf(S, P.look, ...shot)
    blade(S, hand.x, hand.y, 1, -2.5)
    S.fig(P.look, ...shot)
    Kit.embers(g, T, 40, 9, ...Kit.stageEdges(g), Kit.FLOOR)
    return
  }
  const landed = t - LANDS
  Kit.jolted(S, LANDS, 7, () => {
    const aim = Kit.victims(S, P, 258, 206, LANDS)
    // It climbs, turns over, and dives where she strikes.
    const k = eIn(seg(t, DIVES, LANDS))
    const [x, y] = [lerp(lerp(150, 176, seg(t, 0.46, DIVES)), aim.x - 10, k), lerp(lerp(100, 74, seg(t, 0.46, DIVES)), 168, k)]
    const beat = Math.abs(Math.sin(11 * t))
    if (landed < 0) {
      shine(g, x, y, 90, '#ff8a20', 0.6)
      firebird(S, x, y, { s: 0.92, open: k > 0.1 ? 0 : 0.3 + 0.7 * beat, rot: lerp(0.5, 2.5, eOut(seg(t, 0.6, 0.84))) })
    }
    const down = t > LANDS - 0.1
    const leap = seg(t, 0.5, LANDS - 0.08)
    const [herX, herY] = [lerp(58, 108, leap), 213 - 34 * Math.sin(Math.PI * leap)]
    const her = [herX, herY, { k: 2, s: 0.84, pose: down ? 'strike' : 'raise', v }] as const
    const hand = Kit.handOf(S, P.look, ...her)
    Kit.shadow(g, herX, 212, 56)
    if (!down) blade(S, hand.x, hand.y, 0.86, -2.7)
    S.fig(P.look, ...her)
    if (!down) return
    const swept = eOut(seg(t, LANDS - 0.1, LANDS + 0.02))
    const left = Kit.waning(t, LANDS, 1.3)
    Kit.swoosh(g, Kit.rgba('#ff9a30', left), 30 * left, hand.x, hand.y, 104, 104, -2.2, lerp(-2.1, 0.3, swept))
    Kit.swoosh(g, Kit.rgba('#fff4d0', left), 13 * left, hand.x, hand.y, 104, 104, -2, lerp(-1.9, 0.3, swept))
    blade(S, hand.x, hand.y, 0.86, lerp(-2.4, 0.25, swept))
    Kit.grip(S, P.look, ...her)
    if (landed < 0) return
    Kit.impact(g, aim.x - 14, 170, 66, seg(landed, 0, 0.4), '#ffa030', 3)
    Kit.flames(g, aim.x, Kit.FLOOR + 2, 150, 66 * eOut(landed / 0.12) * Kit.waning(landed, 0.3, 0.9), T)
    // Feathers are what is left of it.
    for (let i = 0; i < 16; i++) {
      const out = eOut(seg(landed, 0, 0.5)) * (30 + 90 * hx(i, 1, 4))
      const angle = -Math.PI * hx(i, 2, 4)
      placed(g, aim.x + out * Math.cos(angle), 160 + out * Math.sin(angle) + 70 * landed, 5 * landed + i, 1, () => {
        poly(g, i % 2 ? '#ff9a30' : '#e0501c', [-8, 0, 0, -3, 8, 0, 0, 3])
        path(g, '#ffe8a0', 1, [-8, 0, 7, 0])
      })
    }
  })
  Kit.flare(S, '#fff0c8', 0.5, LANDS, 1.14)
}

export const quadykUlt = {
  ult: {
    line: 'Стойте смирно, я вас спасаю!',
    side: 'l',
    v: { mouth: 'open' },
    d: 1.55,
    sfx: [
      [0.1, 'glint'],
      [0.35, 'ult'],
      [0.92, 'swing'],
      [1.05, 'crit'],
    ],
    act: goodDeed,
  },
} satisfies Partial<Kit.HeroFilms>
