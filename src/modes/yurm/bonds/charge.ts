// A unit has acted: the engine and the lord are charged.
import type { Battle } from '../../../battle/battle.ts'
import { alive, best } from '../../../battle/stats.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import { member } from '../battle/units.ts'
import { BONDS } from '../tables/bonds.ts'
import { yurmBondsAfter } from './acts.ts'
import { yurmBase, yurmBondAct, yurmStrike } from './blows.ts'
import { yurmTier } from './tiers.ts'

export const ENGINE = 'Двигатель Мабрески'

/** The engine is charged: it strikes everybody, and whoever has driven it most acts at once. */
function yurmEngine(battle: Battle): void {
  const info = battle.yurmInfo
  const foes = battle.living
  if (!info?.engine || !foes.length) return
  const { engine, dmg } = info
  const tier = yurmTier(battle, 'mabreska')
  const { share, hit, amp, full } = BONDS.mabreska
  const raw = (yurmBase(battle) * hit[tier] + (info.engDmg * share[tier]) / foes.length) * (1 + amp[tier])
  info.eng = 0
  info.engDmg = 0
  yurmBondAct(battle, engine, ENGINE, () => {
    battle.push({ t: 'yurmBond', k: 'mabreska' })
    yurmStrike(battle, engine, raw, { tough: 10 })
  })
  battle.push({ t: 'yurmEngine', n: 0, full })
  const members = info.units.filter((u) => alive(u) && member(u, 'mabreska'))
  const u = best(members, ({ yurmU }) => dmg[yurmU?.uid ?? -1] ?? 0)
  if (!u) return
  battle.hasten(u, 1)
  battle.push({ t: 'status', u, text: 'Двигатель: ход сразу' })
}

/** A unit of the board has acted, on the field or beside it: the bonds charge. */
export function yurmMember(battle: Battle, u: BattleUnit): void {
  const info = battle.yurmInfo
  if (!info || !u.yurmU || battle.over) return
  yurmBondsAfter(battle, u)
  if (battle.over) return
  if (info.engine && member(u, 'mabreska')) {
    const { full } = BONDS.mabreska
    info.eng++
    battle.push({ t: 'yurmEngine', n: info.eng, full })
    if (info.eng >= full) yurmEngine(battle)
  }
  if (info.lord && member(u, 'rupagar')) {
    const tier = yurmTier(battle, 'rupagar')
    const { per, push } = BONDS.rupagar
    const hits = (info.lord.flags.hits ?? 0) + per[tier]
    info.lord.flags.hits = hits
    battle.advance(info.lord, push[tier])
    battle.push({ t: 'yurmLord', hits })
  }
}
