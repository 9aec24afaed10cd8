// The ways in which the player rearranges a party. Each gives a new list; the first member leads.

export const withLeader = (party: readonly string[], key: string): string[] => [key, ...without(party, key)]

export const without = (party: readonly string[], key: string): string[] => party.filter((member) => member !== key)

/** A member swaps with whoever stands at the place, anybody else replaces them. An empty place is the one after the last. */
export function placed(party: readonly string[], slot: number, key: string): string[] {
  if (slot >= party.length) return [...without(party, key), key]
  return party.map((member, i) => (i === slot ? key : member === key ? party[slot] : member))
}
