// The ways into the tutorial, and from it into a trial.
import { extend } from '../../../../core/extend.ts'
import { PHONE_RAIL } from '../../../../shell/menu/phone-doors.ts'
import { UI } from '../../../../shell/ui.ts'
import { tutorialState } from '../progress.ts'
import { type TutorialOptions, TutorialScreen } from './tutorial-screen.ts'

PHONE_RAIL.push({
  at: 3,
  plan: (ui) => ({
    label: 'Обучение',
    icon: 'guide',
    alert: 'tutorial',
    note: 'Обучение: справочник механик и тактическая тренировка',
    fn: () => ui.openTutorial(),
  }),
})

const doors = extend(UI, {
  openTutorial(options: TutorialOptions = {}): void {
    const { game } = this
    if (!game) return
    tutorialState(game)
    this.push(new TutorialScreen(this, game, options))
  },
})

type Doors = typeof doors
declare module '../../../../shell/ui.ts' {
  interface UI extends Doors {}
}
