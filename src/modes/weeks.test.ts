/*
 * Checks that records which renew themselves with time change the saved state without counting as
 * progress of the player. Each case looks at its record, moves a hand-driven clock on and looks
 * again, comparing the raw state and what progressOf makes of it.
 */
import { expect, test } from 'vitest'
import '../rules.ts'
import { Game } from '../world/game.ts'
import { progressOf } from '../world/saves/reading.ts'
import { hd } from './hd/run/record.ts'
import { vuskShop } from './vusk/shop.ts'
import { yurmMeta } from './yurm/meta/record.ts'

// Each row pairs a name for the test's title with a function that merely looks at a record.
// Looking is enough to renew it, so no timer is needed.
test.each([
  ['arena', hd],
  ['auto-chess', yurmMeta],
  ['shop of the memory challenge', (game: Game) => vuskShop(game, 'cones')],
])('a new time in the %s is no progress', (_where, look) => {
  let now = 0
  // The clock reads the variable at each call, so raising it later moves time for the game that
  // already exists.
  const game = new Game({ seed: 1, clock: () => now })
  const looked = (): [stored: string, progress: string] => {
    look(game)
    return [JSON.stringify(game.state), progressOf(game.state)]
  }
  const [stored, progress] = looked()
  // 42 days, the length of a shop period in TUN.shopDays, so that the shop turns as well as the
  // shorter weeks.
  now += 42 * 24 * 3_600_000
  const later = looked()
  // Without this the next check could pass simply because nothing had been renewed.
  expect(later[0]).not.toBe(stored)
  expect(later[1]).toBe(progress)
})
