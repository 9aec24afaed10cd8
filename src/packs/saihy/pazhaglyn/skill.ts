// Pazhaglyn breaks a card, and one of his three doubles steps out of it.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, BAR, blastOn, bosy, burstOn, chestOf, crackle, during, eIn, flashing, hx, lightBeam, mainFoe, mote } = Kit
const { ragefleth, rageflethCard, ray, rgba, seg, sparks, standing, thrown, vignette, waning, zushin } = Kit

function callPofleflyl(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const main = mainFoe(P)
  const there = seg(t, 0.3, 0.42) * waning(t, 0.75, 0.95)

  backdrop(S, P, 0.55, '#08081a')
  flashing(S, P, 0.6, during(t, 0.5, 0.7))
  standing(S, P, 80, 0.74)
  if (rageflethCard(g, 106, 114, t, 0.25)) ragefleth(g, 'pofleflyl', 120, 204, 110, 0.85 * there)
  if (during(t, 0.48, 0.7)) crackle(S, '#e0c0ff', 3, { x: main.x, y: BAR }, chestOf(main))
  burstOn(S, 'elec', main, 0.5)
  if (t >= 0.75) sparks(g, T, 120, 140, 14, 6, '#9ac0ff', 34)
  vignette(g, 0.4)
}

function callZushin(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const there = seg(t, 0.3, 0.4) * waning(t, 0.75, 0.9)
  const y = 184 + 3 * Math.sin(8 * T)

  backdrop(S, P, 0.5, '#061428')
  flashing(S, P, 0.5, during(t, 0.5, 0.7))
  standing(S, P, 80, 0.74)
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
  const hit = targets.some((_, i) => during(t - landsAt(i), 0, 0.06))

  backdrop(S, P, 0.55, '#100a14')
  flashing(S, P, 0.5, hit)
  standing(S, P, 80, 0.74)
  if (rageflethCard(g, 106, 114, t, 0.22))
    bosy(g, target ? target.x - 24 : 124, 204, 1.3, seg(t, 0.25, 0.32) * waning(t, 0.85, 1.05))
  for (const [i, one] of targets.entries()) {
    const since = t - landsAt(i)
    const { x, y } = chestOf(one)
    const angle = 1.6 * hx(i, 5, 2) - 0.8
    const [dx, dy] = [0.7 * one.s * Math.cos(angle), 0.7 * one.s * Math.sin(angle)]
    const from = { x: x - dx, y: y - dy }
    const cut = thrown(from, { x: x + dx, y: y + dy }, seg(since, 0, 0.05))
    if (since > 0) lightBeam(g, '#ffffff', 2, from, cut, waning(since, 0.05, 0.2))
    burstOn(S, 'phys', one, landsAt(i), 0.6, i)
  }
  vignette(g, 0.4)
}

Kit.addFilms('pazhaglyn', {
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
})
