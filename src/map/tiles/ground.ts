// The plain ground of each theme: plates, carpet, snow, paving, boards, rock, ice.
import type { TilePainter } from '../../art/tile-pen.ts'
import { hash } from '../../core/math.ts'
import type { TileTheme } from '../themes.ts'
import type { TileEnv } from './env.ts'

/** The n-th number of a tile, from 0 up to 1: always the same one. */
type Scatter = (n: number) => number

/**
 * What groundTile hands to a painter. The tile is already filled with base by then, so a painter
 * adds just its pattern. The same index passed to r gives the same number again, so each mark of a
 * painter takes indices of its own.
 */
interface Ground {
  readonly P: TilePainter
  readonly T: TileTheme
  readonly kind: string
  readonly base: string
  readonly lit: string
  readonly dark: string
  /** Only the plain floor has one. */
  readonly extra?: string
  readonly e: TileEnv
  readonly r: Scatter
}

const { floor } = Math

/**
 * The dark edges come second, so the top right and bottom left corners end up dark.
 */
function bevel({ P, lit, dark }: Ground): void {
  P(0, 0, 16, 1, lit)
  P(0, 0, 1, 16, lit)
  P(0, 15, 16, 1, dark)
  P(15, 0, 1, 16, dark)
}

/**
 * Four corner points in order: top, right, bottom, left. With r 5 they are (8, 3), (13, 8), (8,
 * 13) and (3, 8).
 */
const diamond = (P: TilePainter, r: number, colour: string): void => P.tri([8, 8 - r, 8 + r, 8, 8, 8 + r, 8 - r, 8], colour)

function deck(g: Ground, worn: boolean): void {
  // dark has to stand before extra in this list, because the default of extra reads it.
  const { P, kind, base, lit, dark, extra = dark, r } = g
  if (kind === 'floor2') {
    P(0, 0, 16, 16, dark)
    // Bars two rows high, three rows apart: the dark fill stays visible as a groove at rows 3, 6,
    // 9, 12 and 15.
    for (const row of [1, 4, 7, 10, 13]) P(1, row, 14, 2, base)
    P(0, 0, 16, 1, lit)
    P(0, 0, 1, 16, lit)
    if (worn) for (let x = 0; x < 16; x += 4) P.tri([x, 16, x + 2, 16, x + 4, 13, x + 2, 13], '#d8a020')
    return
  }
  bevel(g)
  for (const [x, y] of [
    [2, 2],
    [13, 2],
    [2, 13],
    [13, 13],
  ]) {
    P.dot(x, y, extra)
  }
  // The two patterns exclude each other: r(2) is not looked at once r(1) has chosen the four
  // slots.
  if (r(1) > 0.82) for (const row of [5, 7, 9, 11]) P(5, row, 6, 1, dark)
  else if (r(2) > 0.86) {
    P(4, 7, 8, 2, dark)
    P(4, 7, 8, 1, lit)
  }
  if (worn && r(3) > 0.9) P.dither(3, 3, 10, 10, '#4e473c')
}

function snow({ P, kind, lit, dark, e: { v }, r }: Ground, grassy: boolean): void {
  if (kind === 'floor3') {
    P(2 + v, 4, 7, 1, lit)
    P(8, 10 - v, 6, 1, lit)
    P(5, 6 + v, 1, 5, dark)
    return
  }
  // The factor leaves room for the mark: x is at most 12, so a streak of 3 ends inside the tile.
  // Indices 0 to 2 place it across, 3 to 5 down.
  for (let i = 0; i < 3; i++) P(floor(13 * r(i)), floor(14 * r(i + 3)), 3, 1, dark)
  if (r(7) > 0.55) P.dot(floor(15 * r(8)), floor(15 * r(9)), '#ffffff')
  if (r(10) > 0.82) {
    const [x, y] = [floor(12 * r(11)) + 1, floor(11 * r(12)) + 3]
    P(x, y, 3, 2, '#8a96a8')
    P(x, y, 3, 1, '#a6b0c0')
  }
  if (grassy && r(13) > 0.88) {
    const [x, y] = [floor(12 * r(14)) + 2, floor(10 * r(15)) + 4]
    P(x, y, 1, 3, '#6a8a58')
    P(x + 2, y + 1, 1, 2, '#6a8a58')
    P(x - 1, y + 1, 1, 2, '#7a9a66')
  }
  // Kind floor2 gets two prints on top of the scattered marks. For v % 3 of 0, 1, 2 the left one
  // lies at row 2, 6, 10 and the right one at row 5, 8, 11.
  if (kind !== 'floor2') return
  P(3, 2 + 4 * (v % 3), 2, 2, dark)
  P(9, 5 + 3 * (v % 3), 2, 2, dark)
}

