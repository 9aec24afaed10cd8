// Things on tables.

import { dark } from '../../../colours.ts'
import type { ConeBrush, ConeScene } from '../../brush.ts'
import { diamond, each } from '../../curves.ts'
import { scatter } from '../../pens.ts'

/** A flask that bubbles over. */
export const solitary: ConeScene = (b) => {
  b.sky(['#0a0618', '#1e1034', '#38184c'])
  b.stars(24, 43, 4, 84, '#e0c0ff')
  b.glow(50, 78, 44, 'rgba(208,96,255,0.45)')
  b.rect('#181028', 18, 112, 64, 28)
  b.front()
  b.poly('#c8d8f0', [38, 34, 62, 34, 58, 52, 72, 98, 64, 114, 36, 114, 28, 98, 42, 52])
  b.poly('#9838c8', [32, 96, 68, 96, 63, 112, 37, 112])
  b.poly('#e078ff', [36, 84, 64, 84, 68, 96, 32, 96])
  scatter(8, 9, [38, 24, 24, 56], (x, y, i) => b.ell(i % 2 ? '#ff98f0' : '#78e8ff', x, y, 2.2, 2.2))
  b.rect('#d8a848', 40, 28, 20, 6)
}

/** A large crystal among small ones. */
export const texture: ConeScene = (b) => {
  b.sky(['#100a24', '#241848', '#422c74'])
  b.glow(50, 68, 46, 'rgba(216,176,255,0.45)')
  for (let i = 0; i < 7; i++) {
    b.shape(i % 2 ? '#88b8ff' : '#d0a0ff', '#ffffff', diamond(14 + 12 * i, 26 + 28 * (i % 3), 9, 12), 0.7)
  }
  b.front()
  b.shape('#e8d8ff', '#fff8e0', [50, 26, 78, 56, 68, 106, 32, 106, 22, 56], 1.4)
  b.poly('#9c78e8', [50, 26, 78, 56, 50, 70])
  b.poly('#6498f0', [50, 70, 78, 56, 68, 106, 50, 106])
  b.poly('#f8f0ff', [50, 26, 22, 56, 50, 70])
  b.twinkle(50, 56, 7, '#ffffff')
}

/** A clock above a box that nobody opens yet. */
export const promise: ConeScene = (b) => {
  b.sky(['#0c1634', '#1c3468', '#3c68a8'])
  b.stars(26, 67, 4, 88, '#dceeff')
  b.glow(50, 62, 44, 'rgba(136,208,255,0.45)')
  b.ring('#ffd878', 50, 56, 32, 32, 2)
  b.line('#ffd878', [50, 56, 50, 34], 1.8)
  b.line('#ffd878', [50, 56, 66, 62], 1.8)
  b.front()
  b.rect('#6c442c', 26, 86, 48, 34)
  b.rect('#d8a848', 26, 86, 48, 5)
  b.rect('#d8a848', 46, 86, 8, 34)
  for (const [x, y] of each([24, 46, 76, 44, 30, 74, 74, 72], 2)) {
    b.ell('#b8e8ff', x, y, 6, 6)
    b.ell('#ffffff', x - 2, y - 2, 2, 2)
  }
}

/** A book that lets its words fly. */
export const feglax: ConeScene = (b) => {
  b.sky(['#181030', '#362260', '#684498'])
  b.stars(26, 75, 4, 92, '#ffe8ff')
  b.glow(50, 74, 46, 'rgba(255,212,248,0.48)')
  b.front()
  book(b, 50, 106, 34, 38, '#582868', '#fff6e8')
  for (let i = 0; i < 8; i++) {
    const [u, r] = [i / 7, 3.2 - (1.4 * i) / 7]
    b.ell(i % 2 ? '#ffb8ec' : '#ffe898', 50 + 18 * Math.sin(4 * u), 88 - 62 * u, r, r)
  }
  b.line('#f8e8ff', [56, 84, 78, 38], 2)
  b.poly('#ffb8ec', [78, 38, 70, 52, 82, 50])
}

