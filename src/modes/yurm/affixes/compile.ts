// What a fight is told of the affixes.
import type { Game } from '../../../world/game.ts'
import { yurmInv } from '../items/inventory.ts'
import { rnd } from '../random.ts'
import { BONDS } from '../tables/bonds.ts'
import { UNITS } from '../tables/units.ts'
import type { NodeKind, YurmBattleSpec, YurmRun } from '../types.ts'

const MOST_ITEMS = 10
const BOND_DAMAGE = 0.7
const KILLER_CHANCE = 0.4

export function compileAffixes(game: Game, run: YurmRun, spec: YurmBattleSpec, kind: NodeKind): void {
  const affix = (run.affixes ?? []).filter((id) => !run.affixOff?.includes(id))
  spec.affix = affix
  spec.invN = Math.min(MOST_ITEMS, yurmInv(game, run).length)
  if (affix.includes('bondsFirst')) spec.base *= BOND_DAMAGE
  for (const about of Object.values(spec.units)) {
    about.offBonds = UNITS[about.id].bonds.filter((key) => Object.hasOwn(BONDS, key) && !(key in spec.tiers)).length
  }
  spec.timeKiller = affix.includes('timeKiller') && kind !== 'boss' && kind !== 'reward' && rnd(run) < KILLER_CHANCE
}
