// The save slots in the local store, the export file, and the copies in the host desktop's folder.
import { type Fields, isRecord } from '../../core/records.ts'
import type { GameState, SaveSummary } from '../../world/state.ts'
import { lsGet, lsSet, lsSetAll, SAVE_KEY, storeRevision } from '../storage.ts'

export type Slot = 1 | 2 | 3 | 'auto'

export const SAVE_SLOTS: readonly Slot[] = [1, 2, 3, 'auto']

export interface SaveRecord {
  /** When it was written, as the player reads it. */
  date: string
  summary: SaveSummary
  state: GameState | Fields
}

/** What the player is told of a save that only a later version of the game can read. */
export const NEWER_SAVE = 'Это сохранение из более новой версии игры. Сначала обновите игру'

export type SlotRecords = Partial<Record<Slot, SaveRecord>>

export interface SaveExport {
  format: 'Zelkor-saves'
  version: 1
  exported: string
  slots: SlotRecords
}

export const isSaveData = (value: unknown): value is SaveRecord =>
  isRecord(value) && isRecord(value.state) && isRecord(value.summary) && typeof value.summary.where === 'string'

const text = (value: unknown): string => (typeof value === 'string' || typeof value === 'number' ? String(value) : '')

/** A stored record, with every field of its summary fit to be shown. */
function readRecord(stored: unknown): SaveRecord | undefined {
  if (!isSaveData(stored)) return undefined
  const { name, lvl, time, where } = stored.summary
  return {
    date: text(stored.date),
    summary: { name: text(name), lvl: Number(lvl) || 1, time: text(time), where },
    state: stored.state,
  }
}

const kept = new Map<Slot, { revision: number; record: SaveRecord | undefined }>()

/** The record of a slot, read again only after something was stored. */
export function readSlot(slot: Slot): SaveRecord | undefined {
  const known = kept.get(slot)
  if (known?.revision === storeRevision()) return known.record
  const record = readRecord(lsGet(SAVE_KEY + slot))
  kept.set(slot, { revision: storeRevision(), record })
  return record
}

export const storedSlots = (): Slot[] => SAVE_SLOTS.filter(readSlot)

export const writeSlot = (slot: Slot, record: SaveRecord): boolean => lsSet(SAVE_KEY + slot, record)

/** Writes all records or none, as far as the store lets it, and gives the slots that were written. */
export function writeSlots(records: SlotRecords): Slot[] {
  const written = lsSetAll(Object.fromEntries(Object.entries(records).map(([slot, record]) => [SAVE_KEY + slot, record])))
  return SAVE_SLOTS.filter((slot) => written.includes(SAVE_KEY + slot))
}

/** The stored slot with the most play time; the autosave when there is none. */
export function latestSlot(): Slot {
  const played = (slot: Slot): number => Number(readSlot(slot)?.state.time) || 0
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
    const value = parse('slots' in file ? isRecord(file.slots) && file.slots[slot] : file[SAVE_KEY + slot])
    if (isSaveData(value)) found[slot] = value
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
