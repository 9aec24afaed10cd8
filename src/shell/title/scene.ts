// The title's picture: the train runs past an ice planet and its ring station. The same moment always looks the same.
import * as R3 from '../../art/raster/r3.ts'
import { trainModels } from '../../art/train/train-models.ts'
import { clamp, hash } from '../../core/math.ts'
import { buildGlobe, buildRock, buildStation } from './scene-models.ts'
import { PATCH_REACH, planetClouds, planetSurface, type SphereMap } from './scene-planet.ts'
import { lightSky } from './scene-sky.ts'
import { at, beside, frame, newFrame, railSamples } from './scene-track.ts'

type Point = [number, number, number]

/** How fast the scenery streams past, in units a second. */
const SPEED = 12
const TIE = 1.3
const GAUGE = 0.98
const WHEEL = 0.64
const FOV = 40
const ROLL = -0.25

/** The train: where each car stands on the track, and half its length. */
export const CARS = [
  { s: -3, half: 1.6 },
  { s: -8.95, half: 2 },
  { s: -15.5, half: 2 },
  { s: -22.05, half: 2 },
] as const

const unit = ([x, y, z]: R3.Vec3): Point => {
  const length = Math.hypot(x, y, z) || 1
  return [x / length, y / length, z / length]
}

const cross = (a: R3.Vec3, b: R3.Vec3): Point => [a[1] * b[2] - a[2] * b[1], a[2] * b[0] - a[0] * b[2], a[0] * b[1] - a[1] * b[0]]

/** The matrix of a frame: its three axes and its origin. */
const matrixOf = (x: R3.Vec3, y: R3.Vec3, z: R3.Vec3, p: R3.Vec3): R3.Matrix => [
  ...[x[0], y[0], z[0], p[0]],
  ...[x[1], y[1], z[1], p[1]],
  ...[x[2], y[2], z[2], p[2]],
]

const target = at(-5)
target[1] += 1.2

function eyeOf(azimuth: number, elevation: number): Point {
  const level = 33 * Math.cos(elevation)
  return [target[0] - level * Math.cos(azimuth), target[1] + 33 * Math.sin(elevation), target[2] + level * Math.sin(azimuth)]
}

/** The direction of a star. */
function direction(i: number): R3.Vec3 {
  const z = 2 * hash(i, 1, 61) - 1
  const a = 2 * Math.PI * hash(i, 2, 61)
  const q = Math.sqrt(1 - z * z)
  return [q * Math.cos(a), z, q * Math.sin(a)]
}

function buildScene() {
  // Everything far away is placed where it shows in the resting view.
  const view = new R3.Raster(320, 240)
  view.look(eyeOf(0.75, 0.12), target, FOV, ROLL)
  const { rt, up, fw, eye, fl } = view
  const toWorld = (x: number, y: number, z: number): Point => [
    rt[0] * x + up[0] * y + fw[0] * z,
    rt[1] * x + up[1] * y + fw[1] * z,
    rt[2] * x + up[2] * y + fw[2] * z,
  ]
  const place = (sx: number, sy: number, depth: number): Point => {
    const d = toWorld(((sx - 160) * depth) / fl, ((120 - sy) * depth) / fl, depth)
    return [eye[0] + d[0], eye[1] + d[1], eye[2] + d[2]]
  }

  const poleward = unit(toWorld(-0.45, 0.45, -0.77))
  const sideways = unit(cross(poleward, toWorld(0, 0, 1)))
  const stationX = toWorld(Math.cos(0.3), Math.sin(0.3), 0)
  const stationY = toWorld(-0.8 * Math.sin(0.3), 0.8 * Math.cos(0.3), -0.6)
  const comet = (x0: number, y0: number, x1: number, y1: number) => [place(x0, y0, 1600), place(x1, y1, 1600)] as const
  const surface = planetSurface(512, 256)
  const clouds = planetClouds(512, 256)
  const planet = {
    p: place(40, 250, 900),
    r: (150 * 900) / fl,
    axis: matrixOf(sideways, poleward, cross(sideways, poleward), [0, 0, 0]),
  }
  return {
    rails: railSamples(),
    psun: toWorld(-0.45, 0.55, -0.35),
    tsun: toWorld(-0.2, 0.7, -0.6),
    planet,
    station: matrixOf(stationX, stationY, cross(stationX, stationY), place(204, 44, 110)),
    comet: [comet(336, 146, 236, 214), comet(178, -6, 136, 34), comet(330, 176, 262, 226)],
    sky: [
      { p: place(250, 60, 2000), r: 700, col: R3.rgb('#3a2470'), a: 0.55, puff: true },
      { p: place(40, 210, 2000), r: 620, col: R3.rgb('#14305c'), a: 0.55, puff: true },
      { p: place(300, 190, 2000), r: 520, col: R3.rgb('#40205a'), a: 0.55, puff: true },
      { p: planet.p, r: 1.5 * planet.r, col: R3.rgb('#16306a'), a: 0.9 },
      { p: planet.p, r: 1.16 * planet.r, col: R3.rgb('#5a90d8'), a: 0.55 },
    ],
    stars: Array.from({ length: 520 }, (_, i) => ({ d: direction(i), b: hash(i, 3, 61) })),
    rocks: [0, 1, 2, 3, 4].map(buildRock),
    stationMesh: buildStation(),
    surface,
    clouds,
    globe: buildGlobe(surface.tex),
    cloudGlobe: buildGlobe(clouds.tex),
  }
}

