// The head of a walking sprite: face, hair and eyes.
import { INK, mix } from '../../colours.ts'
import type { Look } from '../look.ts'
import { manFace } from '../palette.ts'
import type { Doll } from './doll.ts'
import { behindHead, cap, frontHair, sideHair } from './hair.ts'

export function head(doll: Doll): void {
  const { R, tones, hy, view } = doll
  R(4, hy + 2, 9, 7, tones.skin)
  cap(doll)
  if (view === 'back') behindHead(doll)
  else if (view === 'front') frontHair(doll)
  else sideHair(doll)
  if (tones.tips && doll.look.tipsBand !== false) {
    if (doll.look.back === 'long') tips(doll, tones.tips)
    else if (!doll.look.back || SHORT.includes(doll.look.back)) shortTips(doll, tones.tips)
  }
  roundHead(doll)
  if (view === 'back') return
  eyes(doll)
  if (doll.look.blush && view === 'front') {
    const blush = mix(tones.skin, '#ff6080', 0.4)
    R(5, hy + 7, 1, 1, blush)
    R(11, hy + 7, 1, 1, blush)
  }
  if (doll.look.face === 'visor') visorFace(doll)
}

/** The coloured ends of long hair: on the back, and before the shoulders. */
function tips({ R, tones, view, oy }: Doll, colour: string): void {
  if (view === 'back') {
    R(3, 13 + oy, 10, 3, colour)
    // The colour begins at another height in every strand.
    for (const [x, h] of [
      [3, 1],
      [5, 2],
      [8, 1],
      [10, 2],
      [12, 1],
    ]) {
      R(x, 13 + oy, 1, h, tones.hair)
    }
  } else if (view === 'front') {
    R(3, 12 + oy, 2, 4, colour)
    R(12, 12 + oy, 2, 4, colour)
  }
}

const SHORT: readonly Look['back'][] = ['shoulder', 'nape', 'wolf', 'short']

/** The coloured ends of short hair: below the ears and on the nape. */
function shortTips({ R, view, hy }: Doll, colour: string): void {
  if (view === 'front') {
    R(3, hy + 6, 1, 3, colour)
    R(13, hy + 6, 1, 3, colour)
  } else if (view === 'back') {
    R(3, hy + 7, 11, 2, colour)
    for (const x of [5, 8, 11]) R(x, hy + 7, 1, 1, mix(colour, '#000000', 0.25))
  } else {
    const x = view === 'left' ? 9 : 4
    R(x, hy + 7, 4, 2, colour)
  }
}

/** Heads have no corners; the light lies on the hair. */
function roundHead({ R, cells, look, tones, hy, view, oy }: Doll): void {
  const lit = mix(tones.hair, tones.hairHi, 0.6)
  R(view === 'right' ? 8 : 5, hy + 1, 3, 1, lit)
  cells.clear(3, hy)
  cells.clear(13, hy)
  const short = !look.back || look.back === 'short' || look.back === 'nape'
  if (short && view !== 'front') {
    // The neck is narrower than the head.
    for (const x of view === 'back' ? [4, 5, 11, 12] : view === 'left' ? [11, 12] : [4, 5]) cells.clear(x, 10 + oy)
    if (view !== 'back') R(view === 'left' ? 9 : 4, hy + 7, 4, 1, tones.hairSh)
  }
  if (view === 'back' || (look.sides && look.sides !== 'short' && look.sides !== 'none')) return
  const long = look.back && !['short', 'nape', 'wolf', 'tail', 'hightail', 'side'].includes(look.back)
  for (const x of view === 'front' ? [4, 12] : view === 'left' ? [4] : [12]) {
    if (long && view === 'front') R(x, 10 + oy, 1, 1, tones.hairSh)
    else cells.clear(x, 10 + oy)
  }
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
      R(x === 6 ? 5 : 10, hy + 4, 2, 1, tones.hairDk)
    } else {
      R(x, hy + 5, 1, 2, colour)
      if (look.eyeFade) R(x, hy + 6, 1, 1, tones.eye2)
    }
  }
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
