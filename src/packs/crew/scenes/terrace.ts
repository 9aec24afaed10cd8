// What the pictures of the sky city share.
import * as K from '../../../cine/pictures/kit.ts'

export const CEDAR = '#8a5a3a'

export function terraceFloor(g: K.Context, top: string, bottom: string, seam: string): void {
  K.fade(g, 160, K.LH, top, bottom)
  K.floorLines(g, 160, seam, 8, 16, 58)
  for (let i = 1; i <= 4; i++) {
    const y = 160 + 80 * (i / 5) ** 1.5
    K.line(g, seam, 1, 0, y, K.LW, y)
  }
}

/** A far tower behind the railing; its roof juts out by `eaves` and rises by `rise`. */
export function pagoda(
  g: K.Context,
  x: number,
  w: number,
  h: number,
  wall: string,
  roof: string,
  eaves: number,
  rise: number,
): void {
  const top = 140 - h
  K.rect(g, wall, x, top, w, h)
  K.poly(g, roof, [x - eaves, top, x + w / 2, top - rise, x + w + eaves, top])
}

/** `half` is half its length. */
export function skyBoat(g: K.Context, x: number, y: number, half: number, cabin: string): void {
  const depth = Math.floor(half / 3)
  const keel = Math.round(0.77 * half)
  K.poly(g, CEDAR, [x - half, y, x + half, y, x + keel, y + depth, x - keel, y + depth])
  K.rect(g, cabin, x - 3, y - 5, 6, 5)
}
