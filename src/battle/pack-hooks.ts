// The moments at which the character packs take part in a battle. Each hook is one operation, called without a test, and answers
// here as if its pack were not there. A pack joins them from its own folder with `wrap`, or with `pack` of packs.ts, which wraps for it.
import type { AbilityDef, AbilityEffect } from '../core/content/abilities.ts'
import type { EnemySkill } from '../core/content/foes.ts'
import type { ElementId } from '../core/elements.ts'
import { extend } from '../core/extend.ts'
import { Battle } from './battle.ts'
import type { ActionKind, HitOptions, TargetSet } from './hit-options.ts'
import type { AbilityChoice } from './kit.ts'
import type { Command } from './turns/commands.ts'
import type { AddHit } from './turns/preview-rows.ts'
import type { BattleUnit } from './unit.ts'

type Unit = BattleUnit
type Hits = readonly Unit[]

/** A cocoon that has broken: who gave it, and who wore it. */
export interface CocoonBurst {
  by: Unit
  at: Unit
}

/** The energy field over the foes. Its pack adds to these two by merging. */
export interface EnergyField {
  turns: number
  src: Unit
}
export interface FieldNumbers {
  /** Share of the defence that it takes. */
  def: number
  quant?: number
}

/** A hook that adds nothing, claims nothing, names nothing. */
const packHooks = extend(Battle, {
  // The battle starts, a later wave comes, a technique that the engine does not know is used (true: handled).
  saihyStart(): void {},
  foursStart(): void {},
  tromitoStart(): void {},
  vrofethaStart(): void {},
  fivesStart(): void {},
  fivesWave(): void {},
  foursTech: (_fx: string, _src: Unit): boolean => false,
  tromitoTech: (_fx: string, _src: Unit): boolean => false,
  vrofethaTech: (_fx: string, _src: Unit): boolean => false,
  fivesTech: (_fx: string, _src: Unit): boolean => false,
  saihyTech(_fx: string, _src: Unit): void {},

  // An ally's turn starts. `tromitoTurn` may end it with its answer.
  saihyTurn(_u: Unit): void {},
  foursTurn(_u: Unit): void {},
  vrofethaTurn(_u: Unit): void {},
  fivesTurn(_u: Unit): void {},
  tromitoTurn: (_u: Unit): 'dead' | 'skip' | undefined => undefined,
  /** An ally's turn was skipped. */
  vrofethaSkip(_u: Unit): void {},
  /** True when a chain attack is asked for; `resume` goes on once it is answered. */
  vrofethaHold: (_resume: () => void): boolean => false,
  // A burn ticked on a foe, or was set off.
  burnHeal(): void {},
  foursBurn(_foe: Unit): void {},
  // The end of any turn: buffs have aged, those that ran out are still there.
  foursEnd(_u: Unit): void {},
  vrofethaEnd(_u: Unit): void {},
  fivesEnd(_u: Unit): void {},
  /** The battle ends. */
  foursClear(): void {},
  /** A summon's turn; true when the pack ran it. */
  fivesSummon: (_summon: Unit): boolean => false,
  tromitoSummon: (_summon: Unit): boolean => false,

  // Foes: before the move is chosen; once it is (`charged`: a released one); whether its intentions are known.
  tromitoEnemy(_foe: Unit): void {},
  thutuvrakWarn(_foe: Unit, _skill: EnemySkill, _charged: boolean): void {},
  analyzed: (_foe: Unit): boolean => false,

  // Commands. The first ability that is named is used.
  foursAbility: (_u: Unit, _kind: Command): AbilityChoice | undefined => undefined,
  tromitoAbility: (_u: Unit, _kind: Command): AbilityChoice | undefined => undefined,
  vrofethaAbility: (_u: Unit, _kind: Command): AbilityChoice | undefined => undefined,
  fivesAbility: (_u: Unit, _kind: Command): AbilityChoice | undefined => undefined,
  /** False refuses the command, true has paid for it. */
  fivesPay: (_u: Unit, _asked: Command, _kind: ActionKind, _ab: AbilityDef): boolean | undefined => undefined,
  fivesUltReady: (_u: Unit): boolean | undefined => undefined,
  /** The energy that is left after an ultimate. */
  fivesSpend: (_u: Unit, _ab: AbilityDef): number => 0,
  fivesUlt(_u: Unit): void {},
  /** True forbids the skill, the basic attack. */
  foursLocked: (_u: Unit): boolean => false,
  basicLocked: (_u: Unit): boolean => false,
  setRagefleth(_u: Unit, _index: number, _same: boolean): void {},

  // Effects of kinds that the engine does not know; true when handled.
  foursFx: (_f: AbilityEffect, _actor: Unit, _src: Unit, _r: TargetSet, _hits: Set<Unit>, _kind: ActionKind): boolean => false,
  tromitoFx: (_f: AbilityEffect, _actor: Unit, _src: Unit, _r: TargetSet, _hits: Set<Unit>): boolean => false,
  vrofethaFx: (_f: AbilityEffect, _actor: Unit, _src: Unit, _r: TargetSet, _hits: Set<Unit>): boolean => false,
  fivesFx: (_f: AbilityEffect, _actor: Unit, _src: Unit, _r: TargetSet, _hits: Set<Unit>, _kind: ActionKind): boolean => false,
  saihyFx: (_f: AbilityEffect, _actor: Unit, _src: Unit, _r: TargetSet, _hits: Set<Unit>): boolean => false,
  foursPreview(_f: AbilityEffect, _src: Unit, _actor: Unit, _r: TargetSet, _add: AddHit, _kind: ActionKind): void {},
  fivesPreview(_f: AbilityEffect, _src: Unit, _actor: Unit, _r: TargetSet, _add: AddHit, _kind: ActionKind): void {},

  // After an action of an ally. Follow-up attacks say whether they happened.
  foursAfter(_u: Unit, _kind: ActionKind, _hits: Hits): void {},
  tromitoAfter(_u: Unit, _kind: ActionKind, _hits: Hits): void {},
  vrofethaAfter(_u: Unit, _kind: ActionKind, _hits: Hits): void {},
  fivesAfter(_u: Unit, _kind: ActionKind, _hits: Hits): void {},
  /** An ally has struck out of turn. The engine tells of `outOfTurn`, the pack of its own chain attacks. */
  vrofethaFollow(_u: Unit, _kind: ActionKind): void {},
  beplarStrike: (): boolean => false,
  foursFollow: (): boolean => false,
  fivesFollow: (): boolean => false,

  // Group attacks and chain attacks.
  quelmReady: (): boolean => false,
  /** Without `lead` it is the current ally's command; with one, the end of a combo attack. */
  allOut: (_lead?: Unit): boolean => false,
  chainReady: (): boolean => false,
  chainAuto: (): Unit | null => null,
  chain: (_pick: Unit | null): boolean => false,

  // Numbers of the damage formula: added to the bonus, the crit damage, the defence reduction and the vulnerability.
  saihyDmg: (_src: Unit, _tgt: Unit, _o: HitOptions): number => 0,
  foursDmg: (_src: Unit, _tgt: Unit, _o: HitOptions): number => 0,
  tromitoDmg: (_src: Unit, _tgt: Unit, _o: HitOptions): number => 0,
  vrofethaDmg: (_src: Unit, _tgt: Unit, _o: HitOptions): number => 0,
  fivesDmg: (_src: Unit, _tgt: Unit, _o: HitOptions): number => 0,
  fivesCritD: (_src: Unit, _tgt: Unit, _o: HitOptions): number => 0,
  vrofethaDef: (_tgt: Unit): number => 0,
  fivesVuln: (_src: Unit, _tgt: Unit, _o: HitOptions): number => 0,

  // The energy field over the foes: whether it is up, and its numbers.
  fieldOn: (): boolean => false,
  fieldK: (_src: Unit): FieldNumbers => ({ def: 0 }),

  // Hits. `fivesShare` answers what the ally still takes of a foe's blow.
  fivesShare: (_src: Unit, _tgt: Unit, dmg: number, _e: ElementId): number => dmg,
  tromitoPop(_u: Unit): void {},
  foursTough(_src: Unit, _tgt: Unit, _amount: number, _o: HitOptions): void {},
  /** An ally was struck, the first time in this action, or has paid health. It may be about to fall. */
  foursHurt(_u: Unit): void {},
  tromitoHurt(_u: Unit): void {},
  vrofethaHurt(_u: Unit, _dealt: number): void {},
  stitchEcho(_src: Unit, _tgt: Unit, _dealt: number, _o: HitOptions): void {},
  fivesHit(_src: Unit, _tgt: Unit, _o: HitOptions, _dealt: number, _before: number): void {},
  saihyBreak(_src: Unit, _tgt: Unit): void {},
  foursBreak(_src: Unit, _tgt: Unit): void {},
  tromitoBreak(_src: Unit, _tgt: Unit): void {},
  vrofethaBreak(_src: Unit, _tgt: Unit): void {},

  // Defeat. True saves the unit, or has seen the summon off.
  tromitoSave: (_u: Unit): boolean => false,
  fivesLeave: (_summon: Unit): boolean => false,
  tromitoLeave(_summon: Unit): void {},
  tromitoKill(_foe: Unit): void {},
  /** Bursts that wait for the end of an action. */
  tromitoCleanup(): void {},

  // Auto-battle: an answer ends the step, true holds an ultimate back.
  foursAuto: (_u: Unit): boolean | undefined => undefined,
  tromitoAuto: (_u: Unit): boolean | undefined => undefined,
  vrofethaAuto: (_u: Unit): boolean | undefined => undefined,
  fivesAuto: (_u: Unit): boolean | undefined => undefined,
  foursHoldUlt: (_u: Unit): boolean => false,
  tromitoHoldUlt: (_u: Unit): boolean => false,
  fivesHoldUlt: (_u: Unit): boolean => false,
  foursUltAlly: (u: Unit): Unit => u,
  fivesUltTarget: (_u: Unit): Unit | undefined => undefined,
  autoRagefleth(_u: Unit): void {},
})

export type PackHooks = typeof packHooks
declare module './battle.ts' {
  interface Battle extends PackHooks {
    /** Bursts that wait for the end of an action. */
    tromitoPops?: CocoonBurst[]
    field?: EnergyField | null
  }
}
