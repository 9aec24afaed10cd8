// The cells that a walking sprite is laid of: whole pixels, outlined, then doubled.
import { context2d, memoryCanvas } from '../../canvas.ts'
import { inked, pixelOf } from '../../pixels.ts'
import type { Colour } from '../look.ts'

/** Fills the w × h cells whose top left one is (x, y). */
export type CellPainter = (x: number, y: number, w: number, h: number, colour: Colour) => void

/** Room around the grid for the outline. */
const MARGIN = 1

const SHADOW = 0x40000000

const codes = new Map<Colour, number>()

function codeOf(colour: Colour): number {
  let code = codes.get(colour)
  if (code === undefined) {
    code = pixelOf(colour)
    if (codes.size > 4000) codes.clear()
    codes.set(colour, code)
  }
  return code
}

export class Cells {
  private readonly w: number
  private readonly h: number
  private readonly cells: Uint32Array

  constructor(columns: number, rows: number) {
    this.w = columns + 2 * MARGIN
    this.h = rows + 2 * MARGIN
    this.cells = new Uint32Array(this.w * this.h)
  }

  readonly paint: CellPainter = (x, y, w, h, colour) => this.fill(x, y, w, h, codeOf(colour))

  /** The shadow on the ground. */
  shadow(x: number, y: number, w: number): void {
    this.fill(x, y, w, 1, SHADOW)
  }

  private fill(x: number, y: number, w: number, h: number, code: number): void {
    const right = Math.min(this.w, x + MARGIN + w)
    const bottom = Math.min(this.h, y + MARGIN + h)
    for (let row = Math.max(0, y + MARGIN); row < bottom; row++) {
      this.cells.fill(code, row * this.w + Math.max(0, x + MARGIN), row * this.w + right)
    }
  }

  /** The outlined picture, every cell as 2 × 2 pixels. */
  picture(): HTMLCanvasElement {
    const { w, h, cells } = this
    const canvas = memoryCanvas(2 * w, 2 * h)
    const image = new ImageData(2 * w, 2 * h)
    const pixels = new Uint32Array(image.data.buffer)
    for (let y = 0, at = 0; y < h; y++) {
      for (let x = 0; x < w; x++, at++) {
        const code = cells[at] || this.outline(x, y, at)
        if (!code) continue
        const pixel = 4 * y * w + 2 * x
        pixels[pixel] = code
        pixels[pixel + 1] = code
        pixels[pixel + 2 * w] = code
        pixels[pixel + 2 * w + 1] = code
      }
    }
    context2d(canvas).putImageData(image, 0, 0)
    return canvas
  }

  /** An empty cell beside a filled one takes a dark tone of it. */
  private outline(x: number, y: number, at: number): number {
    const { w, h, cells } = this
    const beside = [
      y + 1 < h ? cells[at + w]! : 0,
      y > 0 ? cells[at - w]! : 0,
      x + 1 < w ? cells[at + 1]! : 0,
      x > 0 ? cells[at - 1]! : 0,
    ]
    const colour = beside.find((code) => code > SHADOW)
    return colour ? inked(colour, 0.78) : 0
  }
}
