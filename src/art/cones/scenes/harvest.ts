// An oval window in a page of parchment: a valley under mountains, behind ears of wheat.
import type { ConeBrush, ConeScene } from '../brush.ts'
import { alongBow, arc, type Bow, diamond, mapped, moved, onBow } from '../curves.ts'
import { scatter } from '../pens.ts'

const WHITE = '#fffaf0'
const TURN = -0.18
const WINDOW = mapped(arc(0, 0, 44, 58, 0, 2 * Math.PI, 64), (x, y) => [
  60 + x * Math.cos(TURN) - y * Math.sin(TURN),
  74 + x * Math.sin(TURN) + y * Math.cos(TURN),
])

export const cornucopia: ConeScene = (b) => {
  parchment(b)
  b.clipped(WINDOW, () => {
    mountains(b)
    valley(b)
  })
  const rim = (from: number, to: number, out: number, width: number): void =>
    b.line(WHITE, arc(60, 74, 44 + out, 58 + 1.3 * out, from, to, 18), width)
  rim(-2.2, 0.4, 0, 1.8)
  rim(0.5, 1.6, 0, 1.4)
  rim(1.7, 3.6, 0, 1.6)
  rim(-1.6, -0.2, 2.6, 0.7)
  rim(0.9, 2.4, -2.4, 0.6)

  // A fan of leaves and a cloth.
  b.poly('#1a3436', [0, 92, 10, 90, 22, 100, 34, 116, 46, 130, 54, 140, 0, 140])
  b.poly('#264a46', [0, 102, 12, 100, 24, 112, 34, 126, 40, 140, 0, 140])
  for (let i = 0; i < 16; i++) b.poly(i % 2 ? '#3a6a5a' : '#2e5a4c', moved([0, 5, 1.6, -5, 3, 5], 1 + 3 * i, 94 + 3 * i))
  b.poly('#e0a03c', [40, 140, 56, 126, 74, 117, 92, 108, 104, 102, 104, 140])
  b.poly('#c0822a', [60, 140, 76, 127, 90, 121, 104, 118, 104, 140])
  b.line(WHITE, [38, 140, 54, 126, 72, 117, 90, 108, 104, 102], 1.2)

  b.front()
  ear(b, [30, 122, 62, 72], 6, 4.8, -5)
  ear(b, [16, 124, 56, 46], 8, 5.9, -7)
  ear(b, [2, 124, 44, 26], 9, 6.6, -8)
  ear(b, [106, 140, 94, 72], 7, 5.4, -4)
  for (let i = 0; i < 6; i++) b.line(i % 2 ? '#d89a34' : '#b47820', [4 * i - 2, 140, 6 + 5 * i, 116 - i], 1.2)
}

function parchment(b: ConeBrush): void {
  b.sky(['#e6d0a2', '#ead6aa', '#dcc08c'])
  scatter(46, 21, [0, 30, 104, 50], (x, y, i) => b.line(i % 2 ? '#d6be8e' : '#c8ac7a', [x, 0, x - 6, y], 0.5))
  b.poly('#b07c38', [0, 0, 30, 0, 22, 14, 10, 34, 0, 50])
  scatter(40, 23, [0, 0, 26, 44], (x, y, i) => b.rect(i % 2 ? '#c8944a' : '#8a5a26', x, y, 0.8, 0.8))
  for (let i = 0; i <= 10; i++) b.poly(i % 2 ? '#5a3a1e' : '#2e1c0e', diamond(84 + 1.5 * i, 1 + 4.6 * i, 1.9, 2.4))
}

