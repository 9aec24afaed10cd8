// Vegyx: a kill in her own turn earns her another one.
import { extend } from '../../core/extend.ts'
import { Battle } from '../battle.ts'
import { effects, kit, techniques } from '../kit.ts'
import { round3 } from '../stats.ts'
import type { BattleUnit } from '../unit.ts'

const BOOST = 'Усиление'
const QUANTUM = 'Усиление: кванты'

const boost = extend(Battle, {
  /** What the talent gives her for the extra turn. */
  vegyxBuff(u: BattleUnit): void {
    this.addBuff(u, { s: 'dmgP', v: round3(0.8 * this.traceTalent(u)), turns: 1, name: BOOST })
    if (this.hasBonus(u, 'a4')) this.addBuff(u, { s: 'resPen', v: 0.2, turns: 1, name: QUANTUM }, true)
  },
})

kit('vegyx', {
  kill(battle, u) {
    if (battle.acting === u && !u.flags.inExtra) u.flags.resurge = true
  },

  resurge(battle, u, after) {
    if (after === 'turn') {
      battle.vegyxBuff(u)
      for (const buff of u.buffs) if (buff.name === BOOST || buff.name === QUANTUM) buff.skip = true
    }
    battle.push({ t: 'text', text: 'Вегикс: Возрождение! Дополнительный ход.' })
  },
})

effects({ vegyxBuff: (battle, _f, src) => battle.vegyxBuff(src) })
techniques({ vegyxBuff: (battle, src) => battle.vegyxBuff(src) })

type Boost = typeof boost
declare module '../battle.ts' {
  interface Battle extends Boost {}
}
