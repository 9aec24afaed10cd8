// What the signal's film shows before its results: the wall is switched on, tuned, lost in snow, and lit screen by screen.
import * as R3 from '../../art/raster/r3.ts'
import { hx, lerp, seg, sm } from '../../cine/kit.ts'
import { dialTex, logoTex, RANK_COL } from './screens.ts'
import { wall } from './stage-set.ts'
import { HERO, screenCenter, slotOf } from './units.ts'

const { M } = R3
const { sin, cos, PI, floor } = Math

/** A beat of the song. */
export const BEAT = 60 / 144

export type ShotName = 'power' | 'dial' | 'glitch' | 'pyramid'

export const SIGNAL_SHOTS: readonly (readonly [ShotName, seconds: number])[] = [
  ['power', 0.035 + 5 * BEAT],
  ['dial', 6 * BEAT],
  ['glitch', 2 * BEAT],
  ['pyramid', 8 * BEAT],
]
export const startOf = (name: ShotName): number => {
  const at = SIGNAL_SHOTS.findIndex(([shot]) => shot === name)
  return SIGNAL_SHOTS.slice(0, at).reduce((sum, [, seconds]) => sum + seconds, 0)
}
export const SIGNAL_CINE = startOf('pyramid') + 8 * BEAT

/** When the best result flares up, in the last shot. */
export const GOLD = 6 * BEAT
/** When the dial is turned, in its shot. */
export const TURNS = [
  [0.02, 0.52],
  [0.85, 1.35],
  [1.69, 2.19],
] as const
/** The picture comes at this time. */
const ON = 0.42

/** When the television of a result lights up in the last shot: half a beat apart, and the last one a beat before the flare. */
export const lightAt = (place: number, n: number): number => GOLD - BEAT - ((n - 1 - place) * BEAT) / 2

const beyond = ([x, y, z]: R3.Vec3, dx: number, dy: number, dz: number): R3.Vec3 => [x + dx, y + dy, z + dz]
const MIDDLE = screenCenter(HERO)

function power(R: R3.Raster, t: number, T: number, k: number): void {
  // Nothing is seen yet: the time belongs to the first paintings.
  if (t < ON) return R.clear('#000000')
  R.look(beyond(MIDDLE, lerp(0.7, 0.35, k), 0.15, lerp(2.4, 1.7, k)), MIDDLE, 46)
  wall(R, T, { hero: logoTex() })
  const a = 0.6 * (1 - seg(t, 0.57, 0.77))
  const [x, y] = R.project(MIDDLE)!
  if (a > 0) for (let i = -40; i <= 40; i++) R.flat(x + i, y, 3.6 * (1 - Math.abs(i) / 40), '#e8f4ff', { a })
}

let dialMesh: R3.Mesh | undefined

function buildDial(m: R3.Mesh): void {
  R3.disc(m, 0, 0, 0, 0.34, 0.04, 20, '#e8f0f8')
  for (let k = 0; k < 10; k++) {
    const a = -0.4 - 0.48 * k
    R3.disc(m, 0.235 * cos(a), 0.235 * sin(a), 0.06, 0.055, 0.01, 8, '#3a4a6a')
  }
  R3.disc(m, 0, 0, 0.06, 0.11, 0.01, 16, '#5aa8e8')
  R3.disc(m, 0, 0, 0.085, 0.05, 0.01, 12, '#ffffff')
}

function dial(R: R3.Raster, t: number, T: number, k: number): void {
  const [x, y, z] = MIDDLE
  R.look(beyond(MIDDLE, lerp(0.25, 0.05, k), lerp(0.12, 0.02, k), lerp(1.4, 0.75, k)), [x, y, z - 0.1], 44)
  wall(R, T, { hero: dialTex() })
  R.light({ amb: [0.75, 0.78, 0.85], dir: [0.2, 0.6, 1], sun: [0.4, 0.4, 0.4] })
  dialMesh ??= R3.built(buildDial)
  const angle = TURNS.reduce((sum, [from, to]) => sum + 1.6 * sin(PI * seg(t, from, to)), 0)
  R.draw(dialMesh, M.of(M.t(x, y, z + 0.02), M.ry(HERO.ry), M.s(0.62), M.rz(-angle)))
}

/** Shifts bands of the picture sideways, others in each thirtieth of a second. */
function tear({ w, h, words }: R3.Raster, t: number): void {
  const n = floor(30 * t)
  for (let i = 0; i < 18; i++) {
    const top = floor(h * hx(i, n, 7))
    const rows = Math.min(h - top, 2 + floor(9 * hx(i, 2, n)))
    const by = Math.round(40 * (hx(i, 3, n) - 0.5))
    for (let y = top; y < top + rows; y++) {
      const row = y * w
      words.copyWithin(row + Math.max(0, by), row + Math.max(0, -by), row + w - Math.max(0, by))
    }
  }
}

function glitch(R: R3.Raster, t: number, T: number): void {
  R.look([0.4, 1, 7.6], [0, 1.7, 0], 52)
  wall(R, T, { snow: true })
  tear(R, t)
}

function pyramid(R: R3.Raster, t: number, T: number, k: number, rars: readonly number[]): void {
  const [angle, r] = [lerp(-0.45, 0.25, k), lerp(7.2, 6.4, k)]
  R.look([sin(angle) * r, lerp(0.35, 0.7, k), cos(angle) * r], [0, lerp(1.9, 1.6, k), 0], 54)
  const on = (i: number): number => {
    const at = lightAt(i, rars.length)
    // Five stars keep their secret until the flare.
    return Math.min(seg(t, at, at + 0.1), rars[i] === 5 && t < GOLD ? 0.6 : 1)
  }
  wall(R, T, { rars, on })
  const best = Math.max(...rars)
  const flare = t < GOLD ? 0 : 0.6 * (1 - seg(t, GOLD, 8 * BEAT))
  if (flare) R.glow(screenCenter(slotOf(rars.indexOf(best))), 1.3, RANK_COL[best], { a: flare, depth: false })
}

const SHOT_FN = { power, dial, glitch, pyramid }

/** The shot that is on, the seconds since it began, and how much of it has passed. */
export function shotAt(t: number): readonly [ShotName, number, number] {
  const [name, seconds] = SIGNAL_SHOTS.findLast(([shot]) => startOf(shot) <= t) ?? SIGNAL_SHOTS[0]
  const since = t - startOf(name)
  return [name, since, since / seconds]
}

export function drawShot(R: R3.Raster, t: number, T: number, rars: readonly number[]): void {
  const [name, since, k] = shotAt(t)
  SHOT_FN[name](R, since, T, sm(k), rars)
}
