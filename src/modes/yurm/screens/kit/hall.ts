// The hall in which the auto-chess is played: an exchange by night.
import type { Context } from '../../../../art/canvas.ts'
import { rgba } from '../../../../art/numbers.ts'
import { glow, poly, rect, vgrad } from '../../../../art/shapes.ts'
import { HGT, W } from '../../../../shell/constants.ts'
import type { UI } from '../../../../shell/ui.ts'

const MIDDLE = W / 2
/** The far end of the floor, and the point in which its lines would meet. */
const FLOOR = { y: 372, meet: 306, tile: 92 }
const ROWS = [372, 382, 396, 418, 452, 500]
const CANDLE = { w: 12, step: 20 }

/** The course after so many candles: it climbs, as everybody here believes. */
const course = (i: number): number => 262 - 4.4 * i + 26 * Math.sin(0.7 * i) + 15 * Math.sin(1.9 * i + 1)

function drawChart(ui: UI, c: Context): void {
  for (let i = Math.floor(ui.left / CANDLE.step); i * CANDLE.step < ui.right; i++) {
    const [from, to] = [course(i), course(i + 1)]
    const [top, bottom] = [Math.min(from, to), Math.max(from, to)]
    const col = to < from ? '#3fd0b0' : '#c860a0'
    const x = i * CANDLE.step + (CANDLE.step - CANDLE.w) / 2
    rect(c, rgba(col, 0.13), x + CANDLE.w / 2 - 1, top - 9, 2, bottom - top + 20)
    rect(c, rgba(col, 0.17), x, top, CANDLE.w, bottom - top + 2)
  }
}

/** Squares of light and dark, which lead away from the player. */
function drawFloor(ui: UI, c: Context): void {
  const at = (column: number, y: number): number => MIDDLE + (column * FLOOR.tile * (y - FLOOR.meet)) / (HGT - FLOOR.meet)
  vgrad(
    c,
    FLOOR.y,
    HGT,
    [
      [0, 'rgba(40, 58, 140, 0.5)'],
      [1, 'rgba(16, 22, 64, 0.35)'],
    ],
    ui.left,
    ui.vw,
  )
  for (let row = 0; row + 1 < ROWS.length; row++) {
    const [far, near] = [ROWS[row], ROWS[row + 1]]
    for (let column = -18 + (row % 2); column < 18; column += 2) {
      const tile = [at(column, far), far, at(column + 1, far), far, at(column + 1, near), near, at(column, near), near]
      if (Math.max(...tile.filter((_, i) => i % 2 === 0)) < ui.left || tile[0] > ui.right) continue
      poly(c, 'rgba(255, 212, 113, 0.055)', tile)
    }
  }
  rect(c, 'rgba(255, 212, 113, 0.22)', ui.left, FLOOR.y, ui.vw, 1)
}

/** The backdrop of the board and of the screens around it. */
export function yurmBoardBack(ui: UI, c: Context): void {
  vgrad(
    c,
    0,
    HGT,
    [
      [0, '#0c1236'],
      [0.7, '#0a0f30'],
      [1, '#03040e'],
    ],
    ui.left,
    ui.vw,
  )
  glow(c, MIDDLE, FLOOR.y, 330, '#3a58c8', 0.3)
  const grain = ui.dither()
  if (grain) {
    c.fillStyle = grain
    c.fillRect(0, 0, W, HGT)
  }
  drawChart(ui, c)
  drawFloor(ui, c)
}
