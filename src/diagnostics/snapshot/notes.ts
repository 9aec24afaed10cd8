// The notable steps of a game, for the trail of a report. It is loaded last, so that it hears of each fight before any mode does.
import { wrap } from '../../core/extend.ts'
import type { Fields } from '../../core/outside-data.ts'
import type { OpenScreen } from '../../shell/screen.ts'
import { UI } from '../../shell/ui.ts'
import { Game } from '../../world/game.ts'
import { trail } from '../../world/reported.ts'
import { trace } from '../trace/start.ts'
import { openerName } from './opener.ts'
import { countDebugUse } from './uses.ts'

const note = (msg: string, data?: Fields): void => trace.note(`zlk ${msg}`, data)

function debugUsed({ game }: UI, what: string): void {
  note(what)
  if (game) countDebugUse(game)
}

/** What a text entry holds is nobody's business. */
trace.typing = () => !!globalThis.zlkui?.top()?.takeText

export const nameOf = ({ name, opener }: OpenScreen): string => name || opener || '?'

wrap(
  UI,
  'push',
  (previous) =>
    function (screen) {
      if (!screen.name) screen.opener = openerName()
      note(`screen ${screen.name || screen.opener || '?'}`)
      return previous.call(this, screen)
    } as typeof previous,
)

wrap(
  UI,
  'frame',
  (previous) =>
    function (now) {
      if (this.notedMode !== this.mode) {
        if (this.notedMode) note(`mode ${this.mode}`)
        this.notedMode = this.mode
      }
      previous.call(this, now)
    },
)

wrap(
  UI,
  'debugJade',
  (previous) =>
    function () {
      const done = previous.call(this)
      if (done) debugUsed(this, 'F7 debug jade')
      return done
    },
)

wrap(
  UI,
  'labGrant',
  (previous) =>
    function (n) {
      const granted = previous.call(this, n)
      if (granted !== null) debugUsed(this, 'secret pass grant')
      return granted
    },
)

wrap(
  UI,
  'openDebug',
  (previous) =>
    function (...args) {
      const opened = previous.apply(this, args)
      debugUsed(this, 'F8 debug menu')
      return opened
    },
)

wrap(
  Game,
  'startBattle',
  (previous) =>
    function (options) {
      const battle = previous.call(this, options)
      note('battle start', { enc: options.encId ?? '', waves: battle?.waves.length ?? 0 })
      return battle
    },
)

trail.note = note

wrap(
  Game,
  'endBattle',
  (previous) =>
    function (...args) {
      const result = this.battle?.result
      const outcome = previous.apply(this, args)
      if (result) note(`battle end: ${result.fled ? 'fled' : result.win ? 'win' : 'lose'}`)
      return outcome
    },
)

wrap(
  Game,
  'runScript',
  (previous) =>
    function (name, options) {
      note(`script ${name}`)
      previous.call(this, name, options)
    },
)

declare module '../../shell/ui.ts' {
  interface UI {
    /** The mode that the trail was last told of. */
    notedMode?: Mode
  }
}
declare module '../../shell/screen.ts' {
  interface Screen {
    /** What opened it, when it has no name. */
    opener?: string
  }
}
