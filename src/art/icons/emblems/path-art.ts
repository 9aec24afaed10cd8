// The emblems of the nine Paths.
import type { PathId } from '../../../core/elements.ts'
import { sample } from './curve.ts'
import type { EmblemPainter, EmblemPen } from './pen.ts'

/** A leafy branch from the bottom up to the left side. */
const STEM = 'M16 28 C6 27 1 18 5.5 6'

function leaf(p: EmblemPen, col: string, at: number, length: number, width: number, side: number): void {
  const points = sample(STEM, 50)
  const i = Math.min(49, Math.round(at * 50))
  const [x, y] = [points[2 * i]!, points[2 * i + 1]!]
  const direction = Math.atan2(points[2 * i + 3]! - y, points[2 * i + 2]! - x) + 0.75 * side
  p.ell(col, x + Math.cos(direction) * length * 0.9, y + Math.sin(direction) * length * 0.9, length, width, direction)
}

export const PATH_ART: Readonly<Record<PathId, EmblemPainter>> = {
  shyhax(p, { c, lo }, level) {
    if (!level) {
      p.fill(
        c,
        'M7 1 L12 1 L12 5 L14 5 L14 1 L18 1 L18 5 L20 5 L20 1 L25 1 L25 10 L22 13 L22 22 L28 31 L4 31 L10 22 L10 13 L7 10 Z',
      )
      p.ell(null, 16, 13.5, 2.6, 2.6)
      p.rect(null, 14.6, 14, 2.8, 7)
      return
    }
    p.mirror(() => {
      p.fill(lo, 'M11 31 C3 30 0 23 3.5 13 C4.5 18 10 18 10.5 25 Z')
      if (level > 1) p.fill(lo, 'M3.4 10.5 C1.8 8.6 3.2 7 3.8 4.6 C5.6 7.2 5.4 9 3.4 10.5 Z')
    })
    p.fill(
      c,
      'M9 1 L13 1 L13 4.5 L14.4 4.5 L14.4 1 L17.6 1 L17.6 4.5 L19 4.5 L19 1 L23 1 L23 9 L20.5 11.5 L20.5 23 L25 31 L7 31 L11.5 23 L11.5 11.5 L9 9 Z',
    )
    p.ell(null, 16, 12.4, 2, 2)
    p.rect(null, 15, 13, 2, 5.4)
    if (level < 2) return
    p.rect(null, 11, 8.6, 10, 0.9)
    p.rect(null, 11, 21.4, 10, 0.9)
    p.fill(null, 'M13.6 31 L13.6 27.5 Q16 23.5 18.4 27.5 L18.4 31 Z')
  },

  sasil(p, { c, lo }, level) {
    const w = level ? 1.9 : 2.8
    if (level) {
      p.mirror(() => {
        p.bar(lo, 4, 4, 27, 27, 1.7)
        p.poly(lo, [31, 31, 29.4, 23.6, 23.6, 29.4])
        if (level > 1) {
          p.bar(lo, 2.4, 6.6, 6.4, 6.8, 1.4)
          p.bar(lo, 6.6, 2.4, 6.8, 6.4, 1.4)
        }
      })
    }
    p.mirror(() => {
      p.line(c, 'M13.4 14 C12 8.5 6 9.5 4.4 2', w)
      p.line(c, 'M8.8 9 C10.6 7.6 11 5 10.2 2', w)
      if (level) p.line(c, 'M6.2 6.6 C4.4 7.8 2.8 8 1.4 7', w)
      p.fill(
        c,
        level
          ? 'M11.4 17.6 C7 18.4 4.6 16.4 3.6 13.6 C7 12.8 10.6 13.4 12.4 15 Z'
          : 'M11.4 19 C6 20 3 17 2 13.4 C6 12.4 10.6 13 12.4 15 Z',
      )
    })
    p.fill(c, 'M10.6 13 L21.4 13 L20.8 21 L18.2 30.6 L13.8 30.6 L11.2 21 Z')
    const eye = level ? 1.2 : 1.7
    p.ell(null, 13.4, 18.6, eye, eye * 1.3, 0.3)
    p.ell(null, 18.6, 18.6, eye, eye * 1.3, -0.3)
    if (level > 1) p.bar(null, 16, 20, 16, 28, 0.8)
  },

  nyden(p, { c, lo }, level) {
    if (!level) {
      p.star(c, 4, 16, 3.2)
      p.fill(c, 'M0 16 Q16 1 32 16 Q16 31 0 16 Z')
      p.fill(null, 'M4.6 16 Q16 5.6 27.4 16 Q16 26.4 4.6 16 Z')
      p.ell(c, 16, 16, 3.4, 3.4)
      return
    }
    p.mirror(() => {
      p.rect(lo, 3, 4, 3.4, 24)
      p.rect(lo, 7.4, 6.4, 3.2, 19.2)
      if (level < 2) return
      for (const y of [7.6, 23.4]) p.rect(null, 3, y, 3.4, 0.9)
      for (const y of [9, 22]) p.rect(null, 7.4, y, 3.2, 0.9)
    })
    p.star(c, 4, 16, 3.6)
    p.fill(c, 'M1 16 Q16 4.4 31 16 Q16 27.6 1 16 Z')
    if (level > 1) p.mirror(() => p.poly(c, [9.6, 11.6, 11, 7, 12.4, 11.6, 12.4, 20.4, 11, 25, 9.6, 20.4]))
    p.fill(null, 'M5.6 16 Q16 8.4 26.4 16 Q16 23.6 5.6 16 Z')
    p.ell(c, 16, 16, 3.2, 3.2)
  },

  bive(p, { c, lo }, level) {
    if (!level) {
      p.spin(3, () => p.line(c, 'M17 10 C19 4 25 5 28 11', 5.4))
      p.ell(c, 16, 16, 5, 5)
      p.ell(null, 16, 16, 2.2, 2.2)
      return
    }
    p.spin(3, () => {
      p.arc(lo, 16, 16, 14.2, 2.4, -76, 12)
      p.ribbon(c, 'M14 12.6 C16 5.4 22.4 6 25.4 11.4', 9, 6, 0.6)
    })
    p.ell(c, 16, 16, 4.8, 4.8)
    p.ell(null, 16, 16, 2.8, 2.8)
    if (level < 2) return
    p.ell(c, 16, 16, 1.3, 1.3)
    p.spin(3, () => p.ell(lo, 16, 1.8, 1.2, 1.2))
  },

  zebrath(p, { c, lo }, level) {
    if (!level) {
      p.star(c, 4, 16, 7)
      p.ell(c, 16, 16, 9, 9)
      p.fill(null, 'M8.6 16 Q16 8 23.4 16 Q16 24 8.6 16 Z')
      p.ell(c, 16, 16, 2.4, 2.4)
      return
    }
    p.arc(lo, 16, 16, 14.6, 2.2, -150, -30)
    p.arc(lo, 16, 16, 14.6, 2.2, 30, 150)
    for (let i = 0; i < 12; i++) {
      const length = i === 0 ? 13.5 : i % 2 ? 9.8 : 12
      p.turn(i * 30, () => p.poly(c, [13.9, 10, 16, 16 - length, 18.1, 10]))
    }
    p.ell(c, 16, 16, 7.6, 7.6)
    p.fill(null, 'M9.4 16 Q16 6.6 22.6 16 Q16 25.4 9.4 16 Z')
    p.ell(c, 16, 16, 2, 2)
  },

  glaiqua(p, { c, lo }, level) {
    const outer = 'M16 0.6 L29 6.6 L29 19 L16 31.4 L3 19 L3 6.6 Z'
    if (!level) {
      p.fill(c, outer)
      p.fill(null, 'M16 5.2 L25 9.2 L25 17.4 L16 26 L7 17.4 L7 9.2 Z')
      p.ell(c, 16, 14.4, 4.4, 4.4)
      return
    }
    p.fill(lo, outer)
    p.fill(c, 'M16 4.6 L25.8 9 L25.8 17.8 L16 27 L6.2 17.8 L6.2 9 Z')
    p.ell(null, 16, 14.8, 6.8, 6.8)
    p.ell(c, 16, 14.8, 5, 5)
    if (level > 1) p.line(null, 'M16 14.8 C17.6 13 19 15.6 16.6 17 C13.6 18 12 14.4 14 12.4', 1)
    else p.line(null, 'M19 13 C13 9.6 11.4 17 16 16.6', 1.7)
    if (level < 2) return
    p.mirror(() => p.poly(null, [4.4, 9.6, 5.2, 9.6, 5.2, 18, 4.4, 17]))
    p.ell(lo, 16, 6.4, 0.9, 0.9)
  },

  gadrates(p, { c, lo }, level) {
    const leaves = level ? 6 : 4
    p.mirror(() => {
      p.line(c, STEM, level ? 1.5 : 2.4)
      for (let i = 0; i < leaves; i++) {
        const at = 0.16 + (0.8 * i) / leaves
        if (level) leaf(p, lo, at, 3.3, 1.5, 1)
        leaf(p, c, at, level ? 3.3 : 4.2, level ? 1.5 : 2, -1)
      }
      p.ell(c, 6, 4.4, level ? 1.5 : 2, level ? 2.8 : 3.4, 0.35)
      if (level > 1) p.poly(c, [16, 28, 11.4, 25.6, 11.4, 30.4])
    })
    p.ell(c, 16, 28, level ? 1.8 : 2.6, level ? 1.8 : 2.6)
  },

  vagren(p, { c, lo }, level) {
    p.ell(c, 15, 16, 14.6, 14.6)
    p.ell(null, level ? 20.6 : 21.4, 16, level ? 11.6 : 13, level ? 11.6 : 13)
    if (level) {
      p.arc(lo, 16, 16, 14, 2, -52, 52)
      p.rect(c, 14.6, 24.4, 11, 2.4)
      p.rect(c, 17.4, 14.6, 5.4, 10)
      p.rect(c, 19.6, 12, 1, 3)
      p.fill(c, 'M20.1 3.8 C24.6 9 23.6 12.6 20.1 12.6 C16.6 12.6 15.6 9 20.1 3.8 Z')
    } else {
      p.rect(c, 15.4, 21, 14, 3.4)
      p.rect(c, 19.6, 13.4, 5.6, 9)
      p.fill(c, 'M22.4 2 C27 7 26.4 11 22.4 11 C18.4 11 17.8 7 22.4 2 Z')
    }
    if (level < 2) return
    p.ell(lo, 27.6, 8.4, 1.7, 2.3, 0.6)
    p.ell(lo, 27.6, 23.6, 1.7, 2.3, -0.6)
    p.bar(null, 20.1, 7.6, 20.1, 11, 0.9)
    p.bar(null, 19, 16.6, 19, 22.6, 0.9)
  },

  glaiklor(p, { c, lo }, level) {
    if (!level) {
      p.star(c, 4, 5, 1.8, -90, 16, 5)
      p.fill(c, 'M3.4 9.6 L28.6 9.6 C28.6 17.6 24 21.4 18 22 L18 26 L25 31 L7 31 L14 26 L14 22 C8 21.4 3.4 17.6 3.4 9.6 Z')
      p.rect(null, 6, 12.4, 20, 2)
      return
    }
    p.arc(lo, 16, 16, 14.4, 2.2, 128, 232)
    p.arc(lo, 16, 16, 14.4, 2.2, -52, 52)
    p.star(c, 4, 4.8, 1.4, -90, 16, 4.8)
    p.fill(
      c,
      'M6.6 10 L25.4 10 C25.4 17 22 20.4 17.2 21 L17.2 26.4 L22.6 30.6 L9.4 30.6 L14.8 26.4 L14.8 21 C10 20.4 6.6 17 6.6 10 Z',
    )
    p.ell(c, 16, 23.8, 2.4, 1.6)
    p.rect(null, 7.4, 12, 17.2, 1.3)
    if (level > 1) p.line(null, 'M9.6 15 C10.4 17.4 11.6 18.4 13.4 19', 0.9)
  },
}
