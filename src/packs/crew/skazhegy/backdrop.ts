// A field of swords behind Skazhegy on the banner.
import type { Context } from '../../../art/canvas.ts'
import { ell, glow, poly, rect, turned } from '../../../art/shapes.ts'
import { hash } from '../../../core/math.ts'
import { addEventStage, type Setting, scattered, sky } from '../../../draws/pages/event-stage.ts'
import { wrapped } from '../../../draws/pages/kit.ts'

const { floor, sin } = Math

/** Calls `paint` for each sword, with the origin where it stands in the ground. */
function eachSword(c: Context, { left, right, bottom }: Setting, paint: (height: number, i: number) => void): void {
  for (let i = 0; i < floor((right - left - 20) / 26); i++) {
    const [x, y] = [left + 14 + 26 * i + 10 * hash(i, 61, 1), bottom - 28 + 10 * hash(i, 62, 1)]
    turned(c, x, y, scattered(i, 63, -0.25, 0.25), () => paint(scattered(i, 64, 34, 74), i))
  }
}

const CRATERS = [
  [-24, -16, 9],
  [20, 12, 7],
  [30, -24, 5],
  [-6, 34, 4],
]

addEventStage(
  'skazhegy',
  { glow: 'rgba(255, 90, 70, 0.3)', title: '#ffe0d4', sub: '#f0a498', four: '#f0d0ec' },
  {
    scenery(g, s) {
      const { left, right, bottom } = s
      const [x, y] = [s.mx + 30, s.my - 34]
      sky(g, s, '#100306', '#3c0a12', '#7a1a1a')
      glow(g, x, y, 130, '#ff3828', 0.55)
      ell(g, '#c42424', x, y, 62, 62)
      ell(g, '#e04434', x - 8, y - 8, 50, 50)
      for (const [dx, dy, r] of CRATERS) ell(g, 'rgba(90, 8, 12, 0.35)', x + dx, y + dy, r, r)
      const ridge = [left - 30, bottom]
      for (let at = left; at < right + 24; at += 24) ridge.push(at, bottom - 34 + 10 * hash(at - left, 65, 1) - 4)
      poly(g, '#0e0406', [...ridge, right + 24, bottom])
      eachSword(g, s, (height) => {
        rect(g, '#767c8c', -2, -height, 4, height)
        rect(g, '#d0d4e0', -2, -height, 1, height)
        rect(g, '#22161a', -7, -height - 3, 14, 3)
        rect(g, '#301c1e', -1.5, -height - 14, 3, 11)
      })
    },
    motion(c, s, t) {
      const band = s.right - s.left
      eachSword(c, s, (height, i) => {
        if (i % 3 === 1) rect(c, '#f03838', 2, -height - 13, 2, 14 + 2 * sin(2 * t + i))
      })
      for (let i = 0; i < 26; i++) {
        const way = (hash(i, 66, 2) + t / scattered(i, 67, 10, 20)) % 1
        rect(c, i % 3 ? '#ff6438' : '#ffd0a8', s.left + wrapped(hash(i, 68, 3) * band - 120 * way, band), s.by + way * s.bh, 2, 1)
      }
    },
  },
)
