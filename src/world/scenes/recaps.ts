// The scenes of the story that the player has passed.
import { extend } from '../../core/extend.ts'
import { Game } from '../game.ts'
import { sceneIndex } from './story-index.ts'

/** A scene of the story was passed. */
export function noteRecap(game: Game, id: string): void {
  const { recaps } = game.state
  if (!recaps.includes(id)) recaps.push(id)
}

const recaps = extend(Game, {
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
