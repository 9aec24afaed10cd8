// What a director needs beside the shots: a clock that counts in beats, and faces that act.
import type { Look } from '../../art/people/look.ts'
import { hx } from '../kit.ts'
import { type CloseupOptions, closeup, type ShotPainter, type TwoOptions, two } from '../shots.ts'
import type { Who } from '../stage.ts'

/** Counts seconds in beats, so that cuts fall on the music. */
export const tempo =
  (bpm: number) =>
  (beats: number): number =>
    (beats * 60) / bpm

/** The music comes in so long after the first picture; the first shot lasts that much longer. */
export const UPBEAT = 0.1

export interface Play {
  /** Expressions by the time at which they come. */
  readonly moods?: readonly (readonly [time: number, look: Look])[]
  /** When the lips move. */
  readonly speaks?: readonly [from: number, to: number]
  /** A sleeper's eyes don't blink. */
  readonly still?: boolean
}

interface Expression {
  readonly at: number
  readonly plain: Look
  readonly speaking: Look
  readonly blinking: Look
}

const BLINK = 0.13
const SYLLABLE = 0.11

/** How a face looks at a time: it changes its mood, speaks and blinks. */
export function acting(who: Who, { moods = [[0, {}]], speaks, still }: Play = {}): (t: number) => Look {
  const expressions: readonly Expression[] = moods.map(([at, look]) => ({
    at,
    plain: look,
    speaking: { ...look, mouth: 'open' },
    blinking: { ...look, closed: true },
  }))
  const seed = JSON.stringify(who).length
  return (t) => {
    const now = expressions.findLast(({ at }) => at <= t) ?? expressions[0]
    const round = Math.floor(t / 2.1)
    const blink = 0.5 + 1.3 * hx(round, seed, 5)
    const phase = t - 2.1 * round
    if (!still && phase > blink && phase < blink + BLINK) return now.blinking
    if (!speaks || t < speaks[0] || t > speaks[1]) return now.plain
    return hx(Math.floor(t / SYLLABLE), seed, 6) > 0.45 ? now.speaking : now.plain
  }
}

/** A face that comes closer and acts. */
export function face(bg: string, who: Who, o: CloseupOptions, play?: Play): ShotPainter {
  const look = acting(who, play)
  return (S) => closeup(bg, who, { ...o, v: look(S.t) })(S)
}

/** Two faces that act. */
export function pair(bg: string, left: Who, right: Who, o: TwoOptions, plays: readonly [left?: Play, right?: Play]): ShotPainter {
  const [looksL, looksR] = [acting(left, plays[0]), acting(right, plays[1])]
  return (S) => two(bg, left, right, { ...o, vl: looksL(S.t), vr: looksR(S.t) })(S)
}