type Scene = ReturnType<typeof buildScene>
let built: Scene | undefined

/** The scene's models and places, built once. */
export function scene(): Scene {
  built ??= buildScene()
  return built
}

/** The whole scene at a time in seconds. */
export function render(R: R3.Raster, t: number): void {
  const S = scene()
  R.snap = false
  R.look(
    eyeOf(0.75 + 0.06 * Math.sin(0.19 * t), 0.12 + 0.025 * Math.sin(0.13 * t + 1)),
    target,
    FOV,
    ROLL + 0.03 * Math.sin(0.23 * t),
  )
  R.clear('#03040f', '#1a1440', '#0a0f2c')
  lightSky(R, S.sky)
  drawStars(R, S, t)
  drawComet(R, S, t)
  drawPlanet(R, S, t)
  R.light({ amb: [0.3, 0.3, 0.42], dir: S.tsun, sun: [0.9, 0.86, 0.78] })
  const station = R3.M.of(S.station, R3.M.ry(0.05 * t))
  R.draw(S.stationMesh, station)
  const beacon = R3.M.pt(station, 0, 10.5, 0)
  R.glow(beacon, 0.6, '#ffd890', { shape: 'star', a: 0.5 + 0.5 * Math.sin(2.6 * t), depth: false, min: 1.2 })
  drawRocks(R, S, t)
  drawTrain(R, S, t)
  drawTrack(R, S, t)
  drawSparks(R, t)
}

function drawStars({ w, h, cx, cy, fl, fw, rt, up, px }: R3.Raster, { stars }: Scene, t: number): void {
  for (let i = 0; i < stars.length; i++) {
    const { d, b } = stars[i]
    const depth = d[0] * fw[0] + d[1] * fw[1] + d[2] * fw[2]
    if (depth < 0.2) continue
    const x = Math.floor(cx + (fl * (d[0] * rt[0] + d[1] * rt[1] + d[2] * rt[2])) / depth) | 0
    const y = Math.floor(cy - (fl * (d[0] * up[0] + d[1] * up[1] + d[2] * up[2])) / depth) | 0
    if (x < 0 || y < 0 || x >= w || y >= h) continue
    const twinkle = 0.6 + 0.4 * Math.sin(t * (0.8 + 2.4 * b) + i)
    const k = (0.25 + 0.75 * b * b) * twinkle * 255
    const to = (y * w + x) * 4
    px[to] += 0.82 * k
    px[to + 1] += 0.88 * k
    px[to + 2] += k
    if (b <= 0.93 || x + 1 >= w) continue
    px[to + 4] += 0.3 * k
    px[to + 6] += 0.35 * k
  }
}

function drawComet(R: R3.Raster, S: Scene, t: number): void {
  const phase = (t % 13) / 1.4
  if (phase >= 1) return
  const [from, to] = S.comet[Math.floor(t / 13) % 3]
  const point = (k: number): Point => [
    from[0] + (to[0] - from[0]) * k,
    from[1] + (to[1] - from[1]) * k,
    from[2] + (to[2] - from[2]) * k,
  ]
  const f = Math.sin(Math.PI * phase)
  R.streak(point(Math.max(0, phase - 0.25)), point(phase), 1.2, [0, 0, 0], [200 * f, 220 * f, 255 * f], { depth: false })
  R.glow(point(phase), 3, '#e8f4ff', { shape: 'star', a: f, depth: false, min: 1.5 })
}

