import { expect, test } from 'vitest'
import '../rules.ts'
import { richGame, richState } from './test-rich-save.ts'

test('the rich save is a sound one: loading takes nothing from it and starts no scene', () => {
  const { roster, inv, party, map } = richState()
  const game = richGame()
  expect(game.state).toMatchObject({ roster, inv, party, map })
  expect(game.busy()).toBe(false)
})
