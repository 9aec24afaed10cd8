// Everything that one walks on out of doors: cobbles, snow, ice, boards, roads, rails, steps, bridges, and what lies under them.

import { mix } from '../../../art/colours.ts'
import type { TilePen, Tones } from '../../../art/tile-pen.ts'
import { hash } from '../../../core/math.ts'
import type { LandPalette, TileEnv } from '../../lands/kit.ts'
import { seams } from '../../lands/seams.ts'
import { boards } from '../../tiles/boards.ts'
import { cobbles } from '../../tiles/cobbles.ts'
import { shingles } from '../../tiles/shingles.ts'
import { insideFloor } from './interiors.ts'
import { type Scatter, scatter } from './scatter.ts'
import { snowRim } from './snow.ts'

type Floor = (P: TilePen, Z: LandPalette, e: TileEnv, r: Scatter) => void

const { floor } = Math

const onFloor = scatter(13, 7, 1, 3, 141)
const isCavern = (Z: LandPalette): boolean => !!Z.brick

/** The same pen with x and y exchanged. */
const turned =
  (P: TilePen): ((x: number, y: number, w: number, h: number, colour: string) => void) =>
  (x, y, w, h, colour) =>
    P(y, x, h, w, colour)

const cobble: Floor = (P, Z, { x, y }) => cobbles(P, Z.ground, x, y)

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
    const [x, y] = [floor((17 - w) * r(i + 4)), 2 + floor(12 * r(i + 7))]
    P(x, y, w, 1, dark)
    P(x + 1, y - 1, 3, 1, lit)
  }
  if (r(12) > 0.82) P.dot(floor(16 * r(13)), floor(16 * r(14)), '#ffffff')
}

const icyStones: Floor = (P, { ground2: [ice, lit, dark] }, _e, r) => {
  P(0, 0, 16, 16, ice)
  for (const [i, at] of [3, 10].entries()) {
    const [x, y] = [at + floor(3 * r(i + 1)) - 1, 2 + floor(10 * r(i + 5))]
    P(x, y, 2, 3, dark)
    P.dot(x, y, lit)
  }
}

const decking: Floor = (P, Z, { x, y, runsDown }) => boards(P, Z.ground2, x, y, runsDown())

/** The roofs of a town, where one walks on them: ridges in the light, and a gutter below. */
const roofing: Floor = (P, { ground2: [slate, lit, dark] }, { same }) => {
  P(0, 0, 16, 16, slate)
  shingles(P, dark)
  if (!same.u) {
    P(0, 0, 16, 3, lit)
    P(0, 3, 16, 1, dark)
  }
  if (!same.l) P(0, 0, 2, 16, lit)
  if (!same.r) P(14, 0, 2, 16, lit)
}

/** Square flags; every other one is a little paler. */
const slabs: Floor = (P, { ground2: [stone, lit, dark] }, { x, y }) => {
  P(0, 0, 16, 16, (x + y) % 2 ? stone : mix(stone, lit, 0.35))
  P(15, 0, 1, 16, mix(stone, dark, 0.7))
  P(0, 15, 16, 1, mix(stone, dark, 0.7))
}

const paleIce: Floor = (P, { ground3: [ice, lit, dark] }, { x, y }) => {
  P(0, 0, 16, 16, ice)
  P.oval(8, 9, 7, 3, lit)
  P(2 + floor(8 * hash(x, y, 149)), 11, 6, 1, dark)
}

/** Every other flag has a diamond let into it. */
const inlaid: Floor = (P, { ground3: [stone, lit, dark] }, { x, y }) => {
  const joint = mix(stone, dark, 0.7)
  P(0, 0, 16, 16, stone)
  P(0, 0, 16, 1, joint)
  P(0, 0, 1, 16, joint)
  if ((x + y) % 2) return
  P.tri([8, 3, 14, 9, 8, 15, 2, 9], mix(stone, lit, 0.7))
  P.tri([8, 6, 11, 9, 8, 12, 5, 9], joint)
}

