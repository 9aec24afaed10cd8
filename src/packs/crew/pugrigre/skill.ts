// Pugrigre steals, binds and passes life on.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { GOLD, GREEN } from './ultimate.ts'

const { arc, backdrop, breath, chestOf, dazzle, during, dying, eased, ell, helpedAlly, lerp, lighter, line } = Kit
const { mainFoe, mateOf, mote, path, placed, poly, rect, reeling, rgba, seg, shine, slack, standing, star5, thrown } = Kit
const { vignette, waning } = Kit

function stealThePouch(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const main = mainFoe(P)

  backdrop(S, P, 0.5, '#0a1008')
  reeling(S, P, 0.3)
  const hand = standing(S, P, 84, 0.78, { pose: t < 0.62 ? 'reach' : 'raise', v: t > 0.62 ? { mood: 'sly' } : undefined })
  const { x, y } = thrown(chestOf(main), hand, eased(t, 0.32, 0.55), 30)
  shine(g, hand.x, hand.y, 18, GREEN, seg(t, 0, 0.25) * waning(t, 0.3, 0.4))
  if (during(t, 0.28, 0.36)) dazzle(g, '#ffffff', 0.4)
  if (t >= 0.32) {
    placed(g, x, y, 0, 1.9, () => {
      ell(g, '#8a5a3a', 0, 2, 7, 6)
      poly(g, '#8a5a3a', [0, -2, -5, -9, 5, -9])
      rect(g, '#c08a50', -4, -5, 8, 2)
      ell(g, '#e0c060', 0, -4, 1.5, 1.5)
    })
    // It was open.
    for (let i = 0; i < 9; i++) {
      const fallen = seg(t, 0.34 + 0.03 * i, 0.75 + 0.03 * i)
      const from = thrown(chestOf(main), hand, i / 9, 30)
      if (during(fallen, 0, 1))
        ell(g, i % 2 ? GOLD : '#c89030', from.x, from.y + 74 * fallen ** 2, 3 * Math.abs(Math.cos(9 * t + i)) + 0.5, 3)
    }
  }
  for (let i = 0; i < 3; i++) breath(g, main.x + 0.4 * main.s + 6 * i, main.y - 0.7 * main.s - 7 * i, seg(t, 0.45, 0.7))
  if (t >= 0.6) star5(g, hand.x + 9, hand.y - 12, 5 + Math.sin(20 * T), 6 * T, '#fff0b0')
  vignette(g, 0.35)
}

function throwTheRope(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t } = S
  const rope = '#c8a070'
  const main = mainFoe(P)
  const body = chestOf(main)
  const tight = eased(t, 0.35, 0.6)

  backdrop(S, P, 0.5, '#0a1008')
  // Half of each coil lies behind the body.
  const coils = (near: boolean): void => {
    for (let i = -2; i <= 2 && t >= 0.35; i++)
      for (const [col, w] of [
        ['#4a2c14', 6],
        [rope, 3.5],
      ] as const)
        placed(g, main.x + 7, body.y + 9 * i, 0.08 * i, 1, () =>
          arc(g, col, w, 0, 0, lerp(0.5, 0.28, tight) * main.s, 6, near ? 0 : Math.PI, near ? Math.PI : 2 * Math.PI),
        )
  }
  coils(false)
  reeling(S, P, 0.36, 0.62)
  coils(true)
  const hand = standing(S, P, 84, 0.74, { pose: t < 0.06 ? 'raise' : t < 0.35 ? 'strike' : 'push' })
  if (t < 0.35) slack(g, rope, 2, hand, { x: (hand.x + body.x) / 2, y: 54 }, thrown(hand, body, eased(t, 0.05, 0.35)))
  if (t >= 0.35) line(g, rope, 2, hand.x, hand.y, body.x, body.y)
  if (t > 0.6)
    placed(g, main.x + 2, body.y, 0.06 * Math.sin(30 * t) * waning(t, 0.62, 0.85), 2 * eased(t, 0.6, 0.72), () => {
      poly(g, '#d04050', [-9, -6, 9, 6, 9, -6, -9, 6])
      path(g, '#d04050', 2, [-4, 11, 0, 0, 5, 11])
      ell(g, '#a02030', 0, 0, 2.5, 2.5)
    })
  vignette(g, 0.35)
}

function passLifeOn(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const life = '#60ff90'
  const x = mateOf(P).self ? 120 : 150
  const twitch = 2 * Math.sin(50 * T) * dying(t, 0.65, 0.85)
  const flow = seg(t, 0.25, 0.65)
  const left = waning(t, 0.6, 0.75)

  backdrop(S, P, 0.5, '#081408')
  const mate = helpedAlly(S, P)
  const hand = standing(S, P, x + twitch / 2, 0.67, {
    // It was his own, though.
    pose: t < 0.05 ? 'proud' : t < 0.66 ? 'reach' : 'kneel',
    flip: mate.x < x,
    v: { ...Kit.unarmed(P), ...(t > 0.66 && { closed: true, mood: 'smile' }) },
  })
  shine(g, hand.x, hand.y, 10 * seg(t, 0.05, 0.25), life, 1)
  if (flow > 0) {
    lighter(g, () => line(g, rgba(life, 0.35 * left), 4, hand.x, hand.y, mate.x, mate.y))
    for (let i = 0; i < 6; i++) {
      const way = (2 * flow + i / 6) % 1
      mote(g, thrown(hand, mate, way, 4 * Math.sin(12 * T + 2 * i)), 1.5, life, '#e0ffe8', left)
    }
    shine(g, mate.x, mate.y, 24 * flow, life, waning(t, 0.65, 0.85))
  }
  vignette(g, 0.35)
}

export const pugrigreSkill = {
  skill: {
    line: 'Ой, это ваше?',
    d: 0.85,
    sfx: [
      [0.02, 'whoosh'],
      [0.32, 'snap'],
    ],
    act: stealThePouch,
  },
  cuts: {
    bind: {
      line: 'Само завязалось!',
      d: 0.9,
      sfx: [
        [0.02, 'whoosh'],
        [0.4, 'debuff'],
      ],
      act: throwTheRope,
    },
    drain: {
      from: 150,
      line: 'Держи, не моё.',
      d: 0.85,
      sfx: [
        [0.02, 'tech'],
        [0.36, 'heal'],
      ],
      act: passLifeOn,
    },
  },
} satisfies Partial<Kit.HeroFilms>
