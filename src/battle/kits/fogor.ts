// Fogor: every foe that he hits gives him a charge, and charges strengthen the whole team.
import { extend } from '../../core/extend.ts'
import { clamp } from '../../core/math.ts'
import { Battle } from '../battle.ts'
import { kit } from '../kit.ts'
import { alive, round3 } from '../stats.ts'
import type { BattleUnit } from '../unit.ts'

const AURA = 'Заряд Фогор'
const MOST = 5

const aura = extend(Battle, {
  /** Sets the team's attack to the charges of this hero. */
  fogorAura(u: BattleUnit): void {
    const charge = u.flags.charge ?? 0
    // With a talent factor of 1, three charges give 0.42 and the full five give 0.7.
    const v = round3(0.14 * this.traceTalent(u) * charge)
    for (const ally of this.allies) {
      if (!alive(ally)) continue
      // The old buff goes before the new one comes, so the aura is replaced and never piles up. At
      // no charge it is only taken off.
      ally.buffs = ally.buffs.filter(({ name }) => name !== AURA)
      if (charge) ally.buffs.push({ s: 'atkP', v, turns: 999, name: AURA, src: u })
    }
    this.kitFx(u, 'aura')
  },
})

kit('fogor', {
  talent(battle, u, kind, hits) {
    if (!hits.length || kind === 'fusion') return
    // Each foe hit gives one charge, and one more comes if at least one of them is weak to fire.
    // Three foes, two of them weak, give 4; on top of 2 charges that is 6, cut to 5.
    const gain = hits.length + (hits.some(({ weak }) => weak.includes('fire')) ? 1 : 0)
    u.flags.charge = clamp((u.flags.charge ?? 0) + gain, 0, MOST)
    battle.fogorAura(u)
  },

  turnReady(battle, u) {
    if (!u.flags.charge) return
    // The kit may answer 0 and keep all charges, which is why this is ?? and not ||. By default 5
    // charges fall to 2, and 2 fall to 0.
    u.flags.charge = clamp(u.flags.charge - (battle.kitFx(u, 'chargeDrop') ?? 3), 0, MOST)
    battle.fogorAura(u)
  },
})

type Aura = typeof aura
declare module '../battle.ts' {
  interface Battle extends Aura {}
}
declare module '../unit.ts' {
  interface UnitFlags {
    charge?: number
  }
}
