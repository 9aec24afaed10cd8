// Another game takes the stage for a while, as a friend's does on a visit: the player's own waits aside and comes back as it was.
import { extend, wrap } from '../core/extend.ts'
import type { Game } from '../world/game.ts'
import { UI } from './ui.ts'

/** What the feature that brings the other game has to say. */
export interface Passage {
  /** Why nothing else can take the stage meanwhile. */
  why: string
  /** What the player's own game gets of the other one, before it is stored and before it comes back. */
  give?(home: Game): void
  /** The other game goes. */
  leave?(): void
}

function putOnStage(ui: UI, game: Game): void {
  ui.game = game
  ui.screens = ui.screens.filter(({ keep }) => keep)
  ui.dlg = undefined
  ui.drag = undefined
  ui.changed()
}

/** Puts another game on the stage in place of the player's own. */
export function lendStage(ui: UI, game: Game, passage: Passage): void {
  ui.homeGame = ui.game
  ui.passage = passage
  putOnStage(ui, game)
}

const passing = extend(UI, {
  /** Brings the player's own game back; whatever else happened in the other one is gone. False when there was no other. */
  takeStage(): boolean {
    const { homeGame: home, passage } = this
    if (!home) return false
    passage?.give?.(home)
    passage?.leave?.()
    this.homeGame = undefined
    this.passage = undefined
    putOnStage(this, home)
    return true
  },
})

// A hidden page may be ended without another word: what is stored then is the player's own game.
wrap(
  UI,
  'keepGame',
  (previous) =>
    function () {
      const { game, homeGame: home, passage } = this
      if (!home) return previous.call(this)
      passage?.give?.(home)
      this.game = home
      try {
        previous.call(this)
      } finally {
        this.game = game
      }
    },
)

type Passing = typeof passing
declare module './ui.ts' {
  interface UI extends Passing {
    /** The player's own game while another one is on the stage. */
    homeGame?: Game
    passage?: Passage
  }
}
