// Showcases in a glow: a street at dusk, an explosion, a sunset over bins, an eclipse and an amber mine.
import type { Context } from '../../../../art/canvas.ts'
import type { ScenePainter } from './brushes.ts'
import * as Brushes from './brushes.ts'

const { block, disc, ell, glow, hash, line, PI, path, placed, poly, rect, rgba, ridge, ring } = Brushes
const { scatter, specks, stars, times, WHITE, wash, wedge } = Brushes

const LAMPLIGHT = '#ffe098'

export const street: ScenePainter = (g, w, h) => {
  const road = Math.round(0.6 * h)
  wash(g, w, 0, road, '#141850', '#6c3c90', '#f89454')
  stars(g, 14, 2, w, h / 4)
  times(7, (i) => {
    const [x, wide, tall] = [24 * i - 6, Math.round(18 + 14 * hash(i, 1, 3)), Math.round(50 + 60 * hash(i, 2, 3))]
    rect(g, i % 2 ? '#20244c' : '#181a3c', x, road - tall, wide, tall)
    for (let top = road - tall + 5; top < road - 6; top += 8) {
      for (let left = x + 3; left < x + wide - 4; left += 6) if (hash(left, top, 5) > 0.45) rect(g, '#f0c870', left, top, 3, 3)
    }
  })

  const [x, y] = [Math.round(0.52 * w), Math.round(0.42 * h)]
  rect(g, '#f4f4f0', x, y, 66, road - y)
  rect(g, '#30a868', x, y, 66, 5)
  rect(g, '#f08830', x, y + 5, 66, 3)
  rect(g, '#3878d8', x, y + 8, 66, 2)
  rect(g, '#fff0b0', x + 2, y + 13, 62, road - y - 15)
  times(4, (i) => rect(g, '#a8a090', x + 2 + 16 * i, y + 13, 1, road - y - 15))

  wash(g, w, road, h, '#38344c', '#201e30')
  rect(g, '#7c7890', 0, road, w, 3)
  glow(g, x + 33, road, 70, LAMPLIGHT, 0.4)
  times(w / 14, (i) => block(g, '#e4e4ec', 4 + 14 * i, 0.82 * h, 9, 4))
  block(g, '#0e0e20', 18, 0.3 * h, 2, 0.32 * h)
  block(g, '#0e0e20', 18, 0.3 * h, 12, 2)
  block(g, '#fff8d8', 25, 0.3 * h + 2, 6, 2)
  glow(g, 28, 0.3 * h + 3, 34, LAMPLIGHT, 0.55)
}

/** The puffs of the cloud, from the outside in: where, how large and of what colour. */
const PUFFS = [
  [-22, 4, 18, '#8c2c24'],
  [22, 4, 18, '#8c2c24'],
  [-12, -9, 18, '#e0602c'],
  [12, -9, 18, '#e0602c'],
  [0, -15, 17, '#f89440'],
  [0, -2, 15, '#fff0a8'],
] as const

function oval(g: Context, col: string, x: number, y: number, rx: number, ry: number): void {
  g.strokeStyle = col
  g.lineWidth = 1
  g.beginPath()
  g.ellipse(x, y, rx, ry, 0, 0, 2 * PI)
  g.stroke()
}

export const blast: ScenePainter = (g, w, h) => {
  const [x, y] = [0.3 * w, 0.44 * h]
  wash(g, w, 0, h, '#1c1040', '#a82c40', '#f89038', '#ffb858')
  stars(g, 30, 5, w, 0.35 * h)
  glow(g, x, y, 80, '#ff7828', 0.9)
  glow(g, x, y, 40, '#fff8e0', 0.95)
  poly(g, '#ffc060', [x - 8, 0.72 * h, x - 5, y, x + 5, y, x + 8, 0.72 * h])
  for (const [dx, dy, r, col] of PUFFS) ell(g, col, x + dx, y + dy, r, 0.7 * r)
  oval(g, '#fff4c8', x, y + 22, 30, 5)
  ridge(g, '#4c1c30', w, 6, h, (at) => 0.7 * h - 4 * Math.sin(0.06 * at) - 3 * hash(at, 1, 3))
  ridge(g, '#24101e', w, 6, h, (at) => 0.82 * h - 4 * Math.sin(0.05 * at + 2) - 2 * hash(at, 2, 3))

  const red = '#ff4848'
  const [cx, cy] = [0.62 * w, 0.93 * h]
  for (const r of [34, 27]) oval(g, red, cx, cy, r, 0.24 * r)
  const star = Array.from({ length: 6 }, (_, i) => [cx + 27 * Math.sin(0.8 * PI * i), cy - 0.24 * 27 * Math.cos(0.8 * PI * i)])
  path(g, red, 1, star.flat())
  scatter(24, 7, w, 0.3 * h, 0.55 * h, specks(g, ['#ff9838', '#fff0a8']))
}

