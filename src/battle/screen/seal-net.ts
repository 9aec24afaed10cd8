// The burning net over a sealed foe, and under its feet the seals and embers.
import { type Context, oval } from '../../art/canvas.ts'
import { extend } from '../../core/extend.ts'
import { UI } from '../../shell/ui.ts'
import type { BattleUnit } from '../unit.ts'
import type { Spot } from './placement.ts'

/** Cells of the net to each side of its middle. */
const REACH = 6

/** The path of all cells that can show within the oval. */
function honeycomb(c: Context, x: number, y: number, size: number, rx: number, ry: number): void {
  c.beginPath()
  for (let column = -REACH; column <= REACH; column++) {
    const cx = x + 1.5 * size * column
    if (Math.abs(cx - x) > rx + size) continue
    for (let row = -REACH; row <= REACH; row++) {
      const cy = y + 1.73 * size * row + (column % 2 ? 0.87 * size : 0)
      if (Math.abs(cy - y) > ry + size) continue
      for (let corner = 0; corner < 6; corner++) {
        const angle = (corner * Math.PI) / 3
        const [px, py] = [cx + 0.98 * size * Math.cos(angle), cy + 0.98 * size * Math.sin(angle)]
        if (corner) c.lineTo(px, py)
        else c.moveTo(px, py)
      }
      c.closePath()
    }
  }
}

function flame(c: Context, x: number, y: number, half: number, tip: number, foot: number, col: string): void {
  c.beginPath()
  c.moveTo(x - half, y + foot)
  c.lineTo(x, y - tip)
  c.lineTo(x + half, y + foot)
  c.closePath()
  c.fillStyle = col
  c.fill()
}

const sealNet = extend(UI, {
  drawElysium(c: Context, { x, y, s }: Spot, { need, broke, embers }: NonNullable<BattleUnit['dElys']>): void {
    const [cy, rx, ry] = [y - 0.45 * s, 0.42 * s, 0.56 * s]
    c.save()
    oval(c, x, cy, rx, ry)
    c.fillStyle = `rgba(255, 110, 50, ${(0.07 + 0.03 * Math.sin(3 * this.t)).toFixed(3)})`
    c.fill()
    c.clip()
    honeycomb(c, x, cy, Math.max(8, 0.11 * s), rx, ry)
    c.strokeStyle = 'rgba(255, 150, 80, 0.45)'
    c.lineWidth = 1
    c.stroke()
    c.restore()
    oval(c, x, cy, rx, ry)
    c.strokeStyle = 'rgba(255, 170, 90, 0.85)'
    c.lineWidth = 2
    c.stroke()

    const top = y + 16
    const width = 12 * need + 6 * embers
    const left = x - width / 2
    c.fillStyle = 'rgba(20, 8, 4, 0.7)'
    c.fillRect(left - 6, top - 7, width + 8, 14)
    for (let i = 0; i < need; i++) this.diamond(left + 12 * i, top, 4, i < broke ? '#3a2620' : '#ffb060', '#1a0c08')
    for (let i = 0; i < embers; i++) {
      const at = left + 12 * need + 6 * i
      flame(c, at, top, 2.6, 4, 3, '#1a0c08')
      flame(c, at, top, 1.8, 3, 2.4, i % 2 ? '#ff8a3a' : '#ffc060')
    }
  },
})

type SealNet = typeof sealNet
declare module '../../shell/ui.ts' {
  interface UI extends SealNet {}
}
