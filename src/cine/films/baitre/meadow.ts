// The meadow before the walls of Baitre.
import type { Context } from '../../../art/canvas.ts'
import { mix } from '../../../art/colours.ts'
import { MARGIN } from '../../../art/numbers.ts'
import { type Backdrop, BG } from '../../backdrops.ts'
import { bgLayer } from '../../kit/pictures.ts'
import { daylight, ell, glow, hx, LH, LW, lighter, path, poly, prop, rect, vgrad } from '../../kit.ts'
import type { PlaceLight } from '../../sets/finish.ts'
import { skyCloud } from '../pieces.ts'

export const SUN: PlaceLight = { at: [60, 10], colour: '#fff4c8', reach: 150, shadow: '#4a7a70', depth: 0.5 }

function clouds(g: Context, t: number): void {
  for (let i = 0; i < 6; i++) {
    const w = 64 + 44 * hx(i, 2, 52)
    skyCloud(g, Math.round(((83 * i + 4 * t) % 500) - 90), 44 + 17 * (i % 3), w, ['#9cc0e0', '#cce2f2', '#f0f8fc', '#ffffff'], i)
  }
}

interface Stone {
  readonly lit: string
  readonly dim: string
  readonly roof: string
}
const DAY: Stone = { lit: '#e8dcc4', dim: '#8a94a4', roof: '#b04838' }

/** A round tower with its foot on the point: the light comes from the left. */
function tower(g: Context, { lit, dim, roof }: Stone, x: number, y: number, w: number, h: number): void {
  rect(g, dim, x - w / 2, y - h, w, h)
  rect(g, lit, x - w / 2, y - h, 0.55 * w, h)
  rect(g, dim, x - w / 2 - 1, y - h, w + 2, 3)
  rect(g, lit, x - w / 2 - 1, y - h, 0.6 * w, 2)
  poly(g, roof, [x - w / 2 - 2, y - h, x, y - h - 1.3 * w, x + w / 2 + 2, y - h])
  poly(g, mix(roof, '#ffd8a0', 0.35), [x - w / 2 - 2, y - h, x, y - h - 1.3 * w, x, y - h])
  for (let row = 9; row < h - 4; row += 11) rect(g, '#3a4458', x - 1, y - h + row, 2, 4)
}

/** The castle on its hill, whose gate stands on the point. */
export const castle = prop<Partial<Stone>>((g, o) => {
  const stone = { ...DAY, ...o }
  for (const [dx, w, h] of [
    [-13, 9, 46],
    [11, 10, 54],
    [0, 13, 40],
  ] as const)
    tower(g, stone, dx, 0, w, h)
  rect(g, stone.dim, -30, -20, 60, 20)
  rect(g, stone.lit, -30, -20, 38, 20)
  for (let i = 0; i < 14; i++) rect(g, stone.dim, -28 + 4 * i, -16 + 4 * (i % 3), 3, 1)
  for (let dx = -30; dx < 30; dx += 6) rect(g, dx < 8 ? stone.lit : stone.dim, dx, -24, 4, 5)
  for (const [dx, w, h] of [
    [-30, 10, 30],
    [30, 11, 32],
  ] as const)
    tower(g, stone, dx, 0, w, h)
  ell(g, '#3a2c28', 0, -8, 5, 5)
  rect(g, '#3a2c28', -5, -8, 10, 8)
  for (const x of [-2, 2]) rect(g, '#8a6a48', x, -10, 1, 10)
  rect(g, '#d8b868', 11, -76, 1, 9)
  poly(g, '#d04038', [12, -76, 21, -73, 12, -70])
})

/** A round tree on the point. */
const tree = prop<{ r: number }>(
  (g, { r }) => {
    rect(g, '#6a4a30', -1, -r, 3, r)
    ell(g, '#3c7a3c', 0, -1.5 * r, r, 0.92 * r)
    for (const [dx, dy, k] of [
      [-0.35, -1.7, 0.5],
      [0.35, -1.4, 0.5],
      [0, -2, 0.45],
    ] as const)
      ell(g, '#5c9a44', dx * r, dy * r, k * r, 0.8 * k * r)
  },
  { fine: 1 },
)

