// The tools, weapons and marks of the skills' films. `rot` 0 points to the right, `a` is an opacity.
import type { Context } from '../../../art/canvas.ts'
import { hx, rgba } from '../../../art/numbers.ts'
import { ell, line, path, placed, poly, rect, ring } from '../../../art/shapes.ts'
import { prop, thing } from '../../kit/prop.ts'
import { shine } from './props.ts'
import type { Point } from './staging.ts'

const { PI, sin, cos } = Math
const WHITE = '#ffffff'
const FROST = '#bfefff'
const HEAT = '#ff6a20'
const STEEL = '#8a8a96'

/** A stroke of `len` pixels from the point along an angle. */
export function ray(g: Context, col: string, w: number, x: number, y: number, angle: number, len: number): void {
  line(g, col, w, x, y, x + len * cos(angle), y + len * sin(angle))
}

/** A snowflake. */
export function flake(g: Context, x: number, y: number, r: number, rot: number, col: string): void {
  for (let i = 0; i < 6; i++) {
    const spoke = rot + (i * PI) / 3
    ray(g, col, 1, x, y, spoke, r)
    for (const q of [0.45, 0.72]) {
      for (const fork of [-0.8, 0.8])
        ray(g, col, 1, x + q * r * cos(spoke), y + q * r * sin(spoke), spoke + fork, 0.22 * r * (1.1 - q))
    }
  }
}

const caseBody = thing((g) => {
  const [leather, dark, band] = ['#7a3438', '#3a1a1c', '#d8b060']
  path(g, dark, 2, [-3, -6, -3, -9, 3, -9, 3, -6])
  rect(g, leather, -9, -7, 18, 13)
  rect(g, band, -9, -7, 18, 2)
  rect(g, dark, -9, 4, 18, 1)
  for (const corner of [-9, 7]) for (const y of [-7, 4]) rect(g, band, corner, y, 2, 2)
  for (const dial of [-4, 4]) {
    ell(g, band, dial, 0, 3.6, 3.6)
    ell(g, '#1a0c0e', dial, 0, 2.8, 2.8)
  }
})

/** A small case with two dials, whose needles point along `spin`. */
export function caseWeapon(g: Context, x: number, y: number, spin: number, heat: number): void {
  caseBody(g, x, y, 1.8)
  for (const dial of [x - 7, x + 7]) ray(g, '#ffd080', 1.4, dial, y, spin, 4.6)
  shine(g, x, y, 25 + 18 * heat, HEAT, 0.5 * heat)
}

const spade = prop((g, { len }: { len: number }) => {
  const wood = '#9a6c3c'
  rect(g, '#5a3a20', -6, -2.6, 5, 5.2)
  line(g, wood, 3.4, -2, 0, len, 0)
  rect(g, '#5a5a66', len - 3, -2.6, 8, 5.2)
  poly(g, STEEL, [len + 3, -8, len + 16, -7, len + 25, 0, len + 16, 7, len + 3, 8])
  poly(g, '#d4d4e0', [len + 5, -6, len + 15, -5.4, len + 21, -1, len + 6, -1])
  for (const rivet of [-1.6, 1.2]) rect(g, '#e8e8f0', len, rivet, 1, 1)
})

/** Held at the point, with a shaft `len` long. */
export function shovel(g: Context, x: number, y: number, rot: number, len: number, heat: number): void {
  spade(g, x, y, { rot, len })
  shine(g, x + (len + 12) * cos(rot), y + (len + 12) * sin(rot), 14 + 16 * heat, HEAT, 0.7 * heat)
}

const club = thing((g) => {
  poly(g, '#b4b8c8', [0, -2.6, 40, -5.2, 47, -4, 49, 0, 47, 4, 40, 5.2, 0, 2.6])
  poly(g, '#e4e8f4', [6, -2, 40, -4, 46, -3, 46, -1, 6, -0.6])
  rect(g, '#6a7088', 30, -5, 1.4, 10)
  rect(g, '#6a7088', 34, -5, 1.4, 10)
  rect(g, '#34343f', -12, -2.4, 13, 4.8)
  for (const turn of [-10, -7, -4, -1]) rect(g, '#5c5c6c', turn, -2.4, 1.2, 4.8)
  ell(g, '#5c5c6c', -13, 0, 2.2, 3.4)
})

