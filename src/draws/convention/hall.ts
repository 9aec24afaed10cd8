// The convention's hall: the truss with its lamps and sign, the audience, and a beam of the stage lights.
import type { Context } from '../../art/canvas.ts'
import { rgba } from '../../art/numbers.ts'
import { ell, glow, line, path, poly, rect } from '../../art/shapes.ts'
import { hash } from '../../core/math.ts'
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
const RIM_LIGHT = '#3a2c66'

/** The three heroines' colours side by side. */
export function stripes(c: Context, x: number, y: number, w: number, h: number): void {
  Object.values(COL).forEach((col, i) => {
    rect(c, col, x + (i * w) / 3, y, w / 3, h)
  })
}

function paintWalls(g: Context, box: BannerBox): void {
  const { bx, by, bw, bh } = box
  fillBox(g, box, [
    [0, '#05061a'],
    [0.65, '#14123a'],
    [1, '#241a3a'],
  ])
  glow(g, bx + bw / 2, by + 0.7 * bh, 0.45 * bw, '#6a3ac8', 0.3)
  // The folds of the curtain.
  for (let x = 0; x < bw; x += 14) rect(g, `rgba(0, 0, 12, ${0.1 + 0.14 * hash(x, 1, 4)})`, bx + x, by + 20, 6, bh)
  // Bunting.
  for (let i = 0; i * 14 < bw; i++) {
    const [x, y] = [bx + 14 * i, by + 76 + 14 * Math.sin(((i % 10) + 0.5) * 0.1 * Math.PI)]
    poly(g, rgba(STICKS[i % STICKS.length], 0.22), [x, y, x + 12, y, x + 6, y + 11])
  }
}

function paintRig(ui: UI, g: Context, { bx, by, bw }: BannerBox): void {
  for (const y of [by + 6, by + 18]) rect(g, TRUSS, bx, y, bw, 2)
  for (let x = bx; x < bx + bw; x += 16) path(g, TRUSS, 1, [x, by + 18, x + 8, by + 8, x + 16, by + 18])
  const [middle, top] = [bx + bw / 2, by + 40]
  for (const x of [middle - 120, middle + 120]) line(g, TRUSS, 1, x, by + 20, x, top)
  glow(g, middle, top + 15, 120, PINK, 0.14)
  rect(g, '#180e30', middle - 155, top, 310, 30)
  ui.frameLine(middle - 155, top, 310, 30, PINK)
  for (let x = middle - 150; x < middle + 150; x += 9) for (const y of [top + 3, top + 25]) rect(g, LAMPLIGHT, x + 1, y, 2, 2)
  ui.text('БОЛЬШОЙ ЗАЛ ТРОМИТО', middle, top + 8, { size: 14, bold: true, serif: true, align: 'center', col: '#ffe0f0' })
}

export function hallBack(ui: UI, c: Context, box: BannerBox, time: number): void {
  const { bx, by, bw, bh } = box
  still(ui, c, `hall ${bh}`, box, (g) => {
    paintWalls(g, box)
    paintRig(ui, g, box)
  })
  for (let i = 0, x = bx + 40; x < bx + bw - 16; i++, x += 66) {
    const bright = 0.6 + 0.4 * Math.sin(2 * time + i)
    poly(c, '#22243a', [x - 4, by + 20, x + 4, by + 20, x + 7, by + 30, x - 7, by + 30])
    ell(c, rgba(LAMPLIGHT, 0.14 * bright), x, by + 31, 11, 7)
    ell(c, rgba(LAMPLIGHT, bright), x, by + 30, 5, 2.5)
  }
}

export function crowd(c: Context, { bx, by, bw, bh }: BannerBox, time: number, rows: number): void {
  for (let row = 0; row < rows; row++) {
    const y = by + bh - 28 + 12 * row
    for (let i = 0; 18 * i < bw + 18; i++) {
      const sway = 0.8 * Math.sin(2.4 * time + 0.7 * i + row)
      const x = bx + 18 * i + 9 * (row % 2) + sway
      if ((7 * i + 3 * row) % 5 === 0) {
        const [stick, tip] = [STICKS[(i + row) % STICKS.length], x + 9 + 6 * sway]
        line(c, ROWS[row], 3, x + 6, y + 8, x + 9, y - 5)
        line(c, rgba(stick, 0.25), 6, x + 9, y - 4, tip, y - 19)
        line(c, stick, 2, x + 9, y - 5, tip, y - 17)
      }
      ell(c, RIM_LIGHT, x, y - 1, 6, 6)
      ell(c, ROWS[row], x, y, 6, 6)
      poly(c, ROWS[row], [x - 5, y + 5, x + 5, y + 5, x + 8, y + 9, x + 8, y + 28, x - 8, y + 28, x - 8, y + 9])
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
