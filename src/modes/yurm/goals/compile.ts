// What the goals see of a team before it fights.
import type { Game } from '../../../world/game.ts'
import { yurmRec } from '../items/inventory.ts'
import { ITEMS } from '../items/table.ts'
import { yurmDeployed } from '../run/roster.ts'
import type { YurmBattleSpec, YurmItem, YurmRun, YurmUnit } from '../types.ts'
import { yurmFlag, yurmProgressOf } from './goals.ts'

const TOP_TIER = 2
const WORN = 3

const kindOf = ({ id }: Pick<YurmItem, 'id'>) => ITEMS[id]?.kind
const worn = ({ items = [] }: YurmUnit): readonly YurmItem[] => items

export function watchCompiled(game: Game, run: YurmRun, spec: YurmBattleSpec): void {
  const team = yurmDeployed(run)
  // The length is checked as well because `every` is true for an empty list, and a hero without
  // items would pass.
  const suits = (u: YurmUnit): boolean => worn(u).length >= WORN && worn(u).every(({ id }) => yurmRec(u.id).includes(id))
  // Emblems are gathered from the whole team, so the two different ones asked for below may be
  // worn by different heroes.
  const emblems = team.flatMap(worn).filter((item) => kindOf(item) === 'emblem')
  if (team.some(({ star }) => star > 1)) yurmFlag(game, 'deploy2')
  if (team.some((u) => worn(u).filter((item) => kindOf(item) === 'adv').length >= WORN)) yurmFlag(game, 'adv3')
  // One bond at tier 2 or above is enough.
  if (Object.values(spec.tiers).some((tier) => tier >= TOP_TIER)) yurmFlag(game, 'gold')
  if (team.filter(suits).length >= 3) yurmFlag(game, 'rec3x3')
  if (new Set(emblems.map(({ id }) => id)).size > 1) yurmFlag(game, 'emblem2')
  // A form counts only if the hero is deployed, not merely set in the spec.
  if (spec.gabeskuForm && team.some(({ id }) => id === 'gabesku')) {
    const prog = yurmProgressOf(run)
    // Earlier forms are carried over, so the record gathers every form fielded during the run, and
    // a repeated one changes nothing.
    prog.forms = { ...prog.forms, [spec.gabeskuForm]: 1 }
  }
}
