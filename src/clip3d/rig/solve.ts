// Poses a body: where every part is, with arms and legs as chains of two bones.
import { clamp } from '../../core/math.ts'
import { M4, V3 } from '../p3d/math.ts'
import type { Matrix, RigDims, RigPose, RigSolution, Vec3 } from '../types.ts'

/** No ankle sinks lower. */
const ANKLE_HEIGHT = 0.07

/**
 * `axis` must have length 1, or the part taken away is of the wrong size.
 */
const perp = (v: Vec3, axis: Vec3): Vec3 => V3.sub(v, V3.mul(axis, V3.dot(v, axis)))
/**
 * Starts from y unless the axis runs nearly along it, then from x, so what is left is never close
 * to zero length.
 */
const anyPerp = (axis: Vec3): Vec3 => V3.norm(perp(Math.abs(axis[1]) < 0.9 ? [0, 1, 0] : [1, 0, 0], axis))

/** What of `v` stands square on `axis`, as a direction. */
function across(v: Vec3, axis: Vec3): Vec3 {
  // The length is tested before it is divided by: a `v` that is zero or runs along the axis leaves
  // no direction, and any square one is taken instead.
  const part = perp(v, axis)
  return V3.len(part) < 1e-4 ? anyPerp(axis) : V3.norm(part)
}

/**
 * Stored column by column: the three axes, then the origin. `axes` reads the same places back.
 */
export function basisM(o: Vec3, x: Vec3, y: Vec3, z: Vec3): Matrix {
  return new Float32Array([...x, 0, ...y, 0, ...z, 0, ...o, 1])
}

/**
 * `up` is kept exactly and `fwd` gives way, losing whatever part of it lies along `up`. With up at
 * +y and forward at +z, x comes out as +x, the figure's left.
 */
export function frame(up: Vec3, fwd: Vec3): { x: Vec3; y: Vec3; z: Vec3 } {
  const y = V3.norm(up)
  const z = across(fwd, y)
  return { x: V3.cross(y, z), y, z }
}

/** A bone hangs from its start along -y. */
export function boneM(from: Vec3, to: Vec3, zHint: Vec3): Matrix {
  const { x, y, z } = frame(V3.sub(from, to), zHint)
  return basisM(from, x, y, z)
}

/** Two bones from `a` toward `target`, bent toward `pole`. */
export function ik(a: Vec3, target: Vec3, l1: number, l2: number, pole: Vec3): { mid: Vec3; end: Vec3; bend: Vec3 } {
  const way = V3.sub(target, a)
  const far = V3.len(way)
  const u: Vec3 = far > 1e-5 ? V3.mul(way, 1 / far) : [0, -1, 0]
  // Never wholly straight and never wholly folded.
  const reach = clamp(far, Math.abs(l1 - l2) + 0.002, l1 + l2 - 0.002)
  // By the law of cosines, how far along the line the middle joint stands. Bones of 0.4 and 0.39
  // with a reach of 0.5 give (0.16 - 0.1521 + 0.25) / 1 = 0.2579, and `side` is then about 0.306.
  const along = (l1 * l1 - l2 * l2 + reach * reach) / (2 * reach)
  const bend = across(pole, u)
  // Rounding can push the difference a hair below zero, and the root would then be NaN.
  const side = Math.sqrt(Math.max(0, l1 * l1 - along * along))
  return {
    mid: V3.add(V3.add(a, V3.mul(u, along)), V3.mul(bend, side)),
    end: V3.add(a, V3.mul(u, reach)),
    bend,
  }
}

const axes = (m: Matrix): [Vec3, Vec3, Vec3] => [
  [m[0], m[1], m[2]],
  [m[4], m[5], m[6]],
  [m[8], m[9], m[10]],
]

/** A joint that sits at `place` in its parent's frame and is turned about y, then x, then z. */
const joint = (parent: Matrix, place: Vec3, [x, y, z]: Vec3 = [0, 0, 0]): Matrix =>
  M4.chain(parent, M4.translate(...place), M4.rotY(y), M4.rotX(x), M4.rotZ(z))

/**
 * Works from the pelvis outward, as each joint needs the matrix of its parent: arms start from the
 * chest and so follow the spine, legs start from the pelvis and do not. A field missing from the
 * pose falls back to an upright stand.
 */
