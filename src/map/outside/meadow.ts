// The green land behind the windows: clouds, castles on far hills, walled towns and a flowering meadow.
import type { TilePen } from '../../art/tile-pen.ts'
import { hash } from '../../core/math.ts'

const { ceil, floor, max, round, sin } = Math

function cloud(P: TilePen, i: number, horizon: number): void {
  const x = 60 * i + 40 * hash(i, 1, 87)
  const y = 10 + 0.4 * horizon * hash(i, 2, 87)
  const q = 14 + floor(22 * hash(i, 3, 87))
  P.oval(x, y, q, max(3, floor(0.3 * q)), '#ffffff')
  P.oval(x - 0.4 * q, y - 3, floor(0.5 * q), max(2, floor(0.25 * q)), '#ffffff')
  P(round(x - q), round(y + 2), 2 * q, 1, '#d8e8f4')
}

function castle(P: TilePen, x: number, y: number): void {
  const stone = '#6e8a96'
  P(x - 10, y - 6, 20, 8, stone)
  P(x - 13, y - 12, 5, 14, stone)
  P(x + 8, y - 10, 5, 12, stone)
  P(x - 2, y - 18, 6, 12, stone)
  P(x - 1, y - 20, 4, 2, '#5a7480')
}

function town(P: TilePen, x: number, y: number): void {
  const wall = '#c8beaa'
  P(x, y - 16, 70, 14, wall)
  for (let i = 0; i < 70; i += 6) P(x + i, y - 19, 4, 3, wall)
  P(x, y - 16, 70, 1, '#e4dccc')
  for (let i = 0; i < 4; i++) {
    const left = x + 6 + 16 * i
    P(left, y - 26, 10, 10, '#b8503a')
    P.tri([left - 1, y - 26, left + 5, y - 33, left + 11, y - 26], '#c8643a')
  }
  P(x + 30, y - 40, 8, 26, wall)
  P.tri([x + 28, y - 40, x + 34, y - 50, x + 40, y - 40], '#3a5a8a')
}

export function meadowView(P: TilePen, W: number, H: number): void {
  const { g } = P
  const horizon = round(0.62 * H)
  const sky = g.createLinearGradient(0, 0, 0, horizon)
  sky.addColorStop(0, '#3a7ad0')
  sky.addColorStop(1, '#bfe2f6')
  g.fillStyle = sky
  g.fillRect(0, 0, W, horizon)
  for (let i = 0; i < ceil(W / 60); i++) cloud(P, i, horizon)
  for (let x = 0; x < W; x++) {
    const top = horizon - 18 - round(10 * sin(x / 60) + 3 * sin(x / 17))
    P(x, top, 1, horizon - top, '#8ab4b0')
  }
  for (let i = 0; i < ceil(W / 220); i++) {
    const x = 220 * i + 140
    castle(P, x, horizon - 30 - round(10 * sin(x / 60)))
  }
  for (let x = 0; x < W; x++) {
    const top = horizon - 6 - round(5 * sin(x / 40 + 2))
    P(x, top, 1, H - top, '#5e9a48')
  }
  for (let i = 0; i < ceil(W / 160); i++) town(P, 160 * i + 40, horizon - 6)
  for (let x = 0; x < W; x += 3) P(x, H - 30 + round(4 * hash(x, 4, 87)), 1, 30, x % 2 ? '#4c8c2c' : '#6cae3e')
  for (let i = 0; i < W / 20; i++) {
    const colour = ['#ffffff', '#ffe060', '#ff9ab8'][i % 3]
    P.dot(floor(hash(i, 5, 87) * W), H - 22 + floor(18 * hash(i, 6, 87)), colour)
  }
}
