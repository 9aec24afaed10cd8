// Small sights under the open sky around Baitre: what swims, grows, shines through leaves or was left on the pavement.
import { mix } from '../../../art/colours.ts'
import type { TilePen } from '../../../art/tile-pen.ts'
import { hash } from '../../../core/math.ts'
import type { DecorDef, Overlay, Variant } from '../../decor.ts'
import type { TownPalette } from '../lands.ts'

const { PI, cos, floor, round, sin } = Math

/** A star of coloured flags around the fountain. */
function rosette(P: TilePen, { flag: [stone, lit, dark] }: TownPalette): void {
  const [cx, cy] = [88, 64]
  const [blue, clay, joint] = [mix(stone, '#5a86b4', 0.42), mix(stone, '#c0684a', 0.4), mix(stone, dark, 0.9)]
  for (const [r, colour] of [
    [84, joint],
    [82, clay],
    [77, joint],
    [76, lit],
  ] as const) {
    P.oval(cx, cy, r, round(0.72 * r), colour)
  }
  const at = (angle: number, r: number): number[] => [cx + r * cos(angle), cy + 0.72 * r * sin(angle)]
  for (let i = 0; i < 8; i++) {
    const angle = (PI * i) / 4
    const tip = i % 2 ? 58 : 74
    P.tri([cx, cy, ...at(angle - PI / 8, 32), ...at(angle, tip)], i % 2 ? clay : blue)
    P.tri([cx, cy, ...at(angle + PI / 8, 32), ...at(angle, tip)], mix(i % 2 ? clay : blue, lit, 0.4))
  }
  for (let i = 0; i < 90; i++) {
    const [angle, r] = [2 * PI * hash(i, 1, 261), 78 * Math.sqrt(hash(i, 2, 261))]
    const [x, y] = at(angle, r)
    P(round(x), round(y), i % 2 ? 3 : 1, i % 2 ? 1 : 3, joint)
  }
}

function duck(P: TilePen, x: number, y: number, big: boolean): void {
  const [w, h] = big ? [9, 4] : [5, 2]
  P(x - 3, y + h, w + 7, 1, 'rgba(255, 255, 255, 0.6)')
  P(x - 6, y + h + 2, 5, 1, 'rgba(255, 255, 255, 0.35)')
  P(x, y, w, h, big ? '#a87a50' : '#f8d858')
  P(x - 1, y - 1, 2, 2, big ? '#8a603c' : '#e0b840')
  P(x + 1, y + 1, w - 4, 1, big ? '#d0a878' : '#fff0a0')
  P(x + w - 2, y - h, big ? 4 : 3, h, big ? '#3c7a50' : '#f8d858')
  P(x + w + (big ? 2 : 1), y - h + 1, 2, 1, '#f09030')
  P(x + w - (big ? 0 : 1), y - h + 1, 1, 1, '#14101c')
}

function lilies(P: TilePen): void {
  for (let i = 0; i < 7; i++) {
    const [x, y] = [6 + floor(50 * hash(i, 1, 263)), 6 + floor(22 * hash(i, 2, 263))]
    P.oval(x, y + 1, 4, 2, '#1f5c54')
    P.oval(x, y, 4, 2, i % 2 ? '#4c9a4c' : '#62b458')
    P(x, y, 5, 1, '#2f7a48')
    if (i % 3) continue
    P(x - 3, y - 3, 6, 3, '#f49ac0')
    P(x - 2, y - 4, 4, 2, '#ffd8ea')
    P(x - 1, y - 2, 2, 1, '#ffe070')
  }
}

/** What comes out of the door of a bath-house. */
function bubbles(P: TilePen): void {
  for (let i = 0; i < 15; i++) {
    const [x, y, r] = [round(4 + 40 * hash(i, 1, 265)), round(12 - 44 * hash(i, 2, 265)), 1 + floor(4 * hash(i, 3, 265))]
    P.oval(x, y, r, r, 'rgba(220, 244, 255, 0.3)')
    P.ring(x, y, r, r, i % 2 ? 'rgba(255, 255, 255, 0.85)' : 'rgba(190, 220, 255, 0.9)')
    if (r > 1) P(x - 1, y - r + 1, 1, 1, '#ffffff')
  }
  for (const [x, y, rx] of [
    [14, 13, 9],
    [30, 16, 6],
  ]) {
    P.oval(x, y, rx, 2, 'rgba(120, 170, 210, 0.45)')
    P(x - 3, y - 1, 5, 1, '#ffffff')
  }
}

