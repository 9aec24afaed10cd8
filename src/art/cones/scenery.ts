import { dark, light } from '../colours.ts'
import type { Points } from '../pen.ts'
import type { ConeBrush } from './brush.ts'
import { each, rounded } from './curves.ts'
import { faint, scatter, spindle } from './pens.ts'

export type Box = readonly [x: number, y: number, w: number, h: number]

/** The sky and the light behind the subject. */
export function backdrop(b: ConeBrush, stops: readonly string[], lit: string, x = 50, y = 60): void {
  b.sky(stops)
  faint(b, 0.75, () => b.glow(x, y, 72, lit))
}

/** All that lies under a skyline. */
export const land = (b: ConeBrush, colour: string, skyline: Points): void => b.poly(colour, [...skyline, 100, 140, 0, 140])

export const hills = (b: ConeBrush, colour: string, skyline: Points): void => land(b, colour, rounded(skyline, false))

export function moon(b: ConeBrush, x: number, y: number, r: number, colour: string): void {
  faint(b, 0.7, () => b.glow(x, y, 3 * r, colour))
  b.ell(colour, x, y, r, r)
  for (const [dx, dy, size] of each([0.3, -0.35, 0.22, -0.4, 0.1, 0.16, 0.2, 0.45, 0.26, -0.2, -0.55, 0.1], 3)) {
    b.ell(dark(colour, 0.12), x + dx * r, y + dy * r, size * r, size * r)
  }
}

export function sun(b: ConeBrush, x: number, y: number, r: number, colour: string): void {
  b.glow(x, y, 3.4 * r, colour)
  faint(b, 0.35, () => b.ell(colour, x, y, 1.25 * r, 1.25 * r))
  b.ell(light(colour, 0.4), x, y, r, r)
}

/** A shaft of light from the top edge to the bottom one. */
export function beam(b: ConeBrush, from: number, to: number, half: number, colour: string): void {
  faint(b, 0.13, () => {
    for (const wide of [half, 0.6 * half])
      b.poly(colour, [from - wide / 6, 0, from + wide / 6, 0, to + wide, 140, to - wide, 140])
  })
}

/** Heaped clouds, each as x, y and size. */
export function clouds(b: ConeBrush, colour: string, shade: string, places: Points): void {
  for (const [x, y, r] of each(places, 3)) {
    b.cloud(shade, x, y + 0.22 * r, r)
    b.cloud(colour, x - 0.1 * r, y, 0.92 * r)
    b.ell(colour, x - 0.1 * r, y - 0.55 * r, 0.8 * r, 0.7 * r)
  }
}

/** Each as x, y and size. For the back layer, like every light. */
export function glints(b: ConeBrush, colour: string, places: Points): void {
  for (const [x, y, r] of each(places, 3)) {
    faint(b, 0.7, () => b.glow(x, y, 2.2 * r, colour))
    b.twinkle(x, y, r, light(colour, 0.6))
  }
}

/** Level streaks: light on water, fog, far clouds. */
export function streaks(b: ConeBrush, count: number, seed: number, colour: string, box: Box, half = 7): void {
  scatter(count, seed, box, (x, y, i) => {
    const reach = half * (0.6 + 0.3 * (i % 3))
    b.poly(colour, spindle([x - reach, y, x, y, x + reach, y], 0.1 * half))
  })
}

export const FIRE = ['#e0381a', '#ff9428', '#ffe890'] as const

const TONGUES = rounded([
  0, 0.06, -0.36, -0.06, -0.36, -0.4, -0.26, -0.7, -0.16, -0.44, -0.12, -0.76, 0.12, -1.2, 0.1, -0.66, 0.2, -0.46, 0.32, -0.72,
  0.38, -0.3, 0.32, -0.04,
])

/** It stands on (x, y). Its tones go from the outside in. */
export function flame(b: ConeBrush, x: number, y: number, height: number, tones: readonly string[] = FIRE, turn = 0): void {
  for (const [i, tone] of tones.entries()) {
    b.at(x, y, { scale: height * (1 - 0.29 * i), flip: i === 1, turn }, () => b.poly(tone, TONGUES))
  }
}

/** A floor or a table of planks, from `y` down. */
export function boards(b: ConeBrush, y: number, colour: string): void {
  b.rect(colour, 0, y, 100, 140 - y)
  b.ell(light(colour, 0.08), 50, y + 16, 52, 14)
  for (let x = -4; x < 110; x += 12) b.line(dark(colour, 0.35), [x, y, 50 + (x - 50) * 1.7, 140], 0.5)
  b.rect(light(colour, 0.25), 0, y, 100, 1.2)
}
