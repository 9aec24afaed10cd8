// Blainupan: she leaps over a foe, comes down with the lightning and is already behind it.
// Her skill is a charged blade, a dash and one cut.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, BAR, bolt, burstOn, chargePip, chestOf, crackle, during, eased, eIn, eOut, FEET, felling, hero } = Kit
const { hStreaks, lerp, mainFoe, seg, shine, slashMark, sparks, stageEdges, standing, thrown, vignette, waning } = Kit
const { without } = Kit
const VOLT = '#c07aff'
const WHITE_HOT = '#e0c0ff'

function diveWithThunder(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const main = mainFoe(P)
  const { x, y } = chestOf(main)
  const above = thrown({ x: 80, y: FEET }, { x: x - 60, y: 186 }, eOut(seg(t, 0.15, 0.3)))

  backdrop(S, P, 0.6, '#0e0a18')
  for (let i = 0; i < 3; i++) chargePip(g, 64 + 10 * i, VOLT, 1 - seg(t, 0.2, 0.35))
  felling(S, P, 0.36)
  if (t < 0.6)
    hero(S, P, above.x, lerp(above.y, main.y + 54, eIn(seg(t, 0.3, 0.38))), {
      s: 0.78,
      pose: t < 0.17 ? 'pounce' : t < 0.3 ? 'raise' : 'strike',
    })
  else
    standing(S, P, Math.min(stageEdges(g)[1] - 40, x + 48), 0.78, {
      flip: true,
      pose: t < 0.78 ? 'kneel' : 'proud',
      a: seg(t, 0.6, 0.7),
    })
  if (during(t, 0.34, 0.6)) {
    const zigzag = Math.floor(30 * T)
    bolt(g, x, BAR, x, main.y, zigzag, WHITE_HOT, 3)
    bolt(g, x + 6, BAR, x + 4, main.y, zigzag + 3, VOLT, 1)
    shine(g, x, y, 40, VOLT, 0.7 * (1 - seg(t, 0.36, 0.6)))
  }
  burstOn(S, 'elec', main, 0.36, 1.2)
  if (t > 0.6) sparks(g, T, x, main.y, 12, 4, WHITE_HOT, 30)
  vignette(g, 0.45)
}

function dashAndSlash(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const main = mainFoe(P)
  const body = chestOf(main)
  const dash = eased(t, 0.2, 0.32)
  const x = lerp(76, Math.min(112, main.x - 70), dash)

  backdrop(S, P, 0.55, '#0e0a18')
  felling(S, P, 0.32)
  shine(g, x, 134, 76, '#c07aff', 0.3)
  const pose = t < 0.18 ? 'raise' : t < 0.3 ? 'run' : t < 0.7 ? 'strike' : 'proud'
  const hilt = standing(S, P, x, 0.8, { pose, v: without(P, 'voltblade') })
  // The blade of light is a whip: it snaps, and curls back to her hand.
  const out = t < 0.28 ? 0.3 : 1 - 0.72 * eased(t, 0.4, 0.7)
  const tip = thrown({ x: hilt.x + 8, y: hilt.y + 26 }, body, out)
  const bend = { x: (hilt.x + tip.x) / 2, y: (hilt.y + tip.y) / 2 - 46 * Math.cos(9 * t) * (1.2 - out) - 10 }
  for (const [col, w] of [
    ['rgba(192, 122, 255, 0.45)', 8],
    ['#c890ff', 4],
    ['#ffffff', 1.5],
  ] as const)
    Kit.lighter(g, () => Kit.slack(g, col, w, hilt, bend, tip))
  if (t < 0.3) crackle(S, '#c07aff', 1, hilt, tip)
  if (during(t, 0.2, 0.4)) hStreaks(g, T, 12, 7, 600, '#e0c0ff', 0.4, 94, 174)
  slashMark(
    g,
    ['#c07aff', 5, '#ffffff', 1],
    [body.x - 30, body.y - 30, body.x + 30, body.y + 30],
    seg(t, 0.3, 0.32),
    waning(t, 0.32, 0.5),
  )
  burstOn(S, 'elec', main, 0.32)
  vignette(g, 0.4)
}

export const blainupanSkill = {
  skill: {
    line: 'Трек первый.',
    d: 0.85,
    sfx: [
      [0.02, 'whoosh'],
      [0.32, 'crit'],
    ],
    act: dashAndSlash,
  },
  cuts: {
    thunder: {
      line: 'Гром.',
      enhanced: true,
      past: true,
      d: 0.9,
      sfx: [
        [0.02, 'whoosh'],
        [0.36, 'crit'],
        [0.5, 'hit'],
      ],
      act: diveWithThunder,
    },
  },
} satisfies Partial<Kit.HeroFilms>
