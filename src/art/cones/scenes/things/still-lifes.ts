// Things on tables.
import { dark } from '../../../colours.ts'
import type { ConeScene } from '../../brush.ts'
import { alongBow, arc, band, diamond, each, rounded, trace } from '../../curves.ts'
import { blossom, polar, scatter, spindle, tapered } from '../../pens.ts'
import { bubbles, clock, coin, GOLD, GOLD_DARK, GOLD_LIGHT, gem, hearts, mug, orb } from '../../props.ts'
import { backdrop, boards, casement, crescent, glints, hills, mountains, rays, shadow, steam, sun } from '../../scenery.ts'

/** A flask that bubbles over. */
export const solitary: ConeScene = (b) => {
  backdrop(b, ['#0a0618', '#1e1034', '#38184c'], '#d060ff', 50, 84)
  b.stars(24, 43, 4, 84, '#e0c0ff')
  boards(b, 112, '#2c1c44')
  b.glow(50, 122, 36, '#c058f0')
  bubbles(b, '#ff98f0', [24, 52, 6, 76, 38, 7, 34, 20, 3.4])
  bubbles(b, '#78e8ff', [82, 62, 4, 16, 32, 3, 66, 16, 4])
  b.front()
  const flask = [41, 36, 59, 36, ...arc(50, 92, 30, 30, -1.27, 4.41, 30)]
  b.poly('#6860a0', flask)
  b.clipped(flask, () => {
    b.rect('#8828c0', 0, 84, 100, 40)
    b.glow(50, 102, 34, '#ff98f0')
    b.ell('#e890ff', 50, 84, 30, 4)
    scatter(10, 9, [34, 66, 32, 48], (x, y, i) => orb(b, x, y, 1.6 + (i % 3) / 2, i % 2 ? '#ff98f0' : '#78e8ff'))
  })
  b.line('#d8e8ff', [...flask, 41, 36], 1.6)
  b.line('#ffffff', arc(50, 92, 24, 24, 2.9, 4), 2.4)
  b.poly(GOLD, [42, 36, 40, 26, 60, 26, 58, 36])
  b.line('#e8f0ff', [39, 37, 61, 37], 3.4)
}

/** A great crystal among small ones. */
export const texture: ConeScene = (b) => {
  backdrop(b, ['#100a24', '#241848', '#422c74'], '#d8b0ff', 50, 68)
  rays(b, 50, 68, 10, '#b8d0ff')
  for (const [i, [x, y]] of each([16, 22, 76, 20, 8, 92, 90, 92, 26, 122, 74, 122, 90, 40], 2).entries())
    gem(b, i % 2 ? '#68a0f8' : '#b880f8', diamond(x, y, 6, 10))
  glints(b, '#ffffff', [50, 24, 10, 18, 56, 6, 50, 122, 4])
  b.front()
  gem(b, '#a880f8', [50, 26, 82, 56, 70, 108, 30, 108, 18, 56])
  b.poly('#6498f0', [66, 64, 81, 57, 69.4, 107, 60.4, 89])
  b.twinkle(48, 70, 12, '#ffffff')
}

/** A present that waits for twelve o'clock. */
export const promise: ConeScene = (b) => {
  backdrop(b, ['#0c1634', '#1c3468', '#3c68a8'], '#88d0ff')
  b.stars(26, 67, 4, 88, '#dceeff')
  clock(b, 50, 46, 33, GOLD, '#203c78')
  boards(b, 116, '#2c4478')
  bubbles(b, '#b8e8ff', [12, 22, 6, 88, 62, 7, 12, 80, 7, 88, 96, 5])
  b.front()
  b.rect('#845434', 26, 94, 48, 32)
  b.rect('#543420', 26, 96, 48, 4)
  b.rect('#a87044', 23, 87, 54, 10)
  b.rect(GOLD, 46, 87, 8, 39)
  for (const side of [-1, 1]) b.ring(GOLD_LIGHT, 50 + 9 * side, 81, 8.6, 4, 2.6, -0.45 * side)
  orb(b, 50, 85, 3.6, GOLD)
}

