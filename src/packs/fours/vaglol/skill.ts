// Vaglol shoots a signal into the sky, and it breaks into five lights over the party.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, dying, ell, eOut, line, mote, onlookers, path, placed, rect, seg, shine, shockRing, thrown } = Kit
const { vignette, without } = Kit

/** The bow goes up, and the other hand draws. */
const AIMING = Kit.poseOf([-14, -10, [70, 150], [132, 136], [-20, -6], [18, 2]], 'aims up')
const UP = -0.82

function lantern(g: Context, x: number, y: number, s: number, col: string): void {
  shine(g, x, y, 34 * s, col, 0.8)
  placed(g, x, y, 0, s, () => {
    line(g, '#3a2418', 1, 0, -30, 0, -9)
    ell(g, '#5a2414', 0, 0, 10, 10.5)
    ell(g, col, 0, 0, 9, 9.5)
    ell(g, '#fff4c8', 0, 1, 4, 7)
    for (const top of [-11, 8]) rect(g, '#3a2418', -4, top, 8, 3)
    line(g, '#d04030', 1.5, 0, 11, 0, 18)
  })
}

function shootTheSignal(S: Kit.CineStage, P: Kit.SkillProps): void {
  const { g, t, T } = S
  const drawn = t < 0.27 ? 16 * seg(t, 0.02, 0.2) : 0
  const flown = seg(t, 0.27, 0.46)
  const burst = { x: 226, y: 84 }

  backdrop(S, P, 0.5, '#081020')
  shine(g, 226, 130, 130 * seg(t, 0.46, 0.6), '#ffb050', 0.35)
  onlookers(S, P, [178, 226, 274], 0.54)
  const how = { pose: t < 0.6 ? AIMING : 'cheer', v: { ...without(P, 'longbow'), mouth: t > 0.27 ? 'open' : undefined } } as const
  const hand = Kit.holding(S, P, 84, 0.68, how, ({ x, y }) =>
    placed(g, x, y, t < 0.6 ? UP : -0.2, 1, () => {
      path(g, '#f0ecd8', 1, [-8, -31, -8 - drawn, 0, -8, 31])
      for (const [col, w] of [
        ['#5a2a10', 6],
        ['#f0a040', 3.5],
      ] as const)
        path(g, col, w, [-8, -31, -5, -25, 1, -17, 3, -6, 3, 6, 1, 17, -5, 25, -8, 31])
      if (t < 0.27) {
        line(g, '#ffe0a0', 2, -8 - drawn, 0, 26 - drawn, 0)
        mote(g, { x: 28 - drawn, y: 0 }, 3, '#ffb050', '#ffffff')
      }
    }),
  )
  if (flown > 0 && flown < 1) {
    const at = thrown(hand, burst, flown, 20)
    Kit.fireTail(g, at.x, at.y, -0.5 + flown, 110 * flown ** 1.5, 6, '#ffb050', 1)
    mote(g, at, 4, '#ffb050', '#ffffff')
  }
  shockRing(g, '#ffe0a0', 3, burst.x, burst.y, 34 * eOut(seg(t, 0.46, 0.7)), dying(t, 0.46, 0.72))
  // Lanterns hang in the air where it went off.
  for (let i = 0; i < 5; i++) {
    const k = eOut(seg(t, 0.46 + 0.02 * i, 0.7 + 0.02 * i))
    const hung = { x: 146 + 40 * i, y: 101 - 5 * (i % 2) + 2 * Math.sin(4 * T + i) }
    const { x, y } = thrown(burst, hung, k, 14)
    if (k > 0) lantern(g, x, y, 0.4 + 0.45 * k, ['#ff7a3a', '#ffc04a', '#ff5a5a'][i % 3])
  }
  vignette(g, 0.35)
}

export const vaglolSkill = {
  skill: {
    line: 'Всем зелёный!',
    d: 0.95,
    party: true,
    sfx: [
      [0.02, 'swing'],
      [0.36, 'whoosh'],
      [0.5, 'buff'],
    ],
    act: shootTheSignal,
  },
} satisfies Partial<Kit.HeroFilms>
