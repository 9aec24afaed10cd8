// What a blessing run brings into a battle, sorted by the moment at which it acts.
import { inRussian } from '../../../core/english/switch.ts'
import { blessingOf, curioOf, isRunPath, PATHS, TUN } from '../tables.ts'
import type { QuovEffect } from '../types.ts'

/** So many blessings of the run's Path unlock its resonance. */
export const RESONANCE_FROM = 3

/** Every unit of it raises attack and defence. */
export const GRIT = { name: 'Боевой дух', most: 35, each: 0.03 }
/** Every step raises the crit rate and damage; a blow of the foes takes them all. What waits for the next turn may go further. */
export const CRIT = { name: 'Крит. усиление', most: 8, mostLater: 12, rate: 0.06, dmg: 0.12 }
/** Of the max hit points, when a marked foe thaws. */
export const DECAY = { other: 0.2, elite: 0.1, boss: 0.04 }

export interface QuovTableEntry {
  readonly f: QuovEffect
  readonly lvl: number
  /** Of the blessing, curio or Path that it comes from, in Russian. Effects that act once in a turn are told apart by it. */
  readonly name: string
}

export interface QuovResonance {
  /** Unlocked in this battle. */
  readonly on: boolean
  energy: number
  readonly max: number
  /** Multiplies its damage. */
  dmg: number
}

/** What a blessing run brings into its battles. */
export interface QuovBattle {
  path: string
  bless: readonly { readonly id: string; readonly lvl: number }[]
  curios: readonly { readonly id: string; readonly broken?: boolean }[]
}
declare module '../../../world/battle-options.ts' {
  interface BattleOptions {
    quov?: QuovBattle | null
  }
}

/** What the run keeps for one battle. */
export interface QuovBattleTable {
  path: string
  /** By moment. */
  readonly on: Readonly<Record<string, readonly QuovTableEntry[]>>
  readonly stats: readonly QuovTableEntry[]
  readonly foe: readonly QuovTableEntry[]
  /** What saves one falling ally, and whether it has. */
  readonly survive: QuovTableEntry | null
  survived: boolean
  readonly res: QuovResonance
}
declare module '../../../battle/fields.ts' {
  interface BattleFields {
    /** In a blessing run only. */
    quov: QuovBattleTable | null
  }
}

/** Everything that acts, in the order in which it acts. Unknown and broken things are left out. */
function entriesOf({ path, bless, curios }: QuovBattle): QuovTableEntry[] {
  const entries: QuovTableEntry[] = []
  const add = (fx: readonly QuovEffect[] = [], source = '', lvl = 1): void => {
    const name = inRussian(source)
    for (const f of fx) entries.push({ f, lvl, name })
  }
  if (isRunPath(path)) add(PATHS[path].buff, `Путь: ${inRussian(PATHS[path].name)}`)
  for (const { id, lvl } of bless) {
    const def = blessingOf(id)
    add(def?.fx, def?.name, lvl || 1)
  }
  for (const { id, broken } of curios) {
    const def = broken ? undefined : curioOf(id)
    add(def?.fx, def?.name)
  }
  return entries
}

export function compile(run: QuovBattle): QuovBattleTable {
  const entries = entriesOf(run)
  const of = (moment: string): QuovTableEntry[] => entries.filter(({ f }) => f.on === moment)
  const on: Record<string, readonly QuovTableEntry[]> = Object.create(null)
  for (const { f } of entries) on[f.on] ??= of(f.on)
  const own = run.bless.filter(({ id }) => blessingOf(id)?.path === run.path).length
  return {
    path: run.path,
    on,
    stats: of('stat'),
    foe: of('foe'),
    survive: of('lethal').at(-1) ?? null,
    survived: false,
    res: { on: isRunPath(run.path) && own >= RESONANCE_FROM, energy: 0, max: TUN.resMax, dmg: 1 },
  }
}
