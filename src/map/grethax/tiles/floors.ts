// Everything that one walks on aboard the ship-city: pavement, gilded inlays, planks, lacquer, sand, and what lies below its quays.
import { mix } from '../../../art/colours.ts'
import type { TilePainter, TilePen } from '../../../art/tile-pen.ts'
import { hash } from '../../../core/math.ts'
import { CORNERS, corner, reach } from '../../lands/edges.ts'
import type { TileEnv } from '../../lands/kit.ts'
import { boards } from '../../tiles/boards.ts'
import type { ShipPalette } from '../lands/palette.ts'
import { paintSea } from './water.ts'

type Place = Pick<TileEnv, 'x' | 'y'>
type Floor = (P: TilePen, Z: ShipPalette, e: TileEnv) => void

const { floor, min, sin } = Math

/** How weathered the stone is around a tile: from place to place it changes slowly, from slab to slab a little. */
const weather = (x: number, y: number): number =>
  0.5 + 0.22 * sin(0.61 * x + 0.37 * y) + 0.18 * sin(0.83 * y - 0.29 * x + 2) + 0.3 * (hash(x, y, 299) - 0.5)

/** Slabs of one or two tiles, worn where many walk, with moss in some joints. */
export function slabs(P: TilePainter, { ground: [stone, lit, dark], jade, seam }: ShipPalette, { x, y }: Place): void {
  const age = weather(x, y)
  const joint = mix(stone, dark, 0.32)
  P(0, 0, 16, 16, age > 0.5 ? mix(stone, lit, min(0.6, 1.3 * (age - 0.5))) : mix(stone, dark, min(0.3, 0.6 * (0.5 - age))))
  P(0, 0, 16, 1, mix(stone, lit, 0.3))
  P(0, 15, 16, 1, joint)
  // In every second row the slabs lie across two tiles.
  const pair = (x + (y >> 1)) >> 1
  const isLong = hash(pair, y, 300) > 0.45
  if (!isLong || (x + (y >> 1)) % 2) P(15, 0, 1, 15, joint)
  const r = (i: number): number => hash(x, y, 300 + i)
  if (r(1) > 0.8) {
    P(2 + floor(9 * r(2)), 4 + floor(8 * r(3)), 3, 1, lit)
    P(1 + floor(11 * r(5)), 10, 2, 1, joint)
  }
  if (r(6) > 0.9) {
    const from = 3 + floor(6 * r(7))
    for (let i = 0; i < 5; i++) P(from + i, 14 - i - (i > 2 ? 1 : 0), 1, 1, joint)
  } else if (r(6) < 0.07) {
    P(4, 14, 5, 1, mix(dark, jade, 0.3))
    P(6, 13, 2, 1, mix(stone, jade, 0.25))
  }
  if (!seam) return
  if (x % 6 === 0) P(7, 0, 1, 16, mix(stone, seam, 0.75))
  if (y % 6 === 0) P(0, 7, 16, 1, mix(stone, seam, 0.75))
}

function cracked(P: TilePen, { ground: [stone, lit, dark], seam, jade }: ShipPalette, { x, y }: Place): void {
  const r = (i: number): number => hash(11 * x + i, 17 * y + i, 391)
  const joint = mix(stone, dark, 0.45)
  P(0, 0, 16, 16, stone)
  if (r(1) > 0.5) P(0, 0, 16, 1, mix(stone, lit, 0.5))
  if (r(2) > 0.55) P(0, 3 + floor(10 * r(3)), 16, 1, joint)
  if (r(4) > 0.55) P(3 + floor(10 * r(5)), 0, 1, 16, joint)
  if (r(6) > 0.74) {
    const [x0, y0] = [floor(8 * r(7)), floor(8 * r(8))]
    P.line(x0, y0, 8 + floor(7 * r(9)), 8 + floor(7 * r(10)), seam ?? jade)
  }
  if (r(11) > 0.86) P(2 + floor(9 * r(12)), 3 + floor(9 * r(13)), 4, 2, lit)
}

