// The save slots in the local store, the export file, and the copies in the host desktop's folder.
import { dateText } from '../../core/format.ts'
import { isEn } from '../../core/language.ts'
import { clamp } from '../../core/math.ts'
import { type Fields, isRecord } from '../../core/outside-data.ts'
import type { Game } from '../../world/game.ts'
import { MAX_LVL } from '../../world/levels.ts'
import { timePlayed } from '../../world/saves/reading.ts'
import type { GameState, SaveSummary } from '../../world/state.ts'
import { lsSet, SAVE_KEY, storedText, storeFull, storeRevision, storeValues } from '../local-store.ts'
import { expand, squeeze } from './squeeze.ts'

export type Slot = 1 | 2 | 3 | 'auto'

export const SAVE_SLOTS: readonly Slot[] = [1, 2, 3, 'auto']

export interface SaveRecord {
  /** When it was written, as the player reads it. */
  date: string
  summary: SaveSummary
  state: GameState | Fields
  /** The same in all saves of one play-through. */
  play?: string
  /** When it was written, in milliseconds. It grows with every writing, also while the clock is wrong. */
  at?: number
  /** The block in which the game was last stored, or from which it was loaded: the `at` of that one. */
  block?: number
}

/** What the player is told of a save that only a later version of the game can read. */
export const NEWER_SAVE = 'Это сохранение из более новой версии игры. Сначала обновите игру'

export const DAMAGED_SAVE = 'Сохранение повреждено'

export type SlotRecords = Partial<Record<Slot, SaveRecord>>

export interface SaveExport {
  format: 'Zelkor-saves'
  version: 1
  exported: string
  slots: SlotRecords
}

export const isSaveData = (value: unknown): value is SaveRecord =>
  isRecord(value) && isRecord(value.state) && isRecord(value.summary) && typeof value.summary.where === 'string'

/** The local day and time. The browser's own formatter would hold up the first save. */
function dateOf(at: number): string {
  const date = new Date(at)
  const [hour, rest] = [date.getHours(), date.toTimeString().slice(2, 8)]
  if (!isEn()) return `${dateText(at)}, ${date.toTimeString().slice(0, 8)}`
  const day = `${date.getMonth() + 1}/${date.getDate()}/${date.getFullYear()}`
  return `${day}, ${hour % 12 || 12}${rest} ${hour < 12 ? 'AM' : 'PM'}`
}

/** The record of a running game. */
export function recordOf(game: Game, { play, block }: Pick<SaveRecord, 'play' | 'block'> = {}): SaveRecord {
  const now = game.now()
  const at = Math.max(now, ...SAVE_SLOTS.map((slot) => 1 + (readSlot(slot)?.at ?? 0)))
  return { date: dateOf(now), summary: game.summary(), state: game.serialize(), play, at, block }
}

const LONGEST_TEXT = 80

const text = (value: unknown): string =>
  typeof value === 'string' || Number.isFinite(value) ? String(value).slice(0, LONGEST_TEXT) : ''

/** A stored record, with all that lies around its state fit to be shown and compared. */
function readRecord(stored: unknown): SaveRecord | undefined {
  if (!isSaveData(stored)) return undefined
  const { date, summary, state, play, at, block } = stored
  const lvl = clamp(Math.round(Number(text(summary.lvl))) || 1, 1, MAX_LVL)
  return {
    date: text(date),
    summary: { name: text(summary.name), lvl, time: text(summary.time), where: text(summary.where) },
    state,
    // A save that names no play-through begins one of its own.
    play: text(play) || text(date),
    at: Number.isFinite(at) ? at : 0,
    block: Number.isFinite(block) ? block : 0,
  }
}

/** A shorter save gains nothing by being squeezed. */
const LONG = 20_000

const isSqueezed = (stored: string): boolean => stored.startsWith('"')

/** A save as JSON, also when it lies squeezed in the store. */
const plain = (stored: string): string => (isSqueezed(stored) && expand(String(parse(stored)))) || stored

interface SlotContent {
  revision: number
  /** As it lies in the store. */
  stored: string
  text: string
  /** It is read when somebody asks for it. */
  read?: { record: SaveRecord | undefined }
}

const kept = new Map<Slot, SlotContent>()

/** What a slot holds: looked up again only after something was stored, and parsed again only when it has changed. */
function contentOf(slot: Slot, afresh = false): SlotContent {
  const known = kept.get(slot)
  const revision = storeRevision()
  if (!afresh && known?.revision === revision) return known
  const stored = storedText(SAVE_KEY + slot)
  const content = known?.stored === stored ? { ...known, revision } : { revision, stored, text: plain(stored) }
  kept.set(slot, content)
  return content
}

export function readSlot(slot: Slot): SaveRecord | undefined {
  const content = contentOf(slot)
  content.read ??= { record: readRecord(parse(content.text)) }
  return content.read.record
}

