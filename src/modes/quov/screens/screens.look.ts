import { inRussian } from '../../../core/english/switch.ts'
import type { Looks } from '../../../look.ts'
import { settle } from '../../../screens/relics/domains/test-visits.ts'
import type { UI } from '../../../shell/ui.ts'
import { placePlayer } from '../../../world/field/loading.ts'
import { rich } from '../../../world/test-rich-save.ts'
import { quovEncounter } from '../battles.ts'
import { quovEnter } from '../domains.ts'
import { quovComplete, quovFail } from '../end.ts'
import { quovAddCurio } from '../offers.ts'
import { BLESSINGS, CURIOS } from '../tables.ts'
import { openQuovBless } from './bless-choice.ts'
import { openQuovCurio } from './curio-choice.ts'
import { openQuovEnhance } from './enhance.ts'
import { openQuovShop } from './shop.ts'
import { openQuovRun } from './status.ts'
import { openQuovTerminal } from './terminal/terminal.ts'
import { beginRun, openMode, type TestRun } from './test-runs.ts'

const nothing = (): void => {}

const terminal = (play = '', cleared = 1, prepare: (ui: UI) => void = nothing) =>
  rich((ui) => {
    openMode(ui, cleared, ['glaiqua', 'vagren', 'glaiklor', 'sasil'])
    prepare(ui)
    openQuovTerminal(ui, nothing)
  }, `${play} 0.2`.trim())

const run = (open: (ui: UI) => void = nothing, play = '', how?: TestRun) =>
  rich((ui) => {
    beginRun(ui, how)
    open(ui)
  }, `${play} 0.3`.trim())

const offer = (ui: UI, ...places: number[]): void =>
  openQuovBless(ui, { type: 'ui', ui: 'quov_bless', why: 'Победа в бою', opts: places.map((i) => BLESSINGS.at(i)!.id) })

/** A battle with the domain's guard, at its end. */
const battle = (how: 'win' | 'lose', play = '', test?: TestRun) =>
  run(
    (ui) => {
      const game = ui.game!
      const guard = game.map.ents.find((ent) => ent.kind === 'enemy' && ent.ch === '1')
      if (guard?.kind === 'enemy') quovEncounter(game, guard)
      ui.drainGameEvents()
      settle(ui, how)
    },
    play,
    test,
  )

const scene = (name: string, play = '') =>
  run((ui) => {
    ui.game!.runScript(name)
  }, play)

export default {
  'run-terminal': terminal(),
  'run-terminal-closed': terminal('ArrowDown', 1, (ui) => delete ui.game!.state.flags.first_tresodrun),
  'run-terminal-claims': terminal('ArrowUp', 2, (ui) => {
    ui.game!.state.quovClaims = [
      { world: 1, sets: [{ set: 'station', rl: 3 }] },
      { world: 2, sets: [{ set: 'station', rl: 6 }] },
    ]
  }),
  'run-terminal-path': terminal('Enter ArrowRight'),
  'run-terminal-path-closed': terminal('Enter ArrowRight*2'),
  'run-terminal-team': terminal('Enter Enter'),
  'run-blessings': run((ui) => offer(ui, -1, -8, -15), 'ArrowRight'),
  'run-blessings-words': run((ui) => {
    const words = BLESSINGS.flatMap(({ text }, i) => (/Дрожь|Распад/.test(inRussian(text[0])) ? [i] : []))
    offer(ui, ...words.slice(1, 4))
  }, 'ArrowRight'),
  'run-blessings-two': run((ui) => {
    quovAddCurio(ui.game!, CURIOS.find((curio) => curio.run?.twoPicks)!.id)
    offer(ui, -2, 14, 22)
  }, 'Enter ArrowRight'),
  'run-curios': run(
    (ui) =>
      openQuovCurio(ui, {
        type: 'ui',
        ui: 'quov_curio',
        why: 'Награда за элиту',
        opts: CURIOS.slice(-9, -6).map(({ id }) => id),
      }),
    'ArrowRight',
  ),
  'run-shop': run((ui) => openQuovShop(ui, { type: 'ui', ui: 'quov_shop' }, nothing), 'ArrowDown*2', { domain: 4 }),
  'run-shop-last': run(
    (ui) => {
      ui.game!.state.quov!.bank = 120
      openQuovShop(ui, { type: 'ui', ui: 'quov_shop' }, nothing)
    },
    'ArrowUp',
    { domain: 9 },
  ),
  'run-enhance': run((ui) => openQuovEnhance(ui, { type: 'ui', ui: 'quov_enhance' }, nothing), 'ArrowDown', {
    domain: 9,
    blessings: 18,
  }),
  'run-enhance-none': run((ui) => openQuovEnhance(ui, { type: 'ui', ui: 'quov_enhance' }, nothing), '', { blessings: 0 }),
  'run-status': run(openQuovRun, 'ArrowDown', { domain: 5, blessings: 14 }),
  'run-status-curios': run(openQuovRun, 'ArrowRight ArrowDown', { domain: 5, curios: 12 }),
  'run-status-start': run(openQuovRun, '', { world: 1, path: 'glaiqua', blessings: 0, curios: 0 }),
  'run-leave': run(openQuovRun, 'KeyX'),
  'run-won': run(
    (ui) => {
      quovComplete(ui.game!, true)
    },
    '',
    { domain: 10, blessings: 20, curios: 11 },
  ),
  'run-won-waiting': run(
    (ui) => {
      ui.game!.state.flags.quov_clear_1 = true
      ui.game!.state.power = 0
      quovComplete(ui.game!, true)
    },
    '',
    { world: 1, path: 'glaiqua', domain: 6 },
  ),
  'run-won-full': run(
    (ui) => {
      const { state } = ui.game!
      state.flags.quov_clear_1 = true
      state.power = 0
      state.quovClaims = [1, 1, 1].map((world) => ({ world, sets: [{ set: 'station', rl: 3 }] }))
      quovComplete(ui.game!, true)
    },
    '',
    { world: 1, path: 'glaiqua', domain: 6 },
  ),
  'run-lost': run((ui) => void quovFail(ui.game!), '', { domain: 2 }),
  'run-field': run(undefined, '', { blessings: 12 }),
  'run-field-open': run(
    (ui) => {
      ui.game!.state.quov!.dom.cleared = true
    },
    '',
    { domain: 7 },
  ),
  'run-field-event': run((ui) => {
    const game = ui.game!
    while (game.state.quov!.dom.event !== 'sea') quovEnter(game, 'event')
    const frame = game.map.ents.find(({ kind }) => kind === 'quov_frame')!
    placePlayer(game, frame.x, frame.y + 2)
    ui.drainGameEvents()
    ui.banner = undefined
    ui.toasts = []
  }),
  'run-aeon': scene('quov_aeon_sasil', '1'),
  'run-event': scene('quov_ev_sea', '1'),
  'run-battle-won': battle('win'),
  'run-battle-lost': battle('lose'),
  'run-field-rest': run(undefined, '', { domain: 4 }),
} satisfies Looks
