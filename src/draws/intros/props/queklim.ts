// Props of the snowbound city and the mines under it.
import { type Context, shade } from '../../../art/canvas.ts'
import { addGlow, crystal, ell, hx, LH, path, placed, poly, prop, rect, rgba, ring, thing } from '../../../cine/cut-ins/kit.ts'
import { pass } from '../motion.ts'
import type { IntroParams } from '../table.ts'
import { star4 } from '../ticket.ts'

const { sin, cos, PI } = Math
const POLE = '#3a3440'

export function flag(
  g: Context,
  T: number,
  x: number,
  top: number,
  w: number,
  h: number,
  [cloth, band, hem]: readonly [cloth: string, band: string, hem?: string],
): void {
  const wave = (j: number): number => (sin(0.6 * j - 5 * T) * 5 * j) / 10
  for (let j = 0; j < 10; j++) {
    const [left, right] = [x + (j * w) / 10, x + ((j + 1) * w) / 10 + 0.5]
    const [a, b] = [top + wave(j), top + wave(j + 1)]
    const strip = (col: string, from: number, to: number): void =>
      poly(g, col, [left, a + from, right, b + from, right, b + to, left, a + to])
    strip(j % 2 ? cloth : shade(cloth, -0.06), 0, h)
    strip(band, 0.38 * h, 0.6 * h)
    if (hem) strip(hem, h - 2, h)
  }
  rect(g, POLE, x - 1, top - 4, 2, LH - top + 4)
}

/** `n` splinters of ice that float round the point. */
export function shards(g: Context, T: number, x: number, y: number, n: number, radius: number, col: string, a: number): void {
  for (let i = 0; i < n; i++) {
    const angle = (2 * PI * i) / n + 0.5 * T
    const way = radius * (0.7 + 0.3 * hx(i, 75, 1))
    const size = 7 + 6 * hx(i, 75, 2)
    placed(g, x + way * cos(angle), y + way * sin(angle), angle, 1, () => {
      crystal(g, -size / 2, 0, size, 0, a)
      poly(g, rgba(col, 0.6 * a), [-size / 2, 0, 0, 0.2 * size, size / 2, 0])
    })
  }
}

export function gear(g: Context, x: number, y: number, r: number, angle: number, col: string): void {
  const teeth = Math.max(8, Math.round(r / 3))
  const points: number[] = []
  for (let i = 0; i < 4 * teeth; i++) {
    const reach = i % 4 < 2 ? r : 0.82 * r
    points.push(reach * cos((i * PI) / (2 * teeth)), reach * sin((i * PI) / (2 * teeth)))
  }
  placed(g, x, y, angle, 1, () => {
    poly(g, col, points)
    ring(g, shade(col, 0.15), 1, 0, 0, 0.7 * r)
    for (let i = 0; i < 5; i++)
      ell(g, shade(col, -0.5), 0.45 * r * cos(0.4 * PI * i), 0.45 * r * sin(0.4 * PI * i), 0.13 * r, 0.13 * r)
    ell(g, shade(col, 0.25), 0, 0, 0.16 * r, 0.16 * r)
  })
}

export function crate(g: Context, x: number, y: number, w: number, h: number, col: string): void {
  rect(g, shade(col, -0.55), x, y, w, h)
  rect(g, col, x + 1, y + 1, w - 2, h - 2)
  rect(g, shade(col, -0.25), x + 4, y + 4, w - 8, h - 8)
  path(g, col, 3, [x + 4, y + h - 4, x + w - 4, y + 4])
  rect(g, shade(col, 0.25), x + 1, y + 1, w - 2, 1)
}

const paintedBarrel = prop((g, { top }: { top?: 'lid' | 'open' }) => {
  const hoop = '#34303a'
  poly(g, '#8a5a30', [-15, 0, -17.4, -8, -18, -15, -17.4, -22, -15, -30, 15, -30, 17.4, -22, 18, -15, 17.4, -8, 15, 0])
  poly(g, '#ac7844', [-15, 0, -17.4, -8, -18, -15, -17.4, -22, -15, -30, -5, -30, -6, -15, -5, 0])
  for (const stave of [-10, 2, 9]) path(g, '#6a4222', 0.6, [stave, 0, 1.2 * stave, -15, stave, -30])
  for (const height of [-24, -9]) rect(g, hoop, -17.5, height, 35, 2.5)
  if (!top) return
  ell(g, '#6a4222', 0, -30, 15.5, 3.4)
  ell(g, top === 'lid' ? '#c08c54' : '#1a100a', 0, -30.2, 13.8, 2.4)
})

