// A replay on the stage: the player's own game waits aside, and gets back nothing but the beats seen for the first time.
import { wrap } from '../../../../core/extend.ts'
import { t } from '../../../../core/language.ts'
import { lendStage } from '../../../../shell/passing.ts'
import { autosave } from '../../../../shell/saves/slots.ts'
import { UI } from '../../../../shell/ui.ts'
import type { Game } from '../../../../world/game.ts'
import { noteRecap } from '../../../../world/scenes/recaps.ts'
import { beatTitle } from '../story.ts'
import { replayFresh, replayIdle, replayNext } from './engine.ts'
import { replayGame } from './rewind.ts'

type ReplayBack = (node: string, fresh: readonly string[]) => void

/** The chart, the strike, the technique and the choice of the leader. */
const BLOCKED_KEYS = /^(Key[MFE]|Digit[1-4])$/

function handOver(replay: Game, home: Game): void {
  for (const beat of replayFresh(replay)) noteRecap(home, beat)
}

const betweenBeats = ({ game, mode, screens }: UI): boolean => !!(game && replayIdle(game)) && mode === 'field' && !screens.length

/** When a beat is over, the next one starts, or the replay ends. */
function driveReplay(ui: UI): void {
  const { game } = ui
  if (!game || !betweenBeats(ui)) return
  const { id } = game.map
  ui.dlg = undefined
  if (!replayNext(game)) replayEnd(ui)
  else if (game.map.id !== id) ui.audio.music(game.mapMusic(game.map.def))
}

/** Why no replay can begin now. */
export function replayWhy(ui: UI): string | undefined {
  const { game } = ui
  if (!game || ui.mode !== 'field') return 'Сначала закончите бой'
  if (game.foreign) return 'Атлас недоступен в гостях.'
  if (game.replay) return 'Воспоминание уже идёт'
  if (game.state.quov) return 'Сначала выйдите из Зебрер'
  if (ui.seated()) return 'Сначала покиньте стол'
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
    ui.toast(t(`Открыт эпизод «${title}».`, `Episode unlocked: "${title}".`))
  }
  if (fresh.length) autosave(ui)
  back?.(game.replay.node, fresh)
}

wrap(
  UI,
  'update',
  (previous) =>
    function (dt) {
      // A key may have ended the beat, and the field must not get a frame in which its foes are free to attack.
      if (!betweenBeats(this)) previous.call(this, dt)
      driveReplay(this)
    },
)

wrap(
  UI,
  'syncPending',
  (previous) =>
    function (dt) {
      const step = this.game?.pending
      if (step?.type !== 'replayCard') return previous.call(this, dt)
      this.dlg = undefined
      if (!this.screens.length) this.openReplayCard(step)
    },
)

wrap(
  UI,
  'fieldKey',
  (previous) =>
    function (key, code) {
      if (!this.game?.replay || this.game?.pending?.type === 'say') previous.call(this, key, code)
      else if (key === 'back' || code === 'Tab') this.openReplayPause()
      else if (!BLOCKED_KEYS.test(code)) previous.call(this, key, code)
    },
)

wrap(
  UI,
  'openSkip',
  (previous) =>
    function () {
      if (this.game?.replay) this.openReplayPause()
      else previous.call(this)
    },
)

wrap(
  UI,
  'openMenu',
  (previous) =>
    function () {
      if (this.game?.replay) this.openReplayPause()
      else previous.call(this)
    },
)

declare module '../../../../shell/ui.ts' {
  interface UI {
    replayBack?: ReplayBack
  }
}
