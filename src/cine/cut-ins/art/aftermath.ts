// What a great blow leaves around a foe while it goes down (falls.ts). Everything is told in the foe's own units, its feet at (0, 0).
import type { Context } from '../../../art/canvas.ts'
import { cl, eOut, hx, rgba, seg } from '../../../art/numbers.ts'
import { ell, glow, lighter, rect } from '../../../art/shapes.ts'
import type { ElementId } from '../../../core/elements.ts'
import { blaze, FIRE, iceAround, impact, shard, swoosh } from '../../kit/elements.ts'
import { LEAVES } from '../tables.ts'
import { type Fall, THAWED } from './falls.ts'
import { bolt } from './props.ts'

const { PI, sin, cos } = Math

export interface Aftermath {
  /** Paints over a foe of the height `s`, `t` seconds after the blow; `i` varies it, and `form` is what the film makes of its element. */
  readonly over: (g: Context, s: number, t: number, i: number, form: number) => unknown
  /** The same behind it. */
  readonly behind?: Aftermath['over']
  /** The foe stands still, as if time had stopped for it. */
  readonly still?: boolean
  /** How it goes down, if not in the manner of the element. */
  readonly fall?: Fall
}

/** What has hold of a foe lets it go. */
const letsGo = (g: Context, t: number, from: number): void => {
  g.globalAlpha *= 1 - seg(t, from, from + 0.25)
}

/** A film's lightning is its own: one of three forms. */
export const formOf = (film: string): number => [...film].reduce((sum, letter) => sum + letter.charCodeAt(0), 0) % 3

/** Paints what has grown to the share `k` around a foe of the height `s`. */
type Growth = (g: Context, s: number, k: number, i: number) => void

/** Something cold that has hold of a foe until it bursts: each hero of the ice has a thing of their own (`leaves` of their films). */
export const frozenIn = (over: Growth, behind?: Growth): Aftermath => {
  const grown = (t: number): number => eOut(cl(t / 0.2))
  return {
    still: true,
    behind(g, s, t, i) {
      if (t <= THAWED) behind?.(g, s, grown(t), i)
      impact(g, 0, -0.35 * s, 0.7 * s, seg(t, THAWED, THAWED + 0.34), '#8adfff', i)
    },
    over(g, s, t, i) {
      lighter(g, () => ell(g, 'rgba(150, 220, 255, 0.3)', 0, 2, 0.63 * s * cl(t / 0.2), 0.09 * s * cl(t / 0.2)))
      if (t <= THAWED) over(g, s, grown(t), i)
      // What is left of it lies about the feet.
      else iceAround(g, s, 0.26, i)
      for (let j = 0; j < 7 && t > THAWED && t < THAWED + 0.4; j++) {
        const flown = (t - THAWED) / 0.4
        const angle = PI * (1.1 + 0.13 * j)
        const [x, y] = [s * 0.9 * flown * cos(angle), -0.3 * s + s * (0.8 * flown * sin(angle) + 1.1 * flown ** 2)]
        shard(g, x, Math.min(0, y), s * 0.16 * (1 - 0.5 * flown), 9 * t + j)
      }
    },
  }
}

