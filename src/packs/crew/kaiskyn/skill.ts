// Kaiskyn: the doll alone measures the foes, rains needles on them and loses interest.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, eIn, eOut, felling, hx, lerp, rgba, lighter, seg, shine, standing } = Kit
const { vignette } = Kit

const SCAN = '#8adfff'

/** A line of light measures each foe from head to foot, and a needle of ice grows over it; then they fall. */
function icicles({ g, t }: Kit.CineStage, P: Kit.SkillProps): void {
  for (const [i, { x, y, s }] of P.foes.entries()) {
    const grown = eOut(seg(t - 0.05 * i, 0.06, 0.3))
    const fallen = eIn(seg(t - 0.02 * i, 0.34, 0.46))
    const measured = seg(t - 0.05 * i, 0.05, 0.32)
    if (measured > 0 && measured < 1) {
      const at = lerp(y - s, y, measured)
      shine(g, x, at, 30, SCAN, 0.6)
      lighter(g, () => Kit.line(g, SCAN, 2, x - 28, at, x + 28, at))
    }
    if (grown <= 0 || fallen >= 1) continue
    Kit.placed(g, x, lerp(62, y - 0.5 * s, fallen), 0.05 * Math.sin(30 * t) * (1 - fallen), grown, () => {
      shine(g, 0, 8, 30, SCAN, 0.7)
      for (const [x, high, lean] of [
        [-9, 30, 0.18],
        [9, 30, -0.18],
        [0, 44, 0],
      ] as const)
        Kit.crystal(g, x, -10, high, Math.PI / 2 + lean, 1)
    })
  }
}

/** One more for the collection: a bell glass is lowered over it, and snow falls in there. */
const bellGlass = Kit.frozenIn(
  (g, s, k, i) => {
    const [half, shoulder, foot] = [0.47 * s, 0.6 * s, -0.7 * s * (1 - k)]
    const dome = Kit.alongEllipse(0, foot - shoulder, half, 0.54 * s, 0, -Math.PI, 0)
    const glass = [-half, foot, ...dome, half, foot]
    Kit.poly(g, rgba('#8accf0', 0.26 * k), glass)
    for (let flake = 0; flake < 12; flake++) {
      const [x, y] = [0.8 * half * (2 * hx(flake, i, 3) - 1), foot - s * (0.06 + 0.9 * hx(flake, i, 4))]
      Kit.rect(g, '#ffffff', Math.round(x), Math.round(y), 2, 2)
    }
    Kit.path(g, rgba('#2c5c94', k), 0.045 * s, glass)
    Kit.path(g, rgba('#f4fdff', k), 0.022 * s, glass)
    Kit.path(g, rgba('#ffffff', 0.8 * k), 0.05 * s, [
      -0.35 * s,
      foot - 0.2 * s,
      -0.35 * s,
      foot - 0.62 * s,
      -0.28 * s,
      foot - 0.84 * s,
    ])
    Kit.ell(g, '#8a5a18', 0, foot - 1.18 * s, 0.075 * s, 0.075 * s)
    Kit.ell(g, '#f0c860', -1, foot - 1.19 * s, 0.05 * s, 0.05 * s)
  },
  (g, s, k) => {
    Kit.ell(g, '#8a5a18', 0, 5, 0.58 * s * k, 0.13 * s)
    Kit.ell(g, '#f0c860', 0, 3, 0.58 * s * k, 0.12 * s)
    Kit.ell(g, '#4a2c68', 0, 2, 0.51 * s * k, 0.09 * s)
  },
)

function scanAndDismiss(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t } = S
  const bored = seg(t, 0.72, 0.95)

  backdrop(S, P, 0.55, '#04101c')
  felling(S, P, 0.42)
  icicles(S, P)
  standing(S, P, 66, 0.78, {
    flip: bored > 0,
    pose: t < 0.36 ? 'reach' : t < 0.68 ? 'strike' : 'proud',
    v: { closed: bored > 0 },
  })
  if (bored > 0) {
    Kit.placed(g, 104, 84, 0, eOut(bored), () => {
      Kit.poly(g, '#0a2438', [-14, 4, -24, 12, -6, 8])
      Kit.ell(g, '#0a2438', 0, 0, 20, 11)
      Kit.ell(g, '#e8f8ff', 0, 0, 18, 9)
      for (const dot of [-8, 0, 8]) Kit.ell(g, '#1a4a6a', dot, 0, 2.2, 2.2)
    })
  }
  vignette(g, 0.35)
}

export const kaiskynSkill = {
  skill: {
    line: 'Два слова: не то.',
    d: 0.95,
    sfx: [
      [0.02, 'scan'],
      [0.42, 'crit'],
      [0.75, 'snap'],
    ],
    act: scanAndDismiss,
  },
  leaves: bellGlass,
} satisfies Partial<Kit.HeroFilms>
