// Particles and screen effects of the cut-scene stage. Each is a function of its time and its seed alone,
// so any moment can be drawn by itself. They fade through the context's opacity, which they leave as it was.
import type { Context } from '../../art/canvas.ts'
import { cl, hx, LH, LW, lerp, MARGIN, wrap } from '../../art/numbers.ts'
import { ell, glow, lighter, vgrad } from '../../art/shapes.ts'

const TURN = Math.PI * 2

/** Scatters particles over the stage: 35 in a hundred more in the wide layout, over its margins too. */
const field = (g: Context, n: number): readonly [count: number, left: number, span: number] =>
  g._wide ? [Math.round(1.35 * n), -MARGIN, LW + 2 * MARGIN] : [n, 0, LW]

/** Runs a painter and puts the opacity back. */
function fading(g: Context, paint: (opacity: number) => void): void {
  const opacity = g.globalAlpha
  paint(opacity)
  g.globalAlpha = opacity
}

/** Twinkling stars; `dx` moves them to the left, each at its own rate. */
export function stars(g: Context, t: number, n: number, seed: number, a: number, h = LH, dx = 0): void {
  const [count, left, span] = field(g, n)
  fading(g, (opacity) => {
    for (let warm = 0; warm < 2; warm++) {
      g.fillStyle = warm ? '#ffe8c0' : '#e8f0ff'
      for (let i = 0; i < count; i++) {
        if (hx(i, seed, 5) > 0.8 !== warm > 0) continue
        const x = left + wrap(hx(i, seed, 2) * span - dx * (0.4 + hx(i, seed, 6)), span)
        const twinkle = 0.6 + 0.4 * Math.sin(t * (1 + 3 * hx(i, seed, 4)) + i)
        g.globalAlpha = opacity * cl(a * twinkle * (0.35 + 0.65 * hx(i, seed, 1)))
        g.fillRect(Math.floor(x), Math.floor(hx(seed, i, 3) * (h || LH)), hx(i, seed, 7) > 0.93 ? 2 : 1, 1)
      }
    }
  })
}

export interface SnowOptions {
  /** Pixels a second, downward. */
  readonly speed?: number
  /** Pixels a second, to the right. */
  readonly wind?: number
  readonly a?: number
  readonly h?: number
  /** Flakes are torn into dashes. */
  readonly streak?: boolean
}

export function snowfall(g: Context, t: number, n: number, seed: number, o: SnowOptions = {}): void {
  const speed = o.speed || 30
  const wind = o.wind || 8
  const a = o.a || 0.9
  const h = o.h || LH
  const [count, left, span] = field(g, n)
  fading(g, (opacity) => {
    g.fillStyle = '#ffffff'
    for (let i = 0; i < count; i++) {
      const k = 0.5 + hx(i, seed, 1)
      const x = left + wrap(hx(i, seed, 2) * span + t * wind * k + 3 * Math.sin(1.3 * t + i), span)
      const y = wrap(hx(seed, i, 3) * h + t * speed * k, h)
      const size = k > 1.2 ? 2 : 1
      g.globalAlpha = opacity * cl(a * (0.4 + 0.6 * hx(i, seed, 4)))
      g.fillRect(Math.floor(x), Math.floor(y), o.streak ? 3 + 2 * size : size, o.streak ? 1 : size)
    }
  })
}

/** Sparks of a fire that rise above the row `y0`. */
export function embers(
  g: Context,
  t: number,
  n: number,
  seed: number,
  x0: number,
  x1: number,
  y0: number,
  col = '#ff9a40',
): void {
  const spans = g._wide && x0 <= 0 && x1 >= LW
  const from = spans ? -MARGIN : x0
  const to = spans ? LW + MARGIN : x1
  lighter(g, () => {
    const opacity = g.globalAlpha
    g.fillStyle = col || '#ff9a40'
    for (let i = 0; i < n; i++) {
      const life = 1.4 + 1.8 * hx(i, seed, 1)
      const phase = ((t + hx(i, seed, 2) * life) % life) / life
      const x = lerp(from, to, hx(i, seed, 3)) + 4 * Math.sin(2 * t + i)
      g.globalAlpha = opacity * cl(0.9 * (1 - phase))
      g.fillRect(Math.floor(x), Math.floor(y0 - phase * (40 + 60 * hx(i, seed, 4))), 1, 1)
    }
  })
}

