// Greplek's ultimate: the chart climbs, a coin-eater fattens on it, and the deal is stamped.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Fives from '../scenes/kit.ts'

const { eased, eOut, hero, placed, rect, rgba, seg, shadow } = Kit

function takeTheProfit(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const fed = eased(t, 0.25, 0.9)
  const stamped = seg(t, 0.95, 1.2)

  Fives.sunsetTowers(g, 196)
  Kit.dethain(g, 66, 128 + 3 * Math.sin(8 * T), 1.4)
  if (t > 0.3) Fives.chart(g, 8, 40, 120, 60, seg(t, 0.3, 1))
  hero(S, P, 110, Fives.FEET, { v: stamped > 0 ? { closed: true } : undefined })
  shadow(g, 230, 200, 40 + 40 * fed)
  placed(g, 230, 200, 0, 0.5 + 0.5 * fed, () => S.foe('dazazar', 0, 0, 100))
  Fives.coinRain(g, T, 18, 160, Kit.stageEdges(g)[1], 0.9, fed)
  placed(g, 230, 70, 0, 1.1 + 0.5 * (1 - eOut(stamped)), () => {
    placed(g, 0, 0, -0.12, 1, () => rect(g, rgba('#fff4dc', stamped), -38, -18, 76, 36))
    Fives.stamp(g, 0, 0, 1, 'ПРИБЫЛЬ', stamped)
  })
}

export const greplekUlt = {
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
} satisfies Partial<Kit.HeroFilms>
