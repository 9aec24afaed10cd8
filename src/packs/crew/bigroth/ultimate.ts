// Bigroth: her robot rises behind her and shelters her with its hand.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, BURST, during, eOut, FLOOR, hero, lerp, seg, shine, shockRing } = Kit
const { tresodrun } = Kit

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

export const bigrothUlt = {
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
} satisfies Partial<Kit.HeroFilms>
