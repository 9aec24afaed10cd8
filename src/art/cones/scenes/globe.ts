// A young woman keeps up with the news of the planets on a globe of light.
import { hash } from '../../../core/math.ts'
import type { ConeBrush, ConeScene } from '../brush.ts'
import { arc, rounded, trace } from '../curves.ts'
import { faint } from '../pens.ts'
import { GIRL, halfLength, hand, look, SKIN } from '../people.ts'

const LINES = '#c8f8ff'
const CYAN = '#80d8ff'

const READER = look(GIRL, {
  hair: '#eceaf2',
  streak: '#d83040',
  eye: '#d84060',
  bangs: 'swept',
  back: 'shoulder',
  top: '#2a2438',
  trim: '#d83040',
  inner: '#f0eef4',
  acc: ['earring:#e0b040'],
  mood: 'sly',
})

export const trend: ConeScene = (b) => {
  b.sky(['#12143a', '#2a2260', '#3a2a6a'])
  b.stars(36, 5, 0, 110)
  b.glow(34, 76, 62, 'rgba(170,140,255,0.8)')
  panels(b)
  b.ring('#6a64c0', 50, 72, 58, 13, 0.6, -0.32)
  b.ell('#f09a6a', 86, 54, 4.4, 4.4)
  b.ell('#ffd0a0', 85, 53, 2.6, 2.6)
  b.ring('#ffe0a0', 86, 54, 7.6, 1.8, 0.7, -0.4)
  b.ell('#7ae0c0', 73, 67, 2.2, 2.2)

  halfLength(b, READER, [36, 54, 60], {
    arms: [
      [13, 106, 32, 111],
      [60, 104, 62, 120],
    ],
  })
  b.poly('#14142e', [0, 128, 100, 122, 100, 140, 0, 140])
  b.line('#4a6ab8', [0, 128, 100, 122], 0.8)
  globe(b)
  b.line('#d83040', [31, 108, 30.4, 113.6], 1.8)
  hand(b, SKIN, 33, 111, { turn: -0.35, scale: 1.3 })

  // A shooting star.
  b.poly('#f8d060', [76, 6, 90.8, 29.4, 89.2, 30.6])
  b.twinkle(90, 30, 4.4, '#fff0b0')
}

/** Six screens, each with the curve of its own planet. */
function panels(b: ConeBrush): void {
  for (let i = 0; i < 6; i++) {
    const [x, y] = [6 + 16 * i, 10 + 8 * (i % 2)]
    b.rect('rgba(120,200,255,0.16)', x, y, 8, 30)
    faint(b, 0.55, () => {
      b.rect(CYAN, x, y, 8, 0.8)
      b.ell(CYAN, x + 4, y + 5.4, 1.8, 1.8)
      const curve = trace(4, (t, n) => [x + 1 + 6 * t, y + 17 - 3 * t - 4 * hash(i, n, 3)])
      b.line(CYAN, curve, 0.6)
      for (let row = 0; row < 3; row++) b.rect(CYAN, x + 1, y + 21 + 2.6 * row, 3 + 3 * hash(i, row, 4), 0.7)
    })
  }
}

function globe(b: ConeBrush): void {
  b.glow(64, 100, 34, 'rgba(120,220,255,0.6)')
  b.poly('rgba(160,240,255,0.3)', [54, 125, 44, 104, 84, 104, 74, 125])
  b.ell('rgba(40,120,210,0.8)', 64, 100, 20, 20)
  b.clipped(arc(64, 100, 20, 20, 0, 2 * Math.PI, 32), () => {
    b.ell('rgba(160,240,255,0.45)', 60, 96, 19, 19)
    for (const land of [
      [48, 86, 60, 82, 68, 90, 62, 98, 60, 110, 53, 104, 54, 96, 46, 94],
      [70, 96, 76, 86, 86, 94, 80, 104, 74, 114, 68, 108],
    ]) {
      b.poly('#a0f0e8', rounded(land))
    }
  })
  b.ring(LINES, 64, 100, 20, 20, 1)
  b.ring(LINES, 64, 100, 20, 7, 0.8)
  b.ring(LINES, 64, 100, 8, 20, 0.8)
  b.ring(LINES, 64, 100, 15, 20, 0.6)
  b.ell('#ffe0a0', 62, 94, 3, 2)
  b.poly(CYAN, [44, 124, 84, 124, 76, 132, 52, 132])
  b.ell(LINES, 64, 124, 20, 1.8)
}
