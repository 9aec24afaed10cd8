// Kusaith's entrance: her tail gets to the pass first.
import { DEEDS } from '../../../draws/intros/deeds.ts'
import * as Kit from '../../../draws/intros/kit.ts'
import * as Fives from '../scenes/kit.ts'

const { CX, seg } = Kit
const { sin } = Math

Fives.addEntrance(
  'kusaith',
  Fives.intro5({
    line: 'П-привет, я Кусайт, новая судья Комиссии Хужизу.',
    col: '#5affb0',
    trail: '#c8ffe0',
    from: [20, 200],
    to: [160, 140],
    lift: 40,
    sfx: [
      [0.2, 'whoosh'],
      [0.9, 'glint'],
      [1.55, 'whoosh'],
      [2.2, 'buff'],
      [2.8, 'star5'],
    ],
    scene(g, T, shot, _S, _P, k) {
      const grown = seg(k, 0.2, 0.9)
      Fives.courtYard(g, 186)
      Fives.courtLanterns(g, T, 30)
      for (let i = 0; i < 5; i++)
        Fives.talisman(g, 30 + 65 * i, 96 + 14 * (i % 2) + 5 * sin(2 * T + i), 0.25 * sin(1.5 * T + i), 0.9)
      if (shot === 0) Fives.tailSpirit(g, 160, 210, 0.8 + 0.6 * grown, T, grown)
      if (shot === 2) Fives.tailSpirit(g, CX - 40, 230, 1.1, T, 0.9)
    },
  }),
)

// Her tail has a mind of its own, and it comes out when she is startled.
DEEDS.kusaith = {
  from: 'stand',
  to: 'guard',
  x: 96,
  at: [130, 204],
  v: { mood: 'pout', blush: true },
  behind({ g, S, T, t }) {
    const grown = Kit.eOut(t / 0.4)
    if (grown <= 0) return
    S.lamp({ at: [230, 110], colour: '#80ffc0', reach: 220, shadow: '#04241c', depth: 0.7 })
    Kit.shine(g, 226, 120, 150 * grown, '#30e890', 0.6)
    Fives.tailSpirit(g, 226, 226, 2.5 * grown + 0.05 * sin(5 * T), T, 1)
  },
  before({ g, T, t }) {
    for (let i = 0; i < 4; i++) {
      const off = Kit.seg(t, 0.1, 0.8)
      Fives.talisman(g, 40 + 84 * i + 60 * off * (i - 1.5), 50 + 20 * (i % 2) - 30 * off, 0.2 * sin(3 * T + i) + 4 * off, 1, 1.5)
    }
  },
}
