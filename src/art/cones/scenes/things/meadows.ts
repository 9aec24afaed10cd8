// What grows, and days off.
import { dark, light } from '../../../colours.ts'
import type { ConeBrush, ConeScene } from '../../brush.ts'
import { alongBow, arc, each, rounded, trace } from '../../curves.ts'
import { blossom, polar, spindle, tapered } from '../../pens.ts'
import { duck, face, orb, parasol } from '../../props.ts'
import {
  backdrop,
  clouds,
  firs,
  grass,
  hills,
  land,
  moon,
  motes,
  mountains,
  petals,
  rays,
  shadow,
  sparkles,
  steam,
  streaks,
  sun,
} from '../../scenery.ts'

function daisy(b: ConeBrush, x: number, y: number, r: number, petal: string): void {
  b.line('#3e7a48', alongBow([x, y, x - 6, y + 30, x - 2, 142], 8), 2)
  for (const side of [-1, 1]) b.poly('#58a058', spindle([x - 3, y + 44, x + 4 * side, y + 32, x + 14 * side, y + 28], 2.8))
  blossom(b, x, y, r, dark(petal, 0.15), petal, 12)
  b.about(x, y, { turn: 0.26 }, () => blossom(b, x, y, r, petal, '#f0b030', 12))
  orb(b, x, y, 0.3 * r, '#ffd848')
}

/** Two daisies at dawn. */
export const morrow: ConeScene = (b) => {
  b.sky(['#f08a78', '#ffb888', '#ffd8a8', '#ffd8a8'])
  rays(b, 54, 76, 16, '#fff4d8', 0.2)
  sun(b, 54, 74, 18, '#fff0b8')
  clouds(b, '#ffe0c8', '#f0a098', [16, 22, 8, 82, 36, 8])
  hills(b, '#88a878', [0, 88, 30, 82, 70, 94, 100, 84])
  hills(b, '#4e8460', [0, 106, 50, 98, 100, 108])
  grass(b, 24, 94, '#88b870', [0, 108, 100, 32])
  motes(b, 10, 94, '#ffffff', [0, 20, 100, 70])
  b.front()
  daisy(b, 29, 70, 20, '#ffffff')
  daisy(b, 73, 90, 17, '#ffd0e0')
}

/** One flower of five petals. */
export const shozhi: ConeScene = (b) => {
  backdrop(b, ['#2a1430', '#4a2448', '#7a3c64'], '#ffaadc')
  petals(b, 14, 95, '#e878b0', 3)
  sparkles(b, 8, 95, '#ffd8f0')
  b.front()
  b.line('#5a9a5a', alongBow([50, 60, 44, 110, 52, 142], 8), 2.6)
  for (const side of [-1, 1]) b.poly('#6ab86a', spindle([48, 122 + 4 * side, 48 + 10 * side, 106, 48 + 30 * side, 104], 5))
  for (let i = 0; i < 5; i++) {
    b.at(50, 58, { turn: 1.257 * i }, () => {
      b.shape(i ? '#ff9ac8' : '#ffd0e8', '#c8508c', rounded([0, 2, -16, -16, -10, -37, 0, -30, 10, -37, 16, -16]), 0.7)
      b.poly('#e8609c', spindle([0, 0, 0, -10, 0, -22], 3.4))
    })
  }
  for (let i = 0; i < 10; i++) b.ell('#fff4c8', ...polar(50, 58, 0.628 * i, 10), 1.2, 1.2)
  orb(b, 50, 58, 6, '#ffd870')
}

/** Nine ears in a golden field. */
export const wheat: ConeScene = (b) => {
  b.sky(['#ffe8a8', '#ffd078', '#f0a850'])
  sun(b, 70, 28, 12, '#fff4c8')
  clouds(b, '#fffaf0', '#e8d8c8', [20, 22, 9])
  hills(b, '#e8b850', [0, 82, 40, 74, 100, 86])
  hills(b, '#b87c2c', [0, 102, 60, 94, 100, 100])
  grass(b, 50, 4, '#e8b850', [0, 100, 100, 40])
  b.front()
  for (let i = 0; i < 9; i++) {
    b.at(4 + 10.5 * i, 142, { turn: 0.04 + 0.025 * (i - 4) }, () => {
      const top = -98 + 17 * (i % 3)
      b.line('#e0a838', [0, 0, 0, top], 1.3)
      b.ell('#ffe890', 0, top - 2, 1.8, 4.4)
      for (let j = 0; j < 10; j++)
        b.ell(j % 2 ? '#e8a838' : '#ffe080', j % 2 ? 2.4 : -2.4, top + 3 + 2.7 * j, 1.8, 3.8, j % 2 ? 0.5 : -0.5)
    })
  }
}

