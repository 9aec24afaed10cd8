// Heroes in streets and rooms.
import { dark } from '../../../colours.ts'
import type { ConeBrush, ConeScene } from '../../brush.ts'
import { alongBow, arc, diamond, each, rounded } from '../../curves.ts'
import { scatter, spindle } from '../../pens.ts'
import { halfLength, look } from '../../people.ts'
import { coin, GOLD, hearts, mug, notes, orb, parasol } from '../../props.ts'
import {
  backdrop,
  beam,
  boards,
  casement,
  city,
  crescent,
  glints,
  grass,
  hills,
  land,
  motes,
  petals,
  rays,
  shadow,
  sparkles,
  steam,
  streaks,
  sun,
} from '../../scenery.ts'

/** Screens afloat in the rain of a night city. */
export const rain: ConeScene = (b) => {
  backdrop(b, ['#04061a', '#142058', '#3a2c80'], '#7a70ff')
  city(b, 104, 92, 2, '#1c2460', '#7a6af0')
  city(b, 104, 60, 4, '#0a0e26', '#50dcff')
  b.glow(48, 56, 72, '#a8b8ff')
  b.rect('#161a3e', 0, 104, 100, 36)
  streaks(b, 20, 4, '#4a88d8', [0, 106, 100, 32])
  for (const [x, y, colour] of [
    [5, 20, '#a08cff'],
    [67, 52, '#50dcff'],
  ] as const) {
    b.glow(x + 14, y + 10, 26, colour)
    b.shape('#0c1438', colour, [x, y, x + 28, y, x + 28, y + 20, x, y + 20])
    b.rect(colour, x, y, 28, 3.6)
    for (const [i, long] of [22, 14, 18].entries()) b.rect('#b8d8ff', x + 3, y + 7 + 4 * i, long, 1.3)
  }
  b.figure(look('skofyblak'), 48, 96, 156)
  scatter(60, 31, [0, -4, 104, 140], (x, y) => b.line('rgba(190,210,255,0.55)', [x, y, x - 1.4, y + 8], 0.4))
}

/** Somebody looks out of a television in the yellow fog. */
export const truth: ConeScene = (b) => {
  backdrop(b, ['#2a2408', '#7a6816', '#d8b838'], '#ffe678', 54, 66)
  b.rect('#1a1606', 0, 104, 100, 36)
  for (let r = 7; r > 0; r--) b.ell(r % 2 ? '#c8242e' : '#1a1606', 50, 123, 9 * r, 2.6 * r)
  // The set.
  b.line('#1e1e22', [10, 30, 21, 46, 33, 26], 1)
  b.line('#1e1e22', [8, 110, 12, 76, 32, 76, 36, 110], 2.6)
  b.shape('#4a3424', '#1a120a', [3, 45, 42, 45, 42, 78, 3, 78])
  b.rect('#b8b890', 6, 48, 28, 26)
  streaks(b, 22, 8, '#f8f0b0', [9, 49, 22, 24], 3)
  b.poly('#141004', arc(20, 74, 9, 11, Math.PI, 2 * Math.PI))
  b.ell('#141004', 20, 58, 5.4, 6)
  for (const x of [17.8, 22.2]) b.ell('#ffd040', x, 58, 1.2, 0.9)
  for (const y of [53, 60]) orb(b, 38, y, 2, '#c8c0a8')
  b.figure(look('pazhaglyn'), 62, 96, 140)
  b.at(84, 28, { turn: 0.2 }, () => {
    b.glow(0, 0, 24, '#c8d8ff')
    b.shape('#2a2a7a', '#f4ecd0', [-7, -11, 7, -11, 7, 11, -7, 11], 1.6)
    coin(b, 0, -2, 4, '#f0d050')
    b.rect('#f4ecd0', -3, 6, 6, 1.6)
  })
  streaks(b, 14, 51, 'rgba(255,240,170,0.28)', [0, 80, 100, 40], 24)
}

