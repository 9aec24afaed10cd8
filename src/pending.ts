// Operations that are called and not built yet, one line each. The compiler refuses a line once its operation exists.
import type { HdHero, HdOfferSlot } from './modes/hd/types.ts'
import type { YurmRun, YurmSummary, YurmUnit } from './modes/yurm/types.ts'

declare module './shell/ui.ts' {
  interface UI {
    netTable?: object
    // The auto-chess: what its board and its hub open, and what others draw into the board.
    openYurmReport?(summary: YurmSummary): void
    openYurmSupply?(): void
    openYurmEncounter?(): void
    openYurmChoice?(): void
    openYurmOrders?(): void
    openYurmCard?(unit: Pick<YurmUnit, 'id' | 'star'> & Partial<YurmUnit>): void
    openYurmEnv?(): void
    openYurmStrat?(): void
    openYurmStratList?(): void
    openYurmAsc?(): void
    openYurmWeek?(): void
    openYurmRankRewards?(): void
    openYurmHistory?(): void
    openYurmLinks?(): void
    openYurmBank?(): void
    openYurmPerks?(): void
    openYurmProfit?(): void
    openYurmGuide?(): void
    openYurmLineups?(): void
    yurmSpecialSay?(refusal: string): void
    yurmSpecialBadges?(c: CanvasRenderingContext2D, run: YurmRun, unit: YurmUnit, cell: { x: number; y: number; s: number }): void
    yurmLaiduth?(c: CanvasRenderingContext2D, run: YurmRun, lit: boolean): void
    yurmMarked?(run: YurmRun, id: string): boolean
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
    hd?(): { recs: Record<string, { wave: number }> }
  }
}

// What the folders of the hero defence bring to its arena.
declare module './modes/hd/arena/arena.ts' {
  interface Arena {
    // The offers of the build mode, with the run's seed, the hero's seat and `rollTaken`.
    rollNext?(h: HdHero): void
    rollTake?(h: HdHero, card: number): { slot: HdOfferSlot; id: string } | undefined
    rollRefresh?(h: HdHero, card: number): boolean
    rollSwap?(h: HdHero): boolean
  }
}
