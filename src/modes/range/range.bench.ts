// A batch as players ask for it: four heroes, two waves, a hundred battles.
import type { Benches } from '../../bench.ts'
import { Game } from '../../world/game.ts'
import { rangeBatchOne, rangeBatchStart } from './batch.ts'
import { rangeLoadSet } from './catalog.ts'
import { rangeOf } from './record.ts'
import { rangeOwnToggle, rangeUseOwn } from './team.ts'

/**
 * Serves both as the size of the job and as the number of functions returned, so each function has
 * a battle of the job to run.
 */
const BATTLES = 100

export default {
  'training range, a battle of a batch': () => {
    const game = new Game({ seed: 1 })
    for (const kit of ['dashas', 'veklaith', 'vaiho', 'flyhusi']) rangeOwnToggle(game, `trial:${kit}`)
    rangeUseOwn(game)
    rangeLoadSet(game, 'doomsday')
    // Comes after the set is loaded, because it overwrites the levels of the loaded rows.
    for (const wave of rangeOf(game).waves) for (const row of wave) row.lvl = 80
    const job = rangeBatchStart(game, BATTLES, 1)!
    // The functions share one job, so the set-up above is not repeated for each battle.
    return Array.from({ length: BATTLES }, () => () => rangeBatchOne(game, job))
  },
} satisfies Benches
