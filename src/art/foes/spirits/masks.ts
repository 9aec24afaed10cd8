// The jester's mask that floats without a face, and the weaver that hangs from its own blades.
import type { Point } from '../../pen.ts'
import { type Brush, bez, curve, seg, shard } from '../kit.ts'
import { movedPen } from '../moved-pen.ts'
import type { FoePainter } from '../table.ts'

/**
 * Draws two foes from back to front, where later shapes cover the joints and rough ends of earlier
 * ones. The first is made of fixed shapes and simply rises by 2 units in the second frame. The
 * second is put together from helpers for blades, arms and hands, with the arm helper telling the
 * hand helper where to draw. It rises by 1.4 units, and its lower blades spread as well.
 */
export const mask: FoePainter = (still, frame) => {
  const p = frame ? movedPen(still, 0, -2) : still
  const [W, Ws, K, Kh] = ['#f0f0f4', '#b8bccc', '#16161e', '#3a3a4a'] as const
  const [Au, Auh, Aud, O] = ['#e8b830', '#ffe27e', '#a07818', '#14121c'] as const

  p.poly(Au, [39, 38, 37, 24, 45, 15, 56, 13, 66, 19, 69, 38])
  p.poly(Aud, [58, 14, 66, 19, 69, 38, 61, 38])
  p.poly(Auh, [40, 26, 45, 17, 52, 15, 48, 19, 43, 25])
  p.poly(K, [57, 32, 58, 20, 63, 9, 68, 3, 69, 12, 71, 22, 67, 32])
  p.poly(Kh, [58, 31, 59, 20, 63, 10, 67, 5, 63, 15, 61, 24, 60, 32])

  // The dark disc is 2 units smaller than the gold one, which leaves a ring; both come before the
  // halves of the mask, which overlap them.
  p.ell(Au, 44, 47, 19.4, 19.4)
  p.ell(O, 44, 47, 17.4, 17.4)
  p.ell(Kh, 38, 41, 8, 6, -0.6)
  p.ell(O, 40, 43, 7, 6, -0.6)
  p.ell('#6e94b8', 45, 44, 6.4, 6.4)
  p.ell('#c0d8f0', 44, 42, 2.4, 2.2)

  p.poly(W, [16, 11, 26, 15, 35, 25, 38, 36, 27, 46, 33, 68, 16, 62, 5, 47, 3, 29, 8, 18])
  p.poly(Ws, [8, 21, 6, 30, 7.4, 42, 10, 54, 5, 47, 3, 29])
  p.poly(K, [38, 36, 31, 33, 22, 36, 15, 44, 17, 55, 26, 64, 33, 68, 28, 58, 27, 47, 31, 40])
  p.poly(Kh, [35, 37, 29, 38, 27, 45, 27, 56, 29, 50, 30, 43])
  curve(p, Au, bez(12, 41, 20, 35, 29, 41, 8), 1.8, 1.2)
  curve(p, Au, bez(17, 12, 30, 20, 37, 36, 8), 1.4, 1.2)

  p.poly(W, [62, 33, 67, 26, 78, 25, 89, 31, 96, 45, 94, 60, 84, 69, 72, 70, 64, 58])
  p.poly(Ws, [96, 57, 94, 61, 84, 70, 76, 72, 84, 66, 92, 59])
  p.poly(K, [62, 33, 67, 26, 76, 26, 71, 33, 64, 41])
  p.poly(K, [70, 49, 76, 44.6, 87, 43, 84, 48.6, 77, 52])
  curve(p, Au, bez(70, 48, 78, 42, 87, 46, 8), 1.4, 1.2)
  curve(p, Au, bez(63, 41, 63, 56, 70, 66, 8), 1.6, 1.2)
  curve(p, Au, bez(76, 33, 86, 36, 92, 46, 8), 1.2, 1)

  // These two curves have to precede the jaw, which covers their lower ends.
  curve(p, Au, bez(42, 62, 33, 65, 38, 73, 8), 3.4, 2.4)
  curve(p, Au, bez(49, 63, 56, 67, 51, 73, 8), 3, 2)
  p.poly(Auh, [37, 64, 41, 62, 40.4, 63.4, 37.6, 65])
  p.poly(W, [25, 79, 36, 73, 52, 71, 71, 72, 69, 80, 52, 85, 33, 86])
  p.poly(K, [29, 84, 46, 83, 67, 78, 62, 87, 48, 91, 34, 89])
  p.poly(Au, [25, 81, 31, 82, 31, 88, 27, 91])
  seg(p, Au, 50, 71, 71, 72, 1.2)
}

