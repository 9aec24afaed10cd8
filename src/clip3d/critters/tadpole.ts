// The tadpole: a plump dark body, and a long finned tail that swings and curls.
import { clamp } from '../../core/math.ts'
import { C, mesh, PI, S } from '../kit.ts'
import { type Builder, M4, type Renderer, rgb, V3 } from '../p3d/index.ts'
import type { Colour, CritterMeshes, Matrix, MeshHandle, TadpoleState, Vec3 } from '../types.ts'
import { TAD } from './colours.ts'
import { ball, bar, bothSides, type Surface, skin, spot, toward } from './forms.ts'
import { drawShadow } from './shadow.ts'

// --- The body ---

/** An egg that narrows toward the back and rests on a flattened belly. */
const body: Surface = (a, p) => {
  const [nx, ny, nz] = toward(a, p)
  const pinch = clamp(-nz, 0, 1) ** 1.6
  const x = nx * 0.122 * (1 - 0.36 * pinch)
  const y = ny * 0.104 * (1 - 0.3 * pinch)
  const z = nz * (nz > 0 ? 0.128 : 0.16)
  return [x, (y < -0.072 ? -0.072 + (y + 0.072) * 0.28 : y) + 0.084, z]
}

/** Close to the pole, where the surface still has directions of its own. */
const POLE = PI / 2 - 0.02

/** With a glossy spot high on its front. */
function bodyColour([nx, ny, nz]: Vec3): Colour {
  const gloss = Math.exp(-((nx + 0.28) ** 2 / 0.02 + (ny - 0.72) ** 2 / 0.012 + (nz - 0.55) ** 2 / 0.05))
  if (gloss > 0.45) return rgb(TAD.shine, 0.75)
  const k = clamp(0.5 * ny + 0.5, 0, 1)
  return rgb(k > 0.62 ? TAD.top : k < 0.3 ? TAD.belly : TAD.body, 0.12)
}

function buildBody(b: Builder): void {
  skin(b, body, [-PI, PI, 26], [-POLE, POLE, 14], bodyColour)
  bothSides((side) => {
    b.push(spot(body, 0.66 * side, 0.14))
    ball(b, [0, 0, 0.002], [0.0105, 0.017, 0.006], 8, 5, TAD.ink)
    b.pop()
  })
  b.push(spot(body, 0, -0.3))
  for (const turn of [0.78, -0.78]) bar(b, [0, 0, 0.001], [0.03, 0.006, 0.004], TAD.ink, M4.rotZ(turn))
  b.pop()
}

/** The clear skin that the water shows around the lower body. */
const sheath: Surface = (a, p) => {
  const [x, y, z] = body(a, p)
  const back = clamp(-C(a) * C(p), 0, 1)
  return [1.08 * x, 1.15 * (y - 0.084) + 0.07 - 0.03 * back, 1.05 * z - 0.16 * back]
}

// --- The tail ---

const UP: Vec3 = [0, 1, 0]
const SAMPLES = 14

/** From 0 at the root to 1 at the tip. */
function tailLine(wag: number, lift: number, s: number): Vec3 {
  const bend = wag * 0.16 * s ** 1.5 + wag * 0.03 * S(PI * s)
  return [bend, 0.092 + lift * 0.15 * s * s + 0.025 * S(PI * s), -0.1 - 0.31 * s]
}

function buildTail(b: Builder, wag: number, lift: number, swim: boolean): void {
  const lean = wag >= 0 ? -0.2 : 1
  const ribs = Array.from({ length: SAMPLES + 1 }, (_, i) => {
    const s = i / SAMPLES
    const centre = tailLine(wag, lift, s)
    const ahead = tailLine(wag, lift, clamp(s + 0.02, 0, 1))
    const tangent = V3.norm(V3.sub(ahead, tailLine(wag, lift, clamp(s - 0.02, 0, 1))))
    const side = V3.norm(V3.cross(UP, tangent))
    const twist = (0.15 + 0.85 * s) * (0.75 + 0.2 * lift)
    const fin = V3.norm(V3.add(V3.mul(V3.cross(tangent, side), C(twist)), V3.mul(side, lean * S(twist))))
    const wide = (swim ? 1.15 : 1) * (0.034 + 0.042 * S(PI * s ** 0.8)) * (1 - s ** 3)
    const out = (share: number): Vec3 => V3.add(centre, V3.mul(fin, wide * share))
    return {
      centre,
      normal: V3.norm(V3.cross(tangent, fin)),
      upper: out(0.62),
      edge: out(1),
      lower: out(-0.75),
      edgeColour: rgb(s <= 0.25 ? TAD.finTop : TAD.finEdge, 0.3),
    }
  })
  const top = rgb(TAD.finTop, 0.22)
  const low = rgb(TAD.finLow, 0.1)
  for (let i = 0; i < SAMPLES; i++) {
    const [from, to] = [ribs[i], ribs[i + 1]]
    const normals = [from.normal, to.normal, to.normal, from.normal]
    b.quad(from.centre, to.centre, to.upper, from.upper, top, undefined, normals)
    b.quad(from.upper, to.upper, to.edge, from.edge, [top, top, to.edgeColour, from.edgeColour], undefined, normals)
    b.quad(from.centre, to.centre, to.lower, from.lower, low, undefined, normals)
  }
}

