// All tiles that are no walls: roads, rails, bridges, water, voids, doors, stairs, and the shadows that fall on them.
import type { TilePainter } from '../../art/tile-pen.ts'
import { hash } from '../../core/math.ts'
import type { TileTheme } from '../themes.ts'
import type { TileEnv } from './env.ts'
import { groundTile } from './ground.ts'

/**
 * Paints the tiles that are no walls, on a grid of 16 by 16. floorTile chooses the painter, by
 * theme for roads and by kind for the rest, and leaves what has none to groundTile. Painters cover
 * the whole tile first and put details on top. Their variations come from hashes of the tile's
 * place, so a tile looks the same whenever it is painted again. shadowTile is a pass of its own
 * with translucent colours and has to come after the floor.
 */
type Painter = (P: TilePainter, T: TileTheme, theme: string, e: TileEnv) => void

const { floor } = Math

const SNOWY = new Set(['snow', 'ice', 'hill'])

/**
 * Gives a tile its own series of numbers: the same `n` gives the same number again. Two details
 * that share an `n` would vary together, so a new one needs an unused `n`.
 */
const scatter =
  ({ x, y }: TileEnv) =>
  (n: number): number =>
    hash(3 * x + n, 5 * y + 7 * n, 17)

/** The same painter with x and y exchanged. */
const turned = (P: TilePainter) => (x: number, y: number, w: number, h: number, colour: string) => P(y, x, h, w, colour)

const cobbles: Painter = (P, { road }, _theme, e) => {
  const [stone, lit, joint, snowy] = road!
  const r = scatter(e)
  P(0, 0, 16, 16, joint)
  for (let row = 0; row < 4; row++) {
    const y = 1 + 4 * row
    // Stones are 5 wide with a joint of 1. Even rows begin at -5, where nothing is visible and the
    // stone is skipped, then 1, 7 and 13, the last cut to 3 pixels. Odd rows begin at -2, which
    // shows 3 pixels, then 4 and 10.
    for (let c = -1, x = (row % 2 ? 4 : 1) - 6; x < 16; c++, x += 6) {
      const left = Math.max(0, x)
      const w = Math.min(16, x + 5) - left
      if (w <= 0) continue
      P(left, y, w, 3, r(4 * row + c) > 0.85 ? snowy : stone)
      if (x >= 0) P(left, y, w, 1, lit)
    }
  }
  if (e.edge.u) P(0, 0, 16, 1, '#e8ecf2')
  if (e.edge.d) P(0, 15, 16, 1, '#5a5f68')
}

const planks: Painter = (P, { road }, _theme, { v }) => {
  const [plank, lit, line, knot] = road!
  P(0, 0, 16, 16, plank)
  for (let y = 0; y < 16; y += 4) {
    P(0, y, 16, 1, lit)
    P(0, y + 3, 16, 1, line)
  }
  // For v = 0 to 3 the upper knot lies at x = 2, 7, 12 and 5, the lower one at 3, 10, 7 and 4.
  P(2 + ((5 * v) % 12), 1, 1, 2, knot)
  P(3 + ((7 * v) % 10), 9, 1, 2, knot)
}

const rails: Painter = (P, { fl: [bed, , dark] }, _theme, e) => {
  P(0, 0, 16, 16, bed)
  P.dither(0, 0, 16, 16, dark, e.v)
  // The track is written once, as running north to south. Sleepers come before the rails, which
  // must lie on them.
  const Q = e.railV ? P : turned(P)
  for (const y of [1, 5, 9, 13]) {
    Q(2, y, 12, 2, '#5a3c26')
    Q(2, y, 12, 1, '#7a5638')
  }
  for (const x of [4, 11]) {
    Q(x, 0, 1, 16, '#b8bcc8')
    Q(x + 1, 0, 1, 16, '#6a6e7a')
  }
}

