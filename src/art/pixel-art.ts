// Turns what a pen painted into crisp, outlined pixel art, and keeps every picture that was made.
import { canvasCache, madeAtOnce } from '../core/cache.ts'
import { context2d, memoryCanvas } from './canvas.ts'
import { type Pen, pen, SS } from './pen.ts'
import { inked, OPAQUE } from './pixels.ts'

/** Samples that a pixel needs to be opaque: 40% of its block. */
const ENOUGH = Math.ceil(SS * SS * 0.4)

/** The canvas that pictures are painted on, one after the other; its sides are multiples of `DESK`. */
const DESK = 1024
let desk: CanvasRenderingContext2D | undefined

/** Draws on a context that is four times as large as the picture. */
export type Paint = (g: CanvasRenderingContext2D) => void

/** The last work on the pixels of a picture `w` wide: true for an outline. */
export type Finish = boolean | ((pixels: Uint32Array, w: number) => void)

/** Work that pauses after each millisecond or two, and ends with its result. */
export type Steps<T> = Generator<void, T>

/** So many pixels are painted in one step; a smaller picture than `TRIFLE` is not worth a step of its own. */
const STEP = 2600
const TRIFLE = 500

/** Thrown through work that is broken off when it asks for a picture that is not there: the steps that paint it. */
class Unpainted {
  readonly steps: Steps<void>
  constructor(steps: Steps<void>) {
    this.steps = steps
  }
}
/** Pictures of so many pixels are painted in steps, each of about so many. */
let stepsFrom = Infinity
let stepSize = STEP

function whileStepping<T>(from: number, step: number, work: () => T): T {
  const before = [stepsFrom, stepSize] as const
  ;[stepsFrom, stepSize] = [from, step]
  try {
    return work()
  } finally {
    ;[stepsFrom, stepSize] = before
  }
}

/** For painting on a context that others use too: `inSteps` never breaks it off. */
export const atOnce = (work: () => void): void => whileStepping(Infinity, STEP, work)

/** The result of `work`, or the steps that paint the first picture it lacks. Then it was broken off, and must not mind. */
export function triedInSteps<T>(work: () => T, from = TRIFLE, step = STEP): { result: T } | { steps: Steps<void> } {
  try {
    return { result: madeAtOnce(() => whileStepping(from, step, work)) }
  } catch (thrown) {
    if (!(thrown instanceof Unpainted)) throw thrown
    return thrown
  }
}

/**
 * Does `work` without a long first painting in it. Where it asks for kept pixel art that is not there, it is broken off, that
 * picture is painted a band a step, and it starts over: so it must not mind either. Every band of a picture costs anew, so whoever
 * waits in the dark takes longer steps, of `step` pixels.
 */
export function* inSteps<T>(work: () => T, step = STEP): Steps<T> {
  for (;;) {
    const tried = triedInSteps(work, TRIFLE, step)
    if ('result' in tried) return tried.result
    yield* tried.steps
  }
}

/** A picture that is being put together, row by row, from paintings four times as large. */
export class Reduction {
  private readonly w: number
  private readonly h: number
  private readonly pixels: Uint32Array<ArrayBuffer>

  constructor(w: number, h: number) {
    this.w = Math.max(0, Math.floor(w))
    this.h = Math.max(0, Math.floor(h))
    this.pixels = new Uint32Array(this.w * this.h)
  }

  /** Each pixel of so many rows from `top` on takes the commonest colour of its block. The blocks begin at `y` of the source. */
  read(source: CanvasRenderingContext2D, top: number, rows: number, y = top * SS): void {
    const { w, pixels } = this
    if (!pixels.length) return
    const samples = new Uint32Array(source.getImageData(0, y, w * SS, rows * SS).data.buffer)
    for (let row = 0, at = top * w; row < rows && at < pixels.length; row++) {
      for (let x = 0; x < w; x++) pixels[at++] = commonest(samples, row * SS * w * SS + x * SS, w * SS)
    }
  }

  /** Lays a picture of the same size over this one, with an outline. */
  cover({ w, h, pixels }: Reduction): void {
    addOutline(pixels, w, h)
    for (let at = 0; at < pixels.length; at++) if (pixels[at]) this.pixels[at] = pixels[at]
  }

  /** The outline follows the colours that it borders. */
  finish(finish: Finish): HTMLCanvasElement {
    const { w, h, pixels } = this
    const canvas = memoryCanvas(w, h)
    if (!pixels.length) return canvas
    if (typeof finish === 'function') finish(pixels, w)
    else if (finish) addOutline(pixels, w, h)
    context2d(canvas).putImageData(new ImageData(new Uint8ClampedArray(pixels.buffer), w, h), 0, 0)
    return canvas
  }
}

/** The top and the height of equal bands of about `pixels` each. */
export function bandsOf(w: number, height: number, pixels: number): (readonly [top: number, rows: number])[] {
  // A last band of less than a row would be nothing to read.
  const h = Math.floor(height)
  const rows = Math.ceil(h / Math.max(1, Math.round((w * h) / pixels)))
  return Array.from({ length: Math.ceil(h / rows) }, (_, i) => [i * rows, Math.min(rows, h - i * rows)])
}

