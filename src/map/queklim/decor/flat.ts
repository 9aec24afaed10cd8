// Flat things of the snow planet: signs, pictures and lamps on walls, rugs and rails on the ground.
import type { TilePen } from '../../../art/tile-pen.ts'
import type { Overlay, Variant } from '../../decor.ts'
import type { LandPalette } from '../../lands/kit.ts'
import { sceneIn } from './scenes.ts'
import { area, count } from './variants.ts'

const { PI, floor, min, round, sin } = Math

const GOLD = '#c8a050'
const GOLD_LIT = '#ffe890'

const BULBS = ['#ffd080', '#ff9a5a', '#fff0c0', '#ffb45a']

/** Hair and garment of those whose portraits hang in the city. */
const SITTERS: Readonly<Record<string, readonly [hair: string, garment: string] | undefined>> = {
  brondil: ['#e8dcc0', '#2a5aa8'],
  feskine: ['#f0c870', '#8a2a3a'],
  quistel: ['#8a5a3a', '#3a5a3a'],
  draumor: ['#c8c6c2', '#4a3a6a'],
  pelvorn: ['#d8b070', '#6a4a3a'],
  trirasom: ['#f4f0e8', '#2a3a6a'],
}

function gilded(P: TilePen, x: number, y: number, w: number, h: number): void {
  P(x, y, w, h, GOLD)
  P(x, y, w, 1, GOLD_LIT)
  P(x, y + h - 1, w, 1, '#8a6a2a')
}

/** A row of strokes that stands for words. */
const words = (P: TilePen, x: number, y: number, lengths: readonly number[], colour: string): void => {
  let at = x
  for (const length of lengths) {
    P(at, y, length, 2, colour)
    at += length + 2
  }
}

const NEON: Readonly<Record<string, readonly [main: string, lit: string, dim: string]>> = {
  pink: ['#ff5aa8', '#ffc8e4', '#5c2444'],
  blue: ['#4ac8ff', '#d0f4ff', '#1c4864'],
  green: ['#6af0a0', '#dcffe8', '#22543c'],
  gold: ['#ffc04a', '#fff0c0', '#5e4420'],
}

