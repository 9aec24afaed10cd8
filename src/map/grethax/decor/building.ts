// What the ship-city builds with: swept roofs, finials, lattice windows, hanging lanterns.
import type { TilePen, Tones } from '../../../art/tile-pen.ts'
import type { ShipPalette } from '../lands/palette.ts'

const { round } = Math

export interface RoofShape {
  readonly cx: number
  readonly top: number
  readonly h: number
  /** Half its width along the ridge and along the eave. */
  readonly ridge: number
  readonly eave: number
  /** Pixels by which its corners are turned up. */
  readonly turn?: number
  /** So many lines from the ridge to the eave; without it, the tiles lie in close rows. */
  readonly rafters?: number
}

/** How far a swept roof reaches on its row `i`: steep above, flat below. */
const reach = ({ ridge, eave, h }: RoofShape, i: number): number => round(ridge + (eave - ridge) * (i / (h - 1)) ** 1.6)

/** A hipped roof of tiles with plastered ridges, a row of tile ends and a painted eave. Its left side lies in the light. */
export function sweptRoof(P: TilePen, Z: Pick<ShipPalette, 'roof' | 'face' | 'trim'>, shape: RoofShape): void {
  const { cx, top, h, ridge, eave, turn = 3, rafters } = shape
  const [tile, lit, dark] = Z.roof
  const [plaster, plasterLit, plasterDark] = Z.face
  for (let i = 0; i < h; i++) {
    const half = reach(shape, i)
    P(cx - half, top + i, 2 * half, 1, tile)
    if (rafters) P(cx - half, top + i, half, 1, lit)
  }
  // Ribs fan out from the ridge.
  const apart = rafters ? (2 * eave) / (rafters + 1) : 4
  for (let x = rafters ? apart - eave : 4 - eave + (eave % 4); x < eave - 1; x += apart) {
    for (let i = 1; i < h - 2; i++) {
      const half = reach(shape, i)
      const at = round((x * half) / eave)
      // Where they run close together, every second one ends.
      if (Math.abs(at) >= half - 2 || (!rafters && x % 8 && half < 0.6 * eave)) continue
      P(cx + at, top + i, 1, 1, dark)
      P(cx + at + (x < 0 ? 1 : -1), top + i, 1, 1, x < eave / 3 ? lit : tile)
    }
  }
  for (let i = 1; i < h - 1; i++) {
    const half = reach(shape, i)
    const step = Math.max(2, half - reach(shape, i - 1) + 1)
    P(cx - half, top + i, step, 1, plasterLit)
    P(cx + half - step, top + i, step, 1, plasterDark)
  }
  P(cx - ridge - 2, top - 1, 2 * ridge + 4, 2, plaster)
  P(cx - ridge - 2, top - 1, 2 * ridge + 4, 1, plasterLit)
  P(cx - ridge - 3, top - 3, 2, 3, plasterLit)
  P(cx + ridge + 1, top - 3, 2, 3, plaster)
  // The eave.
  const low = top + h
  P(cx - eave, low - 2, 2 * eave, 1, dark)
  for (let x = 1 - eave; x < eave - 1; x += 4) P(cx + x, low - 2, 2, 1, lit)
  P(cx - eave, low - 1, 2 * eave, 2, Z.trim[0])
  P(cx - eave, low + 1, 2 * eave, 1, Z.trim[1])
  for (let i = 0; i < turn; i++) {
    P(cx - eave - i - 1, low - 1 - i, 2, 2, Z.trim[0])
    P(cx + eave + i - 1, low - 1 - i, 2, 2, Z.trim[0])
    P(cx - eave - i - 1, low - 2 - i, 2, 1, plasterLit)
    P(cx + eave + i - 1, low - 2 - i, 2, 1, plasterLit)
  }
}

/** The shade that a roof throws on the wall below it. */
export const eaveShade = (P: TilePen, x: number, y: number, w: number): void => {
  P(x, y, w, 3, 'rgba(10, 8, 30, 0.34)')
  P(x, y + 3, w, 2, 'rgba(10, 8, 30, 0.16)')
}

/** A window whose light is warm above and paler at the sill. */
export function litWindow(P: TilePen, x: number, y: number, w: number, h: number, glow: string, frame: string): void {
  P(x - 1, y - 1, w + 2, h + 2, frame)
  P(x, y, w, h, glow)
  P(x, y + h - 3, w, 3, 'rgba(255, 255, 255, 0.28)')
  for (let wx = x + 3; wx < x + w - 1; wx += 4) P(wx, y, 1, h, frame)
  for (let wy = y + 3; wy < y + h - 1; wy += 4) P(x, wy, w, 1, frame)
}

/** A golden spike with a stone in it, standing on (x, y). */
export function finial(P: TilePen, x: number, y: number, h: number, gold: string, stone: string): void {
  P(x, y - h, 1, h, gold)
  P(x - 1, y - h + 3, 3, h - 3, gold)
  P(x - 3, y - 2, 7, 2, gold)
  P.oval(x, y - round(h / 2), 3, 3, gold)
  P.oval(x, y - round(h / 2), 2, 2, stone)
  P.dot(x - 1, y - round(h / 2) - 1, '#ffffff')
}

/** A silk lantern that hangs from (x, y). */
export function silkLantern(P: TilePen, x: number, y: number, r = 4): void {
  P(x, y, 1, 3, '#3a2018')
  P(x - 2, y + 3, 5, 1, '#e0b458')
  P.oval(x, y + 4 + r, r, r, '#b82c22')
  P.oval(x - 1, y + 3 + r, r - 1, r - 1, '#f05a38')
  P.oval(x - 1, y + 3 + r, Math.max(1, r - 3), r - 2, '#ffc080')
  P(x - 2, y + 5 + 2 * r, 5, 1, '#e0b458')
  P(x, y + 6 + 2 * r, 1, 3, '#e0b458')
}

/** A plastered wall between posts, on a stone foot. */
export function wall(
  P: TilePen,
  Z: Pick<ShipPalette, 'face' | 'base' | 'post'>,
  x: number,
  y: number,
  w: number,
  h: number,
  posts: readonly number[] = [0, w - 3],
): void {
  const [plaster, lit, dark] = Z.face
  P(x, y, w, h, plaster)
  const shade = Math.floor(0.94 * w)
  P(x + shade, y, w - shade, h, dark)
  P.dither(x + shade - 4, y, 4, h, dark)
  P(x, y, w, 1, lit)
  P(x, y + h - 4, w, 4, Z.base)
  P(x, y + h - 4, w, 1, dark)
  for (const post of posts) {
    P(x + post, y, 3, h, Z.post[0])
    P(x + post, y, 1, h, Z.post[1])
  }
}

/** Double doors of `w` × `h`. */
export function doors(P: TilePen, [leaf, lit, dark]: Tones, gold: string, x: number, y: number, w: number, h: number): void {
  const half = w >> 1
  P(x - 2, y - 2, w + 4, h + 2, dark)
  P(x - 2, y - 3, w + 4, 2, gold)
  P(x, y, w, h, leaf)
  P(x, y, w, 1, lit)
  P(x, y, 1, h, lit)
  P(x + half - 1, y, 2, h, dark)
  for (let row = y + 4; row < y + h - 3; row += 5) for (const at of [3, half + 2]) P(x + at, row, Math.max(1, half - 5), 1, dark)
  P(x + half - 3, y + (h >> 1), 1, 3, gold)
  P(x + half + 2, y + (h >> 1), 1, 3, gold)
}
