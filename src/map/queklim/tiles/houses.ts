// Houses: shingled roofs with drifts and chimneys, fronts of several storeys, windows, shop windows, doors and gates.
import type { TilePen } from '../../../art/tile-pen.ts'
import { hash } from '../../../core/math.ts'
import type { Sides } from '../../kinds.ts'
import type { FaceRole, LandPalette, TileEnv } from '../../lands/kit.ts'
import { windowLit } from '../../lands/layer.ts'
import { OUTDOORS } from '../lands/outdoors.ts'
import { insideWall } from './interiors.ts'
import { type Scatter, scatter } from './scatter.ts'

const { floor, min } = Math

const onRoof = scatter(17, 5, 1, 1, 157)
const onFace = scatter(23, 9, 1, 1, 163)

/**
 * The eave comes last and repaints the two bottom rows, so it wins over the lit border of an open
 * lower side.
 */
function ceiling(P: TilePen, Z: LandPalette, open: Sides, eave: boolean): void {
  const [base, lit] = Z.roof
  P(0, 0, 16, 16, base)
  if (open.u) P(0, 0, 16, 2, lit)
  if (open.d) P(0, 14, 16, 2, lit)
  if (open.l) P(0, 0, 2, 16, lit)
  if (open.r) P(14, 0, 2, 16, lit)
  if (!eave) return
  P(0, 14, 16, 1, lit)
  P(0, 15, 16, 1, Z.trim[0])
}

function chimney(P: TilePen, cap: string): void {
  P(5, 3, 6, 8, '#6a3a2e')
  P(5, 3, 6, 1, '#8a5040')
  P(4, 2, 8, 2, cap)
  P(7, 5, 2, 1, '#4a2820')
}

/**
 * Works from the bottom up: slates, snow, chimney, side edges, eave. Each layer may cover the one
 * before, so the order must stay. With bareRoofs the snow is dropped here only; the window sills
 * still read Z.cap and keep theirs.
 */
export function roofTile(P: TilePen, Z: LandPalette, e: TileEnv, open: Sides, eave: boolean): void {
  if (Z.inside) return ceiling(P, Z, open, eave)
  const r = onRoof(e)
  const [slate, lit, dark] = Z.roof
  const cap = Z.bareRoofs ? null : Z.cap
  P(0, 0, 16, 16, slate)
  for (let y = 3; y < 16; y += 4) {
    P(0, y, 16, 1, dark)
    // Shifts every second course by half a shingle: joints at 2 and 10 above rows 3 and 11, at 6
    // and 14 above rows 7 and 15.
    for (let x = y % 8 === 3 ? 2 : 6; x < 16; x += 8) P(x, y - 3, 1, 3, dark)
  }
  P(0, 0, 16, 1, lit)
  if (cap) {
    const [snow, white, shadow] = cap
    if (r(1) > 0.35) {
      const x = floor(6 * r(2))
      // Cuts the drift at the right border: starting at 5 with a wish for 15 pixels, it gets 11.
      const w = min(16 - x, 6 + floor(10 * r(3)))
      const h = 3 + floor(3 * r(4))
      P(x, 0, w, h, snow)
      P(x, 0, w, 1, white)
    }
    if (r(5) > 0.6) P(floor(11 * r(6)), 8 + floor(3 * r(7)), 5, 2, snow)
    if (open.u) {
      P(0, 0, 16, 3, snow)
      P(0, 0, 16, 1, white)
      P(0, 3, 16, 1, shadow)
    }
  }
  if (r(9) > 0.93 && !eave) chimney(P, cap?.[0] ?? '#4a4446')
  if (open.l) P(0, 0, 1, 16, Z.edge)
  if (open.r) P(15, 0, 1, 16, Z.edge)
  if (!eave) return
  P(0, 12, 16, 2, Z.trim[1])
  P(0, 14, 16, 2, Z.trim[0])
  if (!cap) return
  P(0, 11, 16, 1, cap[0])
  // One number decides both whether an icicle hangs and how long it is: 0.6 gives two pixels, 0.8
  // gives three. They begin in the last row and so reach beyond the tile's own 16.
  for (let x = 1; x < 16; x += 3) if (r(x) > 0.5) P(x, 15, 1, r(x) > 0.75 ? 3 : 2, '#dff2ff')
}

/**
 * The given size is that of the frame. Trim adds a pixel all round, and a snowy sill adds another
 * row below, so the caller must leave room: y0 = 4 with h = 10 puts the snow in row 15, the last
 * one. The bars are drawn after the pane because they cross it. The seed matters only for a lit
 * window, and rime only for a dark one.
 */
function windowAt(P: TilePen, Z: LandPalette, x0: number, y0: number, w: number, h: number, lit: boolean, seed: number): void {
  P(x0 - 1, y0 - 1, w + 2, h + 2, Z.trim[1])
  P(x0, y0, w, h, Z.frame)
  if (lit) {
    P(x0 + 1, y0 + 1, w - 2, h - 2, Z.lit)
    if (hash(seed, 3, 161) > 0.5) P(x0 + 1, y0 + h - 3, w - 2, 2, '#ffe8b8')
  } else {
    P(x0 + 1, y0 + 1, w - 2, h - 2, Z.glass[0])
    P(x0 + 1, y0 + 1, 2, h - 2, Z.glass[1])
    P.dot(x0 + w - 3, y0 + 2, Z.glass[1])
    if (Z.frosted) {
      P(x0 + 1, y0 + h - 3, w - 2, 2, '#f4fbff')
      P(x0 + w - 3, y0 + h - 5, 2, 2, Z.glass[1])
    }
  }
  P(x0 + floor(w / 2), y0, 1, h, Z.frame)
  P(x0, y0 + floor(h / 2), w, 1, Z.frame)
  P(x0 - 1, y0 + h, w + 2, 1, Z.trim[0])
  if (Z.cap) P(x0 - 1, y0 + h + 1, w + 2, 1, Z.cap[0])
}

