// What a figure suffers, in the colours of its own picture: the state's on its outline, and a little of it on all the rest.
import { context2d, memoryCanvas } from '../../art/canvas.ts'
import { tinted } from '../../cine/kit/pictures.ts'
import { rim } from '../../cine/sets/in-light.ts'

/** A colour, and the share of it on what the outline encloses. */
export type Stain = readonly [colour: string, share: number]

/** Around words on ice. */
export const ICE_EDGE = '#123a58'

const SIDES = [
  [1, 0],
  [-1, 0],
  [0, 1],
  [0, -1],
] as const

/** There are a dozen states. */
const copies = new WeakMap<HTMLCanvasElement, Map<Stain, HTMLCanvasElement>>()

export function stained(canvas: HTMLCanvasElement, stain: Stain): HTMLCanvasElement {
  const known = copies.get(canvas) ?? new Map<Stain, HTMLCanvasElement>()
  copies.set(canvas, known)
  let copy = known.get(stain)
  if (!copy) {
    const [colour, share] = stain
    copy = memoryCanvas(canvas.width, canvas.height)
    const g = context2d(copy)
    g.drawImage(tinted(canvas, colour, share), 0, 0)
    for (const [dx, dy] of SIDES) g.drawImage(rim(canvas, colour, dx, dy), 0, 0)
    known.set(stain, copy)
  }
  return copy
}