function drawPlanet(R: R3.Raster, S: Scene, t: number): void {
  const { p, r, axis } = S.planet
  const { t: move, ry, s, of } = R3.M
  const spin = 0.012 * t
  const ground = of(move(...p), axis, ry(spin), s(r))
  const clouds = of(move(...p), axis, ry(1.6 * spin + 1.2), s(1.015 * r))
  reveal(R, S, S.surface, ground)
  reveal(R, S, S.clouds, clouds)
  R.light({ amb: [0.03, 0.05, 0.1], dir: S.psun, sun: [0.92, 0.94, 0.98] })
  R.draw(S.globe, ground)
  R.draw(S.cloudGlobe, clouds, { mode: 'alpha', alpha: 0.6 })
  drawRim(R, S)
}

/** Paints what of a planet's picture is about to show. */
function reveal(R: R3.Raster, { planet: { p, r } }: Scene, map: SphereMap, globe: R3.Matrix): void {
  const toEye = unit([R.eye[0] - p[0], R.eye[1] - p[1], R.eye[2] - p[2]])
  map.reveal((middle) => {
    const at = R3.M.pt(globe, ...middle)
    const facing = ((at[0] - p[0]) * toEye[0] + (at[1] - p[1]) * toEye[1] + (at[2] - p[2]) * toEye[2]) / r
    if (facing < 0.4 - PATCH_REACH) return false
    const [x, y, depth] = R.view(at)
    const reach = PATCH_REACH * r
    const scale = depth / R.fl
    return Math.abs(x) < R.cx * scale + reach && Math.abs(y) < R.cy * scale + reach
  })
}

/** The lit edge of the planet's air. */
function drawRim(R: R3.Raster, S: Scene): void {
  const { w, h, fl, rt, up, px } = R
  const [x, y, depth] = R.view(S.planet.p)
  if (depth <= 0) return
  const cx = R.cx + (x * fl) / depth
  const cy = R.cy - (y * fl) / depth
  const radius = (S.planet.r * fl) / depth
  const lx = S.psun[0] * rt[0] + S.psun[1] * rt[1] + S.psun[2] * rt[2]
  const ly = -(S.psun[0] * up[0] + S.psun[1] * up[1] + S.psun[2] * up[2])
  const length = Math.hypot(lx, ly) || 1
  const inner = (radius - 2.5) ** 2
  const outer = (radius + 3.5) ** 2
  const last = Math.min(h - 1, Math.ceil(cy + radius + 3.5)) | 0
  for (let row = Math.max(0, Math.floor(cy - radius - 3.5)) | 0; row <= last; row++) {
    const dy = row + 0.5 - cy
    const half = Math.sqrt(Math.max(0, outer - dy * dy))
    const to = Math.min(w - 1, Math.ceil(cx + half)) | 0
    for (let column = Math.max(0, Math.floor(cx - half)) | 0; column <= to; column++) {
      const dx = column + 0.5 - cx
      const d2 = dx * dx + dy * dy
      if (d2 < inner || d2 > outer) continue
      const d = Math.sqrt(d2)
      const lit = clamp(((dx * lx + dy * ly) / (d * length) + 0.25) / 1.1, 0, 1)
      const band = 1 - Math.abs(d - radius) / 3.2
      if (lit <= 0 || band <= 0) continue
      const k = band * band * lit
      const pixel = (row * w + column) * 4
      px[pixel] += 150 * k
      px[pixel + 1] += 205 * k
      px[pixel + 2] += 255 * k
    }
  }
}

const rockMatrix: number[] = new Array<number>(12).fill(0)

function drawRocks(R: R3.Raster, S: Scene, t: number): void {
  R.light({
    amb: [0.22, 0.2, 0.34],
    dir: S.tsun,
    sun: [0.95, 0.9, 0.8],
    fog: { near: 60, far: 160, col: [16, 16, 44], max: 0.5 },
  })
  for (let i = 0; i < 30; i++) {
    const far = hash(i, 1, 71)
    const size = 0.35 + hash(i, 4, 71) * (0.8 + 2.8 * far)
    const spin = t * (0.2 + 0.6 * hash(i, 6, 71))
    const cy = Math.cos(spin + i) * size
    const sy = Math.sin(spin + i) * size
    const cx = Math.cos(0.7 * spin + 2 * i)
    const sx = Math.sin(0.7 * spin + 2 * i)
    const m = rockMatrix
    m[0] = cy
    m[1] = sy * sx
    m[2] = sy * cx
    m[3] = 10 + 70 * far + 8 * hash(i, 5, 71)
    m[5] = cx * size
    m[6] = -sx * size
    m[7] = -26 + 30 * hash(i, 2, 71)
    m[8] = -sy
    m[9] = cy * sx
    m[10] = cy * cx
    m[11] = 40 - ((150 * hash(i, 3, 71) + SPEED * t) % 150)
    R.draw(S.rocks[i % 5], m, { tint: i % 4 === 0 ? '#72688e' : '#8a80a4' })
  }
  R.fog = null
}

