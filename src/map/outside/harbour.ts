// The city under sail behind the windows: tiers of towers over dark water, under a teal sky.
import type { TilePen } from '../../art/tile-pen.ts'
import { hash } from '../../core/math.ts'

const GOLD = '#e8b850'
const WINDOW = '#ffd890'
const JADE = '#58f0d0'
const HORIZON = 40

function tower(P: TilePen, i: number): void {
  const x = 130 * i + Math.floor(40 * hash(i, 1, 89))
  const base = 58 + Math.floor(44 * hash(i, 2, 89))
  const tiers = 1 + Math.floor(2 * hash(i, 3, 89))
  let y = HORIZON
  let w = base
  for (let tier = 0; tier < tiers; tier++) {
    const h = 14 + Math.floor(8 * hash(i, 4 + tier, 89))
    const left = x + Math.round((base - w) / 2)
    const top = y - h
    P(left, top, w, h, tier % 2 ? '#163a48' : '#0c2230')
    for (let a = left + 4; a < left + w - 5; a += 7) if (hash(7 * i + tier, a, 90) > 0.35) P(a, top + 4, 3, 4, WINDOW)
    P.tri([left - 7, top, left + 4, top - 8, left + w - 4, top - 8, left + w + 7, top], '#0a1a26')
    P(left - 7, top, w + 14, 1, GOLD)
    y -= h + 8
    w = Math.max(16, Math.round(0.68 * w))
  }
  const middle = x + Math.round(base / 2)
  P(middle, y - 14, 1, 14, GOLD)
  P.dot(middle, y - 15, JADE)
}

export function harbourView(P: TilePen, W: number, H: number): void {
  const { g } = P
  const sky = g.createLinearGradient(0, 0, 0, H)
  sky.addColorStop(0, '#060d2a')
  sky.addColorStop(0.12, '#123a5a')
  sky.addColorStop(1, '#2e7470')
  g.fillStyle = sky
  g.fillRect(0, 0, W, H)
  for (let i = 0; i < (W * H) / 80; i++) {
    P.dot(Math.floor(hash(i, 5, 88) * W), Math.floor(40 * hash(i, 6, 88)), hash(i, 7, 88) > 0.7 ? '#ffffff' : '#8ab0e0')
  }
  for (let i = 0; i < Math.ceil(W / 130) + 1; i++) tower(P, i)
  P(0, HORIZON, W, H - HORIZON, '#0a1c2a')
  P(0, HORIZON, W, 1, GOLD)
  P(0, HORIZON + 3, W, 1, JADE)
  for (let x = 6; x < W; x += 22) P(x, HORIZON + 8, 3, 2, WINDOW)
  for (let i = 0; i < Math.ceil(W / 90); i++) {
    const x = Math.floor(hash(i, 8, 91) * W)
    const y = 22 + Math.floor(12 * hash(i, 9, 91))
    P.oval(x, y, 5, 1, '#d8e8f0')
    P(x - 2, y - 2, 4, 1, JADE)
    for (let j = 0; j < 4; j++) P.dot(x - 8 - 3 * j, y, j % 2 ? '#2a8a88' : JADE)
  }
}
