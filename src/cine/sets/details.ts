// What makes a place lived in, laid over its walls and furniture before the light comes on.
import type { Context } from '../../art/canvas.ts'
import { hx, rgba } from '../../art/numbers.ts'
import { ell, line, poly, rect } from '../../art/shapes.ts'
import { edges } from './edges.ts'

/** The fortress over the street: buttresses, a clock, banners, a lit gate. */
export function fortressDetails(g: Context, night: boolean): void {
  const [stone, edge, cut] = night ? ['#222c48', '#33405f', '#10162a'] : ['#5a6484', '#76819f', '#39425c']
  for (const x of [126, 184]) {
    rect(g, stone, x, 74, 10, 96)
    rect(g, edge, x, 74, 2, 96)
    rect(g, cut, x + 8, 74, 2, 96)
    poly(g, '#f0f4fa', [x - 1, 74, x + 5, 68, x + 11, 74])
    for (let y = 86; y < 166; y += 14) rect(g, cut, x + 3, y, 3, 1)
  }
  rect(g, edge, 120, 52, 80, 2)
  rect(g, cut, 120, 54, 80, 1)
  ell(g, cut, 160, 38, 11, 11)
  ell(g, '#ffe9a8', 160, 38, 9, 9)
  ell(g, '#fff8dc', 159, 37, 6, 6)
  line(g, '#3a3444', 1, 160, 38, 160, 32)
  line(g, '#3a3444', 1, 160, 38, 165, 40)
  for (const x of [141, 171]) {
    poly(g, '#2e5ab0', [x, 74, x + 8, 74, x + 8, 108, x + 4, 113, x, 108])
    rect(g, '#5a86dc', x, 74, 2, 34)
    poly(g, '#e8c060', [x + 4, 82, x + 6, 87, x + 4, 94, x + 2, 87])
  }
  ell(g, cut, 160, 138, 14, 12)
  rect(g, cut, 146, 138, 28, 32)
  ell(g, '#c88a44', 160, 142, 10, 9)
  rect(g, '#c88a44', 150, 142, 20, 28)
  rect(g, '#ffd890', 156, 146, 8, 24)
  for (let x = 150; x < 171; x += 5) rect(g, cut, x, 134, 1, 36)
}

/** Steps one can walk up, keys behind the counter, and somewhere to wait. */
export function lobbyDetails(g: Context, night: boolean): void {
  const [wood, light, deep] = night ? ['#3e2818', '#6a4a2c', '#1c100c'] : ['#8a5a34', '#b8824c', '#4c2c1a']
  // The way up ends in a dark doorway.
  rect(g, light, 152, 40, 42, 36)
  rect(g, '#0c0706', 155, 43, 36, 33)
  for (let i = 0; i < 10; i++) {
    const x = 92 + 7 * i
    const y = 144 - 8 * i
    rect(g, wood, x, y, 30, 152 - y)
    rect(g, light, x - 1, y, 32, 2)
    rect(g, deep, x, y + 2, 30, 1)
    rect(g, '#9a2c34', x + 6, y, 18, 2)
    rect(g, '#7a1e28', x + 6, y + 2, 18, 6)
  }
  poly(g, deep, [122, 152, 122, 146, 192, 66, 192, 152])
  poly(g, wood, [126, 152, 192, 77, 192, 152])
  for (let i = 0; i < 4; i++)
    poly(g, rgba(deep, 0.6), [140 + 13 * i, 150, 140 + 13 * i, 140 - 14 * i, 150 + 13 * i, 129 - 14 * i, 150 + 13 * i, 150])
  for (let i = 0; i < 9; i++) rect(g, light, 124 + 7 * i, 120 - 8 * i, 2, 26)
  line(g, '#c8a060', 3, 121, 124, 190, 45)
  ell(g, '#e8c870', 122, 121, 3, 3)

  rect(g, deep, 204, 66, 40, 34)
  for (let row = 0; row < 3; row++) {
    for (let i = 0; i < 4; i++) {
      rect(g, wood, 206 + 9 * i, 69 + 10 * row, 8, 8)
      if (hx(i, row, 91) < 0.7) rect(g, '#e8c870', 209 + 9 * i, 71 + 10 * row, 1, 4)
    }
  }
  rect(g, '#c8a060', 203, 65, 42, 1)
  rect(g, '#f0e8d4', 222, 113, 16, 4)
  rect(g, '#8a3038', 220, 112, 2, 5)
  ell(g, '#2e5a3c', 297, 116, 9, 10)
  for (let i = 0; i < 9; i++) line(g, i % 2 ? '#4a8a54' : '#2e5a3c', 2, 297, 132, 282 + 4 * i, 104 + 8 * Math.abs(i - 4) * 0.8)
  poly(g, '#a85a3a', [289, 130, 305, 130, 302, 152, 292, 152])
  rect(g, '#c87a54', 288, 129, 18, 3)

  rect(g, '#7a2430', 22, 128, 44, 26)
  ell(g, '#7a2430', 44, 128, 22, 8)
  rect(g, '#a03a44', 26, 136, 36, 10)
  rect(g, '#5c1822', 18, 134, 8, 22)
  rect(g, '#5c1822', 62, 134, 8, 22)
  rect(g, '#b84c54', 18, 133, 8, 2)
  rect(g, '#b84c54', 62, 133, 8, 2)
  rect(g, '#c8a060', 88, 62, 2, 10)
  ell(g, '#ffe8b0', 89, 60, 3, 4)
}

