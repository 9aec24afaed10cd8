// The giant toads and the alligators of the lake and the fort.
import type { Pen, Point } from '../../pen.ts'
import { bez, curve } from '../kit.ts'
import type { FoePainter } from '../table.ts'

const PUPIL = '#1a1a10'

export interface Hide {
  main: string
  hi: string
  dk: string
}

/** An ellipse on both sides of the middle line. */
const pair = (p: Pen, colour: string, x: number, y: number, rx: number, ry: number): void => {
  p.ell(colour, x, y, rx, ry)
  p.ell(colour, 100 - x, y, rx, ry)
}

/** A squat toad that faces us; an elder wears a crown. */
export const toad =
  ({ main, hi, dk }: Hide, crown = false): FoePainter =>
  (p) => {
    pair(p, dk, 20, 76, 18, 15)
    pair(p, main, 21, 74, 16, 13)
    for (const x of [17, 75]) p.ell(hi, x, 69, 7, 5)
    p.ell(dk, 50, 67, 39, 29)
    p.ell(main, 50, 65, 37, 27)
    p.ell('#b8b078', 50, 78, 27, 15)
    p.ell('#e0d8a0', 50, 77, 25, 13)
    p.ell(main, 50, 46, 31, 18)
    p.ell(hi, 44, 38, 16, 6)
    for (const [x, y, r] of [
      [30, 58, 4],
      [66, 60, 5],
      [56, 44, 3],
      [40, 50, 3],
      [74, 48, 3],
    ])
      p.ell(dk, x, y, r, 0.8 * r)
    pair(p, dk, 32, 31, 10, 9)
    pair(p, main, 32, 30, 9, 8)
    pair(p, '#f4e8a0', 32, 29, 6, 5.5)
    pair(p, PUPIL, 32, 30, 3.8, 2.4)
    for (const x of [29.6, 65.6]) p.snap('#ffffff', x, 27, 1.6, 1.2)
    p.poly(dk, [20, 51, 34, 55.2, 50, 57, 66, 55.2, 80, 51, 80, 54, 66, 59, 50, 61, 34, 59, 20, 54])
    p.poly('#c86a6a', [34, 56, 50, 59, 66, 56, 50, 60])
    for (const x of [45, 53]) p.snap(dk, x, 42, 2, 1.2)
    pair(p, dk, 34, 92, 10, 5)
    pair(p, main, 34, 91, 9, 4)
    for (const x of [27, 34, 41]) pair(p, hi, x, 93, 2.2, 1.6)
    if (!crown) return
    p.poly('#f8e070', [36, 22, 40, 12, 46, 20, 50, 8, 54, 20, 60, 12, 64, 22])
    p.ell('#d83a3a', 50, 18, 2, 2)
  }

const EDGE = '#121a10'

/** A bent leg with its claws, the foot to the left of the knee. */
function gatorLeg(p: Pen, { main, hi, dk }: Hide, x: number, y: number, far: boolean): void {
  const skin = far ? dk : main
  curve(
    p,
    EDGE,
    [
      [x, y],
      [x + 7, y + 9],
      [x, y + 19],
    ],
    15,
    9,
  )
  curve(
    p,
    skin,
    [
      [x, y],
      [x + 7, y + 9],
      [x, y + 19],
    ],
    12,
    6,
  )
  p.ell(skin, x + 6, y + 9, 6, 5)
  if (!far) p.ell(hi, x + 2, y + 3, 3.6, 4.6, 0.6)
  p.ell(EDGE, x - 3, y + 20, 9, 4.4)
  p.ell(skin, x - 3, y + 19.6, 7.6, 3)
  for (const toe of [-10, -6, -2]) p.poly('#f0e8d0', [x + toe, y + 19, x + toe + 3, y + 19, x + toe - 0.6, y + 23])
}

