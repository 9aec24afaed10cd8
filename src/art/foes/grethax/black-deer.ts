// The black deer that the mast sends: crescents at its back, a garden on its brow.
import { bez, leaf } from '../kit.ts'
import type { FoePainter } from '../table.ts'
import { type Bend, groups, InkedPen, type Span } from './inked-pen.ts'

const [coat, horn, black] = ['#2e2c34', '#4a4a54', '#1a181e']
const [vein, gold, goldLight, goldShade] = ['#e4b424', '#d8ae40', '#fce884', '#8a6418']
const [indigo, indigoLight] = ['#2a2a66', '#5a62ae']
const [mane, maneLight, maneShade] = ['#2a86b0', '#6cc4e0', '#16466e']
const [slate, slateLight, slateShade] = ['#5a6068', '#868c96', '#2e3238']
const [blue, blueShade] = ['#2a64b0', '#1a3a72']
const wood = '#2a2228'
/**
 * Body colour, then light colour. The const assertion makes each pair a tuple, which the second
 * parameter of leaves() requires; a plain array of strings would not pass the type check.
 */
const LEAF = ['#d8ba48', '#f8e48a'] as const
const PLUME = ['#e8b838', '#fce070'] as const

/** A horn of the moon: an outer and an inner edge from one tip, closed at the base. */
const crescent = ([x0, y0, ...outer]: Bend, inner: readonly number[], base: readonly number[] = []): number[] => {
  // The inner edge has no start of its own, because it shares the tip of the outer one. The
  // outline runs out along the outer edge, across the base points and back along the reversed
  // inner edge; without the reversal it would cross itself.
  const [cx, cy, x1, y1] = inner
  return [
    ...bez(x0, y0, ...(outer as [number, number, number, number]), 12).flat(),
    ...base,
    ...bez(x0, y0, cx, cy, x1, y1, 12).reverse().flat(),
  ]
}

/**
 * Adds compound shapes to the pen and the frame's sway, which turns leaves and blossoms. The sway
 * is fixed at construction, so each painted frame needs a pen of its own.
 */
class DeerPen extends InkedPen {
  readonly sway: number

  constructor(p: ConstructorParameters<typeof InkedPen>[0], frame: number) {
    super(p, '#0c0a14')
    // In radians. A leaf turns about its base, so a longer one swings further: with frame 1 the
    // tip of a leaf of length 5 moves about 0.3.
    this.sway = 0.06 * frame
  }

  /** Between the front and the back edge, from the hip down. */
  leg(front: readonly number[], back: readonly number[]): void {
    // Both edges need the same number of points, since they are paired by index below; a shorter
    // back edge would throw there.
    const [a, b] = [front, back].map((edge) => groups(edge, 2))
    // Down the front, then up the back. The copy made by toReversed matters: reversing b in place
    // would pair the top of the front with the bottom of the back in the next step.
    this.mass(coat, [...a, ...b.toReversed()].flat())
    // The midpoints give the line of the bone. Front 70, 60 and back 74, 60 make 72, 60. The
    // highlight further down follows the same line with just its x values moved 0.4 to the left.
    const middle = a.flatMap(([x, y], i) => [(x + b[i][0]) / 2, (y + b[i][1]) / 2])
    this.line('#55575f', middle, 2.4, 1.1)
    this.line(
      '#8a8e98',
      middle.map((at, i) => (i % 2 ? at : at - 0.4)),
      0.7,
      0.3,
    )
    for (const edge of [front, back]) this.line(vein, edge, 0.9, 0.8)
  }

  /** x, y, angle, length and half-width of each. */
  leaves(list: readonly number[], [body, light]: readonly [string, string] = LEAF): void {
    for (const [x, y, angle, length, half] of groups(list, 5)) {
      // The sway changes the direction but not the base. The leaf 60.4, 36.2, -0.6, 4.6 ends near
      // 64.20, 33.60 at frame 0 and near 64.35, 33.84 at frame 1.
      const [dx, dy] = [Math.cos(angle + this.sway), Math.sin(angle + this.sway)]
      const span = (from: number, to: number): Span => [x + from * dx, y + from * dy, x + to * dx, y + to * dy]
      // The ink leaf starts 0.5 before the base and ends 0.7 past the tip, so a rim surrounds the
      // leaf. Each leaf is finished before the next, so later ones in a list overlap earlier ones,
      // rim included.
      leaf(this.p, this.ink, ...span(-0.5, length + 0.7), half + 0.6, half + 0.6)
      leaf(this.p, body, ...span(0, length), half, half)
      leaf(this.p, light, ...span(0, length), half, 0)
    }
  }

