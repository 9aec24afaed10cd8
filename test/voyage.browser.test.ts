// The first missions of the ship-city, played in the real page by somebody who has finished the snow planet. Pictures lie in
// .look/voyage.
import { expect, test, vi } from 'vitest'
import { ascPhase } from '../src/core/growth.ts'
import { readSaveFile } from '../src/shell/saves/store.ts'
import { Game } from '../src/world/game.ts'
import played from './saves/2026-12-26-snow-planet.json?raw'
import { sitDown } from './sitting.ts'

/** The party is far too strong for the fights: long-way.test.ts has those. */
const LEVEL = 60
const MOST_SECONDS = 60 * 60

test('the tracked mission leads from the sofa to the fair', { timeout: 300_000 }, async () => {
  const errors = vi.spyOn(console, 'error')
  const { ui, playTo } = sitDown('voyage')
  const game = new Game({ seed: 1, state: readSaveFile(played)?.auto?.state })
  for (const hero of Object.values(game.state.roster)) Object.assign(hero, { lvl: LEVEL, asc: ascPhase(LEVEL) })
  game.rest()
  ui.game = game
  ui.enterField()
  game.travel(game.destinations().find(({ map }) => map === 'express')!)
  game.trackMission('grethax_q1')
  vi.spyOn(game, 'objTarget').mockImplementation(() => game.questTarget() as ReturnType<Game['objTarget']>)
  await playTo('lf_haven_in', MOST_SECONDS)
  expect(game.state.flags.lf_haven_in, game.missionTracked()?.text).toBe(true)
  expect(errors.mock.calls).toEqual([])
})
