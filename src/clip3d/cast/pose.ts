// Where the parts of a posed person are, and how people stand.
import { V3 } from '../p3d/math.ts'
import { solve as solveRig } from '../rig/solve.ts'
import type { CastId, CastPose, RigSolution, Vec3 } from '../types.ts'
import { DIMS } from './chars.ts'

/** How far legs that stand are stretched. */
const STANDING = 0.995
/** An ankle that is on the ground. */
const ANKLE = 0.07

const dims = (who: CastId) => DIMS[who] ?? DIMS.zibek

export function solve(who: CastId, pose: CastPose): RigSolution {
  const { yaw = 0, lean = 0, roll = 0, pos = [0, standY(who), 0] } = pose
  const [ahead, aside]: [Vec3, Vec3] = [
    [Math.sin(yaw), 0, Math.cos(yaw)],
    [Math.cos(yaw), 0, -Math.sin(yaw)],
  ]
  const upright: Vec3 = [0, Math.cos(roll), 0]
  const up = V3.norm(V3.add(upright, V3.add(V3.mul(aside, Math.sin(roll)), V3.mul(ahead, lean))))
  return solveRig({ ...pose, p: pos, fwd: pose.fwd ?? ahead, up: pose.up ?? up }, dims(who))
}

/** The height of the pelvis over the ground; `bend` is the stretched part of the legs' length. */
export const standY = (who: CastId, bend?: number): number => ANKLE + legLength(who) * (bend || STANDING) - dims(who).hipY

export function standLegs(who: CastId, spread = 0.075, bend?: number): Pick<CastPose, 'fL' | 'kL' | 'fR' | 'kR'> {
  const y = dims(who).hipY - legLength(who) * (bend || STANDING)
  return { fL: [spread, y, 0.01], kL: [0.04, 0, 1], fR: [-spread, y, 0.01], kR: [-0.04, 0, 1] }
}

export const legLength = (who: CastId): number => dims(who).thigh + dims(who).shin
