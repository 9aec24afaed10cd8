// Auto-battle: one decision at a time, of those that a player could take.
import { CHARS } from '../../core/content/heroes.ts'
import type { PathId } from '../../core/elements.ts'
import { extend } from '../../core/extend.ts'
import { TUNING } from '../../core/tuning.ts'
import { Battle } from '../battle.ts'
import type { AutoChoice } from '../moments.ts'
import { alive, atkOf } from '../stats.ts'
import type { BattleUnit } from '../unit.ts'

/** Below this share of its health an ally needs a healer. */
const HURT = 0.6

/** Paths that spend the last skill point. */
const EAGER = new Set<PathId | null>(['sasil', 'nyden', 'shyhax'])

const lowest = (foes: readonly BattleUnit[]): BattleUnit | null =>
  foes.reduce<BattleUnit | null>((best, foe) => (!best || foe.hp < best.hp ? foe : best), null)

const auto = extend(Battle, {
  /** The foe that a unit attacks when nobody chooses. */
  autoTarget(u: BattleUnit): BattleUnit | null {
    const foes = this.living
    if (!foes.length) return null
    const own = this.ask('autoTarget', u, foes)
    if (own) return own
    const weak = foes.filter((foe) => !foe.broken && foe.weak.includes(u.elem))
    return lowest(weak.length ? weak : foes)
  },

  /** Takes one decision. False when there is none to take. */
  autoStep(): boolean {
    if (this.chainReady()) return this.chain(this.chainAuto())
    if (!this.over && this.phase === 'run') {
      this.step()
      return true
    }
    if (!this.canAct()) return false
    this.tell('plan')
    if (!this.canAct()) return true
    for (const u of this.livingAllies) {
      if (this.over || !this.ultReady(u) || this.holdsUlt(u)) continue
      this.ult(u, this.ultTarget(u))
      if (!this.canAct()) return true
    }
    const u = this.current
    if (!u) return false
    if (this.quelmReady()) return this.allOut()
    return this.autoTurn(u)
  },

  /** Whether an ultimate that is ready is kept for later. */
  holdsUlt(u: BattleUnit): boolean {
    const { ab } = this.abilityFor(u, 'ult')
    if (u.path === 'gadrates' && ab.target === 'allies' && !ab.support) {
      if (!this.allies.some((ally) => alive(ally) && ally.hp < ally.maxHp * HURT)) return true
    }
    return !!this.ask('holdUlt', u)
  },

  ultTarget(u: BattleUnit): BattleUnit | null {
    const ally = this.abilityFor(u, 'ult').ab.target === 'ally'
    return this.ask('ultTarget', u) ?? (ally ? u : this.autoTarget(u))
  },

  /** The command of the current ally. */
  autoTurn(u: BattleUnit): boolean {
    const hurt = this.worstOff(this.livingAllies) ?? u
    const target = this.autoTarget(u)
    if (u.kit.skill.revive && this.sp >= TUNING.reviveSp) {
      const fallen = this.allies.find(({ dead, gone, trial }) => dead && !gone && !trial)
      // What an event taught the hero may still be chosen.
      if (fallen) this.setSkill(u, 0)
      if (fallen && this.act('skill', fallen)) return true
    }
    if (!target) return this.act('basic', null)
    const taught = u.kit.skills && u.kit !== CHARS[u.charId] && this.taughtSkill(u, target)
    if (taught && this.act('skill', taught)) return true
    const choice = this.ask('auto', u, hurt, target) ?? this.usualChoice(u, hurt, target)
    if (choice === true) return true
    const { skill, target: on = target } = choice
    if (skill && this.skillCost(u, on) <= this.sp && this.act('skill', on)) return true
    return this.act('basic', this.autoTarget(u)) || this.act('skill', on)
  },

  /** Chooses among skills that an event taught, and whom to use them on. Nothing when the hero's own one is better. */
  taughtSkill(u: BattleUnit, _target: BattleUnit): BattleUnit | null {
    this.setSkill(u, 0)
    return null
  },

  /** What heroes without rules of their own do. */
  usualChoice(u: BattleUnit, hurt: BattleUnit, target: BattleUnit): AutoChoice {
    const { ab } = this.abilityRaw(u, 'skill')
    const helps = (ab.target === 'ally' || ab.target === 'self') && !ab.keepTurn
    if (!helps) return { skill: this.sp >= (EAGER.has(u.path) ? 1 : 2), target }
    if (u.path === 'gadrates') return { skill: this.sp >= 1 && hurt.hp < hurt.maxHp * HURT, target: hurt }
    const party = this.livingAllies
    if (u.path === 'glaiqua') {
      return { skill: this.sp >= 2 && !party.some(({ shield, taunt }) => shield > 0 || taunt > 0), target: hurt }
    }
    let strongest: BattleUnit | null = null
    for (const ally of party) if (ally !== u && (!strongest || atkOf(ally) > atkOf(strongest))) strongest = ally
    return { skill: this.sp >= 2, target: strongest ?? u }
  },
})

type Auto = typeof auto
declare module '../battle.ts' {
  interface Battle extends Auto {}
}
