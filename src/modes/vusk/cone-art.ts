// The paintings on the cones of the memory shop.
import { dark } from '../../art/colours.ts'
import type { ConeScene } from '../../art/cones/brush.ts'
import { alongBow, arc, each, rounded } from '../../art/cones/curves.ts'
import { spindle, tapered } from '../../art/cones/pens.ts'
import { GIRL, halfLength, hand, look } from '../../art/cones/people.ts'
import { bubbles, coin, GOLD, GOLD_DARK, GOLD_LIGHT, giltOval, mug, notes, orb, planet } from '../../art/cones/props.ts'
import { CONE_SCENES } from '../../art/cones/scene-table.ts'
import {
  backdrop,
  boards,
  clouds,
  flame,
  glints,
  hills,
  land,
  motes,
  petals,
  rays,
  shadow,
  steam,
  streaks,
  sun,
} from '../../art/cones/scenery.ts'
import type { Look } from '../../art/people/look.ts'

const FOX = look(GIRL, { skin: '#f6dccc', eye: '#c08a3a', bangs: 'parted', coat: 'robe', collar: 'high' })

const fox = (hair: string, clothes: Look): Look => look(FOX, { ...clothes, hair, acc: [`foxears:${hair}`] })

/** The gramophone has turned to her. */
const fermata: ConeScene = (b) => {
  backdrop(b, ['#2c0c1c', '#6c1c34', '#a03848'], '#ffb880', 24, 40)
  boards(b, 108, '#2c1018')
  b.glow(74, 52, 36, '#ff98c8')
  for (let i = 0; i < 5; i++) b.line('rgba(255,232,208,0.6)', arc(36, 54, 20 + 6 * i, 24 + 6 * i, -1.3, 0.1), 0.7)
  b.figure(look('flyhusi', { closed: true }), 74, 86, 136)
  b.shape('#8a5030', GOLD_DARK, [6, 104, 46, 104, 46, 126, 6, 126], 1.4)
  orb(b, 26, 116, 3, GOLD)
  b.ell('#141018', 27, 102, 19, 5)
  b.ring('#686070', 27, 102, 13, 3.2, 0.5)
  b.ell('#e03040', 27, 102, 5, 1.5)
  b.poly(
    GOLD,
    tapered([10, 102, 0, 66, 36, 54], 16, (t) => 1.8 + 17 * t ** 4),
  )
  b.ell(GOLD_LIGHT, 36, 54, 11, 20, -0.35)
  b.ell('#b88030', 36, 54, 8.6, 17, -0.35)
  b.ell('#4a2814', 34, 55, 3.6, 8, -0.35)
  notes(b, '#fff0d0', [48, 26, 28, 20])
}

/** A debt is paid with a sweet. */
const quid: ConeScene = (b) => {
  backdrop(b, ['#f0c888', '#fcecc8', '#e8c090'], '#ffffff', 50, 30)
  rays(b, 50, 0, 24, '#ffffff', 0.3)
  boards(b, 106, '#a87448')
  b.ell('#f0dcb8', 50, 126, 46, 9)
  b.figure(look('zhiragan', { mood: 'smile' }), 24, 78, 112)
  const robes = { top: '#f4ecdc', trim: '#c85848', inner: '#ffffff', lower: '#d8b888', mood: 'gentle' } as const
  halfLength(b, fox('#e8d8b8', robes), [72, 46, 50], {
    arms: [
      [54, 88, 48, 84],
      [92, 98, 78, 104],
    ],
  })
  hand(b, '#f6dccc', 48, 84, { flip: true })
  hand(b, '#f6dccc', 78, 104, { flip: true, closed: true })
  coin(b, 42, 77, 4.4, '#ff78a8')
  glints(b, '#ffb848', [38, 28, 5, 14, 20, 3.4])
}

/** Two keep silent under a loudspeaker. */
const zerududi: ConeScene = (b) => {
  backdrop(b, ['#140c08', '#3c2414', '#6c3c18'], '#ff9838', 50, 96)
  for (let i = 0; i < 6; i++) b.rect('#1c100a', 3 + 18 * i, 30 + 8 * (i % 2), 4, 90)
  b.line('#1c100a', alongBow([0, 34, 50, 50, 100, 40], 10), 0.8)
  boards(b, 114, '#38200e')
  b.line('#1c100a', [50, 0, 50, 16], 1.6)
  b.glow(50, 24, 30, '#e8a860')
  for (const [i, tone] of ['#e0b880', '#b08850', '#4a2c18'].entries()) b.ell(tone, 50, 24, 15 - 4.6 * i, 12 - 3.8 * i)
  b.figure(look('sibe'), 72, 96, 136)
  b.figure(look('vegyx', { top: '#241c28', trim: '#c82838', closed: true }), 30, 98, 128)
  motes(b, 14, 2, '#ffb060')
}

