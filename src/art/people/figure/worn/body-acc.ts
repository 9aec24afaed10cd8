// What figures wear over body, garments and arms, in painting order.
import type { Fig } from '../fig.ts'
import { ARM_PIECES } from './arm-pieces.ts'
import { CARRIED, drawnSword, HUNG, IN_LEFT, IN_RIGHT } from './carried.ts'
import { ARMOUR } from './front-armour.ts'
import { DRAPES } from './front-drapes.ts'
import { PANELS } from './front-panels.ts'
import { likeBust } from './like-bust.ts'
import { paintAll } from './piece.ts'
import { PROPS } from './props.ts'
import { STRAPS } from './straps.ts'
import { BELT_PIECES, TRUNK_PIECES } from './waist-pieces.ts'

const UNDER = [...ARM_PIECES, ...TRUNK_PIECES]
const OVER = [...PANELS, ...DRAPES, ...ARMOUR, ...BELT_PIECES, ...STRAPS, ...CARRIED]

export function figBodyAcc(f: Fig): void {
  paintAll(UNDER, f)
  likeBust(f)
  paintAll(OVER, f)
  f.p.part = 'hung'
  paintAll(HUNG, f)
  f.p.part = 'leftHand'
  paintAll(IN_LEFT, f)
  paintAll(PROPS, f)
  f.p.part = 'rightHand'
  paintAll(IN_RIGHT, f)
  drawnSword(f)
}
