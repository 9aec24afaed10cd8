// Quavrol's entrance: the pass comes down among the flowers by the coffin.
import { DEEDS } from '../../../draws/intros/deeds.ts'
import * as Kit from '../../../draws/intros/kit.ts'
import * as Fives from '../scenes/kit.ts'

const { flower, shadow, shine } = Kit

Fives.addEntrance(
  'quavrol',
  Fives.intro5({
    line: 'Кваврол, странствующий торговец. Всего лишь прохожу мимо.',
    v: (P) => Kit.without(P, 'coffin'),
    col: '#f0d070',
    trail: '#fff4c8',
    from: [300, 20],
    to: [150, 150],
    sfx: [
      [0.2, 'step'],
      [0.8, 'glint'],
      [1.55, 'whoosh'],
      [2.2, 'heal'],
      [2.8, 'star5'],
    ],
    scene(g, T, shot) {
      Fives.meadowNight(g, T, 156)
      if (shot !== 2) {
        shadow(g, 240, 200, 44)
        Fives.coffin(g, 240, 200, 58, 110)
      }
      Fives.irisField(g, T, 160, 36)
      if (shot) return
      shine(g, 240, 80, 36, '#f0d070', 0.5)
      flower(g, 240, 80, 14, 0.5 * T, '#f8dc80', 1)
    },
  }),
)

const blossom = [
  ['#ffffff', '#d8e0d0', '#f0c040'],
  ['#ffe27a', '#e0a830', '#b06a18'],
].map(([petal, shade, heart]) =>
  Kit.thing((g) => {
    for (const a of [0.4, 2.6]) Kit.ell(g, '#4a8a48', 8 * Math.cos(a), 8 * Math.sin(a), 6, 2.4, a)
    for (let i = 0; i < 5; i++) {
      const a = 1.2566 * i
      Kit.ell(g, i % 2 ? petal : shade, 5 * Math.cos(a), 5 * Math.sin(a), 4.6, 3.6, a)
    }
    Kit.ell(g, heart, 0, 0, 2.4, 2.4)
  }),
)

const box = Kit.thing((g) => {
  Fives.coffin(g, 0, 0, 84, 150)
  Kit.poly(g, '#3c5a34', [-10, -8, -20, -104, -10, -142, 10, -142, 20, -104, 10, -8])
  Kit.poly(g, '#18301c', [-7, -12, -16, -104, -8, -137, 8, -137, 16, -104, 7, -12])
})
const lid = Kit.thing((g) => Fives.coffin(g, 0, 0, 84, 150))

// What he carries about is a garden.
DEEDS.quavrol = {
  from: 'reach',
  to: 'open',
  x: 106,
  at: [150, 202],
  free: 'coffin',
  v: { mood: 'gentle' },
  before({ g, T, t }) {
    const open = Kit.eOut(t / 0.5)
    shadow(g, 244, 224, 80)
    shine(g, 244, 140, 100 * open, '#f0d070', 0.5)
    box(g, 244, 224)
    // Out they come, over the edge and down to the floor.
    for (let i = 0; i < 24; i++) {
      const k = Kit.eOut((t - 0.1 - 0.02 * i) / 0.5)
      if (k <= 0) continue
      const far = Kit.hx(i, 1, 5)
      const y = i < 11 ? 98 + 10.5 * i : 216 + 10 * Kit.hx(i, 2, 5)
      const x = i < 11 ? 244 + (i % 2 ? 8 : -8) : 190 + 140 * far
      const from = { x: 244, y: 150 }
      const at = Kit.thrown(from, { x, y }, k, i < 11 ? 0 : 60)
      Kit.placed(g, at.x, at.y, 0.3 * Math.sin(T + i), 0.4 + 0.6 * k, () => blossom[i % 3 ? 0 : 1](g, 0, 0, 1.9))
    }
    Kit.placed(g, 244 + 62 * open, 224, 0.2 * open, 1, () => lid(g, 0, 0))
  },
}
