// The scavenger with the shovel.
import { type Brush, plate, seg } from '../kit.ts'
import type { FoePainter } from '../table.ts'

/**
 * Paints one standing figure with a shovel by laying flat shapes over one another, so the order of
 * the calls decides what lies in front. The colours here are shared by the figure and its tool;
 * the rest stay local to the code that uses them. The painter calls shovel part-way through,
 * between the forward sleeve and the fingers that close on the shaft. Coordinates are absolute
 * with y growing downwards, and no frame is read, so the pose is the same each time.
 */
const K = '#2c2c34'
const Kh = '#4e4e5a'
const Kl = '#84848f'
const Kd = '#141418'
const T = '#ecedf2'
const Ts = '#a8aab6'

/** The shaft of the shovel runs from the spade to the grip. */
const shaft = (t: number): [x: number, y: number] => [22 + 39 * t, 21 + 47 * t]

function shovel(p: Brush): void {
  const [Wo, Woh] = ['#6a3424', '#8e4e36'] as const
  // Three strokes build the shaft: a dark one of width 3, wood of width 2 that leaves a rim, and a
  // thin light one shifted 0.4 right and up. The first two must keep the end points that shaft
  // uses.
  seg(p, Kd, 22, 21, 61, 68, 3)
  seg(p, Wo, 22, 21, 61, 68, 2)
  seg(p, Woh, 22.4, 20.6, 61.4, 67.6, 0.6)
  seg(p, T, 35, 36, 39, 41, 2.8)
  // The ties must follow the shaft, so their middles come from it: t = 0.34 gives about (35.3,
  // 37.0). The offsets of 1.2 and 1 run almost square to the shaft's slope of 39 to 47.
  for (const t of [0.34, 0.37, 0.4]) {
    const [x, y] = shaft(t)
    seg(p, Ts, x - 1.2, y + 1, x + 1.2, y - 1, 0.5)
  }

  p.poly(K, [6, 2, 14, 3, 20, 8, 22, 17, 20, 20, 14, 20, 9, 25, 5, 14])
  p.poly(Kh, [7, 4, 13, 5, 18, 9, 20, 15, 13, 17, 8, 15])
  seg(p, Kl, 6, 2, 14, 4, 0.8)
  seg(p, Kl, 9, 17, 15, 18, 0.7)
  p.poly(Kd, [10, 10, 21, 7, 23, 11, 13, 13])
  p.poly(K, [11, 10, 21, 7.6, 22, 10.6, 13, 12.4])
  p.poly(Kh, [12, 9.8, 20, 8, 20.6, 9.2, 13, 11])
  p.ell(Kl, 18, 9, 1.3, 1.3)
  seg(p, Kd, 17, 9.6, 19, 8.4, 0.4)
  p.poly(K, [17, 15, 20, 13, 22, 16, 19, 18])
  p.rect(Kl, 18, 14, 0.8, 0.8)
  p.rect(Kl, 19, 16, 0.8, 0.8)
  p.poly(Kd, [20, 20, 23, 18, 25, 21, 22, 23])
  p.poly(Kh, [20, 20, 23, 18, 23.6, 19, 21, 21])

  // The collar hides the shaft's end at (61, 68), and the two arms of the grip then spread from
  // it.
  p.poly(Kd, [58, 67, 61, 65, 64, 69, 61, 71])
  seg(p, K, 60, 69, 67, 87, 3.2, 2.6)
  seg(p, Kh, 59.4, 69, 66.4, 87, 0.8)
  seg(p, K, 62, 69, 76, 82, 3, 2.4)
  p.poly(K, [65, 87, 78, 79, 80, 82, 67, 90])
  p.poly(Kh, [65, 87, 78, 79, 78.6, 80, 66, 88])
  p.poly(T, [72, 83, 77.4, 80, 79, 82.6, 73.6, 86])
  seg(p, Ts, 74.6, 81.6, 75.8, 84.4, 0.5)
  seg(p, Ts, 76.6, 80.4, 77.8, 83.2, 0.5)
}

/**
 * Works from the far leg to the near one, then body, far shoulder, head and arms. Moving a block
 * changes what it covers.
 */
