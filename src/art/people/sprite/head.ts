// The head of a walking sprite: face, hair and eyes.
import { INK, mix } from '../../colours.ts'
import { manFace } from '../palette.ts'
import type { Doll } from './doll.ts'
import { behindHead, cap, frontHair, sideHair } from './hair.ts'

/**
 * Paints from the skin outwards: hair goes over the skin, eyes over the hair, and the visor last
 * because its plate has to hide the eyes.
 */
export function head(doll: Doll): void {
  const { R, tones, hy, view } = doll
  R(4, hy + 2, 9, 7, tones.skin)
  cap(doll)
  if (view === 'back') behindHead(doll)
  else if (view === 'front') frontHair(doll)
  else sideHair(doll)
  const { tips, back, tipsBand } = { ...doll.look, tips: tones.tips }
  // Only an explicit false turns the band off; undefined keeps it. It comes before the return for
  // the back view, so both flat views get it.
  if (tips && doll.flat && back === 'long' && tipsBand !== false) R(3, 13 + doll.oy, 10, 3, tips)
  if (view === 'back') return
  eyes(doll)
  if (doll.look.face === 'visor') visorFace(doll)
}

function eyes(doll: Doll): void {
  const { R, look, tones, hy } = doll
  const colour = mix(tones.eye, INK, 0.25)
  const man = manFace(look)
  if (!doll.flat) {
    R(doll.facing(5, 11), hy + 5, 1, man ? 1 : 2, colour)
    return
  }
  for (const x of [6, 10]) {
    if (man) {
      R(x, hy + 5, 1, 1, colour)
      // The brow sits one row above the eye and reaches outwards: columns 5 to 6 on one side, 10
      // to 11 on the other.
      R(x === 6 ? 5 : 10, hy + 4, 2, 1, tones.hairDk)
    } else {
      R(x, hy + 5, 1, 2, colour)
      if (look.eyeFade) R(x, hy + 6, 1, 1, tones.eye2)
    }
  }
  // Runs after the eyes because it covers one of them: the eye at column 6 lies within columns 5
  // to 6.
  if (look.bangs === 'hide') R(5, hy + 4, 2, 3, tones.hair)
  if (look.bangs === 'eye') R(6, hy + 4, 1, 3, tones.hair)
}

function visorFace(doll: Doll): void {
  const { R, look, tones, hy } = doll
  const plate = look.visor || '#1c1d24'
  const ear = look.earCol || '#d8302e'
  if (doll.view === 'front') {
    R(5, hy + 3, 7, 4, plate)
    R(7, hy + 7, 3, 1, plate)
    R(5, hy + 5, 2, 1, tones.eye)
    R(10, hy + 5, 2, 1, tones.eye)
    R(3, hy + 4, 1, 2, ear)
    R(13, hy + 4, 1, 2, ear)
  } else {
    R(doll.facing(4, 8), hy + 3, 5, 4, plate)
    R(doll.facing(4, 11), hy + 5, 2, 1, tones.eye)
    R(doll.facing(9, 6), hy + 4, 2, 2, ear)
  }
}
