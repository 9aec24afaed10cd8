// The meadow before the walls of Baitre.
import type { Context } from '../../../art/canvas.ts'
import { mix } from '../../../art/colours.ts'
import { MARGIN } from '../../../art/numbers.ts'
import { type Backdrop, BG } from '../../backdrops.ts'
import { bgLayer } from '../../kit/pictures.ts'
import { daylight, ell, glow, hx, LH, LW, lighter, poly, prop, rect, vgrad } from '../../kit.ts'
import type { PlaceLight } from '../../sets/finish.ts'

const SUN: PlaceLight = { at: [60, 10], colour: '#fff4c8', reach: 150, shadow: '#4a7a70', depth: 0.5 }

function clouds(g: Context, t: number): void {
  for (let i = 0; i < 6; i++) {
    const x = ((83 * i + 4 * t) % 500) - 90
    const [y, s] = [18 + 17 * (i % 3), 0.8 + 0.5 * hx(i, 2, 52)]
    ell(g, '#b4d2ea', x, y + 3, 30 * s, 6 * s)
    for (const [dx, dy, r] of [
      [-12, -3, 12],
      [4, -8, 14],
      [17, -2, 10],
    ] as const)
      ell(g, '#ffffff', x + dx * s, y + dy * s, r * s, 0.72 * r * s)
    ell(g, '#ffffff', x, y, 27 * s, 5 * s)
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

/** Roofs behind a wall with its towers. */
const town = prop((g) => {
  for (let i = 0; i < 9; i++) {
    const [x, h] = [24 + 15 * i, 18 + 9 * hx(i, 1, 53)]
    rect(g, '#c4b498', x, 128 - h, 13, h)
    rect(g, '#f0e4c8', x, 128 - h, 6, h)
    poly(g, '#a04838', [x - 2, 128 - h, x + 6, 119 - h, x + 15, 128 - h])
    poly(g, '#d07850', [x - 2, 128 - h, x + 6, 119 - h, x + 6, 128 - h])
    rect(g, '#4a5468', x + 3, 132 - h, 2, 3)
  }
  rect(g, '#a49c94', 14, 121, 150, 15)
  rect(g, '#d8ccb4', 14, 121, 150, 5)
  for (let x = 14; x < 164; x += 8) rect(g, '#d8ccb4', x, 118, 5, 4)
  for (let i = 0; i < 30; i++) rect(g, '#8a847c', 17 + 5 * i, 128 + 3 * (i % 3), 3, 1)
  for (const x of [18, 88, 160]) tower(g, DAY, x, 137, 11, 26)
})

/** All that doesn't move. */
function land(g: Context, withCastle: boolean, walls: boolean): void {
  const S = daylight(g)
  const wide = [-MARGIN, LW + MARGIN] as const
  poly(g, '#9cc4cc', [0, 152, 0, 116, 46, 104, 96, 114, 150, 98, 206, 110, 262, 96, 320, 108, 320, 152])
  poly(g, '#84b094', [0, 152, 0, 126, 70, 116, 140, 126, 200, 118, 240, 106, 276, 108, 320, 122, 320, 152])
  poly(g, '#a8cc94', [196, 121, 238, 107, 262, 107, 236, 118])
  if (withCastle) castle(S, 250, 112, { s: 0.72 })
  if (walls) town(S, 0, 0)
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

const COASTS = [
  [-0.52, -0.34, 0.3],
  [0.12, -0.5, 0.34],
  [0.4, 0.12, 0.26],
  [-0.24, 0.36, 0.34],
  [-0.78, 0.16, 0.2],
] as const

/** The planet from space, lit from the left: its lands under clouds that wind up to storms. */
export function grevrar(g: Context, x: number, y: number, r: number): void {
  lighter(g, () => {
    glow(g, x, y, 1.3 * r, '#6ad8ff', 0.5)
    glow(g, x - 0.3 * r, y - 0.2 * r, 1.2 * r, '#a8f0c8', 0.3)
  })
  ell(g, '#b8f4ff', x, y, r + 1, r + 1)
  g.save()
  g.beginPath()
  g.arc(x, y, r, 0, 2 * Math.PI)
  g.clip()
  const sea = g.createRadialGradient(x - 0.45 * r, y - 0.4 * r, 0.1 * r, x, y, 1.1 * r)
  sea.addColorStop(0, '#58c0ec')
  sea.addColorStop(0.5, '#2674c0')
  sea.addColorStop(1, '#143c80')
  g.fillStyle = sea
  g.fillRect(x - r, y - r, 2 * r, 2 * r)
  for (const [grow, col] of [
    [1.14, '#6ad0d8'],
    [1, '#3f8f40'],
  ] as const) {
    for (const [i, [dx, dy, size]] of COASTS.entries()) {
      for (let k = 0; k < 8; k++) {
        const [angle, way] = [0.8 * k, grow * size * r * 0.62 * hx(k, i, 51)]
        const lobe = grow * size * r * (0.3 + 0.3 * hx(k, i, 58))
        ell(g, col, x + dx * r + 1.3 * way * Math.cos(angle), y + dy * r + way * Math.sin(angle), 1.2 * lobe, lobe)
      }
    }
  }
  // Woods and dry land, and mountains.
  for (let i = 0; i < 46; i++) {
    const [dx, dy, size] = COASTS[i % COASTS.length]
    const [angle, way] = [2.4 * i, 0.8 * size * r * Math.sqrt(hx(i, 6, 51))]
    const spot = (0.03 + 0.05 * hx(i, 7, 51)) * r
    ell(
      g,
      ['#6cb048', '#2c7038', '#b8b060'][i % 3],
      x + dx * r + 1.2 * way * Math.cos(angle),
      y + dy * r + way * Math.sin(angle),
      1.6 * spot,
      spot,
      0.4,
    )
  }
  for (let i = 0; i < 26; i++) {
    const [along, up] = [2 * hx(i, 3, 51) - 1, 2 * hx(i, 4, 59) - 1]
    ell(g, 'rgba(255, 255, 255, 0.7)', x + along * r, y + up * r, (0.1 + 0.2 * hx(i, 5, 51)) * r, 0.025 * r, 0.16)
  }
  // The night side.
  const night = g.createLinearGradient(x - 0.1 * r, y - 0.1 * r, x + 0.95 * r, y + 0.3 * r)
  night.addColorStop(0, 'rgba(2, 4, 24, 0)')
  night.addColorStop(1, 'rgba(2, 4, 24, 0.86)')
  g.fillStyle = night
  g.fillRect(x - r, y - r, 2 * r, 2 * r)
  g.restore()
}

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
