// Pazhaglyn's ultimate: every set on the wall wakes, and for once he takes all the options.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Saihy from '../scenes/kit.ts'

const { eased, flare, FLOOR, lerp, seg, waning } = Kit

function allChannels(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  Saihy.tvWall(g)
  Saihy.screensOn(g, T, seg(t, 0, 0.55), seg(t, 0.9, 1.1))
  Kit.flash(g, '#0a1030', 0.45)
  Kit.jolted(S, 1.05, 3, () => {
    const { x: aim } = Kit.victims(S, P, 262, 206, 1.08, 1.25)
    Saihy.double(S, 'pofleflyl', 176, 160, eased(t, 0.5, 0.8), { swing: lerp(-0.3, 1.3, eased(t, 0.9, 1.1)) })
    Kit.zushin(g, 128, FLOOR - 4, 1.4, seg(t, 0.65, 0.8))
    Kit.bosy(g, 24, FLOOR, 1.5, seg(t, 0.75, 0.9))
    Kit.whole(S, P, 66, {
      pose: t < 0.4 ? 'reach' : t < 0.62 ? 'thrust' : t < 1.02 ? 'raise' : 'strike',
      v: Saihy.shouting(t, 0.5),
    })
    for (let i = 0; i < 4; i++) {
      const x = aim + 24 * (i - 1.5)
      if (t > 1.05 + 0.04 * i) Saihy.zig(g, x, 50, x + 10, FLOOR, i + Math.floor(14 * T), '#c08aff', 3, waning(t, 1.5, 1.75))
    }
  })
  Kit.placed(g, 124, 66, 0, 1.6, () => Kit.rageflethCard(g, 0, 0, t, 0.5))
  flare(S, '#e8d8ff', 0.6, 1.05, 1.15)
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