/** Makes each tail once; a swinging one passes through few steps. */
function tails(renderer: Renderer): CritterMeshes['tail'] {
  const made = new Map<string, MeshHandle>()
  return (wag, lift, swim = false) => {
    const [w, l] = [Math.round(clamp(wag, -1, 1) * 10), Math.round(clamp(lift, -1, 1.5) * 8)]
    const key = `${w} ${l} ${swim}`
    const tail = made.get(key) ?? mesh(renderer, (b) => buildTail(b, w / 10, l / 8, swim))
    made.set(key, tail)
    return tail
  }
}

// --- Foam, and the whole ---

const FOAM: readonly (readonly [x: number, y: number, z: number, r: number])[] = [
  [-0.16, 0.03, 0.08, 0.06],
  [-0.1, 0.07, 0.12, 0.045],
  [0.13, 0.04, 0.06, 0.055],
  [0.18, 0.03, -0.04, 0.04],
  [-0.05, 0.03, -0.13, 0.05],
  [0.07, 0.03, 0.15, 0.038],
  [-0.2, 0.02, -0.06, 0.035],
]

export const tadpoleMeshes = (renderer: Renderer): Pick<CritterMeshes, 'tadBody' | 'sheath' | 'tail' | 'foam'> => ({
  tadBody: mesh(renderer, buildBody),
  sheath: mesh(renderer, (b) => skin(b, sheath, [-PI, PI, 18], [-POLE, 0.15, 7], () => [0.86, 0.88, 0.8, 0.4])),
  tail: tails(renderer),
  foam: mesh(renderer, (b) => {
    for (const [x, y, z, r] of FOAM) ball(b, [x, y, z], [r, r, r], 8, 6, rgb(0xfafcfc, 0.55))
  }),
})

export function tadMatrix(tadpole: TadpoleState): Matrix {
  const { pos = [0, 0, 0], yaw = 0, pitch = 0, roll = 0, scale = 1, squash = 1, matrix } = tadpole
  const wide = scale / Math.sqrt(squash)
  const size = M4.scale(wide, scale * squash, wide)
  if (matrix) return M4.mul(matrix, size)
  return M4.chain(M4.translate(...pos), M4.rotY(yaw), M4.rotX(pitch), M4.rotZ(roll), size)
}

export function drawTadpole(renderer: Renderer, meshes: CritterMeshes, tadpole: TadpoleState | null, t: number): void {
  if (!tadpole) return
  const { pos = [0, 0, 0], scale = 1, ground, matrix, tint, stretch, foam, foamY = pos[1], swim = false } = tadpole
  if (ground !== undefined && !matrix) {
    const k = 1 / (1 + 3 * Math.max(0, pos[1] - ground))
    const alpha = (tadpole.shadowAlpha || 0.34) * k
    drawShadow(renderer, meshes, pos[0], ground, pos[2], 0.17 * scale * k, 0.2 * scale * k, alpha)
  }
  const base = tadMatrix(tadpole)
  if (swim) renderer.draw(meshes.sheath, base, { blend: true, alpha: 0.42 })
  renderer.draw(meshes.tadBody, base, { tint })

  const wag = tadpole.wag ?? S(t * (tadpole.wagSpeed || 9)) * (tadpole.wagAmp ?? 0.45)
  const root = 0.1
  const place = stretch ? M4.chain(base, M4.translate(0, 0, -root), M4.scale(1, 1, stretch), M4.translate(0, 0, root)) : base
  renderer.draw(meshes.tail(wag, tadpole.lift ?? 0.8, swim), place, { tint })
  if (foam) renderer.draw(meshes.foam, M4.mul(M4.translate(pos[0], foamY, pos[2]), M4.scale(1.1 * scale)))
}
