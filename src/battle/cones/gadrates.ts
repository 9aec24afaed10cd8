// Cones of the Path of Gadrates in battle. `morrow`, which the whole party has from one wearer, is in hooks.ts.
import { alive, coneSkill, sv } from '../stats.ts'
import { commandOf, passives } from './passives.ts'

passives({
  shared: {
    beforeAct(battle, _w, [, energy], kind) {
      if (kind === 'skill') for (const u of battle.livingAllies) battle.gainEnergy(u, energy)
    },
  },

  warmth: {
    after(battle, w, [, share], kind) {
      const command = commandOf(kind)
      if ((command !== 'basic' && command !== 'skill') || !alive(w)) return
      for (const u of battle.livingAllies) battle.heal(w, u, u.maxHp * share)
    },
  },

  skanuvrir: {
    after(battle, w, [, share, flat], kind) {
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
    teamAfter(battle, w, [, , share], hits) {
      const { flags } = w
      const left = hits.filter(alive)
      if (!left.length || !flags.totorRec || flags.totorUsed) return
      flags.totorUsed = true
      const raw = Math.max(1, Math.round(flags.totorRec * share))
      battle.hit(w, battle.rng.pick(left), 0, { raw, e: w.elem, isDot: true, label: coneSkill(w) })
    },
  },

  bredame: {
    beforeAct(battle, w, [, v, turns], kind, { target }, { ally }) {
      if ((kind !== 'skill' && kind !== 'ult') || (target !== 'ally' && target !== 'self') || !ally) return
      battle.addBuff(ally, { s: 'glaiklor', v, turns, name: coneSkill(w) })
    },
  },

  kyfaim: {
    healed: (battle, w, [, , v], ally) => battle.addBuff(ally, { s: 'res', v, turns: 2, name: coneSkill(w) }, true),
  },

  cornucopia: {
    heal: (_battle, _w, [v], kind) => (kind === 'skill' || kind === 'ult' ? v : 0),
  },

  postop: {
    heal: (_battle, _w, [, v], kind) => (kind === 'ult' ? v : 0),
  },

  klovrequa: {
    heal: (_battle, w, [, share, most]) => Math.min(most, sv(w, 'res') * share),
  },

  gadrosar: {
    after(battle, w, [v, turns], kind) {
      if (kind === 'skill' && alive(w)) battle.gadrosar = { from: w, v, turns }
    },
  },
})

declare module '../unit.ts' {
  interface UnitFlags {
    /** `totor` has struck since the wearer's turn began. */
    totorUsed?: boolean
    /** Healing given since then. */
    totorRec?: number
  }
}
