// Runs for the scenes and tests of the board: one that has just begun, one on its way, and one with everything. No English.
import type { UI } from '../../../shell/ui.ts'
import { yurmInvAdd, yurmItem } from '../items/inventory.ts'
import { yurmGo } from '../run/choices.ts'
import { yurmEnterPlane, yurmNew } from '../run/lifecycle.ts'
import { emptyBoard } from '../run/units.ts'
import { endFight, goTo, stand } from '../test-run.ts'
import type { YurmRun } from '../types.ts'

export type BoardFill = 'empty' | 'begun' | 'middling' | 'full'

/** Nothing but the board is open, and nothing waits to be chosen. */
export function startRun({ game }: UI, fill: BoardFill, more: Partial<YurmRun> = {}): YurmRun {
  const run = yurmNew(game!, { seed: 7 })
  Object.assign(run, { envPick: null, stratPick: null })
  if (fill === 'begun') return Object.assign(run, more)
  Object.assign(run, { board: emptyBoard(), inv: [] })
  if (fill !== 'empty') {
    Object.assign(run, { node: 4, lvl: 5, gold: 23, exp: 9, streak: 3, hp: 78 })
    const [lead] = stand(run, 'on', ['hook', 2], 'veklaith', 'fogor')
    lead.items = [yurmItem(run, 'firestorm'), yurmItem(run, 'knife')]
    stand(run, 'off', 'dashas', 'vaglol')
    stand(run, 'bench', 'beplar', 'beplar', 'tiboth')
    for (const id of ['knife', 'star', 'banner', 'red', 'keyP', 'boxBasic']) yurmInvAdd(game!, run, id)
  }
  if (fill === 'full') {
    Object.assign(run, { plane: 2, lvl: 10, gold: 57, exp: 0, hp: 31, streak: 7, tier: 7, sub: 4, free: 2 })
    yurmEnterPlane(run)
    Object.assign(run, { node: 3, envPick: null, stratPick: null, shopStar: [1, 2, 1, 1, 1], diffPlus: 2 })
    const [, , , guard] = run.board.on
    if (!guard) stand(run, 'on', ['scar', 3])
    for (const unit of stand(run, 'off', ['rise', 3], ['nemok', 2], 'gabesku', ['bigar', 2], 'greplek')) {
      unit.items = [yurmItem(run, 'sail', true), yurmItem(run, 'banner'), yurmItem(run, 'star')]
    }
    stand(run, 'bench', ['trikeshal', 2], 'pazhaglyn', 'zyzeth', ['klidryfax', 2], 'skofyblak', 'peretrain', 'lablun')
    for (const id of 'meteor exo tooth gem trash trash key furnace codex star cell drill flower em_glaiklor blue'.split(' ')) {
      yurmInvAdd(game!, run, id)
    }
    run.shop = ['rise', 'grobrax', 'bigar', null, 'shozhim']
  }
  return Object.assign(run, more)
}

/** The run waits for what the player makes of a lost fight. */
export function loseFight(ui: UI): void {
  const game = ui.game!
  goTo(game, startRun(ui, 'middling'), 'fight')
  yurmGo(game)
  endFight(game, false, {}, 0.456)
}
