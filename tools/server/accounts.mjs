// Accounts: who somebody is, by a secret of which only a salted hash is kept.
import { createHmac, randomBytes, randomInt, scrypt, timingSafeEqual } from 'node:crypto'
import { promisify } from 'node:util'
import { uid as readUid } from './fields.mjs'
import { countAddresses } from './limits.mjs'

const SECRET = /^[0-9A-HJKMNP-TV-Z]{16}$/
const HOUR = 3_600_000
/** New accounts of one address in an hour. */
const MOST_NEW = 30
/** Slow hashes that are worked out side by side. */
const MOST_SLOW = 4

const newUid = () => `7${String(randomInt(1e8)).padStart(8, '0')}`

/** Secrets are drawn, not thought up: a quick hash keeps them, and after a restart thousands can come back at once. */
const markOf = (secret, salt) => createHmac('sha256', salt).update(secret).digest('hex')
const slowHash = promisify(scrypt)
const equal = (a, b) => timingSafeEqual(Buffer.from(a, 'hex'), Buffer.from(b, 'hex'))

/** What an account begins with. */
const blank = () => ({
  card: null,
  express: null,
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
const LISTS = ['friends', 'favs', 'in', 'out', 'recent', 'blocks']

export function accountKeeper({ accounts, changed }, { now }) {
  const created = countAddresses(HOUR, now)
  /** Addresses whose slow hash is being worked out. */
  const slow = new Set()

  function create(wanted, secret) {
    let uid = wanted
    while (Object.hasOwn(accounts, uid)) uid = newUid()
    const salt = randomBytes(16).toString('hex')
    accounts[uid] = { salt, mark: markOf(secret, salt), ...blank() }
    changed(uid)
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

  return {
    /**
     * The account that a greeting belongs to, or why it gets none: "secret" when it proves nothing, "unknown" when nobody has
     * that number, "busy" when it should come again later. A new account may get another number than it asked for.
     * @returns {Promise<{ uid: string, why?: undefined } | { uid?: undefined, why: string }>}
     */
    async login({ uid, secret, fresh }, address) {
      const wanted = readUid(uid)
      if (!wanted || typeof secret !== 'string' || !SECRET.test(secret)) return { why: 'secret' }
      if (Object.hasOwn(accounts, wanted)) {
        const { mark, salt } = accounts[wanted]
        const fits = mark ? equal(markOf(secret, salt), mark) : await fitsSlow(wanted, secret, address)
        if (fits === undefined) return { why: 'busy' }
        if (fits && Object.hasOwn(accounts, wanted)) return { uid: wanted }
      }
      if (fresh !== true) return { why: Object.hasOwn(accounts, wanted) ? 'secret' : 'unknown' }
      if (created.of(address) >= MOST_NEW) return { why: 'busy' }
      created.add(address)
      return { uid: create(wanted, secret) }
    },

    /** Nobody knows the account any more. */
    remove(uid) {
      delete accounts[uid]
      changed(uid)
      for (const [other, account] of Object.entries(accounts)) {
        const known = LISTS.filter((list) => account[list].includes(uid))
        for (const list of known) account[list] = account[list].filter((one) => one !== uid)
        const book = account.book.filter((entry) => entry.uid !== uid)
        if (!known.length && book.length === account.book.length) continue
        account.book = book
        changed(other)
      }
    },
  }
}
