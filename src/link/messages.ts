// The messages of online play. Everything that comes from the link is checked here, once: what doesn't fit is dropped, and
// after that the types hold.
import { isRecord } from '../core/outside-data.ts'
import { type Check, id, listOf, number, oneOf, orNull, recordLike, yesNo } from '../world/saves/checks.ts'

/** A hero as others see it. Null is an empty place. */
export interface NetCardRef {
  /** Character id. */
  k: string
  o: string | null
  lvl: number
  eid: number
}

/** The profile card. What it leaves out is told by the player's row. */
export interface NetCard {
  name: string
  gender: 'm' | 'f'
  tl?: number
  avatar: NetCardRef | null
  stage: NetCardRef | null
  sign?: string
  bday: { d: number; m: number } | null
  show?: (NetCardRef | null)[]
  comp: (NetCardRef | null)[]
  merits: { id: string; open: boolean; value: string }[]
  coll: { id: string; got: number; total: number }[]
  log: { at: number; text: string }[]
}

/** A player's train as visitors walk it. Its contents are read with care where the train is built. */
export interface NetExpress {
  flags: string[]
  party: string[]
  roster: unknown[]
  record: string | null
  lead: NetCardRef | null
  room?: object
}

/** What a player is doing. */
export interface NetStatus {
  c: 'title' | 'express' | 'map' | 'battle' | 'quov' | 'hd' | 'visit' | 'desk' | 'solo'
  /** The map. */
  m?: string
  /** The wave. */
  w?: number
}

export interface PlayerRow {
  uid: string
  name: string
  gender: 'm' | 'f'
  tl: number
  avatar: NetCardRef | null
}

export interface FriendRow extends PlayerRow {
  on: boolean
  status?: NetStatus
  /** Milliseconds since the player was last seen, when the row came. */
  ago?: number
  fav: boolean
  sign: string
  show: (NetCardRef | null)[]
  merits: NetCard['merits']
  /** False while there is no train to visit. */
  expr: boolean
  /** When the row came, by the page's own clock. */
  seenAt: number
}

export type Facing = 'up' | 'down' | 'left' | 'right'

/** Somebody on a train. */
export interface VisitPeer {
  uid: string
  name: string
  gender: 'm' | 'f'
  look: NetCardRef | null
  host: boolean
  m: string | null
  x: number
  y: number
  d: Facing
  w: boolean
}

export interface BookEntry {
  uid: string
  name: string
  at: number
  text?: string
  /** One of the written wishes. */
  id?: number
}

export interface Invite {
  from: string
  name: string
  gender: 'm' | 'f'
  avatar: NetCardRef | null
  kind?: string
  code?: string
  /** When it came, by the page's own clock. */
  at: number
}

export interface Gift {
  id: string
  from: string
  credits: number
}

/** What comes from the server. Features with operations of their own merge them in and add their checks to `RECEIVED`. */
export interface Received {
  /** `seated`: for how many milliseconds the player has been at that table, since sitting down or coming back. */
  me: { uid: string; table?: string; seated?: number }
  /**
   * The greeting was refused. With the code "secret", `why` is "unknown" when the server has no account of this number: it is lost,
   * was deleted on another device, or was forgotten after a long time without friends or games. The same greeting with `fresh`
   * makes a new one, once the player has agreed.
   */
  error: { code: string; why?: string }
  replaced: object
  deleted: object
  echo: { t: number }
  friends: {
    list: FriendRow[]
    in: PlayerRow[]
    out: PlayerRow[]
    recent: PlayerRow[]
    blocks: { uid: string; name: string }[]
    settings: { reqs: 'all' | 'none'; guests: 'friends' | 'none' }
    max: number
    favMax: number
  }
  presence: { uid: string; on: boolean; status?: NetStatus; ago?: number }
  row: { row: Partial<FriendRow> & { uid: string } }
  found: { ok: boolean; uid: string; rel: string; open: boolean; stub: Omit<PlayerRow, 'uid'> }
  cardOf: { uid: string; card: NetCard }
  invite: Omit<Invite, 'at'>
  invited: object
  socialError: { code: string }
  visit: {
    uid: string
    name: string
    gender: 'm' | 'f'
    sign: string
    on: boolean
    express: NetExpress
    book: BookEntry[]
    peers: VisitPeer[]
  }
  visitNo: { code: string }
  visitEnd: { why: string }
  visitRecord: { record: string | null }
  peerIn: { peer: VisitPeer }
  peerOut: { uid: string }
  pos: Pick<VisitPeer, 'uid' | 'm' | 'x' | 'y' | 'd' | 'w'>
  visitSay: { uid: string; id: number }
  book: { uid: string; list: BookEntry[] }
  gift: Gift
  awayGuests: { names: string[] }
}

