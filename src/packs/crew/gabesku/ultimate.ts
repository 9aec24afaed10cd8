// Gabesku: she plants her standard, the guard on the wall fires a salute, and it bursts over her friends.
import type { Context } from '../../../art/canvas.ts'
import { poseOf } from '../../../art/people/figure/pose.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { bgLayer } from '../../../cine/kit/pictures.ts'

const { ell, FLOOR, poly, rect, seg, shine, skyOf, stageEdges } = Kit

/** When the rear, the middle and the front rank fire, and when the shots burst. */
const VOLLEYS = [0.6, 0.7, 0.8]
const BURSTS = 0.95

/** She holds it where the point is. */
const standard = Kit.prop(
  (g, _, t) => {
    rect(g, '#6a4a28', -1.6, -66, 3.2, 170)
    rect(g, '#b08850', -1.6, -66, 1, 170)
    ell(g, '#f0c050', 0, -68, 3.6, 3.6)
    const [n, w] = [11, 8]
    const fall = (i: number): number => -62 + 0.9 * i * Math.sin(0.85 * i - 2 * Math.PI * t)
    for (let i = 0; i < n; i++) {
      const strip = (col: string, from: number, to: number): void =>
        poly(g, col, [2 + w * i, fall(i) + from, 2.4 + w * (i + 1), fall(i + 1) + from, 2.4 + w * (i + 1), fall(i + 1) + to, 2 + w * i, fall(i) + to]) // biome-ignore format: one outline
      // A fold that turns away lies in the shade.
      const shaded = fall(i + 1) > fall(i)
      strip(shaded ? '#cdd6ea' : '#f8faff', 0, 56)
      strip(shaded ? '#2858b0' : '#3a72d8', 20, 36)
      strip(shaded ? '#b08830' : '#f0c050', 52, 56)
    }
    const y = fall(5) + 28
    poly(g, '#f0c050', [46, y - 17, 59, y, 46, y + 17, 33, y])
    poly(g, '#3a72d8', [46, y - 10, 54, y, 46, y + 10, 38, y])
    poly(g, '#f8faff', [46, y - 5, 50, y, 46, y + 5, 42, y])
  },
  { loop: 1 },
)

/** Her fist is before her, with the staff upright in it. */
const PLANTS = poseOf([-4, 0, [-44, 50], [46, 96], [-16, -4], [14, 2]], 'plants a staff')

const rifle = Kit.thing((g) => {
  poly(g, '#8a5a34', [-20, -2, -4, -3, 10, -2, 10, 2, -6, 2, -20, 7])
  rect(g, '#8a94ac', 2, -3.4, 34, 2.6)
  rect(g, '#c8d4ec', 34, -4, 3, 4)
})

/** The last light behind the mountains. */
function dusk(g: Context): void {
  const [left, right] = stageEdges(g)
  skyOf(g, '#0e1634', '#d89080', [0.35, '#2c3a6c'], [0.6, '#7a5c8c'])
  for (const [col, lit, top, wide] of [
    ['#4c4c80', '#b8a8cc', 112, 84],
    ['#2a3058', '#7c80b0', 140, 58],
  ] as const) {
    for (let x = left - 20, i = 0; x < right + 60; x += 0.8 * wide, i++) {
      const peak = top + 26 * Math.abs(Math.sin(2.3 * i + top))
      poly(g, col, [x - wide, 214, x, peak, x + wide, 214])
      // Snow lies on the side of the sun.
      poly(g, lit, [x, peak, x + 0.3 * wide, peak + 0.3 * (214 - peak), x + 0.12 * wide, peak + 0.24 * (214 - peak), x + 0.04 * wide, peak + 0.4 * (214 - peak), x - 4, peak + 12]) // biome-ignore format: one outline
    }
  }
}

/** A battlement of stones. */
function wall(g: Context): void {
  const [left, right] = stageEdges(g)
  for (let x = left; x < right; x += 26) rect(g, '#54648c', x, 172, 16, 12)
  rect(g, '#54648c', 0, 182, Kit.LW, 40)
  rect(g, '#8a9cc4', 0, 182, Kit.LW, 2)
  for (let row = 0; row < 4; row++) {
    rect(g, '#3a466c', 0, 192 + 9 * row, Kit.LW, 1)
    for (let x = left + 9 * (row % 2); x < right; x += 20) rect(g, '#3a466c', x, 184 + 9 * row, 1, 9)
  }
}

/** Three ranks, the rear one on the wall, and the nearer the taller. */
const RANKS = [
  { x: 126, step: 46, y: 184, s: 0.4 },
  { x: 112, step: 62, y: 212, s: 0.56 },
  { x: 150, step: 84, y: 250, s: 0.78 },
] as const
const GUARDS = ['trikeshal', 'bigar', 'trikeshal', 'vegyx'] as const