/** Sand keeps the shape of the waves, and some of what they brought. */
function sandy(P: TilePen, { ground2: [sand, lit, dark], night }: ShipPalette, { x, y }: TileEnv): void {
  const r = (i: number): number => hash(7 * x + i, 13 * y + i, 393)
  P(0, 0, 16, 16, sand)
  const [crest, trough] = [mix(sand, lit, 0.55), mix(sand, dark, 0.4)]
  for (let row = 0; row < 2; row++) {
    const line = 2 * y + row
    const waveAt = (i: number): number => {
      const at = 16 * x + i
      return sin(0.05 * at + 1.9 * line) < 0.1 ? 0 : 8 * row + 3 + floor(2 * sin(0.16 * at + 0.7 * line))
    }
    for (let i = 0, from = 0; i < 16; from = i) {
      const wave = waveAt(i)
      while (i < 16 && waveAt(i) === wave) i++
      if (!wave) continue
      P(from, wave, i - from, 1, crest)
      P(from, wave + 1, i - from, 1, trough)
    }
  }
  for (let i = 0; i < 4; i++) P(floor(15 * r(i)), floor(15 * r(i + 7)), 2, 1, i % 2 ? lit : dark)
  if (night > 0.5 || r(20) < 0.94) return
  const [sx, sy] = [4 + floor(7 * r(21)), 4 + floor(7 * r(22))]
  P(sx - 2, sy + 2, 6, 1, mix(sand, dark, 0.8))
  if (r(20) > 0.975) {
    // A starfish.
    P(sx, sy - 2, 1, 5, '#e8705a')
    P(sx - 2, sy, 5, 1, '#e8705a')
    P(sx - 1, sy + 2, 1, 1, '#c84a3c')
    P(sx + 1, sy + 2, 1, 1, '#c84a3c')
    P(sx, sy, 1, 1, '#ffc0a0')
  } else {
    P(sx - 1, sy, 4, 2, '#f4e8dc')
    P(sx, sy - 1, 2, 1, '#ffffff')
    P(sx, sy, 1, 2, '#d8a8a0')
  }
}

/** A mosaic, duller where nobody polishes it with their shoes; a field of it is framed in gold as a whole. */
function inlaid(P: TilePen, { ground2: [stone, lit, dark], gold }: ShipPalette, { x, y, same }: TileEnv): void {
  const age = weather(x, y)
  const tile = age > 0.5 ? mix(stone, lit, 0.5 * (age - 0.5)) : mix(stone, dark, 0.5 * (0.5 - age))
  P(0, 0, 16, 16, tile)
  const joint = mix(tile, dark, 0.4)
  P(0, 15, 16, 1, joint)
  P(15, 0, 1, 16, joint)
  if ((x + y) % 2 === 0) {
    const sign = age > 0.42 ? lit : mix(stone, lit, 0.45)
    for (let i = 0; i < 4; i++) {
      P(8 - i, 5 + i, 2 * i + 1, 1, sign)
      P(8 - i, 11 - i, 2 * i + 1, 1, sign)
    }
    P(7, 7, 2, 2, dark)
  }
  if (!same.u) {
    P(0, 0, 16, 1, gold)
    P(0, 1, 16, 1, lit)
  }
  if (!same.d) {
    P(0, 14, 16, 1, lit)
    P(0, 15, 16, 1, gold)
  }
  if (!same.l) {
    P(0, 0, 1, 16, gold)
    P(1, 0, 1, 16, lit)
  }
  if (!same.r) {
    P(14, 0, 1, 16, lit)
    P(15, 0, 1, 16, gold)
  }
}

const decking: Floor = (P, Z, e) => {
  const [lit, dark] = Z.trim
  boards(P, Z.wood, e.x, e.y, e.runsDown())
  if (!e.same.u) {
    P(0, 0, 16, 2, dark)
    P(0, 0, 16, 1, lit)
  }
  if (!e.same.d) {
    P(0, 14, 16, 2, dark)
    P(0, 14, 16, 1, lit)
  }
}

const lacquered: Floor = (P, { lacquer: [base, lit, dark], gold }, { x, y }) => {
  P(0, 0, 16, 16, base)
  P(0, 0, 16, 1, lit)
  P(0, 0, 1, 16, lit)
  P(15, 0, 1, 16, dark)
  P(0, 15, 16, 1, dark)
  if ((x + y) % 2) return
  for (let i = 0; i < 5; i++) {
    P(8 - i, 4 + i, 2 * i + 1, 1, gold)
    P(8 - i, 12 - i, 2 * i + 1, 1, gold)
  }
}

