// Bigroth: her robot's hand sweeps along the row of foes.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, burstOn, during, eOut, foe, lerp, seg, standing } = Kit
const { tresodrun, vignette } = Kit

function sweepTheRow(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const places = P.foes.map(({ x }) => x)
  const [from, to] = places.length ? [Math.min(...places) - 40, Math.max(...places) + 40] : [160, 280]
  const shareOf = (x: number): number => (x - from) / (to - from)
  const sweep = eOut(seg(t, 0.3, 0.55))

  backdrop(S, P, 0.6, '#140408')
  tresodrun(g, 66, 218, 0.62, T, eOut(seg(t, 0.02, 0.25)))
  for (const one of P.foes) {
    const since = t - 0.34 - 0.2 * shareOf(one.x)
    foe(S, one, { hit: since, felled: [P.elem, since] })
  }
  for (const [i, one] of P.foes.entries()) burstOn(S, 'phys', one, 0.36 + 0.2 * shareOf(one.x), 0.8, i)
  // The arm reaches over them, and the fist sweeps before them and comes back.
  if (during(t, 0.24, 0.86)) {
    const x = lerp(130, Math.min(to, 290), sweep * (1 - eOut(seg(t, 0.64, 0.86))))
    const elbow = { x: lerp(94, x, 0.5), y: 74 }
    Kit.tresodrunArm(g, { x: 94, y: 112 }, elbow, { x: x + 6, y: 138 }, Math.atan2(54, x - elbow.x) - Math.PI / 2, 0.6)
  }
  standing(S, P, 106, 0.7, { ...Kit.reaching(t, 0.1, 0.75), v: during(t, 0.1, 0.5) ? { mouth: 'open' } : undefined })
  vignette(g, 0.4)
}

export const bigrothSkill = {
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
} satisfies Partial<Kit.HeroFilms>
