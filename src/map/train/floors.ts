// The floors of the train: stone, carpets, boards and plates.
import type { TilePen } from '../../art/tile-pen.ts'
import { hash } from '../../core/math.ts'
import type { Car } from './car.ts'
import type { CarPalette } from './car-palettes.ts'

interface Cell {
  readonly x: number
  readonly y: number
  /** Above or below begins another floor. */
  readonly edgeU: boolean
  readonly edgeD: boolean
  /**
   * Painters ask for a different i for each choice, so one tile can have a vein without a scratch.
   * floorTile derives the value from x, y and i alone.
   */
  r(i: number): number
}

type Painter = (P: TilePen, pal: CarPalette, cell: Cell) => void
type Floors = Readonly<Record<string, Painter | undefined>>

const { floor } = Math

/**
 * The dark lines come last, so the corners at (15, 0) and (0, 15) belong to the shaded side.
 * Painters call this after their base fill, which would cover it.
 */
function bevel(P: TilePen, lit: string, dark: string): void {
  P(0, 0, 16, 1, lit)
  P(0, 0, 1, 16, lit)
  P(15, 0, 1, 16, dark)
  P(0, 15, 16, 1, dark)
}

const plain: Painter = (P, { dark: [base, lit, dark] }, { r }) => {
  P(0, 0, 16, 16, base)
  bevel(P, lit, dark)
  if (r(7) > 0.6) P.line(3, 12, 12, 3, 'rgba(255, 255, 255, 0.05)')
}

const PLAIN_CARS: Floors = {
  /** Marble. */
  floor2(P, { trim }, { edgeU, edgeD, r }) {
    P(0, 0, 16, 16, '#d8d1c3')
    // With r from 0 up to 1 the vein starts at column 0 to 9 and ends at column 6 to 15, so both
    // ends stay within the tile.
    if (r(1) > 0.4) P.line(floor(10 * r(2)), 0, floor(10 * r(3)) + 6, 15, '#c4baa8')
    if (r(4) > 0.7) P.line(0, floor(12 * r(5)), 15, floor(12 * r(6)) + 3, '#cbc2b1')
    bevel(P, '#e8e3d8', '#bbb19f')
    // The band counts three dark rows and one row of trim, with the trim towards the middle. The
    // lower edge mirrors it, so a marble strip one tile high gets both bands.
    if (edgeU) {
      P(0, 0, 16, 3, '#1e1a24')
      P(0, 3, 16, 1, trim)
    }
    if (!edgeD) return
    P(0, 12, 16, 1, trim)
    P(0, 13, 16, 3, '#1e1a24')
  },
  /** A red carpet. */
  floor3(P, _pal, { x, y, edgeU, edgeD }) {
    P(0, 0, 16, 16, '#741a20')
    P.dither(0, 0, 16, 16, '#6a161c', (x + y) % 2)
    for (const [dx, dy] of [
      [0, 0],
      [8, 0],
      [0, 8],
      [8, 8],
    ]) {
      P(dx + 3, dy + 1, 2, 6, '#92302e')
      P(dx + 1, dy + 3, 6, 2, '#92302e')
      // Both arms cover these four pixels, so the bright centre has to follow them.
      P(dx + 3, dy + 3, 2, 2, '#b04438')
    }
    if (edgeU) P(0, 0, 16, 1, '#3a0c10')
    if (edgeD) P(0, 15, 16, 1, '#3a0c10')
  },
  /** A checkerboard. */
  floor4(P) {
    P(0, 0, 16, 16, '#d4cdbd')
    // Two squares of 8 pixels fill a tile, so the pattern runs on from tile to tile without asking
    // for x or y.
    P(8, 0, 8, 8, '#2a2731')
    P(0, 8, 8, 8, '#2a2731')
    P(0, 0, 16, 1, 'rgba(255, 255, 255, 0.12)')
  },
  /** A teal carpet. */
  floor5(P, _pal, { x, edgeU, edgeD }) {
    P(0, 0, 16, 16, '#2c6c6e')
    P.dither(0, 0, 16, 16, '#286266')
    for (let i = (16 * x) % 6; i < 16; i += 6) P.dot(i, 8, '#4a9a94')
    if (edgeU) {
      P(0, 0, 16, 1, '#1a3a3c')
      P(0, 1, 16, 1, '#6ab8b0')
    }
    if (!edgeD) return
    P(0, 14, 16, 1, '#6ab8b0')
    P(0, 15, 16, 1, '#1a3a3c')
  },
  stairs(P, { trim }) {
    for (let x = 0; x < 16; x += 4) {
      P(x, 0, 4, 16, '#741a20')
      P(x, 0, 1, 16, trim)
      P(x + 3, 0, 1, 16, '#3a0c10')
    }
  },
  door(P, { dark: [base, lit, dark], trim }) {
    P(0, 0, 16, 16, base)
    P(0, 0, 16, 3, '#3a2a1a')
    P(0, 3, 16, 1, trim)
    // The posts run the full height and cut through the band above, while the lit threshold is
    // drawn later and runs across their feet.
    P(1, 0, 1, 16, dark)
    P(14, 0, 1, 16, dark)
    P(0, 15, 16, 1, lit)
  },
}

/**
 * Entries after the spread replace those of the plain cars, so the lab has its own floor and
 * floor5 but shares marble, red carpet, checkerboard, stairs and door.
 */
