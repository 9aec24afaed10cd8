// Marks that several items carry.
import { dark, light } from '../../colours.ts'
import type { Pen } from '../../pen.ts'
import { disc, slab, solid } from '../kit.ts'

const STEAM = '#e8eef8'

/** A wisp above something hot; `i` picks the left, the middle (tallest) or the right one. */
export function wisp(p: Pen, i: 0 | 1 | 2): void {
  const [x, top] = (
    [
      [12, 3],
      [17, 1],
      [22, 4],
    ] as const
  )[i]
  p.poly(STEAM, [x - 1.3, 9 - (i % 2), x + 1.5, top, x + 1.3, 9 - (i % 2)])
}

export function steam(p: Pen): void {
  wisp(p, 0)
  wisp(p, 1)
  wisp(p, 2)
}

const BOLT = [27.4, 1, 22, 7.6, 25.2, 7.6, 23.4, 13, 30, 5.6, 26.6, 5.6, 29.4, 1]

/** The lightning of what gives energy. */
export function zap(p: Pen): void {
  solid(p, '#ffd040', BOLT, '#2a1a06', 0.8)
  p.poly('#fff6c0', [27.4, 1, 22, 7.6, 23.8, 7.6, 28.6, 1])
}

/** A certificate with `n` bars. */
export function certIcon(p: Pen, n: number): void {
  solid(p, '#2a3044', [7, 4, 25, 4, 28, 7, 28, 25, 25, 28, 7, 28, 4, 25, 4, 7])
  p.poly('#5a6a8a', [7.6, 5.6, 24.4, 5.6, 26.4, 7.6, 26.4, 24.4, 24.4, 26.4, 7.6, 26.4, 5.6, 24.4, 5.6, 7.6])
  p.rect('#8ac8ff', 7.6, 5.6, 16.8, 2.4)
  disc(p, '#f0b838', 16, 15, 4.6)
  p.ell('#6a4210', 16, 15, 2.6, 2.6)
  p.ell('#fff0a8', 16, 15, 1.2, 1.2)
  for (let i = 0; i < n; i++) p.rect('#e8ecf4', 16 - 2 * n + 4 * i, 21, 2, 4)
}

const LETTERS = ['111100111100111', '101101010101101', '110101110100100']

/** The letters EXP, on icons that are large enough for them. */
export function expMark(p: Pen, x: number, y: number, col: string): void {
  if (p.u < 0.99) return
  for (const [i, letter] of LETTERS.entries()) {
    for (let cell = 0; cell < 15; cell++) {
      if (letter[cell] === '1') p.snap(col, x + 4 * i + (cell % 3), y + Math.floor(cell / 3), 1, 1)
    }
  }
}

/** How much darker a tongue's shadow is, how much lighter its lit half, and where on the base that half begins. */
export interface TongueTones {
  shade: number
  lit: number
  from: number
}

const FLAME: TongueTones = { shade: 0.45, lit: 0.5, from: 0.5 }

/** A tongue of a flame or a shard: `w` is half its width at (x0, y0), where it begins. */
export function tongue(
  p: Pen,
  col: string,
  x0: number,
  y0: number,
  x1: number,
  y1: number,
  w: number,
  { shade, lit, from } = FLAME,
): void {
  const [rx, ry, , , , , lx, ly] = slab(x0, y0, x1, y1, w) as [number, number, number, number, number, number, number, number]
  solid(p, col, [rx, ry, x1, y1, lx, ly], dark(col, shade), 0.5)
  p.poly(light(col, lit), [x0 + (rx - x0) * from, y0 + (ry - y0) * from, x1, y1, x0, y0])
}
