// Bigar: nine swords fan out around him, take aim and fly.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { BAR, cl, eIn, eOut, fireTail, flare, FLOOR, hero } = Kit
const { lighter, placed, rgba, seg, skyOf, sm } = Kit

function looseTheSwords(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const fanned = eOut(seg(t, 0, 0.6))
  const aimed = sm(seg(t, 0.6, 0.85))
  const flown = eIn(seg(t, 0.9, 1.25))

  skyOf(g, '#0c1a2e', '#4a7aa8')
  Kit.snowfall(g, T, 40, 6, { speed: 20 })
  if (t > 0.9) lighter(g, () => Kit.hStreaks(g, -T, 24, 3, 800, '#c8f0ff', 0.7, BAR, FLOOR))
  lighter(g, () => Kit.tickedRing(g, rgba('#8adfff', 0.4 * fanned * (1 - flown)), 110, 140, 66, 66, T, 0.9, 27))
  for (let i = 0; i < 9; i++) {
    const angle = -Math.PI / 2 + 0.44 * (i - 4) * fanned
    const x = 110 + 76 * Math.cos(angle) - 8 * aimed + (380 - 30 * (i % 3)) * flown
    const y = 140 + 76 * Math.sin(angle)
    if (flown > 0) fireTail(g, x, y, 0, 150 * flown, 3, '#8adfff', 1 - seg(t, 1.25, 1.4))
    if (flown < 1) placed(g, x, y, angle * (1 - aimed), 1.5, () => Kit.sword(g, 0, 0, 0, 24, cl(3 * fanned)))
  }
  hero(S, P, 96, 262, { rot: 0.08 * eOut(seg(t, 0.9, 1.05)) - 0.03 * aimed })
  flare(S, '#c8f0ff', 0.4, 1.2, 1.5)
}

export const bigarUlt = {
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
} satisfies Partial<Kit.HeroFilms>
