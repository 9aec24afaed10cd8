// The shade ladies: a long coat, a streaming cape, a staff and a crest like the sun, but no face.
import { type Brush, bez, crystal, curve, mass as massOf, seg, shard } from '../kit.ts'
import type { FoePainter } from '../table.ts'

/**
 * Builds two painters from one function, `lady`, whose flag picks the colours and the parts in
 * which the figures differ. Each layer covers the ones before it, so a figure is painted from back
 * to front: streaming cloth, lifted leg, staff, skirt and standing leg, coat, staff arm, muff,
 * hair and crest. The helpers at the top bind the dark rim colour `E` to the shapes of the kit, so
 * most solid parts get the same outline. `frame` reaches the picture just through `up`, which
 * lifts the loose ends of the cloth. Nothing is kept between calls.
 */
const E = '#0a0a10'
const [K, Kh, Kg] = ['#18161c', '#3c3844', '#5c5868'] as const
const [Au, Auh, Aud, Bz] = ['#c8b282', '#f0e2b8', '#6c5c3c', '#2a2620'] as const
const [B, Bh, Bd] = ['#2c5ad6', '#5e8cf2', '#1a3a9a'] as const
const [Wc, Ws, Wt, Wts, Wtl] = ['#eef0f6', '#b6bacc', '#f4f6fc', '#c4c6e0', '#3a3c48'] as const
const [Gm, Gmh, Hr, Hs] = ['#4ab8ff', '#d2f2ff', '#dcd6f2', '#a29ccc'] as const

/**
 * Takes the place of the kit's `mass` here, with `E` as the rim and the kit's default rim width of
 * 0.8. A shade laid on such a shape with `p.poly` has no rim of its own, so its points should stay
 * within the shape.
 */
const mass = (p: Brush, colour: string, points: readonly number[]): void => massOf(p, E, colour, points)
/**
 * Puts the lit colour on the right of the direction from (x0, y0) to (x1, y1), so swapping the
 * ends swaps the lit side. A missing `t` is passed on as undefined, which makes `crystal` use its
 * default of 0.4.
 */
const kite = (p: Brush, lit: string, dim: string, x0: number, y0: number, x1: number, y1: number, w: number, t?: number): void =>
  crystal(p, E, x0, y0, x1, y1, w, lit, dim, t)
const gold = (p: Brush, x0: number, y0: number, x1: number, y1: number, w: number, t?: number): void =>
  kite(p, Auh, Au, x0, y0, x1, y1, w, t)

