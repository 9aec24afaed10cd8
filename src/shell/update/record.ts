// What the update server offers, and what the game remembers of it between runs.
import { BUILD_VERSION } from '../../core/brand.ts'
import { type Fields, isRecord } from '../../core/outside-data.ts'
import { lsGet, lsSet } from '../local-store.ts'
import { phoneBridge } from '../phone-bridge.ts'

const KEY = 'zlk.update'
const PRODUCT = 'zlk'

export type Channel = 'stable' | 'test'

/** The package that a channel offers. */
export interface UpdatePointer {
  version: string
  apk: { versionCode: number; url: string; sha256: string; bytes: number }
}

export interface UpdateRecord {
  /** When the server last gave a valid answer; 0 forces a check. */
  checkedAt: number
  channel: Channel
  /** The build that ran last. */
  ran: string
  latest: UpdatePointer | null
}

/** What one version brought. */
export interface ReleaseEntry {
  version: string
  summary: string
  items: string[]
  /** How many players' reports it settled. */
  fixed: number
}

const text = (value: unknown): string => (typeof value === 'string' ? value : '')
const list = (value: unknown): unknown[] => (Array.isArray(value) ? value : [])
const records = (value: unknown): Fields[] => list(value).filter(isRecord)

function readPointer(value: unknown): UpdatePointer | null {
  if (!isRecord(value) || !isRecord(value.apk) || typeof value.version !== 'string') return null
  const { versionCode, url, sha256, bytes } = value.apk
  if (typeof url !== 'string' || typeof sha256 !== 'string') return null
  return { version: value.version, apk: { versionCode: Number(versionCode) || 0, url, sha256, bytes: Number(bytes) || 0 } }
}

export function updateRecord(): UpdateRecord {
  const stored = lsGet(KEY)
  const { checkedAt, channel, ran, latest } = isRecord(stored) ? stored : ({} as Fields)
  return {
    checkedAt: Number(checkedAt) || 0,
    channel: channel === 'test' ? 'test' : 'stable',
    ran: text(ran),
    latest: readPointer(latest),
  }
}

export const saveUpdateRecord = (changed: Partial<UpdateRecord>): boolean => lsSet(KEY, { ...updateRecord(), ...changed })

/** The server's answer; nothing when it makes no sense or is about another product. */
export function readAnswer(answer: string): { pointer: UpdatePointer; notes: ReleaseEntry[] } | undefined {
  let parsed: unknown
  try {
    parsed = JSON.parse(answer)
  } catch {
    return undefined
  }
  if (!isRecord(parsed) || !isRecord(parsed.pointer) || parsed.pointer.product !== PRODUCT) return undefined
  const pointer = readPointer(parsed.pointer)
  if (!pointer) return undefined
  const versions = isRecord(parsed.notes) ? records(parsed.notes.versions) : []
  const notes = versions.map((entry) => ({
    version: text(entry.version),
    summary: text(entry.summary),
    items: records(entry.sections).flatMap(({ items }) => list(items).filter((item) => typeof item === 'string')),
    fixed: list(entry.fixed).length,
  }))
  return { pointer, notes }
}

/** Below 0 when `a` is the older version. Parts that are missing or no numbers count as 0. */
export function compareVersions(a: string, b: string): number {
  const parts = (version: string): number[] => version.split('.').map((part) => Number(part) || 0)
  const [left, right] = [parts(a), parts(b)]
  for (let i = 0; i < Math.max(left.length, right.length); i++) {
    const difference = (left[i] ?? 0) - (right[i] ?? 0)
    if (difference) return difference
  }
  return 0
}

function installedCode(): number {
  try {
    return Number(phoneBridge()?.versionCode?.()) || 0
  } catch {
    return 0
  }
}

export function isNewer(pointer: UpdatePointer | null): pointer is UpdatePointer {
  if (!pointer) return false
  const installed = installedCode()
  return installed ? pointer.apk.versionCode > installed : compareVersions(pointer.version, BUILD_VERSION) > 0
}

export const megabytes = (bytes: number): string => `${(bytes / 1048576).toFixed(1).replace('.', ',')} МБ`

/** The news of the offered version (or of this one), and which others come with it. */
export function whatsNew(
  notes: readonly ReleaseEntry[],
  pointer: UpdatePointer | null,
): { main?: ReleaseEntry; others: string[] } {
  const pending = notes.filter(
    ({ version }) => compareVersions(version, BUILD_VERSION) > 0 && (!pointer || compareVersions(version, pointer.version) <= 0),
  )
  const main = pending[0] ?? notes.find(({ version }) => version === BUILD_VERSION)
  return { main, others: pending.slice(1).map(({ version }) => version) }
}
