// How each garment shows on the trunk of a walking sprite.
import { dark, light, mix } from '../../colours.ts'
import type { Coat, Colour } from '../look.ts'
import type { Doll } from './doll.ts'

/**
 * Lays the marks of each coat over the trunk and the garments painted before. coatCells looks the
 * coat up in the COATS table and runs its painter on the doll, which holds the tones, the view and
 * the measures. Painters share small helpers for the middle of the chest and for bare shoulders,
 * and those wrapped in front do nothing in the other views. Within a painter, later cells replace
 * earlier ones.
 */
type Garment = (doll: Doll) => void

/** The middle of the chest, as far as the waist. */
const middle = ({ R, top }: Doll, colour: Colour, x = 7, w = 3, from = 0): void => R(x, top + from, w, 16 - top - from, colour)

/** Bare shoulders above a garment. */
const shoulders = ({ R, top, tx, tw, tones }: Doll): void => R(tx, top, tw, 1, tones.skin)

/** Only what is seen from the front. */
const front =
  (paint: Garment): Garment =>
  (doll) => {
    if (doll.view === 'front') paint(doll)
  }

const strapless = front((doll) => shoulders(doll))

/**
 * A coat without an entry keeps the plain trunk. hoodcape and openVest can be named here because
 * function declarations are ready before the table is built.
 */
const COATS: Readonly<Partial<Record<Coat, Garment>>> = {
  hoodcape,
  overalls(doll) {
    const { R, tones, top, view, flat } = doll
    // The bib begins two rows down: with top 11 it fills rows 13 to 15, and the straps fill the
    // rows above it in the same colour.
    if (view === 'front') middle(doll, tones.lower, 5, 7, 2)
    for (const x of flat ? [5, 11] : [doll.facing(6, 10)]) R(x, top, 1, 16 - top, tones.lower)
  },
  hoodie(doll) {
    const { R, tones, top, view } = doll
    R(doll.flat ? 5 : 6, top, doll.flat ? 7 : 5, 1, tones.topSh)
    if (view === 'front') {
      R(7, top, 3, 1, tones.inner)
      R(6, 14, 5, 1, tones.topSh)
    }
  },
  vest: front((doll) => {
    middle(doll, doll.tones.inner, 8, 1)
    doll.R(7, doll.top, 3, 1, doll.tones.inner)
    doll.R(9, doll.top + 2, 1, 1, doll.tones.trim)
  }),
  shrug(doll) {
    const { R, look, tones, top, tx, tw, flat } = doll
    R(flat ? tx : 5, top, flat ? tw : 7, 1, look.shoulder || light(tones.top, 0.3))
  },
  crusader(doll) {
    const { R, look, tones, top, view } = doll
    const plate = look.plate || '#f2eef8'
    if (view === 'front') {
      R(5, top + 1, 7, 3, plate)
      // The right three of the plate's seven columns are painted again in a mixed tone, which
      // shades that side.
      R(9, top + 1, 3, 3, mix(plate, '#9a88b8', 0.42))
    } else if (view !== 'back') R(doll.facing(4, 9), top + 1, 4, 3, plate)
    R(doll.flat ? 4 : 5, 15, doll.flat ? 9 : 7, 1, tones.trim)
  },
  cut: front((doll) => {
    middle(doll, doll.tones.inner, 9, 4)
    middle(doll, doll.tones.trim, 8, 1, 1)
  }),
  bolero(doll) {
    const { R, tones, top, view } = doll
    if (view === 'front') {
      middle(doll, tones.inner, 6, 5)
      R(5, top, 1, 3, tones.trim)
      R(11, top, 1, 3, tones.trim)
    }
    // The hem shows in all views. It follows the inner cells because they reach down to row 15 as
    // well.
    R(doll.flat ? 4 : 5, 15, doll.flat ? 9 : 7, 1, dark(tones.top, 0.2))
  },
  haori: front((doll) => {
    middle(doll, doll.tones.inner, 6, 5)
    doll.R(6, 14, 5, 1, doll.tones.trim)
  }),
  offcoat(doll) {
    const { R, tones, view, top, tx, tw } = doll
    if (view === 'back') return
    if (view === 'front') R(tx, top, tw, 16 - top, tones.inner)
    else R(doll.facing(4, 9), top, 4, 16 - top, tones.inner)
  },
  vyrnvest: openVest,
  memovest: openVest,
  frost(doll) {
    const { R, look, tones, top, view } = doll
    if (view !== 'front') return
    shoulders(doll)
    // Three layers share the top row: skin across the trunk, the top's colour in columns 7 to 9,
    // and the bow in column 8. Any other order would hide one of them.
    R(7, top, 3, 1, tones.top)
    R(8, top, 1, 1, look.bow || tones.trim)
    R(8, top + 2, 1, 1, look.flower || '#f4f0fc')
  },
  maid: front((doll) => {
    middle(doll, doll.tones.inner, 6, 5, 1)
    doll.R(8, doll.top, 1, 1, doll.tones.trim)
  }),
  half: front((doll) => {
    middle(doll, doll.tones.inner, 8, 5)
    // The inner part starts in the top row, so the skin has to come after it to leave the
    // shoulders bare.
    shoulders(doll)
  }),
  bodice: front((doll) => {
    shoulders(doll)
    middle(doll, '#f2eef0', 8, 1, 1)
  }),
  bikini(doll) {
    const { R, tones, flat, top, tx, tw } = doll
    // The whole trunk turns to skin in each view before the two strips go on; a low look leaves
    // out the lower strip.
    R(flat ? tx : 4, top, flat ? tw : 9, 16 - top, tones.skin)
    R(flat ? tx + 1 : 4, top + 2, flat ? tw - 2 : 9, 1, tones.top)
    if (!doll.look.low) R(5, 15, 7, 1, tones.top)
  },
  volt(doll) {
    if (doll.view === 'front') {
      shoulders(doll)
      middle(doll, doll.tones.inner, 8, 1, 1)
    }
  },
  sleeveless: front((doll) => doll.R(7, doll.top, 3, 2, doll.tones.inner)),
  bunnyvest: front((doll) => {
    middle(doll, doll.tones.inner, 6, 5)
    doll.R(5, doll.top, 7, 1, doll.look.lining || '#f4f2ee')
  }),
  crop: front((doll) => {
    middle(doll, doll.tones.inner, 6, 5)
    doll.R(5, 14, 7, 1, doll.tones.skin)
    doll.R(5, doll.top, 7, 1, doll.tones.trim)
  }),
  gyaru: front((doll) => {
    shoulders(doll)
    middle(doll, doll.tones.inner, 6, 5, 1)
  }),
  valk: front((doll) => {
    middle(doll, doll.tones.inner, 8, 1)
    doll.R(6, doll.top + 2, 5, 1, doll.look.glow || '#ff9a2a')
  }),
  kid: front((doll) => middle(doll, doll.tones.inner, 7, 3)),
  doll: strapless,
  bridal: strapless,
  wrap: strapless,
  leo: strapless,
  trashcan(doll) {
    const { R, tones } = doll
    // The can reaches down to row 20, far below the waist, so it relies on being painted after the
    // legs and lower garments.
    R(3, doll.top + 1, 11, 20 - doll.top, tones.top)
    for (const x of [5, 8, 11]) R(x, doll.top + 2, 1, 18 - doll.top, dark(tones.top, 0.3))
    // The rim is one cell wider than the can on either side, columns 2 to 14 against 3 to 13.
    R(2, doll.top + 1, 13, 1, light(tones.top, 0.25))
  },
}

