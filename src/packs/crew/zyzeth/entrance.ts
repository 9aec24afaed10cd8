// Zyzeth at home: one cut through the falling snow, and ice grows where it went.
import { shard } from '../../../cine/kit/elements.ts'
import { DEEDS } from '../../../draws/intros/deeds.ts'
import * as Kit from '../../../draws/intros/kit.ts'
import { foxfire } from '../../../draws/intros/props/forces.ts'
import { ICE, katana } from './props.ts'

/**
 * Taken off the kit once, since these three helpers time and blend the moves below.
 */
const { eOut, lerp, seg } = Kit

DEEDS.zyzeth = {
  from: 'poise',
  to: 'strike',
  x: 104,
  at: [150, 204],
  free: 'katana',
  v: { mood: 'stern' },
  // Multiplying by 5 modulo 9 gives the places 0, 5, 1, 6, 2, 7, 3, 8, 4, so the nine shards come
  // up scattered, with none on another's spot. Each starts 0.03 after the one before.
  behind({ g, t }) {
    for (let i = 0; i < 9; i++) {
      const grown = eOut((t - 0.03 * i) / 0.35)
      shard(g, 178 + 19 * ((5 * i) % 9), 230, (66 + 54 * Kit.hx(i, 2, 4)) * grown, -Math.PI / 2 + 0.9 * (Kit.hx(i, 3, 4) - 0.4))
    }
  },
  before({ g, T, t, hand }) {
    // The swing runs from t = -0.08 to 0.02, so the blade is already moving when the slash mark
    // starts at 0.
    katana(g, hand, lerp(-1.6, 0.3, seg(t, -0.08, 0.02)))
    // Time stands still while she cuts.
    Kit.snowfall(g, t < 0 ? T : T - Math.min(t, 0.8), 50, 2, { speed: 30, wind: -12 })
    Kit.slashMark(g, [ICE, 26, '#ffffff', 9], [120, 50, 318, 190], eOut(t / 0.12), 1 - seg(t, 0.2, 0.6))
    for (const [i, x] of [40, 176, 280].entries()) foxfire(g, x, 56 + 8 * Math.sin(2 * T + 2 * i), 1.1, T + i, seg(t, 0.5, 1))
  },
}
