// Fytry writes one note in the air.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, BAR, blastOrder, chestOf, during, eIn, ell, flashOf } = Kit
const { FLOOR, foes, hitAll, lerp, lighter, line, LW, mote, poly, ray } = Kit
const { rect, rgba, seg, shine, standing, thrown, vignette, waning, WIDE_SHIFT } = Kit

/** The curtains, drawn back to the edges of the picture. */
function wings(g: Context, sway: number): void {
  const beyond = g._wide ? WIDE_SHIFT : 0
  for (let i = 0; i < 4; i++) {
    const inset = 7 * i - beyond - 2 + sway
    for (const x of [inset, LW - 7 - inset]) rect(g, i % 2 ? '#8a1828' : '#6a1020', Math.round(x), BAR, 7, FLOOR - BAR)
  }
}

/** Its head, stem and flag appear as `k` runs from 0 to 1. */
function quaver(g: Context, { x, y }: Kit.Point, k: number): void {
  const ink = '#c07aff'
  shine(g, x, y - 6, 22, ink, 0.5 * k)
  ell(g, ink, x, y, 5, 3.5, -0.4)
  line(g, ink, 2, x + 4, y, x + 4, y - 18 * seg(k, 0, 0.7))
  ray(g, ink, 3, x + 4, y - 17, 0.8, 10 * seg(k, 0.7, 1))
}

function giveTheNote(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const note = { x: 134, y: 84 }
  const lit = seg(t, 0.02, 0.25)

  backdrop(S, P, 0.7, '#0a0410')
  foes(S, P, { flash: flashOf(P, t, 0.44, 0.04, 0.2) })
  standing(S, P, 84, 0.76)
  lighter(g, () => poly(g, rgba('#fff0d0', 0.2 * lit), [78, BAR, 90, BAR, 84 + 40 * lit, FLOOR, 84 - 40 * lit, FLOOR]))
  wings(g, 2 * Math.sin(3 * T) * waning(t, 0.75, 1))
  ray(g, '#e8e0d0', 1.5, 102, 152, lerp(0.3, -1.1, seg(t, 0.02, 0.2)), 26)
  if (during(t, 0.15, 0.45)) quaver(g, note, seg(t, 0.15, 0.35))
  for (const [i, one] of blastOrder(P).entries()) {
    const flown = seg(t - 0.04 * i, 0.35, 0.45)
    if (flown > 0 && flown < 1) mote(g, thrown(note, chestOf(one), eIn(flown)), 2.5, '#c07aff', '#e0c0ff')
  }
  hitAll(g, P, t, 0.44, 0.04, 'quant')
  vignette(g, 0.45)
}

export const fytrySkill = {
  skill: {
    line: 'Галёрка, тише.',
    d: 1,
    sfx: [
      [0.02, 'strum'],
      [0.44, 'crit'],
    ],
    act: giveTheNote,
  },
} satisfies Partial<Kit.HeroFilms>
