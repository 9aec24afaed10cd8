// Heroes under the night sky.
import { hash } from '../../../../core/math.ts'
import type { ConeBrush, ConeScene } from '../../brush.ts'
import { diamond, each } from '../../curves.ts'
import { polar, zigzag } from '../../pens.ts'
import { look } from '../../people.ts'

/** Afloat across the Milky Way. */
export const dripilam: ConeScene = (b) => {
  b.sky(['#06081e', '#12143a', '#2a1a4a'])
  b.stars(60, 11, 0, 140)
  b.poly('rgba(140,140,220,0.35)', [0, 110, 100, 20, 100, 50, 0, 140])
  b.poly('rgba(200,190,255,0.3)', [0, 118, 100, 30, 100, 40, 0, 128])
  for (let i = 0; i < 30; i++) {
    const u = hash(i, 4, 4)
    b.rect('#ffffff', 100 * u, 112 - 90 * u + 16 * hash(4, i, 5), 0.9, 0.9)
  }
  b.figure(look('quainyk'), 50, 72, 118, { rot: -0.18 })
  b.line('rgba(210,40,50,0.8)', [40, 22, 26, 16, 14, 24], 3)
  b.twinkle(84, 16, 4, '#fff4d0')
  b.twinkle(14, 60, 3, '#ffffff')
}

/** Blue flowers and violet butterflies. */
export const night: ConeScene = (b) => {
  b.sky(['#03051a', '#0a1446', '#1c2c7a'])
  b.stars(44, 17, 0, 96)
  b.glow(80, 20, 24, 'rgba(180,200,255,0.45)')
  b.ell('#eef2ff', 80, 20, 8, 8)
  b.ell('#c8d4f4', 82, 18, 2.4, 2)
  b.poly('#081038', [0, 106, 28, 98, 62, 104, 100, 96, 100, 140, 0, 140])
  for (let i = 0; i < 22; i++) {
    const [x, y] = [100 * hash(i, 31, 2), 104 + 34 * hash(32, i, 3)]
    b.ell(i % 3 ? '#4a7af0' : '#7aa8ff', x, y, 2.4, 1.3)
    b.ell('#cfe4ff', x, y - 0.3, 0.7, 0.5)
  }
  b.glow(46, 70, 34, 'rgba(150,110,255,0.35)')
  b.line('#d8c8ff', [70, 24, 88, 96], 1.4)
  b.poly('#b8a0ff', [70, 24, 56, 18, 46, 24, 58, 22, 68, 28])
  b.figure(look('vegyx'), 46, 74, 122)
  butterfly(b, 18, 40, 1.2, '#c8a8ff')
  butterfly(b, 84, 56, 1, '#e0c8ff')
  butterfly(b, 26, 92, 0.9, '#b890ff')
  butterfly(b, 76, 80, 0.8, '#d8b8ff')
  butterfly(b, 12, 120, 1.1, '#a888ff')
}

function butterfly(b: ConeBrush, x: number, y: number, s: number, colour: string): void {
  for (const side of [-s, s]) b.poly(colour, [x, y, x + 4 * side, y - 3.5 * s, x + 3.2 * side, y + 1.4 * s])
  b.glow(x, y, 5 * s, 'rgba(200,160,255,0.45)')
}

/** A clock, threads and a very long sword. */
export const weaver: ConeScene = (b) => {
  b.sky(['#120a22', '#2a1a46', '#5a2a5a'])
  b.stars(30, 23, 0, 80)
  b.glow(50, 50, 44, 'rgba(170,120,255,0.35)')
  b.ring('#c8b0ff', 50, 50, 34, 34, 2.4)
  b.ring('#6a4aa8', 50, 50, 30, 30, 1)
  for (let i = 0; i < 12; i++) {
    const [x, y] = polar(50, 50, (i * Math.PI) / 6 - Math.PI / 2, 31)
    b.rect(i % 3 ? '#a890e0' : '#f0e0ff', x - 0.8, y - 0.8, 1.6, 1.6)
  }
  b.line('#f0e0ff', [50, 50, 50, 26], 1.6)
  b.line('#f0e0ff', [50, 50, 66, 58], 2.2)
  b.ell('#f4f0ff', 78, 18, 8, 8)
  b.ell('#2a1a46', 82, 16, 7, 7)
  for (let i = 0; i < 5; i++) {
    b.line('rgba(200,170,255,0.45)', [0, 70 + 9 * i, 30, 64 + 7 * i, 70, 76 + 6 * i, 100, 66 + 8 * i], 0.6)
  }
  b.rect('#1a1222', 0, 112, 100, 28)
  b.line('#c8ccd8', [10, 128, 70, 18], 1.6)
  b.poly('#e8eef8', [70, 18, 76, 6, 73, 20])
  b.rect('#60e0ff', 32, 87, 3, 3)
  b.bust(look('gladryn'), 56, 96, 58)
  for (const [x, y] of each([20, 30, 86, 74, 16, 104], 2)) zigzag(b, '#ffe060', x, y)
}

