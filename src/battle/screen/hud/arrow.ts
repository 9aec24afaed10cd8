// The arrow over whoever is chosen.
import type { Context } from '../../../art/canvas.ts'

/** It points down from its upper edge at y; `edge` is how far its dark rim reaches beyond it. */
export function arrow(c: Context, x: number, y: number, w: number, h: number, col: string, rim: string, edge: number): void {
  const triangle = (half: number, top: number, tip: number, colour: string): void => {
    c.beginPath()
    c.moveTo(x - half, top)
    c.lineTo(x + half, top)
    c.lineTo(x, tip)
    c.closePath()
    c.fillStyle = colour
    c.fill()
  }
  triangle(w + 2, y - 1, y + h + edge, rim)
  triangle(w, y, y + h, col)
}