/** Held at the point. */
export const bat = (g: Context, x: number, y: number, rot: number, s = 1): void => club(g, x, y, s, rot)

const cameraBody = prop((g) => {
  rect(g, '#343748', -3, -8, 20, 13)
  rect(g, '#d8dce8', -3, -8, 20, 3)
  rect(g, '#d8dce8', 3, -11, 7, 3.4)
  rect(g, '#ff7ab8', 12, -10, 4, 2.4)
  rect(g, '#565a72', 8, -4, 7, 7)
  ell(g, '#14141c', 1, -0.4, 5.4, 5.4)
  ell(g, '#5a6078', 1, -0.4, 4.2, 4.2)
  ell(g, '#8adfff', 0.6, -0.4, 2.8, 2.8)
  rect(g, '#ffffff', -0.8, -2, 1.2, 1.2)
})

/** A photographer's camera, with its lens at the point and to the left; to the right with `turned`. */
export const handCamera = (g: Context, { x, y }: Point, s: number, turned = false): void =>
  cameraBody(g, x, y, { s, flip: turned })

/** An old desktop's message box, 64 × 34 from its upper left corner; `press` holds its first button down. */
export function dialog(g: Context, x: number, y: number, a: number, press = false): void {
  const face = rgba('#c0c0c0', a)
  const lit = rgba(WHITE, a)
  const shaded = rgba('#404040', a)
  const navy = rgba('#000080', a)
  const print = rgba('#000000', a)
  const box = (col: string, left: number, top: number, w: number, h: number): void => rect(g, col, x + left, y + top, w, h)
  box(face, 0, 0, 64, 34)
  box(lit, 0, 0, 64, 1)
  box(lit, 0, 0, 1, 34)
  box(shaded, 0, 33, 64, 1)
  box(shaded, 63, 0, 1, 34)
  // Title.
  box(navy, 2, 2, 60, 7)
  box(lit, 4, 4, 18, 2)
  // Warning.
  ell(g, lit, x + 10, y + 16, 4, 4)
  box(navy, 9, 13, 2, 3)
  box(navy, 9, 17, 2, 1)
  box(print, 18, 14, 34, 1)
  box(print, 18, 17, 24, 1)
  for (const button of [12, 36]) {
    box(press && button === 12 ? shaded : lit, button, 23, 18, 8)
    box(face, button + 1, 24, 16, 6)
    box(print, button + 5, 26, 8, 1)
  }
}

/** A mouse pointer with its tip at the point. */
export function arrow(g: Context, x: number, y: number, a: number): void {
  placed(g, x, y, 0, 1, () => poly(g, rgba(WHITE, a), [0, 0, 9, 7, 5, 7, 7, 10, 5, 11, 3, 8, 0, 11]))
}

const counter = prop((g, { raised }: { raised: boolean }) => {
  const [frame, field, wire, bead, gleam] = ['#7a5430', '#2a1a0c', '#a8946a', '#e0b040', '#fff0a8']
  rect(g, frame, -19, -13, 38, 26)
  rect(g, field, -16, -10, 32, 20)
  for (const corner of [-18.4, 16.8]) for (const y of [-12.2, 10.6]) rect(g, '#e0c070', corner, y, 1.6, 1.6)
  for (let i = 0; i < 5; i++) {
    const x = 6.4 * i - 12.8
    rect(g, wire, x - 0.5, -10, 1, 20)
    for (const top of raised === (i % 2 === 0) ? [-8.4, 2, 5.4] : [-5.4, 3.4, 6.8]) {
      ell(g, bead, x, top + 1.4, 2.6, 1.6)
      rect(g, gleam, x - 1.4, top + 0.6, 1.4, 0.8)
    }
  }
  rect(g, frame, -16, -3, 32, 1.8)
})

/** Every rod flips five times while `k` runs from 0 to 1. */
export const abacus = (g: Context, x: number, y: number, k: number): void =>
  counter(g, x, y, { raised: Math.floor(5 * k) % 2 > 0 })

