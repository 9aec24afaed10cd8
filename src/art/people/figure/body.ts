// The body of a full figure in its clothes, without the head.
import { dark, light } from '../../colours.ts'
import { type Pen, SS } from '../../pen.ts'
import type { Look } from '../look.ts'
import type { PaletteTones } from '../palette.ts'
import { trunkHalf } from './anatomy.ts'
import { figBackHair } from './back-hair.ts'
import type { Build } from './bodies.ts'
import { arms } from './clothes/arms.ts'
import { coatBack } from './clothes/coat-parts.ts'
import { behindLegs, coat } from './clothes/coats.ts'
import { collar, nape, neck } from './clothes/collars.ts'
import { legwear } from './clothes/legwear.ts'
import { ballgown, gown, longSkirt, shorts, skirt, slitSkirt } from './clothes/skirts.ts'
import { trousers } from './clothes/trousers.ts'
import { CX, Fig, whole } from './fig.ts'
import type { PosedPen } from './posed-pen.ts'
import { ARM_PIECES } from './worn/arm-pieces.ts'
import { figBackAcc } from './worn/back-acc.ts'
import { figBodyAcc } from './worn/body-acc.ts'
import { paintAll } from './worn/piece.ts'

/**
 * Paints whole figures layer by layer, so the order of calls decides what covers what. A front
 * view goes from back hair through legs, coat and collar to arms and accessories; a back view
 * leaves hair and slung things to the end. The pen carries state between the steps: part labels
 * what is being painted, and flat holds one colour while it is set.
 */
const LOWER: Readonly<Record<NonNullable<Look['low']>, (f: Fig) => void>> = {
  pants: trousers,
  skirt,
  shorts,
  long: longSkirt,
  ballgown,
  gown,
  slit: slitSkirt,
}

export function figure(p: Pen, tones: PaletteTones, look: Look, b: Build): void {
  const f = new Fig(p, tones, look, b)
  p.part = 'slung'
  figBackHair(f)
  figBackAcc(f)
  legs(f)
  coat(f)
  neck(f)
  collar(f)
  p.part = 'arms'
  arms(f)
  p.part = 'worn'
  figBodyAcc(f)
}

/** The arms once more, with a dark edge, for a pose that holds them before the head. */
export function armsOver(p: PosedPen, tones: PaletteTones, look: Look, b: Build): void {
  const f = new Fig(p, tones, look, b)
  const { g } = p
  p.part = 'arms'
  p.flat = dark(tones.top, 0.6)
  for (const [x, y] of [
    [-1, 0],
    [1, 0],
    [0, -1],
    [0, 1],
  ] as const) {
    g.save()
    // Four shifted copies in the dark colour leave a rim one unit wide around the final arms. Save
    // and restore keep the shifts from adding up.
    g.translate(x * SS, y * SS)
    arms(f)
    g.restore()
  }
  p.flat = undefined
  arms(f)
  p.part = 'worn'
  paintAll(ARM_PIECES, f)
}

function legs(f: Fig): void {
  const { p, look } = f
  p.part = 'cloth'
  behindLegs(f)
  p.part = 'legs'
  legwear(f)
  // Trousers and shorts stay with the legs, while skirts count as cloth. The label is cloth again
  // on return, which the coat painted next relies on.
  if (look.low !== 'pants' && look.low !== 'shorts') p.part = 'cloth'
  if (look.low) LOWER[look.low]?.(f)
  p.part = 'cloth'
}

/** The same body seen from behind: a garment's back is plain, and hair and what is slung over the shoulders lie on it. */
export function figureBehind(p: PosedPen, tones: PaletteTones, look: Look, b: Build): void {
  const f = new Fig(p, tones, look, b)
  const back = whole(trunkHalf(f))
  const { top } = tones
  legs(f)
  p.flat = top
  coat(f)
  behindLegs(f)
  if (look.coat === 'mid') coatBack(f, top, f.coatEnd)
  // The flat colour has to end here, or the shading and seam below would lose their own tones.
  p.flat = undefined
  p.clipPoly(back, () => {
    p.poly(dark(top, 0.16), [CX + 0.45 * b.shW, 0, CX + 24, 0, CX + 24, 96, CX + 0.3 * b.shW, 96])
    p.rect(dark(top, 0.24), CX - 0.3, b.sh + 2, 0.8, b.hip - b.sh)
    p.poly(light(top, 0.12), [CX - b.shW, b.sh, CX + b.shW, b.sh, CX + b.shW, b.sh + 1.2, CX - b.shW, b.sh + 1.2])
  })
  nape(f)
  p.part = 'arms'
  arms(f)
  p.part = 'worn'
  paintAll(ARM_PIECES, f)
  p.part = 'slung'
  // From behind, the hair faces the viewer, so its main tone replaces the shade tone. This works
  // on a copy; f keeps the original tones.
  figBackHair(new Fig(p, { ...tones, hairSh: tones.hair }, look, b))
  figBackAcc(f)
}
