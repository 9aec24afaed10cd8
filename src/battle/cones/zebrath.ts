// Cones of the Path of Zebrath in battle.
import { dotKind } from '../abilities/dots.ts'
import { debuffCount } from '../abilities/statuses.ts'
import { alive, atkOf, coneSkill } from '../stats.ts'
import { makeBuff } from '../unit.ts'
import { boost, commandOf, passives, suffers } from './passives.ts'

const CODE = 'Эфирный код'
const PATIENCE = 'Просто надо подождать'

dotKind('erode', 'elec', 'Паутинка')

passives({
  makovrom: {
    dmg: (_battle, _w, [v], foe) => (foe.side === 'enemy' && debuffCount(foe) ? v : 0),
    armed(_battle, w, [, ehr, atkP], give, kind) {
      if (kind !== 'skill') return
      const skill = { name: coneSkill(w), tempMakovrom: true }
      give(w, { s: 'ehr', v: ehr, ...skill }, true)
      give(w, { s: 'atkP', v: atkP, ...skill }, true)
    },
    answered(_battle, w) {
      w.buffs = w.buffs.filter(({ tempMakovrom }) => !tempMakovrom)
    },
  },

  solitary: {
    ult: (battle, w, [, dotP, turns]) => boost(battle, w, 'dotP', dotP, turns),
    allyBeaten(battle, w, [, , , energy], _src, foe) {
      if (foe.dots.some(({ src }) => src === w)) battle.gainEnergy(w, energy)
    },
  },

  clamor: {
    outset(_battle, w, [, energy]) {
      w.energy = Math.min(w.maxEnergy, w.energy + energy)
    },
  },

  thermae: {
    answered(battle, w, [, chance, v, turns], _kind, hits) {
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
    hitOver(battle, w, [, energy, most], foe, { kind }) {
      const { flags } = w
      if (kind !== 'follow' || !foe.broken || flags.montageSerial === battle.actSerial || (flags.montageN ?? 0) >= most) return
      flags.montageSerial = battle.actSerial
      flags.montageN = (flags.montageN ?? 0) + 1
      battle.gainEnergy(w, energy)
    },
    answered(battle, w, [, energy, most], _kind, hits) {
      const n = w.flags.montageN ?? 0
      if (n >= most || !alive(w) || !hits.some(({ broken }) => broken)) return
      w.flags.montageN = n + 1
      battle.gainEnergy(w, energy)
    },
  },

  showtime: {
    debuff(_battle, w, [step, most, turns], give) {
      const name = coneSkill(w)
      const had = w.buffs.find((buff) => buff.name === name && buff.s === 'dmgP')?.v ?? 0
      give(w, { s: 'dmgP', v: Math.min(step * most, had + step), turns, name }, true)
    },
  },

  goodnight: {
    dmg: (_battle, w, [step, most], foe) => (foe.side === w.side ? 0 : step * Math.min(most, debuffCount(foe))),
  },

  rain: {
    crit: (_battle, _w, [, , , least, v], foe) => (debuffCount(foe) >= least ? v : 0),
    /** It writes its code into one of the foes hit. */
    encore(battle, w, [, chance, v], kind, hits) {
      if (!commandOf(kind)) return
      const foes = hits.filter((foe) => alive(foe) && !foe.buffs.some(({ name }) => name === CODE))
      if (!chance || !foes.length) return
      const foe = battle.rng.pick(foes)
      if (!battle.rng.chance(battle.effectChance(w, foe, chance))) return
      battle.addBuff(foe, { s: 'vuln', v, turns: 1, name: CODE, debuff: true, src: w })
    },
  },

  /** Every attack makes its wearer faster and wears the foes down. */
  patience: {
    encore(battle, w, [erode, , step, most, turns], kind, hits) {
      if (!step || !hits.length || kind === 'fusion') return
      w.flags.patience = Math.min(most, (w.flags.patience ?? 0) + 1)
      w.buffs = w.buffs.filter(({ name }) => name !== PATIENCE)
      w.buffs.push(makeBuff({ s: 'spdP', v: step * w.flags.patience, turns: 999, name: PATIENCE }))
      for (const foe of hits) {
        if (!alive(foe) || foe.dots.some(({ type }) => type === 'erode')) continue
        battle.addDot(w, foe, 'erode', atkOf(w) * erode, turns)
      }
    },
  },

  void: {
    go: (battle, w, [ehr, turns]) => boost(battle, w, 'ehr', ehr, turns),
  },

  weaver: {
    burstBonus: (_battle, _w, [, v]) => v,
  },

  fermata: {
    dmg: (_battle, _w, [, v], foe) => (suffers(foe, 'shock', 'shear', 'erode') ? v : 0),
  },
})

declare module '../unit.ts' {
  interface DotKinds {
    erode: true
  }
  interface UnitFlags {
    /** Gains of `montage` since the wearer's turn began, and the action of the last one from an attack out of turn. */
    montageN?: number
    montageSerial?: number
    /** Steps of `patience`. */
    patience?: number
  }
  interface BattleBuff {
    /** It lasts for one skill. */
    tempMakovrom?: boolean
  }
}
