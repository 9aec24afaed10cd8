// Rageplo draws the foes' eyes to her plate. For once her own swing lands, at the second try, and nobody is more surprised.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, blastOn, blastOrder, blush, chestOf, during, dying, eased, ell, eOut } = Kit
const { lerp, lightBeam, mainFoe, placed, poly, rect, flashing, rgba, seg } = Kit
const { shockRing, slashMark, standing, star5, thrown, unarmed, vignette, waning } = Kit
const HILT = { x: 122, y: 134 }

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
  const rot = t < 0.25 ? lerp(-2.5, -0.2, eOut(seg(t, 0.02, 0.2))) : lerp(-2.5, 0.4, eOut(seg(t, 0.3, 0.42)))
  const left = t > 0.42 ? 1 - seg(t, 0.6, 0.8) : 0
  const edge: Kit.Edge = ['#ffffff', 4, '#ffffff', 1]

  backdrop(S, P, 0.55, '#0c0c14')
  flashing(S, P, 0.6, during(t, 0.42, 0.62))
  placed(g, HILT.x, HILT.y, rot, 1, () => twoHander(g))
  standing(S, P, 104, 0.8, { v: unarmed(P), rot: t < 0.42 ? 0.08 * Math.sin(20 * T) : 0 })
  slashMark(g, edge, [124, 50, 174, 36], 1, 0.5 * dying(t, 0.02, 0.2))
  slashMark(g, edge, [144, 94, chest.x, chest.y], 1.3, left)
  for (const one of blastOrder(P)) {
    if (one !== main) shockRing(g, '#ffe0a0', 2, one.x, chestOf(one).y, 10 + 20 * seg(t, 0.42, 0.6), left)
  }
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
  standing(S, P, x, 0.8)
  rect(g, '#8a8a9a', x + 14, 120, 14, 26)
  rect(g, '#c8c8d8', x + 14, 120, 14, 4)
  rect(g, '#d0b040', x + 20, 126, 3, 17)
  for (let i = 0; i < 5; i++) {
    const flown = eased(t - 0.03 * i, 0.3, 0.5)
    const from = { x: g._wide ? 363 : 310, y: 60 + 26 * i }
    const head = thrown(from, aim, flown)
    const a = flown > 0 ? waning(t, 0.75, 0.9) : 0
    lightBeam(g, '#ff4040', 2, from, head, 0.8 * a)
    placed(g, head.x, head.y, Math.atan2(from.y - aim.y, from.x - aim.x), 1, () =>
      poly(g, rgba('#ff4040', a), [-2, 0, 9, -4, 9, 4]),
    )
  }
  blush(g, '#ff7a9a', x, 99, flushed)
  for (const side of [-1, 1]) star5(g, x + 18 * side, 68 + 3 * side, 4 * flushed, 4 * T, '#ffb0c8')
  vignette(g, 0.4)
}

export const rageploSkill = {
  skill: {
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