/** Open, with its spine at `x` and its lower edge at `y`; `w` is half its width. */
function book(b: ConeBrush, x: number, y: number, w: number, h: number, cover: string, page: string): void {
  b.poly(cover, [x - w, y + 2, x, y + 5, x + w, y + 2, x + w - 2, y - h, x, y - h + 3, x - w + 2, y - h])
  b.poly(page, [x - w + 2, y, x, y + 3, x, y - h + 4, x - w + 3, y - h + 1])
  b.poly(dark(page, 0.1), [x, y + 3, x + w - 2, y, x + w - 3, y - h + 1, x, y - h + 4])
  b.line('#8a6c38', [x, y + 4, x, y - h + 3], 0.8)
}

/** A drink on the bar, and the coin for it. */
export const skanuvrir: ConeScene = (b) => {
  b.sky(['#180c10', '#38181e', '#682c2c'])
  b.glow(50, 74, 44, 'rgba(255,168,88,0.45)')
  b.rect('#281418', 0, 104, 100, 36)
  b.rect('#5c3424', 0, 102, 100, 5)
  b.front()
  b.poly('#d8ecff', [34, 62, 66, 62, 60, 102, 40, 102])
  b.poly('#e87828', [37, 74, 63, 74, 59, 100, 41, 100])
  b.shape('#bce8ff', '#ffffff', [46, 78, 54, 74, 56, 84, 48, 86], 0.8)
  b.ell('#d8a848', 76, 98, 8, 8)
  b.twinkle(50, 44, 6, '#ffd888')
}

/** A lamp and a mug at night. */
export const warmth: ConeScene = (b) => {
  b.sky(['#0c1430', '#1c2a50', '#2c3a64'])
  scatter(16, 90, [6, 8, 88, 60], (x, y) => b.ell('#e8f0ff', x, y, 1.1, 1.1))
  b.rect('#3a2a30', 0, 96, 100, 44)
  b.rect('#5a3c34', 0, 94, 100, 4)
  b.glow(30, 60, 30, 'rgba(255,200,120,0.5)')
  b.front()
  b.line('#8a6a40', [30, 94, 30, 64], 1.6)
  b.poly('#ffd890', [20, 64, 40, 64, 35, 50, 25, 50])
  b.ell('#fff4c8', 30, 58, 4, 3)
  b.rect('#c86a48', 56, 80, 18, 16)
  b.ring('#c86a48', 77, 87, 4, 5, 1.6)
  b.ell('#5a2c1c', 65, 81, 8, 2.2)
  b.line('rgba(255,255,255,0.6)', [62, 76, 60, 68, 63, 60], 1)
  b.line('rgba(255,255,255,0.6)', [68, 76, 70, 68, 67, 60], 1)
}

/** A diary with its badge and pencil. */
export const sizheth: ConeScene = (b) => {
  b.sky(['#ffe2ec', '#ffc8dc', '#f8a8c8'])
  scatter(12, 91, [8, 10, 84, 70], (x, y) => b.ell('#ffffff', x, y, 1.6, 1.6))
  b.front()
  b.rect('#3a6aa8', 28, 70, 44, 50)
  b.rect('#f6f0e4', 31, 73, 38, 44)
  for (let y = 80; y < 112; y += 7) b.line('#c0b8c8', [35, y, 65, y], 0.8)
  b.ell('#ff7aa8', 60, 66, 9, 9)
  b.ell('#ffffff', 60, 66, 4.5, 4.5)
  b.line('#5a3c24', [72, 116, 84, 72], 2)
  b.poly('#3a3030', [84, 72, 86, 66, 82, 70])
  b.twinkle(22, 40, 5, '#ffffff')
}

/** A letter and a cup before the mountains. */
export const peaceful: ConeScene = (b) => {
  b.sky(['#4a6aa0', '#8aa8d0', '#d8e4f0'])
  b.poly('#2a3a5a', [0, 50, 30, 36, 60, 44, 100, 30, 100, 70, 0, 70])
  b.rect('#e0d8c8', 0, 96, 100, 44)
  b.front()
  b.rect('#8a5a3a', 18, 92, 64, 6)
  for (const x of [22, 74]) b.rect('#6a4228', x, 98, 4, 24)
  b.rect('#f4f0e8', 36, 84, 18, 8)
  b.line('#a8a0b0', [38, 87, 52, 87], 0.7)
  b.rect('#e8e0f0', 60, 82, 8, 10)
  b.line('#ffffff', [64, 80, 62, 72, 65, 66], 0.9)
  b.line('#6a7ab0', [20, 30, 26, 26, 32, 30], 1)
}
