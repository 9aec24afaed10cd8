// Water that is seen from the side: ponds, falls, and the sea that stands like a wall.
import type { TilePen } from '../../../art/tile-pen.ts'
import { hash } from '../../../core/math.ts'
import type { DecorDef, Variant } from '../../decor.ts'
import { SEA } from '../lands/depths.ts'
import { paintSea } from '../tiles/water.ts'

const { floor, max, round, sin } = Math

function pool(P: TilePen): void {
  P.oval(48, 19, 47, 16, '#4a5058')
  P.oval(48, 17, 47, 16, '#9aa2a8')
  P.oval(48, 16, 46, 15, '#c8ced2')
  for (let i = 0; i < 18; i++) {
    const angle = (i * Math.PI) / 9 + 0.1
    P(round(48 + 45 * Math.cos(angle)), round(17 + 14 * sin(angle)), 2, 3, '#6a7278')
  }
  P.oval(48, 18, 41, 12, '#0e2a48')
  P.oval(48, 19, 40, 11, '#16466c')
  P.oval(44, 21, 30, 7, '#1e5a84')
  for (const [x, y, w] of [
    [14, 17, 8],
    [28, 26, 10],
    [40, 10, 7],
    [52, 27, 12],
    [66, 10, 9],
    [74, 22, 8],
    [46, 18, 5],
    [20, 22, 6],
  ])
    P(x, y, w, 1, '#58c8e8')
  for (const [x, y, r] of [
    [27, 16, 7],
    [56, 21, 8],
    [72, 15, 6],
  ]) {
    P.oval(x, y + 1, r, r >> 1, '#0e3a34')
    P.oval(x, y, r, r >> 1, '#2e8a5c')
    P(x - r + 2, y - 1, r, 1, '#7ad090')
    P.line(x, y, x + r - 1, y + 1, '#0e3a34')
    P.oval(x - 1, y - 3, 2, 2, '#e87aa8')
    P(x - 3, y - 3, 5, 1, '#ffb8d0')
    P(x - 2, y - 6, 3, 2, '#ffd8e8')
    // Somebody has set a light in it.
    P(x - 1, y - 9, 1, 4, '#ffd060')
    P(x - 1, y - 8, 1, 2, '#ffffff')
  }
}

function waterfall(P: TilePen): void {
  P(4, 2, 40, 54, '#6ab8c0')
  P(4, 2, 3, 54, '#4a9aa8')
  P(41, 2, 3, 54, '#4a9aa8')
  for (const x of [10, 17, 25, 32, 38]) P(x, 5, 2, 50, '#3e8a9c')
  for (let i = 0; i < 14; i++) {
    const [x, y] = [6 + floor(34 * hash(i, 1, 387)), 2 + floor(30 * hash(i, 2, 387))]
    P(x, y, 1 + (i % 2), Math.min(10 + floor(24 * hash(i, 3, 387)), 54 - y), i % 3 ? '#c0ecf0' : '#ffffff')
  }
  P(2, 0, 44, 4, '#e8fcff')
  P(2, 3, 44, 1, '#a8dce4')
  P.oval(24, 57, 23, 6, '#3e8a9c')
  P.oval(24, 56, 22, 5, '#a8e0e8')
  for (const [x, y, r] of [
    [8, 55, 5],
    [17, 57, 5],
    [27, 55, 6],
    [38, 57, 5],
  ]) {
    P.oval(x, y, r, 3, '#e0f8fc')
    P.oval(x - 1, y - 1, r - 2, 1, '#ffffff')
  }
}

