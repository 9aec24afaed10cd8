// A bug report: what it holds, how it is packed and sent, and what becomes of one that can't be sent now.
import type { Fields } from '../../core/outside-data.ts'
import { builtInServer } from '../../link/server.ts'
import { clip, type TraceErrorEntry, type TraceLogEntry, type TraceMissingEntry } from '../trace/tables.ts'
import type { Trace } from '../trace/trace.ts'
import { dropItem, hasOutbox, keepItem, readOutbox } from './outbox.ts'
import { buildInfo, channelOf, countFrames, OWN_WAIT, onWeb, systemInfo, windows } from './system.ts'

export const KINDS = ['bug', 'crash', 'visual', 'text', 'sound', 'balance', 'idea'] as const
export const REPEATS = ['always', 'sometimes', 'once', 'unknown'] as const

/** The player's own words. */
export interface UserPart {
  title: string
  text: string
  kind: (typeof KINDS)[number]
  repeat: (typeof REPEATS)[number]
  contact: string
}

export interface ReportPlace {
  summary: string
  window: string
  app: string
}

export interface ReportAttachments extends Fields {
  shot: string | null
  marked: string | null
  save: string | null
  marks: { x: number; y: number; w: number; h: number }[]
}

export interface BugReportRecord {
  format: 'ploxa-bugreport'
  v: 1
  id: string
  created: string
  source: string
  channel: string
  build: Fields
  user: UserPart
  where: ReportPlace
  system: ReturnType<typeof systemInfo>
  windows: ReturnType<typeof windows>
  apps: Fields
  errors: TraceErrorEntry[]
  missing: TraceMissingEntry[]
  log: TraceLogEntry[]
  trail: Fields[]
  attach: ReportAttachments
}

/** By name: base64, or bytes that become it. */
export type ReportFiles = Readonly<Record<string, string | Blob | Uint8Array | ArrayBuffer | null | undefined>>

export interface BugReportFile {
  format: 'ploxa-bugreport-file'
  v: 1
  report: BugReportRecord
  files: Record<string, string>
}

export interface ReportStatus {
  status: string
  fixedIn?: string
  note?: string
}

/** A refusal of the server carries its status; a failure of the link has none. */
export class PostError extends Error {
  constructor(
    message: string,
    readonly status?: number,
  ) {
    super(message)
  }
}

const ALPHABET = '0123456789ABCDEFGHJKMNPQRSTVWXYZ'
const ID = /^BR-\d{6}-[0-9A-HJKMNP-TV-Z]{4}$/
const PATH = '/api/bugs'
const TRAIL_AGE = 300_000
const FLUSH_AFTER = 15_000
const FLUSH_GAP = 5000
const OUTBOX_AGE = 14 * 86_400_000
/** A server that doesn't answer counts as none. */
const POST_WAIT = 30_000
const MOST_STATUSES = 50

const two = (n: number): string => String(n % 100).padStart(2, '0')

export function newId(date = new Date()): string {
  const letters = Array.from(crypto.getRandomValues(new Uint8Array(4)), (byte) => ALPHABET[byte % ALPHABET.length])
  return `BR-${two(date.getFullYear())}${two(date.getMonth() + 1)}${two(date.getDate())}-${letters.join('')}`
}

const among = <T extends string>(list: readonly T[], value: unknown, otherwise: T): T =>
  list.includes(value as T) ? (value as T) : otherwise

const userPart = ({ title, text, kind, repeat, contact }: Partial<UserPart> = {}): UserPart => ({
  title: clip(title, 200).trim(),
  text: clip(text, 4000).trim(),
  kind: among(KINDS, kind, 'bug'),
  repeat: among(REPEATS, repeat, 'unknown'),
  contact: clip(contact, 200).trim(),
})

