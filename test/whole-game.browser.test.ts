// The whole game, played in the real page from its first line to the last by somebody who has only what it has paid: the station,
// the snow planet, the squad exchange and the ship-city, with draws and growth on the way, and a round of each mode behind its
// own door. Pictures of the way lie in .look/whole-game.
import { expect, test, vi } from 'vitest'
import { sitDown } from './sitting.ts'
import { ROUNDS, Visitor } from './visitor.ts'

/** Each part of the journey by its last flag, and the modes that are tried after it. */
const JOURNEY: readonly { end: string; errand?: string; rounds?: readonly (keyof typeof ROUNDS)[] }[] = [
  { end: 'departed' },
  { end: 'ending', rounds: ['blessing run', 'memory challenge'] },
  { end: 'fm2_done', rounds: ['training range', 'hero defence', 'auto-chess'] },
  { end: 'ks_done', errand: 'ks_' },
  { end: 'lf_haven_talk', rounds: ['score attack'] },
  { end: 'lf_done' },
]

/** Fights that a party may lose that is looked after. */
const MOST_LOSSES = 12

test('a stranger plays from the first line to the last', { timeout: 1_800_000 }, async () => {
  const errors = vi.spyOn(console, 'error')
  const { ui, player, photo, playTo } = sitDown('whole-game', { care: 'keen', paints: 150 })
  player.press('Enter')
  const visitor = new Visitor(ui, player.habits)
  for (const { end, errand = '', rounds = [] } of JOURNEY) {
    visitor.errand = errand
    await playTo(end, visitor)
    // Guests have left again.
    expect(ui.game?.state.party.filter((key) => ui.game?.state.roster[key].guest)).toEqual([])
    for (const mode of rounds) {
      expect(visitor.play(ROUNDS[mode]), mode).toBeTruthy()
      await photo(mode.replace(' ', '-'))
    }
  }
  expect(visitor.losses.length, visitor.losses.join()).toBeLessThanOrEqual(MOST_LOSSES)
  expect(visitor.draws).toBeGreaterThan(10)
  expect(errors.mock.calls).toEqual([])
})
