// The pen for what stands behind a battle: whole pixels, twice as large as the stage's own, up to the horizon.
import { context2d, memoryCanvas } from '../../art/canvas.ts'
import { mix } from '../../art/colours.ts'
import { pen, type TilePen } from '../../art/tile-pen.ts'

/** Sky top, horizon, floor bottom, accent. */
export type Palette = readonly [string, string, string, string]

/** A backdrop while it is painted. */
export interface Scene {
  c: CanvasRenderingContext2D
  w: number
  h: number
  /** The horizon's row. */
  hz: number
  palette: Palette
  hiCam: boolean
}
export type Layer = (scene: Scene) => void

/** Everything is measured from the horizon's row `hz` upwards and from the middle column `mid` outwards. */
export interface Stage extends TilePen {
  readonly w: number
  readonly hz: number
  readonly mid: number
  readonly palette: Palette
  /** A polygon with hard edges: x0, y0, x1, y1, … */
  shape(colour: string, points: readonly number[]): void
  /** A soft light; `flat` presses it down. */
  glow(x: number, y: number, radius: number, colour: string, alpha: number, flat?: number): void
  /** A vertical run of colours without a visible seam: every step is dithered into the next. */
  fade(x: number, y: number, w: number, h: number, from: string, to: string): void
}

/** The rows of a picture of full height. */
const ROWS = 240

function shape(P: TilePen, colour: string, points: readonly number[]): void {
  const n = points.length
  let top = Number.POSITIVE_INFINITY
  let bottom = Number.NEGATIVE_INFINITY
  for (let i = 1; i < n; i += 2) {
    top = Math.min(top, points[i])
    bottom = Math.max(bottom, points[i])
  }
  const cuts: number[] = []
  for (let y = Math.floor(top); y < bottom; y++) {
    const row = y + 0.5
    cuts.length = 0
    for (let i = 0; i < n; i += 2) {
      const [x0, y0, x1, y1] = [points[i], points[i + 1], points[(i + 2) % n], points[(i + 3) % n]]
      if (y0 <= row !== y1 <= row) cuts.push(x0 + ((row - y0) * (x1 - x0)) / (y1 - y0))
    }
    cuts.sort((a, b) => a - b)
    for (let i = 0; i + 1 < cuts.length; i += 2) {
      const left = Math.round(cuts[i])
      const right = Math.round(cuts[i + 1])
      if (right > left) P(left, y, right - left, 1, colour)
    }
  }
}

/** A layer painted with whole pixels. A small backdrop shows the same picture smaller. */
export const stage =
  (paint: (S: Stage) => void): Layer =>
  ({ c, w, h, hz, palette }) => {
    const scale = h / ROWS
    const size = [Math.ceil(w / scale), Math.round(hz / scale)] as const
    const canvas = memoryCanvas(...size)
    const g = context2d(canvas)
    const P = pen(g)
    paint(
      Object.assign(P, {
        w: size[0],
        hz: size[1],
        mid: Math.round(w / scale / 2),
        palette,
        shape: (colour: string, points: readonly number[]): void => shape(P, colour, points),
        glow(x: number, y: number, radius: number, colour: string, alpha: number, flat = 1): void {
          g.save()
          g.translate(x, y)
          g.scale(1, flat)
          const light = g.createRadialGradient(0, 0, 0, 0, 0, radius)
          light.addColorStop(0, colour)
          light.addColorStop(1, `${colour}00`)
          g.globalAlpha = alpha
          g.fillStyle = light
          g.fillRect(-radius, -radius, 2 * radius, 2 * radius)
          g.restore()
        },
        fade(x: number, y: number, width: number, height: number, from: string, to: string): void {
          const steps = Math.max(2, Math.min(10, Math.round(height / 6)))
          for (let i = 0; i < steps; i++) {
            const top = y + Math.round((i * height) / steps)
            const below = y + Math.round(((i + 1) * height) / steps)
            P(x, top, width, below - top, mix(from, to, i / (steps - 1)))
            if (i) P.dither(x, top - 1, width, 1, mix(from, to, i / (steps - 1)))
          }
        },
      }),
    )
    const smooth = c.imageSmoothingEnabled
    c.imageSmoothingEnabled = !Number.isInteger(scale)
    c.drawImage(canvas, 0, 0, size[0] * scale, hz)
    c.imageSmoothingEnabled = smooth
  }