export const vagrant: FoePainter = (p) => {
  const [Sk, Sh, Shs] = ['#f0c8a8', '#eeeef2', '#babcc8'] as const
  const [Kk, Kkh, Kks] = ['#b8a886', '#d6caa6', '#8a7a5a'] as const
  const [Br, Brh, Brd] = ['#7a4c2e', '#a06a42', '#4a2c1a'] as const
  const [Hd, Fu, Fus] = ['#4a4a54', '#f2f2f6', '#c4c4d0'] as const
  const [V, Vh, Vd] = ['#8a8c78', '#b4b6a0', '#4c4e42'] as const

  seg(p, Kk, 52, 49, 56, 64, 9, 7.6)
  seg(p, Kks, 55, 50, 58, 63, 3, 2.4)
  p.poly(Brd, [51, 63, 59, 62, 60, 69, 52, 71])
  p.poly(Br, [53, 68, 60, 68, 60, 88, 62, 93, 62, 96, 53, 96])
  p.rect(Brh, 53, 69, 2, 19)
  p.rect(Brd, 53, 95, 9.6, 1.4)
  // Each pass crosses two strokes in a box 2.2 high; the step of 3.4 leaves 1.2 between the
  // crosses.
  for (const y of [71.6, 75]) {
    seg(p, Kkh, 54.8, y, 57.6, y + 2.2, 0.6)
    seg(p, Kkh, 57.6, y, 54.8, y + 2.2, 0.6)
  }

  seg(p, Kk, 44, 49, 34, 60, 10.4, 8.6)
  seg(p, Kkh, 42, 47, 33, 57, 2.6, 2)
  seg(p, Kks, 45, 53, 37, 62, 2.4, 2)
  p.poly(Brd, [29, 60, 37, 59, 38, 63, 30, 64])
  seg(p, Br, 34, 63, 32, 87, 5.6, 5)
  seg(p, Brh, 32, 64, 30, 85, 1.4, 1.2)
  p.poly(Br, [29, 85, 35, 86, 35, 91, 24, 91, 25, 88])
  p.rect(Brd, 24, 90, 10.8, 1.4)

  p.poly(Kk, [41, 44, 57, 44, 58, 53, 50, 55, 40, 53])
  p.poly(Kks, [53, 44, 57, 44, 58, 53, 52, 55])
  p.poly(Sh, [43, 28, 53, 27, 56, 32, 55, 47, 42, 47, 41, 34])
  p.poly(Shs, [53, 27, 56, 32, 55, 47, 52, 47])
  p.poly(Kk, [44, 31, 50, 30, 52, 36, 52, 48, 44, 48])
  p.poly(Kkh, [44, 32, 46, 31, 47, 38, 46, 47, 44, 47])
  seg(p, Br, 46, 31, 47, 42, 1.3)
  p.poly(Kks, [48, 41, 55, 40, 55, 44, 48, 45])
  p.rect(Kkh, 49, 41, 4.6, 0.8)

  seg(p, Sh, 52, 29, 57, 38, 5, 4.6)
  seg(p, Shs, 54, 30, 59, 37, 1.6)
  p.poly(Kk, [53, 36, 58, 33, 60, 37, 56, 41, 53, 40])
  p.poly(Kks, [53, 38, 59, 37, 56, 41, 53, 40])
  p.ell(Kks, 56, 37, 0.9, 0.9)
  p.poly(Kk, [43, 24, 52, 23, 54, 28, 49, 32, 44, 31, 42, 27])
  p.poly(Kkh, [43, 25, 48, 24, 47, 28, 44, 29])

  // The cap goes down before its fur, and the face plate comes after both, so it overlaps the
  // lower edge of the fur band.
  p.ell(Hd, 42, 19, 6.8, 5.8)
  p.ell('#6a6a76', 39, 16, 3, 1.8)
  p.ell(Fus, 36, 20, 2.6, 3.8)
  p.ell(Fu, 35, 20, 2, 3.2)
  p.ell(Fus, 47, 20, 2.8, 4)
  p.ell(Fu, 47, 19, 2.2, 3.4)
  seg(p, Fus, 36, 19, 47, 18, 2.8)
  seg(p, Fu, 36, 18, 47, 17, 1.8)
  plate(p, Vd, V, [35, 20, 45, 19, 47, 22, 46, 26, 41, 28, 36, 26])
  p.poly(Vh, [36, 21, 41, 20, 40, 22.4, 37, 23])
  seg(p, Vd, 36, 23, 46, 23, 1)
  p.ell(Vd, 45, 25, 0.9, 0.9)
  p.rect(Vd, 39, 25, 5, 0.8)

  seg(p, Sh, 42, 29, 35, 29, 4.8, 4.2)
  seg(p, Shs, 42, 27, 35, 27.4, 0.9)
  seg(p, T, 35, 29, 31, 28, 3.8, 3.4)
  seg(p, Br, 31.8, 26, 31.8, 30, 1)
  seg(p, Br, 34, 26, 34, 30, 1)
  shovel(p)
  // Drawn after the shovel so that the hand lies over the shaft, which passes (28, 28.2) here.
  p.ell(Sk, 28, 27, 2.6, 2.4)
  p.rect('#c49474', 27, 28, 2.4, 0.8)
  seg(p, Sk, 58, 39, 54, 47, 4, 3.6)
  seg(p, T, 56, 43, 55, 46, 4)
  seg(p, Ts, 53.8, 44, 57, 45, 0.6)
  // Comes last to cover the end of the forearm at (54, 47).
  plate(p, Brd, Br, [49, 48, 56, 46, 57, 54, 50, 56])
  p.poly(Brh, [50, 48.4, 53, 47.4, 53, 50, 50, 51])
}
