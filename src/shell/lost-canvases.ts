// Safari loses what all canvases hold, as while another app is in front, and tells nobody. This tells the page in its place.
import { context2d, mkCanvas } from '../art/canvas.ts'

/** The witness is as large as other pictures: browsers keep small ones elsewhere. */
const SIDE = 300

/** To be called where the browser has no "contextrestored" of its own. */
export function tellOfLoss(canvas: HTMLCanvasElement): void {
  const witness = context2d(mkCanvas(SIDE, SIDE))
  const holds = (): boolean => {
    try {
      return witness.getImageData(0, 0, 1, 1).data.some(Boolean)
    } catch {
      return false
    }
  }
  witness.fillRect(0, 0, SIDE, SIDE)
  setInterval(() => {
    if (holds()) return
    // Where nobody may read a canvas, it seems to hold nothing even now.
    witness.fillRect(0, 0, SIDE, SIDE)
    if (!holds()) return
    // The context has lost its settings, and only another size renews it. The next frame sets the right one again.
    canvas.width++
    canvas.dispatchEvent(new Event('contextrestored'))
  }, 1000)
}
