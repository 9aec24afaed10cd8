// The conductor's errands, played in the real page by somebody who has finished the snow planet. Pictures lie in .look/errands.
import { expect, test, vi } from 'vitest'
import '../src/load.ts'
import { readSaveFile } from '../src/shell/saves/slot-records.ts'
import { chatAlert, chatAuto, chatRecord } from '../src/world/chats/chats.ts'
import { Game } from '../src/world/game.ts'
import { trackMission } from '../src/world/missions/missions.ts'
import { destinations, travel } from '../src/world/travel/travel.ts'
import played from './saves/2026-12-26-snow-planet.json?raw'
import { sitDown } from './sitting.ts'

const MOST_TURNS = 3000

test('each errand comes by a message, and its objective leads on foot to its end', async () => {
  const errors = vi.spyOn(console, 'error')
  const { ui, player, photo } = sitDown('errands')
  const game = new Game({ seed: 1, state: readSaveFile(played)?.auto?.state })
  const { quests } = game.state
  ui.game = game
  ui.enterField()
  // The player follows the mark of the tracked errand.
  vi.spyOn(game, 'objTarget').mockImplementation(() => game.questTarget() as ReturnType<Game['objTarget']>)
  for (const quest of ['pc_rewards', 'pc_disc', 'pc_guests', 'pc_cabins']) {
    while (!quests[quest] && chatAlert(game)) for (const id of Object.keys(chatRecord(game).th)) chatAuto(game, id)
    trackMission(game, quest)
    let shown = ''
    for (let turn = 0; turn < MOST_TURNS && (quests[quest] !== 'done' || game.busy()); turn++) {
      // Between the train and the city one travels by the map.
      const { map = game.map.id } = game.busy() ? {} : (game.objTarget() ?? {})
      const onTrain = map.startsWith('express')
      if (onTrain === game.map.id.startsWith('express')) player.turn()
      else travel(game, destinations(game).find((place) => place.map === (onTrain ? 'express' : 'j_mabreska'))!)
      const screen = game.pending?.type === 'ui' && ui.top()?.name
      if (screen && screen !== shown) await photo(`${quest}-${screen.replace(' ', '-')}`)
      shown = screen || ''
    }
    expect(quests[quest], quest).toBe('done')
    await photo(quest)
  }
  expect(errors.mock.calls).toEqual([])
})
