// Drefledux's entrance: the dragon brings the pass over the water.
import type { Context } from '../../../art/canvas.ts'
import { DEEDS } from '../../../draws/intros/deeds.ts'
import * as Kit from '../../../draws/intros/kit.ts'
import * as Fives from '../scenes/kit.ts'

const { seg } = Kit

Fives.addEntrance(
  'drefledux',
  Fives.intro5({
    line: 'Не волнуйся, я всё тот же Веклайт.',
    col: '#7ae8e0',
    trail: '#c8fff4',
    from: [20, 200],
    to: [170, 140],
    lift: 60,
    sfx: [
      [0.2, 'splash'],
      [0.9, 'whoosh'],
      [1.55, 'glint'],
      [2.2, 'splash'],
      [2.8, 'star5'],
    ],
    scene(g, T, shot, _S, _P, k) {
      Fives.deepWater(g, 160)
      Fives.bigMoon(g, 250, 46, 16)
      Fives.waterLines(g, T, 160, 8)
      if (shot === 0) Fives.waterDragon(g, -20, 210, 340, 120, seg(k, 0.1, 1.2), 1, T, 70)
    },
  }),
)

/** Its way round him: a coil that narrows toward the top. */
const coil = (i: number): readonly [x: number, y: number, near: number] => {
  const a = 0.17 * i
  return [150 + (96 - 0.5 * i) * Math.cos(a), 232 - 1.55 * i, Math.sin(a)]
}

// The dragon winds round him, and rests its head beside his.
DEEDS.drefledux = {
  to: 'lift',
  x: 150,
  at: [150, 204],
  v: { mood: 'serious' },
  behind: ({ g, T, t }) => winding(g, T, t, -1),
  before: ({ g, T, t }) => winding(g, T, t, 1),
}

function winding(g: Context, T: number, t: number, side: 1 | -1): void {
  const reach = Math.floor(74 * Kit.eOut(t / 0.9))
  for (const [col, r, dx, dy] of [
    ['#0e4a58', 12, 0, 0],
    ['#1c8490', 10, 0, 0],
    ['#34b8b4', 7, -1, -2],
    ['#b8fff0', 3, -2, 4],
  ] as const)
    for (let i = 0; i < reach; i++) {
      const [x, y, near] = coil(i)
      const thick = Math.min(1, 0.2 + i / 14) * (1 + 0.12 * near)
      if (near * side >= 0) Kit.ell(g, col, x + dx, y + dy + 2 * Math.sin(0.3 * i - 4 * T), r * thick, r * thick)
    }
  if (reach < 4) return
  const [x, y, near] = coil(reach)
  if (near * side >= 0) Kit.placed(g, x, y + 2 * Math.sin(0.3 * reach - 4 * T), 0, 1.9, () => Fives.dragonHead(g, T))
}
