// What both ring puzzles share: their stage, and how they are left.
import { type Context, oval } from '../../art/canvas.ts'
import { HGT } from '../../shell/constants.ts'
import type { OpenScreen } from '../../shell/screen.ts'
import { shadeStage } from '../../shell/stage.ts'
import type { UI } from '../../shell/ui.ts'

const HEAD = 80

/** A way out that answers the waiting scene once. */
export function leaving(ui: UI, screen: () => OpenScreen): (solved: boolean) => void {
  let closed = false
  return (solved) => {
    if (closed) return
    closed = true
    ui.drop(screen())
    ui.sfx(solved ? 'confirm' : 'cancel')
    ui.finishPending(solved)
  }
}

/** The field goes dark behind fine lines of light. */
export function drawVoid(ui: UI, c: Context): void {
  shadeStage(ui, c, 0.8, '8, 12, 34')
  // Behind the title nothing of the field may be read.
  const head = c.createLinearGradient(0, 0, 0, HEAD)
  head.addColorStop(0.6, 'rgba(8, 12, 34, 0.92)')
  head.addColorStop(1, 'rgba(8, 12, 34, 0)')
  c.fillStyle = head
  c.fillRect(ui.left, 0, ui.vw, HEAD)
  // The lines go on into the bands beside the stage.
  const first = Math.ceil(ui.left / 26)
  for (let i = first; 26 * i < ui.right; i++) {
    c.fillStyle = `rgba(128, 224, 255, ${0.04 + 0.015 * (((i % 4) + 4) % 4)})`
    c.fillRect(26 * i, 0, 1, HGT)
  }
}

export function disc(c: Context, x: number, y: number, r: number, fill?: string, edge?: string, width = 1): void {
  oval(c, x, y, r, r)
  if (fill) {
    c.fillStyle = fill
    c.fill()
  }
  if (!edge) return
  c.strokeStyle = edge
  c.lineWidth = width
  c.stroke()
}
