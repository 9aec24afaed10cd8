// The player's reports and what became of them.
import { t } from '../../core/language.ts'
import { isRecord } from '../../core/outside-data.ts'
import { lsGet, lsSet, storeRevision } from '../../shell/local-store.ts'
import type { ReportStatus } from '../report/report.ts'

export interface SentBugRow {
  id: string
  /** When it was written, as ISO text. */
  at: string
  title: string
  where: string
  /** The screenshot in small, as a data address; empty when there is none. */
  thumb: string
  status: string
  /** The status that the player has seen. */
  seen: string
  fixedIn?: string
  note?: string
}

const MOST = 50

const STATUS: Readonly<Record<string, string>> = {
  queued: 'В очереди',
  received: 'Получен',
  local: 'Сохранён локально',
  file: 'Сохранён в файл',
  accepted: 'Принят',
  fixed: 'Исправлен',
  duplicate: 'Уже известен',
  notabug: 'Не ошибка',
  wontfix: 'Не будет исправлен',
  rejected: 'Не принят сервером',
  dropped: 'Не отправлен',
  new: 'Получен',
}
/** The server knows nothing of these. */
const OFFLINE = new Set(['file', 'local', 'queued', 'rejected', 'dropped'])

/** The desktop that the game may run in keeps the reports itself. */
export const inDesktop = (): boolean => !!globalThis.winManager
const key = (name: string): string => `${inDesktop() ? 'ploxa' : 'zlk'}.bugs.${name}`

export function statusText({ status, fixedIn }: SentBugRow): string {
  if (status !== 'fixed' || !fixedIn) return Object.hasOwn(STATUS, status) ? STATUS[status] : STATUS.received
  return fixedIn === 'next' ? 'Исправлен, будет в обновлении' : t(`Исправлен в ${fixedIn}`, `Fixed in ${fixedIn}`)
}

const text = (value: unknown): string => (typeof value === 'string' ? value : '')

function readRow(value: unknown): SentBugRow[] {
  if (!isRecord(value) || !text(value.id)) return []
  const [id, at, title, where, thumb, status, seen, fixedIn, note] = [
    ...[value.id, value.at, value.title, value.where, value.thumb, value.status, value.seen, value.fixedIn, value.note],
  ].map(text)
  return [{ id, at, title, where, thumb, status, seen, fixedIn, note }]
}

let known: { revision: number; key: string; rows: readonly SentBugRow[] } | undefined

/** Newest first. It is read again only after something was stored. */
export function sentRows(): readonly SentBugRow[] {
  const [revision, from] = [storeRevision(), key('sent')]
  if (known?.revision !== revision || known.key !== from) {
    const stored = lsGet(from)
    known = { revision, key: from, rows: Array.isArray(stored) ? stored.flatMap(readRow) : [] }
  }
  return known.rows
}

const store = (rows: readonly SentBugRow[]): void => void lsSet(key('sent'), rows.slice(0, MOST))

/** Puts a report on top, in place of what was known of it. */
export const remember = (row: SentBugRow): void => store([row, ...sentRows().filter(({ id }) => id !== row.id)])

function change(id: string, news: Partial<SentBugRow>): void {
  if (sentRows().some((row) => row.id === id)) store(sentRows().map((row) => (row.id === id ? { ...row, ...news } : row)))
}

export const isUnseen = ({ status, seen }: SentBugRow): boolean => status !== seen
export function markSeen(row: SentBugRow | undefined): void {
  if (row && isUnseen(row)) change(row.id, { seen: row.status })
}

/** The reports that the server can be asked about. */
export const askable = (): string[] => sentRows().flatMap(({ id, status }) => (OFFLINE.has(status) ? [] : [id]))

export function takeStatuses(answers: Readonly<Record<string, ReportStatus>>, now: number): void {
  const rows = sentRows().map((row) => {
    if (!Object.hasOwn(answers, row.id) || !isRecord(answers[row.id])) return row
    const { status, fixedIn, note } = answers[row.id]
    return { ...row, status: status === 'new' ? 'received' : text(status), fixedIn: text(fixedIn), note: text(note) }
  })
  store(rows)
  lsSet(key('checked'), now)
}

export function lastCheck(): number {
  const at = lsGet(key('checked'))
  return typeof at === 'number' && Number.isFinite(at) ? at : 0
}

const MUTE = 'zlk.bugs.crashMute'
export const isMuted = (): boolean => lsGet(MUTE) === true
export const mute = (): void => void lsSet(MUTE, true)

/** What the outbox tells of a report that it held. */
interface OutboxNews {
  id: string
  local?: boolean
  error?: string
}

function listen(event: string, statusOf: (news: OutboxNews) => string): void {
  addEventListener(event, (heard) => {
    if (inDesktop() || !(heard instanceof CustomEvent)) return
    const news = heard.detail as OutboxNews
    change(news.id, { status: statusOf(news), ...(news.error && { note: news.error }) })
  })
}
listen('bugreport-sent', ({ local }) => (local ? 'local' : 'received'))
listen('bugreport-rejected', () => 'rejected')
listen('bugreport-dropped', () => 'dropped')
