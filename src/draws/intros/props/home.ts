// Props of the train's parlour and of the space outside its windows.
import type { Context } from '../../../art/canvas.ts'
import { addGlow, arc, ell, hx, lighter, path, placed, poly, prop, rect, rgba, ring, vgrad } from '../../../cine/cut-ins/kit.ts'
import { clip } from '../motion.ts'

const { sin, cos, PI } = Math
const GOLD = '#d8a848'
export const COFFEE = '#3a1c0c'

const paintedCup = prop((g) => {
  const china = '#f6f0e4'
  const shade = '#cfc4b4'
  ell(g, shade, 0, -0.3, 8.5, 1.9)
  ell(g, china, 0, -0.8, 8.5, 1.6)
  arc(g, china, 1.2, 5.6, -5.4, 2.6, 2.2, -PI / 2, 0.7 * PI)
  poly(g, china, [-5.5, -9, 5.5, -9, 5, -4, 3, -1, -3, -1, -5, -4])
  poly(g, shade, [3, -9, 5.5, -9, 5, -4, 3, -1, -2.6, -1, 1.4, -2, 2.8, -4.4])
  ell(g, GOLD, 0, -9, 5.6, 1.6)
  ell(g, COFFEE, 0, -8.9, 4.7, 1.1)
})

/** A cup on its saucer, standing on the point. */
export function cup(g: Context, x: number, y: number, s: number): void {
  placed(g, x, y, 0, s, () => ell(g, 'rgba(0, 0, 0, 0.35)', 0.5, 0.7, 9.5, 2))
  paintedCup(g, x, y, { s })
}

/** Where the spout of a pot ends. */
export const potMouth = (x: number, y: number, rot: number): [x: number, y: number] => [
  x - 27 * cos(rot) + 15 * sin(rot),
  y - 27 * sin(rot) - 15 * cos(rot),
]

const paintedPot = prop((g) => {
  const bright = '#f0cc70'
  const wood = '#4a2a18'
  arc(g, wood, 3, 12, -1, 9, 8, -PI / 2, PI / 2)
  poly(g, GOLD, [-11, 8, -19, 2, -23, -10, -28, -14, -26, -16, -20, -12, -16, -2, -10, 0])
  poly(g, '#c08c34', [-8, -12, 8, -12, 13, 6, 11, 12, -11, 12, -13, 6])
  poly(g, bright, [-8, -12, 0, -12, 0, 12, -11, 12, -13, 6])
  path(g, '#fff6d0', 2, [-5, -9, -8, 7])
  ell(g, wood, 0, -13, 9, 3)
  ell(g, bright, 0, -17, 2, 2)
})

export function pot(g: Context, x: number, y: number, rot: number): void {
  paintedPot(g, x, y, { rot })
}

/** Three wisps that rise from the point. */
export function steam(g: Context, T: number, x: number, y: number, height: number, a: number): void {
  for (let i = -1; i <= 1; i++) {
    const at = (k: number): number[] => [x + height * (0.12 * i + 0.12 * k * sin(7 * k - 3 * T + 2 * i)), y - height * k]
    for (let j = 0; j < 8; j++) {
      path(g, rgba('#fff4e8', a * sin((PI * (j + 0.5)) / 8)), height > 24 ? 2 : 1, [...at(j / 8), ...at((j + 1) / 8)])
    }
  }
}

const paintedSuitcase = prop((g) => {
  const outline = '#2a1014'
  path(g, outline, 2, [-6, -31, -5, -36, 5, -36, 6, -31])
  rect(g, outline, -19, -31, 38, 31)
  rect(g, '#a02c2c', -18, -30, 36, 29)
  rect(g, '#d05848', -18, -30, 36, 2)
  rect(g, GOLD, -18, -17, 36, 3)
  for (const strap of [-12, 9]) rect(g, '#b8883a', strap, -30, 3, 29)
})

export function suitcase(g: Context, x: number, y: number): void {
  placed(g, x, y, 0, 1, () => ell(g, 'rgba(0, 0, 0, 0.35)', 0, 0, 23, 3))
  paintedSuitcase(g, x, y)
}

/** A band of night with `n` stars, which streak past while the train is `moving`. */
export function windowStars(g: Context, T: number, x: number, y: number, w: number, h: number, n: number, moving = true): void {
  clip(g, x, y, w, h, () => {
    vgrad(
      g,
      y,
      y + h,
      [
        [0, '#050820'],
        [1, '#1c2058'],
      ],
      x,
      w,
    )
    for (let i = 0; i < n; i++) {
      const near = hx(i, 73, 1)
      const way = (hx(i, 73, 2) * (w + 20) + (moving ? T * (30 + 130 * near) : 0)) % (w + 20)
      const length = moving ? 1 + Math.round(12 * near * near) : 1
      rect(g, rgba('#dce8ff', 0.35 + 0.6 * near), Math.round(x + w - way), Math.round(y + h * hx(i, 73, 3)), length, 1)
    }
  })
}