/** A quill over a book whose words fly off. */
export const feglax: ConeScene = (b) => {
  backdrop(b, ['#181030', '#362260', '#684498'], '#ffd4f8', 50, 80)
  b.stars(26, 75, 4, 92, '#ffe8ff')
  b.poly(
    'rgba(255,232,200,0.4)',
    tapered(
      [46, 92, 44, 50, 44, 8],
      24,
      (t) => 6 * (1 - t),
      (t) => 20 * t * Math.sin(9 * t),
    ),
  )
  for (let i = 1; i <= 8; i++)
    glints(b, i % 2 ? '#ffe898' : '#ffb8ec', [44 + 2.5 * i * Math.sin(1.125 * i), 88 - 9.5 * i, 6 - 0.4 * i])
  b.front()
  b.shape('#702c80', GOLD, [12, 88, 88, 88, 94, 122, 50, 127, 6, 122], 1)
  for (const side of [-1, 1]) {
    const row = (t: number, from = 0, to = 1): number[] =>
      alongBow(
        [
          50 + 30 * side * from,
          88 + 34 * t - 10 * from,
          50 + 16 * side,
          76 + 34 * t,
          50 + (34 + 6 * t) * side * to,
          83 + 34 * t - 6 * (1 - to),
        ],
        8,
      )
    b.poly(side < 0 ? '#fff6e8' : dark('#fff6e8', 0.1), band(row(0), row(1)))
    for (let i = 1; i < 6; i++) b.line('#a888b0', row(i / 6, 0.16, 0.88), 0.8)
  }
  b.line('#8a6c38', [50, 88, 50, 122], 0.8)
  b.poly('#ffb8ec', spindle([66, 84, 70, 56, 90, 36], 6))
  b.line('#ffffff', alongBow([62, 98, 68, 60, 89, 37], 8), 1.1)
}

/** An orange drink and a coin on the bar. */
export const skanuvrir: ConeScene = (b) => {
  b.sky(['#180c10', '#38181e', '#682c2c'])
  for (let i = 0; i < 8; i++) {
    const glass = ['#3c5c38', '#7a4820', '#48304c'][i % 3]!
    b.line(glass, [6 + 13 * i, 28, 6 + 13 * i, 42], 8)
    b.line(glass, [6 + 13 * i, 12 + 4 * (i % 2), 6 + 13 * i, 28], 3)
  }
  b.rect('#5c3424', 0, 45, 100, 3)
  b.glow(48, 80, 64, '#ff9848')
  boards(b, 104, '#5c3020')
  shadow(b, 48, 120, 26)
  glints(b, '#ffd888', [18, 58, 5])
  b.front()
  b.ell('#f88818', 66, 58, 13, 13)
  b.ell('#fff0c8', 66, 58, 11, 11)
  for (let i = 0; i < 8; i++)
    b.poly('#ffb030', [...polar(66, 58, 0.785 * i + 0.3, 1.4), ...arc(66, 58, 10, 10, 0.785 * i, 0.785 * i + 0.62, 3)])
  b.poly('#d8ecff', [24, 60, 68, 60, 63, 120, 29, 120])
  b.poly('#e87020', [27.6, 74, 64.4, 74, 61, 114, 31, 114])
  b.ell('#ffb048', 46, 74, 18.4, 3.4)
  gem(b, '#a8dcf8', [38, 72, 53, 68, 57, 84, 42, 88])
  b.line('#ffe0b0', [32, 82, 34.4, 108], 2)
  coin(b, 80, 116, 8)
}