/** The closed sea comes over a weir, between two towers of stone. */
function waterWall(P: TilePen): void {
  const [stone, lit, dark] = ['#6a7e8c', '#a8bcc4', '#34444f']
  // What stands behind the weir.
  P(12, 4, 72, 16, '#2878a8')
  for (const [x, y, w] of [
    [18, 7, 14],
    [44, 5, 18],
    [66, 9, 12],
    [30, 12, 16],
  ])
    P(x, y, w, 1, '#8cdcec')
  for (let y = 20; y < 172; y++) P(10, y, 76, 1, y < 60 ? '#2e8aa4' : y < 116 ? '#23748e' : '#1a5e78')
  for (let x = 12; x < 84; x += 6) {
    const from = 26 + floor(30 * hash(x, 1, 395))
    P(x, from, 4, 172 - from, x % 12 ? '#2a8098' : '#175870')
    P(x, 20, 1, 152, '#58b8c8')
    if (hash(x, 2, 395) < 0.3) continue
    const y = 24 + floor(60 * hash(x, 3, 395))
    P(x + 2, y, 1, 36 + floor(50 * hash(x, 4, 395)), '#c8f4f8')
  }
  // It bends over the sill.
  P(10, 16, 76, 5, '#e8fcff')
  P(10, 21, 76, 3, '#a8e0e8')
  for (let x = 12; x < 84; x += 5) P(x, 24, 2, 3 + floor(9 * hash(x, 5, 395)), '#c8f4f8')
  for (const x of [0, 82]) {
    P(x, 6, 14, 172, stone)
    P(x, 6, 3, 172, lit)
    P(x + 10, 6, 4, 172, dark)
    for (let y = 22; y < 170; y += 15) {
      P(x, y, 14, 1, dark)
      P(x, y + 1, 14, 1, lit)
    }
    P(x - (x ? 1 : 0), 2, 15, 6, lit)
    P(x, 7, 14, 2, dark)
    P(x + 5, 34, 4, 46, '#1a3a54')
    for (let y = 37; y < 78; y += 7) P(x + 5, y, 4, 4, '#4ac0f0')
    P(x, 168, 14, 12, dark)
    P(x, 168, 14, 2, lit)
  }
  // Spray, and the mist over it.
  for (let i = 0; i < 15; i++) {
    const x = 13 + 5 * i
    const [r, y] = [5 + floor(4 * hash(i, 6, 395)), 169 + floor(6 * hash(i, 7, 395))]
    P.oval(x, y - 8, r + 3, 8, 'rgba(220, 248, 255, 0.22)')
    P.oval(x, y, r, 5, '#a8e0e8')
    P.oval(x - 1, y - 1, r - 2, 3, '#f4ffff')
  }
}

/** Wet ground on both sides of it, and its shadow on the right. */
function wetBanks(P: TilePen): void {
  for (let y = 0; y < 160; y += 2) {
    const w = round(7 + 2 * sin(0.13 * y) + 2 * sin(0.31 * y))
    P(-w, y, w, 2, 'rgba(40, 40, 60, 0.3)')
    P(96, y, w + 16, 2, 'rgba(30, 32, 66, 0.34)')
  }
}

const FORMS: Readonly<Record<number, readonly [w: number, h: number] | undefined>> = { 1: [11, 4], 2: [3, 4] }
const sizeOfWall = (v: Variant): readonly [number, number] => FORMS[Number(v)] ?? [8, 6]