/** Flags between two curbs; in the middle they are worn bright. */
const road: Floor = (P, { road: [stone, lit, dark] }, { x, y, same }) => {
  const isEdge = !same.u || !same.d || !same.l || !same.r
  P(0, 0, 16, 16, mix(stone, dark, 0.32))
  P(0, 0, 15, 15, mix(stone, hash(x, y, 313) > 0.5 ? lit : dark, (isEdge ? 0.12 : 0.24) * hash(x, y, 314)))
  if (!isEdge) P.dither(1, 1, 13, 13, mix(stone, lit, 0.4))
  if (hash(13 * x + 1, 7 * y + 3, 311) > 0.8) P(4, 6, 5, 1, mix(stone, dark, 0.5))
  if (!same.u) {
    P(0, 0, 16, 3, lit)
    P(0, 3, 16, 1, dark)
  }
  if (!same.d) {
    P(0, 13, 16, 3, mix(stone, lit, 0.6))
    P(0, 12, 16, 1, dark)
    P(0, 15, 16, 1, dark)
  }
  if (!same.l) {
    P(0, 0, 3, 16, lit)
    P(3, 0, 1, 16, dark)
  }
  if (!same.r) {
    P(13, 0, 3, 16, mix(stone, lit, 0.6))
    P(12, 0, 1, 16, dark)
  }
}

const stairs: Floor = (P, { road: [stone, lit, dark], trim }, { same }) => {
  P(0, 0, 16, 16, stone)
  for (let y = 0; y < 16; y += 4) {
    P(0, y, 16, 1, lit)
    P(0, y + 3, 16, 1, dark)
  }
  if (!same.l) P(0, 0, 2, 16, trim[0])
  if (!same.r) P(14, 0, 2, 16, trim[0])
}

const bridge: Floor = (P, Z, e) => {
  const { x, y, bridgeV, same } = e
  boards(P, Z.wood, x, y, bridgeV)
  const beam = (x: number, y: number, w: number, h: number): void => P(x, y, w, h, Z.trim[1])
  if (!bridgeV && !same.u) beam(0, 0, 16, 2)
  if (!bridgeV && !same.d) beam(0, 14, 16, 2)
  if (bridgeV && !same.l) beam(0, 0, 2, 16)
  if (bridgeV && !same.r) beam(14, 0, 2, 16)
}

const doorstep: Floor = (P, { door: [leaf, lit, dark] }) => {
  P(0, 0, 16, 16, dark)
  P(2, 0, 12, 16, leaf)
  P(3, 0, 1, 16, lit)
}

/** The flank of the deck above: ribs, and the portholes of those who live in it. */
function flank(
  P: TilePen,
  { lip: [edge, shade], face, lit, noStars }: ShipPalette,
  x: number,
  y: number,
  isNight: boolean,
): void {
  P(0, 0, 16, 3, edge)
  P(0, 1, 16, 1, shade)
  P(0, 3, 16, 9, mix(shade, face[2], isNight ? 0.45 : 0.3))
  P(0, 3, 16, 2, shade)
  P(0, 5, 1, 6, shade)
  P(0, 11, 16, 1, shade)
  if (!noStars && hash(x, y, 312) > 0.45) {
    P(6, 6, 4, 3, shade)
    P(7, 6, 2, 3, isNight ? lit : mix(lit, shade, 0.6))
  }
  P(0, 12, 16, 4, 'rgba(4, 10, 40, 0.28)')
}

const FOAM = '#e4fafc'

