// Everything that one walks on out of doors: cobbles, snow, ice, boards, roads, rails, steps, bridges, and what lies under them.
import type { TilePen } from '../../../art/tile-pen.ts'
import { hash } from '../../../core/math.ts'
import type { LandPalette, TileEnv } from '../../lands/kit.ts'
import { insideFloor } from './interiors.ts'
import { type Scatter, scatter } from './scatter.ts'

/**
 * Paints one tile of 16 by 16 pixels. Each painter fills the whole square first, so nothing of an
 * earlier picture shows through, and later strokes cover earlier ones. The numbers from r are
 * picked by index; two features that share an index vary together.
 */
type Floor = (P: TilePen, Z: LandPalette, e: TileEnv, r: Scatter) => void

const { floor, min } = Math

const onFloor = scatter(13, 7, 1, 3, 141)
/**
 * The brick flag stands for the whole family: asleep and rationed inherit it from cavern, while
 * pathspace switches it off and so gets slabs instead of boards.
 */
const isCavern = (Z: LandPalette): boolean => !!Z.brick

/** The same pen with x and y exchanged. */
const turned =
  (P: TilePen): ((x: number, y: number, w: number, h: number, colour: string) => void) =>
  (x, y, w, h, colour) =>
    P(y, x, h, w, colour)

/**
 * The joint colour goes down first and the stones leave it showing. Courses start at rows 1, 5, 9
 * and 13 and are three pixels high; stones are five wide, six apart, and odd courses are shifted
 * left by three.
 */
export const cobble: Floor = (P, Z, { x, y }, r) => {
  const [stone, lit, joint] = Z.ground
  P(0, 0, 16, 16, joint)
  for (let row = 0; row < 4; row++) {
    const top = 4 * row + 1
    for (let column = 0; column < 4; column++) {
      const left = 6 * column - (row % 2 ? 3 : 0)
      const from = left < 0 ? 0 : left
      // Clips stones at both borders. The first stone of an odd course starts at -3 and keeps 2
      // pixels; the fourth of an even one would start at 18, gets -2 and is skipped.
      const w = min(16, left + 5) - from
      if (w <= 0) continue
      // Four steps per tile give each stone its own place in the hash across the map, so wear does
      // not repeat from tile to tile.
      const worn = hash(4 * x + column, 4 * y + row, 147)
      P(from, top, w, 3, worn > 0.8 ? lit : stone)
      P(from, top, w, 1, worn > 0.8 ? '#d2cabe' : lit)
      if (worn < 0.15) P(from, top + 2, w, 1, joint)
    }
  }
  if (!Z.snow || r(1) <= 0.55) return
  const w = 3 + floor(6 * r(2))
  const [px, py] = [floor(10 * r(3)), floor(10 * r(4))]
  P(px, py, w, 2, Z.snow)
  P(px + 1, py + 2, w > 3 ? w - 2 : 1, 1, Z.snow)
}

/**
 * The diagonal's shade alternates like a chessboard by x + y. Rims appear only on sides where same
 * is false, and the lower one is painted last so that it covers the feet of the side rims.
 */
const amberFloor: Floor = (P, { ground: [glass, lit, dark] }, { x, y, same }, r) => {
  P(0, 0, 16, 16, glass)
  const odd = (x + y) % 2 === 1
  if (odd) {
    P.tri([0, 0, 16, 0, 0, 16], '#d89a3a')
    P.line(15, 0, 0, 15, lit)
  } else {
    P.tri([16, 0, 16, 16, 0, 16], '#b8741e')
    P.line(15, 0, 0, 15, lit)
  }
  if (r(3) > 0.6) {
    const [sx, sy] = [2 + floor(12 * r(4)), 2 + floor(12 * r(5))]
    P(sx, sy, 2, 1, '#fff4c8')
    P.dot(sx, sy + 1, '#ffffff')
  }
  if (!same.u) {
    P(0, 0, 16, 2, '#fff0c0')
    P(0, 2, 16, 1, lit)
  }
  if (!same.l) P(0, 0, 1, 16, '#fff0c0')
  if (!same.r) P(15, 0, 1, 16, dark)
  if (!same.d) {
    P(0, 12, 16, 4, dark)
    P(0, 15, 16, 1, '#2a1406')
  }
}

const iceFloor: Floor = (P, { ground: [snow, lit, dark] }, _e, r) => {
  P(0, 0, 16, 16, snow)
  for (let i = 0; i < 3; i++) {
    const w = 5 + floor(6 * r(i + 1))
    // The factor 17 - w keeps a streak inside the tile: with w = 5 the start is at most 11, and 11
    // + 5 = 16.
    const [x, y] = [floor((17 - w) * r(i + 4)), 2 + floor(12 * r(i + 7))]
    P(x, y, w, 1, dark)
    P(x + 1, y - 1, 3, 1, lit)
  }
  if (r(12) > 0.82) P.dot(floor(16 * r(13)), floor(16 * r(14)), '#ffffff')
}

