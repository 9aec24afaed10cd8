// Which records are found and heard, and which one the train plays.
import { RECORDS, type RecordDef } from '../../core/content/records.ts'
import { extend } from '../../core/extend.ts'
import { Game } from '../game.ts'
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

const records = extend(Game, {
  recordOk({ need, track }: RecordDef): boolean {
    return this.cond(need) || !!this.state.gotRecords?.includes(track)
  },

  records(): RecordDef[] {
    return RECORDS.filter((record) => this.recordOk(record))
  },

  /** Grants a record ahead of the story. */
  debugRecord(track: string): 'have' | 'new' | null {
    const record = RECORDS.find((row) => row.track === track)
    if (!record || this.foreign) return null
    if (this.recordOk(record)) return 'have'
    grantedOf(this.state).push(track)
    return 'new'
  },

  phonoRows(album: string): PhonoRow[] {
    return RECORDS.filter((record) => record.album === album).map((record) => {
      const ok = this.recordOk(record)
      return { record, ok, fresh: ok && !this.state.heard?.includes(record.track) }
    })
  },

  /** At the first opening nothing counts as new. */
  phonoOpen(): void {
    if (!this.foreign) this.state.heard ??= this.records().map(({ track }) => track)
  },

  hearRecord({ track }: RecordDef): void {
    if (this.foreign) return
    const heard = heardOf(this.state)
    if (!heard.includes(track)) heard.push(track)
  },

  /** Without a record the usual music comes back. */
  setRecord(record?: string | null): void {
    if (this.foreign) return
    this.state.record = record || null
    if (this.map) this.emit({ t: 'music', id: this.mapMusic(this.map.def) })
  },
})

type Records = typeof records
declare module '../game.ts' {
  interface Game extends Records {}
}
declare module '../state.ts' {
  interface GameState {
    /** Tracks of the records that the debug menu has granted. */
    gotRecords?: string[]
    /** Tracks of the records that are not new; absent until the phonograph is first opened. */
    heard?: string[]
  }
}
