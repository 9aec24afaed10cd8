// The scenes of the story that the player has passed.
import { extend } from '../../core/extend.ts'
import { Game } from '../game.ts'
import { sceneIndex } from './story-index.ts'

const recaps = extend(Game, {
  /** A scene of the story was passed. */
  noteRecap(id: string): void {
    const { recaps } = this.state
    if (!recaps.includes(id)) recaps.push(id)
  },

  /** The scenes passed so far, in their order. */
  recapLog(): { id: string; title: string; text: string }[] {
    return this.state.recaps.flatMap((id) => {
      const step = sceneIndex().get(id)?.step
      return step ? { id, title: this.fill(step.recap), text: this.fill(step.text) } : []
    })
  },
})

type Recaps = typeof recaps
declare module '../game.ts' {
  interface Game extends Recaps {}
}
