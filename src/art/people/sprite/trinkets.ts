// The small things by which people are known even at walking size: plaits, beards, badges, belts, packs.
import { dark, light, mix } from '../../colours.ts'
import type { AccessoryName } from '../accessories.ts'
import type { Colour } from '../look.ts'
import type { Doll } from './doll.ts'

/**
 * `plain` is the colour that a thing has when `worn` gives none, so `paint` gets one that is
 * already settled and needs no default.
 */
type Trinket = readonly [name: AccessoryName, plain: Colour, paint: (doll: Doll, colour: Colour) => void]

export function paintTrinkets(trinkets: readonly Trinket[], doll: Doll): void {
  // The order of a list is the order of painting: what stands later covers what stands earlier on
  // the same cells. `??` steps in for null and undefined only, so an empty colour would reach
  // `paint` as it is.
  for (const [name, plain, paint] of trinkets) if (doll.has(name)) paint(doll, doll.worn(name, plain) ?? plain)
}

/** One cell on the chest, seen from the front. */
const pin =
  (x: number, row: number, h = 1): Trinket[2] =>
  ({ R, view, top }, colour) => {
    // Rows count down from `top`, so a pin moves with the chest. From the side and from behind it
    // paints nothing.
    if (view === 'front') R(x, top + row, 1, h, colour)
  }

const belt: Trinket[2] = ({ R, flat, view, tx, tw }, colour) => {
  // Row 15 is fixed and does not follow `top`. `flat` means seen from the front or from behind;
  // from the side the belt takes columns 4 to 12.
  R(flat ? tx : 4, 15, flat ? tw : 9, 1, colour)
  // The buckle keeps its own colour whatever the belt has, and sits on column 8, the middle of the
  // figure. It has to come after the strap, which would cover it.
  if (view === 'front') R(8, 15, 1, 1, '#d8b050')
}

const cuffs: Trinket[2] = (doll, colour) => {
  // The row from the side is one greater than the flat one, as it also is in `rolled` and
  // `detsleeves`. Change both together.
  if (doll.flat) doll.arms(doll.armH - 2, 1, colour)
  else doll.sideArm(doll.armH - 1, 1, colour)
}

