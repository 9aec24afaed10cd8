// The cast of the heroes' own scenes: people who act, the spirits behind them, and what they say.

import { type Context, context2d, memoryCanvas } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { WIDE_W } from '../../../art/numbers.ts'
import { FOOT } from '../../../art/people/figure/bodies.ts'
import { SERIF } from '../../../art/stage.ts'
import { stages } from '../../../cine/kit/prop.ts'
import type { SpiritOpts } from '../../../cine/spirits/pen.ts'
import { Ragefleth } from '../../../cine/spirits/ragefleth.ts'
import type { CineStage, FigureOptions, Who } from '../../../cine/stage.ts'
import { clamp } from '../../../core/math.ts'
import { bubble } from '../../blast/comic.ts'
import * as Kit from '../../intros/kit.ts'

const { LH, LW, lighter, seg, WIDE_SHIFT } = Kit

/** The column in the middle of a figure's grid. */
const MIDDLE = 24

/** Whole pixels of the figure stay whole. */
const detail = (size: number): number => Math.round(16 * size) / 16

/** Somebody with the feet at the point; at the size 1 they are 96 pixels tall. `rim` is a thin edge of light on the left. */
export function person(
  S: CineStage,
  who: Who,
  x: number,
  y: number,
  size: number,
  { rim, ...o }: Omit<FigureOptions, 'k' | 's'> & { readonly rim?: string } = {},
): void {
  const fig = { ...o, k: detail(size) }
  if (rim) S.fig(who, x - 2, y, { ...fig, tint: rim, ta: 1 })
  S.fig(who, x, y, fig)
}

/** Where the eyes of such a figure are, the left one first. */
export function figEyes(S: CineStage, who: Who, x: number, y: number, size: number): Kit.Point[] {
  const look = S.look(who)
  return ([-1, 1] as const).map((side) => {
    const eye = Gfx.figEye(look, side)
    return { x: x + (eye.x - MIDDLE) * detail(size), y: y + (eye.y - FOOT) * detail(size) }
  })
}

let veil: Context | undefined

/** A hero's spirit, `h` tall with its feet at the point. It fades as a whole, so that no part shows through another. */
export function spirit(S: CineStage, id: string, x: number, y: number, h: number, a = 1, o: SpiritOpts = {}): void {
  const { g, T, near, light, shot, things, rehearsed } = S
  if (a <= 0) return
  if (a >= 1) return Ragefleth.draw(g, id, x, y, h, { t: T, ...o })
  veil ??= context2d(memoryCanvas(WIDE_W, LH))
  // This drops also what a moment that was broken off has left on it.
  veil.canvas.width = WIDE_W
  // It is the same thing of the same shot, also while it fades.
  stages.set(veil, { g: veil, T, near, light, shot, things, rehearsed, lampFrom: (x, y) => S.lampFrom(x, y) })
  Ragefleth.draw(veil, id, x + WIDE_SHIFT, y, h, { t: T, ...o })
  g.save()
  g.globalAlpha *= a
  g.drawImage(veil.canvas, -WIDE_SHIFT, 0)
  g.restore()
}

export interface SayOptions {
  /** When it is over, and the seconds that it then takes to fade. */
  readonly to?: number
  readonly fade?: number
  /** A voice from elsewhere, or a low one. */
  readonly soft?: boolean
  /** How far right of the bubble's middle the speaker is. */
  readonly aside?: number
}

/** What reaches further right and up than this is behind the button that skips. */
const CORNER = { x: 264, y: 17 } as const

/** Words in a bubble with the middle of its upper edge at the point. It never leaves the stage. */
export function say(
  { g, t }: CineStage,
  x: number,
  y: number,
  text: string,
  from: number,
  { to = Infinity, fade = 0, soft, aside = 0 }: SayOptions = {},
): void {
  if (t < from || t >= to + fade) return
  g.font = `${soft ? 'italic ' : ''}9px ${SERIF}`
  const half = g.measureText(text).width / 2 + 9
  const middle = clamp(x, half, LW - half)
  const top = middle + half > CORNER.x ? Math.max(y, CORNER.y) : y
  const a = t < to ? seg(t, from, from + 0.1) : 1 - seg(t, to, to + fade)
  bubble(g, middle, top, text, a, soft, x + aside - middle)
}

/** Eyes that glow in the dark. */
export function darkEyes({ g }: CineStage, eyes: readonly Kit.Point[], a: number, r: number): void {
  lighter(g, () => {
    for (const { x, y } of eyes) Kit.glow(g, x, y, r, '#ffd040', a)
  })
}
