// Operations that are called and not built yet, one line each. The compiler refuses a line once its operation exists.

import type { Context } from './art/canvas.ts'
import type { Battle } from './battle/battle.ts'
import type { BattleScreenState } from './battle/screen/state.ts'
import type { RunReward, RunWorld, StarRow, StarTier } from './screens/navigation/guide/rules/modes.ts'
import type { DepthEntry } from './shell/field/view.ts'
import type { AllySpec, BattleContext, BattleOutcome, QuovBattle } from './world/battle-options.ts'
import type { EnemyEnt, EntOf } from './world/field.ts'
import type { FieldEnemyGroup } from './world/map-def.ts'
import type { PendingOf, StepKinds } from './world/script.ts'

type Close = () => void

declare module './shell/ui.ts' {
  interface UI {
    drawCarry?(c: Context, x: number, y: number, front: boolean): void
    drawNetChip?(c: Context, x: number, y: number): void
    drawQuovFrameEnt?(c: Context, ent: EntOf<'quov_frame'>, x: number, y: number): void
    drawQuovHudTop?(c: Context): number
    drawQuovPortal?(c: Context, ent: EntOf<'portal'>, x: number, y: number): void
    drawQuovScene?(c: Context): void
    quovHpOf?(key: string): { cur: number; max: number } | undefined
    visitDraws?(depth: DepthEntry[], cx: number, cy: number): void
    drawBookNet?(c: Context): void
    bookNetKey?(code: string): boolean
    drawNetNotice?(c: Context): void
    netDetach?(): void
    netStateText?(): string
    netTable?: object
    netTick?(dt: number): void
    newEventNotice?(): void
    netBars?(c: Context, x: number, y: number): void
    openKaiskynShop?(close: Close): void
    openFriends?(tab: number): void
    openProfile?(): void
    openNetLink?(): void
    openQuovRun?(): void
    profileUid?(): string
    toggleDebug?(): void
  }
}

declare module './world/game.ts' {
  interface Game {
    guest?: object
    vuskRun?: object
    quovPartySpecs?(): AllySpec[]
    quovBattleOpts?(): QuovBattle
    quovEndBattle?(battle: Battle, ctx: BattleContext, out: BattleOutcome): BattleOutcome
    quovFail?(): void
    vuskEndBattle?(battle: Battle, ctx: BattleContext, out: BattleOutcome): BattleOutcome
    vuskRetry?(): boolean
    vuskAbort?(): boolean
    vuskEchoLucent?(): string[]
  }
}

// What the profile adds up.
declare module './world/game.ts' {
  interface Game {
    vuskOpen?(): boolean
    vuskTotal?(series: string): number
    drelmStarTotal?(): number
    yurmRankBest?(): { tier: number; sub: number }
    hd?(): { recs: Record<string, { wave: number }> }
    // Tables of their own modules (VUSK.ALL, QUOV.WORLDS, YURM.RANKS); import them where they are read.
    vuskStages?(): readonly object[]
    quovWorlds?(): readonly RunWorld[]
    yurmRanks?(): readonly { code: string; name: string }[]
  }
}

// What the field and its scenes call.
declare module './world/game.ts' {
  interface Game {
    speedMul?(): number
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

    fixKaiskynBonds?(): void
    drelmRefresh?(): void
  }
}

// What the guide shows of the modes, and their doors.
declare module './world/game.ts' {
  interface Game {
    ksSwapped?(): boolean
    quovWorldOpen?(world: RunWorld): boolean
    quovFirst?(world: RunWorld): boolean
    quovReward?(world: RunWorld, first: boolean): RunReward
    quovPaths?(): readonly unknown[]
    quovClaims?(): readonly unknown[]
    vuskAlert?(): boolean
    vuskTiers?(series: string): readonly StarTier[]
    vuskRec?(stage: number): { clear?: unknown } | undefined
    vuskEchoUsed?(): number
    vuskShopLeft?(): number
    vuskClaimAll?(): string[]
    drelmAlert?(): boolean
    drelmUnlocked?(): boolean
    drelmClaimAll?(): string[]
    guideDrelm?(): StarRow
    // Tables of their own modules (QUOV.PATHS, VUSK.SERIES and STAGES, VUSK.TUN.echoWeek); import them where they are read.
    quovPathCount?(): number
    vuskFirstSeries?(): { id: string; name: string; stages: readonly { n: number }[] }
    vuskEchoWeek?(): number
  }
}
declare module './shell/ui.ts' {
  interface UI {
    quovBackdrop?(c: Context): void
    quovSetCells?(c: Context, world: RunWorld, sets: number, x: number, y: number, size: number): number
    vuskBackdrop?(c: Context): void
    openVusk?(close: Close): void
    openVuskShop?(close: Close): void
    openDrelmEntry?(close: Close): void
    guideDrelmView?(c: Context, row: StarRow): void
    drelmPaid?(lines: string[]): void
  }
}

// What a mode keeps on a battle.
declare module './battle/battle.ts' {
  interface Battle {
    yurmInfo?: object
  }
}

// What the third world brings to battles.
declare module './battle/battle.ts' {
  interface Battle {
    assistGauge?: object
  }
}

// What the battle screen draws for mechanics, packs and modes.
declare module './shell/ui.ts' {
  interface UI {
    // The third world.
    drawProto?(c: Context, battle: Battle): void
    drawWard?(c: Context, ward: NonNullable<BattleScreenState['ward']>): void
  }
}
declare module './world/game.ts' {
  interface Game {
    /** The Path that a blessing run follows. */
    quovPath?(): { name: string; aeon: string; col: string } | undefined
  }
}