/** A tile of bone on green lacquer, 46 × 66; its face has two coins. */
const bone = prop((g, { face }: { face: boolean }) => {
  const [ivory, worn, lacquer, light] = ['#f4ecd8', '#d8caa8', '#2a7a54', '#4aa878']
  rect(g, lacquer, -24, -29, 48, 66)
  rect(g, light, -24, 32, 48, 1.6)
  rect(g, ivory, -23, -33, 46, 63)
  for (const x of [-23, 21]) rect(g, worn, x, -31, 2, 60)
  if (!face) {
    for (let i = 0; i < 7; i++) line(g, worn, 1.4, 6 * i - 18, -24, 6 * i - 18, 21)
    return
  }
  for (const [y, col, dark] of [
    [-14, '#2a9a62', '#14583a'],
    [13, '#d03844', '#7c1a24'],
  ] as const) {
    ell(g, dark, 0, y, 11, 11)
    ell(g, col, 0, y, 9.4, 9.4)
    for (let i = 0; i < 6; i++) ell(g, ivory, 5.8 * cos((i * PI) / 3), y + 5.8 * sin((i * PI) / 3), 1.5, 1.5)
    ell(g, ivory, 0, y, 2.6, 2.6)
    ell(g, dark, 0, y, 1.2, 1.2)
  }
})

/** A game's tile, seen from its face or from a side that tells nothing. */
export function tile(g: Context, x: number, y: number, w: number, h: number, face: number, a: number): void {
  const s = h / 66
  g.save()
  g.translate(x, y)
  // It turns about its upright.
  g.scale(w / (46 * s), 1)
  bone(g, 0, 0, { s, a, face: face > 0.5 })
  g.restore()
}

/** A mechanical arm from its shoulder at the point; tells where its claw is. */
export function mechArm(g: Context, x: number, y: number, ang: number, len: number, a: number): Point {
  const elbow = { x: x + 0.55 * len * cos(ang), y: y + 0.55 * len * sin(ang) }
  const tip = { x: elbow.x + 0.5 * len * cos(ang + 0.6), y: elbow.y + 0.5 * len * sin(ang + 0.6) }
  for (const [col, w] of [
    ['#1a1228', 7],
    ['#8a86a4', 4.5],
    ['#d8d4ec', 1.5],
  ] as const)
    path(g, rgba(col, a), w, [x, y, elbow.x, elbow.y, tip.x, tip.y])
  ell(g, rgba('#1a1228', a), elbow.x, elbow.y, 4.5, 4.5)
  ell(g, rgba('#c07aff', a), elbow.x, elbow.y, 3, 3)
  for (const turned of [0, 1.2]) ray(g, rgba('#d8d4ec', a), 2.5, tip.x, tip.y, ang + turned, 8)
  return tip
}

/** A needle of light that ends at the point. */
export function needle(g: Context, x: number, y: number, len: number, rot: number, a: number): void {
  ray(g, rgba(FROST, a), 2, x, y, rot, -len)
  ray(g, rgba(WHITE, a), 1, x, y, rot, -len / 2)
}

export function rose(g: Context, x: number, y: number, r: number, col: string): void {
  for (let i = 0; i < 5; i++) ell(g, col, x + 0.5 * r * cos(0.4 * PI * i), y + 0.5 * r * sin(0.4 * PI * i), 0.55 * r, 0.55 * r)
  ell(g, '#ffd0d8', x, y, 0.35 * r, 0.35 * r)
}

/** Its back points along `rot`. */
export function crescent(g: Context, x: number, y: number, r: number, rot: number, col: string, a: number): void {
  if (!(r > 0)) return
  placed(g, x, y, rot, 1, () => {
    g.fillStyle = rgba(col, a)
    g.beginPath()
    g.arc(0, 0, r, -PI / 2, PI / 2)
    g.arc(-0.35 * r, 0, 0.92 * r, 1.18, -1.18, true)
    g.fill()
  })
}

const charm = thing((g) => {
  rect(g, '#f0d870', -5.4, -10.4, 10.8, 20.8)
  rect(g, '#d8b040', -5.4, -10.4, 10.8, 1.4)
  rect(g, '#d8b040', -5.4, 9, 10.8, 1.4)
  for (const [x, y, w, h] of [
    [-3, -7, 6, 1.4],
    [-1, -6, 2, 12],
    [-3, -3, 1.4, 3],
    [1.6, -3, 1.4, 3],
    [-3, 3, 6, 1.4],
  ] as const)
    rect(g, '#c03030', x, y, w, h)
})

export function talisman(g: Context, x: number, y: number, rot: number, a: number): void {
  g.save()
  g.globalAlpha *= a
  charm(g, x, y, 1, rot)
  g.restore()
}

