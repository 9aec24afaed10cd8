// Legs and shoes of walking sprites, and what is worn on them.
import { dark, mix } from '../../colours.ts'
import type { Colour } from '../look.ts'
import type { Doll } from './doll.ts'

/**
 * The order is a priority: legs() takes the first name worn, so boots decide the leg colour even
 * when stockings are worn too.
 */
const SOCKS = ['boots', 'thighboots', 'socks', 'stockings'] as const

export function legs(doll: Doll): void {
  const { R, look, tones, flat, legA, legB, xA, xB } = doll
  const { shoes } = tones
  const sock = SOCKS.find((name) => doll.has(name))
  // Trousers win over anything worn on the leg, and bare legs come last. Legwear without its own
  // colour takes that of the shoes.
  const leg = look.low === 'pants' ? tones.lower : sock ? doll.worn(sock, shoes)! : tones.legs
  const shoe = doll.has('barefoot') ? tones.skin : doll.worn('ankle', shoes) || shoes
  if (flat) {
    // A lifted leg gets shorter from below. With legA at 0 it fills rows 17 to 21 with the shoe on
    // 21; at 1 it ends at row 20 and the shoe moves there.
    R(5, 17, 3, 5 - legA, leg)
    R(5, 21 - legA, 3, 1, shoe)
    R(9, 17, 3, 5 - legB, leg)
    R(9, 21 - legB, 3, 1, doll.worn('rzboot', shoe) ?? shoe)
  } else {
    // In profile a lifted leg keeps its five rows and moves up as a whole.
    R(xA, 17 - legA, 3, 5, leg)
    R(xA, 21 - legA, 3, 1, shoe)
    R(xB, 17 - legB, 3, 5, dark(leg, 0.18))
    R(xB, 21 - legB, 3, 1, shoe)
  }
  legwear(doll)
}

function legwear(doll: Doll): void {
  const { R, tones, flat, view, legA, legB, xA, xB } = doll
  const greaves = doll.worn('greaves', '#e6eaf8')
  if (greaves) doll.legBand(20, 1, greaves, mix(greaves, '#9a88b8', 0.3))
  // The flap's colour counts only together with thigh boots; without them nothing of this block is
  // painted.
  const flap = doll.has('thighboots') && doll.worn('bootvflap', '#e6eaf8')
  if (flap) {
    if (flat) {
      for (const x of [5, 9]) {
        R(x, 18, 3, 1, tones.skin)
        R(x, 19, 3, 1, '#e6eaf8')
      }
      if (view === 'front') {
        R(6, 20 - legA, 1, 1, flap)
        R(10, 20 - legB, 1, 1, flap)
      }
    } else {
      doll.legBand(18, 1, tones.skin, tones.skinSh)
      doll.legBand(19, 1, '#e6eaf8', '#c8cce0')
      if (view === 'left') R(xA, 20 - legA, 1, 1, flap)
      else R(xB + 2, 20 - legB, 1, 1, flap)
    }
  }
  const stocking = doll.worn('stocking1', '#2a242c')
  if (stocking) {
    // Over boots the stocking covers just rows 17 and 18; otherwise it reaches row 20, above the
    // shoe on a standing leg.
    oneLeg(doll, 17, doll.has('boots') ? 2 : 4, stocking, true)
    const band = flat && doll.worn('gband', '#f4f4f8')
    if (band) R(stockingLeft(doll) ? 5 : 9, 17, 3, 1, band)
  }
  const wrap = doll.worn('legwrap', '#f4eee6')
  if (wrap) oneLeg(doll, 17, doll.has('boots') ? 2 : 4, wrap, false)
  const cuff = doll.has('boots') && doll.worn('bootcuff', '#d8b050')
  if (cuff) {
    doll.legBand(19, 1, cuff)
    // Repaints the row under the cuff in the boot's colour, covering greaves painted there
    // earlier.
    doll.legBand(20, 1, doll.worn('boots', tones.shoes)!)
  }
  for (const name of ['anklecuff', 'anklerim'] as const) {
    const band = doll.worn(name, '#d8b050')
    if (band) doll.legBand(20, 1, band)
  }
  const garter = doll.has('garterbow') && doll.worn('garter', '#1e1c24')
  if (garter) {
    // Column 5 from the front and 9 from behind are the same leg of the person.
    if (flat) R(view === 'front' ? 5 : 9, 18, 3, 1, garter)
    else if (view === 'left') R(xB, 18 - legB, 3, 1, garter)
    else R(xA, 18 - legA, 3, 1, garter)
  }
  const warmers = doll.worn('warmers', '#f4f4f8')
  if (warmers) {
    if (flat) {
      R(4, 20 - legA, 4, 1, warmers)
      R(9, 20 - legB, 4, 1, warmers)
    } else doll.legBand(20, 1, warmers)
  }
}

/** The single stocking sits on the person's right leg, or with `stockSide` on the left one; a wrap on the other. */
function stockingLeft({ view, look }: Doll): boolean {
  // The !== works as an exclusive or. From the front the answer is true, from behind false, and a
  // `stockSide` of 'r' swaps both.
  return (view === 'front') !== (look.stockSide === 'r')
}

function oneLeg(doll: Doll, row: number, h: number, colour: Colour, stocking: boolean): void {
  const { R, flat, view, look, legA, legB, xA, xB } = doll
  if (flat) {
    // Comparing with `stocking` flips the side for a wrap, so a stocking and a wrap worn together
    // land on different legs.
    const left = stockingLeft(doll) === stocking
    R(left ? 5 : 9, row, 3, h - (left ? legA : legB), colour)
    return
  }
  const far = ((view === 'left') !== (look.stockSide === 'r')) === stocking
  // A wrap is darkened slightly on this leg; a stocking keeps its colour.
  if (far) R(xB, row - legB, 3, h, stocking ? colour : dark(colour, 0.08))
  else R(xA, row - legA, 3, h, colour)
}
