// A hostile peer. Whatever it sends, the server goes on, and whoever plays beside it notices nothing.
import { type ChildProcess, spawn } from 'node:child_process'
import { once } from 'node:events'
import { mkdtempSync, rmSync } from 'node:fs'
import { connect } from 'node:net'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { afterAll, afterEach, beforeAll, expect, test } from 'vitest'
import { befriend, Peer, SECRET } from './test-peer.ts'

const folder = mkdtempSync(join(tmpdir(), 'hostile-'))
let server: ChildProcess
let url = ''
let said = ''

const player = (own = {}): Promise<Peer> => Object.assign(new Peer(url), own).login()

/** The first of them. */
const ANN = '700000001'
let ann: Peer
let boris: Peer

beforeAll(async () => {
  const files = ['--file', join(folder, 'accounts.json'), '--reports', join(folder, 'reports')]
  server = spawn(process.execPath, ['tools/server.mjs', '--port', '0', '--proxy', ...files])
  server.stderr!.on('data', (text) => {
    said += text
  })
  const [line] = await once(server.stdout!, 'data')
  url = /ws:\S+(?=;)/.exec(String(line))![0]

  // Two friends at a table, one on the other's train.
  // Other tests of the server may have counted people before.
  ;[ann, boris] = [await player({ uid: ANN }), await player()]
  ann.send('express', { express: { flags: [], party: [], roster: [], record: null, lead: null } })
  await befriend(boris, ann)
  ann.send('settings', { reqs: 'none' })
  ann.send('tableNew', { name: 'Аня' })
  const { code } = await ann.hear('table')
  boris.send('tableJoin', { code, name: 'Боря' })
  boris.send('visitEnter', { uid: ANN, look: null })
  await boris.hear('visit')
  await new Promise((resolve) => setTimeout(resolve, 500))
  await Promise.all([ann.news(), boris.news()])
})
// What one test has told them is no news for the next. On a quick machine they would soon have sent more than the server takes.
afterEach(async () => {
  await Promise.all([ann.news(), boris.news()])
  await new Promise((resolve) => setTimeout(resolve, 100))
})

afterAll(async () => {
  server.kill()
  if (server.exitCode === null) await once(server, 'exit')
  rmSync(folder, { recursive: true })
})

/** They speak with each other as before, and were told nothing else. */
async function unnoticed(): Promise<void> {
  expect(server.exitCode, said).toBeNull()
  boris.send('visitSay', { id: 1 })
  boris.send('find', { uid: ANN })
  const phrase = { op: 'visitSay', uid: boris.uid, id: 1 }
  expect(await boris.news()).toEqual([phrase, expect.objectContaining({ op: 'found', rel: 'friend' })])
  expect(await ann.news()).toEqual([phrase])
  expect(said).not.toContain('failed')
}

/** Lists within lists, too many to be written from a value. */
const nested = (depth: number): string => '['.repeat(depth) + ']'.repeat(depth)
const odd = { toString: 1 }

const report = (id: unknown): string =>
  JSON.stringify({ format: 'ploxa-bugreport-file', v: 1, report: { format: 'ploxa-bugreport', v: 1, id }, files: {} })
const post = (body: string, more = `Content-Length: ${Buffer.byteLength(body)}`): string =>
  `POST /api/bugs HTTP/1.1\r\nHost: x\r\n${more}\r\n\r\n${body}`
const get = (path: string, ...headers: string[]): string => [`GET ${path} HTTP/1.1`, 'Host: x', ...headers, '', ''].join('\r\n')
const UPGRADE = ['Connection: Upgrade', 'Upgrade: websocket', 'Sec-WebSocket-Version: 13']
const KEY = `Sec-WebSocket-Key: ${Buffer.alloc(16).toString('base64')}`

test.each<[name: string, request: string, status: number]>([
  ['a path without a name', get('//'), 404],
  ['half an address', get('http://['), 404],
  ['a broken escape', get('/api/bugs/status?ids=%'), 200],
  ['thousands of reports asked for', get(`/api/bugs/status?ids=${'BR-261227-AB12,'.repeat(900)}`), 200],
  ['no request at all', 'x\r\n\r\n', 400],
  ['endless headers', get('/', `A: ${'a'.repeat(40_000)}`), 431],
  ['a page of another site', get('/api/bugs/status', 'Origin: https://example.org'), 403],
  ['a report in tiny pieces', post(`1\r\n{\r\n`.repeat(200_000), 'Transfer-Encoding: chunked'), 411],
  ['an endless report', post('{', 'Content-Length: 99999999999'), 413],
  ['a report of nothing but brackets', post('['.repeat(1e6)), 400],
  ['a report with a path for a name', post(report('../../BR-261227-AB12')), 400],
  ['a report without a name', post(report(odd)), 400],
  ['a link to no place', get('/api', ...UPGRADE, KEY), 400],
  ['a link without a key', get('/api/net', ...UPGRADE), 400],
  ['a link of another site', get('/api/net', ...UPGRADE, KEY, 'Origin: https://example.org'), 403],
])('%s', async (_, request, status) => {
  const { port } = new URL(url)
  const socket = connect(Number(port), '127.0.0.1').on('error', () => {})
  socket.write(request)
  const [answer] = await once(socket, 'data')
  expect(Number(String(answer).split(' ')[1])).toBe(status)
  await unnoticed()
  socket.destroy()
})

