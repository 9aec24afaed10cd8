// Trikeshal: his frozen fist raises spikes under one foe.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, burstOn, chestOf, crystal, during, eOut, FEET } = Kit
const { hexShield, hx, lerp, lighter, mainFoe, reeling } = Kit
const { seg, shine, slashMark, snowfall, standing, vignette } = Kit
const ICE = '#8adfff'

function frozenPunch(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const main = mainFoe(P)
  const step = eOut(seg(t, 0.25, 0.34))
  const x = lerp(76, Math.min(96, main.x - 80), step)
  const lean = 0.1 * step * (1 - seg(t, 0.6, 0.9))
  const fist = { x: x + 20 + 66 * lean, y: 148 }
  const frozen = seg(t, 0, 0.3) * (1 - seg(t, 0.5, 0.65))
  const sprung = eOut(seg(t, 0.34, 0.55))

  backdrop(S, P, 0.5, '#061220')
  snowfall(g, T, 30, 21, { a: 0.5 })
  reeling(S, P, 0.5, during(t, 0.34, 0.55))
  standing(S, P, x, 0.8, { rot: lean })
  shine(g, fist.x, fist.y, 18 * frozen, ICE, 0.8)
  lighter(g, () => {
    for (let i = 0; i < 4; i++) crystal(g, fist.x, fist.y, 13 * frozen, 0.7 * i - 1.3, 0.8)
  })
  slashMark(g, [ICE, 6, '#ffffff', 2], [fist.x, fist.y, main.x, chestOf(main).y], seg(t, 0.28, 0.34), 1 - seg(t, 0.34, 0.48))
  for (let i = 0; i < 7 && sprung > 0; i++) {
    const length = main.s * (0.25 + 0.35 * hx(i, 3, 7)) * sprung
    crystal(g, main.x + 7 * (i - 3), main.y, length, -Math.PI / 2 + 0.25 * (i - 3), 1 - 0.5 * seg(t, 0.75, 0.9))
  }
  burstOn(S, 'ice', main, 0.34)
  hexShield(g, x + 30, FEET - 70, 26, 0.5 * seg(t, 0.6, 0.75) * (1 - seg(t, 0.8, 0.9)), T, ICE)
  vignette(g, 0.35)
}

export const trikeshalSkill = {
  skill: {
    line: 'Без шапки? Зря.',
    d: 0.9,
    sfx: [
      [0.02, 'shield'],
      [0.34, 'crit'],
      [0.66, 'snap'],
    ],
    act: frozenPunch,
  },
} satisfies Partial<Kit.HeroFilms>
