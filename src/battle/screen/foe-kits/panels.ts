// Panels at the top of the stage, and the room that they need.
import { wrap } from '../../../core/extend.ts'
import { UI } from '../../../shell/ui.ts'
import { shownCage } from './cage.ts'
import { golemOf } from './golem.ts'

/** What comes and goes leaves the golem's phase and the cage free: `beside` tells how far it moves for the cage. */
function clearOfPanels(ui: UI, beside: readonly [x: number, y: number], paint: () => void): void {
  const battle = ui.game?.battle
  const move = battle && golemOf(battle) ? ([0, 32] as const) : battle && ui.bt && shownCage(ui.bt, battle) && beside
  if (!move) return paint()
  ui.ctx.save()
  ui.ctx.translate(...move)
  paint()
  ui.ctx.restore()
}

wrap(
  UI,
  'drawActionBanner',
  (previous) =>
    function (...args) {
      clearOfPanels(this, this.wide() ? [255, 8] : [0, -4], () => previous.apply(this, args))
    },
)

wrap(
  UI,
  'drawBattleMessage',
  (previous) =>
    function (...args) {
      clearOfPanels(this, [0, this.wide() ? 4 : 28], () => previous.apply(this, args))
    },
)
