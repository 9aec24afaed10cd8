// Fire, lightning, ice, smoke and blows, each as it goes on.
import type { Context } from '../../art/canvas.ts'
import type { Looks } from '../../look.ts'
import { billow, blaze, cloud, FIRE, fireOf, iceAround, impact, lightning, SMOKE, shard, swoosh } from './elements.ts'

const [W, H, COLUMNS] = [100, 90, 8]

const ROWS: readonly ((g: Context, k: number, i: number) => void)[] = [
  (g, k) => blaze(g, 50, 84, 60, 60, k),
  (g, k) => blaze(g, 50, 84, 90, 34, k, fireOf('#4a9aff'), 3),
  (g, k) => billow(g, 50, 46, 40, FIRE, { k }),
  (g, k, i) => billow(g, 50, 46, 40, SMOKE, { k, a: 0.9, seed: i }),
  (g, _, i) => cloud(g, 50, 60, 40 + 7 * i, undefined, i),
  (g, _, i) => lightning(g, 50, 4, 50, 84, i, '#a050ff', i / 2),
  (g, _, i) => lightning(g, 20, 60, 80, 40, i, '#4ab8ff', 1),
  (g, k, i) => shard(g, 50, 80, 20 + 50 * k, -1.9 + 0.1 * i),
  (g, k) => iceAround(g, 70, k),
  (g, k) => impact(g, 50, 45, 40, k),
  (g, k) => swoosh(g, '#9affd0', 7, 50, 45, 38, 14, 6 * k, 6 * k + 4),
]

export default {
  'film-elements': {
    size: [W * COLUMNS, H * ROWS.length],
    paint(g) {
      g.fillStyle = '#2c3048'
      g.fillRect(0, 0, W * COLUMNS, H * ROWS.length)
      for (const [row, paint] of ROWS.entries()) {
        for (let i = 0; i < COLUMNS; i++) {
          g.save()
          g.translate(W * i, H * row)
          paint(g, (i + 0.6) / COLUMNS, i)
          g.restore()
        }
      }
    },
  },
} satisfies Looks
