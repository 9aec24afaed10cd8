// The paintings on the cones of the memory shop.
import type { ConeScene } from '../../art/cones/brush.ts'
import { alongBow, arc } from '../../art/cones/curves.ts'
import { spindle, tapered } from '../../art/cones/pens.ts'
import { GIRL, look } from '../../art/cones/people.ts'
import { GOLD, GOLD_DARK, GOLD_LIGHT, mug, planet } from '../../art/cones/props.ts'
import { CONE_SCENES } from '../../art/cones/scene-table.ts'
import { backdrop, flame, glints, hills, land, streaks, sun } from '../../art/cones/scenery.ts'
import type { Look } from '../../art/people/look.ts'

const FOX = look(GIRL, { skin: '#f6dccc', eye: '#c08a3a', bangs: 'parted', coat: 'robe', collar: 'high' })

/**
 * The ears take the colour of the hair. Both come after the clothes, so an outfit can't override
 * them.
 */
const fox = (hair: string, clothes: Look): Look => look(FOX, { ...clothes, hair, acc: [`foxears:${hair}`] })

/** The gramophone has turned to her. */
const fermata: ConeScene = (b) => {
  // Here and in the scenes below, the order of the calls is the depth: the background first, then
  // the figures, then what lies in front of them.
  backdrop(b, ['#2c0c1c', '#6c1c34', '#a03848'], '#ffb880', 24, 40)
  b.rect('#2c1018', 0, 108, 100, 32)
  b.glow(74, 60, 30, 'rgba(255,152,200,0.4)')
  b.figure(look('flyhusi'), 74, 86, 136)
  // Five waves of sound around the mouth of the horn at 36, 54, with radii growing from 20 by 24
  // to 44 by 48.
  for (let i = 0; i < 5; i++) b.line('rgba(255,232,208,0.6)', arc(36, 54, 20 + 6 * i, 24 + 6 * i, -1.3, 0.1), 0.7)
  b.shape('#8a5030', GOLD_DARK, [6, 104, 46, 104, 46, 126, 6, 126], 1.4)
  b.ell('#141018', 27, 102, 19, 5)
  b.ring('#686070', 27, 102, 13, 3.2, 0.5)
  b.ell('#e03040', 27, 102, 5, 1.5)
  // The fourth power keeps the horn thin for long and opens it late: the width is about 2.9 at `t`
  // 0.5 and 18.8 at 1.
  b.poly(
    GOLD,
    tapered([10, 102, 0, 66, 36, 54], 16, (t) => 1.8 + 17 * t ** 4),
  )
  b.ell(GOLD_LIGHT, 36, 54, 11, 20, -0.35)
  // Smaller than the ellipse beneath it but with the same centre and tilt, which leaves a light
  // rim.
  b.ell('#b88030', 36, 54, 8.6, 17, -0.35)
}

/** A debt is paid with a sweet. */
const quid: ConeScene = (b) => {
  backdrop(b, ['#f0c888', '#fcecc8', '#e8c090'], '#ffffff', 50, 30)
  b.rect('#a87448', 0, 106, 100, 34)
  b.ell('#f0dcb8', 50, 126, 46, 9)
  b.figure(look('zhiragan'), 24, 88, 96)
  b.figure(fox('#e8d8b8', { top: '#f4ecdc', trim: '#d8c8a0', inner: '#ffffff', lower: '#e8dcc4' }), 70, 72, 132)
  // An extra arm over the finished figure, in the colour of her top so that it reads as a sleeve.
  // It ends at 44, 70, right beside the sweet.
  b.limb([61, 66, 52, 72, 44, 70], 5, '#f4ecdc', null, '#8a7458')
  b.ell('#ff88b0', 41, 69, 3, 3)
  glints(b, '#ffb848', [38, 28, 5, 14, 20, 3.4])
}

/** Two keep silent. */
const zerududi: ConeScene = (b) => {
  backdrop(b, ['#140c08', '#3c2414', '#6c3c18'], '#ff9838', 50, 96)
  // Six bars from x 4 to x 92, each 4 wide, so that 4 remain free at both edges of the 100.
  for (let i = 0; i < 6; i++) b.rect('#1c100a', 4 + 17.6 * i, 0, 4, 140)
  b.ell('#c8a070', 50, 26, 13, 10)
  b.ell('#7a5030', 50, 26, 7, 5)
  b.figure(look('sibe'), 72, 90, 140)
  b.figure(look('vegyx', { top: '#241c28', trim: '#c82838' }), 32, 98, 124)
}

