// Keeps the relic that the menu describes one that can exist.
import { CAVERN_SLOTS, PLANAR_SLOTS, RELIC_SETS, RELIC_SLOTS, type RelicSlot } from '../../../core/content/relics.ts'
import { STAT_ROLL, type StatKey } from '../../../core/content/stats.ts'
import { type RelicChoice, turn } from '../state.ts'

export const SET_IDS = Object.keys(RELIC_SETS)
const SUBS: readonly (StatKey | '')[] = ['', ...(Object.keys(STAT_ROLL) as StatKey[])]

export const setSlots = (set: string): readonly RelicSlot[] => (RELIC_SETS[set].planar ? PLANAR_SLOTS : CAVERN_SLOTS)

/** A sub-stat can't repeat the main one. */
export function chooseMain(rl: RelicChoice, main: StatKey): void {
  rl.main = main
  rl.subs = rl.subs.map((sub) => (sub === main ? '' : sub))
}

export function chooseSlot(rl: RelicChoice, slot: RelicSlot): void {
  rl.slot = RELIC_SLOTS.indexOf(slot)
  chooseMain(rl, slot.mains.includes(rl.main) ? rl.main : slot.mains[0])
}

export function chooseSet(rl: RelicChoice, set: number): void {
  rl.set = set
  const slots = setSlots(SET_IDS[set])
  if (!slots.includes(RELIC_SLOTS[rl.slot])) chooseSlot(rl, slots[0])
}

/** The next choice for a sub-stat that neither the main nor another one has taken. */
export function nextSub({ main, subs }: Pick<RelicChoice, 'main' | 'subs'>, i: number, by: number): StatKey | '' {
  const from = SUBS.indexOf(subs[i])
  for (let step = 1; step <= SUBS.length; step++) {
    const next = SUBS[turn(from, by * step, SUBS.length)]
    if (!next || (next !== main && !subs.some((sub, at) => at !== i && sub === next))) return next
  }
  return subs[i]
}
