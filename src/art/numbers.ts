// Sizes, curves and colours of the small stage, on which films and pictures are painted.
import { clamp } from '../core/math.ts'
import { rgb } from './colours.ts'

export { hash as hx, lerp } from '../core/math.ts'

/** The stage's width and height in pixels. */
export const LW = 320
export const LH = 240
/** The height of a letterbox band. */
export const BAR = 30

/** In the wide layout the stage has 53 more pixels on either side, and whatever spans it is drawn over 60 more. */
export const WIDE_W = 427
export const WIDE_SHIFT = 53
export const MARGIN = 60

declare global {
  interface CanvasRenderingContext2D {
    /** The context paints a stage of the wide layout. */
    _wide?: boolean
    /** The context paints a stage without its lights. */
    _dark?: boolean
  }
}

/** Between 0 and 1. */
export const cl = (v: number): number => clamp(v, 0, 1)

/** A soft start and a soft end. */
export function sm(t: number): number {
  const u = cl(t)
  return u * u * (3 - 2 * u)
}

/** Fast at first. */
export const eOut = (t: number): number => 1 - (1 - cl(t)) ** 3

/** Slow at first. */
export const eIn = (t: number): number => cl(t) ** 2.2

/** How far `t` has come from `a` to `b`. */
export const seg = (t: number, a: number, b: number): number => cl((t - a) / (b - a))

/** `v` brought into 0 … `span`, as if both ends met. */
export const wrap = (v: number, span: number): number => ((v % span) + span) % span

const channels = new Map<string, string>()

/** A colour of six hex digits with an opacity. */
export function rgba(hex: string, a: number): string {
  let start = channels.get(hex)
  if (start === undefined) {
    start = `rgba(${rgb(hex).join(', ')}, `
    if (channels.size > 4000) channels.clear()
    channels.set(hex, start)
  }
  return `${start}${cl(a).toFixed(3)})`
}
