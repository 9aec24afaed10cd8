// A car of the train as it is seen from close by: riveted panels, brass windows with people behind them, wheels and springs.
import type { Context } from '../../art/canvas.ts'
import * as R3 from '../../art/raster/r3.ts'
import { LIVERY } from '../../art/train/livery.ts'
import { CAR_P, sideQ, trainModels } from '../../art/train/train-models.ts'
import { shine } from '../../cine/cut-ins/art/props.ts'
import { ell, path, poly, rect, vgrad } from '../../cine/kit.ts'
import { star4 } from '../intros/ticket.ts'

const { M } = R3
const WHITE = '#ffffff'
const DARK = '#1c1a22'
const BRASS = '#c09a58'

/** The height of a side, and its pictures' texels to a unit. */
const SIDE = 1.55
const TEXELS = 112
const BAY = 1.15
const BAYS = [-2.3, -1.15, 0, 1.15]
/** The door's middle. */
const DOOR = 2.45
const WHEELS = [-2.35, -1.6, 1.6, 2.35]
const END = 3.1

const row = (y: number): number => Math.round((SIDE - y) * TEXELS)

/** Metal sheets with the train's stripes, `w` texels wide. */
function panels(g: Context, w: number): void {
  const h = row(0)
  vgrad(g, 0, h, [
    [0, '#dcd4c4'],
    [0.35, '#bcb6ac'],
    [1, '#8e8a8c'],
  ])
  const stripe = (y0: number, y1: number, colour: string, light: string): void => {
    rect(g, DARK, 0, row(y1) - 1, w, row(y0) - row(y1) + 2)
    rect(g, colour, 0, row(y1), w, row(y0) - row(y1))
    rect(g, light, 0, row(y1), w, 2)
  }
  stripe(1.45, 1.52, LIVERY.gold, '#ffe8a8')
  stripe(0.24, 0.58, LIVERY.claret, LIVERY.claretLight)
  rect(g, LIVERY.claretDark, 0, row(0.24) - 5, w, 5)
  for (const y of [0.54, 0.3]) rect(g, LIVERY.gold, 0, row(y), w, 1)
  stripe(0.04, 0.12, LIVERY.gold, '#ffe8a8')
  for (let x = 5; x < w; x += 11) {
    for (const y of [1.42, 0.67, 0.19]) {
      rect(g, '#5c585c', x, row(y) + 1, 2, 2)
      rect(g, '#f4ecdc', x, row(y), 2, 1)
    }
  }
  rect(g, '#4c484e', 0, 0, 1, h)
}

const sheet = (): R3.Texture => R3.paint('coach|sheet', 40, row(0), (g) => panels(g, 40))

const bay = (starred: boolean): R3.Texture =>
  R3.paint(`coach|bay|${starred}`, 128, row(0), (g) => {
    panels(g, 128)
    const [top, foot] = [row(1.4), row(0.72)]
    rect(g, DARK, 11, top - 2, 106, foot - top + 5)
    rect(g, BRASS, 12, top - 1, 104, foot - top + 3)
    rect(g, '#f0d498', 12, top - 1, 104, 1)
    rect(g, '#f0d498', 12, top - 1, 1, foot - top + 3)
    rect(g, '#6c5030', 16, top + 3, 96, foot - top - 5)
    // The sill.
    rect(g, '#7c5c34', 8, foot + 2, 112, 3)
    rect(g, '#f0d498', 8, foot + 2, 112, 1)
    if (!starred) return
    const middle = (row(0.24) + row(0.58)) / 2
    star4(g, 64, middle + 1, 25, LIVERY.claretDark, 0.26)
    star4(g, 64, middle, 23, LIVERY.gold, 0.26)
    star4(g, 64, middle, 9, '#fff0c0', 0.26)
  })

