// Operations that are called and not built yet, one line each. The compiler refuses a line once its operation exists.
import type { Look } from './art/people/look.ts'
import type { CalyxDef } from './core/content/calyx.ts'
import type { Key } from './shell/keys.ts'
import type {
  AllySpec,
  BattleContext,
  BattleOptions,
  BattleOutcome,
  QuovBattle,
  RunningBattle,
  TraceSpec,
} from './world/battle-options.ts'
import type { EnemyEnt, EntOf } from './world/field.ts'
import type { Game } from './world/game.ts'
import type { FieldEnemyGroup } from './world/map-def.ts'
import type { PendingOf, ScriptRun, ScriptStep, StepKinds } from './world/script.ts'

type Context = CanvasRenderingContext2D

declare module './shell/ui.ts' {
  interface UI {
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
    guest?: object
    replay?: object
    ascNoteDue?(): boolean
    levelCap?(key: string): number
    statAsc?(key: string): number | undefined
    traceStats?(key: string): (readonly [stat: string, value: number])[]
    expCredits?(experience: number): number
    hidreskanGive?(id: string): boolean
    newBattle?(options: BattleOptions): RunningBattle
    traceSpec?(key: string): TraceSpec | null
    traceTrialSpec?(kit: string, lvl: number): TraceSpec | null
    traceBattleLoot?(battle: RunningBattle, ctx: BattleContext): string[]
    traceCalyx?(calyx: CalyxDef, tier: number): string[]
    ascMatNeeded?(item: string): boolean
    echoClaim?(): boolean
    profileNote?(kind: string, id: string): void
    missionNew?(quest: string): void
    missionTracked?(): { id: string } | null
    missionAlert?(): boolean
    chatAlert?(): boolean
    quovPartySpecs?(): AllySpec[]
    quovBattleOpts?(): QuovBattle
    quovEndBattle?(battle: RunningBattle, ctx: BattleContext, out: BattleOutcome): BattleOutcome
    quovFail?(): void
    vuskEndBattle?(battle: RunningBattle, ctx: BattleContext, out: BattleOutcome): BattleOutcome
    vuskRetry?(): boolean
    vuskAbort?(): boolean
    vuskEchoLucent?(): string[]
    hidreskanWorn?(): string
    hidreskanInScenes?(): string | undefined
  }
}

declare module './art/gfx.ts' {
  interface GfxKit {
    itemIcon?(c: Context, id: string, x: number, y: number, size: number, set?: string): void
    menuIcon?(c: Context, id: string, x: number, y: number, size?: number, col?: string): void
    still?(c: Context, id: string, w: number, h: number, t: number, game?: Game): boolean
    floorTexture?(id: string): HTMLCanvasElement | undefined
    wornLook?(id: string, game: Game): Look | undefined
    hidreskanOutfitLook?(outfit: string): Look
  }
}

// What the field and its scenes call.
declare module './world/game.ts' {
  interface Game {
    missionTick?(): void
    rateLines?(key: string): ScriptStep[]
    speedMul?(): number
    updatePet?(seconds: number): void
    petTouch?(x: number, y: number): boolean
    visitorAt?(seat: number): string | null
    visitorTalk?(id: string): void
    synDestr?(): string
    replayStep?(step: ScriptStep, run: ScriptRun): 'next' | 'stop' | undefined
    quovGroup?(digit: string): FieldEnemyGroup | null
    quovPortal?(slot: number): string | null
    quovNext?(slot: number): boolean
    quovEncounter?(ent: EnemyEnt, side?: 'enemy' | 'player'): void
    quovUseObject?(ent: EntOf<'quov_heal' | 'quov_tp'>): boolean
    /** The script of the event that waits in the domain's frame. */
    quovFrame?(): string | null
    /** Pays the fragments of a broken crate and says how many. */
    quovDestr?(): number
    quovStart?(world: number, path: string, team: readonly string[], how: { tut: boolean }): boolean
    quovOp?(step: StepKinds['quov']): boolean
    quovCond?(condition: string): boolean
    quovFlush?(): void
    quovResolve?(step: PendingOf<'ui'>, answer: unknown): void

    fixMissions?(old: boolean): void
    fixAtlas?(old: boolean): void
    fixConductor?(): void
    fixTraces?(old: boolean): void
    fixOutfitTiers?(old: boolean): void
    fixAscension?(old: boolean): void
    fixKaiskynBonds?(): void
    drelmRefresh?(): void
  }
}
