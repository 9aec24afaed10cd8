// A replay on the stage: the player's own game waits aside, and gets back nothing but the beats seen for the first time.

import { lendStage } from '../../../../shell/passing.ts'
import { autosave } from '../../../../shell/saves/slots.ts'
import type { UI } from '../../../../shell/ui.ts'
import type { Game } from '../../../../world/game.ts'
import { noteRecap } from '../../../../world/scenes/recaps.ts'
import { beatTitle } from '../story.ts'
import { replayFresh, replayNext } from './engine.ts'
import { replayGame } from './rewind.ts'

const VISITING = 'Атлас недоступен в гостях.'

export type ReplayBack = (node: string, fresh: readonly string[]) => void

function handOver(replay: Game, home: Game): void {
  for (const beat of replayFresh(replay)) noteRecap(home, beat)
}

/** Why no replay can begin now. */
export function replayWhy(ui: UI): string | undefined {
  const { game } = ui
  if (!game || ui.mode !== 'field') return 'Сначала закончите бой'
  if (game.foreign) return VISITING
  if (game.replay) return 'Воспоминание уже идёт'
  if (game.state.quov) return 'Сначала выйдите из Зебрер'
  if (ui.seated()) return VISITING
  return game.busy() || game.cg || ui.dlg ? 'Сначала закончите сцену' : undefined
}

/** Replays a node from one of its beats, or from its start. `back` is called when it is over. */
export function replayBegin(ui: UI, node: string, beat?: string, back?: ReplayBack): boolean {
  const why = replayWhy(ui)
  const game = why ? null : replayGame(ui.game!, node, beat)
  if (!game) {
    ui.toast(why ?? 'Здесь пока нечего пересматривать')
    ui.sfx('deny')
    return false
  }
  ui.replayBack = back
  lendStage(ui, game, {
    why: 'Сначала закончите воспоминание',
    give: (home) => handOver(game, home),
    leave: () => {
      ui.replayBack = undefined
    },
  })
  replayNext(game)
  ui.enterField()
  ui.banner = undefined
  ui.sfx('confirm')
  return true
}

export function replayEnd(ui: UI): void {
  const { game, homeGame: home, replayBack: back } = ui
  if (!home || !game?.replay) return
  const fresh = replayFresh(game)
  ui.takeStage()
  ui.enterField()
  for (const beat of fresh) {
    const title = home.fill(beatTitle(beat))
    ui.toast(`Открыт эпизод «${title}».`)
  }
  if (fresh.length) autosave(ui)
  back?.(game.replay.node, fresh)
}

declare module '../../../../shell/ui.ts' {
  interface UI {
    replayBack?: ReplayBack
  }
}