function seaWall(P: TilePen, v: Variant): void {
  const low = Number(v) === 1
  const [w, h] = sizeOfWall(v).map((side) => 16 * side)
  const crest = (x: number): number => (low ? h - 22 : 6) + round(4 * sin(0.05 * x) + 2 * sin(0.17 * x))
  for (let x = 0; x < w; x += 4) {
    const top = crest(x)
    const lit = hash(x, 3, 397) > 0.55
    P(x, top, 4, h - top, lit ? '#2e8aa4' : '#1e6a8c')
    P(x, top, 1, h - top, lit ? '#58b4c8' : '#2a7a98')
    // Darker toward the bed.
    const deep = top + 24 + floor(12 * hash(x, 8, 397))
    if (deep < h) P(x, deep, 4, h - deep, lit ? '#1e6a8c' : '#14506e')
    if (deep + 26 < h) P(x, deep + 26, 4, h - deep - 26, lit ? '#175a7a' : '#0e4260')
    P(x, top + 8, 4, 5, lit ? '#58b4c8' : '#3e94ac')
    const cap = 3 + floor(5 * hash(x, 4, 397))
    P(x, top - 1, 4, cap, '#d8f6fa')
    P(x, top - 2 + (x % 8 ? 1 : 0), 4, 2, '#ffffff')
    P(x, top - 1 + cap, 4, 1, '#8cd4e0')
    if (!low && hash(x, 5, 397) > 0.6) P(x + 1, top + 12, 1, 14 + floor(30 * hash(x, 6, 397)), '#c0f0f6')
  }
  if (low) return
  for (let x = 4; x < w; x += 9) {
    const r = 5 + floor(3 * hash(x, 7, 397))
    P.oval(x, h - 4, r, 4, '#8cd4e0')
    P.oval(x - 1, h - 5, max(1, r - 2), 2, '#f4ffff')
  }
}

/** Under the water the road goes on, between lamps that still burn. */
function sunkenRoad(P: TilePen): void {
  // It begins at a step of stone on the shore.
  P(-12, 236, 5, 56, '#5a6e7a')
  P(-12, 236, 2, 56, '#b8ccd4')
  for (let i = -1; i < 13; i++) {
    const alpha = 0.62 * (1 - (i + 1) / 14)
    for (const row of [15, 16, 17]) {
      const sway = round(1.5 * sin(i + 2 * row))
      P(16 * i + 1, 16 * row + 1 + sway, 14, 14, `rgba(176, 214, 210, ${alpha.toFixed(2)})`)
      P(16 * i + 1, 16 * row + 1 + sway, 14, 1, `rgba(232, 255, 250, ${alpha.toFixed(2)})`)
    }
  }
  for (const x of [20, 68, 116]) for (const y of [236, 292]) P(x - 1, y - 2, 3, 5, '#a8ffdc')
}

/** A piece of the sea is painted when it comes into view. The first one has the road under it. */
const COVERS = [
  [13, 34],
  [4, 13],
  [11, 34],
] as const
const sizeOfCover = (v: Variant): readonly [number, number] => COVERS[Number(v)] ?? COVERS[0]

export const WATERS: Readonly<Record<string, DecorDef>> = {
  pool: {
    w: 6,
    h: 2,
    up: 4,
    draw: pool,
    lights: () => [
      [48, 20, 44, '#58c8e8', 0.2, true],
      [26, 6, 20, '#ffb860', 0.5, true],
      [55, 11, 20, '#ffb860', 0.5, true],
      [71, 5, 18, '#ffb860', 0.5, true],
    ],
  },
  waterfall: { w: 3, h: 4, up: 0, draw: waterfall },
  waterwall: { w: 6, h: 10, up: 24, draw: waterWall, below: wetBanks },
  seawall: {
    w: 8,
    h: 6,
    up: 0,
    size: sizeOfWall,
    draw: seaWall,
    lights: (v) => (Number(v) === 1 ? [] : [[32, 40, 70, '#58d8e8', 0.16, true]]),
  },
  /** The sea over a whole part of a map, for as long as it is closed. */
  seacover: {
    w: 35,
    h: 34,
    up: 0,
    size: sizeOfCover,
    rooted: true,
    // The shore that it hides has left some foam beside it.
    side: 12,
    draw(P, v, x = 0, y = 0) {
      const [w, h] = sizeOfCover(v)
      P.at(P.ox - 12, P.oy)
      paintSea(P, SEA.drop, false, false, 16 * x - 12, 16 * y, 16 * w + 24, 16 * h)
      P.at(P.ox + 12, P.oy)
      if (!Number(v)) sunkenRoad(P)
    },
    lights: (v) =>
      Number(v) ? [] : [0, 1, 2].flatMap((i) => [236, 292].map((y) => [20 + 48 * i, y, 20, '#7affc8', 0.22 - 0.06 * i] as const)),
  },
}
