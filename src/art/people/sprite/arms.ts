// The arms of walking sprites: sleeves, gloves and what is worn on the shoulders.
import { dark } from '../../colours.ts'
import { sleevesOf } from '../sleeves.ts'
import type { Doll } from './doll.ts'

/**
 * Paints the arms in layers on one shared Doll, where a later layer replaces the cells of an
 * earlier one. First come whole arms with hands, then the sleeves of particular coats, then
 * separate pieces such as bracers. What lies on the shoulders, chest and waist follows in
 * overTrunk and belts, which the sprite's body calls after arms. Measures such as top, armH, aL
 * and aR come from the doll, so the pieces stay with its arms.
 */
const BLACK = '#1e1c28'

export function arms(doll: Doll): void {
  bareArms(doll)
  coatSleeves(doll)
  armPieces(doll)
}

function bareArms(doll: Doll): void {
  const { R, look, tones, flat, view, armH, top } = doll
  const { skin } = tones
  const [left, right] = sleevesOf(look, tones)
  const hand = tones.gloves ?? skin
  if (!flat) {
    const colour = view === 'left' ? left : right
    // Bare skin has a shadow tone of its own, so the edge is darkened from that; a sleeve's edge
    // is darkened from the sleeve.
    const edge = dark(colour === skin ? tones.skinSh : colour, 0.22)
    R(doll.facing(10, 6), top + 1, 1, armH - 1, edge)
    doll.sideArm(1, armH, colour)
    doll.sideArm(armH, 1, hand)
    return
  }
  // The second arm gets the deeper shade whether bare or sleeved, which keeps the two apart. The
  // hands come last because the sleeves run through the hand's row.
  doll.arm(1, 0, armH, left === skin ? skin : dark(left, 0.1))
  doll.arm(2, 0, armH, right === skin ? tones.skinSh : dark(right, 0.24))
  doll.arms(armH - 1, 1, hand)
}

/**
 * Handles the coats whose arms need more than one colour from end to end. Coats without a case
 * keep what bareArms painted.
 */
function coatSleeves(doll: Doll): void {
  const { look, tones, flat, view, armH } = doll
  const { skin, top, inner } = tones
  switch (look.coat) {
    case 'bodice': {
      const sleeve = doll.worn('redsleeve', top) ?? top
      if (!flat) return doll.sideArm(1, armH, view === 'right' ? sleeve : skin)
      doll.arm(1, 1, armH - 1, sleeve)
      return doll.arm(2, 3, armH - 3, doll.worn('ribbonwrap', '#c8303a') ?? skin)
    }
    case 'crop': {
      if (!flat) return doll.sideArm(1, 3, top)
      doll.arms(0, 3, top)
      if (tones.gloves) doll.arms(armH - 1, 1, tones.gloves)
      const white = doll.worn('whitesleeve', '#f4f2f2')
      // Starts below the three rows of the short sleeve and stops before the hand: with armH 6 it
      // fills rows 3 and 4, and the hand keeps row 5.
      if (white) doll.arm(2, 3, armH - 4, white)
      return
    }
    case 'gyaru':
      return flat ? doll.arms(0, 2, top) : doll.sideArm(1, 2, top)
    case 'volt':
      return flat ? doll.arms(0, 1, top) : doll.sideArm(1, 1, top)
    case 'offcoat':
      if (!flat) return doll.sideArm(3, armH - 1, top)
      // The coat has slipped down: with armH 6 it fills rows 2 to 6, so the upper arm stays bare
      // and the hand in row 5 is covered. The trim then replaces its first row.
      doll.arms(2, armH - 1, top)
      if (look.trim) doll.arms(2, 1, look.trim)
      return
    case 'half': {
      const black = doll.worn('blacksleeve', inner) ?? inner
      if (!flat) return doll.sideArm(1, armH, view === 'right' ? black : top)
      doll.arm(1, 1, armH, top)
      doll.arm(2, 1, armH - 1, black)
      if (view !== 'front') return
      doll.arm(2, armH, 1, doll.worn('pinkglove', '#f0a0b8') ?? skin)
      return doll.arm(1, armH - 1, 2, top, 1)
    }
    case 'bolero': {
      const glove = doll.worn('longglove1', BLACK)
      if (glove && flat) doll.arm(1, 2, armH - 1, glove)
      return flat ? doll.arms(0, 2, top) : doll.sideArm(1, 2, top)
    }
    case 'leo': {
      const one = doll.worn('onesleeve', top) ?? top
      if (!flat) return doll.sideArm(1, armH, view === 'right' ? BLACK : one)
      doll.arm(1, 1, armH, BLACK)
      // The cuff lies on the black sleeve's first row, so it must follow it. It has a colour of
      // its own even when no fur cuff is worn.
      doll.arm(1, 1, 1, doll.worn('furcuff', '#f4f4f8') ?? '#f4f4f8')
      return doll.arm(2, 3, armH - 1, one)
    }
  }
}

