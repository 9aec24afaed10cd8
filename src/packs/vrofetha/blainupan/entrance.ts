// Blainupan at home: she turns the volume up, and the thunder keeps time.
import { DEEDS } from '../../../draws/intros/deeds.ts'
import { shine } from '../../../draws/intros/kit.ts'
import * as Vrofetha from '../scenes/kit.ts'

DEEDS.blainupan = {
  to: 'reach',
  x: 104,
  at: [150, 202],
  v: { mood: 'sly' },
  behind({ S, T, t, k }) {
    const { g } = S
    if (t < 0) return
    // On each beat it strikes, now at this side and now at that.
    const beat = Math.floor(2.4 * t)
    const left = 1 - ((2.4 * t) % 1)
    const x = [236, 292, 196, 264][beat % 4]
    Vrofetha.bolt(g, [x + 20, -20, x, 176], 7 * beat + Math.floor(20 * T), left)
    Vrofetha.bolt(g, [x + 6, 70, x - 44, 176], 3 * beat + Math.floor(20 * T), 0.7 * left)
    shine(g, x, 172, 90, Vrofetha.VOLT, 0.8 * left * k)
  },
  before({ g, T, t }) {
    const beat = t < 0 ? 0 : Math.max(0, 1 - 3 * ((2.4 * t) % 1))
    Vrofetha.player(g, 232, 196 - 4 * beat, beat, 2.9)
    if (t >= 0) Vrofetha.notes(g, 0.5 * T, 5, 232, 150, Vrofetha.VOLT)
  },
}
