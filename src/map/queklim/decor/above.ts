// What hangs over the streets, or falls in from above.
import { hash } from '../../../core/math.ts'
import type { DecorDef } from '../../decor.ts'
import { count } from './variants.ts'

const { PI, round, sin } = Math

const CLOTH = [
  ['#d8e4f0', '#a4b4c8'],
  ['#c86a5a', '#8e4438'],
  ['#6a8ab4', '#466088'],
  ['#e0c27a', '#a88a4a'],
  ['#8aa890', '#5e7c68'],
] as const

const [WIDE, CORE] = ['rgba(190, 214, 255, 0.1)', 'rgba(214, 230, 255, 0.12)']

export const ABOVE: Readonly<Record<string, DecorDef>> = {
  /** Washing that froze as it hung, on poles or, 'hung', from wall to wall. */
  washing: {
    w: 4,
    h: 1,
    size: (v) => [count(v, 4), 1],
    up: 34,
    draw(P, v) {
      const w = 16 * count(v, 4)
      const lineAt = (x: number): number => 5 + round(6 * sin((PI * x) / w))
      for (const x of v === 'hung' ? [] : [0, w - 3]) {
        P.shadow(x + 1, 47, 4, 1)
        P(x, 3, 3, 44, '#4a3a34')
        P(x, 3, 1, 44, '#7a6250')
        P(x - 1, 2, 5, 2, '#ffffff')
      }
      for (let x = 0; x < w; x++) P(x, lineAt(x), 1, 1, '#2a2430')
      let i = w
      for (let x = 5; x < w - 12; x += 3) {
        const r = hash(i, x, 251)
        const [cloth, shade] = CLOTH[i++ % CLOTH.length]
        const [y, wide, long] = [lineAt(x + 4) + 1, 6 + round(5 * r), 10 + round(8 * hash(i, x, 252))]
        P(x, y, wide, long, cloth)
        P(x + wide - 2, y + 1, 2, long - 1, shade)
        if (r < 0.34) P(x + (wide >> 1), y + (long >> 1), 1, long - (long >> 1), shade)
        P(x, y - 1, 1, 3, '#e8d8b0')
        P(x + wide - 1, y - 1, 1, 3, '#e8d8b0')
        // Rime along the hem.
        P(x, y + long, wide, 1, '#ffffff')
        P(x + 1, y + long + 1, 1, 2, '#dff2ff')
        x += wide
      }
    },
  },
  /** Day that comes through a crack in the ceiling. */
  skybeam: {
    w: 5,
    h: 2,
    up: 170,
    z: -1,
    draw(P) {
      P.tri([52, 0, 78, 0, 70, 186, 4, 186], WIDE)
      P.tri([58, 0, 74, 0, 58, 186, 16, 186], CORE)
      P.ell(37, 186, 34, 11, WIDE)
      P.ell(37, 186, 22, 7, CORE)
      for (let i = 0; i < 44; i++) {
        const t = hash(i, 1, 253)
        P(round(65 - 28 * t + (hash(i, 2, 253) - 0.5) * (18 + 34 * t)), round(180 * t), 1, 1, 'rgba(255, 255, 255, 0.7)')
      }
    },
    lights: () => [
      [37, 18, 76, '#b8d2ff', 0.36],
      [50, -60, 60, '#a8c8ff', 0.2],
    ],
  },
}
