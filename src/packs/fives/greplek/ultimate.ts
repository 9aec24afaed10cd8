// Greplek's ultimate: the chart climbs, a coin-eater fattens on it, and the deal is stamped.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Fives from '../scenes/kit.ts'

const { eased, FLOOR, hero, placed, rect, rgba, seg } = Kit

function takeTheProfit(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const fed = eased(t, 0.25, 0.9)
  const stamped = seg(t, 0.95, 1.2)

  Fives.sunsetTowers(g, FLOOR)
  hero(S, P, 110, Fives.COMBO_FEET)
  if (t > 0.3) Fives.chart(g, 8, 40, 120, 60, seg(t, 0.3, 1))
  placed(g, 230, 200, 0, 0.5 + 0.5 * fed, () => S.foe('dazazar', 0, 0, 100))
  Fives.coinRain(g, T, 18, 160, 320, 0.9, fed)
  placed(g, 230, 70, 0, 1.1, () => {
    // On a slip of paper: red on a red sky could not be read.
    placed(g, 0, 0, -0.12, 1, () => rect(g, rgba('#fff4dc', stamped), -36, -16, 72, 32))
    Fives.stamp(g, 0, 0, 1, 'ПРИБЫЛЬ', stamped)
  })
}

Kit.addFilms('greplek', {
  ult: {
    line: 'Рынок слишком непредсказуем...',
    side: 'r',
    d: 1.5,
    team: 'buff',
    sfx: [
      [0.1, 'select'],
      [0.4, 'sparkle'],
      [0.8, 'ticket'],
      [1.1, 'confirm'],
    ],
    act: takeTheProfit,
  },
})
