// Zibek: flowers out of nowhere, then a wave as high as a house, and with a snap it is ice.
import { poseOf } from '../../../art/people/figure/pose.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, ell, eOut, FLOOR, hx, lerp, path, placed, poly, seg, shine } = Kit

const FREEZES = 1.04
const WATER = ['#123c84', '#2468c0', '#4a9ae8', '#9ad4fa'] as const
const ICE = ['#3c78b0', '#78b8e0', '#b4e0f6', '#f0fcff'] as const

const bloom = Kit.prop((g, { col }: { col: string }) => {
  for (const side of [-1, 1]) ell(g, '#3c9c6c', 8 * side, 7, 6, 2.6, 0.5 * side)
  for (let i = 0; i < 5; i++) placed(g, 0, 0, 1.257 * i, 1, () => poly(g, col, [-2, 0, -6, -9, -2, -14, 2, -14, 6, -9, 2, 0]))
  for (let i = 0; i < 5; i++) placed(g, 0, 0, 1.257 * i, 1, () => path(g, '#ffffff', 1, [0, -3, 0, -9]))
  ell(g, '#f0b838', 0, 0, 3.6, 3.6)
})

const CREST = [
  [58, 0.54],
  [60, 0.7],
  [40, 0.9],
  [6, 1],
  [-40, 0.96],
  [-86, 0.72],
] as const

/** A breaker that curls over to the right; each tone is a smaller one within. */
function wave(S: Kit.CineStage, x: number, h: number, frozen: boolean): void {
  const { g, T } = S
  const left = Kit.stageEdges(g)[0] - 10
  const tones = frozen ? ICE : WATER
  const beat = frozen ? 0 : 2 * Math.sin(12 * T)
  for (const [i, ink] of tones.entries()) {
    const [k, down] = [1 - 0.17 * i, 5 * i]
    const at = (dx: number, up: number): [number, number] => [x + dx * k - 4 * i, FLOOR + 2 - h * up * k + (up ? down : 0)]
    poly(g, ink, [
      left, FLOOR + 2, left, FLOOR - 0.34 * h * k, x - 150, FLOOR - 0.42 * h * k + beat,
      ...at(-86, 0.72), ...at(-40, 0.96), ...at(6, 1 + 0.01 * beat), ...at(40, 0.9), ...at(60, 0.7), ...at(58, 0.54),
      ...at(46, 0.66), ...at(26, 0.74), ...at(4, 0.68), ...at(-6, 0.46), ...at(2, 0.24), ...at(34, 0),
    ]) // biome-ignore format: one outline
  }
  for (let i = 0; i < 7; i++) {
    // What runs up its back, or stands there for good.
    const run = frozen ? hx(i, 1, 3) : (1.6 * T + hx(i, 1, 3)) % 1
    const from = lerp(x - 140, x - 20, run)
    path(g, frozen ? '#ffffff' : '#9ad4fa', 2, [
      from,
      FLOOR - h * lerp(0.2, 0.7, run),
      from + 16,
      FLOOR - h * lerp(0.26, 0.8, run),
      from + 30,
      FLOOR - h * lerp(0.3, 0.84, run),
    ])
  }
  if (frozen)
    for (let i = 0; i < 9; i++) {
      // Its spray has become icicles.
      const [dx, up] = [56 - 13 * i, [0.54, 0.64, 0.72, 0.72, 0.66, 0.98, 0.98, 0.94, 0.8][i]!]
      Kit.crystal(g, x + dx, FLOOR - h * up, i < 5 ? 16 + 12 * hx(i, 1, 4) : 20, i < 5 ? Math.PI / 2 : -Math.PI / 2 + 0.4, 1)
    }
  else
    for (const [i, ink] of ['#5ca4e0', '#b0dcf8', '#ffffff'].entries()) {
      g.fillStyle = ink
      g.beginPath()
      for (let n = 0; n < 34; n++) {
        // Along its crest, from the lip back to its shoulder.
        const k = (5 * n) / 33.01
        const [[fromX, fromUp], [toX, toUp]] = [CREST[Math.floor(k)]!, CREST[Math.floor(k) + 1]!]
        const [dx, up] = [lerp(fromX, toX, k % 1), lerp(fromUp, toUp, k % 1)]
        const r = (7 + 7 * hx(n, 1, 5)) * (1 - 0.26 * i) * (1 - 0.09 * k)
        const [cx, cy] = [x + dx + 3 * Math.sin(14 * T + n) - i, FLOOR - h * up + 4 * hx(n, 2, 5) - 2 * i]
        g.moveTo(cx + r, cy)
        g.arc(cx, cy, r, 0, 2 * Math.PI)
      }
      g.fill()
    }
}

