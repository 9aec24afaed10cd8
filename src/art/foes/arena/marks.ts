// The marks of an unfinished text, in shells of white porcelain. Each has the shape of its mark.
import type { Pen } from '../../pen.ts'
import { type Brush, bez, curve, glowing, seg, shard } from '../kit.ts'
import { movedPen } from '../moved-pen.ts'
import type { FoePainter } from '../table.ts'
import { crescent } from '../void/orbs.ts'

export const INK = {
  rim: '#0c0c1c',
  deep: '#14154a',
  body: '#26287c',
  lit: '#4c52c8',
  shell: '#e4e4f0',
  shellL: '#ffffff',
  shellS: '#a2a4c8',
  shellD: '#6c6e9a',
  gold: '#ffc44a',
  goldL: '#fff0b8',
} as const

const { rim, deep, body, lit, shell, shellL, shellS, shellD, gold, goldL } = INK
const { PI } = Math

const flat = (...lines: readonly (readonly (readonly [number, number])[])[]): number[] => lines.flat(2)

/** An eye that looks to the left. */
export function eye(p: Brush, x: number, y: number, r: number, iris: string = gold, light: string = goldL): void {
  p.ell(rim, x, y, 1.35 * r, 1.35 * r)
  p.ell(iris, x, y, r, r)
  p.ell(light, x - 0.2 * r, y - 0.25 * r, 0.6 * r, 0.6 * r)
  p.ell(rim, x - 0.3 * r, y, 0.26 * r, 0.62 * r)
}

/** A ball of ink under a cap of porcelain. */
function bead(p: Brush, x: number, y: number, r: number): void {
  p.ell(rim, x, y, r + 1.4, r + 1.4)
  p.ell(deep, x, y, r, r)
  p.ell(body, x - 0.1 * r, y - 0.1 * r, 0.84 * r, 0.84 * r)
  p.ell(lit, x - 0.25 * r, y + 0.1 * r, 0.42 * r, 0.36 * r)
  crescent(p, shellS, x, y, r + 1, 0.7 * r, 0.95 * PI, 2.05 * PI)
  crescent(p, shell, x, y, r + 0.6, 0.56 * r, 0.98 * PI, 1.95 * PI)
  crescent(p, shellL, x, y, r, 0.18 * r, 1.1 * PI, 1.6 * PI)
}

/** A comma: a head that drags its tail. */
export const quorvex: FoePainter = (still, frame) => {
  const p = frame ? movedPen(still, 0, -2.4) : still
  const sway = frame ? 5 : 0
  const tail = flat(bez(72, 44, 78, 74, 30 + sway, 94, 12), bez(30 + sway, 94, 54, 78, 46, 58, 10))
  glowing(p, rim, 1.5, (p) => {
    p.poly(deep, tail)
    p.ell(deep, 50, 42, 22, 21)
  })
  p.poly(body, flat(bez(68, 46, 72, 70, 36 + sway, 88, 12), bez(36 + sway, 88, 55, 74, 50, 56, 10)))
  p.ell(body, 48, 41, 18.6, 17.6)
  p.ell(lit, 44, 50, 10, 5)
  crescent(p, shellS, 50, 42, 23, 15, 1.02 * PI, 2.16 * PI)
  crescent(p, shell, 50, 42, 22.6, 12.6, 1.04 * PI, 2.1 * PI)
  crescent(p, shellL, 50, 42, 21.6, 3.4, 1.12 * PI, 1.62 * PI)
  curve(p, gold, bez(66, 31, 74, 44, 70, 58, 8), 1.7, 1)
  for (const [x, y, a] of [
    [70, 60, 0.35],
    [64, 71, 0.7],
    [55, 80, 1.05],
  ] as const) {
    shard(p, shellS, shellL, x, y, 9, a, 2.8)
  }
  eye(p, 40, 44, 6.6)
}

/** An ellipsis: three beads on a thread that takes its time. */
export const plintar: FoePainter = (p, frame) => {
  const [a, b] = frame ? [-3, 3] : [2, -2]
  const violet = '#b98cff'
  const thread = [
    ...bez(4, 68 + a, 10, 50, 17, 62 + a, 6),
    ...bez(17, 62 + a, 34, 42, 50, 56 + b, 8),
    ...bez(50, 56 + b, 66, 74, 83, 60 + a, 8),
  ]
  curve(p, rim, thread, 3.6, 3.6)
  curve(p, violet, thread, 1.7, 1.7)
  shard(p, violet, '#f4eeff', 5, 66 + a, 9, 2.2, 2)
  bead(p, 17, 62 + a, 10.4)
  bead(p, 83, 60 + a, 10.4)
  bead(p, 50, 56 + b, 14)
  eye(p, 46, 60 + b, 5.2, violet, '#f4eeff')
  p.snap(violet, 14, 64 + a, 2, 2)
  p.snap(violet, 80, 62 + a, 2, 2)
}

