// What the arena's screens share with the cabinet that they are played on: its monitor and its stars.
import type { Context } from '../../../../art/canvas.ts'
import { ell, rect } from '../../../../art/shapes.ts'
import type { UI } from '../../../../shell/ui.ts'
import type { HdDiffId } from '../../types.ts'
import { DIFF_IDS } from './names.ts'
import { CRT } from './palette.ts'

const STARS = 3
const POINTS = 5

/** A monitor over the rectangle. */
export function hdCrt(ui: UI, c: Context, x: number, y: number, w: number, h: number): void {
  c.fillStyle = '#000'
  c.fillRect(x - 3, y - 3, w + 6, h + 6)
  // The tube shines from its middle.
  const shine = c.createRadialGradient(x + w / 2, y + h / 2, 0, x + w / 2, y + h / 2, 0.62 * Math.max(w, h))
  shine.addColorStop(0, '#0f4030')
  shine.addColorStop(0.55, '#082a20')
  shine.addColorStop(1, CRT.bg)
  c.fillStyle = shine
  c.fillRect(x, y, w, h)
  c.fillStyle = 'rgba(0, 0, 0, 0.2)'
  for (let row = 0; row < h; row += 2) c.fillRect(x, y + row, w, 1)
  ui.frameLine(x, y, w, h, CRT.dim)
}

/** The bar of a chosen row; returns the colour of its text. What can't be had is as readable as the rest, in amber. */
export function crtRow(c: Context, x: number, y: number, w: number, h: number, off = false): string {
  rect(c, off ? '#5c4716' : '#1f7a3c', x, y, w, h)
  rect(c, off ? CRT.amber : CRT.fg, x, y, 3, h)
  return off ? '#ffe9bc' : '#f0fff2'
}

/** How bad a difficulty is, by its place. */
const THREAT = [CRT.fg, CRT.amber, '#ff6a5a'] as const

/** A dot for each step of a difficulty, the first one's centre at (x, y). */
export function crtThreat(c: Context, diff: string, x: number, y: number): void {
  const level = DIFF_IDS.indexOf(diff as HdDiffId)
  for (let i = 0; i <= level; i++) ell(c, THREAT[level], x + 11 * i, y, 4, 4)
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
