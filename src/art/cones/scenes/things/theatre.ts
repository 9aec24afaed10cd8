// Stages, masks and music.
import { dark, light } from '../../../colours.ts'
import type { ConeBrush, ConeScene } from '../../brush.ts'
import { alongBow, arc, band, diamond, each, mirrored, rounded, trace } from '../../curves.ts'
import { polar, scatter, spindle, tapered } from '../../pens.ts'
import { face, GOLD, GOLD_LIGHT, gem, giltOval, notes, orb, roses, topHat } from '../../props.ts'
import { backdrop, beam, boards, clouds, drapes, flame, glints, petals, rays, sparkles, WHOLE_CARD } from '../../scenery.ts'

/** A mask that dances by itself. */
export const masquerade: ConeScene = (b) => {
  backdrop(b, ['#1a0c1c', '#44182e', '#6a2434'], '#ffc880', 50, 40)
  b.line(GOLD, [50, 0, 50, 24], 1.2)
  for (let i = -3; i <= 3; i++) {
    b.line(GOLD, alongBow([50, 20, 50 + 7 * i, 32, 50 + 8 * i, 17], 8), 1)
    glints(b, '#fff0c0', [50 + 8 * i, 14, 3])
  }
  b.rect('#1a0c14', 0, 104, 100, 36)
  for (let i = 0; i < 40; i++)
    if ((i + Math.floor(i / 10)) % 2) b.rect('#64303c', 10 * (i % 10), 104 + 9 * Math.floor(i / 10), 10, 9)
  for (const x of [16, 84]) dancer(b, x, 122, 0.62, '#140a10', '#140a10', x > 50)
  for (const x of [24, 76])
    b.poly(
      '#d8283e',
      tapered(
        [x, 66, x, 90, x + (50 - x) / 2, 116],
        16,
        (t) => 2 - t,
        (t) => 3 * Math.sin(9 * t),
      ),
    )
  for (const [x, y] of each([76, 24, 90, 28, 97, 42], 2)) b.shape('#d8283e', '#ff7a88', spindle([72, 60, 72, 40, x, y], 4.4), 0.5)
  const half = [
    50,
    58,
    ...rounded([50, 58, 60, 52, 74, 54, 86, 46], false),
    ...rounded([86, 46, 82, 72, 66, 82, 56, 76, 50, 72], false),
  ]
  for (const side of [half, mirrored(half)]) b.shape('#f8f2f0', GOLD, side, 1.6)
  b.rect('#f8f2f0', 48, 59, 4, 12)
  for (const side of [-1, 1]) b.shape('#2a0a14', GOLD, spindle([50 + 7 * side, 68, 50 + 16 * side, 66, 50 + 26 * side, 61], 4), 1)
  gem(b, '#e83050', diamond(50, 57, 3.4, 5.4))
  sparkles(b, 6, 71, '#fff0c8', [20, 84, 60, 20])
}

/** She stands on (x, y), one arm over her head and one held out to the right. */
function dancer(b: ConeBrush, x: number, y: number, scale: number, dress: string, skin: string, flip: boolean): void {
  b.at(x, y, { scale, flip }, () => {
    b.line(skin, [2, -20, 4, 0], 3)
    b.line(skin, [-4, -60, -13, -70, -6, -83], 2.6)
    b.line(skin, [4, -60, 12, -53, 21, -58], 2.6)
    b.line(skin, [0, -68, 0, -60], 3)
    b.poly(dress, [
      -6,
      -62,
      6,
      -62,
      3.6,
      -46,
      ...rounded([3.6, -46, 14, -32, 18, -8, 0, -12, -14, -6, -28, -20, -12, -32, -3.6, -46], false),
    ])
    for (const hem of [-18, -4, 10]) b.poly(dark(dress, 0.3), spindle([0, -45, hem / 3, -28, hem, -12], 1.4))
    b.ell(dark(dress, 0.6), -1.6, -72, 5.6, 5.6)
    b.ell(dark(dress, 0.6), -6, -76, 2.8, 2.8)
    b.ell(skin, 1, -70, 4, 4.6)
  })
}

