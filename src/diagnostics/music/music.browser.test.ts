import { beforeEach, expect, test, vi } from 'vitest'
import '../../load.ts'
import { SONGS } from '../../audio/song-table.ts'
import { TRACKS } from '../../audio/tracks.ts'
import { RECORDS } from '../../core/content/records.ts'
import { useUi } from '../../shell/test-ui.ts'
import type { UI } from '../../shell/ui.ts'
import { foundRecords } from '../../world/rewards/records.ts'
import { toggleDebug } from '../debug/menu.ts'
import type { DebugMenuState } from '../debug/state.ts'
import { debugMusicList, entryOf, keysOf } from './entries.ts'
import { debugMusicStop, livePos, type MusicPlay, musicOf } from './playing.ts'
import { usesOf } from './uses.ts'

const t = useUi()
let state: DebugMenuState
beforeEach(() => {
  t.ui.newGame()
  t.ui.screens = []
  vi.mocked(t.ui.audio.music).mockRestore()
  t.ui.audio.music('express')
  toggleDebug(t.ui)
  t.press('KeyQ')
  state = t.ui.debugState!
})

const choose = (key: string): void => {
  Object.assign(musicOf(state), { i: debugMusicList().findIndex((entry) => entry.key === key), v: 0 })
}
const wanted = () => [t.ui.audio.wanted, t.ui.audio.wantedSong]
const message = () => [state.log?.text, state.log?.refused]

test('every track and song is listed once, and what plays one file stands together', () => {
  const listed = debugMusicList().flatMap(keysOf)
  expect(listed.toSorted()).toEqual([...Object.keys(TRACKS), ...Object.keys(SONGS)].toSorted())
  expect(keysOf(entryOf('boss')!)).toEqual(['battle', 'crises', 'boss'])
  expect(entryOf('dusaithLobby')!.key).toBe('dusaith')
})

test('the game’s own track and song come back after several previews, however they end', () => {
  t.ui.audio.song('aria')
  choose('floe')
  t.press('Enter')
  expect(wanted()).toEqual(['floe', null])
  choose('signal')
  t.press('Enter')
  expect(wanted()).toEqual(['express', 'signal'])
  choose('title')
  t.press('Enter')
  expect(wanted()).toEqual(['title', null])
  t.press('Enter')
  expect(wanted()).toEqual(['express', 'aria'])
  for (const leave of ['KeyQ', 'Escape']) {
    state.row = 0
    t.press('Enter')
    expect(wanted()).toEqual(['title', null])
    t.press(leave)
    expect([wanted(), debugMusicStop(t.ui, state)]).toEqual([['express', 'aria'], false])
    if (leave === 'KeyQ') t.press('KeyE')
  }
})

test('a click chooses an entry, and a second one plays it', () => {
  t.click(120, 103)
  expect([musicOf(state).i, wanted()]).toEqual([1, ['express', null]])
  t.click(120, 103)
  expect(wanted()).toEqual([debugMusicList()[1].key, null])
  t.click(120, 65)
  expect(musicOf(state).i).toBe(1)
})

test('another voice joins the song that plays; another fragment starts anew', () => {
  const [song, voice] = [vi.spyOn(t.ui.audio, 'song'), vi.spyOn(t.ui.audio, 'songVoice')]
  choose('signal')
  t.press('Enter ArrowDown ArrowRight ArrowLeft')
  expect([song.mock.calls, voice.mock.calls]).toEqual([[['signal', 0]], [['m'], ['inst']]])
  t.press('Escape')
  toggleDebug(t.ui)
  choose('dusaith')
  state.row = 0
  song.mockClear()
  t.press('Enter ArrowDown ArrowRight')
  expect(song.mock.calls).toEqual([
    ['dusaith', 0],
    ['dusaithLobby', 0],
  ])
})

test.each([
  ['signal', 30, { t: 30, pass: 1 }],
  ['signal', 60.451 + 1, { t: 7.118 + 1, pass: 2 }],
  ['signal', 60.451 + 2 * 53.333 + 4, { t: 7.118 + 4, pass: 4 }],
  ['title', 12, { t: 12 - (32 * 30) / 84, pass: 2 }],
  ['mivvelEd', 200, { t: 200, end: 0, pass: 1 }],
])('%s after %d seconds', (id, seconds, position) => {
  const audio = { ctx: { currentTime: 100 + seconds }, track: id, layers: { id, t0: 100 } }
  const play: MusicPlay = { prev: { track: null, song: null }, e: entryOf(id)!, id, pl: null, at: 100 }
  const found = livePos({ audio } as unknown as UI, play)
  expect(found).toMatchObject({ ...position, t: expect.closeTo(position.t, 3) })
  expect(livePos({ audio: { ...audio, track: 'menu', layers: null } } as unknown as UI, play)).toBeNull()
})

test('records are granted one by one or all at once, and each refusal says why', () => {
  const game = t.ui.game!
  const before = foundRecords(game).length
  choose('doomsday')
  t.press('ArrowDown ArrowRight Enter')
  expect([message(), game.state.gotRecords]).toEqual([
    ['пластинка «Посторонний на платформе» для фонографа', false],
    ['doomsday'],
  ])
  t.press('Enter')
  expect(message()).toEqual(['пластинка «Посторонний на платформе» уже есть', true])
  choose('aria')
  t.press('Enter')
  expect(message()).toEqual([`у трека «${entryOf('aria')!.name}» нет пластинки`, true])
  t.press('ArrowRight Enter')
  const all = RECORDS.length
  expect(message()).toEqual([`пластинок ${all - before - 1}, в фонографе ${all} из ${all}`, false])
  t.press('Enter')
  expect(message()).toEqual(['все пластинки уже есть', true])
})

test('the places where music is heard are gathered from the whole game', () => {
  const places = (key: string): string => usesOf(entryOf(key)!).join('\n')
  expect(places('city')).toMatch(/^Карты \(\d+\): .+\.$/m)
  expect(places('morvek2')).toMatch(/^Бои: .+, волна 2\.$/m)
  expect(places('trirasom')).toMatch(/^Делот: этапы? \d+/m)
  expect(places('lullaby')).toMatch(/^Сцены сюжета: \d+\.$/m)
  expect(places('title')).toMatch(/^Замена, если MIDI не загрузится: «/m)
})
