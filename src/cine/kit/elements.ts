// Fire, lightning, ice, smoke and blows: what has no body of its own, in the few tones of the people beside it.
//
//   blaze(g, x, y, w, h, T)                     a fire that burns on the row `y`, `w` wide and `h` high
//   burning(g, tongues)                         one whose tongues you place
//   billow(g, x, y, r, SMOKE, { k, a })         a cloud of smoke or fire that rolls out while `k` runs from 0 to 1
//   cloud(g, x, y, w)                           one in the sky, with a flat foot
//   lightning(g, x0, y0, x1, y1, seed, col, w)  a bolt that thins toward its end; every seed is another
//   shard(g, x, y, len, rot, a)                 a crystal of ice that points along `rot`
//   iceAround(g, s, k, seed)                    crystals that have grown from the floor around somebody of the height `s`
//   impact(g, x, y, r, k, col, seed)            a blow that lands: a jagged flash, then splinters
//   swoosh(g, col, w, x, y, rx, ry, from, to)   wind, or the way of a blade: a stretch of an ellipse with pointed ends
//
// All are drawn anew in each frame, on any context: none needs a rehearsal. Put them partly behind whoever is struck, and choose one:
// two effects on one foe hide it.
import type { Context } from '../../art/canvas.ts'
import { dark, light } from '../../art/colours.ts'
import { cl, eOut, hx, lerp, rgba } from '../../art/numbers.ts'
import { alongEllipse, outlines, poly } from '../../art/shapes.ts'

const { PI, sin, cos, round, max, hypot } = Math

/** From the outside in. */
export type Tones = readonly string[]
export const FIRE: Tones = ['#c8380f', '#f47a1c', '#ffc246', '#fff3c4']
export const SMOKE: Tones = ['#2b2529', '#4d444a', '#776b6c', '#a89a92']
export const STEAM: Tones = ['#7f97ae', '#a9c0d2', '#d2e2ec', '#f6fbff']
/** The tones of a fire of any colour. */
export const fireOf = (col: string): Tones => [dark(col, 0.35), col, light(col, 0.45), light(col, 0.85)]

/** A tongue of a fire. `lean` is how far its tip bends aside, and `beat` the phase of its flicker. */
export interface Tongue {
  readonly x: number
  readonly y: number
  readonly half: number
  readonly h: number
  readonly lean: number
  readonly beat: number
}

function outlineOf({ x, y, half, h, lean, beat }: Tongue, share: number): number[] {
  const [left, right]: [number[], number[]] = [[], []]
  for (let i = 0; i <= 4; i++) {
    const up = i / 4
    const middle = x + lean * share * up * up + 0.4 * half * up * sin(4.4 * up - beat)
    const wide = half * (0.2 + 0.8 * share) * (1 - up) ** 0.75 * (1 + 0.5 * sin(PI * up))
    left.push(middle - wide, y - h * share ** 1.25 * up)
    right.unshift(middle + wide, y - h * share ** 1.25 * up)
  }
  return [...left, ...right]
}

/** Tongues that burn together: each tone is one shape of them all. */
export function burning(g: Context, tongues: readonly Tongue[], tones: Tones = FIRE): void {
  for (const [i, tone] of tones.entries()) {
    const share = 1 - i / (tones.length + 0.4)
    outlines(
      g,
      tone,
      tongues.map((one) => outlineOf(one, share)),
    )
  }
}