/** A pinwheel in the wind. */
export const pursuit: ConeScene = (b) => {
  b.sky(['#48a0e0', '#88cce4', '#d8f4f8'])
  clouds(b, '#ffffff', '#c0e0f4', [14, 96, 13, 88, 100, 12, 80, 16, 7])
  for (let i = 0; i < 5; i++)
    b.poly(
      '#ffffff',
      tapered(
        [-4, 22 + 16 * i, 50, 16 + 16 * i, 104, 20 + 16 * i],
        20,
        (t) => 0.8 * Math.sin(Math.PI * t),
        (t) => 3 * Math.sin(8 * t + i),
      ),
    )
  hills(b, '#6ab860', [0, 112, 50, 104, 100, 114])
  grass(b, 26, 7, '#3e8c48', [0, 114, 100, 26])
  petals(b, 8, 7, '#58b058')
  b.front()
  b.line('#b88850', [56, 130, 48, 56], 2.6)
  for (const [i, colour] of ['#ff6a88', '#ffd060', '#3898f0'].entries()) {
    b.at(48, 56, { turn: 2.094 * i }, () => {
      b.poly(colour, [0, 0, 0, -40, ...rounded([0, -40, 22, -28, 22, -8], false)])
      b.poly(light(colour, 0.55), rounded([0, 0, 0, 0, 10, -22, 22, -10, 22, -6]))
    })
  }
  orb(b, 48, 56, 4, '#ffffff')
}

/** A mushroom that is glad to see you. */
export const grory: ConeScene = (b) => {
  backdrop(b, ['#102428', '#1e4848', '#387868'], '#98ffd0')
  firs(b, '#163838', [4, 112, 100, 96, 110, 110])
  hills(b, '#1c4030', [0, 112, 40, 104, 100, 108])
  grass(b, 22, 85, '#48a070', [0, 112, 100, 28])
  sparkles(b, 12, 85, '#98ffd0')
  b.front()
  b.poly('#d8c4a8', rounded([36, 60, 64, 60, 76, 126, 24, 126]))
  b.poly('#faf0dc', rounded([37, 76, 60, 76, 68, 124, 26, 124]))
  b.ell('#a83050', 50, 70, 38, 8)
  b.poly('#e84868', arc(50, 69, 39, 38, Math.PI, 2 * Math.PI))
  for (const [x, y, r] of each([28, 54, 6, 50, 42, 7.4, 72, 55, 6.4, 48, 61, 4.4], 3)) b.ell('#fff8f0', x, y, r, 0.75 * r)
  face(b, 49, 98, 1.1, '#241c28')
}

/** A parasol and a drink at sunset. */
export const getaway: ConeScene = (b) => {
  b.sky(['#f86878', '#ffb878', '#ffe8a8', '#ffe8a8'])
  sun(b, 64, 66, 20, '#fff0b0')
  clouds(b, '#ffe0c8', '#f89890', [80, 24, 8, 20, 14, 6])
  b.rect('#28a8c8', 0, 80, 100, 60)
  streaks(b, 16, 3, '#fff0c0', [48, 82, 32, 22])
  const tide = trace(20, (t) => [100 * t, 112 - 8 * t + 2 * Math.sin(14 * t)])
  land(b, '#f4d898', tide)
  b.line('#ffffff', tide, 2.4)
  shadow(b, 34, 126, 28)
  b.front()
  parasol(b, 38, 42, 0.18, 1.12, '#ff4878')
  b.line('#ffffff', [72, 104, 76, 88, 83, 86], 1.8)
  b.poly('#e05038', [61, 101, 81, 101, 78, 128, 64, 128])
  b.ell('#ffb890', 71, 101, 10, 2.4)
  blossom(b, 71, 115, 5, '#fff8f0', '#ffd048')
}

/** A duck in a hot spring. */
export const thermae: ConeScene = (b) => {
  backdrop(b, ['#1c2848', '#4a5a7a', '#6a7a98'], '#a8e8f0', 50, 76)
  moon(b, 76, 20, 7, '#f4f0e0')
  mountains(b, '#3c4c74', '#dce8f8', [28, 30, 84, 46])
  for (let x = 0; x < 100; x += 5) b.rect(x % 2 ? '#8a7848' : '#6a5c3c', x, 62 + (x % 3), 4.6, 30)
  b.rect('#7a6c60', 0, 84, 100, 56)
  for (const x of [24, 52, 78]) steam(b, x, 88, 46)
  b.front()
  b.ell('#48bcd4', 50, 106, 44, 20)
  b.ell('#8ae8f0', 50, 107, 34, 13)
  for (let i = 0; i < 18; i++) {
    const [x, y] = polar(50, 106, 0.349 * i, 46, 21)
    b.ell('#5c5868', x, y, 8, 5)
    b.ell('#9c98a4', x - 0.6, y - 1.2, 6.6, 3.4)
  }
  b.ring('#ffffff', 56, 111, 19, 4, 0.8)
  duck(b, 56, 111, 1.6)
  for (const y of [88, 83]) b.limb([12, y, 28, y], 5, '#faf4f4', null, '#b898a8')
}
