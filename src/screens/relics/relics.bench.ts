// Filtering, sorting and salvaging the relics of a player who has 3,000.
import type { Benches } from '../../bench.ts'
import { RELIC_CRAFT } from '../../world/relics/craft-table.ts'
import { relicSmartDiscardCandidates } from '../../world/relics/discard.ts'
import { relicSalvagePreview } from '../../world/relics/salvage.ts'
import { ensureRelics, filterRelics, sortRelics } from '../../world/relics/stock.ts'
import { richGame } from '../../world/test-rich-save.ts'

export default {
  'relics, filtered and sorted': () => {
    const game = richGame()
    return Array.from({ length: 60 }, (_, i) => () => {
      const passing = filterRelics(ensureRelics(game), { tiers: ['t0', 't1', 't2', 't3'] })
      return sortRelics(game, passing, RELIC_CRAFT.sorts[i % 3].id, i % 2 ? 1 : -1)
    })
  },
  'relics, smart discard and its preview': () => {
    const game = richGame()
    return Array.from({ length: 60 }, (_, i) => () => {
      const options = { unmatchedMain: true, maxUsefulSubs: i % 3, includeEnhanced: true }
      return relicSalvagePreview(game, relicSmartDiscardCandidates(game, options))
    })
  },
} satisfies Benches