/** On the body, over its garments. */
export const ON_BODY: readonly Trinket[] = [
  [
    'stripes',
    '#5aa87c',
    ({ R, flat, top, tx, tw }, colour) => {
      // Row 2 between the stripes stays as the garment left it.
      for (const row of [1, 3]) R(flat ? tx : 5, top + row, flat ? tw : 7, 1, colour)
    },
  ],
  [
    'bibapron',
    '#2e9a5c',
    (doll, colour) => {
      const { R, view, top } = doll
      // From behind only the string shows. Otherwise the height makes up for `top`, so that the
      // apron ends at row 18: with `top` at 12 it starts at row 13 and is 6 rows high. The two
      // numbers for `facing` mirror each other about column 8: a width of 2 covers 4 and 5, or 11
      // and 12.
      if (view === 'back') R(4, 15, 9, 1, colour)
      else R(view === 'front' ? 5 : doll.facing(4, 11), top + 1, view === 'front' ? 7 : 2, 18 - top, colour)
    },
  ],
  [
    'pincushion',
    '#d03848',
    ({ R, view, aR, top, armH }, colour) => {
      if (view === 'front') R(aR, top + armH - 2, 1, 1, colour)
    },
  ],
  [
    'handfan',
    '#d8303c',
    (doll, colour) => {
      if (doll.view !== 'back') doll.R(doll.flat ? doll.aL - 1 : doll.facing(4, 10), doll.top + doll.armH, 3, 2, colour)
    },
  ],
  ['waistbelt', '#3a2e28', belt],
  ['beltstrap', '#5a4a3a', belt],
  ['tagbelt', '#5a3a28', belt],
  ['tunicbelt', '#7a5034', belt],
  ['ringbelt', '#3a2e28', belt],
  ['chainbelt', '#2c2a38', belt],
  ['knifebelt', '#2e2c32', belt],
  [
    'rolled',
    '#f4ecdc',
    (doll, colour) => {
      const { skin } = doll.tones
      if (doll.flat) {
        // Bare skin goes over the end of the sleeve, and the roll on the row above it. With `armH`
        // at 8 the skin takes rows 5 to 7 and the roll row 4; from the side both are one lower.
        doll.arms(doll.armH - 3, 3, skin)
        doll.arms(doll.armH - 4, 1, colour)
      } else {
        doll.sideArm(doll.armH - 2, 3, skin)
        doll.sideArm(doll.armH - 3, 1, colour)
      }
    },
  ],
  ['redcuff', '#a82a34', cuffs],
  ['goldcuff', '#d8b050', cuffs],
  [
    'armband',
    '#c8303a',
    (doll, colour) => {
      // It is on one arm only, so of the two side views just the right one shows it.
      if (doll.flat) doll.arm(1, 1, 1, colour)
      else if (doll.view === 'right') doll.sideArm(2, 1, colour)
    },
  ],
  [
    'piping',
    '#e8c040',
    ({ R, flat, top, tx, tw }, colour) => {
      if (!flat) return
      R(tx, top, 1, 1, colour)
      // The last column of the trunk is `tx + tw - 1`: with `tx` 5 and `tw` 7 the two dots are on
      // columns 5 and 11.
      R(tx + tw - 1, top, 1, 1, colour)
    },
  ],
  [
    'detsleeves',
    '#f4f0fc',
    (doll, colour) => {
      const { look, tones, armH } = doll
      // These sleeves belong to one coat; with any other the token paints nothing.
      if (look.coat !== 'frost') return
      if (doll.flat) {
        doll.arms(2, armH - 2, colour)
        // The band goes over the first row of the sleeve just painted, so it must come second.
        // `||` lets an empty band fall back on the trim too.
        doll.arms(2, 1, look.band || tones.trim)
      } else {
        doll.sideArm(3, armH - 2, colour)
        doll.sideArm(3, 1, look.band || tones.trim)
      }
    },
  ],
  [
    'backpack',
    '#7a5234',
    (doll, colour) => {
      const { R, view, top } = doll
      if (view === 'front') {
        // From the front only the two straps can be seen.
        R(5, top, 1, 4, colour)
        R(11, top, 1, 4, colour)
      } else if (view === 'back') {
        // The dark block is one row higher than the one painted over it, and the row that is left
        // becomes the shadow below the pack.
        R(5, top + 1, 7, 5, dark(colour, 0.2))
        R(5, top + 1, 7, 4, colour)
        R(5, top + 2, 7, 1, light(colour, 0.2))
      } else {
        R(doll.facing(12, 2), top + 1, 3, 4, colour)
        R(doll.facing(12, 2), top + 2, 3, 1, light(colour, 0.2))
      }
    },
  ],
  [
    'shawl',
    '#c8a888',
    ({ R, flat, top, tx, tw }, colour) => {
      R(flat ? tx - 1 : 4, top, flat ? tw + 2 : 9, 2, colour)
      // The darker end covers the last three columns of the shawl. With `tx` 5 and `tw` 7 the
      // shawl takes 4 to 12 and the end 10 to 12, just as from the side.
      R(flat ? tx + tw - 2 : 10, top, 3, 2, dark(colour, 0.14))
    },
  ],
  [
    'aiguillette',
    '#e0b040',
    (doll, colour) => {
      pin(10, 0)(doll, colour)
      pin(11, 1, 2)(doll, colour)
    },
  ],
  [
    'medal',
    '#e0b848',
    (doll) => {
      // Ribbon and metal have fixed colours, so a colour that is worn with the token changes
      // nothing here, nor in `medals`.
      pin(11, 1)(doll, '#d83040')
      pin(11, 2)(doll, '#e0b848')
    },
  ],
  [
    'medals',
    '#d8b050',
    (doll) => {
      pin(10, 1)(doll, '#c8303a')
      pin(11, 1)(doll, '#3a6ad8')
    },
  ],
  [
    'gear',
    '#c8a050',
    ({ R, view, top }, colour) => {
      if (view === 'front') R(5, top + 1, 2, 2, colour)
    },
  ],
  ['badge', '#f2f2f4', pin(10, 1, 2)],
  ['tassel', '#c8303a', pin(11, 1, 3)],
  ['jade', '#5ac0a0', pin(8, 2)],
  ['crystal', '#4ab8f0', pin(8, 1, 2)],
  ['vial', '#5ac86a', pin(8, 1)],
  ['choker', '#221e26', pin(8, 0)],
  ['brooch', '#e2e6ee', pin(10, 1)],
  [
    'bow',
    '#c8303a',
    ({ R, view, top }, colour) => {
      if (view === 'front') R(7, top, 3, 1, colour)
    },
  ],
  [
    'vestclips',
    '#e0b040',
    (doll, colour) => {
      pin(8, 1)(doll, colour)
      pin(8, 3)(doll, colour)
    },
  ],
  [
    'camera',
    '#2c2a36',
    (doll, colour) => {
      const { R, view, top } = doll
      if (view === 'front') {
        R(6, top + 2, 5, 2, colour)
        // The glass comes after the case, and only the front view has it.
        R(8, top + 2, 1, 1, '#5ac2d6')
      } else if (view !== 'back') R(doll.facing(4, 11), top + 2, 2, 2, colour)
    },
  ],
  ['starbadge', '#e8c458', pin(10, 2, 2)],
  ['catsticker', '#fff4f0', pin(10, 2)],
  [
    'idbadge',
    '#5ac8f0',
    (doll, colour) => {
      // Rows 14 and 15 are fixed: unlike the pins, this does not move with `top`.
      if (doll.view === 'front') doll.R(11, 14, 1, 2, colour)
    },
  ],
  [
    'plumbranch',
    '#f0a0b8',
    ({ R, view }, colour) => {
      if (view === 'front')
        for (const [x, y] of [
          [9, 15],
          [8, 17],
          [9, 19],
        ] as const)
          R(x, y, 1, 1, colour)
    },
  ],
  [
    'feathers',
    '#f8f6f8',
    (doll, colour) => {
      // `oneSided` gives undefined where the thing is out of sight. Its second argument is the
      // width that is then painted, here and in the other calls, so keep the two equal.
      const x = doll.oneSided(doll.aL - 1, 3, 7)
      if (x === undefined) return
      doll.R(x, doll.top - 1, 3, 1, colour)
      doll.R(x, doll.top, 2, 1, dark(colour, 0.15))
    },
  ],
  [
    'kneeband',
    '#f4ecdc',
    (doll, colour) => {
      // Trousers would cover the knee, so there is no band with them.
      if (doll.look.low !== 'pants') doll.legBand(19, 1, colour)
    },
  ],
  [
    'sneakers',
    '#f4f4f6',
    ({ R, legA, legB, xA, xB }, colour) => {
      // What a leg has in `legA` or `legB` is taken off row 21, so the dot rises with its foot:
      // with 1 it is on row 20.
      R(xA, 21 - legA, 1, 1, colour)
      R(xB + 2, 21 - legB, 1, 1, colour)
    },
  ],
  ['bootstrap', '#c8303a', (doll, colour) => doll.legBand(20, 1, colour)],
  [
    'skirtfade',
    '#7ab0e8',
    ({ R, flat, look }, colour) => {
      // This shares row 15 with the belts and comes after them in the list, so it goes over a belt
      // on a skirt.
      if (look.low === 'skirt') R(flat ? 4 : 5, 15, flat ? 9 : 7, 1, colour)
    },
  ],
]

