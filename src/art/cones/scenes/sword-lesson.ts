// A young woman raises her sword in the light of the setting sun.
import type { ConeBrush, ConeScene } from '../brush.ts'
import { moved, rounded } from '../curves.ts'
import { scatter, spindle } from '../pens.ts'
import { GIRL, halfLength, hand, look, SKIN } from '../people.ts'

const VIOLET = '#8a4ab0'
const GOLD = '#c89a40'

const PUPIL = look(GIRL, {
  hair: '#6a4030',
  eye: '#8a5a3a',
  bangs: 'swept',
  top: '#e8c040',
  trim: VIOLET,
  inner: '#f4eee4',
  lower: '#4a2a62',
  acc: [`bow:${VIOLET}`],
  mood: 'serious',
})

export const swordplay: ConeScene = (b) => {
  sunset(b)
  halfLength(b, PUPIL, [46, 60, 66], {
    arms: [
      [19, 116, 40, 116],
      [73, 117, 54, 123],
    ],
  })
  b.at(53, 108, { turn: -0.82 }, () => sword(b))
  hand(b, SKIN, 41, 115, { turn: -0.2, scale: 1.4, closed: true })
  hand(b, SKIN, 53, 123, { turn: 0.4, scale: 1.4, closed: true, flip: true })
  b.glow(84, 72, 14, '#fff4d0')
  b.twinkle(84, 72, 6, '#ffffff')

  // Leaves on the wind.
  scatter(9, 17, [0, 4, 100, 126], (x, y, i) => {
    if (Math.abs(x - 46) < 24 && y > 30) return
    b.at(x, y, { turn: i }, () => b.poly(i % 2 ? '#ffd070' : '#c8442a', spindle([-3, 0, 0, 1, 3, 0], 1.3)))
  })
}

function sunset(b: ConeBrush): void {
  b.sky(['#5a2a14', '#a05a2a', '#e8a060'])
  b.glow(50, 56, 72, 'rgba(255,170,80,0.9)')
  b.ell('#f4b060', 50, 54, 38, 38)
  b.ell('#ffd88a', 50, 54, 34, 34)
  for (const [colour, x, y, half] of [
    ['#c8703a', 8, 30, 24],
    ['#e08a48', 92, 42, 22],
    ['#f4b878', 6, 66, 20],
    ['#8a4420', 70, 10, 26],
  ] as const) {
    b.poly(colour, spindle([x - half, y, x, y - 1, x + half, y], 2))
  }
  b.poly('#a8582e', [0, 88, 10, 76, 22, 86, 60, 96, 80, 86, 90, 78, 100, 86, 100, 140, 0, 140])
  b.poly('#7a3a26', rounded([-20, 98, 10, 96, 50, 112, 90, 100, 120, 100, 120, 160, -20, 160]))
  b.poly('#4a2218', rounded([-20, 118, 20, 120, 60, 130, 120, 112, 120, 160, -20, 160]))
  b.poly('rgba(255,230,170,0.35)', [60, 0, 90, 0, 60, 140, 20, 140])
}

/** Its guard at (0, 0), its point to the right. */
function sword(b: ConeBrush): void {
  b.shape('#d8dce8', '#3a3450', [0, -2.4, 52, -2, 60, 0, 52, 2, 0, 2.4], 0.7)
  b.poly('#f4f6ff', [0, -2, 52, -1.6, 59, 0, 0, 0])
  b.line('#9aa0bc', [2, 0.3, 46, 0.3], 0.6)
  b.line('#6a3a20', [-16, 0, 0, 0], 3.4)
  const guard = rounded([-1.5, -7, 2.5, -8, 1.5, 0, 2.5, 8, -1.5, 7, -2.5, 0])
  b.poly('#5a3414', moved(guard, -0.7, 0.4))
  b.shape(GOLD, '#5a3414', guard, 0.6)
  b.ell(VIOLET, 0, 0, 1.3, 1.3)
  b.ell(GOLD, -17.5, 0, 2.3, 2.3)
}
