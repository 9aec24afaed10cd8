// The swarm's beetles, hovering with their stings ahead: a young one and one that spits acid.
import { type Brush, bez, crystal, curve, mass as massOf, ringBand, seg } from './kit.ts'
import type { FoePainter } from './table.ts'

/**
 * Paints two hovering beetles, layering wings, far leg, body, head and near leg so that each later
 * part overlaps the earlier ones. `limb` draws the legs of both from a list of `Point`, while
 * small closures inside each painter fix the brush and the outline colour for the kit's shapes.
 * The frame becomes a lift of 2.6 units that is mixed into single wing coordinates, so wing tips
 * move while roots, bodies and legs stay where they are.
 */
type Point = readonly [x: number, y: number]

/** A jointed leg in its rim, with an optional gleam moved to the left by `gleamAt`. */
function limb(p: Brush, rim: string, line: readonly Point[], w: number, colour: string, gleam?: string, gleamAt = 0.5): void {
  // Starts at 1 because a section needs two points, which also keeps both `!` lookups in range. A
  // line of one point, or none, draws nothing.
  for (let i = 1; i < line.length; i++) {
    const [[x0, y0], [x1, y1]] = [line[i - 1]!, line[i]!]
    // The rim is 1.4 wider than the fill at both ends: for `w` 2.6 it goes from 4 to 3.2 and the
    // fill from 2.6 to 1.8. Each section starts again at full width, and its rim lies over the end
    // of the last fill, which marks the joint.
    seg(p, rim, x0, y0, x1, y1, w + 1.4, w + 0.6)
    seg(p, colour, x0, y0, x1, y1, w, w - 0.8)
    if (gleam) seg(p, gleam, x0 - gleamAt, y0, x1 - gleamAt, y1, 0.3 * w, 0.2 * w)
  }
}

