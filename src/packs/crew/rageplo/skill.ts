// Rageplo draws the foes' eyes to her plate. For once her own swing lands, at the second try, and nobody is more surprised.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { impact } from '../../../cine/kit/elements.ts'
import { fiend } from './props.ts'

const { backdrop, blastOn, blush, chestOf, dying, eased, ell, felling, lerp } = Kit
const { mainFoe, placed, poly, rect, rgba, seg, slashMark, standing, star5, thrown } = Kit
const { unarmed, vignette } = Kit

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

/** Where they stand, from the edge and from above. */
const FIENDS = [
  [0, 84],
  [-30, 128],
  [8, 168],
] as const

function stepIntoTheBlows(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const x = lerp(100, 150, eased(t, 0.02, 0.3)) - 14 * seg(t, 0.46, 0.74)
  const flushed = seg(t, 0.65, 0.8)

  backdrop(S, P, 0.55, '#0c0c14')
  standing(S, P, x, 0.8, {
    pose: t < 0.3 ? 'walk' : t < 0.72 ? 'guard' : 'open',
    v: t >= 0.46 ? { closed: true, mouth: 'open' } : undefined,
  })
  // Three spit fire, one after the other. It bursts on her, and she would have more of it.
  for (const [i, [aside, y]] of FIENDS.entries()) {
    const from = { x: (g._wide ? 290 : 258) + aside, y }
    const at = 0.42 + 0.12 * i
    const opened = eased(t - 0.04 * i, 0.12, 0.26)
    const dazed = seg(t, 0.8, 0.9)
    fiend(S, from.x, from.y + 10 * dazed, { s: 0.9, a: opened * (1 - 0.9 * dazed), k: seg(t, at - 0.12, at) })
    const flown = seg(t, at - 0.1, at)
    const hit = { x: x + 24, y: 112 + 14 * i }
    const head = thrown({ x: from.x - 26, y }, hit, flown)
    if (flown > 0 && flown < 1) Kit.fireball(g, T + i, head.x, head.y, 8)
    impact(g, hit.x, hit.y, 34, seg(t, at, at + 0.26), '#ff7a4a', i + 1)
  }
  blush(g, '#ff7a9a', x, 99, flushed)
  for (const side of [-1, 1]) star5(g, x + 18 * side, 68 + 3 * side, 4 * flushed, 4 * T, '#ffb0c8')
  vignette(g, 0.4)
}

export const rageploSkill = {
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
} satisfies Partial<Kit.HeroFilms>