/** Somebody practised on the pavement. */
function chalk(P: TilePen): void {
  const [cx, cy] = [26, 18]
  for (const [r, colour] of [
    [24, '#7a4ac0'],
    [20, '#c8a8f4'],
  ] as const) {
    P.ring(cx, cy, r, round(0.66 * r), colour)
  }
  const point = (i: number): [number, number] => [round(cx + 19 * sin((4 * PI * i) / 5)), round(cy - 12 * cos((4 * PI * i) / 5))]
  for (let i = 0; i < 5; i++) P.line(...point(i), ...point(i + 1), '#a070e0')
  for (let i = 0; i < 5; i++) {
    const [x, y] = point(i)
    P(x - 1, y - 3, 3, 5, '#f4ecdc')
    P(x - 1, y - 6, 3, 3, '#ff9a3a')
    P(x, y - 6, 1, 2, '#fff4c0')
  }
  P(46, 28, 5, 2, '#ffffff')
}

/** He is somebody here. */
function frog(P: TilePen): void {
  const [outline, skin, belly] = ['#1c4a1e', '#a8dc4c', '#fff4b8']
  P.oval(32, 27, 9, 2, 'rgba(10, 50, 20, 0.5)')
  P.oval(32, 22, 9, 6, outline)
  P.oval(32, 22, 8, 5, skin)
  P.oval(32, 24, 5, 3, belly)
  for (const side of [-1, 1]) {
    P.oval(32 + 4 * side, 16, 3, 3, outline)
    P.oval(32 + 4 * side, 17, 2, 2, '#c8f06a')
    P(32 + 4 * side - 1, 17, 3, 1, outline)
    P(32 + 7 * side - 2, 26, 5, 2, '#2c6a2a')
  }
  P(29, 21, 7, 1, outline)
  P(29, 11, 7, 4, '#f0c850')
  for (const x of [29, 32, 35]) P(x, 9, 1, 2, '#fff0a0')
}

function fairy(P: TilePen, x: number, y: number, dress: string): void {
  for (const side of [-1, 1]) {
    P.oval(x + 3 * side, y - 1, 2, 2, '#ffffff')
    P.oval(x + 3 * side, y + 2, 1, 1, '#d8f4ff')
  }
  P(x - 1, y - 4, 3, 3, '#ffe0c0')
  P(x - 1, y - 5, 3, 1, '#e8b040')
  P.tri([x, y - 1, x + 4, y + 6, x - 3, y + 6], dress)
  P(x - 1, y + 6, 1, 2, '#ffe0c0')
  P(x + 2, y + 5, 1, 2, '#ffe0c0')
}

/** Mushrooms, and who meets there: a frog's court, or a 'dance'. */
function fairyring(P: TilePen, v: Variant, { grass: [, , dark, deep] }: TownPalette): void {
  P.oval(32, 24, 27, 16, mix(dark, deep, 0.3))
  P.oval(32, 24, 21, 11, dark)
  for (let i = 0; i < 15; i++) {
    const angle = (2 * PI * i) / 15
    const [x, y] = [round(32 + 25 * cos(angle)), round(23 + 14 * sin(angle))]
    const size = i % 3 ? 2 : 3
    P(x, y, 2, 4, '#f4ead2')
    P(x - size + 1, y - size + 1, 2 * size, size, '#d4483c')
    P(x - size + 2, y - size, 2 * size - 2, 1, '#f08070')
    P(x, y - 1, 1, 1, '#ffffff')
  }
  const isDance = v === 'dance'
  if (!isDance) frog(P)
  fairy(P, 16, 17, '#ff9ac8')
  fairy(P, 49, 19, '#8ad0ff')
  if (isDance) fairy(P, 32, 26, '#ffd860')
}

/** They look at whoever looks at them. */
function toads(P: TilePen): void {
  for (const [x, y, size] of [
    [6, 8, 4],
    [22, 4, 3],
    [34, 11, 5],
  ]) {
    P.oval(x, y + size, size + 2, 1, 'rgba(10, 40, 30, 0.4)')
    P.oval(x, y, size + 1, size - 1, '#3f7a34')
    P.oval(x, y + 1, size - 1, size - 2, '#a8c068')
    for (const side of [-1, 1]) {
      P(x + side * (size - 1) - 1, y - size - 1, 3, 3, '#5a9a48')
      P(x + side * (size - 1), y - size, 1, 2, '#14101c')
      P(x + side * size - 1, y + size - 1, 3, 1, '#2c5a2a')
    }
  }
}

function crows(P: TilePen): void {
  for (const [x, y, side, pecks] of [
    [12, 12, 1, 0],
    [30, 22, -1, 1],
    [54, 8, 1, 1],
    [70, 28, -1, 0],
    [98, 16, -1, 0],
  ]) {
    const head = pecks ? 2 : -4
    P.oval(x, y + 5, 6, 1, 'rgba(20, 10, 20, 0.4)')
    P.oval(x, y, 5, 2, '#1c1a2a')
    P.tri([x - 4 * side, y - 1, x - 10 * side, y + 1, x - 4 * side, y + 3], '#1c1a2a')
    P(x - 2, y - 1, 4, 1, '#5a5a80')
    P.oval(x + 5 * side, y + head + 1, 2, 2, '#1c1a2a')
    P(x + 8 * side - 1, y + head + 1, 3, 1, '#e8a840')
    P(x + 5 * side, y + head, 1, 1, '#ffffff')
    P(x - 1, y + 3, 1, 2, '#1c1a2a')
    P(x + 2, y + 3, 1, 2, '#1c1a2a')
  }
}

