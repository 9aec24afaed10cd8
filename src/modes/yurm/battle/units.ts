// The units of a fight that nobody commands: those beside the field, and what the bonds bring along.
import type { Battle } from '../../../battle/battle.ts'
import type { ActionKind } from '../../../battle/hit-options.ts'
import { spdOf } from '../../../battle/stats.ts'
import { type BattleUnit, makeSummon } from '../../../battle/unit.ts'
import { CHARS } from '../../../core/content/heroes.ts'
import type { ElementId } from '../../../core/elements.ts'
import { inRussian } from '../../../core/english/switch.ts'
import { TUNING } from '../../../core/tuning.ts'
import { TUN } from '../tables/tuning.ts'
import type { BondId, YurmFightUnit, YurmOffUnit } from '../types.ts'

/** What a unit without buffs is worth. */
const PLAIN = { critR: 0, critD: 0, breakE: 0, ehr: 0, res: 0, healP: 0, err: 0, dmgP: 0, ultP: 0 }

/** The way to the next turn of a unit that has just had one. */
export const wayOf = (u: BattleUnit): number => TUNING.avBase / spdOf(u)

/** A unit that a bond acts by. Those with turns of their own join the battle's `summons`. */
export function bondUnit(id: string, name: string, elem: ElementId, spd = 100): BattleUnit {
  const base = { hp: 1, atk: 1, def: 1, spd, ...PLAIN }
  const u = makeSummon(`yurm_${id}`, null, spd, { name, idx: 0, lvl: TUN.lvl, elem, path: 'bive', base, yurmBond: id })
  u.av = wayOf(u)
  return u
}

/** A unit of the board that fights from beside the field. `pace` is what its kit multiplies its speed by. */
export function offUnit({ kit, stats }: YurmOffUnit, about: YurmFightUnit, idx: number, pace = 1): BattleUnit {
  const { name, elem, path } = CHARS[kit]
  const spd = stats.spd * TUN.off.spd * pace
  const u = makeSummon('yurm_off', null, spd, {
    ...{ key: `yurmoff${about.uid}`, kitId: kit, yurmOff: true, yurmU: about, idx },
    ...{ name: inRussian(name), lvl: TUN.lvl, elem, path },
    base: { ...PLAIN, critR: 0.05, critD: 0.5, ...stats, spd },
  })
  u.av = wayOf(u)
  return u
}

/** The unit of the board behind a source of damage or healing: itself, or whoever called it. */
export function ownerOf(u: BattleUnit | null | undefined): BattleUnit | null {
  if (u?.yurmU) return u
  return u?.owner?.yurmU ? u.owner : null
}

/** Whether a unit counts for a bond in force. */
export const member = ({ yurmU }: BattleUnit, bond: BondId): boolean => !!yurmU?.bonds.includes(bond)

/** `u` acts for a moment. An action that this interrupts goes on afterwards with its own tallies. */
export function aside(battle: Battle, u: BattleUnit, kind: ActionKind, run: () => void): void {
  const { acting, actKind, hitThisAction, crossed, deed } = battle
  if (acting) {
    battle.hitThisAction = new Set()
    battle.crossed = new Set()
  }
  battle.beginAction(u, kind)
  run()
  battle.endAction()
  if (acting) Object.assign(battle, { acting, actKind, hitThisAction, crossed, deed })
}
