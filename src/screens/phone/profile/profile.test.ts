/*
 * Checks the player's card from end to end: what the setters accept, how slots and the avatar
 * fill, what the log keeps, which texts stay Russian, and how a broken save is mended. A test
 * starts from a fresh game with a fixed seed or calls the text functions directly. The tests share
 * the content tables and the language setting, so made-up encounters are added through useRows and
 * a switch of language is undone at the end of its test.
 */
import { expect, onTestFinished, test } from 'vitest'
import '../../../rules.ts'
import { ENCOUNTERS } from '../../../core/content/encounters.ts'
import { ENEMIES } from '../../../core/content/foes.ts'
import { CHARS } from '../../../core/content/heroes.ts'
import { setLang } from '../../../core/english/switch.ts'
import { Game } from '../../../world/game.ts'
import { playerProfile, profileLogText, profileNote, profileYurmWin } from '../../../world/profile/log.ts'
import { useRows } from '../../../world/test-rows.ts'
import {
  profileAvatar,
  profileSlots,
  setProfileAvatar,
  setProfileBday,
  setProfileName,
  setProfileSign,
  setProfileSlot,
} from './card.ts'
import { profileCollections, profileMerits } from './summaries.ts'

/**
 * Foes are picked by their boss mark and not by id, so the tests survive a change of the table as
 * long as it holds two bosses and one common foe.
 */
const [BOSS, OTHER_BOSS] = Object.keys(ENEMIES).filter((id) => ENEMIES[id].boss)
const MINION = Object.keys(ENEMIES).find((id) => !ENEMIES[id].boss)
// The boss stands last in t_list, t_waves has a different boss in each wave, and t_none has no
// boss at all: the three cases of naming a victory.
useRows(ENCOUNTERS, {
  t_list: { enemies: [`${MINION}:1`, `${BOSS}:1`] },
  t_waves: { waves: [[`${BOSS}:1`], [`${MINION}:1`, `${OTHER_BOSS}:1`]] },
  t_none: { enemies: [`${MINION}:1`] },
})

const newGame = () => new Game({ seed: 1 })

// Blanks shrink to one, the direction mark and the null character go, and thirty stacked accents
// become one. Twelve emoji pass although their string length is 24, so the limit of 12 counts
// characters as seen. A zero-width space alone counts as empty.
test.each([
  ['  А \n\t б ', 'А б'],
  ['\u202eАня\u0000', 'Аня'],
  [`Я${'\u0301'.repeat(30)}`, 'Я\u0301'],
  ['😀'.repeat(12), '😀'.repeat(12)],
  ['я'.repeat(13), 'Имя длиннее 12 знаков.'],
  [' \u200b ', 'Имя не может быть пустым.'],
])('the name %j', (typed, outcome) => {
  const game = newGame()
  const { ok, text } = setProfileName(game, typed)
  expect(ok ? game.state.name : text).toBe(outcome)
  // A refused name must leave the default one in place.
  if (!ok) expect(game.state.name).toBe('Дитрон')
})

test('a signature and a birthday are kept only when they fit', () => {
  const game = newGame()
  // An empty signature is allowed. The refused one of 41 must not replace the 40 signs saved
  // before it, which is checked below.
  expect([0, 40, 41].map((n) => setProfileSign(game, 'ш'.repeat(n)).ok)).toEqual([true, true, false])
  // Day comes before month. No year is asked, so 29 February is good, while 31 April, month 13 and
  // day 0 are not.
  const dates = ['29.2', '31.4', '1.13', '0.1'].map((date) => date.split('.').map(Number))
  expect(dates.map(([d, m]) => setProfileBday(game, d, m))).toEqual([true, false, false, false])
  expect(playerProfile(game)).toMatchObject({ sign: 'ш'.repeat(40), bday: { d: 29, m: 2 } })
  // Without a day and a month the birthday is cleared.
  setProfileBday(game)
  expect(playerProfile(game).bday).toBeNull()
})

test('a hero stands in one slot only, and one who left leaves it empty', () => {
  const game = newGame()
  for (const id of ['dashas', 'veklaith', 'lablun']) game.addChar(id)
  // No slot has been set yet, so show starts from the party in its order.
  game.state.party = ['lablun', 'grobrax', 'dashas']
  // The first call fails because vaiho is not in the roster, the second because show has three
  // slots, 0 to 2.
  expect(setProfileSlot(game, 'show', 0, 'vaiho')).toBe(false)
  expect(setProfileSlot(game, 'show', 3, 'dashas')).toBe(false)
  setProfileSlot(game, 'show', 1, 'veklaith')
  setProfileAvatar(game, 'dashas')
  delete game.state.roster.dashas
  // veklaith took slot 1 from grobrax, who now stands in comp. The slot of dashas stays null
  // instead of closing up.
  expect(profileSlots(game)).toEqual({ show: ['lablun', 'veklaith', null], comp: ['grobrax', null, null, null, null] })
  expect(profileAvatar(game)).toBe('lablun')
})

