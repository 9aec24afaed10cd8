// One status of a unit as the details list it.
import type { BuffCondition } from '../../../core/content/abilities.ts'
import type { ElementId } from '../../../core/elements.ts'

export type StatusKind =
  'shield' | 'taunt' | 'buff' | 'dot' | 'freeze' | 'stun' | 'provoke' | 'broken' | 'charge' | 'lock' | 'set' | 'swallow' | 'kit'

export interface StatusRow {
  kind: StatusKind
  name: string
  /** A sentence; empty for what explains itself. */
  text: string
  /** The short note at its end. */
  right: string
  /** A counter that stands in place of the note. */
  count?: string
  turns?: number
  stacks?: number
  /** Until the unit's own next turn; for the whole battle. */
  next?: boolean
  perm?: boolean
  /** False while its condition does not hold. */
  on?: boolean
  /** Its place among what heroes leave on a foe, whoever tells of it first. */
  rank?: number
  /** The sign of a stat, or the emblem of an element. */
  icon?: string
  elem?: ElementId
  value?: number
  dmg?: number
  s?: string
  v?: number
  cond?: BuffCondition
}

/** A hero's row stands among the other states unless it names a `group`. */
export type NewStatus = Pick<StatusRow, 'name'> & Partial<StatusRow> & { group?: keyof StatusGroups }

/** The row of something that is gathered up to `most`. */
export const gauge = (name: string, n: number | undefined, most: number, text: string): NewStatus => ({
  name,
  text,
  count: `${n ?? 0} / ${most}`,
})

export interface StatusGroups {
  buff: StatusRow[]
  debuff: StatusRow[]
  other: StatusRow[]
}

/** No battle takes so long: whatever ends a status of so many turns, they don't. */
const ENDLESS = 99

/** How long a status lasts and how often it counts. */
export function rightOf({ count, perm, next, turns = 0, stacks = 0 }: Partial<StatusRow>): string {
  if (count) return count
  if (perm) return 'до конца боя'
  if (next) return 'до своего хода'
  const left = turns > 0 && turns < ENDLESS ? `Осталось ходов: ${turns}` : ''
  if (stacks > 1 && left) return `×${stacks} · ${left}`
  return stacks && !left ? `×${stacks}` : left
}
