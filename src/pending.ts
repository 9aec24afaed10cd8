// Operations that are called and not built yet, one line each. The compiler refuses a line once its operation exists.
import type { HackId } from './modes/yurm/special/table.ts'
import type { YurmRun, YurmUnit } from './modes/yurm/types.ts'

declare module './shell/ui.ts' {
  interface UI {
    netTable?: object
    // The auto-chess: what its board and its hub open, and what others draw into the board.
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
    yurmSpecialLines?(unit: Pick<YurmUnit, 'id' | 'star'> & Partial<YurmUnit>): string[]
    yurmSpecialCardButton?(run: YurmRun, unit: Pick<YurmUnit, 'id' | 'star'> & Partial<YurmUnit>, x: number, y: number): void
    yurmChoiceSpecial?(
      c: CanvasRenderingContext2D,
      option: { p1: 'promote' } | { hack: HackId },
      x: number,
      y: number,
      w: number,
    ): void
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
