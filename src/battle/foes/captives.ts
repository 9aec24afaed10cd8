// Allies who can't act because a foe holds them.
import { extend } from '../../core/extend.ts'
import { TUNING } from '../../core/tuning.ts'
import { Battle } from '../battle.ts'
import { alive } from '../stats.ts'
import type { BattleUnit } from '../unit.ts'

const captives = extend(Battle, {
  swallow(foe: BattleUnit, u: BattleUnit): void {
    if (!alive(foe) || !alive(u) || u.swallowed || foe.flags.gulp) return
    if (this.ask('inedible', u)) return
    u.swallowed = { by: foe, turns: TUNING.swallowTurns }
    foe.flags.gulp = u
    this.push({ t: 'status', u, text: 'Проглот!', debuff: true })
    this.mishap(u)
    this.tell('swallowed', u)
  },

  release(u: BattleUnit): void {
    if (u.swallowed) u.swallowed.by.flags.gulp = undefined
    u.swallowed = null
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
