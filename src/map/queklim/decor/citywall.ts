// The wall of the city as it is seen from the snow, its gate, and the houses that look over it.
import type { TilePen } from '../../../art/tile-pen.ts'
import { hash } from '../../../core/math.ts'
import type { DecorDef } from '../../decor.ts'
import { count } from './variants.ts'

const { PI, abs, floor, round, sin, sqrt } = Math

const SNOW = ['#eaf0f8', '#ffffff', '#b4c6dc'] as const
const STONE = ['#8a98b0', '#a8b6ca', '#5c6a84', '#465270'] as const
const GOLD = '#e8b850'

/** Courses of stone with frost in some joints. */
function masonry(P: TilePen, x: number, y: number, w: number, h: number): void {
  P(x, y, w, h, STONE[0])
  for (let row = 0; row * 6 < h; row++) {
    P(x, y + 6 * row, w, 1, STONE[2])
    for (let at = row % 2 ? 5 : 11; at < w; at += 12) {
      P(x + at, y + 6 * row, 1, Math.min(6, h - 6 * row), STONE[2])
      const tone = hash(x + at, y + row, 34)
      if (tone > 0.7) P(x + at + 1, y + 6 * row + 1, Math.min(10, w - at - 1), 1, STONE[1])
      if (tone < 0.12) P(x + at + 2, y + 6 * row + 2, Math.min(7, w - at - 2), 2, SNOW[2])
    }
  }
}

/** Battlements with snow on them. */
function crown(P: TilePen, x: number, y: number, w: number): void {
  for (let at = 0; at < w; at += 12) {
    const merlon = Math.min(8, w - at)
    P(x + at, y, merlon, 8, STONE[0])
    P(x + at, y, 1, 8, STONE[1])
    P(x + at + merlon - 1, y, 1, 8, STONE[2])
    P(x + at, y - 2, merlon, 3, SNOW[0])
    P(x + at, y - 2, merlon - 1, 1, SNOW[1])
  }
  P(x, y + 7, w, 3, SNOW[0])
  P(x, y + 10, w, 2, STONE[3])
}

