// Where the modes take part in the battle screen. Each is called only in a battle of its mode, which joins it with `wrap`.
import type { Context } from '../../art/canvas.ts'
import { extend } from '../../core/extend.ts'
import { UI } from '../../shell/ui.ts'
import type { BattleOutcome } from '../../world/battle-options.ts'
import type { Battle } from '../battle.ts'
import type { EventOf } from '../events.ts'
import type { LoseOption } from './outcome.ts'

const modeHooks = extend(UI, {
  // A blessing run.
  drawQuovOrb(_c: Context, _battle: Battle, _x: number, _y: number): void {},
  quovResonate(): void {},
  drawQuovResult(_c: Context, _result: BattleOutcome): void {},
  quovLoseOptions: (_result: BattleOutcome): LoseOption[] => [],

  // A memory challenge.
  drawVuskHud(_c: Context, _battle: Battle): void {},
  vuskCycleEvent(_e: EventOf<'cycle'>): void {},
  drawVuskResult(_c: Context, _result: BattleOutcome): void {},
  vuskLoseOptions: (_result: BattleOutcome): LoseOption[] => [],
  vuskAfter(_result: BattleOutcome): void {},
})

type ModeHooks = typeof modeHooks
declare module '../../shell/ui.ts' {
  interface UI extends ModeHooks {}
}
