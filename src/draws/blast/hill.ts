// The hill at dusk where the blast's film opens: the ground, the castle that won't last, and who stands before it.
import { Gfx } from '../../art/gfx.ts'
import { LW } from '../../art/numbers.ts'
import { FOOT } from '../../art/people/figure/bodies.ts'
import * as R3 from '../../art/raster/r3.ts'
import { eOut, hx, rgba } from '../../cine/kit.ts'
import type { CineStage, FigureOptions } from '../../cine/stage.ts'
import * as Kit from './kit.ts'

const { M } = R3
const { sin, cos, PI } = Math

/** How high the ground is. */
export const height = (x: number, z: number): number =>
  0.45 * sin(0.18 * x + 1) + 0.4 * cos(0.16 * z + 0.05 * x) + 4.4 * Math.exp(-((x - 6) ** 2 / 70 + (z + 26) ** 2 / 46)) - 0.5

const CASTLE_Y = height(6, -26)
/** The middle of the blast. */
export const BOOM: R3.Vec3 = [6, CASTLE_Y + 1.6, -26]
const SUN: R3.Vec3 = [40, 6, -70]

function ground(m: R3.Mesh): void {
  const [columns, rows] = [24, 22]
  const x = (i: number): number => -36 + (72 * i) / columns
  const z = (j: number): number => 12 - (58 * j) / rows
  for (let j = 0; j < rows; j++) {
    for (let i = 0; i < columns; i++) {
      const corners = [
        [x(i), z(j)],
        [x(i + 1), z(j)],
        [x(i + 1), z(j + 1)],
        [x(i), z(j + 1)],
      ].flatMap(([left, depth]) => [left, height(left, depth), depth])
      R3.quad(m, corners, hx(i, j, 5) > 0.5 ? '#4e6c2c' : '#40602a')
    }
  }
}

function castle(m: R3.Mesh): void {
  const [stone, dark, roof] = ['#3c3238', '#2a2228', '#4a2630']
  R3.box(m, 0, 1.4, 0, 3.4, 2.8, 2.6, stone, { cols: [stone, dark, dark, stone, '#4a4046', dark] })
  R3.box(m, 0, 3.3, 0, 1.6, 1.6, 1.4, stone)
  R3.cyl(m, 0, 4.1, 0, 0.9, 0, 1.2, 8, roof)
  for (const x of [-2.2, 2.2]) {
    for (const z of [-1.3, 1.3]) {
      R3.cyl(m, x, 0, z, 0.55, 0.55, 3.6, 8, dark)
      R3.cyl(m, x, 3.6, z, 0.78, 0, 1.4, 8, roof)
    }
  }
  R3.box(m, 0, 0.6, 2.3, 4.4, 1.2, 0.3, stone)
  const pane = (x: number, half: number, y0: number, y1: number, col: string, emit = 0): void =>
    R3.quad(m, [x - half, y0, 1.31, x + half, y0, 1.31, x + half, y1, 1.31, x - half, y1, 1.31], col, { emit })
  pane(0, 0.4, 0, 1.2, '#120e14')
  for (const x of [-0.9, 0.9]) pane(x, 0.16, 1.8, 2.3, '#a46aff', 0.7)
}

function town(m: R3.Mesh): void {
  R3.box(m, 0, 0.7, 0, 16, 1.4, 0.5, '#4a4038')
  for (let i = 0; i < 8; i++) {
    const [x, h] = [2 * i - 7, 1 + 1.2 * hx(i, 2, 7)]
    R3.box(m, x, h / 2 + 0.3, -1.2, 1.4, h, 1.2, '#5a4a3e')
    const gable: R3.Outline = [
      [x - 0.8, h + 0.3],
      [x + 0.8, h + 0.3],
      [x, h + 1],
    ]
    R3.loft(m, gable, -1.85, gable, -0.55, '#7a3a2a')
    const window = [x - 0.2, 0.6, -0.59, x + 0.2, 0.6, -0.59, x + 0.2, 1, -0.59, x - 0.2, 1, -0.59]
    R3.quad(m, window, '#ffc060', { emit: 1 })
  }
  R3.cyl(m, 5, 0, -2, 0.5, 0.5, 4, 8, '#5a4a3e')
  R3.cyl(m, 5, 4, -2, 0.8, 0, 1.4, 8, '#7a3a2a')
}

const buildLand = () => ({
  ground: R3.built(ground),
  castle: R3.built(castle),
  town: R3.built(town),
  rock: R3.built((m) => R3.ell(m, 0, 0.25, 0, 0.7, 0.42, 0.55, 8, 5, '#6a6060')),
})

let built: ReturnType<typeof buildLand> | undefined

function land(): ReturnType<typeof buildLand> {
  built ??= buildLand()
  return built
}

const CASTLE_AT = M.of(M.t(6, CASTLE_Y - 0.1, -26), M.ry(-0.25))
const TOWN_AT = M.of(M.t(-20, height(-20, -32) - 0.2, -32), M.ry(0.3), M.s(0.9))
const HERE = M.id()

