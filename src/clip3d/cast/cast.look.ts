// The people of the closing clip: from all sides, with every face, and in the poses of the cuts.
import { mkCanvas } from '../../art/canvas.ts'
import type { Looks, Sheet } from '../../look.ts'
import { M4, Renderer, V3 } from '../p3d/index.ts'
import { CUTS, DURATION, stage } from '../script/index.ts'
import { ENVS } from '../script/light.ts'
import type { CastEntry, CastId, CastPose, EyeState, MouthState, Vec3 } from '../types.ts'
import { CHARS } from './chars.ts'
import { build, drawChar } from './models.ts'
import { solve, standLegs, standY } from './pose.ts'

const IDS = Object.keys(CHARS) as CastId[]
const EYES: EyeState[] = ['open', 'half', 'annoyed', 'wide', 'shock', 'terror', 'worry', 'cry', 'shut', 'sleep']
const MOUTHS: MouthState[] = ['smile', 'happy', 'open', 'scream', 'o', 'grit', 'shut', 'smirk', 'flat', 'pout']

let studio: ReturnType<typeof open> | undefined

function open() {
  const renderer = new Renderer(mkCanvas(1, 1))
  return { renderer, models: build(renderer) }
}

/** One photo of a posed figure; `at` and `from` are the camera's places. */
function photo(g: CanvasRenderingContext2D, who: CastId, pose: CastPose, from: Vec3, at: Vec3, fov: number): void {
  studio ??= open()
  const { renderer, models } = studio
  const { canvas } = renderer
  canvas.width = g.canvas.width
  canvas.height = g.canvas.height
  // The light stands with the camera, so that no side is in the dark.
  const [x, , z] = V3.sub(from, at)
  const sunDir = M4.dir(M4.rotY(Math.atan2(x, z)), ENVS.sky.sunDir)
  renderer.begin({ ...ENVS.sky, sunDir }, { eye: from, at, fov, near: 0.03 })
  drawChar(renderer, models, who, solve(who, pose), pose)
  g.drawImage(canvas, 0, 0)
}

const standing = (who: CastId): CastPose => ({
  pos: [0, standY(who), 0],
  ...standLegs(who),
  hL: [0.2, -0.25, 0.03],
  hR: [-0.2, -0.25, 0.03],
  eL: [0.25, 0, -1],
  eR: [-0.25, 0, -1],
})

/** Around a point, `turn` to the figure's left of its front. */
const ring = (at: Vec3, far: number, turn: number, rise = 0): Vec3 =>
  V3.add(at, [Math.sin(turn) * far, rise * far, Math.cos(turn) * far])

const TURNS = { front: 0, half: 0.7, left: Math.PI / 2, back: Math.PI, right: -Math.PI / 2 }

const whole: Sheet = () =>
  IDS.flatMap((who) =>
    Object.entries(TURNS).map(([side, turn]) => ({
      label: `${who} ${side}`,
      size: [230, 430],
      paint: (g) => {
        const dressed = { ...standing(who), hat: side !== 'half', cloak: side !== 'half' }
        photo(g, who, dressed, ring([0, 0.82, 0], 3.6, turn, 0.08), [0, 0.82, 0], 30)
      },
    })),
  )

const heads: Sheet = () =>
  IDS.flatMap((who) =>
    Object.entries(TURNS).map(([side, turn]) => ({
      label: `${who} ${side}`,
      size: [300, 300],
      paint: (g) => {
        const pose = { ...standing(who), hat: side === 'left' }
        const head = solve(who, pose).pts.head
        photo(g, who, pose, ring(head, 1, turn, 0.05), V3.add(head, [0, -0.03, 0]), 30)
      },
    })),
  )

const faces: Sheet = () =>
  IDS.flatMap((who) =>
    EYES.map((eyes, i) => ({
      label: `${who} ${eyes} ${MOUTHS[i]}`,
      size: [200, 200],
      paint: (g) => {
        const pose: CastPose = { ...standing(who), eyes, mouth: MOUTHS[i], blush: eyes === 'shut', gaze: [i % 2 ? 0.5 : 0, 0] }
        const head = solve(who, pose).pts.head
        photo(g, who, pose, ring(head, 1, 0), head, 19)
      },
    })),
  )

/** Everybody who is in a cut, seen from its camera's side, from both sides and from behind. */
const poses: Sheet = () =>
  CUTS.flatMap((start, cut) => {
    const t = start + 0.6 * ((CUTS[cut + 1] ?? DURATION) - start)
    return stage(t).cast.map(({ who, pose }: CastEntry) => ({
      label: `${cut} ${who}`,
      size: [1360, 400] as const,
      paint: (g: CanvasRenderingContext2D) => {
        const { pelvis, chest } = solve(who, pose).pts
        const at = V3.lerp(pelvis, chest, 0.5)
        for (const [i, turn] of [0, Math.PI / 2, Math.PI, -Math.PI / 2].entries()) {
          const view = mkCanvas(340, 400)
          photo(view.getContext('2d')!, who, pose, ring(at, 3, turn, 0.1), at, 33)
          g.drawImage(view, i * 340, 0)
        }
      },
    }))
  })

export default { 'clip-cast': whole, 'clip-heads': heads, 'clip-faces': faces, 'clip-poses': poses } satisfies Looks
