// Flyhusi: she plucks one thread, the web behind them shuts, and the lightning plays on it.
import type { Context } from '../../../art/canvas.ts'
import { poseOf } from '../../../art/people/figure/pose.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { BAR, drifting, eIn, ell, eOut, flare, lerp, lightCone, line, path, poly, rect, rgba, seg, shine, skyOf, stageEdges } = Kit
const { sin, cos, PI } = Math

export const VIOLET = '#c07aff'
/** When the web shuts, and when the music comes. */
const SHUTS = 0.68
const THUNDER = 0.95

function valance(g: Context): void {
  const [left, right] = stageEdges(g)
  const flap = (right - left) / 14
  for (let i = 0; i < 14; i++) {
    const x = left + flap * (i + 0.5)
    ell(g, '#b8862e', x, BAR + 1, flap / 2 + 1, 13)
    ell(g, i % 2 ? '#5a0e34' : '#741646', x, BAR, flap / 2 + 1, 12)
  }
}

/** A web of silk that shines, spun from the middle out; its edge comes forward as it shuts. */
function web(g: Context, x: number, y: number, r: number, spun: number, shut: number): void {
  const at = (spoke: number, share: number): Kit.Point => {
    const angle = (PI * spoke) / 5 + 0.2
    const way = r * share * (spoke % 2 ? 0.88 : 1) * lerp(1, 0.52, shut)
    return { x: x + way * cos(angle) * lerp(1.15, 0.95, shut), y: y + way * sin(angle) }
  }
  for (const [ink, w] of [
    ['#7c3c9c', 3.4],
    ['#f4dcff', 1.6],
  ] as const) {
    for (let spoke = 0; spoke < 10; spoke++) {
      const end = at(spoke, spun)
      path(g, ink, w, [x, y, end.x, end.y])
      for (let ring = 1; ring <= 4; ring++) {
        const share = ring / 4
        if (share > spun) continue
        const [a, b] = [at(spoke, share), at(spoke + 1, share)]
        // Each thread sags to the middle.
        path(g, ink, w * 0.8, [a.x, a.y, lerp((a.x + b.x) / 2, x, 0.1), lerp((a.y + b.y) / 2, y, 0.1), b.x, b.y])
      }
    }
  }
}

const PLUCKS = poseOf([-4, 8, [-30, 40], [66, 146], [-12, -4], [14, 2]], 'plucks a thread')
const CONDUCTS = poseOf([-10, -10, [-96, -140], [110, 160], [-18, -6], [20, 4]], 'conducts')

