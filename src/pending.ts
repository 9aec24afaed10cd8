// Operations that are called and not built yet, one line each. The compiler refuses a line once its operation exists.
import type { Lang } from './core/language.ts'
import type { Direction, Key } from './shell/keys.ts'
import type { Game } from './world/game.ts'
import type { MapDef } from './world/map-def.ts'

type Context = CanvasRenderingContext2D

declare module './shell/ui.ts' {
  interface UI {
    syncUiLang?(): void
    switchLang?(lang: Lang): void
    mirrorAllSaves?(): void
    writeSave?(slot: number | 'auto'): boolean
    drainGameEvents?(): void
    syncPending?(dt: number): void
    advanceLine?(): void
    drawDialog?(c: Context): void
    drawToasts?(c: Context): void
    drawSkipping?(c: Context): void
    openSkip?(): void
    drawTitle?(c: Context): void
    titleKey?(key: Key | undefined, code: string): void
    drawField?(c: Context): void
    drawCredits?(c: Context): void
    endCredits?(): void
    openMenu?(): void
    openNav?(): void
    openQuovRun?(): void
    updateMinimap?(dt: number): void
    updateChat?(dt: number): void
    drawChatNotice?(c: Context): void
    passTick?(dt: number): void
    openAscNotice?(): void
    openEventsNotice?(): void
    newEventNotice?(): void
    drawBattle?(c: Context): void
    updateBattle?(dt: number): void
    battleKey?(key: Key | undefined, code: string): void
    battleNote?(text: string): void
    toggleDebug?(): void
    netTick?(dt: number): void
    netDetach?(): void
    drawNetNotice?(c: Context): void
    netTable?: object
    dlg?: object
  }
}

declare module './world/game.ts' {
  interface Game {
    update?(dt: number, input: { dir?: Direction; walk?: boolean }): void
    interact?(how: { shift: boolean }): void
    attack?(): void
    technique?(): void
    setLeader?(member: number): void
    resume?(answer?: unknown): void
    mapMusic?(map: MapDef): string
    guest?: object
    replay?: object
    ascNoteDue?(): boolean
    levelCap?(key: string): number
    statAsc?(key: string): number | undefined
    traceStats?(key: string): (readonly [stat: string, value: number])[]
    expCredits?(experience: number): number
    hidreskanGive?(id: string): boolean
    grantDebugJade?(): void
  }
}

declare module './art/gfx.ts' {
  interface GfxKit {
    itemIcon?(c: Context, id: string, x: number, y: number, size: number, set?: string): void
    menuIcon?(c: Context, id: string, x: number, y: number, size?: number, col?: string): void
    still?(c: Context, id: string, w: number, h: number, t: number, game?: Game): boolean
    floorTexture?(id: string): HTMLCanvasElement | undefined
  }
}
