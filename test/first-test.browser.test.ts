// The errand of Kaiskyn's simulation, played in the real page by somebody who has just left for the train. Pictures lie in
// .look/first-test.
import { expect, test, vi } from 'vitest'
import '../src/load.ts'
import { readSaveFile } from '../src/shell/saves/slot-records.ts'
import { placePlayer } from '../src/world/field/loading.ts'
import { Game } from '../src/world/game.ts'
import { questStep } from '../src/world/quests/current.ts'
import { Diver } from './diver.ts'
import played from './saves/2026-12-26-first-hour.json?raw'
import { sitDown } from './sitting.ts'

const MOST_TURNS = 6000

test('from the platform to the office, through the first test to its credits, and back to Kaiskyn', async () => {
  const errors = vi.spyOn(console, 'error')
  const { ui, player, photo } = sitDown('first-test')
  // The lift stops one floor before the office.
  const diver = new Diver(ui, { ...player.habits, choose: (labels) => Math.max(0, labels.indexOf('Главный пульт')) })
  const game = new Game({ seed: 3, state: readSaveFile(played)?.auto?.state })
  const { state } = game
  // A little training saves the test a second try at its boss.
  for (const hero of Object.values(state.roster)) hero.lvl = 18
  game.loadMap('vo_supply', 'o')
  ui.game = game
  ui.enterField()
  expect([state.quests.quov_beta, state.roster.kaiskyn]).toEqual(['talk', undefined])
  // The player follows the errand's own mark.
  vi.spyOn(game, 'objTarget').mockImplementation(() => {
    const [map, mark] = (questStep(game, 'quov_beta').at ?? '').split(':')
    return map ? ({ map, mark } as ReturnType<Game['objTarget']>) : null
  })

  let shown = ''
  for (let turn = 0; turn < MOST_TURNS && (state.quests.quov_beta !== 'done' || game.busy()); turn++) {
    // The machine stands beside its mark.
    if (state.quests.quov_beta === 'enter' && !game.busy() && !state.quov && game.map.id === 'vo_office') {
      placePlayer(game, 10, 5)
      diver.press('ArrowUp')
      diver.press('Space')
    } else diver.turn()
    const scene = [state.quov?.d ?? game.map.id, game.script?.name ?? ui.mode, ui.top()?.name ?? '']
      .join('-')
      .replaceAll(' ', '-')
    if (scene === shown) continue
    shown = scene
    diver.habits.pass(0.6)
    await photo(scene)
  }
  expect(state.quests.quov_beta).toBe('done')
  expect([state.quovPaths, state.flags.quov_open, !!state.roster.kaiskyn, game.map.id]).toEqual([
    ['glaiqua', 'vagren'],
    true,
    true,
    'vo_office',
  ])
  expect(errors.mock.calls).toEqual([])
})
