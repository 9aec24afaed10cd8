// The models of the train's film: passes, the machine that takes them, the platform and a car's door.
import type { Context } from '../../art/canvas.ts'
import * as R3 from '../../art/raster/r3.ts'
import { LIVERY } from '../../art/train/livery.ts'
import { shine } from '../../cine/cut-ins/art/props.ts'
import { ell, hx, poly, rect, vgrad } from '../../cine/kit.ts'
import { star4 } from '../intros/ticket.ts'
import { COACH_PICTURES } from './coach.ts'

const { PI } = Math
const BRASS = '#b8955a'
const WHITE = '#ffffff'

const PASSES = {
  ev: { top: '#e0404a', foot: '#9a1826', edge: '#f0c860', ink: '#480a14', text: '#ffe4c8', star: '#ffd860', back: '#6a1220' },
  standard: { top: '#c8ecff', foot: '#78bce4', edge: WHITE, ink: '#14505e', text: '#14505e', star: '#fff0b0', back: '#2a8496' },
}

/** A rectangle that faces +z. */
export function frontQ(
  m: R3.Mesh,
  z: number,
  x0: number,
  x1: number,
  y0: number,
  y1: number,
  col: R3.Colour,
  o: { emit?: number; two?: boolean; tex?: R3.Texture } = {},
): void {
  R3.quad(m, [x0, y0, z, x1, y0, z, x1, y1, z, x0, y1, z], col, o)
}

export function diamond(m: R3.Mesh, x: number, y: number, z: number, r: number, col: R3.Colour, o: { emit?: number }): void {
  R3.quad(m, [x, y - r, z, x + r, y, z, x, y + r, z, x - r, y, z], col, o)
}

function buildTicket(kind: keyof typeof PASSES): R3.Mesh {
  const { top, foot, edge, ink, text, star, back } = PASSES[kind]
  const border = (g: Context): void => {
    g.strokeStyle = edge
    g.lineWidth = 4
    g.strokeRect(0, 0, 64, 32)
  }
  const front = R3.paint(`pass|${kind}`, 64, 32, (g) => {
    vgrad(g, 0, 32, [
      [0, top],
      [1, foot],
    ])
    border(g)
    for (const y of [3, 28]) rect(g, ink, 3, y, 58, 1)
    ell(g, ink, 15, 16, 10, 10)
    star4(g, 15, 16, 9, star)
    rect(g, WHITE, 14, 15, 2, 2)
    for (const [i, w] of [22, 16, 20, 11].entries()) rect(g, text, 29, 8 + 4.5 * i, w, 2)
    for (let y = 5; y < 28; y += 4) rect(g, edge, 55, y, 1, 2)
  })
  const reverse = R3.paint(`pass|${kind}|back`, 64, 32, (g) => {
    rect(g, back, 0, 0, 64, 32)
    border(g)
    rect(g, ink, 6, 6, 52, 20)
    star4(g, 32, 16, 13, star)
    for (const x of [12, 52]) star4(g, x, 16, 5, star)
  })
  return R3.built((m) => {
    R3.quad(m, [-0.32, 0, 0.15, 0.32, 0, 0.15, 0.32, 0, -0.15, -0.32, 0, -0.15], WHITE, { tex: front, emit: 0.35 })
    R3.quad(m, [-0.32, 0, -0.15, 0.32, 0, -0.15, 0.32, 0, 0.15, -0.32, 0, 0.15], WHITE, { tex: reverse, emit: 0.35 })
  })
}

