// What people say fits what has been done, whatever came first.
import { expect, test } from 'vitest'
import '../../rules.ts'
import { Game } from '../game.ts'
import { SCRIPTS } from '../tables.ts'
import { answer } from './test-story.ts'

/**
 * Plays scripts in a fresh game whose flags and errand are set by hand, collects the spoken lines,
 * and checks them against what would be untrue in that state. The tests share heard, which repeats
 * the script in one game because a later visit can bring a different line.
 */
const VISITS = 3

/** What is said in some visits to somebody who has these flags and has done this errand. */
function heard(script: string, flags: string, done = ''): string[] {
  // The fixed seed makes two calls comparable, which the last test relies on.
  const game = new Game({ seed: 1 })
  for (const flag of flags.split(' ')) game.state.flags[flag] = true
  if (done) game.state.quests[done] = 'done'
  const said: string[] = []
  for (let visit = 0; visit < VISITS; visit++) {
    game.runScript(script)
    // Two hundred answers are the limit for one visit, so a script that never finishes cannot hang
    // the test.
    for (let i = 0; game.busy() && i < 200; i++) {
      if (game.pending?.type === 'say') said.push(game.pending.text)
      answer(game)
    }
  }
  return said
}

test.each<[script: string, flags: string, done: string, untrue: RegExp]>([
  ['hidreskan_talk', 'queklim_done lf_arrived lf_done', '', /багаж(?!н)|отправлени/i],
  ['exp_broadcast', 'ending lf_arrived', '', /Нам же туда/],
  ['dashas_mood', 'returned finale_open', '', /в инее/],
  ['j_pupil', 'returned finale_open', 'mu_first', /у доски/],
  ['j_labrak', 'returned finale_open', 'mu_first', /Очередь/],
  ['lf_plagyl', 'lf_cloud_in', 'lg_viewer', /семь|ждём/],
  ['lf_plagyl', 'lf_cloud_in lf_done', 'lg_viewer', /семь|ждём/],
  ['lf_catalogue', 'lf_greglair', 'lg_card', /пустое место/],
  ['pc_disc_phono', 'lf_arrived', '', /её отсюда слышно/],
  ['j_stoker', 'lf_sighted', '', /позову/],
])('%s says nothing untrue after %s %s', (script, flags, done, untrue) => {
  const said = heard(script, flags, done)
  // A script that stays silent would pass the next check without proving anything.
  expect(said).not.toEqual([])
  expect(said.filter((text) => untrue.test(text))).toEqual([])
})

test('nobody on the anchored ship says that it sails', () => {
  // Scripts are picked by their prefix, so a new one for the ship is covered as soon as it is
  // registered.
  const said = Object.keys(SCRIPTS).flatMap((id) => (id.startsWith('lf_') ? heard(id, 'lf_arrived grethax_seat_open') : []))
  expect(said.filter((text) => /корабль (?:идёт|поворачивает)|плывёт/.test(text))).toEqual([])
})

test.each([
  ['dashas_mood', 'lf_arrived', 'said_dashas_13', ''],
  ['dashas_mood', 'lf_done', 'said_dashas_15', ''],
  ['j_labrak', 'ending', 'said_j_labrak_3', 'mu_first'],
  ['j_pupil', 'time_done', 'said_j_pupil_1', 'mu_first'],
])('%s goes on after %s where an old save left off', (script, flag, remembered, done) => {
  const [first, next] = heard(script, flag, done)
  expect(first).not.toBe(next)
  // With the first line marked as said, the first visit must open with what was the second line
  // before.
  expect(heard(script, `${flag} ${remembered}`, done)[0]).toBe(next)
})
