// Land, sky and weather that many scenes share.
import { hash } from '../../core/math.ts'
import { dark, light } from '../colours.ts'
import type { Points } from '../pen.ts'
import type { ConeBrush } from './brush.ts'
import { arc, band, each, mirrored, rounded } from './curves.ts'
import { faint, polar, scatter, spindle, tapered } from './pens.ts'

export type Box = readonly [x: number, y: number, w: number, h: number]

export const WHOLE_CARD: Box = [0, 0, 100, 140]

/** The sky and the light behind the subject. */
export function backdrop(b: ConeBrush, stops: readonly string[], lit: string, x = 50, y = 60): void {
  b.sky(stops)
  faint(b, 0.75, () => b.glow(x, y, 72, lit))
}

/** All that lies under a skyline. */
export const land = (b: ConeBrush, colour: string, skyline: Points): void => b.poly(colour, [...skyline, 100, 140, 0, 140])

export const hills = (b: ConeBrush, colour: string, skyline: Points): void => land(b, colour, rounded(skyline, false))

/** Peaks, each as x and y, lit from the left. */
export function mountains(b: ConeBrush, colour: string, cap: string, peaks: Points): void {
  for (const [x, y] of each(peaks, 2)) {
    b.at(x, y, {}, () => {
      b.poly(colour, [0, 0, 70, 90, -70, 90])
      b.poly(cap, [0, 0, 9, 11.6, 4, 9, 1, 14, -3, 9, -9, 11.6])
      b.poly('rgba(20,16,56,0.3)', [0, 0, 70, 90, 10, 90, 1, 24, 4, 16])
    })
  }
}

export function moon(b: ConeBrush, x: number, y: number, r: number, colour: string): void {
  faint(b, 0.7, () => b.glow(x, y, 3 * r, colour))
  b.ell(colour, x, y, r, r)
  for (const [dx, dy, size] of each([0.3, -0.35, 0.22, -0.4, 0.1, 0.16, 0.2, 0.45, 0.26, -0.2, -0.55, 0.1], 3)) {
    b.ell(dark(colour, 0.12), x + dx * r, y + dy * r, size * r, size * r)
  }
}

/** It opens to the upper right until it is turned. */
export function crescent(b: ConeBrush, x: number, y: number, r: number, colour: string, turn = 0): void {
  faint(b, 0.35, () => b.glow(x, y, 2.6 * r, colour))
  b.at(x, y, { turn: turn - 0.5, scale: r }, () => {
    const back = arc(0, 0, 1, 1, 1.1, 5.18, 28)
    b.poly(dark(colour, 0.15), band(back, arc(0.45, 0, 0.89, 0.89, 1.57, 4.71, 28)))
    b.poly(colour, band(back, arc(0.45, 0, 1.08, 0.89, 1.57, 4.71, 28)))
  })
}

export function sun(b: ConeBrush, x: number, y: number, r: number, colour: string): void {
  b.glow(x, y, 3.4 * r, colour)
  faint(b, 0.35, () => b.ell(colour, x, y, 1.25 * r, 1.25 * r))
  b.ell(light(colour, 0.4), x, y, r, r)
}

