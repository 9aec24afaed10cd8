// The client of this page.
import { ACCOUNT_KEY, type TextStore } from './account.ts'
import { lumox } from './client.ts'
import { createLumox, type LumoxClient } from './lumox.ts'

declare global {
  var Lumox: LumoxClient
}

/** The page's store, or one in memory where there is none or it refuses. */
function pageStore(): TextStore {
  try {
    localStorage.getItem(ACCOUNT_KEY)
    return localStorage
  } catch {
    const texts = new Map<string, string>()
    return {
      getItem: (key) => texts.get(key) ?? null,
      setItem: (key, value) => void texts.set(key, value),
      removeItem: (key) => void texts.delete(key),
    }
  }
}

const client = createLumox(pageStore())
globalThis.Lumox = client
Object.assign(globalThis, { createLumox })
lumox.client = client
addEventListener('connectivity-changed', () => client.modemChanged())
addEventListener('storage', ({ key }) => key === ACCOUNT_KEY && client.accountStored())
