// Windows, title plates, progress bars and rails.
import { context2d, mkCanvas } from '../../art/canvas.ts'
import { lasting } from '../../core/cache.ts'
import { extend } from '../../core/extend.ts'
import { clamp } from '../../core/math.ts'
import { C } from '../constants.ts'
import { UI } from '../ui.ts'

/**
 * Paints windows, title plates, bars and rails on the UI's canvas and adds these methods to UI.
 * win() is put together from the others: the fill and its grain first, then the frame lines, the
 * corner diamonds and the title plate, each layer over the one before. The methods leave their
 * last fill colour on the context, so whoever draws next has to set their own.
 */
export interface PlateOptions {
  /** The label's size; 12 when none is given. */
  plateSize?: number
}

export interface WinOptions extends PlateOptions {
  /** The colours of the gradient. */
  top?: string
  bottom?: string
  alpha?: number
  border?: string
  /** Diamonds in the corners, unless false. */
  corners?: boolean
  corner?: string
  title?: string
}

/**
 * A tile of 4 by 4 pixels in which two light and two dark ones alternate on every second row.
 * createPattern() may give null, which is why win() tests the result before filling with it.
 */
const grain = lasting(() => {
  const tile = mkCanvas(4, 4)
  const c = context2d(tile)
  c.fillStyle = 'rgba(255, 255, 255, 0.035)'
  c.fillRect(0, 0, 1, 1)
  c.fillRect(2, 2, 1, 1)
  c.fillStyle = 'rgba(0, 0, 0, 0.12)'
  c.fillRect(2, 0, 1, 1)
  c.fillRect(0, 2, 1, 1)
  return c.createPattern(tile, 'repeat')
})

