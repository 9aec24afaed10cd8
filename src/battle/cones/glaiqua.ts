// Cones of the Path Glaiqua in battle. `dayone` and `journey`, which the whole party has from one wearer, are in hooks.ts.
import { alive, defOf } from '../stats.ts'
import { passives, renew } from './passives.ts'

passives({
  texture: {
    turn(_battle, { flags }) {
      flags.texCd = Math.max(0, (flags.texCd ?? 0) - 1)
    },
    hurt(battle, w, [, share, turns, rest]) {
      if (w.shield > 0 || w.flags.texCd) return
      w.flags.texCd = rest
      battle.giveShield(w, w.maxHp * share, turns)
    },
  },

  tizhe: {
    start: (_battle, w, [factor]) => renew(w, 'aggro', factor - 1),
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
    hit(battle, { flags }, _p, foe, { kind }) {
      if (kind !== 'ult') return
      if (!flags.meSet || flags.meSerial !== battle.actSerial) flags.meSet = new Set()
      flags.meSerial = battle.actSerial
      flags.meSet.add(foe)
    },
  },

  bradredor: {
    dmg: (_battle, w, [, per, step, most]) => Math.min(most, Math.floor(defOf(w) / per) * step),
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
