// What the painters of the score attack share: their pictures, each made once, and pixel art from rows of letters.
import { type Context, context2d, crisp, mkCanvas } from '../../../art/canvas.ts'
import { canvasCache } from '../../../core/cache.ts'

/** Backdrops of both layouts and the foes of a battle at every size stay; only what nobody has drawn for long goes. */
const pictures = canvasCache(8)

/** The picture under `key`, painted at its first use. Nobody paints into it. */
export const kept = (key: string, make: () => HTMLCanvasElement): HTMLCanvasElement => pictures.get(key, make)

/** Pixel art in letters: each is a key of the palette, or "." for nothing. */
export interface RowArt {
  readonly pal: Readonly<Record<string, string>>
  readonly rows: readonly string[]
}

/** The canvas of such art, kept under `key`. */
export function sprite(key: string, { rows, pal }: RowArt): HTMLCanvasElement {
  return kept(key, () => {
    const canvas = mkCanvas(rows[0].length, rows.length)
    const c = context2d(canvas)
    for (const [y, row] of rows.entries()) {
      for (let x = 0; x < row.length; x++) {
        if (row[x] === '.') continue
        c.fillStyle = pal[row[x]]
        c.fillRect(x, y, 1, 1)
      }
    }
    return canvas
  })
}

/** Draws a picture `scale` times as large, with hard pixels. */
export function blit(c: Context, canvas: HTMLCanvasElement, x: number, y: number, scale: number): void {
  crisp(c, () => c.drawImage(canvas, Math.round(x), Math.round(y), canvas.width * scale, canvas.height * scale))
}
