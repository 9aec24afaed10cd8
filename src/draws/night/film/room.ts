// The rooms of the film's first half: the one with the television, the shaft behind its screen, and the host's car.
import type { Context } from '../../../art/canvas.ts'
import * as R3 from '../../../art/raster/r3.ts'
import { ell, hx, lerp, line, poly, rect, ring } from '../../../cine/kit.ts'
import { capsule } from '../../../cine/spirits/pen.ts'
import type { WarpResult } from '../../../world/draws/glow.ts'
import { frontQ } from '../../film/models.ts'
import { ROOM_BLUE } from '../colours.ts'
import { tarotBack } from './card.ts'
import { FOG, RCOL } from './cuts.ts'

const { M } = R3
const { sin, cos, PI } = Math
const WHITE = '#ffffff'
const KNUCKLE = 'rgba(168, 120, 96, 0.7)'

/** The television's screen. */
export const SCREEN = { x: 0.48, bottom: 0.66, top: 1.32, z: 0.36 } as const
/** How many pictures of static there are. */
const SNOW = 4

function paintStatic(g: Context, frame: number): void {
  for (let y = 0; y < 24; y++) {
    for (let x = 0; x < 32; x++) {
      const v = hx(x + 37 * frame, y, 5)
      rect(g, v > 0.55 ? '#f4e070' : v > 0.3 ? '#b89a30' : '#4a3a14', x, y, 1, 1)
    }
    if (y % 3 === 0) rect(g, 'rgba(0, 0, 0, 0.25)', 0, y, 32, 1)
  }
}

function buildRoom(m: R3.Mesh): void {
  R3.grid(m, -4, -3, 4, 3, 0, 6, 6, '#3a1c22', { check: '#44242a' })
  R3.grid(m, -1.3, -0.8, 1.3, 1.7, 0.01, 2, 2, '#5a2c34', { check: '#642f3c' })
  frontQ(m, -1.2, -4, 4, 0, 3, '#2a2032')
  frontQ(m, -1.19, -4, 4, 0, 0.16, '#1a121e')
  R3.box(m, 0, 0.25, 0, 1.6, 0.5, 1, '#4a2e22', { cols: [null, null, null, null, '#5e3c2c'] })
  // The player under the set, and its clock.
  R3.box(m, 0, 0.34, 0.42, 0.8, 0.16, 0.2, '#1c1c22')
  frontQ(m, 0.53, 0.12, 0.3, 0.31, 0.37, '#3ad0a0', { emit: 1 })
  R3.box(m, 0, 0.98, -0.1, 1.24, 0.96, 0.9, '#2a2a32', {
    cols: ['#3e3e48', '#1e1e24', '#2a2a32', '#2a2a32', '#44444e', '#1a1a20'],
  })
  frontQ(m, 0.355, -0.52, 0.52, 0.62, 1.36, '#16161c')
  R3.box(m, 0.52, 0.6, 0.36, 0.04, 0.04, 0.02, '#c84040', { emit: 1 })
  for (const side of [-1, 1])
    R3.quad(m, [0, 1.46, -0.1, 0.03, 1.46, -0.1, 0.3 * side + 0.02, 2, -0.1, 0.3 * side, 2, -0.1], '#8a8a96', { two: true })
  // A window, a shelf of tapes, a lamp that is off.
  R3.box(m, -2.2, 1.5, -1.15, 1.3, 1.1, 0.04, '#0a0c1e')
  for (const [x, w] of [
    [-2.2, 0.04],
    [-2.86, 0.06],
    [-1.54, 0.06],
  ])
    R3.box(m, x, 1.5, -1.12, w, 1.1, 0.04, '#4a3848')
  R3.box(m, 1.9, 1.5, -1, 1.5, 0.05, 0.34, '#4a2e22')
  for (let i = 0; i < 11; i++)
    R3.box(m, 1.28 + 0.12 * i, 1.7, -1, 0.1, 0.34 - 0.04 * (i % 3), 0.22, ['#5a3a4a', '#3a4a6a', '#6a5a3a'][i % 3])
  R3.cyl(m, 1.5, 0, -0.7, 0.2, 0.2, 0.04, 8, '#2a2228')
  R3.cyl(m, 1.5, 0, -0.7, 0.02, 0.02, 1.1, 4, '#3a3038')
  R3.cyl(m, 1.5, 1, -0.7, 0.24, 0.12, 0.3, 8, '#6a5058')
}

