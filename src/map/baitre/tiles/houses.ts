// The houses of Baitre: plaster between timber beams, shutters, flower boxes, and a roof of clay tiles.
import { mix } from '../../../art/colours.ts'
import type { TilePen, Tones } from '../../../art/tile-pen.ts'
import { hash } from '../../../core/math.ts'
import type { Sides } from '../../kinds.ts'
import type { FaceRole, TileEnv } from '../../lands/kit.ts'
import { windowLit } from '../../lands/layer.ts'
import type { TownPalette } from '../lands.ts'

const { floor } = Math

const UNDER_EAVE = '#2a1810'
const IRON = '#3a3a40'
const KNOB = '#c8a050'

function chimney(P: TilePen): void {
  P(11, 4, 3, 9, 'rgba(40, 10, 10, 0.3)')
  P(5, 1, 6, 11, '#b0735a')
  P(5, 1, 2, 11, '#d29a7c')
  P(9, 2, 2, 10, '#8a4a34')
  for (const y of [4, 7, 10]) P(5, y, 6, 1, '#8a4a34')
  P(4, -1, 8, 3, '#dcd2c4')
  P(4, 1, 8, 1, '#8d898b')
  P(6, -1, 4, 1, '#3a2620')
}

export function tileRoof(P: TilePen, [base, lit, dark]: Tones, { x, y }: TileEnv, open: Sides, eave: boolean): void {
  P(0, 0, 16, 16, base)
  for (let row = 0; row < 16; row += 4) {
    P(0, row + 3, 16, 1, dark)
    for (let column = row % 8 ? 3 : 0; column < 16; column += 6) {
      P(column, row, 4, 1, lit)
      P(column + 4, row, 1, 3, dark)
    }
  }
  // Some tiles are newer, some older than the rest.
  for (let i = 0; i < 2; i++) {
    const [column, row] = [hash(17 * x + i, 5 * y + i, 234), hash(17 * x + i, 5 * y + i, 236)].map((at) => floor(4 * at))
    P(3 * column + 1, 4 * row + 1, 4, 2, mix(base, i ? lit : dark, 0.45))
  }
  if (open.u) {
    P(0, 0, 16, 3, dark)
    P(0, 0, 16, 1, lit)
    P(0, 1, 16, 1, base)
  }
  if (open.l) {
    P(0, 0, 2, 16, dark)
    P(0, 0, 1, 16, UNDER_EAVE)
  }
  if (open.r) {
    P(14, 0, 2, 16, dark)
    P(15, 0, 1, 16, UNDER_EAVE)
  }
  if (!eave && !open.u && hash(17 * x + 1, 5 * y + 1, 233) > 0.94) chimney(P)
  if (!eave) return
  P(0, 12, 16, 2, dark)
  P(0, 12, 16, 1, lit)
  P(0, 14, 16, 2, UNDER_EAVE)
}

/** A window of the `w` × `h` pane at (x, y), between open shutters. */
function casement(P: TilePen, Z: TownPalette, y: number, h: number, isLit: boolean): void {
  const [beam] = Z.beam
  const [shutter, shutterLit, shutterDark] = Z.shutter
  P(3, y - 1, 10, h + 2, beam)
  P(4, y, 8, h, isLit ? Z.lit : Z.glass[0])
  P(4, y, 3, 2, isLit ? '#fff6d0' : Z.glass[1])
  P(9, y, 2, 1, isLit ? '#fff6d0' : Z.glass[1])
  P(7, y, 2, h, beam)
  P(4, y + (h >> 1) - 1, 8, 1, beam)
  for (const [x, tone] of [
    [1, shutterLit],
    [13, shutterDark],
  ] as const) {
    P(x, y - 1, 2, h + 2, shutter)
    P(x + (x > 8 ? 1 : 0), y - 1, 1, h + 2, tone)
  }
}

