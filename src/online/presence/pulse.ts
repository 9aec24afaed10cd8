// What a screen shows of the link that changes without a message or a key.
import { lumox } from '../../link/client.ts'

/** Texts such as "5 minutes ago" are looked at again this often. */
const LOOK_MS = 15_000

/** Differs whenever such a screen has to be painted anew. */
export function linkPulse(): string {
  const { client } = lumox
  const time = Math.floor(performance.now() / LOOK_MS)
  return client ? [client.state, Math.round(client.rtt ?? -1), client.activeInvites().length, time].join() : ''
}
