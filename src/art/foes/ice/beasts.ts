// Two large beasts of ice and crystal: the stag with its lance and the brute behind its plates.
import { bez, crystal, curve, glowing, plate, seg, shard } from '../kit.ts'
import type { FoePainter } from '../table.ts'

/**
 * Paints two beasts as stacks of flat shapes, from the far limbs to the near plates, so later
 * calls cover earlier ones. Each painter first fixes its palette in small local helpers, mostly
 * ones that lay a dark, slightly larger shape under a coloured one, and then only places parts
 * with them. The pair list declared here serves as a path for bands and fingers and as a list of
 * cut ends for shields. Neither painter reads a frame, so both beasts hold still.
 */
type Line = readonly (readonly [x: number, y: number])[]

/** A stag of green stone in plates of bone, with a lance of crystal. */
export const stormbringer: FoePainter = (p) => {
  const [G, Gh, Gd, Gk, E] = ['#3e7058', '#62967c', '#2a4a40', '#1a302a', '#0d1f18'] as const
  const [W, Ws, Wd, M, Mh] = ['#d4d8de', '#9ea4b0', '#747a88', '#62d6a4', '#bdf2dc'] as const

  // Fixes the brush and edge colour for crystal; bone and mint narrow it further to one pair of
  // colours. An omitted t travels through as undefined, so crystal decides what that means.
  const kite = (lit: string, dim: string, x0: number, y0: number, x1: number, y1: number, w: number, t?: number): void =>
    crystal(p, E, x0, y0, x1, y1, w, lit, dim, t)
  const bone = (x0: number, y0: number, x1: number, y1: number, w: number, t?: number): void => kite(W, Ws, x0, y0, x1, y1, w, t)
  const mint = (x0: number, y0: number, x1: number, y1: number, w: number, t?: number): void => kite(Mh, M, x0, y0, x1, y1, w, t)
  // The inner p shadows the outer one on purpose: the polygon has to go to the brush that glowing
  // hands to the callback.
  const mass = (colour: string, points: readonly number[]): void => glowing(p, E, 0.9, (p) => p.poly(colour, points))
  // The dark stroke is 1.6 wider at both ends and must come first, or it would bury the colour.
  // Widths 4.4 and 3.2 get an edge of 6 and 4.8.
  const limb = (colour: string, x0: number, y0: number, x1: number, y1: number, w0: number, w1: number): void => {
    seg(p, E, x0, y0, x1, y1, w0 + 1.6, w1 + 1.6)
    seg(p, colour, x0, y0, x1, y1, w0, w1)
  }
  const band = (path: Line, w0: number, w1: number): void => {
    curve(p, E, path, w0 + 1.4, w1 + 1.2)
    curve(p, W, path, w0, w1)
    // A shaded copy of the path gives the band its lower side. The shift down depends on w0 alone,
    // so it does not shrink along the taper: with w0 = 3.8 it is 1.14 from end to end.
    curve(
      p,
      Ws,
      path.map(([x, y]) => [x + 0.2, y + 0.3 * w0]),
      0.4 * w0,
      0.4 * w1,
    )
  }
  // A hoof is two trapezoids centred on x, the dark one outside. The sole ends at y + 0.4, not at
  // y: for y = 97 and w = 4.4 the dark shape runs from 93.6 to 97.4 and widens from 5.2 to 6.
  const hoof = (x: number, y: number, w: number): void => {
    const part = (colour: string, top: number, bottom: number, w0: number, w1: number): void =>
      p.poly(colour, [x - w0 / 2, top, x + w0 / 2, top, x + w1 / 2, bottom, x - w1 / 2, bottom])
    part(E, y - 3.4, y + 0.4, w + 0.8, w + 1.6)
    part(Gk, y - 2.6, y - 0.4, w - 0.8, w)
  }

  // The tail and the far hind leg come before the body, which then covers where they join it.
  kite(G, Gd, 80, 65, 96, 69, 2.8, 0.5)
  limb(Gd, 76, 62, 77, 72, 4.4, 3.2)
  limb(Gd, 77, 72, 79, 86, 2.8, 2.4)
  mint(78, 74, 79, 78, 1.4, 0.5)
  bone(76, 70, 73, 67, 1.4)
  bone(79, 83, 79, 94, 3.8, 0.35)
  bone(80, 85, 84, 82, 1.6)
  hoof(79, 97, 4.4)

  mass(G, [43, 48, 52, 44, 64, 46, 74, 51, 84, 62, 80, 67, 66, 66, 52, 64, 44, 58])
  p.poly(Gd, [45, 58, 54, 61, 66, 62, 78, 62, 84, 63, 80, 67, 66, 66, 52, 64])
  curve(p, Gh, bez(49, 47, 58, 45, 66, 48, 8), 1.6, 1.1)
  curve(p, Gh, bez(64, 51, 70, 51, 73, 56, 8), 1.2, 0.8)
  kite(Gh, G, 46, 59, 54, 56, 2.6, 0.5)
  kite(Gh, G, 71, 60, 77, 63, 2.4, 0.5)

  // The near hind leg follows the body and so stands in front of it.
  limb(G, 66, 61, 66, 70, 4.4, 3.2)
  limb(Gd, 66, 70, 65, 82, 2.8, 2.4)
  mint(67, 71, 66, 75, 1.4, 0.5)
  bone(66, 68, 63, 64, 1.6)
  bone(65, 80, 64, 87, 3, 0.4)
  bone(66, 81, 69, 79, 1.4)
  hoof(64, 90, 4)
  // The dark kite is larger than the mint one laid on it, which leaves a setting around the stone.
  // The ribs below come later and may cross its rim.
  kite(Gd, Gk, 60, 54, 71, 58, 7.2, 0.3)
  mint(61, 55, 70, 58, 5.6, 0.3)

  band(bez(56, 46, 66, 43, 74, 50, 8), 3.8, 2.8)
  band(bez(74, 50, 76, 54, 76, 59, 8), 2.2, 1.2)
  band(bez(57, 59, 68, 65, 80, 66, 8), 3.6, 2.2)
  band(bez(59, 50, 57, 54, 60, 58, 8), 2, 1.4)
  band(bez(44, 56, 50, 51, 56, 51, 8), 3.4, 2.2)
  band(bez(52, 48, 58, 52, 56, 61, 8), 3, 2)
  bone(44, 46, 49, 36, 4, 0.35)
  bone(47, 47, 56, 37, 4, 0.35)
  bone(51, 48, 58, 39, 3.8, 0.35)

  limb(G, 40, 58, 43, 68, 4.6, 3.6)
  limb(Gd, 43, 68, 45, 79, 3.2, 2.6)
  plate(p, E, Gk, [43, 77, 47, 77.6, 46.6, 81, 43.6, 80.4], 0.6)
  bone(38, 66, 44, 71, 2.8, 0.4)

  // The lance and the chest before it.
  mint(11, 57, 14, 31, 3, 0.25)
  mint(11, 61, 14, 89, 3, 0.25)
  // The two blades of the lance stop at y = 57 and y = 61; this bone spans 51 to 67 and closes the
  // gap between them.
  bone(13, 51, 10, 67, 3.8, 0.5)
  bone(12, 53, 17, 49, 1.8)
  bone(11, 65, 17, 69, 1.8)
  // The chest begins at x = 24, clear of the lance, so the long bone from (30, 63) to (14, 58)
  // further down is what ties the two together.
  mass(G, [28, 41, 35, 37, 42, 40, 44, 52, 41, 64, 34, 73, 27, 68, 24, 55])
  limb(G, 29, 66, 28, 82, 5, 4)
  limb(Gd, 28, 82, 29, 93, 3.8, 3.2)
  hoof(29, 97, 5)
  bone(29, 79, 31, 90, 4, 0.4)
  bone(31, 81, 34, 77, 1.6)
  mint(29, 50, 29, 74, 3.2, 0.45)
  mint(37, 54, 40, 57, 3, 0.5)
  bone(35, 59, 44, 64, 3, 0.4)
  // The chest plates overlap on purpose, and each one lies over those called before it. Reordering
  // them changes the layering even with the same coordinates.
  bone(26, 36, 28, 62, 6, 0.3)
  bone(34, 40, 25, 52, 4.6, 0.45)
  bone(40, 42, 29, 66, 5.6, 0.4)
  bone(46, 40, 27, 61, 8, 0.35)
  bone(33, 45, 46, 39, 5, 0.5)
  bone(41, 38, 47, 43, 2.6)
  bone(30, 63, 14, 58, 7, 0.35)
  seg(p, Wd, 28, 62, 17, 58, 0.7)

  // Neck, antlers and ears go down before the skull, so its mass covers the roots that reach
  // inside it.
  limb(G, 38, 35, 39, 42, 5.4, 5)
  kite(Gh, G, 40, 22, 41, 14, 2.6, 0.45)
  band(bez(37, 20, 36, 13, 38, 7, 8), 2.6, 1)
  band(bez(43, 21, 48, 15, 45, 9, 8), 2.6, 1)
  bone(44, 23, 50, 17, 2.8, 0.4)
  kite(Ws, Wd, 45, 26, 51, 22, 2.4, 0.4)
  kite(G, Gd, 35, 27, 27, 22, 2.6, 0.4)
  bone(35, 25, 25, 18, 3.8, 0.45)

  mass(G, [31, 25, 37, 21, 44, 22, 47, 28, 45, 34, 38, 36, 27, 34, 29, 29])
  p.poly(Gh, [31, 26, 37, 21.6, 43, 22, 40, 25, 35, 27, 31, 29])
  p.poly(Gd, [44, 24, 47, 28, 45, 34, 43, 33])
  p.poly(Gd, [37, 27, 40, 27, 38.4, 30])
  // The bright chip sits in the upper left corner of the dark eye socket and has to follow it.
  p.snap(M, 37, 27, 1.4, 1)
  band(bez(42, 24, 49, 27, 45, 34, 8), 3, 2)
  kite(G, Gd, 44, 28, 46, 32, 1.6)
  bone(42, 31, 27, 33, 5.4, 0.6)
  kite(Ws, Wd, 41, 35, 29, 36, 3.2, 0.55)
  mint(39, 36, 41, 39, 1.8)
}

