// Vegyx: she vanishes among her butterflies, and the dark is cut three times and crossed out.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { drifting, dying, eOut, hx, seg, slashMark } = Kit
const EDGE: Kit.Edge = ['#8a7aff', 7, '#ffffff', 2]
const CROSS_EDGE: Kit.Edge = ['#ffffff', 5, '#ffffff', 3]
const CUTS: readonly (readonly [at: number, Kit.Stroke])[] = [
  [0.6, [-30, 70, 350, 160]],
  [0.75, [350, 56, -30, 176]],
  [0.9, [-30, 140, 350, 96]],
]
const CROSS: readonly Kit.Stroke[] = [
  [70, 34, 250, 206],
  [250, 34, 70, 206],
]

function vanishAndCut(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const crossed = dying(t, 1.05, 1.4)

  Kit.skyOf(g, '#0a0618', '#22104a')
  drifting(S, 24, -26, (x, y, i) => Kit.butterfly(g, x, y, 3 + 4 * hx(i, 1, 8), 14 * T + i, i % 3 ? '#9a7aff' : '#d8c8ff', 0.85))
  if (t < 0.55) {
    Kit.hero(S, P, 150, 262, { a: 1 - seg(t, 0.45, 0.55) })
    Kit.glitch(g, T, 112, 76, 72, 134, seg(t, 0.3, 0.55), 1)
  }
  for (const [at, stroke] of CUTS) slashMark(g, EDGE, stroke, eOut(seg(t, at, at + 0.06)), dying(t, at, at + 0.22))
  Kit.addGlow(g, 160, 120, 130, '#8a5aff', crossed)
  for (const stroke of CROSS) slashMark(g, CROSS_EDGE, stroke, 1, crossed)
}

Kit.addFilms('vegyx', {
  ult: {
    line: 'Тсс, гашу последнюю лампу.',
    side: 'l',
    d: 1.4,
    sfx: [
      [0.1, 'whoosh'],
      [0.6, 'swing'],
      [0.75, 'swing'],
      [0.9, 'swing'],
      [1.05, 'crit'],
    ],
    act: vanishAndCut,
  },
})
