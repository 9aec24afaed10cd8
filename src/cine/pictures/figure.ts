// The hero before the picture, who blinks and breathes once it lives.
import { type Context, crisp } from '../../art/canvas.ts'
import { paintSoon, stepSoon } from '../../art/first-sight.ts'
import { Gfx } from '../../art/gfx.ts'
import { FOOT } from '../../art/people/figure/bodies.ts'
import { mirrored, POSES, type Pose, poseOf } from '../../art/people/figure/pose.ts'
import { posedFigure } from '../../art/people/figure/posed.ts'
import type { Look } from '../../art/people/look.ts'
import { grobraxLook, lookOf, lookWithout, outfitLook } from '../../art/people/look-of.ts'
import { isPainted } from '../../art/people/memo.ts'
import { inSteps, type Steps } from '../../art/pixel-art.ts'
import { FEET, FIGURE_SCALE } from '../../art/stage.ts'
import { hash } from '../../core/math.ts'
import type { UI } from '../../shell/ui.ts'
import { carries } from '../kit/people.ts'
import type { Assembly, EidolonView } from './assembly.ts'
import { aura } from './auras.ts'
import { backdrop } from './backdrop.ts'
import { black, TAU } from './kit/strokes.ts'
import { keyOf, pic } from './picture.ts'

/** The row at which a figure's upper body is lifted by its breath. */
const WAIST: Record<string, number> = { m: 42, petite: 45, tallf: 40, small: 58 }
const USUAL_WAIST = 41

/** Seconds from one blink to the next, and of one breath. */
const BLINKS = 4.1
const BREATH = 3.4

const closedEyes = new WeakMap<Look, Look>()
const begun = new WeakMap<Look, Steps<unknown>>()

const numberOf = (seed: string): number => [...seed].reduce((sum, letter) => sum + letter.charCodeAt(0), 0)

/** At ease: a hand on the hip, or before the chest. */
const EASES = [
  POSES.proud,
  mirrored('proud'),
  poseOf([-2, 2, [-16, 4], [30, 128], [-11, -4], [10, 2]], 'at ease'),
  poseOf([2, -2, [-30, -128], [16, -4], [-10, -2], [11, 4]], 'at ease mirrored'),
].map((pose) => ({ ...pose, gaze: 0 as const }))

/** How somebody stands before their picture: a hand that carries something hangs. */
export function atEase(look: Look, seed: string): Pose {
  const free = [-1, 1].filter((side) => !carries(look, side as -1 | 1))
  const variants = free.length === 2 ? EASES : free[0] === 1 ? [EASES[1], EASES[2]] : [EASES[0], EASES[3]]
  return variants[numberOf(seed) % variants.length]!
}

function withClosedEyes(look: Look): Look {
  if (!closedEyes.has(look)) closedEyes.set(look, { ...look, closed: true })
  return closedEyes.get(look)!
}

/** The look with its eyes closed, once that figure is there. It is painted a band a frame: all at once, it would stall the picture. */
function blinking(look: Look, detail: number, pose: Pose): Look | undefined {
  const closed = withClosedEyes(look)
  if (isPainted(closed, `f${detail}|${pose.key}`)) return closed
  const steps = begun.get(look) ?? inSteps(() => posedFigure(closed, detail, pose))
  begun.set(look, steps)
  if (stepSoon(() => steps.next())?.done) begun.delete(look)
  return undefined
}

/** Now and then a second blink follows the first. */
function blinks(time: number): boolean {
  const since = time % BLINKS
  return since < 0.14 || (since > 0.32 && since < 0.44 && hash(Math.floor(time / BLINKS), 2, 19) > 0.6)
}

/** Everybody lives by a clock of their own. */
const headStart = (seed: string): number => ((numberOf(seed) % 97) / 97) * 4

/** A full figure with its feet at the point; it stands still until `lifeK` is 1. At first sight it may come a frame later. */
export function figure(c: Context, look: Look, x: number, y: number, s: number, t: number, lifeK: number, seed: string): void {
  const detail = [3, 2].find((factor) => s % factor === 0) ?? 1
  const pose = atEase(look, seed)
  if (!isPainted(look, `f${detail}|${pose.key}`) && !paintSoon(() => posedFigure(look, detail, pose), 5)) {
    // Whoever comes from another screen stands as they stood there for so long.
    if (isPainted(look, `f${detail}`)) Gfx.drawFigure(c, look, x, y, s)
    return
  }
  const alive = lifeK >= 1 && !look.style
  const time = t + headStart(seed)
  const closed = alive && blinking(look, detail, pose)
  const { canvas, ...foot } = posedFigure(closed && blinks(time) ? closed : look, detail, pose)
  const size = s / detail
  const lift = alive && Math.sin((TAU * time) / BREATH) > 0.15 ? s : 0
  const waist = foot.y - (FOOT - (WAIST[look.body ?? ''] ?? USUAL_WAIST)) * detail
  const [left, top] = [Math.round(x - foot.x * size), Math.round(y - foot.y * size)]
  const rows = (from: number, to: number, up: number): void =>
    c.drawImage(canvas, 0, from, canvas.width, to - from, left, top + from * size - up, canvas.width * size, (to - from) * size)
  // Both halves have the row above the waist, so that no gap opens.
  crisp(c, () => {
    rows(waist - detail, canvas.height, 0)
    rows(0, waist, lift)
  })
}

function groundShadow(c: Context): void {
  c.save()
  c.translate(FEET.x, FEET.y)
  c.scale(1, 0.22)
  const shadow = c.createRadialGradient(0, 0, 4, 0, 0, 70)
  shadow.addColorStop(0, black(0.45))
  shadow.addColorStop(1, black(0))
  c.fillStyle = shadow
  c.fillRect(-70, -70, 140, 140)
  c.restore()
}

function dressed({ game }: UI, hero: string, outfit: string | null | undefined): Look {
  const kit = game?.kitOf(hero) ?? hero
  if (outfit === undefined) return lookOf(kit, game ?? undefined)
  const gender = game?.state.gender
  return (outfit && outfitLook(outfit, gender)) || (hero === 'grobrax' ? grobraxLook(gender) : lookOf(kit))
}

const heroOf = (ui: UI, hero: string, outfit: string | null | undefined): Look =>
  lookWithout(dressed(ui, hero, outfit), pic(keyOf(hero, ui.game ?? undefined, outfit)).scene.putDown)

/** Paints the hero ahead, for a picture that is to live from its first frame on. */
export function heroChores(ui: UI, hero: string, outfit?: string | null): (() => unknown)[] {
  const look = heroOf(ui, hero, outfit)
  return [look, withClosedEyes(look)].map((one) => () => posedFigure(one, FIGURE_SCALE, atEase(look, hero)))
}

/** The whole picture with its hero, in an outfit, in none (null), or in the one worn. */
export function scene(ui: UI, c: Context, hero: string, eid: number, asm?: Assembly | null, outfit?: string | null): EidolonView {
  const shown = backdrop(ui, c, hero, eid, { asm, outfit })
  const picture = pic(keyOf(hero, ui.game ?? undefined, outfit)).scene
  groundShadow(c)
  aura(c, picture.aura, FEET.x, FEET.y, ui.t, shown.lifeK)
  figure(c, heroOf(ui, hero, outfit), FEET.x, FEET.y, FIGURE_SCALE, ui.t, shown.lifeK, hero)
  return shown
}