const icyStones: Floor = (P, { ground2: [ice, lit, dark] }, _e, r) => {
  P(0, 0, 16, 16, ice)
  for (const [i, at] of [3, 10].entries()) {
    // The first stone starts at column 2 to 4 and the second at 9 to 11, so they cannot touch.
    const [x, y] = [at + floor(3 * r(i + 1)) - 1, 2 + floor(10 * r(i + 5))]
    P(x, y, 2, 3, dark)
    P.dot(x, y, lit)
  }
}

const boards: Floor = (P, { ground2: [wood, lit, dark] }, { x }) => {
  P(0, 0, 16, 16, wood)
  for (let y = 0; y < 16; y += 4) {
    P(0, y, 16, 1, lit)
    P(0, y + 3, 16, 1, dark)
  }
  // The joint moves with the column of the map: x = 3 gives 15 % 12 + 2 = 5. It stays between 2
  // and 13.
  P(((5 * x) % 12) + 2, 1, 1, 2, dark)
}

const slabs: Floor = (P, { ground2: [stone, lit, dark], snow }, { x, y }, r) => {
  P(0, 0, 16, 16, stone)
  P(0, 0, 16, 1, lit)
  P(0, 0, 1, 16, lit)
  P(15, 0, 1, 16, dark)
  P(0, 15, 16, 1, dark)
  P(0, 7, 16, 1, dark)
  // The upright joint sits in the upper half on odd tiles and in the lower half on even ones,
  // which staggers the slabs.
  P(7, (x + y) % 2 ? 0 : 8, 1, 7, dark)
  if (snow && r(5) > 0.7) P(floor(12 * r(6)), floor(14 * r(7)), 4, 2, snow)
}

const paleIce: Floor = (P, { ground3: [ice, lit, dark] }, { x, y }) => {
  P(0, 0, 16, 16, ice)
  P.oval(8, 9, 7, 3, lit)
  P(2 + floor(8 * hash(x, y, 149)), 11, 6, 1, dark)
}

const inlaid: Floor = (P, { ground3: [stone, lit, dark], snow }, _e, r) => {
  P(0, 0, 16, 16, stone)
  P(0, 0, 16, 1, dark)
  P(0, 0, 1, 16, dark)
  P(4, 4, 8, 8, lit)
  P(5, 5, 6, 6, stone)
  P(7, 7, 2, 2, dark)
  if (snow && r(5) > 0.8) P(1, 10, 6, 2, snow)
}

/**
 * Border lines are drawn only where the road ends above or below, so a broad road shows no seams.
 */
const road: Floor = (P, { road: [earth, lit, dark], snow }, { x, y, same }, r) => {
  P(0, 0, 16, 16, earth)
  P.dither(0, 0, 16, 16, dark, x + y)
  if (!same.u) P(0, 0, 16, 1, lit)
  if (!same.d) P(0, 15, 16, 1, dark)
  if (snow && r(2) > 0.5) P(0, floor(14 * r(3)), 3 + floor(5 * r(4)), 2, snow)
}

const mineTrack: Floor = (P, { road: [bed, , dark], ground2, rail: [steel, lit] }, { x, y, railV }) => {
  P(0, 0, 16, 16, bed)
  P.dither(0, 0, 16, 16, dark, x + y)
  // The track is described once, as running up and down; the turned pen lays it sideways. Rails
  // come after the sleepers to lie on top.
  const Q = railV ? P : turned(P)
  for (let at = 1; at < 16; at += 4) Q(1, at, 14, 2, ground2[2])
  for (const at of [3, 11]) {
    Q(at, 0, 2, 16, steel)
    Q(at, 0, 1, 16, lit)
  }
}

const tramTrack: Floor = (P, { road: [bed, , dark], ground, rail: [, lit, steel] }, { x, y, railV, same }) => {
  P(0, 0, 16, 16, bed)
  P.dither(0, 0, 16, 16, dark, 3 * x + y)
  if (railV) {
    // An upright track has one rail per tile and is meant for pairs: the left tile has its rail at
    // 3, the right one at 2, and the kerbs stand only on the outer sides. A level track has both
    // rails in one tile.
    const at = same.l ? 2 : 3
    P(at, 0, 2, 16, steel)
    P(at, 0, 1, 16, lit)
    if (!same.l) P(0, 0, 1, 16, ground[2])
    if (!same.r) P(15, 0, 1, 16, ground[2])
    return
  }
  for (const at of [4, 10]) {
    P(0, at, 16, 2, steel)
    P(0, at, 16, 1, lit)
  }
}

