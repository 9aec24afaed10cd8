// A cyberspace behind Skofyblak on the banner.
import type { Context } from '../../../art/canvas.ts'
import { glow, line, rect } from '../../../art/shapes.ts'
import { hash } from '../../../core/math.ts'
import { addEventStage, fallen, scattered, sky } from '../../../draws/pages/event-stage.ts'
import { stroke } from '../../../draws/pages/kit.ts'
import type { UI } from '../../../shell/ui.ts'

const { floor, sin, PI } = Math

const PERIWINKLE = '#8c98ff'

function drawPopUp(ui: UI, c: Context, title: string, x: number, y: number, w: number, h: number, t: number): void {
  rect(c, '#0c1238', x, y, w, h)
  ui.frameLine(x, y, w, h, PERIWINKLE)
  rect(c, '#6c48d0', x + 1, y + 1, w - 2, 8)
  ui.text(title, x + 3, y + 2, { size: 7, bold: true, col: '#f4f0ff', shadow: false })
  for (let row = 14; row < h - 5; row += 6) {
    rect(c, '#8cc8ff', x + 4, y + row, floor((w - 8) * (0.3 + 0.7 * hash(row, w, floor(2 * t)))), 2)
  }
}

addEventStage(
  'skofyblak',
  { glow: 'rgba(130, 200, 255, 0.3)', title: '#dce8ff', sub: '#a0b8ff', four: '#dccaff' },
  {
    scenery(g, s) {
      const { mx, my, by, bottom, left, right } = s
      sky(g, s, '#04061c', '#0e1650', '#2a2482')
      glow(g, mx, my, 120, '#8c60ff', 0.5)
      g.beginPath()
      g.rect(left, by, right - left, s.bh)
      g.clip()
      for (let i = -12; i <= 12; i++) line(g, 'rgba(140, 152, 255, 0.35)', 1, mx + 6 * i, by + 170, mx + 60 * i, bottom)
    },
    motion(c, s, t, ui) {
      const { mx, my, by, bh, left, right } = s
      for (let i = 0; i < 7; i++) {
        const near = (i + ((0.6 * t) % 1)) / 7
        rect(c, `rgba(140, 152, 255, ${0.15 + 0.4 * near})`, left, by + 170 + near * near * (bh - 170), right - left, 1)
      }
      for (let i = 0; i < 12; i++) {
        const from = 1.6 * t + (i * PI) / 6
        stroke(c, `rgba(176, 168, 255, ${0.2 + 0.06 * i})`, 3, () => c.arc(mx, my - 10, 98, from, from + 0.3))
      }
      const bob = (speed: number): number => by + Math.round(3 * sin(speed * t))
      drawPopUp(ui, c, 'ИЗМЕНИТЬ?', left + 16, bob(0.8) + 22, 70, 46, t)
      drawPopUp(ui, c, 'БАН', right - 138, bob(0.7) + 150, 62, 40, t)
      drawPopUp(ui, c, 'БАГ.EXE', left + 30, bob(0.9) + 168, 54, 34, t)
      const moment = floor(4 * t)
      for (let i = 0; i < 14; i++) {
        if (hash(i, moment, 51) > 0.55) continue
        const [x, y] = [left + hash(i, moment, 52) * (right - left), by + hash(i, moment, 53) * bh]
        rect(c, i % 3 ? 'rgba(170, 110, 255, 0.6)' : 'rgba(90, 240, 255, 0.6)', x, y, scattered(i, 54, 6, 35), 2)
      }
      for (let i = 0; i < 24; i++) {
        rect(c, i % 2 ? '#c8b8ff' : '#8cc8ff', scattered(i, 55, left, right), fallen(s, i, t, 14, 34), 1, 3)
      }
    },
  },
)