/** A tailor, and the rabbit that he has sewn. */
export const thread: ConeScene = (b) => {
  b.sky(['#24181a', '#2e2030'])
  const cloths = ['#c8243a', '#3a6ac8', '#e8d070', '#f2ece0', '#6ac87a']
  for (let row = 0; row < 5; row++) {
    for (let i = 0; i < 6; i++) {
      const cloth = dark(cloths[(i + 2 * row) % 5]!, 0.45)
      b.line(cloth, [17 * i + 5, 16 + 17 * row, 17 * i + 11, 16 + 17 * row], 9)
      b.ring(dark(cloth, 0.4), 17 * i + 11, 16 + 17 * row, 2.2, 2.6, 0.7)
    }
    b.rect('#5a3a26', 0, 21 + 17 * row, 100, 2)
  }
  b.glow(70, 26, 70, 'rgba(255,220,150,0.7)')
  b.line('#1a1014', [70, 0, 70, 10], 1)
  b.ell('#fffae0', 70, 19, 4, 3.4)
  b.poly('#e8c870', [65, 8, 75, 8, 82, 19, 58, 19])
  halfLength(b, look('bredipal'), [34, 54, 66], {
    arms: [
      [7, 110],
      [60, 110],
    ],
  })
  boards(b, 106, '#6a4228')
  shadow(b, 68, 127, 20)
  b.at(68, 100, {}, () => rabbit(b))
  // The spool, the thread and the needle.
  b.rect('#c8243a', 16, 113, 10, 12)
  for (const y of [113, 125]) b.ell('#e0b880', 21, y, 7, 2)
  b.line('#ff6a78', rounded([26, 120, 42, 130, 44, 112, 60, 116], false), 0.8)
  b.line('#f0f4ff', [36, 116, 50, 126], 1)
}

function rabbit(b: ConeBrush): void {
  const parts = [
    [-6, -17, 3.8, 11, -0.2],
    [7, -17, 3.8, 11, 0.3],
    [0, 17, 10, 10, 0],
    [-9, 24, 5, 3.6, 0],
    [9, 24, 5, 3.6, 0],
    [0, 0, 13, 10.6, 0],
  ] as const
  for (const [x, y, rx, ry, turn] of parts) {
    b.ell('#8a7078', x, y, rx + 0.7, ry + 0.7, turn)
    b.ell('#f8f4f0', x, y, rx, ry, turn)
    if (y < 0) b.ell('#ffb0c0', x, y, 1.6, 7, turn)
  }
  for (const side of [-1, 1]) {
    b.ell('#1e1e22', 5 * side, -1, 1.6, 1.8)
    b.ell('#ffc8d0', 8.4 * side, 3.4, 2.2, 1.4)
    b.poly('#c8243a', [0, 11, 6 * side, 8, 6 * side, 14])
  }
  b.ell('#ff8aa0', 0, 2.6, 1.5, 1)
  for (let i = 0; i < 4; i++) b.line('#c8243a', [-1.6, 16 + 2.6 * i, 1.6, 15 + 2.6 * i], 0.7)
}

