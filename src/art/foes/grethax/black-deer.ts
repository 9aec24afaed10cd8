// The black deer that the mast sends: a moon at its back, a garden on its brow.
import { bez, leaf } from '../kit.ts'
import type { FoePainter } from '../table.ts'
import { type Bend, groups, InkedPen, type Span } from './inked-pen.ts'

const [coat, horn] = ['#2e2c34', '#4a4a54']
const [vein, gold, goldLight, goldShade] = ['#e4b424', '#d8ae40', '#fce884', '#8a6418']
const [mane, maneLight, maneShade] = ['#2a86b0', '#6cc4e0', '#16466e']
const [slate, slateLight] = ['#5a6068', '#868c96']
const blueShade = '#1a3a72'
const LEAF = ['#d8ba48', '#f8e48a'] as const

/** A horn of the moon: an outer and an inner edge from one tip, closed at the base. */
const crescent = ([x0, y0, ...outer]: Bend, inner: readonly number[], base: readonly number[] = []): number[] => {
  const [cx, cy, x1, y1] = inner
  return [
    ...bez(x0, y0, ...(outer as [number, number, number, number]), 12).flat(),
    ...base,
    ...bez(x0, y0, cx, cy, x1, y1, 12).reverse().flat(),
  ]
}

class DeerPen extends InkedPen {
  readonly sway: number

  constructor(p: ConstructorParameters<typeof InkedPen>[0], frame: number) {
    super(p, '#0c0a14')
    this.sway = 0.06 * frame
  }

  /** Between the front and the back edge, from the hip down. */
  leg(front: readonly number[], back: readonly number[]): void {
    const [a, b] = [front, back].map((edge) => groups(edge, 2))
    const shin = [...a, ...b.toReversed()].flat()
    this.mass(coat, shin)
    const middle = a.flatMap(([x, y], i) => [(x + b[i][0]) / 2, (y + b[i][1]) / 2])
    this.line('#55575f', middle, 2.4, 1.1)
    this.line(
      '#8a8e98',
      middle.map((at, i) => (i % 2 ? at : at - 0.4)),
      0.7,
      0.3,
    )
    // Inside the rim, so that the leg stays dark.
    this.p.clipPoly(shin, () => {
      for (const edge of [front, back]) this.line(vein, edge, 1.1, 0.9)
    })
  }

  /** x, y, angle, length and half-width of each. */
  leaves(list: readonly number[], [body, light]: readonly [string, string] = LEAF): void {
    for (const [x, y, angle, length, half] of groups(list, 5)) {
      const [dx, dy] = [Math.cos(angle + this.sway), Math.sin(angle + this.sway)]
      const span = (from: number, to: number): Span => [x + from * dx, y + from * dy, x + to * dx, y + to * dy]
      leaf(this.p, this.ink, ...span(-0.5, length + 0.7), half + 0.6, half + 0.6)
      leaf(this.p, body, ...span(0, length), half, half)
      leaf(this.p, light, ...span(0, length), half, 0)
    }
  }

  blossoms(list: readonly number[]): void {
    const flowers = groups(list, 3)
    // One rim around them all.
    for (const [colour, rim] of [
      [this.ink, 0.6],
      ['#f0e2b0', 0],
    ] as const) {
      for (const [x, y, r] of flowers) {
        for (let k = 0; k < 5; k++) {
          const angle = this.sway - 1.57 + 1.2566 * k
          const petal = 0.52 * r + rim
          this.p.ell(colour, x + 0.56 * r * Math.cos(angle), y + 0.56 * r * Math.sin(angle), petal, petal)
        }
      }
    }
    for (const [x, y, r] of flowers) {
      this.p.ell('#fff6d8', x - 0.3 * r, y - 0.4 * r, 0.4 * r, 0.36 * r)
      this.p.ell('#c89a40', x, y, 0.36 * r, 0.36 * r)
    }
  }

  fruit(x: number, y: number, r: number): void {
    this.disc('#c8a650', x, y, r, 1.05 * r, 0.7)
    this.p.ell('#8a6c28', x + 0.2 * r, y + 0.26 * r, 0.78 * r, 0.76 * r)
    this.p.ell('#c8a650', x - 0.1 * r, y - 0.1 * r, 0.8 * r, 0.82 * r)
    this.p.ell('#f2e2a0', x - 0.36 * r, y - 0.4 * r, 0.32 * r, 0.26 * r)
  }
}