export type MessageOf<Op extends keyof Received> = { op: Op } & Received[Op]
export type NetMessage = { [Op in keyof Received]: MessageOf<Op> }[keyof Received]

const MOST_ENTRIES = 200

/** Names and texts are cleaned again where they are shown; nobody sends longer ones. */
export const short: Check = (value) => (typeof value === 'string' ? value.slice(0, 200) : undefined)
const UID = /^7\d{8}$/
export const isUid = (value: unknown): value is string => typeof value === 'string' && UID.test(value)
export const uid: Check = (value) => (isUid(value) ? value : undefined)
export const gender: Check = (value) => (value === 'f' ? 'f' : 'm')
export const whole =
  (least: number, most: number): Check =>
  (value) =>
    Number.isInteger(value) && (value as number) >= least && (value as number) <= most ? value : undefined
export const few =
  (check: Check, most = MOST_ENTRIES): Check =>
  (value) =>
    listOf(check)(Array.isArray(value) ? value.slice(0, most) : value)

/** A record of just these fields: what isn't named is left out. */
export function exactly(first: object, more: Readonly<Record<string, Check>> = {}, needs: readonly string[] = []): Check {
  const check = recordLike(first, more, needs)
  const known = new Set([...Object.keys(first), ...Object.keys(more)])
  return (value) => {
    if (!isRecord(value)) return undefined
    return check(Object.fromEntries(Object.entries(value).filter(([field]) => known.has(field))))
  }
}

export const hero: Check = orNull(
  (value) =>
    exactly({ k: '', o: null, lvl: 1, eid: 0 }, { k: id, o: orNull(id), lvl: whole(1, 100), eid: whole(0, 6) }, ['k'])(value) ??
    null,
)
const heroes = few((value) => hero(value) ?? null, 8)
const status = exactly(
  { c: 'title' },
  { c: oneOf('title', 'express', 'map', 'battle', 'quov', 'hd', 'visit', 'desk'), m: id, w: whole(0, 1e4) },
  ['c'],
)
const merits = few(exactly({ id: '', open: false, value: '' }, { id, value: short }, ['id']), 20)
const PLAYER = { uid: '', name: '', gender: 'm', tl: 1, avatar: null }
const PLAYER_CHECKS = { uid, name: short, gender, tl: whole(0, 1000), avatar: hero }
const player = exactly(PLAYER, PLAYER_CHECKS, ['uid'])
const FRIEND_CHECKS = {
  ...PLAYER_CHECKS,
  on: yesNo,
  status,
  ago: number,
  fav: yesNo,
  sign: short,
  show: heroes,
  merits,
  expr: yesNo,
}
const friend = exactly({ ...PLAYER, on: false, fav: false, sign: '', show: [], merits: [], expr: false }, FRIEND_CHECKS, ['uid'])
const facing = oneOf('up', 'down', 'left', 'right')
const PLACE = { m: null, x: 0, y: 0, d: 'down', w: false }
const PLACE_CHECKS = { m: orNull(id), x: whole(0, 500), y: whole(0, 500), d: facing }
const peer = exactly(
  { uid: '', name: '', gender: 'm', look: null, host: false, ...PLACE },
  { uid, name: short, gender, look: hero, ...PLACE_CHECKS },
  ['uid'],
)
/** Calendars end there. */
const LAST_DAY = 8.64e15
const entry = exactly(
  { uid: '', name: '', at: 0 },
  { uid, name: short, at: whole(0, LAST_DAY), text: short, id: whole(0, 100) },
  ['uid', 'at'],
)
const card = exactly(
  {
    name: '',
    gender: 'm',
    avatar: null,
    stage: null,
    bday: null,
    comp: [],
    merits: [],
    coll: [],
    log: [],
  },
  {
    name: short,
    gender,
    tl: whole(0, 1000),
    avatar: hero,
    stage: hero,
    sign: short,
    bday: orNull(exactly({ d: 1, m: 1 }, { d: whole(1, 31), m: whole(1, 12) }, ['d', 'm'])),
    show: heroes,
    comp: heroes,
    merits,
    coll: few(exactly({ id: '', got: 0, total: 0 }, { id, got: whole(0, 1e6), total: whole(0, 1e6) }, ['id']), 20),
    log: few(exactly({ at: 0, text: '' }, { text: short }), 5),
  },
)
const express = exactly(
  { flags: [], party: [], roster: [], record: null, lead: null },
  {
    flags: few(id, 2000),
    party: few(id, 100),
    roster: few((row) => (Array.isArray(row) ? row : undefined), 200),
    record: orNull(id),
    lead: hero,
    room: (value) => (isRecord(value) ? value : undefined),
  },
)

