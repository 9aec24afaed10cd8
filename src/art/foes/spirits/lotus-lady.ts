// The lady with the lotus crown: eyes closed, a fan in her sleeve, and a halo of petals behind her.
import type { Pen } from '../../pen.ts'
import { bez, circle, curve, glowing, leaf, mass as massOf, ringBand, seg, shard } from '../kit.ts'
import { movedPen } from '../moved-pen.ts'
import type { FoePainter } from '../table.ts'

/**
 * Paints one figure in two sets of colours. The painter runs from back to front through halo,
 * hair, robe, fan, loose strands, face and crown, and each step relies on covering what came
 * before it. The helpers at the top turn short lines and curves into outlines for those steps. The
 * second frame passes a small sway that moves a few loose ends, while the body stays where it is.
 */
const { PI } = Math
const E = '#0c0c16'
const [Au, Auh, Aul, Aud, Rim] = ['#b0a24e', '#d8cc7c', '#f6eeb4', '#6c6232', '#b8ae88'] as const
const [K, Kh, Hk, Skh] = ['#15171f', '#323844', '#211f2c', '#f0f0fa'] as const

/** Petals, flower, skin and hair change with her mood. */
const CALM = {
  T: '#127484',
  Th: '#3c9ca4',
  Tl: '#5aa8ac',
  Td: '#0a4654',
  Pr: '#5a48a6',
  Dk: '#3a463c',
  Dkd: '#262e28',
  Y: '#fce050',
  Ye: '#f0b830',
  Yh: '#fffbd8',
  Yg: '#c8d088',
  Sk: '#d4d6ea',
  Sks: '#a4a6c8',
  Lip: '#3c9cae',
  Hb: '#4a54a4',
}
/**
 * Taken from the calm colours, so a colour added there must also be given to the dark set before
 * the types agree. The values are plain strings, which lets the two sets differ.
 */
type Mood = typeof CALM

const DARK: Mood = {
  T: '#4c1c5c',
  Th: '#7c3c8c',
  Tl: '#8c4c9c',
  Td: '#2c0e3a',
  Pr: '#c02c64',
  Dk: '#3a2438',
  Dkd: '#24142a',
  Y: '#f8a8e0',
  Ye: '#e070c0',
  Yh: '#fff0fa',
  Yg: '#b860a8',
  Sk: '#d6cce8',
  Sks: '#a698c8',
  Lip: '#c03a7a',
  Hb: '#7a3aa0',
}

/**
 * For petals the first point is the base and the second the tip; swapping them turns the petal
 * round.
 */
type Line = readonly [x0: number, y0: number, x1: number, y1: number]
/**
 * Start, control point and end; the curve is pulled towards the middle point but need not touch
 * it.
 */
type Bend = readonly [x0: number, y0: number, cx: number, cy: number, x1: number, y1: number]

const mass = (p: Pen, colour: string, points: readonly number[]): void => massOf(p, E, colour, points)
const bend = (p: Pen, colour: string, line: Bend, steps: number, w0: number, w1: number): void =>
  curve(p, colour, bez(...line, steps), w0, w1)

/** A pointed petal, blunt at its base and widest before its middle, or only the half on its near side. */
function lens([x0, y0, x1, y1]: Line, w: number, half = false): number[] {
  // The two ends must differ, as a length of zero would turn every point into NaN.
  const length = Math.hypot(x1 - x0, y1 - y0)
  const [nx, ny] = [-(y1 - y0) / length, (x1 - x0) / length]
  const side = (s: number): number[] =>
    Array.from({ length: 15 }, (_, i) => {
      const t = i / 14
      // The offset to one side, so a petal is at most 2 * w wide. At t = 0 it is already about
      // 0.64 * w, which makes the blunt base; it peaks near t = 0.4 and falls to zero at the tip.
      // Math.max guards against a sine that rounding pushes below zero, since a negative number to
      // the power 0.62 is NaN.
      const out = s * w * Math.max(0, Math.sin(PI * (0.16 + 0.84 * t))) ** 0.62
      return [x0 + t * (x1 - x0) + nx * out, y0 + t * (y1 - y0) + ny * out]
    }).flat()
  const near = side(-1)
  const back: number[] = []
  // With s = 0 the far side collapses onto the middle line, which leaves just the near half.
  const far = half ? side(0) : side(1)
  // Walks the 15 near points backwards in pairs, from index 28 down to 0, so the outline runs out
  // along one side and home along the other. Reversing the flat list would swap each x with its y.
  for (let i = 28; i >= 0; i -= 2) back.push(near[i]!, near[i + 1]!)
  return [...far, ...back]
}

