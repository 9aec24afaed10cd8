// Bigar: while he is one with his swords, they follow his attacks.
import { extend } from '../../core/extend.ts'
import { Battle } from '../battle.ts'
import { effects, kit, techniques } from '../kit.ts'
import { alive } from '../stats.ts'
import type { BattleUnit } from '../unit.ts'

const UNITY = 'Единение'
const SHARP = 'Единение: крит. урон'
const UNSEEN = 'Единение: скрытность'

const unity = extend(Battle, {
  gainSync(u: BattleUnit): void {
    // The numbers come from the kit's answer to syncTalent when there is one; otherwise 20% crit
    // rate, 30% crit damage and an even chance of a follow-up.
    const { critR, critD, chance } = this.kitFx(u, 'syncTalent') || { critR: 0.2, critD: 0.3, chance: 0.5 }
    u.flags.sync = true
    u.flags.syncChance = chance
    this.addBuff(u, { s: 'critR', v: critR, turns: 999, name: UNITY })
    this.addBuff(u, { s: 'critD', v: critD, turns: 999, name: SHARP }, true)
    this.addBuff(u, { s: 'aggro', v: -0.6, turns: 999, name: UNSEEN }, true)
    this.kitFx(u, 'synced')
  },

  loseSync(u: BattleUnit): void {
    u.flags.sync = false
    // The three buffs are found by name, so gainSync and this filter must use the same constants.
    // syncChance stays behind, which does no harm because encore asks for sync first.
    u.buffs = u.buffs.filter(({ name }) => name !== UNITY && name !== SHARP && name !== UNSEEN)
  },
})

kit('bigar', {
  hurt(battle, u, _foe, lost) {
    // A blow that costs nothing leaves the unity whole.
    if (lost > 0 && u.flags.sync) battle.loseSync(u)
  },

  encore(battle, u, kind, hits) {
    // A fusion never brings the swords out.
    if (!u.flags.sync || kind === 'fusion') return
    const foe = hits.find(alive)
    // The roll comes only once a living foe is found among those hit, so an action that leaves
    // none standing draws no random number.
    if (!foe || !battle.rng.chance(u.flags.syncChance ?? 0.5)) return
    battle.outOfTurn(u, { name: 'Удар мечей', fid: 'vantrel' }, () => {
      battle.hit(u, foe, 0.5 * battle.traceTalent(u), { e: 'ice', tough: 5, kind: 'follow' })
      battle.tryFreeze(u, foe, 0.65)
      battle.gainEnergy(u, 10)
      return [foe]
    })
  },
})

effects({
  sync: (battle, _f, src) => battle.gainSync(src),

  bigarUlt(battle, { m = 0.5 }, src, { ability: { name } }) {
    battle.addBuff(src, { s: 'critR', v: 0.6, turns: 1, name })
    // The crit rate comes in any case, the crit damage only while the unity lasts. Both bear the
    // ability's name and last one turn.
    if (src.flags.sync) battle.addBuff(src, { s: 'critD', v: m, turns: 1, name }, true)
  },
})

techniques({
  bigarTech(battle, src) {
    battle.addBuff(src, { s: 'vsHigh', v: 0.3, turns: 2, name: 'Заточено с утра' })
  },
})

type Unity = typeof unity
declare module '../battle.ts' {
  interface Battle extends Unity {}
}
declare module '../unit.ts' {
  interface UnitFlags {
    /** One with the swords, and the chance that they follow. */
    sync?: boolean
    syncChance?: number
  }
}
