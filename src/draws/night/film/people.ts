// The cast of the heroes' own scenes: people whose limbs move, the spirits behind them, and what they say.
import { type Context, context2d, memoryCanvas } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { WIDE_W } from '../../../art/numbers.ts'
import { FOOT } from '../../../art/people/figure/bodies.ts'
import { SERIF } from '../../../art/stage.ts'
import type { SpiritOpts } from '../../../cine/spirits/pen.ts'
import { Ragefleth } from '../../../cine/spirits/ragefleth.ts'
import type { CineStage, FigureOptions, Who } from '../../../cine/stage.ts'
import { clamp } from '../../../core/math.ts'
import { bubble } from '../../blast/comic.ts'
import * as Kit from '../../intros/kit.ts'

const { LH, LW, lighter, placed, seg, WIDE_SHIFT } = Kit

/** Stage pixels of a unit of the figure's grid, 48 × 96 units. */
const UNIT = 2
/** From the floor to the eyes of somebody grown. */
const MIDDLE = 24

/** A part of the figure that turns about its joint. Both are given in units of the figure's grid. */
export interface Limb {
  /** Left, top, right and bottom. */
  readonly box: readonly [number, number, number, number]
  readonly joint: readonly [x: number, y: number]
  readonly rot?: number
  /** Its height as a share of what it was: less for somebody who bends toward us. */
  readonly tall?: number
  /** How far it has sunk. */
  readonly down?: number
}

export interface PersonOptions extends Omit<FigureOptions, 'k'> {
  /** A thin edge of light on the left. */
  readonly rim?: string
  readonly limbs?: readonly Limb[]
  /** False where nobody could see a shadow. */
  readonly shadow?: boolean
}

/** Somebody with the feet at the point, and the shadow that belongs to it. */
export function person(S: CineStage, who: Who, x: number, y: number, options: PersonOptions = {}): void {
  const { rim, limbs = [], shadow = true, ...o } = options
  const { g } = S
  if (shadow) Kit.shadow(g, x, y + 1, 66 * (o.s ?? 1))
  if (rim) person(S, who, x - 2, y, { ...o, limbs, shadow: false, tint: rim, ta: 1 })
  if (!limbs.length) return S.fig(who, x, y, { ...o, k: UNIT })
  const u = UNIT * (o.s ?? 1)
  const { rot = 0, flip, ...still } = o
  placed(g, x, y, rot, 1, () => {
    if (flip) g.scale(-1, 1)
    g.save()
    g.beginPath()
    g.rect(-200, -300, 400, 400)
    for (const { box } of limbs) cut(g, box, u, MIDDLE, FOOT)
    g.clip('evenodd')
    S.fig(who, 0, 0, { ...still, k: UNIT })
    g.restore()
    for (const { box, joint, rot: turn = 0, tall = 1, down = 0 } of limbs) {
      const [jx, jy] = [(joint[0] - MIDDLE) * u, (joint[1] - FOOT) * u]
      placed(g, jx, jy + Math.round(down * u), turn, 1, () => {
        g.scale(1, tall)
        g.beginPath()
        cut(g, box, u, ...joint)
        g.clip()
        S.fig(who, -jx, -jy, { ...still, k: UNIT })
      })
    }
  })
}

function cut(g: Context, [left, top, right, bottom]: Limb['box'], u: number, x: number, y: number): void {
  g.rect((left - x) * u, (top - y) * u, (right - left) * u, (bottom - top) * u)
}

/** Where the eyes of such a figure are, the left one first. */
export function figEyes(S: CineStage, who: Who, x: number, y: number, flip = false): Kit.Point[] {
  return ([-1, 1] as const).map((side) => {
    const eye = Gfx.figEye(S.look(who), side)
    return { x: x + (flip ? -1 : 1) * (eye.x - MIDDLE) * UNIT, y: y + (eye.y - FOOT) * UNIT }
  })
}

let veil: Context | undefined

/** A hero's spirit, `h` tall with its feet at the point. It fades as a whole, so that no part shows through another. */
export function spirit({ g, T }: CineStage, id: string, x: number, y: number, h: number, a = 1, o: SpiritOpts = {}): void {
  if (a <= 0) return
  if (a >= 1) return Ragefleth.draw(g, id, x, y, h, { t: T, ...o })
  veil ??= context2d(memoryCanvas(WIDE_W, LH))
  veil.clearRect(0, 0, WIDE_W, LH)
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
  const a = t < to ? seg(t, from - 0.02, from + 0.08) : 1 - seg(t, to, to + fade)
  bubble(g, middle, top, text, a, soft, x + aside - middle)
}

/** Eyes that glow in the dark. */
export function darkEyes(S: CineStage, eyes: readonly Kit.Point[], a: number, r = 5): void {
  if (a <= 0) return
  lighter(S.g, () => {
    for (const { x, y } of eyes) Kit.glow(S.g, x, y, r, '#ffd040', a)
  })
  for (const { x, y } of eyes) Kit.rect(S.g, Kit.rgba('#fff4a0', a), Math.round(x) - 1, Math.round(y), 3, 1)
}
