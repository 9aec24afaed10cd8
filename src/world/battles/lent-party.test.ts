import { expect, test } from 'vitest'
import '../../rules.ts'
import { decideBattle } from '../../battle/turns/ending.ts'
import { Game } from '../game.ts'
import { newRosterEntry } from '../state.ts'
import { retryBattle } from './ending.ts'
import { lentSpecs } from './lent-party.ts'

test('a lent party has the level of the own one, which guests do not change, and the hero keeps name and form', () => {
  const game = new Game({ seed: 1 })
  const { state } = game
  Object.assign(state, { name: 'Икт', party: ['grobrax', 'dashas'] })
  const levels = (...lvls: number[]): void => {
    state.party.forEach((key, i) => {
      state.roster[key] = { ...newRosterEntry(), lvl: lvls[i] }
    })
  }
  const lent = () => lentSpecs(game, { min: 40, heroes: ['zhiragan', 'grobrax'] })
  levels(30, 40)
  expect(lent().map(({ lvl }) => lvl)).toEqual([40, 40])
  levels(52, 53)
  state.guest = { party: state.party, added: [] }
  state.party = ['veklaith']
  state.roster.veklaith = newRosterEntry()
  expect(lent()).toMatchObject([
    { key: 'trial:zhiragan', lvl: 53, trial: true, eid: 0 },
    { charId: game.kitOf('grobrax'), name: 'Икт', lvl: 53 },
  ])
})

test('the encounter hands its script and its party to the battle, again after a defeat', () => {
  const game = new Game({ seed: 1 })
  const ids = () => [game.battle?.script?.must, ...(game.battle?.allies.map(({ charId }) => charId) ?? [])]
  const battle = game.startBattle({ kind: 'scene', encId: 'lf_lieutenant' })
  const first = ids()
  battle.start()
  decideBattle(battle, false)
  game.endBattle()
  retryBattle(game)
  expect([first, ids()]).toEqual([first, ['drefledux', 'drefledux', 'zhiragan', game.kitOf('grobrax')]])
})
