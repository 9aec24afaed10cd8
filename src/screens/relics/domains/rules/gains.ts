// What the player has gained since some moment.
import { extend } from '../../../../core/extend.ts'
import { Game } from '../../../../world/game.ts'

export interface InvSnapshot {
  items: Record<string, number>
  credits: number
  jade: number
  relics: Set<number>
}

/** Rises only. */
export interface InvDelta extends Omit<InvSnapshot, 'relics'> {
  relics: number[]
}

const gains = extend(Game, {
  invSnap(): InvSnapshot {
    const { inv, credits, jade } = this.state
    return { items: { ...inv.items }, credits, jade, relics: new Set(inv.relics.map(({ uid }) => uid)) }
  },

  invDelta(before: InvSnapshot): InvDelta {
    const { inv, credits, jade } = this.state
    const changes = Object.entries(inv.items).map(([id, count]) => [id, count - (before.items[id] ?? 0)] as const)
    return {
      items: Object.fromEntries(changes.filter(([, rise]) => rise > 0)),
      credits: Math.max(0, credits - before.credits),
      jade: Math.max(0, jade - before.jade),
      relics: inv.relics.filter(({ uid }) => !before.relics.has(uid)).map(({ uid }) => uid),
    }
  },
})

type Gains = typeof gains
declare module '../../../../world/game.ts' {
  interface Game extends Gains {}
}
