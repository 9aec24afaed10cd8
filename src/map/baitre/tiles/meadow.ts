// Grass that runs on in light and dark drifts, and creeps over everything that is not grass.
import { mix } from '../../../art/colours.ts'
import { pixelOf } from '../../../art/pixels.ts'
import type { TilePainter, TilePen } from '../../../art/tile-pen.ts'
import { hash } from '../../../core/math.ts'
import { CORNERS, corner, reach } from '../../lands/edges.ts'
import { type FillStretch, paintExpanse, STRETCH, swell, type Wave } from '../../lands/expanse.ts'
import type { TileEnv } from '../../lands/kit.ts'
import type { Four, TownPalette } from '../lands.ts'

const { floor } = Math

const DRIFTS: readonly Wave[] = [
  [0.06, 0, 0],
  [0.025, 0.07, 0],
  [0.035, -0.035, 2],
]

const sward =
  (tones: Four): FillStretch =>
  (pixels, left, top) => {
    const [base, lit, dark, deep] = tones.map(pixelOf)
    const [sunny, shady] = [mix(tones[0], tones[1], 0.45), mix(tones[0], tones[2], 0.4)].map(pixelOf)
    swell(left, top, DRIFTS, (x, y, height) => {
      const odd = (x + y) % 2 === 1
      // Blades stand in tufts: the drifts have ragged edges.
      const at = height + 0.9 * hash((left + x) >> 1, (top + y) >> 2, 205) - 0.45
      const isLit = at > 1.9 || (at > 1.3 && odd)
      const isDark = at < -1.9 || (at < -1.4 && odd)
      pixels[y * STRETCH + x] = isLit ? sunny : isDark ? shady : base
    })
    const put = (x: number, y: number, w: number, h: number, tone: number): void => {
      for (let row = y; row < y + h; row++) pixels.fill(tone, row * STRETCH + x, row * STRETCH + Math.min(x + w, STRETCH))
    }
    for (let ty = 0; ty < STRETCH; ty += 16) {
      for (let tx = 0; tx < STRETCH; tx += 16) {
        const [column, row] = [(left + tx) / 16, (top + ty) / 16]
        const r = (n: number, seed = 201): number => hash(13 * column + n, 7 * row + 3 * n, seed)
        for (let i = 0; i < 4; i++) {
          const [x, y] = [tx + floor(14 * r(i, 203)) + 1, ty + floor(13 * r(i + 9, 203)) + 2]
          put(x, y, 1, 2, dark)
          put(x + 1, y - 1, 1, 2, r(i + 20, 203) > 0.5 ? lit : dark)
        }
        if (r(1) > 0.8) {
          const [x, y] = [tx + floor(12 * r(2)) + 2, ty + floor(12 * r(3)) + 2]
          put(x, y, 2, 1, lit)
          put(x + 1, y - 1, 1, 1, lit)
        }
        if (r(4) <= 0.93) continue
        const [x, y] = [tx + floor(12 * r(5)) + 2, ty + floor(12 * r(6)) + 2]
        put(x, y, 2, 2, pixelOf('#9a9480'))
        put(x, y, 2, 1, pixelOf('#c8c2ae'))
        put(x, y + 2, 2, 1, deep)
      }
    }
  }

export function grass(P: TilePainter, { grass: tones }: Pick<TownPalette, 'grass'>, { x, y }: Pick<TileEnv, 'x' | 'y'>): void {
  paintExpanse(P, `grass${tones.join()}`, sward(tones), 16 * x, 16 * y, 16, 16)
}

/** Floors that end in a straight line, and those that have a shore of their own. */
const CLEAR = new Set(['bridge', 'stairs', 'door', 'chasm'])

/** The ground that shows where grass has given way. */
function bare(kind: string, { dirt, sand, path, water }: TownPalette): readonly string[] | undefined {
  return { floor3: dirt, floor5: sand, road: path, chasm: water }[kind]
}

/** Grass over the edges of a path, of earth or sand. */
export function fringe(P: TilePen, Z: TownPalette, { x, y, floorAt }: TileEnv): void {
  const [base, lit, dark] = Z.grass
  const own = floorAt(0, 0)
  const isGrass = (dx: number, dy: number): boolean => {
    const kind = floorAt(dx, dy)
    // A path goes on through the gate or the cave that it runs up to.
    if (kind === undefined && own === 'road' && dy < 0 && y > 0) return false
    return kind === undefined || (kind !== own && !CLEAR.has(kind))
  }
  const [u, d, l, r] = [isGrass(0, -1), isGrass(0, 1), isGrass(-1, 0), isGrass(1, 0)]
  for (let i = 0; i < 16 && (u || d || l || r); i++) {
    const blade = hash(17 * x + i, 11 * y + i, 207)
    const long = blade > 0.8 ? 2 : 0
    if (u) {
      const h = reach(16 * x + i, y) + long
      P(i, 0, 1, h, base)
      P(i, h, 1, 1, dark)
    }
    if (d) {
      const h = reach(16 * x + i, y + 1) + long
      P(i, 16 - h, 1, h, base)
      P(i, 16 - h, 1, 1, blade > 0.5 ? lit : dark)
    }
    if (l) {
      const w = reach(16 * y + i, x + 0.5)
      P(0, i, w, 1, base)
      if (blade > 0.5) P(w, i, 1, 1, dark)
    }
    if (r) {
      const w = reach(16 * y + i, x + 1.5)
      P(16 - w, i, w, 1, base)
      if (blade > 0.5) P(15 - w, i, 1, 1, dark)
    }
  }
  for (const [dx, dy] of CORNERS)
    if ((dx < 0 ? l : r) && (dy < 0 ? u : d)) corner(dx, dy, 2, (cx, cy, w) => P(cx, cy, w, 1, base))
}

/** What runs past a tile of grass on two sides cuts the corner between them. */
export function cutCorners(P: TilePen, Z: TownPalette, { floorAt }: TileEnv): void {
  for (const [dx, dy] of CORNERS) {
    const beside = floorAt(dx, 0)
    const tones = beside && bare(beside, Z)
    if (!tones || floorAt(0, dy) !== beside || floorAt(dx, dy) !== beside) continue
    const [, , dark] = Z.grass
    corner(dx, dy, 1, (cx, cy, w) => P(cx, cy, w, 1, dark))
    corner(dx, dy, 0, (cx, cy, w) => P(cx, cy, w, 1, tones[0]))
  }
}
