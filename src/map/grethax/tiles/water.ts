// Open water seen from above: long swells that run on across all tiles. They are computed once for every stretch of sea.

import { context2d, memoryCanvas } from '../../../art/canvas.ts'
import { pixelOf } from '../../../art/pixels.ts'
import type { TilePen, Tones } from '../../../art/tile-pen.ts'
import { canvasCache } from '../../../core/cache.ts'

/** The side of a stretch in pixels; tiles never lie across two. */
const STRETCH = 128

const stretches = canvasCache(4)

/** The sine of `step` times each of the pixels from `first` on. */
const sines = (step: number, first: number, n: number, ahead = 0): Float32Array =>
  Float32Array.from({ length: n }, (_, i) => Math.sin(step * (first + i) + ahead))

function stretch(column: number, row: number, [base, light, dark]: Tones, dithered: boolean): HTMLCanvasElement {
  const [left, top] = [column * STRETCH, row * STRETCH]
  const [water, crest, trough] = [base, light, dark].map(pixelOf)
  const pixels = new Uint32Array(STRETCH * STRETCH)
  const long = sines(0.045, left, STRETCH)
  const slanting = sines(0.03, left + top, 2 * STRETCH)
  // The swell across runs a little askew: the sine of a sum, from sines of its parts.
  const [along, alongTurned] = [sines(0.02, left, STRETCH), sines(0.02, left, STRETCH, Math.PI / 2)]
  const [across, acrossTurned] = [sines(0.11, top, STRETCH), sines(0.11, top, STRETCH, Math.PI / 2)]
  const grain = dithered ? 1 : 2
  for (let y = 0; y < STRETCH; y++) {
    const cy = y - (y % grain)
    for (let x = 0; x < STRETCH; x++) {
      const cx = x - (x % grain)
      const height = long[cx] + across[cy] * alongTurned[cx] + acrossTurned[cy] * along[cx] + slanting[cx + cy]
      const odd = dithered && (x + y) % 2 === 1
      pixels[y * STRETCH + x] =
        height > 1.5 || (height > 1.15 && odd) ? crest : height < -1.7 && (odd || !dithered) ? trough : water
    }
  }
  const canvas = memoryCanvas(STRETCH, STRETCH)
  context2d(canvas).putImageData(new ImageData(new Uint8ClampedArray(pixels.buffer), STRETCH, STRETCH), 0, 0)
  return canvas
}

const at = (column: number, row: number, tones: Tones, dithered: boolean): HTMLCanvasElement =>
  stretches.get(`${column},${row}${tones.join()}${dithered}`, () => stretch(column, row, tones, dithered))

/** The water of the tile (x, y). */
export function waterTile(P: TilePen, tones: Tones, x: number, y: number): void {
  const [left, top] = [16 * x, 16 * y]
  const [column, row] = [Math.floor(left / STRETCH), Math.floor(top / STRETCH)]
  const from = [left - column * STRETCH, top - row * STRETCH, 16, 16] as const
  P.g.drawImage(at(column, row, tones, true), ...from, P.ox, P.oy, 16, 16)
}

/** A sheet of `w` × `h` pixels of it, in coarser grain: it is seen from farther away. */
export function waterSheet(P: TilePen, tones: Tones, w: number, h: number): void {
  for (let y = 0; y < h; y += STRETCH) {
    for (let x = 0; x < w; x += STRETCH) {
      const [pw, ph] = [Math.min(STRETCH, w - x), Math.min(STRETCH, h - y)]
      const part = at(x / STRETCH, y / STRETCH, tones, false)
      P.g.drawImage(part, 0, 0, pw, ph, P.ox + x, P.oy + y, pw, ph)
    }
  }
}