/** What streams behind the guardian: shawl, sash and a train of fur. */
function guardianBack(p: Brush, up: number): void {
  const [Tl, Tld, Tlh] = ['#1aa6c8', '#0e5a78', '#5ad4ee'] as const
  // y grows downward, so subtracting `up` raises a point. The upper edge of the shawl moves while
  // the rest stays put, and the cloth stretches between them.
  mass(p, Tl, [56, 37, 62, 30, 71, 20 - up, 73, 20 - up, 76, 28, 80, 40, 72, 44, 60, 42])
  p.poly(Tld, [57, 38, 68, 39, 79, 37, 80, 40, 72, 44, 60, 42])
  p.poly('#137e9c', [60, 34, 70, 34, 77, 31, 78.4, 35, 68, 38, 58, 37])
  p.poly(Tlh, [56, 37, 62, 30, 71, 20 - up, 72, 22 - up, 64, 31, 58, 37])
  mass(p, B, [50, 38, 58, 35, 74, 38, 88, 43, 99, 46 - up, 98, 52 - up, 86, 51, 70, 53, 56, 48])
  // A shade repeats the moving corners of the shape below it, `up` included. Without that it would
  // stay 1.4 lower than the cloth in the raised frame and show past its edge.
  p.poly('#1a3478', [76, 46, 90, 45, 99, 46 - up, 98, 52 - up, 86, 51, 70, 53])
  p.poly('#0e1a2c', [91, 44.4, 99, 46 - up, 98, 52 - up, 90, 51])
  p.poly(Bh, [52, 38, 58, 35.6, 74, 38.6, 88, 43.6, 74, 41, 58, 38.6])

  mass(p, Wt, [43, 52, 50, 50, 58, 57, 70, 65, 80, 77, 85, 93, 79, 95, 68, 90, 56, 78, 46, 66, 40, 56])
  p.poly(Wts, [60, 60, 70, 66, 80, 78, 85, 93, 80, 94, 74, 80, 66, 69])
  curve(p, Wtl, bez(44, 57, 52, 74, 76, 93, 12), 0.8, 0.7)
  curve(p, Wtl, bez(46.6, 55.4, 55.4, 71.4, 79.4, 91.4, 12), 0.7, 0.6)
  // These 13 points serve the grey band, the white band and the tufts, so a change to the curve
  // moves the whole fur edge together.
  const hem = bez(51.6, 52.6, 75, 63, 86.6, 95, 12)
  curve(p, Wts, hem, 5, 3.8)
  // The white band is narrower than the grey one, 3 against 5 at the start, and sits a little to
  // the upper left, which leaves most of the grey showing on the lower right as shade.
  curve(
    p,
    '#ffffff',
    hem.map(([x, y]) => [x - 0.8, y - 0.4]),
    3,
    2.2,
  )
  // The first point gets no tuft, which leaves 12 of them. As `i` counts from the shortened list,
  // i = 0 belongs to the second point of the hem and is white, the next one is grey, and so on.
  hem.slice(1).forEach(([x, y], i) => {
    // The angle repeats every three tufts: i = 0 gives -0.3, i = 1 gives 0 and i = 2 gives -0.6.
    // Negative angles lean upward, so the fur looks uneven without any random numbers, and is the
    // same on each call.
    shard(p, i % 2 ? Wts : '#ffffff', undefined, x + 2.2, y - 1, 2.4, -0.6 + 0.3 * ((i + 1) % 3), 1.1)
  })
}

/** What streams behind the other: a torn cape and the train of the coat. */
function decayingBack(p: Brush, up: number): void {
  const [Cp, Cph, Cl] = ['#2c271e', '#6a5c40', '#4a2832'] as const
  mass(p, Cp, [50, 31, 58, 28, 72, 33, 90, 39.6 - up, 84, 43.4, 99, 46 - up, 98, 52.4 - up, 80, 50, 64, 47, 54, 42])
  p.poly(Cph, [52, 31, 58, 28.6, 72, 33.6, 88, 39.4 - up, 72, 37, 58, 32])
  p.poly(Cl, [52, 35, 60, 33, 74, 40, 68, 44, 56, 42])
  // Only the last point of the trim rises with the corner of the cape. The curve weighs that point
  // by t², so at its middle the lift is a quarter of `up`, 0.35 in the raised frame, and the trim
  // bends instead of shifting as a whole.
  curve(p, Au, bez(64, 45.4, 80, 48.4, 98.4, 51.8 - up, 10), 0.9, 0.7)
  curve(p, Au, bez(66, 37.8, 78, 40.4, 89.4, 41.4 - up, 8), 0.7, 0.6)

  // The train takes no `up`: it hangs still while the cape above it moves.
  mass(p, B, [46, 46, 54, 44, 62, 54, 74, 68, 85, 92, 76, 94, 62, 84, 52, 72, 44, 58])
  p.poly(Bd, [56, 47, 62, 54, 74, 68, 85, 92, 79, 92, 70, 76, 60, 62])
  seg(p, Bh, 50, 52, 60, 70, 1, 0.6)
  seg(p, Bh, 56, 64, 68, 80, 1, 0.6)
  seg(p, Bh, 64, 78, 74, 88, 1, 0.6)
  curve(p, Au, bez(46, 47, 52, 62, 76, 91, 12), 0.8, 0.6)
}

