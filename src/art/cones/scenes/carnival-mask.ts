// A pale carnival mask grins under a jagged crown, between flames.
import type { Points } from '../../pen.ts'
import type { ConeBrush, ConeScene } from '../brush.ts'
import { alongBow, type Bow, band, diamond, each, mirrored, rounded, scaled, trace } from '../curves.ts'
import { spindle } from '../pens.ts'

const MASK = [12, 8, 88, 8, 92, 40, 86, 70, 70, 96, 50, 112, 30, 96, 14, 70, 8, 40]
const WINE = '#4a1220'
const GOLD = '#e0a848'
const CREAM = '#fff4ea'

export const sneering: ConeScene = (b) => {
  b.sky(['#24080e', '#4a1620', '#1a060a'])
  b.glow(50, 66, 66, 'rgba(255,214,180,0.45)')
  face(b)
  crown(b)
  grin(b)
  flame(b, 12, 40, 1.4, false)
  flame(b, 20, 32, 1.1, true)
  flame(b, 88, 40, 1.4, true)
  flame(b, 80, 32, 1.1, false)

  b.front()
  leaf(b, 0, 132, 40, -1.25)
  leaf(b, 2, 136, 34, -0.85)
  leaf(b, 6, 140, 30, -0.45)
  leaf(b, 100, 130, 44, -1.85)
  leaf(b, 100, 134, 36, -2.25)
  leaf(b, 96, 140, 32, -2.6)
  leaf(b, -2, 116, 28, -1.35)
  const ground = trace(20, (t) => [100 * t, 128 + 2 * Math.sin(12 * t)])
  b.poly('#100406', [...ground, 100, 140, 0, 140])
  b.line('#b03a80', ground, 0.9)
}

function onBothSides(b: ConeBrush, colour: string, points: Points): void {
  b.poly(colour, points)
  b.poly(colour, mirrored(points))
}

function face(b: ConeBrush): void {
  // A ruff under the chin.
  for (const i of [-4, 4, -3, 3, -2, 2, -1, 1, 0]) {
    b.at(50, 88, { turn: Math.PI / 2 + 0.3 * i }, () => {
      b.shape(i % 2 ? '#8a2a8a' : '#b03a80', WINE, diamond(20, 0, 19, 7))
      b.ell(GOLD, 38, 0, 1.8, 1.8)
    })
  }
  b.shape('#e8b896', WINE, rounded(MASK))
  b.poly('#f6d8c0', rounded(scaled(MASK, 50, 56, 0.87, 0.92)))
  b.glow(50, 66, 28, 'rgba(255,244,230,0.75)')

  // Paint on the cheeks and the jaw.
  onBothSides(b, '#f2907e', spindle([19, 52, 22, 60, 28, 62], 1.3))
  onBothSides(b, '#f4a890', spindle([20, 64, 22, 76, 30, 82], 1.3))
  onBothSides(b, '#f2907e', spindle([28, 74, 32, 86, 42, 90], 1.2))
  onBothSides(b, '#f4a890', spindle([34, 90, 38, 98, 46, 101], 1.2))

  // Eyes that are narrow with laughing.
  onBothSides(b, '#f2907e', spindle([24, 52, 34, 38, 47, 55], 4.2))
  onBothSides(b, WINE, spindle([25, 53, 35, 41, 46, 55], 2.6))
  onBothSides(b, '#b03a80', diamond(35, 57, 1.4, 3.6))
}

function crown(b: ConeBrush): void {
  const points = trace(12, (t, i) => {
    const inward = 6 - Math.abs(6 - i)
    return [100 - 100 * t, i % 2 ? 22 + 4 * inward : 16 + 2 * inward]
  })
  b.poly('#5a1828', [0, 0, 100, 0, ...points])
  b.line(GOLD, points, 0.8)
  for (let i = 0; i < 9; i++) b.poly(WINE, diamond(10 + 10 * i, 4, 2.4, 16 - 2 * Math.abs(4 - i)))
  b.poly(WINE, diamond(50, 47, 2.2, 5))
  b.poly(GOLD, diamond(50, 17, 5, 8))
  b.poly(CREAM, diamond(50, 17, 3.4, 6))
  for (const [x, y] of each([41.6, 32, 25, 25, 8, 18], 2)) {
    b.twinkle(x, y, 2.8, GOLD)
    b.twinkle(100 - x, y, 2.8, GOLD)
  }
  onBothSides(b, CREAM, diamond(35, 15, 1.4, 2.4))
  onBothSides(b, CREAM, diamond(22, 11, 1.2, 2))
}

function grin(b: ConeBrush): void {
  const upper: Bow = [26, 60, 50, 76, 74, 60]
  const mouth = band(alongBow(upper, 16), alongBow([26, 60, 50, 106, 74, 60], 16))
  b.poly(WINE, [47, 80, 53, 80, 51, 90, 50, 107, 49, 90])
  b.shape(WINE, '#b8485a', mouth, 1.2)
  b.clipped(mouth, () => {
    b.glow(50, 82, 14, 'rgba(255,90,130,0.8)')
    for (let i = 0; i < 8; i++) {
      const x = 30.4 + 5 * i
      const y = 68 - (x + 2 - 50) ** 2 / 72
      b.poly(CREAM, [x, y - 2, x + 4.2, y - 2, x + 4.2, y + 4, x + 2.1, y + 6, x, y + 4])
    }
  })
}

function flame(b: ConeBrush, x: number, y: number, scale: number, flip: boolean): void {
  b.at(x, y, { scale, flip }, () => {
    b.poly('#8a2a8a', [0, 14, -6, 4, -4, -6, -1, -2, 0, -14, 3, -4, 6, -8, 6, 4])
    b.poly('#f0b030', [0, 12, -4.4, 4, -2.6, -3, 0, -10, 2.4, -2, 4.4, 4])
    b.poly('#fff0d8', [0, 10, -2.6, 4, -0.6, -3, 1.6, 1, 2.6, 5])
  })
}

function leaf(b: ConeBrush, x: number, y: number, length: number, turn: number): void {
  b.at(x, y, { turn }, () => {
    b.poly('#140a0c', diamond(length / 2, 0, length / 2, 0.16 * length))
    b.line('#5a1c40', [2, 0, 0.85 * length, 0], 0.6)
  })
}