function upperStorey(P: TilePen, Z: TownPalette, kind: string, { x, y, top }: TileEnv, isLit: boolean): void {
  const [beam, beamLit, beamDark] = Z.beam
  const r = (n: number): number => hash(31 * x + n, 7 * y + n, 235)
  const [leaf, leafLit, leafDark] = Z.door
  if (kind === 'house') {
    if (x % 3 === 1) {
      P(7, 2, 2, 14, beam)
      P(7, 2, 1, 14, beamLit)
    }
    if (x % 3 === 0 && r(1) > 0.4) P.line(3, 15, 13, 3, beam, 2)
  } else if (kind === 'window') {
    casement(P, Z, 5, 8, isLit)
    P(2, 14, 12, 2, beamDark)
    P(2, 13, 12, 1, Z.grass[2])
    for (const [column, petals] of [
      [3, '#e8443c'],
      [7, '#ffe060'],
      [11, '#e8443c'],
    ] as const) {
      P(column, 13, 2, 1, petals)
      P(column, 12, 1, 1, petals)
    }
  } else if (kind === 'housedoor') {
    P(3, 5, 10, 11, beamDark)
    P.oval(8, 6, 4, 2, leaf)
    P(4, 6, 8, 10, leaf)
    P(5, 6, 6, 1, leafLit)
    P(7, 5, 2, 11, leafDark)
  } else if (kind === 'gate') {
    P(0, 4, 16, 12, beamDark)
    P(0, 4, 16, 1, beamLit)
    P(1, 6, 15, 10, leaf)
    for (const column of [2, 6, 10, 14]) P(column, 6, 1, 10, leafDark)
    P(0, 9, 16, 2, IRON)
    P(0, 9, 16, 1, '#74747e')
  }
  P(0, 0, 16, 2, beam)
  P(0, 0, 16, 1, beamLit)
  if (top) P(0, 2, 16, 2, 'rgba(0, 0, 0, 0.25)')
}

/** Where there is a storey above, the door reaches up into it. */
function houseDoor(P: TilePen, Z: TownPalette, up: number): void {
  const [, , beamDark] = Z.beam
  const [leaf, lit, dark] = Z.door
  P(2, -up, 12, 16 + up, beamDark)
  if (up) {
    P(1, -up - 1, 14, 2, Z.stone[1])
    P(1, -up, 14, 1, Z.stone[2])
  }
  P(3, 1 - up, 10, 14 + up, leaf)
  P(3, 1 - up, 10, 1, lit)
  P(3, 1 - up, 1, 14 + up, lit)
  for (const x of [6, 10]) P(x, 2 - up, 1, 13 + up, dark)
  if (up) {
    P(5, 3 - up, 6, 4, Z.glass[0])
    P(5, 3 - up, 2, 2, Z.glass[1])
    P(8, 3 - up, 1, 4, dark)
  }
  P(3, 3, 10, 1, IRON)
  P(3, 11, 10, 1, IRON)
  P(11, 6, 1, 3, KNOB)
  P(2, 15, 12, 1, '#000000')
}

function groundStorey(P: TilePen, Z: TownPalette, kind: string, { x, top }: TileEnv, isLit: boolean): void {
  const [stone, stoneLit, stoneDark, stoneDeep] = Z.stone
  const [beam] = Z.beam
  P(0, 10, 16, 1, beam)
  P(0, 11, 16, 5, stone)
  P(0, 11, 16, 1, stoneLit)
  P(x % 2 ? 9 : 5, 12, 1, 4, stoneDark)
  P(0, 15, 16, 1, stoneDeep)
  if (kind === 'window') casement(P, Z, 2, 6, isLit)
  else if (kind === 'housedoor') houseDoor(P, Z, top ? 0 : 7)
  else if (kind === 'gate') {
    const [leaf, , dark] = Z.door
    P(0, 0, 16, 16, leaf)
    for (const column of [1, 5, 9, 13]) P(column, 0, 1, 16, dark)
    for (const row of [5, 10]) {
      P(0, row, 16, 2, IRON)
      P(0, row, 16, 1, '#74747e')
    }
    P(0, 15, 16, 1, '#000000')
  }
}

export function timberFace(P: TilePen, Z: TownPalette, role: FaceRole, kind: string, e: TileEnv, sides: Sides): void {
  const { x, y } = e
  const r = (n: number): number => hash(31 * x + n, 7 * y + n, 235)
  const [beam, beamLit, beamDark] = Z.beam
  const [plaster, plasterLit] = Z.plasters?.[e.house % Z.plasters.length] ?? Z.plaster
  P(0, 0, 16, 16, plaster)
  if ((7 * x + 3 * y) % 4 === 0) P(floor(10 * r(9)) + 2, floor(10 * r(10)) + 3, 3, 1, plasterLit)
  const isLit = windowLit(Z, x, y)
  if (role === 'high') upperStorey(P, Z, kind, e, isLit)
  else groundStorey(P, Z, kind, e, isLit)
  const h = role === 'high' ? 16 : 11
  if (!sides.l) {
    P(0, 0, 3, h, beam)
    P(0, 0, 1, h, beamLit)
  }
  if (!sides.r) {
    P(13, 0, 3, h, beam)
    P(15, 0, 1, h, beamDark)
  }
}