const LAB: Floors = {
  ...PLAIN_CARS,
  floor(P, { dark: [base, lit, dark] }, { r }) {
    P(0, 0, 16, 16, base)
    bevel(P, lit, dark)
    for (const x of [2, 13]) for (const y of [2, 13]) P.dot(x, y, '#4a5462')
    // Only the row at 7 is odd, so its dots move one pixel to the right, to 5, 8 and 11, between
    // rows at 4, 7 and 10.
    if (r(1) > 0.55) for (const y of [4, 7, 10]) for (const x of [4, 7, 10]) P.dot(x + (y % 2), y, '#333b46')
  },
  /** A dark lane between two strips of light. */
  floor5(P, { glow }, { x, y, edgeU, edgeD }) {
    P(0, 0, 16, 16, '#1d2530')
    P.dither(0, 0, 16, 16, '#212a36', (x + y) % 2)
    if (edgeU) {
      P(0, 0, 16, 1, '#0e141a')
      P(0, 1, 16, 1, glow)
      P(0, 2, 16, 1, 'rgba(90, 216, 255, 0.25)')
      P(x % 2 ? 2 : 10, 6, 4, 1, '#2f6f86')
    }
    if (!edgeD) return
    P(0, 13, 16, 1, 'rgba(90, 216, 255, 0.25)')
    P(0, 14, 16, 1, glow)
    P(0, 15, 16, 1, '#0e141a')
    P(x % 2 ? 10 : 2, 9, 4, 1, '#2f6f86')
  },
}

/** Two by two squares in two colours that change places from one to the next. */
function squares(P: TilePen, { x, y }: Cell, odd: string, even: string): void {
  // The top left square of tile (0, 0) has the sum 0 and takes the even colour; in tile (1, 0) the
  // sum is 1 and it takes the odd one.
  for (const i of [0, 1]) for (const j of [0, 1]) P(8 * i, 8 * j, 8, 8, (i + j + x + y) % 2 ? odd : even)
}

const planks: Painter = (P, { dark: [base, lit, dark] }, { x, y, r }) => {
  P(0, 0, 16, 16, base)
  for (let row = 0; row < 16; row += 4) {
    if ((row / 4 + y) % 2) P(0, row, 16, 1, lit)
    P(0, row + 3, 16, 1, dark)
    // The joint between two boards. For x = 1, y = 0 the rows 0, 4, 8 and 12 put it at columns 8,
    // 14, 6 and 12. The remainder plus one stays within 1 to 14, so no joint falls on the tile's
    // border.
    P((((7 * x + 3 * y + row) * 5) % 14) + 1, row, 1, 4, dark)
  }
  if (r(2) > 0.5) P(2, 5, 10, 1, lit)
}

/**
 * Nothing is inherited here: a kind without an entry, such as a door, is painted as planks.
 */
const ROOM: Floors = {
  /** Tiles of the bathroom. */
  floor2(P, _pal, cell) {
    squares(P, cell, '#e8f2f8', '#c8dce8')
    // The joints take the last column and row of each square, so they keep a distance of 8 pixels
    // across tile borders too.
    for (const i of [7, 15]) {
      P(i, 0, 1, 16, '#9ab4c4')
      P(0, i, 16, 1, '#9ab4c4')
    }
  },
  floor3(P, { trim }, { x, y, edgeU, edgeD }) {
    P(0, 0, 16, 16, '#2c3858')
    P.dither(0, 0, 16, 16, '#344266', (x + y) % 2)
    if (edgeU) P(0, 0, 16, 2, trim)
    if (edgeD) P(0, 14, 16, 2, trim)
  },
  floor4: (P, _pal, cell) => squares(P, cell, '#3e4c66', '#d8d2c4'),
  /** Night, between two lines of neon. */
  floor5(P, _pal, { x, y, edgeU, edgeD }) {
    P(0, 0, 16, 16, '#221e38')
    P.dither(0, 0, 16, 16, '#2a2444', (x + y) % 2)
    if (edgeU) P(0, 0, 16, 1, '#5ad8ff')
    if (edgeD) P(0, 15, 16, 1, '#ff60b8')
  },
  stairs(P, { trim }) {
    for (let row = 0; row < 16; row += 4) {
      P(0, row, 16, 4, '#8a5a34')
      P(0, row, 16, 1, trim)
      P(0, row + 3, 16, 1, '#4a2c18')
    }
  },
}

/** An open tile with its shadows. */
export function floorTile(P: TilePen, pal: CarPalette, x: number, y: number, car: Car): void {
  const kind = car.floorKind(x, y)
  const id = car.map.def.car
  // A border needs an open neighbour in the same car with another kind of floor. Beside a wall or
  // the end of the car there is none.
  const edge = (dy: number): boolean => car.inside(x, y + dy) && !car.isWall(x, y + dy) && car.floorKind(x, y + dy) !== kind
  // Both coordinates move with i: tile (2, 1) with i = 4 asks for hash(30, 19, 51).
  const r = (i: number): number => hash(13 * x + i, 7 * y + 3 * i, 51)
  const [floors, usual] = id === 'room' ? [ROOM, planks] : [id === 'lab' ? LAB : PLAIN_CARS, plain]
  // A kind that the car's table lacks falls back to its usual floor, so a new kind shows something
  // before it has a painter.
  const paint = floors[kind] ?? usual
  paint(P, pal, { x, y, edgeU: edge(-1), edgeD: edge(1), r })
  // The shadows are translucent and must follow the floor, whose base fill would wipe them out.
  // The one under a wall is strong for three rows and weak for two more.
  if (car.isWall(x, y - 1)) {
    P(0, 0, 16, 3, 'rgba(0, 0, 0, 0.35)')
    P(0, 3, 16, 2, 'rgba(0, 0, 0, 0.15)')
  }
  if (car.role(x - 1, y) === 'roof') P(0, 0, 2, 16, 'rgba(0, 0, 0, 0.3)')
  if (car.role(x + 1, y) === 'roof') P(14, 0, 2, 16, 'rgba(0, 0, 0, 0.3)')
}
