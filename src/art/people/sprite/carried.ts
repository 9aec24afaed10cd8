// What walking sprites carry in their hands and at their belts.
import type { Doll } from './doll.ts'

/** Small things in the hand, each a spot of its colour. */
const HELD = [
  ['gadget', '#e8e4ee'],
  ['raygun', '#5ae8f8'],
  ['device', '#2a2a34'],
  ['lantern', '#ffc070'],
  ['fan', '#ecc050'],
] as const

export function carried(doll: Doll): void {
  const { R, look, flat, view, top, armH, aL, aR } = doll
  /** Just outside the arm that holds something. */
  const beside = flat ? aR + 1 : doll.facing(3, 13)
  katana(doll)
  if (view === 'back') return
  if (doll.has('cane')) R(beside, top + 2, 1, 9, '#2a2226')
  sheath(doll)
  const guns = doll.worn('revolvers', '#3a3c44')
  if (guns) {
    if (flat) {
      R(aL, top + armH - 5, 1, 5, guns)
      R(aR, top + armH + 1, 1, 5, guns)
    } else R(doll.facing(7, 9), top + armH + 1, 1, 5, guns)
  }
  const box = doll.worn('mechcase', '#5a3a30')
  if (box) {
    const x = flat ? aL - 3 : doll.facing(3, 6)
    R(x, top + armH, 3, 5, box)
    R(x + 1, top + armH + 2, 1, 1, look.caseGold || '#c8a050')
  }
  for (const [name, plain] of HELD) {
    const held = doll.worn(name, plain)
    if (held) R(beside, top + armH - 1, name === 'lantern' ? 2 : 1, name === 'device' ? 2 : 3, held)
  }
  const wand = doll.worn('heartwand', '#f8c8dc')
  if (wand) {
    R(beside, top + 1, 1, 8, wand)
    R(beside, top - 1, 2, 2, '#ff4a96')
  }
  const bag = doll.worn('bunnybag', '#f4f2ee') ?? doll.worn('satchel', '#8a5a38')
  if (bag) R(view === 'left' ? 11 : 4, 15, 2, 2, bag)
  const volt = doll.worn('voltblade', '#5a5c66')
  if (volt) {
    R(beside, top + 4, 2, 8, volt)
    R(beside, top + 5, 1, 6, look.glow || '#c8f040')
  }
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
      R(2, 15, 2, 1, colour)
      R(2, 16, 1, 1, colour)
  }
}

/** It hangs at the person's left hip and reaches out behind. */
function sheath(doll: Doll): void {
  const { R, view, top, aR } = doll
  const colour = doll.worn('sheath', '#5a4030')
  if (!colour) return
  const hilt = '#d8b050'
  switch (view) {
    case 'front':
      R(aR, top + 4, 1, 2, hilt)
      R(aR + 1, top + 5, 1, 3, colour)
      return R(aR + 2, top + 7, 1, 3, colour)
    case 'left':
      R(8, 15, 1, 2, hilt)
      for (let i = 0; i < 6; i++) R(9 + i, 15 + (i >> 1), 1, 2, colour)
      return
    case 'right':
      R(13, 14, 1, 1, hilt)
      R(2, 17, 2, 1, colour)
      R(1, 18, 2, 1, colour)
  }
}