/** The check of each operation's fields. An operation that nobody knows isn't listed, and is ignored by everybody. */
export const RECEIVED: Record<string, Check> = {
  me: exactly({ uid: '' }, { uid, table: id, seated: number }, ['uid']),
  error: exactly({ code: '' }, { why: short }),
  replaced: exactly({}),
  deleted: exactly({}),
  echo: exactly({ t: 0 }, {}, ['t']),
  friends: exactly(
    { list: [], in: [], out: [], recent: [], blocks: [], settings: { reqs: 'all', guests: 'friends' }, max: 100, favMax: 3 },
    {
      list: few(friend),
      in: few(player),
      out: few(player),
      recent: few(player),
      blocks: few(exactly({ uid: '', name: '' }, { uid, name: short }, ['uid'])),
      settings: exactly({ reqs: 'all', guests: 'friends' }, { reqs: oneOf('all', 'none'), guests: oneOf('friends', 'none') }),
    },
  ),
  presence: exactly({ uid: '', on: false }, { uid, status, ago: number }, ['uid']),
  row: exactly({ row: null }, { row: exactly({ uid: '' }, FRIEND_CHECKS, ['uid']) }, ['row']),
  found: exactly(
    { ok: false, uid: '', rel: 'none', open: false, stub: { name: '', gender: 'm', tl: 1, avatar: null } },
    {
      uid: short,
      rel: oneOf('none', 'in', 'out', 'friend', 'self', 'blocked'),
      stub: exactly({ name: '', gender: 'm', tl: 1, avatar: null }, { name: short, gender, tl: whole(0, 1000), avatar: hero }),
    },
  ),
  cardOf: exactly({ uid: '', card: null }, { uid, card }, ['uid', 'card']),
  invite: exactly(
    { from: '', name: '', gender: 'm', avatar: null },
    { from: uid, name: short, gender, avatar: hero, kind: short, code: short },
    ['from'],
  ),
  invited: exactly({}),
  socialError: exactly({ code: '' }, { code: short }),
  visit: exactly(
    {
      uid: '',
      name: '',
      gender: 'm',
      sign: '',
      on: false,
      express: { flags: [], party: [], roster: [], record: null, lead: null },
      book: [],
      peers: [],
    },
    { uid, name: short, gender, sign: short, express, book: few(entry), peers: few(peer, 20) },
    ['uid'],
  ),
  visitNo: exactly({ code: '' }, { code: short }),
  visitEnd: exactly({ why: '' }, { why: short }),
  visitRecord: exactly({ record: null }, { record: orNull(id) }),
  peerIn: exactly({ peer: null }, { peer }, ['peer']),
  peerOut: exactly({ uid: '' }, { uid }, ['uid']),
  pos: exactly({ uid: '', ...PLACE }, { uid, ...PLACE_CHECKS }, ['uid']),
  visitSay: exactly({ uid: '', id: 0 }, { uid, id: whole(0, 7) }, ['uid', 'id']),
  book: exactly({ uid: '', list: [] }, { uid, list: few(entry) }, ['uid']),
  gift: exactly({ id: '', from: '', credits: 0 }, { id: short, from: short, credits: number }, ['id']),
  awayGuests: exactly({ names: [] }, { names: few(short, 50) }),
}

/** Reads one frame of the link. Null when it is none of ours, or misses what it is about. */
export function readMessage(frame: string): NetMessage | null {
  let value: unknown
  try {
    value = JSON.parse(frame)
  } catch {
    return null
  }
  if (!isRecord(value) || typeof value.op !== 'string' || !Object.hasOwn(RECEIVED, value.op)) return null
  const fields = RECEIVED[value.op](value)
  return fields ? ({ ...(fields as object), op: value.op } as NetMessage) : null
}
