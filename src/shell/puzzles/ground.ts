// What the boards of the puzzles lie on: the floor of a mine, and the plates of a switchboard.
import type { Context } from '../../art/canvas.ts'
import { ell, rect, vgrad } from '../../art/shapes.ts'
import { hash } from '../../core/math.ts'

export const FLOOR = '#2a2434'
/** The board's place in the window. */
export const FIELD = { x: 74, y: 84, w: 492, h: 276 }
/** The same for what is painted once. */
export const GROUND = { bx: FIELD.x, by: FIELD.y, bw: FIELD.w, bh: FIELD.h }

function painted(c: Context, paint: (g: Context) => void): void {
  c.save()
  c.translate(FIELD.x, FIELD.y)
  paint(c)
  vgrad(
    c,
    0,
    FIELD.h,
    [
      [0, 'rgba(4, 5, 14, 0.45)'],
      [0.25, 'rgba(4, 5, 14, 0)'],
      [0.8, 'rgba(4, 5, 14, 0)'],
      [1, 'rgba(4, 5, 14, 0.5)'],
    ],
    0,
    FIELD.w,
  )
  c.restore()
}

export const mineFloor = (c: Context): void =>
  painted(c, (g) => {
    const { w, h } = FIELD
    rect(g, FLOOR, 0, 0, w, h)
    const spot = (i: number, salt: number): [number, number] => [
      Math.floor(hash(i, 1, salt) * w),
      Math.floor(hash(i, 2, salt) * h),
    ]
    for (let i = 0; i < 90; i++) {
      const [x, y] = spot(i, 3)
      ell(g, i % 2 ? 'rgba(70, 60, 86, 0.3)' : 'rgba(16, 12, 24, 0.3)', x, y, 10 + 22 * hash(i, 3, 3), 4 + 8 * hash(i, 4, 3))
    }
    for (let i = 0; i < 240; i++) {
      const [x, y] = spot(i, 5)
      const size = hash(i, 3, 5) > 0.8 ? 4 : 2
      rect(g, '#171220', x, y + 1, size + 1, size)
      rect(g, i % 9 ? '#4c4460' : '#b0683c', x, y, size, size - 1)
    }
    // The wall of rock at the back, and its lamps.
    for (let i = 0; i < 60; i++) {
      const [x, r] = [hash(i, 1, 7) * w, 8 + 9 * hash(i, 2, 7)]
      ell(g, '#120e1a', x, 1, r + 2, r * 0.8 + 2)
      ell(g, i % 2 ? '#3e3650' : '#352e46', x, 0, r, r * 0.8)
    }
    for (const x of [w * 0.16, w * 0.84]) {
      const light = g.createRadialGradient(x, 16, 2, x, 16, 90)
      light.addColorStop(0, 'rgba(255, 196, 110, 0.5)')
      light.addColorStop(1, 'rgba(255, 196, 110, 0)')
      g.fillStyle = light
      g.fillRect(x - 90, 0, 180, 106)
      rect(g, '#0b0d16', x - 5, 9, 10, 13)
      rect(g, '#ffe9b0', x - 3, 11, 6, 9)
    }
  })

export const switchboard = (c: Context): void =>
  painted(c, (g) => {
    const { w, h } = FIELD
    const [wide, tall] = [w / 6, h / 4]
    for (let column = 0; column < 6; column++) {
      for (let row = 0; row < 4; row++) {
        const [x, y] = [Math.round(column * wide), Math.round(row * tall)]
        rect(g, '#050816', x, y, wide + 1, tall + 1)
        rect(g, (column + row) % 2 ? '#0d1434' : '#0f183c', x + 1, y + 1, wide - 1, tall - 1)
        rect(g, 'rgba(150, 176, 255, 0.16)', x + 1, y + 1, wide - 1, 1)
        for (const at of [x + 5, x + Math.round(wide) - 6]) {
          for (const down of [y + 5, y + Math.round(tall) - 6]) rect(g, '#33437c', at, down, 2, 2)
        }
        if (hash(column, row, 9) < 0.4) continue
        // A vent or a row of lamps.
        for (let i = 0; i < 5; i++) {
          if (hash(column, row, 4) > 0.6) rect(g, '#060a1c', x + 16, y + 18 + 7 * i, wide - 34, 3)
          else rect(g, hash(column, row + i, 6) > 0.6 ? '#3c8a9a' : '#1c2858', x + 16 + 9 * i, y + tall - 14, 4, 3)
        }
      }
    }
  })
