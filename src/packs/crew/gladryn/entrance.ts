// Gladryn at home: she counts on the clock, and the thunder comes on schedule.
import { DEEDS } from '../../../draws/intros/deeds.ts'
import * as Kit from '../../../draws/intros/kit.ts'
import { clock, VIOLET } from './props.ts'

const { eOut, placed, shine } = Kit

DEEDS.gladryn = {
  from: 'lift',
  to: 'open',
  x: 160,
  at: [128, 204],
  v: { mood: 'sly' },
  behind({ S, g, T, t, k }) {
    placed(g, 0, -24, 0, 1, () => clock(g, 88, t < 0 ? 2 * Math.PI * (1 + 2 * t) : 0, t < 0))
    if (t < 0) return
    for (const [i, x] of [52, 268, 16, 304].entries()) {
      const since = (t - 0.12 * i) % 1.1
      if (since < 0) continue
      const left = 1 - eOut(since / 0.7)
      Kit.liveBolt(S, [x + 12, -30, x, 222], i + Math.floor(9 * T), VIOLET, 5, left)
      shine(g, x, 216, 60, '#e8d0ff', left * k)
    }
  },
}
