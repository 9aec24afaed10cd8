// What stands on a floor and blocks the way: trees, crates, pipes, consoles, lamps, fences, statues, tables, shelves, crystals.
import { dark, light } from '../../art/colours.ts'
import type { TilePainter } from '../../art/tile-pen.ts'
import { hash } from '../../core/math.ts'
import type { TileTheme } from '../themes.ts'
import type { TileEnv } from './env.ts'

/**
 * Built anew by propTile for each tile. Coordinates are those of the tile, 16 units a side; a
 * negative y reaches into the tile above.
 */
interface Prop {
  readonly P: TilePainter
  readonly T: TileTheme
  readonly theme: string
  readonly e: TileEnv
  /** The n-th number of the tile, from 0 up to 1. */
  readonly r: (n: number) => number
}

type Painter = (prop: Prop) => void

const { floor } = Math
/**
 * Half transparent, so the floor shows through. Painters of standing things draw it first and
 * cover it with their foot.
 */
const SHADOW = 'rgba(8, 10, 24, 0.3)'

/**
 * Together with METAL this decides what a tree looks like. The theme mine belongs to METAL, so its
 * trees are columns and not pit props.
 */
const PIT = new Set(['under'])
const METAL = new Set(['station', 'station2', 'express', 'mine', 'ice'])

function fir(P: TilePainter): void {
  P.ell(8, 14, 6, 2, SHADOW)
  P(7, 11, 2, 3, '#3e2c22')
  P.tri([8, -1, 15, 12, 1, 12], '#1f4a3c')
  // Shares the left edge with the darker triangle before it but stops short on the right, which
  // leaves a shaded side. The upper tier, painted afterwards, repeats this and overlaps the lower
  // one.
  P.tri([8, -1, 12, 12, 1, 12], '#2c6450')
  P.tri([8, -6, 13, 5, 3, 5], '#1f4a3c')
  P.tri([8, -6, 10, 5, 3, 5], '#2c6450')
  P.tri([8, -6, 11, -1, 5, -1], '#f4f8fc')
  P(4, 3, 5, 1, '#dfe9f2')
  P.tri([8, 4, 12, 8, 4, 8], '#f4f8fc')
  P(2, 10, 7, 1, '#dfe9f2')
}

function bareTree(P: TilePainter): void {
  P.ell(8, 14, 5, 2, SHADOW)
  P(7, 3, 2, 11, '#4a4440')
  P(7, 3, 1, 11, '#6a625c')
  P(1, 4, 6, 1, '#4a4440')
  P(9, 6, 6, 1, '#4a4440')
  P(3, 1, 1, 3, '#4a4440')
  P(12, 3, 1, 3, '#4a4440')
  // Snow lies one row above each branch, at 3 and 5 for branches at 4 and 6.
  P(1, 3, 6, 1, '#f4f8fc')
  P(9, 5, 6, 1, '#f4f8fc')
}

function pitProp(P: TilePainter): void {
  P.ell(8, 14, 5, 2, SHADOW)
  P(6, -3, 4, 17, '#6a4a30')
  P(6, -3, 1, 17, '#8e6844')
  P(3, -5, 10, 3, '#7c5838')
  P(3, -5, 10, 1, '#a47c52')
  P(4, 12, 8, 2, '#54381f')
  P(7, 2, 2, 3, '#ffb860')
  P.dot(7, 2, '#fff0c0')
}

function column(P: TilePainter): void {
  P.ell(8, 14, 5, 2, SHADOW)
  P(5, 0, 6, 14, '#7c889c')
  P(5, 0, 2, 14, '#aab6c8')
  P(10, 0, 1, 14, '#4e586a')
  P(4, 0, 8, 2, '#2c3444')
  P(4, 12, 8, 2, '#2c3444')
}

const tree: Painter = ({ P, theme }) => {
  if (PIT.has(theme)) pitProp(P)
  else if (theme === 'rivet') bareTree(P)
  else if (METAL.has(theme)) column(P)
  else fir(P)
}

