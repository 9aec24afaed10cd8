// What is worn over the garment of the bust: emblems, armour, drapes, jewellery, in painting order.
import type { Pen } from '../../pen.ts'
import type { Look } from '../look.ts'
import { accOf, type PaletteTones } from '../palette.ts'
import { type Piece, paintPieces } from '../piece.ts'
import { ARMOUR } from './chest-armour.ts'
import { DRAPES } from './chest-drapes.ts'
import { EMBLEMS } from './chest-emblems.ts'
import { GARMENT_PIECES } from './chest-garments.ts'
import { NECKWEAR } from './chest-neckwear.ts'
import { SHOULDERS } from './chest-shoulders.ts'

const PIECES: readonly Piece[] = [...GARMENT_PIECES, ...ARMOUR, ...DRAPES, ...EMBLEMS, ...SHOULDERS, ...NECKWEAR]
/** Some hide the side cape under a shoulder piece of their own. */
const WITHOUT_SIDECAPE = PIECES.filter(([name]) => name !== 'sidecape')

export function bustBodyAcc(p: Pen, tones: PaletteTones, look: Look): void {
  paintPieces(accOf(look, 'gadrigrufront') ? WITHOUT_SIDECAPE : PIECES, p, tones, look)
}