/** Six rings around one point, the outermost red. */
function buildRings(m: R3.Mesh): void {
  R3.grid(m, -30, -30, 30, 30, -0.06, 6, 6, '#3a3014')
  for (let r = 6; r > 0; r--) {
    const at = (i: number, radius: number): number[] => [radius * cos((i * PI) / 16), 0.03 * (6 - r), radius * sin((i * PI) / 16)]
    for (let i = 0; i < 32; i++)
      R3.quad(m, [...at(i, r), ...at(i, r - 1), ...at(i + 1, r - 1), ...at(i + 1, r)], r % 2 ? '#141012' : '#b82428', {
        two: true,
      })
  }
}

/** The host, 96 × 96: a nose, two eyes that don't blink, and very clean gloves. */
export function thraskel(g: Context): void {
  const [suit, skin, cold] = ['#0a0c1e', '#d4c8b8', '#9a8c88']
  poly(g, suit, [8, 96, 14, 62, 34, 50, 60, 50, 80, 62, 88, 96])
  poly(g, '#e8e8f0', [40, 50, 54, 50, 47, 72])
  poly(g, '#8a1c2c', [40, 54, 47, 58, 54, 54, 54, 62, 47, 58, 40, 62])
  for (const side of [-1, 1]) line(g, '#2a3468', 2, 47 + 9 * side, 50, 47 + 2 * side, 78)
  ell(g, skin, 47, 30, 15, 19)
  ell(g, cold, 38, 32, 5, 15)
  for (const side of [-1, 1]) {
    poly(g, '#b8b8c4', [47 + 13 * side, 38, 47 + 22 * side, 22, 47 + 18 * side, 16, 47 + 12 * side, 20])
    ell(g, '#f4f4fa', 48 + 7 * side, 27, 5.4, 5.4)
    ell(g, '#10081a', 49 + 7 * side, 28, 1.8, 1.8)
    line(g, '#3a3040', 1.6, 48 + 3 * side, 19, 48 + 12 * side, 17)
  }
  poly(g, skin, [46, 28, 90, 40, 88, 43, 46, 39])
  poly(g, cold, [46, 36, 88, 43, 46, 39])
  line(g, '#5a2434', 1.6, 40, 44, 56, 43)
  for (const side of [-1, 1]) {
    ell(g, '#ffffff', 47 + 12 * side, 86, 12, 7, 0.2 * side)
    for (let i = 0; i < 3; i++) line(g, '#b8bcd0', 1, 47 + (4 + 5 * i) * side, 84, 47 + (3 + 5 * i) * side, 91)
  }
}

function buildCar(m: R3.Mesh): void {
  R3.grid(m, -1.6, -7, 1.6, 3, 0, 4, 8, '#2a1c4a', { check: '#32225a' })
  R3.quad(m, [-1.6, 2.6, -7, 1.6, 2.6, -7, 1.6, 2.6, 3, -1.6, 2.6, 3], '#0c0c26', { two: true })
  for (const side of [-1, 1]) {
    const x = 1.6 * side
    R3.quad(m, [x, 0, -7, x, 0, 3, x, 2.6, 3, x, 2.6, -7], ROOM_BLUE, { two: true })
    R3.box(m, x - 0.02 * side, 0.94, -2, 0.04, 0.05, 10, '#d8b050')
    for (let k = 0; k < 4; k++) {
      const z = 2 - 2.4 * k
      const glass = x - 0.04 * side
      R3.quad(m, [glass, 1, z - 1.6, glass, 1, z, glass, 2.1, z, glass, 2.1, z - 1.6], FOG, { emit: 0.85, two: true })
      R3.box(m, x - 0.35 * side, 0.35, z - 0.8, 0.5, 0.7, 1.4, '#22306a', { cols: [null, null, null, null, '#2e40a0'] })
      // A curtain that is drawn back.
      R3.box(m, x - 0.05 * side, 1.55, z - 1.5, 0.06, 1.2, 0.24, '#3a4cc0')
    }
  }
  for (let k = 0; k < 3; k++) R3.box(m, 0, 2.56, 1 - 3 * k, 0.5, 0.04, 0.9, '#b8c4ff', { emit: 0.9 })
  frontQ(m, -7, -1.6, 1.6, 0, 2.6, '#101a5a')
  R3.cyl(m, 0, 0, -3, 0.12, 0.12, 0.85, 8, '#3a2a18')
  R3.cyl(m, 0, 0.85, -3, 0.9, 0.9, 0.06, 20, '#141a4a', { emit: 0.1, capCol: '#1c2670' })
}