const frames = extend(UI, {
  /** The grain of every window. */
  dither: (): CanvasPattern | null => grain(),

  /** A one-pixel frame just inside the box. */
  frameLine(x: number, y: number, w: number, h: number, col: string): void {
    const c = this.ctx
    c.fillStyle = col
    c.fillRect(x, y, w, 1)
    c.fillRect(x, y + h - 1, w, 1)
    // The sides leave out the corner pixels, which the top and bottom lines already cover. A
    // translucent colour would otherwise be laid on twice there and show as darker or brighter
    // dots.
    c.fillRect(x, y + 1, 1, h - 2)
    c.fillRect(x + w - 1, y + 1, 1, h - 2)
  },

  /** A dark panel in a thin frame, with a bar at each corner. */
  barredBox(x: number, y: number, w: number, h: number, col?: string): void {
    const c = this.ctx
    c.fillStyle = 'rgba(4, 8, 26, 0.86)'
    c.fillRect(x, y, w, h)
    this.frameLine(x, y, w, h, '#000208')
    this.frameLine(x + 1, y + 1, w - 2, h - 2, col ?? 'rgba(122, 200, 255, 0.55)')
    c.fillStyle = col ?? '#7ac8ff'
    // Each bar is 6 by 2 pixels and lies one pixel inside the box, over the corner of the coloured
    // frame.
    for (const left of [x + 1, x + w - 7]) {
      for (const top of [y + 1, y + h - 3]) c.fillRect(left, top, 6, 2)
    }
  },

  win(x: number, y: number, w: number, h: number, options: WinOptions = {}): void {
    const c = this.ctx
    // Whole pixels keep the one-pixel lines sharp when a window is placed at a fraction.
    const [left, top, width, height] = [x, y, w, h].map(Math.round)
    const { alpha = 0.95, corners = true, corner = C.brassHi, title } = options
    const fill = c.createLinearGradient(0, top, 0, top + height)
    fill.addColorStop(0, options.top ?? C.ink)
    fill.addColorStop(1, options.bottom ?? C.ink2)
    c.save()
    // Multiplied and not set, so that a window inside something half faded fades with it. The
    // restore below confines this to the fill; grain and frame do not take the window's own alpha.
    c.globalAlpha *= alpha
    c.fillStyle = fill
    c.fillRect(left, top, width, height)
    c.restore()
    const dither = this.dither()
    if (dither) {
      c.fillStyle = dither
      c.fillRect(left, top, width, height)
    }
    this.frameLine(left, top, width, height, '#04050d')
    this.frameLine(left + 1, top + 1, width - 2, height - 2, options.border ?? C.brass)
    this.frameLine(left + 3, top + 3, width - 6, height - 6, 'rgba(242, 220, 154, 0.16)')
    c.fillStyle = 'rgba(255, 255, 255, 0.07)'
    c.fillRect(left + 4, top + 4, width - 8, 1)
    if (corners) {
      // With the added half pixel the diamonds are centred 2.5 pixels from either edge, so the
      // corners mirror each other.
      for (const cx of [left + 2, left + width - 3]) {
        for (const cy of [top + 2, top + height - 3]) this.diamond(cx + 0.5, cy + 0.5, 3, corner, '#1a1206')
      }
    }
    // The plate straddles the upper edge, starting 8 pixels above it, so a window needs that much
    // room over it.
    if (title) this.plate(left + 12, top - 8, title, options)
  },

  /** A gold title plate; returns its width. */
  plate(x: number, y: number, label: string, { plateSize = 12 }: PlateOptions = {}): number {
    const c = this.ctx
    // The label gets 13 pixels on either side, which leaves space for the diamonds 6 pixels from
    // the ends: a label 100 wide makes a plate of 126.
    const w = Math.round(this.measure(label, plateSize, true, true) + 26)
    const h = plateSize + 6
    const gold = c.createLinearGradient(0, y, 0, y + h)
    gold.addColorStop(0, '#f7e6b0')
    gold.addColorStop(0.45, '#dcb968')
    gold.addColorStop(1, '#9c7836')
    c.fillStyle = '#1a1206'
    c.fillRect(x, y, w, h)
    c.fillStyle = gold
    c.fillRect(x + 1, y + 1, w - 2, h - 2)
    c.fillStyle = 'rgba(255, 252, 232, 0.75)'
    c.fillRect(x + 1, y + 1, w - 2, 1)
    for (const end of [x + 6, x + w - 6]) this.diamond(end, y + h / 2, 2, '#5a3d12')
    this.text(label, x + w / 2, y + 3, {
      size: plateSize,
      bold: true,
      serif: true,
      align: 'center',
      col: '#3a2408',
      shadow: false,
    })
    return w
  },

  /** A progress bar, filled to the fraction `f`. */
  bar(x: number, y: number, w: number, h: number, f: number, col: string, bg = '#1b2138'): void {
    const c = this.ctx
    c.fillStyle = '#000'
    c.fillRect(x - 1, y - 1, w + 2, h + 2)
    c.fillStyle = bg
    c.fillRect(x, y, w, h)
    // NaN, as from 0 / 0, counts as empty, and anything beyond 0 to 1 is cut off: 1.3 fills the
    // whole bar.
    const filled = Math.round(clamp(f || 0, 0, 1) * w)
    if (!filled) return
    c.fillStyle = col
    c.fillRect(x, y, filled, h)
    // A bar this thin has no room for the light line on top and the dark one below; they would
    // hide its colour.
    if (h <= 2) return
    c.fillStyle = 'rgba(255, 255, 255, 0.35)'
    c.fillRect(x, y, filled, 1)
    c.fillStyle = 'rgba(0, 0, 0, 0.3)'
    c.fillRect(x, y + h - 1, filled, 1)
  },

  /** A gauge that looks like a railway track, centred on `y`. */
  rail(x: number, y: number, w: number, f: number, col: string = C.brassHi): void {
    const c = this.ctx
    c.fillStyle = '#0a0d1e'
    c.fillRect(x, y - 2, w, 5)
    c.fillStyle = '#4a3b26'
    // The sleepers are 2 wide and 6 apart, and the limit keeps the last one inside the rail: for a
    // width of 20 they stand at 2, 8 and 14.
    for (let sleeper = 2; sleeper < w - 1; sleeper += 6) c.fillRect(x + sleeper, y - 3, 2, 7)
    c.fillStyle = '#6f7792'
    c.fillRect(x, y - 2, w, 1)
    c.fillRect(x, y + 2, w, 1)
    const filled = Math.round(clamp(f || 0, 0, 1) * w)
    c.fillStyle = col
    c.fillRect(x, y - 1, filled, 3)
    // The marker sits at the end of the filled part and is drawn even at 0, at the left end. The
    // half pixel centres it on the five rows of the track.
    this.diamond(x + filled, y + 0.5, 4, col, '#1a1206')
  },

  // `r` reaches from the centre to a corner, so the diamond is 2r wide and high. Without `line` it
  // has no outline; with one, the stroke is centred on the edge and goes a little beyond it.
  diamond(x: number, y: number, r: number, col: string, line?: string): void {
    const c = this.ctx
    c.beginPath()
    c.moveTo(x, y - r)
    c.lineTo(x + r, y)
    c.lineTo(x, y + r)
    c.lineTo(x - r, y)
    c.closePath()
    c.fillStyle = col
    c.fill()
    if (!line) return
    c.strokeStyle = line
    c.lineWidth = 1
    c.stroke()
  },
})

type Frames = typeof frames
declare module '../ui.ts' {
  interface UI extends Frames {}
}
