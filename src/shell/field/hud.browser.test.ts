import { expect, test } from 'vitest'
import '../../load.ts'
import { placePlayer } from '../../world/field/loading.ts'
import { Game } from '../../world/game.ts'
import { useUi } from '../test-ui.ts'

const it = useUi()

test('the party makes way where the task lies under it', () => {
  const game = new Game({ seed: 1 })
  it.ui.game = game
  it.ui.mode = 'field'
  game.loadMap('vo_base', null, { silent: true })
  // The blocked door is seven tiles to the right and six up.
  placePlayer(game, 13, 32)
  const card = (obj: string): string => {
    game.state.obj = obj
    it.ui.changed()
    return it.colour(630, 50)
  }
  const away = card('Дойти до лифта')
  expect(card('Пройти через звёздный зал к хранилищу')).not.toBe(away)
})
