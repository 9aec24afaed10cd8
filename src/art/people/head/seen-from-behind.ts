// A head from behind: hair where the face would be, in the outline that the face has.
import { dark, mix } from '../../colours.ts'
import type { Pen, Points } from '../../pen.ts'
import type { AccessoryName } from '../accessories.ts'
import type { Look } from '../look.ts'
import { accOf, type PaletteTones } from '../palette.ts'
import { type Piece, paintPieces } from '../piece.ts'
import { line, ribbon } from '../shapes.ts'
import { backAcc } from './behind-head.ts'
import { hairCap, plait } from './hair.ts'
import { hug, sideShapes } from './hair-shapes.ts'
import { HATS } from './head-pieces.ts'
import { HEADWEAR } from './headwear.ts'
import { TRINKETS } from './trinkets.ts'

/** Hair that lies on the shoulders; all other ends at the nape. */
const LONG: ReadonlySet<Look['back']> = new Set<Look['back']>(['long', 'hime', 'flow', 'shoulder', 'wave', 'layer', 'flick'])

/** The shoulders hide what hangs further down before the chest. */
const SHOULDERS = 48

const NAPE: Points = [16.4, 22, 47.6, 22, 48, 32, 46.6, 38.4, 44.6, 42.4, 42.8, 40.2, 40.2, 45, 37.6, 42, 34, 46.6, 31, 42.6, 27.4, 45.4, 25.2, 41.2, 21.6, 43.4, 20.4, 39.4, 17.4, 38, 16, 32] // biome-ignore format: one outline
const MANE: Points = [16.6, 22, 47.4, 22, 47.6, 32, 45, 47, 41.6, 49, 39, 47.4, 35.4, 50.6, 32, 48.4, 28.4, 50.6, 25, 47.4, 22.4, 49, 19, 47, 16.4, 32] // biome-ignore format: one outline

/** From the crown to the ends. */
const STRANDS: readonly Points[] = [
  [29, 17, 22.6, 25, 20.4, 36],
  [31, 17.4, 26.6, 28, 25.4, 41],
  [33, 17.6, 32, 30, 31.4, 42.6],
  [35.4, 17.4, 38, 28, 38, 41.6],
]

const BEFORE: ReadonlySet<AccessoryName> = new Set<AccessoryName>([
  'xclips',
  'clip',
  'hairclip',
  'tilepin',
  'memomask',
  'blindfold',
  'goggles',
  'shades',
  'visor',
  'earcuff',
  'earring',
])
const ROUND = [TRINKETS, HEADWEAR, HATS].map((pieces): readonly Piece[] => pieces.filter(([name]) => !BEFORE.has(name)))

export function headBehind(p: Pen, tones: PaletteTones, look: Look): void {
  const { hair, hairSh, hairHi, skinSh } = tones
  const long = LONG.has(look.back)
  if (!long) {
    for (const x of [17.6, 46.4]) p.ell(skinSh, x, 31.5, 2, 3.2)
    p.band(0, SHOULDERS, () => {
      for (const lock of sideShapes(look)) p.poly(hairSh, hug(lock))
    })
    // No dark gaps between the plaits and the neck.
    if (accOf(look, 'sidebraid')) p.poly(hairSh, [19, 36, 45, 36, 44.4, 47, 19.6, 47])
  }
  hairCap(p, tones, look)
  const back = long ? MANE : NAPE
  p.poly(hair, back)
  p.clipPoly(back, () => {
    p.poly(mix(hair, hairSh, 0.8), [43, 20, 50, 20, 50, 52, 39.4, 52, 42.6, 36])
    for (const strand of STRANDS) line(p, mix(hair, hairSh, 0.7), strand, 1)
    line(p, hairHi, [20.4, 22, 26, 19.6, 32, 19, 38, 19.8], 1.2)
  })
  // Plaits hang from the nape over both shoulders.
  if (!long && accOf(look, 'sidebraid')) plait(p, tones, hair, (i) => [45.4 - 0.2 * i, 36 + 3.2 * i], 2.7, 2.1)
  if (accOf(look, 'braid')) {
    const side = look.braidSide === 'r' ? 1 : -1
    plait(p, tones, hair, (i) => [32 + side * (13.6 - 0.2 * i), 36 + 3.9 * i], 2.9, 2.5)
  }
  const strap = accOf(look, 'goggles') || accOf(look, 'blindfold')
  if (strap) ribbon(p, strap === true ? dark(hair, 0.5) : dark(strap, 0.3), [16.4, 25, 24, 27.4, 32, 28, 40, 27.4, 47.6, 25], 2.4)
  for (const pieces of ROUND) paintPieces(pieces, p, tones, look)
  backAcc(p, tones, look)
}
