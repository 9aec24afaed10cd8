// What lies under a `still` screen is painted once, and shown as a picture until something may have changed it.
import { type Context, context2d, mkCanvas } from '../art/canvas.ts'
import { paintingsPutOff } from '../art/first-sight.ts'
import { lasting } from '../core/cache.ts'
import type { Screen } from './screen.ts'
import type { UI } from './ui.ts'

/** Lays one canvas on another, pixel for pixel. */
export function copy(from: HTMLCanvasElement, onto: Context, x = 0, y = 0): void {
  onto.save()
  onto.resetTransform()
  onto.drawImage(from, x, y)
  onto.restore()
}

export class Backdrop {
  readonly screen: Screen
  /** The clock stands in the picture, so that nothing jumps when it is painted again. */
  private readonly t: number
  private readonly picture = lasting(() => mkCanvas(1, 1))
  /** The revision that the picture shows; none while a part of it is still to come. */
  private revision: number | undefined
  /** The revision that was painted last: the frame in which something changes has enough to do without the picture. */
  private painted: number | undefined

  constructor(screen: Screen, t: number) {
    this.screen = screen
    this.t = t
  }

  draw(ui: UI, c: Context, paint: () => void): void {
    const picture = this.picture()
    const { width, height } = c.canvas
    const fits = picture.width === width && picture.height === height
    if (fits && this.revision === ui.revision) return copy(picture, c)
    const [now, putOff] = [ui.t, paintingsPutOff()]
    ui.t = this.t
    try {
      paint()
    } finally {
      ui.t = now
    }
    this.revision = undefined
    if (paintingsPutOff() !== putOff) return
    if (this.painted !== ui.revision) {
      this.painted = ui.revision
      return
    }
    if (!fits) Object.assign(picture, { width, height })
    copy(c.canvas, context2d(picture))
    this.revision = ui.revision
  }
}