/** A tongue along a curve, widest at its start; the second outline is the half on its far side. */
function flame(line: Bend, w: number): [whole: number[], half: number[]] {
  const path = bez(...line, 16)
  const side = (s: number): [number, number][] =>
    path.map(([x, y], i) => {
      // The direction at a point comes from its two neighbours; at either end the point itself
      // stands in for the missing one.
      const [ax, ay] = path[Math.max(0, i - 1)]!
      const [bx, by] = path[Math.min(16, i + 1)]!
      // Falls back to 1 when both neighbours coincide, which gives no offset instead of a division
      // by zero.
      const length = Math.hypot(bx - ax, by - ay) || 1
      // Full width w at the start, about 0.68 * w halfway at i = 8, and nothing at i = 16, where
      // both sides meet in a point.
      const out = s * w * (1 - i / 16) ** 0.55
      return [x - ((by - ay) / length) * out, y + ((bx - ax) / length) * out]
    })
  const far = side(1).flat()
  return [
    [...far, ...side(-1).reverse().flat()],
    [...far, ...side(0).reverse().flat()],
  ]
}

function strand(p: Pen, line: Bend, w: number): void {
  const [whole, half] = flame(line, w)
  mass(p, '#1c1e30', whole)
  p.poly('#343c6a', half)
}

/** A thorny golden twig. */
function branch(p: Pen, line: Bend, thorns: number): void {
  const path = bez(...line, 10)
  curve(p, E, path, 2.8, 1.4)
  curve(p, Au, path, 1.7, 0.6)
  curve(p, Aul, path.slice(0, 7), 0.5, 0.3)
  for (let k = 1; k <= thorns; k++) {
    // Spreads the thorns evenly over the ten steps and keeps off both ends: three thorns sit at
    // points 3, 5 and 8, two at 3 and 7. The point before is needed for the direction, so the
    // index must not reach 0.
    const at = Math.round((10 * k) / (thorns + 1))
    const [[ax, ay], [x, y]] = [path[at - 1]!, path[at]!]
    // Odd thorns lean 0.75 radians to one side of the twig's direction and even ones to the other.
    const angle = Math.atan2(y - ay, x - ax) + (k % 2 ? -0.75 : 0.75)
    shard(p, E, undefined, x, y, 3.6, angle, 1.2)
    shard(p, Au, Auh, x, y, 2.9, angle, 0.75)
  }
}

/**
 * Only the ribbon's lower end and two twig tips follow the sway; the petals are the same in both
 * frames.
 */
