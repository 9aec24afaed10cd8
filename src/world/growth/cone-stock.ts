// The owned cones as a whole: who wears which, and how some leave.
import type { GameState, RosterEntry } from '../state.ts'

/** Smallest first. */
export const AETHER = ['aether1', 'aether2', 'aether3']

export const MOST_SUP = 5

export const wearerOf = ({ roster }: GameState, uid: number): RosterEntry | undefined =>
  Object.values(roster).find(({ cone }) => cone === uid)

/** The uids of all worn cones, for whoever asks about many. */
export const wornCones = ({ roster }: GameState): Set<number | null> => new Set(Object.values(roster).map(({ cone }) => cone))

export function removeCones({ inv }: GameState, uids: readonly number[]): void {
  const gone = new Set(uids)
  inv.cones = inv.cones.filter(({ uid }) => !gone.has(uid))
}