/** They are counted every evening, and every evening somebody falls asleep. */
function sheep(P: TilePen, v: Variant): void {
  const flock = [
    [14, 10, 1],
    [38, 20, -1],
    [58, 6, 1],
  ]
  for (const [x, y, side] of v === 'two' ? flock.slice(1) : flock) {
    P.oval(x, y + 9, 10, 2, 'rgba(20, 50, 20, 0.4)')
    for (const dx of [-5, -2, 3, 6]) P(x + dx, y + 5, 2, 5, '#4a4048')
    for (const [dx, dy, r] of [
      [-5, 0, 5],
      [5, 0, 5],
      [0, -2, 6],
      [0, 2, 6],
    ]) {
      P.oval(x + dx, y + dy + 1, r, r - 1, '#c4b8b8')
      P.oval(x + dx, y + dy, r, r - 1, '#f4eee4')
    }
    P.oval(x - 2, y - 4, 5, 2, '#ffffff')
    P.oval(x + 11 * side, y + 1, 3, 4, '#4a4048')
    P(x + 11 * side - 3, y - 1, 7, 2, '#4a4048')
    P.oval(x + 10 * side, y - 3, 3, 1, '#ffffff')
    P(x + 12 * side, y + 1, 1, 1, '#ffffff')
  }
}

/** Clay tiles are warm at noon. */
function roofcat(P: TilePen, v: Variant): void {
  const [fur, lit, dark] = v === 'grey' ? ['#8a8c9c', '#b4b6c4', '#5c5e70'] : ['#e8a04c', '#ffc87c', '#b06c2c']
  P.oval(13, 12, 12, 3, 'rgba(40, 10, 10, 0.35)')
  P.oval(13, 8, 9, 4, fur)
  P.oval(12, 7, 7, 2, lit)
  P.arc(14, 9, 11, 4, 0, PI * 0.7, dark)
  P.oval(5, 9, 4, 3, fur)
  for (const x of [2, 7]) P(x, 4, 2, 3, dark)
  P(3, 9, 2, 1, '#2a1a1a')
  P(6, 9, 2, 1, '#2a1a1a')
  for (const x of [11, 15, 19]) P(x, 5, 1, 4, dark)
}

export const OUTDOORS: Readonly<Record<string, Overlay<TownPalette>>> = {
  rosette: { w: 11, h: 8, draw: (P, _v, Z) => rosette(P, Z) },
  /** One leads, four follow. */
  ducks: {
    w: 4,
    h: 2,
    draw(P) {
      duck(P, 46, 12, true)
      for (let i = 0; i < 4; i++) duck(P, 34 - 9 * i, 15 + (i % 2 ? 2 : 0), false)
    },
  },
  lilies: { w: 4, h: 2, draw: lilies },
  bubbles: { w: 3, h: 1, up: 36, draw: bubbles },
  chalk: {
    w: 4,
    h: 2,
    draw: chalk,
    lights: () => [
      [26, 16, 40, '#b070ff', 0.42],
      [26, 14, 20, '#ffd080', 0.25, true],
    ],
  },
  toads: { w: 3, h: 1, draw: toads },
  sheep: { w: 5, h: 2, draw: sheep },
  crows: { w: 8, h: 4, draw: crows },
  roofcat: { w: 2, h: 1, draw: roofcat },
  fairyring: {
    w: 4,
    h: 3,
    draw: fairyring,
    lights: () => [
      [32, 24, 44, '#d8e070', 0.32],
      [16, 18, 12, '#ff90c8', 0.16, true],
      [49, 20, 12, '#70c0ff', 0.16, true],
    ],
  },
}

export const CANOPY: Readonly<Record<string, DecorDef>> = {
  /** The sun between the crowns. */
  sunshaft: {
    w: 4,
    h: 1,
    up: 120,
    z: -1,
    draw(P) {
      for (const [x, w, a] of [
        [34, 14, 0.16],
        [46, 6, 0.2],
        [22, 7, 0.13],
      ]) {
        // It begins softly, as the crowns let it through.
        for (let y = 0; y < 130; y++) {
          const t = y / 130
          P(round(x + 14 - 32 * t), y, round(w + 10 * t), 1, `rgba(255, 244, 170, ${(a * Math.min(1, y / 70)).toFixed(3)})`)
        }
        P.ell(x - 12 + w / 2, 130, w / 2 + 7, 4, `rgba(255, 246, 180, ${1.4 * a})`)
      }
      for (let i = 0; i < 16; i++) {
        const t = hash(i, 1, 267)
        P(round(50 - 32 * t + 22 * (hash(i, 2, 267) - 0.5)), round(126 * t), 1, 1, '#fffbd8')
      }
    },
    lights: () => [[24, 8, 60, '#d8c060', 0.3]],
  },
}
