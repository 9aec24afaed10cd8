// The city under sail behind the windows: tiers of towers over dark water, under an evening sky.
import type { TilePen } from '../../art/tile-pen.ts'
import { hash } from '../../core/math.ts'

const GOLD = '#e8b850'
const WINDOW = '#ffd890'
const JADE = '#58f0d0'
const HORIZON = 40

/** A pagoda of so many storeys, each with its lights, on the horizon. */
function tower(P: TilePen, x: number, width: number, storeys: number, wall: string, roof: string, seed: number): void {
  let [y, w] = [HORIZON, width]
  for (let storey = 0; storey < storeys; storey++) {
    const left = x - (w >> 1)
    P(left, y - 5, w, 5, wall)
    for (let at = left + 1; at < left + w - 2; at += 3)
      if (hash(at, storey, seed) > 0.2) P(at, y - 3, 2, 2, hash(at, storey, 92) > 0.5 ? '#fff4c8' : WINDOW)
    P(left - 1, y - 6, w + 2, 2, roof)
    for (const tip of [left - 3, left + w + 1]) P(tip, y - 7, 2, 1, roof)
    y -= 6
    w = Math.max(4, w - 4)
  }
  P(x, y - 3, 1, 3, GOLD)
  P.dot(x, y - 4, JADE)
}

export function harbourView(P: TilePen, W: number, H: number): void {
  const { g } = P
  const sky = g.createLinearGradient(0, 0, 0, H)
  sky.addColorStop(0, '#081036')
  sky.addColorStop((HORIZON - 18) / H, '#16286a')
  sky.addColorStop((HORIZON - 9) / H, '#7a4a86')
  sky.addColorStop((HORIZON - 1) / H, '#ffb070')
  sky.addColorStop(1, '#2e7470')
  g.fillStyle = sky
  g.fillRect(0, 0, W, H)
  for (let i = 0; i < (W * H) / 500; i++) {
    P.dot(Math.floor(hash(i, 5, 88) * W), Math.floor(27 * hash(i, 6, 88)), hash(i, 7, 88) > 0.7 ? '#ffffff' : '#8ab0e0')
  }
  const rows = [
    [13, '#5a4a80', '#8a6a96', 1, 2],
    [19, '#161c40', '#b8443a', 1, 3],
  ] as const
  for (const [row, [apart, wall, roof, least, more]] of rows.entries()) {
    for (let i = 0; i < W / apart; i++) {
      const r = (n: number): number => hash(i, n + 9 * row, 89)
      tower(P, apart * i + Math.floor(5 * r(1)), 9 + Math.floor(9 * r(2)), least + Math.floor(more * r(3)), wall, roof, i)
    }
  }
  P(0, HORIZON, W, H - HORIZON, '#0a1c2a')
  P(0, HORIZON, W, 1, GOLD)
  P(0, HORIZON + 3, W, 1, JADE)
  for (let x = 6; x < W; x += 22) P(x, HORIZON + 8, 3, 2, WINDOW)
  // Skiffs on their way home.
  for (let i = 0; i < Math.ceil(W / 90); i++) {
    const x = Math.floor(hash(i, 8, 91) * W)
    const y = 22 + Math.floor(12 * hash(i, 9, 91))
    P(x - 4, y, 9, 1, GOLD)
    P(x - 3, y + 1, 7, 1, '#8a3c34')
    P(x - 1, y - 3, 3, 3, '#f4e4c0')
    for (let j = 0; j < 4; j++) P.dot(x - 8 - 3 * j, y, j % 2 ? '#2a8a88' : JADE)
  }
}