function pullTheStrings(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t } = S
  skyOf(g, '#14061c', '#3c1030', [0.6, '#4a1440'])
  const [left, right] = stageEdges(g)
  for (let x = left, i = 0; x < right; x += 22, i++) {
    Kit.hgrad(g, x, x + 22, BAR, 182, [
      [0, i % 2 ? '#5c1848' : '#501440'],
      [0.5, '#7c2460'],
      [1, '#34102c'],
    ])
  }
  Kit.vgrad(g, 180, Kit.LH, [
    [0, '#8c4870'],
    [0.25, '#4c2044'],
    [1, '#1c0a18'],
  ])
  for (let i = -9; i <= 9; i++) line(g, 'rgba(10, 2, 10, 0.5)', 1, 160 + 24 * i, 180, 160 + 42 * i, 210)
  S.lamp({ at: [160, 40], colour: '#f0c8ff', reach: 140, shadow: '#1c0818', depth: 0.55 })
  if (t < 0.42) {
    // One note, and all the house is quiet.
    lightCone(g, '#f4c8ff', 0.3, 120, 120, 90)
    const shot = Kit.closeUp(110, { k: 2.3, pose: PLUCKS, v: { closed: t > 0.22, mood: 'gentle' } })
    S.fig(P.look, ...shot)
    const hand = Kit.handOf(S, P.look, ...shot)
    const swing =
      9 * Math.exp(-8 * Math.max(0, t - 0.2)) * sin(70 * t) * (t > 0.2 ? 1 : 0) + (t < 0.2 ? 8 * seg(t, 0.06, 0.2) : 0)
    for (const [i, aside] of [-16, 0, 16].entries()) {
      const bend = i === 1 ? swing : 0
      path(g, '#f4dcff', 1.8, [hand.x + 12 + aside, BAR, hand.x + 8 + aside - bend, hand.y, hand.x + 12 + aside, 214])
    }
    Kit.impact(g, hand.x + 8, hand.y, 34, seg(t, 0.2, 0.46), '#e8b0ff', 2)
    valance(g)
    return
  }
  const thunder = t - THUNDER
  const { middle, tall, feet } = Kit.rowOf(P, 238, 206)
  const heart = { x: middle, y: 136 }
  const shut = eIn(seg(t, SHUTS - 0.1, SHUTS))
  // They hang in it, and dangle when her hand goes up.
  const pulled = 22 * eOut(seg(t, SHUTS, SHUTS + 0.16))
  Kit.jolted(S, thunder > 0 ? THUNDER : SHUTS, thunder > 0 ? 6 : 3, () => {
    shine(g, heart.x, heart.y, 120, VIOLET, 0.4)
    web(g, heart.x, heart.y, 118, eOut(seg(t, 0.42, 0.6)), shut)
    for (const [i, home] of feet.entries()) {
      const one = P.foes[i]!
      Kit.shadow(g, home.x, home.y, 0.5 * tall)
      Kit.placed(g, home.x, home.y - pulled - 0.9 * tall, (pulled / 22) * 0.14 * sin(9 * t + 2 * i), 1, () =>
        Kit.foe(S, one, {
          x: 0,
          y: 0.9 * tall,
          scale: tall / one.s,
          aloft: true,
          hit: t - SHUTS,
          felled: ['elec', thunder - 0.04 * i],
        }),
      )
      // One thread each, round the chest.
      if (shut === 1)
        for (const row of [0.58, 0.4])
          path(g, '#f4dcff', 2, [
            home.x - 0.3 * tall,
            home.y - pulled - row * tall,
            home.x,
            home.y - pulled - (row - 0.05) * tall,
            home.x + 0.3 * tall,
            home.y - pulled - row * tall,
          ])
    }
    const raised = t > SHUTS - 0.12
    Kit.shadow(g, 76, 212, 50)
    const her: Kit.Stance = [
      76,
      213,
      { k: 2, s: 0.84, pose: raised ? CONDUCTS : 'reach', v: raised ? { closed: true, mouth: 'open' } : { mood: 'stern' } },
    ]
    lightCone(g, '#f4c8ff', 0.2, 76, 76, 50)
    S.fig(P.look, ...her)
    const hand = Kit.handOf(S, P.look, ...her)
    for (const up of [0, 1])
      path(g, '#f4dcff', 1.6, [
        hand.x,
        hand.y,
        lerp(hand.x, heart.x, 0.5),
        lerp(hand.y, heart.y, 0.5) - 8 * up,
        heart.x - 50,
        heart.y - 20 + 50 * up,
      ])
    if (thunder > 0 && thunder < 0.34) {
      // From above into the web, and along its spokes.
      Kit.bolt(g, heart.x + 30, BAR - 6, heart.x, heart.y - 20, Math.floor(8 * thunder), VIOLET, 8)
      for (const i of [0, 1, 2])
        Kit.bolt(
          g,
          heart.x,
          heart.y - 20,
          heart.x + 62 * cos(2.1 * i + 0.4),
          heart.y + 50 * sin(2.1 * i + 0.4),
          Math.floor(9 * thunder) + i,
          VIOLET,
          2,
        )
    }
    Kit.impact(g, heart.x, heart.y - 24, 46, seg(thunder, 0, 0.34), '#e8b0ff', 4)
  })
  valance(g)
  drifting(S, 24, -40, (x, y, i, life) =>
    rect(g, rgba(i % 2 ? '#ff9ad8' : '#d0b0ff', 1 - life), Math.round(x), Math.round(y), 2, 2),
  )
  for (let i = 0; i < 6 && thunder > 0; i++) {
    // Notes come out of it.
    const up = (1.4 * thunder + i / 6) % 1
    const [x, y] = [heart.x + 70 * sin(2.4 * i), heart.y - 70 * up]
    ell(g, rgba('#ffe8ff', 1 - up), x, y, 3.4, 2.6, -0.4)
    poly(g, rgba('#ffe8ff', 1 - up), [x + 2, y, x + 3.4, y, x + 3.4, y - 12, x + 8, y - 8, x + 8, y - 11, x + 2, y - 15])
  }
  flare(S, '#f4e0ff', 0.5, THUNDER, THUNDER + 0.1)
}

export const flyhusiUlt = {
  ult: {
    line: 'Крещендо… А теперь падайте.',
    side: 'r',
    d: 1.6,
    sfx: [
      [0.1, 'glint'],
      [0.5, 'whoosh'],
      [0.95, 'break'],
      [1.15, 'crit'],
    ],
    act: pullTheStrings,
  },
} satisfies Partial<Kit.HeroFilms>