/** His feet are in the river. */
const river: ConeScene = (b) => {
  b.sky(['#88c8f0', '#e4f4f8', '#e4f4f8'])
  sun(b, 80, 20, 8, '#fff4c0')
  hills(b, '#88c070', [0, 72, 40, 66, 100, 76])
  b.cloud('#ffb0cc', 12, 50, 11)
  b.cloud('#ffb0cc', 90, 58, 11)
  b.rect('#50a8e0', 0, 86, 100, 54)
  streaks(b, 8, 5, '#ffffff', [4, 92, 92, 42])
  b.line('#586070', alongBow([50, 86, 66, 44, 90, 34], 8), 1.1)
  // The shoes are painted in a skin tone, the same as that of `FOX`, to go with the bare feet.
  b.figure(look('bigar', { shoes: '#f6dccc', acc: ['barefoot'] }), 42, 74, 126)
  // Drawn after the figure, so the ripple passes in front of the legs.
  b.ring('#ffffff', 42, 130, 20, 4.4, 1)
}

/** A kite above the fire. */
const gadrosar: ConeScene = (b) => {
  backdrop(b, ['#480810', '#b02818', '#f88830'], '#ffb048', 50, 130)
  // The streamers start above the upper edge and lean to the left; `i % 2` makes them end at 28
  // and 42 by turns.
  for (let i = 0; i < 5; i++) b.poly('#ffd8a8', spindle([14 + 21 * i, -8, 8 + 21 * i, 14, 2 + 21 * i, 28 + 14 * (i % 2)], 0.9))
  land(b, '#20100e', [0, 110, 8, 92, 14, 108, 40, 112, 78, 106, 86, 88, 92, 104, 100, 100])
  flame(b, 12, 126, 28)
  b.figure(fox('#e8e0d0', { top: '#38204c', trim: GOLD, inner: '#e8e0d0', lower: '#281838' }), 46, 74, 130)
  b.limb([55, 66, 64, 74, 72, 74], 5, '#38204c', null, '#180c24')
  // The kite is drawn around its own middle, so one turn tilts the sheet and both spars together.
  // The spars join opposite corners of the sheet; change them along with it.
  b.at(78, 72, { turn: 0.25 }, () => {
    b.poly('#fcf0d8', [0, -22, 15, -5, 0, 22, -15, -5])
    b.line('#8a5830', [0, -22, 0, 22], 1)
    b.line('#8a5830', [-15, -5, 15, -5], 1)
  })
}

/** A dog has come far. */
const woof: ConeScene = (b) => {
  b.sky(['#060818', '#141c44', '#283468'])
  b.stars(40, 8, 0, 104)
  planet(b, 78, 26, 16, '#58a0f0')
  b.rect('#a0a8bc', 0, 108, 100, 32)
  // The seams spread towards the viewer: an end at x 25 runs out to 7.5, one at 75 to 92.5, and
  // the middle one stays straight.
  for (const x of [25, 50, 75]) b.line('#788098', [x, 108, 50 + 1.7 * (x - 50), 140], 0.6)
  // One colour for tail, legs, body and head, so that the separate shapes merge into one dog.
  const coat = '#f8f6f0'
  b.poly(coat, spindle([24, 104, 8, 98, 12, 80], 3.4))
  for (const x of [25, 32, 48, 55]) b.limb([x, 106, x, 123], 5, coat, null, '#9890a0')
  b.ell(coat, 39, 103, 19, 11)
  b.line('#e03040', [46, 91, 60, 96], 4)
  // The head has its own origin, so muzzle, nose, eye and ear tilt with it.
  b.at(56, 80, { turn: -0.45 }, () => {
    b.ell(coat, 0, 0, 12, 11)
    b.line(coat, [4, 1, 15, 1], 7)
    b.ell('#201820', 18, -1, 2.4, 2)
    b.ell('#201820', 4, -3, 1.6, 2)
    b.ell('#d09858', -7, 1, 4.4, 9, 0.5)
  })
  b.ring('#a8e0ff', 42, 97, 37, 35, 1.2)
}

/** Somebody has laid the table. */
const breakfast: ConeScene = (b) => {
  backdrop(b, ['#3c2414', '#7a4c28', '#a87040'], '#ffd898')
  for (const x of [10, 90]) b.ell('rgba(255,255,255,0.18)', x, 42, 11, 20)
  b.bust(look('hidreskan'), 50, 62, 74)
  // Covers the lower part of the bust. The lower corners lie outside the picture, at -6 and 106,
  // so the cloth fills its whole width there.
  b.poly('#fcf8f0', [6, 98, 94, 98, 106, 140, -6, 140])
  for (const [x, dish] of [
    [22, '#ffd040'],
    [78, '#f08830'],
  ] as const) {
    // Rim, plate and food, each smaller and one unit higher than the last, which gives the dish
    // its depth.
    b.ell('#b0b8d0', x, 115, 18, 7.4)
    b.ell('#ffffff', x, 114, 16, 6)
    b.ell(dish, x, 113, 10, 3.4)
  }
  mug(b, 49, 123, 0.8, '#f0f2fa')
}

// The scenes join the shared table when the module loads. Their names are the cone ids that the
// memory shop sells.
Object.assign(CONE_SCENES, { fermata, quid, zerududi, river, gadrosar, woof, breakfast })