type Metal = readonly [shade: string, body: string, shine: string]
const TIN: Metal = ['#585c6c', '#8c92a0', '#c4cad4']
const GOLD: Metal = ['#b07c18', '#f4c438', '#fff4b0']

/** (x, y) is the middle of the body's lower edge. */
function bin(g: Context, x: number, y: number, s: number, [shade, body, shine]: Metal): void {
  placed(g, x, y, 0, s, () => {
    rect(g, shade, -5, -12, 10, 12)
    rect(g, body, -5, -12, 7, 12)
    for (const rib of [-3, 0, 3]) rect(g, shade, rib - 0.5, -10, 1, 9)
    rect(g, shine, -4.5, -10, 1, 9)
    ell(g, shine, 0, -12, 6, 2)
    rect(g, shade, -2, -15, 4, 1.5)
    for (const foot of [-4, 2]) rect(g, shade, foot, 0, 2, 1)
  })
}

export const trashking: ScenePainter = (g, w, h) => {
  const [sunX, sunY, row] = [0.5 * w, 0.2 * h, 0.73 * h]
  wash(g, w, 0, h, '#fcd860', '#f08c38', '#983c28')
  times(16, (i) => wedge(g, rgba(i % 2 ? '#f87828' : '#fff8d0', 0.3), sunX, sunY, 260, (i * PI) / 8, (i * PI) / 8 + PI / 16))
  glow(g, sunX, sunY, 22, WHITE, 1)
  const clouds = [10, 62, 24, 98, w - 14, 48, w - 22, 90, w / 2, 116]
  times(5, (i) => {
    ell(g, '#f49890', clouds[2 * i], clouds[2 * i + 1] + 2, 18, 5)
    ell(g, '#fff0d4', clouds[2 * i], clouds[2 * i + 1], 16, 4)
  })
  wash(g, w, 0.74 * h - 2, h, '#74442c', '#4c2c20')
  block(g, '#b47844', 0, 0.74 * h - 2, w, 2)
  for (const [shift, drop, s] of [
    [0, 0, 0.9],
    [8, 12, 1.05],
  ]) {
    times(9, (i) => {
      const x = 8 + 17 * i + shift
      if (x < w - 4) bin(g, x, row + drop, s, TIN)
    })
  }
  const prize = 0.5 * w - 34
  bin(g, prize, row + 12, 1.05, GOLD)
  times(6, (i) => block(g, WHITE, prize + 12 * Math.cos((i * PI) / 3), row + 12 * Math.sin((i * PI) / 3), 1, 1))
}

function brokenTower(g: Context, x: number, foot: number): void {
  poly(g, '#2c1014', [
    x,
    foot,
    x,
    foot - 74,
    x + 5,
    foot - 78,
    x + 9,
    foot - 70,
    x + 13,
    foot - 76,
    x + 18,
    foot - 71,
    x + 18,
    foot,
  ])
  block(g, '#18080c', x + 13, foot - 70, 5, 70)
  times(4, (i) => block(g, '#4c2020', x - 1, foot - 62 + 15 * i, 20, 2))
  path(g, '#ff8828', 1, [x + 8, foot - 66, x + 5, foot - 52, x + 10, foot - 40, x + 7, foot - 26])
  glow(g, x + 8, foot - 44, 26, '#ff6a1a', 0.35)
}

export const eclipse: ScenePainter = (g, w, h) => {
  const [sunX, sunY, ground] = [0.64 * w, 0.22 * h, 0.7 * h]
  wash(g, w, 0, ground, '#180408', '#701418', '#f87828')
  glow(g, sunX, sunY, 52, '#ff8838', 0.9)
  glow(g, sunX, sunY, 28, '#ffe8b8', 1)
  disc(g, '#0c0206', sunX, sunY, 15)
  ring(g, '#fff0d0', 1, sunX, sunY, 15.5)

  const skyline = Array.from({ length: 13 }, (_, i) => {
    const [x, top] = [(i * w) / 12, 0.6 * h - 18 - 40 * hash(i, 1, 14)]
    return [x, top, x + w / 14, top - (hash(i, 2, 14) > 0.6 ? 10 : 0)]
  })
  poly(g, '#400e14', [0, ground, ...skyline.flat(), w + w / 14, ground])
  scatter(14, 14, w, 0.5 * h, 0.12 * h, (x, y, i) => hash(i, 4, 14) > 0.45 && rect(g, '#ff9830', x, y, 2, 2))
  ridge(g, '#1a080c', w, 6, h, (x) => ground - 4 * hash(x, 5, 14))
  times(3, (i) => {
    const [x, y] = [(0.08 + 0.3 * i) * w, (0.8 + 0.07 * ((2 * i) % 3)) * h]
    const crack = [x, y, x + 12, y + 4, x + 22, y + 1, x + 40, y + 7]
    path(g, rgba('#ff4a10', 0.3), 3, crack)
    path(g, '#ff8828', 1, crack)
  })
  brokenTower(g, 26, 0.8 * h)
  times(40, (i) => block(g, i % 2 ? '#ffc070' : '#ff7828', hash(i, 6, 14) * w, hash(i, 7, 14) * h, 1, i % 4 ? 1 : 2))
}