/** The machine's front, 256 × 192 for 2.4 × 1.8 units: enamel in a brass frame. */
function paintMachine(g: Context): void {
  const plate = (x: number, y: number, w: number, h: number, face: string, light: string, shade: string): void => {
    rect(g, '#1c1014', x - 1, y - 1, w + 2, h + 2)
    rect(g, face, x, y, w, h)
    rect(g, light, x, y, w, 2)
    rect(g, light, x, y, 2, h)
    rect(g, shade, x, y + h - 2, w, 2)
    rect(g, shade, x + w - 2, y, 2, h)
  }
  plate(0, 0, 256, 192, BRASS, '#f4d898', '#6c4c28')
  plate(10, 10, 236, 172, '#7c1c28', '#b83c44', '#48101a')
  for (let x = 4; x < 256; x += 16) for (const y of [4, 185]) rect(g, '#5c4024', x, y, 3, 3)
  for (let y = 20; y < 186; y += 16) for (const x of [4, 249]) rect(g, '#5c4024', x, y, 3, 3)
  // The line's star in its wreath of rays.
  for (let i = 0; i < 16; i++) {
    const angle = (i * PI) / 8
    const [cos, sin] = [Math.cos(angle), Math.sin(angle)]
    poly(g, '#a03440', [
      128 + 30 * cos,
      48 + 30 * sin,
      128 + 56 * Math.cos(angle - 0.08),
      48 + 56 * Math.sin(angle - 0.08),
      128 + 56 * Math.cos(angle + 0.08),
      48 + 56 * Math.sin(angle + 0.08),
    ])
  }
  ell(g, '#48101a', 128, 49, 29, 29)
  ell(g, BRASS, 128, 48, 28, 28)
  ell(g, '#2a1a20', 128, 48, 24, 24)
  star4(g, 128, 48, 22, '#ffd870', 0.26)
  star4(g, 128, 48, 9, '#fff8dc', 0.26)
  for (const x of [24, 182]) {
    // A grille, and the plate with the lamp.
    plate(x, 24, 50, 50, '#5c141e', '#8c2830', '#38101a')
    for (let y = 30; y < 70; y += 7) rect(g, '#240a10', x + 6, y, 38, 3)
    plate(x, 96, 50, 62, '#c8a870', '#f4d898', '#7c5830')
  }
  // Where the pass goes in.
  plate(76, 108, 104, 74, '#b8b4bc', '#ecebf0', '#68646e')
  poly(g, '#44404c', [118, 118, 138, 118, 138, 132, 146, 132, 128, 146, 110, 132, 118, 132])
}

/** Brushed metal that leads the pass into the slot. */
function paintTray(g: Context): void {
  vgrad(g, 0, 128, [
    [0, '#8a7c70'],
    [1, '#4c4048'],
  ])
  for (let i = 0; i < 90; i++)
    rect(g, i % 2 ? '#a4968a' : '#5c5050', 128 * hx(i, 1, 21), 128 * hx(i, 2, 21), 8 + 20 * hx(i, 3, 21), 1)
  for (const x of [38, 86]) {
    rect(g, '#2c2028', x, 0, 5, 128)
    rect(g, '#f0d498', x, 0, 2, 128)
  }
  for (let y = 14; y < 128; y += 24) poly(g, '#8af0ff', [64, y - 8, 76, y + 3, 76, y + 8, 64, y - 3, 52, y + 8, 52, y + 3])
}

