// The walking sprite of a person, from the shadow on the ground to the hair.
import type { Dir } from '../../../world/map-def.ts'
import { dark, INK, mix } from '../../colours.ts'
import type { Look } from '../look.ts'
import { isMale, manFace, paletteOf } from '../palette.ts'
import type { Cells } from './cells.ts'

export function spriteBody(cells: Cells, look: Look, dir: Dir, frame: number): void {
  const R = cells.paint
  const tones = paletteOf(look)
  const male = isMale(look)
  const side = dir === 'left' || dir === 'right'
  const oy = look.body === 'small' ? 3 : 0
  const top = 11 + oy
  const hy = 2 + oy
  const legA = frame === 1 ? 1 : 0
  const legB = frame === 3 ? 1 : 0
  cells.shadow(4, 22, 8)
  const leg = look.low === 'pants' ? tones.lower : tones.legs
  R(side ? 8 : 9, 17, 3, 5 - legB, side ? dark(leg, 0.18) : leg)
  R(side ? 8 : 9, 21 - legB, 3, 1, tones.shoes)
  R(side ? 6 : 5, 17, 3, 5 - legA, leg)
  R(side ? 6 : 5, 21 - legA, 3, 1, tones.shoes)
  if (look.low && look.low !== 'pants') R(4, 15, 9, look.low === 'shorts' ? 2 : look.low === 'skirt' ? 3 : 6, tones.lower)
  if (side) {
    R(4, top, 9, 16 - top, tones.top)
    R(dir === 'left' ? 8 : 7, top + 1, 2, 4, tones.topSh)
  } else {
    R(male ? 3 : 4, top, male ? 11 : 9, 16 - top, tones.top)
    for (const x of male ? [2, 14] : [3, 13]) {
      R(x, top, 1, 5, tones.topSh)
      R(x, top + 4, 1, 1, tones.gloves ?? tones.skin)
    }
  }
  R(4, hy + 2, 9, 7, tones.skin)
  R(3, hy, 11, 3, tones.hair)
  if (dir === 'up') R(3, hy, 11, 8, tones.hair)
  else if (side) {
    R(dir === 'left' ? 8 : 4, hy + 2, 5, 5, tones.hair)
    R(dir === 'left' ? 5 : 11, hy + 5, 1, manFace(look) ? 1 : 2, mix(tones.eye, INK, 0.25))
  } else {
    R(3, hy + 3, 2, 3, tones.hair)
    R(12, hy + 3, 2, 3, tones.hair)
    for (const x of [6, 10]) R(x, hy + 5, 1, manFace(look) ? 1 : 2, mix(tones.eye, INK, 0.25))
  }
}