export function blaze(g: Context, x: number, y: number, w: number, h: number, T: number, tones: Tones = FIRE, seed = 1): void {
  if (!(w > 0 && h > 0)) return
  const n = max(2, round(Math.min(14, (4.6 * w) / h)))
  const half = w / (n + 1)
  const tongues = Array.from({ length: n }, (_, i) => {
    const across = n > 1 ? i / (n - 1) - 0.5 : 0
    const beat = 9 * T + 2.4 * i + seed
    // High and low ones take turns, and each leaps up and sinks back.
    const high =
      (i % 2 ? 1.1 : 0.62) * (1 - 0.7 * across * across) * lerp(0.75, 1, hx(i, seed, 3)) * (0.84 + 0.2 * sin(1.3 * beat))
    return {
      x: x + across * (w - 2 * half),
      y,
      half: half * (i % 2 ? 0.85 : 1.15),
      h: h * high,
      lean: 0.13 * h * sin(0.6 * beat) - 0.25 * across * h,
      beat,
    }
  })
  burning(g, tongues, tones)
  const opacity = g.globalAlpha
  g.fillStyle = tones[1] ?? tones[0]!
  for (let i = 0; i < n + 1; i++) {
    const life = (1.3 * T + hx(i, seed, 5)) % 1
    const size = life < 0.5 && h > 24 ? 2 : 1
    const spark = { x: x + (hx(i, seed, 6) - 0.5) * w + 4 * sin(7 * T + i), y: y - h * (0.6 + 0.75 * life) }
    g.globalAlpha = opacity * (1 - life)
    g.fillRect(round(spark.x), round(spark.y), size, size)
  }
  g.globalAlpha = opacity
}

export interface BillowOptions {
  /** How far it has rolled out, from 0 to 1. */
  readonly k?: number
  readonly a?: number
  readonly seed?: number
  /** Its height as a share of its width. */
  readonly flat?: number
}

/** The balls that a cloud consists of, around its middle: the larger ones within. */
const ballsOf = (n: number, seed: number): readonly (readonly [x: number, y: number, r: number])[] =>
  Array.from({ length: n }, (_, i) => {
    const [angle, way] = [2.4 * i + seed, Math.sqrt((i + 0.3) / n)]
    return [0.62 * way * cos(angle), 0.62 * way * sin(angle), lerp(0.5, 0.27, way) * lerp(0.85, 1.15, hx(i, seed, 7))]
  })

export function billow(g: Context, x: number, y: number, r: number, tones: Tones = SMOKE, o: BillowOptions = {}): void {
  const { k = 1, a = 1, seed = 1, flat = 0.8 } = o
  if (!(r > 0 && k > 0 && a > 0)) return
  const balls = ballsOf(9, seed)
  const out = 0.45 + 0.55 * eOut(k)
  // Its heart goes out first.
  for (const [i, tone] of tones.slice(0, 1 + Math.ceil((tones.length - 1) * (1 - 0.6 * k))).entries()) {
    const share = 1 - (0.82 * i) / tones.length
    g.fillStyle = rgba(tone, a)
    g.beginPath()
    for (const [dx, dy, ball] of balls) {
      const size = r * ball * share * (1 - 0.35 * k * k * hx(round(100 * ball), seed, 9))
      // Each tone lies nearer to the light, up on the left.
      const aside = r * ball * (1 - share) * 0.55
      const [cx, cy] = [x + r * out * dx - aside, y + flat * r * out * dy - aside]
      g.moveTo(cx + size, cy)
      g.arc(cx, cy, size, 0, 2 * PI)
    }
    g.fill()
  }
}

export function cloud(g: Context, x: number, y: number, w: number, tones: Tones = STEAM, seed = 1): void {
  const half = w / 2
  const balls = Array.from({ length: 7 }, (_, i) => {
    const across = (i - 3) / 3
    return [half * 0.82 * across, half * (0.4 - 0.2 * Math.abs(across)) * lerp(0.8, 1.25, hx(i, seed, 4))] as const
  })
  for (const [i, tone] of tones.entries()) {
    const share = 1 - (0.5 * i) / tones.length
    outlines(
      g,
      tone,
      balls.map(([dx, r]) => {
        const [cx, cy, size] = [x + dx * (1 - 0.04 * i) - 0.12 * r * i, y - 0.55 * r - 0.17 * r * i, r * share]
        return alongEllipse(cx, cy, size, size).map((at, n) => (n % 2 ? Math.min(at, y - 0.08 * half * i) : at))
      }),
    )
  }
}

/** The outline between two lines that begin at the same end. */
function between(one: readonly number[], other: readonly number[]): number[] {
  const outline = [...one]
  for (let i = other.length - 2; i >= 0; i -= 2) outline.push(other[i]!, other[i + 1]!)
  return outline
}

