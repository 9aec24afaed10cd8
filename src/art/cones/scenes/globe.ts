// A young woman keeps up with the news of the planets on a globe of light.
import type { ConeScene } from '../brush.ts'
import { GIRL, look } from '../people.ts'

const LINES = '#c8f8ff'

export const trend: ConeScene = (b) => {
  b.sky(['#12143a', '#2a2260', '#3a2a6a'])
  for (let i = 0; i < 6; i++) b.rect('rgba(120,200,255,0.12)', 6 + 16 * i, 10 + 8 * (i % 2), 8, 30)
  const reader = look(GIRL, {
    hair: '#eceaf2',
    streak: '#d83040',
    eye: '#d84060',
    bangs: 'swept',
    back: 'shoulder',
    top: '#2a2438',
    trim: '#d83040',
    inner: '#f0eef4',
    acc: ['earring:#e0b040'],
  })
  b.bust(reader, 36, 54, 60)
  // The globe on its stand.
  b.glow(64, 100, 34, 'rgba(120,220,255,0.6)')
  b.ell('rgba(160,240,255,0.55)', 64, 100, 20, 20)
  b.ring(LINES, 64, 100, 20, 20, 1)
  b.ring(LINES, 64, 100, 20, 7, 0.8)
  b.ring(LINES, 64, 100, 8, 20, 0.8)
  b.ring(LINES, 64, 100, 15, 20, 0.6)
  b.ell('#ffe0a0', 62, 94, 3, 2)
  b.poly('#80d8ff', [44, 124, 84, 124, 76, 132, 52, 132])
  // A shooting star.
  b.line('#f8d060', [84, 20, 90, 30], 1)
  b.twinkle(90, 30, 3, '#fff0b0')
}
