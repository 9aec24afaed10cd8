// Heroes under a bright sky.
import type { ConeBrush, ConeScene } from '../../brush.ts'
import { band, each, trace } from '../../curves.ts'
import { faint, spindle } from '../../pens.ts'
import { look } from '../../people.ts'
import { drops, hearts, sword } from '../../props.ts'
import { backdrop, clouds, glints, grass, hills, land, rays, sparkles, streaks } from '../../scenery.ts'

/** A goddess of water in her ribbons. */
export const kyfaim: ConeScene = (b) => {
  b.sky(['#fff8dc', '#a8d8f4', '#3a78c0'])
  rays(b, 50, -10, 26, '#ffffff', 0.35)
  clouds(b, '#ffffff', '#c8e0f8', [8, 100, 12, 92, 96, 13])
  land(b, '#3e90d8', [0, 110, 100, 108])
  streaks(b, 20, 4, '#d8f0ff', [0, 112, 100, 26])
  ribbon(b, 52, 0.4, 0.8)
  b.figure(look('zibek', { mood: 'smile' }), 50, 88, 150)
  ribbon(b, 98, 2.2, 0.65)
  ribbon(b, 122, 4.1, 0.5)
  drops(b, '#58b8f8', [14, 72, 4, 86, 66, 4, 20, 28, 3, 80, 24, 3.4])
  sparkles(b, 8, 41, '#ffffff')
}

function ribbon(b: ConeBrush, y: number, phase: number, opacity: number): void {
  const edge = (aside: number): number[] =>
    trace(36, (t) => [108 * t - 4, y + 8 * Math.sin(7.5 * t + phase + aside) - 13 * t + 7 * aside])
  faint(b, opacity, () => {
    b.poly('#c090e8', band(edge(0), edge(0.8)))
    b.line('#fbf0ff', edge(0), 0.8)
  })
}

/** A knight who is glad of the flying cabbages. */
export const adamantite: ConeScene = (b) => {
  backdrop(b, ['#4a94e0', '#a8d4f4', '#e8f4f8'], '#ffffff', 48, 50)
  clouds(b, '#ffffff', '#c8dcf4', [18, 18, 9, 82, 40, 8])
  // The town wall.
  b.rect('#d0bc90', 0, 82, 100, 24)
  for (let x = 1; x < 100; x += 10) b.rect('#d0bc90', x, 77, 6, 6)
  for (let i = 0; i < 33; i++)
    b.rect('#b09c72', 10 * (i % 11) - 5 * (Math.floor(i / 11) % 2), 85 + 5 * Math.floor(i / 11), 8.6, 3.6)
  hills(b, '#78b850', [0, 102, 50, 102, 100, 96])
  hills(b, '#569a3a', [0, 118, 50, 120, 100, 110])
  grass(b, 16, 2, '#98d068', [0, 108, 100, 30])
  b.figure(look('rageplo', { blush: true }), 46, 92, 150)
  sword(b, 78, 136, 40, { turn: 0.05, scale: 1.2 })
  for (const [x, y, r] of each([86, 58, 8, 13, 64, 7.4, 14, 108, 8, 20, 38, 5, 80, 20, 5.4], 3)) {
    b.at(x, y, { scale: r / 8, flip: x > 50 }, () => cabbage(b))
  }
  hearts(b, '#ff6aa8', [32, 22, 3.6, 66, 30, 4.4])
  glints(b, '#ffffff', [66, 54, 4, 28, 54, 3.4])
}

function cabbage(b: ConeBrush): void {
  for (const y of [-4, 1, 6]) b.line('#ffffff', [-17, y - 4, -10, y - 1], 0.8)
  for (const side of [-1, 1]) b.poly('#4a9434', spindle([0, 4, 10 * side, 2, 12 * side, -8], 3))
  b.ell('#2e6a26', 0, 0, 8, 7.6)
  b.ell('#b8e888', 0, -1, 6.4, 6)
  for (const side of [-1, 1]) {
    b.shape('#74c050', '#2e6a26', spindle([-2 * side, 7, 6 * side, 4, 5 * side, -5], 3), 0.5)
    b.line('#d8f8b0', [0, 6, 4 * side, 2, 5 * side, -2], 0.6)
  }
}
