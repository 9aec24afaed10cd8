// What the arena's screens share with the cabinet that they are played on: its monitor and its stars.
import type { Context } from '../../../../art/canvas.ts'
import type { UI } from '../../../../shell/ui.ts'
import { CRT } from './palette.ts'

const STARS = 3
const POINTS = 5

/** A monitor over the rectangle. */
export function hdCrt(ui: UI, c: Context, x: number, y: number, w: number, h: number): void {
  c.fillStyle = '#000'
  c.fillRect(x - 3, y - 3, w + 6, h + 6)
  c.fillStyle = CRT.bg
  c.fillRect(x, y, w, h)
  c.fillStyle = 'rgba(0, 0, 0, 0.28)'
  for (let row = 0; row < h; row += 2) c.fillRect(x, y + row, w, 1)
  ui.frameLine(x, y, w, h, CRT.dim)
}

/** The stars of a result, `n` of them lit; the first one's centre is (x, y). */
export function hdStars(c: Context, x: number, y: number, n: number, r: number): void {
  c.save()
  c.lineWidth = 1
  for (let star = 0; star < STARS; star++) {
    const middle = x + star * (2 * r + 6)
    c.beginPath()
    for (let i = 0; i < 2 * POINTS; i++) {
      const angle = (i * Math.PI) / POINTS - Math.PI / 2
      const reach = i % 2 ? 0.45 * r : r
      c.lineTo(middle + Math.cos(angle) * reach, y + Math.sin(angle) * reach)
    }
    c.closePath()
    const lit = star < n
    c.fillStyle = lit ? '#ffd471' : '#2a2438'
    c.strokeStyle = lit ? '#fff0b0' : '#4a4060'
    c.fill()
    c.stroke()
  }
  c.restore()
}
