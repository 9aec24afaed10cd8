// Relic slots and relic sets.
import { cavernSets } from './relics/cavern.ts'
import { planarSets } from './relics/planar.ts'
import { type BonusStat, ELEM_MAINS, type StatKey } from './stats.ts'

export type SlotKey = 'head' | 'hands' | 'body' | 'feet' | 'sphere' | 'rope'

export interface RelicSlot {
  key: SlotKey
  name: string
  full?: string
  kind: 'cavern' | 'planar'
  /** Main stats that a piece of the slot can have. */
  mains: StatKey[]
}

export interface RelicSetDef {
  name: string
  /** Short effect text of a planar set. */
  short?: string
  /** Pieces for `sphere` and `rope`; the four cavern slots otherwise. */
  planar?: boolean
  /** Name of each piece; the set's name and the slot's otherwise. */
  pieces?: Partial<Record<SlotKey, string>>
  /** With two pieces; doubled with four. */
  bonus: Partial<Record<BonusStat, number>>
  /** Effect of a planar set. */
  text?: string
  /** The extra effect holds only while the wearer's speed or crit rate reaches `v`. */
  cond?: { s: 'spd' | 'critR'; v: number }
  /** Databank texts: bonus of two and four pieces, lore of each piece. */
  desc2?: string
  desc4?: string
  lore?: Partial<Record<SlotKey, string>>
}

export const RELIC_SLOTS: RelicSlot[] = [
  { key: 'head', name: 'Голова', kind: 'cavern', mains: ['hpF'] },
  { key: 'hands', name: 'Руки', kind: 'cavern', mains: ['atkF'] },
  { key: 'body', name: 'Тело', kind: 'cavern', mains: ['hpP', 'atkP', 'defP', 'critR', 'critD', 'healP', 'ehr'] },
  { key: 'feet', name: 'Ноги', kind: 'cavern', mains: ['hpP', 'atkP', 'defP', 'spd'] },
  { key: 'sphere', name: 'Сфера', full: 'Планарная сфера', kind: 'planar', mains: ['hpP', 'atkP', 'defP', ...ELEM_MAINS] },
  { key: 'rope', name: 'Вязь', full: 'Соединительная вязь', kind: 'planar', mains: ['hpP', 'atkP', 'defP', 'breakE', 'err'] },
]

export const CAVERN_SLOTS = RELIC_SLOTS.filter((slot) => slot.kind === 'cavern')
export const PLANAR_SLOTS = RELIC_SLOTS.filter((slot) => slot.kind === 'planar')

export const RELIC_SETS: Record<string, RelicSetDef> = { ...cavernSets, ...planarSets }

export const CAVERN_SETS = Object.keys(RELIC_SETS).filter((id) => !RELIC_SETS[id]!.planar)
export const PLANAR_SETS = Object.keys(RELIC_SETS).filter((id) => RELIC_SETS[id]!.planar)

/** The ways of fighting for which the guide recommends relics. */
export type BuildId = 'crit' | 'burst' | 'dot' | 'brk' | 'hp' | 'amp' | 'ampbrk' | 'debuff' | 'heal' | 'shield' | 'glaiklor'