/** A line of pointed steps, `wide` at its beginning and `end` at its end. */
function zigzag(points: readonly number[], wide: number, end: number): number[] {
  const [left, right]: [number[], number[]] = [[], []]
  const last = points.length / 2 - 1
  for (let i = 0; i <= last; i++) {
    const [before, after] = [2 * max(0, i - 1), 2 * Math.min(last, i + 1)]
    const [dx, dy] = [points[after]! - points[before]!, points[after + 1]! - points[before + 1]!]
    const half = lerp(wide, end, i / last) / 2 / (hypot(dx, dy) || 1)
    const [x, y] = [points[2 * i]!, points[2 * i + 1]!]
    left.push(x + half * dy, y - half * dx)
    right.push(x - half * dy, y + half * dx)
  }
  return between(left, right)
}

/** The corners of a bolt: few, of uneven lengths, and never far from its way. */
function corners(x0: number, y0: number, x1: number, y1: number, seed: number): number[] {
  const long = hypot(x1 - x0, y1 - y0) || 1
  const n = Math.min(7, max(2, round(long / 17)))
  const far = Math.min(11, 0.17 * long)
  const points = [x0, y0]
  for (let i = 1; i < n; i++) {
    const [along, aside] = [(i + 0.6 * (hx(i, seed, 21) - 0.5)) / n, (i % 2 ? 1 : -1) * far * lerp(0.25, 1, hx(i, seed, 13))]
    points.push(lerp(x0, x1, along) + (aside * (y0 - y1)) / long, lerp(y0, y1, along) + (aside * (x1 - x0)) / long)
  }
  return [...points, x1, y1]
}

export function lightning(
  g: Context,
  x0: number,
  y0: number,
  x1: number,
  y1: number,
  seed: number,
  col: string,
  w: number,
): void {
  const main = corners(x0, y0, x1, y1, seed)
  const wide = w + 1
  const bolts: (readonly [points: readonly number[], thick: number, end: number])[] = [[main, wide, 1]]
  const long = hypot(x1 - x0, y1 - y0)
  for (let i = 1; i < 3 && long > 55; i++) {
    const at = 2 * (1 + Math.floor((main.length / 2 - 2) * hx(i, seed, 17)))
    const [x, y] = [main[at]!, main[at + 1]!]
    const [turn, reach] = [(i % 2 ? 0.7 : -0.7) + 0.3 * hx(i, seed, 19), lerp(0.16, 0.3, hx(i, seed, 23)) * long]
    const heading = Math.atan2(y1 - y0, x1 - x0) + turn
    bolts.push([corners(x, y, x + reach * cos(heading), y + reach * sin(heading), seed + i), 0.55 * wide, 0.5])
  }
  const tones = [
    [rgba(col, 0.85), 1.8],
    [light(col, 0.6), 0.4],
    ['#ffffff', -1],
  ] as const
  for (const [ink, more] of tones)
    outlines(
      g,
      ink,
      bolts
        .filter(([, thick]) => thick + more > 0.4)
        .map(([points, thick, end]) => zigzag(points, thick + more, max(0.4, end + more / 2))),
    )
}

const ICE = ['#2f6ea8', '#6fb6e4', '#b4e2f8', '#f4fdff'] as const

export function shard(g: Context, x: number, y: number, len: number, rot: number, a = 1): void {
  if (!(len > 1 && a > 0)) return
  const [dx, dy, half] = [cos(rot), sin(rot), max(1.2, 0.17 * len)]
  const at = (along: number, aside: number): [number, number] => [
    x + len * along * dx - half * aside * dy,
    y + len * along * dy + half * aside * dx,
  ]
  const edge = 1.2 / half
  poly(g, rgba(ICE[0], a), [
    ...at(1.06, 0),
    ...at(0.62, 1 + edge),
    ...at(-0.04, 0.7 + edge),
    ...at(-0.04, -0.7 - edge),
    ...at(0.62, -1 - edge),
  ])
  // The side that looks up is the lit one.
  const up = dx > 0 ? -1 : 1
  poly(g, rgba(ICE[1], a), [...at(1, 0), ...at(0.62, up * -1), ...at(0, up * -0.7), ...at(0, 0), ...at(0.55, up * 0.1)])
  poly(g, rgba(ICE[2], a), [...at(1, 0), ...at(0.62, up), ...at(0, up * 0.7), ...at(0, 0), ...at(0.55, up * 0.1)])
  if (half > 2.4) poly(g, rgba(ICE[3], a), [...at(1, 0), ...at(0.62, up), ...at(0.3, up * 0.85), ...at(0.58, up * 0.5)])
}

