// A report while it is being written, and what its form can be set to.
import type { KINDS, REPEATS } from '../report/report.ts'
import type { BugGameInfo, LiveRecord } from '../snapshot/snapshot.ts'

export const KIND_ROWS = [
  ['bug', 'Не работает'],
  ['crash', 'Зависло или вылетело'],
  ['visual', 'Графика'],
  ['text', 'Текст'],
  ['sound', 'Звук'],
  ['balance', 'Баланс'],
  ['idea', 'Идея'],
] as const satisfies readonly (readonly [id: (typeof KINDS)[number], label: string])[]

export const REPEAT_ROWS = [
  ['always', 'Всегда'],
  ['sometimes', 'Иногда'],
  ['once', 'Один раз'],
  ['unknown', 'Не проверял'],
] as const satisfies readonly (readonly [id: (typeof REPEATS)[number], label: string])[]

export const LONGEST = { title: 200, text: 4000 }

export interface BugReportDraft {
  title: string
  text: string
  /** Places in the two lists above. */
  kind: number
  repeat: number
  /** The game goes along. */
  save: boolean
  busy: boolean
  status: string
  statusBad: boolean
  /** What became of it. */
  done?: { id: string; local?: boolean; queued?: boolean }
  /** The game as the player saw it; nothing when it can't be shown. */
  shot: HTMLCanvasElement | null
  info: BugGameInfo
  live: LiveRecord | null
}
