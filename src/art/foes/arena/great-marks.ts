// The two great marks: a paragraph that walks, and the last word.
import { bez, curve, glowing, seg, shard } from '../kit.ts'
import { movedPen } from '../moved-pen.ts'
import type { FoePainter } from '../table.ts'
import { crescent } from '../void/orbs.ts'
import { claws, eye, INK } from './marks.ts'

const { rim, deep, body, lit, shell, shellL, shellS, shellD, gold, goldL } = INK
const { PI } = Math

/** A paragraph sign: two pillars for legs, and a head as heavy as a bell. */
export const grodhak: FoePainter = (p, frame) => {
  const green = '#78f08a'
  const step = frame ? 3 : 0
  const leg = (x: number, y: number, light: string): void => {
    glowing(p, rim, 1.3, (p) => {
      p.poly(deep, [x - 6, 24, x + 6, 24, x + 6, 88 + y, x - 6, 88 + y])
      p.poly(deep, [x - 9, 86 + y, x + 9, 86 + y, x + 11, 96 + y, x - 13, 96 + y])
    })
    p.rect(body, x - 5, 26, 10, 62 + y)
    for (const top of [38, 55, 72]) {
      p.rect(shellS, x - 6, top, 12, 14)
      p.rect(light, x - 6, top, 8, 12)
      p.rect(shellL, x - 6, top, 8, 1.6)
      p.rect(green, x - 4, top + 14.6, 8, 1.4)
    }
    p.poly(shellS, [x - 8, 87 + y, x + 8, 87 + y, x + 10, 95 + y, x - 12, 95 + y])
    p.poly(light, [x - 8, 87 + y, x + 2, 87 + y, x - 1, 93 + y, x - 11, 93 + y])
  }
  leg(82, 0, shellS)
  leg(62, -step, shell)
  // The bar over both.
  glowing(p, rim, 1.3, (p) => p.poly(deep, [34, 10, 92, 10, 92, 25, 34, 25]))
  p.rect(shellS, 40, 11, 51, 13)
  p.rect(shell, 40, 11, 48, 9)
  p.rect(shellL, 40, 11, 48, 1.8)
  for (const x of [60, 72, 84]) shard(p, shell, shellL, x, 11, 9, -PI / 2 + 0.25, 3)

  // The bowl is its head.
  glowing(p, rim, 1.5, (p) => {
    p.ell(deep, 36, 37, 29, 27)
    p.poly(deep, [36, 10, 60, 10, 60, 64, 36, 64])
  })
  p.ell(body, 36, 38, 25, 23)
  crescent(p, shellS, 36, 37, 29, 17, 0.8 * PI, 1.72 * PI)
  crescent(p, shell, 36, 37, 28.4, 14, 0.86 * PI, 1.7 * PI)
  crescent(p, shellL, 36, 37, 27.6, 3, 1.02 * PI, 1.5 * PI)
  p.poly(shell, [44, 11, 59, 11, 59, 22, 46, 23])
  p.poly(deep, [12, 46, 52, 43, 48, 58, 34, 63, 20, 58])
  p.poly(rim, [14, 47, 50, 44.6, 46, 55, 34, 60, 22, 56])
  for (let i = 0; i < 5; i++) {
    const x = 18 + 7 * i
    shard(p, shell, undefined, x, 47 - 0.5 * i, 7, PI / 2, 2.4)
    if (i && i < 4) shard(p, shellS, undefined, x - 2, 59 - Math.abs(2 - i), 6, -PI / 2, 2)
  }
  eye(p, 22, 38, 4.4, green, '#e4ffe8')
  eye(p, 37, 36, 5.4, green, '#e4ffe8')
  curve(p, gold, bez(50, 26, 56, 40, 51, 60, 10), 1.8, 1.2)

  glowing(p, rim, 1.2, (p) => seg(p, deep, 52, 46, 40, 70, 9, 8))
  seg(p, shellS, 52, 46, 41, 68, 6, 6)
  seg(p, shell, 50, 46, 40, 66, 2.6, 2.6)
  claws(p, 39, 70, -1, 12)
}

/** One corner of a quotation mark; `s` is the side to which it opens. */
const guillemet = (x: number, y: number, s: number, w: number, h: number): number[] => [
  x,
  y,
  x + s * w,
  y - h,
  x + s * (w + 9),
  y - h,
  x + s * 13,
  y,
  x + s * (w + 9),
  y + h,
  x + s * w,
  y + h,
]

