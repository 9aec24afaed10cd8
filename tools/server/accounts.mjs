// Accounts: who somebody is, by a secret of which only a salted hash is kept.
import { createHmac, randomBytes, randomInt, scrypt, timingSafeEqual } from 'node:crypto'
import { promisify } from 'node:util'
import { uid as readUid } from './fields.mjs'
import { countAddresses } from './limits.mjs'

const SECRET = /^[0-9A-HJKMNP-TV-Z]{16}$/
const HOUR = 3_600_000
/** New accounts of one address in an hour, which may be a school's. There are less and less once half of all room is taken. */
const MOST_NEW = 300
const MONTH = 30 * 24 * HOUR
const YEAR = 12 * MONTH
/** All accounts have had their turn after so many. */
const ROUND = 300
/** Slow hashes that are worked out side by side. */
const MOST_SLOW = 4

const newUid = () => `7${String(randomInt(1e8)).padStart(8, '0')}`

/** Secrets are drawn, not thought up: a quick hash keeps them, and after a restart thousands can come back at once. */
const markOf = (secret, salt) => createHmac('sha256', salt).update(secret).digest('hex')
const slowHash = promisify(scrypt)
const equal = (a, b) => timingSafeEqual(Buffer.from(a, 'hex'), Buffer.from(b, 'hex'))

/** What an account begins with. Its card and its train are texts of the store. */
const blank = () => ({
  name: '',
  gender: 'm',
  tl: 1,
  avatar: null,
  sign: '',
  show: [],
  merits: [],
  lead: null,
  record: null,
  friends: [],
  favs: [],
  in: [],
  out: [],
  recent: [],
  blocks: [],
  settings: { reqs: 'all', guests: 'friends' },
  book: [],
  gifts: [],
  away: [],
  seen: 0,
})
/** What two accounts know of each other. */
const PAIRS = Object.entries({ friends: 'friends', in: 'out', out: 'in' })

export function accountKeeper({ accounts, texts, changed, saved, room }, { now, clock, isOnline }) {
  const created = countAddresses(HOUR, clock)
  /** Addresses whose slow hash is being worked out. */
  const slow = new Set()
  /** Where each player came from last. */
  const addresses = new Map()
  /** Since when each player is away, as far as the server was there to see it: a date may be wrong. */
  const away = new Map()
  /** Accounts that may not be on the disk yet. */
  const unsaved = new Set()
  /** Numbers of accounts that ended before this round and in it: others may still have them in a list, and nobody gets them. */
  let ended = new Set()
  let ending = new Set()
  let round = []
  let pace = 0

  const exists = (uid) => Object.hasOwn(accounts, uid)
  const isTaken = (uid) => exists(uid) || ended.has(uid) || ending.has(uid)

  function create(wanted, secret) {
    let uid = wanted
    while (isTaken(uid)) uid = newUid()
    const salt = randomBytes(16).toString('hex')
    accounts[uid] = { salt, mark: markOf(secret, salt), ...blank(), seen: now() }
    changed(uid)
    unsaved.add(uid)
    return uid
  }

  /** Accounts of earlier versions have a slow hash until their player comes again. Undefined when there is no time for it. */
  async function fitsSlow(uid, secret, address) {
    const account = accounts[uid]
    const { salt, hash } = account
    if (slow.has(address) || slow.size >= MOST_SLOW) return undefined
    slow.add(address)
    const tried = await slowHash(secret, Buffer.from(salt, 'hex'), 32).finally(() => slow.delete(address))
    if (!equal(tried.toString('hex'), hash)) return false
    account.mark = markOf(secret, salt)
    delete account.hash
    changed(uid)
    return true
  }

  /** Who is known by its number and secret, or made. */
  async function find({ uid, secret, fresh }, address) {
    const wanted = readUid(uid)
    if (!wanted || typeof secret !== 'string' || !SECRET.test(secret)) return { why: 'secret' }
    if (exists(wanted)) {
      const { mark, salt } = accounts[wanted]
      const fits = mark ? equal(markOf(secret, salt), mark) : await fitsSlow(wanted, secret, address)
      if (fits === undefined) return { why: 'busy' }
      if (fits && exists(wanted)) return { uid: wanted }
    }
    if (fresh !== true) return { why: exists(wanted) ? 'secret' : 'unknown' }
    if (created.of(address) >= MOST_NEW * room()) return { why: 'busy' }
    created.add(address)
    return { uid: create(wanted, secret) }
  }

  function dropTexts(uid) {
    for (const key of [`${uid} card`, `${uid} express`]) if (texts.delete(key)) changed(key)
  }

  /** Nobody knows the account any more. Those who only remember it are tended later. */
  function remove(uid) {
    const { friends, in: asking, out } = accounts[uid]
    const others = new Set([...friends, ...asking, ...out])
    delete accounts[uid]
    unsaved.delete(uid)
    addresses.delete(uid)
    away.delete(uid)
    ending.add(uid)
    for (const other of others) tidy(other)
    dropTexts(uid)
    changed(uid, ...others)
  }

  /** Whoever knows somebody is known there too. Says whether something had to go. */
  function tidy(uid) {
    const account = accounts[uid]
    let found = false
    const hold = (list, holds) => {
      const rest = account[list].filter(holds)
      if (rest.length === account[list].length) return
      account[list] = rest
      found = true
    }
    for (const [mine, theirs] of PAIRS) hold(mine, (other) => exists(other) && accounts[other][theirs].includes(uid))
    hold('favs', (other) => account.friends.includes(other))
    hold('recent', exists)
    hold('blocks', exists)
    hold('book', (entry) => exists(entry.uid))
    return found
  }

  /** What nobody looks at isn't kept for ever: a train without friends, and an account that never met anybody. */
  function tend(uid) {
    const { friends, recent } = accounts[uid]
    if (isOnline(uid)) away.delete(uid)
    else {
      if (!away.has(uid)) away.set(uid, clock())
      const absent = clock() - away.get(uid)
      if (!friends.length && !recent.length && absent >= Math.max(HOUR, MONTH * room())) return remove(uid)
      // They take most of the room, and leave it long before a new player finds none.
      if (!friends.length || absent > YEAR * room() ** 8) dropTexts(uid)
    }
    if (tidy(uid)) changed(uid)
  }

  for (const [uid, account] of Object.entries(accounts)) {
    // Earlier versions only knew when somebody had left.
    accounts[uid] = { ...blank(), ...account, seen: account.seen || now() }
  }
  for (const uid of Object.keys(accounts)) if (tidy(uid)) changed(uid)

  return {
    /**
     * The account that a greeting belongs to, or why it gets none: "secret" when it proves nothing, "unknown" when nobody has
     * that number, "busy" when it should come again later. A new account may get another number than it asked for.
     * @returns {Promise<{ uid: string, why?: undefined } | { uid?: undefined, why: string }>}
     */
    async login(hello, address) {
      const found = await find(hello, address)
      const { uid } = found
      // Whoever has heard of an account has it for good.
      if (unsaved.has(uid)) {
        if (!(await saved()) || !exists(uid)) return { why: 'busy' }
        unsaved.delete(uid)
      }
      if (uid) {
        addresses.set(uid, address)
        away.delete(uid)
      }
      return found
    },

    addresses,
    remove,
    tend,

    /** Comes again and again, and looks after some of the accounts each time. */
    tendSome() {
      if (!round.length) {
        ended = ending
        ending = new Set()
        round = Object.keys(accounts)
        pace = Math.max(100, round.length / ROUND)
      }
      for (const uid of round.splice(-pace)) if (exists(uid)) tend(uid)
    },
  }
}
