// The neck of a figure and the collars round it.
import { dark, light } from '../../../colours.ts'
import { line, ribbon } from '../../shapes.ts'
import { CX, type Fig, onSide, SIDES, whole } from '../fig.ts'

export function neck({ p, b, tones, neckTop }: Fig): void {
  const { skin, skinSh } = tones
  p.rect(skin, CX - b.neck / 2, neckTop, b.neck, b.sh + 1.2 - neckTop)
  p.rect(skinSh, CX - b.neck / 2, neckTop, b.neck, 1.6)
  if (b.male) p.poly(skin, whole([b.neck / 2, b.sh - 1, b.neck / 2 + 3, b.sh + 0.4]))
}

export function collar(f: Fig): void {
  const { p, b, look, tones, neckTop } = f
  const { skin, inner, innerSh, trim } = tones
  switch (look.collar) {
    case 'v':
      return p.poly(inner, whole([b.male ? 3.8 : 3, b.sh, 0, b.sh + 6]))
    case 'high': {
      if (look.neck === 'none') return
      const colour = look.neck || inner
      const half = Math.max(5.2, b.neck + 1.2) / 2
      p.rect(colour, CX - half, neckTop + 1, 2 * half, b.sh - 0.5 - neckTop)
      return p.rect(look.neck ? light(look.neck, 0.12) : innerSh, CX + half - 1.8, neckTop + 1, 1.8, b.sh - 0.5 - neckTop)
    }
    case 'hood':
      p.ell(inner, CX, b.sh + 1.2, b.male ? 7 : 5.8, 2.8)
      return p.ell(innerSh, CX + 1.5, b.sh + 1.8, 3, 1.4)
    case 'fur':
      return p.ell(trim, CX, b.sh + 0.6, b.shW - 1.2, 2.6)
    case 'sailor': {
      const under = whole([b.shW - 0.2, b.sh, b.shW - 0.6, b.sh + 2.8, 0, b.sh + 4.2])
      p.poly(innerSh, under)
      p.poly(inner, whole([b.shW - 0.8, b.sh, b.shW - 1.2, b.sh + 2.2, 0, b.sh + 3.6]))
      return p.poly(skin, whole([2.2, b.sh - 0.4, 0, b.sh + 2.2]))
    }
    case 'frill':
      return p.poly(inner, whole([4, b.sh - 0.5, 5, b.sh + 2.5, 0, b.sh + 3.5]))
    case 'shirt':
      if (look.coat !== 'shirt') p.rect(inner, CX - 2.6, neckTop + 1.4, 5.2, b.sh - neckTop)
      for (const side of SIDES)
        p.poly(side < 0 ? inner : innerSh, onSide(side, [0, b.sh + 0.4, 2.6, b.sh - 1.4, 3.4, b.sh + 1, 2, b.sh + 2.6]))
      return
    case 'halter':
      p.rect(inner, CX - 2.6, neckTop + 0.6, 5.2, 2.2)
      for (const side of SIDES) line(p, side < 0 ? inner : innerSh, onSide(side, [1.6, neckTop + 2.4, -3.4, b.chest + 0.6]), 1)
      return p.ell('#d8b050', CX, b.sh + 0.6, 0.9, 0.9)
    case 'bare':
      return p.poly(skin, whole([b.shW - 1, b.sh, b.shW - 2.4, b.sh + 3.4]))
    case 'scoop': {
      p.poly(skin, whole([4.8, b.sh, 0, b.sh + 4.6]))
      for (const side of SIDES) ribbon(p, trim, onSide(side, [4.8, b.sh, 0, b.sh + 4.6]), side * 0.9)
      return p.rect(look.lace || '#3a1a1c', CX - 0.2, b.sh + 4.8, 1, 2.4)
    }
    case 'lace': {
      const cord = look.lace || '#5a3424'
      p.poly(skin, whole([1.4, b.sh + 1.2, 0, b.sh + 6.2]))
      for (const y of [b.sh + 2, b.sh + 4]) {
        line(p, cord, [CX - 1.6, y, CX + 1.6, y + 1.2], 0.7)
        line(p, cord, [CX + 1.6, y, CX - 1.6, y + 1.2], 0.7)
      }
    }
  }
}

/** Neck and collar from behind: a garment without a collar of its own reaches up to the nape. */
export function nape(f: Fig): void {
  const { p, b, look, tones, neckTop } = f
  const { skin, skinSh, top, inner, innerSh } = tones
  const half = b.neck / 2
  const neckline = whole([half, neckTop, half + 0.2, b.sh - 2, half + 2.2, b.sh + 0.4])
  p.poly(skin, neckline)
  p.clipPoly(neckline, () => p.rect(skinSh, CX - 9, neckTop, 18, 0.5 * (b.sh - neckTop)))
  switch (look.collar) {
    case 'fur':
    case 'high':
    case 'halter':
    case 'bare':
      return collar(f)
    case 'sailor':
      p.poly(innerSh, whole([b.shW - 1.4, b.sh, b.shW - 2, b.sh + 7.4]))
      return p.poly(inner, whole([b.shW - 2, b.sh, b.shW - 2.6, b.sh + 6.6]))
    case 'hood':
      p.ell(dark(top, 0.3), CX, b.sh + 2.6, 0.66 * b.shW, 4.2)
      return p.ell(light(top, 0.08), CX, b.sh + 2.2, 0.62 * b.shW, 3.6)
    default: {
      const colour = look.collar === 'shirt' ? inner : dark(top, 0.12)
      p.poly(colour, whole([half + 0.5, b.sh - 1.4, half + 2.6, b.sh + 0.2, half + 1.6, b.sh + 1.4]))
    }
  }
}
