// The paintings on the signature cones of the pack "fives".
import type { ConeScene } from '../../art/cones/brush.ts'
import { arc, band, each, rounded, trace } from '../../art/cones/curves.ts'
import { blossom, polar, scatter, spindle, tapered } from '../../art/cones/pens.ts'
import { look } from '../../art/cones/people.ts'
import { bubbles, coin, drops, duck, GOLD, orb, roses } from '../../art/cones/props.ts'
import { CONE_SCENES } from '../../art/cones/scene-table.ts'
import {
  backdrop,
  beam,
  boards,
  clouds,
  flame,
  glints,
  hills,
  moon,
  motes,
  mountains,
  petals,
  rays,
  shadow,
  sun,
} from '../../art/cones/scenery.ts'

/** A game against the sun. */
const drusagam: ConeScene = (b) => {
  backdrop(b, ['#120a2c', '#34206c', '#5a3890'], '#b890ff', 40, 50)
  b.stars(30, 5, 0, 70)
  mountains(b, '#2c1c58', '#8870c0', [10, 76, 86, 80])
  boards(b, 104, '#241840')
  b.figure(look('klehogyth'), 38, 86, 136)
  for (const x of [50, 90]) b.rect('#4a2c18', x, 120, 5, 14)
  b.poly('#d8a860', [54, 100, 90, 100, 99, 118, 45, 118])
  b.rect('#8a5a2c', 45, 118, 54, 5)
  for (let i = 1; i < 5; i++) {
    b.line('#7a5028', [54 + 7.2 * i, 100, 45 + 10.8 * i, 118], 0.4)
    b.line('#7a5028', [54 - 1.8 * i, 100 + 3.6 * i, 90 + 1.8 * i, 100 + 3.6 * i], 0.4)
  }
  for (const [i, [x, y]] of each([60, 107, 68, 104, 77, 110, 67, 114, 85, 107, 57, 114], 2).entries())
    b.ell(i % 2 ? '#ffffff' : '#1c1428', x, y, 2.6, 1.7)
  sun(b, 80, 55, 9, '#ffc848')
  glints(b, '#ffe898', [80, 55, 15])
}

/** A garden around a coffin. */
const coffin: ConeScene = (b) => {
  backdrop(b, ['#06140e', '#143424', '#2c5438'], '#a8c878', 50, 50)
  beam(b, 60, 76, 30, '#fff0b0')
  b.glow(74, 34, 38, '#ffd868')
  hills(b, '#10281a', [0, 116, 50, 108, 100, 116])
  const lid = [66, 34, 82, 34, 92, 56, 84, 128, 64, 128, 56, 56]
  b.shape('#181420', GOLD, lid, 1.6)
  b.line(GOLD, [74, 42, 74, 120], 2.2)
  blossom(b, 74, 58, 8, '#fff8e8', GOLD)
  b.figure(look('quavrol', { acc: ['flower:#fff8e0'] }), 32, 84, 134)
  for (let i = 0; i < 18; i++) blossom(b, 2 + 5.7 * i, 122 + 7 * Math.sin(2.4 * i), 4 + (i % 2), '#f8f8ec', GOLD)
  petals(b, 10, 3, '#f8f0d0')
}

/** One shaft of light in a cell under the sea. */
const brighter: ConeScene = (b) => {
  backdrop(b, ['#04161c', '#0c3840', '#185858'], '#68e8d0', 50, 44)
  for (const half of [44, 26]) beam(b, 50, 50, half, '#e0fff8')
  boards(b, 116, '#144048')
  for (const x of [8, 29, 71, 92]) b.limb([x, -2, x, 60, x, 118], 2.2, '#0a2028', '#3c8888', '#041014')
  for (const side of [-1, 1]) {
    b.poly(
      'rgba(120,248,224,0.55)',
      tapered(
        [50, 134, 50 + 70 * side, 96, 50 + 24 * side, 34],
        20,
        (t) => 4 * Math.sin(Math.PI * t),
        (t) => 3 * Math.sin(11 * t),
      ),
    )
  }
  b.figure(look('drefledux'), 50, 84, 140)
  bubbles(b, '#b8fff0', [16, 26, 4, 84, 18, 3, 86, 112, 4, 20, 104, 3])
}