function buildConsole(m: R3.Mesh): void {
  R3.grid(m, -0.9, -1.2, 0.9, 2, 0, 8, 32, WHITE, { tex: R3.paint('tray', 128, 128, paintTray) })
  for (const side of [-1, 1])
    R3.box(m, 1.05 * side, 0.03, 0.4, 0.3, 0.12, 3.2, '#8a2430', { cols: [null, null, null, null, '#a83440'] })
  // The station's wall behind it, with its pillars and lamps.
  frontQ(m, -1.9, -4.5, 4.5, -0.6, 3.2, '#2c2436')
  for (let x = -4; x < 4.5; x += 0.5) frontQ(m, -1.89, x, x + 0.03, -0.6, 3.2, '#1c1626')
  for (const side of [-1, 1]) {
    for (const x of [1.65, 2.9]) R3.box(m, side * x, 1.3, -1.75, 0.26, 3.8, 0.24, '#5c4c5c')
    R3.box(m, side * 2.27, 1.25, -1.75, 0.28, 0.42, 0.2, '#ffe0a0', { emit: 1 })
    for (const y of [1.02, 1.49]) R3.box(m, side * 2.27, y, -1.75, 0.36, 0.07, 0.26, BRASS)
  }
  const front = R3.paint('machine', 256, 192, paintMachine)
  R3.box(m, 0, 0.75, -1.5, 2.4, 1.8, 0.4, '#5c141e')
  frontQ(m, -1.29, -1.2, 1.2, -0.15, 1.65, WHITE, { tex: front, emit: 0.25 })
  R3.box(m, 0, 1.7, -1.48, 2.56, 0.12, 0.5, BRASS)
  for (let i = -5; i < 6; i++) R3.box(m, 0.22 * i, 1.7, -1.21, 0.07, 0.07, 0.05, '#fff0b8', { emit: 1 })
  // The slot between its lips, and the lamps beside it.
  frontQ(m, -1.27, -0.37, 0.37, 0.01, 0.13, '#0c1018')
  R3.box(m, 0, 0.15, -1.22, 0.86, 0.04, 0.14, '#d8d4dc', { cols: [null, null, null, null, '#f4f2f8'] })
  for (const side of [-1, 1]) {
    R3.box(m, 0.4 * side, 0.07, -1.22, 0.05, 0.14, 0.14, '#d8d4dc')
    frontQ(m, -1.26, 0.31 * side - 0.02, 0.31 * side + 0.02, 0.02, 0.12, '#8af0ff', { emit: 1 })
    R3.disc(m, 0.74 * side, 0.45, -1.28, 0.13, 0.06, 12, side < 0 ? '#ff5a50' : '#70f0a0', { emit: 1 })
    R3.disc(m, 0.74 * side, 0.45, -1.29, 0.17, 0.04, 12, BRASS)
  }
}

/** A striped world in its ring. */
function buildWorld(m: R3.Mesh): void {
  const tex = R3.paint('striped world', 128, 128, (g) => {
    for (let y = 0; y < 128; y += 4)
      rect(g, ['#c87850', '#e8a870', '#b86048', '#f0c890', '#a84c50'][Math.floor(5 * hx(y, 1, 51))]!, 0, y, 128, 4)
    for (let i = 0; i < 26; i++)
      ell(g, 'rgba(255, 232, 190, 0.5)', 128 * hx(i, 2, 51), 128 * hx(i, 3, 51), 5 + 9 * hx(i, 4, 51), 1.5)
  })
  R3.ell(m, 0, 0, 0, 7, 7, 7, 18, 12, '#c87850', { face: { tex, z: -0.1 } })
  for (let i = 0; i < 40; i++) {
    const at = (r: number, k: number): number[] => [r * Math.cos((k * PI) / 20), 0, r * Math.sin((k * PI) / 20)]
    for (const [inner, outer, col] of [
      [9, 10.4, '#f0d0a0'],
      [10.7, 12.6, '#b08890'],
    ] as const)
      R3.quad(m, [...at(inner, i), ...at(inner, i + 1), ...at(outer, i + 1), ...at(outer, i)], col, { two: true, emit: 0.35 })
  }
}

/** Two rails of light on their sleepers, along the z axis. */
function buildRails(m: R3.Mesh): void {
  for (const side of [-1, 1]) R3.box(m, 0.98 * side, -0.72, -40, 0.1, 0.1, 120, '#a8e0ff', { emit: 0.9 })
  for (let z = -70; z < 12; z++) R3.box(m, 0, -0.82, z, 2.9, 0.06, 0.22, '#3c64b0', { emit: 0.5 })
}

/** A worn flagstone; `i` tells them apart. */
const flagstone = (i: number): R3.Texture =>
  R3.paint(`flagstone|${i}`, 64, 64, (g) => {
    rect(g, ['#787686', '#6a6878', '#82808c'][i]!, 0, 0, 64, 64)
    for (let n = 0; n < 34; n++)
      rect(g, n % 2 ? '#8c8a98' : '#5e5c6c', 64 * hx(n, i, 31), 64 * hx(n, i, 32), 1 + 5 * hx(n, i, 33), 1 + (n % 2))
    rect(g, '#a09eac', 1, 1, 62, 2)
    rect(g, '#a09eac', 1, 1, 2, 62)
    rect(g, '#3a3848', 0, 62, 64, 2)
    rect(g, '#3a3848', 62, 0, 2, 64)
  })

