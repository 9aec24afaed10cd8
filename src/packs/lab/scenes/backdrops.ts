// What stands behind each test heroine on her banner. It is painted at the films' size, whatever the banner's.
import { type Context, context2d, memoryCanvas } from '../../../art/canvas.ts'
import { LH, LW } from '../../../cine/kit.ts'
import { BACKDROPS } from '../../../draws/lab/backdrop.ts'
import { goldSky, meadow, runeRing, seeds, towerNight } from './props.ts'

/** `paint` has to cover the whole stage. */
function paintBuffer(paint: (g: Context, T: number) => void): (typeof BACKDROPS)[string] {
  let buffer: Context | undefined
  return (c, { bx, by, bw, bh }, time) => {
    // The banner is wider than a film: it shows the stage's lower part, unstretched.
    const rows = Math.min(LH, Math.round((LW * bh) / bw))
    buffer ??= context2d(memoryCanvas(LW, LH))
    paint(buffer, time)
    c.save()
    c.imageSmoothingEnabled = false
    c.drawImage(buffer.canvas, 0, LH - rows, LW, rows, bx, by, bw, bh)
    c.restore()
  }
}

BACKDROPS.loplas = paintBuffer((g, T) => {
  towerNight(g, T, 196)
  runeRing(g, 226, 92, 74, 0.25 * T, '#b48cff', 0.42)
})

BACKDROPS.rebozhyx = paintBuffer((g, T) => {
  goldSky(g, T, 200)
  meadow(g, 212, 9)
  seeds(g, T, 16, 179, 0.9)
})
