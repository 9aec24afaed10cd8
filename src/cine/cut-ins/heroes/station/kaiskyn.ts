// Kaiskyn: the true one looks on from above while her doll spins in a ring of ice.
// The doll alone measures the foes, rains needles on them and loses interest.
import * as Kit from '../../kit.ts'

const { arc, backdrop, eIn, eOut, flare, hitAll, lerp, lighter, line, needle } = Kit
const { rect, felling, rgba, ring, seg, shine, skyOf, sm, standing, vignette } = Kit
const SCAN = '#8adfff'
const READOUT = '#bfefff'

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

function scanLine({ g, t }: Kit.CineStage, P: Kit.SkillProps): void {
  const a = 1 - seg(t, 0.38, 0.5)
  const places = P.foes.map(({ x }) => x)
  const from = Math.min(...places) - 30
  line(g, rgba(SCAN, 0.8 * a), 1, from, 70, lerp(from, Math.max(...places) + 30, eOut(seg(t, 0.05, 0.35))), 70)
  for (const [i, { x, y, s }] of P.foes.entries()) {
    const k = seg(t - 0.06 * i, 0.1, 0.3)
    if (k <= 0) continue
    const ink = rgba(READOUT, a)
    line(g, rgba(SCAN, 0.8 * a), 1, x, 70, x, lerp(70, y - 0.8 * s, k))
    ring(g, ink, 1, x, 70, 5)
    rect(g, ink, x + 8, 61, 10 * k, 2)
    rect(g, ink, x + 8, 65, 6 * k, 2)
  }
}

function scanAndDismiss(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t } = S
  const bored = seg(t, 0.72, 0.95)

  backdrop(S, P, 0.55, '#04101c')
  felling(S, P, 0.42)
  if (P.foes.length && t < 0.5) scanLine(S, P)
  for (const { x, y, s } of t > 0.38 ? P.foes : []) {
    for (let j = 0; j < 5; j++) {
      const heading = Math.PI / 2 + 0.18 * (2 - j)
      const way = 90 * (1 - eIn(seg(t - 0.01 * j, 0.38, 0.46)))
      needle(g, x + 6 * (j - 2) - way * Math.cos(heading), y - 0.3 * s - way, 16, heading, 1 - seg(t, 0.55, 0.75))
    }
  }
  hitAll(g, P, t, 0.44, 0.03, 'ice')
  standing(S, P, 66, 0.78, {
    flip: bored > 0,
    pose: t < 0.36 ? 'reach' : t < 0.68 ? 'strike' : 'proud',
    v: { closed: bored > 0 },
  })
  if (bored > 0) {
    rect(g, rgba('#04101c', 0.8), 56, 58, 28, 12)
    rect(g, rgba(SCAN, bored), 56, 58, 28, 1)
    for (const dot of [61, 68, 75]) rect(g, rgba(READOUT, bored), dot, 63, 3, 3)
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
