// What the clip shows at every moment.
import { CREDIT_CLIPS } from '../../core/content/credit-clips.ts'
import { clamp } from '../../core/math.ts'
import { ease } from '../kit.ts'
import type { ClipStage } from '../types.ts'
import { FIRST_CUTS } from './first-cuts.ts'
import { LAST_CUTS } from './last-cuts.ts'

export { VOICE } from './voice.ts'

/** The clip's length, and when each of its cuts begins: the credits change their cards at the same times. */
export const { duration: DURATION, cuts: CUTS } = CREDIT_CLIPS.mivvel

const FADED_IN = 1
const FADES_OUT = 89.3

const SHOTS = [...FIRST_CUTS, ...LAST_CUTS]

function fadeAt(t: number): number {
  if (t < FADED_IN) return ease(t / FADED_IN)
  return t > FADES_OUT ? 1 - ease((t - FADES_OUT) / (DURATION - FADES_OUT)) : 1
}

export function stage(time: number): ClipStage {
  const t = clamp(time, 0, DURATION)
  const shot = CUTS.findLastIndex((start) => t >= start)
  const shown = SHOTS[shot](t, t - CUTS[shot])
  return { t, shot, fade: fadeAt(t), cast: [], tolim: null, tadpole: null, toads: [], ...shown }
}
