// What grows on a unit while a battle of the run lasts: grit and crit boost.
import type { Battle } from '../../../battle/battle.ts'
import { alive, round3 } from '../../../battle/stats.ts'
import { type BattleBuff, type BattleUnit, makeBuff } from '../../../battle/unit.ts'
import { CRIT, GRIT } from './table.ts'

/** Puts buffs that last the whole battle in the place of those of the same name. */
function renew(u: BattleUnit, name: string, stats: readonly (readonly [BattleBuff['s'], number])[]): void {
  u.buffs = u.buffs.filter((buff) => buff.name !== name)
  for (const [s, v] of stats) if (v) u.buffs.push(makeBuff({ s, v: round3(v), turns: 999, name, perm: true }))
}

export function addGrit(u: BattleUnit, n: number): void {
  if (!alive(u)) return
  const grit = Math.min(GRIT.most, (u.flags.grit ?? 0) + n)
  u.flags.grit = grit
  renew(u, GRIT.name, [
    ['atkP', GRIT.each * grit],
    ['defP', GRIT.each * grit],
  ])
}

export function clearCritBoost(battle: Battle): void {
  for (const u of battle.allies) {
    if (!u.flags.cb) continue
    u.flags.cb = 0
    renew(u, CRIT.name, [])
  }
}

export function addCritBoost(u: BattleUnit, n: number, most?: number): void {
  if (!alive(u)) return
  const had = u.flags.cb ?? 0
  // A source with a lower limit takes nothing away.
  const cb = Math.max(had, Math.min(most || CRIT.most, had + n))
  u.flags.cb = cb
  renew(u, CRIT.name, [
    ['critR', CRIT.rate * cb],
    ['critD', CRIT.dmg * cb],
  ])
}
