import type { Looks } from '../../../look.ts'
import { settle } from '../../../screens/relics/domains/test-visits.ts'
import type { UI } from '../../../shell/ui.ts'
import { rich } from '../../../world/test-rich-save.ts'
import { vuskBegin, vuskFight, vuskRun } from '../run.ts'
import { vusk } from '../teams.ts'
import type { VuskClearSummary } from '../types.ts'
import { openVuskClear } from './clear.ts'
import { openVuskRun } from './run.ts'
import { openVuskShop } from './shop.ts'
import { openVuskTeam } from './team.ts'
import { openHall } from './test-hall.ts'

const hall = (cleared: number, play = '', prepare: (ui: UI) => void = () => {}) =>
  rich((ui) => {
    openHall(ui, cleared)
    prepare(ui)
    ui.openVusk()
  }, `${play} 0.4`.trim())

const team = (n: number, play = '') =>
  rich((ui) => {
    openHall(ui, 14)
    openVuskTeam(ui, n)
  }, `${play} 0.4`.trim())

/** A run of stage `n`, with some of it behind the player. */
const run = (n: number, won: number, open: (ui: UI) => void = (ui) => openVuskRun(ui), play = '0.4') =>
  rich((ui) => {
    openHall(ui, 24)
    const game = ui.game!
    vuskBegin(game, n)
    const now = vuskRun(game)!
    for (let i = 0; i < won; i++) {
      now.done[now.node].push(i)
      now.used += 5
    }
    open(ui)
  }, play)

const fight = (ui: UI): void => {
  vuskFight(ui.game!)
  ui.drainGameEvents()
}

const ended = (n: number, won: number, how: 'win' | 'lose', play = '0.4') =>
  run(
    n,
    won,
    (ui) => {
      fight(ui)
      ui.game!.battle!.start()
      settle(ui, how)
    },
    play,
  )

const clear = (summary: Partial<VuskClearSummary>, play = '2') =>
  rich((ui) => {
    openHall(ui, 11)
    const stars = [true, true, false] as VuskClearSummary['stars']
    openVuskClear(ui, { n: 11, left: 19, used: 11, down: 2, stars, fresh: stars, first: true, got: ['1'], ...summary })
  }, play)

const shop = (play = '') =>
  rich((ui) => {
    openHall(ui, 8)
    ui.game!.state.inv.cones = ui.game!.state.inv.cones.filter(({ id }) => id !== 'quid' && id !== 'blink')
    Object.assign(ui.game!.state.inv.items, { lucent: 640, feather: 1130, resin: 0 })
    openVuskShop(ui)
  }, `${play} 0.4`.trim())

export default {
  'memory-hall': hall(7),
  'memory-hall-pair': hall(7, 'ArrowLeft'),
  'memory-hall-nodes': hall(14, 'ArrowLeft'),
  'memory-hall-last': hall(14),
  'memory-hall-first': hall(0),
  'memory-hall-series': hall(15, 'KeyE', (ui) => {
    for (let n = 16; n <= 20; n++) vusk(ui.game!).st[n] = { clear: true, stars: [true, false, true], best: 9 }
  }),
  'memory-hall-end': hall(24, 'KeyE KeyC'),
  'memory-hall-closed': hall(3, 'KeyE', (ui) => delete ui.game!.state.flags.lf_thequenes_done),
  'memory-team': team(3),
  'memory-team-nodes': team(12, 'ArrowDown*2 ArrowRight*3'),
  'memory-run': run(1, 0),
  'memory-run-pair': run(8, 1),
  'memory-run-nodes': run(13, 0),
  'memory-run-last': run(25, 0),
  'memory-battle': run(13, 0, fight, '5'),
  'memory-won': ended(8, 0, 'win'),
  'memory-won-last': ended(8, 1, 'win'),
  'memory-lost': ended(8, 0, 'lose'),
  'memory-clear': clear({}),
  'memory-clear-again': clear({ n: 15, first: false, got: [], fresh: [false, false, true], stars: [true, true, true] }),
  'memory-shop': shop('ArrowRight'),
  'memory-shop-deep': shop('ArrowDown*3'),
  'memory-shop-jokes': shop('KeyE ArrowDown ArrowRight*3'),
} satisfies Looks
