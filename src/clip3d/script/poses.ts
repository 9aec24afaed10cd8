// How the clip's figures stand, walk, hop, blink and get slapped.

import { clamp, lerp } from '../../core/math.ts'
import { DIMS } from '../cast/chars.ts'
import { solve, standLegs, standY } from '../cast/pose.ts'
import { C, ease, frac, PI, S } from '../kit.ts'
import { M4, V3 } from '../p3d/math.ts'
import type { CastEntry, CastId, CastPose, Vec3 } from '../types.ts'

const BLINK = 0.14

/** One bounce for each 1 of `x`: its height, how far it has come, and the moment of landing (1 on contact). */
export function hop(x: number): { f: number; h: number; land: number } {
  const f = frac(x)
  const land = f < 0.12 ? 1 - f / 0.12 : f > 0.92 ? (f - 0.92) / 0.08 : 0
  return { f, h: 4 * f * (1 - f), land }
}

export function armsDown(who: CastId): CastPose {
  const w = who === 'pugrigre' ? 0.21 : 0.19
  return { hL: [w, -0.25, 0.03], hR: [-w, -0.25, 0.03], eL: [0.25, 0, -1], eR: [-0.25, 0, -1] }
}

export const stand = (who: CastId, extra: CastPose = {}): CastEntry => ({
  who,
  pose: {
    pos: [0, standY(who), 0],
    yaw: 0,
    eyes: 'open',
    mouth: 'smile',
    ...standLegs(who),
    ...armsDown(who),
    ...extra,
  },
})

export const at = (who: CastId, x: number, z: number, extra: CastPose = {}): CastEntry =>
  stand(who, { pos: [x, standY(who) + (extra.dy ?? 0), z], ...extra })

export const blinkAt = (t: number, times: readonly number[]): boolean => times.some((start) => t >= start && t < start + BLINK)

/** A tail that draws back and strikes: its bend, and how hard the blow is felt. */
export function slapCycle(t: number, period: number): { wag: number; hit: number } {
  const f = frac(t / period)
  const wag =
    f < 0.55
      ? lerp(0.1, -0.95, ease(f / 0.55))
      : f < 0.66
        ? lerp(-0.95, 0.22, ease((f - 0.55) / 0.11))
        : lerp(0.22, 0.1, ease((f - 0.66) / 0.34))
  return { wag, hit: f > 0.6 && f < 0.86 ? S((PI * (f - 0.6)) / 0.26) : 0 }
}

interface TailGrip {
  pos: Vec3
  yaw: number
  pitch: number
  stretch: number
  /** The arms of whoever holds it. */
  hands: CastPose
}

/**
 * A tadpole held before somebody so that its tail reaches the face: `a` is its angle around the face, `e` its rise and
 * `dist` its distance.
 */
export function tailToFace(who: CastId, pose: CastPose, scale: number, grip: { a: number; e: number; dist: number }): TailGrip {
  const { head, pts } = solve(who, pose)
  const face = M4.point(head, [0, -0.01, 0.105])
  const ahead = M4.dir(head, [0, 0, 1])
  const left = M4.dir(head, [1, 0, 0])
  const out = V3.norm(V3.add(V3.add(V3.mul(ahead, C(grip.a)), V3.mul(left, S(grip.a))), [0, grip.e, 0]))
  const body = V3.add(face, V3.mul(out, grip.dist))
  const pos = V3.sub(body, [0, 0.085 * scale, 0])
  const way = V3.sub(face, V3.add(pos, [0, 0.092 * scale, 0]))
  const len = V3.len(way)
  const yaw = Math.atan2(-way[0], -way[2])

  // Each hand takes the side that makes the way shorter for both, so arms never cross.
  const side = V3.mul([C(yaw), 0, -S(yaw)], 0.11 * scale)
  const p1 = V3.add(body, side)
  const p2 = V3.sub(body, side)
  const reach = (l: Vec3, r: Vec3): number => V3.len(V3.sub(l, pts.shoulderL)) + V3.len(V3.sub(r, pts.shoulderR))
  const [hLw, hRw] = reach(p1, p2) > reach(p2, p1) ? [p2, p1] : [p1, p2]
  const elbow = (shoulder: Vec3, hand: Vec3, k: number): Vec3 =>
    V3.add(V3.add(V3.lerp(shoulder, hand, 0.5), V3.mul(left, k)), [0, -0.3, 0])
  return {
    pos,
    yaw,
    pitch: Math.asin(clamp(way[1] / len, -1, 1)),
    stretch: clamp((len / scale - 0.1) / 0.31, 0.75, 1.2),
    hands: { hLw, hRw, eLw: elbow(pts.shoulderL, hLw, 0.3), eRw: elbow(pts.shoulderR, hRw, -0.3) },
  }
}

/** Legs and arms of somebody who walks or runs. */
export function walkLegs(who: CastId, phase: number, stride = 0.2): CastPose {
  const { thigh, shin, hipY } = DIMS[who]
  const ground = hipY - (thigh + shin) * 0.985
  const [s, c] = [S(phase), C(phase)]
  return {
    fL: [0.07, ground + 0.07 * Math.max(0, c), s * stride],
    fR: [-0.07, ground + 0.07 * Math.max(0, -c), -s * stride],
    kL: [0.03, 0, 1],
    kR: [-0.03, 0, 1],
    hL: [0.18, -0.24, -0.12 * s],
    hR: [-0.18, -0.24, 0.12 * s],
    eL: [0.2, 0, -1],
    eR: [-0.2, 0, -1],
  }
}
