// Vaiho: one ally gets a shot from across the room.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, crossMark, during, eOut, FEET, helpedAlly, lerp } = Kit
const { placed, rect, seg, shine, sparks, standing, syringe, thrown, vignette } = Kit
const DOSE = '#60ff90'

function firstAidBox(g: Context, shut: number): void {
  rect(g, '#5a3a2a', 50, 200, 20, 10)
  placed(g, 50, 200, -1.3 * (1 - shut), 1, () => rect(g, '#8a5a3a', 0, -3, 20, 3))
  crossMark(g, 60, 205, 3, '#ffffff', 1)
}

function giveAShot(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const point = { x: 106, y: FEET - lerp(70, 104, eOut(seg(t, 0, 0.25))) }
  const flown = eOut(seg(t, 0.28, 0.5))
  const healed = eOut(seg(t, 0.45, 0.6))
  const left = 1 - seg(t, 0.75, 0.9)

  backdrop(S, P, 0.5, '#06140a')
  standing(S, P, 84, 0.76)
  const patient = helpedAlly(S, P)
  placed(g, point.x - 6, point.y + 34, -1.4, 0.46, () => syringe(g, 1 - 0.8 * flown))
  if (t < 0.3 && Math.sin(30 * T) > 0) shine(g, point.x, point.y, 6, '#ffffff', 1)
  for (let i = 0; i <= 5 && during(t, 0.28, 0.5); i++) {
    const { x, y } = thrown(point, patient, Math.max(0, flown - 0.06 * i), 30)
    shine(g, x, y, i ? 5 : 12, DOSE, 1 - 0.15 * i)
  }
  if (healed > 0) {
    shine(g, patient.x, patient.y, 34 * healed, DOSE, 0.6 * left)
    crossMark(g, patient.x, patient.y - 10, 11 * healed, '#1a8a48', left)
    crossMark(g, patient.x, patient.y - 10, 8 * healed, '#a0ffc0', left)
    sparks(g, T, patient.x, patient.y, 12, 2, DOSE, 34)
  }
  if (t > 0.65) firstAidBox(g, eOut(seg(t, 0.65, 0.85)))
  vignette(g, 0.35)
}

export const vaihoSkill = {
  skill: {
    line: 'Как комарик!',
    d: 0.9,
    sfx: [
      [0.02, 'tech'],
      [0.42, 'heal'],
    ],
    act: giveAShot,
  },
} satisfies Partial<Kit.HeroFilms>
