// A night city behind Vegyx on the banner.
import { glow, rect } from '../../../art/shapes.ts'
import { butterfly } from '../../../cine/cut-ins/art/props.ts'
import { hash } from '../../../core/math.ts'
import { addEventStage, fallen, scattered, sky } from '../../../draws/pages/event-stage.ts'
import { isWide, stroke, wrapped } from '../../../draws/pages/kit.ts'

const { floor, sin } = Math

/** Offset, width and height. */
const BUILDINGS = [
  [0, 34, 72],
  [30, 26, 104],
  [56, 44, 58],
  [92, 36, 88],
  [70, 40, 96],
  [106, 28, 120],
  [130, 60, 66],
  [182, 46, 100],
]

addEventStage(
  'vegyx',
  { glow: 'rgba(200, 160, 255, 0.3)', title: '#f0e2ff', sub: '#c4aaf0', four: '#ffd4f0' },
  {
    scenery(g, s) {
      const { mx, my, left, right, bottom, by } = s
      sky(g, s, '#0c0620', '#2c1456', '#5c2466')
      glow(g, mx, my, 150, '#a070ff', 0.55)
      stroke(g, 'rgba(160, 110, 255, 0.3)', 12, () => g.arc(mx, my, 104, -2.7, -0.35))
      stroke(g, '#c8a4ff', 4, () => g.arc(mx, my, 104, -2.7, -0.35))
      stroke(g, '#faf4ff', 1.5, () => g.arc(mx, my, 102, -2.5, -0.5))
      BUILDINGS.forEach(([offset, w, h], i) => {
        const x = left + 8 + offset + (i < 4 ? 0 : isWide(s) ? 210 : 120)
        rect(g, '#180c34', x, bottom - h, w, h)
        rect(g, '#281650', x + w - 6, bottom - h, 6, h)
        for (let row = 0; row < 6; row++) {
          if (hash(i, row, 21) <= 0.55) continue
          const lamp = hash(i, row, 22) > 0.5 ? '#ffc868' : '#b890ff'
          rect(g, lamp, x + 3 + floor(hash(i, row, 23) * (w - 13)), bottom - h + 6 + row * 9, 3, 2)
        }
      })
      rect(g, '#080414', left - 4, bottom - 4, right - left + 4, 4)
      const trace = (...points: number[]): void =>
        stroke(g, '#553490', 3, () => {
          for (let i = 0; i < points.length; i += 2) g.lineTo(points[i], points[i + 1])
        })
      trace(left + 10, by + 140, left + 40, by + 140, left + 40, by + 108, left + 68, by + 108)
      trace(right, by + 104, mx + 96, by + 104, mx + 96, by + 146)
    },
    motion(c, s, t) {
      for (let i = 0; i < 12; i++) {
        const x = scattered(i, 31, s.left + 18, s.right - 48) + 14 * sin(0.7 * t + 1.7 * i)
        const band = s.bh - 60
        const y = s.by + 20 + wrapped(hash(i, 32, 2) * band - t * scattered(i, 33, 6, 14), band)
        butterfly(c, x, y, 3.4 * scattered(i, 34, 0.8, 1.7), 6 * t + i, i % 3 ? '#c8a4ff' : '#ffa8dc', 0.85)
      }
      for (let i = 0; i < 18; i++) {
        rect(c, i % 2 ? '#9868f0' : '#e8d8ff', scattered(i, 35, s.left, s.right), fallen(s, i, t, 8, 18), 1, 2)
      }
    },
  },
)
