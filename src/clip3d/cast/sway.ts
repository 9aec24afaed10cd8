// What is not stiff: hair hangs down, skirts and plates give way to the legs, soles lie flat on the floor.
import { clamp } from '../../core/math.ts'
import { M4, V3 } from '../p3d/index.ts'
import { basisM, frame } from '../rig/index.ts'
import type { Matrix, RigSolution, Vec3 } from '../types.ts'

const DOWN: Vec3 = [0, -1, 0]

const axis = (m: Matrix, i: number): Vec3 => [m[4 * i], m[4 * i + 1], m[4 * i + 2]]
/** A direction of the world as the part `m` sees it. */
const seenFrom = (m: Matrix, dir: Vec3): Vec3 => [V3.dot(axis(m, 0), dir), V3.dot(axis(m, 1), dir), V3.dot(axis(m, 2), dir)]
/** `change` around a point of the part `m`. */
const around = (m: Matrix, [x, y, z]: Vec3, change: Matrix): Matrix =>
  M4.chain(m, M4.translate(x, y, z), change, M4.translate(-x, -y, -z))

/** The part `m` with its lower end toward `dir`. */
function turned(m: Matrix, pivot: Vec3, dir: Vec3): Matrix {
  const { x, y, z } = frame(V3.mul(dir, -1), [0, 0, 1])
  return around(m, pivot, basisM([0, 0, 0], x, y, z))
}

/** Long locks behind the head, or at its left (`side` 1) or right (-1): those lie on the face's side, never across it. */
export function strands({ head }: RigSolution, side = 0): Matrix {
  const [x, y, z] = seenFrom(head, DOWN)
  // Held upside down, all fall free.
  const inward = Math.max(-0.1 * y, 4 * y)
  return turned(head, [0, 0, 0], [side ? side * Math.max(side * x, -inward) : x, y, z])
}

/** Hair on the back: it falls away from the back, never through it. */
export function onBack({ chest }: RigSolution): Matrix {
  const [x, y, z] = seenFrom(chest, DOWN)
  return turned(chest, [0, 0.3, -0.06], [0.5 * x, y, Math.min(z, 0)])
}

/** How far a plate must be raised, forward or with `way` -1 backward, to leave room for a point of a leg. */
function raised(rig: RigSolution, side: 'L' | 'R', point: Vec3, way: number): number {
  const [, y, z] = seenFrom(rig.pelvis, V3.sub(point, rig.pts[`hip${side}`]))
  return Math.atan2(way * z - 0.045, Math.max(0.05, -y))
}

/** A skirt goes along with both thighs. */
export function skirt(rig: RigSolution, hipY: number): Matrix {
  const along = (side: 'L' | 'R') => V3.norm(V3.sub(rig.pts[`knee${side}`], rig.pts[`hip${side}`]))
  const thighs = V3.norm(seenFrom(rig.pelvis, V3.add(along('L'), along('R'))))
  // The shortest way from hanging down to lying along them, short of its end.
  const across = V3.cross(DOWN, thighs)
  const hinge: Vec3 = V3.len(across) < 1e-6 ? [1, 0, 0] : V3.norm(across)
  const angle = 0.92 * Math.acos(clamp(-thighs[1], -1, 1))
  const dir = V3.add(V3.mul(DOWN, Math.cos(angle)), V3.mul(V3.cross(hinge, DOWN), Math.sin(angle)))
  const { x, y, z } = frame(V3.mul(dir, -1), hinge)
  const turn = M4.mul(basisM([0, 0, 0], x, y, z), M4.rotY(-Math.atan2(hinge[0], hinge[2])))
  // Over raised legs it lies closer.
  const width = 1 - 0.2 * clamp(angle - 0.3, 0, 1)
  return around(rig.pelvis, [0, hipY, 0], M4.mul(turn, M4.scale(width, 1, width)))
}

/** The plate before the legs, or behind them: it hangs in front of whichever leg is further that way. */
export function tasset(rig: RigSolution, back: boolean): Matrix {
  const way = back ? -1 : 1
  const reach = (['L', 'R'] as const).flatMap((side) => {
    const { [`knee${side}` as const]: knee, [`ankle${side}` as const]: ankle } = rig.pts
    return [knee, V3.lerp(knee, ankle, 0.6)].map((point) => raised(rig, side, point, way))
  })
  return M4.chain(rig.pelvis, M4.rotY(back ? Math.PI : 0), M4.translate(0, -0.02, 0.108), M4.rotX(-Math.max(0, ...reach)))
}

/** A cape that reaches down to `hem` flies back from legs that run. */
export function cape(rig: RigSolution, hem: number): Matrix {
  const needed = (['L', 'R'] as const).flatMap((side) => {
    const { [`hip${side}` as const]: hip, [`knee${side}` as const]: knee, [`ankle${side}` as const]: ankle } = rig.pts
    return [V3.lerp(hip, knee, 0.6), knee, V3.lerp(knee, ankle, 0.4)].map((point) => {
      const [, y, z] = seenFrom(rig.chest, V3.sub(point, axis(rig.chest, 3)))
      return y < hem - 0.1 ? 0 : Math.atan2(-z - 0.11, 0.2 - y)
    })
  })
  return around(rig.chest, [0, 0.2, -0.05], M4.rotX(clamp(Math.max(...needed), 0, 0.6)))
}

/** The foot at an ankle; near the floor its sole lies flat. */
export function foot(ankle: Matrix): Matrix {
  const standing = clamp((0.14 - ankle[13]) / 0.06, 0, 1) * clamp(4 * ankle[5] - 1, 0, 1)
  if (!standing) return ankle
  const { x, y, z } = frame(V3.lerp(axis(ankle, 1), [0, 1, 0], standing), axis(ankle, 2))
  return basisM([ankle[12], ankle[13], ankle[14]], x, y, z)
}
