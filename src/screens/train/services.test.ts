/*
 * Checks the tables and rules behind the train's services without a screen: records and photos
 * against the tables they point into, the marks for new records, and who visits the parlour car.
 * The visitor tests put heroes into the roster or party and replace the clock, because the choice
 * depends on both and on the day. Tables are checked by filtering out the offenders and expecting
 * an empty list, so a failure shows which rows are wrong.
 */
import { afterEach, expect, test } from 'vitest'
import '../../rules.ts'
import { TRACKS } from '../../audio/tracks.ts'
import { CHARS } from '../../core/content/heroes.ts'
import { RECORD_ALBUMS, RECORDS } from '../../core/content/records.ts'
import { SPEAKERS } from '../../core/content/speakers.ts'
import { setLang } from '../../core/english/switch.ts'
import { Game } from '../../world/game.ts'
import { debugRecord, hearRecord, phonoOpen, phonoRows } from '../../world/rewards/records.ts'
import { newRosterEntry } from '../../world/state.ts'
import { richGame } from '../../world/test-rich-save.ts'
import { PHOTOS } from './memories/photos.ts'
import { visitLines, visitors } from './visitors.ts'

// The language is shared by the tests, so one that switches to English must not leave it to the
// next.
afterEach(() => setLang('ru'))

test('every record has its own track and an album, and everybody on a photo has a look', () => {
  const albums = RECORD_ALBUMS.map(({ id }) => id)
  // A record without an `id` is the default one, and its track has to be 'express'; for the others
  // `id` and `track` are the same word.
  expect(
    RECORDS.filter(({ id, track, album }) => !TRACKS[track] || (id ?? 'express') !== track || !albums.includes(album)),
  ).toEqual([])
  // A set drops repeats, so equal sizes mean that no two records share a track.
  expect(new Set(RECORDS.map(({ track }) => track)).size).toBe(RECORDS.length)
  expect(PHOTOS.flatMap(([, , , cast]) => cast).filter((who) => who !== '@' && !CHARS[who] && !SPEAKERS[who])).toEqual([])
})

test('only what is found after the first opening is new, until it is heard', () => {
  const game = new Game({ seed: 1 })
  const fresh = (): string[] => phonoRows(game, 'kaiskyn').flatMap(({ record, fresh }) => (fresh ? record.track : []))
  game.state.flags.intro = true
  // The first opening takes in what `intro` has unlocked without marking it. What `storm` adds
  // afterwards is new, and a second opening alone does not clear the mark; hearing the record
  // does.
  phonoOpen(game)
  game.state.flags.storm = true
  expect(['station', 'doomsday', 'nothing'].map((track) => debugRecord(game, track))).toEqual(['have', 'new', null])
  phonoOpen(game)
  expect(fresh()).toEqual(['threat', 'doomsday'])
  hearRecord(game, RECORDS.find(({ track }) => track === 'threat')!)
  expect(fresh()).toEqual(['doomsday'])
})

test('two visitors outside the crew and the party change seats at four UTC', () => {
  const game = new Game({ seed: 1 })
  const at = (hour: number): string[] => visitors(Object.assign(game, { clock: () => (20_000 * 24 + hour) * 3_600_000 }))
  expect(at(4)).toEqual([])
  for (const key of ['vegyx', 'dashas', 'hook', 'vaiho']) game.state.roster[key] = newRosterEntry(1)
  game.state.party.push('vaiho')
  // 'dashas' is crew and 'vaiho' is in the party, which leaves the sorted pool hook, vegyx. At
  // hour 3 the shifted day is 19999, and 19999 % 2 = 1 puts vegyx first. At hour 4 it is 20000, so
  // hook leads, and hour 27 is still 23 hours into that day.
  expect([at(3), at(4), at(27)]).toEqual([
    ['vegyx', 'hook'],
    ['hook', 'vegyx'],
    ['hook', 'vegyx'],
  ])
})

test('nobody visits who is on the train already', () => {
  const game = new Game({ seed: 1 })
  game.state.roster.pugrigre = newRosterEntry(1)
  // A pool of one is returned as it is, without a second seat.
  expect(visitors(game)).toEqual(['pugrigre'])
  game.state.flags.ks_swap = true
  expect(visitors(game)).toEqual([])
})

test('everybody who may visit has something to say, the same in English', () => {
  const game = richGame()
  const heroes = Object.keys(game.state.roster).filter((key) => key !== 'grobrax')
  const counts = (): number[] => heroes.map((key) => visitLines(game, key).length)
  const russian = counts()
  expect(heroes.filter((_, i) => !russian[i])).toEqual([])
  setLang('en')
  // Lines are picked by title in the current language. A title whose English differs from the
  // dossiers' would drop its lines and lower the count.
  expect(counts()).toEqual(russian)
})