const TADA = poseOf([-4, -4, [-60, -118], [58, 116], [-14, -4], [14, 2]], 'ta-da')
const SWEEPS = poseOf([16, -4, [-70, -40], [96, 120], [-30, -24], [34, 0]], 'sends the wave')
const SNAPS = poseOf([-6, -6, [-46, 52], [120, 164], [-14, -4], [16, 2]], 'snaps the fingers')

function pourAndFreeze(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  backdrop(S, P, 0.4, '#06203a')
  if (t < 0.4) {
    const shot = Kit.closeUp(160, { k: 2.3, pose: t < 0.1 ? 'stand' : TADA, v: { mouth: 'open', mood: 'smile' } })
    const hands = [Kit.handOf(S, P.look, ...shot), Kit.handOf(S, P.look, ...shot, -1)]
    for (let i = 0; i < 12; i++) {
      const k = eOut(seg(t, 0.1 + 0.01 * i, 0.34 + 0.01 * i))
      const from = hands[i % 2]!
      const angle = (i % 2 ? Math.PI : 0) + (i % 2 ? 1 : -1) * (0.25 * i - 0.7)
      if (k > 0)
        bloom(S, from.x + 62 * k * Math.cos(angle), from.y + 52 * k * Math.sin(angle), {
          s: 0.4 + 0.7 * k,
          grows: true,
          rot: 3 * k + i,
          col: ['#ff8ac0', '#8ad0ff', '#ffffff'][i % 3]!,
        })
    }
    S.fig(P.look, ...shot)
    for (const { x, y } of hands) shine(g, x, y, 44, '#c8f0ff', 0.8 * Kit.dying(t, 0.1, 0.4))
    return
  }
  const frozen = t >= FREEZES
  const k = seg(t, 0.4, FREEZES)
  const [x, h] = [lerp(-90, 206, k), lerp(90, 158, seg(t, 0.44, 0.8))]
  Kit.jolted(S, FREEZES, 4, () => {
    // It towers over them, and then it is all round them.
    wave(S, x, h, frozen)
    Kit.victims(S, P, 258, 206, FREEZES)
    if (!frozen && k > 0.5)
      for (let i = 0; i < 12; i++) {
        const up = Math.abs(Math.sin(9 * T + 1.7 * i))
        ell(g, '#d8f0ff', 190 + 12 * i, FLOOR - 2 - 22 * up, 5 - 2 * up, 3)
      }
    const pose = frozen ? (t > FREEZES + 0.3 ? 'proud' : SNAPS) : SWEEPS
    Kit.shadow(g, 58, 212, 48)
    S.fig(P.look, 58, 213, { k: 2, s: 0.82, pose, v: { mouth: 'open', mood: 'smile', closed: t > FREEZES + 0.3 } })
    if (frozen) {
      const hand = Kit.handOf(S, P.look, 58, 213, { k: 2, s: 0.82, pose: SNAPS })
      Kit.impact(g, hand.x, hand.y, 34, seg(t, FREEZES, FREEZES + 0.26), '#c8f0ff', 2)
      for (let i = 0; i < 5; i++)
        bloom(S, 170 + 30 * i, 203 + 4 * (i % 2), {
          s: 0.7 * eOut(seg(t, 1.14 + 0.04 * i, 1.3 + 0.04 * i)),
          grows: true,
          col: i % 2 ? '#8ad0ff' : '#ff8ac0',
        })
    }
  })
  Kit.flare(S, '#ffffff', 0.6, FREEZES, FREEZES + 0.1)
}

export const zibekUlt = {
  ult: {
    line: 'Смотрите, чудо! Это засчитывается!',
    side: 'l',
    v: { mouth: 'open' },
    d: 1.5,
    sfx: [
      [0.1, 'buff'],
      [0.42, 'splash'],
      [0.75, 'splash'],
      [1.1, 'glint'],
    ],
    act: pourAndFreeze,
  },
} satisfies Partial<Kit.HeroFilms>
