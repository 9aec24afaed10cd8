// Two moments that all six stories have: the hero and the double face each other, and the hero stands before the spirit that
// the double has become.
import type { Context } from '../../../art/canvas.ts'
import type { SpiritOpts } from '../../../cine/spirits/pen.ts'
import type { CineStage } from '../../../cine/stage.ts'
import type { BeatPainter } from '../../film/beats.ts'
import * as Kit from '../../intros/kit.ts'
import { darkEyes, figEyes, person, say, spirit } from './people.ts'

const { cl, flash, glow, lighter, seg, vignette } = Kit
const { sin } = Math

/** Words over somebody's head, with the middle of their bubble, and when they begin. */
type Line = readonly [text: string, x: number, at: number]

/** Where somebody stands, and how large. */
type Place = readonly [x: number, y: number, s: number]

export interface ShadowMoment {
  back(g: Context, T: number): void
  readonly double: Place
  readonly hero: Place
  readonly dark: string
  /** The colour of the spirit that the double becomes, and how high it shines. */
  readonly light: string
  readonly lightY?: number
  /** When the hero begins to accept the double; it takes 0.2 seconds. */
  readonly at: number
  readonly taunt?: readonly [text: string, x: number]
  readonly denial: Line
  readonly acceptance: Line
  /** Painted before the double; `a` tells how much of it has been accepted. */
  readonly before?: (S: CineStage, a: number) => void
}

/** The upper edge of a bubble that leaves the speaker's face free. */
const over = ([, y, s]: Place): number => Math.max(2, Math.round(y - 93 * s - 26))

/** The hero denies the double, and then doesn't. */
export const shadowBeat =
  (m: ShadowMoment): BeatPainter =>
  (S, hero) => {
    const { g, t, T } = S
    const a = seg(t, m.at, m.at + 0.2)
    const [x, y, s] = m.double
    const [denial, denialX, denied] = m.denial
    const [acceptance, acceptanceX, accepted] = m.acceptance
    m.back(g, T)
    person(S, hero, x, y, s, { tint: m.dark, ta: 1, a: 1 - 0.8 * a })
    if (a < 1) darkEyes(S, figEyes(S, hero, x, y, s), 1 - a, 3)
    m.before?.(S, a)
    if (a > 0) lighter(g, () => glow(g, x, m.lightY ?? 150, 90 * a, m.light, 0.5 * a))
    person(S, hero, ...m.hero)
    if (m.taunt) say(S, m.taunt[1], over(m.double), m.taunt[0], 0.05, { to: m.at, fade: 0.2, soft: true })
    say(S, denialX, over(m.hero), denial, denied, { to: accepted })
    say(S, acceptanceX, over(m.hero), acceptance, accepted)
  }

/** The spirit comes up from behind the hero as `k` runs from 0 to 1. */
export const risen = (S: CineStage, id: string, x: number, y: number, h: number, k: number, o?: SpiritOpts, drop = 40): void =>
  spirit(S, id, x, y + drop * (1 - k), h, cl(k), o)

export interface PoseMoment {
  back(g: Context, T: number): void
  readonly spirit: readonly [id: string, x: number, y: number, h: number]
  readonly a?: (T: number) => number
  readonly swing?: (T: number) => number
  readonly light: string
  /** How strong its glow is, and where. */
  readonly glow?: number
  readonly glowY?: number
  readonly dark: string
  /** How fast the hero breathes. */
  readonly pace?: number
  readonly feet?: number
  readonly size?: number
  readonly behind?: (S: CineStage) => void
  /** `y` is where the hero's feet are. */
  readonly before?: (S: CineStage, y: number) => void
}

/** The hero and the spirit, until somebody presses a key. */
export const poseBeat =
  (m: PoseMoment): BeatPainter =>
  (S, hero) => {
    const { g, t, T } = S
    const [id, x, y, h] = m.spirit
    const a = m.a?.(T) ?? 0.9
    const feet = (m.feet ?? 232) + 1.5 * sin((m.pace ?? 1.6) * T)
    m.back(g, T)
    spirit(S, id, x, y, h, a, m.swing && { swing: m.swing(T) })
    // They stand there for as long as the player looks.
    if (S.rehearsed && m.swing) for (let on = 1; on < 6; on++) spirit(S, id, x, y, h, a, { swing: m.swing(T + on) })
    lighter(g, () => glow(g, 160, m.glowY ?? 200, 90, m.light, m.glow ?? 0.3))
    m.behind?.(S)
    person(S, hero, 134, feet, m.size ?? 2.16, { rim: m.light })
    m.before?.(S, feet)
    vignette(g, 0.4, m.dark)
    flash(g, '#ffffff', 0.6 * (1 - seg(t, 0, 0.2)))
  }