  blossoms(list: readonly number[]): void {
    for (const [x, y, r] of groups(list, 3)) {
      for (const [colour, rim] of [
        [this.ink, 0.5],
        ['#f0e2b0', 0],
      ] as const) {
        // Five petals, 1.2566 or a fifth of a turn apart, starting straight up. The ink pass
        // completes all five first, so the rims merge into one outline and do not cut through the
        // flower.
        for (let k = 0; k < 5; k++) {
          const angle = this.sway - 1.57 + 1.2566 * k
          const petal = 0.52 * r + rim
          this.p.ell(colour, x + 0.56 * r * Math.cos(angle), y + 0.56 * r * Math.sin(angle), petal, petal)
        }
      }
      this.p.ell('#fff6d8', x - 0.3 * r, y - 0.4 * r, 0.3 * r, 0.26 * r)
      this.p.ell('#c89a40', x, y, 0.28 * r, 0.28 * r)
    }
  }

  fruit(x: number, y: number, r: number): void {
    this.disc('#c8a650', x, y, r, 1.05 * r, 0.7)
    // The shade is set down and to the right, then the body colour is repeated up and to the left,
    // which leaves a dark crescent. The factors keep the shade inside the disc: 0.2 plus 0.78 is
    // 0.98 of r, and 0.26 plus 0.76 is 1.02 against 1.05.
    this.p.ell('#8a6c28', x + 0.2 * r, y + 0.26 * r, 0.78 * r, 0.76 * r)
    this.p.ell('#c8a650', x - 0.1 * r, y - 0.1 * r, 0.8 * r, 0.82 * r)
    this.p.ell('#f2e2a0', x - 0.36 * r, y - 0.4 * r, 0.32 * r, 0.26 * r)
  }
}

/**
 * Far legs and moon come before the torso, near legs after it. The near legs start inside the
 * torso, at y 58 and 63, and so look attached in front. The moon's base near y 31 stays open here,
 * and garden() lays the mane across it.
 */
function body(d: DeerPen): void {
  // Far legs
  d.leg([70, 60, 72, 69, 73.4, 77, 74, 86], [74, 60, 76, 68, 76.6, 77, 77, 87])
  d.spike(black, horn, 76, 67, 4.2, -0.8, 1, 0.8, 0.5)
  d.leg([49, 70, 49.6, 78, 50, 84, 50, 91], [52, 70, 52, 78, 52, 84, 52, 91])
  // The moon on its back
  d.mass(slate, crescent([44.5, 4.7, 59.4, 12.4, 63.8, 28.6], [51.6, 19.6, 53, 31], [57.6, 31.8]))
  d.p.poly(slateShade, crescent([44.5, 4.7, 49.6, 14, 50.6, 20], [47.6, 12.6, 48.8, 19]))
  d.p.poly(gold, crescent([50.2, 17.6, 59.6, 21.4, 62.6, 29.4], [54, 24.6, 53.8, 30.8], [58, 31.2]))
  d.arc(goldLight, [52.6, 22, 57.4, 24.4, 59.6, 29.6], 0.9, 0.5)
  d.arc(slateLight, [46.6, 7.4, 56, 13, 60.6, 22], 1.2, 0.6)
  d.arc('#c8d0dc', [49.6, 9.6, 55.6, 14, 59, 20.6], 0.6, 0.4)
  // Torso
  d.mass(
    coat,
    [
      44, 48, 49, 46, 55, 45.2, 61, 45, 67, 46, 73, 48, 76, 53, 74.6, 58, 71, 61, 63, 63.4, 56, 64.8, 51, 65, 47, 64, 46, 63,
      44.4, 56,
    ],
    ['#3c6c84', [46, 48, 54, 47, 61, 49, 63, 53, 58, 57.4, 50, 59, 47, 55]],
    ['#5a8aa4', [48, 49, 54, 48, 60, 49.6, 55, 50.8, 49, 51]],
  )
  d.arc('#4a4c58', [63.4, 49.4, 70, 50, 73.6, 55.6], 2.6, 1.4)
  d.arc('#6a6e7a', [63.8, 49.2, 69.8, 49.8, 73, 54.6], 0.9, 0.5)
  const veins: [Bend, number][] = [
    [[50.6, 58.6, 57, 56.4, 63.6, 56.8], 0.8],
    [[63.6, 56.8, 69, 55, 72.4, 50], 0.7],
    [[54, 63.6, 58, 60.6, 63, 61.4], 0.6],
    [[66.6, 61.4, 71, 59.6, 74.4, 55.6], 0.7],
  ]
  // The second width follows the first: 0.8 in the list gives 1.3 and 0.88. The first two curves
  // share the point 63.6, 56.8, so they read as one branching vein.
  for (const [bend, w] of veins) d.arc(vein, bend, w + 0.5, 0.6 * w + 0.4)
  d.arc(horn, [56, 61.4, 62, 58.6, 70, 58.6], 1, 0.6)
  // Near legs
  d.leg([60, 58, 62, 69, 64, 74, 63, 84], [69, 58, 68, 70, 67, 74, 66, 84])
  d.mass(horn, [63, 83, 66.6, 83, 68, 87, 62, 87])
  d.line(vein, [62.4, 84, 67, 84], 0.6)
  d.leg([44, 63, 45.6, 71, 46.4, 78, 46, 95], [51, 63, 50, 71, 49.2, 78, 49, 95])
  d.mass(horn, [45.6, 94.6, 49.6, 94.6, 51, 97, 44.4, 97])
  d.line(vein, [45, 95, 50, 95], 0.8)
}

