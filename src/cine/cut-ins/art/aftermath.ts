// What a great blow leaves of a foe: each element has its own way. Everything is told in the foe's own units, its feet at (0, 0).
// Heroes stand at its sides, so whoever is thrown flies away from us, over its own place, and never higher than it is tall.
import type { Context } from '../../../art/canvas.ts'
import { cl, eOut, hx, rgba, sm } from '../../../art/numbers.ts'
import { ell, glow, lighter, line, poly, rect } from '../../../art/shapes.ts'
import type { ElementId } from '../../../core/elements.ts'
import { arc, bolt, crystal } from './props.ts'

const { PI, sin, cos } = Math

interface Aftermath {
  /** Moves a foe of the height `s`, `t` seconds after the blow, which came from the other side of `side`. */
  readonly move?: (g: Context, s: number, t: number, side: number) => void
  /** Paints over it; `i` varies the pattern, and `form` is what the film makes of its element. */
  readonly over?: (g: Context, s: number, t: number, i: number, form: number) => void
  /** What is seen of the foe. */
  readonly seen?: (t: number) => number
  /** It ends flat on the floor. */
  readonly flat?: boolean
  /** It stands still, as if time had stopped for it. */
  readonly still?: boolean
}

/** Throws it back and up, by shares of its size. */
function thrown(g: Context, s: number, back: number, up: number): void {
  g.translate(0, -s * (0.22 * back + up))
  g.scale(1 - 0.3 * back, 1 - 0.3 * back)
}

/** Turns it about its middle. */
function turned(g: Context, s: number, angle: number): void {
  g.translate(0, -0.5 * s)
  g.rotate(angle)
  g.translate(0, 0.5 * s)
}

function flame(g: Context, x: number, y: number, h: number, lean: number): void {
  for (const [col, k] of [
    ['rgba(240, 84, 24, 0.85)', 1],
    ['rgba(255, 190, 70, 0.9)', 0.62],
    ['rgba(255, 246, 200, 0.9)', 0.32],
  ] as const) {
    const w = 0.3 * h * k
    poly(g, col, [x - w, y, x - 0.7 * w, y - 0.45 * h * k, x + lean * k, y - h * k, x + 0.8 * w, y - 0.4 * h * k, x + w, y])
  }
}

/** A film's ice and lightning are its own: one of three forms of each. */
export const formOf = (film: string): number => [...film].reduce((sum, letter) => sum + letter.charCodeAt(0), 0) % 3

/** A block of ice, `k` of it grown. */
function iceBlock(g: Context, s: number, k: number): void {
  const [w, top] = [0.42 * s, -1.04 * s * k]
  const block = [-w, 0, -1.1 * w, 0.45 * top, -0.6 * w, 0.9 * top, 0.1 * w, top, 0.8 * w, 0.82 * top, 1.12 * w, 0.3 * top, w, 0] // biome-ignore format: one outline
  // Its foot has melted into the floor, and has no edge.
  const foot = [0.55 * w, 5, 0.1 * w, 2, -0.4 * w, 6]
  poly(g, 'rgba(150, 220, 255, 0.42)', [...block, ...foot])
  poly(g, 'rgba(236, 252, 255, 0.4)', [-0.6 * w, 0.9 * top, 0.1 * w, top, -0.2 * w, 0.5 * top, -0.7 * w, 0.3 * top])
  for (let at = 0; at < block.length - 2; at += 2) {
    const [x0, y0, x1, y1] = block.slice(at, at + 4)
    line(g, 'rgba(240, 253, 255, 0.85)', 1, x0, y0, x1, y1)
  }
}

