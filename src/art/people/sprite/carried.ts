// What walking sprites carry in their hands and at their belts.
import type { Colour } from '../look.ts'
import type { Doll } from './doll.ts'

/**
 * Paints weapons, bags and other carried things beside the arms, after the body and before the
 * head. The katana comes first since it alone also shows from behind; the rest stops there.
 * Positions are mostly measured from the arm columns and the trunk's top, so they follow the doll.
 */
export function carried(doll: Doll): void {
  const { R, look, flat, view, top, armH, aL, aR } = doll
  /** Just outside the arm that holds something. */
  const beside = view === 'left' ? aL - 1 : aR + 1
  katana(doll)
  if (view === 'back') return
  if (doll.has('cane')) R(beside, top + 2, 1, 9, '#2a2226')
  const scabbard = doll.worn('sheath', '#5a4030')
  if (scabbard) sheath(doll, scabbard)
  const guns = doll.worn('revolvers', '#3a3c44')
  if (guns) {
    if (flat) {
      // One revolver is held higher than the other: with armH 6 they fill rows top + 1 to top + 5
      // and top + 7 to top + 11.
      R(aL, top + armH - 5, 1, 5, guns)
      R(aR, top + armH + 1, 1, 5, guns)
    } else R(doll.facing(7, 9), top + armH + 1, 1, 5, guns)
  }
  const box = doll.worn('mechcase', '#5a3a30')
  if (box) {
    // The case is three cells wide, so aL - 3 ends it just outside the arm.
    const x = view === 'right' ? aR + 1 : aL - 3
    R(x, top + armH, 3, 5, box)
    R(x + 1, top + armH + 2, 1, 1, look.caseGold || '#c8a050')
  }
  const bag = doll.worn('bunnybag', '#f4f2ee')
  if (bag) R(view === 'left' ? 11 : 4, 15, 2, 2, bag)
  const volt = doll.worn('voltblade', '#5a5c66')
  if (volt) {
    R(beside, top + 4, 2, 8, volt)
    R(beside, top + 5, 1, 6, look.glow || '#c8f040')
  }
  // The naginata counts only when there is no sword; both share one shape, so at most one is
  // drawn.
  const steel = doll.worn('sword', '#d8dce8') ?? doll.worn('naginata', '#d8dce8')
  if (steel) {
    R(beside, top + 5, 1, 7, steel)
    R(beside - 1, top + 4, 3, 1, '#d8b050')
  }
}

function katana(doll: Doll): void {
  const { R, view } = doll
  const colour = doll.worn('katana', '#26323e')
  if (!colour) return
  switch (view) {
    case 'front':
      R(14, 14, 1, 1, '#c8a050')
      return R(15, 15, 1, 3, colour)
    case 'back':
      return R(1, 15, 1, 3, colour)
    case 'left':
      R(3, 13, 1, 2, '#3a2a22')
      R(3, 15, 1, 1, '#c8a050')
      return R(13, 15, 2, 2, colour)
    case 'right':
      R(2, 15, 2, 2, colour)
  }
}

/** It hangs at the hip and slants outward. */
function sheath({ R, view, top, aL, aR }: Doll, colour: Colour): void {
  // The sign of out turns the slant away from the body: from aR = 13 the parts lie in columns 13,
  // 14 and 15.
  const [x, out] = view === 'left' ? [aL, -1] : [aR, 1]
  R(x, top + 7, 1, 2, '#d8b050')
  R(x + out, top + 8, 1, 4, colour)
  R(x + 2 * out, top + 11, 1, 3, colour)
}
