// The convention's hall: the truss with its lamps and sign, the audience, and a beam of the stage lights.
import type { Context } from '../../art/canvas.ts'
import { rgba } from '../../art/numbers.ts'
import { ell, line, path, poly, rect } from '../../art/shapes.ts'
import { still } from '../../shell/still.ts'
import type { UI } from '../../shell/ui.ts'
import { fillBox } from '../pages/kit.ts'
import type { BannerBox } from '../screen/families.ts'
import { COL } from './tromito.ts'

export const PAPER = '#f2ecdc'
export const INK = '#2a2430'
export const PHOTO_GROUND = '#2a2c4a'
export const PINK = '#ff6aa8'
export const STAMP_RED = '#c8243a'
export const TRUSS = '#3a3e58'
export const LAMPLIGHT = '#ffe6a8'
const STICKS = ['#ff5a9a', '#5ae8f8', '#ffd850', '#9a7aff']
const ROWS = ['#0d0b22', '#05040f']

/** The three heroines' colours side by side. */
export function stripes(c: Context, x: number, y: number, w: number, h: number): void {
  Object.values(COL).forEach((col, i) => {
    rect(c, col, x + (i * w) / 3, y, w / 3, h)
  })
}

function paintRig(ui: UI, g: Context, { bx, by, bw }: BannerBox): void {
  for (const y of [by + 6, by + 18]) rect(g, TRUSS, bx, y, bw, 2)
  for (let x = bx; x < bx + bw; x += 16) path(g, TRUSS, 1, [x, by + 18, x + 8, by + 8, x + 16, by + 18])
  const [middle, top] = [bx + bw / 2, by + 40]
  rect(g, '#180e30', middle - 155, top, 310, 30)
  ui.frameLine(middle - 155, top, 310, 30, PINK)
  ui.text('БОЛЬШОЙ ЗАЛ ТРОМИТО', middle, top + 8, { size: 14, bold: true, serif: true, align: 'center', col: '#ffe0f0' })
}

export function hallBack(ui: UI, c: Context, box: BannerBox, time: number): void {
  const { bx, by, bw, bh } = box
  still(ui, c, `hall ${bh}`, box, (g) => {
    fillBox(g, box, [
      [0, '#05061a'],
      [0.65, '#14123a'],
      [1, '#241a3a'],
    ])
    paintRig(ui, g, box)
  })
  for (let i = 0, x = bx + 40; x < bx + bw - 16; i++, x += 66) {
    poly(c, '#22243a', [x - 4, by + 20, x + 4, by + 20, x + 7, by + 30, x - 7, by + 30])
    ell(c, rgba(LAMPLIGHT, 0.6 + 0.4 * Math.sin(2 * time + i)), x, by + 30, 5, 2.5)
  }
}

export function crowd(c: Context, { bx, by, bw, bh }: BannerBox, time: number, rows: number): void {
  for (let row = 0; row < rows; row++) {
    const y = by + bh - 28 + 12 * row
    for (let i = 0; 18 * i < bw + 18; i++) {
      const sway = 0.8 * Math.sin(2.4 * time + 0.7 * i + row)
      const x = bx + 18 * i + 9 * (row % 2) + sway
      if ((7 * i + 3 * row) % 5 === 0) line(c, STICKS[(i + row) % STICKS.length], 2, x + 9, y - 5, x + 9 + 6 * sway, y - 17)
      ell(c, ROWS[row], x, y, 6, 6)
      rect(c, ROWS[row], x - 8, y + 6, 16, 20)
    }
  }
}

export function beam(c: Context, x: number, top: number, floor: number, col: string, a: number): void {
  const light = c.createLinearGradient(0, top, 0, floor)
  light.addColorStop(0, 'rgba(255, 255, 255, 0)')
  light.addColorStop(1, col)
  c.save()
  c.globalAlpha = a
  c.fillStyle = light
  c.beginPath()
  c.moveTo(x - 10, top)
  c.lineTo(x + 10, top)
  c.lineTo(x + 54, floor)
  c.lineTo(x - 54, floor)
  c.fill()
  c.globalAlpha = 0.7 * a
  ell(c, col, x, floor, 54, 10)
  c.restore()
}
