// What the server hears when a player goes.
import { lumox } from '../../../../link/client.ts'

/**
 * `tableLeave` gives the seat up, or keeps it for a way back; `tableOver` ends the game and stays. A link can be dead for seconds
 * before anybody knows it: so this is owed until the server answers, and goes out again after a login. False when there is no link,
 * or no table.
 */
export function netFarewell(op: 'tableLeave' | 'tableOver', more?: { keep: true }): boolean {
  const client = lumox.client!
  const { table } = client
  if (!table) return false
  const fields = op === 'tableLeave' ? { code: table.code, ...more } : undefined
  // Nobody answers the end of a game that is over for the server too.
  if (op === 'tableLeave' || table.state === 'run')
    client.owed = { op, fields, code: table.code, uid: client.uid(), at: Date.now() }
  return client.send(op, fields)
}
