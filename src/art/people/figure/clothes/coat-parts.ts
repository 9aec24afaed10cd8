// Pieces that many garments of the figure share.
import { dark, light } from '../../../colours.ts'
import type { Points } from '../../../pen.ts'
import type { Colour } from '../../look.ts'
import { ribbon } from '../../shapes.ts'
import { trunkHalf } from '../anatomy.ts'
import { CX, cloth, type Fig, onSide, SIDES, whole } from '../fig.ts'

export const GOLD = '#d8b050'
export const METAL = '#c8ccd4'

/** The trunk in one colour down to a line, with its shade and a light edge. */
export function upper(f: Fig, colour: Colour, to = f.b.waist + 0.6, more = 0.2): Points {
  const { p, b } = f
  const shape = whole(trunkHalf(f, f.snapY(to), more))
  cloth(p, colour, shape, [CX + b.waW * 0.55, b.sh - 2, CX + 22, b.sh - 2, CX + 22, to + 1, CX + b.waW * 0.5, to + 1])
  p.clipPoly(shape, () => {
    const arm = b.shW - b.armW
    p.poly(light(colour, 0.14), [
      CX - arm,
      b.sh + 1,
      CX - arm + 2,
      b.sh + 1,
      CX - b.waW + 1.6,
      b.waist,
      CX - b.waW + 0.4,
      b.waist,
    ])
  })
  return shape
}

/** A garment from the chest down, held up by itself: its upper edge by distances from the middle, outward. */
export function bustier(f: Fig, colour: Colour, edge: Points, to = f.b.waist + 0.6): Points {
  const { b, p } = f
  const sides = trunkHalf(f, f.snapY(to), 0.2)
  const outer: number[] = []
  for (let i = 0; i < sides.length; i += 2) if (sides[i + 1]! > edge[edge.length - 1]!) outer.push(sides[i]!, sides[i + 1]!)
  const shape = whole([...edge, ...outer])
  cloth(p, colour, shape, [CX + b.waW * 0.5, b.sh, CX + 22, b.sh, CX + 22, to + 1, CX + b.waW * 0.5, to + 1])
  return shape
}

/** A strip down the middle, from one half-width to another. */
export const front = (f: Fig, colour: Colour, from: number, to: number, w0: number, w1 = w0): void =>
  f.p.poly(colour, [CX + 0.5 - w0, from, CX + 0.5 + w0, from, CX + 0.5 + w1, to, CX + 0.5 - w1, to])

export interface Skirts {
  readonly colour: Colour
  readonly end: number
  /** How far the lower end stands off. */
  readonly flare?: number
  /** Half the opening at the waist and at the end. */
  readonly gap?: readonly [number, number]
  readonly edge?: Colour
  readonly from?: number
}

/** The two front panels of a coat below the waist. */
export function coatSkirts(f: Fig, { colour, end, flare = 2.4, gap = [0, 1], edge, from = f.b.waist - 0.4 }: Skirts): void {
  const { p, b } = f
  const out = b.hiW + 1.4 + flare
  for (const side of SIDES) {
    const own = side < 0 ? colour : dark(colour, 0.1)
    const panel = onSide(side, [
      gap[0],
      from,
      b.waW + 0.6,
      from,
      b.hiW + 1.4,
      b.hip,
      out,
      end,
      gap[1],
      end + (gap[1] > 2 ? -1.4 : 0),
    ])
    p.poly(own, panel)
    p.clipPoly(panel, () => {
      p.poly(
        dark(colour, 0.28),
        onSide(
          side,
          side < 0
            ? [b.waW - 2.6, b.hip, b.waW - 1.9, b.hip, out - 3, end, out - 4.2, end]
            : [b.waW - 1.2, from, 20, from, 26, end, out - 3.2, end],
        ),
      )
      if (side < 0) p.poly(light(colour, 0.14), onSide(side, [b.hiW + 0.2, b.hip, b.hiW + 1.4, b.hip, out, end, out - 1.1, end]))
      p.rect(dark(colour, 0.34), 0, end - 0.8, 48, 1)
    })
    if (edge) ribbon(p, edge, onSide(side, [gap[0], from, gap[1], end]), -side)
  }
}

/** The inner side of a coat's back, seen between the legs. */
export function coatBack(f: Fig, colour: Colour, end: number): void {
  const { b, p } = f
  const w = b.hiW + 1
  p.poly(dark(colour, 0.5), [CX - w, b.hip, CX + w, b.hip, CX + w + 1, end - 1.6, CX - w - 1, end - 1.6])
}

export function belt(f: Fig, colour: Colour, y = f.b.waist - 0.4, h = 1.6, buckle: Colour | null = METAL): void {
  const { p, b } = f
  const w = b.waW + 0.7
  p.rect(colour, CX - w, y, 2 * w, h)
  p.rect(dark(colour, 0.3), CX + w * 0.4, y, w * 0.6, h)
  if (buckle) p.snap(buckle, CX - 0.6, y - 0.1, 2, h)
}

/** Two lapels along an opening that narrows from the neck to a point. */
export function lapels(f: Fig, colour: Colour, to: number, from = f.b.male ? 5.2 : 4.4): void {
  f.p.poly(colour, [CX - from, f.b.sh - 0.4, CX + from, f.b.sh - 0.4, CX + 0.9, to, CX - 0.9, to])
}

/** Round buttons down the middle. */
export function buttons(f: Fig, colour: Colour, from: number, to: number, step = 3, dx = 0): void {
  for (let y = from; y <= to; y += step) f.p.snap(colour, CX + dx, y, 1, 1)
}