/** A squat brute of ice, crowned with spikes and armed with blades and plates. */
export const prowler: FoePainter = (p) => {
  const [D, Pu, Bl, Cy, Lc] = ['#2a2a86', '#7a4ad6', '#4c5ad8', '#56d6f0', '#bff4ff'] as const
  const [L, Lh, Ld, G, Gh, Gd] = ['#5458b0', '#7a7ed0', '#33357a', '#3a3a42', '#64646e', '#1e1e24'] as const
  const [N, Nd, Am] = ['#4a4ea4', '#2e3070', '#e8883a'] as const
  const disc = (colour: string, x: number, y: number, r: number): void => p.ell(colour, x, y, r, r)

  // Draws the whole path twice, dark then lighter, and sets a knuckle on each point but the first,
  // which is where the finger leaves the hand. A path of three points therefore gets two knuckles.
  const finger = (line: Line): void => {
    curve(p, Gd, line, 2.6, 2.6)
    curve(p, G, line, 1.6, 1.6)
    for (const [x, y] of line.slice(1)) disc(Gh, x, y, 1.1)
  }
  // Angles are in radians and, with y growing downwards, negative ones point up. The dark shard is
  // 1.2 longer and 1 wider, so it shows as a rim. Straight up is about -1.57, so -1.92 leans left
  // by 0.35.
  const spike = (x: number, y: number, length: number, angle: number, w: number, colour: string): void => {
    shard(p, D, undefined, x, y, length + 1.2, angle, w + 1)
    shard(p, colour, Cy, x, y, length, angle, w)
  }
  // The outline goes down the outer edge and back up the inner one, so the two lists must run in
  // opposite directions. Both are flat lists of x and y and need at least three points, because
  // the shading takes three from each where they meet at the bottom.
  const shield = (outer: readonly number[], inner: readonly number[], cuts: Line): void => {
    const shape = [...outer, ...inner]
    const [lastX, lastY] = inner.slice(-2)
    p.poly('#b6ecf5', shape)
    // Clipping lets the cuts run past the rim and still end on it.
    p.clipPoly(shape, () => {
      p.poly('#6ac4e2', [...outer.slice(-6), ...inner.slice(0, 6)])
      // Highlights the top with the first two outer points and one near the last inner point: an
      // end at (33, 65) gives (32, 68).
      p.poly('#e0fbff', [...outer.slice(0, 4), lastX! - 1, lastY! + 3])
      // Cuts are read two at a time as start and end. An odd number would leave the last end
      // undefined, and spreading it would throw.
      for (let i = 0; i < cuts.length; i += 2) seg(p, '#3e56b0', ...cuts[i]!, ...cuts[i + 1]!, 0.9)
    })
  }

  // Blades that sweep down from the shoulders.
  const right = [86, 55, 98, 70, 96, 77, 89, 74, 82, 82, 79, 73, 83, 64]
  // The blades are painted before the arms so that the shoulders lie over their upper ends.
  plate(p, D, Bl, right)
  p.poly(Cy, [87, 55.6, 98, 70, 91, 66, 86, 62])
  p.poly(Pu, [84, 63, 93, 72, 88, 73, 82, 78])
  seg(p, Lc, 87, 56, 97, 70, 0.8)
  plate(p, D, Bl, [26, 59, 24, 68, 16, 72, 10, 71, 3, 77, 1, 70, 9, 62, 18, 58])
  p.poly(Cy, [25, 59, 18, 58.6, 9, 62, 3, 68, 15, 65, 22, 63])
  p.poly(Pu, [2, 71, 8, 66, 13, 69, 9, 71, 3, 76])
  seg(p, Lc, 24, 59, 3, 68, 0.8)

  seg(p, Ld, 62, 60, 77, 59, 7.4, 6.4)
  seg(p, L, 62, 60, 77, 59, 6, 5.2)
  p.ell(Ld, 74, 57, 5.6, 4.8)
  p.ell(L, 74, 57, 5, 4.2)
  p.ell(Lh, 73, 55, 2.6, 1.6)
  seg(p, Gd, 76, 61, 85, 75, 3.2)
  seg(p, G, 76, 61, 85, 75, 2)
  disc(Gd, 85, 76, 2.2)
  disc(Gh, 85, 76, 1.1)
  finger([
    [85, 76],
    [88, 81],
    [88, 88],
  ])
  finger([
    [86, 75],
    [91, 78],
    [92, 85],
  ])
  seg(p, Ld, 36, 61, 24, 63, 7.4, 6.4)
  seg(p, L, 36, 61, 24, 63, 6, 5.2)
  p.ell(Ld, 30, 61, 5.4, 4.6)
  p.ell(L, 30, 60, 4.8, 4)
  p.ell(Lh, 29, 59, 2.4, 1.4)
  seg(p, Gd, 24, 64, 19, 74, 3.2)
  seg(p, G, 24, 64, 19, 74, 2)
  finger([
    [16, 76],
    [11, 78],
    [8, 84],
  ])
  finger([
    [17, 78],
    [14, 84],
    [13, 88],
  ])

  seg(p, Gd, 34, 82, 31, 92, 5.4, 4.6)
  seg(p, G, 34, 82, 31, 92, 3.6, 3)
  p.poly(Gd, [27, 92, 35, 92, 38, 97, 23, 97])
  p.poly(G, [28, 92, 35, 92, 37, 95, 25, 95])
  shard(p, Gd, undefined, 25, 95, 6, 3, 1.4)
  seg(p, Gd, 64, 82, 69, 92, 5.4, 4.6)
  seg(p, G, 64, 82, 69, 92, 3.6, 3)
  p.poly(Gd, [65, 92, 73, 92, 76, 97, 61, 97])
  p.poly(G, [65, 92, 72, 92, 75, 95, 63, 95])
  shard(p, Gd, undefined, 75, 95, 6, 0.1, 1.4)
  p.poly(Gd, [38, 89, 49, 88, 60, 89, 58, 93, 40, 93])
  disc(Gh, 42, 90, 1.4)
  disc(Gh, 57, 90, 1.4)

  plate(p, Ld, L, [32, 57, 40, 53, 57, 53, 65, 57, 67, 64, 60, 67, 37, 67, 30, 64])
  p.ell(Nd, 49, 81, 13.8, 6.8)
  p.ell(N, 49, 81, 13, 6)
  // Seven links, each 2.2 high on a step of 2.6, leave gaps of 0.4 and run from y = 63 to 80.8.
  // The belly globe is painted afterwards and covers the inner side of those in the middle.
  for (let k = 0; k < 7; k++) {
    p.rect(Gd, 61.6, 63 + 2.6 * k, 3.6, 2.2)
    p.rect(Gh, 62.4, 63.5 + 2.6 * k, 2.2, 1.2)
  }
  // The globe brightens in shrinking ellipses; the last is moved left and up, which puts the light
  // on that side.
  p.ell(Nd, 48, 70, 14.6, 13)
  p.ell('#8ed0e4', 48, 70, 13.8, 12.2)
  p.ell('#bcecf4', 48, 70, 13, 11.4)
  p.ell('#e4fbff', 46, 67, 8, 6.8)
  p.ell(Nd, 37, 72, 2.8, 3)
  p.ell(N, 37, 72, 2, 2.2)
  disc('#8a8ed8', 36, 71, 0.9)
  p.ell(Nd, 55, 72, 3, 3.1)
  p.ell(N, 55, 72, 2.2, 2.3)
  disc('#2a2c64', 55, 73, 1.2)
  disc('#8a8ed8', 54, 72, 0.8)
  disc(Gd, 34, 82, 2.6)
  disc(Gh, 34, 82, 2)
  p.rect(Gd, 32.8, 81.6, 2.4, 0.8)

  // The spikes are rooted inside the dark collar drawn just after them, which hides their blunt
  // ends.
  spike(43, 47, 15.2, -1.92, 3.6, Pu)
  spike(44, 47, 12.8, -1.2, 3, Bl)
  spike(63, 47, 11.8, -1.75, 3, Pu)
  spike(64, 47, 14.4, -1.06, 3.6, Bl)
  spike(39, 50, 9, -2.7, 2.8, Bl)
  spike(67, 49, 9, -0.35, 2.8, Pu)
  p.poly(D, [35, 48, 42, 44.6, 50, 47, 56, 47, 66, 44, 71, 49, 69, 58, 58, 55, 51, 58, 43, 55, 37, 57])
  p.poly(Pu, [36, 48, 42, 45, 47, 47, 45, 53, 42, 54.4, 37, 56])
  p.poly(Bl, [56, 48, 66, 45, 70, 49, 68, 57, 58, 54, 55, 52])
  p.poly(Cy, [38, 48, 42, 46, 44, 47, 41, 50])
  p.poly(Cy, [65, 46, 67, 45, 69, 49, 66, 48])
  seg(p, Lc, 38, 48, 42, 46, 0.8)
  seg(p, Lc, 66, 45, 69, 48, 0.8)
  p.poly(Bl, [37, 55, 44, 52, 43, 54.6, 38, 56])
  p.poly(Pu, [64, 55, 70, 52, 68.6, 56.4])
  // One diamond split at its centre: a light facet at the upper right and a violet one at the
  // lower left show its turn.
  plate(p, D, Bl, [51, 43, 57, 49, 51, 56, 45, 49], 0.9)
  p.poly(Lc, [51, 44.2, 55.8, 49, 51, 49])
  p.poly(Pu, [46.2, 49, 51, 49, 51, 54.8])
  plate(p, D, Pu, [46, 54, 54, 54, 56, 57, 50, 62, 44, 57], 0.9)
  p.poly(Bl, [46.6, 55, 53.6, 55, 50, 58])

  // Both fittings are built around their centre, so moving one means changing a single pair. For
  // the centre (38, 60) the hexagon spans x from 33 to 43 and y from 54.5 to 65.5.
  for (const [x, y] of [
    [38, 60],
    [55, 61],
  ] as const) {
    plate(p, Gd, '#4c4c56', [x - 3, y - 5.5, x + 3, y - 5.5, x + 5, y, x + 3, y + 5.5, x - 3, y + 5.5, x - 5, y], 0.8)
    p.poly('#7a7a86', [x - 2.6, y - 4.7, x + 2.6, y - 4.7, x + 3.4, y - 3, x - 3.4, y - 3])
    seg(p, Gd, x - 4.4, y, x + 4.4, y, 0.7)
    // The lamps sit above and below the bar. With dark rims 1.8 high on either side of their
    // centres, offsets of -2 and 2.2 keep them 0.6 apart.
    for (const dy of [-2, 2.2]) {
      p.ell(Gd, x, y + dy, 1.9, 1.8)
      p.ell(Am, x, y + dy, 1.3, 1.2)
      p.snap('#ffd8a0', x - 0.6, y + dy - 0.7, 0.7, 0.7)
    }
  }
  shield(
    [21, 65, 19, 71, 18, 77, 20, 84, 23, 90, 28, 94],
    [30, 89, 28, 84, 27, 78, 28, 72, 30, 68, 33, 65],
    [
      [19, 74],
      [28, 71],
      [19, 81],
      [28, 80],
    ],
  )
  shield(
    [72, 61, 75, 65, 76, 71, 76, 78, 74, 85, 70, 93],
    [68, 89, 70, 83, 70, 76, 69, 70, 67, 66, 65, 63],
    [
      [67, 69],
      [75, 67],
      [70, 78],
      [76, 77],
    ],
  )
  // The wrist joint follows the shield because it sits on the shield's outer edge. Its discs must
  // shrink from call to call, or a later one would hide those before it.
  disc(Gd, 18, 76, 3.4)
  disc(Gh, 18, 76, 2.8)
  disc(Am, 18, 76, 2)
  disc('#7a3a12', 18, 76, 0.8)
}
