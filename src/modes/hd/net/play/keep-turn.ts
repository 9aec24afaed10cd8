// Keeps the orders of a table, by which its game can be played again.
import type { NetMessage } from '../../../../link/messages.ts'
import type { NetSession } from '../session.ts'

/** Notes the orders of the turns that a message brings. */
export function netKeepTurn(s: NetSession, message: NetMessage): void {
  if (message.op === 't' && message.c?.length) s.kept.set(message.n, message.c)
  else if (message.op === 'log') for (const [n, ...orders] of message.turns) s.kept.set(n, orders)
}
