// Where the merits and collections of the player's own card lead. Features enter theirs, by the id of the row.
import type { UI } from '../../../shell/ui.ts'
import type { Game } from '../../../world/game.ts'

export interface ProfileWay {
  /** Why nobody can go there now. */
  closed?(game: Game): string | false
  go(ui: UI): unknown
}

export const PROFILE_WAYS: Record<string, ProfileWay> = {}

export const untilMet = ({ state }: Game): string | false =>
  !state.flags.express_intro && 'Доступно после знакомства с Zadavorero.'

/** For what has no place in a run. */
export const outsideRun = ({ state }: Game): string | false => !!state.quov && 'Из Зебрер сюда не попасть.'
