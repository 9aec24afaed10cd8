// What the server tells of tables: who sits at one, which are open, and the turns of a game. Each message is checked when it
// comes, as those of friends and visits are.
import { isRecord } from '../../../core/outside-data.ts'
import { exactly, few, gender, hero, type NetCardRef, RECEIVED, short, uid, whole } from '../../../link/messages.ts'
import { type Check, id, oneOf, orNull, yesNo } from '../../../world/saves/checks.ts'
import { FIELD_MAX, type RawCommand } from './commands.ts'
import type { Turn, TurnLog } from './session.ts'

export interface TableSeat {
  uid: string
  name: string
  ready: boolean
  online: boolean
  /** Used up in this game. */
  pauses: number
  avatar: NetCardRef | null
  gender: 'm' | 'f'
  tl: number
}

/** Milliseconds from the record's arrival. */
export interface TablePause {
  /** The seat that paused. */
  by: number
  left: number
  /** Until the game goes on, once that is settled. */
  resume?: number
  /** Until others may end the pause. */
  others: number
}

export interface TableRecord {
  code: string
  state: 'lobby' | 'run' | 'done'
  /** Four; null for an empty one. */
  seats: (TableSeat | null)[]
  host: number
  /** Of any kind: a newer game may know more difficulties. */
  diff: string
  mode: 'std' | 'custom'
  open: boolean
  ver: string
  // Of a game: its seed, the ticks and the milliseconds of a turn
  seed?: number
  ticks?: number
  turnMs?: number
  paused?: TablePause
}

export interface OpenTable {
  code: string
  /** The host's name. */
  host: string
  diff: string
  mode: 'std' | 'custom'
  /** Those taken. */
  seats: number
  ver: string
  sim: string
}

interface TableMessages {
  table: TableRecord
  tables: { list: OpenTable[] }
  tableGone: { code: string; keep: boolean; kicked: boolean }
  tableError: { code: string; ver: string }
  t: Turn
  log: TurnLog
  desync: object
  say: { p: number; id: number }
  mark: { p: number; x: number; y: number; id?: number }
}
declare module '../../../link/messages.ts' {
  interface Received extends TableMessages {}
}

export const SEATS = 4
const MOST_TURNS = 1e8
const MOST_MS = 3_600_000

const tableCode: Check = (value) => (typeof value === 'string' && /^[A-Z0-9]{4}$/.test(value) ? value : undefined)
const mode = oneOf('std', 'custom')
const ms = (value: unknown): unknown => (Number.isFinite(value) ? Math.min(MOST_MS, Math.max(0, value as number)) : undefined)
const player = whole(0, SEATS - 1)

const seat = exactly(
  { uid: '', name: '', ready: false, online: false, pauses: 0, avatar: null, gender: 'm', tl: 0 },
  { uid, name: short, pauses: whole(0, 99), avatar: hero, gender, tl: whole(0, 1000) },
  ['uid'],
)
const seats: Check = (value) =>
  Array.isArray(value) ? Array.from({ length: SEATS }, (_, i) => seat(value[i]) ?? null) : undefined

const tableFields = exactly(
  { code: '', state: '', seats: [], host: 0, diff: 'normal', mode: 'std', open: false, ver: '' },
  {
    code: tableCode,
    state: oneOf('lobby', 'run', 'done'),
    seats,
    host: player,
    diff: id,
    mode,
    ver: short,
    seed: whole(0, 1e11),
    ticks: whole(1, 300),
    turnMs: whole(10, 10_000),
    paused: orNull(exactly({ by: 0, left: 0, others: 0 }, { by: player, left: ms, others: ms, resume: ms }, ['by'])),
  },
  ['code', 'state', 'seats'],
)

/** Without its seed and pace a game can't be played. */
const table: Check = (value) => {
  const read = tableFields(value) as TableRecord | undefined
  if (!read || (read.state === 'run' && !(read.seed !== undefined && read.ticks && read.turnMs))) return undefined
  if (!read.paused) delete read.paused
  return read
}

const orders = (list: unknown): RawCommand[] => (Array.isArray(list) ? list.filter(isRecord) : [])
const turnNumber = whole(1, MOST_TURNS)

const turn: Check = (value) => {
  if (!isRecord(value) || turnNumber(value.n) === undefined) return undefined
  return { n: value.n, c: orders(value.c) }
}

export const turnLog: Check = (value) => {
  if (!isRecord(value) || !Array.isArray(value.turns) || whole(0, MOST_TURNS)(value.upto) === undefined) return undefined
  const turns = value.turns.filter((entry) => Array.isArray(entry) && turnNumber(entry[0]) !== undefined)
  return { turns: turns.map(([n, ...rest]) => [n, ...orders(rest)]), upto: value.upto }
}

Object.assign(RECEIVED, {
  table,
  tables: exactly(
    { list: [] },
    {
      list: few(
        exactly(
          { code: '', host: '', diff: 'normal', mode: 'std', seats: 0, ver: '', sim: '' },
          { code: tableCode, host: short, diff: id, mode, seats: whole(0, SEATS), ver: short, sim: short },
          ['code'],
        ),
      ),
    },
    ['list'],
  ),
  tableGone: exactly({ code: '', keep: false, kicked: false }, { code: short, keep: yesNo, kicked: yesNo }),
  tableError: exactly({ code: '', ver: '' }, { code: short, ver: short }),
  t: turn,
  log: turnLog,
  desync: exactly({}),
  say: exactly({ p: 0, id: 0 }, { p: player, id: whole(0, 5) }, ['p', 'id']),
  mark: (value: unknown) => {
    const read = exactly(
      { p: 0, x: 0, y: 0 },
      { p: player, x: whole(0, FIELD_MAX), y: whole(0, FIELD_MAX), id: whole(0, Number.MAX_SAFE_INTEGER) },
      ['p', 'x', 'y'],
    )(value)
    return isRecord(value) && value.id !== undefined && value.id !== null && isRecord(read) && read.id === undefined
      ? undefined
      : read
  },
} satisfies Record<keyof TableMessages, Check>)
