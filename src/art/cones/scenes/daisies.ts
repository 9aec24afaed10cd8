// Two girls in white sit in a meadow and wind daisies into crowns.
import { hash } from '../../../core/math.ts'
import type { ConeBrush, ConeScene } from '../brush.ts'
import { alongBow, arc, each, rounded } from '../curves.ts'
import { blossom, faint, polar, scatter, spindle } from '../pens.ts'
import { GIRL, halfLength, hand, look, SKIN } from '../people.ts'

const BLOSSOMS = ['#ff8aa8', '#ffe070', '#ffffff', '#ffb0d0']
const HEART = '#f0c830'
const STEM = '#4a9040'

const IN_WHITE = look(GIRL, { top: '#f4f4fa', inner: '#ffffff', collar: 'bare', coat: 'dress', blush: true })
const ELDER = look(IN_WHITE, { hair: '#eef0f6', eye: '#d85a8a', trim: '#e8b0c0', mood: 'gentle' })
const YOUNGER = look(IN_WHITE, {
  hair: '#e6e8f2',
  eye: '#7aa0d8',
  bangs: 'blunt',
  sides: 'short',
  back: 'shoulder',
  trim: '#a0c0e8',
  mood: 'smile',
})

export const dripazhe: ConeScene = (b) => {
  meadow(b)
  const bare = { sleeve: SKIN, seated: true }
  halfLength(b, ELDER, [62, 76, 56], {
    ...bare,
    arms: [
      [43, 118],
      [83, 119, 70, 121],
    ],
  })
  halfLength(b, YOUNGER, [30, 88, 44], {
    ...bare,
    arms: [
      [14, 122, 25, 124],
      [47, 122, 41, 125],
    ],
  })
  crown(b, 62, 62, 14)
  crown(b, 30, 77, 11)

  // The chain that they are winding.
  const chain = alongBow([30, 122, 48, 131, 64, 119], 6)
  b.line(STEM, chain, 1.4)
  hand(b, SKIN, 25, 124, { turn: -0.3, scale: 0.9, closed: true })
  hand(b, SKIN, 70, 121, { turn: 0.3, scale: 1.05, closed: true, flip: true })
  for (const [i, [x, y]] of each(chain, 2).entries()) blossom(b, x + 1, y, 2.8, BLOSSOMS[[0, 1, 3][i % 3]!]!, HEART)

  scatter(44, 8, [0, 131, 100, 6], (x, y, i) =>
    b.poly(i % 2 ? STEM : '#6ab04a', spindle([x, 146, x, y + 4, x + (i % 5) - 2, y], 1.1)),
  )
  for (const [x, y, r] of each([5, 128, 4.6, 94, 126, 5, 82, 135, 4, 20, 137, 3.6], 3)) blossom(b, x, y, r, '#ffffff', HEART, 8)
}

function meadow(b: ConeBrush): void {
  b.sky(['#4aa0e8', '#8ac8f4', '#d8f0ff'])
  for (const [i, colour] of ['#ff8aa8', '#ffe070', '#8ae8a0', '#a890f0'].entries()) {
    faint(b, 0.5, () => b.ring(colour, 52, 92, 60 - 3 * i, 60 - 3 * i, 3))
  }
  b.cloud('#c8e2fa', 23, 24.5, 12)
  b.cloud('#ffffff', 22, 22, 12)
  b.ell('#ffffff', 20, 14, 9, 7)
  b.cloud('#c8e2fa', 77, 36, 10)
  b.cloud('#f4faff', 76, 34, 10)
  b.ell('#f4faff', 78, 27, 7, 6)
  b.poly('#7ab8a8', rounded([-20, 90, 8, 70, 40, 88, 96, 68, 120, 90, 50, 120]))
  b.poly('#6ab04a', [0, 96, 50, 88, 100, 94, 100, 140, 0, 140])
  b.poly(STEM, [0, 118, 60, 110, 100, 116, 100, 140, 0, 140])
  for (let i = 0; i < 26; i++) {
    const [x, y] = [100 * hash(i, 3, 3), 98 + 40 * hash(3, i, 4)]
    b.ell('#ffffff', x, y, 2, 1.6)
    b.ell(HEART, x, y, 0.8, 0.8)
  }

  // Petals in the air.
  for (const [x, y, i] of each([8, 54, 0, 24, 46, 1, 44, 40, 3, 56, 18, 0, 92, 56, 3, 66, 8, 1], 3)) {
    b.ell(BLOSSOMS[i]!, x, y, 1.8, 1, x)
  }
}

function crown(b: ConeBrush, x: number, y: number, r: number): void {
  b.line(STEM, arc(x, y, r, 0.4 * r, Math.PI, 2 * Math.PI), 0.24 * r)
  for (let i = 0; i < 7; i++) {
    const at = polar(x, y, Math.PI * (1.05 + 0.15 * i), r, 0.4 * r)
    b.ell(STEM, ...at, 0.25 * r, 0.25 * r)
    blossom(b, ...at, 0.23 * r, BLOSSOMS[i % 4]!, '#e89030')
  }
}
