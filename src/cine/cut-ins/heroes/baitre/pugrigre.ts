// Pugrigre: his luck reaches into the foes' pockets and comes back with a sword.
// His skills steal, bind and pass life on.
import type { Context } from '../../../../art/canvas.ts'
import * as Kit from '../../kit.ts'

const { arc, backdrop, breath, chestOf, dazzle, during, dying, eased, eIn, ell, eOut, helpedAlly, lerp, lighter, line } = Kit
const { mainFoe, mateOf, mote, path, placed, poly, rect, reeling, rgba, seg, shine, slack, standing, star5, thrown } = Kit
const { vignette, waning } = Kit
const GREEN = '#9affb0'
const GOLD = '#ffe080'
const HOME = 62

function loot(g: Context, x: number, y: number, rot: number): void {
  shine(g, x, y, 30, GOLD, 0.6)
  placed(g, x, y, rot, 1.3, () => {
    poly(g, '#a8b8c8', [-6, -3, 20, -3, 28, 0, 20, 3, -6, 3])
    poly(g, '#f0f6ff', [-6, -3, 20, -3, 28, 0, -6, 0])
    rect(g, '#7a4a24', -18, -2, 10, 4)
    rect(g, '#e8b840', -9, -7, 3, 14)
    ell(g, '#e8b840', -19, 0, 2.5, 2.5)
  })
}

function pickThePocket(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const { feet, tall } = Kit.rowOf(P, 250, 206)
  const aim = { x: (feet[0]?.x ?? 214) - 0.34 * tall, y: 206 - 0.52 * tall }
  const grab = seg(t, 0.5, 0.62)
  const back = eIn(seg(t, 0.62, 0.95))
  const out = eOut(seg(t, 0.08, 0.5)) - back
  const him = {
    s: Kit.WHOLE.s,
    pose: t < 0.1 ? 'stand' : t < 0.62 ? 'thrust' : t < 0.95 ? 'reach' : 'lift',
    v: t >= 0.95 ? { mood: 'sly', mouth: 'open' } : undefined,
  } satisfies Kit.FigureOptions
  const palm = Kit.handOf(S, P.look, HOME, Kit.WHOLE.y, { k: 2, ...him })
  const x = lerp(palm.x, aim.x - 6, out)
  const y = lerp(palm.y, aim.y, out)

  backdrop(S, P, 0.35, '#041a0c')
  // The first of them still has a sword, and then an empty hand.
  for (const [i, home] of feet.entries()) Kit.foe(S, P.foes[i], { ...home, scale: tall / P.foes[i].s, hit: t - 0.5 - 0.04 * i })
  if (t < 0.62) loot(g, aim.x - 2, aim.y - 6, -2.2)
  if (back < 1) Kit.speedLines(g, -T, aim.x, aim.y, 34, '#c8ffd8', 0.6 * (1 - back), 30)
  if (out > 0) {
    lighter(g, () => line(g, rgba(GREEN, 0.7), 2, palm.x, palm.y, x, y))
    Kit.stealHand(g, x, y, 1.4, 1, GREEN)
  }
  shine(g, aim.x, aim.y, 60 * grab, '#ffffff', 0.8 * (1 - seg(t, 0.56, 0.72)))
  if (t > 0.5 && t < 0.75) Kit.sparks(g, T, aim.x, aim.y, 18, 3, GOLD, 50)
  Kit.flash(g, '#041a0c', 0.15 * seg(t, 0.8, 1))
  const hand = Kit.acted(S, P, HOME, Kit.WHOLE.y, him)
  if (t >= 0.95) {
    // It suits his hand.
    shine(g, hand.x, hand.y - 16, 60, GOLD, 0.6 * dying(t, 0.95, 1.45))
    loot(g, hand.x + 2, hand.y - 6, -0.9)
    // Whose was it?
    const wonders = Kit.eased(t, 1, 1.15)
    if (feet.length)
      placed(g, feet[0].x - 4, 206 - tall - 16, 0.1 * Math.sin(9 * T), wonders, () => {
        ell(g, '#0c3020', 0, 0, 13, 13)
        ell(g, '#fff6d8', 0, 0, 11, 11)
        arc(g, '#c83020', 3, 0, -3, 4, 4, -2.9, 1.2)
        line(g, '#c83020', 3, 1, 0, 0, 3)
        rect(g, '#c83020', -1.5, 5, 3, 3)
      })
    Kit.sparks(g, T, hand.x, hand.y - 20, 16, 5, GOLD, 40)
  } else if (t >= 0.62) loot(g, lerp(aim.x, hand.x, back), lerp(aim.y, hand.y, back) - 30 * Math.sin(Math.PI * back), 7 * back)
}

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

export const pugrigre: Kit.HeroFilms = {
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
}
