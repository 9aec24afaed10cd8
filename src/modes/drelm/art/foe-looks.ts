// How the foes of the score attack look: pale ghosts, and the strong ones in full colour inside a burning outline.
import { type Context, context2d, mkCanvas } from '../../../art/canvas.ts'
import { FOE_ART } from '../../../art/foes/art.ts'
import type { FoeOptions } from '../../../art/foes/foes.ts'
import { FOE_META, type FoeLike, foeId, frameAt } from '../../../art/foes/table.ts'
import { Gfx, GfxKit } from '../../../art/gfx.ts'
import { wrap } from '../../../core/extend.ts'
import { clamp } from '../../../core/math.ts'
import { PIGGY } from '../foe.ts'
import { kept } from './pictures.ts'

type Rgb = readonly [red: number, green: number, blue: number]

/** From the darkest to the brightest. */
const RAMP: readonly Rgb[] = [
  [14, 42, 106],
  [63, 127, 216],
  [168, 220, 255],
  [255, 255, 255],
]
const RIM_GHOST = [200, 238, 255, 230] as const
const RIM_FIRE = [255, 176, 48, 255] as const

/** A pixel of the figure is more opaque than this. */
const SEEN = 40

// Its own sprites, though it looks like the other coin-eaters.
FOE_ART[PIGGY] = FOE_ART.dazazar
FOE_META[PIGGY] = FOE_META.dazazar

/** The pixels that touch the figure from outside, on a square of n × n. */
export function outsideMask(pixels: Uint8ClampedArray, n: number): Uint8Array {
  const mask = new Uint8Array(n * n)
  const figure = (at: number): boolean => pixels[4 * at + 3] > SEEN
  for (let y = 0, at = 0; y < n; y++) {
    for (let x = 0; x < n; x++, at++) {
      if (figure(at)) continue
      const touches =
        (x > 0 && figure(at - 1)) || (x < n - 1 && figure(at + 1)) || (y > 0 && figure(at - n)) || (y < n - 1 && figure(at + n))
      if (touches) mask[at] = 1
    }
  }
  return mask
}

/** The tone of a ghost for a brightness from 0 to 1. */
export function rampColor(brightness: number): Rgb {
  const place = clamp(brightness, 0, 0.999) * 3
  const i = Math.floor(place)
  const [from, to] = [RAMP[i], RAMP[i + 1]]
  const channel = (k: 0 | 1 | 2): number => from[k] + (to[k] - from[k]) * (place - i)
  return [channel(0), channel(1), channel(2)]
}

/** A copy of a foe's picture whose pixels `change` has had in its hands, with the outline of the figure. */
function changed(id: string, n: number, frame: number, change: (pixels: Uint8ClampedArray, outline: Uint8Array) => void) {
  const image = context2d(Gfx.foeCanvas(id, n, frame)).getImageData(0, 0, n, n)
  change(image.data, outsideMask(image.data, n))
  const canvas = mkCanvas(n, n)
  context2d(canvas).putImageData(image, 0, 0)
  return canvas
}

const ghostCanvas = (id: string, n: number, frame: number): HTMLCanvasElement =>
  kept(`g|${id}|${n}|${frame}`, () =>
    changed(id, n, frame, (pixels, outline) => {
      for (let i = 0; i < outline.length; i++) {
        const at = 4 * i
        if (outline[i]) pixels.set(RIM_GHOST, at)
        else if (pixels[at + 3]) {
          const luma = (0.299 * pixels[at] + 0.587 * pixels[at + 1] + 0.114 * pixels[at + 2]) / 255
          pixels.set(rampColor(0.18 + 0.82 * luma), at)
        }
      }
    }),
  )

/** The burning outline alone. */
const rimCanvas = (id: string, n: number, frame: number): HTMLCanvasElement =>
  kept(`r|${id}|${n}|${frame}`, () =>
    changed(id, n, frame, (pixels, outline) => {
      pixels.fill(0)
      for (let i = 0; i < outline.length; i++) if (outline[i]) pixels.set(RIM_FIRE, 4 * i)
    }),
  )

/** Draws a marked foe. It never glows; `drelmIn` shows as much of it, from the feet up. */
function drawMarked(c: Context, foe: FoeLike, x: number, y: number, size: number, options: FoeOptions): void {
  const { t = 0, alpha = 1, flash = 0, lit } = options
  const id = foeId(foe)
  const n = Math.max(12, Math.round(size / 2))
  const side = 2 * n
  const frame = frameAt(FOE_META[id] ?? {}, t)
  const [left, top] = [Math.round(x - n), Math.round(y - side)]
  const shown = foe.drelmIn ?? 1
  const draw = (canvas: HTMLCanvasElement, strength: number): void => {
    c.globalAlpha = strength
    c.drawImage(canvas, left, top, side, side)
  }
  c.save()
  if (shown < 1) {
    c.beginPath()
    c.rect(left - 2, top + side * (1 - shown) - 2, side + 4, side * shown + 4)
    c.clip()
  }
  c.imageSmoothingEnabled = false
  const plain = foe.drelmGhost ? ghostCanvas(id, n, frame) : Gfx.foeCanvas(id, n, frame)
  const body = lit ? lit(plain) : plain
  if (!foe.drelmGhost) draw(rimCanvas(id, n, frame), alpha * (0.85 + 0.15 * Math.sin(5 * t)))
  draw(body, foe.drelmGhost ? 0.92 * alpha : alpha)
  if (flash > 0) {
    c.globalCompositeOperation = 'lighter'
    draw(body, flash)
  }
  c.restore()
}

wrap(
  GfxKit,
  'drawEnemy',
  (previous) =>
    function (c, foe, x, y, size, options) {
      if (foe?.drelmGhost || foe?.drelmRim) drawMarked(c, foe, x, y, size, options ?? {})
      else previous.call(this, c, foe, x, y, size, options)
    },
)

declare module '../../../art/foes/table.ts' {
  interface FoeLike {
    readonly drelmGhost?: boolean
    readonly drelmRim?: boolean
    readonly drelmIn?: number
  }
}
declare module '../../../core/content/foes.ts' {
  interface EnemyDef {
    /** How much of it is seen, from 0 to 1 and from the feet up; all of it when absent. */
    drelmIn?: number
  }
}