const buildAll = () => ({
  room: R3.built(buildRoom),
  rings: R3.built(buildRings),
  car: R3.built(buildCar),
  card: R3.built((m) =>
    frontQ(m, 0, -0.3, 0.3, -0.45, 0.45, WHITE, {
      tex: R3.paint('mid_back', 32, 48, (g) => tarotBack(g, 1, 1, 30, 46)),
      two: true,
    }),
  ),
  host: R3.built((m) =>
    frontQ(m, 0, -0.55, 0.55, -0.55, 0.55, WHITE, { tex: R3.paint('mid_host', 96, 96, thraskel), emit: 0.35 }),
  ),
  post: R3.built((m) => R3.box(m, 0, 1.55, 0, 0.02, 1.1, 0.14, '#8a6a2c')),
  screens: [
    R3.built((m) => frontQ(m, SCREEN.z, -SCREEN.x, SCREEN.x, SCREEN.bottom, SCREEN.top, '#06060a', { emit: 0.2 })),
    ...Array.from({ length: SNOW }, (_, i) =>
      R3.built((m) =>
        frontQ(m, SCREEN.z, -SCREEN.x, SCREEN.x, SCREEN.bottom, SCREEN.top, WHITE, {
          emit: 1,
          tex: R3.paint(`mid_static_${i}`, 32, 24, (g) => paintStatic(g, i)),
        }),
      ),
    ),
  ],
})

let models: ReturnType<typeof buildAll> | undefined

function built(): ReturnType<typeof buildAll> {
  models ??= buildAll()
  return models
}

export interface Camera {
  readonly eye: R3.Vec3
  readonly at: R3.Vec3
  readonly fov: number
}

/** The television and its room. The set wakes as `lit` runs from 0 to 1, and lights the room in `col`. */
export function drawRoom(R: R3.Raster, { eye, at, fov }: Camera, T: number, lit: number, col: string): void {
  const { room, screens } = built()
  const light = R3.rgb(col).map((c) => (1.3 * lit * c) / 255) as [number, number, number]
  R.light({ amb: [0.22, 0.2, 0.26], sun: null, pts: lit ? [{ p: [0, 1, 1.4], r: 5, c: light }] : [] })
  R.look(eye, at, fov)
  R.clear('#04040a', '#0e0a14')
  R.draw(room, M.id())
  R.draw(screens[lit > 0.5 ? 1 + (Math.floor(14 * T) % SNOW) : 0], M.id())
  if (lit) R.glow([0, 1, 0.5], 1.6, col, { a: 0.25 * lit, depth: false })
}

/** The fall toward the rings, from the height `y`. */
export function drawShaft(R: R3.Raster, T: number, y: number): void {
  const { rings, card } = built()
  R.light({ amb: [1, 1, 1], sun: null, fog: { near: 1.5, far: 13, col: [200, 168, 64], max: 0.9 } })
  R.look([0.01, y, 0.02], [0, y - 5, 0], 70, 0.9 * T)
  R.clear('#e8d070', '#8a7020')
  R.draw(rings, M.ry(0.4 * T), { lit: false, cull: false })
  for (let i = 0; i < 18; i++) {
    const [angle, r] = [2 * PI * hx(i, 1, 61), 0.8 + 2.6 * hx(i, 2, 61)]
    const place = M.t(r * cos(angle), (16 * hx(i, 3, 61) + 6 * T) % 16, r * sin(angle))
    R.draw(card, M.of(place, M.ry(3 * T + i), M.rx(2 * T + i), M.s(0.7)), { lit: false })
  }
  for (let i = 0; i < 26; i++) {
    const [angle, r, top] = [2 * PI * hx(i, 4, 63), 0.5 + 3.2 * hx(i, 5, 63), y - 1 - 6 * hx(i, 6, 63)]
    const [x, z] = [r * cos(angle), r * sin(angle)]
    R.streak([x, top, z], [x, top + 1.4, z], 0.02, '#fff4c0', '#fff4c0', { world: true, a: 0.6 })
  }
}

