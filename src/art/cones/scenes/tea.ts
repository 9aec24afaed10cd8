// Two scholars at tea in a warm room.
import type { ConeScene } from '../brush.ts'
import { each } from '../curves.ts'
import { GIRL, look } from '../people.ts'

export const geniuses: ConeScene = (b) => {
  b.sky(['#3a2014', '#6a3a22', '#a0683a'])
  b.rect('rgba(255,220,160,0.3)', 60, 8, 32, 40)
  b.rect('#5a3020', 75, 8, 2, 40)
  b.rect('#5a3020', 60, 27, 32, 2)
  b.bust(look('kaiskyn', { acc: [], closed: true }), 30, 58, 50)
  const guest = look(GIRL, {
    hair: '#2a2230',
    eye: '#6ac0b0',
    bangs: 'parted',
    top: '#f0f4f0',
    trim: '#6ac0b0',
    inner: '#f8fafa',
    collar: 'high',
    acc: ['clip:#6ac0b0'],
  })
  b.bust(guest, 70, 60, 50)
  b.ell('#5a2e1a', 50, 124, 56, 20)
  b.ell('#6a3a22', 50, 120, 52, 16)
  // A plate of sweets, and a cup.
  b.ell('#f4f0ea', 40, 116, 16, 5)
  for (const [x, y] of each([34, 112, 40, 110, 46, 112, 37, 116, 44, 116], 2)) {
    b.ell('#6ab040', x, y, 3.4, 3)
    b.ell('#9ad870', x - 1, y - 1, 1.4, 1.2)
  }
  b.ell('#f4f4f8', 72, 114, 5, 3)
  b.rect('#f4f4f8', 67, 108, 10, 6)
  b.ell('#c87a3a', 72, 108.5, 4.2, 1.2)
}
