// Inside the houses of Baitre: floors of wood, tiles and straw, rugs, panelled walls, and the beams above them.
import { mix } from '../../../art/colours.ts'
import type { TilePen, Tones } from '../../../art/tile-pen.ts'
import { hash } from '../../../core/math.ts'
import type { Sides } from '../../kinds.ts'
import type { FaceRole, TileEnv } from '../../lands/kit.ts'
import type { TownPalette } from '../lands.ts'
import { stones } from './streets.ts'

const { floor } = Math

function planks(P: TilePen, [base, lit, dark]: Tones, { x, y }: TileEnv): void {
  const r = (n: number): number => hash(13 * x + n, 7 * y + 3 * n, 221)
  P(0, 0, 16, 16, base)
  for (let row = 0; row < 16; row += 4) {
    P(0, row, 16, 1, lit)
    P(0, row + 3, 16, 1, dark)
    P((5 * x + 3 * (4 * y + row)) % 16, row, 1, 4, dark)
  }
  if (r(1) > 0.85) P(floor(14 * r(2)) + 1, floor(14 * r(3)) + 1, 1, 1, dark)
}

/** Runs on over all its tiles; only its outer edge has a border. */
export function rug(P: TilePen, [base, gold, dark]: Tones, { x, y, same }: TileEnv): void {
  P(0, 0, 16, 16, base)
  if ((x + y) % 2 === 0) {
    P.tri([8, 4, 12, 8, 8, 12, 4, 8], gold)
    P.tri([8, 6, 10, 8, 8, 10, 6, 8], dark)
  } else P(7, 7, 2, 2, dark)
  if (!same.l) {
    P(0, 0, 2, 16, dark)
    P(2, 0, 1, 16, gold)
  }
  if (!same.r) {
    P(14, 0, 2, 16, dark)
    P(13, 0, 1, 16, gold)
  }
  if (!same.u) {
    P(0, 0, 16, 2, dark)
    P(same.l ? 0 : 2, 2, 16 - (same.l ? 0 : 2) - (same.r ? 0 : 2), 1, gold)
  }
  if (same.d) return
  P(0, 14, 16, 2, dark)
  P(same.l ? 0 : 2, 13, 16 - (same.l ? 0 : 2) - (same.r ? 0 : 2), 1, gold)
  for (let i = 0; i < 16; i += 2) P(i, 15, 1, 1, gold)
}

function straw(P: TilePen, [base, lit, dark]: Tones, { x, y }: TileEnv): void {
  const r = (n: number): number => hash(13 * x + n, 7 * y + 3 * n, 221)
  P(0, 0, 16, 16, base)
  for (let i = 0; i < 9; i++) {
    const [sx, sy] = [floor(14 * r(i)), 1 + floor(14 * r(i + 9))]
    P.line(sx, sy, sx + 2 + floor(3 * r(i + 18)), sy + (i % 3) - 1, i % 2 ? lit : dark)
  }
}

export function roomFloor(P: TilePen, Z: TownPalette, kind: string, e: TileEnv): void {
  if (kind === 'floor2') stones(P, e, Z.tile, 8, 8, 223)
  else if (kind === 'floor3') rug(P, Z.rug, e)
  else if (kind === 'floor4') straw(P, Z.straw, e)
  else planks(P, kind === 'floor5' ? Z.panel : Z.plank, e)
}

/** The boards above the rooms, their joints, and the beams that hold them. */
export const beams = ({ panel: [, , dark] }: TownPalette): readonly [board: string, joint: string, beam: string] => [
  mix(dark, '#140c10', 0.5),
  mix(dark, '#140c10', 0.72),
  mix(dark, '#140c10', 0.3),
]

/** The room is open above: its walls are seen as dark boards with a lit rim. */
export function ceiling(P: TilePen, Z: TownPalette, { x }: TileEnv, open: Sides, eave: boolean): void {
  const [panel, lit, dark] = Z.panel
  const [board, joint, beam] = beams(Z)
  P(0, 0, 16, 16, board)
  for (let column = 0; column < 16; column += 8) P(column, 0, 1, 16, joint)
  if (x % 4 === 0) P(3, 0, 3, 16, beam)
  if (open.l) {
    P(0, 0, 3, 16, panel)
    P(0, 0, 1, 16, lit)
    P(3, 0, 1, 16, dark)
  }
  if (open.r) {
    P(13, 0, 3, 16, panel)
    P(15, 0, 1, 16, lit)
    P(12, 0, 1, 16, dark)
  }
  if (open.u) {
    P(0, 0, 16, 3, panel)
    P(0, 0, 16, 1, lit)
    P(0, 3, 16, 1, dark)
  }
  if (!eave) return
  P(0, 12, 16, 4, panel)
  P(0, 12, 16, 1, lit)
  P(0, 15, 16, 1, dark)
}

function door(P: TilePen, Z: TownPalette, y: number, h: number): void {
  const [leaf, lit, dark] = Z.door
  P(3, y, 10, h, Z.panel[2])
  P(4, y + (y ? 1 : 0), 8, h, leaf)
  if (y) P(4, y + 1, 8, 1, lit)
  P(7, y ? y + 1 : 0, 2, h, dark)
}

const SKY = ['#bfe2f6', '#ffffff'] as const

export function roomFace(P: TilePen, Z: TownPalette, role: FaceRole, kind: string, { x }: TileEnv, sides: Sides): void {
  const [panel, lit, dark] = Z.panel
  const [plaster, plasterLit] = Z.plaster
  const isDoor = kind === 'housedoor' || kind === 'gate'
  P(0, 0, 16, 16, plaster)
  if (role === 'high') {
    P(0, 3, 16, 1, mix(plaster, dark, 0.35))
    P(0, 4, 16, 1, plasterLit)
    P(0, 0, 16, 3, panel)
    P(0, 0, 16, 1, lit)
    P(0, 2, 16, 1, dark)
    if (x % 4 === 0 && kind !== 'window') {
      P(7, 3, 2, 13, panel)
      P(7, 3, 1, 13, lit)
    }
    if (kind === 'window') {
      P(3, 4, 10, 12, dark)
      P(4, 5, 8, 11, SKY[0])
      P(4, 5, 8, 2, SKY[1])
      P(7, 5, 2, 11, dark)
      P(4, 9, 8, 1, dark)
    } else if (isDoor) door(P, Z, 4, 12)
  } else {
    P(0, 4, 16, 12, panel)
    P(0, 4, 16, 1, lit)
    P(0, 5, 16, 1, dark)
    for (const column of [1, 6, 11]) {
      P(column, 7, 4, 6, lit)
      P(column + 1, 8, 3, 5, dark)
      P(column + 1, 8, 2, 4, panel)
    }
    P(0, 15, 16, 1, '#140c10')
    if (kind === 'window') {
      P(3, 0, 10, 3, dark)
      P(4, 0, 8, 2, SKY[0])
      P(7, 0, 2, 2, dark)
      P(2, 3, 12, 2, panel)
      P(2, 3, 12, 1, lit)
    } else if (isDoor) {
      door(P, Z, 0, 15)
      P(10, 7, 1, 2, '#c8a050')
    }
  }
  if (!sides.l) P(0, 0, 2, 16, dark)
  if (!sides.r) P(14, 0, 2, 16, dark)
}
