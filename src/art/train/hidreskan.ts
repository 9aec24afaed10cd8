// The conductor as a 3-D figure, always in his own uniform: `import * as Hidreskan from '…/hidreskan.ts'`.
import { SPEAKERS } from '../../core/content/speakers.ts'
import type { Context } from '../canvas.ts'
import * as R3 from '../raster/r3.ts'
import { disc, ell, ring } from '../shapes.ts'

const { M } = R3
const { PI } = Math
const SIDES = [-1, 1] as const
const BLACK = '#1c1a22'
const PAW = '#f6f2ea'

/** Angles are radians. He stands on y = 0 and faces +z. */
export interface MascotPose {
  readonly x?: number
  readonly y?: number
  readonly z?: number
  readonly bob?: number
  readonly yaw?: number
  readonly pitch?: number
  /** Squash below 1, stretch above it. */
  readonly sq?: number
  readonly leg?: number
  readonly armYaw?: number
  readonly armRoll?: number
  readonly armPitch?: number
  /** The arms swing against each other. */
  readonly armSwing?: number
  readonly tilt?: number
  readonly happy?: boolean
  readonly ear?: number
}

type Tones = Readonly<Record<'fur' | 'darkFur' | 'coat' | 'gold' | 'ruff', string>>

function openEye(g: Context, x: number): void {
  const middle = x + (x < 32 ? 1 : -1)
  const iris = g.createLinearGradient(0, 29, 0, 43)
  iris.addColorStop(0, '#1c46a4')
  iris.addColorStop(1, '#70ccff')
  ell(g, '#ffffff', x, 36, 6.5, 7.5)
  ell(g, iris, middle, 37, 5, 6.3)
  ell(g, '#0e1636', middle, 37, 2.2, 3.2)
  g.fillStyle = '#ffffff'
  g.fillRect(middle - 3, 32, 3, 3)
  g.fillRect(middle + 2, 40, 1, 1)
  g.fillStyle = '#1e1628'
  g.fillRect(x - 7, 28.5, 14, 2.5)
}

const faceTex = ({ fur, darkFur, ruff }: Tones, happy: boolean): R3.Texture =>
  R3.paint(`hidreskan|face${happy ? 1 : 0}`, 64, 64, (g) => {
    g.fillStyle = fur
    g.fillRect(0, 0, 64, 64)
    g.fillStyle = darkFur
    g.fill(new Path2D('M0 0H64V30L52 23 44 25 37.5 28 32 19 26.5 28 20 25 12 23 0 30Z'))
    for (const side of SIDES) {
      if (happy) ring(g, '#241c2c', 3, 32 + 11 * side, 39, 6, 1.15 * PI, 1.85 * PI)
      else openEye(g, 32 + 11 * side)
      ell(g, '#f4a0aa', 32 + 21 * side, 45, 5, 3.4)
      ring(g, '#5a2430', 1.4, 32 + 2.4 * side, 46, 2.4, 0.1, PI - 0.1)
      disc(g, ruff, 32 + 14 * side, 60, 7)
      disc(g, ruff, 32 + 7 * side, 56, 6)
    }
    disc(g, ruff, 32, 55, 6.5)
    g.fillRect(12, 58, 40, 6)
    for (const side of [-1, 1, 0]) {
      const [x, y] = [32 + 3 * side, side ? 57 : 61]
      disc(g, '#8a6424', x, y, 3.2)
      disc(g, '#f0c050', x - 0.4, y - 0.4, 2.3)
    }
  })

function tails(m: R3.Mesh, coat: string): void {
  const at = (i: number, r: number, y: number): number[] => {
    const angle = PI * (0.55 + (0.9 * i) / 7)
    return [r * Math.sin(angle), y, r * Math.cos(angle)]
  }
  const hem = (i: number): number[] => at(i, 0.27, 0.06 + 0.14 * Math.abs(i / 7 - 0.5))
  for (let i = 0; i < 7; i++) {
    const corners = [...hem(i), ...hem(i + 1), ...at(i + 1, 0.212, 0.36), ...at(i, 0.212, 0.36)]
    R3.quad(m, corners, i === 3 ? '#6e1018' : coat, { two: true })
  }
}

function body(m: R3.Mesh, { fur, coat, gold, ruff }: Tones): void {
  const strip = (size: R3.Vec3, col: string, place: R3.Vec3, roll: number, lean: number, emit = 0): void => {
    const own = R3.built((box) => R3.box(box, 0, 0, 0, ...size, col, { emit }))
    R3.merge(m, own, M.of(M.t(...place), M.rz(roll), M.rx(lean)))
  }
  R3.ell(m, 0, 0.4, 0, 0.23, 0.25, 0.2, 12, 8, coat)
  R3.ell(m, 0, 0.37, 0.05, 0.14, 0.2, 0.165, 10, 7, fur)
  tails(m, coat)
  // The coat's edges and lapels.
  for (const s of SIDES) {
    strip([0.03, 0.3, 0.02], BLACK, [s * 0.128, 0.33, 0.165], s * 0.12, 0.12)
    strip([0.05, 0.22, 0.02], BLACK, [s * 0.07, 0.5, 0.18], s * 0.45, -0.35)
  }
  // Collar, ruff and buttons.
  R3.ell(m, 0, 0.6, 0.12, 0.085, 0.05, 0.07, 8, 5, '#faf8f4')
  R3.ell(m, 0, 0.635, 0.13, 0.13, 0.065, 0.085, 10, 5, ruff)
  for (const s of [-1, 1, 0]) R3.ell(m, s * 0.024, s ? 0.64 : 0.614, 0.212, 0.022, 0.022, 0.015, 6, 4, gold, { emit: 0.25 })
  // The watch on its chain.
  strip([0.012, 0.2, 0.012], gold, [0.11, 0.43, 0.19], 0.55, 0, 0.2)
  R3.disc(m, 0.17, 0.33, 0.175, 0.045, 0.02, 8, gold, { emit: 0.2 })
  R3.disc(m, 0.17, 0.33, 0.192, 0.034, 0.006, 8, '#f8f4e8', { emit: 0.3 })
}