const place = newFrame()
const edge: Point = [0, 0, 0]
const otherEdge: Point = [0, 0, 0]

/** How a car stands on the rails, swaying a little. */
function carMatrix(i: number, t: number): R3.Matrix {
  const F = frame(CARS[i].s, CARS[i].half, place)
  return matrixOf(F.r, F.u, F.f, beside(F, 0, WHEEL + 0.025 * Math.sin(5.3 * t + 1.7 * i)))
}

/** Where the locomotive's headlamp is. */
export const lamp = (t: number): Point => R3.M.pt(carMatrix(0, t), 0, 1.25, 2.62)

function drawTrain(R: R3.Raster, S: Scene, t: number): void {
  const under = beside(frame(-12, 1, place), 0, -0.6)
  R.light({ amb: [0.26, 0.26, 0.4], dir: S.tsun, sun: [1, 0.94, 0.84], pts: [{ p: under, c: [0.5, 0.36, 0.95], r: 16 }] })
  const { loco, car } = trainModels()
  for (let i = 0; i < CARS.length; i++) R.draw(i ? car : loco, carMatrix(i, t))
  const from = lamp(t)
  const ahead = R3.M.pt(carMatrix(0, t), 0, 1.25, 11.62)
  R.streak(from, ahead, 0.7, [120, 170, 240], [0, 0, 0], { world: true, depth: false, a: 0.4 })
  R.glow(from, 1.1, '#9ccfff', { a: 0.8, depth: false })
  R.glow(from, 0.55, '#ffffff', { shape: 'star', a: 0.9 + 0.1 * Math.sin(7 * t), depth: false, min: 2 })
}

const colour: Point = [0, 0, 0]

function dimmed(out: Point, r: number, g: number, b: number, k: number): Point {
  out[0] = r * k
  out[1] = g * k
  out[2] = b * k
  return out
}

function drawTrack(R: R3.Raster, S: Scene, t: number): void {
  const fade = (s: number): number => clamp(1 + s / 360, 0, 1) * clamp((6 - s) / 6, 0, 1)
  for (let i = 0; i + 1 < S.rails.length; i++) {
    const a = S.rails[i]
    const b = S.rails[i + 1]
    const near = fade(a.s)
    const glow = near * near
    R.streak(a.c, b.c, 1.9, dimmed(colour, 70, 40, 150, glow), colour, { world: true, a: 0.32 })
    dimmed(colour, 255, 214, 140, near)
    R.streak(a.l, b.l, 0.07, colour, colour, { world: true })
    R.streak(a.rr, b.rr, 0.07, colour, colour, { world: true })
  }
  const offset = (SPEED * t) % TIE
  for (let k = 0; k < 90; k++) {
    const s = 4 - TIE * k - offset
    const shown = clamp(1 + s / 110, 0, 1) * clamp((4 - s) / 4, 0, 1)
    if (shown <= 0) continue
    const F = frame(s, 0.3, place)
    const left = beside(F, -1.18, 0, edge)
    const right = beside(F, 1.18, 0, otherEdge)
    R.streak(left, right, 0.1, dimmed(colour, 200, 150, 255, shown), colour, { world: true, a: 0.45 })
  }
}

function drawSparks(R: R3.Raster, t: number): void {
  for (let i = 0; i < 70; i++) {
    const life = 1.1 + 1.2 * hash(i, 1, 81)
    const phase = (t / life + hash(i, 2, 81)) % 1
    const F = frame(-24 * hash(i, 3, 81) - SPEED * life * 0.55 * phase, 0.3, place)
    const spread = phase * (0.6 + 1.6 * hash(i, 5, 81))
    const side = hash(i, 4, 81) < 0.5 ? -1 : 1
    const p = beside(F, side * (GAUGE + spread), 0.1 + (hash(i, 6, 81) - 0.4) * spread, edge)
    const a = (1 - phase) * clamp(8 * phase, 0, 1)
    R.glow(p, 0.05, i % 3 === 0 ? '#c49cff' : '#ffe2a0', { shape: 'star', a, min: 1 })
  }
}

let standard: R3.Raster | undefined
let wide: R3.Raster | undefined

/** Paints the scene at time `t` (seconds) on `w` × `h` pixels from `x` on. Wide targets show more at the sides. */
export function draw(context: CanvasRenderingContext2D, w: number, h: number, t: number, x = 0): void {
  let R: R3.Raster
  if (w > 1.5 * h) R = wide ??= new R3.Raster(427, 240)
  else R = standard ??= new R3.Raster(320, 240)
  render(R, t)
  R.finish(context, x, 0, w, h)
}