function paintBand(picture: Reduction, w: number, h: number, top: number, rows: number, paint: Paint): void {
  // Whoever paints a picture while painting another gets a canvas of its own.
  const g = desk ?? context2d(memoryCanvas(0, 0))
  const { canvas } = g
  desk = undefined
  // It grows seldom: a new size is new memory.
  if (canvas.width < w * SS) canvas.width = DESK * Math.ceil((w * SS) / DESK)
  if (canvas.height < h * SS) canvas.height = DESK * Math.ceil((h * SS) / DESK)
  g.clearRect(0, top * SS, w * SS, rows * SS)
  g.save()
  g.beginPath()
  g.rect(0, top * SS, w * SS, rows * SS)
  g.clip()
  try {
    atOnce(() => paint(g))
    picture.read(g, top, rows)
  } finally {
    g.restore()
    desk = g
  }
}

/** A picture of w × h pixels made of what `paint` draws. Nothing is kept: that is up to the caller. */
export function paintPixels(w: number, h: number, paint: Paint, finish: Finish = true): HTMLCanvasElement {
  const picture = new Reduction(w, h)
  paintBand(picture, w, h, 0, h, paint)
  return picture.finish(finish)
}

const colours = new Uint32Array(SS * SS)
const votes = new Uint8Array(SS * SS)

/** Whether a block has one colour only, as most do. */
function even(samples: Uint32Array, start: number, stride: number): boolean {
  const first = samples[start]!
  for (let row = 0, line = start; row < SS; row++, line += stride) {
    for (let at = line; at < line + SS; at++) if (samples[at] !== first) return false
  }
  return true
}

/** The colour that most samples of a block have, or 0 when too few have any. Among equals the first to get there wins. */
function commonest(samples: Uint32Array, start: number, stride: number): number {
  let known = 0
  let filled = 0
  let leader = 0
  let most = 0
  if (even(samples, start, stride)) return samples[start]! < 0x80000000 ? 0 : (samples[start]! | OPAQUE) >>> 0
  for (let row = 0; row < SS; row++) {
    for (let at = start + row * stride, end = at + SS; at < end; at++) {
      const sample = samples[at]!
      if (sample < 0x80000000) continue
      filled++
      const colour = (sample | OPAQUE) >>> 0
      let i = 0
      while (i < known && colours[i] !== colour) i++
      if (i === known) {
        colours[known++] = colour
        votes[i] = 0
      }
      const count = ++votes[i]!
      if (count > most) {
        most = count
        leader = colour
      }
    }
  }
  return filled < ENOUGH ? 0 : leader
}

function addOutline(pixels: Uint32Array, w: number, h: number): void {
  const before = pixels.slice()
  for (let y = 0, at = 0; y < h; y++) {
    for (let x = 0; x < w; x++, at++) {
      if (before[at]) continue
      const neighbour =
        (y + 1 < h && before[at + w]) || (y > 0 && before[at - w]) || (x + 1 < w && before[at + 1]) || (x > 0 && before[at - 1])
      if (neighbour) pixels[at] = inked(neighbour, 0.74)
    }
  }
}

const pictures = canvasCache(12)

/** The picture under `key`, painted by `make` when it is not there (any more). Nobody paints into what this returns. */
export const keptPicture = (key: string, make: () => HTMLCanvasElement): HTMLCanvasElement => pictures.get(key, make)

/** Whether the picture under `key` is there, so that drawing it costs nothing. */
export const hasPicture = (key: string): boolean => pictures.peek(key) !== undefined

/** What `paintPixels` makes, kept under `key`. */
export function keptPixels(key: string, w: number, h: number, paint: Paint, finish: Finish = true): HTMLCanvasElement {
  return keptPicture(key, () => {
    if (w * h >= stepsFrom) throw new Unpainted(bandByBand(key, w, h, paint, finish, stepSize))
    return paintPixels(w, h, paint, finish)
  })
}

function* bandByBand(key: string, w: number, h: number, paint: Paint, finish: Finish, step: number): Steps<void> {
  const picture = new Reduction(w, h)
  for (const [top, rows] of bandsOf(w, h, step)) {
    yield
    // Somebody could not wait for it.
    if (hasPicture(key)) return
    paintBand(picture, w, h, top, rows, paint)
  }
  yield
  if (hasPicture(key)) return
  pictures.set(key, picture.finish(finish))
  yield
}

/**
 * Pixel art of w × h pixels, painted once by `draw`: with a pen whose unit is a pixel, or with the raw context, four times
 * as large. `key` begins with the caller's own prefix and `|`.
 */
export function pixelArt(
  key: string,
  w: number,
  h: number,
  draw: (p: Pen, g: CanvasRenderingContext2D) => void,
  outline = true,
): HTMLCanvasElement {
  return keptPixels(key, w, h, (g) => draw(pen(g, 1, 0, 0), g), outline)
}
