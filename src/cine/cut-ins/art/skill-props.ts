// The tools, weapons and marks of the skills' films. `rot` 0 points to the right, `a` is an opacity.
import type { Context } from '../../../art/canvas.ts'
import { hx, rgba } from '../../../art/numbers.ts'
import { ell, line, path, placed, poly, rect, ring } from '../../../art/shapes.ts'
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

/** A small case with two dials, whose needles point along `spin`. */
export function drawCase(g: Context, x: number, y: number, spin: number, heat: number): void {
  const leather = '#3a1a1c'
  const band = '#c8a050'
  const handle = '#1a0c0e'
  rect(g, leather, x - 8, y - 6, 16, 12)
  rect(g, band, x - 8, y - 6, 16, 2)
  rect(g, handle, x - 2, y - 9, 4, 3)
  for (const dial of [x - 4, x + 4]) {
    ring(g, rgba('#ffb060', 0.5 + 0.5 * heat), 1, dial, y + 1, 3)
    ray(g, '#ffd080', 1, dial, y + 1, spin, 3)
  }
  shine(g, x, y, 14 + 10 * heat, HEAT, 0.5 * heat)
}

export function caseWeapon(g: Context, x: number, y: number, spin: number, heat: number): void {
  placed(g, x, y, 0, 1.8, () => drawCase(g, 0, 0, spin, heat))
}

/** Held at the point, with a shaft `len` long. */
export function shovel(g: Context, x: number, y: number, rot: number, len: number, heat: number): void {
  const wood = '#6a4a2a'
  const gleam = '#c8c8d0'
  placed(g, x, y, rot, 1, () => {
    line(g, wood, 3, 0, 0, len, 0)
    poly(g, STEEL, [len, -7, len + 14, -6, len + 22, 0, len + 14, 6, len, 7])
    line(g, gleam, 1, len + 2, -3, len + 16, -2)
    shine(g, len + 12, 0, 14 + 16 * heat, HEAT, 0.7 * heat)
  })
}

export function bat(g: Context, x: number, y: number, rot: number): void {
  const grip = '#2a2a34'
  const gleam = '#d8d8e0'
  placed(g, x, y, rot, 1, () => {
    poly(g, '#1c1c28', [-13, -3, 0, -3, 42, -5.5, 48, -4, 48, 4, 42, 5.5, 0, 3, -13, 3])
    poly(g, '#b4b8c8', [0, -2, 42, -4.5, 47, -3, 47, 3, 42, 4.5, 0, 2])
    poly(g, STEEL, [0, 0.5, 47, 1, 47, 3, 42, 4.5, 0, 2])
    rect(g, grip, -12, -2, 12, 4)
    line(g, gleam, 1, 8, -1, 42, -2)
  })
}

/** A photographer's camera, with its lens at the point and to the left; to the right with `turned`. */
export function handCamera(g: Context, { x, y }: Point, s: number, turned = false): void {
  placed(g, x, y, 0, s, () => {
    if (turned) g.scale(-1, 1)
    rect(g, '#2a2c3a', -3, -8, 20, 13)
    rect(g, '#d8dce8', -3, -8, 20, 3)
    rect(g, '#ff7ab8', 11, -10, 4, 2)
    ell(g, '#14141c', 1, 0, 5, 5)
    ell(g, '#8adfff', 0, 0, 3, 3)
  })
}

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

/** Every rod flips five times while `k` runs from 0 to 1. */
export function abacus(g: Context, x: number, y: number, k: number): void {
  const frame = '#3a2a1a'
  const field = '#1a1008'
  const beam = '#5a4a2a'
  const rod = '#8a7a5a'
  const bead = '#e0c060'
  rect(g, frame, x - 18, y - 12, 36, 24)
  rect(g, field, x - 16, y - 10, 32, 20)
  rect(g, beam, x - 16, y - 2, 32, 1)
  for (let i = 0; i < 5; i++) {
    const rodX = x - 13 + 6.5 * i
    const raised = (i + Math.floor(5 * k)) % 2
    line(g, rod, 1, rodX, y - 10, rodX, y + 10)
    for (const top of raised ? [-8, 2] : [-5, 5]) rect(g, bead, rodX - 2, y + top, 4, 3)
  }
}

/** A game's tile; `face` is how clearly its two dots show. */
export function tile(g: Context, x: number, y: number, w: number, h: number, face: number, a: number): void {
  const back = '#2a6a4a'
  const ivory = '#f4f0e4'
  const dot = 0.2 * w
  rect(g, rgba(back, a), x - w / 2 - 1, y - h / 2 + 2, w + 2, h)
  rect(g, rgba(ivory, a), x - w / 2, y - h / 2, w, h)
  ell(g, rgba('#2a8a5a', a * face), x, y - 0.18 * h, dot, dot)
  ell(g, rgba('#c03040', a * face), x, y + 0.18 * h, dot, dot)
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

export function talisman(g: Context, x: number, y: number, rot: number, a: number): void {
  const paper = rgba('#f0d870', a)
  const glyph = rgba('#c03030', a)
  placed(g, x, y, rot, 1, () => {
    rect(g, paper, -5, -10, 10, 20)
    rect(g, glyph, -3, -7, 6, 1)
    rect(g, glyph, -1, -6, 2, 12)
    rect(g, glyph, -3, 3, 6, 1)
  })
}

export function bottle(g: Context, x: number, y: number, rot: number, col: string): void {
  const neck = '#d8d0c0'
  const cork = '#8a5a3a'
  placed(g, x, y, rot, 1, () => {
    ell(g, rgba(col, 0.9), 0, 0, 4, 5)
    rect(g, neck, -1.5, -8, 3, 4)
    rect(g, cork, -2, -10, 4, 2)
    rect(g, rgba(WHITE, 0.6), -2, -2, 1, 3)
  })
}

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
  const steel = '#c8d0d8'
  rect(g, steel, -14 - 22 * full, -1, 16 + 22 * full, 3)
  rect(g, steel, -16 - 22 * full, -6, 3, 13)
  rect(g, '#dcf4ec', 0, -7, 46, 15)
  rect(g, '#38d070', 44 - 42 * full, -5, 42 * full, 11)
  for (let mark = 8; mark < 44; mark += 7) rect(g, '#14382a', mark, -7, 1, 5)
  rect(g, steel, -2, -10, 3, 21)
  rect(g, steel, 46, -3, 5, 7)
  line(g, '#ffffff', 1, 51, 0.5, 76, 0.5)
}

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
