// Loplas: ice that spreads from the foe she has marked, and an idea that rains on all of them.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, BAR, burstOn, chestOf, crystal, during, dying, eIn, eOut, felling, fireTail, interp, lerp, line } = Kit
const { mainFoe, seg, shine, signDoll, standing, vignette } = Kit

const waveAt = (wave: number): number => 0.34 + 0.16 * wave

function threeWaves(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t } = S
  const main = mainFoe(P)
  const others = P.foes.filter((one) => one !== main)
  const waves = [[main], others.slice(0, 2), others.slice(2)]
  const raised = eOut(seg(t, 0.02, 0.25))

  backdrop(S, P, 0.55, '#061424')
  // The others have seen the mark, and step away from whoever bears it.
  const away = 13 * eOut(seg(t, 0.14, 0.3))
  const foes = P.foes.map((one) => (one === main ? one : { ...one, x: one.x + Math.sign(one.x - main.x) * away }))
  felling(S, { ...P, foes }, ...waves.flatMap((wave, i) => (wave.length ? waveAt(i) : [])))
  const pose = t < 0.3 ? 'reach' : t < 0.8 ? 'strike' : 'proud'
  Kit.holding(S, P, 76, 0.74, { pose }, (hand) =>
    Kit.placed(g, hand.x, hand.y, pose === 'strike' ? 1.1 : 0.1, 1, () => {
      line(g, '#c8c0d8', 2, 0, 34, 0, -34)
      crystal(g, 0, -34, 10, -1.5, 1)
      shine(g, 0, -40, 22 * raised, '#bfefff', 0.9)
    }),
  )
  // An icicle hangs over the chosen one and points.
  const hung = eOut(seg(t, 0.08, 0.22))
  const drop = eIn(seg(t, 0.28, 0.36))
  if (t < 0.37)
    Kit.placed(g, main.x, main.y - main.s - 26 + 46 * drop + 3 * Math.sin(20 * t), 0, hung, () => {
      shine(g, 0, 0, 30, '#8adfff', 0.8)
      Kit.poly(g, '#1a5a8a', [-12, -20, 12, -20, 0, 23])
      Kit.poly(g, '#8ad8f8', [-9, -18, 9, -18, 0, 18])
      Kit.poly(g, '#f4fcff', [-9, -18, -1, -18, 0, 18])
    })
  for (const [i, wave] of waves.entries()) {
    const since = t - waveAt(i)
    for (const [place, one] of since > 0 ? wave.entries() : []) {
      const length = 0.3 * one.s * eOut(since / 0.2)
      for (let j = -2; j <= 2; j++)
        crystal(g, one.x + 6 * j, one.y, length, -Math.PI / 2 + 0.3 * j, 0.85 * (1 - seg(since, 0.2, 0.35)))
      burstOn(S, 'ice', one, waveAt(i), 0.7, i + 1 + place)
    }
  }
  vignette(g, 0.35)
}

function rainOfIdeas(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t } = S

  backdrop(S, P, 0.6, '#040e1c')
  felling(S, P, 0.4)
  standing(S, P, 72, 0.74, { pose: t < 0.36 ? 'cheer' : t < 0.8 ? 'reach' : 'proud', v: { mouth: 'open' } })
  // Her helper gives the sign.
  Kit.placed(g, 122, 166 - 8 * Math.abs(Math.sin(14 * t)) * seg(t, 0.3, 0.4), 0, 1.35, () =>
    signDoll(g, 0, 0, eOut(seg(t, 0.16, 0.32))),
  )
  for (const [i, one] of P.foes.entries()) {
    const { x, y } = chestOf(one)
    const own = t - 0.05 * i
    const fallen = eIn(seg(own, 0.38, 0.48))
    if (t < 0.45) interp(g, x, one.y - one.s - 6, seg(own, 0.1, 0.25))
    if (during(fallen, 0, 1)) {
      fireTail(g, x, lerp(BAR, y, fallen), Math.PI / 2, 50, 7, '#8adfff', 0.5)
      for (const aside of [-6, 0, 6]) crystal(g, x + aside, lerp(BAR, y, fallen), 12, Math.PI / 2, 0.9)
    }
    burstOn(S, 'ice', one, 0.48 + 0.05 * i, 1, i)
    shine(g, x, y, 0.8 * one.s, '#8adfff', 0.4 * dying(t, 0.6, 0.9) * (1 - seg(t, 0.85, 1.05)))
  }
  vignette(g, 0.45)
}

export const loplasSkill = {
  skill: {
    line: 'Смотрите и учитесь.',
    d: 1,
    sfx: [
      [0.02, 'scan'],
      [0.36, 'crit'],
      [0.52, 'hit'],
      [0.68, 'hit'],
    ],
    act: threeWaves,
  },
  cuts: {
    idea: {
      line: 'Идея? Ответ: есть!',
      enhanced: true,
      d: 1.1,
      sfx: [
        [0.02, 'glint'],
        [0.4, 'crit'],
        [0.6, 'rumble'],
      ],
      act: rainOfIdeas,
    },
  },
} satisfies Partial<Kit.HeroFilms>
