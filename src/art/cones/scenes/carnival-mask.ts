// A pale carnival mask grins under a jagged crown, between flames.
import { clamp } from '../../../core/math.ts'
import type { Points } from '../../pen.ts'
import type { ConeBrush, ConeScene } from '../brush.ts'
import { diamond, each, mapped, mirrored, trace } from '../curves.ts'
import { spindle } from '../pens.ts'

const MASK = [12, 8, 88, 8, 90, 40, 80, 62, 72, 90, 70, 112, 78, 128, 22, 128, 30, 112, 28, 90, 20, 62, 10, 40]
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
  b.poly('#e8b896', MASK)
  b.poly(
    '#f6d8c0',
    mapped(MASK, (x, y) => [x < 50 ? x + 6 : x - 6, clamp(y, 14, 122)]),
  )
  b.glow(50, 66, 28, 'rgba(255,244,230,0.75)')

  // Paint on the cheeks and the jaw.
  for (const [x, y] of each([22, 56, 29, 72, 35, 88, 36, 106], 2)) {
    onBothSides(b, '#f2907e', spindle([x, y, x + 2, y + 7, x + 9, y + 10], 1.3))
    onBothSides(b, '#f4a890', spindle([x + 3, y - 1, x + 5, y + 5, x + 11, y + 7], 1))
  }

  // Eyes that are narrow with laughing.
  onBothSides(b, WINE, spindle([25, 55, 35, 45, 45, 57], 2.6))
}

function crown(b: ConeBrush): void {
  const edge = trace(12, (t, i) => {
    const inward = 6 - Math.abs(6 - i)
    return [100 - 100 * t, i % 2 ? 26 + 4.6 * inward : 20 + 2 * inward]
  })
  b.poly('#5a1828', [0, 0, 100, 0, 100, 22, ...edge, 0, 22])
  for (const [x, y] of each(edge, 2).slice(2, -2)) b.poly(WINE, diamond(x, y + 2, 1.2, 5))

  b.poly(WINE, diamond(50, 50, 2.2, 5))
  b.poly(CREAM, diamond(50, 20, 3.4, 6))
  for (const [x, y] of each([40, 26, 26, 20, 10, 14], 2)) {
    b.twinkle(x, y, 2.2, GOLD)
    b.twinkle(100 - x, y, 2.2, GOLD)
  }
  onBothSides(b, CREAM, diamond(35, 13, 1.4, 2.4))
  onBothSides(b, CREAM, diamond(20, 9, 1.2, 2))
}

/** A strap hangs from it to the foot of the mask. */
function grin(b: ConeBrush): void {
  b.poly(WINE, [26, 60, 33, 64.4, 67.4, 64.4, 74, 60, 68, 71, 51.4, 74, 50.5, 128, 49.5, 128, 48.6, 74, 32, 71])
  for (let i = 0; i < 8; i++) b.rect(CREAM, 33 + 4.3 * i, 65.4, 2.8, 3.6)
  b.glow(50, 68, 14, 'rgba(255,90,130,0.2)')
}

function flame(b: ConeBrush, x: number, y: number, scale: number, flip: boolean): void {
  b.at(x, y, { scale, flip }, () => {
    b.poly('#8a2a8a', [0, 14, -6, 4, -4, -6, -1, -2, 0, -14, 3, -4, 6, -8, 6, 4])
    b.poly('#f0b030', [0, 12, -4.4, 4, -2.6, -3, 0, -10, 2.4, -2, 4.4, 4])
    b.poly('#fff0d8', [0, 10, -2.6, 4, -0.6, -3, 1.6, 1, 2.6, 5])
  })
}

function leaf(b: ConeBrush, x: number, y: number, length: number, turn: number): void {
  b.at(x, y, { turn }, () => b.poly('#140a0c', diamond(length / 2, 0, length / 2, 0.16 * length)))
}