/** A seer before her rings of stars. */
const breglukim: ConeScene = (b) => {
  backdrop(b, ['#140828', '#38186c', '#7038a0'], '#ffa0e8', 50, 52)
  b.stars(50, 9, 0, 140)
  for (const r of [42, 30]) b.ring('#ffd890', 50, 52, r, r, 1.1)
  for (const turn of [0, 0.785])
    b.line(
      '#e0a8ff',
      trace(4, (t) => polar(50, 52, 2 * Math.PI * t + turn, 42)),
      0.6,
    )
  for (let i = 0; i < 8; i++) glints(b, '#ffe0a8', [...polar(50, 52, 0.785 * i, 42), 4])
  clouds(b, '#b878d8', '#7c48b0', [8, 126, 14, 92, 124, 14])
  b.figure(look('nemok'), 50, 84, 156)
}

/** Two strokes of a sword under the moon. */
const maveson: ConeScene = (b) => {
  backdrop(b, ['#060c28', '#14285c', '#3858a0'], '#6898e8')
  b.stars(30, 12, 0, 90)
  moon(b, 58, 38, 28, '#e4f0ff')
  mountains(b, '#203870', '#a8c8f0', [8, 80, 88, 84])
  hills(b, '#dce8fc', [0, 112, 50, 106, 100, 112])
  b.poly('#78d0ff', spindle([0, 70, 20, 118, 100, 88], 2.4))
  b.figure(look('geglamain'), 42, 86, 140)
  b.poly('#ffffff', spindle([4, 124, 84, 126, 96, 60], 2.4))
  motes(b, 30, 4, '#ffffff')
}

/** Asleep on his gains, with four golden piglets on guard. */
const blissful: ConeScene = (b) => {
  backdrop(b, ['#5a2c14', '#c07830', '#f8c868'], '#ffe8a8')
  rays(b, 50, 60, 16, '#fff0c0')
  boards(b, 100, '#8a5028')
  b.poly(GOLD, rounded([-20, 112, 0, 52, 40, 80, 100, 88, 120, 112]))
  scatter(26, 6, [0, 0, 100, 16], (x, y) => coin(b, x, 76 + 0.16 * x + y, 3.4))
  b.ell('#b83848', 20, 70, 17, 10, 0.5)
  b.figure(look('greplek', { closed: true }), 60, 74, 116, { rot: -1.3 })
  for (const [x, y, r] of each([30, 42, 2.4, 40, 32, 3.4, 53, 20, 4.6], 3))
    b.line('#ffffff', [x - r, y - r, x + r, y - r, x - r, y + r, x + r, y + r], 1.5)
  for (let i = 0; i < 4; i++) {
    b.at(14 + 24 * i, 118, {}, () => {
      shadow(b, 0, 8, 10)
      for (const side of [-1, 1]) b.poly('#e8a838', [7 * side, -2, 8 * side, -11, side, -7])
      orb(b, 0, 0, 8.6, '#ffd058')
      b.ell('#f8a890', 0, 2.6, 3.8, 2.8)
      for (const side of [-1, 1]) b.ell('#8a4030', 1.4 * side, 2.6, 0.7, 1.1)
      for (const side of [-1, 1]) b.ell('#3a2014', 3.8 * side, -1.6, 1, 1.3)
    })
  }
}