const crate: Painter = ({ P, T, theme, e }) => {
  const metal = theme === 'station' || theme === 'station2'
  // Three tones: the body, its lit edges and the shaded parts. Themes other than the two stations
  // get wood, with a diagonal brace in place of the band and the label.
  const [base, lit, low] =
    theme === 'station'
      ? ['#6a7688', '#98a4b6', '#465062']
      : theme === 'station2'
        ? ['#72685a', '#9a8e7c', '#4c4438']
        : ['#8a6240', '#b48a5c', '#5a3c24']
  P.ell(8, 15, 7, 2, SHADOW)
  P(1, 2, 14, 13, base)
  P(1, 2, 14, 1, lit)
  P(1, 2, 1, 13, lit)
  if (metal) {
    P(1, 7, 14, 2, low)
    P(6, 10, 4, 3, T.accent)
    P(6, 10, 4, 1, T.light)
    if (theme === 'station2') for (const x of [2, 5, 9, 12]) P(x, 13, 2, 1, '#e8b830')
  } else {
    P(1, 8, 14, 1, low)
    P(2, 3, 1, 11, low)
    P(13, 3, 1, 11, low)
    for (let i = 0; i < 10; i++) P.dot(3 + i, 12 - i, low)
  }
  P(1, 14, 14, 1, low)
  // Under another crate the top three rows turn dark and hide the lit edge at row 2, so the two
  // read as a stack. This has to stay behind the lines that paint that edge.
  if (e.nb2.u === 'crate') P(1, 0, 14, 3, low)
}

/**
 * Body, highlight and rim; themes that are not listed use the grey set given in pipe.
 */
const PIPES: Readonly<Record<string, readonly [string, string, string] | undefined>> = {
  under: ['#7a5a3a', '#b08a60', '#4a3420'],
  rivet: ['#6a6e78', '#9aa0ac', '#42464e'],
}

const pipe: Painter = ({ P, T, theme, e }) => {
  const [base, lit, rim] = PIPES[theme] ?? ['#5a6272', '#94a0b4', '#343c4a']
  const { u, d, l, r } = e.same
  // A pipe runs across if it has a neighbour left or right and none above or below. Straight down
  // is the reverse. Corners, branches, crossings and single tiles are neither and become a
  // junction box: left and down together, for instance.
  const across = (l || r) && !u && !d
  if (!across && !((u || d) && !l && !r)) {
    P.ell(8, 14, 7, 2, SHADOW)
    P(1, 2, 14, 12, base)
    P(1, 2, 14, 1, lit)
    P(1, 13, 14, 1, rim)
    P(4, 4, 8, 8, rim)
    P(6, 6, 4, 4, theme === 'under' ? '#ff9a40' : T.accent)
    P.dot(6, 6, T.light)
    return
  }
  // Swaps x with y and width with height, so one set of strokes draws both directions: Q(0, 4, 16,
  // 9) becomes P(4, 0, 9, 16) for a pipe that runs down.
  const Q = across ? P : (x: number, y: number, w: number, h: number, colour: string): void => P(y, x, h, w, colour)
  Q(0, 4, 16, 9, rim)
  Q(0, 5, 16, 7, base)
  Q(0, 6, 16, 2, lit)
  // Counts along the run, which puts a clamp on every third tile of it.
  if ((across ? e.x : e.y) % 3 === 0) {
    Q(6, 3, 4, 11, rim)
    Q(7, 3, 2, 11, lit)
  }
  if (across && theme === 'station' && e.x % 4 === 1) P(12, 9, 2, 2, T.accent)
  if (theme === 'rivet' && (e.x + e.y) % 2 === 0) {
    Q(2, 8, 3, 3, '#8a5236')
    Q(11, 6, 3, 2, '#8a5236')
  }
}

const console: Painter = ({ P, T, e, r }) => {
  // The right neighbour is renamed, because r is already the scatter function.
  const { u, l, r: right } = e.same
  P(0, 0, 16, 16, '#262e3e')
  if (!u) P(0, 0, 16, 2, '#6a7890')
  P(0, 2, 16, 8, '#141a26')
  // The screen runs to the tile's edge where another console adjoins and stops 2 short of it
  // otherwise, so a row of consoles shares one long screen.
  const from = l ? 0 : 2
  const to = right ? 16 : 14
  P(from, 3, to - from, 6, dark(T.accent, 0.55))
  // Bars are 3 to 10 long. The narrowest screen is 12 wide, so even the longest keeps one unit
  // free at both ends.
  for (const [i, y] of [4, 6, 8].entries()) P(from + 1, y, Math.min(to - from - 2, 3 + floor(8 * r(i))), 1, T.accent)
  P(0, 11, 16, 5, '#4a566c')
  P(0, 11, 16, 1, '#7a88a0')
  for (const [i, x] of [1, 5, 9, 13].entries()) P(x, 13, 2, 1, i % 2 ? '#ff5a5a' : '#50e890')
  P(0, 15, 16, 1, '#1a202c')
  if (!l) P(0, 0, 1, 16, '#1a202c')
  if (!right) P(15, 0, 1, 16, '#1a202c')
}

