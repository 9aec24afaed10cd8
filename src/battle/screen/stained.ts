// What a figure suffers, in the colours of its own picture: the state's on its outline, and a little of it on all the rest.
import { type Context, context2d, memoryCanvas } from '../../art/canvas.ts'
import { tinted } from '../../cine/kit/pictures.ts'

export interface Stain {
  colour: string
  /** The share of the colour on what the outline encloses. */
  share: number
  /** Draws on that, over a picture of this size. */
  pattern?(g: Context, size: number): void
}

/** Around words on ice. */
export const ICE_EDGE = '#123a58'

const SIDES = [
  [1, 0],
  [-1, 0],
  [0, 1],
  [0, -1],
] as const

let scratch: Context | undefined

/** The picture's outline filled with one colour, without what the same outline covers `dx`, `dy` further on. Used at once. */
function rim(canvas: HTMLCanvasElement, colour: string, dx: number, dy: number): HTMLCanvasElement {
  scratch ??= context2d(memoryCanvas(1, 1))
  const g = scratch
  Object.assign(g.canvas, { width: canvas.width, height: canvas.height })
  g.drawImage(canvas, 0, 0)
  g.globalCompositeOperation = 'source-in'
  g.fillStyle = colour
  g.fillRect(0, 0, canvas.width, canvas.height)
  g.globalCompositeOperation = 'destination-out'
  g.drawImage(canvas, dx, dy)
  return g.canvas
}

/** There are a dozen states. */
const copies = new WeakMap<HTMLCanvasElement, Map<Stain, HTMLCanvasElement>>()

function paint(canvas: HTMLCanvasElement, { colour, share, pattern }: Stain): HTMLCanvasElement {
  const copy = memoryCanvas(canvas.width, canvas.height)
  const g = context2d(copy)
  g.drawImage(tinted(canvas, colour, share), 0, 0)
  g.globalCompositeOperation = 'source-atop'
  pattern?.(g, canvas.height)
  for (const [dx, dy] of SIDES) g.drawImage(rim(canvas, colour, dx, dy), 0, 0)
  return copy
}

export function stained(canvas: HTMLCanvasElement, stain: Stain): HTMLCanvasElement {
  const known = copies.get(canvas) ?? new Map<Stain, HTMLCanvasElement>()
  copies.set(canvas, known)
  const copy = known.get(stain) ?? paint(canvas, stain)
  known.set(stain, copy)
  return copy
}
