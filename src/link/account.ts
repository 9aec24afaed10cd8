// The player's account for online play: made on this device, carried to another one by its code.
import { isRecord } from '../core/outside-data.ts'
import { isUid } from './messages.ts'

export interface NetAccount {
  /** The digit 7 and eight more. */
  uid: string
  /** What proves it. It goes to the server and onto the code screen, and nowhere else. */
  secret: string
  consent: boolean
  /** Connects when the game starts. */
  auto?: boolean
  /** The server has accepted it once. */
  confirmed: boolean
}

/** Where texts are kept, as the page's own store does. */
export interface TextStore {
  getItem(key: string): string | null
  setItem(key: string, value: string): void
  removeItem(key: string): void
}

export const ACCOUNT_KEY = 'lumox.account'
const ALPHABET = '0123456789ABCDEFGHJKMNPQRSTVWXYZ'
const SECRET_LEN = 16

export function newAccount(auto: boolean): NetAccount {
  const [number] = crypto.getRandomValues(new Uint32Array(1))
  const secret = Array.from(crypto.getRandomValues(new Uint8Array(SECRET_LEN)), (byte) => ALPHABET[byte % ALPHABET.length]).join(
    '',
  )
  return { uid: `7${String(number % 1e8).padStart(8, '0')}`, secret, consent: false, auto, confirmed: false }
}

/** The stored account; null when there is none that can be used. */
export function readAccount(store: TextStore): NetAccount | null {
  try {
    const value: unknown = JSON.parse(store.getItem(ACCOUNT_KEY) ?? 'null')
    if (!isRecord(value) || !isUid(value.uid) || typeof value.secret !== 'string') return null
    const { uid, secret } = value
    return { uid, secret, consent: value.consent === true, auto: value.auto !== false, confirmed: value.confirmed === true }
  } catch {
    return null
  }
}

export function writeAccount(store: TextStore, account: NetAccount): void {
  try {
    store.setItem(ACCOUNT_KEY, JSON.stringify(account))
  } catch {
    // A full or closed store: the account lives as long as the page.
  }
}

export const codeOf = ({ uid, secret }: NetAccount): string => [uid, ...(secret.match(/.{1,4}/g) ?? [])].join('-')

/** Reads a code as people type it: in any case, with blanks, O for zero and I or L for one. */
export function readCode(typed: string): Pick<NetAccount, 'uid' | 'secret'> | null {
  const plain = typed
    .toUpperCase()
    .replace(/[^0-9A-Z]/g, '')
    .replaceAll('O', '0')
    .replace(/[IL]/g, '1')
  const [uid, secret] = [plain.slice(0, 9), plain.slice(9)]
  return isUid(uid) && secret.length === SECRET_LEN && !secret.includes('U') ? { uid, secret } : null
}