/** The text of a slot; empty when it is free. `afresh` doesn't wait for the news of what another page has written. */
export const slotText = (slot: Slot, afresh = false): string => contentOf(slot, afresh).text

/** The slot holds something that is no game. */
export const isDamaged = (slot: Slot): boolean => slotText(slot) !== '' && !readSlot(slot)

export const storedSlots = (): Slot[] => SAVE_SLOTS.filter(readSlot)

const storeAll = (values: { readonly [S in Slot]?: unknown }): Slot[] => {
  const written = storeValues(Object.fromEntries(Object.entries(values).map(([slot, value]) => [SAVE_KEY + slot, value])))
  return SAVE_SLOTS.filter((slot) => written.includes(SAVE_KEY + slot))
}

/** Makes room in the store, if there is any to be made. */
function squeezeSlots(): boolean {
  const long = SAVE_SLOTS.filter((slot) => {
    const { stored } = contentOf(slot, true)
    return stored.length > LONG && !isSqueezed(stored)
  })
  return long.filter((slot) => lsSet(SAVE_KEY + slot, squeeze(slotText(slot)))).length > 0
}

/**
 * Writes all records or none, as far as the store lets it, and gives the slots that were written. When there is no room for
 * long ones, they and the other slots are squeezed.
 */
export function writeSlots(records: SlotRecords): Slot[] {
  const written = storeAll(records)
  if (written.length || !storeFull()) return written
  const roomier = squeezeSlots()
  const values = Object.entries(records).map(([slot, record]) => {
    const text = JSON.stringify(record)
    return [slot, text.length > LONG ? squeeze(text) : record] as const
  })
  const shorter = values.some(([, value]) => typeof value === 'string')
  return roomier || shorter ? storeAll(Object.fromEntries(values)) : written
}

export const writeSlot = (slot: Slot, record: SaveRecord): boolean => writeSlots({ [slot]: record }).length > 0

/** Why nothing was written, and what the player can do. */
export const whyRefused = (): string =>
  storeFull()
    ? 'Хранилище переполнено. Запишите игру поверх другого блока или разберите лишние реликвии и конусы'
    : 'Хранилище недоступно. Разрешите игре хранить данные в настройках браузера'

/** The stored slot with the most play time; the autosave when there is none. */
export function latestSlot(): Slot {
  const played = (slot: Slot): number => timePlayed(readSlot(slot)?.state ?? {})
  const stored = storedSlots()
  return stored.length ? stored.reduce((best, slot) => (played(slot) > played(best) ? slot : best)) : 'auto'
}

export function exportText(now: Date): { name: string; text: string } {
  const exported = now.toISOString()
  const slots = Object.fromEntries(storedSlots().map((slot) => [slot, readSlot(slot)])) as SlotRecords
  const file: SaveExport = { format: 'Zelkor-saves', version: 1, exported, slots }
  return { name: `Zelkor_saves_${exported.slice(0, 10)}.json`, text: JSON.stringify(file) }
}

function parse(text: unknown): unknown {
  if (typeof text !== 'string') return text
  if (!text) return undefined
  try {
    return JSON.parse(text)
  } catch {
    return undefined
  }
}

/** The slots in an imported text: an export file, or a dump of the store's keys. */
export function readSaveFile(text: string): SlotRecords | undefined {
  const file = parse(text)
  if (!isRecord(file)) return undefined
  const found: SlotRecords = {}
  for (const slot of SAVE_SLOTS) {
    const value = 'slots' in file ? isRecord(file.slots) && file.slots[slot] : file[SAVE_KEY + slot]
    const record = parse(typeof value === 'string' ? plain(value) : value)
    if (isSaveData(record)) found[slot] = record
  }
  return Object.keys(found).length ? found : undefined
}

// The host desktop's folder

/** The part of the desktop's file system that the copies need. */
interface DesktopFiles {
  folder(path: readonly string[]): Record<string, unknown> | undefined
  write(path: readonly string[], name: string, entry: { type: 'file'; icon: string; content: string }): boolean
}

export const SAVE_DIR = ['My Computer', 'C:', 'Games', 'Zelkor'] as const

export const saveFileName = (slot: Slot): string => (slot === 'auto' ? 'AUTOSAVE.SAV' : `SAVE${slot}.SAV`)

/** Copies a record into the desktop's folder, where there is one. */
export function mirrorSave(slot: Slot, record: SaveRecord | undefined, onlyMissing = false): boolean {
  const { vfs } = globalThis as { vfs?: DesktopFiles }
  const folder = record && vfs?.folder(SAVE_DIR)
  const name = saveFileName(slot)
  if (!vfs || !folder || (onlyMissing && name in folder)) return false
  return vfs.write(SAVE_DIR, name, { type: 'file', icon: 'file-txt', content: JSON.stringify(record) })
}

export const mirrorAllSaves = (): void => {
  for (const slot of SAVE_SLOTS) mirrorSave(slot, readSlot(slot), true)
}
