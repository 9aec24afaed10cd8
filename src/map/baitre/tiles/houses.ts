// The houses of Baitre: plaster between timber beams, shutters, flower boxes, and a roof of clay tiles.
import type { TilePen, Tones } from '../../../art/tile-pen.ts'
import { hash } from '../../../core/math.ts'
import type { Sides } from '../../kinds.ts'
import type { FaceRole, TileEnv } from '../../lands/kit.ts'
import { windowLit } from '../../lands/layer.ts'
import type { TownPalette } from '../lands.ts'

const { floor } = Math

const UNDER_EAVE = '#2a1810'
const IRON = '#3a3a40'

function chimney(P: TilePen): void {
  P(5, 1, 6, 11, '#8a4a34')
  P(5, 1, 6, 1, '#b86a4a')
  P(4, 0, 8, 2, '#5a3a2a')
  P(6, 3, 1, 8, '#5a2a1a')
}

export function tileRoof(P: TilePen, [base, lit, dark]: Tones, { x, y }: TileEnv, open: Sides, eave: boolean): void {
  P(0, 0, 16, 16, base)
  for (let row = 0; row < 16; row += 4) {
    for (let column = row % 8 ? 3 : 0; column < 16; column += 6) {
      P(column, row, 4, 1, lit)
      P(column + 4, row, 1, 3, dark)
    }
    P(0, row + 3, 16, 1, dark)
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

function upperStorey(P: TilePen, Z: TownPalette, kind: string, { x, y, top }: TileEnv, { l, r }: Sides): void {
  const [beam, beamLit, beamDark] = Z.beam
  const [leaf, leafLit, leafDark] = Z.door
  P(0, 0, 16, 2, beam)
  P(0, 0, 16, 1, beamLit)
  if (top) P(0, 2, 16, 2, 'rgba(0, 0, 0, 0.25)')
  if (!l) {
    P(0, 0, 3, 16, beam)
    P(0, 0, 1, 16, beamLit)
  }
  if (!r) {
    P(13, 0, 3, 16, beam)
    P(15, 0, 1, 16, beamDark)
  }
  if (kind === 'house') {
    if (x % 3 === 1) P(7, 2, 2, 14, beam)
    if (x % 3 === 0 && hash(31 * x + 1, 7 * y + 1, 235) > 0.4) P.line(3, 15, 13, 3, beam, 2)
  } else if (kind === 'window') {
    const [shutter, shutterLit, shutterDark] = Z.shutter
    P(3, 4, 10, 10, beam)
    P(4, 5, 8, 8, windowLit(Z, x, y, 0.25) ? Z.lit : Z.glass[0])
    P(4, 5, 3, 2, Z.glass[1])
    P(7, 5, 2, 8, beam)
    P(4, 8, 8, 1, beam)
    P(1, 4, 2, 10, shutter)
    P(13, 4, 2, 10, shutter)
    P(1, 4, 1, 10, shutterLit)
    P(14, 4, 1, 10, shutterDark)
    P(2, 14, 12, 2, beamDark)
    P(3, 13, 2, 1, '#d83a3a')
    P(7, 13, 2, 1, '#ffe060')
    P(11, 13, 2, 1, '#d83a3a')
  } else if (kind === 'housedoor') {
    P(3, 5, 10, 11, beamDark)
    P(4, 6, 8, 10, leaf)
    P.oval(8, 6, 4, 2, leaf)
    P(7, 5, 2, 11, leafDark)
    P(4, 6, 8, 1, leafLit)
  } else if (kind === 'gate') {
    P(0, 4, 16, 12, beamDark)
    P(1, 5, 14, 11, leaf)
    for (const column of [2, 6, 10, 14]) P(column, 5, 1, 11, leafDark)
    P(0, 9, 16, 1, IRON)
  }
}

function groundStorey(P: TilePen, Z: TownPalette, kind: string, { x, y }: TileEnv, { l, r }: Sides): void {
  const [stone, stoneLit, stoneDark, stoneDeep] = Z.stone
  const [beam, beamLit, beamDark] = Z.beam
  const [leaf, , leafDark] = Z.door
  P(0, 11, 16, 5, stone)
  P(0, 11, 16, 1, stoneLit)
  P(x % 2 ? 9 : 5, 12, 1, 4, stoneDark)
  P(0, 15, 16, 1, stoneDeep)
  P(0, 10, 16, 1, beam)
  if (!l) {
    P(0, 0, 3, 11, beam)
    P(0, 0, 1, 11, beamLit)
  }
  if (!r) {
    P(13, 0, 3, 11, beam)
    P(15, 0, 1, 11, beamDark)
  }
  if (kind === 'window') {
    P(3, 1, 10, 8, beam)
    P(4, 2, 8, 6, windowLit(Z, x, y, 0.2) ? Z.lit : Z.glass[0])
    P(7, 2, 2, 6, beam)
    P(1, 1, 2, 8, Z.shutter[0])
    P(13, 1, 2, 8, Z.shutter[0])
  } else if (kind === 'housedoor') {
    P(3, 0, 10, 16, beamDark)
    P(4, 0, 8, 16, leaf)
    P(7, 0, 2, 16, leafDark)
    P(10, 7, 1, 2, '#c8a050')
    P(3, 15, 10, 1, '#000000')
  } else if (kind === 'gate') {
    P(0, 0, 16, 16, leaf)
    for (const column of [1, 5, 9, 13]) P(column, 0, 1, 16, leafDark)
    for (const row of [5, 10]) P(0, row, 16, 1, IRON)
    P(0, 15, 16, 1, '#000000')
  }
}

export function timberFace(P: TilePen, Z: TownPalette, role: FaceRole, kind: string, e: TileEnv, sides: Sides): void {
  const { x, y } = e
  const r = (n: number): number => hash(31 * x + n, 7 * y + n, 235)
  const [plaster, plasterLit] = Z.plaster
  P(0, 0, 16, 16, plaster)
  if ((7 * x + 3 * y) % 4 === 0) P(floor(10 * r(9)) + 2, floor(10 * r(10)) + 3, 3, 1, plasterLit)
  if (role === 'high') upperStorey(P, Z, kind, e, sides)
  else groundStorey(P, Z, kind, e, sides)
}
