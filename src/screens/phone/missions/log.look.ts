import { QUESTS } from '../../../core/content/quests.ts'
import { syncSaveLang } from '../../../core/english/save.ts'
import type { Looks } from '../../../look.ts'
import type { UI } from '../../../shell/ui.ts'
import { missionsState } from '../../../world/missions/missions.ts'
import { rich } from '../../../world/test-rich-save.ts'
import { openMission } from './log.ts'

/** Every quest at its first step, and the main line on the snow planet. */
function takeQuests(ui: UI): void {
  const game = ui.game!
  for (const [id, { steps }] of Object.entries(QUESTS)) game.setQuest(id, Object.keys(steps)[0])
  delete game.state.flags.plains_met
  delete missionsState(game).done.tb_travelers
  game.state.obj = 'Идти по следам к городской стене'
  syncSaveLang(game.state)
  game.events = []
}

const busyLog = (play: string) =>
  rich((ui) => {
    takeQuests(ui)
    openMission(ui)
  }, play)

export default {
  missions: busyLog('0.3'),
  'missions-quest': busyLog('ArrowUp*2 Enter 0.3'),
  'missions-hero': busyLog('ArrowUp 0.3'),
  'missions-empty': {
    show(ui) {
      ui.newGame()
      openMission(ui)
    },
    play: 'KeyQ 0.2',
  },
  'missions-field': rich(takeQuests, '0.3'),
} satisfies Looks
