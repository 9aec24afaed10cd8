// Grorax only gathers for her one spell.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, ell, eOut, lerp } = Kit
const { lightBeam, line, seg, shine, standing, thrown, vignette, without } = Kit

function gatherTheBlast(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t } = S
  const gathered = seg(t, 0.2, 0.85)

  backdrop(S, P, 0.55 + 0.25 * gathered, '#140404')
  shine(g, 146, 130, 90, '#ff4020', 0.3 * gathered)
  // Clouds draw together over her.
  for (let i = 0; i < 12; i++) {
    const aside = (i % 2 ? 1 : -1) * (20 + 15 * i + 130 * (1 - eOut(gathered)))
    for (const [j, grey] of ['#6a4a58', '#4a3644', '#342634'].entries())
      ell(g, grey, 160 + aside + 9 * j, 54 - 7 * j + 6 * ((5 * i) % 3), 30 - 5 * j, 9 + ((3 * i) % 5))
  }
  // Circles rise round her, and the wind with them.
  for (let i = 0; i < 4; i++) {
    const up = eOut(seg(t, 0.12 + 0.16 * i, 0.5 + 0.16 * i))
    Kit.runeCircle(
      g,
      140,
      212 - 34 * i * up,
      74 - 10 * i,
      17 - 2 * i,
      (i % 2 ? -3 : 3) * t,
      i % 2 ? '#ff6a5a' : '#ffb070',
      0.8 * up,
    )
  }
  Kit.embers(g, S.T, 40, 23, 60, 220, 212, '#ff8a4a')
  const hand = standing(S, P, 140, lerp(0.84, 0.94, gathered), {
    pose: t < 0.12 ? 'proud' : t < 0.6 ? 'raise' : 'lift',
    v: { ...without(P, 'mstaff'), ...(t > 0.5 && { mouth: 'open' }) },
  })
  const tip = { x: hand.x + 12, y: hand.y - 38 }
  line(g, '#6a4a3a', 3, hand.x - 16, hand.y + 62, tip.x, tip.y)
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
    from: 144,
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
