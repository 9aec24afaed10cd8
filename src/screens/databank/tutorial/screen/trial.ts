// Begins the fight of a lesson.
import type { UI } from '../../../../shell/ui.ts'
import { refuse } from '../../../../shell/widgets/question.ts'
import { startTutorialTrial } from '../trials.ts'

export function startTutorialTrialUI(ui: UI, id: string): boolean {
  if (!(ui.game && startTutorialTrial(ui.game, id))) {
    // `fighting()` is asked only when a game exists; without one, or when no fight is running, the
    // refusal gets no text.
    refuse(ui, ui.game?.fighting() ? 'Сначала закончите бой' : undefined)
    return false
  }
  ui.drainGameEvents()
  return true
}
