// Beplar's ultimate: everything must go, and so does his bicycle.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Saihy from '../scenes/kit.ts'

const { eased, flare, hero, lerp, seg } = Kit

function everythingMustGo(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const wind = eased(t, 0.4, 0.95)
  const lifted = seg(t, 0.9, 1.6)
  const gone = Kit.eIn(seg(t, 1.15, 1.6))
  Saihy.store(g)
  Kit.flash(g, '#041c38', 0.65 * wind)
  Saihy.double(S, 'saiplyr', 214, 150, eased(t, 0.25, 0.55))
  Saihy.saleWind(g, T, 214, 206, wind)
  Saihy.bicycle(g, lerp(284, 214, lifted) + 80 * Math.sin(8 * lifted), 208 - 150 * lifted, 9 * lifted, 1.5, 20 * T)
  hero(S, P, 76 + 50 * gone, Kit.WHOLE.y - 80 * gone, {
    s: Kit.WHOLE.s,
    pose: t < 0.14 ? 'stand' : t < 0.5 ? 'raise' : t < 1.12 ? 'cheer' : 'reel',
    rot: 0.6 * gone,
    v: { mouth: 'open', closed: t < 1.12 },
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