const stairs: Floor = (P, { ground3: [stone, lit, dark], snow }, _e, r) => {
  P(0, 0, 16, 16, stone)
  for (let y = 0; y < 16; y += 4) {
    P(0, y, 16, 1, lit)
    P(0, y + 3, 16, 1, dark)
    if (snow && r(y + 1) > 0.6) P(floor(11 * r(y + 2)), y + 1, 5, 1, snow)
  }
}

/**
 * As with the mine track, the pen is turned when the bridge runs sideways, so planks always lie
 * across the way and the dark beams along it.
 */
const bridge: Floor = (P, Z, { bridgeV }) => {
  const [wood, lit, dark] = isCavern(Z) ? Z.ground2 : Z.ground3
  const Q = bridgeV ? P : turned(P)
  P(0, 0, 16, 16, wood)
  for (let at = 2; at < 16; at += 4) Q(0, at, 16, 1, lit)
  for (const at of [0, 14]) Q(at, 0, 2, 16, dark)
}

const chasm: Floor = (P, Z, { x, y, same }, r) => {
  const [depth, lit, dark] = Z.drop
  P(0, 0, 16, 16, depth)
  if (Z.amber) {
    if (r(1) > 0.8) P.dot(floor(16 * r(2)), floor(16 * r(3)), r(4) > 0.5 ? '#ffffff' : '#ffd070')
    if (r(5) > 0.93) {
      const [sx, sy] = [2 + floor(12 * r(6)), 5 + floor(9 * r(7))]
      P(sx - 1, sy, 3, 1, lit)
      P(sx, sy - 1, 1, 3, lit)
      P.dot(sx, sy, '#ffffff')
    }
    if (same.u) return
    P(0, 0, 16, 2, '#5a3a1a')
    P(0, 2, 16, 2, '#2a1406')
  } else if (Z.ice) {
    P.dither(0, 0, 16, 16, lit, 3 * x + y)
    if (r(1) > 0.6) {
      const [from, to] = [floor(16 * r(2)), floor(16 * r(3))]
      // The crack crosses the full width in as many steps as it has rows. From 3 to 6 makes four
      // steps of four pixels; equal ends make one step of 16, a level line.
      const steps = Math.abs(to - from) + 1
      for (let i = 0; i < steps; i++) {
        const x = floor((16 * i) / steps)
        P(x, from + (to < from ? -i : i), floor((16 * (i + 1)) / steps) - x, 1, dark)
      }
    }
    if (same.u) return
    P(0, 0, 16, 3, Z.ground[0])
    P(0, 3, 16, 1, dark)
  } else {
    if (!same.u) {
      P(0, 0, 16, 5, lit)
      P(0, 5, 16, 1, Z.edge)
    }
    // The dither starts at row 6, just below the bank's lit face and edge, so it leaves both
    // whole.
    P.dither(0, 6, 16, 10, dark, x + y)
  }
}

const doorstep: Floor = (P, { door: [leaf, lit, dark] }) => {
  P(0, 0, 16, 16, dark)
  P(2, 0, 12, 16, leaf)
  P(3, 0, 1, 16, lit)
}

const FLOORS: Readonly<Record<string, Floor | undefined>> = {
  floor: (P, Z, e, r) => (Z.amber ? amberFloor : Z.ice ? iceFloor : cobble)(P, Z, e, r),
  // The deck flag takes hill and pillars out of the ice case, and they get slabs.
  floor2: (P, Z, e, r) => (Z.ice && !Z.deck ? icyStones : isCavern(Z) ? boards : slabs)(P, Z, e, r),
  floor3: (P, Z, e, r) => (Z.ice ? paleIce : inlaid)(P, Z, e, r),
  floor5(P, Z, e, r) {
    cobble(P, Z, e, r)
    P.dither(0, 0, 16, 16, Z.ground[1], e.x + e.y)
  },
  road,
  rail: (P, Z, e, r) => (isCavern(Z) ? mineTrack : tramTrack)(P, Z, e, r),
  stairs,
  bridge,
  chasm,
  door: doorstep,
}

/**
 * Indoor lands leave at once, before any of the tables here is asked. A kind without an entry is
 * painted as cobble.
 */
export function floorPaint(P: TilePen, Z: LandPalette, kind: string, e: TileEnv): void {
  if (Z.inside) return insideFloor(P, Z, kind, e)
  ;(FLOORS[kind] ?? cobble)(P, Z, e, onFloor(e))
}
