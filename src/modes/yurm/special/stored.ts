// How what the special units keep is read from a save. What is damaged begins anew; the run goes on.
import { amount, between, oneOf, orNull, rowOf, strict, whole, yesNo } from '../../../world/saves/checks.ts'
import { savedChoice } from '../items/stored.ts'
import { ITEMS } from '../items/table.ts'
import { savedFields } from '../run/stored.ts'
import { DIR_BONDS, HACK_IDS } from './table.ts'
import type { YurmSpecialState } from './types.ts'

/**
 * Counts in a save may run from 0 to a billion.
 */
const count = between(0, 1e9)
const hack = oneOf(...HACK_IDS)
/**
 * The first group of fields must be there, the second may be missing, just as `perm` is optional
 * in `PetItem`.
 */
const item = strict({ uid: count, id: oneOf(...Object.keys(ITEMS)), sp: yesNo }, { perm: yesNo })

/**
 * A function, so that each run gets arrays of its own. With `wildAt` at -1 no step from 0 on
 * matches, and `yurmWildCost` gives 0 for the first change.
 */
export const freshSpecial = (): YurmSpecialState => ({
  p1: null,
  hacks: [],
  fights: 0,
  chip: 0,
  gm: null,
  dethain: null,
  wild: [],
  wildAt: -1,
  laiduth: [],
})

const state = strict(
  {
    p1: oneOf(null, 'pending', 'promote', 'hack'),
    hacks: rowOf(hack),
    fights: count,
    chip: count,
    gm: orNull(strict({ hp: amount, coins: count, teamAt: whole, ores: count })),
    dethain: orNull(strict({ amt: count, due: count })),
    wild: rowOf(oneOf(...DIR_BONDS)),
    wildAt: whole,
    laiduth: rowOf(item),
  },
  { laiduthPerm: count, cameo: strict({ gear: rowOf(item), until: count }) },
)

// If the check yields nothing, the whole record is replaced, hacks and investment included.
savedFields('bond', { sp: (value) => state(value) ?? freshSpecial() })
savedFields('run', { dethainPaid: orNull(strict({ amt: count, gain: count })) })
savedFields('mods', { chip: yesNo })
savedChoice('p1', (value) => strict({ p1: oneOf('promote') })(value) ?? strict({ hack })(value))