/** Who sits behind a pane; the last one is out. */
const PASSENGERS: readonly ((g: Context) => void)[] = [
  (g) => {
    // In a hat, over a newspaper.
    ell(g, '#5a3020', 34, 62, 17, 18)
    ell(g, '#7a4830', 34, 37, 8, 9)
    rect(g, '#3a2018', 22, 31, 24, 3)
    rect(g, '#3a2018', 26, 22, 16, 9)
    poly(g, '#e8dcc0', [42, 44, 66, 40, 68, 64, 44, 68])
    for (let y = 47; y < 62; y += 4) rect(g, '#8a7860', 47, y, 16, 1)
  },
  (g) => {
    // A girl who waves.
    ell(g, '#a84858', 56, 66, 16, 16)
    ell(g, '#6a3020', 56, 40, 11, 12)
    ell(g, '#e8b088', 56, 43, 8, 9)
    path(g, '#a84858', 5, [68, 62, 78, 46])
    ell(g, '#e8b088', 79, 42, 4, 5)
  },
  (g) => {
    // Two at a table, under its lamp.
    for (const [x, coat, hair] of [
      [26, '#3c5878', '#2a1c18'],
      [72, '#60704c', '#a86c38'],
    ] as const) {
      ell(g, coat, x, 68, 14, 17)
      ell(g, hair, x, 42, 9, 10)
      ell(g, '#d8a078', x + (x < 50 ? 3 : -3), 44, 6, 8)
    }
    rect(g, '#7a4c28', 38, 62, 22, 4)
    poly(g, '#ffe8a0', [43, 52, 55, 52, 52, 44, 46, 44])
    rect(g, '#a87838', 48, 52, 2, 10)
  },
  (g) => {
    rect(g, '#7a4c28', 30, 60, 38, 4)
    for (const x of [40, 54]) rect(g, '#f4ecdc', x, 54, 6, 6)
  },
]

const pane = (i: number): R3.Texture =>
  R3.paint(`coach|pane|${i}`, 96, 70, (g) => {
    vgrad(g, 0, 70, [
      [0, '#fff0b8'],
      [0.5, '#f4bc68'],
      [1, '#b87038'],
    ])
    shine(g, 48, 6, 50, '#fff8d8', 0.7)
    rect(g, '#8a5830', 0, 10, 96, 2)
    PASSENGERS[i]!(g)
    for (const side of [-1, 1]) {
      const at = (x: number): number => (side < 0 ? x : 96 - x)
      poly(g, LIVERY.claret, [at(0), 0, at(17), 0, at(12), 34, at(5), 44, at(9), 70, at(0), 70])
      poly(g, LIVERY.claretLight, [at(4), 0, at(7), 0, at(5), 34, at(3), 38])
      rect(g, LIVERY.gold, side < 0 ? 2 : 84, 42, 10, 2)
    }
    poly(g, 'rgba(255, 255, 255, 0.25)', [60, 0, 74, 0, 40, 70, 26, 70])
    poly(g, 'rgba(255, 255, 255, 0.18)', [80, 0, 84, 0, 50, 70, 46, 70])
  })

/** A picture on the plane at `x`, in `n` pieces side by side: it warps less so. */
function pictured(
  m: R3.Mesh,
  x: number,
  side: number,
  y0: number,
  y1: number,
  z0: number,
  z1: number,
  tex: R3.Texture,
  n: number,
  emit = 0,
): void {
  const [left, right] = side > 0 ? [z1, z0] : [z0, z1]
  for (let i = 0; i < n; i++) {
    const [a, b] = [left + ((right - left) * i) / n, left + ((right - left) * (i + 1)) / n]
    const [u0, u1] = [(tex.w * i) / n, (tex.w * (i + 1)) / n]
    R3.quad(m, [x, y0, a, x, y0, b, x, y1, b, x, y1, a], WHITE, { tex, emit, uv: [u0, tex.h, u1, tex.h, u1, 0, u0, 0] })
  }
}

/** The pictures of its sides, to be painted one by one. */
export const COACH_PICTURES: readonly (() => unknown)[] = [
  sheet,
  () => bay(false),
  () => bay(true),
  ...PASSENGERS.map((_, i) => () => pane(i)),
]