/** Fishing, with his feet in the river. */
const river: ConeScene = (b) => {
  b.sky(['#88c8f0', '#e4f4f8', '#e4f4f8'])
  sun(b, 80, 20, 8, '#fff4c0')
  hills(b, '#88c070', [0, 72, 40, 66, 100, 76])
  for (const [x, y] of each([12, 42, 90, 56], 2)) {
    b.line('#6a4834', [x, y, x + 1, 80], 3)
    clouds(b, '#ffc8dc', '#f090b8', [x, y, 12])
  }
  b.rect('#50a8e0', 0, 86, 100, 54)
  b.line('#586070', alongBow([50, 86, 66, 44, 90, 34], 8), 1.1)
  b.line('#ffffff', [90, 34, 86, 108], 0.5)
  orb(b, 86, 108, 2.2, '#f04848')
  b.figure(look('bigar', { shoes: '#f6dccc', acc: ['barefoot'], mood: 'smile' }), 42, 74, 126)
  b.rect('rgba(80,168,224,0.8)', 0, 120, 100, 20)
  b.ring('#ffffff', 42, 120, 18, 4, 1)
  streaks(b, 8, 5, '#ffffff', [62, 90, 36, 44])
  petals(b, 12, 5, '#ffb0cc')
}

/** A kite above the fire. */
const gadrosar: ConeScene = (b) => {
  backdrop(b, ['#480810', '#b02818', '#f88830'], '#ffb048', 50, 110)
  for (let i = 0; i < 5; i++) b.poly('#ffd8a8', spindle([14 + 21 * i, -8, 8 + 21 * i, 14, 2 + 21 * i, 28 + 14 * (i % 2)], 0.9))
  land(b, '#20100e', [0, 110, 8, 92, 14, 108, 40, 112, 78, 106, 86, 88, 92, 104, 100, 100])
  flame(b, 12, 126, 28)
  const robes = { top: '#38204c', trim: GOLD, inner: '#e8e0d0', lower: '#281838' }
  halfLength(b, fox('#e8e0d0', robes), [44, 66, 60], {
    arms: [
      [22, 122, 44, 120],
      [76, 116, 76, 102],
    ],
  })
  b.at(78, 84, { turn: 0.25 }, () => {
    b.line('#fff0d8', rounded([0, 22, 8, 30, 0, 38, 14, 46], false), 1)
    b.shape('#fcf0d8', '#8a5830', [0, -22, 15, -5, 0, 22, -15, -5])
    b.ell('#e05038', 0, -5, 5, 5)
    b.line('#8a5830', [0, -22, 0, 22, 0, -5, -15, -5, 15, -5], 1)
  })
  hand(b, '#f6dccc', 75, 106, { turn: -1.6, closed: true, scale: 1.2 })
  hand(b, '#f6dccc', 44, 120, { closed: true, scale: 1.2 })
  motes(b, 16, 7, '#ffd080')
}

/** A dog barks at a planet. */
const woof: ConeScene = (b) => {
  backdrop(b, ['#060818', '#141c44', '#283468'], '#4878c8', 66, 40)
  b.stars(40, 8, 0, 104)
  planet(b, 74, 28, 17, '#58a0f0')
  boards(b, 108, '#a0a8bc')
  shadow(b, 42, 125, 28)
  // The dog.
  const coat = '#f8f6f0'
  b.poly(coat, spindle([24, 104, 8, 98, 12, 80], 3.4))
  for (const x of [25, 32, 48, 55]) b.limb([x, 106, x, 123], 5, coat, null, '#9890a0')
  b.ell(coat, 39, 103, 19, 11)
  b.line('#e03040', [46, 91, 60, 96], 4)
  b.at(56, 80, { turn: -0.45 }, () => {
    b.ell(coat, 0, 0, 12, 11)
    b.line(coat, [4, 1, 15, 1], 7)
    b.poly('#c84858', [6, 5, 16, 4.6, 14, 9])
    b.ell('#201820', 18, -1, 2.4, 2)
    b.ell('#201820', 4, -3, 1.6, 2)
    b.ell('#d09858', -7, 1, 4.4, 9, 0.5)
  })
  bubbles(b, '#a8e0ff', [59, 78, 20])
  for (const r of [26, 31]) b.line('#ffffff', arc(59, 78, r, r, -1, -0.4), 1)
}

/** The conductor has laid the table. */
const breakfast: ConeScene = (b) => {
  backdrop(b, ['#3c2414', '#7a4c28', '#a87040'], '#ffd898')
  for (const x of [10, 90]) giltOval(b, x, 42, 11, 20, '#384878', () => b.stars(60, x, 20, 64))
  b.bust(look('hidreskan'), 50, 62, 74)
  b.poly('#fcf8f0', [6, 98, 94, 98, 106, 140, -6, 140])
  b.rect('#d84850', 0, 129, 100, 2)
  for (const [x, dish] of [
    [22, '#ffd040'],
    [78, '#f08830'],
  ] as const) {
    b.ell('#b0b8d0', x, 115, 18, 7.4)
    b.ell('#ffffff', x, 114, 16, 6)
    for (const up of [0, 2.6, 5.2]) {
      b.ell(dark(dish, 0.3), x, 114 - up, 10, 3.6)
      b.ell(dish, x, 113 - up, 10, 3)
    }
  }
  b.ell('#b0b8d0', 50, 123, 11, 3)
  mug(b, 49, 123, 0.8, '#e0e4f4')
  steam(b, 49, 108, 18)
}

Object.assign(CONE_SCENES, { fermata, quid, zerududi, river, gadrosar, woof, breakfast })
