// Vaiho: one ally gets a shot from across the room.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, crossMark, during, eased, ell, SKILL_FEET, helpedAlly, lerp, lighter, line, moveOf, placed, rect, rgba, seg } =
  Kit
const { addGlow, sparks, standing, thrown, vignette } = Kit

const DOSE = '#60ff90'
const LIFTS = moveOf([
  [0, 0, [0, 0], [8, 16], [0, 0], [0, 0]],
  [0, 0, [0, 0], [10, 56, 0.6], [0, 0], [0, 0]],
  [0, 0, [0, 0], [20, 144], [0, 0], [0, 0]],
])

/** With its point up at the place. */
function syringe(g: Context, x: number, y: number, full: number): void {
  line(g, '#ffffff', 1, x, y, x, y + 7)
  rect(g, '#d8e0e8', x - 3, y + 7, 6, 15)
  rect(g, DOSE, x - 2, y + 20 - 11 * full, 4, 11 * full)
  line(g, '#d8e0e8', 1, x, y + 22, x, y + 26)
}

function firstAidBox(g: Context, shut: number): void {
  rect(g, '#5a3a2a', 50, 200, 20, 10)
  placed(g, 50, 200, -1.3 * (1 - shut), 1, () => rect(g, '#8a5a3a', 0, -3, 20, 3))
  crossMark(g, 60, 205, 3, '#ffffff', 1)
}

function giveAShot(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const raised = eased(t, 0, 0.25)
  const held = { x: 106, y: SKILL_FEET - lerp(70, 104, raised) }
  const point = { x: held.x, y: held.y - 14 }
  const flown = eased(t, 0.28, 0.5)
  const healed = eased(t, 0.45, 0.6)
  const left = 1 - seg(t, 0.75, 0.9)

  backdrop(S, P, 0.5, '#06140a')
  standing(S, P, 84, 0.76, { pose: LIFTS[Math.round(2 * raised)] })
  const patient = helpedAlly(S, P)
  syringe(g, point.x, point.y, 1 - flown)
  if (t < 0.3 && Math.sin(30 * T) > 0) addGlow(g, point.x, point.y, 6, '#ffffff', 1)
  for (let i = 5; i >= 0 && during(t, 0.28, 0.5); i--) {
    const { x, y } = thrown(point, patient, Math.max(0, flown - 0.06 * i), 30)
    if (i) ell(g, rgba(DOSE, 1 - 0.16 * i), x, y, 2, 2)
    else addGlow(g, x, y, 12, DOSE, 1)
  }
  if (healed > 0) {
    addGlow(g, patient.x, patient.y, 34 * healed, DOSE, left)
    lighter(g, () => crossMark(g, patient.x, patient.y - 10, 8 * healed, '#a0ffc0', left))
    sparks(g, T, patient.x, patient.y, 12, 2, DOSE, 34)
  }
  if (t > 0.65) firstAidBox(g, eased(t, 0.65, 0.85))
  vignette(g, 0.35)
}

Kit.addFilms('vaiho', {
  skill: {
    line: 'Как комарик!',
    d: 0.9,
    sfx: [
      [0.02, 'tech'],
      [0.42, 'heal'],
    ],
    act: giveAShot,
  },
})
