// What the boards of the puzzles lie on: the floor of a mine, and the plates of a switchboard.
import type { Context } from '../../art/canvas.ts'
import { ell, glow, poly, rect, vgrad } from '../../art/shapes.ts'
import { hash } from '../../core/math.ts'
import { drawThing } from '../thing-picture.ts'

const FLOOR = '#2a2434'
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

const STONES = [
  [0, 14, 8, 3, 24, 0, 42, 5, 47, 17, 38, 28, 12, 29],
  [0, 18, 12, 4, 32, 2, 47, 12, 44, 25, 24, 30, 5, 28],
  [2, 10, 18, 0, 38, 3, 46, 15, 40, 27, 20, 29, 3, 24],
] as const

function drawStone(g: Context, i: number, x: number, y: number): void {
  const kind = i % STONES.length
  const points = STONES[kind]
  drawThing(g, `mine stone ${kind}`, x - 24, y - 15, 48, 30, (stone) => {
    poly(stone, '#463c58', points)
    // The top of the stone, which catches more light.
    poly(stone, '#5a4e6c', [...points.slice(0, 8), 30, 11, 14, 12])
  })
}

/** A wall of stones from the field's edge to `to`, darker away from the gallery. */
function rockWall(g: Context, from: number, to: number): void {
  const rows = Math.ceil(Math.abs(to - from) / 19)
  const step = Math.sign(to - from) * 19
  for (let row = rows; row >= 0; row--) {
    const y = from < to ? to - 15 - (rows - row) * step : to + 15 - row * step
    for (let i = 0; i < 13; i++)
      drawStone(g, Math.floor(9 * hash(i, row, 3)), i * 42 + (row % 2) * 21 - 6, y + 5 * hash(i, row, 5))
  }
  const dusk = g.createLinearGradient(0, from, 0, to)
  dusk.addColorStop(0, 'rgba(10, 8, 20, 0.85)')
  dusk.addColorStop(1, 'rgba(10, 8, 20, 0.15)')
  g.fillStyle = dusk
  g.fillRect(0, Math.min(from, to), FIELD.w, Math.abs(to - from))
}

/** A gallery between walls of rock: its floor reaches from `top` to `bottom` of the field. */
export const mineFloor = (c: Context, top: number, bottom: number): void =>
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
    for (let i = 0; i < 120; i++) {
      const [x, y] = spot(i, 5)
      const size = hash(i, 3, 5) > 0.8 ? 4 : 2
      rect(g, '#171220', x, y + 1, size + 1, size)
      rect(g, '#4c4460', x, y, size, size - 1)
    }
    rockWall(g, 0, top)
    rockWall(g, h, bottom)
    for (const x of [w * 0.16, w * 0.5, w * 0.84].map(Math.round)) {
      drawThing(g, `mine post ${top}`, x - 9, 0, 18, top + 6, (post) => {
        rect(post, '#7a5632', 3, 0, 12, top + 6)
        rect(post, '#59627f', 2, top - 6, 14, 4)
      })
      glow(g, x, top - 2, 96, '#ffc46e', 0.42)
      drawThing(g, 'mine lamp', x - 6, top - 8, 12, 15, (lamp) => {
        rect(lamp, '#59627f', 1, 0, 10, 15)
        rect(lamp, '#ffe9b0', 3, 3, 6, 9)
      })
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
