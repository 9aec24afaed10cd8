// Pazhaglyn's ultimate: his double steps out of the screens, and one sweep switches them all off.
import { poseOf } from '../../../art/people/figure/pose.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Saihy from '../scenes/kit.ts'

const { eIn, eOut, FLOOR, lerp, seg, shine } = Kit

const BREAKS = 0.6
const SWEEPS = 1.05

const CALLS = poseOf([-6, -6, [-60, -110], [64, 112], [-18, -6], [20, 4]], 'calls it out')

function allChannels(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const struck = t - SWEEPS
  Saihy.tvWall(g)
  // They all wake, and after the blow each shows the same test card.
  Saihy.screensOn(g, T, seg(t, 0, 0.3), seg(struck, 0, 0.16))
  if (t < BREAKS) {
    Kit.flash(g, '#060a20', 0.5)
    S.lamp({ at: [200, 90], colour: '#a8c8ff', reach: 130, shadow: '#080a20', depth: 0.6 })
    const shot = Kit.closeUp(104, {
      k: 2.3,
      pose: 'reach',
      v: { ...Kit.unarmed(P), ...(t < 0.2 ? { closed: true } : ({ mood: 'stern' } as const)) },
    })
    S.fig(P.look, ...shot)
    const hand = Kit.handOf(S, P.look, ...shot)
    Kit.placed(g, hand.x + 26, hand.y - 10, 0, 3, () => Kit.rageflethCard(g, 0, 0, t, 0.5))
    Kit.impact(g, hand.x + 26, hand.y - 10, 60, seg(t, 0.46, 0.72), '#8ab8ff', 2)
    return
  }
  Kit.flash(g, '#060818', 0.8)
  S.lamp({ at: [150, 60], colour: '#c0b0ff', reach: 140, shadow: '#080a20', depth: 0.55 })
  Kit.jolted(S, SWEEPS, 8, () => {
    const aim = Kit.victims(S, P, 262, 206, SWEEPS + 0.03, SWEEPS + 0.18)
    const risen = eOut(seg(t, BREAKS, 0.78))
    // Back over its head, and round in one great sweep.
    const blow = eIn(seg(t, SWEEPS - 0.16, SWEEPS))
    shine(g, 118, 90, 120, '#7a60ff', 0.6 * risen)
    const left = Kit.waning(struck, 0.04, 0.36)
    if (blow > 0 && left > 0) {
      const to = lerp(-1.8, 0.62, blow)
      Kit.swoosh(g, Kit.rgba('#7a40ff', left), 54 * left, 124, 118, 158, 96, -1.9, to)
      Kit.swoosh(g, Kit.rgba('#c8a0ff', left), 30 * left, 124, 118, 158, 96, -1.7, to)
      Kit.swoosh(g, Kit.rgba('#ffffff', left), 12 * left, 124, 118, 158, 96, -1.5, to)
    }
    Saihy.double(S, 'pofleflyl', 122, 172, risen, { swing: lerp(lerp(2.9, 2.6, eOut(seg(t, 0.74, 0.88))), 3.9, blow) })
    const pose = t < SWEEPS - 0.1 ? CALLS : struck < 0.36 ? 'strike' : 'proud'
    Kit.shadow(g, 40, 212, 46)
    S.fig(P.look, 40, 213, {
      k: 2,
      s: 0.82,
      pose,
      v: { ...Kit.unarmed(P), mouth: struck < 0.36 ? 'open' : undefined, mood: 'stern' },
    })
    if (struck < 0) return
    Kit.impact(g, aim.x - 26, 164, 76, seg(struck, 0.02, 0.4), '#c8a0ff', 3)
    // One bolt after the other runs along the cut.
    for (const i of [0, 1, 2]) {
      const since = struck - 0.1 * i
      const x = aim.x + 46 * (i - 1)
      if (since > 0 && since < 0.2) Saihy.zig(g, x + 8, 30, x, FLOOR, i + Math.floor(9 * t), '#c08aff', 5, 1 - 3 * since)
    }
  })
  Kit.flare(S, '#e8d8ff', 0.5, SWEEPS, SWEEPS + 0.1)
}

export const pazhaglynUlt = {
  ult: {
    line: 'Вариант последний: все сразу.',
    side: 'l',
    d: 1.7,
    sfx: [
      [0.05, 'scan'],
      [0.5, 'snap'],
      [0.7, 'ult'],
      [1.05, 'crit'],
      [1.25, 'break'],
    ],
    act: allChannels,
  },
} satisfies Partial<Kit.HeroFilms>
