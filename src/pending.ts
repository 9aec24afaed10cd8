// Operations that are called and not built yet, one line each. The compiler refuses a line once its operation exists.
export {}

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
    // Tables of their own modules (YURM.RANKS); import them where they are read.
    yurmRanks?(): readonly { code: string; name: string }[]
  }
}

// What a mode keeps on a battle.
declare module './battle/battle.ts' {
  interface Battle {
    yurmInfo?: object
  }
}
