// Loplas: ice that spreads from the foe she has marked, and an idea that rains on all of them.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, BAR, chestOf, crystal, during, dying, eIn, eOut, felling, fireTail, interp, lerp, line } = Kit
const { mainFoe, seg, shine, signDoll, standing, vignette } = Kit

/** Flowers of ice, as on a window, and each in the violet of her hat. */
const frostFlowers = Kit.frozenIn(
  (g, s, k, i) => {
    for (const [j, [x, high]] of [
      [-0.48, 0.5],
      [0.46, 0.66],
      [-0.34, 0.16],
      [0.26, 0.22],
    ].entries()) {
      const [top, r] = [-high * s * k, (0.1 + 0.05 * Kit.hx(j, i, 3)) * s * k]
      Kit.path(g, '#8ac4ec', 0.03 * s, [0.5 * x * s, 4, x * s, 0.4 * top, x * s, top])
      Kit.flower(g, x * s, top, 1.25 * r, j, '#5a3c9c', 1)
      Kit.flower(g, x * s, top, r, j, j % 2 ? '#c8a8ff' : '#d8f4ff', 1)
    }
  },
  (g, s, k) => {
    for (let arm = 0; arm < 5; arm++) {
      const angle = -Math.PI / 2 + 0.5 * (arm - 2)
      const at = (way: number, aside = 0): [number, number] => [
        s * k * way * Math.cos(angle + aside),
        s * k * way * Math.sin(angle + aside),
      ]
      Kit.path(g, '#a8dcf8', 0.04 * s, [0, 0, ...at(1.15)])
      for (const way of [0.6, 0.82, 1])
        Kit.path(g, '#d8f4ff', 0.03 * s, [...at(way + 0.12, -0.14), ...at(way), ...at(way + 0.12, 0.14)])
    }
  },
)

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
      for (const [x, high, lean] of [
        [-7, 24, 0.24],
        [7, 20, -0.24],
        [0, 46, 0],
      ] as const)
        Kit.crystal(g, x, -20, high, Math.PI / 2 + lean, 1)
    })
  for (const [i, wave] of waves.entries()) {
    const since = t - waveAt(i)
    for (const [place, one] of since > 0 ? wave.entries() : []) {
      const { x, y } = chestOf(one)
      Kit.impact(g, x, y, 0.4 * one.s, seg(since, 0, 0.4), '#b48cff', i + 1 + place)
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
  leaves: frostFlowers,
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
