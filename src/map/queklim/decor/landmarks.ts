// What is seen from afar on the snow planet: the monument, halls and towers, the track in the sky, the claw in the snow.
import type { TilePen } from '../../../art/tile-pen.ts'
import { hash } from '../../../core/math.ts'
import type { DecorDef } from '../../decor.ts'

const { PI, abs, cos, floor, round, sin } = Math

const SNOW = '#eef4fb'
const LIT = '#ffcf80'

/** A spike of ice standing on (x, y). */
function spike(P: TilePen, x: number, y: number, half: number, h: number, lean = 0): void {
  P.tri([x - half, y, x + lean, y - h, x + half, y], '#6ab4e0')
  P.tri([x - half, y, x + lean, y - h, x, y], '#bfe6ff')
  P.line(x - half + 1, y - 2, x + lean - 1, y - h + 3, '#ffffff')
}

const ORE = [
  ['#ff9a3a', '#ffd890'],
  ['#d86a1a', '#ffb050'],
  ['#a04a1a', '#ff8a2a'],
] as const

/** A standing crystal of ore with a lit side. */
function ore(P: TilePen, x: number, h: number, half: number, tone: number): void {
  const [main, lit] = ORE[tone]
  const foot = 100
  const top = foot - h
  P.tri([x - half, foot, x - half, top + 2 * half, x, top, x + half, top + 3 * half, x + half, foot], main)
  P.tri([x - half, foot, x - half, top + 2 * half, x, top, x - 1, foot], lit)
  P.tri([x + floor(half / 2), foot, x + floor(half / 2), top + 3 * half, x + half, top + 3 * half, x + half, foot], ORE[2][0])
  P(x - half + 1, top + 2 * half + 4, 1, floor(h / 2), '#fff4d8')
}

const LEANS = [-0.14, 0.1, -0.06]

