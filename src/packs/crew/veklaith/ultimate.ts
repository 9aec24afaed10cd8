// Veklaith: the water serpent crosses the mist, and he lunges after it with his spear.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { ell, eOut, flare, glow, hx, lerp, lighter, line, placed, poly, rect, rgba, seg, skyOf, stageEdges } = Kit
const FLESH = '#7af0c8'
const FIN = '#2aa890'
const PALE = '#c8fff0'
const swum = (t: number): Kit.Point => ({ x: -60 + 450 * t, y: 110 + 46 * Math.sin(7.5 * t) })
const headingAt = (t: number): number => Math.atan2(345 * Math.cos(7.5 * t), 450)

function serpent(g: Context, t: number, col: string): void {
  const [left, right] = stageEdges(g)
  const body = Array.from({ length: 40 }, (_, i) => ({ i, at: t - 0.022 * i, r: 13 - 0.28 * i, ...swum(t - 0.022 * i) }))
    .filter(({ x }) => x > left - 30 && x < right + 30)
    .reverse()
  lighter(g, () => {
    for (const { x, y, r } of body) glow(g, x, y, 2.2 * r + 4, col, 0.3)
  })
  for (const { i, at, x, y, r } of body) {
    placed(g, x, y, headingAt(at), 1, () => {
      if (i % 4 === 2) poly(g, FIN, [7, 2 - r, -12, -1.7 * r - 5, -7, 2 - r])
      ell(g, FLESH, 0, 0, Math.max(r, 9), r)
      line(g, '#e8fff8', 0.35 * r, -8, 0.6 * r, 7, 0.6 * r)
    })
  }
  const head = swum(t)
  placed(g, head.x, head.y, headingAt(t), 1, () => {
    for (const back of [0, 9]) poly(g, '#48d0c0', [8 - back, -9, -16 - back, -30, -back, -8])
    poly(g, PALE, [-8, -13, 10, -13, 38, -1, 14, 3, 30, 11, 6, 14, -8, 12, -2, 0])
    ell(g, '#ffffff', 12, -5.5, 2, 2)
  })
}

/** Held at the point, level, pointing right. */
function spear(g: Context, x: number, y: number): void {
  rect(g, '#34485c', x - 70, y - 2, 140, 4)
  rect(g, '#9ab8cc', x - 70, y - 2, 140, 1)
  rect(g, '#d8b050', x + 64, y - 3, 6, 6)
  poly(g, '#a8c8d4', [x + 70, y, x + 77, y - 6, x + 104, y, x + 77, y + 6])
  poly(g, '#f0fcff', [x + 70, y, x + 77, y - 6, x + 104, y])
}

function callTheSerpent(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const [left, right] = stageEdges(g)
  const lunge = eOut(seg(t, 0.8, 1))

  skyOf(g, '#04161a', '#06120f', [0.6, '#0d3a3a'])
  for (let band = 0; band < 7; band++) {
    const drifted = (hx(band, 1, 4) + 0.08 * T * (1 + (band % 3))) % 1
    ell(g, rgba(FLESH, 0.06), lerp(right + 90, left - 90, drifted), 48 + 25 * band, 90, 6)
  }
  serpent(g, t, P.col)
  if (t > 0.8) lighter(g, () => Kit.hStreaks(g, T, 26, 2, 700, PALE, 0.8, 50, 205))
  const pose = lunge > 0 ? 'thrust' : 'stand'
  const hand = Kit.acted(S, P, lerp(110, 210, lunge), 262, { v: Kit.unarmed(P), rot: 0.12 * lunge, pose })
  spear(g, hand.x, hand.y)
  flare(S, PALE, 0.5, 0.95, 1.3)
}

Kit.addFilms('veklaith', {
  ult: {
    line: 'Один выпад — записано.',
    side: 'l',
    d: 1.4,
    sfx: [
      [0.1, 'whoosh'],
      [0.82, 'swing'],
      [0.95, 'crit'],
    ],
    act: callTheSerpent,
  },
})