/** Puffs that swell as they rise. */
export function smoke(g: Context, t: number, x: number, y: number, n: number, spread: number, col = '#8a8a94', a = 0.5): void {
  fading(g, (opacity) => {
    for (let i = 0; i < n; i++) {
      const phase = (0.35 * t + hx(i, 3, 9)) % 1
      const r = 10 + phase * spread * (0.6 + hx(i, 4, 9))
      g.globalAlpha = opacity * cl(a * 0.8 * (1 - phase))
      ell(g, col || '#8a8a94', x + (hx(i, 5, 9) - 0.5) * 1.4 * spread * phase, y - 0.6 * spread * phase, r, 0.8 * r)
    }
  })
}

/** Draws a stroke a pixel wide at an opacity. */
function stroke(g: Context, a: number, x0: number, y0: number, x1: number, y1: number): void {
  g.globalAlpha = a
  g.beginPath()
  g.moveTo(x0, y0)
  g.lineTo(x1, y1)
  g.stroke()
}

/** A fountain of sparks that fall in an arc. */
export function sparks(g: Context, t: number, x: number, y: number, n: number, seed: number, col = '#ffd070', spread = 30): void {
  lighter(g, () => {
    const opacity = g.globalAlpha
    g.strokeStyle = col || '#ffd070'
    g.lineWidth = 1
    for (let i = 0; i < n; i++) {
      const phase = (1.7 * t + hx(i, seed, 1)) % 1
      const angle = TURN * hx(i, seed, 2)
      const way = (spread || 30) * (0.4 + hx(i, seed, 3)) * phase
      const px = x + Math.cos(angle) * way
      const py = y + Math.sin(angle) * way + 30 * phase * phase
      stroke(g, opacity * cl(1 - phase), px, py, px - 3 * Math.cos(angle), py - 3 * Math.sin(angle))
    }
  })
}

/** Lines that rush outward from a point. */
export function speedLines(g: Context, t: number, cx: number, cy: number, n: number, col = '#c8e8ff', a = 0.7, inner = 20): void {
  lighter(g, () => {
    const opacity = g.globalAlpha
    g.strokeStyle = col || '#c8e8ff'
    g.lineWidth = 1
    for (let i = 0; i < n; i++) {
      const angle = TURN * hx(i, 7, 1)
      const phase = wrap(t * (1.5 + hx(i, 7, 2)) + hx(i, 7, 3), 1)
      const r0 = (inner || 20) + 200 * phase
      const r1 = r0 + 12 + 40 * phase
      const x = Math.cos(angle)
      const y = Math.sin(angle)
      stroke(g, opacity * cl(a * phase), cx + x * r0, cy + y * r0, cx + x * r1, cy + y * r1)
    }
  })
}

/** Streaks of light that slide to the left. */
export function hStreaks(
  g: Context,
  t: number,
  n: number,
  seed: number,
  speed: number,
  col = '#c8d8ff',
  a = 0.6,
  y0 = 0,
  y1 = LH,
): void {
  const [span, shift] = g._wide ? [520, 100] : [400, 40]
  fading(g, (opacity) => {
    g.strokeStyle = col || '#c8d8ff'
    g.lineWidth = 1
    for (let i = 0; i < n; i++) {
      const y = lerp(y0, y1 || LH, hx(i, seed, 1))
      const x = wrap(hx(i, seed, 3) * span - t * speed * (0.6 + hx(i, seed, 4)), span) - shift
      stroke(g, opacity * cl(a * (0.3 + 0.7 * hx(i, seed, 5))), x, y, x + 10 + 40 * hx(i, seed, 2), y)
    }
  })
}

const GLITCH = ['#ff4aa8', '#4ae8ff', '#b07aff', '#ffffff']

/** Blocks of a broken picture; `a` is the share of them that shows. */
export function glitch(g: Context, t: number, x: number, y: number, w: number, h: number, a: number, seed = 1): void {
  const f = Math.floor(12 * t)
  for (let i = 0; i < 18; i++) {
    if (hx(i, f, seed || 1) > a) continue
    g.fillStyle = GLITCH[i % 4]
    g.fillRect(
      Math.floor(x + hx(i, 2, f) * w),
      Math.floor(y + hx(i, 3, f) * h),
      2 + Math.floor(10 * hx(i, 4, 5)),
      1 + Math.floor(4 * hx(i, 5, 5)),
    )
  }
}

