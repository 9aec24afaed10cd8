// Whom the player is after: tracked on the unit card, marked on the board.
import type { UI } from '../../../../shell/ui.ts'
import type { Game } from '../../../../world/game.ts'
import { yurmGuideHeroes, yurmTrack, yurmTracked } from '../../goals/goals.ts'
import { UNITS } from '../../tables/units.ts'
import type { UnitId, YurmRun } from '../../types.ts'

/** Whether a unit belongs to the applied line-up or to a tracked bond. */
export function isTracked(game: Game, run: YurmRun, id: UnitId): boolean {
  const { bonds } = yurmTracked(run)
  return yurmGuideHeroes(game).includes(id) || !!UNITS[id]?.bonds.some((bond) => bonds.includes(bond))
}

/** The button on the unit card. */
export function trackButton(ui: UI, run: YurmRun, id: UnitId, x: number, y: number): void {
  const game = ui.game!
  if (!UNITS[id]) return
  const on = yurmTracked(run).heroes.includes(id)
  const track = (): void => ui.sfx(yurmTrack(game, 'heroes', id) === 'on' ? 'confirm' : 'cancel')
  ui.button(x, y, 132, 20, on ? 'Отслеживается' : 'Отслеживать снаряжение', track, { size: 9, active: on })
}
