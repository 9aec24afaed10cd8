// The first hour and what follows, played in the real page from the title to the city on the snow planet. Pictures of it lie in
// .look/first-hour.
import { expect, test, vi } from 'vitest'
import { sitDown } from './sitting.ts'

/** Longer than any good player needs, in seconds of the game. */
const MOST_SECONDS = 50 * 60

test('a stranger finds the way from the first line to the train, and on through the gate of the city', {
  timeout: 300_000,
}, async () => {
  const errors = vi.spyOn(console, 'error')
  const { ui, player, playTo } = sitDown('first-hour')
  player.press('Enter')
  const game = ui.game!
  for (const goal of ['departed', 'mabreska_intro']) {
    await playTo(goal, MOST_SECONDS)
    expect(game.state.flags[goal], game.state.obj).toBe(true)
    // Guests have left again.
    expect(game.state.party).toEqual(['grobrax', 'dashas', 'veklaith'])
  }
  expect(errors.mock.calls).toEqual([])
})
