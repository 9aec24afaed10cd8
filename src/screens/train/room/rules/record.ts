// What a save keeps of the room, and how a damaged record is put right.
import { isRecord } from '../../../../core/outside-data.ts'
import { between, type Check, listOf, MOST, oneOf, orNull, recordLike, text } from '../../../../world/saves/checks.ts'
import { type GameState, ownRecord } from '../../../../world/state.ts'
import {
  FIRST_TROPHIES,
  ROOM_BUILDS,
  ROOM_CARDS,
  ROOM_CREW,
  ROOM_LOGS,
  ROOM_SLOTS,
  ROOM_TROPHIES,
  type RoomCardDef,
  type RoomTag,
} from '../tables/index.ts'

/** A task that was done. Its name is that of the day: what is shown is looked up by `id`. */
export interface RoomShiftEntry {
  id: string
  name: string
  gain: number
}

export interface RoomShift {
  partner: string
  /** From 1; it stays at the last one. */
  turn: number
  maxTurns: number
  earned: number
  /** The length of the run of one tag, less one. */
  combo: number
  lastTag: RoomTag | null
  history: RoomShiftEntry[]
  /** The table's own rows, also after loading, so they follow the language. */
  hand: RoomCardDef[]
  /** The story that the shift's end has opened or retold. */
  logUnlocked: string | null
  done: boolean
  evalBonus?: number
  rank?: 'SS' | 'S' | 'A'
}

export interface RoomRecord {
  fund: number
  /** In the order of building; each is a star. */
  built: string[]
  /** The chosen variants, by slot. */
  slots: Record<string, string>
  stands: string[]
  /** How many stories are open. */
  logs: number
  starGot: number[]
  logGot: number[]
  charGot: string | null
  /** How many shifts were finished. */
  shifts: number
  /** The running or the last one. */
  shift: RoomShift | null
}

const SHIFT_TURNS = 4

const newRoom = (): RoomRecord => ({
  fund: 0,
  built: [],
  slots: {},
  stands: [...FIRST_TROPHIES],
  logs: 0,
  starGot: [],
  logGot: [],
  charGot: null,
  shifts: 0,
  shift: null,
})

export const newShift = (partner: string, hand: RoomCardDef[]): RoomShift => ({
  partner,
  turn: 1,
  maxTurns: SHIFT_TURNS,
  earned: 0,
  combo: 0,
  lastTag: null,
  history: [],
  hand,
  logUnlocked: null,
  done: false,
})

const count = between(0, MOST)
const idOf = (rows: readonly { id: string }[]): Check => oneOf(...rows.map(({ id }) => id))

const setOf =
  (check: Check): Check =>
  (value) =>
    Array.isArray(value) ? [...new Set(listOf(check)(value) as unknown[])] : undefined

/** The builds of a list that exist, each once. */
export const readBuilds = (value: unknown): string[] => (setOf(idOf(ROOM_BUILDS))(value) as string[] | undefined) ?? []

/** The choices of a record that their slots offer. */
export function readSlots(value: unknown): Record<string, string> {
  if (!isRecord(value)) return {}
  return Object.fromEntries(
    ROOM_SLOTS.flatMap(({ id, items }) => items.filter((item) => item.id === value[id]).map((item) => [id, item.id])),
  )
}

/** The trophies of a list; a stand for which it has none keeps what it holds. */
export function readStands(value: unknown, held: readonly string[]): string[] {
  const given: unknown[] = Array.isArray(value) ? value : []
  return held.map((trophy, stand) => ROOM_TROPHIES.find(({ id }) => id === given[stand])?.id ?? trophy)
}

const card = (value: unknown): RoomCardDef | undefined =>
  isRecord(value) ? ROOM_CARDS.find(({ id }) => id === value.id) : undefined

const entry: Check = (value) => {
  const task = card(value)
  return task && { id: task.id, name: task.name, gain: count((value as RoomShiftEntry).gain) ?? 0 }
}

const shiftFields = recordLike(
  newShift('', []),
  {
    partner: idOf(ROOM_CREW),
    turn: between(1, SHIFT_TURNS),
    maxTurns: oneOf(SHIFT_TURNS),
    earned: count,
    combo: between(0, SHIFT_TURNS - 1),
    lastTag: oneOf(null, ...ROOM_CARDS.map(({ tag }) => tag)),
    history: listOf(entry),
    hand: setOf(card),
    logUnlocked: orNull(idOf(ROOM_LOGS)),
    evalBonus: count,
    rank: oneOf('SS', 'S', 'A'),
  },
  ['partner', 'turn', 'earned', 'history', 'hand', 'done'],
)

/** A shift that could be neither shown nor played on is none. */
const shift: Check = (value) => {
  const read = shiftFields(value) as RoomShift | undefined
  return read && (read.done || read.hand.length) ? read : null
}

const checkRoom = recordLike(newRoom(), {
  fund: count,
  built: readBuilds,
  slots: readSlots,
  stands: (value) => readStands(Array.isArray(value) && value.length >= FIRST_TROPHIES.length ? value : [], FIRST_TROPHIES),
  logs: between(0, ROOM_LOGS.length),
  starGot: setOf(count),
  logGot: setOf(count),
  charGot: orNull(text),
  shifts: count,
  shift,
})

const stored = ownRecord('room', newRoom, checkRoom)

/** A glance at the form, cheap enough for every access. What the lists hold was checked when the game was loaded. */
const inForm = (room: RoomRecord): boolean =>
  Array.isArray(room.built) &&
  isRecord(room.slots) &&
  Array.isArray(room.stands) &&
  room.stands.length >= FIRST_TROPHIES.length &&
  Array.isArray(room.starGot) &&
  Array.isArray(room.logGot) &&
  Number.isFinite(room.fund) &&
  Number.isFinite(room.logs) &&
  Number.isFinite(room.shifts) &&
  (room.shift === null || (Array.isArray(room.shift?.hand) && Array.isArray(room.shift.history)))

/** The record of a state, made or repaired first where that is needed. */
export function roomOf(state: GameState): RoomRecord {
  if (!isRecord(state.room)) state.room = undefined
  const room = stored(state)
  return inForm(room) ? room : Object.assign(room, checkRoom(room))
}

const UNTOUCHED = newRoom()

/** For looking only: it leaves a game without a record as it is, so that an idle game doesn't count as played. */
export const roomSeen = (state: GameState): Readonly<RoomRecord> => (state.room === undefined ? UNTOUCHED : roomOf(state))

declare module '../../../../world/state.ts' {
  interface GameState {
    room?: RoomRecord
  }
}
