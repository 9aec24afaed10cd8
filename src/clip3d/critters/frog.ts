// The two giant frogs: one pink with its mouth shut, one green with its mouth open, and their long tongues.
import { mesh, PI, spherePatch, tube } from '../kit.ts'
import { type Builder, M4, type Renderer, rgb, V3 } from '../p3d/index.ts'
import { boneM } from '../rig/index.ts'
import type { CritterMeshes, Matrix, MeshHandle, ToadState, Vec3 } from '../types.ts'
import { FROGS } from './colours.ts'
import { ball, bar, bothSides } from './forms.ts'
import { drawShadow } from './shadow.ts'

type Kind = keyof typeof FROGS

function buildBody(b: Builder, kind: Kind): void {
  const { body, shade, belly } = FROGS[kind]
  ball(b, [0, 0.33, -0.02], [0.36, 0.33, 0.3], 18, 12, body)
  ball(b, [0, 0.68, 0.02], [0.3, 0.27, 0.27], 18, 12, body)
  b.at(0, 0.48, 0.1, () => {
    b.ellipsoid(0.27, 0.34, 0.2, 16, 12, belly, { colorAt: ([, , z]) => (z > -0.02 ? belly : body) })
  })
  bothSides((side) => {
    ball(b, [0.33 * side, 0.17, -0.04], [0.16, 0.17, 0.27], 12, 8, body, M4.rotY(0.25 * side))
    ball(b, [0.38 * side, 0.03, 0.15], [0.11, 0.035, 0.16], 10, 5, shade, M4.rotY(0.4 * side))
    eye(b, kind, side)
    bar(b, [0.065 * side, 0.81, 0.27], [0.032, 0.012, 0.01], 0x5a2a2c, M4.rotZ(0.35 * side))
  })
  mouth(b, kind)
}

function eye(b: Builder, kind: Kind, side: 1 | -1): void {
  const { body, iris, lid } = FROGS[kind]
  const x = 0.18 * side
  ball(b, [0.17 * side, 0.88, 0.08], [0.105, 0.1, 0.1], 12, 9, body)
  ball(b, [x, 0.885, 0.135], [0.07, 0.066, 0.05], 12, 8, rgb(iris, 0.35))
  bar(b, [x, 0.878, 0.183], [0.075, 0.014, 0.01], 0x2a1c1c)
  b.at(x, 0.885, 0.135, () => spherePatch(b, 0.076, 0.072, 0.056, -PI, PI, 0.12, PI / 2, 14, 4, lid))
  const line: Vec3[] = [
    [x - 0.074, 0.895, 0.14],
    [x, 0.895, 0.19],
    [x + 0.074, 0.895, 0.14],
  ]
  tube(b, line, [0.007, 0.008, 0.007], 5, 0x3a2224)
}

function mouth(b: Builder, kind: Kind): void {
  if (kind === 'green') {
    ball(b, [0, 0.7, 0.24], [0.19, 0.075, 0.06], 14, 8, 0x5c2232)
    ball(b, [0, 0.64, 0.27], [0.11, 0.09, 0.05], 12, 8, FROGS.green.tongue)
    return
  }
  const line: Vec3[] = [
    [-0.24, 0.74, 0.185],
    [-0.1, 0.7, 0.29],
    [0.1, 0.7, 0.29],
    [0.24, 0.74, 0.185],
  ]
  tube(b, line, [0.008, 0.009, 0.009, 0.008], 5, 0x5a2a30)
}

/** Three fingers with round pads, reaching to +z. */
function buildHand(b: Builder, kind: Kind): void {
  const { body, shade } = FROGS[kind]
  for (const turn of [-0.5, 0, 0.5]) {
    b.push(M4.rotY(turn))
    const finger: Vec3[] = [
      [0, 0, 0],
      [0, -0.02, 0.09],
      [0, -0.03, 0.16],
    ]
    tube(b, finger, [0.032, 0.026, 0.022], 6, body)
    ball(b, [0, -0.03, 0.17], [0.036, 0.036, 0.036], 7, 5, shade)
    b.pop()
  }
}

