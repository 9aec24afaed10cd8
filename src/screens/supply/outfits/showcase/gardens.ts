// Showcases in the open air: a snowfield, a moonlit garden, a beach and an autumn courtyard.
import type { Context } from '../../../../art/canvas.ts'
import { vgrad } from '../../../../art/shapes.ts'
import type { ScenePainter } from './brushes.ts'
import * as Brushes from './brushes.ts'

const { block, disc, ell, glow, hash, line, PI, path, placed, poly, rect, rgba, ridge, ring } = Brushes
const { scatter, specks, stars, times, WHITE, wash, wedge } = Brushes

function crystal(g: Context, x: number, y: number, s: number, tilt: number): void {
  placed(g, x, y, tilt, 1, () => {
    poly(g, '#7ab4ec', [-0.35 * s, 0, -0.3 * s, -0.8 * s, 0, -s, 0.3 * s, -0.8 * s, 0.35 * s, 0])
    poly(g, '#c4e4ff', [-0.35 * s, 0, -0.3 * s, -0.8 * s, 0, -s, 0, 0])
    line(g, rgba(WHITE, 0.8), 1, -0.2 * s, -0.15 * s, -0.2 * s, -0.75 * s)
  })
}

function snowflake(g: Context, x: number, y: number, arm: number, a: number): void {
  times(3, (i) => placed(g, x, y, (i * PI) / 3, 1, () => line(g, rgba('#f0f8ff', a), 1, 0, -arm, 0, arm)))
}

export const snow: ScenePainter = (g, w, h) => {
  const sky = [
    [0, '#7aa0e0'],
    [0.45, '#c8c4ec'],
    [0.75, '#f4cce0'],
    [1, '#fbe6ee'],
  ] as const
  vgrad(g, 0, h, sky, 0, w)
  glow(g, 0.7 * w, 0.36 * h, 60, '#fff8e8', 0.9)
  times(6, (i) => ell(g, rgba(WHITE, 0.35), hash(i, 3, 9) * w, 30 + 60 * hash(i, 4, 9), 18 + 16 * hash(i, 5, 9), 4))
  ridge(g, '#8a9cd8', w, 8, h, (x) => 0.66 * h - 8 * Math.sin(0.05 * x) - 6 * hash(x, 1, 3))
  ridge(g, '#b4c0ea', w, 6, h, (x) => 0.75 * h - 5 * Math.sin(0.08 * x + 1))

  const slate = '#6a78b8'
  const tower = Math.round(0.14 * w)
  block(g, slate, tower, 0.38 * h - 1, 7, 0.3 * h)
  block(g, slate, tower - 4, 0.36 * h, 15, 4)
  poly(g, slate, [tower - 2, 0.36 * h, tower + 3.5, 0.27 * h, tower + 9, 0.36 * h])

  crystal(g, 18, h - 30, 46, -0.12)
  crystal(g, 34, h - 22, 30, 0.18)
  crystal(g, 8, h - 16, 26, -0.3)
  crystal(g, w - 16, h - 26, 34, 0.2)
  crystal(g, w - 30, h - 16, 22, -0.15)
  snowflake(g, 0.78 * w, 0.14 * h, 14, 0.9)
  snowflake(g, 0.2 * w, 0.2 * h, 7, 0.8)
  times(40, (i) => {
    rect(g, rgba(WHITE, 0.5 + 0.5 * hash(i, 8, 2)), Math.floor(hash(i, 9, 2) * w), Math.floor(0.9 * h * hash(9, i, 2)), 1, 1)
  })
}

function blossom(g: Context, x: number, y: number, r: number): void {
  times(5, (i) => {
    const angle = (2 * PI * i) / 5 - PI / 2
    disc(g, i % 2 ? '#f0e8f0' : '#fffafc', x + 0.6 * r * Math.cos(angle), y + 0.6 * r * Math.sin(angle), 0.55 * r)
  })
  rect(g, '#f088a8', x - 1, y - 1, 2, 2)
}

export const plum: ScenePainter = (g, w, h) => {
  wash(g, w, 0, h, '#0e2c40', '#3c7084', '#b4ccd0')
  stars(g, 26, 6, w, 0.4 * h)
  glow(g, 0.72 * w, 0.2 * h, 40, '#fff4d0', 0.7)
  disc(g, '#fff6dc', 0.72 * w, 0.2 * h, 9)

  wash(g, w, 0.5 * h, 0.8 * h, '#e8eef0', '#c4d0d8')
  block(g, '#263442', 0, 0.5 * h - 4, w, 4)
  times(w / 8, (i) => block(g, i % 2 ? '#3c5062' : '#4e6478', 8 * i, 0.5 * h - 8, 8, 4))
  disc(g, '#163c48', 0.5 * w, 0.66 * h, 30)
  disc(g, '#2c6470', 0.5 * w, 0.66 * h, 26)
  ring(g, '#8c9ca8', 2, 0.5 * w, 0.66 * h, 30)
  wash(g, w, 0.8 * h, h, '#b0c0c8', '#8ca0b0')
  times(w / 10, (i) => block(g, '#748896', 10 * i, 0.8 * h + 2, 6, 1))

  const bark = '#2a1c22'
  path(g, bark, 2, [0, 18, 16, 30, 34, 58, 30, 84])
  path(g, bark, 2, [34, 58, 48, 66, 60, 64])
  path(g, bark, 2, [w, 150, w - 14, 138, w - 24, 118])
  const flowers = [8, 24, 20, 36, 28, 52, 34, 68, 29, 84, 46, 64, 60, 63, w - 6, 144, w - 16, 133, w - 24, 118]
  times(10, (i) => blossom(g, flowers[2 * i], flowers[2 * i + 1], 3 + ((2 * i) % 3)))
  scatter(22, 9, w, 40, 0.7 * h, specks(g, ['#f8d0dc', '#f0a8c0'], 2))
}