/** Cases on a brass cart, between the train and whoever walks along it. */
function buildLuggage(m: R3.Mesh): void {
  const stack = (x: number, y: number, w: number, h: number, d: number, col: string, dark: string): void => {
    R3.box(m, x, y + h / 2, 0.3, w, h, d, col, { cols: [null, null, dark, dark] })
    for (const at of [-0.3, 0.3]) R3.box(m, x + at * w, y + h / 2, 0.3, 0.04, h + 0.01, d + 0.02, '#4a2c1c')
    R3.box(m, x, y + 0.6 * h, 0.31 + d / 2, 0.07, 0.05, 0.02, LIVERY.gold, { emit: 0.4 })
  }
  R3.box(m, -3.5, 0.14, 0.3, 1.1, 0.05, 0.46, BRASS)
  for (const x of [-3.9, -3.1]) R3.disc(m, x, 0.08, 0.5, 0.08, 0.04, 8, '#2a2630', { capCol: BRASS })
  stack(-3.6, 0.17, 0.8, 0.3, 0.4, '#8a4a2c', '#5e3020')
  stack(-3.52, 0.47, 0.56, 0.24, 0.34, '#3c6470', '#28444e')
  stack(-3.6, 0.71, 0.34, 0.18, 0.26, '#a83a40', '#742430')
  R3.cyl(m, -3, 0.16, 0.3, 0.02, 0.02, 0.9, 5, BRASS)
}

function buildPlatform(m: R3.Mesh): void {
  for (let i = -14; i < 14; i++) {
    for (let j = 0; j < 5; j++) {
      const [x, z] = [0.8 * i, 0.08 + 0.8 * j]
      R3.quad(m, [x, 0, z + 0.8, x + 0.8, 0, z + 0.8, x + 0.8, 0, z, x, 0, z], WHITE, {
        tex: flagstone(Math.floor(3 * hx(i + 20, j, 34))),
      })
    }
    // The white edge, and its lamps.
    R3.quad(m, [0.8 * i, 0, 0.08, 0.8 * i + 0.76, 0, 0.08, 0.8 * i + 0.76, 0, -0.08, 0.8 * i, 0, -0.08], '#e4dcc8')
  }
  R3.grid(m, -11, -0.2, 11, -0.08, 0, 22, 1, LIVERY.gold, { emit: 0.55 })
  frontQ(m, -0.2, -11, 11, -0.6, 0, '#1c1c24', { two: true })
  R3.grid(m, -14, -9, 14, -0.2, -0.62, 14, 3, '#16161e')
  buildLuggage(m)
}

/** What is seen of the car through its open door: the far end lies in light. It takes the light's colour. */
function paintCorridor(g: Context): void {
  rect(g, '#8c8c8c', 0, 0, 64, 128)
  poly(g, '#6c6c6c', [0, 0, 64, 0, 44, 30, 20, 30])
  poly(g, '#a4a4a4', [0, 128, 64, 128, 44, 84, 20, 84])
  poly(g, '#d8d8d8', [18, 128, 46, 128, 38, 84, 26, 84])
  for (const [x, w, top] of [
    [4, 5, 34],
    [12, 4, 40],
  ] as const)
    for (const side of [x, 64 - x - w]) {
      rect(g, '#e8e8e8', side, top, w, 30)
      rect(g, '#585858', side, top + 31, w, 2)
    }
  rect(g, '#ffffff', 20, 30, 24, 54)
  shine(g, 32, 58, 46, '#ffffff', 1)
}