const BARS = '#4a4e58'

/**
 * Under the cornice, which fills rows 0 to 2, a window starts at 4 instead of 3, so that its trim
 * at row 3 just clears it.
 */
function upperStorey(P: TilePen, Z: LandPalette, kind: string, e: TileEnv, { l, r }: Sides, chance: Scatter): void {
  const [light, dark] = Z.trim
  const [, faceLit, faceDark] = Z.face
  if (e.top) {
    P(0, 0, 16, 2, light)
    P(0, 2, 16, 1, faceDark)
  } else P(0, 0, 16, 1, dark)
  if (kind === 'window') windowAt(P, Z, 4, e.top ? 4 : 3, 8, 10, windowLit(Z, e.x, e.y), 31 * e.x + e.y)
  else if (kind === 'housedoor') {
    P(3, 4, 10, 12, dark)
    P(4, 5, 8, 11, Z.door[2])
    P(5, 7, 6, 7, Z.glass[0])
  } else if (kind === 'gate') {
    P(0, 3, 16, 13, '#1a1c22')
    // The spacing is the same as in groundStorey, so the bars run on unbroken from one tile into
    // the next.
    for (let x = 1; x < 16; x += 3) P(x, 3, 1, 13, BARS)
    P(0, 3, 16, 1, '#6a707c')
  } else if (chance(4) > 0.85 && l && r) {
    P(7, 3, 2, 13, faceDark)
    P(7, 3, 1, 13, faceLit)
  }
}

/**
 * The base is laid first, in rows 13 to 15; a door then puts its black threshold over the first of
 * them.
 */
function groundStorey(P: TilePen, Z: LandPalette, kind: string, e: TileEnv, chance: Scatter): void {
  const [light, dark] = Z.trim
  const lit = windowLit(Z, e.x, e.y)
  P(0, 13, 16, 3, Z.base)
  P(0, 13, 16, 1, dark)
  if (kind === 'window') {
    // Compares the object itself, not its colours: hill and pillars are spread from plains but are
    // objects of their own, so they can have shop windows.
    if (chance(5) > 0.5 && Z !== OUTDOORS.plains) {
      P(1, 1, 14, 10, dark)
      // Above a night of 0.5 every shop window shines, whatever windowLit says: in settle with
      // 0.7, but not in rationed with 0.34.
      P(2, 2, 12, 8, lit || Z.night > 0.5 ? Z.lit : Z.glass[0])
      P(2, 2, 12, 1, '#ffffff')
      P(2, 9, 12, 1, Z.frame)
    } else windowAt(P, Z, 4, 2, 8, 8, lit, 37 * e.x + e.y)
  } else if (kind === 'housedoor') {
    const [leaf, shine, split] = Z.door
    P(2, 0, 12, 13, dark)
    P(3, 1, 10, 12, leaf)
    P(3, 1, 10, 1, shine)
    P(7, 1, 2, 12, split)
    P.dot(6, 7, light)
    P.dot(9, 7, light)
    P(2, 13, 12, 1, '#000000')
  } else if (kind === 'gate') {
    P(0, 0, 16, 13, '#16181e')
    for (let x = 1; x < 16; x += 3) {
      P(x, 0, 1, 13, BARS)
      P.dot(x, 0, '#8a909c')
    }
    P(0, 6, 16, 1, '#6a707c')
  } else if (chance(6) > 0.88) {
    P(5, 3, 6, 7, dark)
    P(6, 4, 4, 5, Z.glass[0])
    P(6, 4, 4, 1, Z.glass[1])
  }
}

/**
 * Wall, courses and corners come before the storey, whose windows and doors cover them. A corner
 * is drawn where the front ends: light trim on the left, dark on the right. Any role other than
 * 'high' is painted as the ground storey.
 */
export function faceTile(P: TilePen, Z: LandPalette, role: FaceRole, kind: string, e: TileEnv, sides: Sides): void {
  if (Z.inside) return insideWall(P, Z, role, kind, e, sides)
  const [wall, lit, dark] = Z.face
  P(0, 0, 16, 16, wall)
  if (Z.brick) {
    for (let y = 2; y < 16; y += 4) {
      P(0, y, 16, 1, dark)
      for (let x = y % 8 === 2 ? 0 : 4; x < 16; x += 8) P(x, y + 1, 1, 3, dark)
    }
  } else for (let y = 5; y < 16; y += 5) P(0, y, 16, 1, lit)
  if (!sides.l) {
    P(0, 0, 2, 16, Z.trim[0])
    P(2, 0, 1, 16, dark)
  }
  if (!sides.r) {
    P(14, 0, 2, 16, Z.trim[1])
    P(13, 0, 1, 16, dark)
  }
  if (role === 'high') upperStorey(P, Z, kind, e, sides, onFace(e))
  else groundStorey(P, Z, kind, e, onFace(e))
}
