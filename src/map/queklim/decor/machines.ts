// Machines of the city, the mines and the robots, and the white giant that once built it all.
import type { TilePen } from '../../../art/tile-pen.ts'
import type { DecorDef } from '../../decor.ts'
import { count } from './variants.ts'

const { floor, round } = Math

const SNOW = '#eef4fb'
const ORANGE = ['#c87a2a', '#f0a850', '#7a4418'] as const

/** A lattice tower between two rows. */
function lattice(P: TilePen, x: number, y: number, w: number, h: number, [main, lit, dark]: readonly string[]): void {
  for (let row = y; row < y + h; row += w) {
    const to = Math.min(row + w, y + h) - 1
    P.line(x, row, x + w - 1, to, dark)
    P.line(x + w - 1, row, x, to, main)
  }
  P(x, y, 2, h, main)
  P(x, y, 1, h, lit)
  P(x + w - 2, y, 2, h, dark)
}

/** One of the two scaffold towers around the giant. */
function scaffold(P: TilePen, x: number): void {
  lattice(P, x, 4, 14, 232, ORANGE)
  for (let y = 24; y < 230; y += 34) {
    P(x - 3, y, 20, 3, '#4a3a2a')
    P(x - 3, y, 20, 1, '#8a7050')
  }
}

/** The arm that the city builds anew: it is raised, and its elbow wants one more rivet. */
function newArm(P: TilePen, done: boolean): void {
  const [plate, shade, joint] = done ? ['#e8ecf2', '#aab6cc', '#3a6ac8'] : ['#a89a90', '#7a6c68', '#5a4a48']
  P.oval(120, 92, 13, 12, joint)
  P.tri([112, 90, 126, 96, 138, 60, 126, 56], plate)
  P.tri([121, 94, 126, 96, 138, 60, 133, 58], shade)
  P(125, 20, 13, 40, plate)
  P(134, 20, 4, 40, shade)
  P(124, 56, 15, 3, joint)
  P(125, 10, 12, 10, joint)
  for (let x = 124; x < 138; x += 4) P(x, 4, 3, 7, joint)
  if (done) return
  for (let y = 24; y < 54; y += 7) P.line(126, y, 136, y + 6, '#e8893a')
  P.oval(131, 58, 4, 4, '#1a1216')
  P.oval(131, 58, 2, 2, '#ffd070')
}

/** The white giant, or the one whose right arm is built anew. */
function giant(P: TilePen, arm?: 'new' | 'whole'): void {
  const [white, shade, blue, deep] = ['#e8ecf2', '#aab6cc', '#3a6ac8', '#1e3a7a']
  // Legs.
  for (const [x, side] of [
    [44, 0],
    [80, 1],
  ]) {
    P(x, 158, 20, 62, white)
    P(x + 14, 158, 6, 62, shade)
    P(x - 1, 182, 22, 10, blue)
    P(x - 1, 182, 22, 2, '#7aa0ec')
    P(x - 4, 216, 28, 16, white)
    P(x - 4, 228, 28, 5, deep)
    P(x + (side ? 20 : -4), 216, 4, 12, shade)
  }
  // Hips and trunk.
  P(46, 142, 52, 20, blue)
  P(46, 142, 52, 2, '#7aa0ec')
  P(62, 150, 20, 14, deep)
  P.tri([34, 84, 110, 84, 98, 144, 46, 144], white)
  P.tri([84, 84, 110, 84, 98, 144, 80, 144], shade)
  P(40, 84, 64, 5, blue)
  P.oval(72, 112, 13, 13, deep)
  P.oval(72, 112, 10, 10, '#c8581a')
  P.oval(72, 112, 7, 7, '#ff9a3a')
  P.oval(72, 111, 3, 3, '#fff0c0')
  // Arms.
  for (const x of arm ? [24] : [24, 120]) {
    P.oval(x, 92, 13, 12, blue)
    P.oval(x - 2, 89, 8, 7, '#5a86dc')
    P(x - 7, 100, 14, 34, white)
    P(x + 3, 100, 4, 34, shade)
    P(x - 9, 132, 18, 30, white)
    P(x + 4, 132, 5, 30, shade)
    P(x - 9, 132, 18, 3, blue)
    P(x - 7, 162, 14, 10, deep)
  }
  if (arm) newArm(P, arm === 'whole')
  // Head.
  P(62, 72, 20, 12, deep)
  P.tri([54, 48, 72, 40, 90, 48, 86, 74, 58, 74], white)
  P.tri([76, 42, 90, 48, 86, 74, 78, 74], shade)
  P(57, 56, 30, 7, deep)
  P(59, 58, 26, 3, '#7af0ff')
  P(62, 58, 6, 1, '#ffffff')
  P(70, 30, 4, 14, blue)
  P.tri([66, 44, 72, 24, 78, 44], blue)
}

