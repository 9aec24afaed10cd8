// A game at a table: the players' orders go into numbered turns, which every client plays alike. The server knows nothing of the
// arena. It compares the fingerprints of the clients' games and has those start anew that have drifted away.
import { randomInt } from 'node:crypto'
import { isRecord, small, whole } from './fields.mjs'

/** A turn is a tenth of a second, which is three steps of the arena. */
const TURN = { ticks: 3, turnMs: 100 }
/** Turns that a busy machine makes up for; older ones are skipped. */
const LATE = 10
const ORDER_BYTES = 300
/** Orders of one player in a turn, and what all of them may take in a game. An hour of quick play needs half of that. */
const MOST_ORDERS = 20
const MOST_ORDERED = 500_000
const PAGE = 65_536
/** No game takes six hours. */
const MOST_TURNS = 216_000
const PAUSE = { open: 120_000, closed: 600_000, others: 15_000, resume: 3000, most: 3 }
const SIGNAL_GAP = 900
const PHRASES = 6
const FIELD = 20_000
/** Of each player. Some are seconds behind the others. */
const HASHES_KEPT = 10
/** Once somebody's game is over, the others' are so long after the last sign that they are still played. */
const OVER_WAIT = 15_000

export function addGames({ ops, tableOf, players, seatOf, tell, tellAll, refuse, isOnline, write, send, finish }, { clock }) {
  const here = (table) => players(table).filter(({ uid, away }) => !away && isOnline(uid))

  /** What the table's record tells of the game. */
  function shown({ seed, pause }) {
    const time = clock()
    const left = (until) => Math.max(0, until - time)
    const paused = pause && {
      by: pause.by,
      left: left(pause.until),
      others: left(pause.others),
      ...(pause.resume && { resume: left(pause.resume) }),
    }
    return { seed, ...TURN, ...(paused && { paused }) }
  }

  function begin(table) {
    table.game = {
      seed: 1 + randomInt(1e9),
      n: 0,
      due: clock() + TURN.turnMs,
      orders: [],
      /** Turns with orders, as they are sent: full pages, each with its last turn, and the open one. */
      pages: [],
      page: '',
      /** How long the text of each player's orders is. */
      ordered: [0, 0, 0, 0],
      /** The last fingerprints of each player by tick, who is starting anew, and who once had to without being proven wrong. */
      hashes: new Map(),
      drifted: new Set(),
      doubted: new Set(),
      /** Players whom the arenas know to be away, and those whose arena is over. */
      missing: new Set(),
      over: new Set(),
      overAt: 0,
      /** Those who have sent a fingerprint: heroes are no longer being chosen. */
      begun: new Set(),
      pause: undefined,
      signals: new Map(),
    }
  }

  function turn(table) {
    const { game } = table
    const n = ++game.n
    const c = game.orders
    game.orders = []
    if (c.length) game.page += `,${JSON.stringify([n, ...c])}`
    if (game.page.length > PAGE) {
      game.pages.push({ last: n, text: Buffer.from(game.page) })
      game.page = ''
    }
    tellAll(table, 't', c.length ? { n, c } : { n })
  }

  function beat(table) {
    const { game } = table
    const time = clock()
    const { pause } = game
    if (pause) {
      if (pause.resume ? time >= pause.resume : time >= pause.until) {
        if (pause.resume) game.pause = undefined
        else pause.resume = time + PAUSE.resume
        tell(table)
      }
      game.due = time + TURN.turnMs
      // Somebody who is here goes on playing after it.
      if (game.overAt && here(table).some(({ uid }) => !game.over.has(uid))) game.overAt = time
    }
    if (game.n > MOST_TURNS || (game.overAt && time - game.overAt > OVER_WAIT)) return finish(table)
    if (time - game.due > LATE * TURN.turnMs) game.due = time
    for (; game.due <= time; game.due += TURN.turnMs) turn(table)
  }

  /** Marks the player as gone, or back, for everybody's arena. */
  function away(table, uid, on) {
    const p = seatOf(table, uid)
    const seat = table.seats[p]
    const { game } = table
    if (on) seat.lostAt = clock()
    else game.drifted.delete(uid)
    seat.away = on
    if (game.missing.has(p) !== on) {
      if (on) game.missing.add(p)
      else game.missing.delete(p)
      game.orders.push({ t: 'away', p, on })
    }
    if (on) endIfOver(table)
  }

  /** In whole pages: they may hold turns that the player knows already. */
  function sendLog({ pages, page, n }, uid, since) {
    const turns = [...pages.filter(({ last }) => last > since).map(({ text }) => text), Buffer.from(page)]
    // Each turn begins with a comma.
    turns[0] = turns[0].subarray(1)
    write(uid, '{"op":"log","turns":[', ...turns, `],"upto":${n}}`)
  }

  /** Ends the game when all have seen its end who may still come back to it. Whoever doesn't is waited for as long as for the late. */
  function endIfOver(table) {
    const { over } = table.game
    if (over.size && players(table).every(({ uid }) => over.has(uid))) finish(table)
  }

  /** Heroes are no longer being chosen: before that nobody can pause or end the game. One player alone can't say that it is so. */
  const isPlayed = (table) => 2 * table.game.begun.size > here(table).length

  const playing = (follow) => (uid, message) => {
    const table = tableOf.get(uid)
    if (table?.game) follow(table, message, uid, seatOf(table, uid))
  }

  ops.cmd = playing((table, { c }, _, p) => {
    const { orders, ordered } = table.game
    // Who is gone is the server's to say.
    if (!small(c, ORDER_BYTES) || typeof c.t !== 'string' || c.t === 'away') return
    if (ordered[p] > MOST_ORDERED || orders.filter((order) => order.p === p).length >= MOST_ORDERS) return
    const order = { ...c, p }
    ordered[p] += JSON.stringify(order).length
    orders.push(order)
  })

  ops.tableOver = playing((table, _, uid) => {
    const { game } = table
    if (!isPlayed(table)) return
    game.over.add(uid)
    game.overAt ||= clock()
    endIfOver(table)
  })

  /**
   * More than half of those who are here are right, whenever the others' word comes. Where there are no such, nobody knows: each
   * starts anew once, those first who are fewer or sit further back.
   */
  function judge(table, tick) {
    const { hashes, drifted, doubted } = table.game
    const judges = here(table).filter(({ uid }) => !drifted.has(uid))
    const sides = new Map()
    for (const { uid } of judges) {
      const hash = hashes.get(uid)?.get(tick)
      if (hash) sides.set(hash, [...(sides.get(hash) ?? []), uid])
    }
    const [first, ...others] = [...sides.values()].sort((a, b) => b.length - a.length)
    let wrong = others.flat()
    if (!wrong.length) return
    if (2 * first.length <= judges.length) {
      if (first.length + wrong.length < judges.length) return
      wrong = [wrong, first].map((side) => side.filter((uid) => !doubted.has(uid))).find((side) => side.length) ?? []
      for (const uid of wrong) doubted.add(uid)
    }
    for (const uid of wrong) {
      drifted.add(uid)
      hashes.delete(uid)
      send(uid, 'desync')
    }
  }

  ops.hash = playing((table, { n, h }, uid) => {
    const { game } = table
    const { hashes, drifted } = game
    if (whole(n, 1, 1e9) === undefined || typeof h !== 'string' || !/^[0-9a-f]{8}$/.test(h) || drifted.has(uid)) return
    game.begun.add(uid)
    if (game.overAt && !game.over.has(uid)) game.overAt = clock()
    if (!hashes.has(uid)) hashes.set(uid, new Map())
    const own = hashes.get(uid).set(n, h)
    if (own.size > HASHES_KEPT) own.delete(own.keys().next().value)
    judge(table, n)
  })

  ops.pause = playing((table, { on }, uid, p) => {
    const { game, open } = table
    const { pause } = game
    const time = clock()
    if (on === true) {
      if (pause || !isPlayed(table)) return
      const seat = table.seats[p]
      if (open && seat.pauses >= PAUSE.most) return refuse(uid, 'pause')
      seat.pauses++
      game.pause = { by: p, until: time + (open ? PAUSE.open : PAUSE.closed), others: time + PAUSE.others }
    } else {
      if (!pause || pause.resume) return
      if (pause.by !== p && time < pause.others) return refuse(uid, 'pauseWait')
      pause.resume = time + PAUSE.resume
    }
    tell(table)
  })

  /** Passes a signal on to the whole table. */
  const signal = (op, read) =>
    playing((table, message, uid, p) => {
      const { signals } = table.game
      const fields = isRecord(message) ? read(message) : undefined
      if (!fields || clock() - (signals.get(uid + op) ?? Number.NEGATIVE_INFINITY) < SIGNAL_GAP) return
      signals.set(uid + op, clock())
      tellAll(table, op, { ...fields, p })
    })
  ops.say = signal('say', ({ id }) => (whole(id, 0, PHRASES - 1) === undefined ? undefined : { id }))
  ops.mark = signal('mark', ({ x, y, id }) => {
    if (whole(x, 0, FIELD) === undefined || whole(y, 0, FIELD) === undefined) return undefined
    return { x, y, ...(whole(id, 0, 1e9) !== undefined && { id }) }
  })

  return { begin, beat, shown, away, sendLog }
}