/** A dance in two colours. */
export const choreo: ConeScene = (b) => {
  backdrop(b, ['#160824', '#34124c', '#641c68'], '#e870b8')
  for (const x of [20, 80]) beam(b, x, 100 - x, 30, '#ffd0f0')
  b.ell('#2c0e40', 50, 116, 48, 15)
  b.ring('#d898ff', 50, 116, 46, 14, 1.4)
  b.ring('#ff6898', 50, 116, 32, 9, 1.2)
  petals(b, 14, 69, '#ff5888')
  b.front()
  dancer(b, 28, 118, 1.05, '#a868e8', '#f6e4dc', false)
  dancer(b, 72, 118, 1.05, '#e83050', '#f6e4dc', true)
  roses(
    b,
    '#ff5888',
    [50, 38, 6, 14, 18, 4, 36, 14, 3.4, 66, 18, 4, 10, 126, 4.6, 32, 128, 3.6, 52, 126, 4.6, 72, 129, 3.6, 90, 124, 4.6],
  )
}

/** A diamond has the stage. */
export const curtain: ConeScene = (b) => {
  backdrop(b, ['#120826', '#28144e', '#4c2882'], '#ffc0f0', 50, 68)
  b.stars(30, 45, 6, 110, '#f4dcff')
  boards(b, 114, '#4c2c50')
  beam(b, 50, 50, 36, '#ffffff')
  b.ell('#a888c0', 50, 123, 24, 5)
  for (const x of [34, 50, 66]) b.line('#e8d8ff', [x, 0, x, 70], 0.5)
  drapes(b, '#962c5c')
  glints(b, '#d8f4ff', [28, 96, 5, 72, 96, 4, 62, 38, 6])
  b.front()
  gem(b, '#78ccff', [50, 36, 64, 52, 71, 70, 50, 108, 29, 70, 36, 52])
}

/** Two masks in a goblet. */
export const bredame: ConeScene = (b) => {
  backdrop(b, ['#1e0620', '#580e44', '#921c60'], '#ffd060')
  rays(b, 50, 56, 14, '#ffd060')
  scatter(30, 46, WHOLE_CARD, (x, y, i) => b.poly(['#ffd858', '#58e8ff', '#ff78c8'][i % 3]!, diamond(x, y, 1.8, 2.6)))
  b.front()
  b.poly(GOLD, [46, 96, 54, 96, 53, 118, 70, 128, 30, 128, 47, 118])
  b.poly(GOLD, arc(50, 62, 28, 38, 0, Math.PI))
  b.poly('#b07c28', band(arc(50, 62, 28, 38, 0, 1.57), arc(50, 62, 18, 36, 0, 1.57)))
  b.line(GOLD_LIGHT, arc(50, 62, 21, 30, 2.1, 2.8), 3)
  orb(b, 50, 108, 5.4, GOLD)
  b.ell(GOLD_LIGHT, 50, 62, 29, 7.6)
  b.ell('#ff4898', 50, 62, 25, 5.4)
  gem(b, '#58d8ff', diamond(50, 83, 5, 7))
  for (const sad of [true, false]) {
    b.at(sad ? 66 : 35, 41, { turn: sad ? 0.3 : -0.25 }, () => {
      b.shape(sad ? '#38184c' : '#f8f0ff', GOLD, rounded([-19, -22, 0, -16, 19, -22, 15, 10, 0, 24, -15, 10]), 1)
      face(b, 0, 0, 0.9, sad ? '#ffe488' : '#28102c', sad ? 'sad' : 'glad')
    })
  }
}

