// Lithux: the shadow behind him opens six eyes and takes his place.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { bgLayer } from '../../../cine/kit/pictures.ts'

const { dazzle, eOut, FLOOR, hexCorners, jolted, lerp, LW, placed, seg, shine, skyOf } = Kit

/** The nightmare is painted once, at its largest, and scaled while it grows. */
const FULL = 236

/** In hundredths of its size. */
const EYES = [
  [44.6, 19],
  [46.2, 24.4],
  [45.6, 30],
  [55.4, 19],
  [53.8, 24.4],
  [54.4, 30],
]

/** An old hall that nobody has cleaned out for fear of him. */
function hive(g: Context): void {
  const [left, right] = Kit.stageEdges(g)
  skyOf(g, '#0c0610', '#4c1c14', [0.6, '#240c14'])
  for (let row = 0; row < 8; row++)
    for (let x = left - 10 + (row % 2 ? 14 : 0), i = 0; x < right + 20; x += 28, i++) {
      const y = 34 + 22 * row
      const near = Math.hypot((x - 160) / 190, (y - 110) / 130)
      const lit = Kit.hx(i, row, 5)
      if (near < 0.42 + 0.3 * lit) continue
      Kit.poly(g, lit > 0.6 ? '#4c2018' : '#34141a', hexCorners(x, y, 14))
      Kit.poly(g, lit > 0.85 ? '#c85c20' : '#1c0a12', hexCorners(x + 1, y + 1.5, 10))
    }
  Kit.vgrad(g, 188, Kit.LH, [
    [0, '#5c2418'],
    [1, '#180810'],
  ])
}

function nightmare(S: Kit.CineStage, grown: number, turned: number): void {
  const { g } = S
  const size = lerp(150, FULL, grown) * (1 - 0.15 * Kit.sm(turned))
  // Once it has his place it sinks, so that its whole head shows below the black band.
  const feet = 226 + 36 * Kit.sm(turned)
  placed(g, 160, feet, 0, size / FULL, () => {
    if (turned < 1) S.foe('lithux_nightmare', 0, 0, FULL, { a: 0.18 + 0.3 * grown, tint: '#0a0410', ta: 0.75 })
    if (turned > 0) S.foe('lithux_nightmare', 0, 0, FULL, { a: turned })
  })
  for (const [x, y] of EYES)
    shine(g, 160 + ((x - 50) * size) / 100, feet + ((y - 100) * size) / 100, 6, '#ffe040', 0.4 + 0.6 * grown)
}

/** When it brings its whole weight down. */
const STAMPS = 1.15

function unveilTheNightmare(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  bgLayer(g, 'scar hive', hive)
  S.lamp({ at: [160, 60], colour: '#ffa060', reach: 130, shadow: '#14060e', depth: 0.6 })
  Kit.embers(g, T, 40, 1, 0, LW, FLOOR, '#ffb060')
  if (t < 0.56) {
    // One eye after the other, and none of them is his.
    shine(g, 160, 90, 130, '#ff6a20', 0.35)
    const grown = eOut(seg(t, 0.06, 0.5))
    nightmare(S, grown, 0)
    S.fig(P.look, ...Kit.closeUp(160, { k: 2.2, pose: 'stand', v: { closed: t > 0.3 } }))
    return
  }
  const turned = seg(t, 0.8, 0.98)
  const stamp = t - STAMPS
  // It rears up, comes down on them, and the floor remembers it.
  const reared = Kit.sm(seg(t, 1, STAMPS - 0.05)) * (1 - Kit.eIn(seg(t, STAMPS - 0.05, STAMPS)))
  const squashed = stamp > 0 ? 0.12 * Math.exp(-9 * stamp) * Math.cos(24 * stamp) : 0
  jolted(S, STAMPS, 10, () => {
    shine(g, 160, 100, 140, '#ff6a20', 0.5)
    Kit.around(S, P, 160, STAMPS, STAMPS + 0.16)
    placed(g, 160, 226 - 22 * reared, 0, 1, () => {
      g.scale(1 + squashed - 0.06 * reared, 1 - squashed + 0.1 * reared)
      placed(g, -160, -226, 0, 1, () => nightmare(S, 1, turned))
    })
    if (turned < 1) S.fig(P.look, 160, 262, { k: 2, a: 1 - turned })
    if (stamp < 0) return
    for (const side of [-1, 1]) {
      Kit.impact(g, 160 + 92 * side, 204, 74, seg(stamp, 0, 0.4), '#ffa040', 3 + side)
      Kit.billow(g, 160 + side * (80 + 130 * stamp), 206, 52, Kit.SMOKE, {
        k: seg(stamp, 0, 0.45),
        a: 0.8 * Kit.waning(stamp, 0.2, 0.45),
        seed: 5 + side,
        flat: 0.5,
      })
      for (let i = 0; i < 6; i++) {
        const k = seg(stamp, 0.01 * i, 0.4)
        const [x, up] = [160 + side * (50 + 120 * eOut(k) * Kit.hx(i, 1, 6)), 90 * Kit.hx(i, 2, 6) * Math.sin(Math.PI * k)]
        placed(g, x, 206 - up, 7 * k + i, 1, () => Kit.poly(g, i % 2 ? '#5c2c20' : '#a04c2c', [-6, -4, 4, -6, 7, 2, -2, 6]))
      }
    }
  })
  if (turned > 0 && turned < 1) dazzle(g, '#f0e0ff', 0.6 * Math.sin(Math.PI * turned))
}

export const scarUlt = {
  ult: {
    line: 'Жил-был ягнёнок. И вот он уснул…',
    side: 'r',
    d: 1.6,
    sfx: [
      [0.1, 'glint'],
      [0.4, 'rumble'],
      [0.85, 'break'],
      [1.15, 'crit'],
    ],
    act: unveilTheNightmare,
  },
} satisfies Partial<Kit.HeroFilms>
