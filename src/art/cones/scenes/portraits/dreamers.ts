// Portraits among the things that people love.
import { light } from '../../../colours.ts'
import type { ConeBrush, ConeScene } from '../../brush.ts'
import { each, rounded } from '../../curves.ts'
import { faint, scatter, spindle } from '../../pens.ts'
import { hand, look, portrait, SKIN } from '../../people.ts'
import { chest, coin, GOLD, GOLD_DARK, GOLD_LIGHT, giltOval, notes, orb, planet } from '../../props.ts'
import { backdrop, beam, city, clouds, glints, hills, lightning, moon, motes, rays, sparkles } from '../../scenery.ts'

/** A pearl above a lotus pond. */
export const totor: ConeScene = (b) => {
  backdrop(b, ['#0c2230', '#184458', '#2e7280'], '#82f8e0', 56, 40)
  for (let i = 0; i < 9; i++) b.ring(`rgba(130,240,224,${0.7 - 0.06 * i})`, 66, 38, 12 + 8 * i, 6 + 5 * i, 0.7)
  lotus(b, 16, 32, 0.9)
  lotus(b, 90, 76, 0.7)
  b.glow(68, 30, 30, '#d8fff4')
  glints(b, '#ffffff', [80, 20, 4])
  b.front()
  orb(b, 68, 30, 9, '#aefce8')
  portrait(b, 'zhiragan', 46, 88, 70, { mood: 'gentle' })
  lotus(b, 14, 126, 1.2)
  lotus(b, 84, 124, 1.3)
}

function lotus(b: ConeBrush, x: number, y: number, scale: number): void {
  b.at(x, y, { scale }, () => {
    b.ell('#2a7868', 0, 2, 14, 4.6)
    b.ell('#58b890', 0, 1, 13, 4)
    for (const i of [-2, 2, -1, 1, 0])
      b.shape(light('#ff88b8', 0.6 - 0.25 * Math.abs(i)), '#c85088', spindle([0, 1, 3 * i, -3, 5 * i, -13 + 2 * i * i], 2.8), 0.4)
  })
}

/** A photographer and her first pictures. */
export const dayone: ConeScene = (b) => {
  backdrop(b, ['#3058a0', '#5c94d8', '#b8e0ff'], '#ffdcf0')
  clouds(b, '#ffffff', '#d0d8f8', [6, 104, 14, 96, 96, 13])
  b.ring('#ffffff', 50, 72, 42, 56, 2)
  for (const [x, y, turn] of each([20, 26, -0.3, 50, 18, 0.08, 80, 30, 0.35], 3)) {
    b.at(x, y, { turn }, () => {
      b.rect('#ffffff', -10, -11, 20, 24)
      b.rect(x === 50 ? '#ffb0b8' : '#68b8f0', -8, -9, 16, 16)
      b.ell('#fff0a0', 3, -4, 2.6, 2.6)
      b.poly('#4a8868', [-8, 7, -3, -2, 2, 4, 5, 1, 8, 7])
    })
  }
  sparkles(b, 8, 51, '#ffc0e8', [4, 40, 92, 50])
  b.front()
  portrait(b, 'dashas', 48, 84, 72, { mouth: 'open' })
  b.at(64, 116, { turn: -0.15 }, () => {
    b.rect('#28344c', -16, -9, 32, 20)
    b.rect('#d8e0ec', -16, -11, 32, 5)
    b.rect('#ff78a8', -13, -13, 5, 2)
    b.ell('#d8e0ec', 0, 1, 8.6, 8.6)
    orb(b, 0, 1, 6.6, '#48b8ff')
    hand(b, SKIN, 21, 6, { flip: true, scale: 1.5, closed: true })
  })
}

/** A treasure in a warm cave. */
export const moles: ConeScene = (b) => {
  backdrop(b, ['#2c1c14', '#583824', '#8c5c34'], '#ffd278', 60, 44)
  rays(b, 60, 44, 14, '#ffe898')
  b.poly('#24140e', [0, 0, 100, 0, 100, 34, 94, 14, 88, 22, 82, 6, 60, 4, 54, 12, 48, 4, 28, 8, 22, 26, 16, 10, 8, 40, 0, 30])
  hills(b, '#4a2e1c', [0, 84, 30, 74, 80, 72, 100, 78])
  chest(b, 64, 80, 1.05)
  scatter(12, 5, [66, 84, 32, 46], (x, y) => coin(b, x, y, 3))
  glints(b, '#ffe898', [22, 44, 5, 88, 32, 4, 56, 36, 4])
  b.front()
  portrait(b, 'hook', 36, 90, 66, { mouth: 'open' })
}