function office(g: Ground): void {
  const { P, kind, base, lit, dark, extra = dark, e } = g
  if (kind === 'floor2') {
    const { same } = e
    diamond(P, 5, lit)
    diamond(P, 3, base)
    P.dot(8, 8, '#d8a850')
    const hem = '#c8a050'
    // A hem is drawn just on sides where same is not set, so adjoining carpet tiles read as one
    // piece. The side strips come after the upper and lower ones and cover them in the corners.
    if (!same.u) {
      P(0, 0, 16, 2, hem)
      P(0, 2, 16, 1, dark)
    }
    if (!same.d) {
      P(0, 13, 16, 1, dark)
      P(0, 14, 16, 2, hem)
    }
    if (!same.l) {
      P(0, 0, 2, 16, hem)
      P(2, 0, 1, 16, dark)
    }
    if (!same.r) {
      P(13, 0, 1, 16, dark)
      P(14, 0, 2, 16, hem)
    }
  } else if (kind === 'floor3') {
    for (let i = 0; i < 4; i++) {
      P(0, 4 * i, 16, 4, i % 2 ? base : lit)
      P(0, 4 * i + 3, 16, 1, dark)
      // Shifts the joint from board to board: with v 0 the four joints stand at x 0, 5, 10 and 2.
      // It is 3 high, as the fourth row is the seam.
      P((5 * (e.v + i)) % 13, 4 * i, 1, 3, dark)
    }
  } else {
    bevel(g)
    if ((e.x + e.y) % 2 === 0) P.tri([2, 13, 13, 2, 15, 2, 4, 13], 'rgba(255, 255, 255, 0.06)')
    P(0, 0, 2, 2, extra)
    P.dot(1, 1, '#f4dc90')
  }
}

/**
 * Keyed by theme. groundTile calls an entry as a bare function, so none may rely on "this". A
 * theme without an entry falls back to the checkerboard there.
 */
