// The signs over foes: a coin for the debtor, and a plaster bust for the one whom the doctor has marked.
import { type Context, oval } from '../../art/canvas.ts'
import type { UI } from '../../shell/ui.ts'
import { GOLD, LILAC } from './stage.ts'

const COIN_RIM = '#5a3a10'
const NIGHT = '#2a2050'
const PLASTER = '#e8e4f0'

export function debtBadge(ui: UI, c: Context, x: number, y: number): void {
  const top = y + 1.5 * Math.sin(3 * ui.t)
  for (const [r, col] of [
    [8, COIN_RIM],
    [6.5, GOLD],
  ] as const) {
    c.fillStyle = col
    oval(c, x + 8, top + 8, r, r)
    c.fill()
  }
  ui.text('₵', x + 8, top + 2, { size: 10, bold: true, align: 'center', col: COIN_RIM, shadow: false })
}

export function follyBadge(c: Context, left: number, top: number): void {
  const [x, y] = [Math.round(left), Math.round(top)]
  c.fillStyle = NIGHT
  c.fillRect(x, y, 16, 16)
  c.fillStyle = PLASTER
  c.fillRect(x + 4, y + 3, 8, 9)
  c.fillRect(x + 3, y + 11, 10, 3)
  c.fillStyle = NIGHT
  for (const eye of [5, 9]) c.fillRect(x + eye, y + 6, 2, 1)
  c.strokeStyle = LILAC
  c.lineWidth = 1
  c.strokeRect(x + 0.5, y + 0.5, 15, 15)
}