export function rays(b: ConeBrush, x: number, y: number, count: number, colour: string, opacity = 0.14): void {
  const step = (2 * Math.PI) / count
  faint(b, opacity, () => {
    for (let i = 0; i < count; i++) b.poly(colour, [x, y, ...polar(x, y, i * step, 180), ...polar(x, y, (i + 0.45) * step, 180)])
  })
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

export function sparkles(b: ConeBrush, count: number, seed: number, colour: string, box: Box = [4, 4, 92, 100]): void {
  scatter(count, seed, box, (x, y, i) => glints(b, colour, [x, y, 1.6 + 0.8 * (i % 3)]))
}

/** Snow, embers, spores: round and of three sizes. */
export function motes(b: ConeBrush, count: number, seed: number, colour: string, box = WHOLE_CARD): void {
  scatter(count, seed, box, (x, y, i) => b.ell(colour, x, y, 0.45 + 0.25 * (i % 3), 0.45 + 0.25 * (i % 3)))
}

export function petals(b: ConeBrush, count: number, seed: number, colour: string, size = 2.4, box = WHOLE_CARD): void {
  scatter(count, seed, box, (x, y, i) => {
    b.at(x, y, { turn: i, scale: size }, () => b.poly(light(colour, 0.2 * (i % 3)), spindle([-1, 0, 0, 0.4, 1, 0], 0.45)))
  })
}

/** Level streaks: light on water, fog, far clouds. */
export function streaks(b: ConeBrush, count: number, seed: number, colour: string, box: Box, half = 7): void {
  scatter(count, seed, box, (x, y, i) => {
    const reach = half * (0.6 + 0.3 * (i % 3))
    b.poly(colour, spindle([x - reach, y, x, y, x + reach, y], 0.1 * half))
  })
}

export function grass(b: ConeBrush, count: number, seed: number, colour: string, box: Box): void {
  scatter(count, seed, box, (x, y) => {
    for (const lean of [-2.4, 0.4, 2.6]) b.poly(colour, [x - 0.7, y, x + lean, y - 6 + Math.abs(lean) / 2, x + 0.7, y])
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

export function lightning(b: ConeBrush, colour: string, path: Points, width = 1.6): void {
  faint(b, 0.25, () => b.line(colour, path, 3 * width))
  b.line(colour, path, width)
  b.line('#ffffff', path, 0.35 * width)
}

/** Small zigzags, each as x and y. */
export function sparks(b: ConeBrush, colour: string, places: Points): void {
  for (const [x, y] of each(places, 2)) lightning(b, colour, [x, y, x + 4, y + 4, x + 1, y + 6, x + 5, y + 12], 0.9)
}

/** A floor or a table of planks, from `y` down. */
export function boards(b: ConeBrush, y: number, colour: string): void {
  b.rect(colour, 0, y, 100, 140 - y)
  b.ell(light(colour, 0.08), 50, y + 16, 52, 14)
  for (let x = -4; x < 110; x += 12) b.line(dark(colour, 0.35), [x, y, 50 + (x - 50) * 1.7, 140], 0.5)
  b.rect(light(colour, 0.25), 0, y, 100, 1.2)
}

export const shadow = (b: ConeBrush, x: number, y: number, half: number): void =>
  b.ell('rgba(12,6,24,0.35)', x, y, half, 0.2 * half)

/** Stage curtains, tied back at both sides under a valance. */
export function drapes(b: ConeBrush, colour: string): void {
  for (const side of [(points: Points) => points, mirrored]) {
    for (let fold = 0; fold < 6; fold++) {
      const out = 1 - fold / 6
      const edge = [
        ...rounded([36 * out, 0, 32 * out, 56, 9 * out, 90], false),
        ...rounded([9 * out, 90, 16 * out, 112, 17 * out, 140], false),
      ]
      b.poly(fold % 2 ? dark(colour, 0.35) : light(colour, 0.06 * out), side([...edge, 0, 140, 0, 0]))
    }
    b.line('#ffd880', side([0, 87, 10, 91, 11, 99]), 1.8)
    b.poly('#ffd880', side([11, 97, 13.4, 105, 8.6, 105]))
  }
  for (let x = 10; x < 100; x += 20) {
    b.ell('#e8b858', x, 1, 12, 11)
    b.ell(dark(colour, 0.25), x, 0, 12, 10.4)
    b.ell(colour, x, -1, 9, 7)
  }
}

/** A window of four panes. */
export function casement(b: ConeBrush, [x, y, w, h]: Box, frame: string, pane: string): void {
  b.rect(frame, x - 1.6, y - 1.6, w + 3.2, h + 3.2)
  b.rect(pane, x, y, w, h)
  b.poly(light(pane, 0.3), [x, y + 0.7 * h, x + w, y + 0.1 * h, x + w, y + 0.35 * h, x, y + 0.95 * h])
  b.rect(frame, x + w / 2 - 0.6, y, 1.2, h)
  b.rect(frame, x, y + h / 2 - 0.6, w, 1.2)
}

/** A row of tall houses that stand on `y`, some of their windows lit. */
export function city(b: ConeBrush, y: number, tallest: number, seed: number, wall: string, lit: string): void {
  for (let i = 0; i < 9; i++) {
    const [x, top] = [12 * i - 4, y - tallest * (0.4 + 0.6 * hash(i, seed, 7))]
    b.rect(wall, x, top, 11, y - top)
    for (let j = 0; top + 6 + 5 * Math.floor(j / 3) < y; j++) {
      if (hash(i, j, seed) > 0.6) b.rect(lit, x + 1.6 + 3 * (j % 3), top + 3 + 5 * Math.floor(j / 3), 1.7, 2.2)
    }
  }
}

/** Firs, each as x, y of its foot and height. */
export function firs(b: ConeBrush, colour: string, places: Points): void {
  for (const [x, y, h] of each(places, 3)) {
    b.at(x, y, { scale: h / 10 }, () =>
      b.poly(
        colour,
        [0, -10, 1.6, -6.6, 0.8, -6.6, 2.4, -3.4, 1.4, -3.4, 3.2, 0, -3.2, 0, -1.4, -3.4, -2.4, -3.4, -0.8, -6.6, -1.6, -6.6],
      ),
    )
  }
}

/** A cobweb about (x, y). */
export function web(b: ConeBrush, x: number, y: number, r: number, colour: string, width: number): void {
  const step = Math.PI / 4
  for (let i = 0; i < 8; i++) {
    const angle = (i + 0.5) * step
    b.line(colour, [x, y, ...polar(x, y, angle, 1.5 * r)], width)
    for (const out of [0.28, 0.52, 0.76, 1]) {
      const sag = [
        ...polar(x, y, angle, out * r),
        ...polar(x, y, angle + step / 2, 0.78 * out * r),
        ...polar(x, y, angle + step, out * r),
      ]
      b.line(colour, rounded(sag, false), 0.7 * width)
    }
  }
}

/** Wisps that rise from (x, y). For the back layer. */
export function steam(b: ConeBrush, x: number, y: number, height: number): void {
  faint(b, 0.55, () => {
    for (const side of [-1, 0, 1]) {
      const [from, top] = [x + 0.18 * height * side, y - height * (side ? 0.75 : 1)]
      b.poly(
        '#ffffff',
        tapered(
          [from, y, from, (y + top) / 2, from, top],
          14,
          (t) => 0.045 * height * Math.sin(Math.PI * t),
          (t) => 0.07 * height * Math.sin(7 * t),
        ),
      )
    }
  })
}
