// The event's icon: a cottage with a planet's ring.
import { ITEM_ART } from '../../../../../art/icons/items/table.ts'
import { star4, thick } from '../../../../../art/icons/kit.ts'
import type { Pen } from '../../../../../art/pen.ts'
import { lerp } from '../../../../../core/math.ts'

const TILT = -0.18
const STEPS = 14
const RING_SHADE = '#1e3888'
const BRASS = '#c89238'

/** A stretch of the ring; the angles are in half turns. */
function arc(p: Pen, col: string, from: number, to: number, width: number): void {
  const points: number[] = []
  for (let i = 0; i <= STEPS; i++) {
    const angle = lerp(from, to, i / STEPS) * Math.PI
    const [x, y] = [14 * Math.cos(angle), 4.8 * Math.sin(angle)]
    points.push(16 + x * Math.cos(TILT) - y * Math.sin(TILT), 21.6 + x * Math.sin(TILT) + y * Math.cos(TILT))
  }
  thick(p, col, points, width)
}

function chimney(p: Pen): void {
  p.rect('#6a1824', 19.6, 4.2, 3.6, 7.2)
  p.rect('#b82e3e', 19.6, 4.2, 2, 7.2)
  p.rect('#f2d478', 19, 3.6, 4.8, 1.5)
}

function walls(p: Pen): void {
  p.poly('#3a1824', [5.8, 13.4, 16, 6, 26.2, 13.4, 26.2, 23.6, 16, 25.4, 5.8, 25])
  p.poly('#f8f1e4', [6.6, 13.4, 16, 6.8, 25.4, 13.4, 25.4, 23.2, 16, 24.8, 6.6, 24.4])
  p.poly('#dfd2bc', [19.4, 9.2, 25.4, 13.4, 25.4, 23.2, 19.4, 24.4])
}

function roof(p: Pen): void {
  p.poly('#4a101c', [2.2, 15, 16, 3, 29.8, 15, 27.2, 17.4, 16, 8.2, 4.8, 17.4])
  p.poly('#d83246', [3, 14.4, 16, 3.4, 16, 7.8, 5, 16.6])
  p.poly('#ff7888', [3.6, 13.8, 16, 3.4, 16, 5.2, 4.8, 14.8])
  p.poly('#a41e30', [16, 3.4, 29, 14.4, 27, 16.6, 16, 7.8])
  p.poly('#f4d678', [4.4, 15.6, 16, 6.4, 27.6, 15.6, 26.8, 16.8, 16, 8, 5.2, 16.8])
}

function gableWindow(p: Pen): void {
  p.ell(BRASS, 16, 11.8, 2.7, 2.7)
  p.ell('#162258', 16, 11.8, 1.8, 1.8)
  p.ell('#8ce4ff', 15.5, 11.3, 0.9, 0.9)
}

function door(p: Pen): void {
  p.rect('#5a301e', 8.4, 16.2, 5.6, 8.2)
  p.rect('#a4522c', 9.2, 17, 4, 7.4)
  p.rect('#c86e3e', 9.2, 17, 1.8, 7.4)
  p.ell('#ffd868', 12.2, 20.8, 0.9, 0.9)
}

function litWindow(p: Pen): void {
  p.rect('#3a2438', 15.2, 15.2, 8.2, 6.4)
  p.rect('#ffb838', 16.2, 16.2, 6.4, 5)
  p.rect('#fff4b8', 16.2, 16.2, 2.8, 2)
  p.rect('#5a3428', 19, 16.2, 1, 5)
  p.rect('#5a3428', 16.2, 18.2, 6.4, 0.8)
  p.rect(BRASS, 14.8, 21.2, 9, 1.4)
}

ITEM_ART.cosmic_home = (p) => {
  arc(p, RING_SHADE, 0.96, 2.04, 2.4)
  arc(p, '#68c8ff', 1, 2, 1.2)
  for (const part of [chimney, walls, roof, gableWindow, door, litWindow]) part(p)
  arc(p, RING_SHADE, -0.013, 1.04, 2.8)
  arc(p, '#70d0ff', 0.006, 0.98, 1.6)
  arc(p, '#e8fcff', 0.076, 0.76, 0.9)
  star4(p, '#ffffff', 5.5, 5.5, 3.6, 0.95)
  star4(p, '#ffe888', 27.5, 4.5, 2.8, 0.7)
}