function shaft(p: Brush, x: number, y: number): void {
  // The lower end is fixed for both staffs and only the head end varies. The widths 3.2 and 2.2
  // leave a dark rim of 0.5 on either side. The bars end flat, so the ends themselves get no rim.
  seg(p, E, 31, 54.6, x, y, 3.2)
  seg(p, '#24222a', 31, 54.6, x, y, 2.2)
  seg(p, Au, 31, 54.6, x, y, 0.6)
}

/** A white crescent behind a golden fan. */
function guardianStaff(p: Brush): void {
  shaft(p, 8.6, 25.6)
  for (const t of [0.22, 0.46]) {
    // The point at the share `t` of the shaft, from (31, 54.6) to (8.6, 25.6): t = 0.46 gives
    // about (20.7, 41.3). The factors 22.4 and 29 come from the ends of the shaft, so moving
    // either end means changing them too, or the rings leave the wood.
    const [x, y] = [31 - 22.4 * t, 54.6 - 29 * t]
    p.ell(E, x, y, 1.8, 1.6)
    p.ell(Au, x, y, 1.2, 1)
  }
  mass(p, Wt, [6.6, 4.6, 2, 9, -0.6, 18, 0, 27, 3, 35, 6.6, 38.4, 4.4, 30, 3.6, 21, 4.4, 12])
  p.poly(Ws, [-0.4, 24, 3.8, 25, 4.4, 30, 6.6, 38.4, 3, 35, 0, 27])
  seg(p, '#ffffff', 2, 11, 0.6, 22, 0.8)
  const rim: number[] = []
  // Nine points from -0.62 to 0.62 radians open the fan to the right. Even ones lie at 12.4 and
  // odd ones at 10.4, which gives five tips with four notches between them; k = 4 has the angle 0
  // and its tip is at (18.8, 23.4).
  for (let k = 0; k < 9; k++) {
    const a = -0.62 + 0.155 * k
    const r = k % 2 ? 10.4 : 12.4
    rim.push(6.4 + r * Math.cos(a), 23.4 + r * Math.sin(a))
  }
  // The centre comes first in the outline, so the closed shape is a wedge rather than just the
  // jagged strip along the rim.
  mass(p, Au, [6.4, 23.4, ...rim])
  // Steps by two to reach the five tips and skip the notches. The angle formula must match the one
  // of the rim, or the ribs would miss the tips.
  for (let k = 0; k < 9; k += 2) {
    const a = -0.62 + 0.155 * k
    // Measured from a centre 1 further right than that of the fan. For k = 4 the rib runs from x =
    // 9.4 to 19, just past the tip at 18.8 and still on its dark rim.
    const at = (r: number): [number, number] => [7.4 + r * Math.cos(a), 23.4 + r * Math.sin(a)]
    seg(p, Auh, ...at(2), ...at(11.6), 0.9, 0.5)
  }
  gold(p, 6.4, 12.4, 6.4, 35.4, 3, 0.5)
  p.ell(E, 6.4, 23.4, 2.6, 2.6)
  p.ell(Aud, 6.4, 23.4, 2, 2)
  p.ell(Auh, 6, 23, 1, 1)
}

/** An engraved axe with a blue stone. */
function decayingStaff(p: Brush): void {
  shaft(p, 14.6, 37)
  gold(p, 7.4, 16.6, 6.2, 8.4, 3.8, 0.3)
  gold(p, 10.6, 21.2, 20.4, 21.6, 4, 0.25)
  // Calls `kite` directly because the blade needs a darker pair of golds than `gold` gives. At
  // 0.55 it is widest slightly beyond its middle.
  kite(p, Au, Aud, 15.4, 38.2, 3.6, 15.4, 10.4, 0.55)
  seg(p, Bz, 5.8, 19.6, 12.8, 26.8, 0.7)
  seg(p, Bz, 9.4, 18, 13.8, 29.6, 0.6)
  seg(p, Auh, 4.6, 17.4, 8.6, 25.6, 0.7)
  p.ell(E, 2.6, 23, 3.6, 3.4)
  p.ell(Au, 2.6, 23, 2.8, 2.6)
  p.ell(Auh, 2.2, 22.6, 1.4, 1.2)
  // The stone goes over the blade as a dark, a blue and a pale shape. The gold cross comes last,
  // since its bars run across the stone and would vanish under it.
  p.poly(E, [11, 27.8, 14.8, 32.6, 11, 37.6, 7.2, 32.6])
  p.poly(Gm, [11, 29, 13.9, 32.6, 11, 36.4, 8.1, 32.6])
  p.poly(Gmh, [11, 29, 11, 32.6, 8.1, 32.6])
  seg(p, Au, 11, 28.4, 11, 37, 0.7)
  seg(p, Au, 7.6, 32.6, 14.4, 32.6, 0.7)
}

