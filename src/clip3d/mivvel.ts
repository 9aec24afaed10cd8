// The film of the squads' exchange: how its places, people and creatures make one picture.
import { SONGS } from '../audio/song-table.ts'
import * as MivvelCast from './cast/index.ts'
import * as MivvelCritters from './critters/index.ts'
import { M4, type Renderer, V3 } from './p3d/index.ts'
import * as MivvelScript from './script/index.ts'
import type {
  CastId,
  CastModels,
  ClipRecord,
  ClipScene,
  ClipStage,
  HoldSpec,
  Matrix,
  RenderCamera,
  RigSolution,
} from './types.ts'
import * as MivvelWorld from './world/index.ts'

/** Everybody who is in the picture. */
type Solved = Partial<Record<CastId, RigSolution>>

/** A little less than the shortest sight of a face, in seconds. */
const BLINK = 0.12

/** How long one step of `warm` may take, in milliseconds. */
const STEP = 12

export const MIVVEL: ClipRecord = {
  id: 'mivvel3Ed',
  audio: SONGS.mivvelEd.parts.inst!,
  duration: MivvelScript.DURATION,
  aspect: 16 / 9,
  cuts: MivvelScript.CUTS,
  stage: MivvelScript.stage,
  voiceAt: MivvelScript.VOICE,
  create,
}

function create(renderer: Renderer): ClipScene {
  const world = MivvelWorld.build(renderer)
  const models = MivvelCast.build(renderer)
  const critters = MivvelCritters.build(renderer)

  const render = (time: number): { polys: number } => {
    const stage = MivvelScript.stage(time)
    renderer.begin(stage.env, cameraOf(stage))
    MivvelWorld.draw(renderer, world, stage.set, stage.t, stage)

    const solved: Solved = {}
    for (const { who, pose } of stage.cast) {
      const rig = MivvelCast.solve(who, pose)
      solved[who] = rig
      MivvelCast.drawChar(renderer, models, who, rig, pose)
      const { holdCat } = pose
      if (!holdCat) continue
      const { off, yaw = 0, pitch = 0, roll = 0, scale = 1 } = holdCat
      const matrix = M4.chain(rig.chest, M4.translate(...off), turned(yaw, pitch, roll), M4.scale(scale))
      MivvelCritters.drawCat(renderer, critters, { matrix, held: true, ...holdCat })
    }
    for (const toad of stage.toads) {
      const caught = toad.tongueAt && solved[toad.tongueAt.who]
      const tongueTo = caught && V3.add(caught.pts.pelvis, toad.tongueAt?.off ?? [0, 0, 0])
      MivvelCritters.drawFrog(renderer, critters, caught ? { ...toad, tongueTo } : toad)
    }
    MivvelCritters.drawCat(renderer, critters, stage.tolim)
    const { tadpole } = stage
    const holder = tadpole?.hold && solved[tadpole.hold.who]
    const held = tadpole && holder ? { ...tadpole, matrix: holdMatrix(holder, tadpole.hold!) } : tadpole
    MivvelCritters.drawTadpole(renderer, critters, held, stage.t)
    return { polys: Math.round(renderer.polys) }
  }

  const faces = listFaces(models)
  return {
    warm() {
      const listed = faces.next().done
      if (!renderer.prepare(STEP) || !listed) return false
      render(0)
      return true
    },
    render,
  }
}

/** Has every face of the clip painted with the rest, cut by cut: none holds up a frame later. */
function* listFaces({ chars }: CastModels): Generator<void> {
  const { CUTS, DURATION, stage } = MivvelScript
  for (const [cut, start] of CUTS.entries()) {
    for (let t = start; t < (CUTS[cut + 1] ?? DURATION); t += BLINK) {
      for (const { who, pose } of stage(t).cast) {
        chars[who].eyeTex(pose.eyes ?? 'open', pose.gaze, pose.blush)
        chars[who].mouthTex(pose.mouth ?? 'smile')
      }
    }
    yield
  }
}

function cameraOf({ t, env, fade, camera }: ClipStage): RenderCamera {
  const f = (env.exposure || 1) * fade
  return {
    near: 0.03,
    far: 200,
    grade: [1.02 * f, 1.01 * f, f, -0.1],
    colorAdd: [0.01 * f, 0.012 * f, 0.012 * f],
    fx: { grain: 0.01, vignette: 0.1, time: t },
    ...camera,
  }
}

const turned = (yaw: number, pitch: number, roll: number): Matrix => M4.chain(M4.rotY(yaw), M4.rotX(pitch), M4.rotZ(roll))

/** Where somebody holds the tadpole: it turns with the chest, not with the hands. */
export function holdMatrix({ chest, pts }: RigSolution, hold: HoldSpec): Matrix {
  const { at, hand, off = [0, 0, 0], yaw = 0, pitch = 0, roll = 0 } = hold
  const hands = hand ? pts[`wrist${hand}`] : V3.lerp(pts.wristL, pts.wristR, 0.5)
  const anchor = at === 'chest' ? M4.point(chest, [0, 0, 0]) : hands
  const rotation = chest.slice()
  rotation.fill(0, 12, 15)
  return M4.chain(M4.translate(...V3.add(anchor, M4.dir(chest, off))), rotation, turned(yaw, pitch, roll))
}