function halo(p: Pen, c: Mood, sw: number): void {
  bend(p, c.Pr, [7, 44, 4, 66, 13 + sw, 80], 14, 0.9, 0.6)
  bend(p, Rim, [5, 46, 2, 64, 7, 77], 10, 0.6, 0.4)
  // Later petals lie over earlier ones, so the order of the rows matters. The width is the offset
  // to one side, as lens takes it, and the optional ring is a centre and a radius.
  const petals: readonly (readonly [line: Line, w: number, ring?: readonly [x: number, y: number, r: number]])[] = [
    [[60, 30, 69, 9], 6.4],
    [[66, 44, 93, 42], 6],
    [[66, 36, 90, 18], 6.2, [80, 27, 3.6]],
    [[80, 62, 82, 96], 7],
    [[88, 68, 98, 88], 4],
    [[62, 56, 96, 65], 9.6, [81, 58, 5.6]],
    [[50, 36, 50, 3], 7.6, [51, 21, 5.8]],
    [[40, 58, 12, 57], 11],
    [[36, 61, 19, 61], 6.6, [28, 61, 4]],
    [[31, 71, 13, 71], 2.6],
    [[37, 42, 19, 28], 5, [27, 36, 3]],
  ]
  petals.forEach(([line, w, ring], i) => {
    // The first petal alone is painted in the dark pair of colours, so another row must not be put
    // before it.
    const [fill, shade] = i === 0 ? [c.Dk, c.Dkd] : [c.T, c.Td]
    const shape = lens(line, w)
    // The borders are the same petal made wider, painted from widest to narrowest so that each
    // leaves a thin band showing. They share one axis, so the bands run out to nothing at the tip.
    p.poly(E, lens(line, w + 1.7))
    p.poly(c.Pr, lens(line, w + 1))
    p.poly(Rim, lens(line, w + 0.4))
    p.poly(fill, shape)
    p.poly(shade, lens(line, w, true))
    if (ring) {
      const [x, y, r] = ring
      // The ring may reach past the petal, so it is clipped to it; 6.3 is just over a full turn
      // and leaves no gap.
      p.clipPoly(shape, () => ringBand(p, c.Tl, x, y, r, r, 0.75, 0, 6.3))
    }
  })
  branch(p, [64, 28, 76, 24, 89, 19 - 0.4 * sw], 3)
  branch(p, [62, 33, 70, 32, 80, 31], 2)
  branch(p, [56, 38, 70, 35, 85, 36 + 0.3 * sw], 3)
  branch(p, [58, 43, 68, 41, 79, 41], 2)
  branch(p, [58, 57, 66, 55, 76, 54], 2)
}

function robe(p: Pen, c: Mood): void {
  mass(p, '#76787f', [51, 60, 58, 58, 65, 62, 68, 70, 60, 73, 50, 70])
  p.poly('#9a9ca4', [52, 60.4, 58, 59, 62, 60.4, 56, 62, 52, 65])
  for (const [rx, ry] of [
    [9.4, 10.6],
    [7.2, 8.4],
  ] as const) {
    // The ink band is broader and runs a little further at both ends than the gold, which gives
    // the open ring a dark edge there too.
    ringBand(p, E, 59, 68, rx + 0.5, ry + 0.5, 2.6, 0.6 * PI, 1.98 * PI)
    ringBand(p, Au, 59, 68, rx, ry, 1.6, 0.62 * PI, 1.96 * PI)
    ringBand(p, Aul, 59, 68, rx, ry, 0.5, 1.1 * PI, 1.6 * PI)
  }
  mass(p, '#5a5644', [42, 65, 49, 64, 52, 74, 52, 92, 25, 92, 29, 80, 35, 70])
  p.poly(c.Sk, [48, 67, 50, 67, 52, 76, 52, 92, 49, 92, 47, 78])
  p.poly(c.Sks, [49.4, 67, 50, 67, 52, 76, 52, 92, 50.6, 92, 50, 78])
  mass(p, '#827e3c', [30, 80, 40, 79, 47, 81, 49, 92, 25, 92, 26, 86])
  p.poly('#6c9a56', [42, 80, 47, 81.4, 49, 90, 44, 89, 41, 84])
  p.poly('#a8a452', [30, 81.6, 38, 81, 36, 83.4, 28, 85])
  seg(p, '#4c4a26', 37, 81, 36, 92, 0.6)

  mass(p, c.Sk, [42.6, 58, 48, 58, 48, 66, 45, 67, 42, 66])
  p.poly(c.Sks, [45.6, 58, 48, 58, 48, 66, 45.6, 66.6])
  // The collar comes after the neck and hides its lower end.
  mass(p, K, [43, 63.4, 50.6, 62, 51, 66, 47, 68, 43.4, 67.4])
  seg(p, Au, 44, 64, 50, 62, 0.6)
  for (const x of [45.6, 47.4, 49.2]) seg(p, Au, x, 64, x + 0.8, 65, 0.5)
  glowing(p, E, 0.6, (p) => p.poly(Au, [40.6, 60, 42, 63.4, 40.8, 67, 39, 63.8]))
  p.poly(Auh, [40.4, 61, 40.6, 65, 39.4, 63.8])
  for (const [x, y] of [
    [36, 68],
    [38, 69],
    [41, 69],
    [43, 69],
  ] as const) {
    glowing(p, E, 0.5, (p) => p.ell(Au, x, y, 1.1, 1.1))
    p.ell(Aul, x - 0.4, y - 0.4, 0.4, 0.4)
  }

  mass(p, K, [51, 73, 57, 70, 64, 71.6, 67, 80, 67, 92, 50, 92, 50, 80])
  p.poly(Kh, [61, 72, 64, 72.4, 66.6, 80, 66.6, 88, 63.6, 86, 63, 78])
  p.poly('#4a5260', [63.4, 74, 64.6, 74.4, 66, 80, 66, 86, 64.4, 84])
  bend(p, Au, [51, 73, 56, 70, 63, 71], 8, 0.8, 0.6)
  bend(p, '#9aa0ac', [65, 73, 67, 80, 67, 90], 8, 0.5, 0.4)
}