export const shobail: FoePainter = (p, frame) => {
  // Here `w` is the lift of the wings, not a width as in `limb`. It is negative because y grows
  // downwards.
  const w = frame ? -2.6 : 0
  const [G, Gh, Gl, Gm, Gd, Gk, E] = ['#8e8992', '#b4b0b8', '#e8e6ec', '#7a7580', '#5a5562', '#3e3644', '#141218'] as const
  const [R, Rd, Mo, Pk, Pkh, Pkd] = ['#d8303e', '#8a2632', '#e07a7a', '#b65a8e', '#e6a2c8', '#6a2a4c'] as const
  // The kit's `mass` is imported as `massOf` so that this shorter form, with brush and outline
  // filled in, can take its name.
  const mass = (colour: string, points: readonly number[]): void => massOf(p, E, colour, points)
  // Takes the two colours first, while `crystal` wants them after the width. A `t` left out goes
  // on as undefined.
  const kite = (lit: string, dim: string, x0: number, y0: number, x1: number, y1: number, width: number, t?: number): void =>
    crystal(p, E, x0, y0, x1, y1, width, lit, dim, t)

  // The wings.
  mass(Pk, [61, 48, 66, 41, 74, 32, 82, 25 + 0.6 * w, 87, 21 + w, 86, 26 + w, 80, 33 + 0.5 * w, 72, 41, 66, 48, 63, 51])
  // The shade reuses points of the outline, such as (86, 26 + w), with the same shares of `w`.
  // Change them in both places, or the shade will leave the wing's edge in frame 1.
  p.poly(Pkd, [86, 26 + w, 80, 33 + 0.5 * w, 72, 41, 66, 48, 63, 51, 65, 46.6, 71, 39.6, 79, 31.6 + 0.5 * w])
  curve(p, Pkh, bez(63, 49, 74, 36, 86, 23 + w, 8), 0.6, 0.4)
  curve(p, Pkh, bez(68, 44, 74, 40, 80, 32 + 0.5 * w, 6), 0.6, 0.4)
  mass(Pk, [61, 51, 70, 48, 80, 47 + 0.3 * w, 90, 46 + 0.6 * w, 96, 47 + w, 92, 49 + 0.6 * w, 82, 51, 72, 52, 63, 54])
  p.poly(Pkd, [96, 47 + w, 92, 49 + 0.6 * w, 82, 51, 72, 52, 63, 54, 72, 50.8, 82, 49.8, 91, 48 + 0.6 * w])
  curve(p, Pkh, bez(63, 52, 80, 49, 94, 47 + w, 8), 0.6, 0.4)
  curve(p, Pkh, bez(70, 51, 78, 50, 86, 50, 6), 0.6, 0.4)
  mass(Pk, [47.6, 35, 47, 26, 49, 19, 51, 15 + w, 51, 24, 50.4, 35])
  curve(p, Pkh, bez(48, 33, 49, 24, 51, 17 + w, 6), 0.6, 0.4)

  // Drawn before the belly, which then covers the top of this leg and sets it on the far side. It
  // passes no gleam, so `limb` skips that stroke.
  limb(
    p,
    E,
    [
      [62, 75],
      [61, 84],
      [62, 91],
    ],
    2.6,
    Gk,
  )
  p.poly(E, [61, 90, 64, 90, 62.6, 95])

  // Just the tip at (29, 11) moves here; the highlights below repeat the lift at their own tips to
  // stay inside.
  mass(G, [38, 50, 32, 42, 27, 30, 26, 20, 29, 11 + w, 30, 20, 34, 32, 41, 48])
  p.poly(Gh, [34, 43, 28, 31, 26.8, 21, 29, 12.6 + w, 28.8, 21, 31, 31, 36, 42])
  p.poly(Gl, [31, 37, 27.8, 27, 27.4, 21, 28.8, 15 + w, 28.4, 22, 30, 30])
  p.poly(Gd, [30, 37, 34, 42, 38, 48, 37.6, 49.6, 33, 43])
  // Dropping the first three points of the curve lets the stripe start partway along without
  // working out a new curve.
  curve(p, R, bez(34, 19, 33, 30, 37, 42, 8).slice(3), 1.2, 0.7)
  curve(p, R, bez(33, 30, 35, 32, 37, 34, 4), 0.8, 0.5)

  mass(G, [45, 57, 54, 53, 64, 55, 69, 63, 66, 72, 56, 75, 46, 72, 43, 64])
  p.poly(Gm, [62, 55, 64, 55.4, 68.6, 63, 65.6, 71.6, 58, 74, 62, 65])
  seg(p, Gl, 50, 55, 52, 63, 1.4, 0.8)
  mass(Gk, [50, 71, 60, 69, 70, 70, 67, 77, 58, 80, 49, 77])
  p.poly(R, [55, 75, 61, 74, 66, 74.4, 62, 78, 56, 78])
  p.poly('#f07a84', [56, 75.4, 61, 75, 59, 76])
  p.poly(R, [59, 52, 63, 53, 60.4, 55])
  mass(G, [43, 48, 42, 40, 45, 34, 50, 33, 52, 39, 51, 49, 46, 50])
  p.poly(Gh, [43.4, 47, 42.6, 40, 45.4, 34.6, 47, 35, 45, 41, 45.4, 48])
  seg(p, Gl, 48, 36, 46, 44, 1.2, 0.6)
  mass(G, [51, 50, 52, 41, 59, 32, 72, 27 + w, 65, 34, 60, 43, 57, 54])
  p.poly(Gh, [52, 46, 53, 41, 59.4, 32.6, 71, 27.4 + w, 62, 33, 56, 41])
  p.poly(Gl, [53, 42, 58, 34.6, 66, 30 + 0.6 * w, 59, 35.4])
  p.poly(Gd, [72, 27 + w, 65, 34, 60, 43, 57, 54, 56, 50, 59, 42, 64, 33.6])
  curve(p, R, bez(56, 36, 53, 43, 54, 50, 8), 1.2, 0.7)
  curve(p, R, bez(54, 44, 56, 46, 57, 47, 4), 0.8, 0.5)
  // This leg follows the belly and so overlaps it, unlike the one at x 62. The head comes later
  // still.
  limb(
    p,
    E,
    [
      [54, 74],
      [55, 82],
      [55, 87],
    ],
    2.8,
    Gk,
  )
  p.poly(E, [53, 86, 56, 86, 54.8, 91])

  // The sting and the head behind it.
  mass(G, [5, 57, 16, 53, 30, 50, 46, 51, 45, 58, 28, 59.6, 14, 60, 6, 59])
  p.poly(Gh, [5.6, 57, 16, 53.4, 30, 50.6, 45.6, 51.4, 45.4, 54, 28, 55, 14, 56.6])
  seg(p, Gl, 14, 54, 38, 52, 0.8)
  p.poly(Rd, [9, 58.4, 18, 56, 29, 55, 28, 58.4, 14, 59])
  p.poly(R, [11, 58, 18, 56.6, 26, 56, 25, 57.6, 14, 58.2])
  kite(Gh, Gd, 6, 57, 3, 54, 1.8)
  kite(Gh, Gd, 7, 60, 4, 63, 1.8)
  mass(G, [20, 62, 28, 58, 42, 58, 49, 64, 48, 72, 41, 78, 30, 79, 22, 74, 19, 68])
  p.poly(Gh, [20.6, 62, 28, 58.6, 42, 58.6, 47, 62.6, 34, 62, 23, 65])
  p.poly(Gd, [21, 72, 30, 75.4, 41, 74.6, 48, 70, 47.6, 72, 41, 77.6, 30, 78.4, 22.4, 74])
  seg(p, Gl, 40, 61, 45, 65, 1, 0.6)
  kite(Gh, Gd, 20, 66, 15, 63, 2.2)
  kite(Gh, Gd, 21, 72, 16, 75, 2)
  // The mouth is built inwards: a dark shape, a smaller one inside it that leaves a rim, then two
  // teeth on top.
  p.poly(E, [31, 71, 36, 70, 39, 72, 37, 76, 32, 75.4])
  p.poly(Mo, [32, 71.8, 36, 70.9, 38, 72.4, 36.4, 75, 32.8, 74.6])
  kite(Gl, Gh, 33, 73, 34, 79, 1.6, 0.3)
  kite(Gl, Gh, 37, 73, 38, 78, 1.6, 0.3)
  // Last of all, so it stands in front of the head. It alone of the three legs has a gleam, at the
  // default shift of 0.5.
  limb(
    p,
    E,
    [
      [42, 72],
      [41, 80],
      [41, 88],
    ],
    3.4,
    G,
    Gh,
  )
  p.poly(E, [39, 87, 43, 87, 41, 92])
}

