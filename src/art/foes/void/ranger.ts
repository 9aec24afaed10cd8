// The white ranger of the void, on tiptoe among its flakes.
import { type Brush, bez, curve, seg, shard } from '../kit.ts'
import type { FoePainter } from '../table.ts'

function flake(p: Brush, x: number, y: number, s: number): void {
  const [left, top, right, bottom] = [
    [x - 4 * s, y - s],
    [x + s, y - 3 * s],
    [x + 4 * s, y - 0.4 * s],
    [x, y + 2.6 * s],
  ] as const
  p.poly('#dcc6ff', [...left, ...top, ...right, ...bottom])
  p.poly('#a688e8', [...left, ...bottom, x + 0.2 * s, y + 1.2 * s])
  p.poly('#fcf6ff', [...top, ...right, x + s, y - 1.8 * s])
}

export const distorter: FoePainter = (p, frame) => {
  const b = frame ? 1.6 : 0
  const [S, Sh, Ss, Sd, K] = ['#d6d6e2', '#f4f4fa', '#9c9cb6', '#5e5e7a', '#22222c'] as const
  const [Pu, Pl, Gw] = ['#4a2a9a', '#7a52d8', '#f4eeff'] as const
  flake(p, 12, 22 + b, 1.5)
  flake(p, 88, 30 + b, 1.6)

  seg(p, S, 55, 60, 61, 68, 6, 5)
  seg(p, Ss, 61, 68, 63, 82, 5, 3.4)
  p.poly(Sd, [61, 81, 65, 80, 66, 84, 63, 86])
  p.ell(Pu, 59, 66, 2.4, 2.8)
  shard(p, S, Sh, 61, 68, 8, -0.55, 2.2)
  seg(p, S, 49, 62, 50, 80, 6.4, 5)
  seg(p, S, 50, 80, 50, 94, 5, 3.6)
  p.poly(Ss, [47.6, 92, 52.4, 92, 53, 95, 50, 99, 47, 95])
  p.poly(Sh, [47, 64, 49, 64, 49.6, 80, 49.4, 92, 48, 92, 47.6, 80])
  p.ell(Pu, 50, 74, 2.4, 3.2)
  shard(p, S, Sh, 52, 72, 7, -0.3, 2)

  p.poly(K, [47, 45, 57, 45, 58, 49, 46, 49])
  p.poly(S, [46, 48, 58, 48, 61, 54, 58, 64, 52, 60, 46, 62, 43, 55])
  p.poly(Sh, [46.4, 49, 50, 49, 48, 57, 46, 59, 44, 55])
  p.poly(Ss, [56, 48, 58, 48, 61, 54, 58, 64, 54, 60])
  p.poly(K, [48, 55, 53, 55, 51, 61])
  shard(p, S, Sh, 45, 54, 11, 2.7, 2.2)
  shard(p, Ss, undefined, 45, 59, 9, 2.1, 2)
  shard(p, S, Sh, 47, 50, 8, -2.4, 1.8)
  shard(p, Ss, undefined, 59, 56, 9, 0.3, 2)

  p.poly(S, [45, 26, 53, 24, 63, 26, 61, 36, 57, 47, 48, 47])
  p.poly(Sh, [46, 27, 52, 25, 51, 31, 47.4, 34])
  p.poly(Ss, [60, 24.6, 63, 26, 61, 36, 58, 46, 58, 34])
  p.ell(Pu, 53, 40, 5.4, 7.4)
  p.ell(Pl, 50, 38, 2.2, 5.4)
  curve(p, Gw, bez(49, 35, 57, 38, 50, 42, 6), 1.5, 1.2)
  curve(p, Gw, bez(55, 34, 47, 39, 55, 45, 6), 1.4, 1.1)
  p.ell(Ss, 46, 27, 3, 2.4)
  p.ell(Ss, 60, 26, 3.4, 2.6)

  seg(p, S, 46, 27, 41, 30, 4, 3.4)
  seg(p, Ss, 41, 30, 36, 30, 3.4, 3)
  p.ell(Sd, 36, 30, 1.8, 1.6)
  for (const y of [28, 30, 32]) seg(p, K, 35, 30, 33, y, 0.9, 0.5)

  p.poly(Ss, [56, 9, 71, 8, 62, 12, 57, 14])
  p.poly(S, [44, 13, 49, 9, 56, 8, 61, 11, 62, 17, 57, 21, 47, 25, 42, 23])
  p.poly(Sh, [44, 13.6, 49, 9.4, 55, 8.4, 51, 12, 45, 18, 43, 22])
  p.poly(Ss, [58, 9.6, 61, 11, 62, 17, 57, 21, 56, 16])
  p.poly(S, [46, 13, 43, 1, 51, 9])
  p.poly(Sh, [46, 11, 43.4, 2, 48, 7.4])
  p.poly(K, [43, 20.6, 53, 18, 52.6, 20.4, 44, 23])
  p.snap('#e4ccff', 50, 18, 1.6, 1.2)

  seg(p, K, 62, 28, 62, 37, 4.6, 4)
  seg(p, K, 62, 28, 59, 25, 1, 0.5)
  seg(p, K, 62, 28, 62, 24, 1, 0.5)
  seg(p, K, 62, 28, 64, 25, 1, 0.5)
  p.poly(Ss, [62, 36, 66, 37, 70, 45, 71, 54, 69, 64, 67, 56, 65, 46])
  p.poly(Pl, [64, 40, 66.6, 46, 69, 56, 67.4, 56, 65.4, 47])
  flake(p, 25, 32 - b, 1.7)
  flake(p, 76, 37 - b, 1.5)
}