function fan(p: Pen): void {
  const oval = (rx: number, ry: number): number[] =>
    circle(31.4, 79.2, rx, ry, 28).map((at, i, all) => (i % 2 ? at - 0.08 * (all[i - 1]! - 31.4) : at))
  const face = oval(11.8, 5.5)
  glowing(p, E, 0.9, (p) => p.poly('#c8a440', oval(12.8, 6.4)))
  p.poly('#e8e6da', face)
  // The colours inside are larger than the fan, such as an ellipse from x = 19 to 47, and have to
  // be cut to its face.
  p.clipPoly(face, () => {
    p.ell('#d6c47a', 33, 85, 14, 4.6)
    p.ell('#fbfaf2', 28, 76, 7, 2.6)
    bend(p, '#c8b46c', [24, 79, 31, 76, 38, 79], 8, 0.6, 0.4)
    bend(p, '#c8b46c', [27, 82, 33, 80, 39, 82], 8, 0.5, 0.3)
  })
  const leaves: readonly Line[] = [
    [21, 79, 15, 74],
    [21, 80, 15, 81],
    [21, 78, 20, 73],
  ]
  for (const line of leaves) {
    leaf(p, E, ...line, 2, 2)
    leaf(p, '#2ab0a0', ...line, 1.3, 1.3)
    // A width of 0 on one side lights only half of the leaf.
    leaf(p, '#7ee0c8', ...line, 1.3, 0)
  }
  seg(p, E, 19, 81, 12, 85, 2.6)
  seg(p, Au, 19, 81, 12, 85, 1.4)
  // Covers the lower end of the handle, so it has to follow it.
  mass(p, '#0f1c26', [8, 82, 14, 80, 20, 84, 17, 90, 9, 91, 3, 90])
  p.poly('#1e3e4c', [8, 82.6, 14, 81, 15, 82, 10, 84, 6, 85])
  seg(p, '#2a5866', 13, 83, 17, 86, 0.5)
  seg(p, '#2a5866', 10, 84, 13, 88, 0.5)
  seg(p, '#2a5866', 15, 82, 19, 85, 0.5)
  bend(p, Au, [3, 90, 8, 86, 14, 88], 8, 0.5, 0.4)
}