const flask = prop((g, { col }: { col: string }) => {
  rect(g, '#e8e4d8', -2, -9, 4, 5)
  rect(g, '#9a6440', -2.4, -11.6, 4.8, 3)
  ell(g, '#e8f4f0', 0, 0, 5.2, 6)
  ell(g, col, 0, 1, 4, 4.4)
  rect(g, '#ffffff', -2.4, -3, 1.4, 3.6)
})

export const bottle = (g: Context, x: number, y: number, rot: number, col: string): void => flask(g, x, y, { rot, col })

/** The plus of a healing, `s` from its middle to its ends. */
export function crossMark(g: Context, x: number, y: number, s: number, col: string, a: number): void {
  g.fillStyle = rgba(col, a)
  g.beginPath()
  g.rect(x - s, y - 0.3 * s, 2 * s, 0.6 * s)
  g.rect(x - 0.3 * s, y - s, 0.6 * s, 2 * s)
  g.fill()
}

/** A small reticle. */
export function interp(g: Context, x: number, y: number, a: number): void {
  const ink = rgba(FROST, a)
  ring(g, ink, 1, x, y, 5)
  line(g, ink, 1, x - 3, y, x + 3, y)
  line(g, ink, 1, x, y - 3, x, y + 3)
}

/** A large syringe that points to the right from the origin; `full` is how much is in it. */
export function syringe(g: Context, full: number): void {
  const [steel, dark] = ['#c8d0d8', '#6a7488']
  rect(g, steel, -14 - 22 * full, -1.4, 16 + 22 * full, 3.8)
  rect(g, steel, -17 - 22 * full, -7, 4, 15)
  rect(g, '#dcf4ec', 0, -7, 46, 15)
  rect(g, '#38d070', 44 - 42 * full, -5, 42 * full, 11)
  rect(g, dark, 42 - 42 * full, -6, 2.6, 13)
  for (let mark = 8; mark < 44; mark += 7) rect(g, '#14382a', mark, -7, 1.4, 5)
  rect(g, steel, -3, -11, 4, 23)
  rect(g, steel, 45, -4, 6, 9)
  line(g, '#ffffff', 1.4, 51, 0.5, 76, 0.5)
}

/** The same as films have it. */
export const injector = prop((g, { full }: { full: number }) => syringe(g, full))

/** A ball of fire of radius `r`, whose flames lick upward. */
export function fireball(g: Context, T: number, x: number, y: number, r: number): void {
  shine(g, x, y, 2.6 * r, '#ff6a20', 0.9)
  for (let i = 0; i < 9; i++) {
    const licked = (3 * T + hx(i, 1, 2)) % 1
    const size = 0.45 * r * (1 - licked)
    ell(g, i % 2 ? '#ff8a20' : '#ffb040', x + (i / 4 - 1) * 0.7 * r, y - r * (0.3 + 1.2 * licked), size, 1.5 * size)
  }
  ell(g, '#ff7a20', x, y, r, r)
  ell(g, '#ffc040', x, y + 0.1 * r, 0.76 * r, 0.76 * r)
  ell(g, '#fff4d0', x, y + 0.2 * r, 0.42 * r, 0.42 * r)
}

/** A tongue of fire: where it stands, half its width, its height, and how far its tip bends aside. */
export type Tongue = readonly [x: number, y: number, half: number, h: number, sway: number]

/** Tongues that burn together: each colour, from the rim to the core, is one shape of them all. */
export function blaze(g: Context, [rim, body, core]: readonly string[], tongues: readonly Tongue[]): void {
  for (const [col, k, up] of [
    [rim, 1, 1],
    [body, 0.78, 0.74],
    [core, 0.5, 0.42],
  ] as const) {
    g.fillStyle = col
    g.beginPath()
    for (const [x, y, half, h, sway] of tongues) {
      const [w, top] = [half * k, h * up]
      g.moveTo(x - w, y)
      g.bezierCurveTo(x - 1.25 * w, y - 0.4 * top, x - 0.1 * w - 0.5 * sway, y - 0.5 * top, x + sway * up, y - top)
      g.bezierCurveTo(x + 0.5 * w + 0.3 * sway, y - 0.62 * top, x + 1.3 * w, y - 0.42 * top, x + w, y)
      g.quadraticCurveTo(x, y + 0.5 * w, x - w, y)
    }
    g.fill()
  }
}
