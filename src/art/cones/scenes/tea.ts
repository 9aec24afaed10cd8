// Two scholars at tea in a warm room, with a tower of cups that they have emptied.
import { hash } from '../../../core/math.ts'
import type { ConeBrush, ConeScene } from '../brush.ts'
import { arc, each, rounded } from '../curves.ts'
import { faint, spindle, tapered } from '../pens.ts'
import { GIRL, halfLength, hand, look, SKIN } from '../people.ts'

const WOOD = '#5a3020'
const TEAL = '#6ac0b0'
const CHINA = { white: '#f4f4f8', shade: '#c8c4d4', edge: '#4a3030' }

const GUEST = look(GIRL, {
  hair: '#2a2230',
  eye: TEAL,
  bangs: 'parted',
  top: '#f0f4f0',
  trim: TEAL,
  inner: '#f8fafa',
  collar: 'high',
  acc: [`clip:${TEAL}`],
  mood: 'gentle',
})

export const geniuses: ConeScene = (b) => {
  room(b)
  halfLength(b, look('kaiskyn', { acc: [], closed: true }), [30, 58, 50], {
    arms: [
      [10, 101, 22, 96],
      [47, 104],
    ],
  })
  halfLength(b, GUEST, [70, 60, 50], {
    arms: [
      [53, 106],
      [90, 102, 78, 103],
    ],
  })
  table(b)
  cup(b, 32, 88)
  hand(b, SKIN, 22, 96, { turn: -0.5, closed: true })
  hand(b, SKIN, 77, 103, { turn: -0.1, flip: true })
  b.ell(CHINA.white, 72, 116, 8, 2.4)
  cup(b, 72, 109)
  for (let i = 0; i < 4; i++) b.at(11 + (i % 2), 117 - 3.4 * i, { turn: i % 2 ? 0.1 : -0.08, scale: 0.9 }, () => bowl(b))
  teapot(b, 88, 121)
}

function room(b: ConeBrush): void {
  b.sky(['#3a2014', '#6a3a22', '#a0683a'])
  for (let x = 2; x < 100; x += 8) b.rect('rgba(255,220,160,0.06)', x, 0, 3, 110)
  b.glow(70, 36, 66, 'rgba(255,200,120,0.8)')

  // The window.
  b.rect(WOOD, 58, 6, 36, 44)
  b.rect('#f4c078', 60, 8, 32, 40)
  b.rect('#ffdca0', 60, 20, 32, 28)
  b.ell('#fff4d0', 85, 36, 6, 6)
  b.cloud('#ffeccc', 67, 16, 3.6)
  b.rect(WOOD, 75, 8, 2, 40)
  b.rect(WOOD, 60, 27, 32, 2)
  b.poly('#2e6a60', rounded([90, -6, 106, -6, 106, 76, 94, 72, 98, 46, 90, 24]))

  // A shelf of books.
  for (let i = 0; i < 9; i++) {
    const high = 10 + 5 * hash(i, 4, 1)
    b.rect(['#8a3a2c', '#2e6a60', '#b88a44', '#5a3a7a'][i % 4]!, 5 + 4.8 * i, 25 - high, 4.2, high)
    b.rect('#e0c080', 5.6 + 4.8 * i, 27 - high, 3, 0.8)
  }
  b.rect('#a0683a', 2, 25, 50, 1.2)
  b.rect('#2e180e', 2, 26.2, 50, 1.8)
}

function table(b: ConeBrush): void {
  b.ell('#5a2e1a', 50, 124, 62, 20)
  b.ell('#6a3a22', 50, 120, 58, 16)
  b.line('#b87a44', arc(50, 120, 58, 16, Math.PI, 2 * Math.PI), 0.8)
  b.ell('#844c2a', 54, 118, 40, 10)

  // A plate of sweets.
  b.ell('#4a2414', 39, 118, 16.6, 5)
  b.ell('#f4f0ea', 40, 116, 16, 5)
  b.ring(TEAL, 40, 116, 13.6, 3.8, 0.5)
  for (const [x, y] of each([40, 110, 34, 112, 46, 112, 37, 116, 44, 116], 2)) {
    b.ell('#3a7a2a', x, y + 0.4, 3.8, 3.2)
    b.ell('#6ab040', x, y, 3.4, 3)
    b.ell('#9ad870', x - 1, y - 1, 1.4, 1.2)
  }
}

/** Under its rim at (0, 0). */
function bowl(b: ConeBrush): void {
  b.ring(CHINA.white, 5.4, 2.6, 1.8, 1.6, 0.9)
  b.shape(CHINA.white, CHINA.edge, arc(0, 0, 5.2, 7, 0, Math.PI), 0.6)
  b.poly(CHINA.shade, [2.4, 0, ...arc(0, 0, 4.8, 6.6, 0, 1.5, 6)])
  b.line(TEAL, [-4.2, 2.4, 4.2, 2.4], 0.8)
  b.ell(CHINA.white, 0, 0, 5, 1.5)
}

function cup(b: ConeBrush, x: number, y: number): void {
  b.at(x, y, {}, () => {
    bowl(b)
    b.ell('#c87a3a', 0, 0, 4.2, 1.2)
    faint(b, 0.6, () => {
      for (const dx of [-1.5, 1.5]) b.poly('#ffffff', spindle([dx, -2, dx + 3, -6, dx, -10], 0.6))
    })
  })
}

function teapot(b: ConeBrush, x: number, y: number): void {
  b.at(x, y, {}, () => {
    b.ring('#3a8a80', 7, -1, 3.4, 3.6, 1.3)
    b.poly(
      '#4aa094',
      tapered([-5, 2, -10, 2, -11, -4], 6, (t) => 2 - 1.2 * t),
    )
    b.ell('#3a8a80', 0, 0, 7.4, 6.4)
    b.ell(TEAL, -0.8, -0.8, 6.2, 5.2)
    b.ell('#d0f4ea', -3, -2, 1.4, 1.8)
    b.ell('#e0c080', 0, -5.6, 3.8, 1.1)
    b.ell('#e0c080', 0, -7.4, 1.2, 1.2)
  })
}
