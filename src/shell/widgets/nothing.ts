// What stands where a list or a pane has nothing to show: the sign of what is missing, or who helps, and a text about it.
import { Gfx } from '../../art/gfx.ts'
import type { Look } from '../../art/people/look.ts'
import { C } from '../constants.ts'
import { circlePortrait } from '../menu/common.ts'
import type { UI } from '../ui.ts'
import { drawLines } from './paragraph.ts'

const R = 46
const FACE = 72
const STEP = 15
const TITLE = 22

/** `sign` is a menu icon, or somebody's look. Sign and text stand around (x, y), and the text keeps to the width `w`. */
export function drawNothing(ui: UI, sign: string | Look, text: string, x: number, y: number, w: number, title?: string): void {
  const c = ui.ctx
  const lines = ui.wrap(text, w, 12)
  const head = title ? TITLE : 0
  const top = Math.round(y - R - (head + lines.length * STEP) / 2)
  c.save()
  c.translate(x, top + R)
  const light = c.createRadialGradient(0, 0, 0, 0, 0, 1.6 * R)
  light.addColorStop(0, 'rgba(122, 140, 230, 0.3)')
  light.addColorStop(1, 'rgba(122, 140, 230, 0)')
  c.fillStyle = light
  c.fillRect(-1.6 * R, -1.6 * R, 3.2 * R, 3.2 * R)
  c.strokeStyle = 'rgba(201, 164, 92, 0.55)'
  c.lineWidth = 1
  for (const [r, dash] of [
    [R - 8, []],
    [R - 3, [2, 8]],
  ] as const) {
    c.setLineDash(dash)
    c.beginPath()
    c.arc(0, 0, r, 0, 2 * Math.PI)
    c.stroke()
  }
  c.globalAlpha = 0.75
  if (typeof sign === 'string') Gfx.menuIcon(c, sign, -20, -20, 40, C.brass)
  c.restore()
  if (typeof sign !== 'string') circlePortrait(c, sign, x - FACE / 2, top + R - FACE / 2, FACE, C.brass, { soon: true })
  if (title) ui.text(title, x, top + 2 * R + 4, { size: 15, bold: true, serif: true, align: 'center', col: C.gold })
  drawLines(ui, lines, x, top + 2 * R + 6 + head, STEP, { align: 'center', col: C.cream })
}