async function base64(value: string | Blob | Uint8Array | ArrayBuffer): Promise<string> {
  if (typeof value === 'string') return value
  const bytes = new Uint8Array(await new Blob([value as BlobPart]).arrayBuffer())
  let text = ''
  for (let at = 0; at < bytes.length; at += 0x8000) text += String.fromCharCode(...bytes.subarray(at, at + 0x8000))
  return btoa(text)
}

export async function pack(report: BugReportRecord, files: ReportFiles = {}): Promise<BugReportFile> {
  const packed: Record<string, string> = {}
  for (const [name, value] of Object.entries(files)) if (value) packed[name] = await base64(value)
  return { format: 'ploxa-bugreport-file', v: 1, report, files: packed }
}

/** The answer of one of our servers. Anything else, such as a network's login page, is a link that doesn't work. */
async function readAnswer(answer: Response): Promise<Fields> {
  const body: unknown = await answer.json().catch(() => null)
  const fields = typeof body === 'object' && body !== null ? (body as Fields) : {}
  if (answer.ok && fields.ok === true) return fields
  const told = typeof fields.error === 'string' ? fields.error : `HTTP ${answer.status}`
  throw new PostError(told, answer.ok && fields.ok === undefined ? undefined : answer.status)
}

/** Failures that may pass: the report is worth another try. */
export const shouldQueue = (error: unknown): boolean => {
  const status = error instanceof PostError ? error.status : undefined
  return status === undefined || status >= 500
}

export class Reporter {
  readonly KINDS = KINDS
  readonly REPEATS = REPEATS
  readonly newId = newId
  readonly pack = pack
  readonly shouldQueue = shouldQueue
  readonly buildInfo = buildInfo
  private sink?: Promise<boolean>
  private flushing = false
  /** Reports that are being sent: they wait in the outbox only in case the page closes. */
  private readonly underWay = new Set<string>()

  constructor(private readonly trace: Trace) {}

  get REMOTE(): string {
    return `${builtInServer().replace(/^ws/, 'http')}${PATH}`
  }

  start(): void {
    countFrames()
    if (hasOutbox()) setTimeout(() => this.flushQueue().catch(() => {}), FLUSH_AFTER)
  }

  /** A development server that keeps reports in the project's folder. Asked once. */
  hasLocalSink(): Promise<boolean> {
    this.sink ??= (async () => {
      if (!onWeb()) return false
      try {
        const answer = await fetch(`${PATH}/ping`, { cache: 'no-store', signal: AbortSignal.timeout(OWN_WAIT) })
        return answer.ok && ((await answer.json()) as Fields).local === true
      } catch {
        return false
      }
    })()
    return this.sink
  }

  async build({
    id,
    source = 'ploxa',
    user,
    where,
    apps = {},
  }: {
    id?: string
    source?: string
    user?: Partial<UserPart>
    where?: ReportPlace
    apps?: Fields
  } = {}): Promise<BugReportRecord> {
    const now = new Date()
    const local = await this.hasLocalSink()
    const oldest = now.getTime() - TRAIL_AGE
    const { errors, missing, log, trail } = this.trace
    return {
      format: 'ploxa-bugreport',
      v: 1,
      id: id ?? newId(now),
      created: now.toISOString(),
      source,
      channel: channelOf(local),
      build: { ...(await buildInfo()), ...(local && { dev: true }) },
      user: userPart(user),
      where: where ?? this.desktop(),
      system: systemInfo(),
      windows: windows(),
      apps,
      errors: [...errors.values()],
      missing: [...missing.values()],
      log: [...log],
      trail: trail.flatMap(({ at, ...entry }) => (at >= oldest ? [entry] : [])),
      attach: { shot: null, marked: null, save: null, marks: [] },
    }
  }

  private desktop(): ReportPlace {
    const active = windows().find((window) => window.active)
    return active
      ? { summary: clip(active.title, 200), window: active.id, app: active.id }
      : { summary: 'Рабочий стол', window: '', app: '' }
  }

