// What the heroes of the Glaiklor Path do beyond everybody else: their Glaiklor skills, and what their own abilities bring.
import type { AbilityDef } from '../../core/content/abilities.ts'
import type { GlaiklorSkill } from '../../core/content/heroes.ts'
import { extend } from '../../core/extend.ts'
import { TUNING } from '../../core/tuning.ts'
import { Battle } from '../battle.ts'
import { askCone } from '../cones/passives.ts'
import type { ActionKind, TargetSet } from '../hit-options.ts'
import { alive } from '../stats.ts'
import type { BattleUnit } from '../unit.ts'
import { isGlaiklor } from './formulas.ts'
import { GLAIKLOR_RUN } from './runners.ts'

const actions = extend(Battle, {
  /** A hero's Glaiklor skill, with what its cone makes of it. */
  elSkillRun(u: BattleUnit, skill: GlaiklorSkill): void {
    askCone(this, u, 'elSkill')
    this.elSkillActor = u
    GLAIKLOR_RUN[skill.run ?? 'fx']?.(this, u, skill)
    this.elSkillActor = null
    askCone(this, u, 'elSkillDone')
  },

  /** After an ability: humour, one more hit from those that the hero holds, and a nudge for Plolok. */
  elAct(u: BattleUnit, ab: AbilityDef, kind: ActionKind, { main }: TargetSet): void {
    if (!isGlaiklor(u) || this.over) return
    if (ab.punch) this.gainPunch(ab.punch, u)
    const count = this.bangerOf(u)
    if (ab.elRider && count > 0 && alive(main) && main.side === 'enemy') {
      this.elHit(u, main, ab.elRider * this.traceTalent(u), { count, label: 'Хит' })
    }
    if (kind !== 'ult') return
    u.flags.ultHeld = 0
    const share = Math.max(ab.plolokAdv ?? 0, this.kitFx(u, 'plolokAdv') || 0)
    if (share > 0) this.plolokAdvance(share)
  },

  /** Whether auto-battle waits with an ultimate that hurries Plolok: until there is humour, or he comes next anyway. */
  elHoldUlt(u: BattleUnit): boolean {
    if (!this.el || !isGlaiklor(u) || !u.kit.ult.plolokAdv) return false
    if (this.el.punch >= TUNING.ultHoldPunch || (u.flags.ultHeld ?? 0) >= TUNING.ultHoldTurns) return false
    const plolok = this.plolokUnit()
    // Whoever has the turn now is no longer ahead of him.
    const ahead = (other: BattleUnit) => other !== this.current && !!plolok && other.av < plolok.av
    return !plolok || this.livingAllies.some(ahead) || this.living.some(ahead)
  },
})

type Actions = typeof actions
declare module '../battle.ts' {
  interface Battle extends Actions {
    /** Whose Glaiklor skill runs. */
    elSkillActor?: BattleUnit | null
  }
}
declare module '../kit.ts' {
  interface KitMoments {
    /** own: how far the ultimate moves Plolok. */
    plolokAdv(): number
  }
}