/** A house of the town with its gable to us; no two are alike. */
const house = prop<{ w: number; h: number; i: number }>(
  (g, { w, h, i }) => {
    const roof = ['#b04838', '#8a5a3c', '#4a6a8c', '#a8683c'][i % 4]!
    rect(g, '#b8a888', 0, -h, w, h)
    rect(g, ['#f0e4c8', '#e8d0b0', '#dcdcd4'][i % 3]!, 0, -h, 0.62 * w, h)
    // Timber, a door or a shop, and windows that are open.
    if (i % 2) for (const x of [0, 0.5 * w - 1, w - 2]) rect(g, '#6a4a34', x, -h, 1.5, h)
    poly(g, roof, [-2, -h, w / 2, -h - 0.75 * w, w + 2, -h])
    poly(g, mix(roof, '#ffd8a0', 0.35), [-2, -h, w / 2, -h - 0.75 * w, w / 2, -h])
    for (let y = 4 - h; y < -9; y += 8) for (const x of [0.2 * w, 0.62 * w]) rect(g, '#3a4a60', x, y, 3, 4)
    if (i % 3 === 0) rect(g, '#6a5048', 0.72 * w, -h - 0.7 * w, 3, 0.45 * w)
  },
  { fine: 1 },
)

/** Streets that climb to a bell tower, a gate between two round towers, and the wall. */
const rampart = prop((g) => {
  rect(g, '#8f8880', -76, -15, 152, 15)
  rect(g, '#d8ccb4', -76, -15, 152, 4)
  for (let x = -76; x < 76; x += 8) rect(g, '#d8ccb4', x, -18, 5, 4)
  for (let i = 0; i < 36; i++) rect(g, i % 2 ? '#a8a094' : '#76706a', -73 + 4.2 * i, -10 + 3 * (i % 4), 3, 1)
  for (const x of [-72, 74]) tower(g, DAY, x, 1, 11, 25)
  for (const x of [-14, 14]) tower(g, DAY, x, 2, 10, 32)
  rect(g, '#d8ccb4', -10, -22, 20, 22)
  ell(g, '#2c2428', 0, -9, 6, 6)
  rect(g, '#2c2428', -6, -9, 12, 10)
  for (const x of [-3, 0, 3]) rect(g, '#8a6a48', x, -12, 1, 8)
})
const belfry = prop((g) => {
  rect(g, '#a89c8c', -6, -52, 13, 52)
  rect(g, '#efe4cc', -6, -52, 8, 52)
  for (const y of [-38, -20]) rect(g, '#b04838', -7, y, 15, 2)
  rect(g, '#2c3448', -3, -50, 7, 9)
  ell(g, '#e8b848', 0.5, -45, 2.6, 3)
  poly(g, '#4a6a8c', [-9, -52, 0.5, -76, 10, -52])
  poly(g, '#8ab0c8', [-9, -52, 0.5, -76, 0.5, -52])
  rect(g, '#e8c468', 0, -82, 1, 8)
})
function town(S: ReturnType<typeof daylight>): void {
  for (let i = 0; i < 19; i++) {
    // Three rows, each further down the slope.
    const row = Math.floor(i / 6.5)
    const x = 92 + (i % 7) * (15 + 4 * row) - 52 - 10 * row + 5 * hx(i, 1, 53)
    if (i === 8) belfry(S, 98, 126)
    house(S, Math.round(x), 122 + 6 * row, { w: 11 + Math.round(5 * hx(i, 2, 53)), h: 11 + Math.round(9 * hx(i, 3, 53)), i })
  }
  rampart(S, 90, 138)
}

