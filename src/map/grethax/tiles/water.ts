// The sea around the ship-city, seen from above: long swells that run on across all tiles, and at night the same swells as
// pale drifts in the dark. They are computed once for every stretch of it.

import { context2d, memoryCanvas } from '../../../art/canvas.ts'
import { mix } from '../../../art/colours.ts'
import { pixelOf } from '../../../art/pixels.ts'
import type { TilePen, Tones } from '../../../art/tile-pen.ts'
import { canvasCache } from '../../../core/cache.ts'
import { hash } from '../../../core/math.ts'

const { floor, min } = Math

/** The side of a stretch in pixels; tiles never lie across two. */
const STRETCH = 128

/** Short ripples between the swells of a stretch. */
const WAVELETS = 26

const stretches = canvasCache(6)

/** The sine of `step` times each of the pixels from `first` on. */
const sines = (step: number, first: number, n: number, ahead = 0): Float32Array =>
  Float32Array.from({ length: n }, (_, i) => Math.sin(step * (first + i) + ahead))

/** Calls `paint` with the height of the water at every pixel of a stretch. */
function swell(left: number, top: number, paint: (x: number, y: number, height: number) => void): void {
  const long = sines(0.045, left, STRETCH)
  const slanting = sines(0.03, left + top, 2 * STRETCH)
  // The swell across runs a little askew: the sine of a sum, from sines of its parts.
  const [along, alongTurned] = [sines(0.02, left, STRETCH), sines(0.02, left, STRETCH, Math.PI / 2)]
  const [across, acrossTurned] = [sines(0.11, top, STRETCH), sines(0.11, top, STRETCH, Math.PI / 2)]
  for (let y = 0; y < STRETCH; y++)
    for (let x = 0; x < STRETCH; x++)
      paint(x, y, long[x] + across[y] * alongTurned[x] + acrossTurned[y] * along[x] + slanting[x + y])
}

type Fill = (pixels: Uint32Array, left: number, top: number, tones: Tones) => void

const day: Fill = (pixels, left, top, tones) => {
  const [water, crest, trough] = tones.map(pixelOf)
  swell(left, top, (x, y, height) => {
    const odd = (x + y) % 2 === 1
    pixels[y * STRETCH + x] = height > 1.5 || (height > 1.15 && odd) ? crest : height < -1.7 && odd ? trough : water
  })
  for (let i = 0; i < WAVELETS; i++) {
    const r = (n: number): number => hash(left + i, top + n, 315)
    const [x, y, w] = [floor((STRETCH - 12) * r(1)), floor((STRETCH - 2) * r(2)), 3 + floor(6 * r(3))]
    const start = y * STRETCH + x
    const tone = pixels[start] === water ? (r(4) > 0.5 ? crest : trough) : water
    pixels.fill(tone, start, start + w)
    pixels.fill(tone, start + STRETCH + w, start + STRETCH + w + 2)
  }
}

const night: Fill = (pixels, left, top, [depth, lit, dark]) => {
  const [clear, drift, thick] = [depth, mix(depth, lit, 0.16), mix(depth, lit, 0.3)].map(pixelOf)
  const grain = pixelOf(mix(depth, dark, 0.6))
  swell(left, top, (x, y, height) => {
    const odd = (x + y) % 2 === 1
    const tone = height > 1.9 ? thick : height > 0.9 ? drift : clear
    pixels[y * STRETCH + x] = odd ? tone : height > 1.4 ? drift : height > 0.4 ? clear : grain
  })
}

function stretch(column: number, row: number, tones: Tones, fill: Fill): HTMLCanvasElement {
  const pixels = new Uint32Array(STRETCH * STRETCH)
  fill(pixels, column * STRETCH, row * STRETCH, tones)
  const canvas = memoryCanvas(STRETCH, STRETCH)
  context2d(canvas).putImageData(new ImageData(new Uint8ClampedArray(pixels.buffer), STRETCH, STRETCH), 0, 0)
  return canvas
}

/** Paints `w` × `h` pixels of the sea whose corner lies at the pixel (x, y) of the map. */
export function paintSea(P: TilePen, tones: Tones, isNight: boolean, x: number, y: number, w: number, h: number): void {
  for (let row = floor(y / STRETCH); row * STRETCH < y + h; row++) {
    for (let column = floor(x / STRETCH); column * STRETCH < x + w; column++) {
      const part = stretches.get(`${column},${row}${tones.join()}${isNight}`, () =>
        stretch(column, row, tones, isNight ? night : day),
      )
      const [left, top] = [Math.max(x, column * STRETCH), Math.max(y, row * STRETCH)]
      const [pw, ph] = [min(x + w, (column + 1) * STRETCH) - left, min(y + h, (row + 1) * STRETCH) - top]
      const [sx, sy] = [left - column * STRETCH, top - row * STRETCH]
      P.g.drawImage(part, sx, sy, pw, ph, P.ox + left - x, P.oy + top - y, pw, ph)
    }
  }
}