/** Firs along the foot of the mountains, and the way that somebody went. */
export function fieldDetails(g: Context, storm: boolean, wall: boolean): void {
  const [left, right] = edges(g, 60)
  const green = storm ? '#7c8ea6' : '#5a7488'
  for (let i = 0; i < 64; i++) {
    const x = Math.floor(left + (right - left) * hx(i, 1, 92))
    if (wall ? x > 140 : x > 130 && x < 190 && i % 3) continue
    const h = 8 + Math.floor(13 * hx(i, 2, 92))
    const foot = 140 + Math.floor(5 * hx(i, 3, 92))
    for (const [k, w] of [
      [0, 3],
      [0.35, 4.5],
      [0.65, 6],
    ]) {
      const y = foot - h + h * k
      poly(g, green, [x, y, x + w, y + 0.42 * h, x - w, y + 0.42 * h])
      poly(g, '#eef4fa', [x, y, x + 0.3 * w, y + 0.2 * h, x - 0.7 * w, y + 0.36 * h])
    }
  }
  for (let i = 0; i < 22; i++) {
    const near = i / 22
    const x = 150 + 26 * Math.sin(3.4 * near) - 60 * near
    ell(
      g,
      rgba('#7c98bc', 0.6),
      x + (i % 2 ? 2 + 4 * near : -2 - 4 * near),
      150 + 88 * near ** 1.5,
      1 + 2.6 * near,
      0.6 + 1.3 * near,
    )
  }
}

/** Posts, lamps and what was left on the way to the trains. */
export function hallDetails(g: Context): void {
  for (const x of [108, 196]) {
    rect(g, '#2a3352', x, 136, 22, 5)
    rect(g, '#4a5a8a', x, 135, 22, 2)
    rect(g, '#161c30', x + 2, 141, 2, 8)
    rect(g, '#161c30', x + 18, 141, 2, 8)
  }
  rect(g, '#1c2540', 150, 118, 20, 34)
  rect(g, '#33426c', 150, 118, 3, 34)
  rect(g, '#0c1222', 153, 121, 14, 10)
  rect(g, '#5af0ff', 155, 123, 8, 1)
  rect(g, '#8ae8ff', 155, 126, 10, 1)
  rect(g, '#d8b868', 149, 116, 22, 2)
}