/** Sunset on the roof of a store. */
export const dradrigum: ConeScene = (b) => {
  b.sky(['#3a2050', '#f08848', '#ffd080', '#ffd080'])
  sun(b, 74, 46, 11, '#ffdc8c')
  streaks(b, 7, 3, '#ffb890', [40, 12, 60, 30], 14)
  city(b, 76, 30, 2, '#6a3e52', '#ffd890')
  for (const x of [12, 46]) b.line('#3a3036', [x, 26, x, 76], 1.4)
  b.shape('#f8f0e0', '#c8242e', [6, 9, 54, 9, 54, 27, 6, 27], 2.4)
  // The sign: 50%, and an arrow down.
  b.line('#c8242e', [18, 13, 12, 13, 12, 17.6, 17, 18, 17.6, 22, 12, 23], 1.8)
  b.ring('#c8242e', 24.6, 18, 3, 5, 1.8)
  b.line('#c8242e', [32, 23, 39, 13], 1.4)
  for (const [x, y] of each([32.6, 14.6, 38.4, 21.4], 2)) b.ell('#c8242e', x, y, 1.7, 1.7)
  b.poly('#c8242e', [45, 13, 48, 13, 48, 18, 50.6, 18, 46.5, 24, 42.4, 18, 45, 18])
  b.rect('#5a4a52', 0, 72, 100, 8)
  boards(b, 80, '#a08c90')
  for (const y of [90, 104, 122]) b.rect('#786674', 0, y, 100, 0.5)
  shadow(b, 74, 124, 22)
  parasol(b, 76, 58, 0, 0.8, '#d82c36')
  b.ell('#b8a8a8', 76, 105.4, 17, 4)
  b.ell('#f8f0e0', 76, 104, 17, 4)
  mug(b, 68, 104, 0.42, '#e85a2a')
  mug(b, 83, 105, 0.42, '#f0d070')
  b.figure(look('beplar', { mood: 'smile' }), 32, 100, 140)
}

/** A kick, a dragon on a poster, and dinner. */
export const divaim: ConeScene = (b) => {
  backdrop(b, ['#0a1a12', '#1e4a2a', '#5a8a3a'], '#c8f078', 58, 66)
  rays(b, 58, 70, 16, '#dcffa0')
  b.shape('#e8d070', '#3a2010', [6, 8, 37, 8, 37, 54, 6, 54], 2)
  const coils = rounded([12, 45, 32, 44, 28, 33, 12, 34, 12, 20, 24, 18], false)
  b.line('#c8242e', coils, 3.6)
  b.line('#ff9a58', coils, 0.7)
  b.poly('#c8242e', [22, 20, 19, 11, 24, 15, 25, 11, 28, 15, 34, 16, 29, 19, 33, 22, 26, 22])
  b.ell('#ffffff', 27, 17, 0.9, 0.9)
  b.rect('#1a1a1e', 11, 49, 21, 1.8)
  hills(b, '#3a6a2a', [0, 106, 50, 102, 100, 106])
  grass(b, 20, 3, '#7aa844', [0, 108, 100, 30])
  for (const half of [7, 3]) b.poly('rgba(230,255,170,0.5)', spindle([40, 126, 122, 110, 76, 36], half))
  b.figure(look('plugris', { mouth: 'open' }), 60, 88, 140, { rot: -0.12 })
  for (let i = 0; i < 5; i++) b.poly('#e8ffb8', spindle([74 + 2 * i, 72 + 6 * i, 88, 66 + 6 * i, 102, 60 + 7 * i], 0.6))
  b.ell('#f2f2ee', 21, 122, 18, 6.4)
  for (const y of [120, 114.6]) {
    b.ell('#5a2412', 21, y + 1.4, 12, 4.4)
    b.ell('#b0542a', 21, y, 12, 3.8)
  }
  for (const x of [14, 19, 24]) b.line('#5a2412', [x, 116.6, x + 4, 112.6], 0.9)
  steam(b, 21, 109, 22)
}

/** The night porter before her inn. */
export const quyhak: ConeScene = (b) => {
  b.sky(['#0e0a26', '#4a1c44', '#3a1424'])
  b.stars(30, 17, 0, 40)
  crescent(b, 80, 14, 7, '#f2e8d0')
  b.rect('#4a2c1c', 3, 44, 94, 64)
  b.poly('#1c1626', [...alongBow([-4, 38, 26, 40, 50, 18], 8), ...alongBow([50, 18, 74, 40, 104, 38], 8), 98, 48, 2, 48])
  b.line('#6a5878', [...alongBow([-4, 38, 26, 40, 50, 18], 8), ...alongBow([50, 18, 74, 40, 104, 38], 8)], 1.2)
  for (let i = 0; i < 5; i++) casement(b, [8 + 18 * i, 54, 12, 17], '#2a1810', '#f8c870')
  b.rect('#20120c', 30, 78, 40, 30)
  for (let i = 0; i < 4; i++) b.rect('#c8242e', 30.4 + 10 * i, 78, 9.2, 10)
  boards(b, 108, '#3a2622')
  for (const x of [14, 86]) {
    b.glow(x, 88, 28, '#ff8c3c')
    b.rect('#1a1014', x - 3, 78, 6, 20)
    b.ell('#e8482a', x, 88, 7, 8.4)
    b.ell('#ffb860', x, 88, 3.4, 6.4)
  }
  b.figure(look('tregegli', { mood: 'gentle' }), 52, 114, 160)
  motes(b, 10, 5, '#ffd060', [68, 70, 28, 50])
  petals(b, 20, 93, '#ffb0cc', 2)
}