export const LANDMARKS: Readonly<Record<string, DecorDef>> = {
  ruintower: {
    w: 5,
    h: 2,
    up: 132,
    draw(P, v) {
      const lean = LEANS[Math.trunc(Number(v) || 0) % 3] ?? LEANS[0]
      for (let y = 0; y < 160; y += 2) {
        const x = 10 + round((160 - y) * lean) + (lean < 0 ? 16 : 0)
        const w = y < 20 ? 32 : 40
        P(x, y, w, 2, y % 18 === 0 ? '#56504e' : '#7a7472')
        P(x, y, 4, 2, '#948c88')
      }
      // The windows reach into the next band.
      for (let y = 8; y < 160; y += 18) {
        const x = 10 + round((160 - y) * lean) + (lean < 0 ? 16 : 0)
        for (let k = 6; k < (y < 20 ? 28 : 36); k += 8) P(x + k, y, 4, 4, (k + y) % 3 === 0 ? '#ffc070' : '#2a2420')
      }
      P(14, 158, 36, 6, '#fffaf2')
    },
  },
  /** A track high above the ground, from one corner to the other. */
  skyway: {
    w: 23,
    h: 1,
    up: 155,
    draw(P) {
      const at = (t: number): readonly [number, number] => [round(8 + 340 * t), round(8 + 156 * t)]
      for (let i = 0; i < 250; i++) {
        const [x, y] = at(i / 250)
        P(x, y, 8, 6, '#8a7a6a')
        P(x, y, 8, 1, '#c8b8a0')
        P(x, y + 6, 8, 2, '#4a3e34')
      }
      for (let i = 1; i < 7; i++) {
        const [x, y] = at(i / 7)
        P(x + 2, y + 8, 4, 20, '#4a3e34')
      }
      P(176, 88, 16, 10, '#2a221e')
      P.line(176, 88, 190, 104, '#1a1210', 2)
    },
  },
  monument: {
    w: 4,
    h: 2,
    up: 66,
    draw(P) {
      P.shadow(32, 92, 28, 5)
      for (const [i, half] of [28, 22, 16].entries()) {
        const y = 84 - 8 * i
        P(32 - half, y, 2 * half, 9, '#8a8490')
        P(32 - half, y, 2 * half, 3, '#c8c2cc')
        P(32 + half - 5, y + 3, 5, 6, '#625c6a')
        P(32 - half, y + 8, 2 * half, 1, '#4a4650')
      }
      P(22, 74, 20, 5, '#1e2a4a')
      P(24, 76, 16, 1, '#e8d8a8')
      // The orbit behind, the sphere, the orbit before.
      P.arc(32, 50, 28, 9, PI, 2 * PI, '#8a6a2a')
      P.oval(32, 50, 18, 18, '#17181e')
      P.oval(31, 49, 16, 16, '#2a2c34')
      P.oval(27, 44, 8, 7, '#444854')
      P.oval(25, 41, 3, 2, '#6a707e')
      P.arc(32, 50, 28, 9, 0, PI, '#c8a050')
      P.arc(32, 51, 28, 9, 0, PI, '#8a6a2a')
      for (let i = 0; i < 7; i++) {
        const angle = (PI * i) / 6
        P(round(32 + 28 * cos(angle)) - 1, round(50 + 9 * sin(angle)) - 1, 3, 3, '#ffe890')
      }
      for (let i = 7; i < 12; i++) {
        const angle = (PI * i) / 6
        P(round(32 + 28 * cos(angle)) - 1, round(50 + 9 * sin(angle)) - 1, 2, 2, '#8a6a2a')
      }
      for (const [x, h, half, lean] of [
        [17, 20, 4, -5],
        [47, 20, 4, 5],
        [23, 28, 5, -3],
        [41, 28, 5, 3],
        [32, 36, 6, 0],
      ])
        spike(P, x, 38 - round(4 * (1 - abs(x - 32) / 16)), half, h, lean)
    },
    lights: () => [[32, -46, 44, '#bfe6ff', 0.28, true]],
  },
  hall: {
    w: 6,
    h: 2,
    up: 120,
    /** In spring the roof has bare edges in place of the snow. */
    draw(P, v) {
      const [edge, edgeDark, sill] = v === 'dry' ? ['#7a7e92', '#4e5264', '#f0e4d4'] : [SNOW, '#b8c6d8', SNOW]
      const [wall, wallLit, wallDark] = ['#d88a6a', '#ecae8e', '#a05c44']
      P(4, 44, 88, 108, wall)
      P(4, 44, 3, 108, wallLit)
      P(88, 44, 4, 108, wallDark)
      P.tri([0, 46, 48, 0, 96, 46], '#2a2c3a')
      P.tri([48, 0, 96, 46, 60, 46], '#1e202c')
      for (let i = 0; i < 46; i++) {
        P(48 - i - 2, i, 4, 2, edge)
        if (i % 2) P(48 + i - 1, i, 3, 2, edgeDark)
      }
      P(0, 44, 96, 4, '#f0e4d4')
      P(0, 47, 96, 1, wallDark)
      for (const x of [22, 42, 62]) {
        const y = x === 42 ? 18 : 30
        P.tri([x - 3, y + 3, x + 6, y - 6, x + 15, y + 3], '#3e4254')
        P(x - 1, y + 2, 14, 1, edge)
        P(x, y + 3, 12, 10, '#3e4254')
        P(x + 2, y + 5, 8, 7, LIT)
        P(x + 6, y + 5, 1, 7, '#3e4254')
      }
      for (let storey = 0; storey < 4; storey++) {
        const y = 52 + 22 * storey
        for (let column = 0; column < 6; column++) {
          if (storey === 3 && (column === 2 || column === 3)) continue
          const x = 9 + 14 * column
          const lit = (storey + column) % 3 === 0
          P(x - 1, y + 1, 10, 14, '#f0e4d4')
          P.oval(x + 3.5, y + 3, 4, 3, '#f0e4d4')
          P(x, y + 3, 8, 11, lit ? LIT : '#2a3450')
          P(x + 1, y + 1, 6, 2, lit ? LIT : '#2a3450')
          if (!lit) P(x + 1, y + 3, 2, 8, '#4a5a80')
          P(x + 3, y + 1, 1, 13, '#6a4a44')
          P(x - 1, y + 15, 10, 1, sill)
        }
        P(4, y + 18, 88, 1, wallDark)
      }
      // The entrance.
      P(34, 108, 28, 8, '#a8302a')
      P(34, 108, 28, 1, '#e0604a')
      P.tri([44, 114, 48, 109, 52, 114], '#ffe890')
      P(36, 122, 24, 30, '#3a2420')
      P.oval(48, 123, 12, 7, '#3a2420')
      P(39, 124, 18, 28, '#ffd890')
      P.oval(48, 124, 9, 5, '#ffd890')
      P(47, 119, 2, 33, '#6a4228')
      P(39, 134, 18, 1, '#6a4228')
      for (const x of [29, 64]) {
        P(x, 128, 2, 24, '#2a2c34')
        P(x - 2, 121, 6, 8, '#2a2c34')
        P(x - 1, 122, 4, 6, '#ffe8a0')
      }
      P(4, 148, 30, 4, '#5a4446')
      P(62, 148, 30, 4, '#5a4446')
    },
    lights: () => [
      [48, 10, 50, '#ffd690', 0.3],
      [30, 6, 22, '#ffd690', 0.25],
      [65, 6, 22, '#ffd690', 0.25],
    ],
  },
  clocktower: {
    w: 2,
    h: 2,
    up: 46,
    draw(P) {
      P(4, 26, 24, 52, '#6a5a4a')
      P(4, 26, 3, 52, '#8a7864')
      P(24, 26, 4, 52, '#4a3e32')
      P.oval(16, 20, 12, 10, '#2a6a50')
      P.oval(14, 18, 8, 7, '#3a8a6a')
      P.oval(11, 15, 3, 3, '#7ac8a8')
      P(15, 0, 2, 12, '#c8a050')
      P(14, 3, 4, 2, '#ffe890')
      P(2, 25, 28, 3, '#a8927a')
      P(2, 24, 28, 1, SNOW)
      P.oval(16, 37, 8, 8, '#c8a050')
      P.oval(16, 37, 6, 6, '#f4ecd8')
      P(16, 33, 1, 5, '#2a1c12')
      P(16, 37, 4, 1, '#2a1c12')
      for (let i = 0; i < 3; i++) {
        const y = 49 + 9 * i
        P(8, y, 5, 6, LIT)
        P(19, y, 5, 6, '#2a3450')
        P(8, y + 6, 5, 1, SNOW)
        P(19, y + 6, 5, 1, SNOW)
      }
      P(3, 74, 26, 4, '#4a3e32')
    },
    lights: () => [[16, -10, 24, '#fff0c0', 0.25]],
  },
  hut: {
    w: 3,
    h: 2,
    up: 18,
    draw(P) {
      P.shadow(24, 46, 22, 3)
      P(5, 20, 38, 26, '#7a5a3a')
      for (let y = 22; y < 46; y += 4) {
        P(5, y, 38, 1, '#a07c54')
        P(5, y + 3, 38, 1, '#543c26')
      }
      for (const x of [4, 41]) for (let y = 21; y < 46; y += 4) P(x, y, 3, 3, '#c09a6c')
      P(19, 28, 10, 18, '#3e2818')
      P(20, 29, 8, 17, '#5e3e26')
      P(26, 37, 1, 2, '#e8c040')
      for (const [x, pane] of [
        [8, '#ffc070'],
        [33, '#2a3450'],
      ] as const) {
        P(x, 27, 8, 8, '#3e2818')
        P(x + 1, 28, 6, 6, pane)
        P(x + 4, 28, 1, 6, '#3e2818')
        P(x, 35, 8, 1, '#ffffff')
      }
      P(34, 2, 6, 12, '#6a5a54')
      P(33, 1, 8, 3, '#fffaf2')
      P.tri([0, 22, 10, 4, 38, 4, 48, 22], '#dccfc4')
      P.tri([0, 20, 10, 3, 38, 3, 48, 20], '#f6ece0')
      P(10, 3, 28, 2, '#ffffff')
      for (let x = 2; x < 46; x += 5) P(x, 22, 3, 1 + (x % 3), '#f6ece0')
    },
    lights: () => [
      [12, 13, 24, '#ffc070', 0.35],
      [12, 30, 18, '#ffc070', 0.18],
    ],
  },
  tent: {
    w: 2,
    h: 1,
    up: 18,
    draw(P, v) {
      P.shadow(16, 31, 15, 2)
      P.tri([1, 31, 16, 3, 31, 31], '#44443a')
      P.tri([1, 31, 16, 3, 21, 31], '#5a5a4e')
      P.tri([9, 31, 16, 12, 19, 31], '#1e1e1a')
      P.line(16, 3, 3, 29, '#7c7c6c')
      P(15, 0, 2, 5, '#5a3a24')
      if (v === 'dry') return
      P.tri([10, 15, 16, 3, 20, 11, 15, 11], '#f4f8fc')
      P.tri([22, 20, 25, 20, 29, 28, 24, 26], '#dce6f0')
      P(0, 30, 7, 2, '#f4f8fc')
      P(25, 30, 7, 2, '#f4f8fc')
    },
  },
  orepit: {
    w: 6,
    h: 3,
    up: 66,
    draw(P) {
      P.oval(48, 98, 46, 13, '#1c1214')
      P.oval(48, 97, 43, 11, '#4a1e10')
      P.oval(48, 98, 34, 8, '#a04a1a')
      for (const [x, h, half, tone] of [
        [30, 58, 7, 1],
        [66, 62, 7, 1],
        [48, 84, 9, 0],
        [16, 34, 5, 2],
        [80, 38, 5, 2],
        [38, 40, 6, 0],
        [60, 34, 6, 1],
      ])
        ore(P, x, h, half, tone)
      for (let i = 0; i < 12; i++) {
        const x = 2 + 8 * i
        const y = 100 + round(8 * sin((PI * i) / 11))
        P(x, y - 7, 2, 12, '#5a5e68')
        P(x, y - 7, 1, 12, '#8a909c')
        if (i < 11) P.line(x + 2, y - 4, x + 8, 96 + round(8 * sin((PI * (i + 1)) / 11)), '#5a5e68')
      }
    },
    lights: () => [
      [48, -10, 90, '#ff9a3a', 0.5, true],
      [48, 34, 70, '#ff8a2a', 0.3],
    ],
  },
  claw: {
    w: 12,
    h: 2,
    up: 51,
    draw(P) {
      const [dark, deep] = ['#384256', '#232a3a']
      P.shadow(96, 78, 84, 4)
      for (const [x, lean, h, w] of [
        [40, -30, 44, 12],
        [70, -16, 62, 14],
        [100, 2, 72, 15],
        [130, 20, 60, 14],
        [156, 32, 40, 12],
      ]) {
        for (let y = 0; y < h; y++) {
          const t = y / h
          const px = round(x + lean * t ** 1.6)
          const pw = round(w * (1 - 0.8 * t))
          P(px, 76 - y, pw, 1, deep)
          P(px, 76 - y, floor(pw / 2), 1, dark)
          if (y % 16 === 12) P(px, 76 - y, pw, 1, '#566480')
        }
        const tip = round(x + lean)
        P(tip, 76 - h, 4, 2, SNOW)
        P(round(x + lean * 0.35), 76 - floor(h / 2), floor(w / 2), 2, SNOW)
      }
      P.oval(98, 66, 17, 12, deep)
      P.oval(96, 65, 12, 8, dark)
      P.oval(98, 66, 7, 4, '#0e121a')
      P.oval(98, 66, 5, 3, '#3ab0a4')
      P.oval(98, 66, 2, 2, '#7af0e0')
      for (let i = 0; i < 7; i++) {
        const [x, y] = [24 + round(23 * i + 10 * hash(i, 1, 5)), 4 + floor(14 * hash(i, 2, 5))]
        P.tri([x, y + 4, x + 3, y, x + 5, y + 5, x + 2, y + 7], i % 2 ? dark : '#566480')
      }
      for (const [x, rx, ry] of [
        [30, 28, 6],
        [74, 24, 5],
        [122, 26, 6],
        [164, 26, 6],
      ]) {
        P.oval(x, 77, rx, ry, '#c8d8ea')
        P.oval(x - 2, 76, rx - 3, ry - 1, SNOW)
      }
    },
    lights: () => [[98, 16, 36, '#7af0e0', 0.4, true]],
  },
  frozen: {
    w: 1,
    h: 1,
    up: 22,
    draw(P, v) {
      const pose = Math.trunc(Number(v) || 0) % 3
      const body = '#1a2a3a'
      P.shadow(8, 35, 7, 2)
      P(1, 3, 14, 32, '#9ad8ec')
      P.dither(1, 3, 14, 32, '#c8eefa')
      P(6, 8, 5, 5, body)
      P(5, 13, 7, 10, body)
      if (pose === 2) P.tri([5, 20, 12, 20, 14, 29, 3, 29], body)
      for (const x of [5, 9]) P(x, 23, 3, 10, body)
      if (pose === 0) {
        P.line(11, 14, 13, 8, body, 2)
        P(13, 3, 1, 12, body)
        P(3, 14, 2, 7, body)
      } else if (pose === 1) {
        P(11, 14, 4, 2, body)
        P(3, 14, 2, 7, body)
      } else {
        P(1, 14, 5, 2, body)
        P(11, 14, 4, 2, body)
      }
      P(9, 10, 1, 1, '#ff4a6a')
      P(1, 3, 14, 1, '#ffffff')
      P(2, 4, 1, 24, '#e8fcff')
      P.tri([1, 3, 4, 0, 9, 2, 13, 1, 15, 3], '#e8f4ff')
      P(14, 5, 1, 30, '#6ab0cc')
    },
  },
}
