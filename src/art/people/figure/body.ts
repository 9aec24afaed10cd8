// The body of a full figure in its clothes, without the head.
import type { Pen } from '../../pen.ts'
import type { Look } from '../look.ts'
import type { PaletteTones } from '../palette.ts'
import { figBackHair } from './back-hair.ts'
import type { Build } from './bodies.ts'
import { arms } from './clothes/arms.ts'
import { behindLegs, coat } from './clothes/coats.ts'
import { collar, neck } from './clothes/collars.ts'
import { legwear } from './clothes/legwear.ts'
import { ballgown, gown, longSkirt, shorts, skirt, slitSkirt } from './clothes/skirts.ts'
import { trousers } from './clothes/trousers.ts'
import { Fig } from './fig.ts'
import { figBackAcc } from './worn/back-acc.ts'
import { figBodyAcc } from './worn/body-acc.ts'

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
  figBackHair(f)
  figBackAcc(f)
  behindLegs(f)
  legwear(f)
  if (look.low) LOWER[look.low]?.(f)
  coat(f)
  neck(f)
  collar(f)
  arms(f)
  figBodyAcc(f)
}
