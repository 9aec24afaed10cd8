/*
 * Plays the phone's part in an update: the bridge is a set of mocks, and the tests call operations
 * such as updateInfo() as the phone would. They then read the phase, the saved record and the
 * calls that reached the bridge. Session and storage outlive a single test, so both are reset
 * before each one.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import '../../load.ts'
import { UI } from '../ui.ts'
import { compareVersions, saveUpdateRecord, updateRecord } from './record.ts'
import { openUpdate } from './screen.ts'
import { updateDownload, updateOnTitle, updateSession, updateTap } from './session.ts'

const page = globalThis as { ZlkAndroid?: object }
const bridge = {
  checkUpdate: vi.fn(),
  downloadUpdate: vi.fn(),
  installUpdate: vi.fn(),
  cancelUpdate: vi.fn(),
  // The installed package has code 7, so an answer with 8 is an offer and one with 7 is the
  // latest.
  versionCode: () => 7,
}
/**
 * A copy taken before the first test runs; Object.assign() later writes these values back into the
 * one shared session.
 */
const initial = { ...updateSession }
let ui: UI

beforeEach(() => {
  localStorage.clear()
  page.ZlkAndroid = bridge
  Object.assign(updateSession, initial)
  ui = new UI(document.createElement('div'))
})
afterEach(() => {
  ui.destroy()
  localStorage.clear()
  vi.clearAllMocks()
})

const answer = (versionCode: number, url = 'zelkor.apk', product = 'zlk'): string =>
  JSON.stringify({ pointer: { product, version: '1.9', apk: { versionCode, url, sha256: 'aa', bytes: 1000 } } })

test('a package with a higher code is offered, downloaded over https and installed', () => {
  ui.updateInfo(answer(8))
  expect(updateSession.phase).toBe('available')
  updateDownload()
  expect(bridge.downloadUpdate).toHaveBeenCalledWith(expect.stringMatching(/^https:.*\/zlk\/zelkor\.apk$/), 'aa', '1000')
  // Five taps would switch the channel, but not while a download is on its way.
  for (let i = 0; i < 5; i++) updateTap(ui)
  expect([updateSession.phase, updateRecord().channel]).toEqual(['download', 'stable'])
  ui.updateReady()
  ui.updateResult(3)
  // A late answer must not take the phase from 'cancelled'.
  ui.updateInfo(answer(8))
  expect([updateSession.phase, bridge.installUpdate.mock.calls.length]).toEqual(['cancelled', 1])
})

test('nonsense, other products and plain http change nothing', () => {
  ui.updateInfo(answer(7))
  const { latest } = updateRecord()
  expect(updateSession.phase).toBe('latest')
  // Not JSON, JSON without a pointer, and a pointer to another product: the saved offer survives
  // all three.
  for (const bad of ['<html>', '{}', answer(9, 'x.apk', 'other')]) {
    ui.updateInfo(bad)
    expect([updateSession.phase, updateRecord().latest]).toEqual(['error', latest])
  }
  // The answer itself is accepted; the download refuses the address because its protocol is not
  // https.
  ui.updateInfo(answer(9, 'http://example.org/x.apk'))
  updateDownload()
  expect([updateSession.phase, bridge.downloadUpdate.mock.calls.length]).toEqual(['error', 0])
})

test('mended reports are news by themselves, and a download tells its sizes in the language of the game', () => {
  const notes = { versions: [{ version: '99', fixed: ['a', 'b'] }] }
  // The pointer's version becomes 99 to match the version in the notes.
  ui.updateInfo(JSON.stringify({ ...JSON.parse(answer(8).replace('1.9', '99')), notes }))
  ui.updateProgress(10 * 1048576, 50 * 1048576)
  openUpdate(ui)
  const text = vi.spyOn(ui, 'text')
  ui.render()
  const told = text.mock.calls.map(([line]) => line)
  expect(told).toEqual(expect.arrayContaining(['· Исправлено ошибок из отчётов игроков: 2', '10,0 МБ из 50,0 МБ']))
})

test('the title looks for a new version once a day, also when the clock was wrong', () => {
  const HOUR = 3_600_000
  // Hours from now: 25 ago is over a day, 1 ago or ahead is within it, and 9000 ahead counts as
  // over a day because the distance is taken without its sign.
  const looks = [-25, -1, 1, 9000].map((hours) => {
    bridge.checkUpdate.mockClear()
    saveUpdateRecord({ checkedAt: Date.now() + hours * HOUR })
    updateSession.greeted = false
    updateOnTitle(ui)
    return bridge.checkUpdate.mock.calls.length
  })
  expect(looks).toEqual([1, 0, 0, 1])
})

test('versions compare by their numbers', () => {
  expect([compareVersions('1.10', '1.9'), compareVersions('1.9', '1.9.0'), compareVersions('1.x', '1.1')].map(Math.sign)).toEqual(
    [1, 0, -1],
  )
})
