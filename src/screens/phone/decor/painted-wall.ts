// The wallpaper that shows until its picture is decoded: a sunburst with the conductor in its corner.
import { type Context, context2d, mkCanvas } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { lookOf } from '../../../art/people/look-of.ts'
import { ell, poly, rect, ring, vgrad } from '../../../art/shapes.ts'
import { SPEAKERS } from '../../../core/content/speakers.ts'

/**
 * Paints a wallpaper in code at the size of WALL: gradient, rays, emblems, dots over them, and
 * last the portrait, so that the dots don't cover the face. The rays and emblems take their
 * position as arguments, which lets pictures.look.ts place them in its own scene.
 */
export const WALL = { w: 268, h: 464 }

const SUN = { rim: '#f0b030', core: '#ffd860' }
const RAYS = ['rgba(255,120,40,0.2)', 'rgba(255,190,60,0.32)']
const EMBLEMS = [
  [34, 40, 16],
  [226, 120, 18],
  [40, 200, 22],
  [210, 300, 24],
  [60, 400, 20],
] as const

export function sunburst(g: Context, x: number, y: number): void {
  const rim = (angle: number): number[] => [x + 340 * Math.cos(angle), y + 340 * Math.sin(angle)]
  for (let i = 0; i < 28; i++) {
    // The 28 rays start π/14 apart and are π/28 wide, so each gap is as wide as a ray.
    const from = (i * Math.PI) / 14
    poly(g, RAYS[i % 2], [x, y, ...rim(from), ...rim(from + Math.PI / 28)])
  }
}

export function sunEmblem(g: Context, x: number, y: number, r: number): void {
  ring(g, SUN.rim, 2, x, y, r)
  ell(g, SUN.core, x, y, r / 2, r / 2)
  for (let i = 0; i < 12; i++) {
    const angle = (i * Math.PI) / 6
    rect(g, SUN.rim, Math.round(x + 1.35 * r * Math.cos(angle)) - 2, Math.round(y + 1.35 * r * Math.sin(angle)) - 2, 4, 4)
  }
}

function dither(g: Context): void {
  const tile = mkCanvas(4, 4)
  // Dots at (0, 0) and (2, 2) of the tile give staggered rows when it repeats.
  for (const at of [0, 2]) rect(context2d(tile), 'rgba(50,8,6,0.2)', at, at, 1, 1)
  // createPattern can return null; the fill then leaves the picture as it was.
  g.fillStyle = g.createPattern(tile, 'repeat') ?? 'transparent'
  g.fillRect(0, 0, WALL.w, WALL.h)
}

export function paintWall(g: Context): void {
  const { w, h } = WALL
  const sky = [
    [0, '#d8381c'],
    [0.3, '#b82418'],
    [1, '#6a1210'],
  ] as const
  vgrad(g, 0, h, sky, 0, w)
  sunburst(g, 0.62 * w, 56)
  for (const [x, y, r] of EMBLEMS) sunEmblem(g, x, y, r)
  dither(g)
  if (SPEAKERS.hidreskan) Gfx.drawPortrait(g, lookOf('hidreskan'), w - 84, 18, 72)
}