const GROUNDS: Readonly<Record<string, ((g: Ground) => void) | undefined>> = {
  station: (g) => deck(g, false),
  station2: (g) => deck(g, true),
  express({ P, T, base, lit }) {
    diamond(P, 5, lit)
    diamond(P, 3, base)
    // Where four tiles meet, their corner dots form one block of 2 × 2.
    for (const [x, y] of [
      [8, 8],
      [0, 0],
      [15, 0],
      [0, 15],
      [15, 15],
    ]) {
      P.dot(x, y, T.fl[3])
    }
  },
  snow: (g) => snow(g, true),
  hill: (g) => snow(g, false),
  city({ P, lit, dark, r }) {
    P(0, 7, 16, 1, dark)
    // The upright joints are set off, x 7 above the cross joint and x 11 below, so that they don't
    // line up into a cross.
    P(7, 0, 1, 7, dark)
    P(11, 8, 1, 8, dark)
    if (r(1) > 0.7) P(floor(10 * r(2)) + 2, floor(10 * r(3)) + 2, 4, 2, lit)
    if (r(4) > 0.85) P.dot(floor(15 * r(5)), floor(15 * r(6)), '#ffffff')
  },
  under({ P, kind, lit, dark, r }) {
    if (kind === 'floor2') {
      for (const row of [1, 4, 7, 10, 13]) P(1, row, 14, 1, dark)
      return
    }
    for (let i = 0; i < 4; i++) P.dot(floor(15 * r(i)), floor(15 * r(i + 4)), i % 2 ? dark : lit)
    if (r(9) <= 0.8) return
    const [x, y] = [floor(10 * r(10)) + 2, floor(10 * r(11)) + 3]
    P(x, y, 4, 2, '#2a2018')
    P(x + 1, y, 2, 1, '#3a2c22')
  },
  mine({ P, T, lit, dark, extra = dark, r }) {
    // i % 3 is 0 for i 0 and 3, which makes two light specks and four dark ones. Indices 0 to 11
    // are used up here, so the larger marks start at 12.
    for (let i = 0; i < 6; i++) P.dot(floor(15 * r(i)), floor(15 * r(i + 6)), i % 3 ? dark : lit)
    if (r(12) > 0.75) {
      const [x, y] = [floor(10 * r(13)) + 3, floor(10 * r(14)) + 3]
      P(x, y, 3, 2, extra)
      P(x, y, 2, 1, lit)
    }
    if (r(15) <= 0.92) return
    const [x, y] = [floor(12 * r(16)) + 2, floor(10 * r(17)) + 4]
    P(x, y, 1, 2, T.accent)
    P.dot(x + 1, y + 1, T.light)
  },
  rivet(g) {
    const { P, dark, r } = g
    bevel(g)
    if (r(1) > 0.5) {
      // Three strokes form one crack: each starts on the last row of the one before, at rows 6 and
      // 8, one column further right.
      const x = floor(8 * r(2)) + 2
      P(x, 3, 1, 4, dark)
      P(x + 1, 6, 1, 3, dark)
      P(x + 2, 8, 1, 3, dark)
    }
    if (r(3) <= 0.55) return
    const [x, y] = [floor(8 * r(4)) + 1, floor(8 * r(5)) + 2]
    P(x, y, 6, 3, '#e2e8ee')
    P(x + 1, y + 3, 4, 1, '#e2e8ee')
    P(x, y, 6, 1, '#f6f9fc')
  },
  sim({ P, kind, base, lit, dark, extra, e, r }) {
    if (kind === 'floor2') {
      P(0, 0, 16, 16, dark)
      diamond(P, 7, base)
      diamond(P, 4, lit)
      P(7, 7, 2, 2, '#e8d0ff')
      return
    }
    P(0, 0, 16, 1, '#2e3a7a')
    P(0, 0, 1, 16, '#2e3a7a')
    // extra has no default here, so a theme without it gets no mark. The sum picks one tile in
    // five of a row, two columns further right in the next: x 0, 5 in row 0, then 2, 7.
    if (extra && (e.x + 3 * e.y) % 5 === 0) P(0, 0, 2, 1, extra)
    if (r(1) > 0.86) P(4 + floor(6 * r(2)), 4 + floor(6 * r(3)), 3, 1, '#3a4890')
  },
  office,
  ice({ P, T, lit, dark, r }) {
    P(0, 0, 16, 1, lit)
    if (r(1) > 0.72) {
      const [x, y] = [floor(10 * r(2)) + 2, floor(8 * r(3)) + 2]
      P(x, y, 1, 3, T.fl[3])
      P(x + 1, y + 3, 1, 2, T.fl[3])
      P(x + 2, y + 5, 2, 1, T.fl[3])
      P.dot(x - 1, y + 1, T.fl[3])
    }
    if (r(4) > 0.8) P(floor(10 * r(5)) + 1, floor(12 * r(6)) + 2, 5, 1, lit)
    if (r(9) > 0.5) P.dot(floor(15 * r(7)), floor(15 * r(8)), dark)
  },
}

/** Paints the ground of a theme for a kind of tile; a theme that has none of its own gets a checkerboard. */
export function groundTile(P: TilePainter, T: TileTheme, theme: string, kind: string, e: TileEnv): void {
  const [base, lit, dark, extra]: readonly string[] = kind === 'floor2' ? T.fl2 : kind === 'floor3' ? T.fl3 : T.fl
  // Has to come before the painter, as most patterns leave part of this fill visible.
  P(0, 0, 16, 16, base)
  // Depends on nothing but the tile's position and n, so painting a map again scatters the same
  // marks.
  const r: Scatter = (n) => hash(11 * e.x + n, 13 * e.y + 5 * n, 23)
  const paint = GROUNDS[theme]
  if (paint) paint({ P, T, kind, base, lit, dark, extra, e, r })
  else P.dither(0, 0, 16, 16, dark, e.v)
}
