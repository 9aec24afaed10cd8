// Blainupan's ultimate: she listens, crosses the stage in one beat, and the thunder comes after her.
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Vrofetha from '../scenes/kit.ts'

const { acted, during, eIn, flare, FLOOR, hx, lerp, placed, rect, seg, addGlow } = Kit

const { bolt, VOLT } = Vrofetha

function fullVolume(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const charge = seg(t, 0.1, 0.75)
  const dash = seg(t, 0.75, 1)
  const struck = seg(t, 0.95, 1.5)
  const x = lerp(72, 268, eIn(dash))
  const dashing = during(dash, 0, 1)
  const jitter = Math.floor(20 * T)

  Vrofetha.stage(g, VOLT)
  for (let i = 0; dashing && i < 6; i++) rect(g, VOLT, x - 90 - 40 * hx(i, 4, 105), 80 + 20 * i, 90, 2)
  const hand = acted(S, P, x, Vrofetha.FEET, { a: dashing ? 0.6 : 1 })
  if (charge > 0 && dash === 0) {
    addGlow(g, hand.x, hand.y, 12 + 26 * charge, VOLT, charge)
    for (let i = 0; i < 3; i++) placed(g, hand.x, hand.y, 2.1 * i + jitter, 0.3, () => bolt(g, [0, 0, 0, 80], jitter + i, 1))
  }
  if (struck > 0) {
    bolt(g, [196, -10, 212, FLOOR], jitter, 1 - struck)
    addGlow(g, 212, 196, 40 + 60 * struck, VOLT, 1 - struck)
  }
  flare(S, '#f4ffc0', 0.55, 0.95, 1.03)
}

Kit.addFilms('blainupan', {
  ult: {
    line: 'Устраняю цель.',
    side: 'l',
    d: 1.5,
    sfx: [
      [0.05, 'tech'],
      [0.35, 'buff'],
      [0.8, 'whoosh'],
      [0.95, 'crit'],
      [1.1, 'break'],
    ],
    act: fullVolume,
  },
})
