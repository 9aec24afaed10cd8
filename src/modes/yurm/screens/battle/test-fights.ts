// Leads a scene or a test into a fight of a run, and ends it there.

import { finishBattle } from '../../../../battle/screen/outcome.ts'
import { decideBattle } from '../../../../battle/turns/ending.ts'
import type { UI } from '../../../../shell/ui.ts'
import type { YurmFacts } from '../../run/battle-fields.ts'
import { yurmGo } from '../../run/choices.ts'
import { yurm } from '../../run/record.ts'
import { goTo } from '../../test-run.ts'
import type { NodeKind, YurmRun } from '../../types.ts'
import { yurmLaunch } from '../kit/doors.ts'
import { type BoardFill, startRun } from '../test-board.ts'

/** Goes from the board into the node's fight. */
export function toFight(
  ui: UI,
  fill: BoardFill,
  kind: NodeKind = 'fight',
  more: Partial<YurmRun> = {},
  change?: (run: YurmRun) => void,
): YurmRun {
  const game = ui.game!
  const run = startRun(ui, fill, more)
  yurm(game).speedAsked = true
  change?.(run)
  goTo(game, run, kind)
  Object.assign(run, { envPick: null, stratPick: null })
  yurmLaunch(ui, () => void yurmGo(game))
  return run
}

/** The fight ends now. `progress` is how far a lost one has come. */
export function endShown(ui: UI, win: boolean, facts: YurmFacts = {}, progress = 0): void {
  const battle = ui.game!.battle!
  Object.assign(battle.yurmInfo!, facts)
  if (!win) {
    const spec = battle.yurm!
    Object.assign(spec, { waves: spec.waves.slice(0, 1), stars: spec.stars.slice(0, 1) })
    for (const foe of battle.enemies) foe.hp = foe.maxHp * (1 - progress)
  }
  decideBattle(battle, win)
  Object.assign(ui.bt!, { intro: 0, queue: [], cur: null })
  ui.bt!.chores.now.length = 0
  finishBattle(ui)
}
