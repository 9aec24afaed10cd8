// A link with friends on it, for look scenes and tests: it sends nothing.
import { lumox } from './client.ts'
import type { LumoxClient } from './lumox.ts'
import type { FriendRow, NetCardRef, VisitPeer } from './messages.ts'

export const hero = (k: string, o: string | null = null): NetCardRef => ({ k, o, lvl: 60, eid: 2 })

export const friend = (uid: string, name: string, more: Partial<FriendRow> = {}): FriendRow => ({
  uid,
  name,
  gender: 'f',
  tl: 42,
  avatar: hero('dashas'),
  on: true,
  fav: false,
  sign: 'Багаж!',
  show: [],
  merits: [],
  expr: true,
  seenAt: performance.now(),
  ...more,
})

export const peer = (uid: string, name: string, more: Partial<VisitPeer> = {}): VisitPeer => ({
  uid,
  name,
  gender: 'f',
  look: hero('quainyk'),
  host: false,
  m: 'express',
  x: 14,
  y: 6,
  d: 'down',
  w: false,
  ...more,
})

/** Puts the page's client online without a server. */
export function linked(state: Partial<LumoxClient> = {}): LumoxClient {
  const list = [friend('712345678', 'Аня'), friend('723456789', 'Мира', { on: false, ago: 7_200_000 })]
  return Object.assign(lumox.client!, {
    state: 'online',
    rtt: 48,
    hasConsent: () => true,
    uid: () => '700123456',
    code: () => '700123456-7K3M-Q0ZX-19AB-CDEF',
    send: () => true,
    connect: () => {},
    disconnect: () => {},
    friends: {
      op: 'friends',
      list,
      in: [],
      out: [],
      recent: [],
      blocks: [],
      settings: { reqs: 'all', guests: 'friends' },
      max: 50,
      favMax: 3,
    },
    ...state,
  } satisfies Partial<LumoxClient>)
}
