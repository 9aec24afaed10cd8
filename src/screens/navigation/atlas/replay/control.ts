// How a replay runs on the field: from beat to beat, with the keys that would leave it opening its pause window.
import { wrap } from '../../../../core/extend.ts'
import { UI } from '../../../../shell/ui.ts'
import { replayIdle, replayNext } from './engine.ts'
import { replayEnd } from './stage.ts'
import { openReplayCard, openReplayPause } from './windows.ts'

/** The chart, the strike, the technique and the choice of the leader. */
const BLOCKED_KEYS = /^(Key[MFE]|Digit[1-4])$/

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
      if (!this.screens.length) openReplayCard(this, step)
    },
)

wrap(
  UI,
  'fieldKey',
  (previous) =>
    function (key, code) {
      if (!this.game?.replay || this.game?.pending?.type === 'say') previous.call(this, key, code)
      else if (key === 'back' || code === 'Tab') openReplayPause(this)
      else if (!BLOCKED_KEYS.test(code)) previous.call(this, key, code)
    },
)

wrap(
  UI,
  'openSkip',
  (previous) =>
    function () {
      if (this.game?.replay) openReplayPause(this)
      else previous.call(this)
    },
)

wrap(
  UI,
  'openMenu',
  (previous) =>
    function () {
      if (this.game?.replay) openReplayPause(this)
      else previous.call(this)
    },
)
