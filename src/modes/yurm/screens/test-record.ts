// A player with a long past in the auto-chess, for the scenes and tests of what lies between the runs. No English.
import type { UI } from '../../../shell/ui.ts'
import { ENVS } from '../envs/table.ts'
import { GUIDE, PROFIT } from '../goals/table.ts'
import { ITEMS } from '../items/table.ts'
import { yurmMeta } from '../meta/record.ts'
import { yurmPerks } from '../perks/shop.ts'
import { LINK_BONDS, linkTasks, PERKS } from '../perks/table.ts'
import { yurmClose } from '../run/lifecycle.ts'
import { STRATS } from '../strats/table.ts'
import { BOND_KEYS } from '../tables/bonds.ts'
import { rankIndex } from '../tables/ranks.ts'
import { POOL } from '../tables/units.ts'
import { startRun } from './test-board.ts'

/**
 * In milliseconds.
 */
const MINUTE = 60_000

/** Most of the ids, but not all. */
const most = (ids: readonly string[]): Record<string, 1 | 2> =>
  Object.fromEntries(ids.filter((_, i) => i % 5 < 4).map((id, i) => [id, i % 3 ? 1 : 2]))

/** Twenty runs; rewards of every kind are claimed, wait, and are still to be earned. */
export function veteran(ui: UI): void {
  const game = ui.game!
  // Kept before the loop replaces the clock.
  const now = game.now()
  yurmMeta(game).rank.best = rankIndex(6, 3)
  for (let i = 0; i < 20; i++) {
    // Sets the clock back for each run: the first lies 20 * 700 = 14,000 minutes before now, the
    // last 700.
    game.now = () => now - (20 - i) * 700 * MINUTE
    // The different remainders mix fill, mode and tier. These values are applied last, so they
    // override the tier and health of a full run.
    const run = startRun(ui, i % 3 ? 'full' : 'middling', { mode: i % 4 ? 'standard' : 'quick', tier: i % 7, hp: 20 + 3 * i })
    // The index reaches 57, so the pool needs at least 58 ids. For the first run both keys are the
    // same, and the later 40,000 stands.
    run.dmg = { [POOL[3 * i]]: 90_000, [POOL[i]]: 40_000 }
    run.strats = Object.keys(STRATS)
      .slice(i, i + (i % 6))
      .map((id) => ({ id, q: 'g', plane: 0, at: 0 }))
    // The flag is false for just those runs that are middling.
    yurmClose(game, run, i % 3 > 0)
  }
  // From here on the time stands still at now.
  game.now = () => now
  const record = yurmPerks(game)
  // Must follow the runs, because the opponents seen are gathered from the history in the record.
  // Fields that aren't named here stay.
  Object.assign(record, {
    asc: { pts: 23_450, got: Array.from({ length: 26 }, (_, i) => i + 1) },
    rankGot: [0, 1, 2],
    notes: 347,
    perks: { on: PERKS.filter(({ tab }, i) => tab === 'p' && i % 3 < 2).map(({ id }) => id) },
    seen: {
      strats: most(Object.keys(STRATS)),
      envs: most(Object.keys(ENVS)),
      items: most(Object.keys(ITEMS)),
      kits: most(POOL),
      bonds: most(BOND_KEYS),
      opps: most(record.hist.flatMap(({ rank }) => rank)),
    },
    bank: { got: ['strats0', 'strats1', 'envs0'] },
  })
  Object.assign(record.week, { pts: 11_200, got: [0, 1, 2], dbl: 420 })
  // The bond at place i has those tasks done whose number is below i % 4, so every fourth bond has
  // none from the remainder 0.
  const tasks = LINK_BONDS.flatMap((bond, i) =>
    linkTasks(bond).map((task) => ({ key: `${bond}:${task.i}`, done: task.i < i % 4 })),
  )
  const done = tasks.filter((task) => task.done).map(({ key }) => key)
  // Every second finished task is claimed, and the others wait.
  record.links = { done, got: done.filter((_, i) => i % 2) }
  // Guide tasks are known by their places, chapter and task, as in '0:2'. Nine are done and seven
  // claimed, so two wait.
  const guide = GUIDE.flatMap((chapter, at) => chapter.tasks.map((_, i) => `${at}:${i}`))
  // Of each three, the first is claimed, the second waits and the third is still open.
  const income = PROFIT.flatMap((group) => group.tasks.map(([id]) => id))
  record.goals = {
    cnt: { gold: 1, goldWins: 9, adv3: 1, winStd: 4, encHard: 3, interest: 140, diaCraft: 1 },
    done: guide.slice(0, 9),
    got: guide.slice(0, 7),
    chap: [],
    profit: income.filter((_, i) => i % 3 < 2),
    pgot: income.filter((_, i) => i % 3 < 1),
    applied: 'mine',
  }
  // Twenty runs ask for as many autosaves, which take long.
  game.events = game.events.filter((event) => event.t !== 'autosave')
  // Drained only after the autosaves are filtered out, or they would be carried out here.
  ui.drainGameEvents()
}