const lamp: Painter = ({ P, T }) => {
  P.ell(8, 15, 4, 1.5, SHADOW)
  P(7, -2, 2, 16, '#2c3240')
  P(7, -2, 1, 16, '#5a6478')
  P(5, 13, 6, 2, '#2c3240')
  P(4, -6, 8, 5, '#2c3240')
  P(5, -5, 6, 3, T.light)
  P(5, -5, 2, 2, '#ffffff')
  P(5, -7, 6, 1, '#4a5468')
}

const fence: Painter = ({ P, e }) => {
  const { u, d, l, r } = e.same
  const [rail, lit, gold] = ['#343a48', '#5c667a', '#d8b050']
  // A neighbour at the side wins over one above or below, so corners are drawn as fence running
  // across. A fence tile on its own is, too.
  if (l || r || (!u && !d)) {
    for (const y of [6, 11]) {
      P(0, y, 16, 2, rail)
      P(0, y, 16, 1, lit)
    }
    for (const x of [1, 6, 11]) {
      P(x, 3, 2, 12, rail)
      P(x, 3, 1, 12, lit)
      P(x, 2, 2, 1, gold)
    }
    P(0, 15, 16, 1, SHADOW)
    return
  }
  P(6, 0, 2, 16, rail)
  P(6, 0, 1, 16, lit)
  for (const y of [2, 7, 12]) {
    P(4, y, 6, 2, rail)
    P(6, y - 1, 2, 1, gold)
  }
}

/** One picture over 2 × 2 tiles: a figure above, its plinth below. */
const statue: Painter = ({ P, e }) => {
  // A tile finds its quarter from its neighbours: with a statue to the right it is a left half,
  // with none below it belongs to the plinth. Two statues must therefore not touch, or their
  // quarters get mixed up.
  const left = e.same.r
  if (!e.same.d) {
    P(left ? 2 : 0, 4, 14, 12, '#8e96a4')
    P(left ? 2 : 0, 4, 14, 1, '#c0c8d4')
    P(left ? 2 : 0, 8, 14, 1, '#6a7280')
    P(left ? 2 : 0, 15, 14, 1, '#4a5260')
    P(left ? 10 : 0, 9, 6, 3, '#d8b050')
    P(left ? 10 : 0, 9, 6, 1, '#ffe090')
    return
  }
  // A robed figure that lifts a torch; the light falls from the left.
  const [lit, base, low] = left ? ['#d2d8e2', '#b2bac8', '#929cac'] : ['#9ca4b4', '#808898', '#626a7a']
  if (left) {
    // The robe reaches down to y 20, which is row 4 of the tile below, where the plinth begins.
    // The floor there is finished in the first pass of buildLayer, so it can't paint over the hem.
    P.tri([16, 3, 16, 20, 5, 20, 10, 5], base)
    P(13, -3, 3, 1, lit)
    P(12, -2, 4, 4, lit)
    P(13, 2, 3, 1, base)
    P(8, 5, 4, 7, base)
    P(7, 8, 2, 6, low)
    P(10, 5, 1, 9, lit)
    P(13, 8, 1, 12, low)
    return
  }
  P.tri([0, 3, 6, 5, 11, 20, 0, 20], base)
  P(0, -3, 3, 1, lit)
  P(0, -2, 4, 4, base)
  P(0, 2, 3, 1, low)
  P(6, -1, 3, 8, base)
  P(7, -3, 2, 3, lit)
  P(7, -5, 2, 2, '#d8a040')
  P(7, -6, 2, 1, '#ffe080')
  P(4, 9, 1, 11, low)
  P(8, 13, 1, 7, low)
}

