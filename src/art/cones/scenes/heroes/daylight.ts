// Heroes under a bright sky.
import { hash } from '../../../../core/math.ts'
import type { ConeBrush, ConeScene } from '../../brush.ts'
import { each, trace } from '../../curves.ts'
import { faint } from '../../pens.ts'
import { look } from '../../people.ts'

/** A goddess of water in her ribbons. */
export const kyfaim: ConeScene = (b) => {
  b.sky(['#f4f0d8', '#a8d8f4', '#3a78c0'])
  faint(b, 0.25, () => {
    for (let x = 8; x < 100; x += 17) b.poly('#fffbe8', [x - 3, 0, x + 3, 0, x + 12, 140, x - 12, 140])
  })
  b.poly('#5aa0d8', [0, 112, 100, 108, 100, 140, 0, 140])
  b.poly('#8ac8ec', [0, 118, 100, 114, 100, 122, 0, 126])
  for (let i = 0; i < 5; i++) b.ell('#d8f0ff', 14 + 18 * i, 124 + 6 * (i % 2), 6, 1.2)
  ribbon(b, 44, 7, 0.4, '#c8a0e0', 0.5, 6)
  b.figure(look('zibek'), 50, 84, 104)
  ribbon(b, 92, 8, 2.2, '#d8b0f0', 0.55, 6)
  ribbon(b, 112, 5, 4.1, '#e8c8f8', 0.4, 4)
  for (const [x, y] of each([14, 70, 86, 64, 24, 30, 78, 24], 2)) {
    b.ell('#e8f8ff', x, y, 2.4, 3.4)
    b.ell('#ffffff', x - 0.6, y - 1, 0.8, 1)
  }
  for (let i = 0; i < 8; i++) b.twinkle(8 + 84 * hash(i, 41, 1), 10 + 90 * hash(i, 42, 2), 2, '#ffffff')
}

function ribbon(b: ConeBrush, y: number, wave: number, phase: number, colour: string, opacity: number, width: number): void {
  const way = trace(36, (_, i) => {
    const x = 3 * i - 4
    return [x, y + wave * Math.sin(0.07 * x + phase) - 0.12 * x]
  })
  faint(b, opacity, () => b.line(colour, way, width))
}

/** A knight who is glad of the flying cabbages. */
export const adamantite: ConeScene = (b) => {
  b.sky(['#5aa0e0', '#a8d4f4', '#e8f4f8'])
  b.cloud('#ffffff', 22, 22, 9)
  b.cloud('#f4f8fc', 80, 34, 7)
  b.poly('#6aa84a', [0, 100, 100, 94, 100, 140, 0, 140])
  b.poly('#5a9a3a', [0, 116, 100, 110, 100, 140, 0, 140])
  b.rect('#c8b890', 0, 84, 100, 12)
  for (let x = 2; x < 100; x += 8) b.rect('#a89870', x, 84, 4, 4)
  b.figure(look('rageplo'), 48, 84, 104)
  // The sword.
  b.line('#c8ccd8', [74, 136, 76, 92], 2.6)
  b.line('#f4f6fc', [73.6, 136, 75.6, 92], 0.8)
  b.rect('#d8b050', 70.6, 90, 9.6, 2.4)
  b.rect('#3a2a30', 74.4, 80, 2.4, 10)
  for (const [x, y, r] of each([88, 52, 5, 12, 60, 4, 84, 76, 4.4, 20, 40, 3.4, 94, 30, 3], 3)) cabbage(b, x, y, r)
  for (const [x, y] of each([62, 54, 36, 50], 2)) {
    b.glow(x, y, 8, 'rgba(255,255,255,0.8)')
    b.twinkle(x, y, 3.4, '#ffffff')
  }
  for (const [x, y] of each([30, 34, 66, 30], 2)) {
    for (const side of [-1, 1]) b.ell('#ff7ab8', x + side, y, 1.4, 1.4)
    b.poly('#ff7ab8', [x - 2.4, y + 0.4, x + 2.4, y + 0.4, x, y + 3])
  }
}

function cabbage(b: ConeBrush, x: number, y: number, r: number): void {
  b.ell('#3a7a2a', x, y, r, 0.9 * r)
  b.ell('#6ab84a', x - 0.15 * r, y - 0.15 * r, 0.8 * r, 0.7 * r)
  b.ell('#a8e07a', x - 0.3 * r, y - 0.3 * r, 0.35 * r, 0.3 * r)
  b.line('#3a7a2a', [x - 0.6 * r, y, x + 0.5 * r, y - 0.2 * r], 0.8)
}