function body(d: DeerPen): void {
  // Far legs
  d.leg([70, 60, 72, 69, 73.4, 77, 74, 86], [74, 60, 76, 68, 76.6, 77, 77, 87])
  d.mass(horn, [73.6, 86, 77.4, 86, 78.4, 89, 72.6, 89])
  d.leg([44, 60, 40.6, 70, 39.4, 78, 38.4, 89], [49, 62, 44.6, 71, 42.4, 78, 41, 89])
  d.mass(horn, [38, 88.6, 41.4, 88.6, 42.4, 91.4, 36.8, 91.4])
  // The moon on its back
  d.mass(slate, crescent([61, 4.7, 77, 11, 80.6, 30], [69, 19.6, 68.6, 33], [74, 34]))
  d.p.poly(gold, crescent([66.6, 17.6, 76, 21.4, 79, 30], [70.4, 24.6, 70, 32.6], [74, 33]))
  d.arc(goldLight, [69, 22, 74, 24.4, 76, 30], 0.9, 0.5)
  d.arc(slateLight, [63.4, 7.4, 73, 12, 77.4, 22], 1.2, 0.6)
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
  d.leaves([64, 41, -1.9, 5, 1.4, 66, 40.6, -1.2, 5.4, 1.5, 68, 40, -0.5, 5, 1.4])
  d.fruit(60.4, 45.6 + 0.4 * frame, 2.6)
  d.fruit(64, 45, 2.8)
  // Neck, mane and bib
  d.mass(
    coat,
    [41, 37, 50, 31, 54, 36, 57.4, 43, 61, 47, 58, 57, 51, 65, 45, 64, 42, 56, 41.6, 46],
    ['#45485c', [42, 40, 46, 38, 47, 50, 47, 60, 43.4, 58]],
  )
  d.mass(
    mane,
    [50, 29.6, 55, 33, 59.6, 40, 64, 45, 60, 49.6, 57, 47.6, 55.6, 51, 52.4, 44, 51, 46, 48.6, 36],
    [maneLight, [51, 30.6, 55, 34, 59, 40.6, 62, 45, 57, 42, 52.6, 35.6]],
    [maneShade, [49, 35, 52, 41, 56, 46, 55.6, 51, 51, 46]],
  )
  d.mass(
    gold,
    [41, 50, 46, 52, 52, 50.4, 51.6, 56, 48.6, 61, 46, 67, 42.6, 62, 40.6, 56],
    [goldLight, [41.6, 51.4, 46, 53.4, 45.6, 61, 42.6, 58]],
    [goldShade, [52, 52, 48.6, 61, 46, 67, 47, 58]],
  )
}

/** A stag's antler: the beam and its points. */
function antler(d: DeerPen, [colour, lit]: readonly [string, string], branches: readonly Bend[]): void {
  for (const bend of branches) d.arc(d.ink, bend, 3.6, 2.4)
  for (const bend of branches) d.arc(colour, bend, 2, 1.1)
  for (const bend of branches) d.arc(lit, bend, 0.8, 0.5)
}

function head(d: DeerPen, frame: number): void {
  antler(
    d,
    ['#8a6430', '#a87c40'],
    [
      [42.6, 27, 34, 17, 37.4, 3.4],
      [37.6, 16.6, 32, 15.6, 29.4, 8.6],
    ],
  )
  // Ear
  d.mass(coat, [48, 28.6, 53, 23.4, 61, 21.6, 58.4, 27, 51.6, 31.6], [gold, [51, 28.4, 54.4, 25, 59, 23.2, 56, 26.6]])
  d.mass(
    '#5c648c',
    [51, 27.6, 46, 25, 41, 26.6, 36, 31.6, 29.4, 36, 27.6, 39.4, 29.6, 42.6, 36, 43, 42, 41.6, 48, 40.6, 52, 34],
    ['#8a94bc', [50, 27, 46, 25, 41, 26.6, 35.4, 32, 37.6, 33.4, 42.6, 29.6, 49, 29.6]],
    ['#3c4266', [52, 34, 48, 36.6, 41, 39, 36, 40, 36, 44, 52, 42]],
    ['#d4d8e8', [34.4, 32, 27, 37, 27, 43, 35.4, 43.4, 36.4, 38]],
  )
  const { p } = d
  p.ell('#12101c', 28.9, 37.6, 1.9, 1.6)
  d.line('#4a4662', [30, 40.8, 35.4, 40], 0.9)
  p.ell('#12101c', 42.4, 32.6, 3, 2.4)
  p.ell(frame ? '#fff2a0' : '#ffc840', 42.2, 32.6, 2, 1.5)
  p.ell('#fffbe0', 41.6, 32.2, 0.8, 0.7)
  antler(
    d,
    ['#d09a44', '#f4d080'],
    [
      [46, 26, 55.6, 17, 50.6, 2.6],
      [51.6, 15.6, 45.4, 15, 43.4, 8.4],
      [52.4, 10.4, 57, 9.4, 57.6, 3.4],
    ],
  )
  d.leaves([50.8, 4, -2.3, 4.4, 1.3, 57.4, 4.6, -0.5, 4.4, 1.3, 43.6, 9.4, -2.4, 4.4, 1.3])
  d.blossoms([43.4, 25.4, 1.8, 46.8, 23.8 - 0.3 * frame, 2, 50, 26, 1.7])
}

export const ebon: FoePainter = (p, frame) => {
  const d = new DeerPen(p, frame)
  body(d)
  garden(d, frame)
  head(d, frame)
}