const table: Painter = ({ P, T, theme, e }) => {
  if (theme !== 'express') {
    P.ell(8, 14, 7, 2, SHADOW)
    P(2, 10, 2, 5, '#4e3420')
    P(12, 10, 2, 5, '#4e3420')
    P(1, 4, 14, 7, '#8e6844')
    P(1, 4, 14, 1, '#b48a5c')
    P(1, 10, 14, 1, '#5a3c24')
    return
  }
  const { u, d } = e.same
  for (const [i, colour] of ['#5a1418', '#8a2026', '#a83038'].entries()) {
    // Three layers of cloth, each further in. A table on its own has them at rows 2 to 14, 3 to 13
    // and 4 to 11; towards another table they run to the edge, so a long table has no seam.
    const top = u ? 0 : 2 + i
    const bottom = d ? 16 : [15, 14, 12][i]
    P(1 + i, top, 14 - 2 * i, bottom - top, colour)
  }
  if (!u) {
    P(3, 4, 10, 1, T.accent)
    P.ell(6, 8, 2.5, 2, '#f4f0e8')
    P(11, 5, 1, 4, '#f4ecd0')
    P.dot(11, 4, '#ffc850')
  }
  if (!d) {
    P(1, 14, 14, 1, '#3a0c10')
    P(2, 12, 12, 1, T.accent)
  }
}

const BOOKS = ['#a03a44', '#3a5a90', '#c8a048', '#4a7a50', '#6e4a90', '#d0c8b8', '#b06a34']

const shelf: Painter = ({ P, e, r }) => {
  const { u, d } = e.same
  if (!d) P.ell(8, 16, 7, 1.5, SHADOW)
  // The topmost shelf starts 4 rows up in the tile above and is 20 high; one below another shelf
  // fills just its own tile.
  P(0, u ? 0 : -4, 16, u ? 16 : 20, '#3c2a1e')
  if (!u) {
    P(0, -4, 16, 4, '#6a4a32')
    P(0, -4, 16, 1, '#94704e')
  }
  for (const s of [0, 8]) {
    const board = s + 7
    // The step is taken inside the loop: the width of a book and sometimes a gap of 1. The width
    // is at least 1 while x is below 14, so the loop ends.
    for (let x = 2; x < 14; ) {
      const w = Math.min(14 - x, 1 + floor(2 * r(x + s)))
      const h = 5 + floor(2 * r(3 * x + s))
      // r stays below 1, so the index runs from 0 to 6; the 7 has to follow the length of BOOKS.
      P(x, board - h, w, h, BOOKS[floor(7 * r(7 * x + s))])
      x += w + (r(x + 11) > 0.8 ? 1 : 0)
    }
    P(1, board, 14, 1, '#8a6444')
  }
  if (!d) P(0, 14, 16, 2, '#5a3e2a')
}

const CRYSTALS: Readonly<Record<string, readonly [string, string] | undefined>> = {
  station: ['#a868e0', '#6a3aa0'],
  station2: ['#a868e0', '#6a3aa0'],
  mine: ['#48c8e8', '#227a94'],
}

const crystal: Painter = ({ P, theme, r }) => {
  const [base, low] = CRYSTALS[theme] ?? ['#88cdf0', '#4a8ab8']
  // From 6 to 10. The middle tip then lies at row 6 to 2, the left one at 9 to 5 and the right one
  // at 11 to 7.
  const h = 6 + floor(5 * r(1))
  P.ell(8, 14, 6, 2, SHADOW)
  P.tri([4, 15 - h, 7, 15, 1, 15], low)
  P.tri([12, 17 - h, 15, 15, 9, 15], low)
  P.tri([4, 15 - h, 5, 15, 1, 15], base)
  P.tri([12, 17 - h, 13, 15, 9, 15], base)
  P.tri([8, 12 - h, 12, 15, 4, 15], base)
  P.tri([8, 12 - h, 8, 15, 4, 15], light(base, 0.25))
  P.tri([8, 14 - h, 10, 13, 8, 13], '#ffffff')
}

const PROPS: Readonly<Record<string, Painter | undefined>> = {
  tree,
  crate,
  pipe,
  console,
  lamp,
  fence,
  statue,
  table,
  shelf,
  crystal,
}

/**
 * Asks for own keys, so a name that objects inherit doesn't count as a prop. buildLayer uses the
 * answer twice: to lay the map's base floor under a prop, and to paint the prop in the second
 * pass.
 */
export const isProp = (kind: string): boolean => Object.hasOwn(PROPS, kind)

/** Paints a prop over the floor of its tile. */
export function propTile(P: TilePainter, T: TileTheme, theme: string, kind: string, e: TileEnv): void {
  PROPS[kind]?.({ P, T, theme, e, r: (n) => hash(5 * e.x + n, 9 * e.y + 3 * n, 41) })
}
