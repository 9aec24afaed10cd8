// What a bug report keeps of the running game beside what a slot can store. Features enter theirs.
import type { Fields } from '../../core/outside-data.ts'
import type { UI } from '../ui.ts'

export interface Beside {
  /** In short, for the report's reader. */
  about(ui: UI): Fields | undefined
  /** All that it takes to go on. */
  keep(ui: UI): unknown
  goOn(ui: UI, kept: unknown): void
}

/** By the name under which the report keeps it. */
export const BESIDE: Record<string, Beside> = {}
