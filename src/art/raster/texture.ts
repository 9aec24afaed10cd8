// Colours and textures of the 3-D scenes. Textures are plain bytes, read once from a canvas.
import { context2d, memoryCanvas } from '../canvas.ts'
import { rgb as channels } from '../colours.ts'

/** Red, green and blue from 0 to 255. */
export type Rgb = readonly [number, number, number]

/** "#rrggbb" or a triple. */
export type Colour = string | Rgb

export const rgb = (colour: Colour): Rgb => (typeof colour === 'string' ? channels(colour) : colour)

export interface Texture {
  readonly w: number
  readonly h: number
  /** Red, green, blue and alpha, row by row from the top. */
  readonly d: Uint8ClampedArray
  /** Coordinates past an edge start again at the other one; only sizes that are powers of two do. */
  readonly wrap: boolean
}

const powerOfTwo = (n: number): boolean => n > 0 && (n & (n - 1)) === 0

export const textureOf = (w: number, h: number, d: Uint8ClampedArray): Texture => ({
  w,
  h,
  d,
  wrap: powerOfTwo(w) && powerOfTwo(h),
})

const read = new WeakMap<HTMLCanvasElement, Texture>()

/** The texture of a canvas as it looked when it was first asked for. */
export function tex(canvas: HTMLCanvasElement): Texture {
  let texture = read.get(canvas)
  if (!texture) {
    const { width, height } = canvas
    texture = textureOf(width, height, context2d(canvas).getImageData(0, 0, width, height).data)
    read.set(canvas, texture)
  }
  return texture
}

const painted = new Map<string, Texture>()

/** A texture that is painted once under its key and kept. */
export function paint(
  key: string,
  w: number,
  h: number,
  painter: (context: CanvasRenderingContext2D, w: number, h: number) => void,
): Texture {
  let texture = painted.get(key)
  if (!texture) {
    const canvas = memoryCanvas(w, h)
    const context = context2d(canvas)
    context.imageSmoothingEnabled = false
    painter(context, w, h)
    texture = tex(canvas)
    painted.set(key, texture)
  }
  return texture
}
