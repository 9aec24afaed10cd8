// Lablun: he lifts his cane, and a black hole opens above it.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { arc, backdrop, ell, eOut, hx, lerp, lighter, path, placed, rect, rgba, seg, addGlow, shockRing } = Kit
const HOLE = { x: 214, y: 84 }

/** The cane held up beside the head. */
const CONDUCTS = Kit.poseOf([0, 0, [0, 0], [40, 140], [0, 0], [0, 0]], 'conducts')

/** The far or the near half of the rings around a hole of radius `r`. */
function accretion(g: Context, T: number, r: number, near: boolean): void {
  const from = near ? 0 : Math.PI
  for (let i = 0; i < 3; i++) {
    placed(g, HOLE.x, HOLE.y, -0.3 + 0.1 * Math.sin(2 * T + 2 * i), 1, () => {
      const ink = rgba(i % 2 ? '#ffffff' : '#ffd890', 0.85 - 0.2 * i)
      g.setLineDash([r, 0.15 * r])
      g.lineDashOffset = -(140 - 30 * i) * T
      lighter(g, () => arc(g, ink, 3 - i, 0, 0, r * (1.6 + 0.4 * i), r * (0.36 + 0.1 * i), from, from + Math.PI))
    })
  }
}

function motes(g: Context, T: number, r: number): void {
  lighter(g, () => {
    for (let i = 0; i < 44; i++) {
      const fallen = (0.7 * T + hx(i, 1, 6)) % 1
      const place = (k: number): number[] => {
        const angle = 2 * Math.PI * hx(i, 2, 6) + 4 * k * k
        const way = r + 130 * (1 - k)
        return [HOLE.x + way * Math.cos(angle), HOLE.y + 0.7 * way * Math.sin(angle)]
      }
      path(g, rgba(i % 3 ? '#c8a0ff' : '#ffe880', 0.2 + fallen), 1.5, [...place(fallen - 0.03), ...place(fallen)])
    }
  })
}

function openTheHole(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const r = lerp(2, 32, eOut(seg(t, 0.25, 1.1)))

  backdrop(S, P, 0.6, '#140620')
  addGlow(g, HOLE.x, HOLE.y, 20 + 3.2 * r, '#8a3aff', 0.8)
  motes(g, T, r)
  shockRing(g, '#c8a0ff', 2, HOLE.x, HOLE.y, 1.7 * r, 0.25)
  accretion(g, T, r, false)
  ell(g, '#000000', HOLE.x, HOLE.y, r, r)
  shockRing(g, '#ffffff', 1.5, HOLE.x, HOLE.y, r, 0.9)
  accretion(g, T, r, true)
  const hand = Kit.acted(S, P, 96, 262, { v: Kit.unarmed(P), pose: CONDUCTS })
  placed(g, hand.x, hand.y, -1.2, 1, () => {
    rect(g, '#3a2a48', -16, -2, 64, 4)
    rect(g, '#a890c0', -16, -2, 64, 1)
    ell(g, '#f2d070', 50, 0, 5, 5)
    addGlow(g, 50, 0, 16 + 4 * Math.sin(12 * T), '#ffe880', 0.7)
  })
}

Kit.addFilms('lablun', {
  ult: {
    line: 'Финальный кадр, коллеги.',
    side: 'r',
    d: 1.5,
    impact: 'pull',
    sfx: [
      [0.1, 'tech'],
      [0.45, 'rumble'],
      [1, 'whoosh'],
    ],
    act: openTheHole,
  },
})
