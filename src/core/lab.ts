// The hidden test heroes: found by id, left out of every list.

/** Test hero to signature cone. */
export const LAB_TESTING: Readonly<Record<string, string>> = { loplas: 'davezovade', rebozhyx: 'zader' }

const HIDDEN = new Set(Object.entries(LAB_TESTING).flat())

export const labOnly = (id: string): boolean => HIDDEN.has(id)

/** Sets an entry that lookups find and listings skip. */
export function labHide<T>(table: Record<string, T>, key: string, value: T): void {
  Object.defineProperty(table, key, { value, configurable: true, enumerable: false, writable: true })
}

/** Registers content: hidden when it belongs to a test hero, else plainly. */
export function labPut<T>(table: Record<string, T>, key: string, value: T, owner = key): void {
  if (labOnly(owner)) labHide(table, key, value)
  else table[key] = value
}
