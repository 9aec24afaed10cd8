// Cones of the Path of Sasil in battle.
import { clamp } from '../../core/math.ts'
import { canCrit } from '../abilities/hits.ts'
import { alive, coneP, coneSkill, spdOf, sv } from '../stats.ts'
import type { BattleUnit, UnitFlags } from '../unit.ts'
import { boost, buffSum, commandOf, drop, isPlain, passives, renew } from './passives.ts'

/** Steps of speed above 100. */
const speedSteps = (w: BattleUnit, per: number, most: number): number => clamp(Math.floor((spdOf(w) - 100) / per), 0, most)

/** The quiet that lasts until somebody disturbs the wearer. */
function riverOn(w: BattleUnit): void {
  w.flags.river = 'on'
  renew(w, 'spdP', coneP(w, 'river', 1))
  renew(w, 'dmgP', coneP(w, 'river', 2))
}

/** What `swordplay` has counted once this foe is struck. */
const swordSteps = ({ swordT, swordN = 0 }: UnitFlags, foe: BattleUnit, most: number): UnitFlags => ({
  swordT: foe,
  swordN: swordT === foe ? Math.min(most, swordN + 1) : 0,
})

passives({
  zhizhenu: {
    turn(_battle, { flags }) {
      flags.sleepCd = Math.max(0, (flags.sleepCd ?? 0) - 1)
    },
    answered(battle, w, [, critR, turns, rest], kind, hits) {
      const { flags } = w
      const command = commandOf(kind)
      if (!hits.length || !command || command === 'ult' || flags.actAnyCrit || flags.sleepCd || !alive(w)) return
      flags.sleepCd = rest
      boost(battle, w, 'critR', critR, turns)
    },
  },

  cruising: {
    crit: (_battle, _w, [, low, v], foe) => (foe.side === 'enemy' && foe.hp <= foe.maxHp * low + 1e-9 ? v : 0),
    beaten: (battle, w, [, , , atkP, turns]) => boost(battle, w, 'atkP', atkP, turns),
  },

  silence: {
    crit: (battle, _w, [, v]) => (battle.living.length <= 2 ? v : 0),
  },

  subscribe: {
    dmg(_battle, w, [v, full], _target, o) {
      if (!isPlain(o)) return 0
      return w.energy >= w.maxEnergy - 1e-9 ? v + full : v
    },
  },

  laiskak: {
    ends(_battle, w) {
      if (!w.flags.fvStacks) return
      w.flags.fvStacks = 0
      drop(w, 'critD')
    },
    hitOver(_battle, w, [, step, most], _target, _o, crit) {
      if (!crit || !alive(w)) return
      w.flags.fvStacks = Math.min(most, (w.flags.fvStacks ?? 0) + 1)
      renew(w, 'critD', step * w.flags.fvStacks, 99)
    },
    /** In a preview, too, each critical hit strengthens the next one. */
    foresee(_battle, w, [, step, most], draft) {
      const { add, lend } = draft
      let steps = w.flags.fvStacks ?? 0
      draft.add = (src, foe, m, o) => {
        add(src, foe, m, o)
        if (src !== w || !canCrit(o)) return
        steps = Math.min(most, steps + 1)
        lend(w, { s: 'critD', v: step * steps, name: coneSkill(w) })
      }
    },
  },

  choreo: {
    critD(battle, _w, [, v], foe) {
      const slowed = buffSum(foe, 'spdP') < -1e-9 || buffSum(foe, 'spd') < -1e-9
      return slowed || sv(foe, 'defDown') > 1e-9 || battle.sum('defDown', foe) > 1e-9 ? v : 0
    },
  },

  bigrin: {
    hitOver(battle, w, [, chance], foe, _o, crit) {
      if (!crit || !alive(foe) || w.flags.darkSerial === battle.actSerial) return
      w.flags.darkSerial = battle.actSerial
      const at = foe.buffs.findIndex(({ debuff, perm }) => !debuff && !perm)
      if (at < 0 || !battle.rng.chance(chance)) return
      foe.buffs.splice(at, 1)
      battle.push({ t: 'status', u: foe, text: 'Усиление снято', debuff: true })
    },
  },

  swordplay: {
    dmg: (_battle, { flags }, [step], foe, { isDot }) => (!isDot && flags.swordT === foe ? step * (flags.swordN ?? 0) : 0),
    blow(battle, { flags }, [, most], foe) {
      if (flags.swordAct === battle.actSerial) return
      flags.swordAct = battle.actSerial
      Object.assign(flags, swordSteps(flags, foe, most))
    },
    /** The first blow of a preview counts, too. */
    foresee(_battle, w, [, most], draft) {
      const { add, change } = draft
      let struck = false
      draft.add = (src, foe, m, o) => {
        add(src, foe, m, o)
        if (struck || src !== w || o.isDot) return
        struck = true
        change(w.flags, swordSteps(w.flags, foe, most))
      }
    },
  },

  night: {
    dmg: (_battle, w, [, per, v, , most], _foe, o) => (isPlain(o) ? v * speedSteps(w, per, most) : 0),
    critD: (_battle, w, [, per, , v, most], _foe, { kind }) => (kind === 'ult' ? v * speedSteps(w, per, most) : 0),
  },

  arrows: {
    fed: (battle, w, [critR, turns]) => boost(battle, w, 'critR', critR, turns),
  },

  river: {
    fed: (_battle, w) => riverOn(w),
    ends(_battle, w) {
      if (w.flags.river !== 'on' && alive(w)) riverOn(w)
    },
    hurt(_battle, w) {
      if (w.flags.river !== 'on' || !alive(w)) return
      w.flags.river = 'off'
      drop(w, 'spdP')
      drop(w, 'dmgP')
    },
  },
})

declare module '../unit.ts' {
  interface UnitFlags {
    /** Whether the buffs of `river` are there. */
    river?: 'on' | 'off'
    /** Own turns that `zhizhenu` still rests. */
    sleepCd?: number
    /** Steps of `laiskak` in this turn. */
    fvStacks?: number
    /** The action in which `bigrin` has tried. */
    darkSerial?: number
    /** The foe that `swordplay` struck last, how often in a row, and in which action. */
    swordT?: BattleUnit
    swordN?: number
    swordAct?: number
  }
}
