// The props of the combo attacks' films.
import type { Context } from '../../../art/canvas.ts'
import { eOut, rgba } from '../../../art/numbers.ts'
import { ell, glow, lighter, line, path, poly, rect, ring } from '../../../art/shapes.ts'
import { sparks } from '../../kit/effects.ts'
import { prop } from '../../kit/prop.ts'
import { heart, puffs, tickedRing } from './props.ts'
import { FLOOR } from './stage.ts'

/** Keeps what is drawn from now on inside the polygon through x, y, x, y, … */
export function clipPoly(g: Context, points: readonly number[]): void {
  g.beginPath()
  for (let i = 0; i < points.length; i += 2) g.lineTo(points[i], points[i + 1])
  g.closePath()
  g.clip()
}

export const heartFx = (g: Context, x: number, y: number, s: number, a: number): void => heart(g, x, y, s, '#ff7ab8', a)

/** `n` rings of runes that stack up above the point as `k` grows. */
export function circles(g: Context, T: number, x: number, y: number, n: number, k: number, a: number): void {
  lighter(g, () => {
    for (let i = 0; i < n; i++) {
      const grown = eOut((k - 0.16 * i) / 0.4)
      if (grown <= 0) continue
      const ink = rgba(i % 2 ? '#ff6a5a' : '#ffb070', a * grown)
      tickedRing(g, ink, x, y - 15 * i, (36 + 10 * i) * grown, (9 + 2.4 * i) * grown, (i % 2 ? -1.6 : 1.6) * T, 0.76, 10)
    }
  })
}

/** An explosion with sparks while `k` runs from 0 to 1. */
export function blast(g: Context, T: number, x: number, y: number, k: number): void {
  const r = 18 + 130 * eOut(k)
  lighter(g, () => {
    glow(g, x, y, 1.4 * r, '#ff6a20', 0.9 * (1 - 0.6 * k))
    glow(g, x, y, 0.55 * r, '#fff4d0', 1 - k)
    ring(g, rgba('#ffd8a0', 1 - k), 3, x, y, r)
  })
  puffs(g, x, y, r, k, 0.55)
  sparks(g, T, x, y, 22, 13, '#ffb050', 130)
}

const sixStrings = prop((g) => {
  ell(g, '#2a50d0', -11, 0, 11, 9)
  ell(g, '#2a50d0', 0, 0, 15, 11)
  rect(g, '#1a1a22', 4, -2, 50, 4)
  rect(g, '#d8d8e0', 52, -4, 8, 6)
  for (const string of [-1, 0, 1]) line(g, rgba('#ffffff', 0.7), 1, -10, string, 54, string)
})

/** Its neck points along `rot`. */
export const guitar = (g: Context, x: number, y: number, rot: number, flip = false, s = 1): void =>
  sixStrings(g, x, y, { s, flip, rot: flip ? -rot : rot })

const daily = prop((g) => {
  rect(g, '#e8e2d0', -14, -10, 28, 20)
  rect(g, '#1a1a22', -12, -8, 24, 3)
  for (const column of [-12, 1]) for (const row of [-2, 3]) rect(g, '#5a5a64', column, row, 11, 2)
})

export const newspaper = (g: Context, x: number, y: number, rot: number, s: number, a: number): void =>
  daily(g, x, y, { rot, s, a, grows: true })

/** A waving flag on a pole from `top` to the floor; `k` is the opacity of its cloth. */
export function banner(g: Context, x: number, top: number, T: number, k: number, strips = 7): void {
  const pole = '#5a4a30'
  const band = '#3a72d8'
  const gold = '#d8b050'
  const edge = (j: number): number => top + 4 + (Math.sin(0.7 * j - 6 * T) * 4 * j) / strips
  rect(g, pole, x - 1, top, 3, FLOOR - top)
  ell(g, gold, x + 0.5, top, 3, 3)
  for (let j = 0; j < strips; j++) {
    const left = Math.round(x) + 2 + 11 * j
    const strip = (col: string, from: number, to: number): void =>
      poly(g, rgba(col, k), [
        left,
        edge(j) + from,
        left + 11,
        edge(j + 1) + from,
        left + 11,
        edge(j + 1) + to,
        left,
        edge(j) + to,
      ])
    strip(j % 2 ? '#e8ecf4' : '#f4f6fa', 0, 64)
    strip(band, 24, 40)
    strip(gold, 61, 64)
  }
}

/** The four corners of a box around the point, each with two arms. */
export function brackets(g: Context, x: number, y: number, halfW: number, halfH: number, col: string, arm: number): void {
  for (const dx of [-1, 1]) {
    for (const dy of [-1, 1]) {
      const cornerX = Math.round(x + dx * halfW) + 0.5
      const cornerY = Math.round(y + dy * halfH) + 0.5
      path(g, col, 1, [cornerX - dx * arm, cornerY, cornerX, cornerY, cornerX, cornerY - dy * arm])
    }
  }
}

/** The stage as a camera sees it, with the blinking dot of a recording. */
export function viewfinder(g: Context, T: number, half = 136): void {
  brackets(g, 160, 120, half, 80, '#ffffff', 18)
  if (Math.floor(4 * T) % 2) ell(g, '#ff4040', 170 - half, 52, 3, 3)
}
