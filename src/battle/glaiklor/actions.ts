// What the heroes of the Glaiklor Path do beyond everybody else: their Glaiklor skills, and what their own abilities bring.
import { TUNING } from '../../core/tuning.ts'
import { alive } from '../stats.ts'
import type { BattleUnit } from '../unit.ts'
import { glaiklorHit } from './damage.ts'
import { isGlaiklor } from './formulas.ts'
import { bangerOf, gainPunch, plolokUnit } from './humour.ts'
import { glaiklor } from './party.ts'
import { plolokAdvance } from './plolok.ts'

glaiklor({
  /** After an ability: humour, one more hit from those that the hero holds, and a nudge for Plolok. */
  act(battle, u, kind, { main }, ability) {
    if (!isGlaiklor(u) || battle.over) return
    if (ability.punch) gainPunch(battle, ability.punch, u)
    const count = bangerOf(u)
    if (ability.glaiklorRider && count > 0 && alive(main) && main.side === 'enemy') {
      glaiklorHit(battle, u, main, ability.glaiklorRider * battle.traceTalent(u), { count, label: 'Хит' })
    }
    if (kind !== 'ult') return
    u.flags.ultHeld = 0
    const share = Math.max(ability.plolokAdv ?? 0, battle.sum('plolokAdv', u))
    if (share > 0) plolokAdvance(battle, share)
  },

  /** Auto-battle waits with an ultimate that hurries Plolok: until there is humour, or he comes next anyway. */
  holdUlt(battle, u) {
    const { glaiklor: el } = battle
    if (!el || !isGlaiklor(u) || !u.kit.ult.plolokAdv) return false
    if (el.punch >= TUNING.ultHoldPunch || (u.flags.ultHeld ?? 0) >= TUNING.ultHoldTurns) return false
    const plolok = plolokUnit(battle)
    // Whoever has the turn now is no longer ahead of him.
    const ahead = (other: BattleUnit) => other !== battle.current && !!plolok && other.av < plolok.av
    return !plolok || battle.livingAllies.some(ahead) || battle.living.some(ahead)
  },
})

declare module '../moments.ts' {
  interface OwnMoments {
    /** How far the ultimate moves Plolok. */
    plolokAdv(): number
    /** Before and after the hero's Glaiklor skill; added to its Glaiklor, and to the defence that its hits ignore. */
    glaiklorSkill(): void
    glaiklorSkillDone(): void
    glaiklorBonus(): number
    glaiklorDefIgnore(): number
  }
}
