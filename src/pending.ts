// Operations that are called and not built yet, one line each. The compiler refuses a line once its operation exists.
import type { Arena } from './modes/hd/arena/arena.ts'
import type { HdSummary } from './modes/hd/run/types.ts'
import type { ArenaScreen } from './modes/hd/screens/arena/screen.ts'
import type { ArenaSession } from './modes/hd/screens/arena/table.ts'
import type { HdHero } from './modes/hd/types.ts'

declare module './shell/ui.ts' {
  interface UI {
    netTable?: object
    // The arena: the screens around its live one, and what a game at a table brings to it.
    openHdPause?(screen: ArenaScreen): void
    openHdRoll?(screen?: ArenaScreen): void
    openHdResult?(summary: HdSummary): void
    hdHeroInfo?(id: string, arena?: Arena, hero?: HdHero, lvl?: number): object
    drawHdCard?(
      c: CanvasRenderingContext2D,
      info: object | undefined,
      state: { tab: number; top: number },
      x: number,
      y: number,
      w: number,
      h: number,
    ): void
    netPaused?(): boolean
    netPauseToggle?(): void
    netRoute?(): void
    netStalled?(): boolean
    netFinish?(quit?: boolean, why?: string): void
    netPhrase?(id: number): string | undefined
    netSeatCol?(seat: number): string
    netOffline?(seat: number): boolean
    drawHdAllies?(c: CanvasRenderingContext2D, screen: ArenaScreen): void
    drawHdMarks?(c: CanvasRenderingContext2D, screen: ArenaScreen, cx: number, cy: number): void
    drawHdPhrases?(c: CanvasRenderingContext2D, screen: ArenaScreen, y: number): void
    drawHdNet?(c: CanvasRenderingContext2D, session: ArenaSession, arena: Arena): void
    openHdHub?(): void
    openHdTable?(): void
    toggleDebug?(): void
  }
}

// What lies over the field of the arena: its gauges, cells and maps, and the shop.
declare module './modes/hd/screens/arena/screen.ts' {
  interface ArenaScreen {
    drawTop?(c: CanvasRenderingContext2D): void
    drawMini?(c: CanvasRenderingContext2D): void
    drawPanel?(c: CanvasRenderingContext2D): void
    drawDead?(c: CanvasRenderingContext2D): void
    drawBanner?(c: CanvasRenderingContext2D): void
    drawNotes?(c: CanvasRenderingContext2D): void
    drawPick?(c: CanvasRenderingContext2D): void
    drawSummons?(c: CanvasRenderingContext2D, hero: HdHero, at: { x: number; y: number }): void
    drawBigMap?(c: CanvasRenderingContext2D): void
    drawShop?(c: CanvasRenderingContext2D): void
    shopRows?(tab: number): readonly object[]
    shopBuy?(row: object): void
  }
}

// The table of the hero defence at which the player sits.
declare module './online/link/lumox.ts' {
  interface LumoxClient {
    table?: { code: string; state: 'lobby' | 'run' | 'done' }
  }
}
