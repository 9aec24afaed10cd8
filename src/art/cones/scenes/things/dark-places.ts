// Lights in dark places.
import { dark, light } from '../../../colours.ts'
import type { ConeScene } from '../../brush.ts'
import { diamond, each, mirrored, moved, rounded } from '../../curves.ts'
import { scatter } from '../../pens.ts'
import { drops, paper } from '../../props.ts'
import { backdrop, casement, firs, flame, glints, hills, land, motes, streaks, WHOLE_CARD, web } from '../../scenery.ts'

/** Papers fly before the windows of a chapel. */
export const kovrox: ConeScene = (b) => {
  backdrop(b, ['#181228', '#443468', '#644c84'], '#ffe0a0', 50, 30)
  b.stars(20, 70, 0, 50)
  b.shape('#241838', '#6a5890', [10, 142, 10, 40, 50, 8, 90, 40, 90, 142], 2)
  for (let i = 0; i < 4; i++) {
    const [x, glass] = [23 + 18 * i, i % 2 ? '#68a0ff' : '#ffb058']
    const lancet = [x - 6, 104, x - 6, 58, x, 46, x + 6, 58, x + 6, 104]
    b.glow(x, 80, 30, dark(glass, 0.4))
    b.poly(glass, lancet)
    for (let y = 60; y < 100; y += 12) b.shape(light(glass, 0.6), '#241838', diamond(x, y + 2, 5.6, 6), 0.6)
    b.rect('#f8ecd8', x - 1.6, 120, 3.2, 14)
    b.glow(x, 116, 12, '#ffc878')
    flame(b, x, 119.6, 7)
  }
  b.glow(50, 33, 26, '#ffe088')
  b.front()
  b.ring('#ffe088', 50, 33, 17, 6, 2.4)
  for (const [i, [x, y]] of each([10, 62, 34, 76, 62, 66, 88, 80, 16, 100, 48, 102, 78, 106], 2).entries())
    paper(b, x, y, Math.sin(2 * i + 1), 1.1)
}

/** Something with ears sits in a golden web. */
export const bradredor: ConeScene = (b) => {
  backdrop(b, ['#080614', '#181234', '#302058'], '#d090ff', 50, 70)
  b.stars(30, 81, 4, 124, '#e0d0ff')
  b.glow(50, 74, 44, '#b878f0')
  web(b, 50, 70, 62, '#f0c868', 1)
  drops(b, '#d8b8ff', [20, 42, 2, 82, 100, 2, 72, 30, 1.6, 24, 112, 1.6])
  b.front()
  b.line('#120e1c', rounded([58, 100, 78, 102, 70, 84, 78, 78], false), 3.4)
  b.poly('#120e1c', rounded([42, 68, 58, 68, 70, 108, 30, 108]))
  b.poly('#120e1c', [34, 66, 33, 42, 44, 53, 56, 53, 67, 42, 66, 66])
  b.ell('#120e1c', 50, 66, 17, 13)
  for (const side of [-1, 1]) {
    b.ell('#ffd868', 50 + 7.4 * side, 66, 4.8, 3.2, -0.3 * side)
    b.ell('#120e1c', 50 + 7.4 * side, 66, 1, 3)
  }
}

/** One with a torch at the end of a canyon. */
export const nowhere: ConeScene = (b) => {
  backdrop(b, ['#581410', '#d85820', '#ffa040'], '#ffd080', 54, 80)
  for (const [i, rock] of ['#7a2814', '#48160c', '#1e0a08'].entries()) {
    const cliff = moved([-30, 0, 30, 30, 34, 48, 30, 62, 36, 84, 33, 100, 42, 124, -30, 140], -11 * i, -8 * i)
    for (const side of [cliff, mirrored(cliff)]) b.poly(rock, side)
  }
  land(b, '#1e0a08', [0, 112, 30, 120, 70, 120, 100, 110])
  b.glow(70, 52, 32, '#ffe0a0')
  flame(b, 70, 57, 18)
  motes(b, 10, 3, '#ffd090', [58, 16, 24, 28])
  b.front()
  for (const side of [-1, 1]) b.line('#2a1410', [48 + 3 * side, 100, 48 + 6 * side, 121], 4.4)
  b.poly('#2a1410', [42, 76, 54, 76, 58, 108, 46, 106, 30, 110, 38, 92])
  b.ell('#2a1410', 48, 69, 5.6, 6.4)
  b.line('#2a1410', [53, 80, 62, 80, 67, 70], 3.6)
  b.line('#ff9a58', [66, 75, 70, 57], 2)
}

/** A road that climbs through the rain to a lit window. */
export const shutaith: ConeScene = (b) => {
  backdrop(b, ['#1a1020', '#4a2038', '#8a3c44'], '#ff966e', 50, 54)
  hills(b, '#241428', [0, 84, 30, 66, 70, 66, 100, 82])
  firs(b, '#140a18', [10, 106, 50, 26, 78, 28, 76, 78, 30, 92, 110, 54])
  b.poly('#b86c54', [47, 66, 53, 66, 80, 140, 20, 140])
  b.glow(50, 66, 40, '#ffc890')
  streaks(b, 10, 2, '#ffd8a0', [44, 84, 12, 50], 5)
  scatter(30, 96, WHOLE_CARD, (x, y) => b.line('rgba(255,176,160,0.55)', [x, y, x - 1, y + 5], 0.6))
  glints(b, '#fff0d8', [50, 16, 5])
  b.front()
  for (const side of [-1, 1]) b.line('#f0e0d0', [50 + 4 * side, 68, 50 + 31 * side, 140], 1.4)
  b.rect('#4a2c34', 36, 44, 28, 23)
  b.rect('#2c1828', 57, 29, 4, 12)
  b.poly('#2c1828', [31, 46, 50, 28, 69, 46])
  casement(b, [43, 49, 14, 13], '#2c1828', '#ffd880')
}
