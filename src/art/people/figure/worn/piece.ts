// Accessories of figures as lists: each with the colour that it has when none is given, and its painter, in painting order.
import type { AccessoryName } from '../../accessories.ts'
import type { Colour } from '../../look.ts'
import type { Fig } from '../fig.ts'

export type FigPiece = readonly [name: AccessoryName, plain: Colour, paint: (f: Fig, colour: Colour) => void]

export function paintAll(pieces: readonly FigPiece[], f: Fig): void {
  if (!f.look.acc?.length) return
  for (const [name, plain, paint] of pieces) {
    const colour = f.worn(name, plain)
    if (colour) paint(f, colour)
  }
}