function cap(m: R3.Mesh, { coat, gold }: Tones): void {
  R3.cyl(m, 0, 0, 0, 0.165, 0.178, 0.3, 12, coat, { capCol: BLACK })
  R3.cyl(m, 0, 0.255, 0, 0.181, 0.182, 0.05, 12, BLACK, { cap: false })
  R3.cyl(m, 0, 0.215, 0, 0.18, 0.181, 0.022, 12, gold, { cap: false, emit: 0.25 })
  R3.ell(m, 0, 0.01, 0.1, 0.19, 0.024, 0.14, 10, 3, BLACK)
  // The badge: its lamp, a stud and two wings.
  R3.disc(m, 0, 0.12, 0.155, 0.085, 0.025, 10, gold, { emit: 0.3 })
  R3.disc(m, 0, 0.12, 0.178, 0.052, 0.012, 10, '#fffbe8', { emit: 1 })
  R3.disc(m, 0, 0.215, 0.165, 0.022, 0.012, 8, '#f4f0e0', { emit: 0.4 })
  for (const s of SIDES) R3.box(m, s * 0.085, 0.06, 0.168, 0.07, 0.03, 0.016, gold, { emit: 0.25 })
}

function buildParts() {
  const { hair, ear, top, trim, beard } = SPEAKERS.hidreskan.look!
  const tones: Tones = { fur: hair!, darkFur: ear!, coat: top!, gold: trim!, ruff: beard! }
  const { fur, darkFur, coat, gold } = tones
  return {
    leg: R3.built((m) => {
      R3.cyl(m, 0, -0.2, 0, 0.058, 0.066, 0.2, 7, darkFur)
      R3.ell(m, 0, -0.19, 0.03, 0.068, 0.048, 0.098, 8, 5, PAW)
    }),
    body: R3.built((m) => body(m, tones)),
    heads: [false, true].map((happy) =>
      R3.built((m) => {
        R3.ell(m, 0, 0, 0, 0.25, 0.215, 0.22, 14, 9, fur, { face: { tex: faceTex(tones, happy), z: 0.18 } })
        R3.ell(m, 0, 0.05, -0.035, 0.254, 0.2, 0.225, 12, 7, darkFur)
      }),
    ),
    ears: SIDES.map((s) =>
      R3.built((m) => {
        R3.ell(m, 0, -0.27, 0, 0.085, 0.3, 0.04, 8, 7, darkFur)
        R3.ell(m, -s * 0.03, -0.31, 0.004, 0.058, 0.23, 0.036, 8, 6, '#d6d0da')
      }),
    ),
    arm: R3.built((m) => {
      R3.cyl(m, 0, -0.2, 0, 0.082, 0.062, 0.2, 8, coat)
      R3.cyl(m, 0, -0.245, 0, 0.094, 0.088, 0.06, 8, gold, { emit: 0.15 })
      R3.ell(m, 0, -0.28, 0, 0.056, 0.05, 0.056, 7, 5, PAW)
    }),
    cap: R3.built((m) => cap(m, tones)),
  }
}

let built: ReturnType<typeof buildParts> | undefined

export function parts(): ReturnType<typeof buildParts> {
  built ??= buildParts()
  return built
}

/** Draws him with the raster's camera and lights, and tells where the lamp of his cap is. */
export function draw(R: R3.Raster, pose: MascotPose): { lamp: R3.Vec3 } {
  const { x = 0, y = 0, z = 0, bob = 0, yaw = 0, pitch = 0, leg = 0, tilt = 0, ear = 0 } = pose
  const { armYaw = 0, armRoll = 0.22, armPitch = 0.1, armSwing = 0 } = pose
  const meshes = parts()
  const root = M.of(M.t(x, y + bob, z), M.ry(yaw), M.rx(pitch), M.s(1, pose.sq || 1, 1))
  for (const s of SIDES) R.draw(meshes.leg, M.of(root, M.t(s * 0.09, 0.2, 0), M.rx(s * leg)))
  R.draw(meshes.body, root)
  for (const s of SIDES) {
    R.draw(meshes.arm, M.of(root, M.t(s * 0.215, 0.53, 0), M.ry(-s * armYaw), M.rz(s * armRoll), M.rx(armPitch + s * armSwing)))
  }
  const head = M.of(root, M.t(0, 0.8, 0), M.rx(tilt))
  R.draw(meshes.heads[pose.happy ? 1 : 0], head)
  for (const [i, s] of SIDES.entries()) R.draw(meshes.ears[i], M.of(head, M.t(s * 0.2, 0.06, -0.03), M.rz(s * (0.12 + ear))))
  const onHead = M.of(head, M.t(0, 0.14, -0.01), M.rx(-0.1))
  R.draw(meshes.cap, onHead)
  return { lamp: M.pt(onHead, 0, 0.12, 0.2) }
}
