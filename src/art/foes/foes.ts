// Foes as the battle, the field, icons and films show them.
import { extend } from '../../core/extend.ts'
import { type Context, context2d, memoryCanvas, oval } from '../canvas.ts'
import { Gfx, GfxKit } from '../gfx.ts'
import { pen } from '../pen.ts'
import { bustCanvas } from '../people/bust/bust-canvas.ts'
import { FIG_H, FIG_W, FOOT } from '../people/figure/bodies.ts'
import { lookOf } from '../people/look-of.ts'
import { keptPicture, keptPixels } from '../pixel-art.ts'
import { FOE_ART } from './art.ts'
import { PROPS } from './props.ts'
import { FOE_FAMILY, FOE_META, type FoeLike, type FoePainter, foeId, frameAt } from './table.ts'

export interface FoeOptions {
  /** The clock of its movement, in seconds. */
  t?: number
  alpha?: number
  /** False hides its glow. */
  aura?: boolean
  /** The strength of a white flash over it. */
  flash?: number
  /** Gives the copy of its picture that is drawn: in another light, or in another colour. */
  lit?: (canvas: HTMLCanvasElement) => HTMLCanvasElement
}

export interface FoeIconOptions {
  round?: boolean
  border?: boolean
}

const layer = (key: string, paint: FoePainter, n: number, frame: number): HTMLCanvasElement =>
  keptPixels(`foe|${key}|${n}|${frame}`, n, n, (g) => paint(pen(g, n / 100, 0, 0), frame))

/** A person as a foe, with what they hold. */
function person(id: string, n: number): HTMLCanvasElement {
  const { figure = '', back, front } = FOE_META[id]!
  const canvas = memoryCanvas(n, n)
  const g = canvas.getContext('2d')!
  const k = n / 100
  const prop = (name: string | undefined): void => {
    const paint = name && PROPS[name]
    if (paint) g.drawImage(layer(name, paint, n, 0), 0, 0)
  }
  g.imageSmoothingEnabled = false
  prop(back)
  g.drawImage(
    Gfx.figureCanvas(lookOf(figure)),
    Math.round((50 - FIG_W / 2) * k),
    Math.round((97 - FOOT) * k),
    Math.round(FIG_W * k),
    Math.round(FIG_H * k),
  )
  prop(front)
  return canvas
}

/** At its full strength. */
const halo = (colour: string, side: number): HTMLCanvasElement =>
  keptPicture(`halo|${colour}|${side}`, () => {
    const canvas = memoryCanvas(side, side)
    const g = context2d(canvas)
    const middle = side / 2
    const light = g.createRadialGradient(middle, middle, middle * 0.145, middle, middle, middle)
    light.addColorStop(0, `rgb(${colour})`)
    light.addColorStop(1, `rgba(${colour},0)`)
    g.fillStyle = light
    g.fillRect(0, 0, side, side)
    return canvas
  })

function glow(c: Context, colour: string, x: number, y: number, size: number, t: number): void {
  const picture = halo(colour, Math.ceil(1.1 * size))
  const alpha = c.globalAlpha
  c.globalAlpha = alpha * (0.2 + 0.08 * Math.sin(3 * t))
  c.drawImage(picture, x - picture.width / 2, y - picture.width / 2)
  c.globalAlpha = alpha
}