const road: Floor = (P, { road: [earth, lit, dark], snow }, { x, y, same }, r) => {
  P(0, 0, 16, 16, earth)
  P.dither(0, 0, 16, 16, dark, x + y)
  if (!same.u) P(0, 0, 16, 1, lit)
  if (!same.d) P(0, 15, 16, 1, dark)
  if (snow) {
    if (r(2) > 0.5) P(0, floor(14 * r(3)), 3 + floor(5 * r(4)), 2, snow)
    return
  }
  // Gravel.
  for (let i = 5; i < 14; i += 3) {
    if (r(i) < 0.55) continue
    const [px, py] = [floor(14 * r(i + 1)), floor(14 * r(i + 2))]
    P(px, py, 2, 1, lit)
    P(px, py + 1, 2, 1, dark)
  }
}

const mineTrack: Floor = (P, { road: [bed, , dark], ground2, rail: [steel, lit] }, { x, y, railV }) => {
  P(0, 0, 16, 16, bed)
  P.dither(0, 0, 16, 16, dark, x + y)
  const Q = railV ? P : turned(P)
  for (let at = 1; at < 16; at += 4) {
    Q(1, at, 14, 2, ground2[0])
    Q(1, at + 1, 14, 1, ground2[2])
  }
  for (const at of [3, 11]) {
    Q(at, 0, 2, 16, steel)
    Q(at, 0, 1, 16, lit)
  }
}

