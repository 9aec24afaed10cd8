// Which records are found and heard, and which one the train plays.
import { RECORDS, type RecordDef } from '../../core/content/records.ts'
import type { Game } from '../game.ts'
import { id, listOf } from '../saves/checks.ts'
import { ownRecord } from '../state.ts'

export interface PhonoRow {
  record: RecordDef
  /** Found. */
  ok: boolean
  /** Found and not heard yet. */
  fresh: boolean
}

const grantedOf = ownRecord('gotRecords', () => [], listOf(id))
const heardOf = ownRecord('heard', () => [], listOf(id))

export function recordOk(game: Game, { need, track }: RecordDef): boolean {
  return game.cond(need) || !!game.state.gotRecords?.includes(track)
}

/** Grants a record ahead of the story. */
export function debugRecord(game: Game, track: string): 'have' | 'new' | null {
  const record = RECORDS.find((row) => row.track === track)
  if (!record || game.foreign) return null
  if (recordOk(game, record)) return 'have'
  grantedOf(game.state).push(track)
  return 'new'
}

export function phonoRows(game: Game, album: string): PhonoRow[] {
  return RECORDS.filter((record) => record.album === album).map((record) => {
    const ok = recordOk(game, record)
    return { record, ok, fresh: ok && !game.state.heard?.includes(record.track) }
  })
}

/** At the first opening nothing counts as new. */
export function phonoOpen(game: Game): void {
  if (!game.foreign) game.state.heard ??= foundRecords(game).map(({ track }) => track)
}

export function hearRecord(game: Game, { track }: RecordDef): void {
  if (game.foreign) return
  const heard = heardOf(game.state)
  if (!heard.includes(track)) heard.push(track)
}

/** Without a record the usual music comes back. */
export function setRecord(game: Game, record?: string | null): void {
  if (game.foreign) return
  game.state.record = record || null
  if (game.map) game.emit({ t: 'music', id: game.mapMusic(game.map.def) })
}

export function foundRecords(game: Game): RecordDef[] {
  return RECORDS.filter((record) => recordOk(game, record))
}

declare module '../state.ts' {
  interface GameState {
    /** Tracks of the records that the debug menu has granted. */
    gotRecords?: string[]
    /** Tracks of the records that are not new; absent until the phonograph is first opened. */
    heard?: string[]
  }
}
