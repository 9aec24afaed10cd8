// A row of a debug form: a label, a value, and arrows where the value changes by steps.
import { type Context, clipped } from '../../art/canvas.ts'
import { hgrad, poly, rect } from '../../art/shapes.ts'
import { C } from '../constants.ts'
import type { UI } from '../ui.ts'
import type { DebugRow, DebugState } from './form.ts'

const H = 22
const LABEL = 96
/** At each end of the value, for its arrow. */
const END = 16

/** A triangle that points left (−1) or right (+1). */
function debugArrow(ui: UI, x: number, y: number, dir: number, col: string): void {
  const arrow = (by: number, fill: string): void =>
    poly(ui.ctx, fill, [x + 5 * dir + by, y + by, x - 3 * dir + by, y - 6 + by, x - 3 * dir + by, y + 6 + by])
  arrow(1, '#000000')
  arrow(0, col)
}

export function debugRow(
  ui: UI,
  c: Context,
  state: Pick<DebugState, 'row'>,
  row: DebugRow,
  i: number,
  x: number,
  y: number,
  w: number,
): void {
  const { label, value, col = C.cream, step, fixed, open } = row
  const lit = state.row === i
  const select = (): void => {
    if (state.row !== i) ui.sfx('select')
    state.row = i
  }
  if (lit) {
    const light = [
      [0, 'rgba(242, 220, 154, 0.3)'],
      [1, 'rgba(242, 220, 154, 0.04)'],
    ] as const
    clipped(c, { x, y, w, h: H }, () => hgrad(c, x, x + w, y, y + H, light))
    rect(c, C.brassHi, x, y, 2, H)
    ui.cursor(x + 4, y + H / 2)
  }
  /** As large as fits, from 11 to 9. */
  const sizeIn = (text: string, w: number): number => [11, 10].find((size) => ui.measure(text, size, lit) <= w) ?? 9
  ui.text(label, x + 16, y + 5, { size: sizeIn(label, LABEL - 18), bold: lit, col: lit ? C.gold : C.sub })
  const [box, room] = [x + LABEL, w - LABEL - 4]
  rect(c, 'rgba(0, 0, 0, 0.35)', box, y + 2, room, H - 4)
  const size = sizeIn(value, room - 36)
  ui.text(value, box + room / 2, y + 5, { size, bold: lit, align: 'center', col, within: room - 36 })
  if (open) rect(c, lit ? 'rgba(242, 220, 154, 0.6)' : 'rgba(242, 220, 154, 0.25)', box + END, y + H - 3, room - 2 * END, 1)
  ui.hit(x, y, LABEL, H, select)
  ui.hit(box + END, y, room - 2 * END, H, () => {
    select()
    open?.()
  })
  if (fixed) return
  for (const dir of [-1, 1]) {
    const left = dir < 0 ? box : box + room - END
    debugArrow(ui, left + END / 2, y + H / 2, dir, lit ? C.brassHi : C.dim)
    ui.hit(left, y, END, H, () => {
      state.row = i
      step?.(dir)
      ui.sfx('select')
    })
  }
}
