// Stones that one walks on, round and each of its own shape: laid in rows, they would look like a wall.

import { context2d, mkCanvas } from '../../art/canvas.ts'
import { mix } from '../../art/colours.ts'
import type { TilePainter, Tones } from '../../art/tile-pen.ts'
import { canvasCache } from '../../core/cache.ts'
import { hash } from '../../core/math.ts'

/** The pattern comes again after so many pixels. */
const SIZE = 64

const pictures = canvasCache(2)

/** Paved with `columns` × `rows` stones, which goes on seamlessly on all sides. */
function paving([stone, lit, dark]: Tones, columns: number, rows: number): HTMLCanvasElement {
  const [w, h] = [SIZE / columns, SIZE / rows]
  const stones = Array.from({ length: columns * rows }, (_, i) => {
    const [column, row] = [i % columns, Math.floor(i / columns)]
    const away = (n: number): number => 0.62 * (hash(i, n, 147) - 0.5)
    return { x: w * (column + 0.5 * (row % 2) + 0.5 + away(1)), y: h * (row + 0.5 + away(2)), k: hash(i, 3, 147) }
  })
  const near = (a: number, b: number): number => {
    const d = Math.abs(a - b) % SIZE
    return Math.min(d, SIZE - d)
  }
  const tones = [mix(stone, dark, 0.3), stone, stone, mix(stone, lit, 0.5)]
  const joint = mix(stone, dark, 0.85)
  const canvas = mkCanvas(SIZE, SIZE)
  const g = context2d(canvas)
  for (let y = 0; y < SIZE; y++) {
    for (let x = 0; x < SIZE; x++) {
      let [first, second, third] = [Infinity, Infinity, Infinity]
      let k = 0
      for (const at of stones) {
        const d = Math.hypot(near(x + 0.5, at.x) / w, near(y + 0.5, at.y) / h)
        if (d < first) [first, second, third, k] = [d, first, second, at.k]
        else if (d < second) [second, third] = [d, second]
        else if (d < third) third = d
      }
      // A joint runs where two stones are equally near, and widens where three of them meet.
      const isJoint = (second - first) * w < 1.15 || (third - first) * w < 2.6
      g.fillStyle = isJoint ? joint : tones[Math.floor(4 * k)]
      g.fillRect(x, y, 1, 1)
    }
  }
  return canvas
}

/** One tile of it. */
export function cobbles(P: TilePainter, tones: Tones, x: number, y: number, columns = 8, rows = 9): void {
  const picture = pictures.get(`${tones}|${columns}|${rows}`, () => paving(tones, columns, rows))
  P.g.drawImage(picture, (16 * x) % SIZE, (16 * y) % SIZE, 16, 16, P.ox, P.oy, 16, 16)
}
