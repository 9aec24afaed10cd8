// What a save keeps of the memory challenge. A run isn't kept: nothing could take it up again, so a loaded game has none.
import { between, type Check, id, listOf, mapOf, recordLike, whole, withOthers, yesNo } from '../../world/saves/checks.ts'
import { changesByItself } from '../../world/saves/reading.ts'
import { ownRecord } from '../../world/state.ts'
import type { Stars, VuskRecord, VuskStageRecord } from './types.ts'

export const noStars = (): Stars => [false, false, false]
export const newStage = (): VuskStageRecord => ({ clear: false, stars: noStars(), best: 0 })

const first = (): VuskRecord => ({
  st: {},
  got: [],
  team: {},
  run: null,
  shop: { per: null, n: {} },
  echo: { wk: null, n: 0 },
})

const stars: Check = (value) => (Array.isArray(value) && value.length === 3 ? value.map((star) => star === true) : undefined)
const stage = recordLike(newStage(), { clear: yesNo, stars, best: between(0, 30) })
const count = between(0, 1e6)
/** Missing until the first use. */
const period: Check = (value) => whole(value) ?? null

export const vuskOf = ownRecord(
  'vusk',
  first,
  recordLike(first(), {
    st: mapOf(stage),
    got: listOf((key) => whole(key) ?? id(key)),
    team: mapOf(listOf(listOf(id), () => [])),
    run: () => null,
    shop: withOthers(recordLike(first().shop, { per: period, n: mapOf(count) })),
    echo: withOthers(recordLike(first().echo, { wk: period, n: count })),
  }),
)
// Whoever buys something changes something else too.
changesByItself('vusk', (record) => ({ ...record, shop: undefined }))
