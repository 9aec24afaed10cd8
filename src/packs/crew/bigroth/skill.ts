// Bigroth: her robot's hand sweeps along the row of foes.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, burstOn, during, eased, foe, lerp, lightBeam, placed, seg, shockRing, standing, tresodrun } = Kit
const { tresodrunHand, vignette } = Kit

const MARKED = '#ff2e5e'

function sweepTheRow(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const places = P.foes.map(({ x }) => x)
  const [from, to] = places.length ? [Math.min(...places) - 40, Math.max(...places) + 40] : [160, 280]
  const shareOf = (x: number): number => (x - from) / (to - from)
  const sweep = eased(t, 0.3, 0.55)

  backdrop(S, P, 0.6, '#140408')
  tresodrun(g, 52, 218, 0.62, T, eased(t, 0.02, 0.25))
  for (const one of P.foes) {
    const hit = sweep > shareOf(one.x)
    foe(S, one, { flash: hit && t < 0.75 ? 0.4 : 0 })
    if (!hit) continue
    const a = 1 - seg(t, 0.8, 1)
    const y = one.y - one.s - 5
    shockRing(g, MARKED, 1, one.x, y, 8, a)
    lightBeam(g, MARKED, 1, { x: one.x - 8, y }, { x: one.x + 8, y }, a)
  }
  if (during(t, 0.28, 0.7)) {
    const a = 1 - seg(t, 0.55, 0.7)
    const x = lerp(from, to, sweep)
    lightBeam(g, '#ff6a8a', 8, { x: from, y: 160 }, { x, y: 160 }, a)
    // Mirrored, so that the arm comes from the robot's side.
    placed(g, x, 150, 0, 1, () => {
      g.globalAlpha *= a
      g.scale(-1, 1)
      tresodrunHand(g, 0, 0, 0.45)
    })
  }
  for (const [i, one] of P.foes.entries()) burstOn(S, 'phys', one, 0.36 + 0.2 * shareOf(one.x), 0.8, i)
  standing(S, P, 96, 0.66)
  vignette(g, 0.4)
}

Kit.addFilms('bigroth', {
  skill: {
    line: 'Он сам решил!',
    d: 1,
    sfx: [
      [0.02, 'tech'],
      [0.36, 'swing'],
      [0.5, 'crit'],
    ],
    act: sweepTheRow,
  },
})
