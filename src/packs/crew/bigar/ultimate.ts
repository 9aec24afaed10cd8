// Bigar: nine swords fan out around him, take aim and fly.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { cl, eIn, eOut, seg, sm } = Kit

function looseTheSwords(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const fanned = eOut(seg(t, 0, 0.6))
  const aimed = sm(seg(t, 0.6, 0.85))
  const flown = eIn(seg(t, 0.9, 1.25))

  Kit.skyOf(g, '#0c1a2e', '#4a7aa8')
  Kit.snowfall(g, T, 40, 6, { speed: 20 })
  Kit.hero(S, P, 96, 262)
  for (let i = 0; i < 9; i++) {
    const angle = -Math.PI / 2 + 0.44 * (i - 4) * fanned
    const [x, y] = [110 + 76 * Math.cos(angle) + 380 * flown, 140 + 76 * Math.sin(angle)]
    Kit.sword(g, x, y, angle * (1 - aimed), 36, cl(3 * fanned))
  }
  Kit.flare(S, '#c8f0ff', 0.4, 1.2, 1.5)
}

Kit.addFilms('bigar', {
  ult: {
    line: 'Девять — и все последние!',
    side: 'l',
    d: 1.5,
    sfx: [
      [0.1, 'glint'],
      [0.5, 'swing'],
      [0.9, 'whoosh'],
      [1.2, 'crit'],
    ],
    act: looseTheSwords,
  },
})
