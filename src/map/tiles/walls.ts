// Walls and rocks: a top seen from above, and a face where the ground in front is open.
import type { TilePainter } from '../../art/tile-pen.ts'
import { hash } from '../../core/math.ts'
import type { TileTheme } from '../themes.ts'
import type { TileEnv } from './env.ts'
import { houseTile } from './houses.ts'

const { floor, max, min } = Math

/**
 * Themes with snow on their walls: it changes the tops, the rims and the rough faces.
 */
const SNOWY = new Set(['snow', 'hill', 'city', 'rivet'])

interface Wall {
  readonly P: TilePainter
  readonly T: TileTheme
  readonly theme: string
  readonly e: TileEnv
  readonly r: (n: number) => number
}

function boulders({ P, theme, e: { v } }: Wall, band: number): void {
  const [base, lit, dark] = theme === 'ice' ? ['#5a80a8', '#8cb0d4', '#34587e'] : ['#7c8698', '#a4aebe', '#545e70']
  P(0, 0, 16, band, dark)
  // Later boulders overlap earlier ones. With a band of 6 the third is held at y 3 and its last
  // row falls on row 6, which the face covers afterwards.
  for (let i = 0; i < 3; i++) {
    const x = [0, 8, 3][i] + ((v + i) % 3)
    const y = min(band - 3, [1, 3, 8][i] + (v % 2))
    P(x, y, 6, 4, base)
    P(x, y, 6, 1, lit)
    P(x + 5, y + 1, 1, 3, dark)
    P(x + 1, max(0, y - 1), 4, 2, '#f4f8fc')
  }
}

function snowTop({ P, T, theme, e, r }: Wall, band: number): void {
  P(0, 0, 16, band, theme === 'city' ? T.top[0] : '#e2eaf4')
  P.dither(0, 0, 16, band, T.top[1], e.v)
  for (let i = 0; i < 2; i++) {
    // Keeps both rows of a drift inside the band: with a band of 6, y is 0 to 3. The max guards
    // against a range below 1.
    const [x, y] = [floor(12 * r(i)), floor(max(1, band - 2) * r(i + 3))]
    P(x, y, 4, 1, '#c4d0e0')
    P(x + 1, y + 1, 2, 1, '#c4d0e0')
  }
  if (theme === 'city' || r(9) <= 0.6) return
  const [x, y] = [floor(10 * r(10)) + 2, max(0, floor((band - 3) * r(11)))]
  P(x, y + 1, 4, 2, '#7c8698')
  P(x, y + 1, 4, 1, '#a4aebe')
  P(x + 1, y, 2, 1, '#f4f8fc')
}

function facets({ P, T }: Wall, band: number): void {
  // Corner points are clipped to the band, so no facet reaches into the face; the third needs a
  // full tile.
  P.tri([0, 0, 9, 0, 3, min(band, 9)], T.top[1])
  P.tri([16, 2, 16, min(band, 12), 9, min(band, 7)], T.top[2])
  if (band === 16) P.tri([4, 16, 12, 9, 13, 16], T.top[1])
}

function rubble({ P, T, r }: Wall, band: number): void {
  for (let i = 0; i < 4; i++) {
    const [x, y] = [floor(12 * r(i)), floor(max(1, band - 2) * r(i + 4))]
    P(x, y, 4, 2, T.top[1])
    P(x, y + 2, 4, 1, T.bg)
  }
}

function top(wall: Wall, kind: string, band: number): void {
  const { P, T, theme } = wall
  P(0, 0, 16, band, T.top[0])
  // Rocks come before the general snow and ice cases, which would otherwise paint them like walls.
  // Below, the cross seams are left to full tops, as they run over all 16 rows.
  if (kind === 'rock' && (SNOWY.has(theme) || theme === 'ice')) boulders(wall, band)
  else if (SNOWY.has(theme)) snowTop(wall, band)
  else if (theme === 'ice') facets(wall, band)
  else if (kind === 'rock' || theme === 'mine' || theme === 'under') rubble(wall, band)
  else if (band === 16) {
    P(0, 7, 16, 1, T.top[1])
    P(7, 0, 1, 16, T.top[1])
  }
}

/**
 * Outlines the top just where no neighbour continues it. Side lines end with the band, so they
 * don't run down the face.
 */
function rims({ P, T, theme, e: { nb } }: Wall, band: number): void {
  const snowy = SNOWY.has(theme)
  const rim = snowy ? '#8a9ab2' : T.top[2]
  if (!nb.u) P(0, 0, 16, 1, rim)
  if (!nb.l) {
    P(0, 0, 1, band, rim)
    if (snowy) P(1, 0, 1, band, '#c4d0e0')
  }
  if (!nb.r) {
    P(15, 0, 1, band, snowy ? rim : T.face[2])
    if (snowy) P(14, 0, 1, band, '#c4d0e0')
  }
}

function plates({ P, T, e }: Wall): void {
  const [, lit, dark, plinth] = T.face
  P(0, 7, 16, 1, lit)
  P(0, 9, 16, 1, T.accent)
  P(0, 10, 16, 1, T.accentDk)
  P(0, 14, 16, 1, dark)
  P(0, 15, 16, 1, plinth)
  // Even tiles have the seam at their right edge and odd ones at their left, so the two meet as
  // one seam and a panel spans two tiles.
  P(e.x % 2 ? 0 : 15, 11, 1, 3, dark)
  if (e.v !== 1) return
  P(4, 11, 3, 2, dark)
  P(9, 11, 3, 2, dark)
}

