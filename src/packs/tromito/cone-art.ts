// The paintings on the cones of the convention.
import type { ConeBrush, ConeScene } from '../../art/cones/brush.ts'
import { arc, each, moved, rounded } from '../../art/cones/curves.ts'
import { blossom, spindle, tapered } from '../../art/cones/pens.ts'
import { GIRL, look } from '../../art/cones/people.ts'
import { GOLD, GOLD_DARK, GOLD_LIGHT, hearts, orb, paper } from '../../art/cones/props.ts'
import { CONE_SCENES } from '../../art/cones/scene-table.ts'
import { backdrop, boards, clouds, glints, hills } from '../../art/cones/scenery.ts'

/** The portrait in its gilt frame, 76 by 106 units around (x, y) until it is scaled. */
function gorilla(b: ConeBrush, x: number, y: number, scale: number): void {
  b.at(x, y, { scale }, () => {
    b.rect('#486050', -35, -50, 70, 100)
    b.glow(0, -10, 44, '#a8c088')
    b.poly('#24222c', arc(0, 50, 35, 44, Math.PI, 2 * Math.PI))
    b.poly('#38363f', rounded([0, -50, 24, -26, 30, 16, 0, 32, -30, 16, -24, -26]))
    b.ell('#6c6870', 0, -8, 17, 10)
    b.ell('#8c868c', 0, 10, 17, 14)
    b.line('#1c1a22', [-16, -15, -6, -16, 0, -13, 6, -16, 16, -15], 4.4)
    for (const side of [-1, 1]) {
      b.ell('#ffffff', 8 * side, -9, 3.8, 2.6)
      b.ell('#2a1810', 7.6 * side, -9, 1.9, 2.2)
      b.ell('#1c1a22', 4 * side, 3, 2.8, 2, 0.5 * side)
    }
    b.line('#1c1a22', [-10, 14, 10, 14], 1.6)
    const frame = [-35, -50, 35, -50, 35, 50, -35, 50, -35, -50]
    for (const [tone, width] of [
      [GOLD_DARK, 9],
      [GOLD, 6],
      [GOLD_LIGHT, 1.2],
    ] as const)
      b.line(tone, frame, width)
    for (const [cx, cy] of each(frame.slice(2), 2)) blossom(b, cx, cy, 7, GOLD_LIGHT, GOLD_DARK)
  })
}

const dusaithgorilla: ConeScene = (b) => {
  backdrop(b, ['#2a2028', '#3a2a30'], '#c88870', 50, 30)
  b.front()
  gorilla(b, 50, 68, 1)
}

/** A receipt under a cat's seal. */
const dusaithletter: ConeScene = (b) => {
  b.sky(['#e8d8b8', '#d8c4a0'])
  boards(b, 96, '#b8a888')
  b.poly('#fcfaf4', [14, 96, 86, 96, 104, 140, -4, 140])
  b.front()
  gorilla(b, 50, 44, 0.6)
  b.at(50, 108, { turn: -0.1 }, () => {
    b.rect('#ecd8a8', -30, -17, 60, 34)
    b.line('#a88850', [-29, -16, 0, 3, 29, -16], 1)
    for (const side of [-1, 1]) b.poly('#c82838', [7.4 * side, 1, 7.4 * side, -9, side, -4])
    b.ell('#c82838', 0, 3, 8.4, 7.4)
    for (const side of [-1, 1]) b.ell('#ffd858', 3.2 * side, 2, 1.4, 1.6)
  })
}

/** A child and a friend with a box for a head, before three grown-ups. */
const dusaithmagic: ConeScene = (b) => {
  backdrop(b, ['#e8c890', '#c89a60', '#8a6a40'], '#fff8e0', 50, 34)
  boards(b, 104, '#8a5c34')
  for (const x of [20, 50, 80]) {
    b.poly('#747078', rounded([x - 14, 36, x + 14, 36, x + 12, 80, x + 10, 116, x - 10, 116, x - 12, 80]))
    b.ell('#747078', x, 28, 7, 8.6)
    b.poly('#b0acb0', [x - 4, 39, x + 4, 39, x, 54])
  }
  b.glow(50, 40, 40, '#fff0c0')
  b.front()
  const child = look(GIRL, { hair: '#f0d070', top: '#3868c8', lower: '#284890', trim: '#ffffff', body: 'small', mood: 'smile' })
  b.figure(child, 33, 88, 104)
  b.figure(look(child, { top: '#c86840', lower: '#484058', low: 'pants', back: 'short', sides: 'none' }), 68, 88, 104)
  b.shape('#c89860', '#6a4828', [55, 55, 81, 55, 81, 83, 55, 83])
  b.rect('#e8d0a0', 65.6, 55, 5, 9)
  b.rect('#241814', 59, 68, 18, 4)
}

