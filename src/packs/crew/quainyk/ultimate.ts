// Quainyk: she punches a ticket, and far above her somebody takes it at her word.
import { poseOf } from '../../../art/people/figure/pose.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, ell, eOut, flare, FLOOR, hx, lerp, path, placed, poly, rect, seg, shine } = Kit

const UP = 0.3
const CUT = 0.85
const FIRES = 0.55
const HEAT = ['#e0501c', '#ff9a30', '#ffe080', '#ffffff'] as const

/** Its lens looks down, to the point. */
const craft = Kit.prop((g, { open }: { open: number }) => {
  for (const side of [-1, 1])
    placed(g, 24 * side, -44, 0.1 * side, 1, () => {
      rect(g, '#8c9cb4', side > 0 ? 0 : -14, -2, 14, 4)
      const x = side > 0 ? 13 : -79
      rect(g, '#c8d8f0', x, -18, 66, 36)
      for (let i = 0; i < 12; i++) {
        rect(g, i % 5 ? '#2850b0' : '#4878d8', x + 2 + 10.6 * (i % 6), i < 6 ? -16 : 1, 9.4, 15)
        rect(g, '#7ca8f0', x + 2 + 10.6 * (i % 6), i < 6 ? -16 : 1, 9.4, 1.4)
      }
    })
  poly(g, '#e0b850', [-18, -74, 18, -74, 25, -64, 25, -28, 18, -20, -18, -20, -25, -28, -25, -64])
  rect(g, '#fff0b0', -18, -68, 5, 42)
  rect(g, '#b08030', 12, -70, 8, 46)
  rect(g, '#b03828', -25, -52, 50, 8)
  for (const x of [-16, -6, 4, 14]) ell(g, '#fff0d0', x + 1, -48, 1.8, 1.8)
  path(g, '#8c9cb4', 2.4, [8, -74, 16, -96])
  ell(g, '#dce8f8', 17, -98, 7, 4, -0.5)
  // The petals of the lens open for the shot.
  for (const side of [-1, 1])
    placed(g, 9 * side, -20, -0.7 * open * side, 1, () => poly(g, '#8a6428', [-9, 0, 9, 0, 6 + 4 * side, 20, -6 + 4 * side, 20]))
  ell(g, open > 0.5 ? '#ffe8b0' : '#5c4420', 0, -12, 8, 7)
})

function inOrbit(S: Kit.CineStage): void {
  const { g, t, T } = S
  const charge = seg(t, UP, FIRES)
  const fired = eOut(seg(t, FIRES, FIRES + 0.1))
  S.bg('space', T, { tint: 'queklim', planet: { x: 160, y: 350, r: 190, kind: 'queklim' } })
  const y = 128 - 7 * fired
  if (fired > 0) {
    shine(g, 160, 170, 120, '#ff8a30', 0.8)
    Kit.pillar(g, 160, y - 6, 214, 34 * fired, T, HEAT)
  }
  craft(S, 160, y, { s: 0.98, open: eOut(charge) })
  shine(g, 160, y - 8, 14 + 46 * charge, '#ffb050', charge)
  for (let i = 0; i < 14 && !fired; i++) {
    // It takes its breath.
    const k = (2.4 * t + hx(i, 1, 4)) % 1
    const angle = 6.28 * hx(i, 2, 4)
    rect(g, '#ffd080', Math.round(160 + 66 * (1 - k) * Math.cos(angle)), Math.round(y - 6 + 44 * (1 - k) * Math.sin(angle)), 2, 2)
  }
}

const PUNCHES = poseOf([-4, 4, [28, 92], [60, 132], [-14, -4], [14, 2]], 'punches a ticket')

function onTheGround(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  backdrop(S, P, 0.4, '#2a0800')
  if (t < UP) {
    const shot = Kit.closeUp(150, { k: 2.3, pose: PUNCHES, v: { mood: 'smile' } })
    S.fig(P.look, ...shot)
    const hand = Kit.handOf(S, P.look, ...shot)
    rect(g, '#f4e4b8', hand.x + 2, hand.y - 12, 26, 14)
    rect(g, '#c83828', hand.x + 5, hand.y - 9, 12, 2)
    ell(g, '#5c2c1c', hand.x + 22, hand.y - 5, 2, 2)
    Kit.impact(g, hand.x + 22, hand.y - 5, 22, seg(t, 0.12, 0.3), '#ffd070', 3)
    return
  }
  const { middle: x } = Kit.rowOf(P, 232, 204)
  const since = t - CUT
  const w = lerp(40, 190, eOut(since / 0.14)) * (1 - 0.9 * seg(since, 0.34, 0.62))
  Kit.jolted(S, CUT, 8, () => {
    // It comes down behind them; they stand black against it, and then they burn.
    shine(g, x, 150, 170, '#ff8a30', 0.7)
    Kit.pillar(g, x, 0, FLOOR - 3, w, T, HEAT)
    Kit.victims(S, P, 232, 204, CUT + 0.04, CUT + 0.2)
    for (const side of [-1, 1])
      Kit.billow(g, x + side * (40 + 130 * since), 200, 46, Kit.SMOKE, {
        k: seg(since, 0, 0.6),
        a: Kit.waning(since, 0.3, 0.62),
        seed: 3 + side,
        flat: 0.5,
      })
    Kit.flames(g, x, FLOOR + 2, 190, 40 * eOut(since / 0.12), T)
  })
  const her = Math.max(g._wide ? -10 : 34, x - 170)
  S.fig(P.look, her, 236, { k: 2, s: 0.94, pose: since < 0.3 ? 'lift' : 'proud', v: { mood: 'smile', closed: since >= 0.3 } })
  Kit.embers(g, 2 * T, 60, 2, x - 110, x + 110, FLOOR)
  flare(S, '#ffffff', 0.7, CUT, CUT + 0.1)
}

const fireFromOrbit = (S: Kit.CineStage, P: Kit.CutInProps): void => (S.t > UP && S.t < CUT ? inOrbit(S) : onTheGround(S, P))

export const quainykUlt = {
  ult: {
    line: 'Конечная, просьба выйти.',
    side: 'r',
    d: 1.55,
    sfx: [
      [0.1, 'tech'],
      [0.55, 'warp'],
      [0.9, 'crit'],
      [1, 'rumble'],
    ],
    act: fireFromOrbit,
  },
} satisfies Partial<Kit.HeroFilms>
