// How old saves keep step with a story that grew: each row says what one version inserted.
import { objAlt } from '../core/english/objectives.ts'
import { scriptObjective } from './scenes/story-index.ts'
import type { GameState } from './state.ts'

export interface StoryRepair {
  /** Maps whose layout changed. */
  readonly maps: readonly string[]
  readonly fix?: (state: GameState, flags: GameState['flags']) => void
}

/** A save runs the rows that were added after it was written, once and in order. */
export const QUEKLIM_STEPS: readonly StoryRepair[] = []

/** The stages of the festival from the last to the first: the flags that reach one, and the script that sets its objective. */
export const FESTIVAL_STAGES: readonly (readonly [flags: string, script: string])[] = []

const reached = (flags: GameState['flags'], all: string): boolean => all.split('&').every((flag) => flags[flag.trim()])

/** Puts back the objective of the stage that the story has reached, when the saved one belongs to an earlier stage. */
export function restoreFestivalObjective(state: GameState, flags: GameState['flags']): void {
  const now = FESTIVAL_STAGES.findIndex(([all]) => reached(flags, all))
  if (now < 0) return
  const saved = FESTIVAL_STAGES.findIndex(([, script]) => {
    const objective = scriptObjective(script)
    return objective !== undefined && (objective === state.obj || objective === objAlt(state.obj))
  })
  if (saved > now) state.obj = scriptObjective(FESTIVAL_STAGES[now][1]) ?? state.obj
}
