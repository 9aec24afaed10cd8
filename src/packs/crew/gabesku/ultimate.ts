// Gabesku: the guard lines up under her banner and fires three volleys.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { dying, ell, eOut, fireTail, flare, FLOOR } = Kit
const { hero, lerp, LW, placed, poly } = Kit
const { rect, rgba, seg, shine, skyOf, sm, stageEdges } = Kit
const SILHOUETTE = '#141a2e'
const VOLLEYS = [0.6, 0.7, 0.8]

function soldier(S: Kit.CineStage, i: number, a: number): void {
  const { g, t } = S
  const at = VOLLEYS[i % 3]
  const fired = dying(t, at, at + 0.12)
  const x = 14 + 30 * i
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

function orderTheVolleys(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  skyOf(g, '#24324e', '#8a9ab8')
  shine(g, 230, 170, 150, '#ffe0a0', 0.2 + 0.3 * seg(t, 0.95, 1.2))
  rect(g, '#4a5878', 0, 190, LW, 20)
  const [left, right] = stageEdges(g)
  for (let x = left; x < right; x += 20) rect(g, '#4a5878', x, 183, 12, 7)
  Kit.banner(g, 52, 40, T, 1, 12)
  for (let i = 0; i < 7; i++) soldier(S, i, eOut(seg(t, 0, 0.5)))
  hero(S, P, 250, 262, { flip: true })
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
