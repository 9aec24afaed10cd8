// The server of this build: a setting of the page, and the one on this machine where there is none.
import type { PageGlobals } from '../core/brand.ts'

const HERE = 'ws://localhost:8787'

/** What a player keeps secret only travels encrypted, or doesn't leave the machine. */
export const isSafe = (url: string): boolean =>
  /^wss:\/\/[^/]/.test(url) || /^ws:\/\/(localhost|127\.0\.0\.1|\[::1\])(:\d+)?(\/|$)/.test(url)

export function builtInServer(): string {
  const server = (globalThis as PageGlobals).ZelkorServer ?? HERE
  return isSafe(server) ? server.replace(/\/$/, '') : HERE
}
