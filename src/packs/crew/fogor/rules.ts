/*
 * Turns the enemies hit by an attack into charges in `u.flags.charge`, and the charges into an
 * attack buff on the whole team. Whatever changes the count then calls fogorAura, which rewrites
 * the buff and tells 'aura', so that the hero's own defence and energy bonuses follow the new
 * count. The loss at her turn is asked for through chargeDrop, where an ultimate used before can
 * bring it to 0.
 */
import './row.ts'
import './row.en.ts'
import './texts.ts'
import './dossier.ts'
import './dossier.en.ts'
import type { Battle } from '../../../battle/battle.ts'
import { kit } from '../../../battle/kit.ts'
import { alive, atkOf, round3 } from '../../../battle/stats.ts'
import { again, dmgM, gift, giftName, lands, setBuff } from '../../../battle/trace-tools.ts'
import { type BattleUnit, makeBuff } from '../../../battle/unit.ts'
import { clamp } from '../../../core/math.ts'

const AURA = 'Заряд Фогор'
const MOST = 5

/** Sets the team's attack to the charges of this hero. */
function fogorAura(battle: Battle, u: BattleUnit): void {
  const charge = u.flags.charge ?? 0
  // With a talent factor of 1, 3 charges give 0.42 and the full 5 give 0.7.
  const v = round3(0.14 * battle.traceTalent(u) * charge)
  for (const ally of battle.allies) {
    // The old buff goes first, or each recount would stack another. With no charges this removal
    // is all that happens, which is how the buff ends.
    ally.buffs = ally.buffs.filter(({ name }) => name !== AURA)
    if (charge) ally.buffs.push(makeBuff({ s: 'atkP', v, turns: 999, name: AURA, src: u }))
  }
  battle.tell('aura', u)
}

kit('fogor', {
  after(battle, u, kind, hits) {
    if (!hits.length || kind === 'fusion') return
    // Three enemies hit, one of them weak to fire, give 3 + 1 = 4; two such enemies still add only
    // 1.
    const gain = hits.length + (hits.some(({ weak }) => weak.includes('fire')) ? 1 : 0)
    u.flags.charge = clamp((u.flags.charge ?? 0) + gain, 0, MOST)
    fogorAura(battle, u)
  },

  free(battle, u) {
    if (!u.flags.charge) return
    // `??` and not `||`, because an answer of 0 means that nothing is lost; only undefined falls
    // back to 3.
    u.flags.charge = clamp(u.flags.charge - (battle.ask('chargeDrop', u) ?? 3), 0, MOST)
    fogorAura(battle, u)
  },

  down(battle, u) {
    u.flags.charge = 0
    fogorAura(battle, u)
  },

  start(battle, u) {
    if (!battle.hasBonus(u, 'a4')) return
    for (const ally of battle.allies) ally.buffs.push(makeBuff({ perm: true, ...gift(u, 'a4', 'fireP', 0.18, 999) }))
  },

  act(battle, u, kind, { main }, _ab, hits) {
    if (kind === 'basic' && alive(main) && battle.hasBonus(u, 'a2') && lands(battle, u, main, 0.8)) {
      battle.addDot(u, main, 'burn', atkOf(u) * 0.5, 3)
    }
    if (kind === 'skill' && battle.eidOn(u, 1)) again(battle, u, dmgM(u, 'skill'), { e: 'fire', tough: 10, kind }, hits)
    if (kind === 'ult' && battle.eidOn(u, 2)) u.flags.chargeKept = true
  },

  aura(battle, u) {
    const charge = u.flags.charge ?? 0
    if (battle.hasBonus(u, 'a6')) setBuff(u, giftName(u, 'a6'), 'defP', 0.06 * charge)
    if (battle.eidOn(u, 4)) setBuff(u, giftName(u, 4), 'err', charge >= 2 ? 0.15 : 0)
  },

  chargeDrop(battle, u) {
    const kept = u.flags.chargeKept
    // The flag is used up by the asking, so one ultimate spares the charges of one turn.
    u.flags.chargeKept = false
    return kept ? 0 : battle.eidOn(u, 6) ? 2 : undefined
  },
})

declare module '../../../battle/unit.ts' {
  interface UnitFlags {
    charge?: number
    /** The next turn takes no charges. */
    chargeKept?: boolean
  }
}
declare module '../../../battle/moments.ts' {
  interface OwnMoments {
    /** The charges have changed; how many her turn takes, when not the usual number. */
    aura(): void
    chargeDrop(): number | undefined
  }
}
