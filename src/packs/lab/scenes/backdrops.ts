// What stands behind each test heroine on her banner. It is painted at the films' size, whatever the banner's.
import { type Context, context2d, memoryCanvas } from '../../../art/canvas.ts'
import { layer } from '../../../cine/kit/pictures.ts'
import { LH } from '../../../cine/kit.ts'
import { BACKDROPS, heroineX } from '../../../draws/lab/backdrop.ts'
import { eveningAndGround, goldSky, meadow, nightAndGround, runeRing, seeds, towerNight } from './props.ts'

/** The column of the stage before which the heroine stands, and the columns that the widest banner shows. */
const HEROINE = 196
const [LEFT, WIDTH] = [-290, 720]

/** `paint` has to cover the whole buffer. It is scaled evenly, so that a ring stays round. */
function paintBuffer(paint: (g: Context, T: number) => void): (typeof BACKDROPS)[string] {
  let buffer: Context | undefined
  return (c, box, time) => {
    const { bx, by, bw, bh } = box
    const unit = LH / bh
    buffer ??= context2d(memoryCanvas(WIDTH, LH))
    buffer._wide = true
    buffer.setTransform(1, 0, 0, 1, -LEFT, 0)
    paint(buffer, time)
    c.save()
    c.imageSmoothingEnabled = false
    c.drawImage(buffer.canvas, HEROINE - LEFT - unit * (heroineX(box) - bx), 0, unit * bw, LH, bx, by, bw, bh)
    c.restore()
  }
}

/** The bare land that goes on beyond the stage, painted once. */
function margins(g: Context, name: string, land: typeof nightAndGround, horizon: number): void {
  const picture = layer(`lab banner ${name}`, WIDTH, LH, (own) => {
    own.translate(-LEFT, 0)
    land(own, horizon)
  })
  g.drawImage(picture, LEFT, 0)
}

BACKDROPS.loplas = paintBuffer((g, T) => {
  margins(g, 'night', nightAndGround, 196)
  towerNight(g, T, 196)
  runeRing(g, 226, 92, 74, 0.25 * T, '#b48cff', 0.42)
})

BACKDROPS.rebozhyx = paintBuffer((g, T) => {
  margins(g, 'evening', eveningAndGround, 200)
  goldSky(g, T, 200)
  meadow(g, 212, 9)
  seeds(g, T, 16, 179, 0.9)
})
