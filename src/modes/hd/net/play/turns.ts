// The turns of a table's game: those that are missing are asked for, and the orders of all are kept, so that it can be played again.
import { lumox } from '../../../../link/client.ts'
import type { NetMessage } from '../../../../link/messages.ts'
import type { UI } from '../../../../shell/ui.ts'
import type { NetSession } from '../session.ts'

/** Asks for the turns after that one. */
export function netAskLog(ui: UI, since: number): void {
  const s = ui.netSession
  if (s && lumox.client?.send('tableBack', { code: s.code, since })) s.asked++
}

/** Notes the orders of the turns that a message brings. */
export function netKeepTurn(s: NetSession, message: NetMessage): void {
  if (message.op === 't' && message.c?.length) s.kept.set(message.n, message.c)
  else if (message.op === 'log') for (const [n, ...orders] of message.turns) s.kept.set(n, orders)
}
