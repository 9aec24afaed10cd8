// Every hero's channels: `channel/ID` shows each clip as a row of frames, the last of them as its tube shows it.
import { context2d, mkCanvas } from '../../../art/canvas.ts'
import { LH, LW } from '../../../art/numbers.ts'
import type { Looks } from '../../../look.ts'
import * as SignalTV from './engine.ts'

const COLUMNS = 5

function tubePicture(id: string, t: number): HTMLCanvasElement {
  const { w, h, d } = SignalTV.screen(id, t)
  const canvas = mkCanvas(w, h)
  context2d(canvas).putImageData(new ImageData(new Uint8ClampedArray(d), w, h), 0, 0)
  return canvas
}

export default Object.fromEntries(
  Object.entries(SignalTV.SHOWS).map(([id, clips]) => [
    `channel/${id}`,
    {
      size: [COLUMNS * LW, clips.length * LH],
      paint(g) {
        let start = SignalTV.POWER
        for (const [row, clip] of clips.entries()) {
          for (let i = 0; i < COLUMNS - 1; i++) {
            const lt = (clip.len * (i + 0.7)) / (COLUMNS - 1)
            g.drawImage(SignalTV.clipPicture(id, clip, lt), i * LW, row * LH)
            g.fillStyle = '#ffff80'
            g.fillText(`${clip.key} ${lt.toFixed(2)}`, i * LW + 4, row * LH + 12)
          }
          g.drawImage(tubePicture(id, start + 0.7), (COLUMNS - 1) * LW, row * LH, LW, LH)
          start += clip.len
        }
      },
    },
  ]),
) satisfies Looks