function starfish(g: Context, x: number, y: number, r: number): void {
  const points = Array.from({ length: 10 }, (_, i) => {
    const reach = i % 2 ? 0.45 * r : r
    return [x + reach * Math.sin((i * PI) / 5 + 0.3), y - reach * Math.cos((i * PI) / 5 + 0.3)]
  })
  poly(g, '#f0783c', points.flat())
}

export const beach: ScenePainter = (g, w, h) => {
  const [horizon, shore] = [0.5 * h, 0.68 * h]
  wash(g, w, 0, horizon, '#3c94ec', '#c4ecff')
  glow(g, 0.8 * w, 0.12 * h, 50, '#fffce0', 0.95)
  times(4, (i) => ell(g, rgba(WHITE, 0.85), (0.1 + 0.27 * i) * w, 34 + 52 * hash(i, 4, 6), 13 + 10 * hash(i, 5, 6), 4))
  wash(g, w, horizon, shore, '#1864c0', '#48d4d0')
  scatter(22, 6, w, horizon + 2, shore - horizon - 6, (x, y, i) => block(g, rgba(WHITE, 0.7), x, y, 3 + 4 * hash(i, 3, 6), 1))
  wash(g, w, shore, h, '#f8e4b0', '#f0d090')
  ridge(g, '#d8bc84', w, 4, shore, (x) => shore + 7 + 2.5 * Math.sin(0.14 * x))
  block(g, WHITE, 0, shore - 1, w, 2)
  scatter(40, 6, w, 0.74 * h, 0.26 * h, specks(g, ['#d4b478', '#fff4d4']))

  const foot = horizon + 0.36 * h
  ell(g, rgba('#7a5a28', 0.25), 28, foot, 26, 5)
  block(g, '#8a6a48', 23, horizon, 2, 0.36 * h)
  times(6, (i) => poly(g, i % 2 ? WHITE : '#2c7ce0', [24, horizon - 14, 10 * i - 6, horizon + 2, 10 * i + 4, horizon + 2]))

  const quarters = [WHITE, '#e8403c', WHITE, '#2c7ce0']
  ell(g, rgba('#7a5a28', 0.25), w - 25, 0.88 * h + 8, 9, 2.5)
  times(4, (i) => wedge(g, quarters[i], w - 26, 0.88 * h, 9, 0.4 + (i * PI) / 2, 0.4 + ((i + 1) * PI) / 2))
  disc(g, '#f8d040', w - 26, 0.88 * h, 2)
  starfish(g, 0.42 * w, 0.94 * h, 5)
  starfish(g, 0.62 * w, 0.8 * h, 3.5)
  times(18, (i) => {
    const [angle, way] = [hash(i, 7, 6) * PI, 10 + 26 * hash(i, 8, 6)]
    const [x, y] = [0.5 * w + 1.6 * way * Math.cos(angle), 0.66 * h - way * Math.sin(angle)]
    disc(g, rgba('#f0fcff', 0.85), x, y, 1 + 1.4 * hash(i, 9, 6))
  })
}

function leaf(g: Context, x: number, y: number, r: number, i: number): void {
  const gold = i % 2 ? '#e8a820' : '#f8cc3c'
  placed(g, x, y, 6 * hash(i, 6, 9), 1, () => {
    wedge(g, gold, 0, 0, r, -0.85 * PI, -0.15 * PI)
    line(g, gold, 1, 0, 0, 0, r / 2)
  })
}

export const ginkgo: ScenePainter = (g, w, h) => {
  const ground = 0.7 * h
  wash(g, w, 0, ground, '#4a5ca8', '#d88c9c', '#fcc468')
  ridge(g, '#5c4478', w, 8, ground + 1, (x) => 0.5 * h - 10 * Math.sin(0.06 * x) - 4 * hash(x, 1, 9))

  wash(g, w, ground, h, '#6c6470', '#544c5c')
  for (let y = 0.72 * h, row = 0; y < h; y += 9, row++) {
    for (let x = -10 * (row % 2); x < w; x += 20) block(g, hash(x, row, 9) > 0.5 ? '#8c8490' : '#807886', x, y, 18, 7)
  }

  const bark = '#443028'
  block(g, bark, w - 34, 0.2 * h, 9, 0.52 * h)
  line(g, bark, 3, w - 32, 0.42 * h, w - 50, 0.3 * h)
  line(g, bark, 3, w - 27, 0.38 * h, w - 10, 0.27 * h)
  scatter(70, 9, 70, 0.08 * h, 0.3 * h, (x, y, i) => leaf(g, w - 65 + x, y, 4 + 3 * hash(i, 5, 9), i))

  const stone = '#9c98a4'
  const top = 0.5 * h
  poly(g, '#787484', [10, top + 10, 21, top, 32, top + 10])
  block(g, stone, 14, top + 10, 14, 14)
  block(g, '#ffe498', 17, top + 13, 8, 8)
  block(g, '#787484', 12, top + 24, 18, 3)
  block(g, stone, 18, top + 27, 6, 0.3 * h - 31)
  block(g, '#787484', 12, 0.8 * h - 4, 18, 4)
  glow(g, 21, top + 17, 18, '#ffc860', 0.7)

  scatter(30, 9, w, 0.73 * h, 0.27 * h, (x, y, i) => leaf(g, x, y, 3, i))
  times(14, (i) => leaf(g, hash(i, 7, 9) * w, 0.66 * h * hash(i, 8, 9), 3.4, i))
}
