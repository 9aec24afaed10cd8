// What drifts, flutters and falls through an entrance.
import type { Context } from '../../../art/canvas.ts'
import { butterfly, eOut, hx, LH, rect, rgba } from '../../../cine/cut-ins/kit.ts'
import { across } from '../path-fx.ts'

const { sin, cos, PI, round } = Math
const CONFETTI = ['#ff6a5a', '#ffe060', '#6ac8ff', '#7ae08a', '#ff9ad0']

export function petals(g: Context, T: number, n: number, seed: number, a = 0.9): void {
  for (let i = 0; i < n; i++) {
    const phase = (0.16 * T + hx(i, seed, 1)) % 1
    const [x, y] = [round(across(g, hx(i, seed, 2)) + 12 * sin(1.3 * T + i)), round(LH * phase)]
    const col = rgba(i % 3 ? '#ffd8e4' : '#ff9ab8', a * sin(PI * phase))
    const flat = sin(3 * T + i) > 0
    rect(g, col, x, y, flat ? 3 : 2, 2)
    if (flat) rect(g, col, x + 1, y - 1, 1, 1)
    else rect(g, col, x + 2, y - 1, 1, 3)
  }
}

/** They circle the point; `scatter` up to 1 throws them outward. */
export function butterflies(g: Context, T: number, n: number, cx: number, cy: number, rx: number, ry: number, scatter = 0): void {
  for (let i = 0; i < n; i++) {
    const phase = T * (0.4 + 0.5 * hx(i, 1, 61)) + 6 * hx(i, 2, 61)
    const k = 1 + scatter * (1.5 + hx(i, 3, 61))
    const [x, y] = [cx + cos(1.3 * phase + i) * rx * hx(i, 4, 61) * k, cy + sin(1.7 * phase + i) * ry * k]
    butterfly(g, x, y, 2.5 + 3 * hx(i, 5, 61), 14 * T + i, i % 3 ? '#8a6aff' : '#d0b8ff', 0.85)
  }
}

/** Plus signs that rise from a line `w` wide. */
export function crosses(g: Context, T: number, x: number, y: number, w: number, n: number, col: string): void {
  for (let i = 0; i < n; i++) {
    const phase = (0.32 * T + hx(i, 1, 41)) % 1
    const [cx, cy] = [round(x + (hx(i, 2, 41) - 0.5) * w), round(y - 170 * phase)]
    const ink = rgba(col, 0.8 * sin(PI * phase))
    rect(g, ink, cx - 3, cy, 7, 1)
    rect(g, ink, cx, cy - 3, 1, 7)
  }
}

/** It bursts from the point as `k` runs from 0 to 1, or falls over the whole stage. */
export function confetti(g: Context, T: number, x: number, y: number, n: number, k: number, fall = false): void {
  for (let i = 0; i < n; i++) {
    const angle = 2 * PI * hx(i, 1, 71)
    const reach = (30 + 110 * hx(i, 2, 71)) * eOut(k)
    const px = fall ? across(g, hx(i, 3, 71)) + 6 * sin(2 * T + i) : x + reach * cos(angle)
    const py = fall ? (LH * hx(i, 5, 71) + T * (24 + 20 * hx(i, 4, 71))) % LH : y + reach * sin(angle) + 40 * k * k
    rect(g, CONFETTI[i % 5], round(px), round(py), Math.abs(cos(6 * T + i)) > 0.5 ? 3 : 1, 2)
  }
}