export const MACHINES: Readonly<Record<string, DecorDef>> = {
  powerbox: {
    w: 2,
    h: 1,
    up: 10,
    draw(P, v) {
      const on = v === 'on'
      P.shadow(16, 23, 15, 2)
      P(1, 2, 30, 21, '#4a4e58')
      P(1, 2, 30, 2, '#8a909c')
      P(29, 4, 2, 19, '#2e313a')
      P(4, 6, 11, 9, '#12161e')
      const cross = on ? '#ffd040' : '#5a6a8a'
      P(9, 7, 1, 7, cross)
      P(6, 10, 7, 1, cross)
      for (const x of [18, 24]) for (let y = 6; y < 14; y += 2) P(x, y, 4, 1, '#22252c')
      P(5, 18, 3, 2, on ? '#5aff9a' : '#c83a3a')
      P(11, 18, 16, 2, '#33363f')
      P(1, 22, 30, 2, '#1e2028')
    },
    lights: (v) => [[6, 9, 14, v === 'on' ? '#5aff9a' : '#c83a3a', 0.2, true]],
  },
  terminal: {
    w: 1,
    h: 1,
    up: 16,
    draw(P, v) {
      P.shadow(8, 29, 7, 2)
      P(1, 2, 14, 27, '#4a4e58')
      P(1, 2, 14, 2, '#8a909c')
      P(13, 4, 2, 25, '#2e313a')
      P(3, 5, 10, 9, '#0c1a16')
      if (v !== 'screen') {
        P(4, 7, 7, 1, '#5aff9a')
        P(4, 10, 5, 1, '#5aff9a')
      }
      for (const [i, colour] of ['#e8c040', '#c83a3a', '#5a9aff'].entries()) P(4 + 3 * i, 17, 2, 2, colour)
      P(4, 22, 8, 2, '#16181e')
      if (v === 'mine') {
        P(2, 5, 11, 15, '#6a6e78')
        for (let y = 6; y < 19; y += 3) P(2, y, 11, 1, '#9aa0aa')
      }
      P(1, 27, 14, 2, '#22242c')
    },
    lights: (v) => (v === 'mine' ? [] : [[8, -6, 16, '#5aff9a', 0.16]]),
  },
  scanner: {
    w: 3,
    h: 1,
    up: 45,
    draw(P) {
      P.shadow(24, 56, 22, 4)
      P(4, 46, 40, 10, '#2a3040')
      P(4, 46, 40, 2, '#6a768c')
      P(10, 50, 28, 3, '#4a5262')
      for (const x of [3, 41]) {
        P(x, 16, 4, 32, '#4a5262')
        P(x, 16, 1, 32, '#8a96ac')
      }
      P.oval(24, 23, 21, 21, '#2a3040')
      P.oval(24, 23, 20, 20, '#4a5262')
      P.ring(24, 23, 19, 19, '#8a96ac')
      P.oval(24, 23, 15, 15, '#1a2230')
      P.oval(24, 23, 13, 13, '#2a8aa4')
      P.oval(23, 22, 10, 10, '#4ac8e0')
      P.oval(20, 18, 4, 3, '#a8f0ff')
      P(17, 16, 3, 2, '#ffffff')
      P.ring(24, 23, 16, 16, '#6a768c')
    },
    lights: () => [[24, -22, 46, '#4ac8e0', 0.35, true]],
  },
  automaton: {
    w: 1,
    h: 1,
    up: 12,
    draw(P, v) {
      const [body, lit] = v === 'gold' ? ['#8a6a2a', '#c8a050'] : v === 'civil' ? ['#4a4e58', '#8a909c'] : ['#2a2c34', '#565a66']
      P.shadow(8, 25, 6, 2)
      for (const x of [4, 10]) {
        P(x, 18, 2, 7, '#1a1c22')
        P(x - 1, 24, 4, 2, '#1a1c22')
      }
      P(4, 8, 9, 11, body)
      P(4, 8, 1, 11, lit)
      P(6, 13, 5, 3, '#1a1c22')
      for (const x of [3, 13]) {
        P.oval(x, 9, 2, 2, body)
        P(x - 1, 7, 2, 1, lit)
        P(x - 1, 11, 2, 6, '#1a1c22')
      }
      P(5, 1, 7, 7, body)
      P(5, 1, 7, 1, lit)
      P(5, 4, 7, 2, '#101216')
      P(7, 4, 4, 1, '#c8f0ff')
    },
  },
  bigmech: {
    w: 9,
    h: 3,
    up: 190,
    draw(P, v) {
      scaffold(P, 4)
      for (let i = 0; i < 12; i++) P.line(round(6 + 12 * i), 237, round(50 + 4 * i), 60, '#4a4048')
      giant(P, v === 'new' || v === 'whole' ? v : undefined)
      if (v !== 'whole') scaffold(P, 126)
    },
    lights: () => [
      [72, -78, 70, '#ff9a3a', 0.4, true],
      [72, -130, 34, '#7af0ff', 0.35, true],
    ],
  },
  crane: {
    w: 4,
    h: 1,
    up: 94,
    draw(P) {
      P.shadow(32, 106, 26, 3)
      lattice(P, 20, 12, 9, 92, ORANGE)
      P(14, 100, 22, 6, '#4a3a2a')
      P(14, 100, 22, 1, '#8a7050')
      P(2, 12, 60, 5, ORANGE[0])
      P(2, 12, 60, 1, ORANGE[1])
      for (let x = 4; x < 60; x += 6) P.line(x, 16, x + 3, 13, ORANGE[2])
      P.line(24, 1, 4, 12, '#3a3230')
      P.line(24, 1, 60, 12, '#3a3230')
      P(23, 0, 3, 12, ORANGE[0])
      P(2, 17, 9, 8, '#4a4e58')
      P(29, 17, 9, 9, ORANGE[0])
      P(31, 19, 5, 4, '#a8c8e0')
      P(54, 17, 1, 34, '#2a2624')
      P(52, 51, 5, 4, '#4a4e58')
      P.arc(54, 57, 2, 3, 0, 4, '#8a909c')
      P(2, 11, 18, 1, SNOW)
    },
  },
  mast: {
    w: 1,
    h: 1,
    up: 90,
    draw(P) {
      const steel = ['#4a4e58', '#8a909c', '#2e313a']
      lattice(P, 4, 8, 8, 96, steel)
      P(7, 2, 2, 8, steel[0])
      P(0, 22, 16, 2, steel[0])
      P(0, 22, 16, 1, steel[1])
      for (const x of [0, 14]) P(x, 17, 2, 6, steel[0])
      P(6, 0, 4, 3, '#ff5a3a')
      P(7, 0, 2, 1, '#ffd0c0')
      P(2, 102, 12, 4, '#2a2c34')
    },
    lights: () => [[8, -88, 22, '#ff5a3a', 0.5, true]],
  },
  liftshaft: {
    w: 4,
    h: 2,
    up: 51,
    draw(P) {
      P.oval(32, 74, 18, 8, 'rgba(255, 154, 58, 0.4)')
      P.oval(32, 75, 13, 5, 'rgba(255, 216, 144, 0.5)')
      P(18, 2, 29, 76, '#2a2420')
      P(18, 2, 3, 76, '#4a3e36')
      P(43, 2, 4, 76, '#161210')
      P(16, 0, 33, 4, '#4a3e36')
      for (let y = 8; y < 70; y += 14) {
        P(17, y, 31, 5, '#3e332c')
        P(17, y, 31, 1, '#5c4c40')
        for (let i = 0; i < 6; i++) {
          P(20 + 5 * i, y + 1, 2, 3, '#ffb050')
          P(20 + 5 * i, y + 1, 2, 1, '#fff0c0')
        }
      }
      P(24, 62, 17, 17, '#120e0c')
      for (let x = 25; x < 41; x += 3) P(x, 62, 1, 17, '#5c4c40')
      P(24, 61, 17, 2, '#ffb050')
    },
    lights: () => [
      [32, 20, 56, '#ff9a3a', 0.4, true],
      [32, -26, 34, '#ffb050', 0.25],
    ],
  },
  barrier: {
    w: 3,
    h: 1,
    size: (v) => [count(v, 3), 1],
    up: 22,
    draw(P, v) {
      const w = 16 * count(v, 3)
      P(0, 4, w, 33, '#1a1c26')
      for (let x = 0; x < w; x += 6) {
        P(x, 4, 2, 33, '#2e3240')
        P(x, 4, 1, 33, '#444a5c')
      }
      P(0, 16, w, 3, '#2e3240')
      P(0, 34, w, 4, '#0e1016')
      const middle = floor(w / 2)
      P(middle - 4, 8, 8, 6, '#0e1016')
      P(middle - 3, 9, 6, 4, '#ff5a3a')
      P(middle - 2, 9, 3, 1, '#ffd0c0')
      P(0, 1, w, 4, '#c8d2e2')
      P(1, 0, w - 3, 2, SNOW)
      for (let x = 3; x < w; x += 11) P(x, 5, 1, 2 + (round(x / 11) % 3), SNOW)
    },
    lights: (v) => [[8 * count(v, 3), -10, 26, '#ff5a3a', 0.4, true]],
  },
  /** Warm water for a whole quarter, if somebody starts it. */
  pump: {
    w: 3,
    h: 2,
    up: 30,
    draw(P, v) {
      const on = v === 'on'
      P.shadow(24, 58, 23, 3)
      P(2, 44, 44, 14, '#3a3e4c')
      P(2, 44, 44, 2, '#6a7084')
      P(2, 56, 44, 3, '#1c1e28')
      P(8, 14, 22, 32, '#8a4a3a')
      P(8, 14, 4, 32, '#b8705a')
      P(25, 14, 5, 32, '#5c2e26')
      P.oval(19, 14, 10, 5, '#a85e4a')
      P.oval(18, 13, 7, 3, '#c8846c')
      for (const y of [22, 38]) P(8, y, 22, 2, '#4a2620')
      P.oval(19, 30, 5, 5, '#2a2c34')
      P.oval(19, 30, 4, 4, '#f4ecd8')
      P.line(19, 30, on ? 22 : 16, 28, '#c83a3a')
      P(30, 22, 12, 5, '#5a6074')
      P(30, 22, 12, 1, '#9aa2b8')
      P(37, 22, 5, 24, '#5a6074')
      P(37, 22, 1, 24, '#9aa2b8')
      P.ring(39, 18, 4, 4, '#c83a3a')
      P(39, 14, 1, 9, '#c83a3a')
      P(35, 18, 9, 1, '#c83a3a')
      if (on) {
        for (const [x, y, r] of [
          [18, 7, 5],
          [24, 4, 4],
          [14, 3, 3],
        ])
          P.oval(x, y, r, r - 1, 'rgba(240, 246, 255, 0.75)')
      } else {
        P(8, 10, 20, 3, SNOW)
        for (let x = 31; x < 42; x += 3) P(x, 27, 1, 3 + (x % 3), '#dff2ff')
      }
    },
    lights: (v) => (v === 'on' ? [[19, 0, 46, '#ff9a5a', 0.4, true]] : []),
  },
}
