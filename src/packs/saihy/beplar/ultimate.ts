// Beplar's ultimate: everything must go, and so does his bicycle.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Saihy from '../scenes/kit.ts'

const { eased, flare, hero, lerp, seg } = Kit

function everythingMustGo(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const wind = eased(t, 0.4, 0.95)
  const lifted = seg(t, 0.7, 1.5)
  const gone = Kit.eIn(seg(t, 1.2, 1.6))
  const middle = 242
  Saihy.store(g)
  Kit.flash(g, '#041c38', 0.5 * wind)
  Saihy.double(S, 'saiplyr', 148, 150, eased(t, 0.25, 0.55))
  // The whirl takes the foes along, and the bicycle.
  for (const [i, one] of P.foes.slice(0, 3).entries()) {
    const angle = 5 * lifted + 2.1 * i + 0.4
    const [x, y] = [
      middle + lerp(46 * (i - 1), 62 * Math.cos(angle), wind * lifted),
      206 - (74 + 26 * i) * lifted + 30 * lifted - 10 * lifted * Math.sin(angle),
    ]
    Kit.placed(g, x, y - 35, 3.2 * lifted * (i % 2 ? -1 : 1), 1, () =>
      Kit.foe(S, one, { x: 0, y: 35, scale: 66 / one.s, hit: t > 0.95 ? (t - 0.95) % 0.4 : -1, aloft: lifted > 0 }),
    )
  }
  Saihy.saleWind(g, T, middle, 206, wind)
  // It stood beside him.
  const taken = Kit.sm(2.4 * lifted)
  Saihy.bicycle(g, lerp(118, middle + 44 * Math.cos(7 * lifted + 1.5), taken), 206 - 136 * lifted, 9 * lifted, 1.2, 20 * T)
  hero(S, P, 66 + 84 * gone, Kit.WHOLE.y - 30 * Math.sin(Math.PI * gone), {
    s: Kit.WHOLE.s,
    pose: t < 0.14 ? 'stand' : t < 0.5 ? 'raise' : t < 1.15 ? 'cheer' : gone < 0.6 ? 'reel' : 'leap',
    v: { mouth: 'open', closed: t < 0.5 },
  })
  flare(S, '#d0ffe8', 0.5, 0.95, 1.03)
}

export const beplarUlt = {
  ult: {
    line: 'Сметаем всё! Включая продавца!',
    side: 'r',
    v: { mouth: 'open' },
    d: 1.6,
    sfx: [
      [0.1, 'glint'],
      [0.4, 'whoosh'],
      [0.95, 'ult'],
      [1.2, 'whoosh'],
      [1.4, 'crit'],
    ],
    act: everythingMustGo,
  },
} satisfies Partial<Kit.HeroFilms>