/** A footnote: an asterisk that turns to whoever doesn't read it. */
export const mirrund: FoePainter = (still, frame) => {
  const p = frame ? movedPen(still, 0, -2) : still
  const turn = frame ? 0.16 : 0
  const arm = (draw: (a: number) => void): void => {
    for (let i = 0; i < 6; i++) draw(turn - PI / 2 + (i * PI) / 3)
  }
  const at = (a: number, r: number): readonly [number, number] => [50 + r * Math.cos(a), 50 + r * Math.sin(a)]
  glowing(p, rim, 1.5, (p) => arm((a) => seg(p, deep, ...at(a, 8), ...at(a, 41), 9, 15)))
  arm((a) => {
    seg(p, shellS, ...at(a, 12), ...at(a, 41), 8, 14)
    seg(p, shell, ...at(a - 0.05, 12), ...at(a - 0.05, 40), 5, 9)
    seg(p, shellL, ...at(a - 0.12, 16), ...at(a - 0.1, 39), 1.2, 2)
    seg(p, gold, ...at(a - 0.17, 37), ...at(a + 0.17, 37), 2)
  })
  p.ell(rim, 50, 50, 17, 17)
  p.ell(body, 50, 50, 15, 15)
  p.ell(lit, 47, 46, 9, 7)
  eye(p, 49, 50, 8)
}

/** A dash: long, flat, and gone before it is read. */
export const vantrel: FoePainter = (still, frame) => {
  const p = frame ? movedPen(still, -1.6, -2) : still
  const plates = (p: Brush, colour: string, grow: number): void => {
    for (const [x0, x1, h] of [
      [12, 34, 17],
      [36, 60, 15],
      [62, 80, 12],
      [82, 95, 8],
    ] as const) {
      p.poly(colour, [x0 + 3, 50 - h / 2 - grow, x1, 50 - h / 2 - grow, x1 - 3, 50 + h / 2 + grow, x0, 50 + h / 2 + grow])
    }
  }
  glowing(p, rim, 1.4, (p) => {
    plates(p, deep, 0)
    seg(p, deep, 16, 50, 92, 50, 7, 4)
    p.poly(deep, [14, 41, 3, 50, 12, 59])
    p.poly(deep, [46, 42, 66, 24, 62, 42])
    p.poly(deep, [46, 58, 64, 76, 60, 58])
  })
  p.poly(lit, [49, 42, 65, 26, 60, 42])
  p.poly(body, [49, 58, 62, 73, 58, 58])
  seg(p, lit, 16, 50, 92, 50, 4, 2)
  plates(p, shellS, -1)
  for (const [x0, x1, y] of [
    [15, 33, 44],
    [39, 59, 45],
    [65, 79, 46],
    [84, 94, 47.6],
  ] as const) {
    p.poly(shell, [x0, y, x1, y, x1 - 2, 51, x0 - 2, 51])
    p.rect(shellL, x0, y, x1 - x0, 1.4)
  }
  for (const x of [35, 61, 81]) seg(p, gold, x + 1, 45, x - 1, 55, 1.5)
  p.poly(shell, [14, 43, 5, 50, 13, 55])
  eye(p, 18.6, 50, 3.6)
  // What it has just left behind.
  for (const [x, y, w] of [
    [70, 32, 15],
    [78, 69, 12],
  ] as const) {
    p.poly(shellD, [x + 1, y, x + w, y, x + w - 1, y + 2.6, x, y + 2.6])
  }
}

