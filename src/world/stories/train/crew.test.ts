import { expect, test } from 'vitest'
import '../../../rules.ts'
import { Game } from '../../game.ts'

test.each([
  ['vusk_lights', 'search'],
  ['vusk_lights', 'mirror'],
  ['grethax_q1', 'quainyk'],
  ['grethax_q1', 'veklaith'],
  ['grethax_q1', 'lablun'],
  ['grethax_veklaith1', 'board'],
])('the conductor has a remark about %s at "%s", and then serves as ever', (quest, step) => {
  const game = new Game()
  game.state.quests[quest] = step
  game.runScript('hidreskan_talk')
  while (game.pending?.type === 'say') game.resume()
  expect(game.pending).toMatchObject({ type: 'choice', menu: true })
})
