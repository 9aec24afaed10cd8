// The platform's local store. It may refuse, be missing or hold nonsense: no operation here ever throws.

export const SAVE_KEY = 'zelkor.save.'
export const OPT_KEY = 'zelkor.options'

/** Grows with every write, so that what was read can be kept until then. */
let revision = 0
globalThis.addEventListener?.('storage', () => revision++)

export const storeRevision = (): number => revision

let full = false

/** Why the store has last refused something: it has no room. Otherwise it is closed to the page. */
export const storeFull = (): boolean => full

function refuse(error: unknown): false {
  full = error instanceof DOMException && /quota/i.test(error.name)
  return false
}

/** The text stored under a key; empty when there is none. */
export function storedText(key: string): string {
  try {
    return localStorage.getItem(key) ?? ''
  } catch {
    return ''
  }
}

/** The value stored under a key, or the fallback when there is none that can be read. */
export function lsGet(key: string, fallback: unknown = undefined): unknown {
  const text = storedText(key)
  // An exception while the program starts would cost a second: for its line the browser reads all of the program again.
  if (!text) return fallback
  try {
    return JSON.parse(text)
  } catch {
    return fallback
  }
}

/** Stores a value; false when the store refuses. */
export function lsSet(key: string, value: unknown): boolean {
  revision++
  try {
    localStorage.setItem(key, JSON.stringify(value))
    return true
  } catch (error) {
    return refuse(error)
  }
}

/** The same JSON in letters of one byte each, as far as it has few others: the browser stores it in a third of the time. */
function narrow(json: string): string {
  const escaped = json.replace(/[\u0100-\uffff]/g, (letter) => `\\u${letter.charCodeAt(0).toString(16).padStart(4, '0')}`)
  return escaped.length < 1.05 * json.length ? escaped : json
}

/** Puts a text back as it stood, or takes it away where there was none. */
function put(key: string, text: string | null): boolean {
  try {
    if (text === null) localStorage.removeItem(key)
    else localStorage.setItem(key, text)
    return true
  } catch (error) {
    return refuse(error)
  }
}

/**
 * Stores all values or none, and gives the keys that hold their new value. Some of them are left over only when the store
 * refuses even what it held before.
 */
export function storeValues(values: Readonly<Record<string, unknown>>): string[] {
  revision++
  const writes: { key: string; text: string; before: string | null; growth: number }[] = []
  try {
    for (const [key, value] of Object.entries(values)) {
      const text = typeof value === 'string' ? JSON.stringify(value) : narrow(JSON.stringify(value))
      const before = localStorage.getItem(key)
      writes.push({ key, text, before, growth: text.length - (before?.length ?? 0) })
    }
  } catch (error) {
    refuse(error)
    return []
  }
  // What shrinks comes first and is put back last, so that on the way the store is never fuller than at both ends.
  writes.sort((a, b) => a.growth - b.growth)
  const refused = writes.findIndex(({ key, text }) => !put(key, text))
  if (refused < 0) return Object.keys(values)
  const written = writes.slice(0, refused).reverse()
  return written.filter(({ key, before }) => !put(key, before)).map(({ key }) => key)
}
