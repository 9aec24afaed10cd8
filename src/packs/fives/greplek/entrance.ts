// Greplek's entrance: the pass arrives with the evening's takings.

import { impact } from '../../../cine/kit/elements.ts'
import { DEEDS } from '../../../draws/intros/deeds.ts'
import * as Kit from '../../../draws/intros/kit.ts'
import { coin } from '../../../draws/intros/props/trades.ts'
import * as Fives from '../scenes/kit.ts'

const { shadow } = Kit

Fives.addEntrance(
  'greplek',
  Fives.intro5({
    line: 'Греплек, отдел стратегических инвестиций. Добрый день!',
    col: '#ffd060',
    trail: '#fff0b0',
    sfx: [
      [0.2, 'ticket'],
      [0.9, 'sparkle'],
      [1.55, 'select'],
      [2.2, 'confirm'],
      [2.8, 'star5'],
    ],
    scene(g, T, shot, S) {
      Fives.sunsetTowers(g, 196)
      Fives.coinRain(g, T, 10, ...Kit.stageEdges(g), 2.4)
      if (shot) return
      shadow(g, 250, 205, 32)
      S.foe('dazazar', 250, 206, 40)
    },
  }),
)

// One shot, and the beast pays out.
DEEDS.greplek = {
  from: 'poise',
  to: 'aim',
  x: 84,
  at: [130, 204],
  v: { mood: 'sly' },
  before({ g, S, T, t, hand }) {
    const beast = { x: 246, y: 150 }
    if (t < 0.06) {
      shadow(g, beast.x, 222, 70)
      Kit.dethain(g, beast.x, 190 - 26 * Math.abs(Math.sin(5 * T)), 4.6, 0.1 * Math.sin(5 * T))
    }
    if (t < 0) return
    Kit.shine(g, hand.x + 22, hand.y - 4, 50 * (1 - Kit.seg(t, 0, 0.2)), '#ffd080', 1)
    impact(g, beast.x, beast.y + 20, 90, t / 0.5)
    for (let i = 0; i < 64; i++) {
      const k = Math.min(1, Math.max(0, t - 0.05) / (0.6 + 0.5 * Kit.hx(i, 4, 7)))
      const end = { x: 130 + 200 * Kit.hx(i, 1, 7), y: 228 - 7 * Math.floor(i / 14) }
      const { x, y } = Kit.thrown({ x: beast.x, y: beast.y + 20 }, end, k, 60 + 90 * Kit.hx(i, 2, 7))
      if (t > 0.05) coin(g, x, y, 8, k < 1 ? 12 * T + i : 0.5 * i)
    }
    S.shake(t, 5 * (1 - Kit.seg(t, 0, 0.4)))
  },
}
