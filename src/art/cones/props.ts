// Things that are seen on more than one card.
import { dark, light } from '../colours.ts'
import type { Points } from '../pen.ts'
import type { ConeBrush } from './brush.ts'
import { arc, diamond, each, scaled, trace } from './curves.ts'
import { polar, spindle } from './pens.ts'

export const GOLD = '#e0b04c'
export const GOLD_LIGHT = '#ffe8a0'
export const GOLD_DARK = '#8a5a22'

/**
 * A closed ring of points with a single radius, for a path such as the clip in `planet`, where a
 * filled ellipse won't do.
 */
export const oval = (x: number, y: number, r: number): number[] => arc(x, y, r, r, 0, 2 * Math.PI, 40)

/** A ball lit from the upper left. */
export function orb(b: ConeBrush, x: number, y: number, r: number, colour: string): void {
  // The darkest disc goes first and at full size. The next one is 0.84 r wide and shifted by 0.1
  // r, so a dark rim of 0.26 r is left on the right but only 0.06 r on the left.
  b.ell(dark(colour, 0.4), x, y, r, r)
  b.ell(colour, x - 0.1 * r, y - 0.1 * r, 0.84 * r, 0.84 * r)
  b.ell(light(colour, 0.3), x - 0.25 * r, y - 0.28 * r, 0.5 * r, 0.46 * r)
  b.ell(light(colour, 0.85), x - 0.38 * r, y - 0.42 * r, 0.2 * r, 0.14 * r, -0.7)
}

export function planet(b: ConeBrush, x: number, y: number, r: number, colour: string): void {
  b.at(x, y, { turn: -0.35 }, () => {
    b.ell(dark(colour, 0.5), 0, 0, r, r)
    // The lit disc is as large as the dark one but lies about 0.32 r to the upper left, which
    // leaves a dark crescent at the lower right. Without the clip it would stick out on the other
    // side.
    b.clipped(oval(0, 0, r), () => {
      b.ell(colour, -0.2 * r, -0.25 * r, r, r)
      // This `y` hides the parameter: it is a share of `r`, measured from the planet's centre.
      for (const y of [-0.9, -0.5, -0.05]) b.line(light(colour, 0.35), arc(-0.2 * r, y * r, r, 0.3 * r, 0.3, Math.PI), 0.14 * r)
    })
  })
}

/** Each as x, y and size. */
export function bubbles(b: ConeBrush, colour: string, places: Points): void {
  for (const [x, y, r] of each(places, 3)) {
    b.ell('rgba(220,240,255,0.18)', x, y, r, r)
    b.ring(colour, x, y, r, r, 0.7)
    // Angles 3.5 to 4.5 run from the left almost to the top, so the glint sits at the upper left.
    b.line('#ffffff', arc(x, y, 0.65 * r, 0.65 * r, 3.5, 4.5, 5), 0.2 * r)
  }
}

/** A cut stone with these corners. */
export function gem(b: ConeBrush, colour: string, corners: Points): void {
  const points = each(corners, 2)
  // The mean of the corners, from which the flat top is shrunk and the direction of each facet is
  // taken.
  const [x, y] = points.reduce(([sx, sy], [px, py]) => [sx + px / points.length, sy + py / points.length], [0, 0])
  const table = scaled(corners, x, y, 0.48)
  const inner = each(table, 2)
  for (const [i, from] of points.entries()) {
    const next = (i + 1) % points.length
    const to = points[next]!
    // The direction from the centre to the middle of the edge, doubled, which leaves the angle as
    // it is. The cosine peaks at -2.1, the upper left: a top edge at -1.57 gives 0.86 and is
    // lightened by 0.69, a bottom edge at 1.57 gives -0.86 and is darkened by 0.39.
    const facing = Math.cos(Math.atan2(from[1] + to[1] - 2 * y, from[0] + to[0] - 2 * x) + 2.1)
    const tone = facing > 0 ? light(colour, 0.8 * facing) : dark(colour, -0.45 * facing)
    // The inner corners follow in reverse, so that the outline of the facet doesn't cross itself.
    b.shape(tone, light(colour, 0.7), [...from, ...to, ...inner[next]!, ...inner[i]!], 0.5)
  }
  b.shape(light(colour, 0.25), light(colour, 0.9), table, 0.5)
}

/** Each as x, y and size. */
export function roses(b: ConeBrush, colour: string, places: Points): void {
  const deep = dark(colour, 0.5)
  for (const [x, y, r] of each(places, 3)) {
    // Drawn for a size of 6 and scaled from there. The turn comes from `x`, so neighbours differ
    // while the same place gives the same rose each time.
    b.at(x, y, { scale: r / 6, turn: Math.sin(x) }, () => {
      for (const side of [-1, 1]) b.poly('#3e7a48', spindle([0, 2, 6 * side, 3, 10 * side, 6], 2))
      for (let i = 0; i < 5; i++) b.ell(dark(colour, 0.22), ...polar(0, 0, 1.257 * i, 3), 3.2, 3.2)
      b.ell(colour, -0.3, -0.4, 4.3, 4)
      // A spiral of nearly two turns, 12 radians, whose radius grows from 0.3 to 4.1.
      b.line(
        deep,
        trace(24, (t) => polar(0, -0.5, 12 * t, 0.3 + 3.8 * t)),
        0.65,
      )
      b.line(light(colour, 0.55), arc(0, -0.4, 4.6, 4.4, 3.5, 4.8, 5), 0.7)
    })
  }
}