function frogOf(renderer: Renderer, kind: Kind): CritterMeshes['frogs'][Kind] {
  const { body, tongue } = FROGS[kind]
  return {
    body: mesh(renderer, (b) => buildBody(b, kind)),
    seg: mesh(renderer, (b) => b.prism(10, 1, 1, -1, 1, 1, 0, body, { capBottom: true })),
    hand: mesh(renderer, (b) => buildHand(b, kind)),
    tongue: mesh(renderer, (b) => b.prism(8, 1, 1, -1, 1, 1, 0, tongue, { capTop: false })),
  }
}

export const frogMeshes = (renderer: Renderer): CritterMeshes['frogs'] => ({
  pink: frogOf(renderer, 'pink'),
  green: frogOf(renderer, 'green'),
})

const AHEAD: Vec3 = [0, 0, 1]
const MOUTH: Vec3 = [0, 0.66, 0.3]
const TONGUE_PARTS = 10
const ARMS: readonly [Vec3, Vec3] = [
  [0.27, 0, 0.3],
  [-0.27, 0, 0.3],
]

export function drawFrog(renderer: Renderer, meshes: CritterMeshes, toad: ToadState | null): void {
  if (!toad) return
  const { pos = [0, 0, 0], yaw = 0, pitch = 0, roll = 0, scale = 1, ground, legs, tongueTo } = toad
  const kind = toad.kind === 'green' ? 'green' : 'pink'
  const parts = meshes.frogs[kind]
  if (ground !== undefined) drawShadow(renderer, meshes, pos[0], ground, pos[2], 0.5 * scale, 0.45 * scale, 0.3)
  const base = M4.chain(M4.translate(...pos), M4.rotY(yaw), M4.rotX(pitch), M4.rotZ(roll), M4.scale(scale))
  renderer.draw(parts.body, base)

  const bone = (part: MeshHandle, from: Vec3, to: Vec3, radius: number): void => {
    const thick = radius * scale
    renderer.draw(part, M4.mul(boneM(from, to, AHEAD), M4.scale(thick, V3.len(V3.sub(to, from)), thick)))
  }
  const forward = M4.dir(base, AHEAD)
  /** A hand or foot at the end of a limb, its fingers to the frog's front. */
  const paw = (from: Vec3, to: Vec3, size: number, tilt: Matrix): void => {
    const place = boneM(to, V3.add(to, V3.sub(to, from)), forward)
    renderer.draw(parts.hand, M4.chain(place, tilt, M4.scale(size * scale)))
  }

  const tilt = M4.rotX(toad.handTilt ?? 0)
  for (const [i, side] of [1, -1].entries()) {
    const shoulder = M4.point(base, [0.2 * side, 0.52, 0.15])
    const hand = toad.armsW?.[i] ?? M4.point(base, (toad.arms ?? ARMS)[i])
    const elbow = V3.add(V3.lerp(shoulder, hand, 0.5), M4.dir(base, [0.12 * side, 0, -0.04]))
    bone(parts.seg, shoulder, elbow, 0.07)
    bone(parts.seg, elbow, hand, 0.055)
    paw(elbow, hand, 1, tilt)
  }
  for (const [i, side] of [1, -1].entries()) {
    if (!legs) break
    const hip = M4.point(base, [0.26 * side, 0.2, -0.12])
    const [knee, foot] = legs[i].map((point) => M4.point(base, point))
    bone(parts.seg, hip, knee, 0.11)
    bone(parts.seg, knee, foot, 0.07)
    paw(knee, foot, 1.3, M4.ident())
  }
  if (tongueTo) {
    const from = M4.point(base, MOUTH)
    const bow = V3.add(V3.lerp(from, tongueTo, 0.5), toad.tongueBow ?? [0, 0.4 * scale, 0])
    const along = (u: number): Vec3 => V3.lerp(V3.lerp(from, bow, u), V3.lerp(bow, tongueTo, u), u)
    for (let i = 1; i <= TONGUE_PARTS; i++) {
      const u = i / TONGUE_PARTS
      bone(parts.tongue, along(u - 1 / TONGUE_PARTS), along(u), (0.07 - 0.02 * u) * (toad.tongueWidth ?? 1))
    }
  }
}
