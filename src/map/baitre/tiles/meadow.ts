// Grass that runs on in light and dark drifts, and creeps over everything that is not grass.
import { mix } from '../../../art/colours.ts'
import { pixelOf } from '../../../art/pixels.ts'
import type { TilePainter, TilePen } from '../../../art/tile-pen.ts'
import { hash } from '../../../core/math.ts'
import { type FillStretch, paintExpanse, STRETCH, swell, waveIn } from '../../lands/expanse.ts'
import type { TileEnv } from '../../lands/kit.ts'
import type { Four, TownPalette } from '../lands.ts'
import { paintShore } from './shores.ts'

const { floor } = Math

/** The stretches after which a meadow begins anew. */
const PERIOD = 3

const DRIFTS = [waveIn(PERIOD, 4, 0), waveIn(PERIOD, 1, 4), waveIn(PERIOD, 2, -2, 2)]

const sward =
  (tones: Four): FillStretch =>
  (pixels, left, top) => {
    const [base, lit, dark, deep] = tones.map(pixelOf)
    const [sunny, shady] = [mix(tones[0], tones[1], 0.45), mix(tones[0], tones[2], 0.4)].map(pixelOf)
    // Blades stand in tufts of 2 × 4 pixels: the drifts have ragged edges.
    const tufts = Float32Array.from(
      { length: 64 * 32 },
      (_, i) => 0.9 * hash(left / 2 + (i % 64), top / 4 + (i >> 6), 205) - 0.45,
    )
    swell(left, top, DRIFTS, (x, y, height) => {
      const odd = (x + y) % 2 === 1
      const at = height + tufts[((y >> 2) << 6) + (x >> 1)]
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
  paintExpanse(P, `grass${tones.join()}`, sward(tones), 16 * x, 16 * y, 16, 16, PERIOD)
}

/** Floors that end in a straight line, and those that have a shore of their own. */
const CLEAR = new Set(['bridge', 'stairs', 'door', 'chasm'])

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
  paintShore(P, x, y, isGrass, (distance, isBelow, px, py) => {
    const blade = hash(16 * x + px, isBelow ? y : 16 * y + py, 207)
    const end = 2.2 + (blade > 0.75 ? 1.6 : 0)
    if (distance < end) return base
    return distance < end + 1 ? (blade > 0.9 ? lit : dark) : undefined
  })
}