/** Sand runs out under the water, and the last wave has left a line of foam. */
function beach(P: TilePen, { ground2: [sand, , wet] }: ShipPalette, { x, y, floorAt }: TileEnv): void {
  const isSand = (dx: number, dy: number): boolean => floorAt(dx, dy) === 'floor2'
  const edges: readonly (readonly [
    isThere: boolean,
    at: number,
    across: number,
    paint: (i: number, from: number, h: number, tone: string) => void,
  ])[] = [
    [isSand(0, -1), 16 * x, y, (i, from, h, tone) => P(i, from, 1, h, tone)],
    [isSand(0, 1), 16 * x, y + 1, (i, from, h, tone) => P(i, 16 - from - h, 1, h, tone)],
    [isSand(-1, 0), 16 * y, x + 0.5, (i, from, h, tone) => P(from, i, h, 1, tone)],
    [isSand(1, 0), 16 * y, x + 1.5, (i, from, h, tone) => P(16 - from - h, i, h, 1, tone)],
  ]
  const shallow = 'rgba(190, 240, 236, 0.32)'
  const each = (paint: (edge: (typeof edges)[number], i: number, far: number) => void): void => {
    for (const edge of edges) if (edge[0]) for (let i = 0; i < 16; i++) paint(edge, i, reach(edge[1] + i, edge[2]))
  }
  each(([, , , paint], i, far) => paint(i, far + 1, 5, shallow))
  each(([, , , paint], i, far) => paint(i, far + 1, 1, FOAM))
  for (const pass of [0, 1]) {
    for (const [dx, dy] of CORNERS) {
      if (!isSand(dx, 0) || !isSand(0, dy)) continue
      corner(dx, dy, pass ? 2 : 4, (cx, cy, w) => P(cx, cy, w, 1, pass ? wet : FOAM))
    }
  }
  each(([, , , paint], i, far) => {
    paint(i, 0, far + 1, wet)
    paint(i, 0, far - 1, sand)
  })
}

/** The sea of air with the lower decks in it, or water. */
const chasm: Floor = (P, Z, e) => {
  const { x, y, same, floorAt } = e
  const isNight = Z.night > 0.3
  paintSea(P, Z.drop, isNight, !Z.basin && !Z.noStars && !Z.sand, 16 * x, 16 * y, 16, 16)
  // The quays beside it, where there is no beach. Where the map ends, the sea goes on.
  const [edge, shade] = Z.lip
  if (!Z.sand) {
    const side = mix(shade, Z.drop[2], 0.3)
    if (x > 0 && !same.l) {
      P(0, 0, 5, 16, 'rgba(4, 10, 40, 0.22)')
      P(0, 0, 3, 16, side)
      P(0, 0, 1, 16, edge)
    }
    if (!same.r && floorAt(1, 0)) {
      P(13, 0, 3, 16, side)
      P(15, 0, 1, 16, edge)
    }
    if (isNight && !same.d && floorAt(0, 1)) P(0, 15, 16, 1, edge)
  }
  if (Z.sand) beach(P, Z, e)
  if (same.u || y === 0 || (Z.sand && floorAt(0, -1) === 'floor2')) return
  flank(P, Z, x, y, isNight)
}

/** Sand has drifted over the edge of the stones. */
function drifts(P: TilePen, { ground2: [sand, lit, dark] }: ShipPalette, { x, y, floorAt }: TileEnv): void {
  const isSand = (dx: number, dy: number): boolean => floorAt(dx, dy) === 'floor2'
  const [u, d, l, r] = [isSand(0, -1), isSand(0, 1), isSand(-1, 0), isSand(1, 0)]
  if (!u && !d && !l && !r) return
  for (let i = 0; i < 16; i++) {
    const tone = hash(16 * x + i, 16 * y + i, 394) > 0.8 ? dark : sand
    if (u) P(i, 0, 1, reach(16 * x + i, y), tone)
    if (d) {
      const far = reach(16 * x + i, y + 1)
      P(i, 16 - far, 1, far, tone)
      P(i, 15 - far, 1, 1, lit)
    }
    if (l) P(0, i, reach(16 * y + i, x + 0.5), 1, tone)
    if (r) P(16 - reach(16 * y + i, x + 1.5), i, 6, 1, tone)
  }
  for (const [dx, dy] of CORNERS) {
    if ((dx < 0 ? l : r) && (dy < 0 ? u : d)) corner(dx, dy, 2, (cx, cy, w) => P(cx, cy, w, 1, sand))
  }
}

const pavement: Floor = (P, Z, e) => {
  if (!Z.crack) return slabs(P, Z, e)
  cracked(P, Z, e)
  if (Z.sand) drifts(P, Z, e)
}

const FLOORS: Readonly<Record<string, Floor | undefined>> = {
  floor: pavement,
  floor2: (P, Z, e) => (Z.sand ? sandy : inlaid)(P, Z, e),
  floor3: (P, Z, e) => boards(P, Z.ground3, e.x, e.y, e.runsDown()),
  floor4: decking,
  floor5: lacquered,
  road,
  stairs,
  bridge,
  door: doorstep,
  chasm,
}

export const floorPaint = (P: TilePen, Z: ShipPalette, kind: string, e: TileEnv): void => (FLOORS[kind] ?? slabs)(P, Z, e)
