// What the rules say of the run, asked once for each picture of the board.
import type { Game } from '../../../../world/game.ts'
import { yurmRecFor } from '../../items/inventory.ts'
import { yurmBonds } from '../../run/bonds.ts'
import { yurmPreview } from '../../run/fight.ts'
import { yurmDeployed } from '../../run/roster.ts'
import { BOND_KEYS, type BondKey } from '../../tables/bonds.ts'
import type { BondId, UnitId, YurmBondState, YurmNodePreview, YurmRun } from '../../types.ts'

export interface BoardView {
  run: YurmRun
  bonds: Record<BondId, YurmBondState>
  /** Those that count somebody; the farthest first. */
  begun: BondKey[]
  deployed: ReadonlySet<UnitId>
  /** Whom of the team each item suits. */
  suits: Record<string, UnitId[]>
  node: YurmNodePreview
}

export function viewOf(game: Game, run: YurmRun): BoardView {
  const bonds = yurmBonds(run)
  return {
    run,
    bonds,
    begun: BOND_KEYS.filter((key) => bonds[key].n > 0).sort((a, b) => bonds[b].tier - bonds[a].tier || bonds[b].n - bonds[a].n),
    deployed: new Set(yurmDeployed(run).map(({ id }) => id)),
    suits: yurmRecFor(game, run),
    node: yurmPreview(game, run),
  }
}
