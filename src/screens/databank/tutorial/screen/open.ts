// The ways into the tutorial, and from it into a trial.
import { PHONE_RAIL } from '../../../../shell/menu/phone-doors.ts'
import type { UI } from '../../../../shell/ui.ts'
import { tutorialState } from '../progress.ts'
import { type TutorialOptions, TutorialScreen } from './tutorial-screen.ts'

PHONE_RAIL.push({
  at: 3,
  plan: (ui) => ({
    label: 'Обучение',
    icon: 'guide',
    alert: 'tutorial',
    note: 'Обучение: справочник механик и тактическая тренировка',
    fn: () => openTutorial(ui),
  }),
})

export function openTutorial(ui: UI, options: TutorialOptions = {}): void {
  const { game } = ui
  if (!game) return
  tutorialState(game)
  ui.push(new TutorialScreen(ui, game, options))
}
