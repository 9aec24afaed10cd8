import { expect, test } from 'vitest'
import '../../../rules.ts'
import { ITEMS } from '../../../core/content/items.ts'
import { Game } from '../../../world/game.ts'
import { claimAllLevels, claimLevel, readyLevelCount } from './claims.ts'
import { BOOTH_REWARDS } from './table.ts'

function atLevel(lvl: number, open = true): Game {
  const game = new Game({ seed: 1 })
  game.state.tl = { lvl, exp: 0 }
  if (open) game.state.flags.pc_rewards_done = true
  return game
}

test.each([
  [35, 8000, 'fuel 1, pass 1, exp2 3'],
  [40, 8000, 'fuel 1, pass 1, exp3 3, aether3 10, asc_ecto 6'],
  [41, 9000, 'fuel 1, exp2 4, tracks 1'],
  [70, 11_000, 'fuel 1, pass 1, exp3 6'],
])('the ticket of level %i', (level, credits, items) => {
  const row = BOOTH_REWARDS[level]
  expect([row.credits, Object.entries(row.items!).join(';').replaceAll(',', ' ').replaceAll(';', ', ')]).toEqual([credits, items])
})

test('the whole book pays what it promises, once', () => {
  const game = atLevel(70)
  const before = structuredClone(game.state)
  claimAllLevels(game)
  expect(claimAllLevels(game)).toEqual([])
  const { jade, credits, inv } = game.state
  const gained = (id: string): number => inv.items[id] - (before.inv.items[id] ?? 0)
  expect([jade - before.jade, credits - before.credits, gained('pass'), gained('fuel')]).toEqual([1200, 498_000, 14, 53])
  expect(inv.relics.length - before.inv.relics.length).toBe(14)
  expect(inv.cones.slice(before.inv.cones.length).map(({ id }) => id)).toEqual(['postop'])
  expect(Object.keys(inv.items).filter((id) => !ITEMS[id])).toEqual([])
})

test('nothing is paid by a closed booth, ahead of the level, or to a guest', () => {
  const guest = Object.assign(atLevel(12), { foreign: true })
  expect([
    claimLevel(atLevel(12, false), 5),
    claimLevel(atLevel(12), 13),
    claimLevel(atLevel(12), 1),
    claimLevel(guest, 5),
  ]).toEqual([null, null, null, null])
  expect([readyLevelCount(atLevel(12, false)), readyLevelCount(atLevel(12))]).toEqual([0, 11])
})

test('a save that has read the invitation gets its quest', () => {
  const state = atLevel(5, false).serialize()
  state.chats = { th: { hidreskan_miss: { at: 1, k: 1, n: 9, picks: [0], done: true } }, seq: 1, day: null }
  expect(new Game({ seed: 1, state }).state.quests.pc_rewards).toBe('talk')
  state.quests.pc_rewards = 'done'
  expect(new Game({ seed: 1, state }).state.quests.pc_rewards).toBe('done')
})
