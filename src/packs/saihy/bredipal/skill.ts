// Bredipal brings a chair down on one foe and stitches it to another.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { arc, backdrop, burstOn, chestOf, eased, felling, lerp, lighter, mainFoe, path, placed, rect, rgba, seg, shine } = Kit
const { standing, thrown, vignette, waning } = Kit

/** Held by the top of its back. */
function chair(g: Context, x: number, y: number, rot: number): void {
  const bars = [
    [-4, -2, 48, 4],
    [22, 16, 22, 4],
    [34, 2, 2, 14],
    [20, -3, 5, 24],
  ] as const
  placed(g, x, y, rot, 1.25, () => {
    for (const [left, top, w, h] of bars) rect(g, '#3c1c0c', left - 1, top - 1, w + 2, h + 2)
    for (const [left, top, w, h] of bars) rect(g, '#c07838', left, top, w, h)
    for (const [left, top, w] of bars) rect(g, '#f0b470', left, top, w, 1)
  })
}

function swingAndStitch(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t } = S
  const main = mainFoe(P)
  const other = P.foes.find((one) => one !== main)
  const swing = eased(t, 0.32, 0.42)
  const shy = seg(t, 0.75, 0.95)

  backdrop(S, P, 0.55, '#120a06')
  felling(S, P, 0.4)
  shine(g, 84, 134, 76, '#c09060', 0.3)
  const pose = t < 0.36 ? 'raise' : t < 0.74 ? 'strike' : 'guard'
  const grip = standing(S, P, 80, 0.74, { pose, v: t >= 0.74 ? { closed: true, blush: true } : { mouth: 'open', mood: 'stern' } })
  if (shy > 0) chair(g, 112, 190, 0.6)
  else chair(g, grip.x, grip.y, lerp(-2.85, 0.3, swing))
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
  // It doesn't survive the blow whole.
  for (let i = 0; i < 14 && t > 0.4; i++) {
    const flown = eased(t, 0.4, 0.85)
    const [x, y] = [
      main.x - 20 + 150 * (Kit.hx(i, 1, 8) - 0.4) * flown,
      main.y - 24 - 110 * Kit.hx(i, 2, 8) * flown + 130 * flown ** 3,
    ]
    placed(g, x, Math.min(y, main.y + 8 * Kit.hx(i, 4, 8)), 9 * flown + i, 1, () => {
      rect(g, '#3c1c0c', -7, -2.5, 14, 5)
      rect(g, '#d08a48', -6, -1.5, 12, 3)
    })
  }
  burstOn(S, 'phys', main, 0.4)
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
