// Zhiragan: once in a battle her gourd brings somebody back who has just fallen.
import { grow } from '../../core/growth.ts'
import { kit, techniques } from '../kit.ts'
import { sv } from '../stats.ts'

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

techniques({ invigAll: (battle, src) => battle.invigorate?.(2, src) })

declare module '../unit.ts' {
  interface UnitFlags {
    elixir?: number
  }
}