/** Standing on the point. */
export function barrel(g: Context, x: number, y: number, s: number, rot = 0, top?: 'lid' | 'open'): void {
  paintedBarrel(g, x, y, { s, rot, top })
}

/** An amplifier whose speaker jumps with `beat`. */
export function amp(g: Context, x: number, y: number, w: number, h: number, beat: number): void {
  const r = 0.34 * Math.min(w, h - 8) * (1 + 0.12 * beat)
  const [cx, cy] = [x + w / 2, y + 4 + h / 2]
  rect(g, '#4a4858', x, y, w, h)
  rect(g, '#18161e', x + 1, y + 1, w - 2, h - 2)
  rect(g, '#8a8698', x + 3, y + 3, w - 6, 4)
  for (let knob = 5; knob < w - 6; knob += 5) rect(g, knob === 5 ? '#ff4a4a' : '#18161e', x + knob, y + 4, 2, 2)
  ell(g, '#34323e', cx, cy, r, r)
  ring(g, rgba('#a8c0ff', 0.35 + 0.6 * beat), 1, cx, cy, r)
  ell(g, '#0c0a10', cx, cy, 0.4 * r, 0.4 * r)
}

const paintedGuitar = prop((g) => {
  const body = '#2a58d8'
  ell(g, body, -5, 0, 13, 12)
  ell(g, body, 8, 0, 9, 9)
  ell(g, '#f4f4f8', 1, 3, 8, 5)
  rect(g, '#16161c', 8, -2, 50, 4)
  rect(g, '#a8a8b4', 57, -3, 9, 6)
  for (const string of [-1.3, 0, 1.3]) path(g, rgba('#ffffff', 0.7), 0.5, [-10, string, 60, string])
})

/** The middle of its body is at the point; the neck points along `rot`. */
export function guitar(g: Context, x: number, y: number, rot: number, s = 1): void {
  paintedGuitar(g, x, y, { s, rot })
}

/** Its blade sweeps back to the left from the head at (x1, y1). */
export function scythe(g: Context, x0: number, y0: number, x1: number, y1: number, glow: number, s = 1): void {
  const edge = new Path2D('M0 4Q-36 -8 -64 20')
  path(g, '#3a2464', 3 * s, [x0, y0, x1, y1])
  path(g, '#a484e0', s, [x0 - s, y0, x1 - s, y1])
  placed(g, x1, y1, 0, s, () => {
    addGlow(g, 0, 0, 34, '#9a60ff', 0.6 * glow)
    g.fillStyle = '#7a48e0'
    g.fill(new Path2D('M2 -6Q-42 -20 -64 20Q-36 -8 0 4Z'))
    g.strokeStyle = '#dcc8ff'
    g.lineWidth = 1.5
    g.stroke(edge)
    ell(g, '#e0b048', 0, -1, 3.5, 5.5)
    g.globalCompositeOperation = 'lighter'
    g.strokeStyle = rgba('#c8a0ff', 0.8 * glow)
    g.lineWidth = 3
    g.stroke(edge)
  })
}

const REGION = [0.1, 0.7, 0.22, 0.42, 0.4, 0.3, 0.58, 0.36, 0.72, 0.22, 0.9, 0.4, 0.84, 0.74, 0.6, 0.86, 0.3, 0.84, 0.1, 0.7]