function armPieces(doll: Doll): void {
  const { R, look, tones, flat, view, armH, top } = doll
  const ice = doll.worn('icegauntlet', '#d8ecf8')
  if (ice) {
    if (flat) {
      doll.arm(1, 2, armH - 1, ice)
      doll.arm(1, 1, 1, '#62c4f4')
      const pelt = doll.worn('pelt', '#f4f4f8')
      if (pelt) doll.arm(1, armH, 4, pelt, 1)
    } else if (view === 'right') doll.sideArm(3, armH - 2, ice)
  }
  const bracerR = flat && doll.worn('bracerR', '#8a5a3a')
  if (bracerR) doll.arm(2, 3, armH - 3, bracerR)
  const band = doll.worn('armbandL', '#c8303a')
  if (band) {
    if (flat) doll.arm(1, 1, 1, band)
    else if (view === 'right') doll.sideArm(2, 1, band)
  }
  // This sleeve covers the first arm from its top row, and with it the armband painted before. The
  // bracer comes later and so stays visible on the sleeve.
  const sleeve = doll.worn('sleeve1', tones.top)
  if (sleeve) {
    if (flat) doll.arm(1, 0, armH, sleeve)
    else if (view === 'right') doll.sideArm(1, armH, sleeve)
  }
  const bracer = doll.worn('bracer', '#8a5a3a')
  if (bracer) {
    if (flat) doll.arm(1, 3, armH - 2, bracer)
    else if (view === 'right') doll.sideArm(4, armH - 2, bracer)
  }
  const dragon = doll.worn('dragonpad', '#c8a050')
  if (dragon) {
    if (flat) {
      // The pad keeps to one shoulder of the person, so it changes sides on the screen between
      // front and back.
      const x = view === 'front' ? doll.aR - 1 : doll.aL
      R(x, top - 1, 2, 2, dragon)
      R(view === 'front' ? doll.aR : doll.aL, top + 1, 1, 1, '#f2f2f4')
    } else if (view === 'left') {
      R(7, top, 3, 2, dragon)
      R(8, top + 2, 1, 2, '#f2f2f4')
    }
  }
  // The leo coat has already painted this sleeve in coatSleeves, at another height, so it is left
  // out here.
  const one = look.coat !== 'leo' && flat && doll.worn('onesleeve', tones.top)
  if (one) doll.arm(2, 0, armH + 1, one)
}

/** What lies on the trunk and the shoulders once the arms are painted. */
export function overTrunk(doll: Doll): void {
  const { R, look, tones, flat, view, top, tx, tw, aL, aR, oy } = doll
  const front = view === 'front'
  const leotard = front && look.coat !== 'leo' && doll.worn('leotard', '#1e1c28')
  if (leotard) R(8, top + 1, 1, 3, leotard)
  const plate = front && doll.worn('chestplate', '#d8dce8')
  if (plate) {
    R(7, top, 3, 2, plate)
    R(8, top, 1, 1, '#62c4f4')
  }
  const cross = front && doll.worn('crossbelt', '#5a4030')
  // Three single cells step down to the right: columns 6, 7 and 8 in rows top + 1 to top + 3.
  if (cross) for (let i = 0; i < 3; i++) R(6 + i, top + 1 + i, 1, 1, cross)
  const bow = front && doll.worn('waistbow', '#e26396')
  if (bow) R(6, 15, 3, 1, bow)

  const spikes = doll.worn('spikepad', '#3a3a44')
  // The right view has to be ruled out first, as the table of columns below has no entry for it.
  if (spikes && view !== 'right') {
    const x = { front: aL - 1, back: aR - 1, left: 7 }[view]
    R(x, top - 1, 3, 3, spikes)
    R(x + 1, top - 2, 1, 1, '#d8dce4')
  }
  const pauldron = doll.worn('pauldron', '#c8ccd8')
  if (pauldron && view !== 'right') R({ front: aL, back: aR - 1, left: 7 }[view], top - 1, 2, 2, pauldron)
  const sash = flat && doll.worn('sashtail', '#e8c040')
  // Turning round swaps the sides: a sash on side 'r' hangs in column 13 from the front and in
  // column 3 from the back, and any other the opposite way.
  if (sash) R((look.sashSide === 'r') !== (view === 'back') ? 13 : 3, 15, 1, 5, sash)
  if (flat && doll.has('drills')) {
    R(1, 12 + oy, 2, 4, tones.hair)
    R(14, 12 + oy, 2, 4, tones.hair)
  }
  const lace = view !== 'back' && doll.worn('laceband', '#f4f2f2')
  if (lace) R(flat ? tx : doll.facing(6, 5), top, flat ? tw : 6, 1, lace)
  const puff = doll.worn('puff', tones.top)
  if (puff) {
    if (flat) doll.arms(0, 2, puff)
    else doll.sideArm(1, 2, puff)
  }
  if (doll.has('gauntlet') && view !== 'left') R(flat ? aR : 7, top + 2, flat ? 2 : 3, 4, '#9aa0aa')
}

export function belts(doll: Doll): void {
  const { R, flat, view, tx, tw } = doll
  const zigzag = doll.worn('zigzag', '#f2a42c')
  if (zigzag) {
    const x = flat ? 4 : 5
    const w = flat ? 9 : 7
    R(x, 17, w, 1, zigzag)
    // A tooth stands on every second cell of the band: columns 5, 7, 9 and 11 in the flat views,
    // 6, 8 and 10 from the side.
    for (let i = 1; i < w; i += 2) R(x + i, 16, 1, 1, zigzag)
  }
  const belt = doll.worn('bigbelt', '#5a4030')
  if (!belt) return
  const buckle = '#c8ccd8'
  if (flat) {
    // The belt slants by one step. With tx 4 and tw 9 it fills columns 4 to 8 in row 14 and 9 to
    // 12 in row 15, and the buckle covers both rows where they meet.
    R(tx, 14, 5, 1, belt)
    R(tx + 5, 15, tw - 5, 1, belt)
    if (view === 'front') R(tx + 5, 14, 2, 2, buckle)
  } else {
    R(4, 14, 9, 1, belt)
    R(doll.facing(5, 10), 14, 2, 1, buckle)
  }
}
