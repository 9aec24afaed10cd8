// The indigo ape in a golden mask, crowned with petals.
import { leaf, ringBand, shard } from '../kit.ts'
import type { FoePainter } from '../table.ts'
import { type Bend, bandOf, groups, InkedPen, scaled } from './inked-pen.ts'

const [deep, fur, furLight, glint, furShade, hip, streak] = [
  '#3a3c88',
  '#4a4aa2',
  '#6262bc',
  '#8c8cd8',
  '#2e3072',
  '#1c1c4a',
  '#c4c6fa',
]
const [chest, chestLight, chestLine, foot, footLight] = ['#a4a6c8', '#c8cae2', '#7e80a6', '#9ea0ae', '#c4c6d0']
const [gold, goldLight, goldGlint, goldShade] = ['#a8985c', '#d4c688', '#f0e6b0', '#706238']

/** Base, tip and half-width of each. */
function bristles(d: InkedPen, colour: string, list: number[]): void {
  for (const [x0, y0, x1, y1, h] of groups(list, 5)) {
    d.leaflet(colour, undefined, [x0, y0, x1, y1], h)
    // The glint stops at 0.7 of the way, so the tip stays in the plain colour. A bristle from
    // 31.4, 52 to 26.4, 43.4 gets a glint that ends at 27.9, 45.98.
    d.line(glint, [x0, y0, x0 + 0.7 * (x1 - x0), y0 + 0.7 * (y1 - y0)], 0.5, 0.3)
  }
}

/** Base, length and angle of each. */
function locks({ p }: InkedPen, list: number[]): void {
  for (const [x, y, length, angle] of groups(list, 4)) {
    // Angles are in radians and y grows downwards, so negative angles point up. The lock 58, 49,
    // 4, -1.2 has its tip near 59.45, 45.27.
    const [tipX, tipY] = [x + length * Math.cos(angle), y + length * Math.sin(angle)]
    // The dark leaf goes first, slightly wider and shifted right and down, so it remains visible
    // as a shadow along the lower right of the light one.
    leaf(p, furShade, x + 0.3, y + 0.5, tipX + 0.3, tipY + 0.5, 0.9, 0.9)
    leaf(p, furLight, x, y, tipX, tipY, 0.8, 0.8)
  }
}

/** Base, length, angle and half-width of each. */
function claws(d: InkedPen, list: number[]): void {
  for (const [x, y, length, angle, w] of groups(list, 5)) d.spike(goldLight, goldGlint, x, y, length, angle, w)
}

function lotus({ p, ink }: InkedPen, x: number, y: number): void {
  // Angle and length of each petal. The first six form pairs mirrored about the vertical, such as
  // 2.3 and 0.84; the longest, at -1.57, stands upright and comes last, so it lies over its
  // neighbours.
  const petals = groups([2.3, 2.8, 0.84, 2.8, -2.9, 3.6, -0.24, 3.6, -2.3, 4.2, -0.84, 4.2, -1.57, 4.8], 2)
  // All the ink goes down before any gold. Painted petal by petal, the wider ink of one would cut
  // across the gold of the one before.
  for (const [angle, length] of petals) shard(p, ink, undefined, x, y, length + 1, angle, 2.2)
  for (const [angle, length] of petals) shard(p, gold, goldLight, x, y, length, angle, 1.5)
  // The centre hides the point where the petals meet. Its ink is set 0.2 lower than the gold, so
  // the rim is 0.3 thick above and 0.7 below.
  p.ell(ink, x, y + 0.2, 2, 1.6)
  p.ell(goldLight, x, y, 1.5, 1.1)
  p.ell(gold, x + 0.4, y + 0.4, 0.7, 0.5)
}