function mountains(b: ConeBrush): void {
  b.rect('#f4ead0', 0, 0, 100, 140)
  scatter(34, 25, [18, 40, 82, 12], (x, y) => b.line('#e6d8b6', [x, 14, x - 1, y], 0.45))
  b.poly('#d4dae0', [18, 62, 34, 50, 48, 54, 62, 40, 76, 44, 90, 30, 104, 36, 104, 80, 18, 80])
  b.poly('#9aaabe', [18, 68, 32, 58, 46, 60, 58, 50, 70, 52, 82, 42, 94, 46, 104, 40, 104, 86, 18, 86])
  const hills = (count: number, x0: number, y0: number, colour: string): void => {
    for (let i = 0; i < count; i++) {
      const [x, y] = [x0 + 3.6 * i, y0 - 1.2 * i + 0.8 * (i % 2)]
      b.ell(colour, x, y, 2.5, 2.1)
      b.line('#f6f8fc', moved([-0.7, -0.2, 0, -1.5, 0.7, -0.2], x, y), 0.45)
    }
  }
  hills(14, 46, 52, '#7088ac')
  hills(12, 60, 46, '#5a76a0')
}

function valley(b: ConeBrush): void {
  // The meadow and a pale field.
  b.poly('#b4ccb6', [18, 82, 36, 70, 56, 74, 76, 64, 104, 70, 104, 96, 18, 96])
  b.poly('#eef4e2', [24, 92, 38, 78, 52, 82, 64, 76, 68, 100, 28, 104])
  for (let i = 0; i < 7; i++) b.line(i % 2 ? '#d4e4c0' : '#b8d0a0', [30 + i, 84 + 3.2 * i, 50 - 0.6 * i, 85 + 3.2 * i], 0.6)

  // Terraces.
  b.poly('#7a6a3a', [74, 60, 90, 50, 104, 52, 104, 96, 84, 100, 78, 82])
  for (let i = 0; i < 6; i++) {
    const step = moved([76 + 0.6 * i, 0, 92, -4, 104, -3, 104, 2, 92, 1, 78 + 0.6 * i, 4], 0, 56 + 6.4 * i)
    b.poly(i % 2 ? '#7a9a48' : '#90b058', step)
    b.line('#4a3a20', step.slice(6), 0.6)
  }

  const river = [58, 68, 54, 76, 60, 84, 52, 94, 48, 106]
  b.line('#a8d4e8', river, 1.3)
  b.line('#e8f6fc', river.slice(0, 8), 0.5)

  // The near slopes.
  b.poly('#8ab46a', [104, 74, 88, 90, 72, 100, 58, 112, 50, 132, 60, 140, 104, 140])
  b.poly('#6a9c50', [104, 88, 90, 100, 76, 110, 66, 124, 64, 140, 104, 140])
  b.poly('#4e8040', [104, 102, 92, 112, 82, 124, 78, 140, 104, 140])
  scatter(26, 27, [60, 96, 44, 44], (x, y, i) => b.line(i % 3 ? '#3e6e34' : '#a8cc80', [x, y, x - 1.6, y + 2.4], 0.55))
}

const HUSKS = [
  { side: -1, husk: '#e09a30', shine: '#f4c460' },
  { side: 1, husk: '#f0b848', shine: '#fcd878' },
]

function ear(b: ConeBrush, [x0, y0, x1, y1]: [number, number, number, number], pairs: number, size: number, bend: number): void {
  const stem: Bow = [x0, y0, (x0 + x1) / 2 + bend, (y0 + y1) / 2, x1, y1]
  b.line('#a8701e', alongBow(stem, 10), 1.6)
  for (let i = pairs - 1; i >= 0; i--) {
    const up = i / (pairs - 1)
    const { x, y, ux, uy } = onBow(stem, 0.34 + 0.6 * up)
    b.at(x, y, { turn: Math.atan2(uy, ux), scale: size * (1 - 0.3 * up) }, () => {
      for (const { side, husk, shine } of HUSKS) {
        b.poly(husk, [0, 0, 0.7, 1.35 * side, 1.6, 1.35 * side, 1.05, 0])
        b.poly(shine, [0.3, 0, 0.9, 0.945 * side, 1.4, 1.215 * side, 0.8, 0])
      }
    })
  }
  const { ux, uy } = onBow(stem, 1)
  b.line('#f8dc84', [x1, y1, x1 + 7 * ux, y1 + 7 * uy], 0.9)
}
