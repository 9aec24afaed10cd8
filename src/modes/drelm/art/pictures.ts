// What the painters of the score attack share: their pictures, each made once, and pixel art from rows of letters.
import { type Context, context2d, crisp, mkCanvas } from '../../../art/canvas.ts'
import { canvasCache } from '../../../core/cache.ts'

/** Backdrops of both layouts and the foes of a battle at every size stay; only what nobody has drawn for long goes. */
const pictures = canvasCache(8)

/** The picture under `key`, painted at its first use. Nobody paints into it. */
export const kept = (key: string, make: () => HTMLCanvasElement): HTMLCanvasElement => pictures.get(key, make)

/** Whether the picture under `key` is there. */
export const isKept = (key: string): boolean => pictures.peek(key) !== undefined

/** A letter a pixel: a key of the palette, or "." for nothing. */
export type Rows = readonly string[]
export type LetterColours = Readonly<Record<string, string>>

/** The canvas of some rows, kept under `key`. */
export function sprite(key: string, rows: Rows, palette: LetterColours): HTMLCanvasElement {
  return kept(key, () => {
    const canvas = mkCanvas(rows[0].length, rows.length)
    const c = context2d(canvas)
    for (const [y, row] of rows.entries()) {
      for (let x = 0; x < row.length; x++) {
        if (row[x] === '.') continue
        c.fillStyle = palette[row[x]]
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
