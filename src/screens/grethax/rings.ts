// What both ring puzzles share: their stage, and how they are left.
import { type Context, oval } from '../../art/canvas.ts'
import { HGT } from '../../shell/constants.ts'
import type { OpenScreen } from '../../shell/screen.ts'
import type { UI } from '../../shell/ui.ts'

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

/** A dark sky with fine lines of light. */
export function drawVoid(ui: UI, c: Context): void {
  c.fillStyle = '#080c1c'
  c.fillRect(ui.left, 0, ui.vw, HGT)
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
