// What happens in the sky.
import type { ConeScene } from '../../brush.ts'
import { arc, each, rounded, scaled, trace } from '../../curves.ts'
import { polar, scatter, spindle, tapered } from '../../pens.ts'
import { bubbles, GOLD, GOLD_LIGHT, orb, planet } from '../../props.ts'
import { backdrop, clouds, crescent, FIRE, flame, glints, land } from '../../scenery.ts'

/** An eclipse that draws the rocks up. */
export const drynakek: ConeScene = (b) => {
  backdrop(b, ['#12060c', '#440e18', '#902c1c'], '#ff8840', 50, 52)
  b.stars(22, 40, 2, 70, '#ffb898')
  for (let i = 0; i < 18; i++) flame(b, ...polar(50, 52, 0.349 * i, 25), 12 + 5 * (i % 2), FIRE, 0.349 * i + Math.PI / 2)
  b.ell('#ffe0a0', 50, 52, 28, 28)
  b.ell('#240810', 50, 52, 26, 26)
  b.twinkle(50, 52, 36, '#e8a848')
  b.twinkle(49.4, 51.4, 22, '#fff4d0')
  b.front()
  for (const [x, y, size] of each([20, 100, 1.3, 82, 98, 1.2, 16, 16, 0.8, 82, 18, 0.8], 3)) {
    b.at(x, y, { scale: size, turn: Math.atan2(52 - y, 50 - x) }, () => {
      b.poly('#4c2028', [14, 0, -4, -6, -11, -1, -6, 6])
      b.line('#ffb060', [-4, -6, 14, 0, -5, 1], 0.9)
    })
  }
  land(b, '#18080e', [0, 126, 24, 114, 50, 122, 76, 112, 100, 124])
}

/** A bolt through the orbits. */
export const cruising: ConeScene = (b) => {
  backdrop(b, ['#04081c', '#0c1c48', '#1a4278'], '#60e0ff', 52, 66)
  b.stars(50, 41, 4, 136, '#d8f0ff')
  b.ring('#58d8ff', 50, 70, 48, 17, 1.6, 0.45)
  b.ring('#ffe088', 50, 70, 36, 11, 1.2, 0.45)
  planet(b, 16, 48, 7, '#ff9868')
  planet(b, 80, 90, 9, '#68b8ff', '#ffe088')
  scatter(10, 5, [0, 0, 100, 130], (x, y) => b.poly('#78c8f8', spindle([x + 7, y - 11, x, y, x - 7, y + 11], 0.4)))
  glints(b, '#c8f4ff', [82, 16, 11, 18, 124, 7])
  b.front()
  b.poly('#f0faff', [82, 16, 26, 76, 45, 78, 18, 124, 76, 62, 56, 60])
  b.poly('#58d0ff', [82, 16, 44, 68, 58, 69, 18, 124, 76, 62, 56, 60])
}

/** An armillary sphere around a cog. */
export const calculus: ConeScene = (b) => {
  backdrop(b, ['#060c1c', '#102444', '#1c4068'], '#e8c878', 50, 62)
  b.stars(40, 44, 0, 140, '#c8e8ff')
  b.ring('#50d8ff', 50, 62, 43, 43, 1.2)
  for (let i = 0; i < 36; i++)
    b.line('#50d8ff', [...polar(50, 62, 0.1745 * i, 43), ...polar(50, 62, 0.1745 * i, i % 3 ? 41 : 38)], 0.6)
  b.ring(GOLD, 50, 62, 33, 33, 2.4)
  b.ring(GOLD_LIGHT, 50, 62, 42, 15, 1.5, 0.55)
  b.ring('#50d8ff', 50, 62, 42, 15, 1.5, -0.55)
  b.front()
  b.poly(GOLD, [47, 95, 53, 95, 54, 118, 70, 128, 30, 128, 46, 118])
  b.poly(GOLD_LIGHT, [47, 95, 49, 95, 49, 119, 40, 128, 30, 128, 46, 118])
  b.shape(
    GOLD,
    GOLD_LIGHT,
    trace(32, (t, i) => polar(50, 62, 2 * Math.PI * t, i % 4 < 2 ? 21 : 16)),
  )
  b.ell('#12101c', 50, 62, 10, 10)
  orb(b, 50, 62, 7.6, '#50e8ff')
  for (let i = 0; i < 6; i++) orb(b, ...polar(50, 62, (i * Math.PI) / 3, 33), 3.6, '#ffd878')
}

