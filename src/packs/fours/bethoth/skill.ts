// Bethoth opens the record, binds the accused and writes it down.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { arc, backdrop, burstOn, chestOf, eased, lerp, lightBeam, mainFoe } = Kit
const { placed, poly, rect, felling, rgba, seg, shine, standing, vignette, waning } = Kit

/** The court's book, which opens and is written in. */
const record = Kit.prop((g, { open, written }: { open: number; written: number }) => {
  const [leather, gold, paper, fold, ink] = ['#7a2c34', '#d8b060', '#f4ecd8', '#d0c0a0', '#3a2028']
  rect(g, leather, -15 * open - 1, -10, 30 * open + 2, 20)
  for (const side of [-1, 1]) {
    rect(g, paper, side < 0 ? -13 * open : 0, -8.4, 13 * open, 16)
    for (const y of [-10, 7]) rect(g, gold, side < 0 ? -15 * open - 1 : 15 * open - 2, y, 3, 3)
  }
  rect(g, fold, -0.8, -8.4, 1.6, 16)
  if (open < 0.9) return
  for (let row = 0; row < 5; row++) rect(g, fold, -11, -6 + 2.8 * row, 8.6 - 2 * (row % 2), 1.2)
  for (let row = 0; row < 4; row++) if (written > row / 4) rect(g, ink, 2.6, -6 + 2.8 * row, 8.6 - 2.4 * (row % 2), 1.4)
  if (written === 1) Kit.ell(g, '#d03038', 8.6, 5, 2, 2)
  poly(g, '#d03038', [-4, 7, -1.6, 7, -1.6, 13, -2.8, 11.6, -4, 13])
})

function enterTheVerdict(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t } = S
  const main = mainFoe(P)
  const body = chestOf(main)
  const open = eased(t, 0.02, 0.2)
  const closed = eased(t, 0.4, 0.6)
  const gold = rgba('#c0a060', closed * waning(t, 0.8, 0.9))

  backdrop(S, P, 0.55, '#120808')
  felling(S, P, 0.36)
  shine(g, 84, 134, 76, '#c0a060', 0.3)
  const hand = standing(S, P, 80, 0.76, { pose: t < 0.26 ? 'reach' : t < 0.6 ? 'thrust' : 'reach', v: { mood: 'stern' } })
  record(S, hand.x + 4, hand.y - 4, { s: 1.3, open, written: seg(t, 0.62, 0.84) })
  if (t >= 0.3) lightBeam(g, '#ffd0a0', 3, hand, body, waning(t, 0.36, 0.45))
  burstOn(S, 'phys', main, 0.36)
  for (let i = -1; i <= 1; i++) {
    placed(g, body.x, body.y + 12 * i, 0.12 * i + 0.05, 1, () =>
      arc(g, gold, 2, 0, 0, main.s * lerp(0.9, 0.42, closed), 4, -0.6, Math.PI + 0.6),
    )
  }
  vignette(g, 0.35)
}

export const bethothSkill = {
  skill: {
    line: 'Записано: виновен.',
    d: 0.9,
    sfx: [
      [0.02, 'swing'],
      [0.36, 'crit'],
      [0.48, 'debuff'],
    ],
    act: enterTheVerdict,
  },
} satisfies Partial<Kit.HeroFilms>