/**
 * Two families of colour, each in the order base, light, shade and dark edge; the dark one is
 * painted first under the parts of its family.
 */
const [G, Gh, Gs, Gd] = ['#e4c9a0', '#f8ead0', '#c29c74', '#8e6040'] as const
const [N, Nh, Ns, Nd] = ['#5a5ea8', '#8a8ed4', '#3e4084', '#24265a'] as const
/** A jointed blade that ends in a point. */
function blade(p: Brush, line: readonly Point[], w: number): void {
  // Index of the last piece, not of the last point: five points make four pieces, so it is 3.
  // Neighbouring points must differ, or the direction below divides by zero.
  const last = line.length - 2
  // The whole dark edge is laid down before any fill; otherwise the edge of each piece would cut
  // across the one before it at the joint. Only the last piece narrows, to 0.8 here and to 0 in
  // the fills.
  for (let i = 0; i <= last; i++) seg(p, Gd, ...line[i]!, ...line[i + 1]!, w + 1.4, i === last ? 0.8 : w + 1.4)
  for (let i = 0; i <= last; i++) {
    const [[x0, y0], [x1, y1]] = [line[i]!, line[i + 1]!]
    const length = Math.hypot(x1 - x0, y1 - y0)
    // Moves the light line sideways by 0.24 of the width, at right angles to the piece. On a piece
    // running straight down with w = 2.8 that is about 0.67 to the left.
    const [nx, ny] = [(-0.24 * w * (y1 - y0)) / length, (0.24 * w * (x1 - x0)) / length]
    seg(p, Gs, x0, y0, x1, y1, w, i === last ? 0 : w)
    seg(p, Gh, x0 + nx, y0 + ny, x1 + nx, y1 + ny, 0.5 * w, i === last ? 0 : 0.5 * w)
  }
}

/**
 * Fans four fingers out from one point, 0.34 radians apart, starting at the given angle: -2.25
 * ends at -1.23, so they all point upwards.
 */
function claw(p: Brush, [x, y]: Point, angle: number): void {
  p.ell(Gd, x, y, 2.3, 2.1)
  p.ell(G, x, y, 1.7, 1.5)
  for (let k = 0; k < 4; k++) {
    shard(p, Gd, undefined, x, y, 7, angle + 0.34 * k, 1.2)
    shard(p, Gh, undefined, x, y, 6.4, angle + 0.34 * k, 0.75)
  }
}

/** A raised arm in its wide cuff; the result is where the hand is. */
function sleeve(p: Brush, shoulder: Point, elbow: Point, wrist: Point): Point {
  seg(p, Nd, ...shoulder, ...elbow, 6.2, 5.6)
  seg(p, N, ...shoulder, ...elbow, 5, 4.4)
  seg(p, Nd, ...elbow, ...wrist, 5.6, 5)
  seg(p, N, ...elbow, ...wrist, 4.4, 3.8)
  // Hides the dark end of the forearm where it would cut across the upper arm.
  p.ell(N, ...elbow, 2.4, 2.4)
  const length = Math.hypot(wrist[0] - elbow[0], wrist[1] - elbow[1])
  // A unit vector from elbow to wrist, which must therefore be two different points.
  const [dx, dy] = [(wrist[0] - elbow[0]) / length, (wrist[1] - elbow[1]) / length]
  // Turns a distance along the forearm and one across it into picture coordinates, so the cuff
  // follows the arm whichever way it points.
  const at = (along: number, across: number): [x: number, y: number] => [
    wrist[0] + along * dx - across * dy,
    wrist[1] + along * dy + across * dx,
  ]
  p.poly(Nd, [...at(-2, 3.2), ...at(2.4, 6.2), ...at(2.4, -6.2), ...at(-2, -3.2)])
  p.poly(N, [...at(-2, 2.4), ...at(2.4, 5.4), ...at(2.4, -5.4), ...at(-2, -2.4)])
  for (const k of [-1.4, 0, 1.4]) seg(p, Nh, ...at(-2, k), ...at(2.4, 2 * k), 0.7)
  // The hand sits 4 units beyond the wrist: with the elbow at (34, 33) and the wrist at (28, 27)
  // that is about (25.2, 24.2).
  return at(4, 0)
}

