// Heroes in snow and ice.
import type { ConeScene } from '../../brush.ts'
import { alongBow, each } from '../../curves.ts'
import { scatter, spindle } from '../../pens.ts'
import { look } from '../../people.ts'
import { GOLD, gem } from '../../props.ts'
import { backdrop, casement, flame, glints, hills, motes, mountains } from '../../scenery.ts'

/** A rifle between the towers of a snowy town. */
export const vradoklu: ConeScene = (b) => {
  backdrop(b, ['#56689a', '#aab8d8', '#e8eef6'], '#fff4dc')
  mountains(b, '#98a8cc', '#ffffff', [44, 30, 66, 40])
  for (const [x, top] of each([0, 26, 78, 18], 2)) {
    b.rect('#76829e', x, top, 22, 110)
    b.rect('#5c6886', x + 16, top, 6, 110)
    b.poly('#3c4a78', [x - 3, top, x + 11, top - 18, x + 25, top])
    b.poly('#f4f8ff', [x + 3, top - 7, x + 11, top - 18, x + 19, top - 7, x + 13, top - 9, x + 9, top - 6])
    b.rect('#f4f8ff', x - 3, top, 28, 2)
    for (let i = 0; i < 4; i++) casement(b, [x + 6, top + 9 + 19 * i, 6, 9], '#4a5470', i % 2 ? '#c8d8f0' : '#ffe0a0')
  }
  hills(b, '#eef2f8', [0, 114, 40, 118, 100, 106])
  // The rifle.
  b.at(14, 122, { turn: -0.92 }, () => {
    b.rect('#22222e', 20, -1.4, 94, 2.8)
    b.poly('#4a3430', [0, -4, 26, -2, 96, -2, 96, 3, 24, 3, 0, 7])
    b.rect('#22222e', 78, -6, 14, 3)
    b.rect(GOLD, 94, -2.4, 2, 5.6)
  })
  b.figure(look('gabesku'), 50, 126, 186)
  motes(b, 40, 8, '#ffffff')
}

/** He stands in the gale beside a block of ice. */
export const moment: ConeScene = (b) => {
  backdrop(b, ['#0e1a4a', '#1e3a8a', '#5a80e0'], '#a8e0ff', 56, 62)
  mountains(b, '#2a4aa0', '#b8d8ff', [10, 76, 84, 88])
  scatter(16, 7, [-10, 10, 100, 130], (x, y) =>
    b.poly('rgba(210,235,255,0.5)', spindle([x - 26, y + 8, x, y - 3, x + 30, y - 9], 0.8)),
  )
  b.figure(look('trikeshal', { mood: 'serious' }), 38, 122, 186)
  gem(b, '#78c4f8', [58, 78, 80, 46, 96, 68, 90, 118, 66, 128])
  gem(b, '#98dcff', [80, 118, 94, 100, 102, 122, 92, 142, 78, 138])
  b.line('#f0d070', [10, 36, 18, 24], 1)
  glints(b, '#ffe8a0', [18, 24, 4])
  glints(b, '#ffffff', [80, 50, 8])
  motes(b, 24, 3, '#e8f4ff')
}

/** The keeper of a red gate, among spirit flames. */
export const shrine: ConeScene = (b) => {
  backdrop(b, ['#0a1222', '#1a2a46', '#4a5a7a'], '#88d0ff', 50, 66)
  mountains(b, '#34446a', '#c8dcf4', [24, 66, 80, 60])
  hills(b, '#eef4fc', [0, 112, 50, 102, 100, 112])
  hills(b, '#c4d6ee', [0, 124, 40, 116, 100, 126])
  // The gate.
  for (const x of [18, 75]) {
    b.rect('#c82a32', x, 26, 7, 86)
    b.rect('#841820', x, 26, 2, 86)
    b.ell('#eef4fc', x + 3.5, 112, 7, 2.4)
  }
  b.rect('#c82a32', 10, 38, 80, 4.4)
  b.rect('#841820', 47, 27, 6, 11)
  for (const [colour, y, width] of [
    ['#d83840', 28, 5],
    ['#1a1a22', 24, 3.4],
    ['#f4f8ff', 21.6, 2],
  ] as const) {
    b.line(colour, alongBow([6, y - 5, 50, y + 4, 94, y - 5], 12), width)
  }
  b.figure(look('zyzeth'), 50, 106, 140)
  b.limb([56, 116, 92, 96], 2.8, '#2a2a34', null, '#0a0a14')
  b.line('#c8ccd8', [56, 116, 63, 112], 2.8)
  b.line(GOLD, [62.4, 109.6, 65, 114], 1.6)
  for (const [x, y, height] of each([11, 74, 16, 89, 62, 13, 30, 15, 10], 3)) {
    b.glow(x, y - 4, 1.4 * height, '#5ab4ff')
    flame(b, x, y, height, ['#4aa0ff', '#a8e0ff', '#ffffff'])
  }
  motes(b, 40, 6, '#ffffff')
}