/** Rough stones: their heights in the row differ from theme to theme. */
function stones({ P, T, r }: Wall, count: number, from: number, height: (i: number) => number): void {
  const [, lit, dark] = T.face
  for (let i = 0; i < count; i++) {
    // The result of height becomes the width w of the stone. y is 8 to 12 and a stone takes three
    // rows, so it ends above the foot line at row 15. The callers start from at 8 or 12 to stay
    // clear of the indices that their tops use.
    const [x, y, w] = [floor(12 * r(i + from)), 8 + floor(5 * r(i + from + 1)), height(i)]
    P(x, y, w, 2, lit)
    P(x, y + 2, w, 1, dark)
  }
}

const FACES: Readonly<Record<string, ((wall: Wall) => void) | undefined>> = {
  station: plates,
  station2: plates,
  express({ P, T }) {
    const [base, lit, , plinth] = T.face
    P(0, 7, 16, 1, T.accent)
    P(2, 9, 12, 5, lit)
    P(3, 10, 10, 3, base)
    P(0, 15, 16, 1, plinth)
  },
  office({ P, T, e }) {
    const [, lit, dark, plinth] = T.face
    P(0, 7, 16, 1, lit)
    P(e.x % 2 ? 3 : 11, 8, 1, 3, dark)
    P(0, 11, 16, 1, '#d8b060')
    P(0, 12, 16, 3, plinth)
    P(2, 13, 12, 1, '#6a4a68')
    P(0, 15, 16, 1, '#2a1828')
  },
  under(wall) {
    const { P, T, e } = wall
    stones(wall, 3, 8, () => 4)
    if (e.v === 2) {
      P(3, 8, 1, 7, T.face[3])
      P.dot(3, 8, '#c8783a')
    }
    P(0, 15, 16, 1, T.face[2])
  },
}

function roughFace(wall: Wall): void {
  const { P, T, theme, e, r } = wall
  // Widths are 4 and 5 in turn; x is at most 11, so a stone ends inside the tile. This uses up
  // indices 12 to 16, and the marks below start at 20.
  stones(wall, 4, 12, (i) => 4 + (i % 2))
  P(0, 15, 16, 1, T.face[2])
  if (SNOWY.has(theme)) {
    P(0, 6, 16, 1, '#ffffff')
    for (const i of [0, 5, 10, 15]) P(i + (e.v % 3), 7, 2, 1 + ((i + e.v) % 2), '#f2f6fb')
  }
  if (theme === 'mine' && r(20) > 0.6) {
    const x = floor(10 * r(21)) + 3
    P(x, 9, 1, 3, T.accent)
    P(x + 1, 11, 1, 2, T.accent)
    P.dot(x, 9, T.light)
  }
  if (theme === 'ice') {
    P(0, 7, 16, 1, T.face[1])
    if (r(22) > 0.5) P(floor(12 * r(23)) + 2, 9, 1, 4, T.accent)
  }
  if (theme === 'rivet' && r(24) > 0.5) {
    const x = floor(10 * r(25)) + 2
    P(x, 9, 3, 5, T.face[3])
    P(x + 1, 13, 1, 2, T.face[3])
  }
}

/** The same in every theme. */
function gateTile(P: TilePainter, { nb }: TileEnv): void {
  const [gold, darkGold] = ['#c8a040', '#8a6a24']
  P(0, 0, 16, 16, '#2a2e38')
  P(0, 0, 16, 2, gold)
  P(0, 2, 16, 1, darkGold)
  P(0, 13, 16, 2, gold)
  for (const x of [1, 5, 9, 13]) {
    P(x, 2, 2, 11, '#5a6272')
    P(x, 2, 1, 11, '#98a2b4')
    P(x, 1, 2, 1, '#ffe090')
  }
  P(0, 7, 16, 1, '#7a8292')
  // The posts stand just at the ends of a gate, so a gate several tiles wide looks like one.
  if (!nb.l) P(0, 0, 1, 16, darkGold)
  if (!nb.r) P(15, 0, 1, 16, darkGold)
  P(0, 15, 16, 1, '#14161c')
}

/** Paints a tile that is a wall of some kind. */
export function wallTile(P: TilePainter, T: TileTheme, theme: string, kind: string, e: TileEnv): void {
  if (kind === 'gate') return gateTile(P, e)
  // Whatever is neither a gate, a wall nor a rock is taken for part of a house.
  if (kind !== 'wall' && kind !== 'rock') return houseTile(P, T, theme, kind, e)
  const wall: Wall = { P, T, theme, e, r: (n) => hash(7 * e.x + n, 3 * e.y + 11 * n, 31) }
  // How many rows the top takes. If nb.d is set, the wall goes on below and the tile is all top;
  // otherwise 6 rows of top stand over 10 rows of face.
  const band = e.nb.d ? 16 : 6
  top(wall, kind, band)
  rims(wall, band)
  if (e.nb.d) return
  // The face follows the top and the rims, because it has to cover what spills over the edge of
  // the band.
  P(0, 6, 16, 1, T.face[3])
  P(0, 7, 16, 9, T.face[0])
  // Themes without a face of their own, such as snow, mine or ice, get rough stones.
  const face = FACES[theme] ?? roughFace
  face(wall)
}
