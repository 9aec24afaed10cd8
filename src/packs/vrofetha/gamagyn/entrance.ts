// Gamagyn at home: her case opens, and whatever it hits pays.
import { DEEDS } from '../../../draws/intros/deeds.ts'
import * as Kit from '../../../draws/intros/kit.ts'
import * as Vrofetha from '../scenes/kit.ts'

const { hx, seg, shine } = Kit

DEEDS.gamagyn = {
  to: 'aim',
  x: 96,
  at: [176, 204],
  free: 'mechcase',
  v: { mouth: 'open' },
  before({ S, g, T, t, hand }) {
    const kick = t < 0 ? 0 : 1 - seg(t, 0, 0.25)
    Vrofetha.caseGun(g, hand.x + 12 - 8 * kick, hand.y + 2, seg(t, -0.25, 0), 1.7, -0.08 - 0.2 * kick)
    if (t < 0) return
    const muzzle = { x: hand.x + 84, y: hand.y - 4 }
    shine(g, muzzle.x, muzzle.y, 60 * kick + 14, '#ffb060', 0.4 + 0.6 * kick)
    if (t < 0.3) S.shake(t, 4 * kick)
    // The shot is change: it flies out, falls and stays.
    for (let i = 0; i < 34; i++) {
      const k = Math.min(1, (t - 0.025 * i) / 0.7)
      if (k <= 0) continue
      const end = { x: 196 + 130 * hx(i, 1, 7), y: 226 - 5 * Math.floor(i / 7) * (0.4 + hx(i, 3, 7)) }
      const { x, y } = Kit.thrown(muzzle, end, k, 40 + 70 * hx(i, 2, 7))
      Vrofetha.coin(g, x, y, 8, k < 1 ? 12 * T + i : 0.6 * i)
    }
  },
}
