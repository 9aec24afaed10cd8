// The faded photograph of two sisters in a gilt frame, under a lamp.
import type { Look } from '../../people/look.ts'
import type { ConeBrush, ConeScene } from '../brush.ts'
import { each, moved, scaled } from '../curves.ts'
import { blossom, scatter, spindle } from '../pens.ts'
import { halfLength, look } from '../people.ts'

const SEPIA: Look = { skin: '#f4e0c0', eye: '#6a4a30', inner: '#e0c8a0', trim: '#c8aa80', acc: [] }
const FRAME = [22, 30, 74, 24, 80, 96, 28, 102]
const PHOTO = [30, 38, 68, 34, 72, 86, 34, 91]
const GILT = { body: '#c8a060', light: '#f4d890', dark: '#7a5428' }

export const memories: ConeScene = (b) => {
  room(b)
  // It fills the card, so that the faces are still faces in a list.
  b.about(54, 70, { scale: 1.4 }, () => frame(b))
  photo(b)

  // A flower that somebody has left.
  b.line('#4a6a3a', [34, 124, 54, 126, 76, 122], 1.1)
  b.poly('#6a8a48', spindle([54, 126, 60, 120, 66, 118], 1.6))
  b.poly('#5a7a40', spindle([48, 125.5, 54, 131, 60, 131], 1.6))
  blossom(b, 30.6, 124, 7, '#8a8ab8', GILT.dark, 6)
  blossom(b, 30, 123, 6.6, '#e8eeff', '#f0c860', 6)
}

function room(b: ConeBrush): void {
  b.sky(['#2a1a10', '#4a3020', '#7a5234'])
  for (let x = 3; x < 100; x += 10) b.rect('rgba(255,220,160,0.06)', x, 0, 4, 96)
  b.glow(76, 10, 56, 'rgba(255,220,160,0.9)')
  b.poly('#6a4a30', [0, 96, 100, 90, 100, 140, 0, 140])
  b.poly('#8a6440', [0, 96, 100, 90, 100, 94, 0, 100])
  scatter(12, 6, [-10, 102, 100, 38], (x, y) => b.line('#5a3c26', [x, y, x + 26, y - 1.5], 0.6))
  b.poly('rgba(30,16,8,0.45)', [18, 113, 90, 105, 72, 120, -6, 130])
}

function frame(b: ConeBrush): void {
  b.poly(GILT.dark, moved(FRAME, -1.4, 0.8))
  b.shape(GILT.body, GILT.dark, FRAME, 0.6)
  b.line(GILT.light, [23, 31, 73.2, 25.2, 79, 95], 0.7)
  b.shape('#e8d8b8', GILT.dark, [26, 34, 71, 29, 76, 91, 31, 97], 0.5)
  for (const [x, y] of each([24, 32, 72.6, 26.6, 78, 93.6, 29.6, 99.6, 48, 28.6], 2)) {
    blossom(b, x, y + 0.4, 3.6, GILT.dark, GILT.dark)
    blossom(b, x, y, 3.2, GILT.light, GILT.dark)
  }
}

function photo(b: ConeBrush): void {
  const print = scaled(PHOTO, 54, 70, 1.4)
  b.clipped(print, () => {
    b.poly('#5a4228', print)
    b.ell('#7a5c3a', 51, 58, 29, 38)
    b.glow(50, 54, 44, '#c8aa80')
    const elder = look('trirasom', { ...SEPIA, hair: '#e4d4b0', top: '#8a6a48', mood: 'gentle' })
    halfLength(b, elder, [58, 52, 48], {
      arms: [
        [42, 96],
        [75, 98],
      ],
    })
    const younger = look('gabesku', { ...SEPIA, hair: '#988468', top: '#c8b08a', mood: 'smile' })
    halfLength(b, younger, [40, 75, 36], {
      arms: [
        [27, 104],
        [53, 104],
      ],
    })

    // Whatever colours they wear, the print knows only one.
    b.g.globalCompositeOperation = 'color'
    b.poly('#a8804c', print)
    b.g.globalCompositeOperation = 'source-over'
    b.poly('rgba(90,60,30,0.06)', print)
    b.poly('rgba(255,244,220,0.16)', [60, 14, 70, 14, 84, 40, 84, 58])
  })
}
