// A rehearsal sees a film only now and then. What may show between two of its moments is painted too: the pictures of a move, and
// people in the light of a lamp that they pass.
import { LW } from '../art/numbers.ts'
import type { Pose } from '../art/people/figure/pose.ts'
import type { Look } from '../art/people/look.ts'
import type { LampSide } from '../art/prop-pixels.ts'
import type { PlaceLight } from './sets/finish.ts'
import { inLight, lampSide } from './sets/in-light.ts'

const nothing = (): void => {}

/** On a stage that is less wide nobody sees anything: films are rehearsed there. */
const SEEN = 100
export const isUnseen = ({ canvas }: CanvasRenderingContext2D): boolean => canvas.width < SEEN

/** Stages whose films are rehearsed from moment to moment, and not here and there. */
const closely = new WeakSet<CanvasRenderingContext2D>()

/** Makes a stage for a whole film, on which no stroke costs anything: only the pictures that painters ask for, and keep, are painted. */
export function rehearseOn(g: CanvasRenderingContext2D): void {
  closely.add(g)
  const blend = Object.assign(g.createLinearGradient(0, 0, 0, 1), { addColorStop: nothing })
  const gradient = (): CanvasGradient => blend
  Object.assign(g, {
    beginPath: nothing,
    closePath: nothing,
    moveTo: nothing,
    lineTo: nothing,
    quadraticCurveTo: nothing,
    bezierCurveTo: nothing,
    arc: nothing,
    ellipse: nothing,
    rect: nothing,
    clip: nothing,
    fill: nothing,
    stroke: nothing,
    fillRect: nothing,
    strokeRect: nothing,
    clearRect: nothing,
    drawImage: nothing,
    createLinearGradient: gradient,
    createRadialGradient: gradient,
  })
}

/** In which look somebody is painted, and with how many pixels to a unit. */
export interface Guise {
  readonly look: Look
  readonly detail: number
}

/** What was seen of one actor in one moment. */
interface Sight {
  pose?: Pose
  guise?: Guise
  light?: PlaceLight
  readonly sides: LampSide[]
  readonly pictures: (readonly [canvas: HTMLCanvasElement, edge: number])[]
}

/** Numbers grow while a film goes on; actors are told apart by the order in which they are drawn. */
export interface Rehearsed {
  readonly g: CanvasRenderingContext2D
  readonly T: number
  readonly i: number
  readonly actor: number
}

interface Memory {
  readonly moment: Rehearsed
  readonly before: readonly Sight[] | undefined
  readonly now: Sight[]
}
const NOTHING: Sight = { sides: [], pictures: [] }
/** How far somebody may have come since they were last seen. Portraits come from beyond the stage. */
const FAR = { figure: 60, portrait: LW }

/** One film is rehearsed at a time. */
let memory: Memory | undefined

/** This moment's sight, and the one before: nothing when the shot begins, an empty one for somebody who has just appeared. */
function remember(moment: Rehearsed): readonly [now: Sight, before?: Sight] {
  if (memory?.moment !== moment) {
    const last = memory?.moment
    const goesOn = last && last.i === moment.i && last.T <= moment.T
    // A moment that lacked a picture was broken off, and begins anew.
    const before = goesOn ? (last.T === moment.T ? memory!.before : memory!.now) : undefined
    memory = { moment, before, now: [] }
  }
  memory.now[moment.actor] ??= { sides: [], pictures: [] }
  return [memory.now[moment.actor]!, memory.before && (memory.before[moment.actor] ?? NOTHING)]
}

/** How somebody appears, and how they did before: a pose may come a little earlier or later than the change. */
export function guisesBetween(moment: Rehearsed, guise: Guise): readonly Guise[] {
  if (!closely.has(moment.g)) return [guise]
  const [now, before] = remember(moment)
  now.guise = guise
  const last = before?.guise
  return !last || (last.look === guise.look && last.detail === guise.detail) ? [guise] : [guise, last]
}

/** The pose, and those that somebody passes through on the way to it. */
export function posesBetween(moment: Rehearsed, pose: Pose): readonly Pose[] {
  if (!closely.has(moment.g)) return pose.move ?? [pose]
  const [now, before] = remember(moment)
  now.pose = pose
  if (!before || before.pose === pose) return [pose]
  const { pose: last } = before
  const { move } = pose
  if (!last || !move || move !== last.move) return [pose, ...(move ?? []), ...(last?.move ?? [])]
  const [from, to] = [move.indexOf(last), move.indexOf(pose)].sort((a, b) => a - b)
  // Whoever swings may have turned just beyond.
  return move.slice(Math.max(0, from! - 1), to! + 2)
}

/** Lights a picture from each side on which the lamp may be on the way to where it is drawn. */
export function lightTheWay(
  moment: Rehearsed,
  canvas: HTMLCanvasElement,
  light: PlaceLight,
  [right, down]: readonly [number, number],
  edge: number,
): void {
  const far = canvas.width === canvas.height ? FAR.portrait : FAR.figure
  const around = [lampSide(right - far, down), lampSide(right + far, down)] as const
  if (!closely.has(moment.g)) {
    for (let side = around[0]; side <= around[1]; side++) inLight(canvas, light, side as LampSide, edge)
    return
  }
  const [now, before] = remember(moment)
  now.light = light
  now.sides.push(lampSide(right, down))
  now.pictures.push([canvas, edge])
  if (!before) return
  const sides = [...now.sides, ...(before.light === light ? before.sides : around)]
  for (const picture of [...now.pictures, ...before.pictures]) {
    for (let side = Math.min(...sides); side <= Math.max(...sides); side++)
      inLight(picture[0], light, side as LampSide, picture[1])
  }
}
