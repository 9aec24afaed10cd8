// The operations of a battle that are being built, with their final forms.
import type { AbilityDef, AbilityEffect } from '../core/content/abilities.ts'
import type { ContactProfile, Mood } from '../core/content/contact.ts'
import type { EnemySkill } from '../core/content/foes.ts'
import type { FusionDef } from '../core/content/fusions.ts'
import type { ElementId } from '../core/elements.ts'
import type { BattleTech } from '../world/battle-options.ts'
import type { BattleEvent } from './events.ts'
import type { ActionKind, HitOptions, TargetSet } from './hit-options.ts'
import type { AbilityChoice } from './kit.ts'
import type { ActionPreview } from './preview-rows.ts'
import type { BattleBuff, BattleDotType, BattleUnit } from './unit.ts'

type Command = 'basic' | 'skill' | 'ult'

declare module './battle.ts' {
  interface Battle {
    // Opening and waves.
    start(): BattleEvent[]
    spawnWave(first?: boolean): void
    applyTech(tech: BattleTech): void

    // Turns.
    step(): void
    startTurn(u: BattleUnit): 'act' | 'skip' | 'dead' | 'bloom'
    endTurn(u: BattleUnit): void
    summonTurn(summon: BattleUnit): void
    cleanup(): void
    checkEnd(): void
    finish(win: boolean): void
    gainEnergy(u: BattleUnit, amount: number): void

    // Commands.
    canAct(): boolean
    act(kind: 'basic' | 'skill', target?: BattleUnit | null): boolean
    ult(u: BattleUnit, target?: BattleUnit | null): boolean
    fusion(id: string, target?: BattleUnit | null): boolean
    contact(index: number, target?: BattleUnit | null): boolean
    flee(): boolean
    autoStep(): boolean
    preview(kind: Command, target?: BattleUnit | null, u?: BattleUnit | null): ActionPreview | null
    autoTarget(u: BattleUnit): BattleUnit | null
    ultReady(u: BattleUnit): boolean
    availableFusions(): { id: string; f: FusionDef; members: BattleUnit[]; ready: boolean }[]
    abilityRaw(u: BattleUnit, kind: Command): AbilityChoice
    abilityFor(u: BattleUnit, kind: Command): AbilityChoice
    skillCost(u: BattleUnit, target?: BattleUnit | null): number
    skillLocked(u: BattleUnit): boolean
    setSkill(u: BattleUnit, index: number): number
    resolveTargets(actor: BattleUnit, ability: AbilityDef, target?: BattleUnit | null): TargetSet
    useAbility(actor: BattleUnit, ability: AbilityDef, target: BattleUnit | null, kind: ActionKind): void
    /** The living units that an effect with `who` reaches. */
    receivers(effect: AbilityEffect, actor: BattleUnit, targets: TargetSet): BattleUnit[]
    finishAllyTurn(u: BattleUnit): void
    inputBack(): void
    followUps(): void
    afterAction(u: BattleUnit, kind: ActionKind, hitSet: ReadonlySet<BattleUnit>): void

    // Foes.
    enemyTurn(foe: BattleUnit): void
    pickTarget(foe: BattleUnit): BattleUnit | null
    pickSkill(foe: BattleUnit): EnemySkill
    spawnFoe(id: string, lvl: number, by: BattleUnit | null): BattleUnit
    resolveContact(foe: BattleUnit, mood: Mood, profile: ContactProfile): void
    /** Can't act on its next turn. */
    immobile(foe: BattleUnit): boolean

    // Hits.
    /** One hit; returns the damage with what a shield took. */
    hit(src: BattleUnit, target: BattleUnit, m: number, o: HitOptions): number
    /** The damage of a hit, without dealing it. */
    dmgCalc(src: BattleUnit, target: BattleUnit, m: number, o: HitOptions, crit: boolean): number
    toughFor(kind: ActionKind, main: boolean): number
    doBreak(src: BattleUnit, target: BattleUnit, e: ElementId): void
    breakDmg(src: BattleUnit, target: BattleUnit, m: number): number
    onZero(target: BattleUnit, src: BattleUnit | null): void
    grantEnemyReward(foe: BattleUnit, mult: number): void
    reviveAlly(ally: BattleUnit, src: BattleUnit): void
    debuffCount(u: BattleUnit): number

    // Effects.
    addBuff(u: BattleUnit, buff: Omit<BattleBuff, 'turns'> & { turns?: number }, quiet?: boolean): void
    addDot(src: BattleUnit, target: BattleUnit, type: BattleDotType, dmg: number, turns: number, stackMax?: number): void
    detonate(src: BattleUnit, target: BattleUnit, ratio: number, only?: BattleDotType): void
    tryFreeze(src: BattleUnit | null, target: BattleUnit, chance: number, sure?: boolean): boolean
    /** Returns the health that was restored. */
    heal(src: BattleUnit | null, u: BattleUnit, amount: number): number
    giveShield(u: BattleUnit, amount: number, turns: number): void
    effectChance(src: BattleUnit, target: BattleUnit, chance: number): number
    resisted(src: BattleUnit | null): void
  }
}
