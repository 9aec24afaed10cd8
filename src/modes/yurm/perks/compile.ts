// What the perks add to a team before it fights.
import { CHARS } from '../../../core/content/heroes.ts'
import type { BattleTech, StatBlock } from '../../../world/battle-options.ts'
import type { Game } from '../../../world/game.ts'
import type { NodeKind, YurmBattleSpec } from '../types.ts'
import { yurmPerkOn, yurmPerkPow, yurmSeenAdd } from './shop.ts'
import type { PerkStat } from './table.ts'

const RECOVERY = 10
const ADAPTIVE = 10
const PIGGY = { chance: 0.15, coins: 2 }
const SHARES = ['atk', 'def', 'hp'] as const
const ADDED = ['critR', 'critD', 'breakE', 'res'] as const

function strengthen(stats: StatBlock, pow: Partial<Record<PerkStat, number>>): void {
  for (const key of SHARES) if (pow[key]) stats[key] = Math.round(stats[key] * (1 + pow[key]))
  for (const key of ADDED) if (pow[key]) stats[key] = (stats[key] ?? 0) + pow[key]
}

/** The techniques with which the party opens a fight, each once. */
function yurmTechs(game: Game, { party }: YurmBattleSpec): BattleTech[] {
  if (!yurmPerkOn(game, 'prep')) return []
  const techs = party.map(({ charId }) => ({ charId, fx: CHARS[charId].tech.fx }))
  return techs.filter(({ fx }, i) => fx && techs.findIndex((other) => other.fx === fx) === i)
}

export function compilePerks(game: Game, spec: YurmBattleSpec, kind: NodeKind): void {
  const pow = yurmPerkPow(game)
  const on = (id: string): boolean => yurmPerkOn(game, id)
  for (const bond of Object.keys(spec.tiers)) yurmSeenAdd(game, 'bonds', bond)
  for (const ally of spec.party) {
    strengthen(ally.stats, pow)
    ally.hp = ally.stats.hp
  }
  for (const { stats } of spec.off) strengthen(stats, pow)
  spec.perk = { dr: pow.dr ?? 0, thanks: on('thanks'), fauna: on('fauna'), safety: on('safety') }
  if (on('recovery')) spec.near = Math.max(0, spec.near - RECOVERY)
  if (on('adaptive')) {
    for (const unit of Object.values(spec.units)) {
      unit.healPow += ADAPTIVE
      unit.shieldPow += ADAPTIVE
    }
  }
  if (on('fauna') && !spec.piggy && kind !== 'boss' && kind !== 'reward') spec.piggy = { ...PIGGY }
  spec.techs = yurmTechs(game, spec)
}
