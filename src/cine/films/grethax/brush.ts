// What the places and shots of the ship-city share: floors, motes, ripples, shadows.
import type { Context } from '../../../art/canvas.ts'
import { MARGIN, wrap } from '../../../art/numbers.ts'
import { ell, glow, hx, LH, LW, lighter, line, path, rect, rgba, ring } from '../../kit.ts'
import type { CineStage, FigureOptions, Who } from '../../stage.ts'

export const TURN = 2 * Math.PI

/** Lines that fan out from the horizon over a floor, with seams across them that come closer together far away. */
export function floorLines(g: Context, col: string, horizon: number, a = 0.35): void {
  const depth = LH - horizon
  for (let i = -12; i <= 12; i++) line(g, rgba(col, a), 1, LW / 2 + 15 * i, horizon, LW / 2 + 52 * i, LH)
  for (let i = 1; i < 6; i++) rect(g, rgba(col, 0.5 * a), 0, Math.round(horizon + depth * (i / 6) ** 1.8), LW, 1)
}

/** Wood that grows through x, y, x, y, … and thins toward its tip: one stroke for each pixel that it loses. */
export function limb(g: Context, col: string, pts: readonly number[], thick: number, thin: number): void {
  const last = pts.length / 2 - 1
  const strokes = Math.min(last, 1 + Math.ceil(Math.abs(thick - thin)))
  g.lineCap = 'round'
  g.lineJoin = 'round'
  for (let i = 0, from = 0; i < strokes; i++) {
    const to = Math.round(((i + 1) * last) / strokes)
    path(g, col, thick + ((thin - thick) * (from + to - 1)) / 2 / last, pts.slice(2 * from, 2 * to + 2))
    from = to
  }
  g.lineCap = 'butt'
  g.lineJoin = 'miter'
}

/** Something round that belongs on the floor: a circle seen from above and far away. */
export function flatRing(g: Context, col: string, w: number, x: number, y: number, r: number, flat = 0.24): void {
  g.strokeStyle = col
  g.lineWidth = w
  g.beginPath()
  g.ellipse(x, y, r, flat * r, 0, 0, TURN)
  g.stroke()
}

/** Specks that drift up over the whole stage and come back at its foot. */
export function drifting(
  g: Context,
  t: number,
  n: number,
  seed: number,
  col: string,
  size: readonly [w: number, h: number],
  speed: readonly [least: number, most: number],
): void {
  const span = g._wide ? LW + 2 * MARGIN : LW
  const left = g._wide ? -MARGIN : 0
  const opacity = g.globalAlpha
  g.fillStyle = col
  for (let i = 0; i < n; i++) {
    const rise = speed[0] + (speed[1] - speed[0]) * hx(i, seed, 3)
    const x = left + hx(i, seed, 1) * span + 3 * Math.sin(0.7 * t + i)
    g.globalAlpha = opacity * (0.35 + 0.6 * hx(i, seed, 4))
    g.fillRect(Math.floor(x), Math.floor(wrap(hx(i, seed, 2) * LH - t * rise, LH)), ...size)
  }
  g.globalAlpha = opacity
}

/** Specks that circle around a point, each at its own height and pace. */
export function orbiting(
  g: Context,
  t: number,
  n: number,
  x: number,
  y: number,
  r: readonly [across: number, up: number],
  col: string,
  a = 1,
): void {
  if (a <= 0) return
  lighter(g, () => {
    const opacity = g.globalAlpha
    for (let i = 0; i < n; i++) {
      const angle = TURN * hx(i, 5, 91) + t * (0.5 + 0.9 * hx(i, 6, 91))
      const way = 0.45 + 0.6 * hx(i, 7, 91)
      const px = x + r[0] * way * Math.cos(angle)
      const py = y + r[1] * way * Math.sin(angle) + 3 * Math.sin(1.7 * t + i)
      g.globalAlpha = opacity * a * (0.55 + 0.45 * Math.sin(3 * t + i))
      rect(g, col, Math.round(px), Math.round(py), i % 4 ? 1 : 2, i % 4 ? 1 : 2)
    }
  })
}

/** Rings that spread from a point over a floor or in the air, at so many pixels a second. */
export function ripples(
  g: Context,
  t: number,
  n: number,
  x: number,
  y: number,
  speed: number,
  far: number,
  col: string,
  flat = 0,
): void {
  for (let i = 0; i < n; i++) {
    const r = t * speed - (i * far) / n
    if (r <= 0) continue
    const way = r % far
    const colour = rgba(col, 0.85 * (1 - way / far))
    if (flat) flatRing(g, colour, 1.5, x, y, way, flat)
    else ring(g, colour, 1.5, x, y, way)
  }
}

