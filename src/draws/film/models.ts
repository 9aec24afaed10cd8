// The models of the train's film: passes, the machine that takes them, the platform and a car's door.
import type { Context } from '../../art/canvas.ts'
import * as R3 from '../../art/raster/r3.ts'
import { LIVERY } from '../../art/train/livery.ts'
import { trainModels } from '../../art/train/train-models.ts'
import { ell, hx, rect, vgrad } from '../../cine/kit.ts'
import { star4 } from '../intros/ticket.ts'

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
    for (let x = -32; x < 64; x += 8) for (let y = 0; y < 32; y++) rect(g, edge, x + y, y, 1, 1)
    border(g)
    star4(g, 32, 16, 7, star)
  })
  return R3.built((m) => {
    R3.quad(m, [-0.32, 0, 0.15, 0.32, 0, 0.15, 0.32, 0, -0.15, -0.32, 0, -0.15], WHITE, { tex: front, emit: 0.35 })
    R3.quad(m, [-0.32, 0, -0.15, 0.32, 0, -0.15, 0.32, 0, 0.15, -0.32, 0, 0.15], WHITE, { tex: reverse, emit: 0.35 })
  })
}

function paintInlay(g: Context): void {
  rect(g, '#a8865a', 0, 0, 128, 128)
  const lines = new Path2D('M0 16Q16 4 32 16T64 16T96 16T128 16M64 0V44')
  for (const [x, y, r] of [
    [64, 150, 74],
    [64, 150, 48],
    [0, 36, 52],
    [128, 36, 52],
  ]) {
    lines.moveTo(x + r, y)
    lines.arc(x, y, r, 0, 2 * PI)
  }
  g.strokeStyle = '#5e452a'
  g.lineWidth = 5
  g.stroke(lines)
  g.translate(1.5, 1.5)
  g.strokeStyle = '#e8cc94'
  g.lineWidth = 1.5
  g.stroke(lines)
  for (let i = 0; i < 70; i++) rect(g, '#d0b480', 128 * hx(i, 1, 21), 128 * hx(i, 2, 21), 1, 1)
}

function buildConsole(m: R3.Mesh): void {
  R3.grid(m, -1.8, -1.2, 1.8, 2, 0, 8, 8, WHITE, { tex: R3.paint('inlay', 128, 128, paintInlay) })
  // The rail, and the slot in it.
  R3.box(m, 0, 0.1, -1.36, 3.8, 0.28, 0.3, '#d8ccb0', { cols: ['#a89c84'] })
  R3.box(m, 0, 0.04, -1.2, 3, 0.05, 0.04, '#8af0ff', { emit: 1 })
  // The wall, with its pillars and the line's shield.
  frontQ(m, -1.9, -3.5, 3.5, -0.2, 2.6, '#3a2a1c')
  for (const side of [-1, 1]) {
    R3.box(m, side * 1.1, 1.3, -1.75, 0.36, 2.6, 0.24, BRASS)
    for (const x of [0.66, 1.55]) R3.box(m, side * x, 1.3, -1.82, 0.06, 2.6, 0.06, BRASS)
  }
  const shield = (half: number, top: number, tip: number): R3.Outline => [
    [-half, top],
    [-half, 1.08],
    [0, tip],
    [half, 1.08],
    [half, top],
  ]
  R3.loft(m, shield(0.42, 1.75, 0.4), -1.88, shield(0.42, 1.75, 0.4), -1.8, '#ecd08c', { emit: 0.2 })
  R3.loft(m, shield(0.24, 1.6, 0.7), -1.8, shield(0.24, 1.6, 0.7), -1.76, '#3a2a1c')
}

function buildPlatform(m: R3.Mesh): void {
  R3.grid(m, -11, -0.1, 11, 4.2, 0, 22, 5, '#7c7c8a', { check: '#62626f' })
  R3.grid(m, -11, -0.2, 11, -0.1, 0, 22, 1, LIVERY.gold, { emit: 0.55 })
  frontQ(m, -0.2, -11, 11, -0.6, 0, '#1c1c24', { two: true })
}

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
    frontQ(m, 0.075, -0.29, 0.29, 0.85, 1.85, '#2e2a32')
    R3.box(m, -0.38, 0.85, 0.08, 0.04, 0.24, 0.04, BRASS)
  }),
  glass: R3.built((m) => frontQ(m, 0.09, -0.24, 0.24, 0.9, 1.8, WHITE, { emit: 1 })),
  light: R3.built((m) => frontQ(m, 0.045, -0.5, 0.5, 0, 2, WHITE, { emit: 1 })),
  rim: R3.built((m) => {
    for (const x of [-0.5, 0.46]) frontQ(m, 0.13, x, x + 0.04, 0, 2, WHITE, { emit: 1 })
    frontQ(m, 0.13, -0.46, 0.46, 1.96, 2, WHITE, { emit: 1 })
  }),
})

const buildAll = () => ({
  ...trainModels(),
  ticket: buildTicket('ev'),
  standardTicket: buildTicket('standard'),
  console: R3.built(buildConsole),
  platform: R3.built(buildPlatform),
  door: buildDoor(),
})

let models: ReturnType<typeof buildAll> | undefined

/** All of them, built once. */
export function mod(): ReturnType<typeof buildAll> {
  models ??= buildAll()
  return models
}