const wheelFace = (): R3.Texture =>
  R3.paint('coach|wheel', 64, 64, (g) => {
    rect(g, '#2a2a32', 0, 0, 64, 64)
    ell(g, '#c8ccd4', 32, 32, 31, 31)
    ell(g, '#54545e', 32, 32, 27, 27)
    ell(g, DARK, 32, 32, 23, 23)
    for (let i = 0; i < 8; i++) {
      const [cos, sin] = [Math.cos((i * Math.PI) / 4), Math.sin((i * Math.PI) / 4)]
      path(g, '#8a3038', 4, [32, 32, 32 + 25 * cos, 32 + 25 * sin])
    }
    ell(g, BRASS, 32, 32, 7, 7)
    ell(g, '#fff0c0', 30, 30, 2, 2)
  })

/** On the car's side, around its axle. */
function buildWheel(m: R3.Mesh, side: number): void {
  const own = R3.mesh()
  R3.cyl(own, 0, -0.06, 0, 0.36, 0.36, 0.12, 12, '#70707c', { sm: false })
  R3.merge(m, own, M.rz(Math.PI / 2))
  const tex = wheelFace()
  const at = (angle: number): [number, number] => [0.36 * Math.cos(angle), 0.36 * Math.sin(angle)]
  for (let i = 0; i < 12; i++) {
    const corners = [at((i * Math.PI) / 6), at(((i + 1) * Math.PI) / 6)]
    const [near, far] = side > 0 ? [corners[1]!, corners[0]!] : [corners[0]!, corners[1]!]
    const uv = [[0, 0] as const, near, far].flatMap(([z, y]) => [32 + 88 * z, 32 - 88 * y])
    const vertices = [[0, 0] as const, near, far].map(([z, y]) => R3.vert(m, 0.065 * side, y, z))
    R3.face(m, vertices[0]!, vertices[1]!, vertices[2]!, WHITE, { tex, two: true }, uv)
  }
}

function buildCoach(m: R3.Mesh): void {
  R3.loft(m, CAR_P, -END, CAR_P, END, '#98949a', {
    sideCol: (i) => (i === 0 ? DARK : i === 4 ? '#6c6a78' : null),
    capCol: '#8a8680',
  })
  for (const z of [-2, 0, 2]) R3.box(m, 0, 2.62, z, 0.8, 0.2, 1, '#8e8c98')
  R3.box(m, 0, -0.22, 0, 1.7, 0.44, 5.8, DARK)
  const gangway = CAR_P.map(([x, y]) => [x * 0.9, y * 0.97] as const)
  R3.loft(m, gangway, END, gangway, 3.45, '#34323c', { cap: false })
  for (const side of [-1, 1]) {
    const x = 1.262 * side
    for (const [i, z] of BAYS.entries()) {
      pictured(m, x, side, 0, SIDE, z - BAY / 2, z + BAY / 2, bay(i === 1), 4)
      pictured(m, 1.285 * side, side, 0.75, 1.37, z - 0.43, z + 0.43, pane(i), 2, 1)
      // A cornice over each window.
      R3.box(m, 1.29 * side, 1.43, z, 0.1, 0.05, 1, BRASS)
    }
    for (const [from, to] of [
      [-END, -2.875],
      [1.725, DOOR - 0.5],
      [DOOR + 0.5, END],
    ] as const)
      pictured(m, x, side, 0, SIDE, from, to, sheet(), 1)
    sideQ(m, x, side, 0, SIDE, DOOR - 0.5, DOOR + 0.5, '#4a464e')
    // The lamp beside the door.
    R3.box(m, 1.33 * side, 1.2, 1.84, 0.12, 0.05, 0.05, BRASS)
    R3.box(m, 1.4 * side, 1.13, 1.84, 0.09, 0.2, 0.1, '#fff0c0', { emit: 1 })
    R3.box(m, 1.4 * side, 1.25, 1.84, 0.13, 0.05, 0.14, BRASS)
    R3.box(m, 1.4 * side, 1.01, 1.84, 0.11, 0.03, 0.12, BRASS)
    // The gutter with its ribs, the brake pipe, springs and a tool box.
    R3.box(m, 1.27 * side, 1.57, 0, 0.08, 0.05, 2 * END, '#d8d0c0')
    for (let z = -2.9; z < END; z += 0.58) {
      const [low, high] = [1.6, 2.18]
      const [out, inn] = [1.25 * side, 1.14 * side]
      const edge = side > 0 ? [z + 0.05, z] : [z, z + 0.05]
      R3.quad(
        m,
        [
          out + 0.01 * side,
          low,
          edge[0]!,
          out + 0.01 * side,
          low,
          edge[1]!,
          inn + 0.01 * side,
          high,
          edge[1]!,
          inn + 0.01 * side,
          high,
          edge[0]!,
        ],
        '#c8c4c8',
      )
    }
    R3.box(m, 1.16 * side, -0.06, 0, 0.06, 0.05, 5.9, '#7a7884')
    R3.box(m, 1.06 * side, -0.22, 0, 0.3, 0.28, 1.5, '#3c3a46', { cols: [null, null, '#545260', '#545260', '#6c6a78'] })
    for (const z of [-0.5, 0, 0.5]) R3.box(m, 1.22 * side, -0.2, z, 0.03, 0.12, 0.12, BRASS)
    for (const z of [-1.975, 1.975])
      for (let i = 0; i < 3; i++) R3.box(m, 1.14 * side, -0.1 - 0.05 * i, z, 0.1, 0.03, 0.7 - 0.18 * i, '#8a8894')
    // The step under the door.
    R3.box(m, 1.3 * side, -0.02, DOOR, 0.2, 0.05, 0.9, BRASS, { cols: [null, null, null, null, '#f0d498'] })
  }
}

