// The passives of the pack's signature cones. Those that work for one hero alone (dawn, blissful) are read by that hero's rules.
import { worstOff } from '../../battle/abilities/abilities.ts'
import { debuffCount } from '../../battle/abilities/statuses.ts'
import type { Battle } from '../../battle/battle.ts'
import { boost, boostAll, drop, passives } from '../../battle/cones/passives.ts'
import { coneP, coneSkill } from '../../battle/stats.ts'
import type { BattleUnit } from '../../battle/unit.ts'
import { OWN } from './tools.ts'

const bears = ({ buffs }: BattleUnit, w: BattleUnit): boolean =>
  buffs.some(({ name, s }) => s === 'atkP' && name === coneSkill(w))

/** The wearer gives everybody a share of what they have lost. */
function breglukimHeal(battle: Battle, w: BattleUnit): void {
  const share = coneP(w, 'breglukim', 3)
  for (const u of battle.livingAllies) if (u.hp < u.maxHp) battle.heal(w, u, (u.maxHp - u.hp) * share)
}

/** One more step of attack for an ally whom the wearer has healed. */
export function frightAtk(battle: Battle, w: BattleUnit, ally: BattleUnit): void {
  const step = coneP(w, 'fright', 3)
  if (!step) return
  const { flags } = ally
  flags.fright = bears(ally, w) ? Math.min(coneP(w, 'fright', 4), (flags.fright ?? 0) + 1) : 1
  battle.addBuff(ally, { s: 'atkP', v: step * flags.fright, turns: coneP(w, 'fright', 5), name: coneSkill(w) }, true)
}

passives({
  coffin: {
    ult(battle, w, [, spd]) {
      for (const u of battle.livingAllies) battle.addBuff(u, { s: 'spd', v: spd, turns: 1, name: coneSkill(w) }, u !== w)
    },
    answered(battle, w, [, , energy, most], kind, hits) {
      if (OWN.has(kind)) battle.gainEnergy(w, energy * Math.min(most, hits.length))
    },
  },

  brighter: {
    acted(battle, w, [, turns, most, atk, err], kind) {
      if (kind !== 'basic' && kind !== 'enhanced') return
      const stacks = bears(w, w) ? Math.min(most, (w.flags.dragon ?? 0) + 1) : 1
      w.flags.dragon = stacks
      boost(battle, w, 'atkP', atk * stacks, turns, true)
      boost(battle, w, 'err', err * stacks, turns, true)
    },
  },

  breglukim: {
    fed: (battle, w) => breglukimHeal(battle, w),
    wave: (battle, w) => breglukimHeal(battle, w),
    allyHpDown(battle, w, [, v, , , turns], ally) {
      if (ally === w) boostAll(battle, w, 'dmgP', v, turns, true)
    },
    /** The same for health that an ally's ability takes of the wearer in a preview. */
    allyForesee(battle, w, [, v], actor, draft) {
      const { pay, lend } = draft
      draft.pay = (u, cost) => {
        pay(u, cost)
        if (u === w && w !== actor) for (const ally of battle.livingAllies) lend(ally, { s: 'dmgP', v, name: coneSkill(w) })
      }
    },
  },

  maveson: {
    allyHpDown(battle, w, [, most, , ignored], ally) {
      const had = w.flags.eclipse ?? 0
      if (ally === w || had >= most) return
      w.flags.eclipse = had + 1
      if (had + 1 >= most) boost(battle, w, 'defIgnore', ignored, 999, true)
    },
    /** What an ability takes of the others counts in a preview, too. */
    foresee(_battle, w, [, most, , ignored], draft) {
      const { pay, change, lend } = draft
      draft.pay = (u, cost) => {
        pay(u, cost)
        const eclipse = (w.flags.eclipse ?? 0) + 1
        if (u === w || eclipse > most) return
        change(w.flags, { eclipse })
        if (eclipse >= most) lend(w, { s: 'defIgnore', v: ignored, name: coneSkill(w) })
      }
    },
    dmg: (_battle, w, [, , v], _target, { kind }) => (OWN.has(kind) ? v * (w.flags.eclipse ?? 0) : 0),
    acted(_battle, w, _p, kind) {
      if (!OWN.has(kind) || !w.flags.eclipse) return
      w.flags.eclipse = 0
      drop(w, 'defIgnore')
    },
  },

  fright: {
    allyUlt(battle, w, [, share]) {
      const ally = worstOff(battle.livingAllies)
      if (!ally) return
      battle.heal(w, ally, ally.maxHp * share)
      frightAtk(battle, w, ally)
    },
  },

  gaze: {
    dmg: (_battle, w, [, v, most], _target, { kind }) => (kind === 'ult' ? v * Math.min(most, w.maxEnergy) : 0),
  },

  baptism: {
    critD: (_battle, _w, [, v, most], target) => (target.side === 'enemy' ? v * Math.min(most, debuffCount(target)) : 0),
  },
})

declare module '../../battle/unit.ts' {
  interface UnitFlags {
    /** Steps that the cones count: on the wearer, and `fright` on the healed. */
    dragon?: number
    eclipse?: number
    fright?: number
  }
}