/** One burst of spinning glass while `t` runs from 0 to 1. */
export function shards(
  g: Context,
  t: number,
  x: number,
  y: number,
  n: number,
  seed: number,
  col: string,
  spread = 40,
  hi = '#ffffff',
): void {
  if (t <= 0) return
  const p = cl(t)
  fading(g, (opacity) => {
    g.globalAlpha = opacity * (1 - 0.8 * p)
    for (let i = 0; i < n; i++) {
      const angle = TURN * hx(i, seed, 1)
      const way = (spread || 40) * (0.3 + hx(i, seed, 2)) * p
      const size = 2 + 4 * hx(i, seed, 3)
      const cx = x + Math.cos(angle) * way
      const cy = y + Math.sin(angle) * way + 40 * p * p
      const spin = 6 * t + i
      g.fillStyle = i % 3 === 0 ? hi || '#ffffff' : col
      g.beginPath()
      g.moveTo(cx + size * Math.cos(spin), cy + size * Math.sin(spin))
      g.lineTo(cx + 0.6 * size * Math.cos(spin + 2.3), cy + 0.6 * size * Math.sin(spin + 2.3))
      g.lineTo(cx + 0.8 * size * Math.cos(spin + 4), cy + 0.8 * size * Math.sin(spin + 4))
      g.closePath()
      g.fill()
    }
  })
}

/** A shield of seven cells that pulse out of step. */
export function hexShield(g: Context, x: number, y: number, r: number, a: number, t: number, col?: string): void {
  if (!(a > 0)) return
  lighter(g, () => {
    glow(g, x, y, 1.3 * r, col || '#80e0ff', 0.35 * a)
    const opacity = g.globalAlpha
    g.strokeStyle = col || '#b8f4ff'
    g.lineWidth = 1
    for (let k = 0; k < 7; k++) {
      const way = k < 6 ? 0.6 * r : 0
      const cx = x + way * Math.cos((k * TURN) / 6)
      const cy = y + way * Math.sin((k * TURN) / 6)
      g.globalAlpha = opacity * cl(a * (0.6 + 0.4 * Math.sin(6 * t + k)))
      g.beginPath()
      for (let m = 0; m < 6; m++) {
        const corner = Math.PI / 6 + (m * TURN) / 6
        g.lineTo(cx + 0.34 * r * Math.cos(corner), cy + 0.34 * r * Math.sin(corner))
      }
      g.closePath()
      g.stroke()
    }
  })
}

/** The heart of a world: a pulsing orb with nine tendrils. */
export function bamos(g: Context, x: number, y: number, r: number, t: number, a = 1): void {
  const pulse = 1 + 0.08 * Math.sin(3 * t)
  lighter(g, () => {
    glow(g, x, y, 4 * r * pulse, '#3a6ad8', 0.45 * a)
    glow(g, x, y, 2.2 * r * pulse, '#9ae8ff', 0.7 * a)
    g.globalAlpha *= cl(0.8 * a)
    g.strokeStyle = '#e8ffff'
    g.lineWidth = 1
    for (let j = 0; j < 9; j++) {
      const angle = 0.7 * j + 0.4 * t + 0.2 * Math.sin(2 * t + j)
      const point = (turn: number, way: number): void =>
        g.lineTo(x + way * Math.cos(angle + turn), y + way * Math.sin(angle + turn))
      g.beginPath()
      point(0, 0.6 * r)
      point(0.25, r * (1.1 + 0.6 * hx(j, 2, 2)))
      point(-0.1, r * (2 + 1.6 * hx(j, 3, 2)) * pulse)
      g.stroke()
    }
  })
  fading(g, (opacity) => {
    g.globalAlpha = opacity * cl(a)
    for (const [share, colour] of [
      [0.72, '#101830'],
      [0.42, '#ffffff'],
    ] as const) {
      g.fillStyle = colour
      g.beginPath()
      g.arc(x, y, share * r, 0, TURN)
      g.fill()
    }
  })
  lighter(g, () => glow(g, x, y, 1.2 * r, '#ffffff', 0.8 * a))
}

/** A gradient over the whole stage. Three colours meet at the share `at` of the way down. */
export function wash(g: Context, top: string, ...rest: [foot: string] | [middle: string, at: number, foot: string]): void {
  const [next, at = 1, foot = next] = rest
  vgrad(g, 0, LH, [
    [0, top],
    [at, next],
    [1, foot],
  ])
}
