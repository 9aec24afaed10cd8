import { expect, test } from 'vitest'
import '../../../rules.ts'
import { Game } from '../../../world/game.ts'
import { discAdvance } from './change.ts'

test.each<[what: string, flags: string[], maps: string[], left: number[], disc: number]>([
  [
    'each later world asks once',
    [],
    ['vo_base', 'express', 'j_plains', 'u_mine', 'vo_base', 'j_plains', 'lf_cloud'],
    [0, 0, 1, 0, 0, 0, 2],
    3,
  ],
  ['a world may be skipped', [], ['vo_base', 'lf_cloud'], [0, 1], 3],
  ['the first map of a game never asks', [], ['u_mine'], [0], 2],
  ['an old save knows its disc by the story', ['lf_arrived'], ['vo_base', 'j_plains'], [0, 0], 3],
])('%s', (_, flags, maps, left, disc) => {
  const game = new Game({ seed: 1 })
  for (const flag of flags) game.state.flags[flag] = true
  expect(maps.map((map) => discAdvance(game, map))).toEqual(left)
  expect(game.state.disc).toBe(disc)
})

test('a game that takes the stage for a while changes no disc', () => {
  const game = Object.assign(new Game({ seed: 1 }), { passing: true })
  game.state.disc = 1
  expect([discAdvance(game, 'j_plains'), game.state.disc]).toEqual([0, 1])
})