/** Three meteors over a ridge. */
export const shozhyl: ConeScene = (b) => {
  backdrop(b, ['#0c0818', '#381840', '#a03c34'], '#ffa050', 52, 96)
  b.stars(34, 82, 4, 80, '#ffd8c8')
  for (const [x, y, r] of each([20, 54, 6, 46, 68, 10, 76, 78, 6], 3)) {
    b.glow(x, y, 3.4 * r, '#ffb068')
    for (const [i, tone] of FIRE.entries()) {
      b.poly(
        tone,
        tapered(
          [x, y, x + r, y - 2.4 * r, x + (3 - 0.7 * i) * r, y - (7.2 - 1.7 * i) * r],
          8,
          (t) => r * (1.2 - 0.2 * i) * (1 - t),
        ),
      )
      b.ell(tone, x, y, r * (1.2 - 0.1 * i), r * (1.2 - 0.1 * i))
    }
    orb(b, x, y, 0.75 * r, '#a04428')
  }
  b.front()
  land(b, '#20162e', [0, 114, 18, 98, 30, 110, 48, 92, 64, 108, 82, 98, 100, 112])
  b.poly('#7a3834', [48, 92, 64, 108, 54, 106, 56, 120])
  b.glow(52, 100, 28, 'rgba(255,160,80,0.45)')
}

/** A slice of moon, and the knife that cut it. */
export const bripablax: ConeScene = (b) => {
  backdrop(b, ['#0a1432', '#16285a', '#385098'], '#6880c8')
  b.stars(40, 92, 4, 100, '#e0e8ff')
  crescent(b, 46, 52, 34, '#ffe8a0')
  for (const [x, y, r] of each([19, 52, 3, 28, 72, 3.6, 44, 81, 2.2, 22, 38, 1.8], 3)) b.ell('#e0b868', x, y, r, r)
  clouds(b, '#e8ecff', '#98a8dc', [14, 112, 14, 86, 114, 14, 48, 128, 17])
  glints(b, '#ffffff', [66, 36, 6, 84, 54, 3.4])
  b.line(
    '#ffe098',
    trace(20, (t) => [6 + 56 * t, 94 + 3 * Math.sin(12 * t)]),
    1.2,
  )
  b.front()
  b.at(72, 102, { turn: 0.35 }, () => {
    b.poly('#c0c8e0', [3, 0, 3, -42, -4, -30, -7, -14, -7, 0])
    b.line('#ffffff', [2, -40, -3.4, -29, -6, -14, -6, -1], 1.2)
    b.limb([0.6, 2, 0.6, 20], 5, '#7a4828', null, '#3a2014')
    for (const y of [6, 15]) b.ell(GOLD_LIGHT, 0.6, y, 1, 1)
  })
}

/** A cushion asleep in a bubble. */
export const journey: ConeScene = (b) => {
  backdrop(b, ['#1a1440', '#3a2a6a', '#8a60b0'], '#ffd6f0', 50, 68)
  b.stars(34, 93, 4, 100, '#f0e0ff')
  clouds(b, '#e8c8f0', '#a880cc', [12, 124, 15, 84, 126, 17])
  bubbles(b, '#c8ecff', [50, 68, 39, 16, 22, 7, 86, 24, 5, 88, 104, 5])
  glints(b, '#ffe8f8', [74, 38, 6, 30, 14, 3])
  for (const [x, y, r] of each([54, 47, 2, 61, 40, 2.8], 3))
    b.line('#ffffff', [x - r, y - r, x + r, y - r, x - r, y + r, x + r, y + r], 1)
  b.front()
  b.at(50, 74, { turn: -0.15 }, () => {
    const cushion = [-28, -18, -14, -15, 0, -18, 14, -15, 28, -18, 25, 0, 28, 18, 14, 16, 0, 19, -14, 16, -28, 18, -25, 0]
    b.poly('#dcc4ec', cushion)
    b.poly('#ffffff', rounded(scaled(cushion, -6, -12, 0.92)))
    for (const side of [-1, 1]) {
      b.line('#5a4080', arc(8 * side, -3, 3.6, 2.6, 0, Math.PI), 1.3)
      b.ell('#ffb8d8', 14 * side, 4, 4.4, 2.8)
    }
    b.ell('#c86890', 0, 5, 1.6, 2)
  })
}

/** A cloaked one, and the streak of a blade. */
export const shadowed: ConeScene = (b) => {
  backdrop(b, ['#0c1430', '#304c90', '#5078c0'], '#a8d0ff')
  b.stars(34, 72, 4, 86, '#dce8ff')
  crescent(b, 70, 30, 18, '#f8ecc8', -1.6)
  land(b, '#0a0e1c', [0, 108, 24, 92, 68, 104, 100, 88])
  glints(b, '#88d8ff', [90, 62, 8])
  b.front()
  b.poly('#202a54', [36, 54, 56, 54, 64, 64, 68, 122, 54, 118, 44, 124, 32, 116, 18, 120, 4, 106, 22, 90, 30, 64])
  for (const x of [16, 34, 54]) b.poly('#38488a', spindle([44, 60, 42, 90, x, 116], 1.6))
  b.poly('#2c386c', rounded([42, 22, 60, 38, 60, 60, 30, 60, 32, 38]))
  b.ell('#dce4f8', 47, 46, 7.4, 8.6)
  for (const side of [-1, 1]) b.line('#101832', [47 + 2 * side, 46, 47 + 5 * side, 44.4], 1.4)
  b.poly('#a8e8ff', spindle([8, 104, 60, 98, 90, 62], 2.2))
}
