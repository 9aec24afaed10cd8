// The connections: greeting, ping, limits, and handing each message to the feature that knows it.
import { WebSocketServer } from 'ws'
import { accountKeeper } from './accounts.mjs'
import { isRecord, isShallow, line } from './fields.mjs'
import { hasPlace } from './limits.mjs'

const PATH = '/api/net'
const PROTO = 1
const MOST_LINKS = 6000
const MOST_BYTES = 64 * 1024
const MOST_DEPTH = 8
/** What a link may send at once, and how much more each second: messages, and as many more as they have these bytes. */
const BURST = 120
const RATE = 40
const MESSAGE_BYTES = 2048
/** Messages that make the server tell a lot count as so many more. */
const LONG = new Set(['friends', 'cardOf', 'visitEnter', 'tableBack', 'tableLeave', 'tableList'])
const LONG_COST = 10
/** Bytes that may wait for a link that doesn't read. */
const MOST_WAITING = 4 * 1024 * 1024
/** A socket that doesn't say who it is. */
const GREETING_WAIT = 10_000
/** The game pings every five seconds. */
const SILENCE = 30_000

/** Null when it is none. */
function readMessage(raw) {
  try {
    const message = JSON.parse(String(raw))
    return isRecord(message) && typeof message.op === 'string' && isShallow(message, MOST_DEPTH) ? message : null
  } catch {
    return null
  }
}

/**
 * `ops` holds the handlers by operation, `came` and `left` what follows a login and its end, `gone` the end of an account. A
 * handler gets the sender's account number, the message, and may answer with `send(uid, op, fields)`.
 */
export function openLinks(http, store, door, { now, log }) {
  const keeper = accountKeeper(store, { now })
  const online = new Map()
  /** The address of each player's last link. */
  const addresses = new Map()
  const ops = {}
  const came = []
  const left = []
  const gone = []

  /** A fault in a feature is told by its place, never with what was sent, and ends nothing else. */
  function safely(what, action) {
    try {
      action()
    } catch (error) {
      log(`${what} failed: ${error.stack}`)
    }
  }

  function write(socket, text) {
    if (socket.readyState !== socket.OPEN) return
    if (socket.bufferedAmount > MOST_WAITING) socket.terminate()
    else socket.send(text)
  }
  const tell = (socket, op, fields) => write(socket, JSON.stringify({ op, ...fields }))

  function leave(uid, socket) {
    if (online.get(uid)?.socket !== socket) return
    online.delete(uid)
    const account = store.accounts[uid]
    if (account) account.seen = now()
    store.changed(uid)
    for (const follow of left) safely('A farewell', () => follow(uid))
  }

  /** Gives the player's number once the link is theirs. */
  async function greet(socket, address, hello) {
    const refuse = (code, why) => {
      tell(socket, 'error', { code, why })
      socket.close()
    }
    if (hello.op !== 'hello') return socket.terminate()
    if (hello.proto !== PROTO) return refuse('proto')
    const { uid, why } = await keeper.login(hello, address)
    // Clients that don't ask why take a number that nobody has for a wrong secret.
    if (why) return why === 'unknown' ? refuse('secret', why) : refuse(why)
    if (socket.readyState !== socket.OPEN) return undefined
    const older = online.get(uid)
    if (older) {
      tell(older.socket, 'replaced')
      leave(uid, older.socket)
      older.socket.close()
    }
    const player = { socket, address, sim: line(hello.sim, 40) ?? '', ver: line(hello.ver, 40) ?? '', status: null }
    online.set(uid, player)
    addresses.set(uid, address)
    const me = { uid }
    for (const follow of came) safely('A greeting', () => follow(uid, player, me))
    tell(socket, 'me', me)
    for (const { after } of came) if (after) safely('A greeting', () => after(uid))
    return uid
  }

  const send = (uid, op, fields) => online.has(uid) && tell(online.get(uid).socket, op, fields)
  ops.echo = (uid, { t }) => Number.isFinite(t) && send(uid, 'echo', { t })
  ops.deleteMe = (uid) => {
    const { socket } = online.get(uid)
    for (const follow of gone) safely('An end', () => follow(uid))
    leave(uid, socket)
    keeper.remove(uid)
    addresses.delete(uid)
    tell(socket, 'deleted')
    socket.close()
  }

  function verifyClient({ req }, answer) {
    if (!door.isWelcome(req)) return answer(false, 403)
    const taken = [...server.clients].map(({ address }) => address)
    answer(hasPlace(taken, door.from(req), MOST_LINKS), 503)
  }
  const server = new WebSocketServer({ server: http, path: PATH, maxPayload: MOST_BYTES, verifyClient })
  // A port that is taken is told by the page server, whose errors come here too.
  server.on('error', () => {})
  server.on('connection', (socket, request) => {
    const address = door.from(request)
    socket.address = address
    let uid
    let greeted = false
    let budget = BURST
    let filled = now()
    const end = () => socket.terminate()
    const nameless = setTimeout(end, GREETING_WAIT)
    const silent = setTimeout(end, SILENCE)

    socket.on('error', end)
    socket.on('close', () => {
      clearTimeout(nameless)
      clearTimeout(silent)
      if (uid) leave(uid, socket)
    })
    socket.on('message', (raw, binary) => {
      if (socket.readyState !== socket.OPEN) return
      // Whoever reads nothing is silent too.
      if (!socket.bufferedAmount) silent.refresh()
      const time = now()
      budget = Math.min(BURST, budget + ((time - filled) / 1000) * RATE) - 1 - raw.length / MESSAGE_BYTES
      filled = time
      if (budget < 0 || binary) return end()
      const message = readMessage(raw)
      if (!message) return
      const { op } = message
      if (!greeted) {
        greeted = true
        greet(socket, address, message)
          .then((known) => {
            clearTimeout(nameless)
            uid = known
          })
          .catch((error) => {
            log(`A login failed: ${error.stack}`)
            end()
          })
      } else if (online.get(uid)?.socket === socket && Object.hasOwn(ops, op)) {
        if (LONG.has(op)) budget -= LONG_COST
        safely(op, () => ops[op](uid, message))
      }
    })
  })

  return {
    ops,
    came,
    left,
    gone,
    online,
    addresses,
    safely,
    isOnline: (uid) => online.has(uid),
    /** Sends a message as it is written. */
    write(uid, text) {
      const player = online.get(uid)
      if (player) write(player.socket, text)
    },
    send,
    close() {
      for (const uid of online.keys()) store.accounts[uid].seen = now()
      store.changed(...online.keys())
      // Nobody hears of anybody's leaving.
      online.clear()
      for (const socket of server.clients) socket.terminate()
      server.close()
    },
  }
}
