// Flyhusi: she draws six strings taut, closes her eyes and lets the lightning play them.
// Her skill sends it down three threads.
import type { Context } from '../../../../art/canvas.ts'
import * as Kit from '../../kit.ts'

const { backdrop, BAR, blastOrder, burstOn, crackle, drifting, during, dying, eased, ell, eOut, felling, flare, hx } = Kit
const { lightCone, lighter, line, liveBolt, mainFoe, rect, rgba, seg, shine, skyOf, slack, stageEdges, standing } = Kit
const { thrown, vignette, waning } = Kit
const VIOLET = '#c07aff'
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

function pluckThreeThreads(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t } = S
  const main = mainFoe(P)
  // She draws the moon up behind them by a thread, and it holds them by three.
  const risen = eased(t, 0.04, 0.34)
  const moon = { x: main.x + 4, y: Kit.lerp(176, 84, risen) }
  const played = waning(t, 0.72, 0.95)

  backdrop(S, P, 0.6, '#0e0418')
  shine(g, moon.x, moon.y, 90, '#c8a0ff', 0.6)
  ell(g, '#8a78b8', moon.x, moon.y, 31, 31)
  ell(g, '#f0e8ff', moon.x, moon.y, 29, 29)
  for (const [dx, dy, r] of [
    [-10, -8, 6],
    [9, 5, 8],
    [-6, 13, 4],
  ])
    ell(g, '#cfc0ea', moon.x + dx, moon.y + dy, r, r)
  felling(S, P, 0.4)
  const hand = standing(S, P, 76, 0.76, { pose: t < 0.38 ? 'reach' : t < 0.72 ? 'raise' : 'proud', v: { closed: t >= 0.38 } })
  const loop = { x: moon.x - 28, y: moon.y }
  slack(
    g,
    rgba('#e8d8ff', 0.9 * played),
    1.5,
    hand,
    { x: (hand.x + loop.x) / 2, y: Math.min(hand.y, loop.y) - 6 + 30 * (1 - risen) },
    loop,
  )
  for (const [i, one] of blastOrder(P).entries()) {
    const knot = { x: one.x, y: one.y - 0.6 * one.s }
    const from = { x: moon.x + 12 * (i - 1), y: moon.y + 26 }
    const end = thrown(from, knot, eased(t, 0.24 + 0.03 * i, 0.38 + 0.03 * i))
    if (t > 0.24) line(g, rgba('#e8d8ff', 0.9 * played), 1.5, from.x, from.y, end.x, end.y)
    if (during(t, 0.4, 0.74)) crackle(S, VIOLET, one === main ? 3 : 2, from, knot, i)
  }
  if (during(t, 0.38, 0.74)) crackle(S, VIOLET, 1, hand, loop, 7)
  shine(g, hand.x, hand.y, 18, VIOLET, played)
  burstOn(S, 'elec', main, 0.4)
  vignette(g, 0.4)
}

export const flyhusi: Kit.HeroFilms = {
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
  skill: {
    line: 'Аллегро. Дрожите.',
    d: 1,
    sfx: [
      [0.02, 'glint'],
      [0.4, 'crit'],
      [0.52, 'hit'],
    ],
    act: pluckThreeThreads,
  },
}
