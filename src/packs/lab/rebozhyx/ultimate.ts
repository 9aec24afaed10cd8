// Rebozhyx's ultimate: three of her open the little house, and all that was overdue flies out.
import { COMBO_FEET } from '../../../cine/cut-ins/art/combo-strokes.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Lab from '../scenes/props.ts'

const { cl, eased, hx, lerp, seg } = Kit
const ECHO = { tint: '#7a3a18', ta: 0.75 }

function openTheHouse(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const wash = seg(t, 0.95, 1.5)
  Lab.goldSky(g, T, 180)
  Lab.toyHouse(S, 212, 200, 1.5, eased(t, 0.6, 1.1))
  Kit.hero(S, P, 96, COMBO_FEET)
  S.fig(P.look, 40, 250, { ...ECHO, a: 0.9 * seg(t, 0, 0.3) })
  S.fig(P.look, 152, 250, { ...ECHO, a: 0.9 * seg(t, 0.15, 0.45), flip: true })
  for (let i = 0; i < 10; i++) {
    const y = lerp(200, 40 + 110 * hx(i, 2, 171), seg(wash, 0.04 * i, 0.04 * i + 0.6))
    Lab.petalFlower(g, 120 + 190 * hx(i, 1, 171), y, 4 + 3 * hx(i, 3, 171), wash * cl(1.5 - wash))
  }
  Lab.seeds(g, T, 14, 173, 0.9)
  Kit.flare(S, '#fff2c8', 0.5, 0.95, 1.038)
}

Kit.addFilms('rebozhyx', {
  ult: {
    line: 'Всем, всё и сразу! Ой, и ещё раз всем!',
    side: 'r',
    d: 1.6,
    sfx: [
      [0.1, 'glint'],
      [0.35, 'whoosh'],
      [0.7, 'ult'],
      [1.05, 'sparkle'],
      [1.25, 'crit'],
      [1.4, 'break'],
    ],
    act: openTheHouse,
  },
})
