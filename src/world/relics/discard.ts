// Choosing relics for salvage in bulk: those that no hero's build wants, those marked for discard, those up to a level.
import type { SlotKey } from '../../core/content/relics.ts'
import type { StatKey } from '../../core/content/stats.ts'
import type { Game } from '../game.ts'
import type { Relic } from '../goods.ts'
import { RELIC_CRAFT } from './craft-table.ts'
import { relicSetRecs } from './recommendations.ts'
import { type RelicSalvageScope, relicSalvageList, spareRelics } from './salvage.ts'
import { sortRelics } from './stock.ts'

/** Either of the two conditions makes a candidate. */
export interface SmartDiscardOptions extends RelicSalvageScope {
  unmatchedMain?: boolean
  /** 0 or 1; anything else switches the condition off. */
  maxUsefulSubs?: number
  /** Rare combinations are spared, unless this is false. */
  protect?: boolean
}

export interface QuickPickOptions extends RelicSalvageScope {
  /** The whole salvage list when left out. */
  list?: readonly Relic[]
  pickTrash?: boolean
  tierId?: string
}

const RARE_MAINS: readonly StatKey[] = ['spd', 'err', 'critR', 'critD']
const RARE_SUBS: readonly StatKey[] = ['critR', 'critD', 'spd']
const CRITS: readonly StatKey[] = ['critR', 'critD']

function subsAmong({ subs }: Relic, stats: readonly StatKey[]): number {
  let count = 0
  for (const [stat] of subs) if (stats.includes(stat)) count++
  return count
}

const cappedUids = (relics: readonly Relic[]): number[] => relics.slice(0, RELIC_CRAFT.salvageCap).map(({ uid }) => uid)

function relicProtectedFromDiscard(relic: Relic | undefined): boolean {
  if (!relic) return false
  return subsAmong(relic, CRITS) >= 2 || (RARE_MAINS.includes(relic.main) && subsAmong(relic, RARE_SUBS) >= 2)
}

/** Head and hands have no choice of main stat. */
function relicMainMatched(relic: Relic | undefined): boolean {
  if (!relic || relic.slot === 'head' || relic.slot === 'hands') return true
  return relicSetRecs(relic.set).mains[relic.slot as SlotKey].includes(relic.main)
}

function relicUsefulSubCount(relic: Relic | undefined): number {
  return relic ? subsAmong(relic, relicSetRecs(relic.set).subs) : 0
}

/** In the order of the salvage list. */
export function relicSmartDiscardCandidates(game: Game, options: SmartDiscardOptions = {}): number[] {
  const { unmatchedMain, maxUsefulSubs, protect } = options
  const bySubs = maxUsefulSubs === 0 || maxUsefulSubs === 1
  const unwanted = (relic: Relic): boolean =>
    (!!unmatchedMain && !relicMainMatched(relic)) || (bySubs && relicUsefulSubCount(relic) <= maxUsefulSubs)
  const spared = (relic: Relic): boolean => protect !== false && relicProtectedFromDiscard(relic)
  return cappedUids(
    sortRelics(
      game,
      spareRelics(game, options).filter((relic) => !relic.lock && unwanted(relic) && !spared(relic)),
    ),
  )
}

/** Marks the candidates for discard and returns them. */
export function relicApplySmartDiscard(game: Game, options?: SmartDiscardOptions): number[] {
  const uids = relicSmartDiscardCandidates(game, options)
  const chosen = new Set(uids)
  for (const relic of game.state.inv.relics) if (chosen.has(relic.uid)) relic.trash = true
  return uids
}

/** Marked relics come first. */
export function relicQuickPick(game: Game, { list, includeEnhanced, pickTrash, tierId }: QuickPickOptions = {}): number[] {
  const open = (list ?? relicSalvageList(game, { includeEnhanced })).filter(({ lock }) => !lock)
  const tier = RELIC_CRAFT.quickTiers.find(({ id }) => id === tierId)
  const marked = pickTrash ? open.filter(({ trash }) => trash) : []
  const low = tier ? open.filter(({ trash, lvl }) => !trash && lvl <= tier.maxLvl) : []
  return cappedUids([...marked, ...low])
}
