// The platform's local store. It may refuse, be missing or hold nonsense: no operation here ever throws.

export const SAVE_KEY = 'zelkor.save.'
export const OPT_KEY = 'zelkor.options'

/** Grows with every write, so that what was read can be kept until then. */
let revision = 0
globalThis.addEventListener?.('storage', () => revision++)

export const storeRevision = (): number => revision

/** The value stored under a key, or the fallback when there is none that can be read. */
export function lsGet(key: string, fallback: unknown = undefined): unknown {
  try {
    const text = localStorage.getItem(key)
    return text ? JSON.parse(text) : fallback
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
  } catch {
    return false
  }
}

/** Stores all values or none: after a refusal the store holds what it held before. */
export function lsSetAll(values: Readonly<Record<string, unknown>>): boolean {
  revision++
  const before: [key: string, text: string | null][] = []
  try {
    for (const key of Object.keys(values)) before.push([key, localStorage.getItem(key)])
    for (const [key, value] of Object.entries(values)) localStorage.setItem(key, JSON.stringify(value))
    return true
  } catch {
    // First make room: the old texts fitted together, but not beside the new ones.
    for (const [key] of before) localStorage.removeItem(key)
    for (const [key, text] of before) if (text !== null) localStorage.setItem(key, text)
    return false
  }
}
