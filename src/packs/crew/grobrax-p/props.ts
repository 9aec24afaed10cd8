// What both films of Grobrax with the lance show.
import { type Context, clipped } from '../../../art/canvas.ts'
import { mix } from '../../../art/colours.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { hx, LH } = Kit
const { lighter, line, poly, rect, rgba, stageEdges } = Kit

export const EMBERS = '#ffd070'
export const FLAME = '#ff8a20'
export const AMBER = '#ffb040'

/** The row in which the wall stands on the floor. */
export const GROUND = 178

/** Five rows of six-sided plates that come up out of the floor; the wide stage has four columns more. */
export function wall(g: Context, rise: number): void {
  const spare = g._wide ? 2 : 0
  const [left, right] = stageEdges(g)
  const sunk = 150 * (1 - rise)
  clipped(g, { x: left, y: 0, w: right - left, h: GROUND }, () => {
    rect(g, '#2c1808', left, 28 + sunk, right - left, GROUND)
    for (let row = 0; row < 5; row++) {
      for (let column = -spare; column < 9 + spare; column++) {
        const [x, y] = [38 * column + (row % 2 ? 19 : 0), 48 + 33 * row + sunk]
        const lit = hx(column + spare, row, 3)
        poly(g, mix('#5a3410', '#a4702c', lit), Kit.hexCorners(x, y, 20))
        poly(g, mix('#744818', '#c88a38', lit), Kit.hexCorners(x - 1, y - 1, 15))
      }
    }
  })
  Kit.vgrad(g, GROUND, LH, [
    [0, rgba('#3a1c08', rise)],
    [0.2, rgba('#7a4a1c', rise)],
    [1, rgba('#2a1206', rise)],
  ])
}

/** With its tip at the point. */
export function lance(g: Context, x: number, y: number, rot: number): void {
  Kit.placed(g, x, y, rot, 1, () => {
    line(g, '#3a2a20', 4, -200, 0, -22, 0)
    line(g, '#c88a30', 1, -200, -1, -22, -1)
    poly(g, AMBER, [0, 0, -22, 6, -30, 0, -22, -6])
    poly(g, '#fff0c0', [0, 0, -28, 0, -22, -5])
  })
}

/** A tongue of fire that stands on the point, with a pale core. */
export function tongue(g: Context, x: number, y: number, half: number, h: number, sway: number, a: number): void {
  lighter(g, () => {
    poly(g, rgba('#ff7a20', 0.55 * a), [
      x - half,
      y,
      x - 0.8 * half - sway,
      y - 0.4 * h,
      x + sway,
      y - h,
      x + 0.8 * half - sway,
      y - 0.35 * h,
      x + half,
      y,
    ])
    poly(g, rgba('#ffe0a0', 0.6 * a), [x - 0.45 * half, y, x - 0.6 * sway, y - 0.6 * h, x + 0.45 * half, y])
  })
}