export function coatCells(doll: Doll): void {
  // With no coat there is nothing to look up, and the optional call also passes over coats without
  // a painter.
  const paint = doll.look.coat && COATS[doll.look.coat]
  paint?.(doll)
}

function openVest(doll: Doll): void {
  const { R, look, view, top } = doll
  const lining = look.lining || doll.tones.trim
  if (view === 'front') {
    middle(doll, doll.tones.inner, 6, 5)
    // The lining replaces the outer columns of the inner part, 6 and 10, and leaves 7 to 9
    // showing.
    R(6, top, 1, 16 - top, lining)
    R(10, top, 1, 16 - top, lining)
  } else if (view !== 'back') R(doll.facing(5, 11), top, 1, 16 - top, lining)
}

/** The cape lies on the shoulders and falls to the elbows. */
function hoodcape(doll: Doll): void {
  const { R, tones, top, view, tx, tw } = doll
  const { topSh, trim, skin } = tones
  if (view === 'front') {
    R(tx, top, 4, 3, tones.top)
    // With tx 4 and tw 9 the halves fill columns 4 to 7 and 9 to 12, the second in shade. Column 8
    // between them shows skin for two rows, and the trim marks their lower corners in 7 and 9.
    R(tx + tw - 4, top, 4, 3, topSh)
    R(tx + 3, top + 2, 1, 1, trim)
    R(tx + tw - 4, top + 2, 1, 1, trim)
    R(tx, top + 3, 2, 1, trim)
    R(tx + tw - 2, top + 3, 2, 1, trim)
    R(8, top, 1, 2, skin)
  } else if (view === 'back') {
    R(tx, top, tw, 4, tones.top)
    R(8, top, 1, 4, topSh)
    R(tx, top + 4, tw, 1, trim)
  } else {
    R(4, top, 9, 4, tones.top)
    R(4, top + 4, 9, 1, trim)
  }
}
