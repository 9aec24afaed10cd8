// The paintings on the cones of the agency "Vrofetha".
import type { ConeScene } from '../../art/cones/brush.ts'
import { trace } from '../../art/cones/curves.ts'
import { polar } from '../../art/cones/pens.ts'
import { chest, coin, GOLD, GOLD_DARK, orb } from '../../art/cones/props.ts'
import { CONE_SCENES } from '../../art/cones/scene-table.ts'
import { backdrop, boards, hills } from '../../art/cones/scenery.ts'

/** The Star Knight, as on his poster. */
const starlight: ConeScene = (b) => {
  backdrop(b, ['#0a0c30', '#202c78', '#4858b0'], '#ffd890', 50, 44)
  b.stars(24, 3, 0, 80)
  b.front()
  b.poly('#d02838', [34, 64, 66, 64, 96, 126, 70, 120, 50, 140, 24, 122, 2, 128])
  for (const side of [-1, 1])
    b.limb([50 + 18 * side, 72, 50 + 28 * side, 94, 50 + 14 * side, 114], 9, '#e0e4f4', '#ffffff', '#585c84')
  b.shape('#f4f6fc', '#585c84', [30, 66, 70, 66, 62, 104, 66, 142, 34, 142, 38, 104])
  b.rect(GOLD, 37, 102, 26, 5)
  b.shape(
    '#ffd048',
    GOLD_DARK,
    trace(10, (t, i) => polar(50, 83, 2 * Math.PI * t - 1.571, i % 2 ? 5 : 12)),
  )
  orb(b, 50, 47, 16, '#f4f6fc')
  b.poly('#1c2040', [36, 43, 50, 47, 64, 43, 61, 53, 50, 57, 39, 53])
  b.line('#68d8ff', [40, 47, 47, 50], 1.2)
  b.shape('#ffd048', GOLD_DARK, [50, 43, 32, 20, 46, 30, 50, 14, 54, 30, 68, 20])
  // The gun.
  b.at(50, 114, { turn: -0.25 }, () => {
    b.poly('#3a3c50', [-22, 0, -14, 0, -17, 15, -25, 15])
    b.shape('#989cb0', '#3a3c50', [-36, -6, 24, -6, 28, -3, 46, -3, 46, 2, 24, 4, -36, 5])
    b.rect('#e03040', -32, -2, 54, 2.4)
  })
}

/** A chest held in pledge. */
const vault: ConeScene = (b) => {
  backdrop(b, ['#1c0c38', '#4c2480', '#9858b0'], '#d898ff', 50, 52)
  hills(b, '#20142c', [0, 100, 50, 94, 100, 102])
  b.front()
  chest(b, 50, 112, 1.3)
  for (let i = 0; i < 9; i++) coin(b, 10 + 10 * i, 119 + 6 * (i % 2), 4.6)
  for (let i = 0; i < 5; i++) coin(b, 30 + 10 * i, 74, 3.6)
}

/** A cell, half full. */
const battery: ConeScene = (b) => {
  const volt = '#c8f838'
  backdrop(b, ['#06140c', '#10301c', '#20502c'], '#98e038', 50, 76)
  boards(b, 116, '#183420')
  b.front()
  b.rect('#d0d4dc', 41, 20, 18, 8)
  b.rect('#ff8828', 72, 78, 8, 22)
  b.shape('#787e8c', '#a8b0bc', [27, 28, 73, 28, 73, 122, 27, 122], 2.4)
  b.rect('#14201c', 33, 37, 34, 77)
  for (let i = 0; i < 6; i++) b.rect(i < 3 ? volt : '#2c4030', 35, 101.6 - 12.4 * i, 30, 10.6)
  b.shape('#ffffff', '#14201c', [57, 46, 38, 79, 49, 79, 43, 106, 63, 70, 52, 70], 1)
}

Object.assign(CONE_SCENES, { starlight, vault, battery })
