// Portraits of those who bear arms, or have something that does it for them.
import { hash } from '../../../../core/math.ts'
import type { ConeScene } from '../../brush.ts'
import { alongBow, arc, diamond, each, rounded } from '../../curves.ts'
import { blossom, spindle } from '../../pens.ts'
import { halfLength, look, portrait } from '../../people.ts'
import { drops, GOLD, GOLD_DARK, GOLD_LIGHT, gem, orb, roses, sword } from '../../props.ts'
import { backdrop, beam, clouds, glints, lightning, motes, petals, rays, sparkles, sun } from '../../scenery.ts'

/** A girl in the arms of her robot, whose one red lamp looks over her. */
export const irreplaceable: ConeScene = (b) => {
  backdrop(b, ['#1c1624', '#584050', '#885458'], '#ffce9c', 50, 30)
  b.poly('#14101a', rounded([-6, 160, 0, 52, 30, 44, 70, 44, 100, 52, 106, 160]))
  b.shape('#463c58', '#14101a', [28, 56, 26, 24, 38, 12, 62, 12, 74, 24, 72, 56], 1.6)
  b.poly('#6a5e80', [28, 25, 39, 14, 50, 14, 36, 26, 33, 52, 29, 52])
  b.line('#14101a', [35, 32, 65, 32], 9)
  b.glow(50, 32, 26, '#ff6a48')
  orb(b, 50, 32, 6, '#ff7a48')
  b.glow(50, 84, 50, 'rgba(255,190,150,0.6)')
  motes(b, 18, 2, '#ffd8b0')
  glints(b, '#ffe8c0', [14, 30, 4, 86, 38, 3.4])
  b.front()
  portrait(b, 'bigroth', 50, 88, 68, { mood: 'gentle' })
  for (const flip of [false, true]) {
    b.about(50, 0, { flip }, () => {
      b.shape('#463c58', '#14101a', [-2, 84, 12, 88, 20, 116, 12, 134, -2, 130])
      for (let i = 0; i < 4; i++)
        b.finger([10, 110 + 6 * i, 23, 111 + 6 * i, 30, 116 + 5 * i], 5, ['#7a6e94', '#a89cc0', '#14101a'])
    })
  }
}

/** An old man with a cane, and a black hole behind him. */
export const makovrom: ConeScene = (b) => {
  backdrop(b, ['#060814', '#141a38', '#2c2248'], '#b088ff', 54, 34)
  b.stars(36, 4, 4, 110, '#d8e4ff')
  b.at(54, 32, { turn: -0.32 }, () => {
    b.ring('#b8784a', 0, 0, 40, 9, 3.4)
    b.ell('#e8ccff', 0, 0, 22, 22)
    b.ell('#020208', 0, 0, 20, 20)
    b.line('#ffd888', arc(0, 0, 40, 9, -0.3, Math.PI + 0.3), 3)
    b.line('#fff8e0', arc(0, 0, 34, 6, 0, Math.PI), 0.8)
  })
  for (const [x, y] of each([8, 16, 20, 6, 6, 68, 88, 48, 92, 96, 12, 88], 2))
    gem(b, '#54408a', [x, y, x + 8, y - 4, x + 6, y + 8])
  b.glow(83, 76, 22, '#c898ff')
  b.front()
  portrait(b, 'lablun', 44, 88, 72)
  b.limb([83, 78, 86, 110, 88, 142], 2.4, GOLD, GOLD_LIGHT, GOLD_DARK)
  orb(b, 83, 76, 5.6, '#c080ff')
}

/** Five swords of ice above the clouds. */
export const zhizhenu: ConeScene = (b) => {
  backdrop(b, ['#0a1628', '#1a3c62', '#3a70a0'], '#8ce0ff')
  for (const i of [-2, 2, -1, 1, 0])
    sword(b, 50 + 14 * i, 108, 88 - 4 * Math.abs(i), { turn: 0.07 * i, scale: 1.1, steel: '#7accf8' })
  clouds(b, '#e4f4ff', '#a0c8ec', [8, 116, 16, 92, 120, 18])
  sparkles(b, 10, 12, '#c8f0ff')
  b.front()
  portrait(b, 'bigar', 50, 88, 70, { mood: 'sly' })
}

