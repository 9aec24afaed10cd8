import { expect, test } from 'vitest'
import '../rules.ts'
import { Game } from '../world/game.ts'
import { progressOf } from '../world/saves/reading.ts'
import { hd } from './hd/run/record.ts'
import { WEEK_MS } from './rewards.ts'
import { yurmMeta } from './yurm/meta/record.ts'

test.each([
  ['arena', hd],
  ['auto-chess', yurmMeta],
])('a new week in the %s is no progress', (_where, recordOf) => {
  let now = 0
  const game = new Game({ seed: 1, clock: () => now })
  recordOf(game).week.pts = 1
  const before = progressOf(game.state)
  now += WEEK_MS
  expect([recordOf(game).week.pts, progressOf(game.state)]).toEqual([0, before])
})