function crown(d: InkedPen, frame: number): void {
  // Builds a petal from the outside in, and each layer must come before the smaller one that lies
  // on it. The glow's enlarged copy in plain gold keeps a darker ring between the light border and
  // the yellow. The frame changes just the colour of the core.
  const petal = (outer: number[], glow: number[]): void =>
    d.mass(
      gold,
      outer,
      [goldLight, scaled(outer, 0.88)],
      [gold, scaled(glow, 1.12)],
      ['#e2d270', glow],
      [frame ? '#fffde0' : '#f8f0a8', scaled(glow, 0.78)],
    )
  petal(
    [58, 34, 59, 27, 64, 22, 72, 20, 81.6, 20.4, 77, 26, 72, 31.6, 65, 34],
    [62, 31, 63, 26.4, 68, 23, 76, 22.4, 72, 28, 67, 32],
  )
  d.spike(gold, goldLight, 65.6, 22, 8.4, -1.47, 1.4, 1, 0.6)
  // Both stalks root where a petal is painted afterwards, so their lower ends vanish behind it.
  // The const assertion keeps each list a tuple of six numbers, which lets indexes 4 and 5 serve
  // as the end point for the knob.
  for (const bend of [
    [56, 23, 62.4, 22, 62, 15.4],
    [45, 26.4, 39, 25, 40.6, 18.6],
  ] as const) {
    d.bough(gold, bend, 1.4, 0.9, 1)
    d.disc(goldLight, bend[4], bend[5], 1)
  }
  petal([34, 27.6, 39, 25, 44, 26.4, 46, 31, 42, 33, 37, 31.4], [36.4, 28, 40, 27, 43, 29, 42, 31, 38.6, 30.4])
  // The tall petal comes last because it overlaps the left one between x 43 and 46.
  petal(
    [49, 3.4, 53, 9, 57, 17, 56, 25, 52, 30, 47, 30, 43, 24, 43.6, 15, 47, 9],
    [49.6, 11, 53, 15, 55, 21, 52, 27, 48, 27, 46, 21, 47, 15],
  )
  d.arc(gold, [46.4, 21.6, 50, 28, 53.8, 21.4], 0.6)
}

/**
 * Bristles come first, because their roots lie where the torso and the upper arms are painted
 * later. The hips then cover the tops of the legs, and the chest covers torso and hips. Moving a
 * bristle call below the torso would lay its root bare.
 */