/** All that doesn't move. */
function land(g: Context, withCastle: boolean, walls: boolean): void {
  const S = daylight(g)
  const wide = [-MARGIN, LW + MARGIN] as const
  poly(g, '#9cc4cc', [0, 152, 0, 116, 46, 104, 96, 114, 150, 98, 206, 110, 262, 96, 320, 108, 320, 152])
  poly(g, '#84b094', [0, 152, 0, 126, 70, 116, 140, 126, 200, 118, 240, 106, 276, 108, 320, 122, 320, 152])
  poly(g, '#a8cc94', [196, 121, 238, 107, 262, 107, 236, 118])
  if (withCastle) {
    // It has a hill of its own, with a way up.
    poly(g, '#4c8a48', [176, 152, 204, 134, 226, 114, 238, 109, 264, 109, 280, 118, 300, 138, 330, 152])
    poly(g, '#7cb858', [176, 152, 204, 134, 226, 114, 238, 109, 250, 109, 236, 126, 222, 152])
    path(g, '#d8c08a', 2, [250, 110, 262, 118, 246, 126, 268, 135, 240, 144])
    castle(S, 250, 112, { s: 0.72 })
  }
  if (walls) town(S)
  for (let i = 0; i < 30; i++) tree(S, wide[0] + 15 * i + 6 * hx(i, 1, 54), 140 + 3 * hx(i, 2, 54), { r: 5 + 4 * hx(i, 3, 54) })
  vgrad(g, 137, LH, [
    [0, '#8cc452'],
    [0.45, '#5c9c3a'],
    [1, '#32682c'],
  ])
  for (let i = 0; i < 16; i++) {
    const y = 146 + 90 * hx(i, 2, 55) ** 1.4
    ell(
      g,
      i % 2 ? 'rgba(190, 222, 110, 0.35)' : 'rgba(30, 80, 44, 0.24)',
      wide[0] + 440 * hx(i, 1, 55),
      y,
      0.5 * (y - 100),
      0.05 * (y - 90),
    )
  }
  // A road that winds towards us.
  const bends = Array.from({ length: 15 }, (_, i) => i / 14)
  const road = (shift: number, side: number): number[] =>
    bends.flatMap((k) => [154 + 34 * k * Math.sin(5.4 * k) + side * (2 + 30 * k * k) + shift * k, 137 + 103 * k])
  const backwards = (points: number[]): number[] =>
    bends.flatMap((_, i) => points.slice(points.length - 2 * i - 2, points.length - 2 * i))
  poly(g, '#a48a58', [...road(7, -1), ...backwards(road(7, 1))])
  poly(g, '#d8c08a', [...road(0, -1), ...backwards(road(0, 1))])
  for (let i = 0; i < 150; i++) {
    const y = 142 + 96 * hx(i, 2, 56)
    const [x, h] = [wide[0] + 440 * hx(i, 1, 56), 2 + (y - 140) / 16]
    rect(g, i % 3 ? '#3f7c30' : '#a8d860', Math.round(x), Math.round(y), 1, h)
    if (i % 11 === 0) rect(g, ['#ffffff', '#ffd850', '#f08098'][i % 3], Math.round(x) - 1, Math.round(y) - 1, 2, 2)
  }
}

/** Grass before everything, which sways. */
function foreground(g: Context, t: number): void {
  const [from, to] = g._wide ? [-MARGIN, LW + MARGIN] : [0, LW]
  for (let i = 0, x = from; x < to; i++, x += 5) {
    const h = 14 + 16 * hx(i, 1, 57)
    const sway = 2.4 * Math.sin(1.6 * t + 0.5 * i)
    poly(g, i % 2 ? '#1e4a26' : '#2c6430', [x - 2, 214, x + sway + 2 * (i % 3) - 2, 214 - h, x + 3, 214])
  }
  rect(g, '#1e4a26', 0, 212, LW, 30)
}

export const meadow: Backdrop = (g, t, { castle: there = true, walls = true, pond }) => {
  vgrad(g, 0, 150, [
    [0, '#3a7ad0'],
    [1, '#d4ecf4'],
  ])
  lighter(g, () => glow(g, 60, 14, 90, '#fff0c0', 0.5))
  clouds(g, t)
  bgLayer(g, `meadow|${there}|${walls}`, (own) => land(own, there, walls))
  if (pond) {
    ell(g, '#c8b478', pond[0], pond[1] + 1, 50, 12)
    ell(g, '#245894', pond[0], pond[1], 46, 10)
    ell(g, '#4a94d4', pond[0] - 3, pond[1] - 1, 40, 7)
    for (let i = 0; i < 4; i++)
      rect(g, '#d8f0ff', pond[0] - 28 + 15 * i + 2 * Math.sin(2 * t + i), pond[1] - 4 + 2 * (i % 3), 9, 1)
  }
  foreground(g, t)
  return SUN
}

BG.meadow = meadow

/** A pair of eyes that peeps out of the reeds. */
export function toadEyes(g: Context, x: number, y: number, t: number): void {
  const shut = Math.sin(2.3 * t) > 0.94
  for (const side of [x - 7, x + 7]) {
    ell(g, '#5a9a3a', side, y, 6, 5)
    if (shut) continue
    ell(g, '#f4e8a0', side, y - 1, 4, 3)
    ell(g, '#1a1a10', side, y - 1, 2.4, 1.4)
  }
}
