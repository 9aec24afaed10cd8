// Zhiragan: whoever is struck heals from her water, and once in a battle her gourd brings somebody back who has just fallen.
import './row.ts'
import './row.en.ts'
import './texts.ts'
import './dossier.ts'
import './dossier.en.ts'
import type { Battle } from '../../../battle/battle.ts'
import { effects, kit, techniques } from '../../../battle/kit.ts'
import { always } from '../../../battle/moments.ts'
import { sv } from '../../../battle/stats.ts'
import { gift, giftName } from '../../../battle/trace-tools.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import { grow } from '../../../core/growth.ts'

const INVIGORATED = 'Оживление'
/** How many blows the water heals. */
const USES = 2

/** Everybody heals when struck; whoever does already, for a turn longer. */
function invigorate(battle: Battle, turns: number, src: BattleUnit): void {
  const left = USES + battle.sum('invigUses', src)
  const calm = src.charId === 'zhiragan' && battle.hasBonus(src, 'a6')
  for (const u of battle.livingAllies) {
    const lasting = u.buffs.filter(({ name }) => name === INVIGORATED)
    for (const buff of lasting) buff.turns++
    if (lasting.length) continue
    battle.addBuff(u, { s: 'invig', v: 0, turns, name: INVIGORATED, left, src })
    if (calm) battle.addBuff(u, { s: 'dr', v: 0.1, turns, name: INVIGORATED }, true)
  }
}

/** An invigorated ally was struck. */
function invigHeal(battle: Battle, u: BattleUnit): void {
  const healer = battle.allies.find(({ charId }) => charId === 'zhiragan')
  const buff = u.buffs.find(({ s }) => s === 'invig')
  if (!healer || !buff?.left) return
  buff.left--
  battle.push({ t: 'status', u, text: INVIGORATED })
  battle.heal(healer, u, healer.maxHp * 0.054 * battle.traceTalent(healer) + 12 * grow(healer.lvl))
}

/** Keeps somebody on their feet. */
function elixir(battle: Battle, u: BattleUnit, ally: BattleUnit): boolean {
  const used = u.flags.elixir ?? 0
  if (used >= 1 + battle.sum('elixirUses', u)) return false
  u.flags.elixir = used + 1
  const amount = (u.maxHp * 0.18 * battle.traceTalent(u) + 40 * grow(u.lvl)) * (1 + sv(u, 'healP'))
  ally.hp = Math.min(ally.maxHp, Math.max(1, Math.round(amount)))
  battle.push({ t: 'revive', u: ally, hp: ally.hp, text: 'Тыква эликсира!' })
  return true
}

kit('zhiragan', {
  rise: (battle, u) => elixir(battle, u, u),
  allyRise: elixir,

  invigUses: (battle, u) => (battle.hasBonus(u, 'a4') ? 1 : 0),
  elixirUses: (battle, u) => (battle.eidOn(u, 6) ? 1 : 0),

  act(battle, u, kind) {
    if (kind === 'ult' && battle.eidOn(u, 2)) battle.addBuff(u, gift(u, 2, 'healP', 0.15, 2))
  },

  healed(battle, u, ally, amount, restored) {
    if (amount > restored && ally.hp >= ally.maxHp && battle.hasBonus(u, 'a2')) {
      const name = giftName(u, 'a2')
      const mend = ally.buffs.find((buff) => buff.name === name)
      if (mend) mend.turns = Math.max(mend.turns, 2)
      else {
        const hpAdd = Math.round(ally.maxHp * 0.1)
        ally.maxHp += hpAdd
        ally.hp += hpAdd
        battle.addBuff(ally, { hpAdd, ...gift(u, 'a2', 'mend', 0, 2) }, true)
      }
    }
    if (battle.acting !== u || battle.actKind !== 'skill' || !battle.eidOn(u, 4)) return
    const name = giftName(u, 4)
    const boost = ally.buffs.find((buff) => buff.name === name)
    if (boost) Object.assign(boost, { v: Math.min(0.3, boost.v + 0.1), turns: 2 })
    else battle.addBuff(ally, gift(u, 4, 'dmgP', 0.1, 2), true)
  },

  expire(battle, u, ally, { s }) {
    if (s === 'invig' && ally.hp >= ally.maxHp && battle.eidOn(u, 1)) battle.gainEnergy(ally, 8)
  },
})

effects({ invig: (battle, { turns = 2 }, src) => invigorate(battle, turns, battle.ally('zhiragan') ?? src) })
techniques({ invigAll: (battle, src) => invigorate(battle, 2, src) })

// The water heals whoever bears it.
always({
  blowBorne(battle, u) {
    if (u.buffs.some(({ s }) => s === 'invig')) invigHeal(battle, u)
  },
})

declare module '../../../battle/unit.ts' {
  interface UnitFlags {
    elixir?: number
  }
}
declare module '../../../core/content/stats.ts' {
  interface Stats {
    invig: true
    mend: true
  }
}
declare module '../../../core/content/abilities.ts' {
  interface EffectKinds {
    /** Allies heal when they are struck, for `turns`. */
    invig: true
  }
}
declare module '../../../battle/moments.ts' {
  interface OwnMoments {
    /** More uses of the elixir, more blows that the water heals. */
    elixirUses(): number
    invigUses(): number
  }
}
