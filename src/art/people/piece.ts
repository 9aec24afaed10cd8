// Accessories as lists: each with the colour that it has when none is given, and its painter, in painting order.
import type { Pen } from '../pen.ts'
import type { AccessoryName } from './accessories.ts'
import type { Colour, Look } from './look.ts'
import { type PaletteTones, wornColour } from './palette.ts'

export type PiecePainter = (p: Pen, colour: Colour, look: Look, tones: PaletteTones) => void

export type Piece = readonly [name: AccessoryName, plain: Colour, paint: PiecePainter]

export function paintPieces(pieces: readonly Piece[], p: Pen, tones: PaletteTones, look: Look): void {
  if (!look.acc?.length) return
  for (const [name, plain, paint] of pieces) {
    const colour = wornColour(look, name, plain)
    if (colour) paint(p, colour, look, tones)
  }
}
