// Nemok's ultimate: the rings turn, the third eye opens, and what was foreseen comes down.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Fives from '../scenes/kit.ts'

const { during, eased, flare, hero, seg } = Kit

function openTheEye(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const grown = eased(t, 0.15, 0.8)
  const open = seg(t, 0.6, 1)
  const rain = seg(t, 1, 1.5)

  Fives.violetNight(g, T, 80)
  hero(S, P, 160, Fives.COMBO_FEET)
  Fives.divRing(g, 160, 100, 100 * grown, T, grown)
  Fives.thirdEye(g, 160, 60, 2.2, open, open)
  for (let i = 0; i < 12; i++) {
    const fallen = seg(rain, 0.03 * i, 0.6 + 0.03 * i)
    const [x, y] = [20 + 34 * ((5 * i) % 12) - 90 * fallen, 10 + 260 * fallen]
    if (during(fallen, 0, 1)) Kit.lightBeam(g, '#ff70c8', 3, { x: x + 21, y: y - 60 }, { x, y }, 1)
  }
  flare(S, '#e0d0ff', 0.5, 1, 1.06)
}

Kit.addFilms('nemok', {
  ult: {
    line: 'Всё сущее подчиняется своим законам...',
    side: 'r',
    d: 1.5,
    sfx: [
      [0.1, 'glint'],
      [0.4, 'scan'],
      [0.8, 'ult'],
      [1.1, 'crit'],
    ],
    act: openTheEye,
  },
})
