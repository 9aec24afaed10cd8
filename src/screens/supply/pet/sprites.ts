// The pet's pictures, and which of them shows a follower at a moment.
import { type Context, crisp } from '../../../art/canvas.ts'
import { pen } from '../../../art/pen.ts'
import { pixelArt } from '../../../art/pixel-art.ts'
import type { Dir } from '../../../world/map-def.ts'
import { catArt, type PetPose, type PetView, PS } from './cat.ts'
import { PETS, type PetAct, type PetFollower } from './table.ts'

/** The side of the field's picture, in its own pixels. */
export const FS = 13

export interface PetFrame {
  view: PetView
  pose: PetPose
  f?: number
  flip?: boolean
  /** Pixels above the ground. */
  lift?: number
}

const VIEW: Readonly<Record<Dir, PetView>> = { down: 'front', up: 'back', left: 'side', right: 'side' }
const FRONT_POSE: { readonly [Act in PetAct]?: PetPose } = {
  sleep: 'sleep',
  groom: 'groom',
  yawn: 'yawn',
  sneeze: 'squint',
  pet: 'happy',
  love: 'happy',
  wake: 'sit',
}
const FLYING_HEIGHT = 7
/** Seconds for which it keeps standing when the party has stopped. */
const SITS_AFTER = 0.5

const pictures =
  (prefix: string, size: number) =>
  (id: string, view: PetView, pose: PetPose, frame = 0): HTMLCanvasElement =>
    pixelArt(`${prefix}|${id}|${view}|${pose}|${frame}`, size, size, (_, g) =>
      catArt(pen(g, size / PS, 0, 0), PETS[id].look, view, pose, frame),
    )

export const petCanvas = pictures('pet', PS)
export const fieldCanvas = pictures('petf', FS)

export function petFrame({ prog, fly, dir, act, still, x, ox }: PetFollower, t: number): PetFrame {
  const view = VIEW[dir]
  const flip = dir === 'right'
  if (prog < 1 && fly)
    return { view: 'side', pose: 'fly', f: Math.floor(10 * t) % 2, flip: x === ox ? flip : ox < x, lift: FLYING_HEIGHT }
  if (prog < 1) return { view, pose: 'walk', f: prog < 0.5 ? 0 : 1, flip }
  if (act === 'hiss') return { view: 'side', pose: 'hiss', flip }
  const pose = act && FRONT_POSE[act]
  if (pose) return { view: 'front', pose }
  return { view, pose: still < SITS_AFTER && act !== 'look' ? 'walk' : 'sit', flip }
}

/** Centred on `x`. */
export function blitPet(c: Context, canvas: HTMLCanvasElement, x: number, top: number, scale: number, flip = false): void {
  const size = canvas.width * scale
  c.save()
  c.translate(Math.round(x - size / 2) + (flip ? size : 0), Math.round(top))
  if (flip) c.scale(-1, 1)
  crisp(c, () => c.drawImage(canvas, 0, 0, size, size))
  c.restore()
}
