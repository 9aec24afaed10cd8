// Two girls lay cards of runes at sunset, behind a crystal ball.
import type { ConeBrush, ConeScene } from '../brush.ts'
import { arc, each, moved, rounded } from '../curves.ts'
import { spindle } from '../pens.ts'
import { halfLength, hand, look } from '../people.ts'

const SKIN = '#f8e2d4'
const GOLD = '#d8a848'
const PINK = '#f08ab8'
const TEAL = { dark: '#2a6a6a', light: '#4aa09a' }

export const goodluck: ConeScene = (b) => {
  evening(b)
  friend(b)
  diviner(b)

  b.front()
  b.glow(9, 131, 16, 'rgba(180,110,255,0.45)')
  b.ell('#6a2aa0', 9, 131, 10, 10)
  b.ell('#a85ae0', 7.6, 129, 7, 7)
  b.ell('#e8c8ff', 6, 126, 2.4, 2)
  b.ring('#c8a040', 9, 131, 14, 12, 1)
  b.ring('#c8a040', 9, 131, 14, 5, 1, 0.4)
  b.ring('#c8a040', 9, 131, 5, 12, 1)

  // The table, with a card and tea.
  b.poly('#6a3a1e', [20, 140, 30, 131, 62, 122, 100, 118, 100, 140])
  b.line('#8a5230', [20, 140, 30, 131, 62, 122, 100, 118], 1.6)
  runeCard(b, 76, 128, 9, 6, -0.25)
  b.poly('#e8dcc0', arc(94, 129, 5.6, 7, 0, Math.PI))
  b.ell('#a86030', 94, 129, 5, 1.4)
  b.line(TEAL.dark, [94, 129, 98, 123], 1)
}

function evening(b: ConeBrush): void {
  b.sky(['#2a1410', '#8a3420', '#c8602e'])
  b.poly('rgba(255,244,214,0.55)', [62, 0, 100, 0, 100, 44, 80, 52])
  for (let i = 0; i < 4; i++) b.line('rgba(255,250,230,0.35)', [70 + 9 * i, 0, 44 + 14 * i, 48], 1.4)

  // Leaves, and a constellation.
  b.ell('#1e3a22', 4, 6, 18, 12)
  b.ell('#2e5430', 22, 1, 14, 7)
  b.ell('#2a4a2a', 0, 20, 9, 9)
  const stars = [8, 42, 16, 32, 26, 36, 34, 24, 44, 16, 52, 8, 20, 48, 40, 38]
  b.line('rgba(240,236,255,0.7)', stars.slice(0, 10), 0.4)
  for (const [x, y] of each(stars, 2)) b.ell('#f8f4ff', x, y, 0.8, 0.8)

  // The ground, with signs along its rim.
  b.poly('#b84a2a', [0, 62, 100, 46, 100, 140, 0, 140])
  b.poly('#d8683a', [0, 62, 100, 46, 100, 50, 0, 66])
  for (let i = 0; i < 5; i++) b.line(GOLD, moved([0, 0, 1, -4, 3, -2, 4, -5], 3 + 9 * i, 58.6 - 1.44 * i), 0.7)
  b.line(GOLD, [0, 61, 46, 53.6], 0.7)
}

function friend(b: ConeBrush): void {
  const who = look('zibek', {
    hair: '#f0f0f6',
    hairHi: '#ffffff',
    tips: TEAL.light,
    tipsAt: 62,
    tipsFade: true,
    eye: '#9a6ad8',
    eye2: '#d0b0f8',
    bangs: 'messy',
    top: '#f4f2ee',
    inner: '#ffffff',
    trim: GOLD,
    lower: TEAL.dark,
    coat: 'jacket',
    collar: 'high',
    acc: [],
    mood: 'smile',
  })
  halfLength(b, who, [70, 56, 58], {
    arms: [
      [48, 104],
      [99, 62, 91, 42],
    ],
  })

  // The hat.
  b.at(68, 38, { turn: -0.14 }, () => {
    b.ell('#1a4448', 0, 1, 21, 5)
    b.ell(TEAL.dark, 0, 0, 21, 4.4)
    b.poly(TEAL.light, rounded([-12, 2, -12, -12, 0, -15, 12, -12, 12, 2]))
    b.line(GOLD, rounded([-11, -2, 0, 0.4, 11, -2], false), 1.8)
    b.poly(PINK, [-8, -2, -14, -7, -14, 2, -8, -2, -2, -6, -2, 2])
    b.ell('#c85a90', -8, -2, 1.4, 1.4)
  })
  b.line(GOLD, [50, 44, 68, 36], 1)

  // Her raised hand.
  runeCard(b, 86, 26, 7, 10, 0.4)
  runeCard(b, 91, 28, 7, 10, 0.7)
  hand(b, SKIN, 90, 39, { turn: -1.7, closed: true })
  b.ring('#c8ccd8', 90, 40, 2.8, 1, 1, -0.2)
}

function diviner(b: ConeBrush): void {
  halfLength(b, look('nemok', { top: '#f4f0f4', trim: PINK, inner: '#3a2458', collar: 'bare' }), [34, 96, 74])
  for (const x of [16, 52]) {
    b.poly(PINK, spindle([x, 76, x + (x - 34) / 3, 72, x + (x - 34) / 4, 66], 2))
    b.ell(GOLD, x, 77, 1.6, 1.6)
  }
  b.line(GOLD, rounded([24, 120, 34, 127, 44, 120], false), 0.7)
  b.ell(GOLD, 34, 125, 2, 2)

  // A card in each hand.
  b.limb([10, 130, 14, 110], 5, SKIN, null, '#8a5a50')
  b.limb([52, 130, 44, 106], 5, SKIN, null, '#8a5a50')
  runeCard(b, 13, 96, 7, 10, -0.15)
  runeCard(b, 45, 92, 7, 10, 0.12)
  hand(b, SKIN, 14, 109, { turn: -1.5, closed: true })
  hand(b, SKIN, 44, 105, { turn: 1.4, closed: true, flip: true })
}

function runeCard(b: ConeBrush, x: number, y: number, w: number, h: number, turn: number): void {
  b.at(x, y, { turn }, () => {
    b.rect('#0e1238', -w / 2 - 0.8, -h / 2 - 0.8, w + 1.6, h + 1.6)
    b.rect('#1e2a6a', -w / 2, -h / 2, w, h)
    b.line('#c89aff', [-0.18 * w, -0.3 * h, 0.12 * w, -0.1 * h, -0.12 * w, 0.1 * h, 0.18 * w, 0.3 * h], 0.5)
    b.glow(0, 0, 0.6 * w, 'rgba(180,130,255,0.35)')
  })
}
