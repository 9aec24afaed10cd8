/*
 * Checks the channel's keys, its contract and the choice of a card through the real game rules,
 * which the import of rules.ts puts in place. The key tests steer a `Game` by its clock and read
 * the outcome from its state, and `watch` plays the broadcast as a player would.
 */
import { expect, test } from 'vitest'
import '../../rules.ts'
import { BANNERS } from '../../core/content/banners.ts'
import { Game } from '../../world/game.ts'
import { buyRumor } from '../../world/shops/rumors.ts'
import { arcanaOf } from './arcana.ts'
import { midnightState, signContract } from './keys.ts'

/**
 * Months count from 0 here, so 4 is May, which is why the saved days below read 2024-5.
 */
const at = (day: number, hour: number, minute = 0): number => new Date(2024, 4, day, hour, minute).getTime()

/** Uses the train's screen to the end of its scene; returns how many lines were said. */
function watch(game: Game): number {
  let lines = 0
  game.runScript('exp_broadcast')
  for (; game.pending; lines++) game.resume()
  return lines
}

// The move from 3:59 to 4:00 on one date brings a second key, so the day turns at four. The loop
// then tries 14 more days, of which 8 still pay. A visit without a key must say as many lines as
// `usual`, counted before the rumour was bought.
test('once the rumour is bought the screen gives a key a day, ten in all', () => {
  let now = at(5, 3, 59)
  const game = new Game({ clock: () => now })
  const keys = () => game.state.inv.items.vkey ?? 0
  const usual = watch(game)
  expect(keys()).toBe(0)
  game.state.credits = 1200
  expect(buyRumor(game, 'rumor_midnight')).toBe(true)
  expect([watch(game), keys()]).toEqual([4, 1])
  expect([watch(game), keys()]).toEqual([usual, 1])
  now = at(5, 4)
  expect([watch(game), keys()]).toEqual([2, 2])
  for (let day = 6; day < 20; day++) {
    now = at(day, 12)
    watch(game)
  }
  expect(keys()).toBe(10)
})

test.each([
  ['2024-5-6', false],
  ['2024-5-6 2024-5-5', false],
  ['2024-5-5 2024-5-6', true],
])('the last key decides alone, also where a save names earlier ones behind it: %s', (day, ready) => {
  const game = new Game({ clock: () => at(6, 12), state: { flags: { rumor_midnight: true }, midnight: { n: 2, day } } })
  expect(game.cond('%midnight')).toBe(ready)
})

// The last value checks that the caller's reward object still holds 2, as `give` builds a new pack
// and does not raise the count in place.
test('a midnight reward is one claim and one key on top of what else it holds', () => {
  const game = new Game()
  const reward = { midnight: true, items: { vkey: 2 } }
  game.give(reward)
  expect([game.state.inv.items.vkey, midnightState(game).n, reward.items.vkey]).toEqual([3, 1, 2])
})

test('the contract pays once', () => {
  const game = new Game()
  expect([signContract(game), signContract(game), game.state.inv.items.vkey]).toEqual([true, false, 1])
})

// Both fields have the wrong type, and the record falls back to zero keys and no day, which leaves
// a key ready.
test('a broken count in a save does not close the channel', () => {
  const state = { ...new Game().state, flags: { rumor_midnight: true }, midnight: { n: 'many', day: 7 } }
  const game = new Game({ state: state as never })
  expect([midnightState(game), game.cond('%midnight')]).toEqual([{ n: 0, day: null }, true])
})

test("a hero's card is that of the banner, of the table or of the cone's Path", () => {
  for (const [hero, { arcana }] of Object.entries(BANNERS.mid.stars!)) expect(arcanaOf(hero)).toBe(arcana)
  expect([arcanaOf('dashas', 'thread'), arcanaOf('grobrax', 'thread'), arcanaOf(undefined, 'thread'), arcanaOf()]).toEqual([
    17, 0, 7, 0,
  ])
})
