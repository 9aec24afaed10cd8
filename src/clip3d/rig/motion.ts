// Recorded movements: keys of two digits a value, played back as smooth curves.
import { clamp } from '../../core/math.ts'
import { DIGITS } from '../kit.ts'
import type { RigPose, Vec3 } from '../types.ts'

export interface MotionData {
  /** Values of each key. */
  channels: number
  segs: readonly { t0: number; t1: number; data: string }[]
}

interface MotionKey {
  t: number
  v: Float32Array
}

/** What a recording of a whole body holds, three values each. */
export const MOTION_KEYS = ['p', 'up', 'fwd', 'sp', 'nk', 'hLw', 'eLw', 'hRw', 'eRw', 'fLw', 'kLw', 'fRw', 'kRw'] as const

const pair = (digits: string, i: number): number => DIGITS.indexOf(digits[i]) * 62 + DIGITS.indexOf(digits[i + 1])

function decodeMotion(data: MotionData | null | undefined): { t0: number; t1: number; list: MotionKey[] }[] {
  const { channels = 0, segs = [] } = data ?? {}
  const length = 2 + 2 * channels
  return segs.map(({ t0, t1, data: digits }) => ({
    t0,
    t1,
    list: Array.from({ length: Math.floor(digits.length / length) }, (_, key) => ({
      t: t0 + pair(digits, key * length) / 30,
      v: Float32Array.from({ length: channels }, (_, c) => (pair(digits, key * length + 2 + 2 * c) - 1922) / 600),
    })),
  }))
}

/** A recording as a function of time: its values then, or null where nothing was recorded. */
export function motion(data: MotionData | null | undefined): (t: number) => Float32Array | null {
  const segs = decodeMotion(data)
  return (t) => {
    const list = segs.find(({ t0, t1 }) => t0 <= t && t < t1)?.list
    if (!list || list.length < 2) return null
    let lo = 0
    let hi = list.length - 1
    while (hi - lo > 1) {
      const half = (lo + hi) >> 1
      if (list[half].t <= t) lo = half
      else hi = half
    }
    const [a, b] = [list[lo], list[lo + 1]]
    const before = list[Math.max(0, lo - 1)]
    const after = list[Math.min(list.length - 1, lo + 2)]
    const h = b.t - a.t
    const u = clamp((t - a.t) / h, 0, 1)
    const [u2, u3] = [u * u, u * u * u]
    return a.v.map((from, c) => {
      const m0 = ((b.v[c] - before.v[c]) / (b.t - before.t)) * h
      const m1 = ((after.v[c] - from) / (after.t - a.t)) * h
      return (2 * u3 - 3 * u2 + 1) * from + (u3 - 2 * u2 + u) * m0 + (3 * u2 - 2 * u3) * b.v[c] + (u3 - u2) * m1
    })
  }
}

/** Writes recorded values into a pose, but for the fields that `skip` names. */
export function applyMotion<P extends RigPose>(
  pose: P,
  values: ArrayLike<number>,
  skip?: (name: (typeof MOTION_KEYS)[number]) => boolean,
): P {
  for (const [i, name] of MOTION_KEYS.entries()) {
    if (!skip?.(name)) pose[name] = [values[3 * i], values[3 * i + 1], values[3 * i + 2]] as Vec3
  }
  return pose
}
