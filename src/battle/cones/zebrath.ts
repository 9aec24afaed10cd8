// Cones of the Path of Zebrath in battle.
import { alive, coneSkill } from '../stats.ts'
import { boost, passives, suffers } from './passives.ts'

passives({
  makovrom: {
    dmg: (battle, _w, [v], foe) => (foe.side === 'enemy' && battle.debuffCount(foe) ? v : 0),
    beforeAct(_battle, w, [, ehr, atkP], kind) {
      if (kind !== 'skill') return
      const skill = { turns: 1, name: coneSkill(w), tempMakovrom: true }
      w.buffs.push({ s: 'ehr', v: ehr, ...skill }, { s: 'atkP', v: atkP, ...skill })
    },
    after(_battle, w) {
      w.buffs = w.buffs.filter(({ tempMakovrom }) => !tempMakovrom)
    },
  },

  solitary: {
    ult: (battle, w, [, dotP, turns]) => boost(battle, w, 'dotP', dotP, turns),
    teamKill(battle, w, [, , , energy], foe) {
      if (foe.dots.some(({ src }) => src === w)) battle.gainEnergy(w, energy)
    },
  },

  clamor: {
    start(_battle, w, [, energy]) {
      w.energy = Math.min(w.maxEnergy, w.energy + energy)
    },
  },

  thermae: {
    after(battle, w, [, chance, v, turns], _kind, hits) {
      if (!alive(w)) return
      for (const foe of hits) {
        if (!alive(foe) || !battle.rng.chance(battle.effectChance(w, foe, chance))) continue
        battle.addBuff(foe, { s: 'vuln', v, turns, name: coneSkill(w), debuff: true, src: w })
      }
    },
  },

  montage: {
    turn(_battle, { flags }) {
      flags.montageN = 0
    },
    hit(battle, w, [, energy, most], foe, { kind }) {
      const { flags } = w
      if (kind !== 'follow' || !foe.broken || flags.montageSerial === battle.actSerial || (flags.montageN ?? 0) >= most) return
      flags.montageSerial = battle.actSerial
      flags.montageN = (flags.montageN ?? 0) + 1
      battle.gainEnergy(w, energy)
    },
    after(battle, w, [, energy, most], _kind, hits) {
      const n = w.flags.montageN ?? 0
      if (n >= most || !alive(w) || !hits.some(({ broken }) => broken)) return
      w.flags.montageN = n + 1
      battle.gainEnergy(w, energy)
    },
  },

  showtime: {
    debuff(battle, w, [step, most, turns]) {
      const name = coneSkill(w)
      const lasts = w.buffs.some((buff) => buff.name === name && buff.s === 'dmgP')
      w.flags.trickN = Math.min(most, (lasts ? (w.flags.trickN ?? 0) : 0) + 1)
      boost(battle, w, 'dmgP', step * w.flags.trickN, turns, true)
    },
  },

  goodnight: {
    dmg: (battle, w, [step, most], foe) => (foe.side === w.side ? 0 : step * Math.min(most, battle.debuffCount(foe))),
  },

  rain: {
    critR: (battle, _w, [, , , least, v], foe) => (battle.debuffCount(foe) >= least ? v : 0),
  },

  void: {
    go: (battle, w, [ehr, turns]) => boost(battle, w, 'ehr', ehr, turns),
  },

  weaver: {
    burst: (_battle, _w, [, v]) => v,
  },

  fermata: {
    dmg: (_battle, _w, [, v], foe) => (suffers(foe, 'shock', 'shear', 'erode') ? v : 0),
  },
})

declare module '../unit.ts' {
  interface UnitFlags {
    /** Gains of `montage` since the wearer's turn began, and the action of the last one from an attack out of turn. */
    montageN?: number
    montageSerial?: number
    /** Steps of `showtime`. */
    trickN?: number
  }
  interface BattleBuff {
    /** It lasts for one skill. */
    tempMakovrom?: boolean
  }
}
