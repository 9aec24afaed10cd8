// The client of this page.
import { ACCOUNT_KEY, type TextStore } from './account.ts'
import { createLumox, type LumoxClient } from './lumox.ts'
import { told } from './told.ts'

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

export const lumox = createLumox(pageStore())
globalThis.Lumox = lumox
Object.assign(globalThis, { createLumox })
told.client = lumox
addEventListener('connectivity-changed', () => lumox.modemChanged())
addEventListener('storage', ({ key }) => key === ACCOUNT_KEY && lumox.accountStored())
