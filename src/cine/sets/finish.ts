// The last touch on a painted place: one light, a floor that answers it, corners that keep back.
import { type Context, context2d, mkCanvas } from '../../art/canvas.ts'
import { mix } from '../../art/colours.ts'
import { rgba } from '../../art/numbers.ts'
import { glow } from '../../art/shapes.ts'

export interface PlaceLight {
  /** Where the light comes from, its colour, and how far it reaches. */
  readonly at: readonly [x: number, y: number]
  readonly colour: string
  readonly reach: number
  /** What it leaves in the dark takes this colour, the more the larger `depth` is. */
  readonly shadow: string
  readonly depth: number
  /** The first row of the floor, and how clearly it mirrors what stands on it. */
  readonly floor?: number
  readonly gloss?: number
}

/** What stands above the floor, upside down in it. */
function mirror(g: Context, floor: number, gloss: number): void {
  const { width, height } = g.canvas
  const rows = height - floor
  const image = mkCanvas(width, rows)
  const own = context2d(image)
  own.translate(0, rows)
  own.scale(1, -1)
  own.drawImage(g.canvas, 0, floor - rows, width, rows, 0, 0, width, rows)
  own.setTransform(1, 0, 0, 1, 0, 0)
  own.globalCompositeOperation = 'destination-in'
  const fade = own.createLinearGradient(0, 0, 0, rows)
  fade.addColorStop(0, rgba('#000000', gloss))
  fade.addColorStop(1, rgba('#000000', 0))
  own.fillStyle = fade
  own.fillRect(0, 0, width, rows)
  g.save()
  g.setTransform(1, 0, 0, 1, 0, 0)
  g.drawImage(image, 0, floor)
  g.restore()
}

export function finish(g: Context, { at: [x, y], colour, reach, shadow, depth, floor, gloss = 0 }: PlaceLight): void {
  if (floor && gloss) mirror(g, floor, gloss)
  g.save()
  g.globalCompositeOperation = 'multiply'
  const dark = g.createRadialGradient(x, y, 0.2 * reach, x, y, 2.1 * reach)
  dark.addColorStop(0, '#ffffff')
  dark.addColorStop(1, mix('#ffffff', shadow, depth))
  g.fillStyle = dark
  g.fillRect(-60, 0, 440, 240)
  if (floor) {
    // Where the wall meets the floor, less light comes in.
    const seam = g.createLinearGradient(0, floor - 8, 0, floor + 10)
    const tone = mix('#ffffff', shadow, 0.5 * depth)
    seam.addColorStop(0, '#ffffff')
    seam.addColorStop(0.45, tone)
    seam.addColorStop(1, '#ffffff')
    g.fillStyle = seam
    g.fillRect(-60, floor - 8, 440, 18)
  }
  g.restore()
  g.save()
  g.globalCompositeOperation = 'lighter'
  glow(g, x, y, reach, colour, 0.2)
  if (floor) {
    g.translate(x, floor + 26)
    g.scale(1, 0.26)
    glow(g, 0, 0, reach, colour, 0.26)
  }
  g.restore()
}
