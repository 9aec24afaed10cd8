// Grorax only gathers for her one spell.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, ell, lerp } = Kit
const { lightBeam, line, seg, shine, standing, thrown, vignette, without } = Kit

function gatherTheBlast(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const tip = { x: 166, y: 64 }
  const gathered = seg(t, 0.2, 0.85)

  backdrop(S, P, 0.55 + 0.25 * gathered, '#140404')
  shine(g, 146, 130, 90, '#ff4020', 0.3 * gathered)
  standing(S, P, 140, 0.8, { rot: 0.01 * Math.sin(8 * T), v: without(P, 'mstaff') })
  line(g, '#6a4a3a', 3, 154, 186, tip.x, tip.y)
  for (let i = 0; i < 26 && gathered > 0; i++) {
    const phase = (1.6 * gathered + i / 26) % 1
    const way = 120 * (1 - phase)
    const at = { x: tip.x + way * Math.cos(2.4 * i), y: tip.y + 0.7 * way * Math.sin(2.4 * i) }
    lightBeam(g, '#ff5040', 2, at, thrown(at, tip, 0.1), 0.8 * phase)
  }
  shine(g, tip.x, tip.y, lerp(6, 24, gathered), '#ff4020', lerp(0.5, 1, gathered))
  ell(g, '#ffd0c0', tip.x, tip.y, 2 + 2 * gathered, 2 + 2 * gathered)
  shine(g, 135, 117, 6, '#ff3020', seg(t, 0.6, 0.75))
  vignette(g, 0.5)
}

export const groraxSkill = {
  skill: {
    line: 'Тучи сгущаются...',
    d: 1,
    sfx: [
      [0.02, 'tech'],
      [0.4, 'glint'],
      [0.8, 'rumble'],
    ],
    act: gatherTheBlast,
  },
} satisfies Partial<Kit.HeroFilms>