/** Points the camera and draws the land, at sunset or in the dark after it. */
export function world(R: R3.Raster, eye: R3.Vec3, at: R3.Vec3, fov: number, dark = true): void {
  const haze = R3.rgb(dark ? '#3a1c22' : '#c8704a')
  R.light({
    amb: [0.5, 0.42, 0.46],
    sun: [0.85, 0.55, 0.38],
    dir: [0.4, 0.55, -0.7],
    fog: { near: 16, far: 62, max: 0.85, col: haze },
  })
  R.look(eye, at, fov)
  if (dark) R.clear('#0c0614', '#3a1c22', '#2a1020')
  else R.clear('#1e1032', '#e8904a', '#8a3a40')
  R.stars(dark ? 60 : 30, 9, dark ? 0.5 : 0.25)
  const sun = R.project(SUN)
  if (sun && !dark) R.flat(sun[0], sun[1], 26, '#ffc880', { a: 0.6 })
  const { ground, town, castle } = land()
  R.draw(ground, HERE)
  R.draw(town, TOWN_AT)
  R.draw(castle, CASTLE_AT)
}

/** A place on the stage: somebody's feet, and how tall they are there. */
export interface Spot {
  readonly x: number
  readonly y: number
  readonly h: number
}

/** How far the raster's left edge lies outside the stage. */
const margin = (R: R3.Raster): number => Math.trunc((R.w - LW) / 2)

export function pointOf(R: R3.Raster, p: R3.Vec3): { x: number; y: number } | undefined {
  const at = R.project(p)
  return at ? { x: at[0] - margin(R), y: at[1] } : undefined
}

/** Where somebody `tall` who stands on a point of the world is seen, unless the camera has passed them. */
export function spotOf(R: R3.Raster, [x, y, z]: R3.Vec3, tall: number): Spot | undefined {
  const [feet, head] = [pointOf(R, [x, y, z]), pointOf(R, [x, y + tall, z])]
  return feet && head && { ...feet, h: feet.y - head.y }
}

export interface Standers {
  readonly caster?: Spot
  readonly companion?: Spot
}

/** Where the two stand; with `rock`, he stands on one. */
export function standers(R: R3.Raster, rock = false): Standers {
  const [x, z] = [-1.5, 5.4]
  const under = height(x, z)
  if (rock) R.draw(land().rock, M.t(x, under, z))
  return { caster: spotOf(R, [0, height(0, 4), 4], 1.55), companion: spotOf(R, [x, under + 0.3, z], 1.6) }
}

/** How tall a figure is on its own grid. */
const TALL = 89

/** A figure on its spot, with a warm edge of light when it has a rim. */
export function person(S: CineStage, who: string, { x, y, h }: Spot, rim = '', o: FigureOptions = {}): void {
  const size = { ...o, k: 2, s: h / (2 * TALL) }
  if (rim) S.fig(who, x - 1, y, { ...size, tint: rim, ta: 1 })
  S.fig(who, x, y, size)
}

/** A point of a figure's own grid on its spot. */
export const onPerson = ({ x, y, h }: Spot, p: { x: number; y: number }): { x: number; y: number } => ({
  x: x + ((p.x - 24) * h) / TALL,
  y: y + ((p.y - FOOT) * h) / TALL,
})

/** The orb of her staff, which burns at the strength `gem`; tells where it is. */
export function staff(S: CineStage, caster: Spot, gem: number): { readonly x: number; readonly y: number } {
  const { g, T } = S
  const orb = onPerson(caster, Gfx.staffOrb(S.look('grorax')))
  if (gem > 0) {
    Kit.addGlow(g, orb.x, orb.y, 0.12 * caster.h + 4 * sin(8 * T), '#ff4a5a', 0.8 * gem)
    const r = Math.max(1, 0.022 * caster.h)
    Kit.ell(g, rgba('#ff3a4a', gem), orb.x, orb.y, r, r)
  }
  return orb
}

/** The two as dark shapes before the sky. Her staff's orb burns at the strength `gem`; tells where it is. */
export function drawStanders(
  S: CineStage,
  { caster, companion }: Standers,
  gem: number,
): { readonly x: number; readonly y: number } | undefined {
  const { g } = S
  if (companion) {
    const { x, y, h } = companion
    Kit.addGlow(g, x, y - h / 2, h / 2, '#ff8a5a', 0.15)
    Kit.ell(g, '#3a3036', x + 2, y + 2, 0.22 * h, 0.1 * h)
    person(S, 'pugrigre', companion, '#ff9a6a', { tint: '#1c1218', ta: 0.9 })
  }
  if (!caster) return undefined
  person(S, 'grorax', caster, '#ff6a5a', { tint: '#1a0e14', ta: 0.92 })
  return staff(S, caster, gem)
}

const RING = 32

/** Three magic circles over the castle, which open one after another while `k` runs from 0 to 1. */
export function circles(R: R3.Raster, k: number, T: number, a: number): void {
  const [x, top, z] = BOOM
  for (let i = 0; i < 3; i++) {
    const open = eOut((k - 0.22 * i) / 0.45)
    if (open <= 0) continue
    const [r, y] = [(5.5 - 1.2 * i) * open, top + 7 + 2.2 * i]
    const turn = (i === 1 ? -0.9 : 0.9) * T
    const col = R3.rgb(i === 1 ? '#ff6a5a' : '#ffa060')
    const at = (step: number, reach: number): R3.Vec3 => {
      const angle = turn + (2 * PI * step) / RING
      return [x + reach * cos(angle), y, z + reach * sin(angle)]
    }
    for (let step = 0; step < RING; step++) {
      R.streak(at(step, r), at(step + 1, r), 0.18, col, col, { world: true, depth: false, a: 0.9 * a })
      if (step % 4 === 0) R.streak(at(step, 0.78 * r), at(step, r), 0.12, col, col, { world: true, depth: false, a: 0.8 * a })
    }
    R.glow([x, y, z], 0.7 * r, col, { depth: false, a: 0.25 * a })
  }
}
