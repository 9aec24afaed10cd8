// What one player or one address may take, so that the others find room.
import { once } from 'node:events'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { WebSocket } from 'ws'
import { startServer } from './server.mjs'

const HOUR = 3_600_000
let server: Awaited<ReturnType<typeof startServer>>
let time = 1e12
const log = vi.fn()
const sockets: WebSocket[] = []

beforeEach(async () => {
  server = await startServer({ log, now: () => time, proxy: true, origins: ['https://game.example'] })
})
afterEach(async () => {
  for (const socket of sockets.splice(0)) socket.terminate()
  await server.close()
  expect(log.mock.calls.join()).not.toContain('failed')
})

let people = 0

class Player {
  readonly uid = `7${String(++people).padStart(8, '0')}`
  readonly heard: { op: string; code?: string; in: unknown[]; list: { on: boolean }[] }[] = []

  constructor(readonly socket: WebSocket) {
    socket.on('message', (frame) => this.heard.push(JSON.parse(String(frame))))
  }

  send(op: string, fields: object = {}): void {
    // Time goes by between two messages.
    time += 1000
    this.socket.send(JSON.stringify({ op, ...fields }))
  }

  /** The next message of these operations. */
  hear = (...ops: string[]) =>
    vi.waitFor(() => this.heard.splice(0).find(({ op }) => ops.includes(op)) ?? Promise.reject(ops), {
      interval: 2,
      timeout: 5000,
    })

  /** Until the server has read all that was sent. */
  async read(): Promise<void> {
    this.send('echo', { t: 1 })
    await this.hear('echo')
  }
}

/** Undefined when the server has no room. */
async function join(address: string): Promise<Player | undefined> {
  const player = new Player(new WebSocket(server.url, { headers: { 'X-Forwarded-For': `1.1.1.1, ${address}` } }))
  sockets.push(player.socket)
  await once(player.socket, 'open')
  player.send('hello', { uid: player.uid, secret: '0123456789ABCDEF', proto: 1, fresh: true })
  return (await player.hear('me', 'error')).op === 'me' ? player : undefined
}
const crowd = async (size: number, address: string): Promise<Player[]> =>
  (await Promise.all(Array.from({ length: size }, () => join(address)))).filter((player) => player !== undefined)

test('an address makes so many accounts an hour, and others go on', async () => {
  expect(await crowd(40, '2001:db8:1:2::1')).toHaveLength(30)
  // The same household, another one, and the first again after an hour.
  expect([await join('2001:db8:1:2:3::9'), await join('2001:db8:1:3::1')]).toEqual([undefined, expect.anything()])
  time += HOUR
  expect(await join('2001:db8:1:2::1')).toBeDefined()
})

test('nobody fills the requests of another player, and whoever is blocked is not heard', async () => {
  const [ann, friend] = [(await join('1.0.0.1'))!, (await join('1.0.0.3'))!]
  const askers = await crowd(30, '1.0.0.2')
  for (const asker of [...askers, friend]) {
    asker.send('req', { uid: ann.uid })
    await asker.read()
  }
  await vi.waitFor(async () => {
    ann.send('friends')
    const { in: asked } = await ann.hear('friends')
    expect(asked).toHaveLength(26)
    expect(asked).toContainEqual(expect.objectContaining({ uid: friend.uid }))
  })

  const [{ uid }] = askers
  ann.send('block', { uid })
  await vi.waitFor(async () => expect((await ann.hear('friends')).in).toHaveLength(25))
  for (const op of ['cancelReq', 'req', 'block', 'unfriend', 'answer']) askers[0].send(op, { uid: ann.uid })
  await askers[0].read()
  // A list may be held back for a moment.
  await new Promise((resolve) => setTimeout(resolve, 300))
  expect(ann.heard).toEqual([])
})

test('nobody takes all tables, and nobody finds a private one by trying codes', async () => {
  const crew: Player[] = []
  for (; crew.length < 120; time += HOUR) crew.push(...(await crowd(30, '1.0.0.1')))
  for (const player of crew) player.send('tableNew')
  const answers = await Promise.all(crew.map((player) => player.hear('table', 'tableError')))
  expect(answers.filter(({ op }) => op === 'table')).toHaveLength(100)

  const [ann, boris, thief] = [(await join('1.0.0.2'))!, (await join('1.0.0.3'))!, (await join('1.0.0.4'))!]
  ann.send('tableNew')
  const { code } = await ann.hear('table')
  for (let i = 0; i < 30; i++) {
    thief.send('tableJoin', { code: `0${100 + i}` })
    expect(await thief.hear('tableError')).toMatchObject({ code: 'none' })
  }
  for (const player of [thief, boris]) player.send('tableJoin', { code })
  expect(await thief.hear('table', 'tableError')).toMatchObject({ code: 'tries' })
  expect(await boris.hear('table', 'tableError')).toMatchObject({ code })
})

test('whoever reads nothing is let go before much waits for it', async () => {
  const [ann, boris] = [(await join('1.0.0.1'))!, (await join('1.0.0.2'))!]
  ann.send('express', { express: { flags: ['x'.repeat(30_000)] } })
  ann.send('req', { uid: boris.uid })
  await ann.read()
  boris.send('answer', { uid: ann.uid, yes: true })
  await boris.read()
  boris.socket.pause()
  let asked = 0
  const sending = setInterval(() => {
    for (let i = 0; i < 20; i++) boris.send('visitEnter', { uid: ann.uid })
    asked += 20
  }, 5)
  await vi.waitFor(async () => expect(await ann.hear('presence')).toMatchObject({ on: false }), { timeout: 20_000 })
  clearInterval(sending)
  expect(asked * 30_000).toBeLessThan(40e6)
})

test.each([
  [undefined, true],
  ['null', true],
  ['http://localhost:5173', true],
  ['https://game.example', true],
  ['https://game.example.org', false],
  ['http://localhost.example.org', false],
])('a page of %s may come: %s', async (origin, welcome) => {
  const socket = new WebSocket(server.url, { origin })
  const opened = once(socket, 'open').then(
    () => true,
    () => false,
  )
  expect(await opened).toBe(welcome)
  socket.terminate()
  const { status } = await fetch(server.url.replace('ws', 'http'), { headers: origin ? { origin } : {} })
  expect(status).toBe(welcome ? 404 : 403)
})
