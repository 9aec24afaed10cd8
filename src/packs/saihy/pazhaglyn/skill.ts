// Pazhaglyn breaks a card, and one of his three doubles steps out of it.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, BAR, blastOn, bosy, burstOn, chestOf, crackle, during, eIn, felling, hx, mainFoe, mote, ragefleth } = Kit
const { rageflethCard, ray, rgba, seg, shine, slashMark, sparks, standing, thrown, vignette, waning, zushin } = Kit

function callPofleflyl(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const main = mainFoe(P)
  const there = seg(t, 0.3, 0.38)
  const x = main.x - 46
  const down = eIn(seg(t, 0.32, 0.5))

  backdrop(S, P, 0.55, '#08081a')
  // It comes down beside the foe, and the lightning with its blade.
  if (t > 0.3) {
    shine(g, x, 120, 80, '#6a9aff', 0.5 * there)
    Kit.shadow(g, x, 166, 54 * down)
    ragefleth(g, 'pofleflyl', x, Kit.lerp(60, 166, down), 100, there)
    if (during(t, 0.42, 0.74)) {
      crackle(S, '#e0c0ff', 3, { x: x + 10, y: BAR }, { x: x + 22, y: 88 })
      crackle(S, '#e0c0ff', 4, { x: x + 22, y: 88 }, chestOf(main), 3)
    }
  }
  felling(S, P, 0.5)
  shine(g, 80, 134, 76, '#6a9aff', 0.3)
  standing(S, P, 72, 0.76, Kit.breakingCard(t, 0.25))
  rageflethCard(g, 106, 114, t, 0.25)
  burstOn(S, 'elec', main, 0.5)
  if (t > 0.5) sparks(g, T, main.x, main.y - 10, 16, 6, '#9ac0ff', 50)
  vignette(g, 0.4)
}

function callZushin(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const there = seg(t, 0.3, 0.4) * waning(t, 0.75, 0.9)
  const y = 184 + 3 * Math.sin(8 * T)

  backdrop(S, P, 0.5, '#061428')
  felling(S, { ...P, u: { ...P.u, elem: 'ice' } }, 0.5)
  standing(S, P, 72, 0.78, Kit.breakingCard(t, 0.25))
  if (rageflethCard(g, 106, 114, t, 0.25)) zushin(g, 124, y, 1.4, there)
  if (during(t, 0.38, 0.5))
    mote(g, thrown({ x: 138, y: 160 }, chestOf(mainFoe(P)), eIn(seg(t, 0.38, 0.5))), 4, '#bfefff', '#ffffff')
  blastOn(S, P, 'ice', [0.5, 1], [0.56, 0.7])
  if (t > 0.72) ray(g, rgba('#f0f8ff', there), 4, 137, y - 20, 0.5 * Math.sin(30 * T) - 0.9, 14)
  vignette(g, 0.35)
}

function callBosy(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t } = S
  const targets = P.foes.length ? Array.from({ length: 6 }, (_, i) => P.foes[Math.floor(hx(i, 3, 7) * P.foes.length)]) : []
  const landsAt = (i: number): number => 0.32 + 0.08 * i
  const target = during(t, 0.3, 0.82) ? targets[Math.min(5, Math.floor((t - 0.3) / 0.08))] : undefined

  backdrop(S, P, 0.55, '#100a14')
  felling(S, { ...P, u: { ...P.u, elem: 'phys' } }, ...targets.map((_, i) => landsAt(i)))
  standing(S, P, 72, 0.78, Kit.breakingCard(t, 0.22))
  if (rageflethCard(g, 106, 114, t, 0.22)) {
    const x = target ? target.x - 34 : 128
    Kit.shadow(g, x, 184, 34)
    bosy(g, x, 184 - (target ? 9 * Math.abs(Math.sin((Math.PI * (t - 0.3)) / 0.08)) : 0), 1.1, seg(t, 0.25, 0.32))
  }
  for (const [i, one] of targets.entries()) {
    const since = t - landsAt(i)
    const { x, y } = chestOf(one)
    const angle = 1.6 * hx(i, 5, 2) - 0.8
    const [dx, dy] = [0.7 * one.s * Math.cos(angle), 0.7 * one.s * Math.sin(angle)]
    slashMark(g, ['#ffffff', 2, '#ffffff', 2], [x - dx, y - dy, x + dx, y + dy], seg(since, 0, 0.05), waning(since, 0.05, 0.2))
    burstOn(S, 'phys', one, landsAt(i), 0.6, i)
  }
  vignette(g, 0.4)
}

export const pazhaglynSkill = {
  skill: {
    line: 'Пофлефлил!',
    d: 0.95,
    sfx: [
      [0.02, 'glint'],
      [0.3, 'snap'],
      [0.5, 'crit'],
    ],
    act: callPofleflyl,
  },
  cuts: {
    zushin: {
      line: 'Зушин, твой выход!',
      d: 0.9,
      sfx: [
        [0.02, 'glint'],
        [0.3, 'snap'],
        [0.5, 'crit'],
      ],
      act: callZushin,
    },
    bosy: {
      line: 'Боси, все шесть!',
      d: 1.05,
      sfx: [
        [0.02, 'glint'],
        [0.3, 'swing'],
        [0.5, 'hit'],
        [0.7, 'crit'],
      ],
      act: callBosy,
    },
  },
} satisfies Partial<Kit.HeroFilms>