function trunk(d: InkedPen, frame: number): void {
  const { p } = d
  bristles(d, furShade, [31.4, 52, 26.4, 43.4, 2.4])
  bristles(d, deep, [32.6, 50, 33.4, 25.4, 3.2])
  bristles(d, fur, [36.6, 46, 38, 29.4, 2.6])
  bristles(d, deep, [53.4, 48, 55.4, 26.6, 3])
  bristles(d, fur, [55.4, 47.4, 62.6, 33, 3])
  bristles(d, deep, [58, 49.4, 67.4, 40.4, 2.8])
  bristles(d, furShade, [60, 51.6, 70.6, 47.6, 2.4])
  bristles(
    d,
    fur,
    [
      25, 62, 18.6, 52.4, 2.6, 26, 63.6, 16.2, 62.6, 2.4, 74.6, 60, 79.2, 50.2, 2.6, 76, 63.6, 82.2, 60, 2.2, 77, 66.4, 82.8,
      64.8, 2,
    ],
  )
  bristles(d, furLight, [30.4, 53, 26.6, 45.4, 2.2, 34, 50.6, 33, 43.6, 2, 65.6, 50.6, 68.4, 43.6, 2, 69, 53, 74.4, 46.6, 2.2])

  d.mass(
    deep,
    [25, 56, 29, 49, 34, 45.6, 40, 44, 58, 44, 66, 46, 72, 52, 74, 62, 64, 64, 34, 64],
    [furShade, [35, 44, 59, 44, 57, 51, 38, 51]],
    [furShade, [66, 46, 75, 46, 75, 64, 69, 64, 70, 54]],
  )
  d.arc(furLight, [29.6, 51, 33, 47.6, 38, 46.4], 1.2, 0.6)
  locks(d, [58, 49, 4, -1.2, 62, 50, 4, -0.9, 66, 51.4, 3.6, -0.6, 29.4, 53.4, 3.6, -2.4, 32.6, 51, 3.4, -2])
  // The floating ring
  const lift = -0.8 * frame
  // The ink ring has a radius 0.8 larger and a band 1.6 wider than the gold one, so it can show at
  // both edges. The angle 6.3 is just over a full turn of about 6.283, which leaves no gap.
  ringBand(p, d.ink, 70.6, 41.2 + lift, 5.2, 5.2, 3.8, 0, 6.3)
  ringBand(p, gold, 70.6, 41.2 + lift, 4.4, 4.4, 2.2, 0, 6.3)
  ringBand(p, goldLight, 70.4, 40.8 + lift, 4.2, 4.2, 1, 3.4, 5.6)
  // The spike and the three sparks use the same lift as the ring. With frame 1 all of them rise by
  // 0.8, and a part without the lift would come loose.
  d.spike(gold, goldLight, 73.4, 37.8 + lift, 9, -0.78, 1.1, 1, 0.6)
  for (const angle of [-2.2, -1.2, -0.2]) shard(p, goldLight, undefined, 74.6, 36.6 + lift, 2, angle, 0.7)
  // Legs
  d.mass(hip, [37, 64, 47, 65, 49, 74, 45, 83, 38, 83, 36, 74])
  d.arc(furShade, [39, 66, 44, 68, 46.4, 76], 1.2, 0.6)
  d.mass(foot, [38, 81, 44, 82, 45, 88, 40, 90, 38, 94, 31, 93, 33, 88], [footLight, [38, 81, 43, 82, 39, 85, 33, 90, 32, 88]])
  d.mass(foot, [55, 82, 60, 82, 60, 94, 54, 94, 54.6, 88], [footLight, [55, 82, 58, 82, 56.6, 89, 54, 89]])
  d.lines(chestLine, 0.4, [33.6, 90.4, 33.4, 93.2, 36, 90.6, 36, 93.4, 41, 86.4, 42.4, 88, 56.4, 90, 56.4, 93.2])
  // Painted after the legs to hide where they begin: the leg starts at y 64, the hips reach down
  // to y 74.
  d.mass(hip, [36, 60, 64, 60, 62, 70, 55, 74, 44, 74, 38, 70])
  d.mass(
    chest,
    [30, 57, 36, 50, 41, 50, 48, 58, 53, 58, 55, 50, 60, 50, 66, 57, 65, 63, 58, 65, 55, 69, 50, 71, 45, 69, 42, 64, 33, 63],
    [chestLight, [32, 57, 40, 58, 39, 61, 33, 60]],
    [chestLight, [57, 58, 65, 58, 64, 60, 58, 61]],
  )
  for (const bend of [
    [33, 61, 37, 63, 41, 61.6],
    [57, 62.4, 61, 63.6, 65.4, 61],
    [50.4, 62.6, 50.6, 66, 50.2, 70],
  ] as const)
    d.arc(chestLine, bend, 0.5, 0.4)
  d.lines(chestLine, 0.4, [46.4, 64.6, 50, 65, 51, 65, 55, 64.4, 47, 67.6, 50, 68, 51, 68, 54.6, 67.4])
}

