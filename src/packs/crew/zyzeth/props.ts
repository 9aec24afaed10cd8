// What both films of Zyzeth show.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { poly } = Kit

export const ICE = '#8adfff'

/** Her bare blade, from the hand that holds it. */
export function katana(g: Context, { x, y }: Kit.Point, angle: number): void {
  Kit.placed(g, x, y, angle, 1, () => {
    Kit.rect(g, '#1c2438', -8, -1.5, 15, 3)
    Kit.rect(g, '#d8b060', 6, -4, 2, 8)
    poly(g, '#6a9ac8', [8, -2, 50, -3, 62, -6, 52, 1, 8, 2])
    poly(g, '#f4fcff', [8, -2, 50, -3, 62, -6, 50, -1, 8, 0])
  })
}