/** A lamp and a mug, until six. */
export const warmth: ConeScene = (b) => {
  b.sky(['#0c1430', '#1c2a50', '#2c3a64'])
  casement(b, [48, 12, 44, 56], '#4a3c48', '#182858')
  b.stars(16, 90, 14, 60, '#e8f0ff')
  crescent(b, 80, 26, 6, '#f8f0d0')
  boards(b, 100, '#6a4434')
  b.glow(30, 70, 70, '#ffc070')
  b.poly('rgba(255,224,160,0.25)', [12, 64, 48, 64, 76, 120, -14, 120])
  shadow(b, 70, 122, 20)
  steam(b, 66, 92, 32)
  b.front()
  b.line(GOLD_DARK, [28, 64, 28, 110], 2.6)
  b.ell(GOLD, 28, 111, 11, 3.4)
  orb(b, 28, 98, 6, GOLD)
  b.poly('#ffd890', [18, 36, 38, 36, 48, 64, 8, 64])
  b.poly('#fff4c8', [24, 36, 31, 36, 35, 64, 20, 64])
  b.line('#e09848', [8, 64, 48, 64], 1.8)
  mug(b, 66, 122, 1.5, '#d06c48')
}

/** A diary with a pink badge. */
export const sizheth: ConeScene = (b) => {
  backdrop(b, ['#ffe2ec', '#ffc8dc', '#f898c0'], '#ffffff')
  for (let i = 0; i < 63; i++) b.ell('#fff4f8', 16 * (i % 7) + 8 * (Math.floor(i / 7) % 2), 6 + 16 * Math.floor(i / 7), 2, 2)
  hearts(b, '#ff7aa8', [16, 18, 6, 34, 12, 3.4, 16, 124, 4.4])
  b.front()
  b.at(46, 74, { turn: -0.14 }, () => {
    b.rect('#e84878', 8, 30, 5, 18)
    b.rect('#3a6aa8', -30, -39, 60, 78)
    b.rect('#faf4e8', -24, -35, 50, 70)
    for (let i = 0; i < 7; i++) {
      b.line('#e0e4f0', [-32, -28 + 9.4 * i, -22, -29 + 9.4 * i], 2)
      b.rect('#c0b8d8', -17, -22 + 8 * i, 39, 0.7)
      if (i < 5)
        b.line(
          '#4868a8',
          trace(24, (t) => [-16 + (i === 4 ? 16 : 32) * t, -24.6 + 8 * i + 1.2 * Math.sin(24 * t + i)]),
          0.8,
        )
    }
    hearts(b, '#ff7aa8', [10, 21, 6])
  })
  orb(b, 68, 36, 12, '#ff7aa8')
  blossom(b, 68, 36, 7, '#ffffff', '#ffd858')
  b.at(74, 126, { turn: 0.28 }, () => {
    b.poly('#f0d0a0', [0, 0, -3, -9, 3, -9])
    b.poly('#3a3030', [0, 0, -1.2, -3.4, 1.2, -3.4])
    b.rect('#f8b830', -3, -54, 6, 45)
    b.rect('#ff7890', -3, -60, 6, 6)
  })
}

/** A letter and a cup, left in sight of the mountains. */
export const peaceful: ConeScene = (b) => {
  b.sky(['#4a78c0', '#c8dcf0', '#e8eef4'])
  sun(b, 76, 24, 7, '#fff4d8')
  mountains(b, '#6884b8', '#ffffff', [26, 38, 66, 46, 98, 36])
  hills(b, '#78a088', [0, 80, 40, 72, 100, 84])
  b.line('#ffffff', rounded([14, 22, 20, 17, 25, 23, 25, 23, 30, 16, 37, 19], false), 1.4)
  b.rect('#e0d8c8', 0, 96, 100, 44)
  shadow(b, 50, 134, 44)
  steam(b, 70, 82, 28)
  b.front()
  for (const x of [14, 80]) b.rect('#6a4228', x, 114, 6, 26)
  b.poly('#a87048', [14, 92, 86, 92, 96, 114, 4, 114])
  b.rect('#7a4c30', 4, 114, 92, 5)
  b.at(34, 99, { turn: -0.12 }, () => {
    b.rect('#faf6ec', -17, -10, 34, 20)
    b.line('#b0a498', [-16, -9, 0, 2, 16, -9], 0.8)
    orb(b, 0, 2, 3, '#d84048')
  })
  b.ell('#ffffff', 70, 105, 15, 4)
  mug(b, 70, 105, 1.1, '#c8d4f8')
}