/** A patrol the size of a palm climbs a hill. */
const dusaithperydem: ConeScene = (b) => {
  b.sky(['#2a0a4a', '#6a2a8a', '#c87ac8'])
  b.stars(20, 41, 0, 60)
  hills(b, '#3c8858', [0, 72, 60, 50, 100, 68])
  b.poly(
    '#ecdcc0',
    tapered([62, 55, 76, 90, 24, 146], 14, (t) => 2 + 20 * t),
  )
  for (const [x, y, r] of each([36, 66, 5, 86, 70, 5, 22, 86, 8, 92, 96, 7, 6, 112, 8, 86, 128, 10], 3)) {
    clouds(b, '#205840', '#143c30', [x, y, r])
    for (const side of [-1, 0, 1]) blossom(b, x + r * side, y - (side ? 0 : r / 2), 0.36 * r, '#ff98c8', '#fff0c0')
  }
  b.front()
  for (const [x, y, scale] of each([64, 62, 0.6, 68, 76, 0.72, 62, 92, 0.84, 52, 110, 0.96, 32, 130, 1.08], 3)) {
    b.at(x, y, { scale }, () => {
      for (const side of [-1, 1]) b.limb([2 * side, -6, 2.4 * side, -1], 2.6, '#e0e4f0', null, '#585c84')
      b.limb([-5.4, -6, -3, -10, 3, -10, 5.4, -6], 2, '#e0e4f0', null, '#585c84')
      b.ell('#f4f6fc', 0, -8, 4, 4.6)
      orb(b, 0, -16, 6, '#ffffff')
      b.line('#202848', [-3, -16, 3, -16], 3.4)
      b.line('#68e0ff', [-2.4, -16.4, 0, -16.4], 1)
    })
  }
}

/** What a visitor carries home. */
const dusaithbadge: ConeScene = (b) => {
  backdrop(b, ['#d0c0f0', '#ece0f8'], '#ffffff', 40, 44)
  boards(b, 70, '#a07898')
  b.front()
  // The backpack.
  b.ring('#28448c', 36, 34, 7, 6, 2.4)
  b.poly('#3c68c8', [12, 92, ...arc(36, 56, 23, 23, Math.PI, 2 * Math.PI), 60, 92])
  b.shape('#5888e8', '#28448c', [20, 64, 52, 64, 52, 87, 20, 87], 1.2)
  b.line(GOLD_LIGHT, [22, 70, 50, 70], 1)
  hearts(b, '#ff88b8', [36, 48, 5.4])
  // Two boxes, a leaflet and the badge.
  b.rect('#48a868', 68, 66, 22, 24)
  b.rect('#202028', 66, 61, 26, 7)
  b.shape('#ffffff', '#786888', [68, 98, 94, 98, 94, 122, 68, 122])
  b.rect('#ff88b8', 78, 98, 6, 24)
  paper(b, 17, 113, -0.2, 2.4)
  b.line('#d83848', [7, 104.6, 22, 101.6], 3.4)
  b.line('#e84858', rounded([47, 104, 34, 94, 60, 84, 62, 96, 47, 104], false), 1.8)
  b.shape('#ffffff', '#786888', [36, 103, 59, 103, 59, 129, 36, 129])
  for (const [i, stripe] of ['#e84858', '#ff98c8', '#5888e0'].entries()) b.rect(stripe, 37 + 7 * i, 104, 7, 6)
  orb(b, 47.5, 117, 4, '#a8b8e0')
  b.rect('#786888', 41, 124, 13, 1.4)
}

/** An officer and her cardboard partner. */
const dusaithstandee: ConeScene = (b) => {
  backdrop(b, ['#2a2440', '#3a3058'], '#a890d8')
  boards(b, 104, '#5c2030')
  b.rect('#b88850', 52, 122, 40, 4)
  const cutOut = [70, 22, 82, 32, 84, 50, 92, 60, 88, 122, 56, 122, 52, 60, 58, 50, 59, 32]
  b.shape('#c8a070', '#c8a070', moved(cutOut, 2, 0), 2.4)
  b.shape('#1c182c', '#f0ece4', cutOut, 1.4)
  b.ell('#e8e0e0', 71, 45, 8, 9.6)
  b.rect('#484058', 63, 39, 16, 6)
  b.line('#484058', [68, 50, 74, 50], 0.8)
  for (const x of [62, 72, 82]) b.poly('#383050', spindle([71, 58, x, 80, x, 120], 1))
  b.figure(look('klidryfax'), 28, 92, 80)
  b.shape('#e0e8f4', '#384060', [36, 90, 43, 90, 43, 99, 36, 99])
  glints(b, '#58c0ff', [39.5, 93, 3.4])
}

Object.assign(CONE_SCENES, { dusaithletter, dusaithmagic, dusaithperydem, dusaithgorilla, dusaithbadge, dusaithstandee })
