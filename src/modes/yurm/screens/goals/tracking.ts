// Whom the player is after: tracked on the unit card, marked on the board.
import { extend, wrap } from '../../../../core/extend.ts'
import { UI } from '../../../../shell/ui.ts'
import { UNITS } from '../../tables/units.ts'
import type { UnitId, YurmRun } from '../../types.ts'

const tracking = extend(UI, {
  /** Whether a unit belongs to the applied line-up or to a tracked bond. */
  yurmMarked(run: YurmRun, id: UnitId): boolean {
    const game = this.game!
    const { bonds } = game.yurmTracked(run)
    return game.yurmGuideHeroes().includes(id) || !!UNITS[id]?.bonds.some((bond) => bonds.includes(bond))
  },
})

wrap(
  UI,
  'yurmSpecialCardButton',
  (previous) =>
    function (run, unit, x, y) {
      previous.call(this, run, unit, x, y)
      const game = this.game!
      const { id } = unit
      if (!run || !UNITS[id]) return
      const on = game.yurmTracked(run).heroes.includes(id)
      const track = (): void => this.sfx(game.yurmTrack('heroes', id) === 'on' ? 'confirm' : 'cancel')
      this.button(x, y + 24, 132, 20, on ? 'Отслеживается' : 'Отслеживать снаряжение', track, { size: 9, active: on })
    },
)

type Tracking = typeof tracking
declare module '../../../../shell/ui.ts' {
  interface UI extends Tracking {}
}