function crest(p: Brush, x: number, y: number, rays: readonly (readonly [x: number, y: number, w: number])[]): void {
  // The rays share one root and are widest at 35 percent of their length: from (42, 17.6) to
  // (35.6, 8.4) that is about (39.8, 14.4). Later rays overlap earlier ones at the root, and the
  // callers then cover that crowded spot with discs.
  for (const [tx, ty, w] of rays) gold(p, x, y, tx, ty, w, 0.35)
}

const lady =
  (guardian: boolean): FoePainter =>
  (p, frame) => {
    // Any frame other than 0 counts as the raised one, so there are just two poses.
    const up = frame ? 1.4 : 0
    if (guardian) guardianBack(p, up)
    else decayingBack(p, up)
    p.poly(Wc, [45, 40, 50, 41, 50.6, 54, 47, 56, 44.6, 52])
    p.poly(Ws, [48, 41, 50, 41, 50.6, 54, 48.6, 55])

    // The leg that is lifted behind.
    seg(p, E, 49.6, 74, 55.6, 84, 5.2, 4.4)
    seg(p, K, 49.6, 74, 55.6, 84, 4, 3.2)
    seg(p, Kg, 49.4, 75.4, 54.6, 84, 0.7)
    p.poly(E, [53, 82.6, 57, 80.6, 59.4, 83.6, 60.6, 88.6, 56, 87])
    p.poly(K, [54.2, 83, 56.8, 81.8, 58.6, 84.2, 59.4, 87.2, 56.4, 86])
    p.rect(Au, 55.6, 82, 1.6, 1)

    // The staff comes after the lifted leg but before the coat and the arm, so that the hand drawn
    // later closes over the shaft.
    if (guardian) guardianStaff(p)
    else decayingStaff(p)

    // The armoured hip skirt and the standing leg.
    p.poly('#3a2c32', [34.6, 50, 44.6, 49.6, 46, 57, 33.6, 58.4])
    mass(p, K, [33, 55, 41, 53.6, 48.6, 57, 49.4, 70, 44, 75.4, 38, 72.6, 32.6, 62])
    kite(p, Kg, K, 34, 57, 39.4, 70, 4.6)
    kite(p, Kg, K, 40, 56.6, 44.6, 68.6, 4)
    kite(p, Kg, K, 44.6, 59.6, 48.4, 70.6, 3.4)
    kite(p, Kh, K, 36.4, 66.6, 43.6, 74, 3.6, 0.5)
    gold(p, 42.6, 57, 45.4, 64, 1.8, 0.5)
    p.rect(Au, 39.6, 63.6, 1.2, 1)
    // The standing leg comes after the skirt and overlaps it. The dark bar is 1.2 wider than the
    // black one at the top and 1 wider at the bottom, which leaves a rim of 0.6 thinning to 0.5.
    seg(p, E, 44.4, 73, 46.6, 88, 5.4, 4.6)
    seg(p, K, 44.4, 73, 46.6, 88, 4.2, 3.6)
    seg(p, Kg, 43.4, 75, 45.4, 87, 0.8)
    seg(p, Au, 44.6, 78.4, 46.6, 79.4, 0.5)
    seg(p, Au, 44.6, 80.4, 46.6, 81.4, 0.5)
    p.poly(E, [43.8, 86.6, 49, 86.8, 49.6, 91, 47.4, 98, 45, 96, 43.6, 91])
    p.poly(K, [44.8, 87.4, 48.2, 87.6, 48.6, 91, 47, 96.4, 45.6, 95, 44.6, 91])
    gold(p, 46.2, 87, 47.4, 92, 1.6)

    // The coat.
    mass(p, B, [37, 33, 42, 33, 42, 52, 38, 54, 35.6, 46])
    p.poly(Bh, [37.4, 34, 39, 34, 38.4, 50, 36.4, 46])
    seg(p, Wc, 41.6, 33.4, 42, 48, 0.8)
    // The white front covers the inner part of the blue panel and the upper edge of the skirt, so
    // both have to be finished before it.
    mass(p, Wc, [38, 27, 46, 26.6, 50, 31, 50.4, 46, 47, 56, 40, 54, 37, 40])
    p.poly(Ws, [47, 28, 50, 31, 50.4, 46, 47, 55.6, 45.4, 46])
    mass(p, K, [41, 30, 46, 30, 46.6, 36, 45, 39.6, 41, 39, 40.4, 34])
    p.poly(Kh, [41.4, 30.6, 43, 30.6, 42.6, 38.4, 41.4, 38.4])
    p.poly(B, [40, 38.8, 47.2, 38.4, 47.4, 40.8, 40, 41.2])
    mass(p, Wc, [35, 28, 39, 26.6, 44, 27.4, 44, 30.6, 39, 32.2, 34.4, 31])
    p.poly(Ws, [34.6, 30, 39, 30.6, 44, 29.6, 44, 30.6, 39, 32.2, 34.4, 31])
    // Each ball is completed before the next, so the rim of a later one cuts into its neighbour
    // and keeps them apart. `rim` is added to the radius: 3 and 0.7 give a dark disc of 3.7.
    for (const [x, y, r, rim] of [
      [46.6, 24.6, 3, 0.7],
      [49.6, 26.4, 3, 0.7],
      [48.6, 28.8, 2.4, 0.6],
    ] as const) {
      p.ell(E, x, y, r + rim, r + rim)
      p.ell(K, x, y, r, r)
      p.rect(Kh, x - 1, y - 1.4, 1, 0.8)
    }

    // The hand on the staff.
    for (const [colour, d] of [
      [E, 0],
      [K, 1.4],
    ] as const) {
      // With d = 1.4 the widths shrink from 5, 4.4 and 3.8 to 3.6, about 3.2 and about 2.8, so the
      // rim thins from 0.7 at the shoulder to 0.5 at the wrist. Both bars use the same width at
      // the elbow and meet without a step.
      seg(p, colour, 38, 31, 31, 39.6, 5 - d, 4.4 - d * 0.86)
      seg(p, colour, 31, 39.6, 26.6, 44.4, 4.4 - d * 0.86, 3.8 - d * 0.71)
    }
    p.poly(Au, [28.4, 41.2, 30.2, 42.8, 28.6, 44.4, 26.8, 43])
    p.ell(E, 25.2, 45.2, 2.6, 2.4)
    p.ell(K, 25.2, 45.2, 1.8, 1.6)
    p.rect(Kh, 24.4, 44.2, 1, 0.8)

    // Muff, box and ornament.
    const [fur, lock] = guardian ? [Wt, Wts] : [K, Kh]
    p.ell(E, 51.6, 41.4, 5.8, 5.4)
    p.ell(fur, 51.6, 41.4, 5, 4.6)
    for (const [x, y] of [
      [49.6, 38.4],
      [52.6, 39.4],
      [50.4, 42.6],
      [53.6, 43.4],
    ] as const) {
      p.rect(lock, x, y, 1.2, 0.8)
    }
    p.poly(E, [46, 32.6, 52, 31.6, 52.8, 37, 46.8, 38.2])
    p.poly(B, [46.8, 33.2, 51.4, 32.4, 52, 36.4, 47.4, 37.4])
    p.poly(Bh, [46.8, 33.2, 51.4, 32.4, 51.6, 33.6, 47, 34.4])
    if (guardian) {
      mass(p, Au, [46, 28, 50, 26.2, 57, 27, 60.4, 28.4, 57.6, 30, 60, 31.6, 56.6, 32.4, 57.4, 34.4, 50, 34, 45.6, 32])
      p.poly(Auh, [46, 28, 50, 26.2, 57, 27, 60, 28.4, 52, 29, 46, 30])
      seg(p, Aud, 49, 31, 58.4, 30.6, 0.6)
      seg(p, Aud, 48.6, 32.8, 57.6, 33.2, 0.6)
    } else for (const x of [47.8, 49.6, 51.2]) gold(p, x, 36.6, x + 0.2, 40.6, 1.2, 0.3)
    kite(p, Kh, K, 51.6, 45.4, 49, 49.4, 2)
    kite(p, Kh, K, 52.8, 45.6, 52, 49.6, 1.8)

    // Hair, and the crest over it.
    mass(p, Hr, [39, 21, 44, 20.2, 50, 21, 50.6, 25, 47, 27.8, 43, 26, 40, 27, 38.4, 24])
    p.poly(Hs, [46, 20.6, 50, 21, 50.6, 25, 47, 27.8, 46, 25])
    seg(p, Hs, 41.4, 21.4, 39.6, 26.4, 0.6)
    seg(p, Hs, 43.6, 21.4, 42.6, 25.6, 0.6)
    gold(p, 40.4, 27.4, 43, 28.6, 1.6)
    p.rect(Gm, 41.2, 27.6, 0.8, 0.8)
    if (guardian) {
      mass(p, Wc, [38, 7, 42, 4.6, 48, 6, 53, 11, 54.6, 18, 50, 20.6, 44, 19, 37.6, 20])
      p.poly(Ws, [48, 8, 53, 11, 54.6, 18, 50, 20.6, 46, 19.4, 50, 15])
      p.poly('#ffffff', [39, 7, 42, 5.2, 47, 6.4, 43, 9])
      seg(p, B, 38.6, 6, 38, 17, 1.2)
      // The crest goes over both hair and headdress, and the discs after it hide where the rays
      // meet.
      crest(p, 42, 17.6, [
        [35.6, 8.4, 2.8],
        [38.8, 6.4, 2.8],
        [44.6, 8.2, 2.4],
        [48.6, 12.4, 2.2],
        [34.6, 14.4, 2.2],
      ])
      p.ell(E, 42, 17.6, 2.4, 2.4)
      p.ell(Au, 42, 17.6, 1.8, 1.8)
      p.ell(Auh, 41.6, 17.2, 0.9, 0.9)
      // The guardian is complete here. What follows belongs to the other lady alone, so a part
      // meant for both must be painted above the branch.
      return
    }
    p.ell(E, 51.4, 15, 2.8, 3.8)
    p.ell(K, 51.4, 15, 2.2, 3.2)
    p.rect(Kh, 51, 13, 1, 0.8)
    mass(p, K, [39, 10, 42, 7.6, 47, 8, 50.2, 12, 50, 19, 44, 20.6, 38.4, 20])
    for (const [x, y] of [
      [40, 9.4],
      [43, 8.8],
      [46.4, 9.2],
      [41.6, 12.8],
      [45.4, 13.2],
      [48, 16.6],
      [43.6, 17],
    ] as const) {
      p.rect(Kh, x, y, 1.2, 0.8)
    }
    crest(p, 41, 17, [
      [40.6, 10.4, 2.6],
      [45, 12.4, 2.4],
      [46.4, 17.4, 2.2],
      [37.4, 15, 2],
      [39, 20.4, 1.8],
    ])
    p.ell(Au, 41, 17, 2.2, 2.2)
    p.ell(Auh, 41, 17, 1.2, 1.2)
    p.rect(Gm, 40.6, 16.8, 0.8, 0.8)
  }

/**
 * The flag is fixed when the module loads; each painter then depends only on the brush and the
 * frame it is given.
 */
export const decaying = lady(false)
export const guardian = lady(true)