function arms(d: InkedPen): void {
  const streaks = (list: number[]): void => {
    // Six numbers make one curve, so a list's length has to be a multiple of six. The cast merely
    // tells the type checker that a group is a bend; nothing checks the length at run time.
    for (const bend of groups(list, 6)) d.arc(streak, bend as unknown as Bend, 1.2, 1)
  }
  // Left
  d.mass(deep, [21, 62, 23, 55, 29, 51, 35, 53, 37, 60, 33, 66, 24, 66], [furShade, [21, 63, 37, 61, 37, 66, 21, 66]])
  d.arc(furLight, [24.6, 57, 27.6, 54, 31.6, 54.6], 1.2, 0.6)
  d.arc(glint, [26, 58.6, 29, 57, 32.6, 57.6], 0.5, 0.3)
  locks(d, [25, 61, 4, -2.5, 27.6, 59.4, 4.2, -2.1, 31, 58.4, 4, -1.8, 34.4, 60.6, 3.4, -1.5, 23.4, 57.6, 3.4, -2.2])
  d.mass(
    fur,
    [22, 68, 33, 68, 36, 75, 35, 82, 32, 86, 23, 85, 21, 76],
    [furShade, [32, 68, 37, 68, 37, 86, 33, 82, 34, 75]],
    [furShade, [22, 82, 35, 82, 35, 86, 22, 86]],
  )
  d.arc(furLight, [22.4, 72, 21.8, 76, 23, 80], 1, 0.5)
  streaks([
    23.2, 69.6, 21.4, 74, 24, 80.4, 26.8, 69.4, 25, 74.4, 28.4, 80.6, 30.6, 70.2, 29.6, 74.6, 32.6, 79.6, 33.4, 72, 33, 75, 34.6,
    78,
  ])
  // The cuff bridges the arm's two pieces: the upper arm ends at y 66 and the forearm starts at y
  // 68. It has to follow both, or the gap between them would show.
  d.mass(
    gold,
    [18, 66, 21, 62, 30, 61, 33, 65, 33, 70, 27, 68.6, 22, 69, 19, 73],
    [goldLight, [20, 62, 31, 62, 32, 66, 26, 64.6, 20, 66]],
  )
  d.line(goldGlint, [21.4, 63.6, 29.6, 63.2], 0.6)
  d.line(goldShade, [21.4, 67.2, 32, 67.6], 0.6)
  // The fist overlaps the forearm's lower end between y 80 and 86. The plate and then the claws
  // lie on it in turn, so these calls keep their order.
  d.mass(fur, [22, 80, 31, 81, 33, 86, 32, 91, 26, 93, 20, 91, 20, 85], [furShade, [30, 80, 34, 80, 34, 93, 29, 93]])
  d.mass(gold, [21, 79, 27, 79.4, 28, 83, 24.4, 84, 21, 82.6])
  d.line(goldLight, [22, 79.8, 26.2, 80.2], 0.5)
  claws(d, [22.6, 86, 6.2, 1.95, 1.5, 26.4, 86.2, 6.6, 1.78, 1.6, 30.2, 85.4, 6, 1.62, 1.5])
  // Right
  d.mass(deep, [60, 56, 63, 51, 69, 50, 74, 54, 76, 62, 73, 66, 63, 66, 60, 62], [furShade, [60, 63, 76, 62, 76, 66, 60, 66]])
  d.arc(furLight, [62, 53.6, 67, 51.4, 71, 54], 1.2, 0.6)
  d.arc(glint, [64, 56.4, 68, 55, 72, 57], 0.5, 0.3)
  locks(d, [63, 59.6, 4, -1.4, 66.6, 58.6, 4.2, -1.1, 70, 59.4, 4, -0.8, 73, 61.6, 3.4, -0.5, 61.4, 62.6, 3.4, -1.7])
  d.mass(gold, [67, 56.4, 72.6, 56, 73, 59, 70, 61, 67.4, 59])
  d.mass(
    fur,
    [63, 68, 77, 68, 80, 76, 79, 84, 76, 88, 62, 88, 59, 82, 60, 74],
    [furShade, [59, 68, 63, 68, 62, 78, 63, 88, 59, 88]],
    [furShade, [60, 84, 79, 84, 79, 88, 60, 88]],
  )
  d.arc(furLight, [76.4, 71, 78.4, 75, 77.6, 80], 1, 0.5)
  streaks([
    64.6, 70, 63, 75, 65.8, 81, 68.6, 69.6, 67.2, 75, 70.4, 81.6, 72.6, 70, 71.6, 75, 74.6, 80.6, 76.4, 71, 75.6, 74.6, 77.6,
    78.6,
  ])
  d.mass(
    gold,
    [65, 65, 68, 61, 76, 61.6, 80, 67, 79.4, 74, 76, 70, 70, 69, 65, 70],
    [goldLight, [66, 61, 78, 61, 79, 66, 72, 64.6, 66, 66]],
  )
  d.line(goldGlint, [68, 63.4, 75.4, 63.4], 0.6)
  d.line(goldShade, [66.2, 68, 78.4, 68.6], 0.6)
  d.mass(fur, [61, 84, 77, 84, 81, 89, 77, 95, 68, 96, 60, 94, 59, 89], [furShade, [59, 84, 62.4, 84, 62.4, 96, 59, 96]])
  d.mass(foot, [76, 86, 80, 86.4, 82, 90, 79, 91, 76.4, 89])
  d.mass(gold, [63, 85.4, 76, 85, 75.4, 88.4, 69, 89, 63.4, 88.4])
  // Two strokes for two plates: the first lies on the one at the elbow, the second on the one
  // across the hand. Both plates must already be there.
  d.lines(goldLight, 0.5, [68, 57, 72, 56.6, 64.4, 86.4, 75, 86])
  claws(d, [62.8, 89, 6, 1.75, 1.5, 66.4, 89.4, 6.4, 1.62, 1.6, 70.2, 89.6, 6.2, 1.55, 1.6, 73.8, 89.2, 5.6, 1.45, 1.5])
}

