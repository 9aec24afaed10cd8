// The meadow before the walls of Baitre.
import type { Context } from '../../../art/canvas.ts'
import { type Backdrop, BG } from '../../backdrops.ts'
import { ell, glow, hx, LH, LW, poly, rect, vgrad } from '../../kit.ts'
import type { PlaceLight } from '../../sets/finish.ts'

const SUN: PlaceLight = { at: [60, 10], colour: '#fff4c8', reach: 150, shadow: '#4a7a70', depth: 0.5 }

export const CASTLE = '#6e8a96'

function clouds(g: Context, t: number): void {
  for (let i = 0; i < 6; i++) {
    const x = ((70 * i + 4 * t) % 380) - 30
    const y = 20 + 18 * (i % 3)
    ell(g, 'rgba(255,255,255,0.9)', x, y, 26, 7)
    ell(g, 'rgba(255,255,255,0.9)', x - 9, y - 5, 12, 6)
  }
}

function town(g: Context): void {
  rect(g, '#c8beaa', 20, 112, 140, 20)
  for (let x = 20; x < 160; x += 9) rect(g, '#c8beaa', x, 108, 6, 4)
  for (let i = 0; i < 5; i++) poly(g, '#b8503a', [30 + 26 * i, 112, 40 + 26 * i, 100, 50 + 26 * i, 112])
}

function grass(g: Context): void {
  vgrad(g, 130, LH, [
    [0, '#6cae3e'],
    [1, '#4c8c2c'],
  ])
  for (let i = 0; i < 60; i++) rect(g, i % 2 ? '#8cca52' : '#3a7424', (53 * i) % LW, 140 + ((37 * i) % 100), 1, 3)
}

export const meadow: Backdrop = (g, t, { castle = true, walls = true, pond }) => {
  vgrad(g, 0, 150, [
    [0, '#3a7ad0'],
    [1, '#c4e6f6'],
  ])
  clouds(g, t)
  poly(g, '#8ab4b0', [0, 150, 0, 120, 60, 110, 120, 116, 190, 104, 250, 112, 320, 106, 320, 150])
  if (castle) {
    rect(g, CASTLE, 236, 100, 26, 14)
    rect(g, CASTLE, 232, 92, 7, 22)
    rect(g, CASTLE, 258, 94, 7, 20)
    rect(g, CASTLE, 246, 86, 7, 14)
  }
  if (walls) town(g)
  grass(g)
  if (pond) {
    ell(g, '#2a5e9e', pond[0], pond[1], 46, 10)
    ell(g, '#3a82cc', pond[0], pond[1] - 1, 42, 8)
  }
  return SUN
}

BG.meadow = meadow

/** The planet from space. */
export function grevrar(g: Context, x: number, y: number, r: number): void {
  glow(g, x, y, 1.35 * r, '#a8f0c8', 0.3)
  ell(g, '#1a4686', x, y, r, r)
  for (let i = 0; i < 9; i++)
    ell(g, '#4e9a3a', x - 0.5 * r + r * hx(i, 1, 51), y - 0.6 * r + 1.2 * r * hx(i, 2, 51), 0.22 * r, 0.14 * r)
  for (let i = 0; i < 6; i++)
    ell(g, 'rgba(255,255,255,0.7)', x - 0.6 * r + 1.2 * r * hx(i, 3, 51), y - 0.7 * r + 0.25 * r * i, 0.3 * r, 0.05 * r)
  // The night side. It stays on the planet and its air, so that the stars beside it don't dim in a square.
  const night = g.createLinearGradient(x - 0.1 * r, 0, x + r, 0)
  night.addColorStop(0, 'rgba(0,0,10,0)')
  night.addColorStop(1, 'rgba(0,0,10,0.7)')
  g.save()
  g.beginPath()
  g.arc(x, y, r, 0, 2 * Math.PI)
  g.clip()
  g.fillStyle = night
  g.fillRect(x - 0.1 * r, y - r, 1.1 * r, 2 * r)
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
