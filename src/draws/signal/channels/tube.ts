// The picture tube of an old television: scan lines, colour fringes, an echo, snow, a tape's tears, and the way it is switched on.
import { eOut, hx } from '../../../art/numbers.ts'
import { clamp } from '../../../core/math.ts'
import type { TubeFx } from './table.ts'

/** The tube's picture in pixels. */
export const TW = 160
export const TH = 120

/** What the set itself is doing. */
export interface TubeState {
  /** 0 … 1, then on. */
  readonly power: number
  /** The snow between two channels. */
  readonly snow: number
  /** Rows by which the picture has rolled down. */
  readonly roll: number
}

/** The tube's corners are darker. */
const VIG = Float32Array.from({ length: TW * TH }, (_, i) => {
  const u = (((i % TW) + 0.5) / TW) * 2 - 1
  const v = ((Math.floor(i / TW) + 0.5) / TH) * 2 - 1
  return 1 - 0.45 * Math.min(1, 0.7 * (u ** 4 + v ** 4))
})

/** The black bar above a picture that rolls. */
const ROLL_BAR = 6
const GHOST_AT = 8

/** Random numbers that are the same for the same thirtieth of a second. */
let seed = 0
const draw = (): number => {
  seed = (Math.imul(seed, 1664525) + 1013904223) >>> 0
  return seed / 4294967296
}

/** Turns a picture into what its tube shows. `osd` lies crisp over it. All three are RGBA rows of the tube's size. */
export function crt(
  from: Uint8ClampedArray,
  to: Uint8ClampedArray,
  t: number,
  { noise = 0, ghost = 0, chroma = 0, wobble = 0, track = false, hum = 0 }: TubeFx,
  { power, snow, roll }: TubeState,
  osd?: Uint8ClampedArray,
): void {
  seed = Math.imul(Math.floor(t * 30) + 1, 2654435761) >>> 0
  const frame = Math.floor(t * 24)
  const trackY = track ? ((t * 26) % (TH + 40)) - 20 : -100
  const third = Math.floor(frame / 8)
  const tear = track && hx(third, 3, 41) > 0.6 ? Math.floor(hx(third, 4, 41) * TH) : -100
  const half = (TH / 2) * eOut((power - 0.25) / 0.75)
  const across = (TW / 2) * eOut(power / 0.25)
  const boost = 1 + 1.6 * (1 - clamp((power - 0.4) / 0.6, 0, 1))
  const thin = power < 1 && half < 1.5
  for (let y = 0, at = 0; y < TH; y++) {
    const inside = power >= 1 || Math.abs(y + 0.5 - TH / 2) <= Math.max(0.6, half)
    const row = y - roll
    const barred = roll > 0 && row < 0 && row >= -ROLL_BAR
    const source = ((row + TH) % TH) * TW
    const tracking = Math.max(0, 1 - Math.abs(y - trackY) / 5)
    let shift = wobble * Math.sin(0.4 * y + 11 * t)
    if (tracking) shift += (draw() - 0.5) * 18 * tracking
    if (y >= tear && y < tear + 8) shift += 5 - 0.6 * (y - tear)
    if (snow) shift += (draw() - 0.5) * 12 * snow
    shift = Math.round(shift)
    const band = 1 - hum * 0.25 * Math.max(0, Math.sin(2 * Math.PI * (y / TH - 0.35 * t))) ** 3
    const light = (y % 2 ? 0.8 : 1) * band * boost
    const grain = Math.min(1, noise + 0.7 * tracking + snow)
    if (!inside || thin) {
      for (let x = 0; x < TW; x++, at += 4) {
        const lit = inside && (power >= 1 || Math.abs(x + 0.5 - TW / 2) <= across)
        to[at] = to[at + 1] = to[at + 2] = lit ? 255 * light * VIG[at >> 2] : 0
        to[at + 3] = 255
      }
      continue
    }
    for (let x = 0; x < TW; x++, at += 4) {
      const column = x - shift
      const middle = 4 * (source + inRow(column))
      let r = barred ? 8 : from[chroma ? 4 * (source + inRow(column + chroma)) : middle]
      let g = barred ? 8 : from[middle + 1]
      let b = barred ? 8 : from[(chroma ? 4 * (source + inRow(column - chroma)) : middle) + 2]
      if (ghost && !barred) {
        const echo = 4 * (source + inRow(column - GHOST_AT))
        r += ghost * from[echo]
        g += ghost * from[echo + 1]
        b += ghost * from[echo + 2]
      }
      if (grain) {
        const n = draw() * 255
        r += (n - r) * grain
        g += (n - g) * grain
        b += (n + 8 - b) * grain
      }
      const k = light * VIG[at >> 2]
      to[at] = r * k
      to[at + 1] = g * k
      to[at + 2] = b * k
      to[at + 3] = 255
    }
  }
  if (!osd) return
  for (let at = 0; at < osd.length; at += 4) {
    const over = osd[at + 3] / 255
    if (over) for (let i = at; i < at + 3; i++) to[i] = to[i] * (1 - over) + osd[i] * over
  }
}

const inRow = (x: number): number => (x < 0 ? 0 : x >= TW ? TW - 1 : x)
