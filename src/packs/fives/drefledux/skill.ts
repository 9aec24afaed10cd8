// Drefledux: he rises from the floor, and seven jets of water strike the foes in turn.
// His skill calls up the waters of his court, and his horns grow.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { billow, STEAM, swoosh } from '../../../cine/kit/elements.ts'

const { arc, backdrop, blastOrder, burstOn, chargePip, chestOf, during, eased, eIn, eOut, FEET, felling, FLOOR } = Kit
const { lerp, lighter, mainFoe, rgba, seg, shine, slashMark, standing, thrown, vignette } = Kit
const { poly } = Kit
const WATER = '#9ae8ff'
const FOAM = '#7affff'

function sevenJets(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t } = S
  const targets = P.foes.length ? blastOrder(P) : [mainFoe(P)]
  const landed = eIn(seg(t, 0.8, 0.92))
  const x = lerp(84, Math.max(96, Math.min(124, mainFoe(P).x - 84)), landed)
  const y = lerp(lerp(FEET, 196, eOut(seg(t, 0.05, 0.3))), FEET, landed)
  const splash = seg(t, 0.88, 1.05)

  backdrop(S, P, 0.6, '#04121a')
  felling(S, P, 0.4)
  shine(g, x, y - 60, 70, FOAM, 0.25 * seg(t, 0.05, 0.3) * (1 - landed))
  const hand = Kit.acted(S, P, x, y, {
    s: 0.68,
    pose: t < 0.06 ? 'pounce' : t < 0.32 ? 'leap' : t < 0.6 ? 'thrust' : t < 0.82 ? 'raise' : 'strike',
  })
  for (let i = 0; i < 3; i++) chargePip(g, 44 + 10 * i, FOAM, 1 - seg(t, 0.15, 0.3))
  for (let i = 0; i < 7; i++) {
    const target = targets[i % targets.length]
    const at = 0.36 + 0.06 * i
    const k = eIn(seg(t, at, at + 0.08))
    const head = thrown(hand, { x: target.x + 3 * (i - 3), y: chestOf(target).y }, k)
    if (k > 0) slashMark(g, [WATER, 3, '#ffffff', 1], [hand.x, hand.y, head.x, head.y], 1, 0.9 * (1 - seg(t - at, 0.08, 0.16)))
    if (during(k, 0, 1)) shine(g, head.x, head.y, 6, FOAM, 0.8)
    burstOn(S, 'imag', target, at + 0.08, 0.6, i)
  }
  if (splash > 0) lighter(g, () => arc(g, rgba(WATER, 1 - splash), 2, 110, 208, 20 + 80 * splash, 4 + 10 * splash))
  vignette(g, 0.45)
}

/** A column of water with foam on its head, so high over the floor. */
function geyser(g: Context, x: number, high: number, T: number): void {
  for (const [i, col] of ['#1a5c92', '#3aa0d4', '#a4e8fa'].entries()) {
    const half = 11 - 3.6 * i
    const left = x - 2 * i
    poly(g, col, [left - half - 5, FLOOR + 10, left - half, FLOOR - high, left + half, FLOOR - high, left + half + 4, FLOOR + 10])
  }
  billow(g, x, FLOOR - high, 19, STEAM, { seed: 1 + 0.4 * Math.floor(8 * T), flat: 0.7 })
}

/** The floor under water up to the row `y`. */
function sea({ g, T }: Kit.CineStage, y: number): void {
  const [left, right] = Kit.stageEdges(g)
  for (const [i, col] of ['#c8f4ff', '#3aa0d4', '#1a5c92'].entries()) {
    const crest: number[] = []
    for (let x = left; x <= right + 8; x += 8)
      crest.push(x, y + 4 * i + 3 * Math.sin(0.09 * x + 5 * T) + 2 * Math.sin(0.23 * x - 3 * T + i))
    poly(g, col, [...crest, right + 8, Kit.LH, left, Kit.LH])
  }
}

function raiseTheWaters(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const risen = eased(t, 0.3, 0.65)

  backdrop(S, P, 0.6, '#04121a')
  shine(g, 150, 140, 90 * risen, '#2a90c0', 0.4)
  // Two rings of water rise round him: their far halves go behind.
  const rings = (from: number): void => {
    for (const [i, r] of [78, 58].entries()) {
      const y = FLOOR - 6 - (8 + 34 * i) * risen + 3 * Math.sin(5 * T + i)
      for (const [j, col] of ['#1c6a9c', '#4ab4dc', '#c8f4ff'].entries()) {
        const along = from + 0.12 * j
        swoosh(g, rgba(col, risen), 11 - 4 * j, 150, y - j, r * risen, 13 * risen, along, from + Math.PI - 0.1 * j)
      }
    }
  }
  rings(Math.PI)
  standing(S, P, 150, 0.74, {
    pose: t < 0.1 ? 'proud' : t < 0.62 ? 'open' : 'thrust',
    v: { closed: t < 0.3, mouth: t > 0.62 ? 'open' : undefined },
  })
  rings(0)
  // At the end the waters stand up where his spear points.
  for (let i = 0; i < 4; i++) {
    const called = eOut(seg(t, 0.6 + 0.05 * i, 0.76 + 0.05 * i)) * (1 - 0.2 * seg(t, 0.85, 1))
    if (called > 0) geyser(g, 216 + 36 * i, 132 * called, T + i)
  }
  sea(S, FLOOR + 6 - 20 * risen)
  for (const side of [-1, 1]) shine(g, 150 + 9 * side, 84, 16 * risen, WATER, 0.8)
  vignette(g, 0.45)
}

export const drefleduxSkill = {
  skill: {
    from: 150,
    line: 'Вода помнит меня.',
    d: 0.9,
    sfx: [
      [0.02, 'splash'],
      [0.4, 'buff'],
    ],
    act: raiseTheWaters,
  },
  cuts: {
    leap: {
      line: 'Прошу с дороги.',
      enhanced: true,
      d: 1.05,
      sfx: [
        [0.02, 'whoosh'],
        [0.34, 'splash'],
        [0.5, 'crit'],
        [0.7, 'hit'],
      ],
      act: sevenJets,
    },
  },
} satisfies Partial<Kit.HeroFilms>
