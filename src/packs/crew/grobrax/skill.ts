// Grobrax with the bat: a batter's swing at the foes.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { STAR, TRAIL, WHITE } from './ultimate.ts'

const { arc, backdrop, eOut, FLOOR, hero, hx, lerp, lighter, rgba, ring, seg, star5 } = Kit

function battersSwing(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const main = Kit.mainFoe(P)
  const x = lerp(66, Math.min(96, main.x - 80), eOut(seg(t, 0.3, 0.42)))
  const swing = eOut(seg(t, 0.38, 0.5))
  const after = seg(t, 0.75, 1)
  const cocked = -2.3
  const swung = lerp(cocked, 0.4, swing)

  backdrop(S, P, 0.55, '#08060e')
  Kit.foes(S, P, { flash: Kit.flashOf(P, t, 0.48, 0.04, 0.2) })
  if (t > 0.3 && t < 0.5) Kit.speedLines(g, T, main.x, main.y - 30, 26, WHITE, 0.35, 50)
  Kit.bat(g, x + 6, 122, lerp(swung, -2, eOut(after)))
  hero(S, P, x, 214, { s: 0.76, rot: 0.12 * swing - 0.1 * eOut(after) })
  Kit.hitAll(g, P, t, 0.48, 0.04, 'phys')
  lighter(g, () => {
    if (swing > 0) arc(g, rgba(TRAIL, 0.6 * (1 - seg(t, 0.45, 0.7))), 6, x + 6, 122, 50, 50, cocked, swung)
    const k = seg(t, 0.48, 0.8)
    if (k > 0) ring(g, rgba(WHITE, 1 - k), 2, main.x, main.y - 0.4 * main.s, lerp(10, 100, k))
  })
  if (after > 0) {
    star5(g, x + 30, 94 - 6 * after, 3 + 2 * Math.sin(Math.PI * after), 4 * T, rgba(STAR, 1 - 0.6 * after))
    for (let mote = 0; mote < 10; mote++) {
      const risen = after * (10 + 30 * hx(mote, 2, 8))
      Kit.rect(
        g,
        rgba('#c8c0b0', 0.7 * (1 - after)),
        Math.round(x - 30 + 160 * hx(mote, 1, 8)),
        Math.round(FLOOR - 4 - risen),
        2,
        2,
      )
    }
  }
  Kit.vignette(g, 0.35)
}

export const grobraxSkill = {
  skill: {
    line: 'Моя подача!',
    d: 1,
    sfx: [
      [0.02, 'step'],
      [0.4, 'swing'],
      [0.5, 'crit'],
    ],
    act: battersSwing,
  },
} satisfies Partial<Kit.HeroFilms>
