// How the cards of a run are read from a save. A card that the game no longer has is forgotten.
import { allIn, between, listOf, number, oneOf, orNull, rowOf, strict, whole, yesNo } from '../../../world/saves/checks.ts'
import { savedFields } from '../run/stored.ts'
import { TUN } from '../tables/tuning.ts'
import { STRAT_Q, STRATS } from './table.ts'

const card = oneOf(...Object.keys(STRATS))
const quality = oneOf(...Object.keys(STRAT_Q))
const count = between(0, 1e9)

const pick = strict({ q: quality, opts: rowOf(orNull(card)), rolls: rowOf(count) }, { qs: rowOf(quality) })

savedFields('run', {
  strats: listOf(strict({ id: card, q: quality, plane: between(0, 2), at: count })),
  stratQ: listOf(strict({ q: quality, rolls: count, due: count })),
  // Without its cards the offer is lost, and the run goes on.
  stratPick: (value) => pick(value) ?? null,
  stratSt: allIn(strict({}, { on: yesNo, n: count, big: yesNo, used: yesNo, top: count })),
  diffPlus: number,
  shopStar: rowOf(between(1, 2), TUN.shopSize),
  spentAt: count,
  noSpendLast: yesNo,
  noInterest: yesNo,
})
savedFields('fight', { so: strict({ top500: yesNo, encores: count, top: orNull(whole) }), streak0: count })
savedFields('outcome', { ace: yesNo })
