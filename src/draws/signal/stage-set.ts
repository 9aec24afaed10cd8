// The room of the signal's film: the wall of televisions, and the stage in front of it.
import * as R3 from '../../art/raster/r3.ts'
import type { PointLight, Snapshot } from '../../art/raster/raster.ts'
import { ell, glow, hx } from '../../cine/kit.ts'
import { scaled } from '../film/light.ts'
import { darkTex, floorTex, RANK_COL, rankTex, snowTex, speakerTex, wallTex } from './screens.ts'
import { CLOSE_TV, cabinet, drawScreen, drawUnit, HERO, place, screenCenter, slotOf, UNITS, type Unit } from './units.ts'

const { M } = R3
const { sin, cos } = Math
const WHITE = '#ffffff'

let room: R3.Mesh | undefined

function buildRoom(m: R3.Mesh): void {
  R3.grid(m, -12, -8, 12, 8, 0, 16, 12, WHITE, { tex: floorTex(), rep: 4 })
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

/** The light that a screen throws on what stands around it. */
const lampOf = (unit: Unit, col: string, a: number): PointLight => ({
  p: M.pt(place(unit), 0, 0, 1),
  r: 2.4,
  c: scaled(R3.rgb(col), a / 255),
})

/** The wall of televisions, with those lit that stand for results. */
export function wall(R: R3.Raster, T: number, { rars = [], on = () => 0, hero, snow }: WallOptions): void {
  const lights = rars.map((rar, i) => lampOf(slotOf(i), RANK_COL[rar], 0.9 * on(i)))
  if (hero) lights.push(lampOf(HERO, '#a8d0ff', 0.8))
  // From both sides, so that the sets stand out from the dark.
  lights.push({ p: [-4.6, 2.6, 1.6], r: 7, c: [0.7, 1.2, 2.6] }, { p: [4.6, 2.6, 1.6], r: 7, c: [2.4, 0.9, 1.6] })
  if (snow) lights.push({ p: [0, 2.2, 3], r: 9, c: [0.7, 0.7, 0.85] })
  R.light({
    amb: [0.36, 0.36, 0.46],
    dir: [0.3, 0.9, 0.6],
    sun: [0.65, 0.65, 0.78],
    pts: lights.filter(({ c }) => c[2]),
    fog: { near: 7, far: 20, col: [10, 10, 14], max: 0.6 },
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
  R.glow([0, 2.8, -2], 6, '#6a80d0', { a: 0.5 })
}

let furniture: { readonly stage: R3.Mesh; readonly ring: R3.Mesh; readonly lamp: R3.Mesh; readonly pool: R3.Mesh } | undefined

const buildFurniture = (): NonNullable<typeof furniture> => ({
  stage: R3.built((m) => {
    R3.cyl(m, 0, 0, 0, 1.4, 1.4, 0.18, 20, '#2a2a30', { capCol: '#30303a' })
    R3.cyl(m, 0, 0.18, 0, 0.75, 0.75, 0.06, 20, '#e8902a', { capCol: '#1e1e24' })
  }),
  ring: R3.built((m) => R3.cyl(m, 0, 0, 0, 0.9, 0.9, 0.12, 16, '#2a2a32', { cap: false, two: true })),
  lamp: R3.built((m) => R3.cyl(m, 0, 0, 0, 0.55, 0.55, 0.02, 16, WHITE, { emit: 1 })),
  pool: R3.built((m) =>
    R3.quad(m, [-0.75, 0.25, 0.75, 0.75, 0.25, 0.75, 0.75, 0.25, -0.75, -0.75, 0.25, -0.75], WHITE, {
      tex: poolTex(),
      two: true,
    }),
  ),
})

const LAMP_Y = 2.95

/** A lamp in a ring, and its beam; `a` bright. */
function lightRig(R: R3.Raster, { ring, lamp }: NonNullable<typeof furniture>, col: R3.Rgb, a: number): void {
  const grey = Math.round(40 + 215 * a)
  R.draw(ring, M.t(0, LAMP_Y, 0))
  R.draw(lamp, M.t(0, LAMP_Y - 0.02, 0), { tint: [grey, grey, grey] })
  const [head, foot] = [R.project([0, LAMP_Y, 0]), R.project([0, 0.24, 0])]
  if (a <= 0 || !head || !foot) return
  R.glow([0, LAMP_Y - 0.1, 0], 0.7, WHITE, { a: 0.6 * a, depth: false })
  R.band([head[0], head[1]], [foot[0], foot[1]], 0.25 * R.h, 0.45 * R.h, col, scaled(col, 0.5), 1e9, 1e9, 0.3 * a)
}

export interface Broadcast {
  readonly face: R3.Texture
  readonly col: string
  /** Seconds since it began: it spreads over the wall from the middle. */
  readonly t: number
}

const reached = ({ x, y }: Unit, t: number): boolean => t > 0.06 * Math.hypot(x, y - 1.4)

function distantScreen(unit: Unit, T: number, air?: Broadcast): R3.Texture {
  const { i } = unit
  if (air && reached(unit, air.t)) return reached(unit, air.t - 0.1) ? air.face : snowTex(T, 14)
  if (hx(i, 9, 3) > 0.7) return snowTex(T, 12)
  return hx(i, 8, 3) > 0.6 ? rankTex([3, 4, 3, 5][i % 4], false) : darkTex()
}

const FAR = M.of(M.t(0, 0, -5.2), M.s(1.35))
const far = new Map(UNITS.map((unit) => [unit, M.of(FAR, place(unit))]))

/** The light that falls on the stage, with the shadow of whoever stands there. */
const poolTex = (): R3.Texture =>
  R3.paint('sig|pool', 64, 64, (g) => {
    glow(g, 32, 32, 32, '#ffe8c0', 0.9)
    ell(g, 'rgba(10, 8, 16, 0.75)', 32, 31, 11, 7)
  })

/** The stage under its lamp, in the light of a rank; `lit` brings the light up from 0 to 1. `air` is what the wall shows then. */
export function stageSet(R: R3.Raster, T: number, col: string, lit: number, air?: Broadcast): void {
  furniture ??= buildFurniture()
  const light = R3.rgb(col)
  const sun = 0.7 * lit
  R.light({
    amb: [0.24, 0.24, 0.32],
    dir: [0, 1, 0.5],
    sun: [sun, sun, 1.1 * sun],
    pts: [
      { p: [0, 2.6, 1.2], r: 6, c: scaled(light, (1.8 * lit) / 255) },
      ...(air ? [{ p: [0, 2, -3], r: 7, c: scaled(R3.rgb(air.col), lit / 110) } as const] : []),
    ],
    fog: { near: 5, far: 12, col: [8, 8, 12], max: 0.8 },
  })
  R.clear('#08090c', '#16171e')
  R.draw(furniture.stage, M.id())
  for (const [unit, at] of far) drawUnit(R, unit, distantScreen(unit, T, air), at)
  drawRoom(R)
  R.draw(furniture.pool, M.id(), { lit: false, mode: 'alpha', alpha: 0.55 * lit })
  if (air) R.glow([0, 2.2, -6], 7, air.col, { a: 0.45 * lit })
  // In the dark, this shows the outline of whoever stands there.
  R.glow([0, 1.2, -1], 1.7, light, { a: 0.3 * (1 - lit) })
  lightRig(R, furniture, light, lit)
}

/** The room as the camera has seen it since it came to rest; `picture` from the second frame on. */
let resting: { at: string; face: R3.Texture; picture?: Snapshot } | undefined

/** The wall goes on behind the television. */
const beside = new Map(UNITS.map((unit) => [unit, M.of(M.t(-0.9, 0.1, -3), M.s(0.8), place(unit))]))

function antenna(R: R3.Raster): void {
  const { x, y, h, z } = CLOSE_TV
  const foot: R3.Vec3 = [x - 0.1, y + h / 2, z]
  for (const [side, up] of [
    [-0.32, 0.34],
    [0.3, 0.36],
  ])
    R.streak(foot, [foot[0] + side, foot[1] + up, z], 2, '#8a90a0', '#d0d4e0')
  R.glow(foot, 0.05, '#5a6070', { mode: 'alpha' })
}

/** The room with one television in front of the others; `cast` is the light of its screen. */
export function closeSet(R: R3.Raster, screen: R3.Texture, air: Broadcast, cast: { col: string; a: number }): void {
  R.light({ amb: [0.3, 0.3, 0.36], dir: [0.4, 0.6, 0.8], sun: [0.5, 0.5, 0.5] })
  const at = [R.w, ...R.eye].join()
  const same = resting?.at === at && resting.face === air.face
  if (same && resting?.picture) R.restore(resting.picture)
  else {
    R.clear('#14151a', '#20222a')
    R.draw(cabinet(CLOSE_TV), place(CLOSE_TV))
    for (const [unit, at] of beside) drawUnit(R, unit, distantScreen(unit, 0, air), at)
    drawRoom(R)
    antenna(R)
    resting = { at, face: air.face, picture: same ? R.snapshot() : undefined }
  }
  // It falls on what stands around: over the picture it would be a haze.
  R.glow(screenCenter(CLOSE_TV), 1.1, cast.col, { a: 1.8 * cast.a, depth: false })
  drawScreen(R, CLOSE_TV, screen, place(CLOSE_TV))
}