export function iceAround(g: Context, s: number, k: number, seed = 1): void {
  // Those behind its middle are higher, so that its chest and its head are seen over those before it.
  for (let i = 0; i < 7; i++) {
    const across = ((i * 3) % 7) / 3 - 1
    const high = s * (0.3 + 0.34 * Math.abs(across)) * lerp(0.8, 1.15, hx(i, seed, 3))
    shard(g, 0.5 * s * across, 3 + 2 * (i % 2), high * k, -PI / 2 + 0.42 * across)
  }
}

export function impact(g: Context, x: number, y: number, r: number, k: number, col = '#ffd070', seed = 1): void {
  if (!(k > 0 && k < 1)) return
  const out = eOut(k / 0.35)
  const star = (reach: number): number[] => {
    const points: number[] = []
    for (let i = 0; i < 18; i++) {
      const angle = (PI * (i + 0.5 * hx(i, seed, 31))) / 9 + seed
      const way = reach * (i % 2 ? 0.4 : lerp(0.7, 1, hx(i, seed, 33)))
      points.push(x + way * cos(angle), y + way * sin(angle))
    }
    return points
  }
  if (k < 0.4) {
    const size = r * out * (1 - 0.5 * cl((k - 0.22) / 0.18))
    for (const [ink, share] of [
      [dark(col, 0.25), 1.08],
      [light(col, 0.35), 0.92],
      ['#ffffff', 0.62],
    ] as const)
      poly(g, ink, star(size * share))
  }
  const gone = cl((k - 0.15) / 0.85)
  for (let i = 0; i < 9 && gone > 0; i++) {
    const angle = (2 * PI * (i + hx(i, seed, 35))) / 9
    const from = r * lerp(0.5, 1.25, eOut(gone)) * lerp(0.75, 1, hx(i, seed, 37))
    const [long, half] = [r * 0.42 * (1 - gone), 0.07 * r * (1 - gone)]
    const [dx, dy] = [cos(angle), sin(angle)]
    const [mx, my] = [x + from * dx, y + from * dy]
    poly(g, i % 3 ? light(col, 0.6) : col, [mx - long * dx, my - long * dy, mx - half * dy, my + half * dx, mx + long * dx, my + long * dy, mx + half * dy, my - half * dx]) // biome-ignore format: one outline
  }
}

export function swoosh(
  g: Context,
  col: string,
  w: number,
  x: number,
  y: number,
  rx: number,
  ry: number,
  from = 0,
  to = 2 * PI,
): void {
  if (!(rx > 0 && ry > 0)) return
  const middle = alongEllipse(x, y, rx, ry, 0, from, to)
  const last = middle.length / 2 - 1
  const [outer, inner]: [number[], number[]] = [[], []]
  for (let i = 0; i <= last; i++) {
    // It grows from a fine end to its head.
    const half = (w / 2) * (i / last) ** 0.7 * (i > 0.85 * last ? (last - i) / (0.15 * last) : 1)
    const [dx, dy] = [middle[2 * i]! - x, middle[2 * i + 1]! - y]
    const far = hypot(dx, dy) || 1
    outer.push(middle[2 * i]! + (half * dx) / far, middle[2 * i + 1]! + (half * dy) / far)
    inner.push(middle[2 * i]! - (half * dx) / far, middle[2 * i + 1]! - (half * dy) / far)
  }
  poly(g, col, between(outer, inner))
}
