// Gabesku: the guard lines up under her banner and fires three volleys.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { dying, eOut, FLOOR, handOf, placed, poly, rgba, seg } = Kit
const SILHOUETTE = '#141a2e'
const VOLLEYS = [0.6, 0.7, 0.8]

/** Feet together, the rifle held out at the side. */
const PRESENTS = Kit.poseOf([0, 0, [0, 0], [20, 40], [0, 0], [0, 0]], 'presents a rifle')

function soldier(S: Kit.CineStage, i: number, a: number): void {
  const { g, t } = S
  const at = VOLLEYS[i % 3]
  const [x, feet] = [14 + 32 * i, FLOOR - 2 + 4 * (i % 2)]
  S.fig('trikeshal', x, feet, { tint: SILHOUETTE, a, pose: PRESENTS })
  const hand = handOf(S, 'trikeshal', x, feet, { pose: PRESENTS })
  placed(g, hand.x, hand.y, -1.3, 1, () => {
    poly(g, rgba(SILHOUETTE, a), [-10, -2, 50, -1, 50, 1, 6, 2, -10, 5])
    Kit.addGlow(g, 52, 0, 14, '#ffe0a0', dying(t, at, at + 0.12))
  })
}

function orderTheVolleys(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  Kit.skyOf(g, '#24324e', '#8a9ab8')
  Kit.banner(g, 52, 40, T, 1, 12)
  for (let i = 0; i < 7; i++) soldier(S, i, eOut(seg(t, 0, 0.5)))
  Kit.hero(S, P, 250, 262, { flip: true })
}

Kit.addFilms('gabesku', {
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
})
