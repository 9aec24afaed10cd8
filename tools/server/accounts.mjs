// Accounts: who somebody is, by a secret of which only a salted hash is kept.
import { randomBytes, randomInt, scrypt, timingSafeEqual } from 'node:crypto'
import { promisify } from 'node:util'
import { uid as readUid } from './fields.mjs'

const hashOf = promisify(scrypt)
const SECRET = /^[0-9A-HJKMNP-TV-Z]{16}$/

const newUid = () => `7${String(randomInt(1e8)).padStart(8, '0')}`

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

export function accountKeeper({ accounts, changed }) {
  async function create(wanted, secret) {
    let uid = wanted
    while (Object.hasOwn(accounts, uid)) uid = newUid()
    const salt = randomBytes(16)
    // Taken at once, so that a second greeting in the meantime finds it taken.
    accounts[uid] = { salt: salt.toString('hex'), hash: '', ...blank() }
    accounts[uid].hash = (await hashOf(secret, salt, 32)).toString('hex')
    changed()
    return uid
  }

  async function fits({ salt, hash }, secret) {
    if (!hash) return false
    const tried = await hashOf(secret, Buffer.from(salt, 'hex'), 32)
    return timingSafeEqual(tried, Buffer.from(hash, 'hex'))
  }

  return {
    /** The account that a greeting belongs to, or null. A new one may get another number than it asked for. */
    async login({ uid, secret, fresh }) {
      const wanted = readUid(uid)
      if (!wanted || typeof secret !== 'string' || !SECRET.test(secret)) return null
      if (Object.hasOwn(accounts, wanted) && (await fits(accounts[wanted], secret))) return wanted
      return fresh === true ? create(wanted, secret) : null
    },

    /** Nobody knows the account any more. */
    remove(uid) {
      delete accounts[uid]
      for (const other of Object.values(accounts)) {
        for (const list of ['friends', 'favs', 'in', 'out', 'recent', 'blocks']) {
          other[list] = other[list].filter((known) => known !== uid)
        }
        other.book = other.book.filter((entry) => entry.uid !== uid)
      }
      changed()
    },
  }
}
