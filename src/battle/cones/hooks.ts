// The moments at which the engine calls on the cones. Whoever wears one is asked by its own rules, in the file of its Path;
// what one wearer gives to the whole party stands here.
import type { AbilityDef } from '../../core/content/abilities.ts'
import type { Stat } from '../../core/content/stats.ts'
import { extend } from '../../core/extend.ts'
import { Battle } from '../battle.ts'
import type { ActionKind, HitOptions, TargetSet } from '../hit-options.ts'
import { alive, coneP, coneSkill } from '../stats.ts'
import type { BattleUnit } from '../unit.ts'
import { askCone, buffSum, bySummon, commandOf, isMemoHit } from './passives.ts'

const hooks = extend(Battle, {
  /** The battle begins. The fallen get what the party has, for when they get up. */
  stdStart(): void {
    const { allies, livingAllies: living } = this
    for (const w of allies) askCone(this, w, 'equip')
    const pairs = (u: BattleUnit) => living.filter(({ path }) => path === u.path).length >= 2
    this.bestCone('dayone', 2, 'allRes', allies)
    this.bestCone('pursuit', 1, 'breakDmgP', allies)
    this.bestCone('poised', 2, 'critD', allies.filter(pairs))
    for (const w of living) askCone(this, w, 'start')
  },

  /** The cones that act for the first turns of a battle. */
  stdReady(): void {
    const party = this.livingAllies
    for (const w of party) askCone(this, w, 'ready')
    this.bestCone('chorus', 1, 'atkP', party, false)
    for (const w of party) askCone(this, w, 'go')
  },

  stdSettle(): void {
    for (const w of this.allies) askCone(this, w, 'settle')
  },

  /** The strongest wearer gives these allies a lasting buff. */
  bestCone(fx: string, n: number, s: Stat, to: readonly BattleUnit[], perm = true): void {
    let best: BattleUnit | null = null
    for (const u of this.allies) if (alive(u) && coneP(u, fx, n) > coneP(best, fx, n)) best = u
    if (best) for (const u of to) u.buffs.push({ s, v: coneP(best, fx, n), turns: 999, name: coneSkill(best), perm })
  },

  /** Anybody's turn begins. */
  stdAnyTurn(_u: BattleUnit): void {
    for (const u of this.allies) {
      u.flags.irrepTurn = false
      if (u.flags.carveKind && !alive(u)) this.stdCarveClear(u)
    }
  },

  stdTurn(u: BattleUnit): void {
    this.claimBonus(u)
    askCone(this, u, 'turn')
  },

  /** The damage bonus that a friend has left for whoever acts next. */
  claimBonus(u: BattleUnit): void {
    if (!this.gadrosar || this.gadrosar.from === u) return
    const { from, v, turns, name = coneSkill(from) } = this.gadrosar
    this.gadrosar = null
    this.addBuff(u, { s: 'dmgP', v, turns, name })
  },

  stdEndTurn(u: BattleUnit): void {
    askCone(this, u, 'endTurn')
  },

  stdSummonTurn({ owner }: BattleUnit): void {
    if (alive(owner)) askCone(this, owner, 'summonTurn')
  },

  stdBeforeAct(actor: BattleUnit, ab: AbilityDef, kind: ActionKind, targets: TargetSet): void {
    actor.flags.actAnyCrit = false
    askCone(this, actor, 'beforeAct', kind, ab, targets)
  },

  stdAfter(u: BattleUnit, kind: ActionKind, hits: readonly BattleUnit[]): void {
    askCone(this, u, 'after', kind, hits)
    for (const w of this.allies) if (!this.over && alive(w)) askCone(this, w, 'teamAfter', hits)
  },

  stdUlt(u: BattleUnit, _ab: AbilityDef): void {
    if (alive(u)) askCone(this, u, 'ult')
  },

  stdBase(src: BattleUnit, tgt: BattleUnit, o: HitOptions): number {
    return askCone(this, src, 'base', tgt, o) ?? 0
  },

  stdDmg(src: BattleUnit, tgt: BattleUnit, o: HitOptions): number {
    if (src.side !== 'ally') return 0
    let bonus =
      (askCone(this, src, 'dmg', tgt, o) ?? 0) + (askCone(this, src.owner ?? src, 'ownDmg') ?? 0) + this.baitreConeDmg(src)
    const command = commandOf(o.kind)
    if (command === 'basic' || bySummon(src, o)) bonus += buffSum(src.owner ?? src, 'greetingsP')
    if (command) for (const { s, v, dreamKind } of src.buffs) if (s === 'sydeth' && dreamKind === command) bonus += v
    let journey = 0
    let morrow = 0
    for (const w of this.allies) {
      const fx = w.cone?.fx
      if (fx === 'journey' && src.shield > 0 && alive(w)) journey = Math.max(journey, coneP(w, fx, 2))
      else if (fx === 'morrow' && alive(w) && src.hp >= src.maxHp * coneP(w, fx, 2) - 1e-9) {
        morrow = Math.max(morrow, coneP(w, fx, 3))
      }
    }
    return bonus + journey + morrow
  },

  stdCritR(src: BattleUnit, tgt: BattleUnit, _o: HitOptions): number {
    return askCone(this, src, 'critR', tgt) ?? 0
  },

  stdCritD(src: BattleUnit, tgt: BattleUnit, o: HitOptions): number {
    if (src.side !== 'ally' || tgt.side !== 'enemy') return 0
    const lent = bySummon(src, o) ? coneP(src.owner ?? src, 'shozhi', 2) : 0
    return lent || (askCone(this, src, 'critD', tgt, o) ?? 0)
  },

  stdHpLost(u: BattleUnit, lost: number): void {
    if (alive(u)) askCone(this, u, 'hpLost', lost)
  },

  stdHit(src: BattleUnit, tgt: BattleUnit, o: HitOptions, _dealt: number, crit: boolean): void {
    const w = src.owner ?? src
    if (o.isDot || o.raw !== undefined || w.side !== 'ally') return
    if (w.cone && alive(w) && isMemoHit(this, src, tgt, o)) askCone(this, w, 'summonHit')
    if (tgt.side === 'enemy') askCone(this, src, 'hit', tgt, o, crit)
  },

  /** An ally has put something harmful on a foe. */
  stdDebuff(src: BattleUnit, tgt: BattleUnit): void {
    if (alive(src) && tgt.side === 'enemy') askCone(this, src, 'debuff')
  },

  stdKill(src: BattleUnit | null, tgt: BattleUnit): void {
    if (alive(src)) askCone(this, src, 'kill')
    for (const w of this.allies) if (alive(w)) askCone(this, w, 'teamKill', tgt)
  },

  stdBreak(src: BattleUnit, _tgt: BattleUnit): void {
    if (alive(src)) askCone(this, src, 'break')
    for (const w of this.allies) if (alive(w)) askCone(this, w, 'teamBreak')
  },

  stdHurt(u: BattleUnit): void {
    if (alive(u)) askCone(this, u, 'hurt')
  },
})

type Hooks = typeof hooks
declare module '../battle.ts' {
  interface Battle extends Hooks {}
}