/** A small asteroid that tumbles. */
export function rock(g: Context, x: number, y: number, r: number, T: number, col: string): void {
  placed(g, x, y, 1.3 * T, r, () => {
    poly(g, col, [-1, -0.3, -0.4, -0.95, 0.5, -0.8, 1, 0, 0.55, 0.85, -0.55, 0.8])
    poly(g, 'rgba(0, 0, 0, 0.3)', [1, 0, 0.55, 0.85, -0.55, 0.8, 0.1, 0.2])
    poly(g, 'rgba(255, 255, 255, 0.25)', [-1, -0.3, -0.4, -0.95, 0.5, -0.8, -0.2, -0.3])
  })
}

export function blackHole(g: Context, x: number, y: number, r: number, T: number): void {
  addGlow(g, x, y, 3.4 * r, '#8a50f0', 0.7)
  placed(g, x, y, -0.35 + 0.05 * sin(0.3 * T), 1, () => {
    arc(g, '#c8a8ff', 0.28 * r, 0, 0, 2.2 * r, 0.55 * r)
    ell(g, '#000000', 0, 0, r, r)
    ring(g, '#ffffff', 1, 0, 0, r)
    arc(g, '#ffe0f4', 0.28 * r, 0, 0, 2.2 * r, 0.55 * r, 0, PI)
  })
}

/** `n` arcs of light that run round the point. */
export function orbit(g: Context, x: number, y: number, rx: number, ry: number, T: number, col: string, a: number, n = 3): void {
  lighter(g, () => {
    for (let i = 0; i < n; i++) {
      const from = T * (1.2 + 0.4 * i) + i
      const size = 1 + 0.35 * i
      arc(g, rgba(col, a * (1 - 0.22 * i)), 1, x, y, rx * size, ry * size, from, from + 4.2)
    }
  })
}

/** Stars at the origin plus `s` times each point; the lines between them appear in turn as `k` runs from 0 to 1. */
export function constellation(
  g: Context,
  points: readonly (readonly [number, number])[],
  segments: readonly (readonly [from: number, to: number])[],
  k: number,
  col: string,
  ox: number,
  oy: number,
  s: number,
): void {
  const stars = points.map(([x, y]) => [ox + s * x, oy + s * y] as const)
  lighter(g, () => {
    for (const [i, [from, to]] of segments.entries()) {
      const share = Math.min(1, k * segments.length - i)
      const [[x0, y0], [x1, y1]] = [stars[from], stars[to]]
      if (share > 0) path(g, rgba(col, 0.75), 1, [x0, y0, x0 + (x1 - x0) * share, y0 + (y1 - y0) * share])
    }
    for (const [x, y] of stars) {
      addGlow(g, x, y, 4, col, 0.7)
      rect(g, '#ffffff', Math.round(x), Math.round(y), 1, 1)
    }
  })
}

/** A display case on its base, whose top is at the point. */
export function sitCase(g: Context, x: number, y: number, lift: number, lit: number): void {
  const lilac = '#c8a8ff'
  const top = y - 104 - lift
  addGlow(g, x, y - 50, 46, '#9a60ff', 0.35 * lit)
  rect(g, '#2c1c4c', x - 22, y, 44, 14)
  rect(g, '#5a4090', x - 22, y, 44, 2)
  rect(g, rgba(lilac, 0.12), x - 20.5, top, 41, 104)
  path(g, rgba(lilac, 0.8), 1, [x - 20.5, top, x + 20.5, top, x + 20.5, top + 104, x - 20.5, top + 104, x - 20.5, top])
  path(g, rgba('#ffffff', 0.6), 1, [x - 15.5, top + 6, x - 15.5, top + 48])
}

/** An instant photograph; `picture` paints its window, whose middle is the origin. */
export function snap(
  g: Context,
  x: number,
  y: number,
  w: number,
  h: number,
  rot: number,
  picture: (w: number, h: number) => void,
): void {
  placed(g, x, y, rot, 1, () => {
    rect(g, '#2a2430', -w / 2 - 1, -h / 2 - 1, w + 2, h + 2)
    rect(g, '#f8f2e4', -w / 2, -h / 2, w, h)
    g.translate(0, -4)
    clip(g, 3 - w / 2, 7 - h / 2, w - 6, h - 14, () => picture(w - 6, h - 14))
  })
}

const paintedCamera = prop((g) => {
  rect(g, '#ff6aa0', 5, -9.5, 4, 2)
  rect(g, '#f8a8c8', -11, -7.5, 22, 15)
  rect(g, '#d07098', -11, 4, 22, 3.5)
  rect(g, '#fff4e0', -9.5, -6, 4, 3)
  ell(g, '#2a2438', 0, 0, 5.2, 5.2)
  ell(g, '#4a90e0', 0, 0, 3.2, 3.2)
  ell(g, '#ffffff', -1.2, -1.2, 1, 1)
})

export function camera(g: Context, x: number, y: number, rot: number, s: number): void {
  paintedCamera(g, x, y, { s, rot })
}