export function solve(pose: RigPose, dims: RigDims): RigSolution {
  const p = pose.p ?? [0, 1, 0]
  const body = frame(pose.up ?? [0, 1, 0], pose.fwd ?? [0, 0, 1])
  const pelvis = basisM(p, body.x, body.y, body.z)
  const chest = joint(pelvis, [0, dims.chestY, 0], pose.sp)
  const neck = joint(chest, [0, dims.neckY, 0.01], pose.nk)
  const head = M4.mul(neck, M4.translate(0, dims.headY, 0.035))
  const left = limbs(pose, dims, pelvis, chest, 'L')
  const right = limbs(pose, dims, pelvis, chest, 'R')
  return {
    pelvis,
    chest,
    neck,
    head,
    upperL: left.upper,
    foreL: left.fore,
    handL: left.hand,
    thighL: left.thigh,
    shinL: left.shin,
    footL: left.foot,
    upperR: right.upper,
    foreR: right.fore,
    handR: right.hand,
    thighR: right.thigh,
    shinR: right.shin,
    footR: right.foot,
    pts: {
      head: M4.point(head, [0, 0, 0]),
      chest: M4.point(chest, [0, 0.12, 0.08]),
      pelvis: p,
      shoulderL: left.shoulder,
      elbowL: left.arm.mid,
      wristL: left.arm.end,
      shoulderR: right.shoulder,
      elbowR: right.arm.mid,
      wristR: right.arm.end,
      hipL: left.hip,
      kneeL: left.leg.mid,
      ankleL: left.leg.end,
      hipR: right.hip,
      kneeR: right.leg.mid,
      ankleR: right.leg.end,
    },
  }
}

/** The arm and the leg of one side. */
function limbs(pose: RigPose, dims: RigDims, pelvis: Matrix, chest: Matrix, side: 'L' | 'R') {
  // Mirrors the sideways values, so that one set of defaults serves both sides: the hand rests at
  // 0.34 on the left and -0.34 on the right.
  const k = side === 'L' ? 1 : -1
  const [wristX, wristY, wristZ] = pose[`w${side}`] ?? [0, 0, 0]

  const shoulder = M4.point(chest, [k * dims.shX, dims.shY, -0.01])
  // A point of the world wins over one in the chest's frame, and the default counts last.
  const wrist = pose[`h${side}w`] ?? M4.point(chest, pose[`h${side}`] ?? [k * 0.34, -0.22, 0.06])
  const elbow = pose[`e${side}w`]
  // `ik` wants a direction, so an elbow given as a point is taken relative to the shoulder. The
  // chest's own hint is already a direction and is just turned.
  const elbowPole = elbow ? V3.sub(elbow, shoulder) : M4.dir(chest, pose[`e${side}`] ?? [k * 0.5, -0.1, -0.7])
  const arm = ik(shoulder, wrist, dims.upper, dims.fore, elbowPole)
  // An elbow bends backward and a knee forward. The arm's bones therefore take the opposite of the
  // bend as their front, and the leg's bones the bend itself.
  const front = V3.mul(arm.bend, -1)
  const fore = boneM(arm.mid, arm.end, front)
  const hand = M4.chain(basisM(arm.end, ...axes(fore)), M4.rotX(wristX), M4.rotY(k * wristY), M4.rotZ(k * wristZ))

  const hip = M4.point(pelvis, [k * dims.hipX, dims.hipY, 0])
  const [ankleX, ankleY, ankleZ] = pose[`f${side}w`] ?? M4.point(pelvis, pose[`f${side}`] ?? [k * 0.14, -0.88, 0.04])
  const knee = pose[`k${side}w`]
  const kneePole = knee ? V3.sub(knee, hip) : M4.dir(pelvis, pose[`k${side}`] ?? [k * 0.15, 0, 1])
  // The target is raised before the chain is solved, so the knee bends to suit it. Raising the
  // ankle afterwards would tear it from the shin.
  const leg = ik(hip, [ankleX, Math.max(ANKLE_HEIGHT, ankleY), ankleZ], dims.thigh, dims.shin, kneePole)
  const shin = boneM(leg.mid, leg.end, leg.bend)

  return {
    shoulder,
    arm,
    upper: boneM(shoulder, arm.mid, front),
    fore,
    hand,
    hip,
    leg,
    thigh: boneM(hip, leg.mid, leg.bend),
    shin,
    foot: M4.mul(basisM(leg.end, ...axes(shin)), M4.rotX(pose[`a${side}`] ?? 0)),
  }
}