const AFTERMATH: Readonly<Record<ElementId, Aftermath>> = {
  /** Dust, where it comes down. */
  phys: {
    over(g, s, t, i) {
      const dust = cl((t - 0.4) / 0.35)
      if (!dust || dust === 1) return
      for (let j = 0; j < 6; j++) {
        const way = (j - 2.5) * 0.26 * s * eOut(dust)
        ell(
          g,
          rgba('#d8d2c8', 0.5 * (1 - dust)),
          way,
          -2 - 6 * hx(j, i, 5) * dust,
          0.1 * s * (0.6 + dust),
          0.05 * s * (0.6 + dust),
        )
      }
    },
  },

  /** The whirl that carries it up. */
  wind: {
    over(g, s, t) {
      const k = cl(t / 0.3)
      letsGo(g, t, 0.45)
      for (let j = 0; j < 5; j++) {
        const [r, from] = [s * (0.16 + 0.08 * j) * k, 10 * t + 1.7 * j]
        swoosh(g, rgba(j % 2 ? '#7affc0' : '#e0fff0', 0.85), 0.06 * s, 0, -0.2 * s * j, r, 0.3 * r, from, from + 4)
      }
    },
  },

  /** Ice has grown around it. */
  ice: frozenIn(iceAround),

  /** The current runs all over it. */
  elec: {
    over(g, s, t, i, form) {
      const step = Math.floor(8 * t) + 5 * i
      letsGo(g, t, 0.5)
      if (form === 2) {
        // Balls of it go round, and one after the other has hold of it.
        for (let j = 0; j < 3; j++) {
          const angle = 4 * t + (2 * j * PI) / 3
          const [x, y] = [0.55 * s * cos(angle), -0.5 * s + 0.3 * s * sin(angle)]
          if (step % 3 === j) bolt(g, x, y, 0.1 * s * sin(angle), -0.5 * s, step, '#a050ff', 0.5)
          ell(g, '#a050ff', x, y, 0.07 * s, 0.07 * s)
          ell(g, '#f8ecff', x, y, 0.04 * s, 0.04 * s)
          lighter(g, () => glow(g, x, y, 0.2 * s, '#c07aff', 0.8))
        }
      } else {
        // It runs from the floor up one side, and over the chest.
        const side = step % 2 ? 0.5 : -0.5
        bolt(g, side * s, 0, 0.4 * side * s, -s * (0.75 + 0.2 * hx(step, 1, 7)), step, '#a050ff', 0.5)
        if (form) bolt(g, -0.8 * side * s, -0.6 * s, 0.6 * side * s, -0.35 * s, step + 3, '#a050ff', 0.5)
      }
      lighter(g, () => glow(g, 0, -0.5 * s, 0.6 * s, '#b070ff', 0.35 + 0.2 * sin(40 * t)))
    },
  },

  /** It burns. */
  fire: {
    over(g, s, t, i) {
      const k = eOut(cl(t / 0.25))
      lighter(g, () => glow(g, 0, -0.4 * s, 0.75 * s, '#ff7a20', 0.4 * k))
      // The chest and the head stay free.
      for (const side of [-1, 1]) blaze(g, 0.3 * s * side, 3, 0.42 * s, 0.6 * s * k, t, FIRE, i + side)
      blaze(g, 0, 6, 0.7 * s, 0.26 * s * k, t, FIRE, i + 3)
    },
  },

  /** Squares of it fly off. */
  quant: {
    over(g, s, t, i) {
      const k = cl(t / 0.7)
      for (let j = 0; j < 16; j++) {
        const [x, y, side] = [hx(j, i, 1) - 0.5, hx(j, i, 2), 2 + 3 * hx(j, i, 3)]
        const risen = Math.max(0, k - 0.4 * (1 - y))
        const col = j % 3 ? '#8a7aff' : '#e0d8ff'
        rect(g, rgba(col, 0.9 * (1 - risen)), 0.7 * s * x * (1 + risen), -0.95 * s * y - 0.5 * s * risen, side, side)
      }
    },
  },

  /** Golden rings hold it over the ground. */
  imag: {
    still: true,
    over(g, s, t) {
      const k = eOut(cl(t / 0.3)) - 1.5 * seg(t, 0.3, 0.55)
      letsGo(g, t, 0.32)
      lighter(g, () => glow(g, 0, -0.5 * s, 0.7 * s, '#ffd850', 0.3 * k))
      const r = s * (0.7 - 0.34 * k)
      for (const [at, turn] of [
        [-0.62, 0],
        [-0.34, 3],
      ] as const)
        for (const [ink, w] of [
          ['#9a5a10', 0.13],
          ['#f0b030', 0.095],
          ['#fff0b0', 0.035],
        ] as const)
          swoosh(g, ink, w * s, 0, at * s, r, 0.24 * r, 5 * t + turn, 5 * t + turn + 5.4)
    },
  },
}

/** What a blow of the film `by` leaves: its hero's own mark, or the element's. */
export const aftermathOf = (elem: ElementId, by: string): Aftermath => LEAVES[by] ?? AFTERMATH[elem]
