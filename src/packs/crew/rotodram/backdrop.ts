// A moon window behind Rotodram on the banner.
import { oval } from '../../../art/canvas.ts'
import { ell, rect, ring } from '../../../art/shapes.ts'
import { addEventStage, fallen, scattered, sky } from '../../../draws/pages/event-stage.ts'
import { stroke } from '../../../draws/pages/kit.ts'
import { C } from '../../../shell/constants.ts'

const { cos, sin, PI } = Math

/** Thickness, start, two bends and end, from the band's top left corner. */
const BRANCHES = [
  [6, 0, 4, 50, 44, 130, 6, 238, 40],
  [3, 36, 23, 52, 50, 40, 70, 66, 96],
  [3, 150, 24, 176, 8, 204, 20, 230, 6],
]
const BLOSSOMS = [
  [22, 19, 4],
  [48, 56, 5],
  [66, 95, 4],
  [88, 24, 5],
  [132, 22, 3],
  [206, 14, 4],
  [234, 40, 5],
]

addEventStage(
  'rotodram',
  { glow: 'rgba(190, 255, 230, 0.28)', title: '#e6fff2', sub: '#a4e0cc', four: '#e4d4ff' },
  {
    scenery(g, s) {
      const { mx, my, left, by } = s
      sky(g, s, '#06202c', '#0e4448', '#2a7866')
      const moon = g.createRadialGradient(mx - 20, my - 30, 8, mx, my, 112)
      moon.addColorStop(0, '#f0fff6')
      moon.addColorStop(1, '#58ac9c')
      g.save()
      oval(g, mx, my, 112, 112)
      g.clip()
      g.fillStyle = moon
      g.fill()
      const lattice = 'rgba(10, 60, 60, 0.28)'
      for (let at = -112; at <= 112; at += 28) {
        rect(g, lattice, mx + at - 1, my - 112, 2, 224)
        rect(g, lattice, mx - 112, my + at + 13, 224, 2)
      }
      g.restore()
      ring(g, '#06161a', 6, mx, my, 114)
      ring(g, C.brass, 2, mx, my, 114)
      g.translate(left, by)
      for (const [width, x, y, x1, y1, x2, y2, x3, y3] of BRANCHES) {
        stroke(g, '#3a2418', width, () => {
          g.moveTo(x, y)
          g.bezierCurveTo(x1, y1, x2, y2, x3, y3)
        })
      }
      BLOSSOMS.forEach(([x, y, r], i) => {
        for (let petal = 0; petal < 5; petal++) {
          const angle = i + (petal * 2 * PI) / 5
          ell(g, i % 2 ? '#ffc8dc' : '#fff8f8', x + cos(angle) * r, y + sin(angle) * r, r * 0.72, r * 0.72)
        }
        ell(g, '#f0c050', x, y, r * 0.4, r * 0.4)
      })
    },
    motion(c, s, t) {
      for (let i = 0; i < 14; i++) {
        const x = scattered(i, 11, s.left + 18, s.right - 68) + 8 * sin(0.8 * t + i)
        rect(c, i % 3 ? 'rgba(255, 255, 255, 0.85)' : 'rgba(255, 176, 208, 0.85)', x, fallen(s, i, t, 10, 22), 2, 2)
      }
    },
  },
)
