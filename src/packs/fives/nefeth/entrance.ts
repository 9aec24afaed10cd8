// Nefeth's entrance: the pass is received in the garden, with a rose.
import { DEEDS } from '../../../draws/intros/deeds.ts'
import * as Kit from '../../../draws/intros/kit.ts'
import * as Fives from '../scenes/kit.ts'

const { CX, path, shine } = Kit
const { sin } = Math

Fives.addEntrance(
  'nefeth',
  Fives.intro5({
    line: 'Нефет. Этой розой я хочу выразить своё почтение.',
    col: '#ff8aa0',
    trail: '#ffd0d8',
    from: [300, 20],
    to: [160, 150],
    sfx: [
      [0.2, 'strum'],
      [0.9, 'glint'],
      [1.55, 'whoosh'],
      [2.2, 'glint'],
      [2.8, 'star5'],
    ],
    scene(g, T) {
      Fives.garden(g, 186)
      Fives.beam(g, 170, 80, '#ffd8b0', 0.2)
      Fives.roseBed(g, T, 204, 9)
      Fives.petals(g, T, 30, 2, '#ff9ab0', ...Kit.stageEdges(g), 20, 220)
    },
    after(g, T) {
      const y = 110 + 2 * sin(2 * T)
      shine(g, CX + 46, y, 18, '#ffd0d8', 0.5)
      path(g, '#4c8850', 1.2, [CX + 46, y, CX + 43, y + 20])
      Fives.rose(g, CX + 46, y, 6)
    },
  }),
)

const bloom = Kit.thing((g) => {
  for (let i = 0; i < 6; i++) Kit.ell(g, i % 2 ? '#c0283c' : '#a81c34', 6 * Math.cos(1.05 * i), 6 * sin(1.05 * i), 7, 7)
  for (let i = 0; i < 5; i++)
    Kit.ell(g, i % 2 ? '#e84458' : '#d43048', 3.4 * Math.cos(1.26 * i + 0.5), 3.4 * sin(1.26 * i + 0.5), 5, 5)
  Kit.ell(g, '#ff7a80', -1, -1, 3.4, 3)
  Kit.ell(g, '#a81c34', 0.6, 0.4, 1.6, 1.4)
})

const vine = (side: number, k: number): number[] =>
  Array.from({ length: Math.floor(26 * k) + 1 }, (_, i) => {
    const a = (i / 26) * 1.62
    return [150 + side * (146 * Math.cos(a) + 7 * sin(0.9 * i)), 226 - 190 * sin(a) + 5 * Math.cos(0.9 * i)]
  }).flat()

// He lifts his lance, and the garden answers.
DEEDS.nefeth = {
  from: 'kneel',
  to: 'lift',
  x: 150,
  at: [150, 202],
  v: { mood: 'gentle' },
  behind({ g, t }) {
    const k = Kit.eOut(t / 0.9)
    if (k <= 0) return
    for (const side of [-1, 1]) {
      const points = vine(side, k)
      if (points.length > 2)
        for (const [col, w] of [
          ['#1c4a2c', 6],
          ['#4c8a48', 3],
        ] as const)
          path(g, col, w, points)
      for (let i = 3; 2 * i < points.length; i += 3) {
        const [x, y] = points.slice(2 * i)
        const open = Kit.eOut((k - i / 26) / 0.25)
        Kit.ell(g, '#2c6a38', x + 9, y + 5, 7 * open, 3, 0.6)
        if (open > 0) Kit.placed(g, x, y, i, open, () => bloom(g, 0, 0, 1 + 0.3 * (i % 2)))
      }
    }
  },
  before({ g, T, t }) {
    Kit.rect(g, '#14301c', -200, 234, 720, 200)
    for (let i = -4; i < 15; i++) {
      const open = Kit.eOut((t - 0.05 * Math.abs(i - 5)) / 0.3)
      const x = 32 * i - 4
      path(g, '#2c6a38', 3, [x, 240, x + 2 * sin(T + i), 226])
      if (open > 0 && Math.abs(i - 5) > 1) Kit.placed(g, x, 224 - 4 * (i % 2), i, open, () => bloom(g, 0, 0, 1.7))
    }
    if (t > 0) Fives.petals(g, T, 26, 2, '#ff8a98', -40, 360, 10, 230)
  },
}
