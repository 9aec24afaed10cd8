// What both films of Zhiragan show.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { ell } = Kit

export function cloud(g: Context, x: number, y: number, s: number, top: string, under: string): void {
  for (const [ink, down] of [
    [under, 3],
    [top, 0],
  ] as const) {
    for (const [dx, dy, r] of [
      [-24, 3, 9],
      [-10, -3, 13],
      [9, -1, 12],
      [24, 4, 8],
    ]) {
      ell(g, ink, x + s * dx, y + s * (dy + down), 1.3 * s * r, 0.8 * s * r)
    }
  }
}
