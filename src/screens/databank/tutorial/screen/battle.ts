// A trial on the battle screen: its coach, and its result.
import { battleScreen } from '../../../../battle/screen/kinds.ts'
import type { UI } from '../../../../shell/ui.ts'
import { drawTutorialCoachBanner } from './coach.ts'
import { openTutorial } from './open.ts'
import { drawTutorialResult, tutorialBattleRetry } from './result.ts'
import { TutorialScreen } from './tutorial-screen.ts'

/** So far below their usual place the name of an action and the battle's messages stand clear of the coach's banner. */
const BELOW_COACH = 44

function belowCoach({ ctx }: UI, draw: () => void): void {
  ctx.save()
  ctx.translate(0, BELOW_COACH)
  draw()
  ctx.restore()
}

battleScreen('trial', {
  auto: null,
  battleKey: (previous) =>
    function (key, code) {
      if (!this.bt?.result) previous.call(this, key, code)
      else if (code === 'KeyR') tutorialBattleRetry(this)
      else if (key === 'ok' || key === 'back') this.closeResult()
    },
  drawBattle: (previous) =>
    function (c) {
      previous.call(this, c)
      if (!this.bt?.result) drawTutorialCoachBanner(this, c)
    },
  drawActionBanner: (previous) =>
    function (...shown) {
      belowCoach(this, () => previous.apply(this, shown))
    },
  drawBattleMessage: (previous) =>
    function (...shown) {
      belowCoach(this, () => previous.apply(this, shown))
    },
  drawResult: () =>
    function (c) {
      drawTutorialResult(this, c)
    },
  loseOptions: null,
  closeResult: (previous) =>
    function () {
      const trial = this.bt?.result?.tutorial
      previous.call(this)
      if (trial && !(this.top() instanceof TutorialScreen)) openTutorial(this, { trialId: trial.id })
    },
})
