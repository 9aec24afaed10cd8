// What a run leaves behind, and who clears it away.
import type { Game } from '../../world/game.ts'
import type { GameState } from '../../world/state.ts'

/** Broken crates stand again in the next run. */
export function forgetCrates({ broken }: GameState): void {
  for (const key of Object.keys(broken)) if (key.startsWith('quov')) delete broken[key]
}

/** The scene that the run was in won't go on. */
export function dropScene(game: Game): void {
  game.script = null
  game.scene = null
  game.scriptQueue = []
  game.skipping = false
}
