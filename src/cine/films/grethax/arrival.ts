// The ship-city as it is first seen from the train: sails as large as squares, roofs, bridges and washing.
import type { Context } from '../../../art/canvas.ts'
import { bgLayer } from '../../kit/pictures.ts'
import { daylight, ell, expressSide, glow, hx, LH, lighter, line, poly, prop, rect, vgrad } from '../../kit.ts'
import type { ShotPainter } from '../../shots.ts'
import { STILLS } from '../../stills.ts'
import { cloud, pagoda } from './skies.ts'

/** A battened sail that bellies to the right of its mast. */
const sail = prop<{ w: number; h: number; cloth: string }>(
  (g, { w, h, cloth }) => {
    rect(g, '#7a5438', -3, -h - 14, 6, h + 44)
    rect(g, '#a47a50', -3, -h - 14, 2, h + 44)
    const leech = (y: number): number => w * (0.72 + 0.28 * Math.sin((Math.PI * (y + h)) / h))
    const edge: number[] = []
    for (let y = -h; y <= 0; y += 4) edge.push(leech(y), y)
    poly(g, cloth, [-0.24 * w, 0, -0.16 * w, 8 - h, 0, -h, ...edge])
    for (let i = 0; i <= 7; i++) {
      const y = (i * h) / 7 - h
      line(g, '#9a4a34', 2, -(0.16 + 0.08 * (i / 7)) * w, y + 2, leech(y), y)
      ell(g, '#e8c060', leech(y) - 3, y, 1.6, 1.6)
    }
  },
  { fine: 1 },
)

/** Shirts and sheets on a line between two places. */
function washing(g: Context, t: number, x0: number, x1: number, y: number): void {
  const sag = (x: number): number => y + 7 * Math.sin((Math.PI * (x - x0)) / (x1 - x0))
  for (let x = x0; x < x1; x += 2) rect(g, '#4a3a34', x, sag(x), 2, 1)
  for (let x = x0 + 5, i = 0; x < x1 - 8; x += 11, i++) {
    const [w, h] = [6 + 3 * hx(i, y, 3), 8 + 6 * hx(i, y, 4)]
    const swing = 1.5 * Math.sin(2 * t + i)
    const top = sag(x + w / 2) + 1
    poly(g, ['#ffffff', '#e8604a', '#58b8a8', '#f0d070', '#8ab0e8'][i % 5], [
      x,
      top,
      x + w,
      top,
      x + w + swing,
      top + h,
      x + swing,
      top + h,
    ])
  }
}

const town = prop((g) => {
  // The hull, row upon row of houses, and the bridges between them.
  poly(g, '#3a2c34', [-60, 150, 380, 150, 360, 196, -40, 196])
  for (let i = 0; i < 15; i++) rect(g, i % 2 ? '#6e4a3a' : '#7e5844', -60, 152 + 3 * i, 440, 3)
  for (const [row, y] of [128, 142, 156].entries()) {
    for (let i = -2; i < 12; i++) {
      const w = 24 + 10 * hx(i, row, 5)
      const x = 34 * i + 15 * row + 8 * hx(i, row, 6)
      const h = 14 + 12 * hx(i, row, 7)
      rect(g, ['#d8c4a8', '#c8d0d0', '#e4d8c0'][(i + row + 4) % 3], x - w / 2 + 2, y - h, w - 4, h + 10)
      for (let wx = x - w / 2 + 6; wx < x + w / 2 - 6; wx += 7) rect(g, '#3a5a78', wx, y - h + 6, 3, 5)
      pagoda(g, x, y - h + 2, w, 11, ['#2e5a66', '#8a3a30', '#3a4a70'][(i + 2 * row + 6) % 3], '#f0c868')
    }
  }
  for (const x of [74, 222]) {
    for (let i = 0; i <= 40; i++) {
      const y = 150 - 12 * Math.sin((Math.PI * i) / 40)
      rect(g, '#a83a2c', x + i, y, 1, 4)
      if (i % 5 === 0) rect(g, '#f0c868', x + i, y - 4, 1, 4)
    }
  }
})

/** The ship under sail, without its sky. */
export const shipCity = (g: Context): void =>
  bgLayer(g, 'lf_arrival', (own) => {
    const S = daylight(own)
    sail(S, 262, 128, { w: 84, h: 112, cloth: '#e8d4b0' })
    sail(S, 62, 132, { w: 90, h: 124, cloth: '#f0dcb4' })
    sail(S, 158, 138, { w: 104, h: 134, cloth: '#f8e8c4' })
    town(S, 0, 0)
  })

const arrival: ShotPainter = (S) => {
  const { g, T } = S
  vgrad(g, 0, LH, [
    [0, '#2f7fd0'],
    [0.6, '#a8dcf4'],
    [1, '#eef4e0'],
  ])
  lighter(g, () => glow(g, 60, 26, 110, '#fff0c0', 0.6))
  for (let i = 0; i < 5; i++) cloud(g, ((90 * i + 3 * T) % 460) - 60, 26 + 22 * (i % 3), 66 - 8 * (i % 3), '#ffffff', '#c4dcf0')
  // It sails, and everything on it rises and falls a little.
  g.save()
  g.translate(0, Math.round(2 * Math.sin(0.7 * T)))
  shipCity(g)
  washing(g, T, 88, 150, 74)
  washing(g, T + 2, 186, 252, 92)
  g.restore()
  for (let i = 0; i < 7; i++) cloud(g, 56 * i - 20 + 4 * Math.sin(0.4 * T + i), 200 + 5 * (i % 2), 92, '#ffffff', '#d4e6f2')
  // The rail ends three metres before the quay.
  rect(g, '#d8b060', -60, 176, 196, 2)
  for (let x = -56; x < 132; x += 9) rect(g, '#7a5424', x, 178, 4, 3)
  expressSide(S, 118, 172, { s: 0.62, cars: 3 })
}

STILLS.lf_arrival = arrival