/** A fire that sheep sleep around. */
export const lullaby: ConeScene = (b) => {
  b.sky(['#04040c', '#140a14', '#2a1008'])
  b.stars(30, 41, 0, 60)
  b.ell('#f2ead0', 82, 18, 7, 7)
  b.ell('#140a14', 85, 16, 6, 6)
  b.poly('#0a0608', [0, 90, 12, 76, 26, 82, 40, 70, 58, 80, 74, 68, 88, 78, 100, 72, 100, 140, 0, 140])
  b.glow(54, 104, 34, 'rgba(255,130,40,0.55)')
  for (let i = 0; i < 5; i++) {
    const x = 46 + 4 * i
    b.poly(i % 2 ? '#ffb040' : '#ff5a1a', [x - 2.6, 108, x, 96 - 4 * (i % 3), x + 2.6, 108])
  }
  b.rect('#3a2418', 44, 108, 20, 2.4)
  for (let i = 0; i < 7; i++) sheep(b, ...polar(54, 122, -Math.PI * (0.15 + 0.12 * i), 30, 6))
  cat(b)
  b.bust(look('scar'), 32, 48, 58)
  for (const [x, y, turn] of each([74, 120, 0.4, 82, 116, -0.2, 90, 122, 0.25], 3)) {
    b.at(x, y, { turn }, () => {
      b.rect('#1a181c', -1, -10, 2, 10)
      b.rect('#c8242e', -1.2, -1, 2.4, 3)
    })
  }
  for (let i = 0; i < 16; i++)
    b.rect(i % 2 ? '#ffb060' : '#ff6a20', 40 + 28 * hash(91, i, 3), 100 - 90 * hash(i, 91, 2), 0.9, 0.9)
}

function sheep(b: ConeBrush, x: number, y: number): void {
  b.ell('#f0ece4', x, y, 4, 2.8)
  b.ell('#f0ece4', x + 3, y - 2, 1.8, 1.6)
  for (const leg of [-2.6, 1.8]) b.rect('#3a3436', x + leg, y + 2, 0.9, 2.4)
}

function cat(b: ConeBrush): void {
  const fur = '#141014'
  b.ell(fur, 30, 128, 5.4, 3.6)
  b.ell(fur, 34, 125, 2.4, 2.2)
  b.ell('#ffd040', 34.6, 124.6, 0.5, 0.5)
  for (const x of [27, 32]) b.rect(fur, x, 131, 1, 3)
}

/** A blast, and the staff that made it. */
export const manastaff: ConeScene = (b) => {
  b.sky(['#0a0612', '#2a0c1c', '#6a1a1e'])
  b.stars(30, 9, 0, 70)
  b.glow(30, 96, 34, 'rgba(255,120,60,0.5)')
  b.poly('#1a0a10', [0, 104, 22, 96, 40, 100, 62, 92, 100, 98, 100, 140, 0, 140])
  b.rect('#120610', 22, 84, 14, 14)
  b.rect('#120610', 24, 78, 3, 6)
  b.rect('#120610', 31, 80, 3, 4)
  for (let i = 0; i < 3; i++) b.ring(i % 2 ? '#ff6a5a' : '#ffb070', 64, 34 + 10 * i, 26 - 5 * i, 6 - i, 1.2)
  // Her own staff is the one in front.
  const grorax = look('grorax')
  b.figure({ ...grorax, acc: grorax.acc?.filter((token) => !token.startsWith('mstaff')) }, 30, 118, 60)
  staff(b)
  for (let i = 0; i < 4; i++) {
    const [x, y] = [52 + 12 * i, 70 + 14 * (i % 2)]
    b.poly('#e04a6a', diamond(x, y, 2.4, 4))
    b.ell('#ffd8e0', x - 0.6, y - 1, 0.6, 0.9)
  }
  for (let i = 0; i < 20; i++) b.rect(i % 2 ? '#ff8a5a' : '#ffd0a0', 100 * hash(i, 51, 1), 60 + 60 * hash(51, i, 2), 0.9, 0.9)
}

function staff(b: ConeBrush): void {
  b.line('#6a3a1e', [66, 138, 70, 40], 4.4)
  b.line('#b06a32', [65.4, 138, 69.4, 40], 3)
  b.line('#f2e6d8', [67, 100, 67.6, 86], 4)
  b.line('#e8b440', [67, 62, 72, 60], 2)
  b.line('#e8b440', [67, 56, 72, 54], 2)
  b.line('#b06a32', [70, 40, 66, 28, 72, 18, 80, 22, 80, 30], 3.4)
  b.glow(73, 30, 18, 'rgba(255,60,80,0.7)')
  b.ell('#8a1020', 73, 30, 6, 6)
  b.ell('#e0304a', 73, 30, 5, 5)
  b.ell('#ffd0d8', 71, 28, 1.6, 1.6)
}
