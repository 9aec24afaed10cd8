// Blipefor sneaks up, swipes like a cat and takes a star.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, burstOn, chestOf, eased, ell, lerp, lightBeam } = Kit
const { mainFoe, felling, rgba, seg, shine, slashMark, star5, thrown, vignette, waning } = Kit

function swipeAndTake(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const main = mainFoe(P)
  const body = chestOf(main)
  const x = lerp(70, Math.min(108, main.x - 74), eased(t, 0.02, 0.3))
  const kept = waning(t, 0.75, 0.85)
  const purr = seg(t, 0.75, 0.9)

  backdrop(S, P, 0.55, '#0e0618')
  felling(S, P, 0.34)
  const pose = t < 0.24 ? Kit.stride(t) : t < 0.62 ? 'strike' : 'raise'
  const paw = Kit.standing(S, P, x, 0.78, { pose, v: t > 0.62 ? { mood: 'sly', closed: purr > 0 } : undefined })
  const star = thrown(body, paw, eased(t, 0.42, 0.66), 26)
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
