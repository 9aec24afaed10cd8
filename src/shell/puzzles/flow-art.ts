// How the modules, conduits and devices of the magnetic flow puzzle look.
import type { Context } from '../../art/canvas.ts'
import { mix } from '../../art/colours.ts'
import { SS } from '../../art/pen.ts'
import { pixelArt } from '../../art/pixel-art.ts'
import { ell, glow, outlines, path, poly, rect } from '../../art/shapes.ts'
import { drawThing } from '../thing-picture.ts'

/** From the middle of a module to the middle of a side, for one whose corners are 1 away. */
export const SIDE = Math.sqrt(3) / 2

/** The point so far away in the direction of a side. */
export function toward(x: number, y: number, side: number, far: number): [number, number] {
  const angle = (-90 + 60 * side) * (Math.PI / 180)
  return [x + Math.cos(angle) * far, y + Math.sin(angle) * far]
}

/** Its corners, clockwise or the other way round. */
function hexagon(r: number, way: 1 | -1 = 1): number[] {
  return [0, 1, 2, 3, 4, 5].flatMap((i) => [r * Math.cos((i * Math.PI) / 3), way * r * Math.sin((i * Math.PI) / 3)])
}

/** Paints around the middle of a module with corners `r` away. */
function drawInHexagon(c: Context, key: string, x: number, y: number, r: number, paint: (g: Context) => void): void {
  drawThing(c, `flow ${key}`, x - r, y - r, 2 * r, 2 * r, (g) => {
    g.translate(r, r)
    paint(g)
  })
}

/** The same in flat colours, for what lies deep and catches no light. */
function drawFlat(c: Context, key: string, x: number, y: number, r: number, paint: (g: Context) => void): void {
  const draw = (_: unknown, g: Context): void => {
    g.scale(SS, SS)
    g.translate(r, r)
    paint(g)
  }
  c.drawImage(pixelArt(`flow|${key}|${r}`, 2 * r, 2 * r, draw, false), x - r, y - r)
}

export function drawPlate(c: Context, x: number, y: number, r: number, fixed: boolean, on: boolean): void {
  const frame = on ? '#f0d080' : fixed ? '#b43c40' : '#4a5a98'
  const bed = fixed ? '#33182e' : on ? '#2a3670' : '#141b40'
  drawFlat(c, `bed ${bed}`, x, y, r, (g) => {
    poly(g, bed, hexagon(r - 2))
    poly(g, mix(bed, '#8ea4ff', 0.08), hexagon(r - 8))
  })
  drawInHexagon(c, `frame ${frame}`, x, y, r, (g) => outlines(g, frame, [hexagon(r - 1), hexagon(r - 5, -1)]))
}

/** The conduits of a module, to each side whose bit is in `mask`; turned by `spin` radians on the way there. */
export function drawConduits(c: Context, x: number, y: number, r: number, mask: number, lit: boolean, spin: number): void {
  const arms = (g: Context, col: string, wide: number): void => {
    for (let side = 0; side < 6; side++) {
      if (mask & (1 << side)) path(g, col, wide * r, [0, 0, ...toward(0, 0, side, SIDE * r - 4)])
    }
    ell(g, col, 0, 0, (wide * r) / 2, (wide * r) / 2)
  }
  c.save()
  c.translate(x, y)
  c.rotate(spin)
  if (lit) glow(c, 0, 0, r, '#ffb840', 0.5)
  drawInHexagon(c, `conduits ${mask} ${lit}`, 0, 0, r, (g) => arms(g, lit ? '#b5792c' : '#7f8cb6', 0.42))
  drawFlat(c, `channel ${mask} ${lit}`, 0, 0, r, (g) => arms(g, lit ? '#fff0a0' : '#262f5a', 0.15))
  c.restore()
}

/** A cable from a module to the device beside the board: the one that gives the power, or one that waits for it. */
export function drawDevice(
  c: Context,
  x: number,
  y: number,
  cable: readonly number[],
  kind: 'source' | 'lamp',
  lit: boolean,
): void {
  c.save()
  c.lineJoin = 'round'
  path(c, '#080b1c', 11, cable)
  path(c, lit ? '#b07c30' : '#6a7598', 8, cable)
  path(c, lit ? '#fff0a0' : '#303a62', 3, cable)
  c.restore()
  drawThing(c, `flow ${kind} ${lit}`, x - 21, y - 27, 42, 54, (g) => {
    rect(g, '#59648e', 0, 0, 42, 54)
    rect(g, '#141a3c', 5, 5, 32, 44)
    if (kind === 'source') {
      for (const at of [10, 21, 32]) rect(g, '#d8782c', 10, at, 22, 7)
      poly(g, '#fff0a0', [24, 8, 13, 29, 20, 29, 17, 46, 30, 23, 22, 23])
      return
    }
    rect(g, '#8590b4', 14, 34, 14, 10)
    ell(g, lit ? '#ffdf6a' : '#4a5888', 21, 22, 12, 13)
    if (lit) ell(g, '#fffbe0', 20, 20, 6, 7)
  })
  if (lit) glow(c, x, y - 4, 44, kind === 'lamp' ? '#ffe27a' : '#ff9a3c', kind === 'lamp' ? 0.7 : 0.35)
}
