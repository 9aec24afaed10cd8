// Blipefor sneaks up, swipes like a cat and takes a star.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, burstOn, chestOf, during, eased, ell, FEET, hero, lerp, lightBeam } = Kit
const { mainFoe, flashing, rgba, seg, shine, slashMark, star5, thrown, vignette, waning } = Kit

function swipeAndTake(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const main = mainFoe(P)
  const body = chestOf(main)
  const x = lerp(70, Math.min(108, main.x - 74), eased(t, 0.02, 0.3))
  const paw = { x: x + 18, y: 154 }
  const star = thrown(body, paw, eased(t, 0.42, 0.66), 26)
  const kept = waning(t, 0.75, 0.85)
  const purr = seg(t, 0.75, 0.9)

  backdrop(S, P, 0.55, '#0e0618')
  flashing(S, P, 0.5, during(t, 0.34, 0.52))
  hero(S, P, x, FEET - 2 * Math.abs(Math.sin(14 * T)) * waning(t, 0.3, 0.35), { s: 0.72 })
  if (t >= 0.3) lightBeam(g, '#d0a0ff', 3, paw, body, waning(t, 0.34, 0.5))
  for (const dx of [-9, 0, 9]) {
    slashMark(
      g,
      ['#d0a0ff', 3, '#ffffff', 1],
      [body.x + dx + 12, body.y - 20, body.x + dx - 12, body.y + 20],
      seg(t, 0.3, 0.36),
      waning(t, 0.4, 0.6),
    )
  }
  burstOn(S, 'imag', main, 0.34)
  if (t >= 0.42) {
    shine(g, star.x, star.y, 16, '#ffe080', 0.7 * kept)
    star5(g, star.x, star.y, 6, 8 * T, rgba('#fff0b0', kept))
  }
  for (let i = 0; i < 2 && purr > 0; i++) ell(g, rgba('#ffd0e0', 1 - purr), x + 14 + 7 * i, 84 - 7 * i - 12 * purr, 2, 2)
  vignette(g, 0.35)
}

export const blipeforSkill = {
  skill: {
    line: 'Взято. Кошка.',
    d: 0.9,
    sfx: [
      [0.02, 'step'],
      [0.34, 'crit'],
      [0.5, 'sparkle'],
    ],
    act: swipeAndTake,
  },
} satisfies Partial<Kit.HeroFilms>
