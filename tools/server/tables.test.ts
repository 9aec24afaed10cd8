import { once } from 'node:events'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { WebSocket } from 'ws'
import { startServer } from './server.mjs'

let server: Awaited<ReturnType<typeof startServer>>
const errors = vi.fn()
beforeEach(async () => {
  server = await startServer({ log: errors })
})
afterEach(() => server.close())

async function join(uid: string) {
  const socket = new WebSocket(server.url)
  const heard: { op: string; code?: string; seats?: ({ uid: string; online: boolean } | null)[] }[] = []
  socket.on('message', (frame) => heard.push(JSON.parse(String(frame))))
  const send = (op: string, fields: object = {}): void => socket.send(JSON.stringify({ op, ...fields }))
  await once(socket, 'open')
  send('hello', { uid, secret: '0123456789ABCDEF', proto: 1, fresh: true, sim: 's' })
  await vi.waitFor(() => expect(heard[0]).toMatchObject({ op: 'me', uid }))
  const table = () => heard.findLast(({ op }) => op === 'table')
  return { send, table }
}

test('a table goes on when the account of one who sits there is deleted', async () => {
  const [host, guest] = [await join('700000001'), await join('700000002')]
  host.send('tableNew', { name: 'Аня' })
  await vi.waitFor(() => expect(host.table()).toBeDefined())
  guest.send('tableJoin', { code: host.table()!.code })
  await vi.waitFor(() => expect(guest.table()).toBeDefined())
  guest.send('deleteMe')
  await vi.waitFor(() => expect(host.table()!.seats![1]).toMatchObject({ online: false }))
  host.send('tableSet', { open: true })
  await vi.waitFor(() => expect(host.table()).toMatchObject({ open: true }))
  expect(errors).not.toHaveBeenCalled()
})