/** Hair that hangs beside the face in a plait. */
function plait(doll: Doll, x: number, row: number, h: number): void {
  const { tones, hy } = doll
  // Column 8 is the middle: a plait left of it goes to 5 in the side view, any other to 11.
  const at = doll.oneSided(x, 1, x < 8 ? 5 : 11)
  if (at === undefined) return
  // The strands alternate from cell to cell, starting with the lighter one: of 7 cells, 4 have the
  // hair's tone and 3 its shade.
  for (let i = 0; i < h; i++) doll.R(at, hy + row + i, 1, 1, i % 2 ? tones.hairSh : tones.hair)
}

/** On the face and the hair, under hats. */
export const ON_HEAD: readonly Trinket[] = [
  ['braid', '', (doll) => plait(doll, doll.look.braidSide === 'r' ? 13 : 3, 6, 7)],
  ['sidebraid', '', (doll) => plait(doll, 13, 5, 7)],
  [
    'goatee',
    '',
    (doll, colour) => {
      const { R, tones, hy, view } = doll
      // `||` also passes over an empty colour, which `??` in `paintTrinkets` lets through; then
      // the shade of the hair is used.
      const hair = colour || tones.hairSh
      if (view === 'front') {
        R(7, hy + 7, 3, 1, hair)
        R(8, hy + 8, 1, 1, hair)
      } else if (view !== 'back') R(doll.facing(4, 11), hy + 7, 2, 2, hair)
    },
  ],
  [
    'beard',
    '',
    (doll) => {
      const { R, tones, hy, view } = doll
      if (view === 'front') {
        R(4, hy + 7, 9, 2, tones.hairSh)
        // The mouth is cut out of the upper row of the beard, so it must be painted after it.
        R(7, hy + 7, 3, 1, tones.skinDk)
      } else if (view !== 'back') R(doll.facing(4, 8), hy + 7, 5, 2, tones.hairSh)
    },
  ],
  [
    'stubble',
    '',
    (doll) => {
      const { R, tones, hy, view } = doll
      // The share counts from the first colour, so this is skin with three tenths of the hair's
      // shade.
      const shade = mix(tones.skin, tones.hairSh, 0.3)
      if (view === 'front') R(5, hy + 8, 7, 1, shade)
      else if (view !== 'back') R(doll.facing(4, 9), hy + 8, 4, 1, shade)
    },
  ],
  [
    'bandage',
    '#f2e4d8',
    ({ R, view, hy }) => {
      if (view === 'front') R(7, hy + 6, 3, 1, '#f8f0e8')
    },
  ],
  [
    'facescar',
    '#b4584e',
    ({ R, view, hy }, colour) => {
      if (view === 'front') R(11, hy + 6, 1, 2, colour)
    },
  ],
  [
    'elfears',
    '',
    (doll) => {
      const { R, tones, hy, view, flat } = doll
      if (flat) {
        R(2, hy + 4, 1, 2, tones.skin)
        R(14, hy + 4, 1, 2, tones.skin)
        // The tips are one column further out and one row higher than the ears, which makes them
        // pointed.
        R(1, hy + 3, 1, 1, tones.skin)
        R(15, hy + 3, 1, 1, tones.skin)
      } else R(view === 'left' ? 9 : 6, hy + 4, 2, 1, tones.skin)
    },
  ],
  [
    'earring',
    '#e0b040',
    ({ R, view, hy }, colour) => {
      if (view !== 'front') return
      R(3, hy + 7, 1, 1, colour)
      R(13, hy + 7, 1, 1, colour)
    },
  ],
  ['headband', '#9ad8b0', ({ R, hy }, colour) => R(3, hy + 1, 11, 1, colour)],
  [
    'kerchief',
    '#c83a3a',
    ({ R, hy }, colour) => {
      R(4, hy - 1, 9, 1, colour)
      R(3, hy, 11, 2, colour)
    },
  ],
  [
    'headset',
    '#c8ccd4',
    (doll, colour) => {
      const { R, hy, view, flat } = doll
      if (flat) {
        R(4, hy - 1, 9, 1, colour)
        // The `!` holds only because this is the flat branch: the code counts on `oneSided` giving
        // a column there.
        const x = doll.oneSided(13, 2, 9)!
        R(x, hy + 3, 2, 3, colour)
        // The microphone is in front of the face, so the view from behind, which is flat too, must
        // leave it out.
        if (view === 'front') R(12, hy + 7, 2, 1, dark(colour, 0.4))
      } else {
        R(8, hy - 1, 1, 4, colour)
        R(doll.facing(8, 7), hy + 3, 2, 3, colour)
      }
    },
  ],
  [
    'hairclip',
    '#d8b050',
    (doll, colour) => {
      const x = doll.oneSided(5, 2, 8)
      // The back is ruled out separately, because a column from `oneSided` does not mean that the
      // front of the hair is in sight.
      if (x !== undefined && doll.view !== 'back') doll.R(x, doll.hy + 2, 2, 1, colour)
    },
  ],
  [
    'clip',
    '#3a78e0',
    (doll, colour) => {
      const x = doll.oneSided(11, 2, 7)
      if (x !== undefined && doll.view !== 'back') doll.R(x, doll.hy + 3, 2, 1, colour)
    },
  ],
  [
    'flower',
    '#f0a0b8',
    (doll, colour) => {
      // A beret takes the flower's place, so the two are not painted together.
      const x = doll.has('beret') ? undefined : doll.oneSided(12, 2, 8)
      if (x === undefined) return
      doll.R(x, doll.hy + 1, 2, 2, colour)
      doll.R(x, doll.hy + 1, 1, 1, light(colour, 0.5))
    },
  ],
  [
    'feather',
    '#f4f2ec',
    (doll, colour) => {
      const x = doll.oneSided(12, 1, 9)
      if (x !== undefined) doll.R(x, doll.hy - 2, 1, 3, colour)
    },
  ],
  [
    'memohood',
    '#f2f4fa',
    ({ R, hy, view }, colour) => {
      R(3, hy - 1, 11, 1, colour)
      R(2, hy, 1, 9, colour)
      R(14, hy, 1, 9, colour)
      // From behind the hood is closed for all 9 rows; otherwise only 2 are filled, and the face
      // stays free between the sides.
      R(3, hy, 11, view === 'back' ? 9 : 2, colour)
    },
  ],
  [
    'memomask',
    '#d8dce8',
    (doll, colour) => {
      const { R, hy, view } = doll
      if (view === 'front') R(5, hy + 4, 7, 3, colour)
      else if (view !== 'back') R(doll.facing(4, 8), hy + 4, 5, 3, colour)
    },
  ],
]