function head(d: InkedPen): void {
  const { p } = d
  d.mass(
    fur,
    [44.6, 26.4, 49, 30, 52, 35, 53, 41, 50, 46, 45, 47, 39, 45, 37, 40, 38, 34, 41, 29.6],
    [furShade, [49, 33, 54, 33, 54, 46, 48, 46, 50, 40]],
  )
  d.arc(furLight, [43.6, 29.4, 41, 32, 40, 36.4], 1, 0.5)
  d.arc(glint, [46.4, 30, 48.6, 32.6, 49.6, 36], 0.7, 0.4)
  // The halo
  d.mass(gold, bandOf([45, 38.4, 9.8, 9], [45, 38.8, 5.8, 6], -1.45, 4.29))
  // The two light stretches end at the same angles as the halo, -1.45 and 4.29, so they run right
  // up to the opening. Between 0.4 and 2.2, at the bottom, the plain gold stays visible. If the
  // opening changes, these angles change too.
  for (const [from, to] of [
    [2.2, 4.29],
    [-1.45, 0.4],
  ])
    p.poly(goldLight, bandOf([45, 38.4, 9.2, 8.4], [45, 38.7, 6.6, 6.6], from, to))
  p.poly(goldGlint, bandOf([45, 38.4, 8.8, 8], [45, 38.6, 8, 7.4], 2.9, 4.2))
  p.poly(goldShade, bandOf([45, 38.7, 6.6, 6.6], [45, 38.8, 5.9, 6.1], -0.4, 2.6))
  // The mask
  d.thin(gold, [44.4, 37.6, 48.4, 40.4, 50.6, 46.8, 47, 48, 44.4, 49, 42, 48, 38.4, 46.6, 40.4, 40.4])
  p.poly(goldLight, [44.4, 38, 41.6, 42, 40.6, 46.6, 39, 46.2, 40.8, 40.6])
  // This patch of fur colour lies on top of the gold, so the mask looks open in the middle
  // although no hole is cut. The glint and the upright bar have to follow it.
  p.poly(fur, [44.4, 40, 47, 43, 46.4, 46, 42.4, 46, 42, 43])
  d.line(glint, [43.4, 42.6, 42.8, 44.6], 0.5)
  shard(p, gold, goldLight, 44.4, 46, 4.4, -1.57, 0.8)
  claws(d, [40.4, 46.4, 4, 2.7, 1.2, 48.6, 46.2, 4, 0.45, 1.2])
  d.thin(gold, [39, 49, 44.4, 48, 50, 49, 49.4, 52.6, 44.6, 55, 39.8, 52.8])
  p.poly(goldLight, [39.4, 49, 44.4, 48.2, 49.6, 49, 44.4, 50.2])
  d.line(goldShade, [41.4, 52, 47.6, 52], 0.6)
  p.ell(goldShade, 40.2, 50.6, 0.6, 0.6)
  p.ell(goldShade, 49.2, 50.4, 0.6, 0.6)
}

/**
 * The crown lies furthest back and the head in front of everything, with the chin reaching y 55
 * over the chest. The frame goes to the crown, for its glow, and to the trunk, for the floating
 * ring; the rest stands still.
 */
export const ape: FoePainter = (p, frame) => {
  const d = new InkedPen(p, '#0e0c24')
  crown(d, frame)
  trunk(d, frame)
  arms(d)
  // Ornaments
  lotus(d, 35.4, 54.4)
  lotus(d, 63.2, 54)
  d.leaflet(gold, undefined, [54.6, 58.2, 55.6, 53.4], 1.4)
  d.line(goldLight, [54.8, 57.4, 55.4, 54.4], 0.4)
  // Halfway along, this bend passes about 46.45, 61.55. The clasp painted next spans x 45 to 49
  // and y 61 to 64, so it sits on the lowest part of the chain and needs to move with it.
  d.bough(gold, [37.4, 56.6, 46, 66, 56.4, 57.6], 1.1, 1.1, 0.9)
  d.thin(gold, [45.4, 61, 48.6, 61, 49, 62.6, 47, 64, 45, 62.6], 0.6)
  p.rect(goldLight, 45.6, 61, 2.8, 1)
  head(d)
}
