// A player without a game, for the server's tests.
import { once } from 'node:events'
import { expect, vi } from 'vitest'
import { WebSocket } from 'ws'

export const SECRET = '0123456789ABCDEF'

export interface Heard {
  op: string
  [field: string]: unknown
}

let people = 0

export class Peer {
  readonly uid = `7${String(++people).padStart(8, '0')}`
  readonly heard: Heard[] = []
  readonly socket: WebSocket

  /** Each has an address of its own, unless it gets one. */
  constructor(url: string, address = `10.0.0.${people}`) {
    this.socket = new WebSocket(url, { headers: { 'X-Forwarded-For': `1.1.1.1, ${address}` } })
    this.socket.on('message', (frame) => this.heard.push(JSON.parse(String(frame))))
    this.socket.on('error', () => {})
  }

  send(op: unknown, fields: object = {}): void {
    this.socket.send(JSON.stringify({ op, ...fields }))
  }

  hello(fields: object = {}): void {
    this.send('hello', { uid: this.uid, secret: SECRET, proto: 1, fresh: true, sim: 's', ver: '1', ...fields })
  }

  async open(): Promise<this> {
    await once(this.socket, 'open')
    return this
  }

  async login(fields?: object): Promise<this> {
    await this.open()
    this.hello(fields)
    expect(await this.hear('me', 'error')).toMatchObject({ op: 'me' })
    return this
  }

  /** The next message of these operations; what came before it is forgotten. */
  hear = (...ops: string[]): Promise<Heard> =>
    vi.waitFor(
      () => {
        const at = this.heard.findIndex(({ op }) => ops.includes(op))
        return at < 0 ? Promise.reject(ops) : this.heard.splice(0, at + 1)[at]
      },
      { interval: 20, timeout: 10_000 },
    )

  /** All that it was told since the last time, once the server has read everything that it sent. */
  async news(): Promise<Heard[]> {
    const t = performance.now()
    this.send('echo', { t })
    const end = await vi.waitFor(
      () => {
        const at = this.heard.findIndex((one) => one.op === 'echo' && one.t === t)
        return at < 0 ? Promise.reject('no answer') : at
      },
      { timeout: 10_000, interval: 5 },
    )
    return this.heard.splice(0, end + 1).slice(0, -1)
  }

  /** Whether the link is still open once the server has read what was sent. */
  isOpen(): Promise<boolean> {
    const ended = this.socket.readyState === WebSocket.OPEN ? once(this.socket, 'close') : Promise.resolve()
    return Promise.race([this.news().then(() => true), ended.then(() => false)])
  }
}

/** They become friends, and hear no more of it. */
export async function befriend(one: Peer, other: Peer): Promise<void> {
  one.send('req', { uid: other.uid })
  await one.news()
  other.send('answer', { uid: one.uid, yes: true })
  await Promise.all([one.news(), other.news()])
}
