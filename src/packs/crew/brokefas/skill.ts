// Brokefas: one chord through a small amplifier leaps from foe to foe.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { HITS, PLAYS, SWINGS, VIOLET } from './ultimate.ts'

const { backdrop, blastOrder, burstOn, chestOf, during, ell, FEET } = Kit
const { guitar, liveBolt, mainFoe, path, placed, rect } = Kit
const { felling, rgba, seg, shine, sparks, vignette } = Kit

const GUITAR_HEAD = { x: 118, y: 128 }

function strikeAChord(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const main = mainFoe(P)
  const chest = chestOf(main)
  const amp = 1 - seg(t, 0, 0.35)

  backdrop(S, P, 0.55, '#100818')
  rect(g, '#1a1418', 33, 142, 38, 68)
  rect(g, '#4a3e54', 35, 144, 34, 66)
  for (const y of [156, 176]) {
    ell(g, '#0a0810', 52, y, 9 + amp * Math.sin(60 * T), 9)
    ell(g, '#8a78b0', 52, y, 2, 2)
  }
  shine(g, 52, 166, 34, VIOLET, 0.7 * amp)
  felling(S, P, 0.36)
  const pose = t < 0.12 ? PLAYS : t < 0.3 ? SWINGS : t < 0.62 ? HITS : PLAYS
  const neck = Kit.standing(S, P, 80, 0.8, { pose, v: { ...Kit.unarmed(P), mouth: t > 0.3 ? 'open' : undefined } })
  const body = { x: pose === HITS ? 90 : 76, y: FEET - 70 }
  placed(g, body.x, body.y, Math.atan2(neck.y - body.y, neck.x - body.x), 1, () => {
    guitar(g, 0, 0, 0)
    for (let i = 0; i < 4; i++)
      path(g, rgba('#e0c8ff', amp), 1, [-12, 2 * i - 3, 20, 2 * i - 3 + 4 * Math.sin(60 * T + i), 54, 0])
  })
  if (during(t, 0.34, 0.62)) {
    liveBolt(S, [GUITAR_HEAD.x, GUITAR_HEAD.y, chest.x, chest.y], 0, VIOLET, 2)
    for (const [i, one] of blastOrder(P).entries()) {
      if (one !== main) liveBolt(S, [chest.x, chest.y, one.x, chestOf(one).y], i + 1, '#e0b0ff', 1)
    }
  }
  burstOn(S, 'elec', main, 0.38)
  for (const [i, one] of blastOrder(P).entries()) if (one !== main) burstOn(S, 'elec', one, 0.48, 0.7, i + 1)
  if (t > 0.7) sparks(g, T, 86, 144, 10, 3, VIOLET, 26)
  vignette(g, 0.35)
}

export const brokefasSkill = {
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
} satisfies Partial<Kit.HeroFilms>
