import { expect, test } from 'vitest'
import '../../../rules.ts'
import { Game } from '../../game.ts'

test('the coffee pot fills one cup a day', () => {
  let now = Date.UTC(2026, 0, 5, 12)
  const game = new Game({ clock: () => now })
  const cups = () => {
    game.runScript('exp_quainyk_coffee')
    while (game.pending) game.resume()
    return game.state.inv.items.coffee ?? 0
  }
  const first = cups()
  expect([cups(), cups()]).toEqual([first, first])
  now += 24 * 3600_000
  expect([cups(), cups()]).toEqual([first + 1, first + 1])
})
