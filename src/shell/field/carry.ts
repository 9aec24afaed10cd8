// Grorax on the player's back.
import { type Context, context2d, memoryCanvas } from '../../art/canvas.ts'
import { Gfx } from '../../art/gfx.ts'
import type { Look } from '../../art/people/look.ts'
import { lookOf, lookWithout } from '../../art/people/look-of.ts'
import { memo } from '../../art/people/memo.ts'
import type { Dir } from '../../world/map-def.ts'
import type { UI } from '../ui.ts'

/** Sprites are laid of cells of so many pixels. */
const CELL = 2
/** The rows of her head with its hat, and of her body without the boots on which she stands. */
const HEAD = [0, 19] as const
const BODY = [19, 8] as const
/** Where the carrier's neck is. */
const NECK = 16
/** Cells beside and above the carrier that she needs. */
const ROOM = { side: 10, above: 3 }

const [RED, SKIN, BOOT, SOLE] = ['#c8282c', '#ffe4d8', '#d85a28', '#8a3018']

/** How far her head and her body are from where they would be if she stood there, and what holds on: x, y, width, height. */
interface Seat {
  head: readonly [x: number, y: number]
  body: readonly [x: number, y: number]
  limbs: readonly (readonly [colour: string, x: number, y: number, w: number, h: number])[]
}

const BOOTS = [3, 17].flatMap((x) => [[BOOT, x, 20, 2, 3] as const, [SOLE, x, 23, 2, 1] as const])
const FROM_LEFT: Seat = {
  head: [-10, -3],
  body: [-6, -3],
  limbs: [
    [RED, 6, 17, 5, 1],
    [SKIN, 11, 17, 2, 1],
    [SKIN, 6, 20, 5, 2],
    [BOOT, 10, 20, 3, 4],
    [SOLE, 10, 24, 3, 1],
  ],
}
const SEATS: Readonly<Record<Dir, Seat>> = {
  right: FROM_LEFT,
  left: FROM_LEFT,
  down: {
    head: [8, -3],
    body: [2, -3],
    limbs: [[RED, 7, 17, 3, 1], [RED, 13, 17, 3, 1], [SKIN, 10, 18, 3, 1], ...BOOTS],
  },
  up: { head: [7, -3], body: [0, -3], limbs: BOOTS },
}

/** Both as one picture. */
function paintBoth(carrier: HTMLCanvasElement, carried: HTMLCanvasElement, dir: Dir): HTMLCanvasElement {
  const { width: w, height: h } = carrier
  const canvas = memoryCanvas(w + 2 * CELL * ROOM.side, h + CELL * ROOM.above)
  const g = context2d(canvas)
  g.translate(CELL * ROOM.side, CELL * ROOM.above)
  const { head, body, limbs } = SEATS[dir]
  // Seen from the other side, everything is on the other side.
  const side = dir === 'left' ? -1 : 1
  const rows = (from: HTMLCanvasElement, [top, count]: readonly [number, number], x = 0, y = 0): void => {
    const [at, high] = [CELL * top, CELL * count]
    g.drawImage(from, 0, at, w, high, side * CELL * x, at + CELL * y, w, high)
  }
  if (dir === 'up') g.drawImage(carrier, 0, 0)
  rows(carried, BODY, ...body)
  rows(carried, HEAD, ...head)
  // Seen from behind, she hides the back, and the two heads are side by side.
  if (dir === 'up') rows(carrier, [0, NECK])
  else g.drawImage(carrier, 0, 0)
  for (const [colour, x, y, wide, high] of limbs) {
    g.fillStyle = colour
    g.fillRect(side < 0 ? w - CELL * (x + wide) : CELL * x, CELL * y, CELL * wide, CELL * high)
  }
  return canvas
}

/** Draws the player, with whom they carry. */
export function drawWithCarried({ game }: UI, c: Context, look: Look, dir: Dir, frame: number, x: number, y: number): void {
  if (!game?.state.flags.ks_carry) return Gfx.drawSprite(c, look, dir, frame, x, y)
  const both = memo(look, `carries ${dir}${frame}`, () =>
    paintBoth(Gfx.spriteCanvas(look, dir, frame), Gfx.spriteCanvas(lookWithout(lookOf('grorax'), 'mstaff'), dir, 0), dir),
  )
  c.drawImage(both, Math.round(x) + 16 - both.width / 2, Math.round(y) + 34 - both.height)
}
