// Vaiho: one ally gets a shot from across the room.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { DOSE } from './ultimate.ts'

const { backdrop, crossMark, during, eOut, helpedAlly, injector, line, path, rect, seg, shine } = Kit
const { sparks, standing, thrown, vignette } = Kit

/** Its middle is at the point. */
const crutch = Kit.thing((g) => {
  const [wood, dark] = ['#d08a4a', '#7a4420']
  line(g, wood, 4, 0, 32, 0, 8)
  rect(g, '#3a3038', -3, 30, 6, 5)
  path(g, wood, 3.6, [0, 10, -5.4, 0, -5.4, -31])
  path(g, wood, 3.6, [0, 10, 5.4, 0, 5.4, -31])
  line(g, dark, 4, -6, -11, 6, -11)
  for (const hole of [13, 18, 23]) rect(g, dark, -0.8, hole, 1.6, 1.6)
  rect(g, '#f0e8dc', -11, -36, 22, 7)
  rect(g, '#d83a3a', -11, -31, 22, 1.4)
})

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
  crutch(S, at.x, at.y, 0.8, 0.12 + 9 * tossed)
  injector(S, point.x, point.y, { s: 0.46, rot: t < 0.28 ? -1.1 : 0.1, full: 1 - 0.8 * flown })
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