function garden(d: DeerPen, frame: number): void {
  // Gold along the back, up into the tail
  d.mass(
    gold,
    [52, 44, 57, 42.4, 62, 41, 68, 39, 72, 37.6, 75.6, 36, 73.6, 40, 71, 43, 66, 46, 60, 47, 54, 47],
    [blueShade, [53, 45.6, 60, 45.4, 66, 44, 71, 41.4, 71, 45, 62, 49, 53, 49]],
  )
  d.arc(goldLight, [53, 44, 64, 41.6, 75, 36], 0.9, 0.5)
  d.arc(goldShade, [55, 46, 64, 45, 72, 40], 0.6, 0.4)
  d.mass(gold, [71, 43, 72.4, 39, 75, 36, 78, 35, 77.4, 39, 75, 43, 72.6, 44], [goldLight, [73, 39, 77, 36, 76, 38, 74, 40]])
  d.bough(wood, [55.4, 43, 57, 38.6, 60.6, 36], 0.9, 0.5, 0.6)
  d.leaves([60.4, 36.2, -0.6, 4.6, 1.3, 60, 36.6, 0.4, 5, 1.4, 58, 38.6, -1.4, 4, 1.1, 61.4, 35.6, -1.4, 3.6, 1])
  // This fruit sinks by 0.4 with frame 1. The next one stays still and is painted over it, since
  // their centres are 3.2 apart while the radii add up to 5.4.
  d.fruit(52.6, 44.2 + 0.4 * frame, 2.6)
  d.fruit(55.8, 44.8, 2.8)
  // Neck, bib and mane
  d.mass('#3090a8', [40, 42, 45, 42, 47, 47, 46.6, 54, 40, 54, 38, 48], ['#5cbacb', [39.6, 43, 42, 43, 41.6, 50, 39, 49]])
  d.arc('#c8e8f0', [43.4, 44.6, 43.8, 48, 43.6, 52], 0.5, 0.4)
  d.mass(
    gold,
    [34, 51, 40, 50, 48, 51, 46.8, 56, 44, 62, 40, 67, 37.6, 62, 35, 56],
    [goldLight, [37, 51, 47, 51, 46, 53.6, 38, 54]],
    [goldShade, [43.6, 54, 45, 54, 44.6, 60, 41, 66, 41.4, 60]],
    [goldLight, [38, 55, 40.6, 55, 40.4, 63, 38.8, 61]],
  )
  d.line(goldShade, [37, 57, 46.4, 56.6], 0.6)
  d.mass(
    mane,
    [32.6, 24.6, 42, 25.4, 48, 27.6, 53.4, 29.6, 58, 30, 62.4, 29.8, 64, 31.6, 59, 34, 54, 35, 48, 33.8, 42, 31.6, 33.6, 29],
    [maneLight, [33, 24, 42, 25, 53, 29, 62, 29.8, 54, 32, 42, 28, 34, 26.6]],
    [maneShade, [37, 30, 44, 31, 54, 33.6, 60, 33, 54, 36, 42, 33.6]],
  )
  d.arc('#e8f6fc', [44, 28.4, 50, 30.4, 56.6, 32], 0.6, 0.4)
  // The crescent before the antlers
  const tip = [29.6, 3.2] as const
  // Blue and gold share the tip and the inner edge and differ in the outer one. The gold therefore
  // leaves a strip of blue along the outside, and a change to the inner edge belongs in both
  // calls.
  d.mass(blue, crescent([...tip, 26.2, 15, 31.2, 26.8], [33.6, 13.6, 37.2, 24.6]))
  d.p.poly(gold, crescent([...tip, 28.8, 14, 33, 26.2], [33.6, 13.6, 37.2, 24.6]))
  d.p.poly(blueShade, crescent([28, 14, 27.2, 20, 31.2, 26.8], [28.6, 20, 31.6, 26.2]))
  d.arc(goldLight, [30.4, 6, 31, 15, 34.4, 22.6], 1.1, 0.6)
  d.leaves([37.2, 37.8, -2.55, 15.4, 1.4, 36.6, 33.8, -2.2, 5, 1.3], PLUME)
  // Antlers
  for (const [bend, rim, w] of [
    [
      [43.6, 34, 44.6, 26, 44.8, 16.4],
      [1.8, 1],
      [1.1, 0.5],
    ],
    [
      [45, 27, 47.6, 25, 50.6, 21.6],
      [1.4, 0.9],
      [0.8, 0.4],
    ],
    [
      [41.4, 33.6, 39.4, 28, 38.4, 20.6],
      [1.6, 1],
      [0.9, 0.5],
    ],
  ] as const) {
    // Ink first, then the wood 0.6 to 0.7 narrower at one width and 0.5 at the other, so a rim
    // remains. Leaves and blossoms follow the loop because they cover the branches.
    d.arc(d.ink, bend, rim[0], rim[1])
    d.arc(wood, bend, w[0], w[1])
  }
  d.leaves([
    44.8, 17, -1.8, 4.6, 1.3, 44.8, 19.6, -0.6, 5, 1.4, 44.4, 21.6, -2.7, 4.6, 1.3, 45.4, 24, -0.2, 5.4, 1.4, 50.4, 21.8, -0.9,
    4.6, 1.3, 49, 24.4, 0.3, 4.6, 1.3, 44, 26, 2.9, 4.6, 1.2, 47.4, 22.6, -1.6, 4, 1.1,
  ])
  d.blossoms([
    38.4, 18.6, 1.6, 36.8, 21.8, 1.7, 39.8, 22.6, 1.5, 36.4, 25.6, 1.7, 38.8, 27.2, 1.5, 40.6, 19.6, 1.3, 35.4, 19.4, 1.3,
  ])
}