export const FLAT: Readonly<Record<string, Overlay<LandPalette>>> = {
  porch: {
    w: 2,
    h: 2,
    draw(P, v, Z) {
      const w = 16 * count(v, 2)
      P(0, 12, w, 4, '#3a2a20')
      P(2, 15, w - 4, 17, '#1a1210')
      P(4, 17, w - 8, 15, '#2a1e18')
      P(0, 10, w, 3, Z.trim[0])
      P(-2, 8, w + 4, 3, '#7a2a2a')
      P(-2, 8, w + 4, 1, '#b84a3a')
      for (let x = 1; x < w - 1; x += 4) P(x, 11, 2, 2, '#ffd690')
      P(0, 28, w, 2, Z.ground[2])
    },
  },
  toolwall: {
    w: 2,
    h: 1,
    draw(P) {
      P(0, 1, 32, 14, '#5a3a22')
      P(0, 1, 32, 1, '#7c5434')
      for (let i = 0; i < 6; i++) {
        P(2 + 4 * i, 5, 1, 8 - (i % 3), '#8a909c')
        P(1 + 4 * i, 3, 3, 3, ['#c83a3a', '#e8c040', '#5a5e6a'][i % 3])
      }
      P.ring(28, 8, 2, 3, '#8a909c')
    },
  },
  painting: {
    w: 1,
    h: 1,
    draw(P, v) {
      const [low, high] = v === 'sea' ? ['#4a7aa8', '#8ab8e0'] : ['#6a8a5a', '#e8dcc0']
      gilded(P, 1, 2, 14, 12)
      P(2, 3, 12, 10, high)
      P(2, 8, 12, 5, low)
      P(4, 7, 4, 1, low)
      P(10, 4, 2, 2, GOLD_LIT)
    },
  },
  fortbanner: {
    w: 1,
    h: 2,
    draw(P) {
      P(3, 2, 10, 2, GOLD)
      P(3, 2, 10, 1, GOLD_LIT)
      P(4, 4, 8, 22, '#1a3a7a')
      P(4, 4, 1, 22, '#3a5ea8')
      P.tri([4, 26, 8, 26, 4, 31], '#0e2450')
      P.tri([12, 26, 8, 26, 12, 31], '#0e2450')
      P(7, 9, 2, 10, '#ffffff')
      P(5, 12, 6, 2, '#ffffff')
      P(5, 22, 6, 1, GOLD)
    },
  },
  rug: {
    w: 4,
    h: 2,
    draw(P, v) {
      const [tw, th] = area(v, [4, 2])
      const [w, h] = [16 * tw, 16 * th]
      P(0, 0, w, h, '#5a1a1a')
      P(2, 2, w - 4, h - 4, '#8a2a2a')
      P(4, 4, w - 8, 1, '#c89a4a')
      P(4, h - 5, w - 8, 1, '#c89a4a')
      P(4, 4, 1, h - 8, '#c89a4a')
      P(w - 5, 4, 1, h - 8, '#c89a4a')
      const side = min(tw, th)
      P.oval(w / 2, h / 2, 4 * side, 3 * side, '#a8403a')
    },
  },
  timetable: {
    w: 2,
    h: 1,
    draw(P) {
      P(1, 2, 30, 12, '#1a1c22')
      P(1, 2, 30, 1, '#4a4e58')
      for (let row = 0; row < 3; row++) {
        P(3, 4 + 3 * row, 5, 1, '#ffd040')
        P(10, 4 + 3 * row, 10 + 3 * ((row * 2) % 3), 1, '#e8dcc0')
      }
    },
  },
  programs: {
    w: 1,
    h: 1,
    draw(P) {
      P(2, 3, 5, 9, '#e8dcc0')
      P(2, 3, 5, 2, '#3a2c24')
      P(9, 4, 5, 9, '#a8302a')
      P(9, 4, 5, 2, '#ffd040')
      for (const y of [7, 9]) {
        P(3, y, 3, 1, '#8a7a64')
        P(10, y + 1, 3, 1, '#e8a890')
      }
    },
  },
  sign: {
    w: 2,
    h: 1,
    draw(P, v) {
      const w = 16 * count(v, 2)
      P(0, 2, w, 12, '#2a2420')
      P(1, 3, w - 2, 8, '#7a2a1a')
      P(1, 3, w - 2, 1, '#c85a3a')
      for (let x = 2; x < w - 1; x += 4) P(x, 11, 2, 2, '#ffd690')
    },
  },
  banner: {
    w: 1,
    h: 1,
    draw(P) {
      P(3, 1, 10, 1, GOLD)
      P(4, 2, 8, 10, '#2a5aa8')
      P(4, 2, 1, 10, '#4a7ac8')
      P.tri([4, 12, 8, 12, 4, 15], '#1a3a78')
      P.tri([12, 12, 8, 12, 12, 15], '#1a3a78')
      P(7, 4, 2, 6, '#ffffff')
      P(6, 6, 4, 1, '#ffffff')
    },
  },
  poster: {
    w: 1,
    h: 1,
    draw(P) {
      P(3, 2, 10, 12, '#e8dcc0')
      P(3, 13, 10, 1, '#b8a888')
      P(4, 3, 8, 6, '#6a8ab4')
      P(6, 5, 4, 4, '#f0e0a0')
      P(4, 10, 8, 1, '#8a4a3a')
      P(5, 12, 6, 1, '#8a7a64')
    },
  },
  bracket: {
    w: 1,
    h: 1,
    draw(P, _v, Z) {
      P(7, 2, 2, 10, '#2a2c34')
      P(5, 11, 6, 1, '#2a2c34')
      P(5, 4, 6, 6, '#2a2c34')
      P(6, 4, 4, 5, Z.lamp)
      P(6, 4, 4, 1, '#ffffff')
    },
    lights: () => [[8, 7, 22, '#ffb050', 0.3, true]],
  },
  portrait: {
    w: 1,
    h: 1,
    draw(P, v) {
      const [hair, garment] = SITTERS[v ?? ''] ?? ['#8a5a3a', '#3a3e48']
      gilded(P, 2, 1, 12, 14)
      P(3, 2, 10, 12, '#241c1c')
      P(6, 5, 5, 5, '#f0d0b8')
      P(5, 3, 7, 3, hair)
      P(5, 5, 1, 5, hair)
      P(11, 5, 1, 5, hair)
      P(4, 10, 9, 4, garment)
      if (v === 'trirasom') {
        P(10, 10, 3, 4, '#f0d0b8')
        P(10, 8, 3, 2, '#e8e4e0')
      }
      P(6, 13, 4, 2, '#8a6a2a')
    },
  },
  art: {
    w: 1,
    h: 1,
    draw(P, v) {
      gilded(P, 1, 2, 14, 12)
      sceneIn(P, 2, 3, 12, 10, String(v ?? ''))
    },
  },
  screen: {
    w: 3,
    h: 1,
    draw(P) {
      P(0, 0, 48, 15, '#3a3a42')
      P(0, 0, 48, 14, '#f4f2ec')
      for (let row = 0; row < 3; row++) P(4, 3 + 3 * row, 16 + 4 * (row % 2), 1, '#9a9a9a')
      P.ring(37, 7, 5, 5, '#8a8a8a')
      P(35, 6, 4, 2, '#b0b0b0')
    },
  },
  minerail: {
    w: 4,
    h: 1,
    draw(P, v) {
      const n = count(v, 4)
      for (let x = 1; x < 16 * n; x += 5) P(x, 4, 2, 11, '#5a4028')
      for (const y of [6, 11]) {
        P(0, y, 16 * n, 2, '#8a909c')
        P(0, y, 16 * n, 1, '#c8ccd4')
      }
      for (let i = 0; i < n; i++) P(16 * i + 7, 14, 3, 2, '#3a3e48')
    },
  },
  clinicsign: {
    w: 3,
    h: 1,
    draw(P) {
      P(1, 3, 46, 10, '#e8e4dc')
      P(1, 12, 46, 1, '#a8a498')
      P(3, 4, 8, 8, '#c83a3a')
      P(6, 5, 2, 6, '#ffffff')
      P(4, 7, 6, 2, '#ffffff')
      words(P, 14, 7, [8, 5, 7, 4], '#4a4a4a')
    },
  },
  ring: {
    w: 9,
    h: 6,
    draw(P) {
      P.oval(72, 48, 16, 10, 'rgba(255,220,160,0.12)')
      for (const y of [0, 94]) {
        P(0, y, 144, 2, '#e8dcc0')
        P(0, y + 2, 144, 1, 'rgba(0,0,0,0.3)')
      }
      for (const x of [0, 142]) P(x, 0, 2, 96, '#e8dcc0')
      for (const x of [0, 138]) {
        for (const y of [0, 88]) {
          P(x, y, 6, 8, GOLD)
          P(x, y, 6, 2, GOLD_LIT)
        }
      }
    },
  },
  board: {
    w: 1,
    h: 1,
    draw(P) {
      P(1, 1, 14, 14, '#4a3226')
      P(2, 2, 12, 12, '#7a5a3e')
      for (const [x, y, w, h] of [
        [3, 3, 4, 5],
        [8, 4, 5, 4],
        [5, 9, 6, 4],
      ]) {
        P(x, y, w, h, '#e8dcc0')
        P(x + 1, y + 2, w - 2, 1, '#8a7a64')
        P.dot(x + floor(w / 2), y, '#c84a3a')
      }
    },
  },
  rift: {
    w: 1,
    h: 1,
    draw(P) {
      const crack = [2, 13, 6, 9, 5, 7, 10, 5, 13, 1]
      for (const [dy, colour] of [
        [1, '#1a0e2a'],
        [0, '#56d4ff'],
      ] as const) {
        for (let i = 0; i < 8; i += 2) P.line(crack[i], crack[i + 1] + dy, crack[i + 2], crack[i + 3] + dy, colour)
      }
      P.dot(6, 5, '#c8f4ff')
      P.dot(11, 9, '#c8f4ff')
    },
    lights: () => [[8, 8, 18, '#56d4ff', 0.22, true]],
  },
  plaque: {
    w: 3,
    h: 1,
    draw(P) {
      P(2, 2, 44, 11, GOLD)
      P(3, 3, 42, 9, '#1e2a4a')
      P.tri([6, 7, 9, 4, 12, 7], GOLD)
      P(7, 7, 5, 4, GOLD)
      for (const y of [5, 8]) for (let i = 0; i < 4; i++) P(15 + 7 * i, y, 5 - (i % 2), 1, '#e8d8a8')
    },
  },
  pclock: {
    w: 1,
    h: 1,
    draw(P) {
      P(4, 0, 8, 16, '#5a3a24')
      P(4, 0, 8, 1, '#8a6038')
      P.oval(8, 4, 2, 2, '#f4ecd8')
      P(8, 3, 1, 2, '#2a1c12')
      P(6, 9, 5, 6, '#1e120c')
      P(8, 9, 1, 3, '#c8a050')
      P(7, 12, 3, 2, '#c8a050')
    },
  },
  shopsign: {
    w: 2,
    h: 1,
    draw(P) {
      P(1, 1, 30, 2, '#2a2420')
      for (const x of [6, 25]) P(x, 3, 1, 2, '#2a2420')
      P(3, 5, 26, 10, '#3a2418')
      P(4, 6, 24, 8, '#c8642a')
      P(4, 6, 24, 1, '#ffb45a')
      P.ring(9, 10, 2, 2, '#3a2418')
      P(14, 9, 11, 2, '#3a2418')
    },
    lights: () => [[16, 10, 22, '#ff9a4a', 0.24, true]],
  },
  festoon: {
    w: 16,
    h: 1,
    draw(P, v) {
      for (let x = 0; x < 16 * count(v, 8); x++) {
        const y = 2 + round(5 * sin((PI * (x % 32)) / 32))
        P(x, y, 1, 1, '#2a2420')
        if (x % 8 !== 4) continue
        P(x - 1, y + 1, 3, 3, BULBS[floor(x / 8) % 4])
        P(x, y + 1, 1, 1, '#ffffff')
      }
    },
    lights: (v: Variant) => Array.from({ length: count(v, 8) }, (_, i) => [16 * i + 8, 6, 18, '#ffd080', 0.22, true] as const),
  },
  playmat: {
    w: 5,
    h: 4,
    draw(P) {
      for (let i = 0; i < 4; i++) P.arc(40, 56, 18 + 9 * i, 12 + 6 * i, 1.05 * PI, 1.95 * PI, i % 2 ? '#8a6a5a' : '#6a7a8a')
      P.oval(40, 50, 4, 2, '#5a4a40')
    },
  },
  manhole: {
    w: 1,
    h: 1,
    draw(P) {
      P.oval(8, 8, 6, 5, '#2a2c34')
      P.oval(8, 8, 5, 4, '#4a4e58')
      P(4, 8, 9, 1, '#2a2c34')
      P(8, 5, 1, 7, '#2a2c34')
    },
  },
  /** Two sisters, a tall one and a very small one. */
  sisters: {
    w: 1,
    h: 1,
    draw(P) {
      gilded(P, 1, 1, 14, 14)
      P(2, 2, 12, 11, '#a8c4dc')
      P(2, 10, 12, 3, '#dce6f0')
      P(5, 4, 4, 3, '#f4f0e8')
      P(6, 5, 2, 2, '#f0d0b8')
      P(5, 7, 4, 5, '#a8d8f0')
      P(10, 7, 3, 2, '#6a3a2a')
      P(10, 8, 2, 2, '#f0d0b8')
      P(10, 10, 3, 2, '#ffffff')
    },
  },
  /** It was wound up every evening, for nothing. Later two spoons point to the next meal. */
  nohands: {
    w: 1,
    h: 1,
    draw(P, v) {
      P.oval(8, 8, 7, 7, '#5a3a24')
      P.oval(8, 8, 6, 6, GOLD)
      P.oval(8, 8, 5, 5, '#f4ecd8')
      for (const [x, y] of [
        [8, 4],
        [12, 8],
        [8, 12],
        [4, 8],
      ])
        P(x, y, 1, 1, '#2a1c12')
      if (v === 'spoons') {
        P.line(8, 8, 8, 5, '#6a727e')
        P(7, 3, 3, 3, '#6a727e')
        P.line(8, 8, 11, 10, '#6a727e')
        P(11, 10, 2, 2, '#6a727e')
      }
      P(8, 8, 1, 1, GOLD)
    },
  },
  /** A stake that sends out its place. Others along the abyss wear a hat. */
  stake: {
    w: 1,
    h: 1,
    up: 10,
    draw(P, v) {
      P.oval(9, 14, 4, 1, 'rgba(20, 30, 60, 0.3)')
      P(7, -4, 2, 18, '#6a4a30')
      P(7, -4, 1, 18, '#a07a50')
      if (v === 'hat') {
        P(4, -6, 8, 4, '#8a3a3a')
        P(4, -6, 8, 1, '#c8645a')
        P(3, -3, 10, 2, '#e8e4dc')
        P(7, -8, 2, 2, '#e8e4dc')
      } else {
        P(6, -8, 4, 4, '#3a4250')
        P(7, -7, 2, 2, '#ff6a5a')
      }
    },
    lights: (v) => (v === 'hat' ? [] : [[8, -6, 14, '#ff6a5a', 0.5, true]]),
  },
  /** What the children dig out of the street: a drilling machine up to its seat in the ground, and its horn. */
  drill: {
    w: 3,
    h: 2,
    up: 14,
    draw(P) {
      P.oval(24, 22, 23, 8, '#4a3a30')
      P.oval(24, 22, 20, 6, '#2c221c')
      // The nose lies beside it.
      for (let i = 0; i < 12; i++) {
        const half = 5 - round(0.4 * i)
        P(34 + i, 22 - half, 1, 2 * half, i % 3 ? '#8a94a4' : '#5a6474')
      }
      P(13, 0, 18, 22, '#a8742c')
      P(13, 0, 18, 2, '#e0b050')
      P(13, 2, 1, 20, '#e0b050')
      P(29, 2, 2, 20, '#6a4618')
      P(16, 4, 11, 8, '#2a3442')
      P(17, 5, 4, 3, '#5a7088')
      P(11, -2, 22, 3, '#6a4618')
      // Its horn, the only part that works.
      P(19, -10, 3, 8, '#c8a050')
      P(17, -13, 7, 4, GOLD_LIT)
      P(17, -10, 7, 1, GOLD)
      P.oval(22, 23, 14, 3, '#5e4a3c')
    },
  },
  keys: {
    w: 1,
    h: 1,
    draw(P) {
      P(1, 3, 14, 10, '#6a4228')
      P(1, 3, 14, 1, '#8a5a36')
      for (const x of [3, 7, 11]) {
        P(x, 5, 2, 2, GOLD)
        P(x, 7, 1, 4, GOLD)
      }
    },
  },
  /** A sign of light tubes that nobody switched off: its picture and colour, as in "cup pink". */
  neon: {
    w: 2,
    h: 1,
    draw(P, v) {
      const [sign, colour] = String(v ?? 'cup pink').split(' ')
      const [main, lit, dim] = NEON[colour] ?? NEON.pink
      P(0, 0, 32, 16, '#14121e')
      P(0, 0, 32, 1, '#3a3650')
      const line = (x0: number, y0: number, x1: number, y1: number, c = main): void => P.line(x0, y0, x1, y1, c)
      P(2, 2, 28, 12, dim)
      P(3, 3, 26, 10, '#14121e')
      switch (sign) {
        case 'cup':
          line(6, 6, 7, 11)
          line(7, 11, 12, 11)
          line(12, 11, 13, 6)
          line(13, 7, 15, 8)
          line(8, 4, 8, 3, lit)
          line(11, 4, 11, 3, lit)
          break
        case 'star':
          line(9, 3, 12, 12)
          line(12, 12, 5, 6)
          line(5, 6, 14, 6)
          line(14, 6, 6, 12)
          line(6, 12, 9, 3)
          break
        case 'arrow':
          line(5, 8, 14, 8)
          line(14, 8, 11, 5)
          line(14, 8, 11, 11)
          break
        default:
          P.ring(9, 8, 4, 4, main)
          P(9, 7, 1, 2, lit)
      }
      for (const [x, w] of [
        [18, 3],
        [22, 2],
        [25, 3],
      ]) {
        P(x, 5, w, 1, lit)
        P(x, 8, w, 1, main)
        P(x, 11, w - 1, 1, main)
      }
    },
    lights: (v) => {
      const [main] = NEON[String(v ?? 'cup pink').split(' ')[1]] ?? NEON.pink
      return [
        [16, 10, 34, main, 0.4, true],
        [16, 34, 40, main, 0.16],
      ]
    },
  },
  /** A window with somebody behind it, where all others are dark. */
  litpane: {
    w: 1,
    h: 1,
    draw(P) {
      P(4, 3, 8, 10, '#3a2418')
      P(5, 4, 6, 8, '#ffc068')
      P(5, 8, 6, 4, '#ffe4a8')
      P(7, 3, 1, 10, '#3a2418')
      P(9, 9, 2, 3, '#8a5034')
    },
    lights: () => [
      [8, 8, 26, '#ffb050', 0.5, true],
      [8, 40, 44, '#ffb050', 0.28],
    ],
  },
  /** A shop window that was nailed up. */
  boards: {
    w: 1,
    h: 1,
    draw(P) {
      P(1, 1, 14, 11, '#1a1622')
      for (const [y, tilt] of [
        [2, 1],
        [6, -1],
        [9, 1],
      ]) {
        P.line(0, y, 15, y + tilt, '#5e4a44', 2)
        P.line(0, y, 15, y + tilt, '#80685c')
      }
    },
  },
}
