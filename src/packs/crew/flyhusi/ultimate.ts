// Flyhusi: she draws six strings taut, closes her eyes and lets the lightning play them.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { BAR, drifting, dying, ell, eOut, flare, hx } = Kit
const { lightCone, lighter, line, liveBolt, rect, rgba, seg, shine, skyOf, stageEdges } = Kit
const { thrown } = Kit

export const VIOLET = '#c07aff'
const THUNDER = 0.9

function valance(g: Context): void {
  const [left, right] = stageEdges(g)
  const flap = (right - left) / 14
  for (let i = 0; i < 14; i++) {
    const x = left + flap * (i + 0.5)
    ell(g, '#b8862e', x, BAR + 1, flap / 2 + 1, 13)
    ell(g, i % 2 ? '#5a0e34' : '#741646', x, BAR, flap / 2 + 1, 12)
  }
}

/** Two threads to each of the foes, which end in a knot; the current runs along them. */
function strings(S: Kit.CineStage, hand: Kit.Point, ends: readonly Kit.Point[], live: number): void {
  const { g, t, T } = S
  for (const [i, end] of ends.entries()) {
    const k = eOut(seg(t, 0.35 + 0.03 * i, 0.66 + 0.03 * i))
    const tip = thrown(hand, { x: end.x, y: end.y + Math.sin(50 * T + i) }, k)
    lighter(g, () => line(g, rgba('#f4d8ff', 0.85), 1, hand.x, hand.y, tip.x, tip.y))
    if (k === 1) ell(g, '#f8e8ff', tip.x, tip.y, 2, 2)
    const flicker = hx(i, Math.floor(20 * t), 3) > 0.25 ? 1 : 0.3
    if (i % 2) liveBolt(S, [hand.x, hand.y, end.x, end.y], i, VIOLET, 3, flicker * Math.sqrt(live))
  }
}

function pullTheStrings(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t } = S
  const gathered = eOut(seg(t, 0.2, 0.6))
  const thunder = dying(t, THUNDER, 1.6)

  skyOf(g, '#0a0410', '#14040e', [0.6, '#2a0a24'])
  Kit.vgrad(g, 180, Kit.LH, [
    [0, '#5a2448'],
    [0.25, '#341430'],
    [1, '#14060e'],
  ])
  for (let i = -9; i <= 9; i++) line(g, 'rgba(10, 2, 10, 0.5)', 1, 160 + 24 * i, 180, 160 + 42 * i, 210)
  ell(g, 'rgba(244, 200, 255, 0.16)', 112, 204, 60, 8)
  lightCone(g, '#f4c8ff', 0.12 + 0.14 * gathered, 112, 112, 62)
  // A web behind them, and they are tied into it.
  Kit.web(g, 240, 140, 112 * eOut(seg(t, 0.2, 0.7)), seg(t, 0, 0.4), 0.2)
  // When her hand goes up, they dangle like puppets.
  const pulled = 30 * eOut(seg(t, THUNDER - 0.14, THUNDER + 0.06))
  const { middle, tall, feet } = Kit.rowOf(P, 238, 206)
  for (const [i, home] of feet.entries()) {
    const one = P.foes[i]
    Kit.shadow(g, home.x, home.y, 0.5 * tall)
    Kit.placed(g, home.x, home.y - pulled - 0.9 * tall, (pulled / 30) * 0.12 * Math.sin(9 * t + 2 * i), 1, () =>
      Kit.foe(S, one, { x: 0, y: 0.9 * tall, scale: tall / one.s, aloft: true, felled: ['elec', t - THUNDER - 0.04 * i] }),
    )
  }
  const caught = { x: middle, y: 206 - pulled, s: tall }
  const n = Kit.cl(P.foes.length - 1) + Kit.cl(P.foes.length - 2)
  const ends = [0, 1, 2].slice(0, n + 1).flatMap((i) => {
    const x = caught.x + 46 * (i - n / 2)
    return [
      { x: x - 5, y: caught.y - 0.62 * caught.s },
      { x: x + 4, y: caught.y - 0.32 * caught.s },
    ]
  })
  const hand = Kit.whole(S, P, 96, {
    pose: t < 0.2 ? 'stand' : t < THUNDER - 0.14 ? 'reach' : 'raise',
    v: t < THUNDER ? undefined : { closed: true },
  })
  strings(S, hand, ends, thunder)
  shine(g, hand.x, hand.y, 20, '#e070ff', 0.3 + 0.7 * gathered)
  ell(g, '#ffffff', hand.x, hand.y, 2 * gathered, 2 * gathered)
  shine(g, 240, 120, 130, VIOLET, 0.6 * thunder)
  valance(g)
  drifting(S, 24, -40, (x, y, i, life) =>
    rect(g, rgba(i % 2 ? '#ff9ad8' : '#d0b0ff', 1 - life), Math.round(x), Math.round(y), 2, 2),
  )
  flare(S, '#f4e0ff', 0.65, THUNDER, 1.05)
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