/** Where the cards lie on the host's table, and how each is turned. */
export function tableCards(n: number): { x: number; z: number; angle: number }[] {
  return Array.from({ length: n }, (_, i) => {
    const angle = ((i - (n - 1) / 2) * 1.9) / Math.max(4, n)
    return { x: 0.55 * sin(angle), z: -2.4 - 0.5 * cos(angle), angle }
  })
}

/** The host's car with a card on the table for each result. The first of the best ones stands up as `rise` runs from 0 to 1. */
export function mefaiquaRoom(
  R: R3.Raster,
  { eye, at, fov }: Camera,
  T: number,
  rise: number,
  res: readonly WarpResult[],
  best: number,
): void {
  const { car, card, host, post } = built()
  R.light({
    amb: [0.5, 0.52, 0.75],
    sun: null,
    pts: [{ p: [0, 2.2, -3], r: 4.5, c: [0.7, 0.75, 1.1] }],
    fog: { near: 4, far: 12, col: [10, 12, 42], max: 0.5 },
  })
  R.look(eye, at, fov)
  R.clear('#04051a', '#0a0c2a')
  R.draw(car, M.id())
  // What the car passes, seen through the fog outside.
  for (let i = 0; i < 4; i++) {
    const z = 3 - ((9 * T + 2.6 * i) % 10.4)
    // Between two windows the wall hides it.
    const past = (2 - z) % 2.4
    if (past < 0.07 || past > 1.53) continue
    for (const side of [-1, 1]) R.draw(post, M.t(1.55 * side, 0, z), { lit: false })
  }
  R.draw(host, M.of(M.t(0.06, 1.34 + 0.02 * sin(2 * T), -4.2), M.s(1.15)))
  const chosen = res.findIndex(({ rar }) => rar === best)
  for (const [i, { x, z, angle }] of tableCards(res.length).entries()) {
    const up = i === chosen ? rise : 0
    const place = M.t(x, 0.97 + 0.008 * i + 0.68 * up, z)
    R.draw(card, M.of(place, M.ry(-angle), M.rx(lerp(0.3, 1.3, up) - PI / 2), M.s(0.42)), { lit: false })
    const a = 0.35 + 0.25 * sin(4 * T + i) + up
    R.glow([x, 0.95 + 0.7 * up, z], 0.12 + 0.3 * up, RCOL[res[i].rar], { a, depth: false })
  }
}

/** A hand that reaches up from its sleeve, with its palm at the point. */
export function hand(g: Context): void {
  const [skin, dark] = ['#f0d0b4', '#a87860']
  poly(g, '#14141c', [-17, 74, 17, 74, 12, 14, -12, 14])
  poly(g, '#2c2c3c', [-14, 74, -2, 74, -1, 14, -10, 14])
  rect(g, '#e8e8f0', -11, 10, 22, 5)
  const finger = (x0: number, y0: number, x1: number, y1: number, w: number): void => {
    capsule(g, dark, w + 2, x0, y0, x1, y1)
    capsule(g, skin, w, x0, y0, x1, y1)
    ell(g, '#fff0e4', x1, y1 - 0.3 * w, 0.3 * w, 0.36 * w)
  }
  finger(8, 6, 19, -7, 5)
  for (let i = 0; i < 4; i++) finger(-8 + 5 * i, -3, -11 + 6.6 * i, [-18, -24, -25, -20][i], 4.6)
  ell(g, dark, 0, 3, 12, 11)
  ell(g, skin, 0, 2, 11, 10)
  for (let i = 0; i < 4; i++) ring(g, KNUCKLE, 0.8, -7.4 + 5 * i, -4, 1.2)
}
