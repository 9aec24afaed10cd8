// What people say fits what has been done, whatever came first.
import { expect, test } from 'vitest'
import '../../rules.ts'
import { Game } from '../game.ts'
import { answer } from './test-story.ts'

const VISITS = 3

test.each<[script: string, flags: string, done: string, untrue: RegExp]>([
  ['hidreskan_talk', 'queklim_done lf_arrived lf_done', '', /багаж(?!н)|отправлени/i],
  ['exp_broadcast', 'ending lf_arrived', '', /Нам же туда/],
  ['dashas_mood', 'returned finale_open', '', /в инее/],
  ['j_pupil', 'returned finale_open', 'mu_first', /у доски/],
  ['j_labrak', 'returned finale_open', 'mu_first', /Очередь/],
  ['lf_plagyl', 'lf_cloud_in', 'lg_viewer', /семь|ждём/],
  ['lf_plagyl', 'lf_cloud_in lf_done', 'lg_viewer', /семь|ждём/],
  ['lf_catalogue', 'lf_greglair', 'lg_card', /пустое место/],
])('%s says nothing untrue after %s %s', (script, flags, done, untrue) => {
  const game = new Game({ seed: 1 })
  for (const flag of flags.split(' ')) game.state.flags[flag] = true
  if (done) game.state.quests[done] = 'done'
  const said: string[] = []
  for (let visit = 0; visit < VISITS; visit++) {
    game.runScript(script)
    for (let i = 0; game.busy() && i < 200; i++) {
      if (game.pending?.type === 'say') said.push(game.pending.text)
      answer(game)
    }
  }
  expect(said).not.toEqual([])
  expect(said.filter((text) => untrue.test(text))).toEqual([])
})