function face(p: Pen, c: Mood): void {
  const shape = [39, 46, 43, 44, 48, 45.6, 49, 51, 47.6, 57, 43, 61, 40.4, 58, 38.4, 52]
  mass(p, c.Sk, shape)
  p.clipPoly(shape, () => {
    p.poly(c.Sks, [46, 44, 50, 44, 50, 58, 44, 62, 46.4, 54])
    p.poly(Skh, [39.4, 46, 43, 46, 42, 52, 40.4, 54, 39, 50])
    p.poly(c.Sks, [38, 57, 41, 58.6, 44, 62, 38, 62])
  })
  p.poly(E, [43.5, 45, 45, 48, 43.5, 51, 42, 48])
  p.poly(Au, [43.5, 45.9, 44.5, 48, 43.5, 50.1, 42.5, 48])
  p.ell(c.Yg, 43.5, 48, 0.5, 0.8)
  seg(p, Au, 40, 47, 42.4, 47, 0.5)
  seg(p, Au, 44.6, 47, 47, 47, 0.5)
  // The control point lies below both ends, so the line sags like a lowered lid.
  bend(p, E, [39, 51, 41, 52.4, 42.4, 51.2], 6, 0.8, 0.6)
  seg(p, c.Th, 40, 50, 42, 50, 0.5)
  bend(p, E, [45, 52, 47, 53, 48, 52], 6, 0.7, 0.5)
  seg(p, '#c8909c', 46, 53, 47, 53, 0.4)
  seg(p, c.Sks, 44, 55, 44, 56, 0.5)
  p.poly(c.Lip, [40.6, 57.8, 42, 57, 43.4, 57.8, 42, 59])
  seg(p, E, 41, 58, 43, 58, 0.3)

  // Drawn after the skin, so that the hair frames the face and hides its upper edge.
  mass(p, Hk, [36, 46, 41, 42, 49, 42, 57, 47, 51, 47.4, 45, 45.6, 41, 47, 39.6, 52, 39, 60, 37, 67, 36.6, 56])
  mass(p, Hk, [48.4, 47, 51.4, 48, 52, 56, 50, 62, 49.4, 54])
  bend(p, c.Hb, [39, 44, 42, 43, 45, 43], 8, 0.9, 0.4)
  bend(p, c.Hb, [47, 44, 51, 44, 55, 46], 8, 0.9, 0.4)
  bend(p, c.Hb, [37, 48, 37, 56, 38, 63], 8, 0.7, 0.3)
  bend(p, c.Hb, [50, 48, 51, 52, 50, 57], 8, 0.6, 0.3)
  for (const [x0, y0, x1, y1] of [
    [55, 44, 62, 41],
    [56, 48, 62, 49],
  ] as const) {
    seg(p, E, x0, y0, x1, y1, 1.8, 1)
    seg(p, Au, x0, y0, x1, y1, 1, 0.4)
    shard(p, Au, Auh, (x0 + x1) / 2, (y0 + y1) / 2, 2.2, -1.9, 0.5)
  }
  for (const y of [49, 51, 53, 55]) {
    p.ell(E, 57, y, 0.9, 0.9)
    p.ell(Au, 57, y, 0.55, 0.55)
  }
}