/** Something has opened the door behind her. */
const fright: ConeScene = (b) => {
  backdrop(b, ['#04140e', '#0c3424', '#18543c'], '#48e8a0', 40, 80)
  boards(b, 112, '#1c3428')
  b.shape('#78f0b8', '#3a2820', [56, 18, 92, 18, 92, 112, 56, 112], 4)
  b.poly('rgba(120,240,184,0.3)', [58, 112, 80, 112, 64, 140, 4, 140])
  b.poly(
    '#104c38',
    tapered([72, 40, 60, 70, 72, 104], 12, (t) => 9 * (1 - t)),
  )
  b.ell('#104c38', 69, 42, 9.4, 10)
  for (const x of [65, 72]) b.ell('#f0ffb0', x, 42, 1.8, 2.6)
  b.shape('#6a4430', '#2a1c14', [78, 26, 93, 17, 93, 113, 78, 122], 1.2)
  orb(b, 82, 74, 2.2, GOLD)
  b.figure(look('kusaith', { mouth: 'open' }), 34, 82, 142)
  for (const [x, y] of each([10, 44, 20, 20], 2)) flame(b, x, y, 13, ['#20a870', '#78f0b8', '#ffffff'])
  drops(b, '#b8f0ff', [52, 50, 1.8])
}

/** A knight in a rose garden. */
const gaze: ConeScene = (b) => {
  backdrop(b, ['#48285c', '#c86878', '#f8b888'], '#ffe0a8', 50, 20)
  beam(b, 50, 50, 50, '#fff4d0')
  const arch = [8, 120, ...arc(50, 52, 42, 42, Math.PI, 2 * Math.PI), 92, 120]
  b.line('#2c5838', arch, 4)
  roses(
    b,
    '#f87890',
    trace(6, (t) => polar(50, 52, Math.PI * (1 + t), 42)).flatMap((at, i) => (i % 2 ? [at, 4.4] : [at])),
  )
  clouds(b, '#3c7048', '#20442c', [8, 110, 14, 92, 110, 14, 50, 130, 30])
  b.figure(look('nefeth'), 50, 88, 136)
  roses(b, '#e82848', [8, 116, 7, 24, 126, 7, 41, 129, 6, 59, 129, 6, 76, 126, 7, 92, 116, 7])
  petals(b, 10, 8, '#e82848')
}

/** A scholar thinks in his bath. */
const baptism: ConeScene = (b) => {
  backdrop(b, ['#68b0e8', '#c0e4f8', '#f4f8fc'], '#ffffff')
  clouds(b, '#ffffff', '#d0e4f8', [18, 20, 9])
  // The plaster head on its column.
  b.rect('#c8ccdc', 76, 50, 15, 60)
  for (const x of [78, 82, 86]) b.rect('#f4f4f8', x, 50, 2, 60)
  b.shape('#ffffff', '#8890b0', [73, 46, 94, 46, 94, 50, 73, 50])
  b.shape('#f0f0f8', '#8890b0', [78, 46, 80, 40, 77, 38, 77, 34, 74, 33, 77, 28, 77, 22, 88, 20, 92, 30, 88, 38, 90, 46])
  for (let i = 0; i < 6; i++) orb(b, ...polar(84, 28, 3.9 + 0.6 * i, 7), 3, '#e0e4f0')
  b.line('#8890b0', [78.4, 29.4, 81, 29.4], 0.8)
  b.rect('#b8c4dc', 0, 116, 100, 24)
  b.ell('#ffffff', 50, 102, 48, 13)
  b.ell('#58b0e8', 50, 102, 43, 10)
  b.bust(look('ratio', { acc: [], closed: true }), 42, 72, 64)
  b.poly('#58b0e8', arc(50, 102, 43, 10, 0, Math.PI))
  b.shape('#f4f6fc', '#8890b0', band(arc(50, 102, 48, 10, 0, Math.PI), arc(50, 102, 48, 34, 0, Math.PI)))
  b.line(GOLD, arc(50, 104, 45, 15, 0.3, 2.84), 1.6)
  clouds(b, '#ffffff', '#c8e4f8', [16, 101, 5, 36, 104, 5, 58, 103, 5])
  duck(b, 80, 105, 0.8)
  bubbles(b, '#58a0e0', [10, 70, 5, 16, 46, 3.4, 64, 28, 4.6, 70, 62, 3, 50, 16, 3])
}

Object.assign(CONE_SCENES, { drusagam, coffin, brighter, breglukim, maveson, blissful, fright, gaze, baptism })
