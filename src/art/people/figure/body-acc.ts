// What figures wear over body, garments and arms, in painting order.
import { CARRIED, drawnSword } from './carried.ts'
import type { Fig } from './fig.ts'
import { ARMOUR } from './front-armour.ts'
import { DRAPES } from './front-drapes.ts'
import { PANELS } from './front-panels.ts'
import { paintAll } from './piece.ts'
import { STRAPS } from './straps.ts'

const PIECES = [...PANELS, ...DRAPES, ...ARMOUR, ...STRAPS, ...CARRIED]

export function figBodyAcc(f: Fig): void {
  paintAll(PIECES, f)
  drawnSword(f)
}