/** An exclamation mark on its ball: all shoulders and fists. */
export const drossik: FoePainter = (p, frame) => {
  const lift = frame ? -1.6 : 0
  const q = movedPen(p, 0, lift)
  bead(p, 50, 86, 10.4)
  const fist = (s: -1 | 1): void => {
    const x = (d: number): number => 50 + s * d
    glowing(q, rim, 1.2, (q) => {
      seg(q, deep, x(21), 27, x(33), 44, 8, 7)
      seg(q, deep, x(33), 44, x(28), 60, 7, 8)
      q.ell(deep, x(28), 62, 7, 6.4)
    })
    seg(q, lit, x(21), 26, x(32), 43, 3, 2.6)
    q.poly(shellS, [x(28), 43, x(38), 42, x(34), 57, x(24), 57])
    q.poly(shell, [x(30), 44, x(36), 43, x(33), 54, x(27), 55])
    q.ell(shell, x(28), 62, 5.6, 5)
    for (const d of [25, 28, 31]) q.rect(shellD, x(d) - 0.6, 61, 1.2, 4)
  }
  const torso = [24, 18, 76, 18, 72, 34, 59, 70, 50, 74, 41, 70, 28, 34]
  glowing(q, rim, 1.4, (q) => q.poly(deep, torso))
  q.poly(body, [30, 22, 70, 22, 66, 36, 56, 68, 44, 68, 34, 36])
  q.poly(shellS, [25, 17, 75, 17, 71, 33, 60, 40, 50, 43, 40, 40, 29, 33])
  q.poly(shell, [26, 18, 62, 18, 58, 33, 50, 38, 40, 37, 30, 31])
  q.poly(shellL, [27, 18, 52, 18, 50, 21, 29, 22])
  q.poly(shellS, [38, 46, 62, 46, 58, 56, 42, 56])
  q.poly(shell, [40, 47, 55, 47, 53, 54, 43, 54])
  q.poly(shell, [44, 60, 56, 60, 53, 68, 47, 68])
  curve(q, gold, bez(30, 30, 50, 48, 70, 30, 12), 1.8, 1.8)
  for (const s of [-1, 1] as const) fist(s)
  // The head sinks between the shoulders.
  glowing(q, rim, 1.2, (q) => q.poly(deep, [40, 10, 60, 10, 62, 22, 56, 28, 44, 28, 38, 22]))
  for (const s of [-1, 1]) {
    shard(q, rim, undefined, 50 + 9 * s, 12, 14, -PI / 2 + 0.5 * s, 4.4)
    shard(q, shell, shellL, 50 + 9 * s, 12, 12.4, -PI / 2 + 0.5 * s, 3)
  }
  q.poly(shell, [41, 11, 59, 11, 60, 18, 50, 21, 40, 18])
  q.snap(gold, 43, 21, 4, 2)
  q.snap(gold, 53, 21, 4, 2)
}

/** A question mark: a long neck bent over, and its point far below. */
export const skelbory: FoePainter = (p, frame) => {
  const lift = frame ? -2 : 0
  const q = movedPen(p, 0, lift)
  const violet = '#c48aff'
  bead(p, 50, 87, 9)
  const neck = [
    ...bez(26, 34, 26, 8, 52, 8, 10),
    ...bez(52, 8, 80, 9, 78, 32, 10),
    ...bez(78, 32, 76, 48, 56, 52, 8),
    ...bez(56, 52, 49, 55, 50, 70, 6),
  ]
  glowing(q, rim, 1.4, (q) => {
    curve(q, deep, neck, 15, 11)
    q.poly(deep, [43, 68, 57, 68, 53, 76, 47, 76])
  })
  curve(q, shellS, neck, 12.6, 9)
  curve(
    q,
    shell,
    neck.map(([x, y]) => [x - 1.2, y - 1.4]),
    8,
    5.4,
  )
  for (const i of [5, 10, 15, 20, 25, 30]) {
    const [x, y] = neck[i]!
    const [nx, ny] = neck[i + 1]!
    const [dx, dy] = [nx - x, ny - y]
    const length = Math.hypot(dx, dy) || 1
    const [ux, uy] = [(-dy / length) * 6, (dx / length) * 6]
    seg(q, shellD, x - ux, y - uy, x + ux, y + uy, 1.2)
    if (i < 28) shard(q, violet, '#f4eeff', x - 1.1 * ux, y - 1.1 * uy, 7, Math.atan2(-uy, -ux), 2)
  }
  // It looks out from under its own crook.
  glowing(q, rim, 1.3, (q) => q.poly(deep, [14, 30, 37, 26, 40, 40, 32, 50, 20, 50, 12, 41]))
  q.poly(shell, [15, 31, 36, 27, 38, 34, 14, 40])
  q.poly(shellL, [16, 31, 36, 27, 36, 29, 16, 34])
  q.poly(body, [15, 41, 38, 36, 37, 41, 31, 48, 21, 48])
  eye(q, 25, 41.6, 4.4, violet, '#f4eeff')
}

/** What both the paragraph and their lord have for hands. */
export function claws(p: Pen, x: number, y: number, s: number, reach: number): void {
  for (const [d, a] of [
    [-5, 0.34],
    [0, 0],
    [5, -0.3],
  ] as const) {
    shard(p, rim, undefined, x + d, y, reach + 1.6, PI / 2 + a * s, 3.8)
    shard(p, shell, shellL, x + d, y, reach, PI / 2 + a * s, 2.6)
  }
}