const tramTrack: Floor = (P, { road: [bed, , dark], ground, rail: [, lit, steel] }, { x, y, railV, same, floorAt }) => {
  P(0, 0, 16, 16, bed)
  P.dither(0, 0, 16, 16, dark, 3 * x + y)
  if (railV || floorAt(0, -1) === 'rail' || floorAt(0, 1) === 'rail') {
    const at = same.l ? 11 : 3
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

/** The planks of bridges over ice. */
const PLANKS: Tones = ['#94806f', '#b8a48e', '#6a5848']

const bridge: Floor = (P, Z, { bridgeV, same }, r) => {
  const [wood, lit, dark] = isCavern(Z) ? Z.ground2 : Z.shingled ? Z.ground3 : PLANKS
  const Q = bridgeV ? P : turned(P)
  P(0, 0, 16, 16, wood)
  for (let at = 2; at < 16; at += 4) {
    Q(0, at, 16, 1, lit)
    Q(0, at + 2, 16, 1, dark)
  }
  if (Z.ice) for (let i = 0; i < 3; i++) Q(floor(11 * r(i)), 4 * floor(4 * r(i + 4)), 5, 2, Z.ground[1])
  // A beam on each side of the whole of it.
  if (!(bridgeV ? same.l : same.u)) Q(0, 0, 2, 16, dark)
  if (!(bridgeV ? same.r : same.d)) Q(14, 0, 2, 16, dark)
}

/** The ground ends in a lit edge, and its side goes down into the dark. On roofs that side is the front of a house. */
function brink(P: TilePen, Z: LandPalette, { x, y, same, floorAt }: TileEnv): void {
  const [, lit, dark] = Z.ground
  const [depth] = Z.drop
  const ends = (dx: number, dy: number): boolean => !!floorAt(dx, dy) && floorAt(dx, dy) !== 'bridge'
  const above = !same.u && ends(0, -1)
  if (above && Z.shingled) {
    for (let row = 0; row < 16; row++) P(0, row, 16, 1, mix(Z.face[0], depth, 0.25 + (0.75 * row) / 16))
    P(0, 0, 16, 1, Z.trim[0])
  } else if (above) {
    // Broken rock, deeper in some places.
    for (let i = 0; i < 16; i += 2) {
      const long = 10 + floor(6 * hash(8 * x + i / 2, y, 144))
      for (let row = 0; row < long; row += 2) {
        P(i, row, 2, 2, mix(dark, depth, 0.2 + (0.8 * row) / long + (hash(8 * x + i / 2, row, 143) > 0.7 ? 0.16 : 0)))
      }
    }
    P(0, 0, 16, 1, lit)
  }
  for (let i = 0; i < 16 && !Z.shingled; i += 2) {
    const w = 1 + floor(3 * hash(x, 8 * y + i / 2, 142))
    if (!same.l && ends(-1, 0)) P(0, i, w, 2, mix(dark, depth, 0.35))
    if (!same.r && ends(1, 0)) P(16 - w, i, w, 2, mix(dark, depth, 0.2))
  }
  if (!above || !Z.shingled || hash(x, y, 145) < 0.5) return
  P(4, 3, 7, 8, mix(Z.trim[1], depth, 0.3))
  P(5, 4, 5, 6, hash(x, y, 146) < Z.night ? Z.lit : Z.glass[0])
  P(7, 4, 1, 6, mix(Z.trim[1], depth, 0.3))
}

const chasm: Floor = (P, Z, e, r) => {
  const { x, y, same } = e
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
  } else if (Z.ice && !Z.deck) {
    P.dither(0, 0, 16, 16, lit, 3 * x + y)
    if (r(1) > 0.6) {
      const [from, to] = [floor(16 * r(2)), floor(16 * r(3))]
      const steps = Math.abs(to - from) + 1
      for (let i = 0; i < steps; i++) {
        const x = floor((16 * i) / steps)
        P(x, from + (to < from ? -i : i), floor((16 * (i + 1)) / steps) - x, 1, dark)
      }
    }
    if (same.u) return
    P(0, 0, 16, 3, Z.ground[0])
    P(0, 3, 16, 1, dark)
  } else brink(P, Z, e)
}

const doorstep: Floor = (P, { door: [leaf, lit, dark] }) => {
  P(0, 0, 16, 16, dark)
  P(2, 0, 12, 16, leaf)
  P(3, 0, 1, 16, lit)
}

const FLOORS: Readonly<Record<string, Floor | undefined>> = {
  floor: (P, Z, e, r) => (Z.amber ? amberFloor : Z.ice ? iceFloor : cobble)(P, Z, e, r),
  floor2: (P, Z, e, r) => (Z.ice && !Z.deck ? icyStones : isCavern(Z) ? decking : Z.shingled ? roofing : slabs)(P, Z, e, r),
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

const PAVED = { laid: ['floor2', 'floor3', 'road'], loose: ['floor'] }
/** Where there is no paving but boards, the roads are of earth. */
const BOARDED = { ...PAVED, loose: ['floor', 'road'] }
const WORN = { ...PAVED, loose: ['floor', 'floor3'] }

/** Flags along the fronts of houses, with a kerb. */
function pavement(P: TilePen, { ground3: [stone, lit, dark] }: LandPalette, { x }: TileEnv): void {
  P(0, 0, 16, 10, mix(lit, '#ffffff', 0.22))
  for (const at of [7, 15]) P(at, 0, 1, 10, mix(stone, dark, 0.6))
  P(0, 5, 16, 1, mix(stone, dark, x % 2 ? 0.35 : 0.5))
  P(0, 10, 16, 1, '#ffffff')
  P(0, 11, 16, 2, mix(dark, '#2a2440', 0.3))
}

export function floorPaint(P: TilePen, Z: LandPalette, kind: string, e: TileEnv): void {
  if (Z.inside) return insideFloor(P, Z, kind, e)
  const paint = (kind: string): void => (FLOORS[kind] ?? cobble)(P, Z, e, onFloor(e))
  paint(kind)
  if (Z.ice) snowRim(P, Z, kind, e)
  else if (!Z.amber && !Z.shingled) seams(P, kind, e, isCavern(Z) ? BOARDED : Z.worn ? WORN : PAVED, paint)
  if (kind === 'floor' && Z.storeys && Z.rockHouse && e.y && !e.floorAt(0, -1)) pavement(P, Z, e)
}
