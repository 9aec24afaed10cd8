// The filter that the relic screens share, and the two marks of a relic.
import type { Relic } from '../goods.ts'
import { RELIC_CRAFT } from './craft-table.ts'

/** An empty list and "all" let everything pass. Lists are in the order in which the player chose. */
export interface RelicFilter {
  slot: string
  sets: string[]
  tiers: string[]
  mains: string[]
  /** A relic needs every one of these. */
  subs: string[]
  lock: 'all' | 'locked' | 'unlocked'
  trash: 'all' | 'trash' | 'notrash'
  enh: 'all' | 'enh' | 'unenh'
}

export interface RelicFilterTemplate {
  id: string
  name: string
  /** Always for all slots. */
  filter: RelicFilter
}

/** Makes both marks booleans, and lets the lock win over the discard mark. */
export function relicFix<R extends Relic | undefined>(relic: R): R {
  if (!relic) return relic
  relic.lock = relic.lock === true
  relic.trash = relic.trash === true && !relic.lock
  return relic
}

/** A whole filter that shares nothing with `raw`. */
export function relicMakeFilter(raw: Partial<RelicFilter> = {}): RelicFilter {
  const copy = (list: string[] | undefined): string[] => (Array.isArray(list) ? [...list] : [])
  return {
    slot: raw.slot || 'all',
    sets: copy(raw.sets),
    tiers: copy(raw.tiers),
    mains: copy(raw.mains),
    subs: copy(raw.subs),
    lock: raw.lock || 'all',
    trash: raw.trash || 'all',
    enh: raw.enh || 'all',
  }
}

/** The slot doesn't count: it has tabs of its own. */
export function relicFilterEmpty(filter?: Partial<RelicFilter>): boolean {
  const { sets, tiers, mains, subs, lock, trash, enh } = relicMakeFilter(filter)
  return [sets, tiers, mains, subs].every((list) => !list.length) && [lock, trash, enh].every((choice) => choice === 'all')
}

/** The test that a filter stands for. */
export function relicTest({ slot, sets, tiers, mains, subs, lock, trash, enh }: RelicFilter): (relic: Relic) => boolean {
  const grades = RELIC_CRAFT.tiers.filter(({ id }) => tiers.includes(id))
  return (relic) =>
    (slot === 'all' || relic.slot === slot) &&
    (!sets.length || sets.includes(relic.set)) &&
    (!tiers.length || grades.some(({ min, max }) => relic.lvl >= min && relic.lvl <= max)) &&
    (!mains.length || mains.includes(relic.main)) &&
    subs.every((wanted) => relic.subs.some(([stat]) => stat === wanted)) &&
    lock !== (relic.lock ? 'unlocked' : 'locked') &&
    trash !== (relic.trash ? 'notrash' : 'trash') &&
    enh !== (relic.lvl > 0 ? 'unenh' : 'enh')
}
