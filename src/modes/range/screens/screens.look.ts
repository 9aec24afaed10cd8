import { finishBattle } from '../../../battle/screen/outcome.ts'
import { autoStep } from '../../../battle/turns/auto.ts'
import type { Looks } from '../../../look.ts'
import type { UI } from '../../../shell/ui.ts'
import { rich } from '../../../world/test-rich-save.ts'
import { rangeLoadSet } from '../catalog.ts'
import { labelOf } from '../foes.ts'
import { rangeOf } from '../record.ts'
import { rangeSets } from '../sets.ts'
import { rangeMarkSave, rangeSnapshot } from '../setup.ts'
import { rangeOwnToggle, rangeUseOwn } from '../team.ts'
import type { RangeRow } from '../types.ts'
import { openRangeOwn } from './own.ts'
import { openRangeTable, rangeLaunch } from './table.ts'
import { openRangeTeam } from './team.ts'

const ROWS: readonly RangeRow[] = [
  { id: 'doomsday', lvl: 82, hp: 2, weak: ['fire', 'ice', 'imag'], resist: [] },
  { id: 'reaver', lvl: 80, atk: 0.5, immortal: true, act: 'idle' },
  { id: 'hound', lvl: 78, spd: 145, tough: 1_000_000 },
]

function setUp({ game }: UI): void {
  const waves = [ROWS.map((row) => ({ ...row })), [{ id: 'reaver', lvl: 60 }], []]
  Object.assign(rangeOf(game!), { waves, wave: 0 })
}

/** The range with a line-up of its own. */
const range = (play = '', prepare: (ui: UI) => void = () => {}) =>
  rich((ui) => {
    setUp(ui)
    prepare(ui)
    openRangeTable(ui)
  }, `${play} 0.6`.trim())

/** Half of the heroes haven't joined yet; three of them are lent. */
const own = ({ game }: UI): void => {
  const { roster, party } = game!.state
  const strangers = Object.keys(roster).filter((key, i) => i % 2 && !party.includes(key))
  for (const key of strangers) delete roster[key]
  for (const key of strangers.slice(0, 3)) rangeOwnToggle(game!, `trial:${key}`)
  rangeUseOwn(game!)
}

const logged = (ui: UI): void => {
  const game = ui.game!
  const fights = [
    ['win', 5, 123_456],
    ['limit', 10, 65_432],
    ['abort', 2, 1200],
  ] as const
  for (const [i, [kind, cycles, perCycle]] of fights.entries()) {
    rangeOf(game).log.push({
      ...{ kind, cycles, perCycle, total: cycles * perCycle, at: game.now() - 600_000 * i, key: `k${i}` },
      ...{ label: labelOf(rangeOf(game).waves), seed: 123_456_789 + i, edited: i === 1, hacked: i > 0 },
      setup: rangeSnapshot(game),
    })
  }
  rangeMarkSave(game, 0)
  rangeMarkSave(game, 2)
}

/** A screen over the table. */
const over = (open: (ui: UI) => void, play = '') =>
  rich((ui) => {
    setUp(ui)
    openRangeTable(ui)
    open(ui)
  }, `${play} 0.6`.trim())

const fight = (play = '') => over((ui) => rangeLaunch(ui), `6 ${play}`)

/** The report of a fight that went on by itself. */
const report = (change: (ui: UI) => void) =>
  rich((ui) => {
    setUp(ui)
    change(ui)
    const game = ui.game!
    game.rangeFight(7)
    ui.drainGameEvents()
    const battle = game.battle!
    while (!battle.over) autoStep(battle)
    Object.assign(ui.bt!, { intro: 0, queue: [] })
    ui.bt!.chores.now.length = 0
    finishBattle(ui)
  }, '0.6')

export default {
  'range-table': range('ArrowRight*2'),
  'range-empty': range('PageDown*2'),
  'range-fight-tab': range('Tab', (ui) => {
    const set = rangeSets().find(({ field, allyBuff }) => field || allyBuff)!
    rangeLoadSet(ui.game!, set.id)
    rangeOf(ui.game!).cond.seed = 123_456_789
  }),
  'range-hack-tab': range('Tab*2', (ui) => {
    rangeOf(ui.game!).hack.energy = true
  }),
  'range-log': range('KeyL', logged),
  'range-marks': range('KeyL Tab', logged),
  'range-team': over((ui) => {
    own(ui)
    openRangeTeam(ui)
  }),
  'range-own': over((ui) => {
    own(ui)
    openRangeOwn(ui)
  }),
  'range-own-trial': over((ui) => {
    own(ui)
    openRangeOwn(ui)
  }, 'Tab ArrowRight'),
  'range-batch': range('KeyR 8', (ui) => {
    rangeOf(ui.game!).cond.cycles = 3
  }),
  'range-catalog': range('Enter ArrowRight*3 2'),
  'range-sets': range('Enter KeyQ ArrowDown*3 1'),
  'range-battle': fight(),
  'range-pause': fight('Escape'),
  'range-panel': fight('Tab ArrowDown*3'),
  'range-report': report((ui) => {
    rangeOf(ui.game!).cond.cycles = 10
  }),
  'range-report-won': report((ui) => {
    const { waves, hack } = rangeOf(ui.game!)
    for (const row of waves.flat()) Object.assign(row, { lvl: 40, immortal: undefined, tough: undefined })
    hack.energy = true
  }),
} satisfies Looks