/** Behind the body, or on its back. */
export function slung(doll: Doll): void {
  const { R, view, top } = doll
  // Nothing is painted when `worn` gives no colour. `slung` leaves out the view from behind, which
  // `onBack` paints over the body, so each view gets the sword from one of them.
  const sword = doll.worn('greatsword', '#5a5c68')
  if (sword) {
    const edge = '#ff9a2a'
    if (view === 'front') {
      // The blade climbs a row a step and leans out a column every second one: with `top` at 12 it
      // goes from column 13 on row 10 to column 15 on row 6.
      for (const [i, x] of [13, 13, 14, 14, 15].entries()) {
        R(x, top - 2 - i, 2, 1, sword)
        R(x, top - 2 - i, 1, 1, edge)
      }
      R(2, 17, 2, 1, sword)
      R(1, 18, 2, 1, sword)
    } else if (view !== 'back') {
      // `i >> 1` runs 0, 0, 1, 1, 2, the same lean as from the front. The sign turns it away from
      // the body on either side: from 12 to 14, or from 3 to 1.
      for (let i = 0; i < 5; i++) R(doll.facing(12, 3) + (view === 'left' ? 1 : -1) * (i >> 1), top - i, 2, 1, i ? sword : edge)
      R(doll.facing(13, 2), 17, 2, 3, sword)
    }
  }
  const wings = doll.worn('rzwings', '#f4f0fc')
  if (wings && doll.flat) {
    for (const [x, tip] of [
      [1, 0],
      [14, 15],
    ] as const) {
      // Each wing is 2 columns wide, and its tip starts a row higher and reaches one column
      // further out, to columns 0 and 16.
      R(x, top, 2, 3, wings)
      R(tip, top - 1, 2, 2, wings)
    }
  }
}

/** What lies across the back, seen from behind. */
export function onBack(doll: Doll): void {
  const { R, view, top } = doll
  const sword = view === 'back' && doll.worn('greatsword', '#5a5c68')
  if (!sword) return
  // The blade falls a row and a column a step, from columns 1 to 3 down to 12 to 14, with the
  // bright edge on the right cell of each row.
  for (let i = 0; i < 12; i++) {
    R(1 + i, top - 2 + i, 3, 1, sword)
    R(3 + i, top - 2 + i, 1, 1, '#ff9a2a')
  }
  // This comes last so that it lies over the lower end of the blade.
  R(11, 18, 3, 2, '#1c1a20')
}