/** An alligator that comes at us from the right with open jaws; an old one has horns, scars and a broken tooth. */
export const gator =
  (hide: Hide, big = false): FoePainter =>
  (p) => {
    const { main, hi, dk } = hide
    const belly = ['#8a8450', '#d8d098'] as const
    gatorLeg(p, hide, 46, 72, true)
    gatorLeg(p, hide, 74, 70, true)
    // The tail swings up behind it.
    const tail: Point[] = bez(70, 64, 98, 72, 93, 34, 12)
    curve(p, EDGE, tail, 27, 4)
    curve(p, main, tail, 23, 1.6)
    curve(
      p,
      dk,
      tail.map(([x, y]): Point => [x + 2.4, y + 3]),
      9,
      1,
    )
    for (const [i, [x, y]] of tail.entries()) {
      if (i < 3 || i > 11) continue
      const r = 5.4 - 0.3 * i
      p.poly(EDGE, [x - 0.9 * (12 - i) - r, y - r - 1, x - 0.9 * (12 - i) + 1, y - 2 * r - 3, x - 0.5 * (12 - i) + r, y - r + 1])
    }
    // A long back with two rows of plates.
    p.ell(EDGE, 55, 66, 31, 17)
    p.ell(dk, 55, 66, 29.4, 15.4)
    p.ell(main, 54, 64, 28, 13)
    p.ell(belly[0], 50, 76, 21, 6)
    p.ell(belly[1], 48, 75, 18, 4.2)
    for (let x = 34; x < 68; x += 6) p.rect(belly[0], x, 72, 1, 7)
    for (let i = 0; i < 7; i++) {
      const [x, y] = [32 + 8 * i, 54 - 4.6 * Math.sin((Math.PI * (i + 0.6)) / 7)]
      p.poly(EDGE, [x - 5, y + 4, x + 1, y - 6, x + 7, y + 4])
      p.poly(hi, [x - 2.6, y + 3, x + 1, y - 3, x + 4.4, y + 3])
      p.ell(dk, x + 2, y + 10, 3, 2)
      p.ell(hi, x + 1.4, y + 9.4, 1.8, 1)
      if (i % 2) p.ell(dk, x, y + 16, 2.4, 1.6)
    }
    gatorLeg(p, hide, 36, 74, false)
    gatorLeg(p, hide, 68, 74, false)
    // The lower jaw hangs open, the upper one is raised.
    p.poly(EDGE, [40, 64, 42, 80, 22, 86, 2, 84, 1, 79, 20, 76])
    p.poly(belly[1], [39, 68, 40, 78, 22, 83.6, 4, 82, 20, 78])
    p.poly('#8a2434', [38, 58, 40, 70, 20, 78, 6, 79, 14, 68])
    p.poly('#e0707c', [36, 68, 22, 72, 10, 77, 24, 77, 38, 72])
    p.poly(EDGE, [44, 40, 46, 66, 34, 65, 3, 62, 0, 54, 6, 49, 24, 50, 30, 40])
    p.poly(main, [43, 42, 44, 63, 34, 62.4, 4, 60, 2.4, 55, 7, 51, 25, 52, 31, 42])
    p.poly(hi, [41, 44, 32, 44, 26, 53.6, 8, 52.6, 5, 55, 27, 56.4, 36, 50])
    for (const x of [9, 15, 21]) p.ell(dk, x, 58, 1.4, 1)
    p.ell(EDGE, 6, 52, 2, 1.3)
    for (let i = 0; i < 7; i++) {
      const x = 6 + 4.6 * i
      if (!big || i !== 2) p.poly('#fffaf0', [x, 60 + 0.3 * i, x + 3.4, 60.4 + 0.3 * i, x + 1.4, 66.4 + 0.3 * i])
      p.poly('#fffaf0', [x, 79.6 - 0.8 * i, x + 3.2, 79 - 0.8 * i, x + 1.6, 73.6 - 0.8 * i])
    }
    p.ell(EDGE, 36, 40, 8, 7.4)
    p.ell(main, 36, 39.6, 6.6, 6)
    p.ell('#ffd030', 34.6, 39.6, 4.6, 4)
    p.ell('#fff6b0', 33.2, 38, 1.6, 1.2)
    p.ell(PUPIL, 34, 39.8, 1.1, 3.4)
    p.poly(EDGE, [27, 36, 42, 34, 43, 31.4, 29, 32.6])
    if (!big) return
    for (const [x, y, tip] of [
      [44, 38, 22],
      [52, 46, 30],
    ]) {
      p.poly(EDGE, [x! - 5, y! + 2, x! + 12, tip! - 2, x! + 5, y! + 5])
      p.poly('#d8b060', [x! - 2.4, y! + 1, x! + 10, tip! + 1.4, x! + 3, y! + 3])
    }
    for (const x of [54, 59, 64])
      curve(
        p,
        '#c86a5a',
        [
          [x, 58],
          [x - 4, 70],
        ],
        2.4,
        1,
      )
    curve(
      p,
      '#c86a5a',
      [
        [31, 34],
        [28, 48],
      ],
      2,
      1,
    )
  }