/** A round tower with a pointed roof, lit windows and snow. */
function tower(P: TilePen, x: number, top: number, w: number, foot: number): void {
  const middle = x + floor(w / 2)
  masonry(P, x, top + 34, w, foot - top - 34)
  P(x, top + 34, 3, foot - top - 34, STONE[1])
  P(x + w - 7, top + 34, 7, foot - top - 34, 'rgba(50, 62, 92, 0.4)')
  for (let row = 0; row < 32; row++) {
    const half = round(((w / 2 + 4) * (row + 1)) / 32)
    P(middle - half, top + row, 2 * half, 1, '#34466e')
    P(middle, top + row, half, 1, '#26345a')
    const load = round(half * (0.9 - 0.5 * abs(sin(row / 5))))
    P(middle - half, top + row, load, 1, SNOW[0])
  }
  P(x - 4, top + 32, w + 8, 3, SNOW[0])
  P(x - 3, top + 35, w + 6, 2, STONE[3])
  P(middle - 1, top - 8, 2, 10, '#2a2c34')
  P(middle + 1, top - 8, 10, 6, '#2a5aa8')
  P(middle + 1, top - 8, 10, 1, '#4a7ac8')
  for (let y = top + 44; y < foot - 20; y += 24) {
    P(middle - 4, y - 1, 8, 13, STONE[3])
    P(middle - 3, y, 6, 11, '#ffd690')
    P(middle - 3, y, 6, 2, '#fff0c8')
    P(middle, y, 1, 11, STONE[3])
    P(middle - 4, y + 12, 8, 1, SNOW[1])
  }
}
export const CITYWALL: Readonly<Record<string, DecorDef>> = {
  /** A piece of the city's wall. */
  rampart: {
    w: 4,
    h: 1,
    size: (v) => [count(v, 4), 1],
    up: 54,
    draw(P, v) {
      const w = 16 * count(v, 4)
      masonry(P, 0, 12, w, 58)
      P(0, 58, w, 12, 'rgba(50, 62, 92, 0.3)')
      crown(P, 0, 2, w)
      for (let x = 0; x < w; x++) {
        const h = round(3 + 2 * sin(x / 7 + 1) + 1.4 * sin(x / 2.9))
        P(x, 70 - h, 1, h, SNOW[0])
        P(x, 70 - h, 1, 1, SNOW[1])
      }
      // Garlands, and the older ones under them.
      for (let x = 0; x < w; x++) {
        const y = 18 + round(6 * sin((PI * (x % 48)) / 48))
        P(x, y, 1, 1, '#2a2420')
        if (x % 8 === 4) {
          P(x - 1, y + 1, 3, 3, ['#ffd080', '#ff9a5a', '#fff0c0', '#ffb45a'][floor(x / 8) % 4])
          P(x, y + 1, 1, 1, '#ffffff')
        }
        const old = 27 + round(5 * sin((PI * ((x + 20) % 40)) / 40))
        if (x % 3) P(x, old, 1, 1, '#6a7690')
        if (x % 9 === 2) P(x, old + 1, 2, 2, '#7c88a4')
      }
    },
    lights: (v) =>
      Array.from({ length: floor(count(v, 4) / 3) }, (_, i) => [48 * i + 24, -30, 30, '#ffc880', 0.14, true] as const),
  },
  /** The gate of the city between its two towers; the bars are down until somebody is expected. */
  citygate: {
    w: 12,
    h: 1,
    up: 138,
    draw(P, v) {
      const foot = 154
      // The gatehouse.
      masonry(P, 40, 62, 112, foot - 62)
      P(40, 62, 112, 6, STONE[3])
      crown(P, 40, 52, 112)
      // A calendar that has shown the same leaf for fourteen years.
      P(82, 72, 28, 24, '#5a3a24')
      P(82, 72, 28, 1, '#8a6038')
      P(84, 74, 24, 20, '#f4ecd8')
      P(84, 74, 24, 5, '#a8302a')
      for (const x of [89, 95, 101]) P(x, 76, 3, 1, '#f4d8b8')
      P.oval(96, 86, 5, 5, GOLD)
      for (let i = 0; i < 8; i++) {
        const angle = (PI * i) / 4
        P(round(96 + 7 * Math.cos(angle)), round(86 + 7 * sin(angle)), 1, 1, GOLD)
      }
      P(81, 70, 30, 2, SNOW[0])
      // The arch.
      for (let y = 100; y < foot; y++) {
        const half = y < 120 ? round(24 * sqrt(1 - ((120 - y) / 21) ** 2)) : 24
        P(96 - half - 4, y, 2 * half + 8, 1, STONE[1])
        P(96 - half - 1, y, 2 * half + 2, 1, STONE[3])
        P(96 - half, y, 2 * half, 1, v === 'open' ? '#3a2c34' : '#1c2234')
      }
      if (v === 'open') {
        // The lights of the street behind.
        for (let y = 118; y < foot; y++) P(96 - 20, y, 40, 1, y > 140 ? '#8a7c80' : '#5a4a50')
        for (const x of [80, 108]) {
          P(x, 122, 4, 5, '#ffd690')
          P(x + 1, 127, 1, 20, '#2a2028')
        }
        P(88, 116, 16, 24, '#3e3440')
        for (const [x, y] of [
          [90, 122],
          [98, 122],
          [90, 131],
          [98, 131],
        ])
          P(x, y, 4, 5, '#ffcf80')
        P(84, 112, 24, 4, '#dfe8f2')
        for (let x = 74; x < 120; x += 6) P(x, 101 + (abs(x - 96) > 18 ? 12 : 2), 2, 6, '#4a4e58')
      } else {
        for (let x = 74; x < 120; x += 6)
          P(x, 108 + (abs(x - 96) > 18 ? 6 : 0), 2, foot - 108 - (abs(x - 96) > 18 ? 6 : 0), '#6a707c')
        for (let y = 112; y < foot; y += 10) P(73, y, 46, 2, '#4a4e58')
      }
      tower(P, 8, 12, 36, foot)
      tower(P, 148, 12, 36, foot)
      // Lanterns beside the arch.
      for (const x of [62, 124]) {
        P(x, 112, 6, 9, '#2a2c34')
        P(x + 1, 113, 4, 7, '#ffd690')
        P(x + 1, 113, 4, 2, '#fff4d8')
        P(x - 1, 110, 8, 2, SNOW[0])
      }
      for (const x of [50, 136]) {
        P(x, 76, 8, 30, '#2a5aa8')
        P(x, 76, 1, 30, '#4a7ac8')
        P(x + 3, 82, 2, 14, '#ffffff')
        P(x + 1, 87, 6, 2, '#ffffff')
        P(x - 1, 74, 10, 2, GOLD)
      }
      for (let x = 0; x < 192; x++) {
        if (v === 'open' && x > 72 && x < 120) continue
        const h = round(3 + 2 * sin(x / 8) + 1.2 * sin(x / 3.1))
        P(x, foot - h, 1, h, SNOW[0])
      }
    },
    lights: () => [
      [65, -22, 34, '#ffd690', 0.4],
      [127, -22, 34, '#ffd690', 0.4],
      [96, -6, 44, '#ffd690', 0.2],
      [26, -70, 26, '#ffd690', 0.25],
      [166, -70, 26, '#ffd690', 0.25],
    ],
  },
  /** The upper storeys of a house that looks over the wall. */
  gable: {
    w: 4,
    h: 1,
    up: 66,
    draw(P, v) {
      const seed = count(v, 0)
      const [wall, lit, dark] = [
        ['#c89c84', '#dcb6a0', '#946c5c'],
        ['#a8747a', '#c08e92', '#784c54'],
        ['#b8a878', '#d0c294', '#847450'],
        ['#7c94a8', '#98aebe', '#566c80'],
      ][seed % 4]
      const ridge = 8 + 9 * (seed % 3)
      P(6, ridge + 20, 52, 70, wall)
      P(6, ridge + 20, 2, 70, lit)
      P(52, ridge + 20, 6, 70, dark)
      for (let row = 0; row < 26; row++) {
        const half = round((31 * (row + 1)) / 26)
        P(32 - half, ridge + row, 2 * half, 1, '#3e4a60')
        P(32, ridge + row, half, 1, '#2e384c')
        const load = round(half * (0.94 - 0.25 * abs(sin(row / 4 + seed))))
        P(32 - half, ridge + row, load, 1, SNOW[0])
        if (row % 7 === 3) P(32 - half + 2, ridge + row, load - 4, 1, SNOW[2])
      }
      P(1, ridge + 26, 62, 2, SNOW[1])
      P(4, ridge + 28, 56, 2, dark)
      // A chimney in use.
      P(44, ridge - 2, 7, 14, '#7a4438')
      P(44, ridge - 2, 2, 14, '#9a6050')
      P(43, ridge - 4, 9, 3, SNOW[0])
      P.oval(30, ridge + 15, 4, 4, '#5a4446')
      P.oval(30, ridge + 15, 3, 3, '#ffd690')
      P(30, ridge + 12, 1, 7, '#5a4446')
      for (let y = ridge + 34; y < 76; y += 17) {
        for (let i = 0; i < 4; i++) {
          const x = 11 + 11 * i
          P(x - 1, y - 1, 8, 12, dark)
          const on = hash(i, y, 40 + seed) > 0.4
          P(x, y, 6, 10, on ? '#ffd690' : '#34486a')
          P(x, y, on ? 6 : 2, on ? 3 : 10, on ? '#fff0c8' : '#6a86ac')
          P(x + 3, y, 1, 10, dark)
          P(x - 1, y + 11, 8, 1, SNOW[1])
        }
      }
    },
  },
}