/** A screen with a map of the front. */
export function tactical(g: Context, T: number, x: number, y: number, w: number, h: number): void {
  const ink = '#6ac0ff'
  rect(g, '#1c2a54', x - 3, y - 3, w + 6, h + 6)
  rect(g, '#081a44', x, y, w, h)
  for (let dx = 14; dx < w; dx += 14) rect(g, rgba(ink, 0.16), x + dx, y, 1, h)
  for (let dy = 14; dy < h; dy += 14) rect(g, rgba(ink, 0.16), x, y + dy, w, 1)
  const outline = REGION.map((share, i) => (i % 2 ? y + share * h : x + share * w))
  path(g, rgba(ink, 0.85), 1, outline)
  const scan = Math.floor(((0.7 * T) % 1) * h)
  rect(g, rgba(ink, 0.14), x, y + Math.max(0, scan - 6), w, Math.min(6, scan))
  rect(g, rgba(ink, 0.7), x, y + scan, w, 1)
}

/** The banner of the resistance. */
export const kalvoss = thing((g) => {
  poly(g, '#8a1c20', [0, 0, 44, 0, 44, 44, 22, 58, 0, 44])
  rect(g, '#2a2020', -3, -1, 50, 3)
  poly(g, '#ff8a30', [23, 8, 27, 20, 31, 16, 33, 31, 28, 40, 16, 40, 11, 31, 15, 19, 18, 23])
  poly(g, '#ffe060', [22, 23, 27, 33, 24, 39, 20, 39, 17, 33])
})

/** The flag of the miners' children, with its mole. */
export function zunthekFlag(g: Context, T: number, x: number, y: number): void {
  const sway = 2 * sin(3 * T)
  poly(g, '#f0c838', [x, y + 2, x + 50, y + 2 + sway, x + 50, y + 42 + sway, x, y + 42])
  rect(g, '#6a4222', x - 1, y, 2, 90)
  placed(g, x + 25, y + 22 + sway / 2, 0, 1, () => {
    ell(g, '#8a6420', 0, 0, 14, 13)
    ell(g, '#fff0d4', 0, 0, 13, 12)
    for (const side of [-1, 1]) ell(g, '#2a1c18', 5.5 * side, -3, 1.6, 2)
    ell(g, '#d0a070', 0, 4.5, 6.5, 4.5)
    ell(g, '#ff7a98', 0, 2.5, 2.8, 2)
  })
}

/** The pass under its clip, and a signature that is written as `k` runs from 0 to 1. */
export function clipboard(g: Context, x: number, y: number, rot: number, k: number, P: IntroParams): void {
  placed(g, x, y, rot, 1, () => {
    rect(g, '#7a5030', -26, -34, 52, 68)
    rect(g, '#f6eeda', -22, -29, 44, 59)
    for (let i = 0; i < 6; i++) rect(g, '#c4c0b8', -18, -7 + 7 * i, 36, 1)
    pass(g, P, 0, -19, { s: 1.3, glow: 0.4 })
    rect(g, '#9a9aa6', -9, -37, 18, 9)
    const strokes: number[][] = [[], []]
    for (let i = 0; i <= 24 * k; i++) {
      const second = i > 12 ? 1 : 0
      strokes[second].push(-16 + 1.4 * i - 17 * second, 4 + 2 * sin(1.7 * i) + 7 * second)
    }
    for (const stroke of strokes) path(g, '#1c2a74', 1, stroke)
  })
}

/** An open folder. */
export function folder(g: Context, x: number, y: number, w: number, h: number): void {
  const edge = '#6a4c24'
  rect(g, edge, x + 3, y - 6, 0.22 * w + 2, 6)
  rect(g, '#c8a468', x + 4, y - 5, 0.22 * w, 5)
  rect(g, edge, x - 1, y - 1, w + 2, h + 2)
  rect(g, '#dcbc80', x, y, w, h)
  rect(g, edge, Math.round(x + w / 2), y, 1, h)
  for (const half of [0.06, 0.56]) {
    for (let i = 1; i <= 5; i++) rect(g, '#a8884c', x + half * w, Math.round(y + (i * h) / 6), 0.38 * w, 1)
  }
}

export function stamp(g: Context, x: number, y: number, s: number, a: number): void {
  if (a <= 0) return
  const ink = rgba('#d02830', a)
  placed(g, x, y, -0.18, s, () => {
    g.strokeStyle = ink
    g.lineWidth = 2
    g.strokeRect(-20, -10, 40, 20)
    star4(g, -11, 0, 6.5, ink)
    rect(g, ink, -2, -5, 18, 3)
    rect(g, ink, -2, 2, 13, 3)
  })
}
