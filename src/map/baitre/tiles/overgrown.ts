// Once all tiles are painted, green covers the straight lines between them: leaves hang out of woods, turf over cliffs.
import { mix } from '../../../art/colours.ts'
import type { Area, TilePen } from '../../../art/tile-pen.ts'
import { hash } from '../../../core/math.ts'
import { TILE_U } from '../../layer.ts'
import type { TownPalette } from '../lands.ts'
import { paintShore } from './shores.ts'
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
  // Steps lead down, and a light burns at their foot.
  for (const [step, colour] of ['#3a2420', '#5c3a28', '#86583a'].entries()) {
    P(from + (from ? 1 : 0), 7 + 3 * step, to - from - (from ? 1 : 0) - (to < 16 ? 1 : 0), 3, colour)
    P(from + (from ? 1 : 0), 7 + 3 * step, to - from - (from ? 1 : 0) - (to < 16 ? 1 : 0), 1, mix(colour, '#ffb060', 0.3))
  }
  if (from) {
    P(0, 4, 2, 12, lit)
    P(2, 3, 3, 2, deep)
  }
  if (to < 16) {
    P(14, 4, 2, 12, lit)
    P(11, 3, 3, 2, deep)
  }
}

/** Raised ground: its sides fall off in the shade, and the sun catches the rim above them. */
function hillTop(P: TilePen, { turf, grass, cliff }: TownPalette, x: number, y: number, isRock: Is): void {
  const rim = mix(turf[1], '#fff8b0', 0.4)
  paintShore(
    P,
    x,
    y,
    (dx, dy) => !isRock(dx, dy),
    (distance, isBack, px) => {
      if (distance < 0.6) return grass[2]
      if (distance < 1.8) return isBack ? grass[3] : cliff[3]
      if (!isBack && distance < 5) return px < 8 ? cliff[0] : cliff[2]
      if (distance < (isBack ? 3.6 : 6.6)) return rim
      return distance < 8.4 ? turf[1] : undefined
    },
  )
}

function hillSide(P: TilePen, { stone, cliff }: TownPalette, isRock: Is): void {
  for (const side of [-1, 1]) {
    if (isRock(side, 0)) continue
    const edge = side < 0 ? 0 : 15
    P(edge, 0, 1, 15, cliff[3])
    if (side > 0) P(11, 3, 4, 12, 'rgba(50, 24, 20, 0.35)')
    if (isRock(0, 1)) continue
    // What has rolled down.
    P.oval(edge + side, 14, 4, 2, cliff[3])
    P.oval(edge + side, 13, 4, 2, stone[2])
    P.oval(edge + side - 1, 12, 2, 1, stone[1])
  }
}

/** Raised ground throws its shadow down and to the right. */
function hillShadow(P: TilePen, isRock: Is): void {
  const shade = 'rgba(10, 44, 44, 0.26)'
  if (isRock(0, -1)) for (const h of [6, 10]) P(0, 0, 16, h, shade)
  else if (isRock(-1, 0)) for (const w of [5, 9]) P(0, 0, w, 16, shade)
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

/** Flowers and high grass along a way, ferns and mushrooms under the edge of a wood. */
function verge(P: TilePen, { grass: [base, lit, dark, deep], bloom }: TownPalette, isShady: boolean, r: Scatter): void {
  for (let i = 0; i < 6; i++) {
    const [x, y, h] = [floor(15 * r(i)), 5 + floor(9 * r(i + 7)), 3 + floor(3 * r(i + 14))]
    P(x, y - h + 2, 1, h, i % 3 ? dark : deep)
    P(x + 1, y - h + 1, 1, h, i % 2 ? lit : base)
    if (r(i + 21) < 0.5) continue
    if (isShady) {
      P(x - 1, y, 4, 2, i % 2 ? '#c8503c' : '#d8b078')
      P(x, y, 1, 1, '#fff4dc')
      P(x, y + 2, 2, 2, '#f0e4c8')
    } else {
      P(x - 1, y - h, 3, 2, bloom[floor(r(40) * bloom.length)])
      P(x, y - h, 1, 1, '#fff4b0')
    }
  }
}

export function overgrow(P: TilePen, Z: TownPalette, tiles: Area, kindAt: (x: number, y: number) => string): void {
  if (Z.dungeon) return
  const [x0, y0, x1, y1] = tiles
  for (let y = y0; y < y1; y++) {
    for (let x = x0; x < x1; x++) {
      const kind = kindAt(x, y)
      const is: Is = (dx, dy) => kindAt(x + dx, y + dy) === kind
      const r: Scatter = (n) => hash(17 * x + n, 5 * y + n, 241)
      P.at(TILE_U * x, TILE_U * y)
      if (!Z.town && !Z.inside && /^(floor|road)/.test(kind)) hillShadow(P, (dx, dy) => kindAt(x + dx, y + dy) === 'rock')
      if (kind === 'wall' && Z.wall === 'forest') woodEdge(P, Z, is, r)
      else if (kind === 'rock') {
        if (is(0, 1) && is(0, 2)) hillTop(P, Z, x, y, is)
        else hillSide(P, Z, is)
        if (kindAt(x, y + 1) === 'road') cave(P, Z, (dx, dy) => kindAt(x + dx, y + dy) === 'road')
      } else if (kind === 'tree' && Z.town) bed(P, Z)
      else if (Z.town || Z.inside) continue
      else if (kind === 'tree') for (const reach of [9, 14]) P.ell(9, 13, reach, 0.5 * reach, 'rgba(12, 48, 40, 0.16)')
      else if (kind === 'floor' && r(50) > 0.6) {
        const isShady = kindAt(x, y - 1) === 'wall'
        if (isShady || [-1, 1].some((d) => kindAt(x + d, y) === 'road' || kindAt(x, y + d) === 'road')) verge(P, Z, isShady, r)
      }
    }
  }
}
