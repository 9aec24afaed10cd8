/*
 * Opens the train's screens the way a player does, by running a script, and checks what keys and
 * clicks then do to the game. `use` starts each screen from a fresh rich save, and the tests read
 * the result from the game state, the top screen, the toasts and the requested music. All of them
 * share one `page`, whose game `use` replaces. Leaving a screen matters as much as opening it:
 * several tests end by checking that the game is no longer busy.
 */
import { expect, test, vi } from 'vitest'
import '../../load.ts'
import { RECORDS } from '../../core/content/records.ts'
import { setLang } from '../../core/english/switch.ts'
import { useUi } from '../../shell/test-ui.ts'
import type { Game } from '../../world/game.ts'
import { richGame } from '../../world/test-rich-save.ts'
import { hidreskanGive, hidreskanInScenes, hidreskanWorn } from './coatroom/outfits.ts'
import { lengthText } from './phonograph/items.ts'

const page = useUi()

/** Uses a thing in the train, and reads on until its screen is open. */
function use(script: string, prepare?: (game: Game) => void): Game {
  const game = richGame()
  page.ui.game = game
  page.ui.enterField()
  // Comes before the script, so that the script already sees the changed state, such as a given
  // outfit or a foreign game.
  prepare?.(game)
  game.runScript(script)
  // Ends at the first pending thing that is not speech, or when nothing is pending, as with the
  // guest who is turned away.
  while (game.pending?.type === 'say') game.resume()
  page.ui.syncPending(0)
  return game
}

test('the length of a record comes in when its file is read', async () => {
  const learned = vi.fn()
  // The first call has no length yet and returns an empty text, but it starts the reading and
  // calls `learned` later. The same call then gives '1:21'.
  expect(lengthText('lullaby', learned)).toBe('')
  await expect.poll(() => learned).toHaveBeenCalled()
  expect(lengthText('lullaby', learned)).toBe('1:21')
})

test.each([
  ['exp_phono', 'phonograph'],
  ['exp_guestbook', 'guest book'],
  ['exp_photowall', 'photo wall'],
  ['exp_coatroom', 'coatroom'],
])('%s opens the %s, and leaving it frees the hero', (script, screen) => {
  const game = use(script)
  expect(page.ui.top()?.name).toBe(screen)
  page.press('Escape')
  expect([page.ui.top(), game.busy()]).toEqual([undefined, false])
})

test('the booth opens on the first ticket that waits, and says why it refuses', () => {
  // At level 4 with ticket 2 claimed, tickets 3 and 4 are waiting, so the booth should open on 3.
  const game = use('hidreskan_talk', ({ state }) =>
    Object.assign(state, { tl: { lvl: 4, exp: 0 }, tlGot: [2], flags: { pc_rewards_done: true } }),
  )
  page.press('ArrowDown Enter')
  page.ui.syncPending(0)
  // The first Enter claims ticket 3, and the second meets the same ticket again and gets the
  // refusal.
  page.press('Enter Enter')
  expect([game.state.tlGot, page.toasts().at(-1)]).toEqual([[2, 3], 'Этот билет уже погашен.'])
  page.press('ArrowRight Enter')
  expect(page.toasts().at(-1)).toBe('Нужен уровень Rarorezo 10.')
  page.click(100, 425)
  page.press('Escape')
  expect([game.state.tlGot, game.busy()]).toEqual([[2, 3, 4], false])
})

test('a record that is only listened to stops with the screen; one that is put on stays', () => {
  const game = use('exp_phono')
  const music = vi.spyOn(page.ui.audio, 'music')
  page.press('ArrowUp ArrowRight Space ArrowDown Enter')
  // The record that is put on is still 'station' while 'threat' sounds, so listening alone must
  // not write to the state. Escape then brings 'station' back.
  expect([game.state.record, music.mock.lastCall?.[0]]).toEqual(['station', 'threat'])
  page.press('Escape')
  expect(music.mock.lastCall?.[0]).toBe('station')
  page.ui.openUi_phono()
  page.press('KeyR')
  // Taking the record off leaves null in the state, for which the music is 'express'.
  expect([game.state.record, music.mock.lastCall?.[0]]).toEqual([null, 'express'])
})

test.each(['en', 'ru'] as const)('what is told of a record fits its four lines: %s', (lang) => {
  const game = use('exp_guestbook')
  setLang(lang)
  // Collects the tracks that run over, so a failure names them. The placeholders are filled before
  // wrapping, as the filled text is what takes up the width.
  expect(RECORDS.flatMap(({ track, text }) => (page.ui.wrap(game.fill(text), 196, 11).length > 4 ? track : []))).toEqual([])
})

test('the conductor puts on only what he owns, and the lower row takes the keys for the switch', () => {
  const game = use('exp_coatroom', (game) => hidreskanGive(game, 'chef'))
  page.press('ArrowRight Enter')
  expect([hidreskanWorn(game), page.toasts().at(-1)]).toEqual(['uniform', 'Награда за приключение «Пластинка наоборот».'])
  // Two steps further lies the owned 'chef', which Enter puts on. In the lower row ArrowLeft moves
  // the switch and not the outfit: scenes go back to 'uniform' while 'chef' stays on.
  page.press('ArrowRight ArrowRight Enter ArrowDown ArrowLeft')
  expect([hidreskanWorn(game), hidreskanInScenes(game)]).toEqual(['chef', 'uniform'])
})

test('a guest is turned away from the coatroom, and the scene goes on', () => {
  const game = use('exp_coatroom', (game) => Object.assign(game, { foreign: true }))
  expect([page.ui.top(), game.busy(), page.toasts().at(-1)]).toEqual([
    undefined,
    false,
    'Наряд проводнику выбирает хозяин Экспресса.',
  ])
})