/** Where somebody's feet keep the light off the floor. */
export const footing = (g: Context, x: number, y: number, r = 17, a = 0.42): void =>
  ell(g, rgba('#02040a', a), x, y - 1, r, 0.2 * r)

/** Somebody who stands on a floor. */
export function standing(S: CineStage, who: Who, x: number, y: number, o: FigureOptions = {}): void {
  footing(S.g, x, y, 17 * (o.s ?? 1) * (o.k ?? 1), 0.42 * (o.a ?? 1))
  S.fig(who, x, y, o)
}

/** Draws around a point, `k` times as large: a picture that grows is painted once. */
export function sized(g: Context, x: number, y: number, k: number, paint: () => void): void {
  g.save()
  g.translate(x, y)
  g.scale(k, k)
  paint()
  g.restore()
}

/** A light that swells: two glows, one within the other. */
export function bloom(g: Context, x: number, y: number, r: number, outer: string, inner: string, a: number): void {
  lighter(g, () => {
    glow(g, x, y, r, outer, 0.6 * a)
    glow(g, x, y, 0.45 * r, inner, 0.8 * a)
  })
}

/** Specks that burst out of a body `size` pixels across and drift up, `k` of their way. */
export function burst(
  g: Context,
  k: number,
  n: number,
  x: number,
  y: number,
  reach: number,
  cols: readonly string[],
  size = 30,
): void {
  if (k <= 0) return
  const out = 1 - (1 - Math.min(k, 1)) ** 2.4
  const opacity = g.globalAlpha
  for (let i = 0; i < n; i++) {
    const angle = TURN * hx(i, n, 21)
    const way = size * Math.sqrt(hx(i, n, 25)) + reach * (0.15 + 0.85 * hx(i, n, 22)) * out
    const px = x + Math.cos(angle) * way
    const py = y + 0.8 * Math.sin(angle) * way - 60 * k * k * (0.4 + hx(i, n, 23))
    const fade = Math.min(1, 8 * k) * Math.min(1, 2.6 * (1 - k) * (0.6 + hx(i, n, 24)))
    if (fade <= 0) continue
    const side = 2 + (i % 3)
    g.globalAlpha = opacity * fade
    rect(g, cols[i % cols.length], Math.round(px), Math.round(py), side, side - (i % 2))
  }
  g.globalAlpha = opacity
}

/** A tongue of flame over the row `y`, with its tip `bend` pixels aside. */
function tongue(g: Context, col: string, x: number, y: number, w: number, h: number, bend: number): void {
  g.fillStyle = col
  g.beginPath()
  g.moveTo(x - w, y)
  g.bezierCurveTo(x - 0.7 * w, y - 0.3 * h, x - 0.1 * w + bend, y - 0.5 * h, x + bend, y - h)
  g.bezierCurveTo(x + 0.3 * w + bend, y - 0.45 * h, x + 0.6 * w, y - 0.35 * h, x + w, y)
  g.fill()
}

/** Fire between two columns: tongues that stand on the row `y`, and what tears off them and rises. */
export function flames(
  g: Context,
  t: number,
  n: number,
  x0: number,
  x1: number,
  y: number,
  height: number,
  cols: readonly string[],
  a = 1,
): void {
  if (a <= 0) return
  const standing = Math.ceil(0.6 * n)
  lighter(g, () => {
    for (let i = 0; i < standing; i++) {
      const x = x0 + ((x1 - x0) * (i + hx(i, n, 33))) / standing
      const leap = 0.6 + 0.22 * Math.sin(6 * t + 2.1 * i) + 0.16 * Math.sin(11 * t + i)
      const h = height * leap * (0.45 + 0.75 * hx(i, n, 35))
      const w = 13 + 13 * hx(i, n, 34)
      const bend = 7 * Math.sin(4 * t + 1.3 * i)
      tongue(g, rgba(cols[0], 0.42 * a), x, y, w, h, bend)
      tongue(g, rgba(cols[1], 0.32 * a), x, y, 0.7 * w, 0.66 * h, 0.6 * bend)
      tongue(g, rgba(cols[2], 0.26 * a), x, y, 0.4 * w, 0.36 * h, 0.3 * bend)
    }
    for (let i = standing; i < n; i++) {
      const k = (t * (0.7 + 0.6 * hx(i, n, 31)) + hx(i, n, 32)) % 1
      const x = x0 + (x1 - x0) * hx(i, n, 33) + 8 * Math.sin(4 * t + i) * k
      const w = (3 + 4 * hx(i, n, 34)) * (1 - 0.7 * k)
      const foot = y - height * (0.3 + 1.1 * k)
      tongue(g, rgba(cols[i % cols.length], a * (1 - k)), x, foot, w, 3.4 * w, 3 * Math.sin(9 * t + i))
      ell(g, rgba(cols[i % cols.length], a * (1 - k)), x, foot, w, 0.6 * w)
    }
  })
}