/**
 * A heart of size 1, computed once. The minus turns it upright, as y runs down: the notch is at
 * -5/16 and the tip at 17/16.
 */
const HEART = trace(28, (t) => {
  const angle = 2 * Math.PI * t
  return [
    Math.sin(angle) ** 3,
    -(13 * Math.cos(angle) - 5 * Math.cos(2 * angle) - 2 * Math.cos(3 * angle) - Math.cos(4 * angle)) / 16,
  ]
})

/** Each as x, y and size. */
export function hearts(b: ConeBrush, colour: string, places: Points): void {
  for (const [x, y, r] of each(places, 3)) {
    b.at(x, y, { scale: r, turn: 0.3 * Math.sin(x) }, () => b.poly(colour, HEART))
    // Painted outside the turn, so the shine stays at the upper left however the heart leans.
    b.ell(light(colour, 0.7), x - 0.45 * r, y - 0.3 * r, 0.2 * r, 0.2 * r)
  }
}

export function coin(b: ConeBrush, x: number, y: number, r: number, colour = GOLD): void {
  b.ell(dark(colour, 0.5), x + 0.15 * r, y + 0.12 * r, r, r)
  b.ell(light(colour, 0.5), x, y, r, r)
  b.ell(colour, x, y, 0.75 * r, 0.75 * r)
  b.twinkle(x, y, 0.6 * r, light(colour, 0.8))
}

/** Open and full of gold. It stands on (x, y), 56 units wide until it is scaled. */
export function chest(b: ConeBrush, x: number, y: number, scale: number): void {
  // From back to front: lid, lining, gold, then the box, whose front hides the lower half of the
  // heap.
  b.at(x, y, { scale }, () => {
    b.shape('#3a2014', GOLD, [-26, -28, -30, -50, -24, -56, 24, -56, 30, -50, 26, -28], 2.2)
    b.poly('#8a2c34', [-22, -30, -25, -50, 25, -50, 22, -30])
    b.ell(GOLD, 0, -28, 26, 11)
    // The coins follow an arch from -30 at the ends to -37 in the middle, with every second one 3
    // units lower.
    for (let i = 0; i < 9; i++) coin(b, 5.4 * i - 21.6, -30 - 7 * Math.sin((Math.PI * i) / 8) + 3 * (i % 2), 3.4)
    gem(b, '#58d8e8', diamond(9, -40, 4, 5))
    b.rect('#7e4e28', -28, -28, 56, 28)
    for (const seam of [-19, -10]) b.rect('#4e2c18', -28, seam, 56, 0.8)
    for (const strap of [-28, 23]) b.rect(GOLD, strap, -28, 5, 28)
    b.rect(GOLD_LIGHT, -28, -28, 56, 3)
    b.rect(GOLD_DARK, -28, -3, 56, 3)
    b.shape(GOLD_LIGHT, GOLD_DARK, [-5, -26, 5, -26, 5, -16, 0, -12, -5, -16])
    b.line('#3a2014', [0, -22, 0, -17], 1.8)
  })
}

/** A written sheet around (x, y), 8 by 10 units until it is scaled. */
export function paper(b: ConeBrush, x: number, y: number, turn: number, scale = 1): void {
  b.at(x, y, { turn, scale }, () => {
    b.shape('#f8f2e0', '#a89c88', [-4, -5, 4, -5, 4, 3, 2, 5, -4, 5], 0.3)
    for (let i = 0; i < 3; i++) b.rect('#8a8478', -2.8, -3 + 2.3 * i, 5.6 - i, 0.6)
  })
}

/** It stands on (x, y), 18 units wide until it is scaled. */
export function mug(b: ConeBrush, x: number, y: number, scale: number, colour: string): void {
  b.at(x, y, { scale }, () => {
    // The handle comes first, so that the body covers its inner side.
    b.ring(dark(colour, 0.2), 10, -9, 4.4, 4.6, 2.2)
    // The arc runs from right to left through (0, 0), on from the top right corner, which gives
    // the mug a round foot on its standing point.
    b.poly(colour, [-9, -17, 9, -17, ...arc(0, -3, 8.6, 3, 0, Math.PI)])
    b.poly(dark(colour, 0.22), [4, -17, 9, -17, 8.6, -3, 4, -0.4])
    b.line(light(colour, 0.55), [-6, -12, -6, -5], 1.3)
    b.ell(light(colour, 0.5), 0, -17, 9, 2.8)
    b.ell('#5a2c1c', 0, -16.8, 7.4, 1.9)
  })
}

/** A rose of two shades with a pale fold. */
export function rose(b: ConeBrush, x: number, y: number, r: number, petal: string, edge: string): void {
  // A simpler flower than those of `roses`: three strokes without leaves or turn. The fold's line
  // keeps its width of 0.5 at any `r`.
  b.ell(edge, x, y, r, 0.88 * r)
  b.ell(petal, x - 0.18 * r, y - 0.14 * r, 0.7 * r, 0.6 * r)
  b.ring('#ffd8e6', x, y - 0.05 * r, 0.35 * r, 0.28 * r, 0.5)
}