/** Columns of ice with six sides, which have grown up around it like the pipes of an organ. */
function iceColumns(g: Context, s: number, k: number): void {
  for (const [x, high, lean] of [
    [-0.46, 0.7, -0.16],
    [0.48, 0.62, 0.2],
    [-0.24, 1.12, -0.06],
    [0.26, 1, 0.1],
    [0.02, 0.5, 0],
  ] as const) {
    const [w, h] = [0.1 * s, high * s * k]
    g.save()
    g.translate(x * s, 5)
    g.rotate(lean)
    poly(g, 'rgba(70, 150, 220, 0.62)', [0.2 * w, 0, 0.2 * w, -h, w, -h + 1.3 * w, w, 0])
    poly(g, 'rgba(150, 216, 250, 0.58)', [-w, 0, -w, -h + 1.1 * w, 0.2 * w, -h, 0.2 * w, 0])
    poly(g, 'rgba(248, 255, 255, 0.9)', [-w, -h + 1.1 * w, 0.2 * w, -h, w, -h + 1.3 * w, 0.1 * w, -h + 1.8 * w])
    rect(g, 'rgba(248, 255, 255, 0.75)', -0.7 * w, -h + 2 * w, 0.3 * w, Math.max(0, h - 3 * w))
    g.restore()
  }
}

/** A wave that froze as it broke over it, with icicles under its crest. */
function iceWave(g: Context, s: number, k: number): void {
  const at = (points: readonly number[]): number[] => points.map((one, i) => (i % 2 ? one * k : one) * s)
  poly(g, 'rgba(80, 164, 226, 0.5)', at([-0.62, 0.05, -0.6, -0.5, -0.42, -0.9, -0.1, -1.12, 0.26, -1.08, 0.52, -0.86, 0.6, -0.62, 0.38, -0.8, 0.14, -0.84, -0.06, -0.7, -0.16, -0.46, -0.1, -0.22, 0.1, -0.1, 0.6, 0.05])) // biome-ignore format: one outline
  poly(g, 'rgba(206, 242, 255, 0.7)', at([-0.6, -0.5, -0.42, -0.9, -0.1, -1.12, 0.26, -1.08, 0.52, -0.86, 0.22, -0.98, -0.08, -0.98, -0.34, -0.78, -0.5, -0.44])) // biome-ignore format: one outline
  for (const [x, y, long] of [
    [0.54, -0.68, 0.1],
    [0.38, -0.8, 0.17],
    [0.2, -0.83, 0.11],
    [0.02, -0.76, 0.15],
  ] as const)
    poly(g, 'rgba(244, 254, 255, 0.92)', at([x - 0.04, y, x + 0.04, y, x, y + long]))
}

const ICE = [iceBlock, iceColumns, iceWave] as const

