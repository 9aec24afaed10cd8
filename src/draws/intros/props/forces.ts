// Lightning, wind, ice and fire.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { arc, cl, ell, eOut, hx, lerp, lighter, path, poly, rgba, addGlow, stageEdges } = Kit
const { sin, floor, PI } = Math

/** Lightning with a white core; every seed is another zigzag. */
export function zig(
  g: Context,
  x0: number,
  y0: number,
  x1: number,
  y1: number,
  seed: number,
  col: string,
  w: number,
  a: number,
): void {
  if (a <= 0) return
  const points = [x0, y0]
  for (let i = 1; i < 7; i++) points.push(lerp(x0, x1, i / 7) + 24 * (hx(i, seed, 3) - 0.5), lerp(y0, y1, i / 7))
  points.push(x1, y1)
  lighter(g, () => {
    path(g, rgba(col, 0.4 * a), w + 4, points)
    path(g, rgba('#ffffff', a), Math.max(1, w - 1), points)
  })
}

export function petals(g: Context, T: number, n: number, seed: number, col: string, a = 1): void {
  const [left, right] = stageEdges(g)
  for (let i = 0; i < n; i++) {
    const x = lerp(left, right, hx(i, 1, seed)) + 8 * sin(2 * T + i)
    ell(g, rgba(i % 3 ? col : '#ffffff', a), x, Kit.LH * ((0.4 * T + hx(i, 2, seed)) % 1), 2.4, 1.3, 2 * T + i)
  }
}

/** Flat rings of wind around the point. */
export function swirl(
  g: Context,
  T: number,
  x: number,
  y: number,
  inner: number,
  outer: number,
  col: string,
  a: number,
  n = 4,
): void {
  lighter(g, () => {
    for (let i = 0; i < n; i++) {
      const [r, from] = [lerp(inner, outer, i / n), 3 * T + i]
      arc(g, rgba(col, cl(a - 0.15 * i)), 2, x, y, r, 0.3 * r, from, from + 1.4 * PI)
    }
  })
}

/** Ice that shoots up from left to right as `k` runs from 0 to 1. */
export function spikes(g: Context, left: number, right: number, y: number, height: number, k: number, seed: number): void {
  for (let i = 0; i < 9; i++) {
    const x = lerp(left, right, i / 8)
    const h = height * (0.6 + 0.4 * hx(i, 1, seed)) * eOut(2 * k - i / 9)
    poly(g, '#bfe8ff', [x - 0.2 * h, y, x, y - h, x + 0.2 * h, y])
    poly(g, '#ffffff', [x, y, x, y - h, x + 0.06 * h, y])
  }
}

export function fireWall(g: Context, T: number, left: number, right: number, y: number, height: number, a: number): void {
  if (a <= 0) return
  addGlow(g, (left + right) / 2, y - 0.4 * height, 0.6 * (right - left), '#ff6a20', 0.45 * a)
  lighter(g, () => {
    for (let i = 0; i < 14; i++) {
      const x = lerp(left, right, i / 13)
      const h = height * (0.5 + 0.5 * hx(i, floor(10 * T), 9))
      const sway = 4 * sin(8 * T + i)
      poly(g, rgba(i % 2 ? '#ff4a1a' : '#ffb040', a), [
        x - 9,
        y,
        x - 8 - sway / 2,
        y - 0.35 * h,
        x + sway,
        y - h,
        x + 7 - sway / 2,
        y - 0.4 * h,
        x + 9,
        y,
      ])
    }
  })
}

/** A whirlwind full of price tags, which grows from the point as `k` runs from 0 to 1. */
export function saleWind(g: Context, T: number, x: number, y: number, k: number, tags = 14): void {
  if (k <= 0) return
  for (let i = 0; i < 6; i++)
    swirl(g, 3 * T + i, x + 5 * sin(6 * T + i), y - 30 * i * k, (18 + 9 * i) * k, (34 + 14 * i) * k, '#5fe0a8', 0.8, 2)
  for (let i = 0; i < tags; i++) {
    const [up, angle] = [hx(i, 1, 61), 6 * T + 2.4 * i]
    Kit.placed(
      g,
      x + (24 + 66 * up) * k * Math.cos(angle),
      y - 160 * up * k + 12 * sin(angle),
      sin(angle),
      k * (1 + 0.3 * sin(angle)),
      () => {
        poly(g, i % 2 ? '#ffe050' : '#ffffff', [-9, 0, -5, -5, 8, -5, 8, 5, -5, 5])
        path(g, '#c8242e', 1.2, [-1, 3.4, 4, -3.4])
        Kit.rect(g, '#c8242e', -2.4, -3.4, 2.4, 2.4)
        Kit.rect(g, '#c8242e', 3.4, 1, 2.4, 2.4)
      },
    )
  }
}

/** A golden cross-stitch sewn across the stage, or between two columns, as `k` runs from 0 to 1, with the needle at its head. */
export function seam(g: Context, y: number, k: number, [left, right] = stageEdges(g)): void {
  if (k <= 0) return
  const head = lerp(left, right + 60, k)
  for (const [col, w] of [
    ['#5a3408', 4],
    ['#ffd850', 2],
  ] as const) {
    for (let x = left; x < head - 16; x += 24) for (const up of [-8, 8]) path(g, col, w, [x, y + up, x + 16, y - up])
  }
  Kit.placed(g, head, y, 0.7 * sin(40 * k), 1, () => {
    poly(g, '#f0f4ff', [-26, -2.4, -8, -3, 34, 0, -8, 3, -26, 2.4])
    Kit.rect(g, '#5a3408', -23, -0.8, 9, 1.6)
  })
}

/** Hearts that rise over the whole stage. */
export function risingHearts(g: Context, T: number, n: number, a: number): void {
  const [left, right] = stageEdges(g)
  for (let i = 0; i < n; i++) {
    const k = (0.3 * T + hx(i, 1, 63)) % 1
    Kit.heart(
      g,
      lerp(left, right, hx(i, 2, 63)) + 6 * sin(3 * T + i),
      210 - 190 * k,
      3 + 3 * hx(i, 3, 63),
      i % 3 ? '#ff7ab8' : '#ffe080',
      a * Kit.hump(k),
    )
  }
}
