/*
 * Prepares the event's screens, battles and map views in fixed states, each with a `play` string
 * of numbers and keys. Screens that a scene opens get a pending step on a map, pages of the phone
 * start from a rich save whose event progress is rewritten, and fights are adjusted once they are
 * built. The states are written straight into the game, so they need not be reachable in play.
 */
import { fight } from '../../battle/screen/test-scenes.ts'
import type { Looks } from '../../look.ts'
import type { UI } from '../../shell/ui.ts'
import { standing } from '../../world/maps/test-standing.ts'
import { exchangeLearn } from '../../world/other-worlds/baitre/card.ts'
import type { PendingOf } from '../../world/script.ts'
import { rich } from '../../world/test-rich-save.ts'
import { openEvents } from '../phone/events/screen.ts'
import { newEventNotice } from './notice.ts'

const SWAPPED = 'events_note ks_note ks_early ks_signal ks_land ks_met ks_town ks_cards ks_swap'

/** A screen that a scene opens, in the middle of the exchange. */
const inTown = (step: Omit<PendingOf<'ui'>, 'type'>, flags = '', play = '0.3', then?: (ui: UI) => void) => ({
  async show(ui: UI) {
    await standing('ax_guild', 12, 8, `${SWAPPED} ${flags}`).show(ui)
    then?.(ui)
    Object.assign(ui.game!, { pending: { type: 'ui', ...step } })
  },
  play: `0.2 ${play}`,
})

const fought = ({ game }: UI): void => {
  // By the dictionary's definition of efficiency, the first squad loses 21 + 12 + 7 + 4 = 44 of
  // its 84 turns and keeps about 48%. The second loses 1 of 41 and keeps about 98%, a clear
  // contrast for the report.
  game!.state.ks = {
    got: [],
    stats: {
      ax: { fights: 9, turns: 84, miss: 21, fail: 12, collapse: 7, swallow: 4, cover: 31 },
      kz: { fights: 3, turns: 41, miss: 0, fail: 0, collapse: 0, swallow: 1, cover: 6 },
    },
  }
}

const page = (flags: string, got: string[], quests: Record<string, string>, play: string) =>
  rich((ui) => {
    const { state } = ui.game!
    // The rich save brings progress of its own. Old flags and quests of the event are removed
    // before the given ones are set, so a page shows what its arguments say and nothing left over.
    for (const flag of Object.keys(state.flags)) if (flag.startsWith('ks_') || flag === 'queklim_done') delete state.flags[flag]
    // Splitting an empty string yields one empty name, which the test skips.
    for (const flag of flags.split(' ')) if (flag) state.flags[flag] = true
    for (const id of Object.keys(state.quests)) if (id.startsWith('ks_')) delete state.quests[id]
    Object.assign(state.quests, quests)
    state.ks = { got }
    openEvents(ui, 'mivvel')
  }, play)

const SQUAD = ['grorax', 'zibek', 'rageplo', 'grobrax']

export default {
  'exchange-page': page('ks_note ks_early ks_swap ks_i3', ['swap'], { ks_q1: 'done', ks_qa: 'go' }, 'ArrowDown*2 0.2'),
  'exchange-page-closed': page('ks_note', [], {}, 'ArrowUp 0.2'),
  'exchange-page-done': page('ks_note ks_early ks_swap ks_done', ['swap', 'board', 'lovraim'], { ks_q1: 'done' }, '0.2'),
  'exchange-early': page('ks_note', [], {}, 'ArrowUp Enter 0.2'),
  'exchange-notice': rich((ui) => {
    const { state } = ui.game!
    // Every flag but ks_note is kept, so the notice appears in a save where the event has not been
    // announced yet.
    state.flags = Object.fromEntries(Object.entries(state.flags).filter(([flag]) => flag !== 'ks_note'))
    newEventNotice(ui)
  }, '0.2'),
  'exchange-board': inTown({ ui: 'ksboard' }, '', 'ArrowRight 0.2', ({ game }) => {
    Object.assign(game!.state.quests, { ks_qa: 'done', ks_qb: 'hill' })
  }),
  'exchange-rating': inTown({ ui: 'ksrate' }, '', '0.5 Enter 0.4'),
  'exchange-rating-done': inTown({ ui: 'ksrate' }, '', '0.2 Enter 0.4 Enter 0.3 Enter 0.2'),
  'exchange-card': inTown(
    { ui: 'kscard' },
    'ks_toads ks_blast',
    'ArrowDown 0.2',
    ({ game }) => void exchangeLearn(game!, 'steal'),
  ),
  'exchange-report': inTown({ ui: 'ksreport' }, 'ks_toads ks_blast ks_i1', '0.2', fought),
  'exchange-report-final': inTown({ ui: 'ksreport', final: true }, 'ks_toads ks_blast ks_lake ks_i1 ks_i2 ks_i3', '0.2', fought),
  'exchange-cage': {
    show: fight(SQUAD, { encId: 'ks_lake' }, 40, (ui) => {
      const { ward } = ui.game!.battle!
      // The ward drops to 30% of its health and loses two of its turns, which shows the cage with
      // the fight well under way.
      Object.assign(ward!, { hp: 0.3 * ward!.max, turns: ward!.turns - 2 })
    }),
    play: '2.5',
  },
  'exchange-golem': { show: fight(SQUAD, { encId: 'ks_proto' }, 40), play: '2.5' },
  'exchange-golem-core': {
    show: fight(SQUAD, { encId: 'ks_proto' }, 40, (ui) => {
      // protoInit is set along with the rest, so the golem counts as set up already and its core
      // phase can be shown at once.
      Object.assign(ui.game!.battle!.enemies[0].flags, { protoInit: true, barrier: false, legs: false, coreT: 3 })
    }),
    play: '2.5',
  },
  'carried-mage': standing('ax_town', 26, 22, `${SWAPPED} ks_carry`, 'right'),
  'carried-mage-away': standing('ax_town', 26, 22, `${SWAPPED} ks_carry`, 'up'),
} satisfies Looks
