// Cones of the Path of Glaiqua in battle.
import { grow } from '../../core/growth.ts'
import { TUNING } from '../../core/tuning.ts'
import { withCone } from '../moments.ts'
import { alive, coneP, coneSkill, defOf } from '../stats.ts'
import { makeBuff } from '../unit.ts'
import { boost, boostAll, leads, passives, renew, share as shareOut } from './passives.ts'

passives({
  dayone: {
    equip(battle, w, [, v]) {
      if (leads(battle, w, 2)) shareOut(w, 'allRes', v, battle.allies)
    },
  },

  texture: {
    taken: (_battle, w, [, , , , v]) => (w.shield > 0 ? 1 - v : 1),
    turn(_battle, { flags }) {
      flags.texCd = Math.max(0, (flags.texCd ?? 0) - 1)
    },
    hurt(battle, w, [, share, turns, rest]) {
      if (w.shield > 0 || w.flags.texCd || !alive(w)) return
      w.flags.texCd = rest
      battle.giveShield(w, w.maxHp * share, turns)
    },
  },

  tizhe: {
    equip: (_battle, w, [factor]) => renew(w, 'aggro', factor - 1),
  },

  concert: {
    dmg(battle, _w, [, v]) {
      let shields = 0
      for (const u of battle.allies) if (u.shield > 0 && alive(u)) shields++
      for (const u of battle.summons) if (u.shield > 0 && alive(u)) shields++
      return v * shields
    },
  },

  sizheth: {
    /** A foe that the running ultimate has struck already takes no more of it. */
    base(battle, w, [, share], foe, { kind }) {
      if (kind !== 'ult' || foe.side !== 'enemy') return 0
      const { meSet, meSerial } = w.flags
      return battle.acting && meSerial === battle.actSerial && meSet?.has(foe) ? 0 : defOf(w) * share
    },
    hitOver(battle, { flags }, _p, foe, { kind }) {
      if (kind !== 'ult') return
      if (!flags.meSet || flags.meSerial !== battle.actSerial) flags.meSet = new Set()
      flags.meSerial = battle.actSerial
      flags.meSet.add(foe)
    },
  },

  bradredor: {
    dmg: (_battle, w, [, per, step, most]) => Math.min(most, Math.floor(defOf(w) / per) * step),
  },

  moment: {
    equip: (_battle, w, [factor]) => renew(w, 'aggro', factor - 1),
    borne: (battle, w, [, , defP]) => boost(battle, w, 'defP', defP, 1, true),
  },

  amber: {
    equip(_battle, w, [, , v]) {
      w.buffs.push(makeBuff({ s: 'defP', v, turns: 999, name: coneSkill(w), cond: 'hp50' }))
    },
  },

  trend: {
    borne(battle, w, [, chance, share, turns], foe) {
      if (!alive(foe) || !battle.rng.chance(battle.effectChance(w, foe, chance))) return
      battle.addDot(w, foe, 'burn', defOf(w) * share, turns)
    },
  },

  adamant: {
    coverEnd(battle, w, [, , share]) {
      for (const u of battle.livingAllies) battle.giveShield(u, defOf(w) * share + 20 * grow(w.lvl), 2)
    },
  },

  zerududi: {
    fed(battle, w, [share, v, turns]) {
      boostAll(battle, w, 'dr', v, turns, true)
      for (const u of battle.livingAllies) if (u.hp < u.maxHp) battle.heal(w, u, (u.maxHp - u.hp) * share)
    },
  },
})

// Of several wearers the one who gives most counts.
withCone('journey')({
  dmg({ allies }, src) {
    let most = 0
    if (src.side !== 'ally' || !src.shield) return most
    for (const w of allies) if (w.cone?.fx === 'journey' && alive(w)) most = Math.max(most, coneP(w, 'journey', 2))
    return most
  },
})

// The joy of the knight who wears it strengthens everybody.
withCone('adamant')({
  dmg({ allies }, src) {
    if (src.side !== 'ally') return 0
    const w = allies.find((u) => coneP(u, 'adamant', 2) && alive(u))
    return w ? coneP(w, 'adamant', 2) * Math.min(TUNING.ecstasyMax, w.flags.ecstasy ?? 0) : 0
  },
})

declare module '../unit.ts' {
  interface UnitFlags {
    /** Own turns that `texture` still rests. */
    texCd?: number
    /** Foes that an ultimate has struck, and which action it was. */
    meSet?: Set<BattleUnit>
    meSerial?: number
  }
}
