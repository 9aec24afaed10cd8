// Colours as the pixels of a canvas hold them: opacity, blue, green and red, eight bits each.
import { INK, rgb } from './colours.ts'

export const OPAQUE = 0xff000000

const [inkRed, inkGreen, inkBlue] = rgb(INK)

export function pixelOf(colour: string): number {
  const [red, green, blue] = rgb(colour)
  return (OPAQUE | (blue << 16) | (green << 8) | red) >>> 0
}

/** A pixel blended toward the ink by `share`, for an outline beside it. */
export function inked(pixel: number, share: number): number {
  const toward = (from: number, ink: number): number => Math.round(from + (ink - from) * share)
  const red = toward(pixel & 255, inkRed)
  const green = toward((pixel >> 8) & 255, inkGreen)
  const blue = toward((pixel >> 16) & 255, inkBlue)
  return (OPAQUE | (blue << 16) | (green << 8) | red) >>> 0
}
