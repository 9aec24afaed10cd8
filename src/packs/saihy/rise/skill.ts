// Thutuvrak's double reads a foe from head to foot.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, during, eased, foes, lightBeam, lighter, mainFoe, ragefleth, rageflethCard, rect, rgba, ring, seg } = Kit
const { shine, standing, vignette } = Kit

/** The foe's head, as large as she sees it. */
function closeUp(S: Kit.CineStage, P: Kit.SkillProps, open: number): void {
  const { g } = S
  const main = mainFoe(P)
  const [x, y, r] = [main.x - 0.5 * main.s - 24, 88, 27 * open]
  if (!P.foes.length || open <= 0) return
  g.save()
  g.beginPath()
  g.arc(x, y, r, 0, 2 * Math.PI)
  g.clip()
  rect(g, '#2a2010', x - r, y - r, 2 * r, 2 * r)
  shine(g, x, y, 60, '#ffe080', 0.6)
  Kit.foe(S, P.foes.find((one) => one.x === main.x)!, { x: x + 4, y: y + 1.42 * main.s, scale: 1.7, aloft: true })
  // There it is weak.
  const pulse = 1 + 0.25 * Math.sin(22 * S.t)
  ring(g, '#ff3a4a', 2.5, x, y + 4, 9 * pulse)
  shine(g, x, y + 4, 16 * pulse, '#ff3a4a', 0.9)
  g.restore()
  Kit.line(g, '#3a2810', 8, x - 0.72 * r, y + 0.72 * r, x - 1.25 * r, y + 1.25 * r)
  Kit.line(g, '#c89040', 4, x - 0.72 * r, y + 0.72 * r, x - 1.25 * r, y + 1.25 * r)
  ring(g, '#3a2810', 6, x, y, r)
  ring(g, '#ffe080', 3, x, y, r)
  ring(g, '#ffffff', 1, x, y, r - 3)
}

function readTheFoe(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t } = S
  const { x, y, s } = mainFoe(P)
  const read = s * seg(t, 0.32, 0.6)
  const there = seg(t, 0.25, 0.36)

  backdrop(S, P, 0.55, '#141008')
  foes(S, P)
  if (rageflethCard(g, 106, 114, t, 0.22)) {
    shine(g, 116, 140, 56, '#ffe080', 0.45 * there)
    Kit.shadow(g, 112, 190, 44)
    ragefleth(g, 'lanux', 112, 190, 88, there)
  }
  standing(S, P, 72, 0.78, Kit.breakingCard(t, 0.22))
  if (during(t, 0.32, 0.62)) {
    lighter(g, () => rect(g, rgba('#ffe080', 0.15), x - s / 2, y - s, s, read))
    lightBeam(g, '#ffe080', 2, { x: x - s / 2, y: y - s + read }, { x: x + s / 2, y: y - s + read }, 1)
  }
  closeUp(S, P, eased(t, 0.5, 0.64))
  vignette(g, 0.35)
}

export const riseSkill = {
  skill: {
    line: 'Крупный план!',
    d: 0.9,
    sfx: [
      [0.02, 'glint'],
      [0.3, 'scan'],
      [0.6, 'debuff'],
    ],
    act: readTheFoe,
  },
} satisfies Partial<Kit.HeroFilms>