export const skuglitem: FoePainter = (p, frame) => {
  const w = frame ? -2.6 : 0
  const [Pu, Puh, Pul, Pum, Pud, Pk, E] = ['#7a6cae', '#a89ad6', '#d4cce6', '#6c6190', '#4a4472', '#2e2852', '#100c1c'] as const
  const [Mg, Mgh, Mgd, Wg, Wgd, Wv] = ['#d48ad4', '#f4ccf4', '#9c56aa', '#8c86b4', '#6c66a0', '#5ad0f0'] as const
  const [Vs, Vsh] = ['#3e4252', '#7c8496'] as const
  const mass = (colour: string, points: readonly number[]): void => massOf(p, E, colour, points)
  // Unlike `kite` above, the colours are fixed and `t` must be given.
  const spike = (x0: number, y0: number, x1: number, y1: number, width: number, t: number): void =>
    crystal(p, E, x0, y0, x1, y1, width, Mgh, Mg, t)

  mass(Wg, [50, 46, 49, 32, 52, 18, 56, 9 + w, 56, 22, 55, 36, 53, 46])
  curve(p, Wv, bez(51, 44, 52, 28, 55, 13 + w, 8), 0.6, 0.4)
  p.poly(Wgd, [56, 9 + w, 56, 22, 55, 36, 53, 46, 53.6, 34, 54.8, 21])
  mass(Wg, [60, 51, 65, 40, 74, 30, 84, 23 + 0.6 * w, 93, 16 + w, 89, 22 + 0.6 * w, 85, 33, 77, 44, 66, 55])
  // Its outer edge repeats the wing's own points from (93, 16 + w) to (66, 55), with the same
  // shares of `w`, so both shapes move as one.
  p.poly(Wgd, [93, 16 + w, 89, 22 + 0.6 * w, 85, 33, 77, 44, 66, 55, 64, 53.4, 74, 42, 81, 32, 87, 22.4 + 0.6 * w])
  curve(p, Wv, bez(63, 51, 74, 36, 90, 19 + w, 8), 0.7, 0.4)
  curve(p, Wv, bez(66, 48, 74, 42, 80, 33, 6), 0.6, 0.4)
  // Sits near the root of the wing, which does not move, and so needs no lift.
  ringBand(p, Wv, 66, 47, 2.6, 2.2, 0.7, 0, 2 * Math.PI)
  // Painted before the body, whose outline covers the spike's root at (38, 46).
  spike(38, 46, 28, 18, 5.4, 0.6)
  p.poly(Mgh, [31, 40, 34, 39, 37, 46, 35, 47])

  // The rear section painted below hides the top of this leg. The last argument shifts the gleam
  // by 0.6, a little more than the default, on a leg 4.4 wide.
  limb(
    p,
    E,
    [
      [70, 69],
      [75, 78],
      [73, 89],
    ],
    4.4,
    Pud,
    Pum,
    0.6,
  )
  p.poly(E, [71, 87, 75, 87, 73, 94])
  mass(Pu, [34, 47, 42, 41, 53, 40, 62, 45, 64, 52, 57, 58, 42, 58, 33, 53])
  p.poly(Puh, [35, 47, 42, 41.6, 53, 40.6, 60, 44.4, 48, 44, 38, 47.6])
  seg(p, Pul, 40, 42, 46, 41, 0.8)
  mass(Pum, [55, 57, 66, 54, 78, 53, 87, 51, 84, 61, 76, 68, 64, 71, 54, 67])
  p.poly(Puh, [55.6, 57.4, 66, 54.6, 78, 53.6, 86, 51.6, 80, 56, 66, 58])
  p.poly(Pud, [54.6, 65, 64, 67.6, 75, 64.6, 83, 60.6, 76, 67.4, 64, 70.4, 54.6, 66.6])
  seg(p, Pk, 62, 60, 64, 70, 0.7)
  seg(p, Pk, 72, 57, 74, 68, 0.7)
  // Must follow the rear section and its shading, since it runs along the top of them from (58,
  // 60) to (87, 50).
  spike(58, 60, 87, 50, 4.6, 0.25)
  mass(Vs, [46, 47, 55, 46, 60, 51, 58, 57, 48, 57, 45, 52])
  p.poly(Vsh, [46.4, 47.6, 55, 46.6, 58.4, 50, 50, 50, 46, 51])
  // Three ellipses of shrinking size leave a dark rim and a bright spot; the spot sits 1 unit
  // higher than the others.
  p.ell(E, 61, 55, 2.2, 2)
  p.ell(Wv, 61, 55, 1.6, 1.4)
  p.ell('#e8faff', 61, 54, 0.7, 0.6)
  limb(
    p,
    E,
    [
      [57, 72],
      [60, 81],
      [61, 88],
    ],
    4,
    Pud,
    Pum,
    0.6,
  )
  p.poly(E, [59, 87, 63, 87, 61, 92])

  // Painted after the two rear legs and the body, so the head lies over their front edges; its
  // shades and seams follow it at once.
  mass(Pu, [22, 60, 30, 54, 42, 53, 50, 58, 51, 66, 45, 73, 33, 74, 24, 70, 21, 65])
  p.poly(Puh, [22.6, 60.4, 30, 54.6, 40, 53.6, 33, 58, 27, 64, 22, 65])
  p.poly(Pud, [24, 67, 33, 70.4, 45, 69.4, 50.4, 64, 50.4, 66, 45, 72.4, 33, 73.4, 24.6, 69.6])
  seg(p, Pk, 36, 55, 34, 67, 0.7)
  seg(p, Pk, 44, 57, 46, 68, 0.7)
  seg(p, Pul, 41, 63, 46, 67, 1.2, 0.6)
  seg(p, Pul, 49, 58, 51, 62, 1, 0.6)

  // The pincer hooks upward from the head.
  mass(Mg, [5, 54, 9, 61, 14, 66, 20, 68, 25, 66.6, 31, 66, 31, 70, 28.6, 73, 27, 70.6, 25, 76, 21, 82, 14, 78, 9, 72, 5, 64])
  // Runs close along the outer left edge of the pincer, so a change to that outline needs the same
  // change here.
  p.poly(Mgh, [5.2, 56, 7, 64, 11, 71, 16, 77, 21, 81, 14, 77.6, 9.4, 71.6, 5.6, 64])
  p.poly(Mgd, [12, 64.6, 20, 68, 24, 67, 21, 70, 15, 68.6])
  spike(44, 73, 34, 86, 3.6, 0.35)
  spike(30, 75, 29, 83, 2.6, 0.3)
  // Drawn last to stand in front of the head, with its top at (41, 72) inside the head's outline.
  limb(
    p,
    E,
    [
      [41, 72],
      [44, 84],
      [46, 92],
    ],
    4.4,
    Pud,
    Pum,
    0.6,
  )
  p.poly(E, [44, 91, 48, 91, 46, 97])
}
