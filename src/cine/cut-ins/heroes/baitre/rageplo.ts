// Rageplo: she plants her sword and takes every blow, with delight.
// For once her own swing lands, at the second try, and nobody is more surprised.
// Her skill draws the foes' eyes to her plate.
import type { Context } from '../../../../art/canvas.ts'
import * as Kit from '../../kit.ts'

const { backdrop, blastOn, blush, chestOf, cl, dying, eased, ell, eOut, felling, fireTail, FLOOR, hx, lerp, lightBeam } = Kit
const { mainFoe, placed, poly, rect, rgba, seg, shine, shockRing, slashMark, stageEdges, standing, star5, thrown } = Kit
const { unarmed, vignette, waning } = Kit
const FLIGHT = 0.3
/** How far from the stage's right edge the devils stand, at which height their heads are, and their size. */
const DEVILS = [
  [84, 92, 0.72],
  [32, 84, 0.84],
  [50, 136, 0.98],
] as const
const blowAt = (i: number): number => 0.55 + 0.16 * i

/** Somebody in the dark who has eyes for her alone. */
function angryEyes(g: Context, at: Kit.Point, a: number): void {
  if (a <= 0) return
  for (const [col, more] of [
    ['#7a2430', 1.5],
    ['#14080e', 0],
  ] as const) {
    const body = rgba(col, a)
    ell(g, body, at.x, at.y + 40, 24 + more, 30 + more)
    for (const side of [-1, 1])
      poly(g, body, [
        at.x + 4 * side,
        at.y - 8 - more,
        at.x + (19 + more) * side,
        at.y - 22 - more,
        at.x + (13 + more) * side,
        at.y + 2,
      ])
    ell(g, body, at.x, at.y, 15 + more, 13 + more)
  }
  shine(g, at.x, at.y, 20, '#ff3030', 0.6 * a)
  for (const side of [-1, 1]) {
    const [x, y] = [at.x + 7 * side, at.y]
    poly(g, rgba('#ffd0b0', a), [x - 5 * side, y + 2, x + 5 * side, y - 4, x + 3 * side, y + 3])
  }
}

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

function twoHander(g: Context): void {
  poly(g, '#c8c8d8', [6, -3, 52, -3, 60, 0, 52, 3, 6, 3])
  rect(g, '#ffffff', 6, -3, 46, 2)
  rect(g, '#d0b040', -4, -2, 8, 4)
  rect(g, '#d0b040', 4, -7, 3, 14)
}

function landABlow(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const main = mainFoe(P)
  const chest = chestOf(main)
  const left = t > 0.42 ? 1 - seg(t, 0.6, 0.8) : 0
  const edge: Kit.Edge = ['#ffffff', 4, '#ffffff', 1]

  backdrop(S, P, 0.55, '#0c0c14')
  felling(S, P, 0.42)
  const down = Kit.during(t, 0.08, 0.24) || Kit.during(t, 0.38, 0.72)
  const pose = t > 0.72 ? 'proud' : down ? 'strike' : 'raise'
  const hand = standing(S, P, 92, 0.8, { v: { ...unarmed(P), ...(down && { mouth: 'open' }) }, pose })
  placed(g, hand.x, hand.y, t > 0.72 ? 1.25 : down ? 0.2 : -2.5, 1, () => twoHander(g))
  slashMark(g, edge, [124, 50, 174, 36], 1, 0.5 * dying(t, 0.02, 0.2))
  slashMark(g, edge, [144, 94, chest.x, chest.y], 1.3, left)
  blastOn(S, P, 'phys', [0.42, 1.1], [0.48, 0.7])
  if (t > 0.65) {
    for (let i = 0; i < 3; i++) {
      const angle = (2 * Math.PI * i) / 3 + 6 * T
      star5(g, 104 + 14 * Math.cos(angle), 64 + 5 * Math.sin(angle), 3, 0, '#fff0b0')
    }
    for (const cheek of [98, 110]) ell(g, rgba('#ff7a9a', 0.6 * seg(t, 0.65, 0.95)), cheek, 97, 3, 1.5)
  }
  vignette(g, 0.35)
}

function stepIntoTheBlows(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const x = lerp(100, 150, eased(t, 0.02, 0.3))
  const aim = { x: x + 40, y: 124 }
  const flushed = seg(t, 0.65, 0.8)

  backdrop(S, P, 0.55, '#0c0c14')
  standing(S, P, x, 0.8, {
    pose: t < 0.3 ? 'walk' : t < 0.5 ? 'guard' : 'open',
    v: t >= 0.5 ? { closed: true, mouth: 'open' } : undefined,
  })
  for (let i = 0; i < 5; i++) {
    const flown = eased(t - 0.03 * i, 0.3, 0.5)
    const from = { x: (g._wide ? 318 : 284) - 22 * (i % 2), y: 72 + 25 * i }
    const head = thrown(from, aim, flown)
    const a = flown > 0 ? waning(t, 0.75, 0.9) : 0
    lightBeam(g, '#ff4040', 2, from, head, 0.8 * a)
    const opened = eased(t - 0.03 * i, 0.16, 0.28) * waning(t, 0.8, 0.9)
    angryEyes(g, from, opened)
    placed(g, head.x, head.y, Math.atan2(from.y - aim.y, from.x - aim.x), 1, () =>
      poly(g, rgba('#ff4040', a), [-2, 0, 9, -4, 9, 4]),
    )
  }
  blush(g, '#ff7a9a', x, 99, flushed)
  for (const side of [-1, 1]) star5(g, x + 18 * side, 68 + 3 * side, 4 * flushed, 4 * T, '#ffb0c8')
  vignette(g, 0.4)
}

export const rageplo: Kit.HeroFilms = {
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
  skill: {
    from: 144,
    line: 'Сюда, пожалуйста!',
    d: 0.9,
    sfx: [
      [0.02, 'step'],
      [0.4, 'shield'],
    ],
    act: stepIntoTheBlows,
  },
  cuts: {
    ecstasy: {
      line: 'Ой! Я что, попала?!',
      enhanced: true,
      d: 0.95,
      sfx: [
        [0.02, 'swing'],
        [0.3, 'swing'],
        [0.42, 'crit'],
      ],
      act: landABlow,
    },
  },
}
