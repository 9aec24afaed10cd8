// Kusaith's ultimate: she screws up her eyes, and her tail makes brave people of everybody.
import { poseOf } from '../../../art/people/figure/pose.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Fives from '../scenes/kit.ts'

const { eOut, lerp, seg, shine } = Kit

/** When it bends over each of them, and leaves a charm on the chest. */
const VISITS = [0.7, 0.9, 1.1]
const GREEN = ['#0c7c54', '#28c888', '#8cf8c4', '#f0fff8'] as const

const PLACES = [
  [148, 204, 0.54],
  [208, 222, 0.7],
  [276, 206, 0.56],
] as const

/** Brave in three ways. */
const BOLD = [
  poseOf([-6, -6, [-44, 50], [130, 166], [-18, -6], [18, 4]], 'fist up'),
  poseOf([12, -8, [-66, -120], [72, 120], [-36, -26], [42, -4]], 'roars'),
  poseOf([-4, 2, [-46, 52], [46, -52], [-18, -4], [18, 2]], 'arms akimbo'),
]

function looseTheTail(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  Fives.courtYard(g, 190)
  Fives.courtLanterns(g, T, 30)
  if (t < 0.44) {
    // One mustn't look at it. So she doesn't.
    const grown = eOut(seg(t, 0.08, 0.4))
    shine(g, 196, 100, 130, '#30e890', 0.6 * grown)
    Fives.tailSpirit(g, 206, 262, 1.2 + 1.9 * grown, T, grown)
    S.lamp({ at: [210, 90], colour: '#8affc8', reach: 130, shadow: '#04140e', depth: 0.55 })
    S.fig(P.look, ...Kit.closeUp(96 + Math.round(1.4 * Math.sin(60 * t)), { pose: 'guard', v: { closed: true } }))
    return
  }
  const turn = VISITS.findLastIndex((at) => t >= at - 0.12)
  // Its long neck goes from one to the next.
  const from = turn < 1 ? 66 : PLACES[turn - 1]![0] + 22
  const to = turn < 0 ? 66 : PLACES[turn]![0] + 22
  const k = turn < 0 ? 0 : Kit.sm(seg(t, VISITS[turn]! - 0.12, VISITS[turn]! - 0.02))
  const done = seg(t, 1.26, 1.42)
  const x = lerp(lerp(from, to, k), 182, Kit.sm(done))
  Fives.tailSpirit(g, x, 214, lerp(1.5, 2.05, eOut(done)), T, 1)
  S.lamp({ at: [x, 80], colour: '#a0ffd0', reach: 130, shadow: '#04140e', depth: 0.5 })
  const brave = (i: number): number => t - VISITS[i]!
  const mates = Kit.friends(S, P, PLACES, (i) =>
    brave(i) < 0.04
      ? { pose: 'crouch', flip: i > 1, v: { closed: true } }
      : { pose: BOLD[i]!, flip: i > 1, v: { mouth: 'open', mood: 'stern' } },
  )
  for (const [i, { x: mateX, y, s }] of mates.entries()) {
    const since = brave(i)
    if (since < -0.06) continue
    const flown = seg(since, -0.06, 0.04)
    const at = Kit.thrown({ x, y: 84 }, { x: mateX, y: y + 10 * s }, flown)
    Fives.talisman(g, at.x, at.y, flown < 1 ? 6 * flown : 0.08, 1, 0.85 * s)
    if (since < 0) continue
    Kit.impact(g, mateX, y + 10 * s, 50 * s, seg(since, 0, 0.3), '#5affb0', i + 2)
    // They burn, and don't mind.
    for (const side of [-1, 1])
      Kit.flames(g, mateX + 24 * s * side, PLACES[i]![1] + 2, 34 * s, 70 * s * eOut(since / 0.14), T, GREEN, i + side)
  }
  Kit.shadow(g, 46, 212, 46)
  S.fig(P.look, 46, 213, {
    k: 2,
    s: 0.8,
    pose: t < 1.26 ? 'guard' : 'cheer',
    v: t < 1.26 ? { closed: true } : { mouth: 'open', mood: 'smile' },
  })
}

export const kusaithUlt = {
  ult: {
    line: 'Зверь или демон, я всех сокрушу!',
    side: 'l',
    d: 1.5,
    team: 'buff',
    sfx: [
      [0.1, 'whoosh'],
      [0.45, 'ult'],
      [0.9, 'glint'],
      [1.1, 'buff'],
    ],
    act: looseTheTail,
  },
} satisfies Partial<Kit.HeroFilms>
