// Films: what a cut-scene is made of, the table of them, and the two commonest shots of people who talk.
import { BAR, eOut, LH, lerp, sm } from '../art/numbers.ts'
import type { Look } from '../art/people/look.ts'
import type { BackdropOptions } from './backdrops.ts'
import type { CineStage, Who } from './stage.ts'

/** Paints the whole stage for its moment. */
export type ShotPainter = (S: CineStage) => void

export interface Shot {
  /** Seconds. */
  readonly d: number
  readonly draw: ShotPainter
  /** Subtitles by time: speaker, "|" and text. Each shows until the next. */
  readonly sub?: readonly (readonly [time: number, line: string])[]
  readonly sfx?: readonly (readonly [time: number, sound: string])[]
  /** The colour that flashes as the shot begins; never on the first. */
  readonly fadeIn?: string
  /** False turns the flash off. */
  readonly cut?: boolean
}

export interface CineDef {
  readonly music?: string
  /** The film's music plays on after it. */
  readonly keepMusic?: boolean
  readonly shots: readonly Shot[]
}

/** The cut-scenes by id; story files add theirs. */
export const CINES: Record<string, CineDef> = {}

/** Where portraits stand, a little inside the lower band. */
const FOOT = LH - BAR + 6

export interface CloseupOptions {
  readonly bgo?: BackdropOptions
  /** How much the backdrop is darkened; 0.25 when absent. */
  readonly dim?: number
  /** Drawn behind the portrait, and over everything. */
  readonly under?: ShotPainter
  readonly fx?: ShotPainter
  /** How much the portrait grows over the shot; to 1.05 times when absent. */
  readonly push?: number
  readonly size?: number
  readonly x?: number
  readonly side?: 'l' | 'r'
  /** Pixels a second to the right. */
  readonly drift?: number
  readonly v?: Look
  readonly flip?: boolean
  readonly tint?: string
  readonly ta?: number
}

/** One face that slowly comes closer. */
export function closeup(bg: string, who: Who, o: CloseupOptions = {}): ShotPainter {
  return (S) => {
    S.soft(bg, S.T, o.bgo, o.dim ?? 0.25)
    o.under?.(S)
    const push = lerp(1, o.push || 1.05, sm(S.t / S.d))
    const x = (o.x ?? (o.side === 'l' ? 96 : o.side === 'r' ? 224 : 160)) + (o.drift || 0) * S.t
    S.g.save()
    S.g.translate(x, FOOT)
    S.g.scale(push, push)
    S.bust(who, 0, 0, o.size || 132, { v: o.v, flip: o.flip, tint: o.tint, ta: o.ta })
    S.g.restore()
    o.fx?.(S)
  }
}

export interface TwoOptions {
  readonly bgo?: BackdropOptions
  readonly size?: number
  readonly vl?: Look
  readonly vr?: Look
  readonly fx?: ShotPainter
}

/** Two people who face each other. */
export function two(bg: string, left: Who, right: Who, o: TwoOptions = {}): ShotPainter {
  return (S) => {
    S.soft(bg, S.T, o.bgo, 0.3)
    const k = eOut(S.t / 0.5)
    const size = o.size || 116
    S.bust(left, lerp(70, 88, k), FOOT, size, { flip: true, v: o.vl })
    S.bust(right, lerp(250, 232, k), FOOT, size, { v: o.vr })
    o.fx?.(S)
  }
}
