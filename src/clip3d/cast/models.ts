// Puts the people together and draws them in their poses.
import { mesh } from '../kit.ts'
import { M4, type Renderer } from '../p3d/index.ts'
import type { CastId, CastModel, CastModels, CastPalette, CastPose, RigSolution, Texture } from '../types.ts'
import { limbSet } from './body.ts'
import { CHARS } from './chars.ts'
import { capeMesh, HIPS, hatMesh, pauldron, wing } from './costume.ts'
import { eyeState, mouthState } from './face.ts'
import * as hair from './hairstyles.ts'
import { eyePatch, head, mouthPatch } from './head.ts'
import { torsoMesh } from './torso.ts'

/**
 * Indexed by CastId in `buildChar`, so each person needs an entry. The functions take just the
 * builder and look up their own palette.
 */
const HAIR = { zibek: hair.zibekHair, grorax: hair.groraxHair, rageplo: hair.rageploHair, pugrigre: hair.pugrigreHair }

/** Describes all meshes; the renderer makes each when it is drawn or its turn comes. */
export function build(renderer: Renderer): CastModels {
  const { zibek, grorax, rageplo, pugrigre } = CHARS
  return {
    chars: {
      zibek: buildChar(renderer, 'zibek', zibek),
      grorax: buildChar(renderer, 'grorax', grorax),
      rageplo: buildChar(renderer, 'rageplo', rageplo),
      pugrigre: buildChar(renderer, 'pugrigre', pugrigre),
    },
  }
}

/**
 * Parts that a person doesn't have are undefined here, and `drawChar` hands some of them to the
 * renderer as they are: mHairBack is set for zibek alone.
 */
function buildChar(renderer: Renderer, who: CastId, palette: CastPalette): CastModel {
  const R = palette.dim.head
  return {
    cfg: palette,
    ...faceTextures(renderer, palette),
    mHead: mesh(renderer, (b) => head(b, palette)),
    mEyePatch: mesh(renderer, (b) => eyePatch(b, R)),
    mMouthPatch: mesh(renderer, (b) => mouthPatch(b, R)),
    mHair: mesh(renderer, HAIR[who]),
    mHairBack: who === 'zibek' ? mesh(renderer, hair.zibekHairBack) : undefined,
    mHat: who === 'grorax' ? mesh(renderer, hatMesh) : undefined,
    mTorso: mesh(renderer, (b) => torsoMesh(b, who)),
    mPelvis: mesh(renderer, HIPS[who]),
    mCape: who === 'pugrigre' || who === 'grorax' ? mesh(renderer, (b) => capeMesh(b, who)) : undefined,
    extras: who === 'rageplo' ? { pauldron: mesh(renderer, pauldron), wing: mesh(renderer, wing) } : undefined,
    limbs: limbSet(renderer, who),
  }
}

/** Each face is painted once, when it is first asked for. */
function faceTextures(renderer: Renderer, palette: CastPalette): Pick<CastModel, 'eyeTex' | 'mouthTex'> {
  // One map for each person, shared by eyes and mouths. The first word of the key keeps them
  // apart, as both have a state called 'shut'.
  const painted = new Map<string, Texture>()
  const kept = (key: string, paint: () => Texture): Texture => {
    // `paint` runs only when the key is new. Whatever changes the picture must therefore be part
    // of the key, or an older picture would come back.
    const texture = painted.get(key) ?? paint()
    painted.set(key, texture)
    return texture
  }
  return {
    eyeTex(state, gaze = [0, 0], blush = false) {
      // Rounding to quarters limits how many pictures a moving gaze can create: 0.3 becomes 0.25,
      // and from -1 to 1 there are nine steps on each axis. Adding 0 turns -0, as from -0.1, into
      // plain 0.
      const [x, y] = gaze.map((part) => Math.round(part * 4) / 4 + 0)
      // The painter gets the rounded gaze, so the picture fits its key exactly and doesn't depend
      // on which raw gaze came first.
      const paint = () => renderer.texture(512, eyeState(palette, state, [x, y], blush), { height: 256, clamp: true })
      return kept(`eyes ${state} ${x} ${y} ${blush}`, paint)
    },
    mouthTex: (state) => kept(`mouth ${state}`, () => renderer.texture(256, mouthState(palette, state), { clamp: true })),
  }
}

const MIRRORED = M4.scale(-1, 1, 1)
/** On her left and her right shoulder. */
const PAULDRON = M4.chain(M4.translate(0.15, 0.2, -0.005), M4.rotZ(-0.35))
/**
 * Sits on the shoulder opposite the pauldron, turned half round about the upright axis.
 */
const WING = M4.chain(M4.translate(-0.15, 0.2, -0.01), M4.rotY(Math.PI))

export function drawChar(renderer: Renderer, models: CastModels, who: CastId, rig: RigSolution, pose: CastPose): void {
  // An unknown name falls back to zibek's model, but the tests on `who` below still use the name
  // as given.
  const model = models.chars[who] ?? models.chars.zibek
  const { limbs, extras } = model
  renderer.draw(model.mPelvis, rig.pelvis)
  renderer.draw(model.mTorso, rig.chest)
  // Follows the chest, like the hair on the back. One person wears it in every pose, the other
  // only when the pose asks for the cloak.
  if (who === 'pugrigre' || (who === 'grorax' && pose.cloak)) renderer.draw(model.mCape, rig.chest)
  renderer.draw(model.mHairBack, rig.chest)
  for (const part of ['upperL', 'upperR', 'foreL', 'foreR'] as const) renderer.draw(limbs[part], rig[part])
  renderer.draw(limbs.hand, rig.handL)
  // One hand mesh serves both sides. The mirror stands on the right of the product, so it flips
  // the hand in its own space before the rig places it.
  renderer.draw(limbs.hand, M4.mul(rig.handR, MIRRORED))
  for (const part of ['thighL', 'thighR', 'shinL', 'shinR'] as const) renderer.draw(limbs[part], rig[part])
  renderer.draw(limbs.foot, rig.footL)
  renderer.draw(limbs.foot, rig.footR)
  if (extras) {
    renderer.draw(extras.pauldron, M4.mul(rig.chest, PAULDRON))
    renderer.draw(extras.wing, M4.mul(rig.chest, WING))
  }
  renderer.draw(model.mHead, rig.head)
  // A missing gaze or blush stays undefined here and gets its default inside `eyeTex`, so both
  // ways of asking share one picture.
  renderer.draw(model.mEyePatch, rig.head, { texture: model.eyeTex(pose.eyes ?? 'open', pose.gaze, pose.blush) })
  renderer.draw(model.mMouthPatch, rig.head, { texture: model.mouthTex(pose.mouth ?? 'smile') })
  renderer.draw(model.mHair, rig.head)
  if (pose.hat) renderer.draw(model.mHat, rig.head)
}
