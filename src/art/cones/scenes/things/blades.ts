// Swords and armour, with nobody to hold them.
import { dark } from '../../../colours.ts'
import type { ConeScene } from '../../brush.ts'
import { alongBow, diamond, each, mirrored, trace } from '../../curves.ts'
import { scatter } from '../../pens.ts'
import { GOLD, GOLD_LIGHT, gem, orb, paper, sword } from '../../props.ts'
import {
  backdrop,
  clouds,
  crescent,
  FIRE,
  flame,
  glints,
  grass,
  hills,
  land,
  moon,
  mountains,
  petals,
  rays,
  streaks,
  sun,
} from '../../scenery.ts'

/** A sword in the snow, and eight notes written to it. */
export const trotaihus: ConeScene = (b) => {
  backdrop(b, ['#0e1426', '#1a2438', '#3a4a68'], '#a8c0f0')
  b.stars(30, 13, 0, 60)
  crescent(b, 78, 24, 10, '#f4f0dc')
  mountains(b, '#34426a', '#c8d4ec', [36, 56, 10, 62, 70, 52, 98, 60])
  hills(b, '#eef2f8', [0, 106, 60, 102, 100, 96])
  sword(b, 50, 126, 88, { scale: 1.9 })
  hills(b, '#c8d4e8', [0, 122, 50, 114, 100, 120])
  for (const [i, [x, y]] of each([18, 34, 30, 56, 12, 74, 28, 94, 72, 50, 88, 68, 70, 82, 84, 104], 2).entries())
    paper(b, x, y, Math.sin(2 * i + 1) / 1.5, 1.3)
}

/** Two swords, crossed and left. */
export const kaideth: ConeScene = (b) => {
  backdrop(b, ['#120a1a', '#3a1838', '#6a2444'], '#ff6080')
  sun(b, 50, 62, 28, '#d83860')
  land(b, '#1a0e1e', [0, 104, 22, 98, 48, 106, 74, 96, 100, 102])
  grass(b, 16, 3, '#4a1e3a', [0, 108, 100, 30])
  petals(b, 12, 3, '#ff7890')
  glints(b, '#ffe0e8', [50, 102, 10])
  b.front()
  for (const side of [-1, 1]) sword(b, 50 + 26 * side, 126, 90, { turn: -0.52 * side, scale: 1.6, guard: '#a83448' })
}

/** A sword that stands in the sea. */
export const bigrin: ConeScene = (b) => {
  backdrop(b, ['#02060e', '#0c2440', '#0e2c44'], '#80c0f0', 50, 40)
  b.stars(30, 6, 0, 80)
  moon(b, 50, 36, 23, '#dcecff')
  b.rect('#123c5c', 0, 86, 100, 54)
  streaks(b, 16, 2, '#a8d8f8', [32, 87, 36, 22])
  b.front()
  sword(b, 50, 124, 78, { scale: 1.7, steel: '#88b4dc', guard: '#5888b8' })
  for (let i = 0; i < 3; i++) {
    const crest = trace(40, (t) => [100 * t, 104 + 12 * i + 7 * Math.abs(Math.sin(9 * t + 2 * i))])
    land(b, dark('#1c5c88', 0.25 * i), crest)
    b.line('#c8f0ff', crest, 1.1)
  }
}

/** A helmet with plumes of fire. */
export const mavomex: ConeScene = (b) => {
  backdrop(b, ['#120608', '#480e10', '#a03016'], '#ff7828')
  scatter(12, 80, [0, 20, 100, 110], (x, y) => flame(b, x, y, 9))
  for (let i = 0; i < 6; i++) flame(b, 20 * i, 144, 34 + 8 * (i % 2))
  b.front()
  for (const side of [-1, 1]) flame(b, 50 + 16 * side, 66, 50, FIRE, 0.5 * side)
  const half = [50, 30, 64, 36, 74, 54, 72, 84, 64, 102, 50, 112]
  b.poly('#98a4bc', half)
  b.poly('#e4ecf8', mirrored(half))
  b.poly('#1c2838', [28, 58, 50, 66, 72, 58, 70, 72, 54, 79, 50, 92, 46, 79, 30, 72])
  b.line('#48f0c8', [34, 66, 50, 73, 66, 66], 3.4)
  for (const x of [37, 42, 58, 63]) b.line('#485468', [x, 86, x, 96], 1.3)
  gem(b, GOLD, diamond(50, 42, 4.4, 16))
}

/** A crown in a burst of light. */
export const blink: ConeScene = (b) => {
  backdrop(b, ['#141c3c', '#283c78', '#5888d8'], '#ffeca8')
  rays(b, 50, 68, 12, '#ffe898', 0.28)
  glints(b, '#ffffff', [50, 24, 11, 14, 40, 4, 86, 44, 4])
  clouds(b, '#e8f0ff', '#a0b8e8', [14, 126, 16, 84, 128, 17, 50, 134, 14])
  b.front()
  b.ell('#b02848', 50, 78, 26, 18)
  const points = [16, 60, 34, 78, 50, 48, 66, 78, 84, 60]
  b.shape(GOLD, GOLD_LIGHT, [...points, 76, 100, 24, 100], 1.2)
  b.poly(GOLD_LIGHT, [50, 50, 50, 98, 38, 98, 35, 78])
  b.poly('#b8842e', [83, 62, 76, 100, 66, 100, 67, 79])
  b.line('#fff8f0', alongBow([25, 100, 50, 108, 75, 100], 8), 8)
  for (let i = 0; i < 5; i++) b.poly('#241c38', diamond(30 + 10 * i, 104 - 0.6 * (i - 2) ** 2, 1, 2))
  for (const [x, y] of each([16, 59, 50, 47, 84, 59], 2)) orb(b, x, y, 3.8, GOLD_LIGHT)
  gem(b, '#e83858', diamond(50, 84, 6, 9))
  for (const x of [31, 69]) gem(b, '#4898f0', diamond(x, 88, 3.4, 5))
}
