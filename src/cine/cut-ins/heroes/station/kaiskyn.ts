// Kaiskyn: the true one looks on from above while her doll spins in a ring of ice.
// The doll alone measures the foes, rains needles on them and loses interest.
import * as Kit from '../../kit.ts'

const { arc, backdrop, eIn, eOut, felling, flare, hitAll, lerp, lighter, rect, rgba, seg, shine, skyOf, sm, standing } = Kit
const { vignette } = Kit
const SCAN = '#8adfff'

function spinTheDoll(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const risen = eOut(seg(t, 0, 0.6))
  const flung = eIn(seg(t, 1, 1.35))
  const rx = lerp(110, 330, flung)
  const ry = lerp(30, 120, flung)
  const crystals = (near: boolean): void => {
    const from = near ? 0 : Math.PI
    lighter(g, () => arc(g, rgba('#8adfff', 0.35 * risen), 2, 160, 156, rx, ry, from, from + Math.PI))
    for (let i = 0; i < 12; i++) {
      const angle = 4 * T + (Math.PI * i) / 6
      const dx = rx * Math.cos(angle)
      const dy = ry * Math.sin(angle)
      if (dy > 0 !== near) continue
      const outward = lerp(-Math.PI / 2, Math.atan2(dy, dx), sm(seg(t, 0.85, 1.05)))
      shine(g, 160 + dx, 156 + dy, 14, '#8adfff', 0.4 * risen)
      Kit.crystal(g, 160 + dx, 156 + dy, 22 + 5 * Math.sin(angle), outward, risen)
    }
  }

  skyOf(g, '#1c1034', '#6a4a9c', [0.6, '#36205a'])
  S.bust(P.look, 160, lerp(440, 194, risen), 230, { tint: '#8c5ccc', ta: 0.42, a: 0.78 })
  // One word, and her eyes say the rest.
  const glare = seg(t, 0.8, 1) * (1 - 0.5 * seg(t, 1.1, 1.4))
  for (const x of [141, 179]) {
    shine(g, x, 70, 24, '#ffd870', 0.6 * glare)
    lighter(g, () => rect(g, rgba('#fff4c0', 0.8 * glare), x - 26, 69, 52, 2))
  }
  crystals(false)
  shine(g, 160, 170, 60, '#c8f0ff', 0.4)
  Kit.hero(S, P, 160, 212, { s: 0.62, flip: Math.floor(5 * t) % 2 === 1, pose: t < 0.2 ? 'stand' : t < 0.98 ? 'open' : 'cheer' })
  crystals(true)
  flare(S, '#c8f0ff', 0.4, 1.02, 1.35)
}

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

export const kaiskyn: Kit.HeroFilms = {
  ult: {
    line: 'Даю одно слово: брысь.',
    side: 'r',
    d: 1.4,
    sfx: [
      [0.15, 'glint'],
      [0.6, 'whoosh'],
      [1.02, 'break'],
    ],
    act: spinTheDoll,
  },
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
}
