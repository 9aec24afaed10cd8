// Pugrigre: his luck has a hand of its own. It comes back with somebody's sword, and the sword does the rest.
import { poseOf } from '../../../art/people/figure/pose.ts'
import { hand as ofLuck } from '../../../cine/cut-ins/glaiklor/party.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { arc, backdrop, eIn, eOut, ell, lerp, line, placed, poly, rect, seg, shine } = Kit

export const GREEN = '#9affb0'
export const GOLD = '#ffe080'
const blade = Kit.thing((g) => {
  const [steel, light, deep, gold] = ['#a8b8c8', '#f0f6ff', '#6c7c90', '#e8b840']
  poly(g, steel, [-6, -3.4, 20, -3.4, 29, 0, 20, 3.4, -6, 3.4])
  poly(g, light, [-6, -3.4, 20, -3.4, 29, 0, -6, 0])
  rect(g, deep, -5, -0.8, 22, 1.6)
  rect(g, '#7a4a24', -18, -2, 10, 4)
  for (const turn of [-16, -13]) rect(g, '#b07840', turn, -2, 1.4, 4)
  poly(g, gold, [-9, -8, -5, -9, -6, 9, -9, 8])
  ell(g, gold, -19, 0, 3, 3)
  ell(g, '#40b878', -7.4, 0, 1.6, 1.6)
})

/** It grabs, it is back with him, and then it happens by itself. */
const GRABS = 0.62
const BACK = 0.9
const OOPS = 1

const SHRUGS = poseOf([-4, 8, [-62, -128], [60, 126], [-14, -4], [14, 2]], 'shrugs')
const SWEPT = poseOf([24, -6, [-80, -50], [84, 72], [-38, -44], [48, -4]], 'swept along by a sword')

function pickThePocket(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  backdrop(S, P, 0.45, '#041a0c')
  if (t < 0.38) {
    // He does nothing at all. It is up there behind him, and cracks its fingers.
    const k = eOut(seg(t, 0.04, 0.26))
    shine(g, 226, 100, 110 * k, GREEN, 0.6)
    S.fig(P.look, ...Kit.closeUp(112, { k: 2.3, pose: SHRUGS, v: { closed: true, mood: 'smile' } }))
    ofLuck(g, t > 0.2 && t < 0.28 ? 'rock' : 'paper', 'luck', lerp(360, 262, k), lerp(40, 98, k), 1.3, true, 0.2)
    return
  }
  const { feet, tall } = Kit.rowOf(P, 246, 206)
  const first = feet[0] ?? { x: 214, y: 206 }
  const belt = { x: first.x - 0.34 * tall, y: 206 - 0.5 * tall }
  const oops = t - OOPS
  Kit.jolted(S, oops > 0 ? OOPS + 0.08 : GRABS, oops > 0 ? 5 : 3, () => {
    for (const [i, home] of feet.entries())
      Kit.foe(S, P.foes[i]!, {
        ...home,
        scale: tall / P.foes[i]!.s,
        hit: oops > 0 ? oops - 0.08 - 0.04 * i : i ? -1 : t - GRABS,
        felled: ['wind', oops - 0.08 - 0.04 * i],
      })
    if (t < GRABS) blade(g, belt.x, belt.y, 1.1, -2.2)
    const lifts = t >= BACK
    const place: Kit.Stance = [
      62,
      213,
      {
        k: 2,
        s: 0.86,
        pose: oops > 0 && oops < 0.34 ? SWEPT : lifts ? 'lift' : SHRUGS,
        v: lifts ? { mouth: 'open' } : { closed: true, mood: 'smile' },
      },
    ]
    const hand = Kit.handOf(S, P.look, 62, 213, { k: 2, s: 0.86, pose: 'lift' })
    // Out in a bow, and back in a larger one.
    const out = eIn(seg(t, 0.4, GRABS))
    const home = eOut(seg(t, GRABS + 0.06, BACK))
    const from = { x: 128, y: 62 }
    const at = t < GRABS + 0.06 ? Kit.thrown(from, belt, out, 40) : Kit.thrown(belt, hand, home, 50)
    if (!lifts) {
      const heading = lerp(-0.7, 0.6, out) * (1 - home)
      Kit.fireTail(g, at.x - 20, at.y, home > 0 ? Math.PI : heading, 110, 22, GREEN, 0.8)
      if (t >= GRABS) blade(g, at.x + 8, at.y, 1.3, -2.2 - 7 * home)
      ofLuck(g, t < GRABS ? 'paper' : 'rock', 'luck', at.x - 24, at.y, 0.72, false, heading)
    }
    Kit.impact(g, belt.x, belt.y, 50, seg(t, GRABS, GRABS + 0.28), GOLD, 3)
    Kit.shadow(g, 62, 212, 50)
    if (!lifts) S.fig(P.look, ...place)
    else
      Kit.wielding(S, P, place, (fist) => {
        shine(g, fist!.x, fist!.y - 12, 46, GOLD, 0.7)
        blade(g, fist!.x + 2, fist!.y - 4, 1.7, oops > 0 && oops < 0.34 ? 0.1 : -1.2)
      })
    if (oops > 0 && oops < 0.4) {
      // He only wanted to show it.
      for (let i = 0; i < 4; i++) {
        const k = eOut(seg(oops, 0.02 * i, 0.2 + 0.03 * i))
        const a = Kit.waning(oops, 0.12, 0.38)
        Kit.swoosh(
          g,
          Kit.rgba(i % 2 ? '#f0fff4' : GREEN, a),
          16 * a,
          lerp(90, 236, k),
          140 + 8 * i,
          26 + 16 * i,
          52 + 6 * i,
          -1.3,
          1.3,
        )
      }
    }
  })
  // Whose was it?
  const wonders = Kit.eased(t, GRABS + 0.1, GRABS + 0.2) * Kit.waning(t, OOPS + 0.04, OOPS + 0.1)
  if (wonders > 0 && feet.length)
    placed(g, first.x - 4, 206 - tall - 16, 0.1 * Math.sin(9 * T), wonders, () => {
      ell(g, '#0c3020', 0, 0, 13, 13)
      ell(g, '#fff6d8', 0, 0, 11, 11)
      arc(g, '#c83020', 3, 0, -3, 4, 4, -2.9, 1.2)
      line(g, '#c83020', 3, 1, 0, 0, 3)
      rect(g, '#c83020', -1.5, 5, 3, 3)
    })
}

export const pugrigreUlt = {
  ult: {
    line: 'Оно само! Чисто случайно!',
    side: 'r',
    v: { mouth: 'open' },
    d: 1.45,
    sfx: [
      [0.1, 'glint'],
      [0.42, 'whoosh'],
      [0.62, 'chest'],
      [1, 'crit'],
    ],
    act: pickThePocket,
  },
} satisfies Partial<Kit.HeroFilms>
