// From the city's gate down to the upper door, played in the real page. Pictures of it lie in .look/way-down.
import { expect, test, vi } from 'vitest'
import { ascPhase } from '../src/core/growth.ts'
import { insideTheGate } from '../src/world/stories/queklim/main/test-gate.ts'
import { sitDown } from './sitting.ts'

/** The page is tried here, with its films and puzzles. The party is far too strong for the fights: long-way.test.ts has those. */
const LEVEL = 60
const MOST_SECONDS = 90 * 60

test('the objective leads on foot from the gate to the upper door', { timeout: 600_000 }, async () => {
  const errors = vi.spyOn(console, 'error')
  const { ui, playTo } = sitDown('way-down')
  const game = insideTheGate()
  for (const hero of Object.values(game.state.roster)) Object.assign(hero, { lvl: LEVEL, asc: ascPhase(LEVEL) })
  game.rest()
  ui.game = game
  ui.enterField()
  await playTo('rivet_done', MOST_SECONDS)
  expect(game.state.flags.rivet_done, game.state.obj).toBe(true)
  expect(errors.mock.calls).toEqual([])
})
