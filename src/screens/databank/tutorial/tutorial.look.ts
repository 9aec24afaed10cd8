/*
 * Sets up named scenes of the tutorial, each from a rich save and a string of keys and waits.
 * `article` and `trial` open one item, while `ended` starts a trial and finishes it at once by
 * victory or escape, so the result can be seen without playing the fight.
 */
import { pullEvents } from '../../../battle/screen/state.ts'
import { decideBattle, flee } from '../../../battle/turns/ending.ts'
import type { Looks } from '../../../look.ts'
import type { UI } from '../../../shell/ui.ts'
import { rich } from '../../../world/test-rich-save.ts'
import { tutorialState } from './progress.ts'
import { openTutorial } from './screen/open.ts'
import { startTutorialTrialUI } from './screen/trial.ts'

const article = (entryId: string, play = '0.3') => rich((ui) => openTutorial(ui, { entryId }), play)
const trial = (id: string, play: string) => rich((ui) => void startTutorialTrialUI(ui, id), play)

const ended = (end: (ui: UI) => void) =>
  rich((ui) => {
    startTutorialTrialUI(ui, 'break')
    end(ui)
    pullEvents(ui)
  }, '6')

export default {
  tutorial: article('sp'),
  'tutorial-pair': article('break', 'ArrowRight 0.3'),
  'tutorial-field': article('anchors', 'ArrowRight 0.3'),
  'tutorial-nothing': article('sp', 'KeyF type:qqq Enter 0.3'),
  'tutorial-training': rich((ui) => {
    // The marks are written before the screen opens, so that its list has both finished and open
    // trials to show.
    const { trials, claimed } = tutorialState(ui.game!)
    for (const id of ['av_shift', 'interrupt', 'dot']) trials[id] = claimed[id] = true
    openTutorial(ui, { trialId: 'interrupt' })
  }, '0.3'),
  'tutorial-coach': trial('guard', '3.2'),
  'tutorial-coach-ult': trial('ult', '3 KeyQ 3.3'),
  'tutorial-won': ended((ui) => ui.game?.battle && decideBattle(ui.game.battle, true)),
  'tutorial-left': ended((ui) => ui.game?.battle && flee(ui.game.battle)),
} satisfies Looks
