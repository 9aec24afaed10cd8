// The dogs of the third world, small enough to stand on a tile.
import type { Context } from '../../art/canvas.ts'
import type { Dir } from '../../world/map-def.ts'
import { JADE } from './colours.ts'

interface Coat {
  body: string
  belly: string
  head: string
  patch: string
  dark: string
  collar: string
}

export const COATS: Readonly<Record<string, Coat>> = {
  tovrik: { body: '#d8dee8', belly: '#a8b2c4', head: '#f4f8fa', patch: '#c8452a', dark: '#2e3a4c', collar: '#46a8a0' },
  bokhat: { body: '#a87448', belly: '#7c5234', head: '#c08a5a', patch: '#5c3a26', dark: '#3a241a', collar: '#d8a83a' },
}

/** A dog on a tile; `f`, 0 or 1, is the frame of its legs and tail. */
export function grethaxDrawDog(c: Context, x: number, y: number, dir: Dir, f: number, who = 'tovrik'): void {
  const { body, belly, head, patch, dark, collar } = COATS[who]
  const box = (left: number, top: number, w: number, h: number, colour: string): void => {
    c.fillStyle = colour
    c.fillRect(left, top, w, h)
  }
  c.save()
  // Its feet stand at the origin, and it looks to the right.
  c.translate(x + 16, y + 26)
  if (dir === 'left') c.scale(-1, 1)
  box(-11, -1, 22, 3, 'rgba(0, 0, 0, 0.3)')
  // Tail.
  box(-12, -14 - f, 2, 5, body)
  box(-11, -11 - f, 3, 3, body)
  // Legs, by turns.
  for (const [i, left] of [-8, -5, 2, 5].entries()) {
    const up = i % 2 === f % 2 ? 1 : 0
    box(left, -6, 2, 6 - up, dark)
  }
  // Body.
  box(-9, -13, 17, 8, body)
  box(-9, -7, 17, 2, belly)
  box(-7, -13, 6, 4, patch)
  // Head.
  box(3, -20, 9, 9, head)
  box(11, -16, 3, 4, head)
  box(13, -16, 2, 2, dark)
  box(3, -22, 3, 6, dark)
  box(8, -21, 2, 2, dark)
  box(9, -18, 2, 2, JADE)
  box(3, -12, 7, 2, collar)
  c.restore()
}