  private async post(body: string): Promise<{ id?: string; local: boolean }> {
    const url = (await this.hasLocalSink()) ? PATH : this.REMOTE
    const headers = { 'Content-Type': 'application/json' }
    const answer = await fetch(url, { method: 'POST', headers, body, signal: AbortSignal.timeout(POST_WAIT) })
    const { id, local } = await readAnswer(answer)
    return { id: typeof id === 'string' ? id : undefined, local: !!local }
  }

  async send(report: BugReportRecord, files?: ReportFiles): Promise<{ id: string; local: boolean }> {
    const { id = report.id, local } = await this.post(JSON.stringify(await pack(report, files)))
    return { id, local }
  }

  /** Sends a report, which stays in the outbox until it is answered: neither a dead link nor a closed page loses it. */
  async deliver(report: BugReportRecord, files?: ReportFiles): Promise<{ id: string; local: boolean; queued: boolean }> {
    const file = await pack(report, files)
    for (let again = true; ; again = false) {
      const { id } = report
      const body = JSON.stringify(file)
      this.underWay.add(id)
      const keeping = hasOutbox() ? keepItem({ id, at: Date.now(), body, tries: 0 }) : Promise.reject()
      const kept = await keeping.then(
        () => true,
        () => false,
      )
      try {
        const { local } = await this.post(body)
        if (kept) await dropItem(id).catch(() => {})
        return { id, local, queued: false }
      } catch (error) {
        if (kept && shouldQueue(error)) return { id, local: false, queued: true }
        if (kept) await dropItem(id).catch(() => {})
        // Another report has this name.
        if (!again || !(error instanceof PostError) || error.status !== 409) throw error
        report.id = newId()
      } finally {
        this.underWay.delete(id)
      }
    }
  }

  async queue(report: BugReportRecord, files?: ReportFiles): Promise<string> {
    const body = JSON.stringify(await pack(report, files))
    await keepItem({ id: report.id, at: Date.now(), body, tries: 0 })
    return report.id
  }

  async queued(): Promise<string[]> {
    return hasOutbox() ? (await readOutbox()).map(({ id }) => id) : []
  }

  /** Sends what waits, the oldest first, and says how many went. It stops where the link or the server does. */
  async flushQueue(): Promise<number> {
    if (this.flushing || !hasOutbox()) return 0
    this.flushing = true
    let sent = 0
    try {
      for (const item of (await readOutbox()).sort((a, b) => a.at - b.at)) {
        const { id, at, body } = item
        if (this.underWay.has(id)) continue
        if (Date.now() - at > OUTBOX_AGE) {
          await dropItem(id)
          this.tell('dropped', { id })
          continue
        }
        try {
          const { local } = await this.post(body)
          await dropItem(id)
          sent++
          this.tell('sent', { id, local })
        } catch (error) {
          const status = error instanceof PostError ? error.status : undefined
          // 429: too many for now.
          if (shouldQueue(error) || status === 429) {
            await keepItem({ ...item, tries: item.tries + 1 })
            break
          }
          await dropItem(id)
          // The server has it already.
          if (status === 409) this.tell('sent', { id, local: false })
          else this.tell('rejected', { id, error: (error as Error).message })
        }
        await new Promise((resolve) => setTimeout(resolve, FLUSH_GAP))
      }
    } finally {
      this.flushing = false
    }
    return sent
  }

  private tell(what: 'sent' | 'dropped' | 'rejected', detail: Fields): void {
    dispatchEvent(new CustomEvent(`bugreport-${what}`, { detail }))
  }

  /** What became of reports that were sent. */
  async statuses(ids: readonly string[]): Promise<Record<string, ReportStatus>> {
    const asked = ids.filter((id) => ID.test(id)).slice(0, MOST_STATUSES)
    if (!asked.length) return {}
    const url = `${this.REMOTE}/status?ids=${asked.join(',')}`
    const { items } = await readAnswer(await fetch(url, { cache: 'no-store', signal: AbortSignal.timeout(POST_WAIT) }))
    return (items ?? {}) as Record<string, ReportStatus>
  }
}
