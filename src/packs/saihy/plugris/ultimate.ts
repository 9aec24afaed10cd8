// Plugris's ultimate: one kick, and the order goes up nine floors with the door.
import { poseOf } from '../../../art/people/figure/pose.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { lettering } from '../../../draws/intros/kit.ts'
import * as Saihy from '../scenes/kit.ts'

const { eased, eIn, flare, FLOOR, hero, lerp, rect, seg } = Kit

const KICK = 0.6
const CUT = 0.85
const STOREY = 56
/** The foe's height. */
const TALL = 104
/** On one leg, with the other heel in the door. */
const KICKING = poseOf([-34, 16, [-60, -86], [44, 112], [-4, -2], [86, 94]])

/** Whoever stood before the door goes with it, tumbling around the point. */
function thrown(S: Kit.CineStage, P: Kit.CutInProps, x: number, y: number, rot: number, size: number): void {
  const main = Kit.mainFoe(P)
  if (main.u)
    Kit.placed(S.g, x, y, rot, size, () =>
      Kit.foe(S, { ...main, u: main.u! }, { x: 0, y: TALL / 2, scale: TALL / main.s, aloft: rot !== 0 }),
    )
}

function kick(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t } = S
  const run = eIn(seg(t, 0.3, KICK))
  const flown = seg(t, KICK, CUT)
  Saihy.landing(g)
  Kit.jolted(S, KICK, 5, () => {
    Saihy.spikes(g, 180, 330, FLOOR, 90, flown, 3)
    Saihy.door(g, 220 + 50 * flown, 145 - 110 * flown, 1.4 * flown, 1, t > KICK)
    Saihy.double(S, 'zoumen', lerp(130, 70, run), 150, eased(t, 0.05, 0.3), { swing: lerp(-0.6, 0.7, run) })
    thrown(S, P, 240 + 40 * flown, FLOOR - TALL / 2 - 90 * flown, 1.4 * flown, 1)
    const pose = t < 0.3 ? 'stand' : t < KICK - 0.06 ? Kit.stride(t - 0.3, 7) : KICKING
    hero(S, P, lerp(60, 138, run), Saihy.FEET, { s: 0.9, pose, v: Saihy.shouting(t, 0.3) })
  })
  flare(S, '#e0f6ff', 0.7, KICK, KICK + 0.08)
}

/** The camera climbs the house after the door, and loses it above the roof. */
function ascent(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const climbed = Kit.sm(seg(t, CUT - 0.15, 1.5))
  const away = seg(t, 1.25, 1.6)
  const street = 210 + (9 * STOREY - 70) * climbed
  Kit.skyOf(g, '#2c3c80', '#f0b070')
  for (let floor = 1; floor <= 9; floor++) {
    const y = Math.round(street - STOREY * floor)
    if (y < -STOREY || y > Kit.LH) continue
    rect(g, '#b4785c', -60, y, 230, STOREY)
    rect(g, '#e4c4a0', -60, y, 236, 4)
    for (let x = -46; x < 120; x += 42) rect(g, Kit.hx(x + 50, floor, 83) < 0.5 ? '#ffe8a0' : '#40385c', x, y + 14, 24, 28)
    lettering(g, `${floor}`, 142, y + 40, 'bold 28px serif', '#fff4dc')
  }
  const [x, y] = [lerp(222, 250, away), lerp(130, 62, away)]
  if (away < 1) {
    Kit.fireTail(g, x, y, -1.45, 130 * (1 - away), 22 * (1 - away), '#8adfff', 0.8)
    Saihy.door(g, x, y, 9 * T, 0.7 * (1 - away), true)
    thrown(S, P, x, y, 9 * T + 0.5, 0.8 * (1 - away))
  }
  Kit.star5(g, x, y, 13 * eased(t, 1.52, 1.68), 3 * T, '#ffe060')
}

export const plugrisUlt = {
  ult: {
    line: 'Лифт не работает. Подброшу!',
    side: 'l',
    v: { mouth: 'open' },
    d: 1.8,
    impact: 'fall',
    sfx: [
      [0.1, 'tech'],
      [0.35, 'swing'],
      [KICK, 'crit'],
      [CUT, 'whoosh'],
      [1.55, 'glint'],
    ],
    act: (S, P) => (S.t < CUT ? kick(S, P) : ascent(S, P)),
  },
} satisfies Partial<Kit.HeroFilms>
