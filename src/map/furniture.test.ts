import { expect, test } from 'vitest'
import '../rules.ts'
import { Game } from '../world/game.ts'
import type { Dir } from '../world/map-def.ts'
import './furniture.ts'
import { placePlayer } from '../world/field/loading.ts'

test.each<[name: string, map: string, flag: string, hint: string, places: [number, number, Dir][]]>([
  [
    'the bed of the hotel, from its foot and from its far side',
    'j_hotel',
    'leaf_torn',
    'Кровать',
    [
      [11, 5, 'up'],
      [12, 3, 'left'],
    ],
  ],
  [
    'the main console, from both ends',
    'vo_control',
    '',
    'Главный пульт',
    [
      [19, 5, 'up'],
      [20, 5, 'up'],
    ],
  ],
  [
    'the elixir furnace, from behind',
    'lf_alchemy',
    '',
    'Печь эликсира',
    [
      [25, 34, 'up'],
      [24, 26, 'right'],
    ],
  ],
])('a thing of several tiles answers from every side: %s', (_, map, flag, hint, places) => {
  const game = new Game({ seed: 1 })
  game.loadMap(map, null, { silent: true })
  if (flag) game.state.flags[flag] = true
  for (const [x, y, dir] of places) {
    placePlayer(game, x, y)
    game.player.dir = dir
    expect([game.player, game.actable()]).toMatchObject([{ x, y }, { def: { hint } }])
  }
})

test('whoever stands behind a counter is spoken to from anywhere before it', () => {
  const game = new Game({ seed: 1 })
  game.loadMap('lf_haven', null, { silent: true })
  const whom = [42, 44, 47, 48].map((x) => {
    placePlayer(game, x, 19)
    game.player.dir = 'up'
    const ent = game.actable()
    return ent?.kind === 'npc' && ent.def.who
  })
  expect(whom).toEqual(['taiplo', 'taiplo', 'taiplo', false])
})
