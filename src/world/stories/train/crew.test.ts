import { expect, test } from 'vitest'
import '../../../rules.ts'
import { QUESTS } from '../../../core/content/quests.ts'
import { Game } from '../../game.ts'
import { playOn } from '../test-story.ts'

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

test.each([
  ['hidreskan_talk', 'pc_rewards', 'talk'],
  ['hidreskan_talk', 'vusk_lights', 'talk'],
  ['quainyk_talk', 'grethax_q1', 'quainyk'],
  ['lablun_talk', 'vusk_lights', 'tell'],
])('%s goes on with %s at "%s", whatever else is under way', (script, quest, step) => {
  const others = ['grethax_q1', 'grethax_veklaith1', 'vusk_lights'].filter((id) => id !== quest)
  const waiting = others.flatMap((id) =>
    Object.keys(QUESTS[id].steps).filter((other) => {
      const game = new Game()
      Object.assign(game.state.flags, { departed: true, exp_lablun: true, ks_land: true })
      game.state.quests = { [id]: other, [quest]: step }
      game.runScript(script)
      playOn(game)
      return game.state.quests[quest] === step
    }),
  )
  expect(waiting).toEqual([])
})
