// Furniture of the snow planet's rooms, and what its museum and laboratory show.
import type { TilePen } from '../../../art/tile-pen.ts'
import type { DecorDef, Variant } from '../../decor.ts'
import { vitrineItem } from './exhibits.ts'

const { floor, round } = Math

const GOLD = '#c8a050'

const upholstery = (v: Variant): readonly [string, string, string] =>
  v === 'red' ? ['#8a2a2a', '#b84a3a', '#5a1a1a'] : ['#2a7a7a', '#3a9a94', '#1a5252']

/** A seat `w` wide whose backrest begins at row 2. */
function seat(P: TilePen, w: number, v: Variant): void {
  const [cloth, lit, dark] = upholstery(v)
  P(2, 2, w - 4, 10, cloth)
  P(3, 1, w - 6, 1, lit)
  P(2, 2, w - 4, 1, lit)
  P(3, 11, w - 6, 1, dark)
  P(3, 12, w - 6, 5, lit)
  P(3, 16, w - 6, 4, cloth)
  P(3, 19, w - 6, 1, dark)
  for (const x of [0, w - 4]) {
    P(x, 8, 4, 12, cloth)
    P(x, 8, 4, 2, lit)
    P(x, 19, 4, 1, dark)
  }
  for (const x of [1, w - 3]) P(x, 20, 2, 2, '#3a2418')
}

function cushion(P: TilePen, x: number): void {
  P(x, 6, 7, 6, '#e8902a')
  P(x, 6, 7, 1, '#ffb860')
  P(x, 11, 7, 1, '#a85a14')
}

/** A panelled front between two rows. */
function panels(P: TilePen, w: number, y: number, h: number, n: number, [base, lit, dark]: readonly string[]): void {
  P(0, y, w, h, base)
  P(0, y, w, 1, lit)
  P(0, y + h - 1, w, 1, dark)
  const each = floor((w - 2) / n)
  for (let i = 0; i < n; i++) {
    const x = 2 + i * each
    P(x, y + 3, each - 2, h - 6, dark)
    P(x + 1, y + 4, each - 3, h - 7, base)
    P(x, y + h - 3, each - 2, 1, lit)
  }
}

