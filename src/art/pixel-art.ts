// Turns what a pen painted into crisp, outlined pixel art, and keeps every picture that was made.
import { canvasCache } from '../core/cache.ts'
import { context2d, memoryCanvas } from './canvas.ts'
import { type Pen, pen, SS } from './pen.ts'
import { inked, OPAQUE } from './pixels.ts'

/** Samples that a pixel needs to be opaque: 40% of its block. */
const ENOUGH = Math.ceil(SS * SS * 0.4)

/** The canvas that pictures are painted on, one after the other. */
let desk: HTMLCanvasElement | undefined

/**
 * A picture of w × h pixels made of what `paint` draws on a context that is four times as large. Nothing is kept: that is up
 * to the caller.
 */
export function paintPixels(
  w: number,
  h: number,
  paint: (g: CanvasRenderingContext2D) => void,
  outline = true,
): HTMLCanvasElement {
  // Whoever paints a picture while painting another gets a canvas of its own.
  const canvas = desk ?? memoryCanvas(0, 0)
  desk = undefined
  if (canvas.width < w * SS) canvas.width = w * SS
  if (canvas.height < h * SS) canvas.height = h * SS
  const g = context2d(canvas)
  g.clearRect(0, 0, w * SS, h * SS)
  g.save()
  g.beginPath()
  g.rect(0, 0, w * SS, h * SS)
  g.clip()
  try {
    paint(g)
    return downsample(canvas, w, h, outline)
  } finally {
    g.restore()
    desk = canvas
  }
}

/** Reduces a canvas that was painted four times as large. Each pixel takes the commonest colour of its block; the outline then follows the colours that it borders. */
export function downsample(source: HTMLCanvasElement, w: number, h: number, outline: boolean): HTMLCanvasElement {
  const canvas = memoryCanvas(w, h)
  if (w < 1 || h < 1) return canvas
  const samples = new Uint32Array(context2d(source).getImageData(0, 0, w * SS, h * SS).data.buffer)
  const image = new ImageData(w, h)
  const pixels = new Uint32Array(image.data.buffer)
  for (let y = 0; y < h; y++) {
    for (let x = 0; x < w; x++) pixels[y * w + x] = commonest(samples, y * SS * w * SS + x * SS, w * SS)
  }
  if (outline) addOutline(pixels, w, h)
  context2d(canvas).putImageData(image, 0, 0)
  return canvas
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

const pictures = canvasCache(16)

/** The picture under `key`, painted by `make` when it is not there (any more). Nobody paints into what this returns. */
export const keptPicture = (key: string, make: () => HTMLCanvasElement): HTMLCanvasElement => pictures.get(key, make)

/** Whether the picture under `key` is there, so that drawing it costs nothing. */
export const hasPicture = (key: string): boolean => pictures.peek(key) !== undefined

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
  return keptPicture(key, () => paintPixels(w, h, (g) => draw(pen(g, 1, 0, 0), g), outline))
}
