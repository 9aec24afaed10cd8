// Flyhusi sends the lightning down three threads.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { VIOLET } from './ultimate.ts'

const { backdrop, blastOrder, burstOn, crackle, during, eased, ell, felling } = Kit
const { line, mainFoe, rgba, shine, slack, standing } = Kit
const { thrown, vignette, waning } = Kit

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

export const flyhusiSkill = {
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
} satisfies Partial<Kit.HeroFilms>