function crown(p: Pen, c: Mood, sw: number, open: boolean): void {
  // Angles are in radians, and those near 3.14 point left. Each spike is first drawn 0.8 longer
  // and broader in ink, which leaves an edge round the gold.
  for (const [x, y, length, angle] of [
    [31, 15, 2.6, 3.4],
    [30, 21, 2.4, 3.1],
    [30, 26, 5.4, 3.12],
    [31, 33, 4, 2.9],
    [32, 37, 4, 2.8],
  ] as const) {
    shard(p, E, undefined, x, y, length + 0.8, angle, 1.2)
    shard(p, Au, Aud, x, y, length, angle, 0.75)
  }
  const left = [35, 44, 31.6, 37, 30, 28, 30.4, 19, 32, 12, 33.4, 15, 35, 9, 36.6, 12, 40, 3, 42.6, 14, 44, 28, 41, 43]
  // A flat list of x and y in turn. Three of the y values follow the sway: at 0.7 the two upper
  // tips rise by 0.21 and the lowest one sinks by 0.21.
  const right = [
    47,
    42,
    48,
    33,
    52,
    24,
    57,
    15,
    63,
    6,
    63.4,
    13,
    66,
    9,
    66.4,
    17,
    70,
    13 - 0.3 * sw,
    69,
    22,
    74,
    20 - 0.3 * sw,
    68,
    31,
    83,
    35 + 0.3 * sw,
    70,
    37,
    60,
    42,
    52,
    43,
  ]
  glowing(p, E, 0.9, (p) => {
    p.poly(Au, left)
    p.poly(Au, right)
  })
  const shine = (line: Bend, steps: number): void => bend(p, Aul, line, steps, 0.8, 0.3)
  // A dark line with a lighter one beside it, shifted by (dx, dy), reads as a carved furrow. The
  // shift goes sideways on the upright left half and diagonally on the slanting right half.
  const groove = (line: Bend, steps: number, w: readonly [number, number], dx: number, dy: number): void => {
    bend(p, E, line, steps, ...w)
    const [x0, y0, cx, cy, x1, y1] = line
    bend(p, Aud, [x0 + dx, y0 + dy, cx + dx, cy + dy, x1 + dx, y1 + dy], steps, w[0] - 0.4, 0.4)
  }
  p.clipPoly(left, () => {
    p.poly('#857a40', [28, 19, 34, 17, 40, 14, 46, 17, 46, 0, 28, 0])
    groove([35, 41, 33, 26, 34, 11], 10, [1.1, 0.5], 0.6, 0)
    groove([40, 39, 39, 22, 40, 10], 10, [1.1, 0.5], 0.6, 0)
    shine([31, 38, 30, 25, 31, 14], 10)
    shine([36, 39, 35, 24, 36, 11], 10)
    shine([36, 12, 38, 7, 40, 4], 10)
    shine([41, 36, 40, 22, 41, 10], 10)
  })
  p.clipPoly(right, () => {
    p.poly('#857a40', [50, 28, 60, 20, 70, 15, 90, 18, 90, 0, 50, 0])
    groove([52, 40, 60, 27, 69, 15], 12, [1.2, 0.6], 0.35, 0.35)
    groove([57, 41, 67, 33, 73, 23], 12, [1.2, 0.6], 0.35, 0.35)
    shine([48, 35, 52, 24, 61, 8], 12)
    shine([54, 39, 62, 28, 69, 15], 12)
    shine([58, 41, 69, 34, 82, 35], 12)
  })
  p.ell(E, 37, 14, 0.8, 1.6)
  p.ell(E, 32, 21, 0.6, 1.4)
  bend(p, E, [60, 19, 63, 15, 66, 17], 6, 1.1, 0.6)
  bend(p, E, [33, 45, 44, 41, 56, 44], 14, 2.8, 2.4)
  bend(p, Au, [33, 45, 44, 41, 56, 44], 14, 1.8, 1.4)
  bend(p, Auh, [34, 45, 44, 40, 55, 43], 14, 0.5, 0.4)

  // Turns angle and length into offsets from the flower's centre at (43, 34): -1.55 and 9 give
  // about (0.2, -9), a petal pointing straight up.
  const petals = (
    [
      [-1.55, 9],
      [-0.3, 9.4],
      [0.77, 9],
      [2.1, 8.4],
      [3.46, 8.8],
    ] as const
  ).map(([angle, length]) => [length * Math.cos(angle), length * Math.sin(angle)] as const)
  const petal = (colour: string, dx: number, dy: number, w: number): void => leaf(p, colour, 43, 34, 43 + dx, 34 + dy, w, w)
  // All the dark petals come before the first coloured one; in a single loop the edge of one petal
  // would cut across its neighbour.
  for (const [dx, dy] of petals) petal(E, dx, dy, 5)
  for (const [dx, dy] of petals) {
    petal(c.Ye, dx, dy, 4.4)
    petal(c.Y, dx, dy, 3.6)
    petal(c.Yg, 0.55 * dx, 0.55 * dy, 1.5)
  }
  const r = open ? 2.3 : 2
  p.ell(c.Yh, 43, 34, r, r)
}

const lotusLady =
  (c: Mood): FoePainter =>
  (still, frame) => {
    // Both frames are set 6 units lower, so this shift adds no movement.
    const p = movedPen(still, 0, 6)
    const sw = frame ? 0.7 : 0
    halo(p, c, sw)
    mass(p, Hk, [35, 48, 42, 41, 52, 41.6, 59, 46, 62, 54, 58, 61, 46, 62, 36, 58])
    bend(p, c.Hb, [52, 47, 57, 49, 59, 56], 8, 0.8, 0.3)
    bend(p, c.Hb, [51, 50, 54, 53, 55, 59], 8, 0.8, 0.3)
    bend(p, c.Hb, [54, 45, 59, 47, 61, 52], 8, 0.8, 0.3)
    bend(p, c.Hb, [50, 53, 52, 57, 51, 61], 8, 0.8, 0.3)
    robe(p, c)
    fan(p)
    // The strands follow the robe and the fan because they hang in front of them; only their tips
    // sway.
    strand(p, [32, 66, 29, 73, 41 + sw, 76], 2.2)
    strand(p, [40, 68, 46, 72, 47 + sw, 81], 2)
    face(p, c)
    crown(p, c, sw, Boolean(frame))
  }

/**
 * Both painters share every shape and differ in the colours of the mood alone.
 */
export const thequenes = lotusLady(CALM)
export const darkThequenes = lotusLady(DARK)
