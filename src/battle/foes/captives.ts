// Allies who can't act because a foe holds them.
import { TUNING } from '../../core/tuning.ts'
import { mishap } from '../abilities/statuses.ts'
import type { Battle } from '../battle.ts'
import { alive } from '../stats.ts'
import type { BattleUnit } from '../unit.ts'

export function swallow(battle: Battle, foe: BattleUnit, u: BattleUnit): void {
  if (!alive(foe) || !alive(u) || u.swallowed || foe.flags.gulp) return
  if (battle.ask('inedible', u)) return
  u.swallowed = { by: foe, turns: TUNING.swallowTurns }
  foe.flags.gulp = u
  battle.push({ t: 'status', u, text: 'Проглот!', debuff: true })
  mishap(battle, u)
  battle.tell('swallowed', u)
}

export function release(u: BattleUnit): void {
  if (u.swallowed) u.swallowed.by.flags.gulp = undefined
  u.swallowed = null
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
