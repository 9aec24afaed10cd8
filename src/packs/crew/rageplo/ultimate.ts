// Rageplo: she plants her sword and takes every blow, with delight.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { angryEyes } from './props.ts'

const { backdrop, cl, dying, eased, ell, eOut, fireTail, FLOOR, hx, lerp } = Kit
const { placed, poly, rect, rgba, seg, shine, shockRing, stageEdges, thrown } = Kit

const FLIGHT = 0.3

/** How far from the stage's right edge the devils stand, at which height their heads are, and their size. */
const DEVILS = [
  [84, 92, 0.72],
  [32, 84, 0.84],
  [50, 136, 0.98],
] as const

const blowAt = (i: number): number => 0.55 + 0.16 * i

/** One of those who have eyes for her alone, with a fist of fire, which they throw at her as `k` runs from 0 to 1. */
function devil(g: Context, { x, y }: Kit.Point, s: number, a: number, k: number): Kit.Point {
  const hand = { x: lerp(-30, -44, eOut(k)), y: lerp(-26, 20, eOut(k)) }
  if (a > 0)
    placed(g, x, y, 0, s, () => {
      const [rim, skin] = [rgba('#a83040', a), rgba('#14080e', a)]
      const limb = (...joints: number[]): void => {
        for (const [col, w] of [
          [rim, 11],
          [skin, 8],
        ] as const)
          Kit.path(g, col, w, joints)
      }
      Kit.path(g, rim, 3, [18, 66, 34, 62, 38, 46, 32, 40])
      poly(g, rim, [28, 42, 33, 32, 37, 43])
      limb(-8, 54, -12, 74, -15, 90)
      limb(8, 54, 13, 74, 12, 90)
      limb(14, 24, 22, 38, 16, 50)
      angryEyes(g, { x: 0, y: 0 }, a)
      limb(-14, 26, lerp(-34, -30, k), lerp(6, 26, k), hand.x, hand.y)
      ell(g, rim, hand.x, hand.y, 6, 6)
    })
  return { x: x + s * hand.x, y: y + s * hand.y }
}

function plantedSword(g: Context, x: number, top: number): void {
  rect(g, '#8a94a8', x - 5, top, 10, FLOOR - top)
  rect(g, '#eef2fa', x - 5, top, 5, FLOOR - top)
  rect(g, '#5a3420', x - 2, top - 22, 4, 18)
  poly(g, '#e8b040', [x - 16, top + 2, x - 12, top - 5, x + 12, top - 5, x + 16, top + 2])
  ell(g, '#e8b040', x, top - 23, 4, 4)
  ell(g, '#d02838', x, top - 2, 2, 2)
}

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
  plantedSword(g, 146, FLOOR - lerp(10, 92, eOut(seg(t, 0.05, 0.35))))
  Kit.hexShield(g, 116, 136, 82 * shield, 0.7 * seg(t, 0.3, 0.45), T, '#ff9ac8')
  shockRing(g, '#ff9ac8', 2, 116, 136, 82 * shield, (0.4 + 0.6 * pushed) * shield)
  // Each of the three throws twice, but for the last.
  const edge = stageEdges(g)[1]
  for (const [i, [aside, y, s]] of DEVILS.entries()) {
    const second = t > blowAt(i) + FLIGHT && blows.includes(i + 3)
    const n = second ? i + 3 : i
    const hand = devil(
      g,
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
