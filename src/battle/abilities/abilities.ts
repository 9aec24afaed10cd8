// How an ability is carried out: whom it reaches, what it is worth, and its effects one by one.
import type { AbilityDef, AbilityEffect } from '../../core/content/abilities.ts'
import { extend } from '../../core/extend.ts'
import { grow } from '../../core/growth.ts'
import { Battle } from '../battle.ts'
import type { Action, ActionKind, HitOptions, TargetSet } from '../hit-options.ts'
import { EFFECTS } from '../kit.ts'
import { alive, defOf, slowed, sv } from '../stats.ts'
import type { BattleUnit, NewBuff } from '../unit.ts'

const MEMBER = 'member:'

const abilities = extend(Battle, {
  /** Whom an ability reaches when `chosen` was picked. */
  resolveTargets(actor: BattleUnit, { target, revive }: AbilityDef, chosen?: BattleUnit | null): TargetSet {
    const reach: TargetSet = { main: null, adj: [], all: [], ally: null, allies: [], revive: false }
    const allies = actor.side === 'ally' ? this.allies : this.enemies
    const foes = actor.side === 'ally' ? this.enemies : this.allies
    switch (target) {
      case 'single':
      case 'bounce':
      case 'blast': {
        const living = foes.filter(alive)
        reach.main = chosen && living.includes(chosen) ? chosen : (living[0] ?? null)
        if (target === 'blast' && reach.main) reach.adj = this.adjacent(living, reach.main)
        break
      }
      case 'all':
        reach.all = foes.filter(alive)
        break
      case 'ally':
        if (revive && chosen?.dead && !chosen.gone && allies.includes(chosen)) {
          reach.ally = chosen
          reach.revive = true
        } else reach.ally = alive(chosen) && allies.includes(chosen) ? chosen : actor
        break
      case 'allies':
        reach.allies = allies.filter(alive)
        break
      case 'self':
        reach.ally = actor
    }
    return reach
  },

  /** Carries an ability out, with everything that follows it. */
  useAbility(actor: BattleUnit, ability: AbilityDef, chosen: BattleUnit | null, kind: ActionKind): void {
    const targets = this.resolveTargets(actor, ability, chosen)
    const hits = new Set<BattleUnit>()
    const action = { actor, ability, kind, targets, hits }
    if (ability.choice) {
      this.push({ t: 'act', u: actor, name: ability.name, kind })
      return this.applyEffects(action)
    }
    this.beginAction(actor, kind)
    actor.flags.actAnyCrit = false
    const name = targets.revive ? 'Воскрешение' : ability.name
    this.push({ t: 'act', u: actor, name, kind, lv: ability.lv, cut: ability.cut })
    this.tell('beforeAct', actor, kind, ability, targets)

    if (targets.revive && targets.ally) {
      this.reviveAlly(targets.ally, actor)
      this.push(this.orderSnap(this.current))
      this.actKind = null
    } else {
      this.applyEffects(action)
      this.actKind = null
      const { ally } = targets
      if (ally && ally !== actor) this.tell('aided', ally, actor)
      this.tell('act', actor, kind, targets, ability)
    }
    this.cleanup()
    this.afterAction(actor, kind, hits)
    this.endAction()
    this.followUps()
  },

  applyEffects(action: Action): void {
    const { actor, ability, kind } = action
    const choice = { ab: ability, kind }
    this.tell('begin', actor, choice)
    for (const written of ability.fx) {
      if (this.over) break
      const src = this.sourceOf(written, actor)
      const more = this.sum('turnsUp', src, written, kind)
      const f = more ? { ...written, turns: (written.turns ?? 1) + more } : written
      EFFECTS[f.k]?.(this, f, src, action)
    }
    this.tell('done', actor, choice)
  },

  /** The unit whose numbers an effect takes. */
  sourceOf({ statOf }: AbilityEffect, actor: BattleUnit): BattleUnit {
    return (statOf && this.ally(statOf)) || actor
  },

  /** The living allies that a supporting effect reaches. */
  receivers({ who }: AbilityEffect, actor: BattleUnit, { ally }: TargetSet): BattleUnit[] {
    if (who === 'allies') return this.livingAllies
    if (who === 'self') return [actor]
    if (who?.startsWith(MEMBER)) {
      const member = this.ally(who.slice(MEMBER.length))
      return member ? [member] : []
    }
    return [ally ?? actor]
  },

  /** The foes that a harmful effect reaches: those hit, or before the first hit those that the ability aims at. */
  victims({ actor, targets, hits }: Action): BattleUnit[] {
    const struck = [...hits].filter((u) => u.side !== actor.side)
    if (struck.length) return struck.filter(alive)
    const { main, adj, all } = targets
    return (main ? [main, ...adj] : all).filter(alive)
  },

  /** The multiplier and options of one hit of a damage effect. `beside` for the neighbours of a blast. */
  aim(
    f: AbilityEffect,
    src: BattleUnit,
    { actor, ability, kind }: Pick<Action, 'actor' | 'ability' | 'kind'>,
    target: BattleUnit,
    how: { beside?: boolean; preview?: boolean } = {},
  ): { m: number; o: HitOptions } {
    const { beside, preview } = how
    const single = ability.target !== 'all' && ability.target !== 'bounce'
    let m = (beside ? this.ask('adjM', actor, f) || f.adj : f.m) ?? 0
    if (!beside && single && f.vsSlow && slowed(target)) m += f.vsSlow
    m = this.ask('mult', actor, f, target, m, !!preview) ?? m
    let tough = (beside ? f.adjTough : f.tough) ?? this.usualTough(ability, kind, !beside)
    if (!beside) tough *= this.times('toughMult', actor, f)
    const extraBonus = f.vsHalf && target.hp >= target.maxHp / 2 ? f.vsHalf : 0
    const o: HitOptions = {
      e: f.e ?? src.elem,
      kind,
      plusDef: beside ? f.adjDef : f.plusDef,
      hpM: beside ? f.adjHp : f.hpM,
      extraBonus,
      defIgnore: this.sum('ultDefIgnore', actor, kind),
      tough,
      anyTough: f.anyTough,
    }
    this.tell('aimed', src, f, o, !!beside)
    return { m, o }
  },

  /** Toughness damage of an effect that names none. */
  usualTough({ target }: AbilityDef, kind: ActionKind, main: boolean): number {
    if (target === 'all') return kind === 'ult' || kind === 'fusion' ? 20 : 10
    if (target === 'bounce') return kind === 'skill' ? 5 : 10
    return this.toughFor(kind, main)
  },

  /** The buff or debuff that an effect gives; nothing for an effect that names no stat. */
  buffOf({ s, v, turns, name, cond }: AbilityEffect, src: BattleUnit, ability: AbilityDef): NewBuff | undefined {
    return s && { s, v: Number(v) || 0, turns, name: name ?? ability.name, cond, src }
  },

  /** The chance that a harmful effect takes hold on a foe. */
  chanceOf(f: AbilityEffect, src: BattleUnit, foe: BattleUnit, kind: ActionKind): number {
    return this.effectChance(src, foe, (f.chance ?? 1) + this.sum('chanceUp', src, f, kind))
  },

  /** What an effect heals, before the healing bonuses. */
  healOf({ m = 0, flat = 0 }: AbilityEffect, src: BattleUnit): number {
    return (src.maxHp * m + flat * grow(src.lvl)) * (1 + this.sum('healUp', src))
  },

  /** The shield that an effect gives to a unit. */
  shieldOf(f: AbilityEffect, src: BattleUnit, u: BattleUnit): number {
    const { m = 0, flat = 0 } = f
    return (
      (defOf(src) * m + flat * grow(src.lvl)) *
      (1 + sv(src, 'shieldOut')) *
      (1 + sv(u, 'shieldP')) *
      this.times('shieldTimes', src, f)
    )
  },

  /** Gives it. */
  shieldWith(f: AbilityEffect, src: BattleUnit, u: BattleUnit): void {
    this.giveShield(u, this.shieldOf(f, src, u), f.turns ?? 1)
    this.tell('shielded', src, u, f)
  },

  /** The living unit that has the smallest share of its health. */
  worstOff(units: readonly BattleUnit[], hpOf = (u: BattleUnit) => u.hp): BattleUnit | null {
    let worst: BattleUnit | null = null
    for (const u of units) if (!worst || hpOf(u) / u.maxHp < hpOf(worst) / worst.maxHp) worst = u
    return worst
  },

  /** A hero pays a share of its health, but never the last point. Returns what it paid. */
  consumeHp(u: BattleUnit, share: number): number {
    const cost = Math.min(Math.round(u.maxHp * share), u.hp - 1)
    if (!(cost > 0)) return 0
    u.hp -= cost
    const { hp, shield, elem: e } = u
    this.push({ t: 'dmg', u, src: u, v: cost, crit: false, e, hp, shield, dot: true })
    this.hpLost(u, cost)
    this.hurtMark(u)
    return cost
  },

  /** An ally has lost health, by a blow or a price: heroes who gain from that do. */
  hpLost(u: BattleUnit, lost: number): void {
    this.tell('hpLost', u, lost)
  },
})

type Abilities = typeof abilities
declare module '../battle.ts' {
  interface Battle extends Abilities {}
}
