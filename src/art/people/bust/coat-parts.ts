// Shades and collars that several garments of the bust share.
import type { Pen, Points } from '../../pen.ts'
import type { Colour } from '../look.ts'
import { line } from '../shapes.ts'

/** The shadow of the head at the base of the neck. */
export const NECK_BASE: Points = [25, 48.6, 39, 48.6, 36, 50.6, 28, 50.6]

/** The side of the shoulder that lies away from the light: bare, under a broad coat, a long one, a short one. */
export const BARE_SHADE: Points = [49, 50.5, 59, 55, 62, 64, 52, 64]
export const WIDE_SHADE: Points = [64, 64, 63.5, 55, 57.5, 50.2, 54, 51.6, 52.5, 64]
export const LONG_SHADE: Points = [44, 49.4, 49, 50.5, 59, 55, 62, 64, 47, 64, 44.6, 57]
export const SHORT_SHADE: Points = [49, 50.5, 59, 55, 62, 64, 52, 64, 47, 54]
export const LEFT_LIGHT: Points = [3, 57, 8, 51.6, 13, 50.4, 8, 54.4]

/** A collar that stands round the neck, between two lines, wider at its foot. */
export function standing(
  p: Pen,
  colour: Colour,
  top: readonly [left: number, right: number, y: number],
  foot: readonly [left: number, right: number, y: number],
): Points {
  const shape = [top[0], top[2], top[1], top[2], foot[1], foot[2], foot[0], foot[2]]
  p.poly(colour, shape)
  return shape
}

/** The part of a shape right or left of a line. */
export function partOf(p: Pen, colour: Colour, shape: Points, from: number, to: number): void {
  p.clipPoly(shape, () => p.rect(colour, from, 0, to - from, 66))
}

export function bandOf(p: Pen, colour: Colour, shape: Points, from: number, to: number): void {
  p.clipPoly(shape, () => p.rect(colour, -2, from, 68, to - from))
}

/** A crossed lace. */
export function lacing(p: Pen, colour: Colour, x: number, y: number, w: number, h: number, thick = 0.9): void {
  line(p, colour, [x - w / 2, y, x + w / 2, y + h], thick)
  line(p, colour, [x + w / 2, y, x - w / 2, y + h], thick)
}

export const METAL = '#c8ccd4'
export const GOLD = '#d8b050'
