// The ways into the tutorial, and from it into a trial.
import { extend, wrap } from '../../../../core/extend.ts'
import { UI } from '../../../../shell/ui.ts'
import { type TutorialOptions, TutorialScreen } from './tutorial-screen.ts'

const doors = extend(UI, {
  openTutorial(options: TutorialOptions = {}): void {
    const { game } = this
    if (!game) return
    game.tutorialState()
    this.push(new TutorialScreen(this, game, options))
  },

  startTutorialTrialUI(id: string): boolean {
    if (!this.game?.startTutorialTrial(id)) {
      this.sfx('deny')
      return false
    }
    this.drainGameEvents()
    return true
  },
})

// No battle is stored, but a trial changes nothing in the state: the game that waits behind it can be stored as it is.
wrap(
  UI,
  'keepGame',
  (previous) =>
    function () {
      const { game } = this
      if (!game?.battle?.opts.tutorial || game.guest || game.replay || this.mode === 'title') previous.call(this)
      else if (!this.nothingHappened()) this.tellAutosave(this.storeGame('auto'))
    },
)

type Doors = typeof doors
declare module '../../../../shell/ui.ts' {
  interface UI extends Doors {}
}
