// Cones of the Path of Gadrates in battle.
import { battleFields } from '../fields.ts'
import { withCone } from '../moments.ts'
import { alive, coneP, coneSkill, sv } from '../stats.ts'
import type { BattleUnit } from '../unit.ts'
import { commandOf, passives } from './passives.ts'

battleFields(() => ({ gadrosar: null }))

passives({
  shared: {
    beforeAct(battle, _w, [, energy], kind) {
      if (kind === 'skill') for (const u of battle.livingAllies) battle.gainEnergy(u, energy)
    },
  },

  warmth: {
    answered(battle, w, [, share], kind) {
      const command = commandOf(kind)
      if ((command !== 'basic' && command !== 'skill') || !alive(w)) return
      for (const u of battle.livingAllies) battle.heal(w, u, u.maxHp * share)
    },
  },

  skanuvrir: {
    answered(battle, w, [, share, flat], kind) {
      if (commandOf(kind) === 'basic' && alive(w)) battle.heal(w, w, w.maxHp * share + flat)
    },
  },

  totor: {
    turn(_battle, { flags }) {
      flags.totorRec = 0
      flags.totorUsed = false
    },
    healed(_battle, { flags }, _p, _ally, amount) {
      flags.totorRec = (flags.totorRec ?? 0) + amount
    },
    /** Strikes with the healing that was given since the wearer's turn began. */
    allyAnswered(battle, w, [, , share], _u, _kind, hits) {
      const { flags } = w
      const left = hits.filter(alive)
      if (battle.over || !left.length || !flags.totorRec || flags.totorUsed) return
      flags.totorUsed = true
      const raw = Math.max(1, Math.round(flags.totorRec * share))
      battle.hit(w, battle.rng.pick(left), 0, { raw, e: w.elem, isDot: true, label: coneSkill(w) })
    },
  },

  bredame: {
    armed(_battle, w, [, v, turns], give, kind, { target }, { ally }) {
      if ((kind !== 'skill' && kind !== 'ult') || (target !== 'ally' && target !== 'self') || !ally) return
      give(ally, { s: 'glaiklor', v, turns, name: coneSkill(w) })
    },
  },

  kyfaim: {
    healed: (battle, w, [, , v], ally) => battle.addBuff(ally, { s: 'res', v, turns: 2, name: coneSkill(w) }, true),
  },

  cornucopia: {
    healBonus: (_battle, _w, [v], _u, _hp, kind) => (kind === 'skill' || kind === 'ult' ? v : 0),
  },

  postop: {
    healBonus: (_battle, _w, [, v], _u, _hp, kind) => (kind === 'ult' ? v : 0),
  },

  klovrequa: {
    healBonus: (_battle, w, [, share, most]) => Math.min(most, sv(w, 'res') * share),
  },

  gadrosar: {
    answered(battle, w, [v, turns], kind) {
      if (kind === 'skill' && alive(w)) battle.gadrosar = { from: w, v, turns }
    },
  },
})

withCone(
  'gadrosar',
  'vradoklu',
)({
  /** The damage bonus that a friend has left for whoever acts next. */
  turn(battle, u) {
    if (!battle.gadrosar || battle.gadrosar.from === u) return
    const { from, v, turns, name = coneSkill(from) } = battle.gadrosar
    battle.gadrosar = null
    battle.addBuff(u, { s: 'dmgP', v, turns, name })
  },
})

// Of several wearers the one who gives most counts.
withCone('morrow')({
  dmg({ allies }, src) {
    let most = 0
    if (src.side !== 'ally') return most
    for (const w of allies) {
      if (w.cone?.fx === 'morrow' && alive(w) && src.hp >= src.maxHp * coneP(w, 'morrow', 2) - 1e-9) {
        most = Math.max(most, coneP(w, 'morrow', 3))
      }
    }
    return most
  },
})

declare module '../fields.ts' {
  interface BattleFields {
    /** A damage bonus that waits for the next ally to act, other than `from`. */
    gadrosar: { from: BattleUnit; v: number; turns: number; name?: string } | null
  }
}
declare module '../unit.ts' {
  interface UnitFlags {
    /** `totor` has struck since the wearer's turn began. */
    totorUsed?: boolean
    /** Healing given since then. */
    totorRec?: number
  }
}