function water(P: TilePainter, e: TileEnv): void {
  const r = scatter(e)
  P(0, 0, 16, 16, '#6a9ec4')
  P.dither(0, 0, 16, 16, '#5a8eb4', e.v)
  for (let i = 0; i < 3; i++) P(floor(12 * r(i)), floor(14 * r(i + 5)), 3 + (i % 2), 1, '#a8d4ee')
  if (r(9) > 0.6) {
    const [x, y] = [floor(10 * r(10)), floor(10 * r(11)) + 2]
    P(x, y, 5, 1, '#e8f6ff')
    P.dot(x + 2, y + 1, '#e8f6ff')
  }
  if (e.edge.u) {
    P(0, 0, 16, 3, '#f4f8fc')
    P(0, 3, 16, 1, '#c4d4e4')
    for (let x = e.v % 3; x < 16; x += 4) P(x, 3, 2, 1, '#f4f8fc')
    P(0, 4, 16, 1, '#4a7ea4')
  }
  if (e.edge.d) P(0, 14, 16, 2, '#3a6488')
  // The bank above takes rows 0 to 4, so the shadow of a bridge begins below it.
  const top = e.edge.u ? 5 : 0
  if (e.nb2.l === 'bridge') {
    P(0, top, 3, 16 - top, 'rgba(20, 40, 70, 0.45)')
    P(3, top, 1, 16 - top, 'rgba(20, 40, 70, 0.2)')
  }
  if (e.nb2.r === 'bridge') P(15, top, 1, 16 - top, 'rgba(20, 40, 70, 0.3)')
}

/**
 * Three looks: water in snowy themes, a starry void with a glowing rim in sim, and a nearly black
 * pit elsewhere.
 */
const abyss: Painter = (P, _T, theme, e) => {
  if (SNOWY.has(theme)) {
    water(P, e)
    return
  }
  const r = scatter(e)
  if (theme !== 'sim') {
    P(0, 0, 16, 16, '#05060c')
    if (r(1) > 0.5) P.dot(floor(16 * r(2)), floor(16 * r(3)), '#8a90b0')
    if (e.edge.u) P(0, 0, 16, 2, '#1c2030')
    return
  }
  P(0, 0, 16, 16, '#05030c')
  if (r(1) > 0.45) P.dot(floor(16 * r(2)), floor(16 * r(3)), r(4) > 0.5 ? '#c8c0ff' : '#5a5aa0')
  if (r(5) > 0.9) {
    const [x, y] = [floor(12 * r(6)) + 2, floor(12 * r(7)) + 2]
    // Both lie between 2 and 13, so the halo, one pixel wider on each side, stays on the tile.
    P.dot(x, y, '#ffffff')
    P(x - 1, y, 3, 1, 'rgba(200, 190, 255, 0.35)')
  }
  if (!e.edge.u) return
  P(0, 0, 16, 1, '#50e0ff')
  P(0, 1, 16, 3, '#241a4a')
  for (const x of [1, 5, 9, 13]) P.dot(x, 2, '#c890ff')
  P(0, 4, 16, 2, '#120c28')
}

const door: Painter = (P, T, theme, e) => {
  groundTile(P, T, theme, 'floor', e)
  const { face, top, accent, accentDk } = T
  // With walls on both sides the door is seen from the front, with jambs left and right; otherwise
  // the posts lie along the upper and lower edges. The floor painted before stays visible in the
  // opening.
  if (e.nb.l && e.nb.r) {
    for (const x of [0, 13]) {
      P(x, 0, 3, 16, face[3])
      P(x, 0, 3, 1, top[2])
    }
    P(3, 0, 10, 2, face[2])
    P(3, 2, 10, 1, accentDk)
    P(3, 14, 10, 1, accent)
    return
  }
  P(0, 0, 16, 3, face[3])
  P(0, 13, 16, 3, face[3])
  P(0, 0, 1, 16, accent)
  P(15, 0, 1, 16, accentDk)
}

const stairs: Painter = (P, { fl: [base, lit, dark] }) => {
  for (let i = 0; i < 4; i++) {
    P(0, 4 * i, 16, 4, i % 2 ? base : lit)
    P(0, 4 * i + 3, 16, 1, dark)
  }
}

const WOOD = ['#8a6440', '#96704a', '#7e5a3a']

