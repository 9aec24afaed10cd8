// The scenes of the story that the player has passed.
import type { Game } from '../game.ts'
import { sceneIndex } from './story-index.ts'

export interface PassedScene {
  id: string
  title: string
  text: string
}

/** A scene of the story was passed. */
export function noteRecap(game: Game, id: string): void {
  const { recaps } = game.state
  if (!recaps.includes(id)) recaps.push(id)
}

/** The scenes passed so far, in their order. */
export function recapLog(game: Game): PassedScene[] {
  return game.state.recaps.flatMap((id) => {
    const step = sceneIndex().get(id)?.step
    return step ? { id, title: game.fill(step.recap), text: game.fill(step.text) } : []
  })
}
