// Floor boards, on every map: long, calm, and laid along the way.
import { mix } from '../../art/colours.ts'
import type { TilePainter, Tones } from '../../art/tile-pen.ts'
import { hash } from '../../core/math.ts'

/** Top and width of the boards on a tile. */
const BOARDS = [
  [0, 5],
  [5, 6],
  [11, 5],
] as const
/** How long a board is, and how far its end lies from that of the one beside it: no two ends near each other are in line. */
const LENGTH = 56
const SHIFT = 35

const shades = new WeakMap<Tones, readonly [light: string, deep: string, joint: string]>()

function shadesOf(tones: Tones): readonly [light: string, deep: string, joint: string] {
  const known = shades.get(tones)
  if (known) return known
  const [wood, lit, dark] = tones
  const made = [mix(wood, lit, 0.4), mix(wood, dark, 0.2), mix(wood, dark, 0.6)] as const
  shades.set(tones, made)
  return made
}

/** The boards of one tile, from west to east, or `down` from north to south. */
export function boards(P: TilePainter, tones: Tones, x: number, y: number, down = false): void {
  const [light, deep, joint] = shadesOf(tones)
  const [along, across] = down ? [y, x] : [x, y]
  const Q = (x: number, y: number, w: number, h: number, colour: string): void =>
    down ? P(y, x, h, w, colour) : P(x, y, w, h, colour)
  for (const [i, [top, width]] of BOARDS.entries()) {
    const row = 3 * across + i
    const start = 16 * along + ((SHIFT * row) % LENGTH)
    const board = Math.floor(start / LENGTH)
    const tone = (n: number): string => {
      const k = hash(n, row, 221)
      return k > 0.7 ? light : k < 0.3 ? deep : tones[0]
    }
    const end = LENGTH * (board + 1) - start
    Q(0, top, 16, width, tone(board))
    if (end < 16) {
      Q(end, top, 16 - end, width, tone(board + 1))
      Q(end, top, 1, width, joint)
    }
    Q(0, top + width - 1, 16, 1, joint)
  }
}
