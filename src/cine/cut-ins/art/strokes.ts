// The broad strokes that many films are made of: skies, flashes, slashes, shock rings, spotlights and flying bits.
import type { Context } from '../../../art/canvas.ts'
import { BAR, hx, LH, LW, lerp, MARGIN, rgba, seg } from '../../../art/numbers.ts'
import { flash, lighter, line, placed, poly, rect, ring, type Stop, vgrad } from '../../../art/shapes.ts'
import type { CineStage } from '../../stage.ts'
import { bolt } from './props.ts'

/** From where to where the stage has to be filled, in either layout. */
export const stageEdges = (g: Context): readonly [left: number, right: number] => (g._wide ? [-MARGIN, LW + MARGIN] : [0, LW])

/** Nothing before `from`, 1 at that moment and nothing again at `to`. */
export const dying = (t: number, from: number, to: number): number => (t < from ? 0 : 1 - seg(t, from, to))

/** The whole stage in a gradient from top to bottom. */
export function skyOf(g: Context, top: string, bottom: string, ...between: Stop[]): void {
  vgrad(g, 0, LH, [[0, top], ...between, [1, bottom]])
}

/** A flash that is `a` strong at the beat's time `from` and gone at `to`. */
export function flare(S: Pick<CineStage, 'g' | 't' | 'flashFrom'>, col: string, a: number, from: number, to: number): void {
  const left = dying(S.t, from, to)
  if (left) flash(S.g, col, a * left * S.flashFrom(from))
}

/** What `paint` draws trembles from a blow at the act's time `at`. */
export function jolted(S: CineStage, at: number, amp: number, paint: () => void): void {
  S.g.save()
  S.shake(S.t, amp * dying(S.t, at, at + 0.3))
  paint()
  S.g.restore()
}

export function shockRing(g: Context, col: string, w: number, x: number, y: number, r: number, a: number): void {
  if (a > 0) lighter(g, () => ring(g, rgba(col, a), w, x, y, r))
}

export type Stroke = readonly [x0: number, y0: number, x1: number, y1: number]

/** The edge of a slash: its colour and width, and those of its bright core. */
export type Edge = readonly [col: string, w: number, core: string, coreW: number]

/** A slash, drawn out as `k` runs from 0 to 1. */
export function slashMark(g: Context, [col, w, core, coreW]: Edge, [x0, y0, x1, y1]: Stroke, k: number, a: number): void {
  if (!(k > 0 && a > 0)) return
  const end = [lerp(x0, x1, k), lerp(y0, y1, k)] as const
  lighter(g, () => {
    line(g, rgba(col, 0.7 * a), w, x0, y0, ...end)
    line(g, rgba(core, a), coreW, x0, y0, ...end)
  })
}

/** A tail of light behind something at the point that flies along `heading`. */
export function fireTail(g: Context, x: number, y: number, heading: number, len: number, w: number, col: string, a = 1): void {
  placed(g, x, y, heading, 1, () => {
    lighter(g, () => {
      poly(g, rgba(col, 0.45 * a), [0, -w, 0, w, -len, 0])
      poly(g, rgba(col, 0.6 * a), [0, -0.65 * w, 0, 0.65 * w, -0.7 * len, 0])
      poly(g, rgba('#ffffff', 0.7 * a), [0, -0.3 * w, 0, 0.3 * w, -0.45 * len, 0])
    })
  })
}

/** Lightning that crackles with the film's clock; `i` tells bolts apart. */
export function liveBolt({ g, T }: CineStage, [x0, y0, x1, y1]: Stroke, i: number, col: string, w: number, a = 1): void {
  if (!(a > 0)) return
  g.save()
  g.globalAlpha *= a
  bolt(g, x0, y0, x1, y1, Math.floor(24 * T) + 31 * i, col, w)
  g.restore()
}

/** A cone of light from a lamp above the stage at `x`, `half` wide to either side of `floorX` where it lands. */
export function lightCone(g: Context, col: string, a: number, x: number, floorX: number, half: number): void {
  lighter(g, () => {
    for (const share of [1, 0.7]) {
      poly(g, rgba(col, a / 2), [x - 4, 0, x + 4, 0, floorX + share * half, LH - BAR, floorX - share * half, LH - BAR])
    }
  })
}

export const hexCorners = (x: number, y: number, r: number): number[] => {
  const side = 0.866 * r
  return [x, y - r, x + side, y - r / 2, x + side, y + r / 2, x, y + r, x - side, y + r / 2, x - side, y - r / 2, x, y - r]
}

/** A spike of ice that stands on the point; its tip is `lean` pixels to the right. */
export function iceSpike(g: Context, col: string, x: number, y: number, half: number, h: number, lean: number): void {
  if (!(h > 0)) return
  poly(g, col, [x - half, y, x + lean, y - h, x + half, y])
  poly(g, rgba('#3a78c0', 0.45), [x + 0.2 * half, y, x + lean, y - h, x + half, y])
  poly(g, '#ffffff', [x - 0.1 * half, y, x + lean, y - h, x + 0.25 * half, y])
}

export interface Bits {
  readonly n: number
  readonly colours: readonly string[]
  /** Pixels that the fastest flies, and that all have fallen at the end. */
  readonly reach: number
  readonly drop?: number
}

/** Square bits that fly from the point as `k` runs from 0 to 1. */
export function flyingBits(g: Context, { n, colours, reach, drop = 0 }: Bits, x: number, y: number, k: number, a: number): void {
  if (!(k > 0 && a > 0)) return
  for (let i = 0; i < n; i++) {
    const angle = (2 * Math.PI * (i + hx(i, n, 1))) / n
    const way = k * reach * lerp(0.35, 1, hx(i, n, 2))
    const size = 2 + Math.floor(3 * hx(i, n, 3))
    const left = Math.round(x + way * Math.cos(angle))
    const top = Math.round(y + 0.75 * way * Math.sin(angle) + drop * k ** 4)
    rect(g, rgba(colours[i % colours.length], a), left, top, size, size)
  }
}

/** Calls `paint` for `n` things that drift down the whole stage, or up at a negative `speed`; `life` runs from 0 to 1. */
export function drifting(
  { g, T }: CineStage,
  n: number,
  speed: number,
  paint: (x: number, y: number, i: number, life: number) => void,
): void {
  const [left, right] = stageEdges(g)
  for (let i = 0; i < n; i++) {
    const life = (hx(i, n, 5) + (T * Math.abs(speed) * (0.6 + 0.8 * hx(i, n, 6))) / 200) % 1
    const x = lerp(left, right, (i + hx(i, n, 7)) / n) + 6 * Math.sin(2 * T + i)
    paint(x, 20 + 200 * (speed > 0 ? life : 1 - life), i, life)
  }
}
