// The map of a season's stages in 3-D: four parrots on chains before a planet, and the cage that holds them.
import type { Context } from '../../../art/canvas.ts'
import { paintSoon } from '../../../art/first-sight.ts'
import * as R3 from '../../../art/raster/r3.ts'
import { hash } from '../../../core/math.ts'
import type { DrelmStageInfo } from '../types.ts'
import { cageMesh, parrotBody, parrotWing } from './parrot.ts'
import { type Globe, paintOrbit, paintPlanet } from './planet.ts'

const { M } = R3
const { cos, PI, sin } = Math

type Place = readonly [x: number, y: number]

/** A stage as the map shows it. */
export interface DrelmMapStage extends DrelmStageInfo {
  /** Its chain breaks right now, and has done so for `breakT` seconds. */
  breaking?: boolean
  breakT?: number
}

export interface DrelmMapInfo {
  /** Index of the selected stage. */
  sel: number
  stages: readonly DrelmMapStage[]
}

/** Where everything is in a picture of 320 × 240 pixels. */
const MAP = {
  w: 320,
  h: 240,
  eye: [0, 0, 10],
  /** The vertical field of view in degrees. */
  fov: 40,
  /** How far away the parrots are. */
  depth: 8,
  planet: { x: 170, y: 115, r: 75 },
  /** Its foot. */
  cage: { x: 37, y: 176 },
  /** Where every chain begins. */
  hook: { x: 39, y: 134 },
  /** Of the stages in their order. */
  perch: [
    [102, 132],
    [167, 77],
    [212, 160],
    [272, 82],
  ],
} as const

/** So many seconds a broken chain falls. */
export const BREAK_TIME = 1.4
/** What is left of it at the hook. */
const CHAIN_STUB = 0.34
/** Pixels from link to link. */
const LINK = 3.4
const SAG = 10
/** A chain that is whole. */
const WHOLE = 2

const lens = MAP.h / 2 / Math.tan((MAP.fov * PI) / 360)

/** The point of the world that shows at a pixel, so far from the eye. */
const placeAt = (x: number, y: number, depth: number): R3.Vec3 => [
  ((x - MAP.w / 2) * depth) / lens,
  ((MAP.h / 2 - y) * depth) / lens,
  MAP.eye[2] - depth,
]

interface View {
  readonly R: R3.Raster
  /** The wide stage has so many more pixels on either side. */
  readonly side: number
  /** What is still to paint, in pieces of a millisecond or two. */
  readonly painting: Iterator<void>
  /** Sky, planet and cage once they are painted. */
  back?: Uint8ClampedArray
}

interface Birds {
  readonly body: R3.Mesh
  readonly left: R3.Mesh
  readonly right: R3.Mesh
}

let flock: Birds | undefined
const birds = (): Birds => (flock ??= { body: parrotBody(), left: parrotWing(1), right: parrotWing(-1) })

const views = new Map<number, View>()

function viewOf(w: number): View {
  let view = views.get(w)
  if (!view) {
    const R = new R3.Raster(w, MAP.h)
    const side = (w - MAP.w) / 2
    R.snap = false
    R.look(MAP.eye, [0, 0, 0], MAP.fov)
    view = { R, side, painting: paintBack(R, side) }
    views.set(w, view)
  }
  return view
}

/** Milliseconds that a piece of the painting may take. */
const STEP_COST = 2
/** Rows of the planet that are painted in one piece. */
const BAND = 30

function* paintBack(R: R3.Raster, side: number): Generator<void> {
  R.clear('#050820', '#0a1040', '#060a2a')
  for (const [x, y, radius, colour, a] of [
    [70, 60, 110, '#20307a', 0.5],
    [280, 190, 120, '#14406a', 0.45],
    [40, 200, 80, '#3a2470', 0.5],
  ] as const) {
    R.flat(side + x, y, radius, colour, { shape: 'puff', a })
    yield
  }
  R.stars(340, 17, 0.9)

  const planet: Globe = { ...MAP.planet, x: side + MAP.planet.x }
  const orbit = (rx: number, ry: number, colour: R3.Rgb, strength: number): void =>
    paintOrbit(R, planet, rx, ry, -0.3, colour, strength)
  orbit(118, 44, [90, 170, 230], 0.55)
  orbit(150, 58, [70, 130, 210], 0.4)
  for (let y = 0; y < R.h; y += BAND) {
    paintPlanet(R, planet, y, y + BAND)
    yield
  }
  orbit(96, 34, [130, 230, 220], 0.65)

  R.light({
    amb: [0.5, 0.46, 0.5],
    dir: [0.5, 0.6, 0.6],
    sun: [0.75, 0.68, 0.5],
    pts: [{ p: placeAt(37, 158, 10), c: [0.5, 0.35, 0.8], r: 2.4 }],
  })
  R.draw(cageMesh(), M.of(M.t(...placeAt(MAP.cage.x, MAP.cage.y, 10)), M.rx(0.18), M.ry(0.26)))
  yield
  birds()
}

/** Paints on for as long as this frame has time. A canvas that is not on the page gets all at once: nobody may draw it again. */
function painted(c: Context, view: View): Uint8ClampedArray | undefined {
  while (!view.back) {
    const next = (): IteratorResult<void> => view.painting.next()
    const step = c.canvas.isConnected ? paintSoon(next, STEP_COST) : next()
    if (!step) return undefined
    if (step.done) view.back = view.R.px.slice()
  }
  return view.back
}

