// Makes icons: a painter draws on a grid of 32 × 32 units, and the picture is kept for every size that is asked for.
import { context2d, crisp, memoryCanvas } from '../canvas.ts'
import { paintSoon } from '../first-sight.ts'
import { Pen, type Points, SS } from '../pen.ts'
import { hasPicture, keptPicture, paintPixels } from '../pixel-art.ts'
import { type IconMark, paintMark } from './marks.ts'

/** Units on a side of the grid that icons are painted on. */
export const GRID = 32

/** The colour of an icon that the player does not know yet. */
export const SIL = '#262a52'

/** The pen that an icon's painter gets. */
export class IconPen extends Pen {
  /** What lies behind the icon; a pen for a picture inside a picture has none. */
  marks: IconMark[] | undefined
  /** Everything comes out in one colour. */
  readonly sil: boolean = false

  /** A pen for a smaller picture inside this one, `share` as large, with its corner at (x, y). */
  inner(share: number, x: number, y: number): IconPen {
    return new (this.constructor as typeof IconPen)(this.g, this.u * share, this.X(x), this.Y(y))
  }
}

class SilhouettePen extends IconPen {
  override readonly sil = true

  override poly(_colour: string, points: Points): void {
    super.poly(SIL, points)
  }

  override ell(_colour: string, x: number, y: number, rx: number, ry: number, rot = 0): void {
    super.ell(SIL, x, y, rx, ry, rot)
  }

  override rect(_colour: string, x: number, y: number, w: number, h: number): void {
    super.rect(SIL, x, y, w, h)
  }

  override px(_colour: string, x: number, y: number, w = 1, h = 1): void {
    super.px(SIL, x, y, w, h)
  }
}

export type IconPainter = (p: IconPen) => void

const keyOf = (key: string, size: number, sil: boolean): string => `ic|${sil ? 'sil|' : ''}${key}|${size}`

/** The picture of a painter at `size` × `size` pixels; `sil` makes it a silhouette. */
export function sized(key: string, size: number, art: IconPainter, sil = false): HTMLCanvasElement {
  return keptPicture(keyOf(key, size, sil), () => paintIcon(size, art, sil))
}

/**
 * The same for what is drawn on `c`. When a frame of the page meets many new icons at once, some of them come with the next
 * frames. A canvas that is not on the page gets them all: nobody may draw it again.
 */
export function sizedSoon(
  c: CanvasRenderingContext2D,
  key: string,
  size: number,
  art: IconPainter,
  sil = false,
): HTMLCanvasElement | undefined {
  const paint = (): HTMLCanvasElement => sized(key, size, art, sil)
  return !c.canvas.isConnected || hasPicture(keyOf(key, size, sil)) ? paint() : paintSoon(paint)
}

function paintIcon(size: number, art: IconPainter, sil: boolean): HTMLCanvasElement {
  const marks: IconMark[] = []
  const body = paintPixels(size, size, (g) => {
    const p = new (sil ? SilhouettePen : IconPen)(g, size / GRID, 0, 0)
    if (!sil) p.marks = marks
    art(p)
  })
  if (!marks.length) return body
  const canvas = memoryCanvas(size, size)
  const c = context2d(canvas)
  for (const mark of marks) paintMark(c, size, mark)
  c.drawImage(body, 0, 0)
  return canvas
}

/** The size that an icon is made at: whole pixels, at least 8, and 32 when none is given. */
export const iconSize = (size = 0): number => Math.max(8, Math.round(size || GRID))

/** Draws a finished icon on whole pixels, unsmoothed. */
export function blit(c: CanvasRenderingContext2D, icon: HTMLCanvasElement, x: number, y: number, size: number): void {
  crisp(c, () => c.drawImage(icon, Math.round(x), Math.round(y), size, size))
}

/**
 * A one-colour sign on a grid of 16 units, without an outline. What its painter draws in black is cut out. The context that
 * it gets besides has the sign's units.
 */
export type GlyphPainter = (p: Pen, colour: string, g: CanvasRenderingContext2D) => void

class GlyphPen extends Pen {
  override poly(colour: string, points: Points): void {
    this.cutting(colour, () => super.poly(colour, points))
  }

  override ell(colour: string, x: number, y: number, rx: number, ry: number, rot = 0): void {
    this.cutting(colour, () => super.ell(colour, x, y, rx, ry, rot))
  }

  private cutting(colour: string, paint: () => void): void {
    const { g } = this
    const before = g.globalCompositeOperation
    if (colour === '#000000') g.globalCompositeOperation = 'destination-out'
    paint()
    g.globalCompositeOperation = before
  }
}

/** The sign `id` of a table in one colour; nothing is seen of one that the table lacks. */
export function glyph(
  kind: string,
  id: string,
  table: Readonly<Record<string, GlyphPainter>>,
  size: number,
  colour: string,
): HTMLCanvasElement {
  return keptPicture(`${kind}|${id}|${size}|${colour}`, () =>
    paintPixels(
      size,
      size,
      (g) => {
        g.scale((size / 16) * SS, (size / 16) * SS)
        table[id]?.(new GlyphPen(g, 1 / SS, 0, 0), colour, g)
      },
      false,
    ),
  )
}
