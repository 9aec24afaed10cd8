// The room of the signal's film: the wall of televisions, and the stage in front of it.
import * as R3 from '../../art/raster/r3.ts'
import type { Snapshot } from '../../art/raster/raster.ts'
import { hx } from '../../cine/kit.ts'
import { scaled } from '../film/light.ts'
import { darkTex, floorTex, RANK_COL, rankTex, snowTex, speakerTex, wallTex } from './screens.ts'
import { CLOSE_TV, cabinet, drawScreen, drawUnit, HERO, place, screenCenter, slotOf, UNITS, type Unit } from './units.ts'

const { M } = R3
const { sin, cos } = Math
const WHITE = '#ffffff'

let room: R3.Mesh | undefined

function buildRoom(m: R3.Mesh): void {
  R3.grid(m, -12, -8, 12, 8, 0, 8, 5, WHITE, { tex: floorTex(), rep: 4 })
  const tex = wallTex()
  for (let i = -2; i <= 10; i++) {
    const [a, b] = [-1.2 + 0.3 * i, -0.9 + 0.3 * i]
    const [ax, az, bx, bz] = [6.5 * sin(a), -6.5 * cos(a), 6.5 * sin(b), -6.5 * cos(b)]
    R3.quad(m, [ax, 0, az, bx, 0, bz, bx, 7, bz, ax, 7, az], WHITE, { tex, uv: [0, 128, 64, 128, 64, 0, 0, 0] })
  }
}

const theRoom = (): R3.Mesh => (room ??= R3.built(buildRoom))

/** All that the wall needs, piece by piece. */
export const WALL_PARTS: readonly (() => unknown)[] = [wallTex, floorTex, speakerTex, darkTex, theRoom].concat(
  UNITS.map((unit) => () => cabinet(unit)),
)

/** After what stands in it: what is hidden costs little. */
function drawRoom(R: R3.Raster): void {
  R.draw(theRoom(), M.id())
}

export interface WallOptions {
  /** By the results' places. */
  readonly rars?: readonly number[]
  /** How far the television of a result is lit; fully at 1. */
  on?(place: number): number
  /** What the large one in the middle shows. */
  readonly hero?: R3.Texture
  /** Snow on every screen without a picture. */
  readonly snow?: boolean
}

/** The wall of televisions, with those lit that stand for results. */
export function wall(R: R3.Raster, T: number, { rars = [], on = () => 0, hero, snow }: WallOptions): void {
  R.light({
    amb: [0.22, 0.22, 0.28],
    dir: [0.3, 0.9, 0.6],
    sun: [0.45, 0.45, 0.52],
    fog: { near: 6, far: 16, col: [10, 10, 14], max: 0.7 },
  })
  R.clear('#0c0d12', '#1a1c24')
  const idle = snow ? snowTex(T, 14) : darkTex()
  const lit = new Map(rars.map((_, i) => [slotOf(i), i]))
  for (const unit of UNITS) {
    const i = lit.get(unit)
    const a = i === undefined ? 0 : on(i)
    const screen = unit === HERO && hero ? hero : i !== undefined && a > 0 ? rankTex(rars[i], a >= 1) : idle
    drawUnit(R, unit, screen)
  }
  drawRoom(R)
  for (const [unit, i] of lit) {
    if (on(i) > 0) R.glow(screenCenter(unit), 0.55 * unit.w, RANK_COL[rars[i]], { a: 0.35 * on(i), depth: false })
  }
  R.glow([0, 6, -2], 4, '#8090c0', { a: 0.12 })
}

let furniture: { readonly stage: R3.Mesh; readonly ring: R3.Mesh; readonly lamp: R3.Mesh } | undefined

const buildFurniture = (): NonNullable<typeof furniture> => ({
  stage: R3.built((m) => {
    R3.cyl(m, 0, 0, 0, 1.4, 1.4, 0.18, 20, '#2a2a30', { capCol: '#30303a' })
    R3.cyl(m, 0, 0.18, 0, 0.75, 0.75, 0.06, 20, '#e8902a', { capCol: '#1e1e24' })
  }),
  ring: R3.built((m) => R3.cyl(m, 0, 0, 0, 0.9, 0.9, 0.12, 16, '#2a2a32', { cap: false, two: true })),
  lamp: R3.built((m) => R3.disc(m, 0, 0, 0, 0.55, 0.02, 16, WHITE, { emit: 1 })),
})

/** A lamp in a ring at the height `y`, `a` bright. */
function lightRig(R: R3.Raster, { ring, lamp }: NonNullable<typeof furniture>, y: number, a: number): void {
  const grey = Math.round(40 + 215 * a)
  R.draw(ring, M.t(0, y, 0))
  R.draw(lamp, M.t(0, y - 0.02, 0), { tint: [grey, grey, grey] })
  if (a > 0) R.glow([0, y - 0.1, 0], 0.9, WHITE, { a: 0.8 * a, depth: false })
}

function distantScreen({ i }: Unit, T: number): R3.Texture {
  if (hx(i, 9, 3) > 0.7) return snowTex(T, 12)
  return hx(i, 8, 3) > 0.6 ? rankTex([3, 4, 3, 5][i % 4], false) : darkTex()
}

const FAR = M.of(M.t(0, -0.3, -5.2), M.s(1.35))
const far = new Map(UNITS.map((unit) => [unit, M.of(FAR, place(unit))]))

/** The stage under its lamp, in the light of a rank; `lit` brings the light up from 0 to 1. */
export function stageSet(R: R3.Raster, T: number, col: string, lit: number): void {
  furniture ??= buildFurniture()
  const spot = { p: [0, 3, 1.5], r: 6, c: scaled(R3.rgb(col), lit / 255) } as const
  R.light({ amb: [0.18, 0.18, 0.24], dir: [0, 1, 0.5], sun: [0.5 * lit, 0.5 * lit, 0.55 * lit], pts: [spot] })
  R.clear('#08090c', '#16171e')
  R.draw(furniture.stage, M.id())
  for (const [unit, at] of far) drawUnit(R, unit, distantScreen(unit, T), at)
  drawRoom(R)
  lightRig(R, furniture, 3.4, lit)
}

/** The room as the camera has seen it since it came to rest; `picture` from the second frame on. */
let resting: { at: string; picture?: Snapshot } | undefined

/** The room with one television in it. */
export function closeSet(R: R3.Raster, screen: R3.Texture): void {
  R.light({ amb: [0.3, 0.3, 0.36], dir: [0.4, 0.6, 0.8], sun: [0.5, 0.5, 0.5] })
  const at = [R.w, ...R.eye].join()
  if (resting?.at === at && resting.picture) R.restore(resting.picture)
  else {
    R.clear('#14151a', '#20222a')
    R.draw(cabinet(CLOSE_TV), place(CLOSE_TV))
    drawRoom(R)
    resting = { at, picture: resting?.at === at ? R.snapshot() : undefined }
  }
  drawScreen(R, CLOSE_TV, screen, place(CLOSE_TV))
}
