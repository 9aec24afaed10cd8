// Floors and walls of rooms: tiles, boards, carpets, wallpaper over a wainscot, tall windows with curtains.
import type { TilePen } from '../../../art/tile-pen.ts'
import { hash } from '../../../core/math.ts'
import type { Sides } from '../../kinds.ts'
import type { FaceRole, LandPalette, TileEnv } from '../../lands/kit.ts'
import { scatter } from './scatter.ts'

const { floor } = Math

const onFloor = scatter(13, 7, 1, 3, 181)

export function insideFloor(P: TilePen, Z: LandPalette, kind: string, e: TileEnv): void {
  const { x, y, same } = e
  switch (kind) {
    case 'floor2': {
      const [wood, lit, dark] = Z.ground2
      P(0, 0, 16, 16, wood)
      for (let row = 0; row < 4; row++) {
        P(0, 4 * row, 16, 1, lit)
        P(0, 4 * row + 3, 16, 1, dark)
        P(row % 2 ? 9 : 3, 4 * row, 1, 3, dark)
      }
      return
    }
    case 'floor3':
    case 'floor5': {
      const [wool, lit, dark] = (kind === 'floor5' && Z.ground5) || Z.ground3
      P(0, 0, 16, 16, wool)
      if (kind === 'floor3') P.dither(0, 0, 16, 16, dark, x + y)
      if (!same.u) P(0, 0, 16, 2, dark)
      if (!same.d) P(0, 14, 16, 2, dark)
      if (!same.l) P(0, 0, 2, 16, dark)
      if (!same.r) P(14, 0, 2, 16, dark)
      // The inner line turns with the border.
      const [left, right] = [same.l ? 0 : 2, same.r ? 16 : 14]
      const [top, bottom] = [same.u ? 0 : 2, same.d ? 16 : 14]
      if (!same.u) P(left, 2, right - left, 1, lit)
      if (!same.d) P(left, 13, right - left, 1, lit)
      if (!same.l) P(2, top, 1, bottom - top, lit)
      if (!same.r) P(13, top, 1, bottom - top, lit)
      return
    }
    case 'floor4': {
      const [stone, contrast, joint] = Z.ground4 ?? Z.ground
      P(0, 0, 16, 16, stone)
      P.tri([8, 2, 14, 8, 8, 14, 2, 8], contrast)
      P(0, 0, 16, 1, joint)
      P(0, 0, 1, 16, joint)
      return
    }
  }
  const r = onFloor(e)
  const [stone, lit, dark] = Z.ground
  P(0, 0, 16, 16, stone)
  P(0, 0, 16, 1, lit)
  P(0, 0, 1, 16, lit)
  P(15, 0, 1, 16, dark)
  P(0, 15, 16, 1, dark)
  if (r(1) > 0.6) P(2 + floor(6 * r(2)), 3 + floor(9 * r(3)), 3 + floor(4 * r(4)), 1, dark)
}

const CURTAIN = '#8a2a2a'

function curtains(P: TilePen, y: number): void {
  P(1, y, 3, 16 - y, CURTAIN)
  P(12, y, 3, 16 - y, CURTAIN)
  P(1, y, 1, 16 - y, '#b84a3a')
}

function upperWall(P: TilePen, Z: LandPalette, kind: string, e: TileEnv, { l, r }: Sides): void {
  const [light, dark] = Z.trim
  const [leaf, lit, low] = Z.door
  const top = e.top ? 5 : 2
  if (e.top) {
    P(0, 0, 16, 3, light)
    P(0, 3, 16, 1, dark)
  }
  if (kind === 'window') {
    P(3, top, 10, 16 - top, Z.frame)
    P(4, top + 1, 8, 15 - top, Z.glass[0])
    P(5, top + 1, 2, 15 - top, Z.glass[1])
    P(7, top, 2, 16 - top, Z.frame)
    curtains(P, top)
  } else if (kind === 'gate') {
    P(0, top, 16, 16 - top, low)
    P(7, top, 2, 16 - top, lit)
  } else if (kind === 'housedoor') {
    P(2, top, 12, 16 - top, dark)
    P(3, top + 1, 10, 15 - top, leaf)
    P(3, top + 1, 10, 1, lit)
  } else if (l && r && hash(e.x, e.y, 191) > 0.82) {
    P(4, 6, 8, 7, dark)
    P(5, 7, 6, 5, Z.glass[1])
    P(8, 8, 2, 2, light)
  }
}

function lowerWall(P: TilePen, Z: LandPalette, kind: string): void {
  const [light, dark] = Z.trim
  const [leaf, lit, low] = Z.door
  P(0, 6, 16, 2, light)
  P(0, 8, 16, 8, Z.base)
  P(0, 8, 16, 1, dark)
  for (const x of [2, 10]) {
    P(x, 10, 5, 4, dark)
    P(x + 1, 11, 3, 2, Z.base)
  }
  P(0, 15, 16, 1, '#000000')
  if (kind === 'window') {
    P(3, 0, 10, 6, Z.frame)
    P(4, 0, 8, 5, Z.glass[0])
    P(5, 0, 2, 5, Z.glass[1])
    P(7, 0, 2, 6, Z.frame)
    P(2, 6, 12, 2, light)
    P(1, 0, 3, 7, CURTAIN)
    P(12, 0, 3, 7, CURTAIN)
    P(1, 0, 1, 7, '#b84a3a')
  } else if (kind === 'housedoor') {
    P(2, 0, 12, 16, dark)
    P(3, 0, 10, 15, leaf)
    P(7, 0, 1, 15, low)
    P.dot(6, 8, light)
    P.dot(9, 8, light)
  } else if (kind === 'gate') {
    P(0, 0, 16, 16, leaf)
    P(7, 0, 2, 16, low)
    P(0, 0, 16, 1, lit)
  }
}

export function insideWall(P: TilePen, Z: LandPalette, role: FaceRole, kind: string, e: TileEnv, sides: Sides): void {
  const [paper, stripe, dark] = Z.face
  P(0, 0, 16, 16, paper)
  for (let x = 1; x < 16; x += 4) P(x, 0, 1, 16, stripe)
  if (role === 'high') upperWall(P, Z, kind, e, sides)
  else lowerWall(P, Z, kind)
  if (!sides.l) P(0, 0, 2, 16, dark)
  if (!sides.r) P(14, 0, 2, 16, dark)
}