/** A spear among the reeds. */
export const silence: ConeScene = (b) => {
  backdrop(b, ['#14303a', '#3c8480', '#48907c'], '#a8f8e0', 52, 62)
  for (let i = 0; i < 16; i++) {
    const [x, top] = [6.6 * i, 6 + 36 * hash(i, 3, 1)]
    const stalk = i % 2 ? '#143438' : '#2e7468'
    b.line(stalk, alongBow([x - 2, 140, x - 3, 60, x + 2, top], 8), 1.3)
    b.line(i % 2 ? '#2a2a28' : '#8a6a44', [x + 1, top + 11, x + 2, top + 2], 3)
    b.poly(stalk, spindle([x - 2, top + 44, x, top + 24, x + 12, top + 20], 1.5))
  }
  motes(b, 16, 4, '#c8ffe8')
  b.front()
  portrait(b, 'veklaith', 42, 86, 72)
  b.limb([52, 144, 70, 92, 83, 50], 2.2, '#a8c0d0', '#ffffff', '#28404c')
  gem(b, '#78e8d0', [91, 22, 90, 44, 82, 54, 79, 41])
  b.poly('#d84848', spindle([82, 54, 90, 58, 90, 72], 2))
}

/** A broad sword before a storm. */
export const skupoplar: ConeScene = (b) => {
  backdrop(b, ['#141024', '#2c2048', '#523468'], '#b890ff')
  lightning(b, '#b8d8ff', [20, 10, 28, 34, 14, 42, 22, 62, 8, 92], 2)
  lightning(b, '#b8d8ff', [78, 10, 68, 32, 86, 40, 78, 58, 92, 76], 2)
  clouds(b, '#443468', '#241a40', [14, 8, 14, 52, 4, 13, 88, 8, 14])
  b.front()
  portrait(b, 'peretrain', 46, 82, 72, { mood: 'serious' })
  sword(b, 99, 84, 76, { turn: -2.06, scale: 1.9, steel: '#4c5890', guard: '#b898ff' })
}

/** Morning exercises: sweat flies before a golden ring. */
export const pearls: ConeScene = (b) => {
  backdrop(b, ['#281014', '#682424', '#a8402e'], '#ffa868')
  rays(b, 50, 64, 16, '#ffd088', 0.2)
  sun(b, 50, 64, 33, '#ff9848')
  b.ring('#ffd088', 50, 64, 43, 43, 2.4)
  b.front()
  const athlete = look('bloklovar', { mood: 'smile' })
  halfLength(b, athlete, [50, 86, 76], {
    arms: [
      [19, 162],
      [81, 162],
    ],
    sleeve: athlete.skin!,
  })
  drops(b, '#b8e8ff', [20, 50, 3, 80, 46, 3.2, 13, 78, 2.6, 87, 74, 2.6, 66, 30, 2.6])
}

/** A golden pendant in the falling petals. */
export const klovrequa: ConeScene = (b) => {
  backdrop(b, ['#142420', '#26483e', '#568c74'], '#f8eca8')
  beam(b, 66, 40, 44, '#fff8d8')
  b.line('#2a2018', rounded([-2, 30, 24, 16, 56, 20, 100, 6], false), 2)
  for (let i = 0; i < 11; i++) blossom(b, 2 + 9.4 * i, 24 - 1.4 * i + 7 * Math.sin(2.4 * i), 4 + (i % 3), '#fff8e0', GOLD)
  petals(b, 14, 62, '#fff0c8', 3)
  b.line(GOLD, [84, 14, 84, 50], 0.7)
  b.glow(84, 60, 24, '#fff0b0')
  b.front()
  portrait(b, 'quavrol', 44, 86, 72, { acc: ['flower:#fff8e0'] })
  gem(b, '#e8c050', diamond(84, 60, 9, 13))
}

/** Two foils and two roses. */
export const poised: ConeScene = (b) => {
  backdrop(b, ['#2c1828', '#6c3450', '#c0748c'], '#ffd8e4')
  rays(b, 50, 74, 12, '#ffd8e4')
  petals(b, 22, 71, '#ffa8c8', 3.6)
  b.front()
  for (const side of [-1, 1]) sword(b, 50 + 34 * side, 12, 108, { turn: Math.PI + 0.6 * side, scale: 0.8, steel: '#f0c868' })
  portrait(b, 'dashas', 50, 86, 70, { mood: 'sly' })
  roses(b, '#ff6898', [14, 56, 8, 86, 54, 7])
}
