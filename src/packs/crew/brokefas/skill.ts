// Brokefas: one chord through a small amplifier leaps from foe to foe.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { VIOLET } from './ultimate.ts'

const { backdrop, burstOn, chestOf, crackle, during, ell, SKILL_FEET, flanksOf, flashing, guitar, hero, mainFoe, path, placed } =
  Kit
const { rect, rgba, seg, addGlow, sparks, vignette } = Kit

const GUITAR_HEAD = { x: 106, y: 140 }
const STRIKES = Kit.poseOf([0, 0, [18, 24], [16, 19], [0, 0], [0, 0]], 'strikes a chord')

function strikeAChord(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const main = mainFoe(P)
  const chest = chestOf(main)
  const amp = 1 - seg(t, 0, 0.35)

  backdrop(S, P, 0.55, '#100818')
  rect(g, '#1a1418', 20, 164, 34, 46)
  rect(g, '#3a3040', 22, 166, 30, 42)
  for (const y of [177, 197]) ell(g, '#0a0810', 37, y, 8, 8)
  addGlow(g, 37, 187, 30, VIOLET, amp)
  flashing(S, P, 0.5, during(t, 0.36, 0.56))
  placed(g, 80, SKILL_FEET, 0.04 * amp * Math.sin(18 * T), 1, () => {
    hero(S, P, 0, 0, { s: 0.76, pose: STRIKES })
    placed(g, -13, -68, -0.2, 0.76, () => {
      guitar(g, 0, 0, 0)
      for (let i = 0; i < 4; i++)
        path(g, rgba('#e0c8ff', amp), 1, [-12, 2 * i - 3, 20, 2 * i - 3 + 4 * Math.sin(60 * T + i), 54, 0])
    })
  })
  if (during(t, 0.34, 0.62)) {
    crackle(S, VIOLET, 2, GUITAR_HEAD, chest)
    for (const [i, one] of flanksOf(P).entries()) crackle(S, '#e0b0ff', 1, chest, chestOf(one), i + 1)
  }
  burstOn(S, 'elec', main, 0.38)
  for (const [i, one] of flanksOf(P).entries()) burstOn(S, 'elec', one, 0.48, 0.7, i + 1)
  if (t > 0.7) sparks(g, T, 80, 150, 10, 3, VIOLET, 26)
  vignette(g, 0.35)
}

Kit.addFilms('brokefas', {
  skill: {
    line: 'Проверка звука!',
    d: 0.95,
    sfx: [
      [0.02, 'strum'],
      [0.38, 'crit'],
      [0.5, 'hit'],
    ],
    act: strikeAChord,
  },
})
