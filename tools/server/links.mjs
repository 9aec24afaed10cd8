// The connections: greeting, ping, limits, and handing each message to the feature that knows it.
import { WebSocketServer } from 'ws'
import { accountKeeper } from './accounts.mjs'
import { isRecord } from './fields.mjs'

const PATH = '/api/net'
const PROTO = 1
const MOST_BYTES = 64 * 1024
/** Messages that may come at once, and how many more each second. */
const BURST = 120
const RATE = 40
/** A socket that doesn't say who it is. */
const GREETING_WAIT = 10_000
/** The game pings every five seconds. */
const SILENCE = 30_000

/**
 * `ops` holds the handlers by operation, `came` and `left` what follows a login and its end. A handler gets the sender's
 * account number, the message, and may answer with `send(uid, op, fields)`.
 */
export function openLinks(http, store, { now, log }) {
  const keeper = accountKeeper(store)
  const online = new Map()
  const ops = {}
  const came = []
  const left = []

  const write = (socket, op, fields) => socket.readyState === socket.OPEN && socket.send(JSON.stringify({ op, ...fields }))

  function leave(uid, socket) {
    if (online.get(uid)?.socket !== socket) return
    online.delete(uid)
    const account = store.accounts[uid]
    if (account) account.seen = now()
    store.changed()
    for (const follow of left) follow(uid)
  }

  async function greet(socket, hello) {
    if (hello.op !== 'hello') return null
    const refuse = (code) => {
      write(socket, 'error', { code })
      socket.close()
      return null
    }
    if (hello.proto !== PROTO) return refuse('proto')
    const uid = await keeper.login(hello)
    if (!uid) return refuse('secret')
    if (socket.readyState !== socket.OPEN) return null
    const older = online.get(uid)
    if (older) {
      write(older.socket, 'replaced')
      leave(uid, older.socket)
      older.socket.close()
    }
    const player = { socket, sim: String(hello.sim ?? ''), ver: String(hello.ver ?? ''), status: null }
    online.set(uid, player)
    const me = { uid }
    for (const follow of came) follow(uid, player, me)
    write(socket, 'me', me)
    for (const { after } of came) after?.(uid)
    return uid
  }

  const server = new WebSocketServer({ server: http, path: PATH, maxPayload: MOST_BYTES })
  // A port that is taken is told by the page server, whose errors come here too.
  server.on('error', () => {})
  server.on('connection', (socket) => {
    let uid = null
    let greeted = false
    let budget = BURST
    let filled = now()
    const nameless = setTimeout(() => socket.terminate(), GREETING_WAIT)
    let silent = setTimeout(() => socket.terminate(), SILENCE)

    socket.on('error', () => socket.terminate())
    socket.on('close', () => {
      clearTimeout(nameless)
      clearTimeout(silent)
      if (uid) leave(uid, socket)
    })
    socket.on('message', async (raw, binary) => {
      clearTimeout(silent)
      silent = setTimeout(() => socket.terminate(), SILENCE)
      const time = now()
      budget = Math.min(BURST, budget + ((time - filled) / 1000) * RATE) - 1
      filled = time
      if (budget < 0 || binary) return socket.close()
      let message
      try {
        message = JSON.parse(String(raw))
      } catch {
        return
      }
      if (!isRecord(message)) return
      if (!uid) {
        if (greeted) return
        greeted = true
        greet(socket, message).then((known) => {
          clearTimeout(nameless)
          uid = known
          if (!uid) socket.close()
          // The link may have ended while the secret was being checked.
          else if (socket.readyState !== socket.OPEN) leave(uid, socket)
        })
        return
      }
      if (online.get(uid)?.socket !== socket) return
      if (message.op === 'echo') return write(socket, 'echo', { t: message.t })
      if (message.op === 'deleteMe') {
        leave(uid, socket)
        keeper.remove(uid)
        write(socket, 'deleted')
        return socket.close()
      }
      if (!Object.hasOwn(ops, message.op)) return
      try {
        ops[message.op](uid, message)
      } catch (error) {
        // The operation's name and the place, never what was sent.
        log(`${message.op} failed: ${error.stack}`)
      }
    })
  })

  return {
    ops,
    came,
    left,
    online,
    isOnline: (uid) => online.has(uid),
    send(uid, op, fields) {
      const player = online.get(uid)
      if (player) write(player.socket, op, fields)
    },
    close() {
      for (const socket of server.clients) socket.terminate()
      server.close()
    },
  }
}