/** An idol in her spotlights. */
export const affection: ConeScene = (b) => {
  backdrop(b, ['#12061a', '#4a1048', '#8a1c64'], '#ff8cc8', 50, 62)
  rays(b, 50, 56, 14, '#ff9ad8', 0.1)
  beam(b, 16, 54, 30, '#ffe0f8')
  beam(b, 84, 46, 30, '#ffe0f8')
  // The loudspeaker.
  b.line('#2a1430', [84, 30, 98, 8], 1.4)
  for (const [i, tone] of ['#ff8ac8', '#2a1430', '#5a3464', '#2a1430'].entries()) b.ell(tone, 84, 32, 11 - 2.2 * i, 11 - 2.2 * i)
  boards(b, 108, '#3a1440')
  for (let i = 0; i < 10; i++) glints(b, i % 2 ? '#ffd040' : '#ff8ac8', [5 + 10 * i, 111, 3])
  b.figure(look('rise', { mouth: 'open', blush: true }), 48, 92, 156)
  b.limb([66, 140, 66, 72, 59, 60], 1, '#e8e8f0', null, '#2a1430')
  orb(b, 58, 58, 3, '#8a8aa8')
  hearts(b, '#ff78be', [15, 28, 7, 20, 62, 4.6, 82, 62, 6, 68, 12, 4, 11, 88, 5])
  notes(b, '#ffe890', [80, 90, 27, 16])
  motes(b, 20, 71, '#ffe6fa', [0, 0, 100, 100])
}

/** An adventurer and his sword over the roofs at dusk. */
export const vaizo: ConeScene = (b) => {
  b.sky(['#0e1a2a', '#3a587a', '#f0a060', '#f0a060'])
  sun(b, 68, 76, 12, '#ffc888')
  streaks(b, 8, 6, '#f8b898', [0, 40, 100, 30], 16)
  sparkles(b, 7, 31, '#fff4d0', [8, 6, 84, 30])
  for (const [x, w, top] of each([0, 18, 90, 16, 14, 82, 28, 20, 94, 46, 16, 88, 60, 22, 96, 80, 20, 84], 3)) {
    b.rect('#242c44', x, top, w, 50)
    b.poly('#44446a', [x - 2, top, x + w / 2, top - 10, x + w + 2, top])
    for (const down of [6, 18]) casement(b, [x + (w * (down + 6)) / 40, top + down, 4, 5], '#141a2a', '#f8c868')
  }
  land(b, '#121826', [0, 128, 100, 122])
  b.figure(look('pugrigre', { mood: 'sly' }), 36, 96, 144)
  b.at(70, 130, { turn: 0.16 }, () => {
    b.shape('#b8c0d4', '#242438', [-2, -20, 2, -20, 2.4, -56, 1, -80, -2.4, -88, -1.4, -56], 0.6)
    b.line('#ffffff', [1, -21, 1.4, -56, 0, -80], 1)
    b.rect('#3a2a22', -2, -19, 4, 19)
    for (let i = 0; i < 5; i++) b.poly('#d8b890', diamond(0, -16 + 3.4 * i, 1.5, 1.2))
    b.ell(GOLD, 0, -20, 6, 1.8)
  })
  glints(b, '#ffffff', [82, 44, 7])
}
