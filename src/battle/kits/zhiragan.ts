// Zhiragan: whoever is struck heals from her water, and once in a battle her gourd brings somebody back who has just fallen.
import { extend } from '../../core/extend.ts'
import { grow } from '../../core/growth.ts'
import { Battle } from '../battle.ts'
import { effects, kit, techniques } from '../kit.ts'
import { sv } from '../stats.ts'
import type { BattleUnit } from '../unit.ts'

const INVIGORATED = 'Оживление'
/** How many blows the water heals. */
const USES = 2

const water = extend(Battle, {
  /** Everybody heals when struck; whoever does already, for a turn longer. */
  invigorate(turns: number, src: BattleUnit): void {
    const left = USES + (this.kitFx(src, 'invigUses') || 0)
    for (const u of this.livingAllies) {
      const lasting = u.buffs.find(({ s }) => s === 'invig')
      if (lasting) lasting.turns++
      else this.addBuff(u, { s: 'invig', v: 0, turns, name: INVIGORATED, left, src })
    }
  },

  /** An invigorated ally was struck. */
  invigHeal(u: BattleUnit): void {
    const healer = this.allies.find(({ charId }) => charId === 'zhiragan')
    const buff = u.buffs.find(({ s }) => s === 'invig')
    if (!healer || !buff?.left) return
    buff.left--
    this.push({ t: 'status', u, text: INVIGORATED })
    this.heal(healer, u, healer.maxHp * 0.054 * this.traceTalent(healer) + 12 * grow(healer.lvl))
  },
})

kit('zhiragan', {
  elixir(battle, u, ally) {
    const used = u.flags.elixir ?? 0
    if (used >= 1 + (battle.kitFx(u, 'elixirUses') || 0)) return false
    u.flags.elixir = used + 1
    const amount = (u.maxHp * 0.18 * battle.traceTalent(u) + 40 * grow(u.lvl)) * (1 + sv(u, 'healP'))
    ally.hp = Math.min(ally.maxHp, Math.max(1, Math.round(amount)))
    battle.push({ t: 'revive', u: ally, hp: ally.hp, text: 'Тыква эликсира!' })
    return true
  },
})

effects({ invig: (battle, { turns = 2 }, src) => battle.invigorate(turns, battle.ally('zhiragan') ?? src) })
techniques({ invigAll: (battle, src) => battle.invigorate(2, src) })

type Water = typeof water
declare module '../battle.ts' {
  interface Battle extends Water {}
}
declare module '../unit.ts' {
  interface UnitFlags {
    elixir?: number
  }
}
