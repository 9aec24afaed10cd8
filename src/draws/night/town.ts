// Behind the night channel's page: a town in the rain, and the fog that rises as a five-star comes near.
import type { Context } from '../../art/canvas.ts'
import { ell, glow, line, rect, vgrad } from '../../art/shapes.ts'
import { hash } from '../../core/math.ts'
import { still } from '../../shell/still.ts'
import type { UI } from '../../shell/ui.ts'
import { fillBox, stroke, wrapped } from '../pages/kit.ts'
import type { BannerBox } from '../screen/families.ts'
import { fog } from './colours.ts'

const HOUSE = '#080a1c'
const FAR_HOUSE = '#0c1232'
const ROOF_LIGHT = '#1e2856'
const LIT_WINDOW = 'rgba(255, 214, 120, 0.55)'
const DARK_WINDOW = 'rgba(70, 90, 170, 0.16)'
const RAIN = 'rgba(150, 170, 230, 0.35)'
const MOON = '#f4ecc0'

function paintSky(g: Context, box: BannerBox, moon: number): void {
  const { bx, by, bw } = box
  fillBox(g, box, [
    [0, '#04061a'],
    [0.7, '#0e1640'],
    [1, '#1a1a2a'],
  ])
  glow(g, moon, by + 44, 90, '#8a9ae0', 0.3)
  ell(g, MOON, moon, by + 44, 17, 17)
  for (const [dx, dy, r] of [
    [-6, -4, 4],
    [5, 6, 3],
    [7, -7, 2],
  ])
    ell(g, 'rgba(170, 160, 110, 0.4)', moon + dx, by + 44 + dy, r, r)
  for (let i = 0; i < 12; i++) {
    ell(g, 'rgba(30, 40, 96, 0.3)', bx + hash(i, 1, 5) * bw, by + 20 + 80 * hash(i, 2, 5), 50 + 40 * hash(i, 3, 5), 7)
  }
  ell(g, 'rgba(18, 24, 66, 0.8)', moon + 8, by + 56, 38, 4)
}

function paintHouses(g: Context, { bx, by, bw, bh }: BannerBox): void {
  const bottom = by + bh
  for (let x = bx; x < bx + bw; x += 34) {
    const h = 130 + 56 * hash(x - bx, 5, 9)
    rect(g, FAR_HOUSE, x, bottom - h, 31, h)
  }
  for (let i = 0; i < Math.ceil((bw + 20) / 70); i++) {
    const x = bx - 10 + 70 * i
    const rise = 40 + 50 * hash(i, 3, 9)
    const top = bottom - 70 - rise
    rect(g, HOUSE, x, top, 62, 70 + rise)
    rect(g, ROOF_LIGHT, x, top, 62, 1)
    // Every roof has its aerial.
    line(g, ROOF_LIGHT, 1, x + 44, top, x + 44, top - 18)
    for (const bar of [0, 1, 2]) line(g, ROOF_LIGHT, 1, x + 37 + 2 * bar, top - 8 - 4 * bar, x + 51 - 2 * bar, top - 8 - 4 * bar)
    const sill = bottom - 60 - 0.6 * rise
    for (let y = sill; y < bottom - 12; y += 18) for (const dx of [12, 28, 44]) rect(g, DARK_WINDOW, x + dx, y, 6, 6)
    if (hash(i, 4, 9) <= 0.4) continue
    glow(g, x + 15, sill + 3, 16, '#ffd678', 0.2)
    rect(g, LIT_WINDOW, x + 12, sill, 6, 6)
  }
  stroke(g, HOUSE, 1, () => {
    for (const y of [by + 104, by + 112]) {
      g.moveTo(bx, y)
      for (let x = bx; x < bx + bw; x += 210) g.quadraticCurveTo(x + 105, y + 30, x + 210, y)
    }
  })
}

/** `thick` runs from 0 after a five-star to 1 when the next is certain; `moon` is its x. */
export function drawTown(ui: UI, c: Context, box: BannerBox, thick: number, moon: number): void {
  const { bx, by, bw, bh } = box
  const time = ui.t
  still(ui, c, 'night town', box, (g) => {
    paintSky(g, box, moon)
    paintHouses(g, box)
  })
  c.fillStyle = RAIN
  for (let i = 0; i < 70; i++) {
    c.fillRect(bx + wrapped(hash(i, 7, 1) * bw + 30 * time, bw), by + wrapped(hash(7, i, 2) * bh + 260 * time + 13 * i, bh), 1, 6)
  }
  const height = 26 + 90 * thick
  vgrad(
    c,
    by + bh - height,
    by + bh,
    [
      [0, fog(0)],
      [1, fog(0.25 + 0.4 * thick)],
    ],
    bx,
    bw,
  )
  for (let i = 0; i < 6; i++) {
    const x = bx - 80 + wrapped(hash(i, 8, 3) * bw + (5 + 2 * i) * time, bw + 160)
    ell(c, fog(0.04 + 0.03 * thick), x, by + bh - 0.6 * height * hash(i, 9, 3), 80, 5 + 4 * thick)
  }
}
