// Zyzeth: frost for her, a flame of ice on whoever she strikes, and a blade that spends the frost.
import { extend } from '../../core/extend.ts'
import { clamp } from '../../core/math.ts'
import { Battle } from '../battle.ts'
import { kit, techniques } from '../kit.ts'
import type { BattleUnit } from '../unit.ts'

/** Frost that one charge level takes. */
const COST = 2

const charges = extend(Battle, {
  /** How many charge levels of its basic attack a hero can pay for. */
  chargeLevels({ kit, flags }: BattleUnit): number {
    return Math.min(kit.charged?.length ?? 0, Math.floor((flags.frost ?? 0) / COST))
  },

  /** Chooses the charge of the next basic attack; 0 for none. */
  setCharge(u: BattleUnit, level: number): void {
    u.flags.chargeLv = clamp(Math.floor(level) || 0, 0, this.chargeLevels(u))
  },
})

kit('zyzeth', {
  ability(battle, u, kind) {
    const level = Math.min(u.flags.chargeLv ?? 0, battle.chargeLevels(u))
    const ab = kind === 'basic' && level > 0 ? u.kit.charged?.[level - 1] : undefined
    return ab && { ab, kind: 'enhanced' }
  },

  pay(battle, u, { ab: { lv = 0 }, kind }) {
    const { flags } = u
    flags.chargeLv = 0
    if (kind !== 'enhanced') return
    const add = -COST * lv
    flags.frost = Math.max(0, (flags.frost ?? 0) + add)
    flags.zyzethLv = lv
    battle.push({ t: 'frost', u, v: flags.frost, add })
  },

  auto(battle, u, _hurt, target) {
    const levels = battle.chargeLevels(u)
    if (levels >= 3 || (levels && target.buffs.some(({ name }) => name === 'Ледяной ожог'))) {
      battle.setCharge(u, levels)
      return battle.act('basic', target) || undefined
    }
    return { skill: battle.sp >= 1 }
  },
})

techniques({
  zyzethTech(battle, src) {
    battle.gainFrost?.(src, 3)
    for (const foe of battle.living) battle.icefire?.(src, foe)
  },
})

type Charges = typeof charges
declare module '../battle.ts' {
  interface Battle extends Charges {}
}
declare module '../events.ts' {
  interface BattleEvents {
    frost: { u: BattleUnit; v: number; add: number }
  }
}
declare module '../unit.ts' {
  interface UnitFlags {
    frost?: number
    /** The charge chosen for the next attack, and that of the last one. */
    chargeLv?: number
    zyzethLv?: number
  }
}