test.each<[name: string, greet: (peer: Peer) => void, error?: string, why?: string]>([
  ['no JSON', ({ socket }) => socket.send('{')],
  ['nothing', ({ socket }) => socket.send('null')],
  ['bytes', ({ socket }) => socket.send(Buffer.alloc(9))],
  ['a message before the greeting', (peer) => peer.send('friends')],
  ['an operation that is none', (peer) => peer.send(odd)],
  ['a version that is a record', (peer) => peer.hello({ sim: odd, ver: odd })],
  ['another protocol', (peer) => peer.hello({ proto: odd }), 'proto'],
  ['a number that is none', (peer) => peer.hello({ uid: '__proto__' }), 'secret'],
  ['a secret that is none', (peer) => peer.hello({ secret: [SECRET] }), 'secret'],
  ["somebody else's account", (peer) => peer.hello({ uid: ANN, secret: SECRET.replace('0', '1'), fresh: false }), 'secret'],
  ['two greetings', (peer) => [peer.hello({ fresh: false }), peer.hello()], 'secret', 'unknown'],
])('a greeting: %s', async (_, greet, error, why) => {
  const peer = await new Peer(url).open()
  greet(peer)
  if (error) expect(await peer.hear('error')).toEqual({ op: 'error', code: error, why })
  await unnoticed()
  peer.socket.terminate()
})

type Message = { op?: unknown; [field: string]: unknown }
const times = (n: number, ...messages: Message[]): Message[] => Array(n).fill(messages).flat()
const toEach = (ops: string, fields: object): Message[] => ops.split(' ').map((op) => ({ op, ...fields }))

test.each<[name: string, sent: Message[] | string, ends?: true]>([
  ['an operation that is a record', [{ op: odd }, { op: [] }, {}]],
  ['operations of every object', [{ op: 'constructor' }, { op: '__proto__' }, { op: 'toString' }]],
  ['another greeting', toEach('hello hello', { uid: ANN, secret: SECRET, proto: 1 })],
  ['a deep echo', `{"op":"echo","t":${nested(7000)}}`],
  ['a deep card', `{"op":"card","card":{"name":${nested(7000)}}}`],
  ['a deep train', `{"op":"express","express":{"room":${nested(7000)}}}`],
  ['a card of records', [{ op: 'card', card: { name: odd, avatar: odd, show: odd, merits: [odd, null] } }, { op: 'friends' }]],
  ['a large train', [{ op: 'express', express: { flags: 'x'.repeat(15_000) } }]],
  ['a message too large', [{ op: 'card', card: { name: 'x'.repeat(20_000) } }], true],
  ['too many messages', times(300, { op: 'status', s: { c: 'map' } }), true],
  ['large messages, one after another', times(30, { op: 'x', x: 'x'.repeat(15_000) }), true],
  ['lists, one after another', times(30, { op: 'friends' })],
  ['a status of records', [{ op: 'status', s: odd }, { op: 'status', s: { c: odd } }, { op: 'status' }]],
  ['people who are none', toEach('req find answer cancelReq fav invite cardOf block unblock unfriend visitEnter', { uid: odd })],
  [
    'itself',
    toEach('req find answer cancelReq fav invite cardOf block unfriend visitEnter', { uid: 'SELF', on: true, yes: true }),
  ],
  ['a friend who is none', toEach('find answer fav invite cardOf unfriend visitEnter', { uid: ANN, on: true, yes: true })],
  ['requests to somebody who wants none', times(9, { op: 'req', uid: ANN })],
  ['withdrawn requests that never were', times(9, { op: 'cancelReq', uid: ANN })],
  ['blocked again and again', times(9, { op: 'block', uid: ANN }, { op: 'unblock', uid: ANN })],
  ['settings of records', [{ op: 'settings', reqs: odd, guests: ['none'] }]],
  ['steps and words on no train', toEach('pos visitSay visitLeave', { m: 'express', x: 1, y: 1, d: 'up', id: 1 })],
  ['a book of nobody', toEach('bookSign bookDel giftAck', { id: odd, text: odd, at: odd, uid: 'SELF' })],
  [
    'a table of records',
    toEach('tableNew tableSet tableKick tableReady', { name: odd, diff: odd, mode: odd, seat: odd, on: odd }),
  ],
  [
    'codes that are none',
    [
      { op: 'tableJoin', code: odd },
      { op: 'tableJoin', code: '__proto__' },
      { op: 'tableBack', code: odd },
    ],
  ],
  ['codes, one after another', Array.from({ length: 40 }, (_, i) => ({ op: 'tableJoin', code: `0A${10 + i}` }))],
  ['the host of no table', toEach('tableStart tableKick tableSet tableReady tableAgain', { seat: 0, on: true, open: true })],
  ['a game at no table', toEach('cmd hash pause say mark tableOver tableLeave', { on: true, id: 1, c: { t: 'stop' } })],
  ['tables, one after another', times(20, { op: 'tableNew', open: true })],
  ['an account that ends', toEach('tableNew deleteMe friends tableAgain', {}), true],
])('%s', async (_, sent, ends) => {
  const peer = await player()
  const frames = typeof sent === 'string' ? [sent] : sent.map((message) => JSON.stringify(message))
  for (const frame of frames) peer.socket.send(frame.replaceAll('SELF', peer.uid))
  expect(await peer.isOpen()).toBe(!ends)
  await unnoticed()
  peer.socket.terminate()
})

test('in the end both sit at their table, friends of each other alone', async () => {
  boris.send('tableAgain')
  boris.send('friends')
  expect(await boris.hear('table')).toMatchObject({
    host: 0,
    seats: [{ uid: ANN, online: true }, { uid: boris.uid }, null, null],
  })
  expect(await boris.hear('friends')).toMatchObject({ list: [{ uid: ANN, on: true }], in: [], out: [], recent: [] })
})
