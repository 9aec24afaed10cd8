// People in the light of their place: a bright edge towards its lamp, and its shadow's colour on the far side.
import { type Context, context2d, memoryCanvas } from '../../art/canvas.ts'
import { mix } from '../../art/colours.ts'
import { canvasCache } from '../../core/cache.ts'
import type { PlaceLight } from './finish.ts'

type Tones = Pick<PlaceLight, 'colour' | 'shadow' | 'depth'>

/** Where the lamp is as a picture sees it: high on its left, straight above or high on its right. */
export type LampSide = -1 | 0 | 1

/** The side of a lamp that is `dx` to the right and `dy` further down. */
export const lampSide = (dx: number, dy: number): LampSide => (Math.abs(dx) < -0.3 * dy ? 0 : dx < 0 ? -1 : 1)

const copies = canvasCache(6)
const numbers = new WeakMap<HTMLCanvasElement, number>()
let count = 0

function numberOf(canvas: HTMLCanvasElement): number {
  const known = numbers.get(canvas)
  if (known) return known
  numbers.set(canvas, ++count)
  return count
}

let scratch: Context | undefined

/** The picture's outline filled with one colour, without what the same outline covers `dx`, `dy` further on. Used at once. */
export function rim(canvas: HTMLCanvasElement, colour: string, dx: number, dy: number): HTMLCanvasElement {
  scratch ??= context2d(memoryCanvas(1, 1))
  const g = scratch
  Object.assign(g.canvas, { width: canvas.width, height: canvas.height })
  g.drawImage(canvas, 0, 0)
  g.globalCompositeOperation = 'source-in'
  g.fillStyle = colour
  g.fillRect(0, 0, canvas.width, canvas.height)
  g.globalCompositeOperation = 'destination-out'
  if (dx || dy) g.drawImage(canvas, dx, dy)
  return g.canvas
}

function relit(canvas: HTMLCanvasElement, { colour, shadow, depth }: Tones, side: LampSide, edge: number): HTMLCanvasElement {
  const copy = memoryCanvas(canvas.width, canvas.height)
  const g = context2d(copy)
  g.drawImage(canvas, 0, 0)
  g.globalCompositeOperation = 'multiply'
  g.drawImage(rim(canvas, mix('#ffffff', mix(colour, shadow, 0.5), 0.16 * depth), 0, 0), 0, 0)
  // A figure is half as wide as it is high, and as tall as a head's picture is wide.
  const unit = Math.max(canvas.width, canvas.height / 1.5) / 64
  for (const [wide, deep] of side
    ? [
        [2.4, 0.35],
        [1.2, 0.55],
      ]
    : []) {
    // Straight from the side, so that it keeps out of the face.
    g.drawImage(rim(canvas, mix('#ffffff', shadow, deep * depth), side * Math.max(1, Math.round(wide * unit)), 0), 0, 0)
  }
  g.globalCompositeOperation = 'source-over'
  g.globalAlpha = 0.85
  g.drawImage(rim(canvas, colour, -side * edge, edge), 0, 0)
  return copy
}

/** A copy of somebody's picture in the place's light, whose edge is `edge` pixels wide. */
export function inLight(canvas: HTMLCanvasElement, light: Tones, side: LampSide, edge: number): HTMLCanvasElement {
  if (!canvas.width || !canvas.height) return canvas
  const key = `${numberOf(canvas)}|${light.colour}|${light.shadow}|${edge}|${side}`
  return copies.get(key, () => relit(canvas, light, side, edge))
}
