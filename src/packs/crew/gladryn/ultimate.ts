// Gladryn: a moonlit clock crawls, then races, and the thunder comes on schedule.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { arc, BAR, ell, eOut, flare, hero, lerp, lighter, liveBolt, placed, poly, rgba, ring, seg, addGlow, skyOf } = Kit
export const VIOLET = '#c07aff'
const DIAL = '#c8b0ff'

function moon(g: Context): void {
  addGlow(g, 260, 54, 40, DIAL, 0.35)
  g.fillStyle = '#f4ecff'
  g.beginPath()
  g.arc(260, 54, 15, 0.15, 1.5 * Math.PI - 0.15)
  g.arc(267, 47, 12, 1.25 * Math.PI, 0.25 * Math.PI, true)
  g.fill()
}

function clock(g: Context, r: number, angle: number): void {
  placed(g, 160, 120, -Math.PI / 2, 1, () => {
    ell(g, rgba('#12082a', 0.5), 0, 0, r, r)
    ring(g, DIAL, 2, 0, 0, r)
    ring(g, '#6a4aa8', 1, 0, 0, r - 6)
    for (let hour = 0; hour < 12; hour++) {
      const size = hour % 3 ? 1.5 : 3
      ell(g, DIAL, (r - 14) * Math.cos((Math.PI * hour) / 6), (r - 14) * Math.sin((Math.PI * hour) / 6), size, size)
    }
    for (const [turned, len] of [
      [angle, 0.82 * r],
      [angle / 12, 0.5 * r],
    ]) {
      placed(g, 0, 0, turned, 1, () => poly(g, '#f4ecff', [-8, 0, 8, -3, len, 0, 8, 3]))
    }
    ell(g, '#f2d070', 0, 0, 3, 3)
  })
}

function strikeTheHour(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const swept = eOut(seg(t, 0.6, 0.85))
  const slash = 1 - seg(t, 0.9, 1.3)
  const thunder = t < 0.95 ? 0 : 1 - seg(t, 1.1, 1.5)

  skyOf(g, '#0c0618', '#5a2a6a', [0.6, '#2a1446'])
  moon(g)
  clock(g, lerp(70, 80, seg(t, 0, 0.6)), (t < 0.6 ? 0.3 : 6) * T)
  hero(S, P, 220, 262, { flip: true })
  const cut = (ink: string, w: number): void => arc(g, ink, w, 200, 150, 96, 96, 1.15 * Math.PI, (1.15 + 1.1 * swept) * Math.PI)
  if (swept > 0 && slash > 0)
    lighter(g, () => {
      cut(rgba(VIOLET, slash), 9)
      cut(rgba('#ffffff', slash), 2)
    })
  addGlow(g, 100, 170, 120, VIOLET, 0.6 * thunder)
  for (const [i, x] of [44, 98, 152].entries()) liveBolt(S, [x + 14, BAR, x, 190], i, VIOLET, 3, thunder)
  flare(S, '#f0e0ff', 0.6, 0.95, 1.1)
}

Kit.addFilms('gladryn', {
  ult: {
    line: 'Шутка. Гром через три секунды.',
    side: 'r',
    d: 1.5,
    sfx: [
      [0.1, 'glint'],
      [0.45, 'whoosh'],
      [0.7, 'swing'],
      [1, 'break'],
      [1.1, 'crit'],
    ],
    act: strikeTheHour,
  },
})
