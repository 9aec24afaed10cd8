// The platform's local store. It may refuse, be missing or hold nonsense: neither operation ever throws.

export const SAVE_KEY = 'zelkor.save.'
export const OPT_KEY = 'zelkor.options'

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
  try {
    localStorage.setItem(key, JSON.stringify(value))
    return true
  } catch {
    return false
  }
}

/** Forgets a key; false when the store refuses. */
export function lsRemove(key: string): boolean {
  try {
    localStorage.removeItem(key)
    return true
  } catch {
    return false
  }
}
