// Bredipal brings a chair down on one foe and stitches it to another.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { arc, backdrop, blush, burstOn, chestOf, during, eased, FEET, lerp, lighter, mainFoe, path } = Kit
const { placed, rect, flashing, rgba, seg, shine, slashMark, standing, strokeThrough, thrown, vignette, waning } = Kit

/** Held by the top of its back. */
function chair(g: Context, x: number, y: number, rot: number): void {
  placed(g, x, y, rot, 1.4, () => {
    rect(g, '#6a6a7a', 0, -2, 22, 4)
    rect(g, '#8a8a9a', 0, -4, 4, 8)
    rect(g, '#8a8a9a', 18, -2, 4, 18)
    for (const leg of [-2, 13]) rect(g, '#6a6a7a', 22, leg, 13, 3)
  })
}

function swingAndStitch(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t } = S
  const main = mainFoe(P)
  const other = P.foes.find((one) => one !== main)
  const swing = eased(t, 0.32, 0.42)
  const shy = seg(t, 0.75, 0.95)
  const grip = thrown({ x: 116, y: 150 - 66 * seg(t, 0.02, 0.3) }, { x: 108, y: 148 }, swing)

  backdrop(S, P, 0.55, '#120a06')
  flashing(S, P, 0.6, during(t, 0.4, 0.6))
  shine(g, 84, 134, 76, '#c09060', 0.3)
  chair(g, grip.x - 14 * shy, grip.y + 12 * shy, lerp(-2.2, 0.6, swing))
  standing(S, P, 84, 0.8, { rot: -0.2 * shy })
  if (swing > 0)
    lighter(g, () => arc(g, rgba('#e8e0d0', 0.5 * waning(t, 0.4, 0.55)), 5, 108, 122, 44, 52, -1.7, lerp(-1.7, 0.5, swing)))
  if (other && t > 0.2) {
    const sewn = eased(t, 0.2, 0.4)
    const stitches = Array.from({ length: 11 }, (_, i) => thrown(chestOf(main), chestOf(other), (sewn * i) / 10))
    path(
      g,
      rgba('#e8e0d0', waning(t, 0.8, 0.95)),
      1,
      stitches.flatMap(({ x, y }, i) => [x, y + (i % 2 ? 4 : -4)]),
    )
  }
  slashMark(g, ['#e8e0d0', 7, '#ffffff', 2], strokeThrough(main, 1.1), seg(t, 0.36, 0.42), waning(t, 0.42, 0.58))
  burstOn(S, 'phys', main, 0.4)
  placed(g, 84, FEET, -0.2 * shy, 1, () => blush(g, '#ff7a8a', 0, -118, shy))
  vignette(g, 0.4)
}

export const bredipalSkill = {
  skill: {
    line: 'СИДЕТЬ! Простите.',
    d: 0.95,
    sfx: [
      [0.02, 'swing'],
      [0.4, 'crit'],
      [0.6, 'snap'],
    ],
    act: swingAndStitch,
  },
} satisfies Partial<Kit.HeroFilms>
