// The winged cat: small and dark, with a bat's wings and a red mark on its forehead.
import { mesh, PI, S, tube } from '../kit.ts'
import { type Builder, M4, type Renderer, rgb } from '../p3d/index.ts'
import type { CatState, CritterMeshes, Matrix, Vec3 } from '../types.ts'
import { CAT } from './colours.ts'
import { ball, bar, bothSides } from './forms.ts'
import { drawShadow } from './shadow.ts'

function buildBody(b: Builder): void {
  b.push(M4.translate(0, -0.012, 0))
  ball(b, [0, 0.095, -0.035], [0.052, 0.048, 0.078], 12, 8, CAT.fur)
  ball(b, [0, 0.112, 0.012], [0.046, 0.046, 0.05], 10, 7, CAT.fur)
  bothSides((side) => wing(b, side))
  const tail: Vec3[] = [
    [0, 0.12, -0.105],
    [0, 0.15, -0.145],
    [0, 0.2, -0.16],
    [0.006, 0.245, -0.145],
    [0.012, 0.262, -0.118],
  ]
  tube(b, tail, [0.013, 0.012, 0.011, 0.01, 0.006], 6, CAT.fur)
  b.pop()
}

function wing(b: Builder, side: 1 | -1): void {
  const root: Vec3 = [0.032 * side, 0.132, -0.008]
  const outline: Vec3[] = [
    [0.05 * side, 0.2, -0.03],
    [0.09 * side, 0.19, -0.05],
    [0.1 * side, 0.15, -0.06],
    [0.085 * side, 0.13, -0.045],
  ]
  const skin = [0.12, 0.09, 0.1]
  for (const i of [0, 1, 2]) b.tri(root, outline[i], outline[i + 1], skin)
  tube(b, [root, outline[0], outline[1]], [0.006, 0.005, 0.003], 4, CAT.wingBone)
}

function buildHead(b: Builder): void {
  b.push(M4.scale(1.12))
  ball(b, [0, 0, 0], [0.076, 0.066, 0.068], 14, 10, CAT.fur)
  bothSides((side) => {
    const lean = M4.mul(M4.rotZ(-0.32 * side), M4.rotX(-0.08))
    b.push(M4.translate(0.046 * side, 0.044, -0.004), lean)
    b.prism(4, 0.032, 0.022, 0, 0, 0, 0.062, CAT.fur, { phase: PI / 4, capTop: false })
    b.pop().push(M4.translate(0.046 * side, 0.05, 0.012), lean)
    b.prism(3, 0.016, 0.004, 0, 0, 0, 0.04, CAT.ear, { capTop: false })
    b.pop()
    ball(b, [0.031 * side, -0.008, 0.06], [0.014, 0.023, 0.009], 8, 6, rgb(CAT.eye, 0.55), M4.rotY(0.42 * side))
  })
  for (const turn of [0.75, -0.75]) {
    const slant = M4.chain(M4.rotX(-0.62), M4.rotY(-0.3), M4.rotZ(turn))
    bar(b, [-0.024, 0.04, 0.054], [0.024, 0.0055, 0.004], rgb(CAT.mark, 0.4), slant)
  }
  b.pop()
}

function buildLeg(b: Builder): void {
  const bones: Vec3[] = [
    [0, 0.008, 0],
    [0, -0.038, 0.004],
    [0, -0.054, 0.01],
  ]
  tube(b, bones, [0.018, 0.016, 0.015], 6, CAT.fur)
  ball(b, [0, -0.056, 0.014], [0.017, 0.009, 0.02], 6, 4, CAT.fur)
}

export const catMeshes = (renderer: Renderer): CritterMeshes['cat'] => ({
  body: mesh(renderer, buildBody),
  head: mesh(renderer, buildHead),
  leg: mesh(renderer, buildLeg),
})

const HIP: Vec3 = [0, 0.074, -0.075]

const LEGS: readonly { at: Vec3; hind: boolean; late: 0 | 1 }[] = [
  { at: [0.026, 0.068, 0.03], hind: false, late: 0 },
  { at: [-0.026, 0.068, 0.03], hind: false, late: 1 },
  { at: [0.028, 0.068, -0.075], hind: true, late: 1 },
  { at: [-0.028, 0.068, -0.075], hind: true, late: 0 },
]

export function catMatrix(cat: CatState): Matrix {
  if (cat.matrix) return cat.matrix
  const { pos = [0, 0, 0], yaw = 0, pitch = 0, roll = 0, scale = 1, walk, phase = 0 } = cat
  const bob = walk ? 0.008 * Math.abs(S(phase)) : 0
  const place = M4.translate(pos[0], pos[1] + bob * scale, pos[2])
  return M4.chain(place, M4.rotY(yaw), M4.rotX(pitch), M4.rotZ(roll), M4.scale(scale))
}

export function drawCat(renderer: Renderer, meshes: CritterMeshes, cat: CatState | null): void {
  if (!cat) return
  const { pos = [0, 0, 0], scale = 1, walk, phase = 0, sit = 0, head = [0, 0, 0], ground, held, matrix } = cat
  if (ground !== undefined && !matrix) {
    drawShadow(renderer, meshes, pos[0], ground, pos[2], 0.09 * scale, 0.12 * scale, 0.3)
  }
  const base = catMatrix(cat)
  const tilt = 0.5 * sit
  const body = M4.chain(base, M4.translate(...HIP), M4.rotX(-tilt), M4.translate(-HIP[0], -HIP[1], -HIP[2]))
  renderer.draw(meshes.cat.body, body)
  const neck = M4.mul(M4.translate(0, 0.152, 0.062), M4.rotX(0.8 * tilt))
  renderer.draw(meshes.cat.head, M4.chain(body, neck, M4.rotY(head[1]), M4.rotX(head[0]), M4.rotZ(head[2])))

  for (const { at, hind, late } of LEGS) {
    const turn = (walk ? 0.55 * S(phase + late * PI) : 0) + (held ? 0.35 : 0)
    const place = hind
      ? M4.chain(base, M4.translate(at[0], at[1] - 0.03 * sit, at[2] + 0.02 * sit), M4.rotX(turn - 1.2 * sit))
      : M4.chain(body, M4.translate(...at), M4.rotX(turn))
    renderer.draw(meshes.cat.leg, place)
  }
}