/** Boards with rails at their sides. */
const bridgeTile: Painter = (P, _T, theme, e) => {
  const snowy = SNOWY.has(theme)
  const r = (n: number): number => hash(7 * e.x + n, 3 * e.y + 11 * n, 53)
  const Q = e.bridgeV ? P : turned(P)
  const { u, d, l, r: right } = e.same
  // The sides turn along with the painter: for a bridge from west to east, the left rail lands on
  // the upper edge, so it depends on the neighbour above. A side that goes on as bridge gets no
  // rail, so a wide bridge has rails only on its outside.
  const [leftOn, rightOn, startOn, endOn] = e.bridgeV ? [l, right, u, d] : [u, d, l, right]
  Q(0, 0, 16, 16, '#3e2a1a')
  for (let i = 0; i < 4; i++) {
    const y = 4 * i
    // `i` stays below 4 and the offsets go up in steps of 4, so no two details of a tile share a
    // number.
    Q(0, y, 16, 3, WOOD[floor(3 * r(i))])
    Q(0, y, 16, 1, '#b08658')
    if (r(i + 4) > 0.45) Q(3 + floor(10 * r(i + 8)), y, 1, 3, '#4a3220')
    Q(2, y + 1, 1, 1, '#3a2616')
    Q(13, y + 1, 1, 1, '#3a2616')
    if (snowy && r(i + 12) > 0.6) Q(floor(12 * r(i + 16)) + 2, y + 1, 2, 1, '#f4f8fc')
  }
  const cap = snowy ? '#f4f8fc' : '#b08658'
  /** The left rail, or the right one as its mirror image. */
  const rail = (at: (x: number, w: number) => number): void => {
    Q(at(0, 3), 0, 3, 16, '#4a3220')
    Q(at(1, 1), 0, 1, 16, '#a07850')
    Q(at(0, 4), 5, 4, 5, '#5c4028')
    Q(at(0, 4), 5, 4, 1, cap)
    Q(at(3, 1), 6, 1, 4, '#2c1c10')
    if (snowy) Q(at(0, 1), 0, 1, 16, '#e8eef6')
  }
  if (!leftOn) rail((x) => x)
  // A strip of width w at x moves to 16 - x - w: the post at 0, 4 wide, goes to 12.
  if (!rightOn) rail((x, w) => 16 - x - w)
  if (!startOn) {
    Q(0, 0, 16, 2, '#5c4028')
    Q(0, 0, 16, 1, cap)
  }
  if (!endOn) Q(0, 14, 16, 2, '#2c1c10')
}

const PAINTERS: Readonly<Record<string, Painter | undefined>> = { rail: rails, bridge: bridgeTile, chasm: abyss, door, stairs }
/**
 * By theme, not by kind. Both painters read `road` without asking whether it is there, so a theme
 * entered here must have one, or painting its roads throws.
 */
const ROADS: Readonly<Record<string, Painter | undefined>> = { city: cobbles, under: planks }

/** Paints a tile that is no wall as one of this kind. */
export function floorTile(P: TilePainter, T: TileTheme, theme: string, kind: string, e: TileEnv): void {
  const paint = kind === 'road' ? ROADS[theme] : PAINTERS[kind]
  if (paint) paint(P, T, theme, e)
  else groundTile(P, T, theme, kind, e)
}

const DEEP = 'rgba(8, 10, 24, 0.28)'

/** Walls above and on the left throw shadows. */
export function shadowTile(P: TilePainter, { nb }: TileEnv): void {
  if (nb.u) {
    P(0, 0, 16, 2, DEEP)
    P(0, 2, 16, 1, 'rgba(8, 10, 24, 0.14)')
  }
  if (nb.l) {
    P(0, 0, 2, 16, DEEP)
    P(2, 0, 1, 16, 'rgba(8, 10, 24, 0.12)')
  }
  // For a wall that touches only at the corner. With a wall above or on the left, a stripe already
  // covers these pixels, and one more translucent layer would darken them further.
  if (nb.ul && !nb.u && !nb.l) P(0, 0, 2, 2, DEEP)
}
