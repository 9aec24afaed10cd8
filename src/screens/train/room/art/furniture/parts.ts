// What several pieces of the room's furniture are made of.
import { dark, light } from '../../../../../art/colours.ts'
import { OUT, type TilePen, type Tones } from '../../../../../art/tile-pen.ts'
import type { DecorDef, LightSpec, Variant } from '../../../../../map/decor.ts'
import * as c from '../../../../../map/train/decor/palette.ts'

export * from '../../../../../map/train/decor/palette.ts'

export type Furniture = Readonly<Record<string, DecorDef>>

/** What a variant adds to its piece. */
export type Extra = (P: TilePen) => void
export const nothing: Extra = () => {}

/** Walnut, darker than the wood of the other cars: that has the colour of this floor. */
export const wood = '#62341f'
export const woodHi = '#ac7040'
export const woodDk = '#361c14'

export const white = '#fbf8f0'
export const ink = '#221c2c'
export const red = '#d43c44'
export const orange = '#f09038'
export const yellow = '#ffd858'
export const mint = '#8ce0bc'
export const teal = '#38b0a8'
export const cyan = '#60e0f8'
export const blue = '#4c80d8'
export const violet = '#9060d8'
export const hotPink = '#ff58a8'
export const glint = 'rgba(255, 255, 255, 0.45)'
export const LAMPLIGHT = '#ffb868'

/** The depth of what one walks on. */
export const UNDERFOOT = -4

/** What a variant has in a table, or the usual one. */
export const byVariant = <T>(v: Variant, table: Readonly<Record<string, T>>, usual: T): T => table[String(v)] ?? usual

export const tones = (base: string): Tones => [base, light(base, 0.35), dark(base, 0.35)]

/** A light that only one variant has. */
export const lightOf =
  (variant: string, spec: LightSpec) =>
  (v: Variant): LightSpec[] =>
    v === variant ? [spec] : []

/** A block that is lit from the upper left. */
export function slab(P: TilePen, x: number, y: number, w: number, h: number, colour: string): void {
  const [base, lit, shaded] = tones(colour)
  P(x, y, w, h, shaded)
  P(x, y, w - 1, h - 1, base)
  P(x, y, w - 1, 1, lit)
}

/** Something stuffed: a slab without corners. */
export function cushion(P: TilePen, x: number, y: number, w: number, h: number, colour: string): void {
  const [base, lit, shaded] = tones(colour)
  P(x + 1, y, w - 2, h, shaded)
  P(x, y + 1, w, h - 2, shaded)
  P(x + 1, y, w - 2, h - 1, base)
  P(x, y + 1, w - 1, h - 3, base)
  P(x + 1, y, w - 3, 1, lit)
}

export function orb(P: TilePen, cx: number, cy: number, r: number, colour: string): void {
  const [base, lit, shaded] = tones(colour)
  P.oval(cx, cy, r, r, shaded)
  P.oval(cx - 0.6, cy - 1, r - 1, r - 1, base)
  P(cx - Math.ceil(r / 2), cy - Math.ceil(r / 2), r > 2 ? 2 : 1, 1, r > 2 ? white : lit)
}

export function drawer(P: TilePen, x: number, y: number, w: number, h: number): void {
  P(x, y, w, h, woodDk)
  P(x + 1, y + 1, w - 2, h - 2, wood)
  P(x + 1, y + 1, w - 2, 1, woodHi)
  P(x + Math.floor(w / 2) - 1, y + Math.floor(h / 2), 2, 1, c.goldHi)
}

/** Two legs that end on the floor's row. */
export function legs(P: TilePen, x: number, w: number, top: number, colour = woodDk): void {
  for (const left of [x, x + w - 2]) {
    P(left, top, 2, 14 - top, colour)
    P(left, 14, 2, 1, OUT)
  }
}

export function bottle(P: TilePen, x: number, foot: number, h: number, colour: string): void {
  P(x, foot - h + 3, 3, h - 3, colour)
  P(x, foot - h + 3, 1, h - 4, light(colour, 0.5))
  P(x + 1, foot - h + 1, 1, 2, colour)
  P.dot(x + 1, foot - h, white)
}

export function mug(P: TilePen, x: number, foot: number, colour: string): void {
  slab(P, x, foot - 4, 3, 4, colour)
  P(x + 3, foot - 3, 1, 2, colour)
}

/** The conductor's face under his cap, 11 wide; (cx, cy) lies between the eyes. */
export function conductor(P: TilePen, cx: number, cy: number): void {
  const ear = '#40303a'
  for (const x of [cx - 5, cx + 4]) P(x, cy - 2, 2, 7, ear)
  P.oval(cx, cy + 1, 4, 3, c.creamHi)
  P(cx - 3, cy - 5, 7, 3, red)
  P(cx - 4, cy - 2, 9, 1, c.gold)
  P.dot(cx, cy - 4, c.goldHi)
  for (const side of [-1, 1]) {
    P(cx + 2 * side, cy, 1, 2, ink)
    P.dot(cx + 3 * side, cy + 2, c.pink)
  }
  P.dot(cx, cy + 2, ear)
}

/** A trash can of 9 × 11 that stands on the row `foot`. */
export function trashCan(P: TilePen, cx: number, foot: number): void {
  P(cx - 3, foot - 8, 7, 8, c.chromeDk)
  P(cx - 3, foot - 8, 6, 7, c.chrome)
  P(cx - 2, foot - 7, 1, 6, c.chromeHi)
  P(cx + 1, foot - 7, 1, 6, c.chromeDk)
  P(cx - 4, foot - 10, 9, 1, c.chromeHi)
  P(cx - 4, foot - 9, 9, 1, c.chromeDk)
  P(cx - 1, foot - 11, 3, 1, c.chrome)
}
