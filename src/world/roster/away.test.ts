import { expect, test } from 'vitest'
import '../../rules.ts'
import { Game } from '../game.ts'
import { setGuest } from '../scenes/party.ts'
import { newRosterEntry } from '../state.ts'
import { elsewhere } from './away.ts'

function crew(): Game {
  const game = new Game({ seed: 1 })
  for (const key of ['dashas', 'veklaith', 'vaiho']) game.state.roster[key] = newRosterEntry(10)
  game.state.party = ['grobrax', 'veklaith', 'dashas']
  game.events = []
  return game
}

test('whoever refuses to leave the train is not on the quay, and comes back when they have changed their mind', () => {
  const game = crew()
  const { state } = game
  state.flags.lf_arrived = true
  game.loadMap('lf_cloud')
  expect([state.party, game.events.find(({ t }) => t === 'toast')]).toEqual([
    ['grobrax', 'dashas'],
    { t: 'toast', text: 'Веклайт не выходит из поезда.' },
  ])
  state.flags.lf_q6_done = true
  state.quests.grethax_veklaith1 = 'board'
  game.loadMap('lf_haven')
  expect(state.party).toEqual(['grobrax', 'dashas'])
  state.quests.grethax_veklaith1 = 'yard'
  const stored = new Game({ seed: 1, state: structuredClone(state) })
  expect([stored.state.party, stored.state.away]).toEqual([['grobrax', 'dashas', 'veklaith'], []])
})

test('where the story sends somebody alone, nobody else can come along', () => {
  const game = crew()
  setGuest(game, ['grobrax'], { solo: true })
  expect([elsewhere(game, 'grobrax'), elsewhere(game, 'dashas')]).toEqual([undefined, expect.any(String)])
  setGuest(game, [])
  expect([elsewhere(game, 'dashas'), game.state.party]).toEqual([undefined, ['grobrax', 'veklaith', 'dashas']])
})