export const FURNITURE: Readonly<Record<string, DecorDef>> = {
  sofa: {
    w: 2,
    h: 1,
    up: 8,
    draw(P, v) {
      P.shadow(16, 21, 15, 2)
      seat(P, 32, v)
      cushion(P, 6)
      cushion(P, 19)
    },
  },
  armchair: {
    w: 1,
    h: 1,
    up: 8,
    draw(P, v) {
      P.shadow(8, 21, 7, 2)
      seat(P, 16, v)
    },
  },
  desk: {
    w: 3,
    h: 1,
    up: 10,
    draw(P, v) {
      P.shadow(24, 23, 23, 2)
      const front = v === 'iron' ? ['#3a3e48', '#5a5e6a', '#24262e'] : ['#6a4228', '#8a5a36', '#3e2414']
      panels(P, 48, 9, 15, 4, front)
      P(0, 3, 48, 6, '#e8dcc0')
      P(0, 3, 48, 1, '#fffaec')
      P(0, 8, 48, 1, '#b09a74')
      P(10, 4, 8, 4, '#ffffff')
      P(12, 5, 8, 3, '#f4ecdc')
      P(13, 6, 5, 1, '#8a8a9a')
      P(34, 2, 5, 4, GOLD)
      P(34, 2, 5, 1, '#ffe890')
      P(36, 1, 1, 1, '#ffe890')
      P(33, 6, 7, 1, '#6a4a1a')
    },
  },
  bed: {
    w: 2,
    h: 2,
    up: 8,
    draw(P, v) {
      const [wool, lit, dark] = v === 'blue' ? ['#4a6a9a', '#6a8aba', '#2a4a7a'] : ['#8a2a3a', '#b84a5a', '#5a1a24']
      P.shadow(16, 36, 15, 3)
      P(1, 0, 30, 9, '#5a3a24')
      P(1, 0, 30, 2, '#8a5c38')
      P(3, 3, 26, 4, '#48301c')
      P(2, 8, 28, 28, '#f4ecdc')
      P(2, 8, 1, 28, '#d8ccb4')
      for (const x of [4, 17]) {
        P(x, 9, 11, 7, '#ffffff')
        P(x, 15, 11, 1, '#d0c4ac')
      }
      P(1, 19, 30, 16, wool)
      P(1, 19, 30, 3, '#f4ecdc')
      P(1, 22, 30, 1, lit)
      for (let y = 25; y < 33; y += 4) P(3, y, 26, 1, lit)
      P(1, 33, 30, 2, dark)
      P(1, 35, 30, 2, '#5a3a24')
    },
  },
  plant: {
    w: 1,
    h: 1,
    up: 17,
    draw(P) {
      P.shadow(8, 30, 6, 2)
      for (let i = 0; i < 6; i++) {
        const to = 1 + round(2.7 * i)
        const top = 6 + round(0.9 * Math.abs(i - 2.5) ** 2)
        P.line(8, 21, to, top, '#3a8a4a', 2)
      }
      P.oval(8, 8, 6, 5, '#3a8a4a')
      P.oval(6, 6, 4, 3, '#5aaa5a')
      for (const [x, y] of [
        [3, 9],
        [9, 3],
        [12, 8],
        [7, 12],
      ])
        P(x, y, 3, 2, '#5aaa5a')
      P(4, 21, 9, 3, '#c87a54')
      P(5, 24, 7, 7, '#a85a3a')
      P(5, 24, 1, 7, '#c87a54')
      P(11, 24, 1, 7, '#6e3622')
    },
  },
  flowerbox: {
    w: 2,
    h: 1,
    up: 8,
    draw(P, v) {
      const blossoms = v === 'cold' ? ['#a8d8ff', '#ffffff', '#c8a8ff'] : ['#ff7a9a', '#ffd040', '#ff9a40', '#e8507a', '#ffffff']
      P.shadow(16, 21, 15, 2)
      for (let i = 0; i < 14; i++) {
        const [x, y] = [2 + 2 * i, 2 + ((5 * i) % 7)]
        P(x + 1, y + 2, 1, 12 - y, i % 2 ? '#3a7a44' : '#5a9a54')
        P(x, y, 3, 2, blossoms[i % blossoms.length])
        P.dot(x + 1, y + 1, v === 'cold' ? '#7aa8e0' : '#fff0a0')
      }
      P(0, 12, 32, 9, '#6a4a30')
      P(0, 12, 32, 2, '#8c6644')
      P(0, 20, 32, 1, '#3e2a1a')
      for (const x of [10, 21]) P(x, 14, 1, 6, '#4e3420')
    },
  },
  globe: {
    w: 2,
    h: 1,
    up: 24,
    draw(P) {
      P.shadow(16, 36, 12, 3)
      P(15, 28, 3, 7, '#6a4a28')
      P(9, 34, 15, 3, '#5a3a24')
      P(9, 34, 15, 1, '#8a6038')
      P.oval(16, 16, 13, 13, '#8a6a2a')
      P.oval(16, 16, 11, 11, '#2a4a7a')
      P.oval(13, 12, 6, 5, '#3c609a')
      for (const [x, y, w, h] of [
        [10, 9, 6, 4],
        [18, 13, 5, 6],
        [9, 19, 5, 3],
        [17, 23, 4, 2],
      ]) {
        P(x, y, w, h, '#a8c0a8')
        P(x, y, w - 2, 1, '#cadcc4')
      }
      P.ring(16, 16, 12, 12, GOLD)
      P.ring(16, 16, 12, 4, GOLD)
      P.ring(16, 16, 4, 12, '#8a6a2a')
      P(15, 2, 3, 2, GOLD)
      P(10, 8, 2, 2, '#ffffff')
    },
  },
  grandclock: {
    w: 1,
    h: 1,
    up: 26,
    draw(P) {
      P.shadow(8, 39, 6, 2)
      P.tri([2, 5, 8, 0, 14, 5], '#7a5434')
      P(2, 5, 12, 34, '#5a3a24')
      P(2, 5, 1, 34, '#8a6038')
      P(13, 5, 1, 34, '#38220f')
      P.oval(8, 11, 4, 4, GOLD)
      P.oval(8, 11, 3, 3, '#f4ecd8')
      P(8, 9, 1, 3, '#2a1c12')
      P(8, 11, 2, 1, '#2a1c12')
      P(5, 19, 6, 13, '#22140c')
      P(8, 19, 1, 7, '#8a6a2a')
      P.oval(8, 27, 1, 1, GOLD)
      P(2, 35, 12, 4, '#6a4830')
      P(1, 38, 14, 2, '#46301e')
    },
  },
  bar: {
    w: 5,
    h: 1,
    up: 13,
    draw(P) {
      P.shadow(40, 25, 38, 3)
      panels(P, 80, 11, 15, 6, ['#5a3a24', '#7a5234', '#38220f'])
      P(0, 6, 80, 5, '#4a3020')
      P(0, 6, 80, 1, '#8a6444')
      P(0, 10, 80, 1, '#2a1a10')
      P(12, 6, 8, 3, '#f4ecdc')
      P(14, 7, 4, 1, '#8a8a9a')
      P(38, 2, 7, 6, '#241c1c')
      P(38, 2, 7, 1, '#4a3e3e')
      P(60, 3, 8, 5, '#3a5a9a')
      P(60, 3, 8, 1, '#6a8aca')
    },
  },
  camera: {
    w: 1,
    h: 1,
    up: 10,
    draw(P, v) {
      P.shadow(8, 23, 7, 2)
      for (const x of [2, 12]) P(x, 16, 2, 7, '#4a2c1a')
      P(1, 13, 14, 3, '#6a4228')
      P(1, 13, 14, 1, '#8a5c3a')
      P(3, 4, 10, 9, '#1a1a20')
      P(3, 4, 10, 1, '#3e3e4a')
      P(5, 2, 5, 2, v === 'pro' ? GOLD : '#2a2a34')
      P.oval(8, 8, 3, 3, v === 'pro' ? GOLD : '#3e3e4a')
      P.oval(8, 8, 2, 2, '#22405e')
      P(7, 7, 1, 1, '#a8d8ff')
    },
  },
  vitrine: {
    w: 1,
    h: 1,
    up: 16,
    draw(P, v) {
      P.shadow(8, 29, 7, 2)
      P(1, 20, 14, 9, '#4a3020')
      P(1, 20, 14, 1, '#7a5434')
      P(3, 23, 10, 4, '#38220f')
      P(2, 5, 12, 15, '#2c2a34')
      vitrineItem(P, v)
      P(1, 5, 14, 15, 'rgba(200,232,248,0.28)')
      P(3, 6, 1, 10, 'rgba(255,255,255,0.5)')
      P(1, 3, 14, 2, GOLD)
      P(1, 3, 14, 1, '#ffe890')
      for (const x of [1, 14]) P(x, 5, 1, 15, '#8a6a2a')
    },
    lights: () => [[8, -4, 14, '#ffe8b0', 0.16]],
  },
  exhibit: {
    w: 1,
    h: 1,
    up: 12,
    draw(P, v) {
      P(2, 16, 12, 11, '#cfc8b8')
      P(2, 16, 12, 1, '#f0ece0')
      P(12, 17, 2, 10, '#9a9484')
      P(1, 25, 14, 3, '#a8a292')
      if (v === 'spider') {
        P.oval(8, 10, 3, 2, '#3a3e48')
        for (const side of [-1, 1]) for (let i = 0; i < 3; i++) P.line(8 + 2 * side, 10, 8 + 6 * side, 7 + 4 * i, '#5a5e6a')
        P(7, 9, 2, 1, '#ff3a3a')
      } else if (v === 'beetle') {
        P.oval(8, 11, 5, 4, '#5a6a4a')
        P(8, 8, 1, 7, '#38462c')
        P(4, 9, 2, 1, '#8a9c74')
        P(5, 14, 2, 1, '#ffd040')
        P(10, 14, 2, 1, '#ffd040')
      } else {
        P(4, 8, 8, 5, '#8a909c')
        P(4, 8, 8, 1, '#c8ccd4')
        P(10, 5, 5, 5, '#8a909c')
        P(10, 4, 1, 2, '#5a5e6a')
        P(12, 7, 2, 1, '#5ad0ff')
        for (const x of [4, 10]) P(x, 13, 2, 3, '#5a5e6a')
        P(3, 6, 1, 3, '#5a5e6a')
      }
    },
  },
  specimen: {
    w: 1,
    h: 1,
    up: 24,
    draw(P, v) {
      const hands = {
        b: [11, 6, 14, 3],
        c: [2, 14, 5, 10],
        d: [12, 14, 14, 20],
      }[String(v)] ?? [3, 8, 2, 4]
      const flesh = '#2a1e44'
      P.shadow(8, 37, 8, 2)
      P(2, 3, 12, 30, '#9ad4f2')
      P(2, 3, 12, 2, '#c8ecff')
      P.oval(8, 12, 3, 3, flesh)
      P(6, 15, 5, 10, flesh)
      P(6, 25, 2, 6, flesh)
      P(9, 25, 2, 6, flesh)
      P.line(6, 17, hands[0], hands[1], flesh, 2)
      P.line(10, 17, hands[2], hands[3], flesh, 2)
      P(6, 12, 2, 1, '#ff5ad0')
      P(9, 12, 2, 1, '#ff5ad0')
      P(2, 3, 12, 30, 'rgba(220,244,255,0.35)')
      P(3, 5, 1, 26, '#ffffff')
      P(1, 1, 14, 3, '#5a6a84')
      P(1, 1, 14, 1, '#9aaac4')
      P(0, 32, 16, 5, '#4a5870')
      P(0, 32, 16, 1, '#8a9ab4')
    },
    lights: () => [[8, -4, 20, '#9ad4f2', 0.2, true]],
  },
  weaponrack: {
    w: 1,
    h: 1,
    up: 20,
    draw(P) {
      P.shadow(8, 33, 7, 2)
      for (const x of [3, 7, 11]) {
        P(x, 5, 1, 27, '#8a909c')
        P.tri([x - 1, 6, x + 0.5, 0, x + 2, 6], '#e8eef6')
      }
      P.line(2, 30, 14, 9, '#3a2c24', 2)
      P.line(11, 14, 14, 9, '#5a5e6a', 2)
      for (const y of [13, 27]) {
        P(1, y, 14, 3, '#4a3020')
        P(1, y, 14, 1, '#7a5434')
      }
      P(1, 13, 2, 20, '#4a3020')
      P(13, 13, 2, 20, '#4a3020')
    },
  },
}