const TIMBER = '#6c4828'

function shard(g: Context, x: number, y: number, angle: number, length: number, half: number): void {
  placed(g, x, y, angle, 1, () => {
    poly(g, '#f09c20', [-half, 0, 0, -length, half, 0])
    poly(g, '#fff0a0', [-0.4 * half, 0, 0, -0.8 * length, 0.2 * half, 0])
  })
}

function rockColumn(g: Context, x: number, i: number, ground: number): void {
  const [top, wide] = [36 + 40 * hash(i, 1, 11), 16 + 8 * hash(i, 2, 11)]
  block(g, i % 2 ? '#343448' : '#28283c', x, top, wide, ground - top)
  block(g, '#747088', x, top, wide, 3)
  times(3, (crack) => block(g, '#181828', x + 3 + 4 * crack, top + 14 + 17 * crack, 6, 1))
}

function timbering(g: Context, w: number, h: number, ground: number): void {
  const [truss, post] = [0.14 * h, 0.7 * w]
  for (const y of [truss, truss + 9]) block(g, TIMBER, 0, y, w, 2)
  times(w / 10, (i) => {
    line(g, TIMBER, 1, 10 * i, truss + 1, 10 * i + 10, truss + 10)
    line(g, TIMBER, 1, 10 * i, truss + 10, 10 * i + 10, truss + 1)
  })
  block(g, TIMBER, post, truss, 4, ground - truss)
  path(g, TIMBER, 2, [post - 14, truss + 10, post + 2, truss + 28, post + 18, truss + 10])
  for (const [x, y] of [
    [0.56 * w, 0.3 * h],
    [0.9 * w, 0.26 * h],
  ]) {
    block(g, '#14141c', x, truss + 10, 1, y - truss - 14)
    block(g, '#14141c', x - 3, y - 4, 7, 9)
    block(g, LAMPLIGHT, x - 2, y - 2, 5, 6)
    glow(g, x, y, 22, '#ffc860', 0.55)
  }
}

function mineCart(g: Context, x: number, y: number): void {
  times(5, (i) => shard(g, x - 14 + 7 * i, y + 2, 0.25 * (i - 2), 10 + 4 * (i % 2), 4))
  poly(g, '#585c6c', [x - 20, y, x + 20, y, x + 15, y + 16, x - 15, y + 16])
  block(g, '#8c92a0', x - 20, y, 40, 2)
  for (const side of [-1, 1]) disc(g, '#14141c', x + 9 * side, y + 17, 4)
}

export const mine: ScenePainter = (g, w, h) => {
  const [x, y, ground] = [0.3 * w, 0.34 * h, 0.66 * h]
  wash(g, w, 0, h, '#10142c', '#3c3c50', '#585460')
  glow(g, x, y, 90, '#ffb038', 0.7)
  poly(g, '#242030', [x - 16, ground, x - 9, y, x + 9, y, x + 18, ground])
  times(9, (i) => shard(g, x, y + 2, 0.36 * (i - 4), 52 - 7.5 * Math.abs(i - 4), 6 - 0.75 * Math.abs(i - 4)))
  times(3, (i) => shard(g, x + 6 * (i - 1), y + 22 + 14 * i, 0.7 * (i - 1), 11, 2.5))
  times(3, (i) => {
    rockColumn(g, 16 * i - 6, i, ground)
    rockColumn(g, w - 12 - 18 * i, i + 3, ground)
  })
  timbering(g, w, h, ground)
  wash(g, w, ground, h, '#3c3238', '#221c24')
  scatter(30, 12, w, ground + 2, h - ground, specks(g, ['#5c5058', '#18141c'], 2))
  times(7, (k) => {
    const near = k / 6
    block(g, TIMBER, w / 2 - 10 - 30 * near, ground + 0.34 * h * near ** 2, 20 + 60 * near, 1 + 3 * near)
  })
  for (const side of [-1, 1]) line(g, '#a0a4b4', 1.5, w / 2 + 36 * side, h, w / 2 + 6 * side, ground)
  mineCart(g, 0.82 * w, 0.74 * h)
  scatter(26, 12, w, 0, 0.6 * h, specks(g, ['#ffd070', rgba('#ffd070', 0.5)]))
}