function theGuard(S: Kit.CineStage, rank: number): void {
  const { g, t } = S
  const { x, step, y, s } = RANKS[rank]!
  const fired = Kit.dying(t, VOLLEYS[rank]!, VOLLEYS[rank]! + 0.14)
  const last = stageEdges(g)[1] + 20
  for (let i = 0; x + step * i < last; i++) {
    const at = x + step * i
    const o = { k: 2, s, pose: 'aim', tint: '#1c2444', ta: 0.72 - 0.5 * fired } as const
    S.fig(GUARDS[(i + rank) % 4]!, at, y, o)
    const hand = Kit.handOf(S, GUARDS[(i + rank) % 4]!, at, y, o)
    rifle(S, hand.x, hand.y - 2 * s, 1.5 * s, -0.5 - 0.1 * fired)
    const muzzle = { x: hand.x + 48 * s, y: hand.y - 30 * s }
    if (fired > 0) {
      Kit.impact(g, muzzle.x + 4, muzzle.y - 2, 26 * s, 0.3 * (1 - fired) + 0.12, '#ffd070', i)
      shine(g, muzzle.x, muzzle.y, 50 * s, '#ffe0a0', fired)
    }
    Kit.billow(g, muzzle.x + 10 * s, muzzle.y - 8 * s, 20 * s, ['#5c6488', '#8c94b4', '#c4cce0'], {
      k: seg(t, VOLLEYS[rank]! + 0.03, BURSTS + 0.1),
      a: t > VOLLEYS[rank]! + 0.03 ? 0.7 * Kit.waning(t, 0.8, 1) : 0,
      seed: i + 1,
    })
  }
}

const SKY = [
  [216, 78, 46, '#ffc040'],
  [284, 104, 36, '#5a94ff'],
  [148, 68, 34, '#ffffff'],
  [250, 58, 30, '#ff7a70'],
] as const

function orderTheVolleys(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  bgLayer(g, 'gabesku dusk', dusk)
  const holds = (x: number, o: Kit.FigureOptions, s: number): void => {
    const shot = Kit.closeUp(x, o)
    S.fig(P.look, ...shot)
    const hand = Kit.handOf(S, P.look, ...shot)
    standard(S, hand.x, hand.y, { s })
    Kit.grip(S, P.look, ...shot)
  }
  if (t < 0.4) {
    // She brings it up into the wind.
    wall(g)
    shine(g, 120, 100, 150, '#ff9a80', 0.35)
    holds(92, { pose: PLANTS, v: { mood: 'stern' } }, 1.15)
  } else if (t < BURSTS) {
    Kit.jolted(S, VOLLEYS[0]!, 3, () => {
      wall(g)
      for (const rank of [0, 1]) theGuard(S, rank)
      holds(44, { k: 1.9, pose: PLANTS, v: { mouth: 'open', mood: 'stern' } }, 0.9)
      theGuard(S, 2)
    })
  } else {
    // It was a salute: it bursts over those who need it.
    for (const [i, [x, y, r, col]] of SKY.entries()) Kit.rocket(g, x, y, r, seg(t, BURSTS + 0.05 * i, 1.56 + 0.05 * i), col, i)
    wall(g)
    ell(g, '#1a2040', 160, 246, 240, 36)
    Kit.friends(
      S,
      P,
      [
        [146, 216, 0.58],
        [204, 222, 0.66],
        [276, 230, 0.78],
      ],
      (i) => ({
        behind: i !== 1,
        flip: i === 2,
        pose: t < BURSTS + 0.1 + 0.08 * i ? 'stand' : i === 1 ? 'cheer' : 'lift',
        v: { mood: 'smile', mouth: 'open' },
      }),
    )
    holds(44, { k: 2, pose: PLANTS, v: { mood: 'smile', mouth: 'open' } }, 0.8)
  }
  Kit.snowfall(g, T, 30, 5, { wind: 40 })
  rect(g, '#0a1024', 0, FLOOR, Kit.LW, 30)
}

export const gabeskuUlt = {
  ult: {
    line: 'Многоуважаемые, огонь!',
    side: 'r',
    d: 1.4,
    team: 'buff',
    sfx: [
      [0.1, 'confirm'],
      [0.6, 'hit'],
      [0.7, 'hit'],
      [0.8, 'hit'],
      [0.95, 'star4'],
    ],
    act: orderTheVolleys,
  },
} satisfies Partial<Kit.HeroFilms>
