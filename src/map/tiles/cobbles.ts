// Stones that one walks on, round and each of its own shape: laid in rows, they would look like a wall.
import { context2d, memoryCanvas } from '../../art/canvas.ts'
import { mix } from '../../art/colours.ts'
import { pixelOf } from '../../art/pixels.ts'
import type { TilePainter, Tones } from '../../art/tile-pen.ts'
import { canvasCache } from '../../core/cache.ts'
import { hash } from '../../core/math.ts'

const { floor, hypot } = Math

/** The pattern comes again after so many pixels. */
const SIZE = 64

/** A joint in it; the stones are 0 to 3, from dark to light. */
const JOINT = 4

/** What lies at each pixel where `columns` × `rows` stones go on seamlessly on all sides. */
function laid(columns: number, rows: number): Uint8Array {
  const [w, h] = [SIZE / columns, SIZE / rows]
  const away = (n: number): Float32Array =>
    Float32Array.from({ length: columns * rows }, (_, i) => 0.5 + 0.62 * (hash(i, n, 147) - 0.5))
  const [right, down] = [away(1), away(2)]
  const pattern = new Uint8Array(SIZE * SIZE)
  for (let y = 0; y < SIZE; y++) {
    for (let x = 0; x < SIZE; x++) {
      const near = floor(y / h)
      let [first, second, third, stone] = [Infinity, Infinity, Infinity, 0]
      for (let row = near - 1; row <= near + 1; row++) {
        const r = (row + rows) % rows
        const shift = 0.5 * (r % 2)
        const middle = floor(x / w - shift)
        for (let column = middle - 1; column <= middle + 1; column++) {
          const i = r * columns + ((column + columns) % columns)
          const d = hypot((x + 0.5) / w - column - shift - right[i], (y + 0.5) / h - row - down[i])
          if (d < first) [first, second, third, stone] = [d, first, second, i]
          else if (d < second) [second, third] = [d, second]
          else if (d < third) third = d
        }
      }
      // A joint runs where two stones are equally near, and widens where three of them meet.
      const isJoint = (second - first) * w < 1.15 || (third - first) * w < 2.6
      pattern[SIZE * y + x] = isJoint ? JOINT : floor(4 * hash(stone, 3, 147))
    }
  }
  return pattern
}

const patterns = new Map<string, Uint8Array>()
const pictures = canvasCache(2)

function paving([stone, lit, dark]: Tones, columns: number, rows: number): HTMLCanvasElement {
  const key = `${columns}|${rows}`
  const pattern = patterns.get(key) ?? laid(columns, rows)
  patterns.set(key, pattern)
  const tones = [mix(stone, dark, 0.3), stone, stone, mix(stone, lit, 0.5), mix(stone, dark, 0.85)].map(pixelOf)
  const pixels = Uint32Array.from(pattern, (at) => tones[at])
  const canvas = memoryCanvas(SIZE, SIZE)
  context2d(canvas).putImageData(new ImageData(new Uint8ClampedArray(pixels.buffer), SIZE, SIZE), 0, 0)
  return canvas
}

/** One tile of it. */
export function cobbles(P: TilePainter, tones: Tones, x: number, y: number, columns = 8, rows = 9): void {
  const picture = pictures.get(`${tones}|${columns}|${rows}`, () => paving(tones, columns, rows))
  P.g.drawImage(picture, (16 * x) % SIZE, (16 * y) % SIZE, 16, 16, P.ox, P.oy, 16, 16)
}
