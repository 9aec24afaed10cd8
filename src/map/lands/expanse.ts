// Ground that runs on across all tiles and is computed pixel by pixel: seas and meadows. Every stretch of it is made once.
import { context2d, memoryCanvas } from '../../art/canvas.ts'
import type { TilePainter } from '../../art/tile-pen.ts'
import { canvasCache } from '../../core/cache.ts'

const { PI, floor, max, min } = Math

/** The side of a stretch in pixels; tiles never lie across two. */
export const STRETCH = 128

const stretches = canvasCache(6)

/** Fills the pixels of the stretch whose corner lies at this pixel of the map. */
export type FillStretch = (pixels: Uint32Array, left: number, top: number) => void

/** A wave over the map: how fast its phase grows to the right and downwards, and where it begins. */
export type Wave = readonly [kx: number, ky: number, from: number]

const sines = (step: number, first: number, ahead: number): Float32Array =>
  Float32Array.from({ length: STRETCH }, (_, i) => Math.sin(step * (first + i) + ahead))

type Part = readonly [sines: Float32Array, turned: Float32Array]

/** A wave along the rows and down the columns of stretches: those of a row share the one, those of a column the other. */
const keptParts = new WeakMap<Wave, readonly [along: Map<number, Part>, down: Map<number, Part>]>()

function partOf(wave: Wave, axis: 0 | 1, first: number): Part {
  const known = keptParts.get(wave) ?? [new Map<number, Part>(), new Map<number, Part>()]
  keptParts.set(wave, known)
  const ahead = axis ? wave[2] : 0
  const part = known[axis].get(first) ?? [sines(wave[axis], first, ahead), sines(wave[axis], first, ahead + PI / 2)]
  known[axis].set(first, part)
  return part
}

/** Calls `paint` with the sum of the waves at every pixel of a stretch, or at every `step`th one of every `step`th row. */
export function swell(
  left: number,
  top: number,
  waves: readonly Wave[],
  paint: (x: number, y: number, height: number) => void,
  step = 1,
): void {
  // The sine of a sum, from sines of its parts.
  const parts = waves.map((wave) => {
    const [along, alongTurned] = partOf(wave, 0, left)
    const [across, acrossTurned] = partOf(wave, 1, top)
    return { along, alongTurned, across, acrossTurned }
  })
  const heights = new Float32Array(STRETCH)
  for (let y = 0; y < STRETCH; y += step) {
    heights.fill(0)
    for (const { along, alongTurned, across, acrossTurned } of parts) {
      const [here, turned] = [across[y], acrossTurned[y]]
      for (let x = 0; x < STRETCH; x += step) heights[x] += along[x] * turned + alongTurned[x] * here
    }
    for (let x = 0; x < STRETCH; x += step) paint(x, y, heights[x])
  }
}

function stretch(column: number, row: number, fill: FillStretch): HTMLCanvasElement {
  const pixels = new Uint32Array(STRETCH * STRETCH)
  fill(pixels, column * STRETCH, row * STRETCH)
  const canvas = memoryCanvas(STRETCH, STRETCH)
  context2d(canvas).putImageData(new ImageData(new Uint8ClampedArray(pixels.buffer), STRETCH, STRETCH), 0, 0)
  return canvas
}

/** Paints `w` × `h` pixels of the ground `key`, whose corner lies at the pixel (x, y) of the map. */
export function paintExpanse(P: TilePainter, key: string, fill: FillStretch, x: number, y: number, w: number, h: number): void {
  for (let row = floor(y / STRETCH); row * STRETCH < y + h; row++) {
    for (let column = floor(x / STRETCH); column * STRETCH < x + w; column++) {
      const part = stretches.get(`${column},${row}${key}`, () => stretch(column, row, fill))
      const [left, top] = [max(x, column * STRETCH), max(y, row * STRETCH)]
      const [pw, ph] = [min(x + w, (column + 1) * STRETCH) - left, min(y + h, (row + 1) * STRETCH) - top]
      const [sx, sy] = [left - column * STRETCH, top - row * STRETCH]
      P.g.drawImage(part, sx, sy, pw, ph, P.ox + left - x, P.oy + top - y, pw, ph)
    }
  }
}
