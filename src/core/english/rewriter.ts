// Rewrites texts in content records and remembers what stood there.
import { hasCyrillic, tr, translateScriptLine } from './translate.ts'

type Fields = Record<string | number, unknown>

/** Members that hold no text for the player. */
export const SKIPPED: ReadonlySet<string> = new Set([
  'fx',
  'rows',
  'look',
  'base',
  'curves',
  'at',
  'ats',
  'goto',
  'walk',
  'CINES',
  'TERMS',
])

/** A plain record or a list. */
export const isPlainData = (value: unknown): value is Fields => {
  if (typeof value !== 'object' || value === null) return false
  const prototype: unknown = Object.getPrototypeOf(value)
  return prototype === Object.prototype || prototype === null || Array.isArray(value)
}

interface Change {
  record: Fields
  member: string | number
  before: PropertyDescriptor | undefined
}

export class Rewriter {
  readonly changes: Change[] = []
  private readonly seen = new Set<object>()
  /** Members that are tables with a form of their own. */
  private readonly forms: Readonly<Record<string, (rewriter: Rewriter, table: object) => void>>

  constructor(forms: Rewriter['forms'] = {}) {
    this.forms = forms
  }

  /** Puts a value into a record. Nothing happens when the record is missing or can't be written. */
  readonly set = (record: object | undefined, member: string | number, value: unknown): void => {
    if (!record || (record as Fields)[member] === value) return
    const before = Object.getOwnPropertyDescriptor(record, member)
    if (Reflect.set(record, member, value)) this.changes.push({ record: record as Fields, member, before })
  }

  /** Translates the text members that are named. */
  texts(record: object | undefined, ...members: (string | number)[]): void {
    for (const member of members) this.put(record, member, tr)
  }

  /** Translates lines of the form "speaker|text". */
  lines(list: unknown): void {
    if (Array.isArray(list)) for (let i = 0; i < list.length; i++) this.put(list, i, translateScriptLine)
  }

  put(record: object | undefined, member: string | number, english: (text: string) => string): void {
    const text = (record as Fields | undefined)?.[member]
    if (typeof text === 'string' && hasCyrillic(text)) this.set(record, member, english(text))
  }

  /** Translates every text of a table, whatever its form. */
  walk(table: object, skipped?: string): void {
    if (this.seen.has(table)) return
    this.seen.add(table)
    // Hidden entries count: getOwnPropertyNames lists them, Object.keys does not.
    for (const member of Object.getOwnPropertyNames(table)) {
      if (SKIPPED.has(member) || member === skipped) continue
      const field = Object.getOwnPropertyDescriptor(table, member)
      const value: unknown = field?.value
      if (typeof value === 'string') {
        if (hasCyrillic(value)) this.set(table, member, tr(value))
      } else if (isPlainData(value)) {
        const form = Array.isArray(table) ? undefined : this.forms[member]
        if (form) form(this, value)
        else this.walk(value)
      }
    }
  }

  /** The Russian of every text that was changed, by what stands there now. */
  originals(): Map<string, string> {
    const texts = new Map<string, string>()
    for (const { record, member, before } of this.changes) {
      const now = record[member]
      if (typeof now === 'string' && typeof before?.value === 'string' && !texts.has(now)) texts.set(now, before.value)
    }
    return texts
  }

  /** Puts everything back, the last change first. */
  restore(): void {
    for (const { record, member, before } of this.changes.reverse()) {
      if (before) Object.defineProperty(record, member, before)
      else delete record[member]
    }
    this.changes.length = 0
  }
}