/** A doll's face in the glass. */
export const grosa: ConeScene = (b) => {
  backdrop(b, ['#180e2c', '#2e1c52', '#5c3c94'], '#d0a0ff')
  for (let i = 0; i < 5; i++) beam(b, 20 + 15 * i, 25 * i, 8, '#e0c8ff')
  giltOval(b, 40, 50, 31, 41, '#241840', () => {
    b.glow(38, 46, 44, '#b890ff')
    faint(b, 0.55, () => b.bust(look('kaiskyn', { mood: 'blank' }), 36, 60, 62, { flip: true }))
    b.poly('rgba(255,255,255,0.15)', [6, 54, 50, 6, 60, 6, 6, 68])
  })
  glints(b, '#e8d0ff', [84, 30, 5, 12, 108, 4])
  b.front()
  portrait(b, 'kaiskyn', 66, 92, 66)
}

/** Rumours fly to him like paper birds. */
export const fevraith: ConeScene = (b) => {
  backdrop(b, ['#0c1228', '#1a2850', '#2c4878'], '#70e0c8')
  b.stars(30, 56, 4, 80, '#c8e8ff')
  moon(b, 50, 44, 26, '#c8f4e8')
  city(b, 140, 66, 9, '#121c40', '#68e8c8')
  motes(b, 12, 57, '#dceeff')
  b.front()
  portrait(b, 'queblik', 50, 84, 72, { mood: 'sly' })
  for (const [x, y] of each([14, 56, 86, 42], 2)) {
    b.at(x, y, { flip: x > 50, turn: x > 50 ? -0.3 : 0.3 }, () => {
      b.poly('#2ea890', [11, 0, -5, 2, -5, 8])
      b.poly('#88f8dc', [11, 0, -10, -7, -6, 0, -10, 5])
    })
  }
}

/** A telescope turned to two planets. */
export const planetary: ConeScene = (b) => {
  backdrop(b, ['#06081a', '#121c44', '#384890'], '#d89878', 64, 36)
  b.stars(50, 59, 4, 120, '#ffe8c8')
  planet(b, 64, 28, 17, '#ff9868', '#ffe0a8')
  planet(b, 17, 24, 8, '#68b8ff')
  glints(b, '#90e8ff', [92, 62, 5])
  b.front()
  portrait(b, 'fogor', 38, 88, 70, { mood: 'smile' })
  b.line(GOLD_DARK, [72, 140, 80, 90, 92, 140], 2)
  b.at(68, 102, { turn: -0.92 }, () => {
    for (let i = 0; i < 3; i++) {
      b.shape(i === 1 ? '#38508c' : GOLD, GOLD_DARK, [
        12 * i,
        -2.4 - 1.4 * i,
        12 * i + 12,
        -2.4 - 1.4 * i,
        12 * i + 12,
        2.4 + 1.4 * i,
        12 * i,
        2.4 + 1.4 * i,
      ])
    }
    b.line(GOLD_LIGHT, [1, -1, 34, -3], 1)
    b.ell('#90e8ff', 36, 0, 2.2, 5)
  })
}

/** A pink guitar in the stage lights. */
export const clamor: ConeScene = (b) => {
  backdrop(b, ['#18082c', '#3c1464', '#882ca8'], '#70c0ff')
  for (const x of [16, 50, 84]) {
    beam(b, x, 100 - x, 24, '#98f0ff')
    glints(b, '#98f0ff', [x, 3, 6])
  }
  lightning(b, '#ffe868', [8, 22, 22, 44, 10, 52, 20, 80], 2.2)
  lightning(b, '#58f0ff', [92, 20, 76, 42, 90, 50, 80, 72], 2.2)
  notes(b, '#ffe868', [36, 30, 60, 24])
  b.front()
  portrait(b, 'brokefas', 48, 78, 70, { mouth: 'open' })
  b.at(32, 124, { turn: -0.5 }, () => {
    b.poly('#ff48a8', rounded([-20, -16, -2, -13, 4, -8, 20, -15, 12, -2, 12, 2, 18, 13, 3, 8, -2, 13, -20, 16]))
    b.ell('#fff0f8', -1, 1, 9, 6)
    b.rect('#3a2440', -6, -2.4, 62, 4.8)
    b.poly('#ff48a8', [55, -3, 68, -5, 64, 4, 55, 3])
    for (const y of [-1, 1]) b.line('#e8e8f8', [-9, y, 56, y], 0.5)
    hand(b, SKIN, 44, 8, { turn: -1.6, scale: 1.4, closed: true })
  })
}
