// The entrance of a hero who has no act: the pass finds them on a road of light, in the colour of their element.
import { dark } from '../../art/colours.ts'
import { Gfx } from '../../art/gfx.ts'
import * as Kit from '../../cine/cut-ins/kit.ts'
import { BASELINE, CX, CY, fly, held, pose, type Shot, settle, shots, stand, twinkle } from './motion.ts'
import { across } from './path-fx.ts'
import type { IntroDef, IntroParams } from './table.ts'

const { LH, LW, rgba, seg } = Kit

/** A night sky over a floor whose lines meet behind `x`. */
function road({ g, T }: Kit.CineStage, { col }: IntroParams, x: number, horizon: number): void {
  Kit.vgrad(g, 0, horizon, [
    [0, '#04061a'],
    [1, dark(col, 0.72)],
  ])
  Kit.stars(g, T, 90, 13, 0.9, horizon, 6 * T)
  Kit.rect(g, '#0c0c24', 0, horizon, LW, LH - horizon)
  for (let i = -7; i <= 7; i++) Kit.path(g, rgba(col, 0.25), 1, [x + 14 * i, horizon, x + 90 * i, LH + 20])
  Kit.rect(g, rgba(col, 0.6), 0, horizon, LW, 1)
  Kit.addGlow(g, x, horizon - 40, 120, col, 0.35)
  Kit.embers(g, T, 40, 7, across(g, 0), across(g, 1), Kit.FLOOR, col)
}

const arrival: Shot = (S, P, k) => {
  road(S, P, 190, 166)
  Kit.shadow(S.g, 190, 198, 28)
  S.fig(P.look, 190, 198, { tint: '#0a0a20', ta: k < 0.85 ? 0.9 : 0.4 })
  fly(S, P, k, 0.1, 0.9, [-70, 70], [160, 130], { lift: 36, s: 1.3, rot: -0.3 })
  twinkle(S.g, 166, 124, 14, Math.sin(Math.PI * seg(k, 0.8, 1.1)))
}

const closeUp: Shot = (S, P, k) => {
  road(S, P, 110, 226)
  S.bust(P.look, 208 - 4 * k, BASELINE, 164, { v: k < 0.35 ? { closed: true } : undefined })
  fly(S, P, k, 0, 0.4, [40, 150], [92, 120], { s: 2.4, rot: -0.25, ease: Kit.eOut })
  twinkle(S.g, 106, 106, 12, Math.sin(Math.PI * seg(k, 0.35, 0.8)))
}

/** The Path's emblem in a turning dial, behind the pose. */
function halo({ g, T }: Kit.CineStage, { path, col }: IntroParams, a: number): void {
  const ink = rgba(col, 0.5 * a)
  Kit.placed(g, CX, CY - 110, 0, 1, () => {
    Kit.ring(g, ink, 1, 0, 0, 84)
    for (let i = 0; i < 36; i++) {
      const angle = (i * Math.PI) / 18 + 0.2 * T
      Kit.ray(g, ink, 1, 88 * Math.cos(angle), 88 * Math.sin(angle), angle, i % 3 ? 4 : 10)
    }
    g.globalAlpha = 0.3 * a
    g.scale(2, 2)
    Gfx.pathIcon(g, path, -36, -36, 72, col)
  })
}

const finale: Shot = (S, P, k) =>
  settle(S.g, k, 1, () => {
    road(S, P, CX, 176)
    halo(S, P, seg(k, 0, 0.5))
    stand(S.g, P.col)
    pose(S, P)
    held(S, P, 1, { bob: 2 })
  })

export const PLAIN_ENTRANCE: IntroDef = {
  d: 3.2,
  line: '',
  sfx: [
    [0.15, 'whoosh'],
    [0.9, 'ticket'],
    [1.5, 'glint'],
    [2.1, 'buff'],
  ],
  act: shots([1.1, 2.1], [arrival, closeUp, finale]),
}
