// Lablun: a small black hole hops from foe to foe and presses each of them down.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, burstOn, during, eased, eIn, ell, foe, lerp, line, seg, addGlow, shockRing, standing, thing, thrown } = Kit
const { unarmed, vignette } = Kit

const CANE_TIP = { x: 104, y: 102 }
const cane = thing((g) => line(g, '#2a2030', 2, 0, 0, -22, 72))
const HOP = 0.14
const landingAt = (hop: number): number => 0.44 + HOP * hop

function orbAt(t: number, tops: readonly Kit.Point[]): Kit.Point {
  if (!tops.length || t < 0.3) return CANE_TIP
  if (t >= 0.72) return thrown(tops[2], CANE_TIP, eIn(seg(t, 0.72, 0.92)), 20)
  const hop = Math.min(2, Math.floor((t - 0.3) / HOP))
  return thrown(tops[hop - 1] ?? CANE_TIP, tops[hop], seg(t, landingAt(hop - 1), landingAt(hop)), 26)
}

function hopTheOrb(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t } = S
  const n = P.foes.length
  const targets = n ? [Math.floor(n / 2), 0, n - 1].map((i) => P.foes[i]) : []
  const { x, y } = orbAt(
    t,
    targets.map((one) => ({ x: one.x, y: one.y - 0.5 * one.s })),
  )
  const r = lerp(3, 8, eased(t, 0, 0.3)) * (n ? 1 - seg(t, 0.9, 1) : 1)

  backdrop(S, P, 0.55, '#0e0618')
  for (const one of P.foes) {
    const pressed = targets.some((target, hop) => target === one && during(t - landingAt(hop), 0, 0.12))
    foe(S, one, pressed ? { y: one.y + 2, flash: 0.4 } : {})
  }
  standing(S, P, 74, 0.78, { v: unarmed(P), rot: -0.04 * seg(t, 0, 0.3) })
  cane(g, CANE_TIP.x, CANE_TIP.y)
  for (const [hop, one] of targets.entries()) burstOn(S, 'imag', one, landingAt(hop), 0.8, hop)
  if (r > 0) {
    addGlow(g, x, y, 3 * r, '#b070ff', 0.7)
    shockRing(g, '#d8b0ff', 1, x, y, 1.6 * r, 1)
    ell(g, '#08040e', x, y, r, r)
  }
  vignette(g, 0.4)
}

Kit.addFilms('lablun', {
  skill: {
    line: 'Три кадра, коллега.',
    d: 1,
    sfx: [
      [0.02, 'glint'],
      [0.44, 'hit'],
      [0.58, 'hit'],
      [0.72, 'hit'],
    ],
    act: hopTheOrb,
  },
})
