// Round shingles and clay tiles: what a roof is covered with, on every map.
import type { TilePainter } from '../../art/tile-pen.ts'

/** Rows of round shingles, each half a shingle further than the one above. */
export function shingles(P: TilePainter, seam: string): void {
  const run = (x: number, y: number, w: number, h: number): void => {
    const [from, to] = [Math.max(0, x), Math.min(16, x + w)]
    if (from < to) P(from, y, to - from, h, seam)
  }
  for (let y = 0; y < 16; y += 4) {
    for (let x = y % 8 ? -4 : 0; x < 16; x += 8) {
      run(x, y, 1, 2)
      run(x + 1, y + 2, 1, 1)
      run(x + 2, y + 3, 5, 1)
      run(x + 7, y + 2, 1, 1)
    }
  }
}
