// Gabesku: the guard lines up under her banner and fires three volleys.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { bgLayer } from '../../../cine/kit/pictures.ts'

const { dying, ell, eOut, fireTail, flare, FLOOR } = Kit
const { lerp, lighter, line, LW, placed, poly } = Kit
const { rect, rgba, seg, shine, skyOf, sm, stageEdges, waning } = Kit

const SILHOUETTE = '#141a2e'
const VOLLEYS = [0.6, 0.7, 0.8]

const BURSTS = [
  [264, 68],
  [300, 102],
  [244, 116],
] as const

function soldier(S: Kit.CineStage, i: number, a: number): void {
  const { g, t } = S
  const at = VOLLEYS[i % 3]
  const fired = dying(t, at, at + 0.12)
  const x = 104 + 30 * i
  const feet = FLOOR + 14 + 4 * (i % 2)
  S.fig('trikeshal', x, feet, { tint: SILHOUETTE, a })
  placed(g, x + 4, feet - 58, lerp(-1.4, -0.85, sm(seg(t, 0.25, 0.55))) - 0.12 * fired, 1, () => {
    poly(g, rgba(SILHOUETTE, a), [-10, -2, 44, -1, 44, 1, 8, 2, -10, 5])
    if (fired > 0) {
      fireTail(g, 45, 0, Math.PI, 70, 4, '#ffe0a0')
      shine(g, 48, 0, 26, '#ffe0a0', 1)
    }
    const thinned = seg(t, at, 1.4)
    for (let puff = 0; puff < 3 && thinned > 0; puff++) {
      const r = 3 + 8 * thinned + puff
      ell(g, rgba('#e8ecf4', 0.35 * (1 - thinned)), 50 + (10 + 9 * puff) * eOut(thinned), -4 * puff * thinned, r, r)
    }
  })
}

/** The last light behind the mountains, and a wall of snow. */
function wall(g: Context): void {
  const [left, right] = stageEdges(g)
  skyOf(g, '#0e1634', '#c08078', [0.4, '#2c3a6c'], [0.62, '#6a5a88'])
  for (const [col, top, wide] of [
    ['#3c4474', 124, 74],
    ['#222a52', 148, 52],
  ] as const) {
    for (let x = left - 20, i = 0; x < right + 40; x += 0.8 * wide, i++) {
      const peak = top + 22 * Math.abs(Math.sin(2.3 * i + top))
      poly(g, col, [x - wide, 210, x, peak, x + wide, 210])
      poly(g, '#c8c0d8', [x, peak, x + 8, peak + 9, x + 1, peak + 7, x - 7, peak + 10])
    }
  }
  rect(g, '#4a5878', 0, 190, LW, 20)
  for (let x = left; x < right; x += 20) rect(g, '#4a5878', x, 183, 12, 7)
}

function orderTheVolleys(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  bgLayer(g, 'gabesku wall', wall)
  // The volleys were a salute: they burst over the mountains in the colour of her banner.
  for (const [i, [x, y]] of BURSTS.entries()) {
    const k = seg(t, 0.92 + 0.08 * i, 1.5 + 0.08 * i)
    if (k <= 0) continue
    shine(g, x, y, 30, i % 2 ? '#8ab8ff' : '#ffd060', 0.7 * waning(k, 0, 0.5))
    lighter(g, () => {
      for (let ray = 0; ray < 18; ray++) {
        const [way, angle] = [(20 + 22 * (ray % 2)) * eOut(k), 0.349 * ray + i]
        const [dx, dy] = [way * Math.cos(angle), way * Math.sin(angle)]
        const fallen = y + 16 * k * k
        line(g, rgba((ray + i) % 2 ? '#ffb838' : '#5a94ff', 1 - k ** 3), 2, x + dx, fallen + dy, x + 0.7 * dx, fallen + 0.7 * dy)
      }
    })
  }
  Kit.banner(g, 108, 40, T, 1, 12)
  for (let i = g._wide ? 8 : 7; i >= 0; i--) soldier(S, i, eOut(seg(t, 0, 0.5)))
  const pose = t < 0.56 ? 'raise' : t < 1 ? 'strike' : 'cheer'
  Kit.whole(S, P, 50, { pose, v: t > 0.45 ? { mouth: 'open' } : { mood: 'stern' } })
  Kit.snowfall(g, T, 30, 5, { wind: 40 })
  for (const at of VOLLEYS) flare(S, '#ffe0a0', 0.12, at, at + 0.1)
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