const doorLeaf = (): R3.Texture =>
  R3.paint('door leaf', 96, 192, (g) => {
    vgrad(g, 0, 192, [
      [0, '#d8d0c0'],
      [1, '#98949a'],
    ])
    rect(g, '#f4ecdc', 0, 0, 96, 2)
    rect(g, '#5c585c', 93, 0, 3, 192)
    rect(g, BRASS, 15, 8, 66, 102)
    rect(g, '#f0d498', 15, 8, 66, 2)
    rect(g, '#2e2a32', 19, 12, 58, 94)
    rect(g, LIVERY.claretDark, 0, 118, 96, 46)
    rect(g, LIVERY.claret, 0, 120, 96, 40)
    rect(g, LIVERY.claretLight, 0, 120, 96, 2)
    for (const y of [125, 154]) rect(g, LIVERY.gold, 0, y, 96, 1)
    star4(g, 48, 140, 15, LIVERY.gold, 0.26)
    rect(g, BRASS, 4, 168, 88, 20)
    rect(g, '#f0d498', 4, 168, 88, 2)
    for (let x = 8; x < 92; x += 10) for (const y of [4, 114, 172, 183]) rect(g, '#5c4c40', x, y, 2, 2)
  })

const buildDoor = () => ({
  frame: R3.built((m) => {
    for (const side of [-1, 1]) R3.box(m, side * 0.53, 1, 0.06, 0.07, 2, 0.12, BRASS)
    R3.box(m, 0, 2.03, 0.06, 1.13, 0.07, 0.12, BRASS)
    // The handrail and two ringed fittings.
    R3.cyl(m, 0.68, 0.45, 0.2, 0.02, 0.02, 1.25, 6, BRASS)
    for (const y of [0.55, 1.6]) R3.box(m, 0.68, y, 0.1, 0.03, 0.03, 0.2, BRASS)
    for (const x of [0.86, 0.98]) {
      R3.cyl(m, x, 1.6, 0.16, 0.014, 0.014, 0.5, 4, BRASS)
      for (let i = 0; i < 5; i++) R3.box(m, x, 1.9 + 0.04 * i, 0.16, 0.06, 0.015, 0.06, LIVERY.gold)
    }
  }),
  panel: R3.built((m) => {
    R3.box(m, 0, 1, 0.05, 0.98, 1.96, 0.02, '#8e8c94')
    frontQ(m, 0.07, -0.48, 0.48, 0.02, 1.97, WHITE, { tex: doorLeaf() })
    R3.box(m, -0.38, 0.85, 0.08, 0.04, 0.24, 0.04, BRASS)
  }),
  glass: R3.built((m) => frontQ(m, 0.09, -0.24, 0.24, 0.9, 1.8, WHITE, { emit: 1 })),
  light: R3.built((m) =>
    frontQ(m, 0.045, -0.5, 0.5, 0, 2, WHITE, { tex: R3.paint('corridor', 64, 128, paintCorridor), emit: 1 }),
  ),
  rim: R3.built((m) => {
    for (const x of [-0.5, 0.46]) frontQ(m, 0.13, x, x + 0.04, 0, 2, WHITE, { emit: 1 })
    frontQ(m, 0.13, -0.46, 0.46, 1.96, 2, WHITE, { emit: 1 })
  }),
})

const BUILDERS = {
  ticket: () => buildTicket('ev'),
  standardTicket: () => buildTicket('standard'),
  console: () => R3.built(buildConsole),
  platform: () => R3.built(buildPlatform),
  rails: () => R3.built(buildRails),
  world: () => R3.built(buildWorld),
  door: buildDoor,
}
type Models = { readonly [Name in keyof typeof BUILDERS]: ReturnType<(typeof BUILDERS)[Name]> }

const models: Partial<Models> = {}

/** One of them, built when it is first asked for. */
export function mod<Name extends keyof Models>(name: Name): Models[Name] {
  const known = models[name] as Models[Name] | undefined
  if (known) return known
  const model = BUILDERS[name]() as Models[Name]
  Object.assign(models, { [name]: model })
  return model
}

/** What the later shots need: each is built in an idle moment of the first. */
export const BUILT_AHEAD: readonly (() => unknown)[] = [
  ...COACH_PICTURES,
  () => [0, 1, 2].map(flagstone),
  () => mod('world'),
  () => mod('rails'),
  () => mod('platform'),
  () => mod('door'),
]
