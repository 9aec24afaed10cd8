// Two moments that all six stories have: the hero and the double face each other, and the hero stands before the spirit that
// the double has become.
import type { Context } from '../../../art/canvas.ts'
import { poseOf } from '../../../art/people/figure/pose.ts'
import type { Look } from '../../../art/people/look.ts'
import type { SpiritOpts } from '../../../cine/spirits/pen.ts'
import type { CineStage, FigureOptions } from '../../../cine/stage.ts'
import type { BeatPainter } from '../../film/beats.ts'
import * as Kit from '../../intros/kit.ts'
import { darkEyes, figEyes, type PersonOptions, person, say, spirit } from './people.ts'

const { cl, flash, glow, hx, lerp, lighter, seg, vignette } = Kit
const { sin, PI } = Math

type Line = readonly [text: string, at: number]

export interface ShadowMoment {
  back(g: Context, T: number): void
  /** The floor, and the places of the hero and of the double on it. */
  readonly floor?: number
  readonly x?: number
  readonly double?: number
  readonly dark: string
  /** The colour of the spirit that the double becomes. */
  readonly light: string
  /** When the hero begins to accept the double; it takes 0.2 seconds. */
  readonly at: number
  readonly taunt?: string
  readonly denial: Line
  readonly acceptance: Line
  /** Paints what the double hides, and the hero then keeps: it lies in both hands. */
  readonly secret?: (S: CineStage, x: number, y: number) => void
  readonly faces?: { readonly cross: Look; readonly calm: Look }
}

/** Light goes over from the double to whoever accepts it. */
export function givenBack({ g, T }: CineStage, from: number, to: number, y: number, col: string, a: number): void {
  if (a <= 0) return
  lighter(g, () => {
    for (let i = 0; i < 22; i++) {
      const k = (1.5 * T + hx(i, 1, 51)) % 1
      const x = lerp(from, to, k)
      glow(g, x, y + 110 * (hx(i, 2, 51) - 0.5) * (1 - 0.6 * k) - 16 * sin(PI * k), 4, col, a * sin(PI * k))
    }
    glow(g, to, y, 60, col, 0.35 * a)
  })
}

/** Who points at somebody, and who holds out a hand to them. */
const DENIES = poseOf([9, -4, [-52, -20], [80, 92], [-24, -20], [26, 2]], 'denies')
const ACCEPTS = poseOf([3, 4, [-8, 10], [48, 74], [-8, -2], [10, 2]], 'accepts')

/** The hero denies the double, and then doesn't. */
export const shadowBeat =
  (m: ShadowMoment): BeatPainter =>
  (S, hero) => {
    const { g, t, T } = S
    const { floor = 226, x = 92, double = 230, faces = { cross: { mood: 'stern' }, calm: { mood: 'gentle' } } } = m
    const a = seg(t, m.at, m.at + 0.2)
    const [denial, denied] = m.denial
    const [acceptance, accepted] = m.acceptance
    m.back(g, T)
    const hidden = m.secret && Kit.HUGGING
    person(S, hero, double, floor, { flip: true, pose: hidden, tint: m.dark, ta: 1, a: 1 - 0.8 * a })
    darkEyes(S, figEyes(S, hero, double, floor, true, hidden), 1 - a)
    if (a === 0) m.secret?.(S, double, floor - 112)
    if (a > 0) lighter(g, () => glow(g, double, floor - 78, 90 * a, m.light, 0.5 * a))
    givenBack(S, double, x, floor - 90, m.light, a)
    const kept = a > 0 && m.secret
    person(S, hero, x, floor, {
      v: a > 0 ? faces.calm : faces.cross,
      pose: kept ? Kit.HUGGING : a > 0 ? ACCEPTS : t > denied ? DENIES : 'guard',
      ...(a > 0 && { rim: m.light }),
      ...(kept && { hands: [-1, 1], holds: () => kept(S, x, floor - 112) }),
    })
    vignette(g, 0.35)
    if (m.taunt) say(S, double, floor - 209, m.taunt, 0.03, { to: accepted, fade: 0.2, soft: true })
    say(S, x, floor - 204, denial, denied, { to: accepted })
    say(S, x, floor - 204, acceptance, accepted)
  }

/** The spirit comes up from behind the hero as `k` runs from 0 to 1. */
export const risen = (S: CineStage, id: string, x: number, y: number, h: number, k: number, o?: SpiritOpts, drop = 40): void =>
  spirit(S, id, x, y + drop * (1 - k), h, cl(k), o)

export interface PoseMoment {
  back(g: Context, T: number): void
  readonly spirit: readonly [id: string, x: number, y: number, h: number]
  readonly swing?: (T: number) => number
  readonly light: string
  readonly dark: string
  /** How fast the hero breathes. */
  readonly pace?: number
  readonly floor?: number
  readonly face?: Look
  readonly pose?: FigureOptions['pose']
  /** Behind the spirit, and behind the hero. */
  readonly far?: (S: CineStage) => void
  readonly behind?: (S: CineStage) => void
  readonly before?: (S: CineStage) => void
  readonly holds?: (S: CineStage) => Pick<PersonOptions, 'holds' | 'hands'>
}

/** The hero and the spirit, until somebody presses a key. */
export const poseBeat =
  (m: PoseMoment): BeatPainter =>
  (S, hero) => {
    const { g, t, T } = S
    const [id, x, y, h] = m.spirit
    const feet = (m.floor ?? 230) + 1.5 * sin((m.pace ?? 1.6) * T)
    m.back(g, T)
    lighter(g, () => glow(g, x, y - 0.55 * h, 0.6 * h, m.light, 0.4))
    m.far?.(S)
    Kit.shadow(g, x, y, 0.5 * h)
    spirit(S, id, x, y, h, 1, m.swing && { swing: m.swing(T) })
    lighter(g, () => glow(g, 160, 200, 90, m.light, 0.3))
    m.behind?.(S)
    person(S, hero, 118, feet, { rim: m.light, v: m.face, pose: m.pose ?? 'proud', ...m.holds?.(S) })
    m.before?.(S)
    vignette(g, 0.4, m.dark)
    flash(g, '#ffffff', 0.6 * (1 - seg(t, 0, 0.2)))
  }