/**
 * The head comes after the garden, so it covers the foot of the tallest antler at 43.6, 34. The
 * ear goes just before the head, which hides its root. The frame drives the sway, one fruit and
 * the colour of the eye.
 */
export const ebon: FoePainter = (p, frame) => {
  const d = new DeerPen(p, frame)
  body(d)
  garden(d, frame)
  d.mass(indigo, [45, 33.2, 50.6, 30.4, 48.4, 35.6], [maneShade, [46, 33.2, 49.6, 31.4, 48, 34.6]])
  d.mass(
    indigo,
    [45, 32, 49, 34, 48, 37.4, 44, 41, 39, 44.6, 35.4, 46, 33, 45.4, 33.4, 43, 37, 39.6, 41, 35],
    [indigoLight, [45, 32, 47.6, 33, 43.6, 37, 38, 42, 36.6, 41, 41, 35.6]],
    ['#30306a', [33, 42.6, 36, 40.8, 38, 43, 36, 46.4, 32, 46.4]],
  )
  p.ell('#0e0e22', 33.9, 44.7, 0.7, 0.55)
  d.arc('#e8f0f8', [45.4, 32.9, 41.4, 36, 36.8, 40.8], 0.8, 0.3)
  d.arc(vein, [46.4, 38.4, 42, 42, 35.8, 44.8], 0.8, 0.4)
  d.thin(frame ? '#fff2a0' : '#ffc840', [40.3, 38.8, 41.8, 38.4, 42.5, 37, 41, 37.4])
  p.ell('#fffbe0', 41.6, 37.8, 0.4, 0.3)
}
