// Once all tiles are painted, green covers the straight lines between them: leaves hang out of woods, turf over cliffs.
import type { Area, TilePen } from '../../../art/tile-pen.ts'
import { hash } from '../../../core/math.ts'
import { TILE_U } from '../../layer.ts'
import type { TownPalette } from '../lands.ts'
import { clump } from './woods.ts'

const { floor } = Math

type Is = (dx: number, dy: number) => boolean
type Scatter = (n: number) => number

function woodEdge(P: TilePen, { leaf, grass }: TownPalette, isWood: Is, r: Scatter): void {
  const isLow = !isWood(0, 1)
  for (const side of [-1, 1]) {
    if (isWood(side, 0)) continue
    const edge = side < 0 ? 0 : 15
    if (isLow) clump(P, leaf, edge, 1, 5)
    else for (let i = 0; i < 3; i++) clump(P, leaf, edge + side * floor(4 * r(i + side + 2)), 2 + 6 * i, 4 + floor(2 * r(i + 6)))
  }
  if (!isWood(0, -1)) for (let i = 0; i < 4; i++) clump(P, leaf, 1 + 4 * i, 2 - floor(4 * r(i + 9)), 4 + floor(2 * r(i + 13)))
  if (!isLow) return
  // The lowest branches, and grass between the roots.
  P(0, 3, 16, 3, 'rgba(8, 24, 14, 0.5)')
  for (let i = 0; i < 4; i++) clump(P, leaf, 2 + 4 * i, floor(3 * r(i + 17)) - 1, 4)
  for (let i = 0; i < 7; i++) P(floor(16 * r(i + 21)), 13 + floor(3 * r(i + 29)), 1, 4, grass[i % 2 ? 2 : 0])
}

/** A path that runs into a hill leads into a cave. */
function cave(P: TilePen, { cliff: [, lit, , deep] }: TownPalette, goesOn: Is): void {
  const [from, to] = [goesOn(-1, 1) ? 0 : 2, goesOn(1, 1) ? 16 : 14]
  P(from, 3, to - from, 13, deep)
  P(from, 2, to - from, 1, lit)
  P(from ? from + 1 : 0, 4, to - from - (from ? 1 : 0) - (to < 16 ? 1 : 0), 12, '#1a1218')
  if (from) {
    P(0, 4, 2, 12, lit)
    P(2, 3, 3, 2, deep)
  }
  if (to < 16) {
    P(14, 4, 2, 12, lit)
    P(11, 3, 3, 2, deep)
  }
}

function hillEdge(P: TilePen, { turf, stone, cliff }: TownPalette, isRock: Is, r: Scatter): void {
  const [green, lit, dark] = turf
  const isFace = !isRock(0, 2) || !isRock(0, 1)
  for (const side of [-1, 1]) {
    if (isRock(side, 0)) continue
    const edge = side < 0 ? 0 : 15
    if (isFace) {
      P(edge, 0, 1, 15, cliff[3])
      if (isRock(0, 1)) continue
      // What has rolled down.
      P.oval(edge + side, 14, 4, 2, cliff[3])
      P.oval(edge + side, 13, 4, 2, stone[2])
      P.oval(edge + side - 1, 12, 2, 1, stone[1])
      continue
    }
    for (let i = 0; i < 4; i++) {
      const y = 2 + 4 * i
      P.oval(edge - side, y, 2 + floor(2 * r(i)), 2, dark)
      P.oval(edge - 2 * side, y - 1, 2 + floor(2 * r(i)), 2, i % 2 ? lit : green)
    }
  }
  if (isRock(0, -1) || isFace) return
  for (let i = 0; i < 4; i++) {
    const x = 2 + 4 * i
    P.oval(x, 1, 3, 1 + floor(2 * r(i + 5)), dark)
    P.oval(x, 2, 3, 1 + floor(2 * r(i + 5)), i % 2 ? lit : green)
  }
}

/** Trees in a town have a bed of their own between the stones. */
function bed(P: TilePen, { stone, grass }: TownPalette): void {
  P.oval(8, 12, 9, 5, stone[3])
  P.oval(8, 11, 9, 5, stone[1])
  P.oval(8, 11, 7, 4, grass[2])
  P.oval(8, 12, 7, 3, grass[0])
  for (const [x, y] of [
    [3, 10],
    [12, 11],
    [6, 14],
    [10, 9],
  ])
    P(x, y, 1, 2, grass[1])
}

export function overgrow(P: TilePen, Z: TownPalette, tiles: Area, kindAt: (x: number, y: number) => string): void {
  if (Z.inside || Z.dungeon) return
  const [x0, y0, x1, y1] = tiles
  for (let y = y0; y < y1; y++) {
    for (let x = x0; x < x1; x++) {
      const kind = kindAt(x, y)
      const is: Is = (dx, dy) => kindAt(x + dx, y + dy) === kind
      const r: Scatter = (n) => hash(17 * x + n, 5 * y + n, 241)
      P.at(TILE_U * x, TILE_U * y)
      if (kind === 'wall' && Z.wall === 'forest') woodEdge(P, Z, is, r)
      else if (kind === 'rock') {
        hillEdge(P, Z, is, r)
        if (kindAt(x, y + 1) === 'road') cave(P, Z, (dx, dy) => kindAt(x + dx, y + dy) === 'road')
      } else if (kind === 'tree' && Z.town) bed(P, Z)
    }
  }
}
