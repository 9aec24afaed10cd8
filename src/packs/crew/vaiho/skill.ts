// Vaiho: one ally gets a shot from across the room.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { DOSE } from './ultimate.ts'

const { backdrop, crossMark, during, eOut, helpedAlly, line, path, placed, rect, seg, shine } = Kit
const { sparks, standing, syringe, thrown, vignette } = Kit

/** Its foot is at the point. */
function crutch(g: Context): void {
  for (const [col, w] of [
    ['#3a1c0c', 6],
    ['#d08a4a', 3.5],
  ] as const) {
    line(g, col, w, 0, 0, 0, -26)
    path(g, col, w, [0, -26, -5, -36, -5, -66, 5, -66, 5, -36, 0, -26])
    line(g, col, w, -5, -46, 5, -46)
  }
  rect(g, '#f0e8dc', -10, -70, 20, 6)
}

function giveAShot(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const flown = eOut(seg(t, 0.28, 0.5))
  const healed = eOut(seg(t, 0.45, 0.6))
  const left = 1 - seg(t, 0.75, 0.9)

  backdrop(S, P, 0.5, '#06140a')
  const pose = t < 0.28 ? 'raise' : t < 0.55 ? 'strike' : 'proud'
  const point = standing(S, P, 84, 0.76, { pose })
  const { x } = Kit.mateOf(P)
  shine(g, x, 136, 90 * healed, DOSE, 0.5 * left)
  crossMark(g, x, 140, 50 * healed, '#1a8a48', 0.9 * left)
  crossMark(g, x, 140, 45 * healed, '#9affb8', 0.9 * left)
  const patient = helpedAlly(S, P, 'cheer')
  // Nobody needs it any more.
  const tossed = seg(t, 0.46, 0.88)
  const at = thrown({ x: x + 38, y: 180 }, { x: x + 52, y: 230 }, tossed, 100)
  placed(g, at.x, at.y, 0.12 + 9 * tossed, 0.8, () => {
    g.translate(0, 35)
    crutch(g)
  })
  placed(g, point.x, point.y, t < 0.28 ? -1.1 : 0.1, 0.46, () => syringe(g, 1 - 0.8 * flown))
  if (t < 0.3 && Math.sin(30 * T) > 0) shine(g, point.x, point.y, 6, '#ffffff', 1)
  for (let i = 0; i <= 5 && during(t, 0.28, 0.5); i++) {
    const { x, y } = thrown(point, patient, Math.max(0, flown - 0.06 * i), 30)
    shine(g, x, y, i ? 5 : 12, DOSE, 1 - 0.15 * i)
  }
  if (healed > 0) {
    sparks(g, T, patient.x, patient.y, 12, 2, DOSE, 34)
  }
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
