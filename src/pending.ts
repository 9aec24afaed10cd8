// Operations that are called and not built yet, one line each. The compiler refuses a line once its operation exists.
import type { HdHero, HdOfferSlot } from './modes/hd/types.ts'

declare module './shell/ui.ts' {
  interface UI {
    netTable?: object
    openYurmHub?(): void
    openHdHub?(): void
    openHdTable?(): void
    toggleDebug?(): void
  }
}

// The table of the hero defence at which the player sits.
declare module './online/link/lumox.ts' {
  interface LumoxClient {
    table?: { code: string; state: 'lobby' | 'run' | 'done' }
  }
}

// What the profile adds up.
declare module './world/game.ts' {
  interface Game {
    yurmRankBest?(): { tier: number; sub: number }
    hd?(): { recs: Record<string, { wave: number }> }
  }
}

// What the folders of the hero defence bring to its arena.
declare module './modes/hd/arena/arena.ts' {
  interface Arena {
    // The shop. `equip` sets the hero's `eq` and `mods`, applies its stats and lays the effects marked `eq`.
    equip?(h: HdHero, fresh: boolean): void
    buyItem?(h: HdHero, id: string, o: { set?: string; slot?: string; cone?: string }): boolean
    upgrade?(h: HdHero, i: number | 'cone'): boolean
    sellItem?(h: HdHero, i: number): boolean
    useItem?(h: HdHero, i: number, aim: { id?: number; x?: number; y?: number }): boolean
    // The offers of the build mode, with the run's seed, the hero's seat and `rollTaken`.
    rollNext?(h: HdHero): void
    rollTake?(h: HdHero, card: number): { slot: HdOfferSlot; id: string } | undefined
    rollRefresh?(h: HdHero, card: number): boolean
    rollSwap?(h: HdHero): boolean
  }
}