/** The last word stands between its quotation marks. */
export const gorvanel: FoePainter = (still, frame) => {
  const pink = '#ff5ad0'
  const pinkL = '#ffd8f4'
  const spread = frame ? 1.8 : 0
  const p = movedPen(still, 0, frame ? -1 : 0)
  for (const s of [-1, 1]) {
    for (const [x, y, w, h] of [
      [30 + spread, 40, 13, 24],
      [21 + spread, 44, 13, 30],
    ] as const) {
      const wing = guillemet(50 + s * (w + x - 3), y, -s, w, h)
      glowing(p, rim, 1.3, (p) => p.poly(deep, wing))
      p.poly(x > 25 + spread ? shellS : shell, wing)
      const tip = 50 + s * (w + x - 3)
      seg(p, shellL, tip, y, tip - s * w, y - h, 1.8, 0.8)
      seg(p, shellD, tip - s * 12, y, tip - s * (w + 8), y + h, 1.6, 1)
      seg(p, pink, tip - s * 6.5, y, tip - s * (w + 4), y - h + 1, 1.4, 0.6)
    }
  }

  // Hind legs and the body.
  for (const s of [-1, 1]) {
    const x = (d: number): number => 50 + s * d
    glowing(p, rim, 1.3, (p) => {
      seg(p, deep, x(10), 62, x(19), 78, 15, 11)
      seg(p, deep, x(19), 78, x(15), 92, 10, 8)
      p.poly(deep, [x(8), 90, x(20), 90, x(24), 97, x(5), 97])
    })
    seg(p, body, x(10), 62, x(19), 77, 10, 7)
    p.poly(shellS, [x(12), 72, x(25), 71, x(22), 86, x(13), 86])
    p.poly(shell, [x(14), 73, x(23), 72, x(20), 82, x(14), 82])
    p.poly(shellS, [x(8), 91, x(20), 91, x(23), 96, x(6), 96])
  }
  const trunk = [30, 40, 70, 40, 68, 62, 58, 78, 50, 82, 42, 78, 32, 62]
  glowing(p, rim, 1.5, (p) => p.poly(deep, trunk))
  p.poly(body, [34, 42, 66, 42, 63, 61, 50, 77, 37, 61])
  p.poly(lit, [38, 44, 50, 44, 46, 62, 40, 58])
  for (const [y, w] of [
    [62, 12],
    [69, 9],
  ] as const) {
    p.poly(shellS, [50 - w, y, 50 + w, y, 50 + w - 3, y + 5, 50 - w + 3, y + 5])
    p.rect(shell, 50 - w + 1, y, 1.5 * w, 3)
  }
  p.ell(rim, 50, 53, 8.4, 8.4)
  p.ell(pink, 50, 53, frame ? 7 : 6, frame ? 7 : 6)
  p.ell(pinkL, 49, 52, 3.4, 3.4)

  // Forelegs that end in claws.
  for (const s of [-1, 1]) {
    const x = (d: number): number => 50 + s * d
    glowing(p, rim, 1.3, (p) => {
      p.ell(deep, x(23), 42, 10, 9)
      seg(p, deep, x(26), 44, x(35), 62, 11, 9)
      seg(p, deep, x(35), 62, x(31), 78, 10, 10)
    })
    p.ell(shellS, x(23), 42, 9, 8)
    p.ell(shell, x(23) - 1.4, 40.6, 7, 5.6)
    seg(p, shellS, x(28), 50, x(34), 61, 8, 7)
    p.poly(shell, [x(29), 62, x(39), 61, x(36), 77, x(27), 77])
    p.poly(shellS, [x(36), 62, x(39), 61, x(36), 77, x(33), 77])
    seg(p, gold, x(29), 65, x(38), 64, 1.6)
    claws(p, x(31), 79, s, 14)
  }

  // The head: a crown of pens over a mouth that says it.
  glowing(p, rim, 1.5, (p) => {
    p.poly(deep, [34, 16, 50, 10, 66, 16, 69, 30, 62, 43, 50, 48, 38, 43, 31, 30])
    for (const [x, a, length] of [
      [35, -2.35, 22],
      [42, -1.95, 17],
      [58, -1.19, 17],
      [65, -0.79, 22],
    ] as const) {
      shard(p, deep, undefined, x, 18, length, a, 4.6)
    }
  })
  for (const [x, a, length] of [
    [35, -2.35, 21],
    [42, -1.95, 16],
    [58, -1.19, 16],
    [65, -0.79, 21],
  ] as const) {
    shard(p, shell, shellL, x, 18, length, a, 3.6)
  }
  p.poly(shellS, [35, 17, 50, 11, 65, 17, 68, 30, 58, 33, 50, 30, 42, 33, 32, 30])
  p.poly(shell, [36, 18, 50, 12, 56, 14, 54, 28, 50, 28, 42, 31, 34, 28])
  seg(p, gold, 50, 11, 50, 28, 1.8, 1.2)
  for (const s of [-1, 1]) {
    p.poly(rim, [50 + 4 * s, 27, 50 + 15 * s, 22, 50 + 14 * s, 29, 50 + 6 * s, 31])
    p.poly(pink, [50 + 6 * s, 27.4, 50 + 14 * s, 23.6, 50 + 12.6 * s, 28, 50 + 7 * s, 29.6])
    p.snap(pinkL, 50 + 9.4 * s - 1, 26, 2, 1.6)
  }
  p.poly(rim, [37, 34, 50, 32, 63, 34, 58, 42, 50, 46, 42, 42])
  p.poly(pink, [41, 37, 50, 35, 59, 37, 55, 41, 50, 43, 45, 41])
  for (const x of [40, 45, 50, 55, 60]) shard(p, goldL, undefined, x, 34, 6, PI / 2, 1.9)
}
