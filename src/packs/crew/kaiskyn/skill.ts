// Kaiskyn: the doll alone measures the foes, rains needles on them and loses interest.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, eIn, eOut, felling, hitAll, lerp, lighter, seg, shine, standing } = Kit
const { vignette } = Kit

const SCAN = '#8adfff'

/** A line of light measures each foe from head to foot, and an icicle grows over it; then they fall. */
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
      Kit.poly(g, '#1a5a8a', [-11, -10, 11, -10, 6, 14, 0, 36, -6, 14])
      Kit.poly(g, '#8ad8f8', [-9, -8, 9, -8, 4, 13, 0, 31, -4, 13])
      Kit.poly(g, '#f4fcff', [-9, -8, -2, -8, -1, 22, -4, 13])
    })
  }
}

function scanAndDismiss(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t } = S
  const bored = seg(t, 0.72, 0.95)

  backdrop(S, P, 0.55, '#04101c')
  felling(S, P, 0.42)
  icicles(S, P)
  hitAll(g, P, t, 0.44, 0.03, 'ice')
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
} satisfies Partial<Kit.HeroFilms>
