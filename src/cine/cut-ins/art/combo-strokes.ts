// The strokes that many combos are made of: flashes, slashes, bursts and skies.
import type { Context } from '../../../art/canvas.ts'
import { SPARE } from '../../kit/pictures.ts'
import * as Kit from '../kit.ts'

const { eOut, LH, LW, lerp, lighter, rgba } = Kit

export const TURN = 2 * Math.PI
/** Where the members' feet are: they show from the thighs up. */
export const COMBO_FEET = 262

export type Segment = readonly [x0: number, y0: number, x1: number, y1: number]

/** A colour over the whole stage, even while it shakes. */
export function veil(g: Context, col: string, a: number): void {
  if (a > 0) Kit.rect(g, rgba(col, a), -SPARE, -SPARE, LW + 2 * SPARE, LH + 2 * SPARE)
}

/** A gradient over the whole stage, its colours evenly apart. */
export function sky(g: Context, ...colours: readonly string[]): void {
  Kit.vgrad(
    g,
    0,
    LH,
    colours.map((col, i) => [i / (colours.length - 1), col]),
  )
}

/** A cut with pointed ends and a white core, `drawn` of the way along. */
export function slash(g: Context, [x0, y0, x1, y1]: Segment, col: string, w: number, drawn: number, a: number): void {
  if (drawn <= 0 || a <= 0) return
  const half = (Math.hypot(x1 - x0, y1 - y0) * drawn) / 2
  const blade = (ink: string, thick: number): void => Kit.ell(g, ink, 0, 0, half, thick / 2)
  lighter(g, () => {
    g.translate(lerp(x0, x1, drawn / 2), lerp(y0, y1, drawn / 2))
    g.rotate(Math.atan2(y1 - y0, x1 - x0))
    blade(rgba(col, 0.25 * a), 2.4 * w)
    blade(rgba(col, 0.8 * a), w)
    blade(rgba('#ffffff', a), 0.35 * w)
  })
}

/** A glow that swells and rings that run out to `r`, while `k` runs from 0 to 1. */
export function shock(g: Context, x: number, y: number, r: number, k: number, col: string, ...rings: readonly string[]): void {
  if (k <= 0) return
  const out = eOut(k)
  lighter(g, () => {
    Kit.glow(g, x, y, r * (0.35 + 0.55 * out), col, 0.95 * (1 - k))
    Kit.glow(g, x, y, 0.35 * r, '#ffffff', (1 - k) ** 2)
    for (const [i, ink] of rings.entries()) Kit.ring(g, rgba(ink, 1 - k), 3 - i, x, y, r * out * (1 - 0.3 * i))
  })
}

/** Hills along the row `y`, up to `h` high. */
export function ridge(g: Context, col: string, y: number, h: number, seed: number): void {
  const crest = Array.from({ length: 17 }, (_, i) => [-64 + 28 * i, y - h * Kit.hx(i, seed, 1)]).flat()
  Kit.poly(g, col, [...crest, 384, LH, -64, LH])
}

/** A spike of ice that stands on the floor. */
export function iceSpike(g: Context, x: number, w: number, h: number, lit?: string): void {
  const foot = Kit.FLOOR + 6
  const tip = Kit.FLOOR - h
  if (h <= 0) return
  Kit.poly(g, rgba(lit ?? '#6ab4e8', 0.9), [x - w, foot, x, tip, x + w, foot])
  Kit.poly(g, rgba(lit ? '#ffffff' : '#d8f4ff', 0.9), [x - w, foot, x, tip, x - 0.15 * w, foot])
}

/** Rings of wind that trail to the left of the point. */
export function whorls(g: Context, T: number, x: number, y: number, n: number, gap: number, r: number, a: number): void {
  lighter(g, () => {
    for (let i = 0; i < n; i++) {
      const from = 12 * T + 1.4 * i
      Kit.arc(
        g,
        rgba('#7affc0', (0.85 - 0.18 * i) * a),
        2,
        x - gap * i,
        y,
        r * (0.3 + 0.08 * i),
        r * (1 - 0.115 * i),
        from,
        from + 4,
      )
    }
  })
}
