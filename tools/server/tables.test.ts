import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { startServer } from './server.mjs'
import { Peer } from './test-peer.ts'

let server: Awaited<ReturnType<typeof startServer>>
const errors = vi.fn()
beforeEach(async () => {
  server = await startServer({ log: errors, proxy: true })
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