const foes = extend(GfxKit, {
  /** The picture of an art id, n pixels square. Nobody paints into it. */
  foeCanvas(id: string, n: number, frame: number): HTMLCanvasElement {
    const side = Math.max(1, Math.round(n))
    if (FOE_META[id]?.figure) return keptPicture(`foe|${id}|${side}|${frame}`, () => person(id, side))
    return layer(id, FOE_ART[id]!, side, frame)
  },

  /** Whether the picture of an art id has two frames. */
  foeMoves: (id: string): boolean => Boolean(FOE_META[id]?.anim),

  /** Draws a foe whose feet stand at (x, y), in pixels of two by two. */
  drawEnemy(c: Context, foe: FoeLike | undefined, x: number, y: number, size: number, options: FoeOptions = {}): void {
    const { t = 0, alpha, aura = true, flash, lit } = options
    const id = foeId(foe)
    const meta = FOE_META[id] ?? {}
    const n = Math.max(12, Math.round(size / 2))
    const side = 2 * n
    const canvas = this.foeCanvas(id, n, frameAt(meta, t))
    const box = [Math.round(x - n), Math.round(y - side), side, side] as const
    c.save()
    if (alpha !== undefined) c.globalAlpha = alpha
    if (aura && meta.aura) glow(c, meta.aura, x, y - n, side, t)
    c.imageSmoothingEnabled = false
    c.drawImage(lit ? lit(canvas) : canvas, ...box)
    if (flash) {
      c.globalCompositeOperation = 'lighter'
      c.globalAlpha = flash
      c.drawImage(canvas, ...box)
    }
    c.restore()
  },

  /** Draws a group of foes on the field, by its first one; (x, y) is the top left corner of its tile. */
  fieldEnemy(c: Context, foe: FoeLike | undefined, x: number, y: number, t: number, elite: boolean): void {
    const strong = elite || Boolean(foe?.boss)
    const size = foe?.boss ? 64 : elite ? 56 : 44
    const bob = FOE_META[foeId(foe)]?.float ? Math.sin(3 * t + 0.1 * x) * 3 - 5 : -Math.abs(Math.sin(4 * t + 0.1 * x)) * 1.5
    const pulse = 0.45 + 0.3 * Math.sin(4 * t + x)
    c.save()
    c.fillStyle = 'rgba(8,10,24,0.35)'
    oval(c, x + 16, y + 28, 0.3 * size, 4.5)
    c.fill()
    c.lineWidth = strong ? 2 : 1
    c.strokeStyle = strong ? `rgba(255,196,72,${pulse})` : `rgba(255,72,72,${0.6 * pulse})`
    oval(c, x + 16, y + 28, 0.38 * size, 6.5)
    c.stroke()
    c.restore()
    this.drawEnemy(c, foe, x + 16, y + 30 + bob, size, { t, aura: false })
  },

  /** Draws the square portrait of a foe. */
  foeIcon(c: Context, foe: FoeLike | undefined, x: number, y: number, size: number, options: FoeIconOptions = {}): void {
    const id = foeId(foe)
    const { figure, icon = [50, 50, 30] } = FOE_META[id] ?? {}
    const [dark, light] = (!foe?.boss && FOE_FAMILY[foe?.fam ?? '']) || FOE_FAMILY.boss!
    const left = Math.round(x)
    const top = Math.round(y)
    const ring = (r: number): void => oval(c, left + size / 2, top + size / 2, r, r)
    c.save()
    if (options.round) {
      ring(size / 2)
      c.clip()
    }
    const back = c.createLinearGradient(0, top, 0, top + size)
    back.addColorStop(0, light)
    back.addColorStop(1, dark)
    c.fillStyle = back
    c.fillRect(left, top, size, size)
    c.imageSmoothingEnabled = false
    if (figure) c.drawImage(bustCanvas(lookOf(figure), 64), left, top, size, size)
    else {
      const [cx, cy, r] = icon
      c.drawImage(this.foeCanvas(id, 100, 0), Math.max(0, cx - r), Math.max(0, cy - r), 2 * r, 2 * r, left, top, size, size)
    }
    c.restore()
    if (options.border === false) return
    c.save()
    c.strokeStyle = foe?.boss ? '#ff7070' : foe?.elite ? '#f2dc9a' : light
    c.lineWidth = 1
    if (options.round) {
      ring(size / 2 - 0.5)
      c.stroke()
    } else c.strokeRect(left + 0.5, top + 0.5, size - 1, size - 1)
    c.restore()
  },
})

type Foes = typeof foes
declare module '../gfx.ts' {
  interface GfxKit extends Foes {}
}