test('the log begins with the heroes drawn, notes nothing twice and keeps twenty entries', () => {
  const game = newGame()
  // The fields that don't matter here; id, at and res are given with each draw, and of these three
  // draws just the two marked 'new' reach the log.
  const draw = { n: 1, kind: 'char', rar: 4, batch: 1, pity: 1 } as const
  game.state.warpLog.push(
    { ...draw, id: 'hook', at: 1, res: 'new' },
    { ...draw, id: 'hook', at: 2, res: 'eid' },
    { ...draw, id: 'vaiho', at: 3, res: 'new' },
  )
  // The second round repeats the same hero and the same win, and must add nothing.
  for (const _ of [1, 2]) {
    game.addChar('dashas')
    profileYurmWin(game, 'a1')
  }
  expect(playerProfile(game).log.map(({ id }) => id)).toEqual(['a1', 'dashas', 'vaiho', 'hook'])
  // Called directly, profileNote adds the same boss each time. The 4 entries and these 17 make 21,
  // so the oldest, hook, drops out and places 17 to 19 hold the other three.
  for (let i = 0; i < 17; i++) profileNote(game, 'boss', 't_list')
  expect(
    playerProfile(game)
      .log.map(({ id }) => id)
      .slice(17),
  ).toEqual(['a1', 'dashas', 'vaiho'])
})

test('a victory is named after the boss of its last wave', () => {
  const texts = ['t_list', 't_waves', 't_none'].map((id) => profileLogText({ at: 0, kind: 'boss', id }))
  expect(texts).toEqual([ENEMIES[BOSS].name, ENEMIES[OTHER_BOSS].name, 'сильный противник'].map((foe) => `первая победа: ${foe}`))
})

test('a card travels in Russian, whatever the language of the player', () => {
  const game = newGame()
  game.state.flags.lab_yurm = true
  // A function, so that the same texts can be built once in each language.
  const told = () => [
    ...(['char', 'boss', 'quov', 'yurm'] as const).map((kind, i) =>
      profileLogText({ at: 0, kind, id: ['dashas', 't_list', '1', 'A1-3'][i] }),
    ),
    ...profileMerits(game).map(({ value }) => value),
  ]
  const russian = told()
  setLang('en')
  // Without this the later tests, which expect Russian texts, would run in English.
  onTestFinished(() => void setLang('ru'))
  // Proves that the switch took effect; otherwise the comparison below would pass for nothing.
  expect(CHARS.dashas.name).toBe('Dashas')
  expect(told()).toEqual(russian)
})

test('the card counts what the player has done', () => {
  const game = newGame()
  // The same flag that the count of bosses reads, set for one boss encounter.
  game.state.flags[`first_${Object.keys(ENCOUNTERS).find((id) => ENCOUNTERS[id].boss)}`] = true
  game.addChar('dashas')
  const merits = Object.fromEntries(profileMerits(game).map(({ id, value }) => [id, value]))
  expect(merits).toMatchObject({ quov: 'Не открыто', boss: expect.stringMatching(/^1 \/ \d+$/) })
  const [five, four] = profileCollections(game)
  // These are dashas and grobrax, whom a new game already has. The sum holds whatever the rarity
  // of each.
  expect(five.got + four.got).toBe(2)
})

test('a damaged profile is mended when it is loaded', () => {
  // One fault of each sort: an unknown field, a text too long, a wrong type, a slot that is no id,
  // and log entries without a known kind.
  const profile = { uid: 7, sign: 'ш'.repeat(99), bday: 'x', show: [5, 'grobrax'], log: [null, { kind: 'x', id: 'y' }] }
  // The trip through JSON gives plain data, as a save would, that shares nothing with the first
  // game.
  const game = new Game({ state: JSON.parse(JSON.stringify({ ...newGame().state, profile })) })
  expect(playerProfile(game)).toMatchObject({ sign: 'ш'.repeat(40), bday: null, show: [null, 'grobrax'], log: [] })
  expect(playerProfile(game)).not.toHaveProperty('uid')
})