/** What lies over the locomotive's own plain sides. */
function buildCab(m: R3.Mesh): void {
  for (const side of [-1, 1]) {
    for (const z of [-1.925, -0.775, 0.375]) pictured(m, 1.36 * side, side, 0, SIDE, z - BAY / 2, z + BAY / 2, bay(false), 4)
    pictured(m, 1.36 * side, side, 0, SIDE, 0.95, 1.6, sheet(), 2)
    for (const [i, z] of [-1.925, -0.775, 0.375].entries())
      pictured(m, 1.38 * side, side, 0.75, 1.37, z - 0.43, z + 0.43, pane((i + 2) % 4), 2, 1)
  }
}

const buildAll = () => ({
  coach: R3.built(buildCoach),
  cab: R3.built(buildCab),
  wheels: [-1, 1].map((side) => [side, R3.built((m) => buildWheel(m, side))] as const),
})

let models: ReturnType<typeof buildAll> | undefined

const CAB_WHEELS = [-1.8, -1, 0.6, 1.4]
/** Where the wheels of the first cars and of the locomotive stand, from the first car's middle. */
export const AXLES = [...WHEELS, ...WHEELS.map((z) => z - 6.55), ...CAB_WHEELS.map((z) => z + 5.95)]

/** The middle of a lamp beside a door, in the car's own space. */
export const DOOR_LAMP: R3.Vec3 = [-1.42, 1.13, 1.84]

function drawWheels(R: R3.Raster, place: R3.Matrix, x: number, at: readonly number[], rolled: number): void {
  models ??= buildAll()
  for (const [side, wheel] of models.wheels)
    for (const z of at) R.draw(wheel, M.of(place, M.t(x * side, -0.3, z), M.rx(rolled / 0.36)))
}

/** One car at its place, whose wheels have rolled so far. */
export function drawCoach(R: R3.Raster, place: R3.Matrix, rolled = 0): void {
  models ??= buildAll()
  R.draw(models.coach, place)
  drawWheels(R, place, 1.1, WHEELS, rolled)
}

/** The locomotive in the same finish. */
export function drawEngine(R: R3.Raster, place: R3.Matrix, rolled = 0): void {
  models ??= buildAll()
  R.draw(trainModels().loco, place)
  R.draw(models.cab, place)
  drawWheels(R, place, 1.2, CAB_WHEELS, rolled)
}