export const weaver: FoePainter = (still, frame) => {
  const p = frame ? movedPen(still, 0, -1.4) : still
  // Added on the right and subtracted on the left, so the lower tips part in the second frame
  // while the upper joints stay in place.
  const sp = frame ? 1.6 : 0
  // The dark copy is shifted 0.6 right and 0.9 down, not enlarged, so an edge shows mainly below
  // and to the right.
  const petal = (colour: string, points: readonly number[]): void => {
    p.poly(
      Gd,
      points.map((at, i) => at + (i % 2 ? 0.9 : 0.6)),
    )
    p.poly(colour, points)
  }
  const leg = (hip: Point, knee: Point, ankle: Point): void => {
    seg(p, Gd, ...hip, ...knee, 4, 3.4)
    seg(p, G, ...hip, ...knee, 3, 2.4)
    seg(p, Gd, ...knee, ...ankle, 3.4, 2.4)
    seg(p, Gs, ...knee, ...ankle, 2.4, 1.6)
  }

  // Comes before the legs and so passes behind them; the next blade follows them and lies in
  // front.
  blade(
    p,
    [
      [54, 58],
      [57, 72],
      [59, 73],
      [62 + sp, 88],
      [63 + sp, 93],
    ],
    2.8,
  )
  leg([48, 60], [47, 76], [49, 91])
  leg([52, 60], [55, 74], [53, 83])
  shard(p, G, Gh, 47, 75, 5, -2.4, 1.4)
  shard(p, G, Gh, 55, 73, 5, -0.6, 1.4)
  p.poly(Nd, [47, 89, 50, 89, 49, 97])
  p.poly(N, [47.7, 89.6, 49.5, 89.6, 48.9, 95])
  p.poly(Nd, [52, 81, 54, 81, 53, 88])
  p.poly(N, [52.5, 81.6, 53.7, 81.6, 53, 86.4])
  blade(
    p,
    [
      [44, 60],
      [41, 74],
      [43, 75],
      [37 - sp, 91],
      [36 - sp, 95],
    ],
    2.8,
  )

  p.poly(Nd, [43, 40, 57, 40, 62, 51, 38, 51])
  p.poly(N, [43.8, 40.8, 56.2, 40.8, 60.6, 50.2, 39.4, 50.2])
  p.poly(Ns, [53, 40.8, 56.2, 40.8, 60.6, 50.2, 54, 50.2])
  petal(Gs, [55, 43, 62, 42, 71, 48, 63, 53, 56, 50])
  petal(G, [46, 44, 32, 47, 9 - sp, 56, 25, 58, 40, 57, 47, 52])
  // The light uses the same spread as the petal under it; without it the two would slide apart in
  // the second frame.
  p.poly(Gh, [45, 45, 32, 48, 13 - sp, 56, 28, 53, 40, 51])
  petal(G, [40, 46, 47, 47, 45, 58, 33, 67, 35, 55])
  petal(Gs, [53, 45, 60, 44, 65, 54, 67, 65, 57, 59])
  petal(Gh, [46, 43, 56, 43, 57, 56, 51, 69, 45, 56])
  p.poly(G, [51, 43, 56, 43, 57, 56, 51, 69])
  blade(
    p,
    [
      [57, 50],
      [65, 64],
      [67, 64],
      [79 + sp, 90],
      [81 + sp, 96],
    ],
    3.6,
  )

  p.rect(Nd, 46, 36, 8.8, 4.4)
  p.rect(N, 46.6, 36.6, 7.6, 3.2)
  // The inner call runs first: it paints the arm and returns the hand's place, and then the claw
  // is drawn on top of the cuff.
  claw(p, sleeve(p, [43, 28], [34, 33], [28, 27]), -2.25)
  claw(p, sleeve(p, [57, 28], [66, 31], [71, 22]), -1.95)
  // Painted after both arms, because it covers their ends at the shoulders.
  p.poly(Nd, [41, 24, 50, 23, 59, 24, 61, 29, 55, 38, 45, 38, 39, 29])
  p.poly(N, [41.6, 24.8, 50, 23.8, 58.4, 24.8, 60, 29, 54.4, 37.2, 45.6, 37.2, 40, 29])
  p.poly(Gd, [43, 25, 50, 24, 57, 25, 57, 31, 50, 38, 43, 31])
  p.poly(G, [43.9, 25.8, 50, 24.9, 56.1, 25.8, 56.1, 30.6, 50, 36.8, 43.9, 30.6])
  p.poly(Gh, [43.9, 25.8, 50, 24.9, 48, 29, 45, 31.6, 43.9, 30.6])
  p.poly(Gs, [54, 25.5, 56.1, 25.8, 56.1, 30.6, 50, 36.8, 53, 31])
  seg(p, Gs, 45, 28, 55, 28, 0.7)
  seg(p, Gs, 46, 31, 54, 31, 0.7)
  shard(p, Gd, undefined, 43, 26, 8, -2.65, 2.8)
  shard(p, G, Gh, 43, 26, 7.2, -2.65, 2)
  // Mirrors the spike on the other side: the places lie 7 units either side of x = 50, and the two
  // angles add up to about -3.14.
  shard(p, Gd, undefined, 57, 26, 8, -0.49, 2.8)
  shard(p, G, Gh, 57, 26, 7.2, -0.49, 2)

  p.rect(Nd, 47, 20, 6, 5)
  p.rect(N, 47.6, 20, 4.8, 4)
  p.rect(Ns, 47.6, 21, 4.8, 0.6)
  p.rect(Ns, 47.6, 23, 4.8, 0.6)
  shard(p, Nd, N, 46, 12, 9, -1.95, 2.4)
  shard(p, Nd, N, 54, 12, 9, -1.15, 2.4)
  // The head covers the roots of the two spikes drawn just before it.
  p.poly(Nd, [45, 8, 55, 8, 58, 14, 56, 20, 50, 26, 44, 20, 42, 14])
  p.poly(N, [45.5, 8.8, 54.5, 8.8, 57, 14, 55.3, 19.6, 50, 25, 44.7, 19.6, 43, 14])
  p.poly(Nh, [45.5, 8.8, 50, 8.8, 47, 14, 45, 19, 43, 14])
  shard(p, Gd, undefined, 45, 23, 14, -0.72, 2.6)
  shard(p, G, Gh, 45, 23, 13, -0.72, 2)
  shard(p, Gd, undefined, 46, 24, 12, -0.82, 2.2)
  shard(p, Gs, G, 46, 24, 11, -0.82, 1.6)
  // Each row is a width followed by the points of one blade. A row with two points is a single
  // piece that tapers from its start; the two thinnest rows branch off close to the long third
  // one.
  for (const [w, ...line] of [
    [2.2, [47, 16], [44, 0]],
    [1.8, [49, 15], [48, 2]],
    [2.2, [52, 15], [60, 10], [72, 3]],
    [1.4, [60, 11], [62, 3]],
    [1.2, [66, 7], [69, 1]],
    [1.4, [56, 14], [67, 13]],
  ] as const) {
    blade(p, line, w)
  }
}
