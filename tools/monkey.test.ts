import { afterAll, beforeAll, expect, test } from 'vitest'
import { startBrowser } from './look/browser.mjs'
import { playGames } from './monkey/games.mjs'

let page: Awaited<ReturnType<typeof startBrowser>>
beforeAll(async () => {
  page = await startBrowser(['look', 'monkey'], { more: { look: ['tools/monkey/planted.ts'] } })
})
afterAll(() => page.close())

const play = (from: string, games: number, length: number) =>
  playGames(page, { seed: 4, from: [from], length, goOn: (played: number) => played < games })

test('a random player meets no fault in a new game and in a rich one', async () => {
  const { faults, places } = await play('start-*', 4, 30)
  expect(faults).toEqual([])
  expect(places).toBeGreaterThan(3)
})

test.each([
  ['planted-error', 'Error', /SyntaxError/],
  ['planted-trap', 'No way out', /planted/],
  ['planted-number', 'Broken text', /xNaN/],
  ['planted-russian', 'Russian in English', /Щуп/],
])('the random player finds the fault of %s', async (scene, kind, text) => {
  const { faults } = await play(scene, 1, 60)
  expect(faults).toMatchObject([{ kind, text: expect.stringMatching(text), replay: expect.stringContaining(scene) }])
})

test.each([
  ['films that only Backspace ends', 'debug-film', 20],
  ['a picture, where there is nothing to do,', 'planted-picture', 1],
])('the random player takes %s for no trap', async (_what, scene, steps) => {
  const played = await play(scene, 1, 0)
  expect(played.faults).toEqual([])
  expect(played.steps).toBeLessThan(steps)
})

test.each(['', 'nobody*'])('"%s" names no scene', async (name) => {
  await expect(play(name, 1, 1)).rejects.toThrow(`No screen is called ${name}.`)
})

test('the same seed plays the same game', async () => {
  expect(await play('planted-number', 1, 60)).toEqual(await play('planted-number', 1, 60))
})
