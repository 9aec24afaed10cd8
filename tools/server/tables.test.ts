import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { startServer } from './server.mjs'
import { Peer } from './test-peer.ts'

let server: Awaited<ReturnType<typeof startServer>>
const errors = vi.fn()
beforeEach(async () => {
  // Somebody sets the clock back all the time.
  server = await startServer({ log: errors, proxy: true, now: () => 1e12 - 1000 * performance.now() })
})
afterEach(() => server.close())

const join = (): Promise<Peer> => new Peer(server.url).login()

test('a table goes on when the account of one who sits there is deleted', async () => {
  const [host, guest] = [await join(), await join()]
  host.send('tableNew', { name: 'Аня' })
  guest.send('tableJoin', { code: (await host.hear('table')).code })
  await host.hear('table')
  guest.send('deleteMe')
  expect(await host.hear('table')).toMatchObject({ seats: [{ online: true }, { online: false }, null, null] })
  host.send('tableSet', { open: true })
  expect(await host.hear('table')).toMatchObject({ open: true })
  expect(errors).not.toHaveBeenCalled()
})

test.each<[who: string, size: number, late: number[], most: number]>([
  ['three who agree are right, however late two of them are', 4, [2, 3], 0],
  ['of two nobody knows who is right, and the honest one starts anew once', 2, [], 1],
])('a host lies about fingerprints: %s', async (_, size, late, most) => {
  const crew = await Promise.all(Array.from({ length: size }, join))
  const [host, ...guests] = crew
  host.send('tableNew')
  const { code } = await host.hear('table')
  for (const guest of guests) {
    guest.send('tableJoin', { code })
    guest.send('tableReady', { on: true })
    await guest.news()
  }
  host.send('tableStart')
  await guests[0].hear('t')

  const told = crew.map(() => 0)
  for (let tick = 1; tick < 30; tick++) {
    for (const [p, player] of crew.entries()) {
      // Whoever is late is so by ten seconds.
      const n = 60 * (late.includes(p) ? tick - 5 : tick)
      if (n > 0) player.send('hash', { n, h: (p ? 'a' : 'b').repeat(8) })
      const anew = (await player.news()).filter(({ op }) => op === 'desync').length
      told[p] += anew
      if (anew) player.send('tableBack', { code, since: 0 })
    }
  }
  expect(Math.max(...told.slice(1))).toBe(most)
})