/** On the birds. */
const MOONLIGHT = { amb: [0.62, 0.66, 0.8], dir: [0.45, 0.7, 0.55], sun: [0.55, 0.55, 0.5] } as const

/** Where a bird is: free ones circle, the others sway on their perch. */
function perchOf(i: number, t: number, free: boolean): Place {
  const [x, y] = MAP.perch[i]
  return free
    ? [x + 14 * cos(0.55 * t + 2 * i), y + 8 * sin(0.85 * t + i) - 6]
    : [x + 1.5 * sin(0.4 * t + i), y + 2.5 * sin(1.25 * t + 1.3 * i)]
}

const LINKS: readonly { radius: number; colour: string }[] = [
  { radius: 1.1, colour: '#6a7488' },
  { radius: 1.5, colour: '#c0c8dc' },
]

/** A chain that is whole up to the share `cut` of it; the rest is gone, or has been falling for `drop` seconds. */
function drawChain({ R, side }: View, [bx, by]: Place, cut: number, drop?: number): void {
  const { x: ax, y: ay } = MAP.hook
  const n = Math.max(4, Math.round(Math.hypot(bx - ax, by - ay) / LINK))
  for (let k = 0; k <= n; k++) {
    const s = k / n
    let x = side + ax + (bx - ax) * s
    let y = ay + (by - ay) * s + SAG * 4 * s * (1 - s)
    let a = 1
    if (s > cut) {
      if (drop === undefined) return
      x += (hash(k, 5, 7) - 0.5) * 30 * drop
      y += 60 * drop * drop * (0.6 + hash(k, 3, 7))
      a = Math.max(0, 1 - drop / BREAK_TIME)
    }
    const { radius, colour } = LINKS[k % 2]
    R.flat(x, y, radius, colour, { shape: 'disc', mode: 'alpha', a })
  }
}

function drawBird(R: R3.Raster, i: number, [x, y]: Place, t: number, open: boolean, free: boolean, chosen: boolean): void {
  const { body, left, right } = birds()
  const flap = open ? 0.28 + 0.5 * sin((chosen ? 6.5 : 3) * t + 1.7 * i) : -1.1
  const yaw = -0.5 + (free ? 0.5 * sin(0.55 * t + 2 * i) : 0.08 * sin(0.3 * t + i)) + (i % 2 ? 0.1 : -0.1)
  const pitch = 0.1 + 0.04 * sin(1.1 * t + i)
  const at = M.of(M.t(...placeAt(x, y, MAP.depth)), M.ry(yaw), M.rz(pitch), M.rx(-0.42), M.s(0.66))
  const look = open ? {} : { tint: '#5a6478' }
  R.draw(body, at, look)
  R.draw(left, M.of(at, M.t(0.02, 0.16, 0.05), M.rx(-flap)), look)
  R.draw(right, M.of(at, M.t(0.02, 0.16, -0.05), M.rx(flap)), look)
}

export const DRELMMap = {
  MAP,

  /** The perch of a stage on the stage of 640 × 480. */
  placeOf(i: number): Place {
    const [x, y] = MAP.perch[i]
    return [2 * x, 2 * y]
  },

  /** Triangles that the birds take in every frame. */
  cost(): number {
    const { body, left } = birds()
    return (body.f.length + 2 * left.f.length) * MAP.perch.length
  },

  /**
   * Draws the map over (0, 0, w, h). A wide rectangle shows more sky on either side, around the same middle. The first few
   * frames are dark while it is painted.
   */
  draw(c: Context, w: number, h: number, { sel, stages }: DrelmMapInfo, t: number): void {
    const view = viewOf(Math.round((MAP.h * w) / h))
    const back = painted(c, view)
    if (!back) {
      c.fillStyle = '#060a2a'
      c.fillRect(0, 0, w, h)
      return
    }
    const { R, side } = view
    R.px.set(back)
    R.zb.fill(0)
    R.flat(side + 38, 154, 26 + 4 * sin(2.2 * t), '#c8a8ff', { a: 0.55 })
    R.flat(side + 38, 154, 8 + 2 * sin(3.7 * t), '#ffffff', { shape: 'star', a: 0.8 })
    R.light(MOONLIGHT)

    const flying = stages.map(({ free, breaking }) => free && !breaking)
    const places = stages.map((_, i) => perchOf(i, t, flying[i]))
    for (const [i, { open, free, breaking, breakT = 0 }] of stages.entries()) {
      const [x, y] = places[i]
      if (i === sel && open && !free) {
        const { hook } = MAP
        const strength = 0.14 + 0.06 * sin(3 * t)
        R.band([side + hook.x, hook.y], [side + x, y], 2, 5, [200, 168, 255], [90, 70, 150], 1e9, 1e9, strength)
      }
      const end: Place = [x, y + 6]
      if (breaking) drawChain(view, end, CHAIN_STUB, breakT)
      else drawChain(view, end, free ? CHAIN_STUB : WHOLE)
    }
    for (const [i, { open }] of stages.entries()) drawBird(R, i, places[i], t, open, flying[i], i === sel)

    for (let i = 0; i < 10; i++) {
      const x = (hash(i, 2, 57) * R.w + t * (4 + 6 * hash(i, 3, 57))) % R.w
      const y = (hash(i, 4, 57) * R.h + t * (3 + 5 * hash(i, 5, 57))) % R.h
      R.flat(x, y, 1.1, '#e8f0ff', { shape: 'disc', mode: 'alpha', a: 0.5 + 0.4 * sin(2 * t + i) })
    }
    R.finish(c, 0, 0, w, h)
  },
}