export const AFTERMATH: Readonly<Record<ElementId, Aftermath>> = {
  /** It is knocked off its feet, and comes down on its back. */
  phys: {
    flat: true,
    move(g, s, t, side) {
      const k = cl(t / 0.46)
      thrown(g, s, eOut(k), 0.4 * sin(PI * k) - 0.3 * sm(k))
      turned(g, s, side * 1.45 * sm(k))
    },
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

  /** A whirl carries it up and around. */
  wind: {
    move(g, s, t, side) {
      const k = eOut(cl(t / 0.45))
      g.translate(0.08 * s * sin(7 * t), 0)
      thrown(g, s, 0.5 * k, 0.24 * k)
      turned(g, s, side * (0.3 * k + 0.3 * sin(6 * t)))
    },
    over(g, s, t) {
      const k = cl(t / 0.3)
      lighter(g, () => {
        for (let j = 0; j < 5; j++) {
          const [r, from] = [s * (0.16 + 0.08 * j) * k, 10 * t + 1.7 * j]
          arc(g, rgba(j % 2 ? '#7affc0' : '#d8ffee', 0.6), 1.5, 0, -0.2 * s * j, r, 0.3 * r, from, from + 4)
        }
      })
    },
  },

  /** It stands in ice, with spikes at its feet. */
  ice: {
    still: true,
    over(g, s, t, i, form) {
      const k = eOut(cl(t / 0.28))
      lighter(g, () => ell(g, 'rgba(150, 220, 255, 0.3)', 0, 2, 0.63 * s * k, 0.09 * s * k))
      ICE[form](g, s, k)
      for (let j = 0; j < 6; j++) {
        const x = (j - 2.5) * 0.2 * s
        crystal(g, x, 2 + 5 * hx(j, i, 6), s * (0.22 + 0.2 * hx(j, i, 4)) * k, -PI / 2 + 0.3 * (j - 2.5) * 0.5, 0.95)
      }
    },
  },

  /** The current runs all over it, and its knees give way. */
  elec: {
    move(g, _s, t, side) {
      g.translate(1.6 * (hx(Math.floor(30 * t), 1, 3) - 0.5), 0)
      g.rotate(side * 0.16 * sm(t / 0.3))
      g.scale(1, 1 - 0.12 * sm(t / 0.35))
    },
    over(g, s, t, i, form) {
      const step = Math.floor(16 * t) + 5 * i
      if (form === 1) {
        // A cage of it, from a ring on the floor to a point over its head.
        lighter(g, () => arc(g, 'rgba(216, 176, 255, 0.8)', 1.5, 0, -2, 0.5 * s, 0.12 * s))
        for (const turn of [0, PI]) {
          const x = 0.5 * s * cos(2 * t + turn)
          bolt(g, x, -2 + 0.12 * s * sin(2 * t + turn), 0.3 * x, -1.05 * s, step + turn, '#c07aff', 0)
        }
      } else if (form === 2) {
        // Balls of it go round, and each has hold of it.
        for (let j = 0; j < 3; j++) {
          const angle = 4 * t + (2 * j * PI) / 3
          const [x, y] = [0.55 * s * cos(angle), -0.5 * s + 0.3 * s * sin(angle)]
          bolt(g, x, y, 0.1 * s * sin(angle), -0.5 * s, step + j, '#c07aff', 0)
          ell(g, '#a050ff', x, y, 0.07 * s, 0.07 * s)
          ell(g, '#f8ecff', x, y, 0.04 * s, 0.04 * s)
          lighter(g, () => glow(g, x, y, 0.2 * s, '#c07aff', 0.8))
        }
      }
      const [from, to] = [hx(step, 1, 2) - 0.5, hx(step, 1, 6) - 0.5]
      bolt(g, 0.6 * s * from, -s * (0.55 + 0.4 * hx(step, 1, 7)), 0.7 * s * to, -0.1 * s, step, '#c07aff', 0)
      lighter(g, () => glow(g, 0, -0.5 * s, 0.6 * s, '#b070ff', 0.35 + 0.2 * sin(40 * t)))
    },
  },

  /** It burns, and bends under the flames. */
  fire: {
    move(g, _s, t, side) {
      g.rotate(side * (0.14 * sm(t / 0.25) + 0.03 * sin(22 * t)))
      g.scale(1, 1 - 0.08 * sm(t / 0.3))
    },
    over(g, s, t, i) {
      const k = eOut(cl(t / 0.25))
      lighter(g, () => glow(g, 0, -0.4 * s, 0.75 * s, '#ff7a20', 0.4 * k))
      for (let j = 0; j < 7; j++) {
        const [x, beat] = [(j - 3) * 0.13 * s, 0.75 + 0.25 * sin(19 * t + 2.1 * j + i)]
        flame(g, x, 2 - (j % 2) * 0.28 * s, s * (0.34 + 0.22 * hx(j, i, 8)) * k * beat, 3 * sin(13 * t + j))
      }
    },
  },

  /** It comes apart, square by square. */
  quant: {
    seen: (t) => 1 - 0.5 * sm(t / 0.5),
    move(g, _s, t) {
      g.translate(3 * (hx(Math.floor(18 * t), 2, 5) - 0.5), 0)
    },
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
    move(g, s, t, side) {
      g.translate(0, -s * (0.2 * eOut(cl(t / 0.35)) + 0.012 * sin(5 * t)))
      turned(g, s, side * 0.16 * sm(t / 0.4))
    },
    over(g, s, t) {
      const k = eOut(cl(t / 0.3))
      lighter(g, () => {
        glow(g, 0, -0.5 * s, 0.7 * s, '#ffd850', 0.3 * k)
        for (const [at, turn] of [
          [-0.62, 0],
          [-0.34, 3],
        ] as const) {
          const r = s * (0.7 - 0.34 * k)
          arc(g, '#ffe880', 1.5, 0, at * s, r, 0.24 * r, 0, 2 * PI)
          ell(g, '#fff8d8', r * cos(5 * t + turn), at * s + 0.24 * r * sin(5 * t + turn), 2, 2)
        }
      })
    },
  },
}
