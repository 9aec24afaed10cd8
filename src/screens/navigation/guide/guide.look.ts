import type { Looks } from '../../../look.ts'
import { addTestRuns } from '../../../modes/quov/test-guide.ts'
import { addTestStars } from '../../../modes/vusk/test-guide.ts'
import type { UI } from '../../../shell/ui.ts'
import { fillTraces } from '../../../world/growth/traces.ts'
import { setGuideTarget } from '../../../world/guide/chosen.ts'
import { dailyCount } from '../../../world/guide/daily.ts'
import { missionsState } from '../../../world/missions/missions.ts'
import { rich } from '../../../world/test-rich-save.ts'
import { openIpg } from './book.ts'

/** In the middle of the second world, with little in the bag and a target that lacks much. */
function midway(ui: UI): void {
  const game = ui.game!
  const { state } = game
  const { done } = missionsState(game)
  for (const id of Object.keys(done).slice(8)) delete done[id]
  for (const flag of ['ending', 'rivet_done', 'returned', 'rumor_echo', 'first_sec_boss']) delete state.flags[flag]
  Object.assign(state, { credits: 12_000, tl: { lvl: 24, exp: 0 } })
  state.inv.items = { fuelv: 12 }
  for (const key of Object.keys(state.roster).slice(9)) delete state.roster[key]
  Object.assign(state.roster.dashas, { lvl: 37, asc: 2, tr: {} })
  setGuideTarget(game, 'dashas')
}

const guide = (section: string, play = '', prepare?: (ui: UI) => void) =>
  rich((ui) => {
    prepare?.(ui)
    openIpg(ui, section)
  }, `${play} 0.3`.trim())

export default {
  'guide-daily': guide('daily', 'Enter', (ui) => {
    midway(ui)
    for (const name of ['domain', 'kills', 'kills', 'breaks']) dailyCount(ui.game!, name)
  }),
  'guide-index': guide('index', 'ArrowDown*2 ArrowRight', midway),
  'guide-index-closed': guide('index', 'ArrowDown*3 ArrowRight ArrowDown*9', midway),
  'guide-index-echo': guide('index', 'ArrowDown*5 ArrowRight ArrowDown*2 Enter', midway),
  'guide-target': guide('index', 'ArrowRight ArrowDown', midway),
  'guide-target-none': guide('index', 'ArrowUp'),
  'guide-target-reached': guide('index', '', (ui) => {
    Object.assign(ui.game!.state.roster.dashas, { lvl: 80, asc: 6, cone: null })
    fillTraces(ui.game!, 'dashas')
    setGuideTarget(ui.game!, 'dashas')
  }),
  'guide-pick': guide('index', 'KeyC ArrowDown*2', midway),
  'guide-acts': guide('grobrax', 'ArrowDown ArrowRight', midway),
  'guide-chapter': guide('grobrax', 'ArrowDown ArrowRight Enter', midway),
  'guide-rules': guide('daily', 'KeyI'),
  'guide-locked': guide('cosmic', '', (ui) => delete ui.game!.state.flags.quov_open),
  'guide-worlds': guide('cosmic', 'ArrowDown', addTestRuns),
  'guide-challenges': guide('treasure', '', addTestStars),
} satisfies Looks
