// Allies who can't act for a while: swallowed by a foe, or in a cage that foes gnaw at.
import type { EnemySkill } from '../../core/content/foes.ts'
import { extend } from '../../core/extend.ts'
import { TUNING } from '../../core/tuning.ts'
import { Battle } from '../battle.ts'
import { alive, atkOf } from '../stats.ts'
import type { BattleUnit } from '../unit.ts'

/** The cage of an encounter: who sits in it, its health in shares of a hero's, and the turns that the water takes. */
export interface WardDef {
  keeper: string
  name: string
  hp: number
  turns: number
}

const captives = extend(Battle, {
  swallow(foe: BattleUnit, u: BattleUnit): void {
    if (!alive(foe) || !alive(u) || u.swallowed || foe.flags.gulp) return
    if (this.ask('inedible', u)) return
    u.swallowed = { by: foe, turns: TUNING.swallowTurns }
    foe.flags.gulp = u
    this.push({ t: 'status', u, text: 'Проглот!', debuff: true })
    this.elFailed(u)
    this.tell('swallowed', u)
  },

  release(u: BattleUnit): void {
    if (u.swallowed) u.swallowed.by.flags.gulp = undefined
    u.swallowed = null
  },

  /** Puts the keeper in the cage. */
  setWard({ keeper, name, hp, turns }: WardDef): void {
    const u = this.ally(keeper)
    if (!u) return
    const mean = this.allies.reduce((sum, { maxHp }) => sum + maxHp, 0) / this.allies.length
    const max = Math.round(mean * hp)
    this.ward = { name, hp: max, max, turns, total: turns, broken: false }
    u.caged = true
    this.push({ t: 'ward', name, hp: max, max, turns, total: turns })
  },

  /** A foe's attack may go to the cage: the whole of it, or of an attack on everybody a `half`. True for the whole. */
  wardTake(foe: BattleUnit, { m = 1 }: EnemySkill, half: boolean): boolean {
    const { ward } = this
    if (!ward || ward.broken || this.over) return false
    if (!half && (this.livingAllies.some(({ taunt }) => taunt > 0) || !this.rng.chance(TUNING.wardAggro))) return false
    const hit = Math.max(1, Math.round(atkOf(foe) * m * TUNING.wardDmg * (half ? 0.5 : 1)))
    ward.hp = Math.max(0, ward.hp - hit)
    const { name, hp, max, turns, total } = ward
    this.push({ t: 'ward', name, hp, max, turns, total, hit })
    this.push({ t: 'text', text: `${foe.name} грызёт клетку!`, warn: true })
    if (!hp) {
      ward.broken = true
      for (const u of this.allies) {
        if (!u.caged) continue
        u.caged = false
        this.push({ t: 'status', u, text: 'Клетка сломана!', debuff: true })
      }
      this.finish(true)
    }
    return !half
  },
})

type Captives = typeof captives
declare module '../battle.ts' {
  interface Battle extends Captives {}
}
declare module '../unit.ts' {
  interface UnitFlags {
    /** Whom this foe has swallowed. */
    gulp?: BattleUnit
  }
}
declare module '../moments.ts' {
  interface OwnMoments {
    /** own: a foe tries to swallow this hero, and true spoils that. */
    inedible(): boolean
    /** A foe has swallowed this hero. */
    swallowed(): void
  }
}