/** A winged keyboard in the spotlight. */
export const concert: ConeScene = (b) => {
  backdrop(b, ['#14102e', '#2c225c', '#543c8c'], '#ffe4a8')
  beam(b, 50, 50, 52, '#fff0c4')
  for (let i = 0; i < 5; i++)
    b.line(
      '#c8b0ff',
      trace(20, (t) => [100 * t, 24 + 4 * i + 6 * Math.cos(5 * t)]),
      0.6,
    )
  notes(b, '#fff0b0', [16, 38, 36, 30, 58, 26, 78, 34])
  glints(b, '#ffe898', [50, 66, 12])
  b.front()
  for (const flip of [false, true]) {
    b.at(flip ? 62 : 38, 98, { flip }, () => {
      for (let i = 0; i < 6; i++)
        b.shape(
          light('#c8b4f8', 0.18 * i),
          '#8870c0',
          spindle([0, 0, -12, -4 * i, ...polar(0, 0, 3.2 + 0.19 * i, 28 + 4.4 * i)], 4),
          0.5,
        )
    })
  }
  b.poly('#241c3c', [14, 96, 86, 96, 92, 127, 8, 127])
  b.rect(GOLD, 16, 100, 68, 1.4)
  for (let i = 0; i < 12; i++) b.rect('#ffffff', 14 + 6 * i, 105, 5.3, 18)
  for (const i of [1, 2, 4, 5, 6, 8, 9, 11]) b.rect('#181428', 12 + 6 * i, 105, 3.4, 11)
}

/** A film camera between two strips. */
export const montage: ConeScene = (b) => {
  backdrop(b, ['#120e24', '#382858', '#4a3472'], '#ffd088', 50, 66)
  for (const [y, turn] of each([18, 0.18, 120, -0.16], 2)) {
    b.at(50, y, { turn }, () => {
      b.rect('#100c1c', -60, -12, 120, 24)
      for (let x = -56; x < 56; x += 19) {
        b.rect('#ffd898', x, -7, 16, 14)
        flame(b, x + 8, 7, 11 + x / 12)
        for (let hole = 0; hole < 8; hole++) b.rect('#b8a8d0', x + 4.75 * (hole % 4), hole < 4 ? -10.6 : 8.6, 2, 2)
      }
    })
  }
  b.poly('rgba(255,236,168,0.7)', [72, 74, 100, 54, 100, 108, 72, 88])
  b.front()
  for (const x of [25, 51]) {
    b.ell('#b8b4d4', x, 55, 13, 13)
    for (let i = 0; i < 5; i++) b.ell('#2c2444', ...polar(x, 55, 1.257 * i + x, 7.4), 3, 3)
    b.ell(GOLD, x, 55, 2, 2)
  }
  b.shape('#4c4274', '#8c80b8', [16, 69, 60, 69, 60, 94, 16, 94], 1.2)
  b.poly('#2c2444', [60, 76, 74, 71, 74, 91, 60, 86])
  b.line(GOLD, [30, 81, 40, 86, 46, 86], 1.8)
  orb(b, 30, 81, 4.6, GOLD)
  orb(b, 53, 75, 2, '#ff4858')
}

/** A white face between the curtains. */
export const showtime: ConeScene = (b) => {
  backdrop(b, ['#240818', '#541234', '#94204c'], '#ffd480')
  drapes(b, '#a81c3c')
  giltOval(b, 50, 72, 33, 46, '#38102c', () => b.glow(50, 72, 60, '#ffb880'))
  glints(b, '#ffe888', [76, 44, 6])
  b.front()
  for (const side of [-1, 1]) b.poly('#e03c54', [50, 104, 50 + 14 * side, 97, 50 + 14 * side, 111])
  b.ell('#dcc8dc', 50, 78, 19, 22)
  b.ell('#fff8fc', 48.6, 77, 17.4, 20)
  b.poly('#58b8e8', diamond(57.4, 76, 3.4, 10))
  face(b, 50, 79, 1.05, '#38102c')
  topHat(b, 48, 60, -0.15)
}

/** The sun in a top hat. */
export const sydeth: ConeScene = (b) => {
  backdrop(b, ['#284488', '#4c80d0', '#98d0ff'], '#ffe888', 50, 76)
  rays(b, 50, 76, 16, '#fff8d0', 0.2)
  clouds(b, '#fff8e8', '#c8d0f0', [12, 30, 10, 90, 40, 9, 16, 126, 15, 84, 126, 16])
  b.front()
  b.poly(
    '#ffb038',
    trace(32, (t, i) => polar(50, 78, 2 * Math.PI * t, i % 2 ? 29 : 40)),
  )
  b.ell('#f0c048', 50, 78, 28, 28)
  b.ell('#fff2c0', 49, 77, 25, 25)
  face(b, 50, 80, 1.4, '#242038')
  topHat(b, 55, 53, 0.2)
}
