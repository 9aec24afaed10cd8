// Kaiskyn: the doll alone measures the foes, rains needles on them and loses interest.
import * as Kit from '../../../cine/cut-ins/kit.ts'

/**
 * Plays the skill in under one second: a scan measures the foes, needles drop on them, and the
 * doll turns away with three dots over her head. The phases are tied together by times on one
 * clock, so the flash at 0.42, the hits at 0.44 and the sounds have to be moved together.
 */
const { backdrop, eased, eIn, flashOf, foes, hitAll, lerp, line, needle, rect, rgba, ring, seg, standing, vignette } = Kit

const SCAN = '#8adfff'
const READOUT = '#bfefff'

/**
 * Needs at least one foe: with none, Math.min gives Infinity and the line has no ends. The caller
 * checks this.
 */
function scanLine({ g, t }: Kit.CineStage, P: Kit.SkillProps): void {
  const a = 1 - seg(t, 0.38, 0.5)
  const places = P.foes.map(({ x }) => x)
  const from = Math.min(...places) - 30
  line(g, rgba(SCAN, 0.8 * a), 1, from, 70, lerp(from, Math.max(...places) + 30, eased(t, 0.05, 0.35)), 70)
  for (const [i, { x, y, s }] of P.foes.entries()) {
    const k = seg(t - 0.06 * i, 0.1, 0.3)
    if (k <= 0) continue
    const ink = rgba(READOUT, a)
    line(g, ink, 1, x, 70, x, lerp(70, y - 0.8 * s, k))
    ring(g, ink, 1, x, 70, 5)
    rect(g, ink, x + 8, 61, 10, 2)
    rect(g, ink, x + 8, 65, 6, 2)
  }
}

function scanAndDismiss(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t } = S
  const bored = seg(t, 0.72, 0.95)

  backdrop(S, P, 0.55, '#04101c')
  foes(S, P, { flash: flashOf(P, t, 0.42, 0.03, 0.2) })
  if (P.foes.length && t < 0.5) scanLine(S, P)
  for (const { x, y, s } of t > 0.38 ? P.foes : []) {
    for (let j = 0; j < 5; j++) {
      const heading = Math.PI / 2 + 0.18 * (2 - j)
      // Needle j starts 90 above its mark and lands at 0.46 + 0.01 * j. The middle one, j = 2,
      // drops straight down, and the others lean by 0.18 per step.
      const way = 90 * (1 - eIn(seg(t - 0.01 * j, 0.38, 0.46)))
      needle(g, x + 6 * (j - 2) - way * Math.cos(heading), y - 0.3 * s - way, 16, heading, 1 - seg(t, 0.55, 0.75))
    }
  }
  hitAll(g, P, t, 0.44, 0.03, 'ice')
  standing(S, P, 70, 0.74, { flip: bored > 0 })
  if (bored > 0) {
    rect(g, rgba('#04101c', 0.8), 56, 58, 28, 12)
    rect(g, rgba(SCAN, bored), 56, 58, 28, 1)
    for (const dot of [61, 68, 75]) rect(g, rgba(READOUT, bored), dot, 63, 3, 3)
  }
  vignette(g, 0.35)
}

Kit.addFilms('kaiskyn', {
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
})
