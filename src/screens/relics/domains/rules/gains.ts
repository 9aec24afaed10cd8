// What the player has gained since some moment.
import type { Game } from '../../../../world/game.ts'

export interface InvSnapshot {
  /**
   * A snapshot must own its items and uids. Sharing the live inventory would let later gains slip
   * into the "before" side and vanish from the delta.
   */
  items: Record<string, number>
  credits: number
  jade: number
  relics: Set<number>
}

/** Rises only. */
export interface InvDelta extends Omit<InvSnapshot, 'relics'> {
  relics: number[]
}

export function invSnap(game: Game): InvSnapshot {
  const { inv, credits, jade } = game.state
  return { items: { ...inv.items }, credits, jade, relics: new Set(inv.relics.map(({ uid }) => uid)) }
}

export function invDelta(game: Game, before: InvSnapshot): InvDelta {
  const { inv, credits, jade } = game.state
  // An item unknown before counts from 0. Going from 3 to 5 gives 2, while 5 to 3 is filtered out
  // below.
  const changes = Object.entries(inv.items).map(([id, count]) => [id, count - (before.items[id] ?? 0)] as const)
  return {
    items: Object.fromEntries(changes.filter(([, rise]) => rise > 0)),
    credits: Math.max(0, credits - before.credits),
    jade: Math.max(0, jade - before.jade),
    relics: inv.relics.filter(({ uid }) => !before.relics.has(uid)).map(({ uid }) => uid),
  }
}
