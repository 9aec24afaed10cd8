// Taiplo's ultimate: the fan opens, the deal is struck, and the sky pays.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Fours from '../scenes/kit.ts'

const { acted, during, eased, ell, eOut, flare, hx, poseOf, rgba, seg } = Kit

const { sin, cos } = Math
const OPENS = poseOf([0, 0, [0, 0], [24, 60], [0, 0], [0, 0]], 'opens a fan')

function dealOfTheCentury(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const open = eased(t, 0.2, 0.7)
  const bloom = seg(t, 0.8, 1.45)

  Kit.skyOf(g, '#1c5448', '#f0c860', [0.55, '#68985c'])
  g.globalAlpha = 0.45
  for (let i = 0; i < 6; i++) Fours.cloud(g, ((87 * i + 12 * T) % 520) - 100, 60 + 100 * hx(i, 3, 104), 20 + 14 * hx(i, 4, 104))
  g.globalAlpha = 1
  const hand = acted(S, P, 112, Fours.COMBO_FEET, { v: Kit.without(P, 'fan'), pose: OPENS })
  Fours.fan(g, hand.x, hand.y, 46 * open, -1.1 - 1.1 * open, -1.1 + 1.1 * open, '#f0dcb0')
  if (during(bloom, 0, 1)) {
    for (let i = 0; i < 4; i++) Kit.liveBolt(S, [160, 146, 200 + 40 * i, 30 + 9 * i * i], i, P.col, 2)
    for (let i = 0; i < 18; i++) {
      const way = eOut(bloom) * (60 + 100 * hx(i, 5, 104))
      ell(g, rgba('#ffe070', 1 - bloom), 164 + way * cos(0.35 * i), 146 + way * sin(0.35 * i), 2.5, 2.5)
    }
  }
  flare(S, '#fff4c8', 0.5, 0.8, 0.93)
}

Kit.addFilms('taiplo', {
  ult: {
    line: 'По рукам! Удача ваша, проценты мои.',
    side: 'r',
    v: { mood: 'sly' },
    team: 'buff',
    d: 1.5,
    sfx: [
      [0.2, 'whoosh'],
      [0.6, 'glint'],
      [0.8, 'buff'],
      [1, 'coin'],
    ],
    act: dealOfTheCentury,
  },
})
