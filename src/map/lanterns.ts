// The lanterns that hang over everybody.
import type { TilePen } from '../art/tile-pen.ts'
import { canvasCache } from '../core/cache.ts'
import { picture } from './decor.ts'

const CHAIN = '#8a6a34'

function paper(P: TilePen, [base, lit, dark]: readonly [string, string, string]): void {
  P(8, 0, 1, 8, CHAIN)
  P(5, 8, 7, 2, '#c89a4a')
  P.oval(8, 15, 7, 5, dark)
  P.oval(8, 15, 6, 5, base)
  P.oval(7, 14, 3, 4, lit)
  for (const x of [4, 8, 12]) P(x, 11, 1, 9, dark)
  P(5, 20, 7, 2, '#c89a4a')
  P(8, 22, 1, 3, '#d8483a')
}

/** By the variant of the entry; any other is a brass lamp. */
const LANTERNS: Readonly<Record<string, ((P: TilePen) => void) | undefined>> = {
  red: (P) => paper(P, ['#e0503a', '#ffb070', '#9a2a24']),
  gold: (P) => paper(P, ['#f0b848', '#fff0b0', '#a87428']),
  jade: (P) => paper(P, ['#48c098', '#c8ffe4', '#28705a']),
  star(P) {
    P(8, 0, 1, 9, CHAIN)
    P.tri([8, 8, 11, 14, 17, 15, 12, 19, 13, 25, 8, 22, 3, 25, 4, 19, 0, 15, 5, 14], '#ffd868')
    P.tri([8, 11, 10, 15, 8, 20, 6, 15], '#fff8d8')
  },
}

function brass(P: TilePen): void {
  P(8, 0, 1, 8, CHAIN)
  P.tri([8, 6, 13, 12, 4, 12], '#d0a050')
  P(4, 12, 9, 8, '#ffe0a0')
  P(6, 13, 3, 6, '#fffbe8')
  for (const x of [4, 8, 12]) P(x, 12, 1, 8, '#a87c38')
  P(3, 20, 11, 2, '#c89a4a')
  P(7, 22, 3, 2, '#8a6a34')
}

const sprites = canvasCache(0.1)

export const lanternSprite = (variant: string): HTMLCanvasElement =>
  sprites.get(variant, () => picture(17, 26, 0, LANTERNS[variant] ?? brass))
