// What lies over a moving stage but hardly changes itself, such as a hero's card, is painted once and shown as a picture, with its
// click zones:
//
//   piece.draw(ui, c, { x, y, w: 126, h: 46 }, [ui.revision, hero.hp], (own) => paintCard(own, hero))
//
// `moving` works in `paint` as on a page that is kept whole.
import { type Context, context2d, mkCanvas } from '../art/canvas.ts'
import { paintingsPutOff } from '../art/first-sight.ts'
import { lasting } from '../core/cache.ts'
import { copy } from './backdrop.ts'
import { moving, type Recorded, record, restoreZones } from './kept-page.ts'
import type { UI } from './ui.ts'

export class KeptPiece {
  private readonly kept = lasting((): { picture: HTMLCanvasElement; stamp?: string; recorded?: Recorded } => ({
    picture: mkCanvas(1, 1),
  }))

  /** `inputs` is all that the picture depends on. What `paint` leaves free shows what lies below; nothing reaches beyond the box. */
  draw(
    ui: UI,
    c: Context,
    { x, y, w, h }: Record<'x' | 'y' | 'w' | 'h', number>,
    inputs: readonly unknown[],
    paint: (c: Context) => void,
  ): void {
    const { a, d, e, f } = c.getTransform()
    const [left, top] = [Math.floor(a * x + e), Math.floor(d * y + f)]
    const [width, height] = [Math.ceil(a * (x + w) + e) - left, Math.ceil(d * (y + h) + f) - top]
    const stamp = [a, d, e - left, f - top, width, height, ...inputs].join()
    const kept = this.kept()
    const { picture } = kept
    if (kept.recorded && stamp === kept.stamp) restoreZones(ui, kept.recorded)
    else {
      kept.stamp = undefined
      const putOff = paintingsPutOff()
      Object.assign(picture, { width, height })
      const own = context2d(picture)
      own.setTransform(a, 0, 0, d, e - left, f - top)
      own.imageSmoothingEnabled = false
      kept.recorded = record(ui, () => ui.drawInto(own, () => paint(own)))
      if (paintingsPutOff() === putOff) kept.stamp = stamp
    }
    copy(picture, c, left, top)
    for (const move of kept.recorded.moves) moving(move)
  }
}
