// Bigroth: her robot rises behind her and shelters her with its hand.
// The same hand sweeps along the row of foes.
import * as Kit from '../../kit.ts'

const { backdrop, BURST, burstOn, during, eOut, FLOOR, foe, hero, lerp, rect, rgba, seg, shine } = Kit
const { shockRing, slashMark, standing, tresodrun, tresodrunHand, vignette } = Kit
const MARKED = '#ff2e5e'

/** The shield over both. */
const DOME = { x: 146, y: 128, r: 88 }

function wakeTheGuardian(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const risen = eOut(seg(t, 0, 0.8))
  const reached = eOut(seg(t, 0.8, 1.2))
  const shield = eOut(seg(t, 1, 1.3))

  backdrop(S, P, 0.62, '#0a0614')
  shine(g, 190, 110, 130, '#6a5ad0', 0.45 * risen)
  // It steps up until it stands over her, and spreads its shield before both.
  const x = lerp(206, 162, reached) + Math.sin(50 * t) * (1 - risen) * 3
  Kit.shadow(g, x, 204, 130 * risen)
  tresodrun(g, x, lerp(380, 204, risen), 0.78, T, seg(t, 0.6, 0.9))
  for (const x of [150, 240]) Kit.smoke(g, 2 * T, x, FLOOR, 5, 40, '#c8c4dc', 0.45)
  shine(g, 150, 100, 80, '#ff8a70', 0.45 * shield)
  const pose = t < 0.1 ? 'stand' : t < 0.75 ? 'cheer' : 'reach'
  Kit.shadow(g, 112, 209, 44)
  hero(S, P, 112, 210, { s: 0.62, pose, v: { mouth: 'open' } })
  Kit.hexShield(g, DOME.x, DOME.y, DOME.r * shield, shield, T, '#ff8a70')
  shockRing(g, '#ff8a70', 2, DOME.x, DOME.y, DOME.r * shield, 0.7 * shield)
  // Whatever is shot at them ends there.
  for (const [i, angle] of [-0.5, 0.06, -0.24].entries()) {
    const at = 1.16 + 0.1 * i
    const end = { x: DOME.x + DOME.r * Math.cos(angle), y: DOME.y + DOME.r * Math.sin(angle) }
    const shot = Kit.thrown({ x: 380, y: end.y - 30 }, end, seg(t, at - 0.1, at))
    if (during(t, at - 0.1, at)) Kit.fireTail(g, shot.x, shot.y, Math.PI - 0.15, 70, 4, '#9adfff')
    if (t > at) BURST.phys(g, end.x, end.y, 40, t - at, i)
  }
}

function sweepTheRow(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const places = P.foes.map(({ x }) => x)
  const [from, to] = places.length ? [Math.min(...places) - 40, Math.max(...places) + 40] : [160, 280]
  const shareOf = (x: number): number => (x - from) / (to - from)
  const sweep = eOut(seg(t, 0.3, 0.55))

  backdrop(S, P, 0.6, '#140408')
  tresodrun(g, 66, 218, 0.62, T, eOut(seg(t, 0.02, 0.25)))
  for (const one of P.foes) {
    const hit = sweep > shareOf(one.x)
    const since = t - 0.34 - 0.2 * shareOf(one.x)
    foe(S, one, { hit: since, felled: [P.elem, since] })
    if (!hit) continue
    const a = 1 - seg(t, 0.8, 1)
    const y = one.y - one.s - 6
    shockRing(g, MARKED, 2, one.x, y, 8, a)
    rect(g, rgba(MARKED, a), one.x - 8, y - 1, 16, 2)
  }
  if (during(t, 0.28, 0.7)) {
    const a = 1 - seg(t, 0.55, 0.7)
    const x = lerp(from, to, sweep)
    slashMark(g, ['#ff6a8a', 8, '#ffd0dc', 2], [from, 140, x, 140], 1, a)
    // Mirrored, so that the arm comes from the robot's shoulder.
    Kit.placed(g, x, 140, 0, 1, () => {
      g.globalAlpha *= a
      g.scale(-1, 1)
      tresodrunHand(g, 0, 0, 0.45, { x: x - 92, y: -26 })
    })
  }
  for (const [i, one] of P.foes.entries()) burstOn(S, 'phys', one, 0.36 + 0.2 * shareOf(one.x), 0.8, i)
  standing(S, P, 106, 0.7, { ...Kit.reaching(t, 0.1, 0.75), v: during(t, 0.1, 0.5) ? { mouth: 'open' } : undefined })
  vignette(g, 0.4)
}

export const bigroth: Kit.HeroFilms = {
  ult: {
    line: 'Тресодрун просит отойти.',
    side: 'r',
    d: 1.5,
    team: 'guard',
    sfx: [
      [0.1, 'rumble'],
      [0.6, 'steam'],
      [1, 'shield'],
    ],
    act: wakeTheGuardian,
  },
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
}
