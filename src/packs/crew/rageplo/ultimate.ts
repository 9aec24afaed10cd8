// Rageplo: she plants her sword and takes every blow, with delight.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { fiend, fistAt } from './props.ts'

const { backdrop, cl, dying, eased, ell, eOut, fireTail, FLOOR, hx, lerp } = Kit
const { poly, rect, seg, shine, shockRing, stageEdges, thrown } = Kit

const FLIGHT = 0.3

/** How far from the stage's right edge the devils stand, at which height their heads are, and their size. */
const DEVILS = [
  [84, 92, 0.72],
  [32, 84, 0.84],
  [50, 136, 0.98],
] as const

const blowAt = (i: number): number => 0.55 + 0.16 * i

/** They throw with it as `k` runs from 0 to 1. */
const devil = (S: Kit.CineStage, { x, y }: Kit.Point, s: number, a: number, k: number): Kit.Point => {
  if (a > 0) fiend(S, x, y, { s, a, k })
  const fist = fistAt(k)
  return { x: x + s * fist.x, y: y + s * fist.y }
}

const greatsword = Kit.prop((g) => {
  rect(g, '#8a94a8', -6, 0, 12, 100)
  rect(g, '#dfe6f4', -6, 0, 6, 100)
  rect(g, '#6a748c', -1, 6, 2, 94)
  rect(g, '#6a3c24', -2.4, -22, 4.8, 18)
  for (const turn of [-19, -15, -11, -7]) rect(g, '#a8703c', -2.4, turn, 4.8, 1.4)
  poly(g, '#e8b040', [-17, 3, -12, -5, 12, -5, 17, 3, 6, 2, -6, 2])
  ell(g, '#e8b040', 0, -23, 4.4, 4.4)
  ell(g, '#d02838', 0, -1.6, 2.6, 2.6)
})

/** A ball of fire from a devil's hand, which bursts on her shield. */
function blow(g: Context, t: number, i: number, from: Kit.Point): void {
  const k = (t - blowAt(i)) / FLIGHT
  if (k > 1.6) return
  const [end, flown] = [{ x: 190, y: 112 + 24 * (i % 3) }, cl(k)]
  const { x, y } = thrown(from, end, flown, 10)
  if (k > 0 && k < 1) fireTail(g, x, y, Math.atan2(end.y - from.y, end.x - from.x), 46, 7, '#ff7a30')
  const lit = k < 1 ? 1 : 1 - seg(k, 1, 1.6)
  shine(g, x, y, k < 1 ? 15 : 40, '#ff8a40', 0.9 * lit)
  if (k < 1) ell(g, '#fff0c0', x, y, 4, 4)
  else Kit.shards(g, seg(k, 1, 1.6), x, y, 12, i, '#ffb060', 46)
}

function takeEveryBlow(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const shield = eOut(seg(t, 0.3, 0.6))
  const blows = [0, 1, 2, 3, 4]
  const pushed = Math.max(...blows.map((i) => dying(t, blowAt(i) + FLIGHT, blowAt(i) + FLIGHT + 0.12)))
  const glad = seg(t, 0.6, 0.93)

  backdrop(S, P, 0.35, '#1a0410')
  Kit.whole(S, P, 110 - 3 * pushed, {
    pose: t < 0.3 ? 'reach' : 'open',
    v: { ...Kit.unarmed(P), closed: glad > 0.3, blush: glad > 0.3, mouth: glad > 0 ? 'open' : undefined },
  })
  greatsword(S, 146, FLOOR - lerp(10, 92, eOut(seg(t, 0.05, 0.35))))
  Kit.hexShield(g, 116, 136, 82 * shield, 0.7 * seg(t, 0.3, 0.45), T, '#ff9ac8')
  shockRing(g, '#ff9ac8', 2, 116, 136, 82 * shield, (0.4 + 0.6 * pushed) * shield)
  // Each of the three throws twice, but for the last.
  const edge = stageEdges(g)[1]
  for (const [i, [aside, y, s]] of DEVILS.entries()) {
    const second = t > blowAt(i) + FLIGHT && blows.includes(i + 3)
    const n = second ? i + 3 : i
    const hand = devil(
      S,
      { x: edge - aside, y },
      s,
      eased(t, 0.1 + 0.08 * i, 0.35 + 0.08 * i),
      seg(t, blowAt(n) - 0.08, blowAt(n) + 0.04),
    )
    if (t > 0.3 + 0.08 * i) blow(g, t, n, hand)
  }
  for (let i = 0; i < 6 && glad > 0; i++) {
    const risen = (0.9 * T + i / 6) % 1
    const aside = (i % 2 ? 1 : -1) * (22 + 18 * hx(i, 1, 5))
    Kit.heartFx(g, 120 + aside + 3 * Math.sin(5 * T + i), 112 - 70 * risen, 4, glad * cl(2 - 2 * risen))
  }
}

export const rageploUlt = {
  ult: {
    line: 'Все удары — мне! Будьте добры!',
    side: 'l',
    v: { blush: true },
    d: 1.45,
    team: 'shield',
    sfx: [
      [0.1, 'swing'],
      [0.4, 'shield'],
      [0.65, 'hit'],
      [0.85, 'hit'],
      [1.05, 'crit'],
    ],
    act: takeEveryBlow,
  },
} satisfies Partial<Kit.HeroFilms>
