// Beplar's ultimate: everything must go, and so does his bicycle.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Saihy from '../scenes/kit.ts'

const { eased, flare, hero, lerp, seg } = Kit

function everythingMustGo(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const wind = eased(t, 0.62, 1.05)
  const lifted = seg(t, 0.8, 1.5)
  const gone = Kit.eIn(seg(t, 1.2, 1.6))
  const middle = 242
  Saihy.store(g)
  Kit.flash(g, '#041c38', 0.5 * wind)
  // His double throws its stars, and where they land the wind rises.
  const throws = seg(t, 0.5, 0.62)
  Saihy.double(S, 'saiplyr', 140, 118, eased(t, 0.15, 0.42), { swing: lerp(lerp(0, 1.9, eased(t, 0.3, 0.45)), 0.7, throws) })
  for (const i of [0, 1, 2]) {
    const k = seg(t, 0.52 + 0.12 * i, 0.7 + 0.12 * i)
    const { x, y } = Kit.thrown({ x: 172, y: 122 }, { x: middle + 30 * (i - 1), y: 170 }, k, 12)
    if (Kit.during(k, 0, 1)) {
      Kit.fireTail(g, x, y, 0.7, 40, 4, '#ffe080')
      Kit.star5(g, x, y, 9, 20 * T, '#f0c020')
    }
  }
  // The whirl takes the foes along, and the bicycle.
  for (const [i, one] of P.foes.slice(0, 3).entries()) {
    const angle = 5 * lifted + 2.1 * i + 0.4
    const [x, y] = [
      middle + lerp(46 * (i - 1), 62 * Math.cos(angle), wind * lifted),
      206 - (74 + 26 * i) * lifted + 30 * lifted - 10 * lifted * Math.sin(angle),
    ]
    Kit.placed(g, x, y - 35, 3.2 * lifted * (i % 2 ? -1 : 1), 1, () =>
      Saihy.struckFoe(S, one, { x: 0, y: 35, scale: 66 / one.s, hit: t > 0.95 ? (t - 0.95) % 0.4 : -1, aloft: lifted > 0 }),
    )
  }
  Saihy.saleWind(g, T, middle, 206, wind, 5)
  // It stood beside him.
  const taken = Kit.sm(2.4 * lifted)
  Saihy.bicycle(g, lerp(104, middle + 44 * Math.cos(7 * lifted + 1.5), taken), 206 - 136 * lifted, 9 * lifted, 1.2, 20 * T)
  hero(S, P, 58 + 92 * gone, Saihy.WHOLE.y - 30 * Math.sin(Math.PI * gone), {
    s: Saihy.WHOLE.s,
    pose: t < 0.14 ? 'stand' : t < 0.5 ? 'raise' : t < 1.15 ? 'cheer' : gone < 0.6 ? 'reel' : 'leap',
    v: { mouth: 'open', closed: t < 0.5 },
  })
  flare(S, '#d0ffe8', 0.5, 0.95, 1.03)
}

Kit.addFilms('beplar', {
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
})
