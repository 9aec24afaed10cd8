// The stats that are worth having on the pieces of a set.
import { CHARS } from '../../core/content/heroes.ts'
import { RELIC_SETS, RELIC_SLOTS, type SlotKey } from '../../core/content/relics.ts'
import { ELEM_MAINS, type StatKey } from '../../core/content/stats.ts'
import { GUIDE_PRESETS, guideBuild, presetMains } from './builds.ts'

export interface RelicSetRecs {
  readonly subs: readonly StatKey[]
  readonly mains: Readonly<Record<SlotKey, readonly StatKey[]>>
}

/** For a set that no hero's build names. */
function buildByBonus(set: string): RelicSetRecs {
  const { healP, defP, breakE, err } = RELIC_SETS[set]?.bonus ?? {}
  const preset = GUIDE_PRESETS[healP ? 'heal' : defP ? 'shield' : breakE ? 'brk' : err ? 'amp' : 'crit']
  return { subs: preset.subs, mains: presetMains(preset, ELEM_MAINS) }
}

function recommend(set: string): RelicSetRecs {
  const named = Object.keys(CHARS)
    .map(guideBuild)
    .filter((build) => build.set === set || build.planar === set)
  const builds: RelicSetRecs[] = named.length ? named : [buildByBonus(set)]
  const merged = (stats: (build: RelicSetRecs) => readonly StatKey[]): StatKey[] => [...new Set(builds.flatMap(stats))]
  const mains = Object.fromEntries(RELIC_SLOTS.map(({ key }) => [key, merged((build) => build.mains[key])]))
  return { subs: merged((build) => build.subs), mains: mains as Record<SlotKey, StatKey[]> }
}

/** They follow from the tables alone, and are asked for by the thousand. */
const bySet = new Map<string, RelicSetRecs>()

export function relicSetRecs(set: string): RelicSetRecs {
  const recs = bySet.get(set) ?? recommend(set)
  bySet.set(set, recs)
  return recs
}
